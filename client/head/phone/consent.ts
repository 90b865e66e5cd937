/*
 * Decides whether a request needs the person's agreement and obtains it once. `processingAction`
 * turns a request into a consent name, or nothing, and `beforeProcessing` takes such a name and
 * either returns, asks, or throws. The agreement is kept in local storage, so it holds across page
 * loads, while a refusal leaves no trace. A caller has to await `beforeProcessing` before it
 * sends, because the thrown error is what stops the request.
 */
import { parseAddress } from "../../common/links";
import { settings } from "../../common/settings";
import { local, parseRecord } from "../../common/storage";
import { confirmed } from "./questions";

const CONSENT_KEY = "zm_mobile_ai_consent_v1";

/** Requests that send a person's own content for processing by AI or transcription providers. */
const ACTIONS_WITH_CONSENT = new Set([
  "parse",
  "profile",
  "ocr",
  "diagnose",
  "voice",
  "upload",
  "parse_cv",
  // Tailoring
  "improve",
  "tailor_plan",
  "cover_letter",
  "translate",
  "suggest_skills",
  // Workspace, writing and evidence
  "ce_ats_save",
  "ce_diagnose",
  "ce_generate",
  "ce_oneclick_generate",
  "ce_template_generate",
  "ce_ocr",
  "ce_suggest_answer",
  "ce_answer_options",
  "ce_answers_from_text",
  "ce_change_edit",
  "ce_brief",
  "ce_assist_text",
  "ce_assist_rewrite",
  "ce_evidence_start",
  "ce_doc_recheck_plan",
  "ce_doc_improve",
  "ce_doc_rewrite",
  "ce_doc_open_items",
  "ce_resume_prepare",
  "ce_resume_update_start",
  // Opportunity case
  "ce_opportunity_prepare",
  "ce_opportunity_action_preview",
  "ce_opportunity_inbox_sync",
  "ce_opportunity_reply_classify",
  "ce_opportunity_followup_prepare",
  "ce_opportunity_proof_pack",
  "ce_rescue_start",
  // LinkedIn
  "ce_linkedin_audit",
  "ce_linkedin_draft",
  "ce_linkedin_extract",
  // Voice
  "ce_voice_answer",
  "ce_voice_screen_assist",
  "ce_voice_session",
  "ce_voice_brief",
  "ce_voice_resume_generate_section",
  "ce_voice_resume_generate_text",
  "ce_guide_session",
  "ce_voice_custom_create",
  "ce_voice_meeting_test_ticket",
]);

/** Modes of the ATS function that read or score the person's profile. */
const PROFILE_MODES = new Set(["validate_jd", "requirements", "parse_text", "rank", "match"]);

const FACTS = [
  "To process this request, Zelmora sends the resume, profile, document or voice content you choose to provide to its server and, where the operator has connected an AI or speech service, to that service.",
  "Where your browser turns your speech into text, its maker may hear it too.",
  "This can include personal information in your resume.",
  "Results need your review.",
  "Read Privacy and data from the link at the bottom of the app for storage, providers and deletion details.",
];
const QUESTION = "Do you agree to this processing?";

export function requiresProcessingConsent(action: string): boolean {
  return ACTIONS_WITH_CONSENT.has(action);
}

/**
 * Only the exact text "yes" counts; with anything else the question comes.
 */
export function hasConsent(): boolean {
  return local.readText(CONSENT_KEY) === "yes";
}

async function ask(): Promise<boolean> {
  try {
    // The `await` matters: without it a rejected dialog would leave this function directly, and
    // the fallback below would not run.
    if (window.zmAskConsent) return await window.zmAskConsent(QUESTION, FACTS);
  } catch {
    // The dialog's code did not arrive; the browser has a box of its own.
  }
  return confirmed(...FACTS, QUESTION);
}

/** Requests that begin together share one question. */
let asking: Promise<boolean> | undefined;

/**
 * If two requests ask while the box is open, both get the same promise and the same answer. It is
 * cleared once settled, whether by an answer or a failure, so a request after a refusal asks anew.
 */
function agrees(): Promise<boolean> {
  asking ??= ask().finally(() => {
    asking = undefined;
  });
  return asking;
}

/** Asks until the person agrees once; a refusal is not kept. */
export async function beforeProcessing(action: string): Promise<void> {
  if (!requiresProcessingConsent(action) || hasConsent()) return;
  // A refusal throws before the line that stores the agreement.
  if (!(await agrees())) throw new Error("Processing cancelled. Your request was not sent.");
  local.writeText(CONSENT_KEY, "yes");
}

/** The consent name that a request to one of the two processing functions needs; nothing for every other request. */
export async function processingAction(
  input: RequestInfo | URL,
  options: RequestInit = {},
): Promise<string | undefined> {
  const request = input instanceof Request ? input : undefined;
  // Options win over the request object, as they do in `fetch` itself; a bare address without
  // options is a GET and needs nothing.
  const method = options.method ?? request?.method ?? "GET";
  if (method.toUpperCase() !== "POST") return undefined;

  const target = calledFunction(request?.url ?? String(input));
  if (!target) return undefined;

  const headers = new Headers(options.headers ?? request?.headers);
  // A form is not opened to look for its action: any form posted to either function counts as
  // "upload". The header is checked as well, for bodies that are a form only by their declared
  // type.
  const isForm = options.body instanceof FormData || /multipart\/form-data/i.test(headers.get("content-type") ?? "");
  if (isForm) return "upload";

  // The clone leaves the request's own body unread for the real sending. Without a text body or a
  // request object, "{}" stands in and no action is found.
  const body = parseRecord(typeof options.body === "string" ? options.body : ((await request?.clone().text()) ?? "{}"));
  // Modes count for the ATS function alone, and all five share the name "profile". Any other mode
  // falls through to the action, where a missing one becomes the text "undefined", which is not in
  // the list.
  if (target === "ats" && PROFILE_MODES.has(String(body.mode))) return "profile";
  const action = String(body.action);
  return requiresProcessingConsent(action) ? action : undefined;
}

/**
 * Relative addresses are resolved against the page, and query and fragment are left out of the
 * comparison. One slash at the end is dropped, so "/functions/v1/merkavo-cv/" matches, but a
 * longer path or another origin does not.
 */
function calledFunction(address: string): "workspace" | "ats" | undefined {
  const url = parseAddress(address, location.href);
  const called = url && (url.origin + url.pathname).replace(/\/$/, "");
  if (called === settings.workspaceFunction) return "workspace";
  if (called === settings.atsFunction) return "ats";
  return undefined;
}
