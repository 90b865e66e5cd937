import { isLink, isTextField, type TextField } from "./elements";
import { shownFace, writtenFace, writtenName, zmvControlName } from "./names";
import { mayFollow } from "./navigation-guard";

export const NEEDS_APPROVAL = "That control needs the person's direct approval.";
export const NEVER_PRESSED = "That control needs the person's direct approval and cannot be activated by Odalie.";
const STAYS_INSIDE = "Odalie can navigate only within Evidence, ATS check, Matches and the meeting workflow.";

/**
 * Put on whatever asks the person to decide something that the agent proposed. Nothing inside can be pressed by the
 * agent: `<div {...PERSONS_OWN}>`.
 */
export const PERSONS_OWN = { "data-zmv-persons-own": "" };

/** Words of controls that store, replace, send, pay or end something. */
const UNSAFE = /\bsave\b|replace|download|delete|export|mail|purchase|payment|billing|checkout|sign\s*out|log\s*out/i;

export const zmvUnsafeActionLabel = (label: string) => UNSAFE.test(label);

/** Buttons that only write a file on this device. */
const LOCAL_DOWNLOADS: Record<string, string[]> = {
  "resume-editor": ["download pdf"],
  "resume-templates": ["download pdf"],
  "job-tailoring": ["download resume (pdf)", "download resume + cover letter", "download with cover letter"],
};

export function zmvLocalResumePdfDownload(element: Element): boolean {
  const surface = element.closest<HTMLElement>("[data-zmv-surface]")?.dataset.zmvSurface ?? "";
  return element.matches("button") && Boolean(LOCAL_DOWNLOADS[surface]?.includes(writtenName(element).toLowerCase()));
}

const isPersonsOwn = (element: Element) => element.closest("[data-zmv-persons-own]") !== null;

/** Whether only the person may press a control, by its name. */
export function needsPerson(element: Element): boolean {
  const isUnsafe = [zmvControlName, writtenName].some((name) => zmvUnsafeActionLabel(name(element)));
  return isPersonsOwn(element) || (isUnsafe && !zmvLocalResumePdfDownload(element));
}

/** The button that tailors a résumé: it makes a draft of its own and replaces nothing. */
export const isDraftButton = (element: Element) => element.matches('button[data-zm-odalie-draft-action="tailor"]');

/** The same by what a control shows on a picture. */
export function needsPersonAsShown(element: Element): boolean {
  const isUnsafe = [shownFace, writtenFace].some((face) => zmvUnsafeActionLabel(face(element)));
  return isPersonsOwn(element) || (isUnsafe && !zmvLocalResumePdfDownload(element) && !isDraftButton(element));
}

export const leadsBack = (element: Element) =>
  [shownFace, writtenFace].some((face) => /^back\s+to\b/i.test(face(element)));

export function refuseLeaving(element: Element): void {
  if (isLink(element) && !mayFollow(element)) throw new Error(STAYS_INSIDE);
}

const NO_TEXT = ["password", "file", "submit", "button", "hidden", "checkbox", "radio"];

export const isFillable = (element: Element): element is TextField =>
  isTextField(element) && !NO_TEXT.includes(element.type);

/** A text of the temporary résumé: the only fields in which the agent marks words. */
export const isResumeField = (element: Element): element is TextField =>
  isFillable(element) && element.matches('[data-zmv-surface="resume-editor"] .de-side :is(input, textarea)');
