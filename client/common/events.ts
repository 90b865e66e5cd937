import type { AtsProfile } from "../../core/contract/ats";
import type { Deliverable } from "../../core/contract/deliverable";
import type { JobRecord, JobToTailor } from "../../core/contract/jobs";
import type { Workspace } from "../../core/contract/workspace";
import type { AuthReturn } from "./auth-return";

/** Every window event of the app: its name and what it carries. A misspelt name does not compile. */
export interface ZmEvents {
  /** The screen changed; `auth` says whether a sign-in view covers it. */
  "zm:route": { route: string; auth: boolean };
  "zm:auth-resume": AuthReturn;
  /** The backend refused a request because of who asked. */
  "zm:refused": undefined;
  "zm:langchange": { lang: string };
  /** Diagnosis, cards or a résumé of the evidence in work changed. */
  "zm:evidence-updated": undefined;
  /** The owner has set right what was read from this résumé text; cards and diagnosis have followed. */
  "zm:career-corrected": { text: string; profile: AtsProfile };
  /** Another evidence than this page works with is the active one; null when its id is not known. */
  "zm:evidence-changed": { activeEvidenceId: string | null };
  /** The device has let go of what belonged to the last evidence. */
  "zm:evidence-cleared": undefined;
  /** Everything that the person had made is deleted, at the backend and on the device. */
  "zm:work-deleted": undefined;
  /** The saved résumés changed. */
  "zm:resumes": undefined;
  "zm:tailor": JobToTailor & { generatedCvId?: string; mediaPlayer?: boolean };
  "zm:tailored": { jobId: string };
  /** An application to this job was sent from its case. */
  "zm:applied": { jobId: string };
  /** An application's case was closed again; it may have moved on. */
  "zm:case-left": undefined;
  "zm:career-tab": { tab: string };
  /** Words to search the jobs for. */
  "zm:job-search": { search: string };
  /** Somebody wants to see all documents, on the last page of the guided steps. */
  "zm:package-wanted": undefined;
  /** What the evidence route's body holds; null when the evidence has no workspace yet. */
  "zm:workspace": Workspace | null;
  "zm:voice-settings": undefined;
  "zm:odalie-deliverable-saved": Deliverable;
  /** A person's own job descriptions changed: here, or by a page script that captures them. */
  "zm:ownjd-updated": undefined;
  /** Somebody wants to add or correct one. */
  "zm:ownjd-form": undefined;
  "zm:ownjd-open": JobRecord;
  "zm-open-odalie": undefined;
  /** She has opened a page, and the talk makes way for it. */
  "zm-odalie-aside": undefined;
  /** A call begins to connect, or is over. */
  "zm-odalie-call": { live: boolean };
  /** The note on whether Odalie is on offer was written anew. */
  "zm-odalie-hint": undefined;
  /** A meeting was booked, moved or cancelled. */
  "zm-odalie-booking": undefined;
}

type Carried<Name extends keyof ZmEvents> = ZmEvents[Name] extends undefined ? [] : [detail: ZmEvents[Name]];

export function send<Name extends keyof ZmEvents>(name: Name, ...[detail]: Carried<Name>): void {
  window.dispatchEvent(new CustomEvent(name, { detail }));
}

/** Listens to an event of the app; gives back the removal. Outside senders may leave the detail out. */
export function listen<Name extends keyof ZmEvents>(
  name: Name,
  listener: (detail: ZmEvents[Name] | undefined) => void,
): () => void {
  const heard = (event: Event) => listener(event instanceof CustomEvent ? (event.detail ?? undefined) : undefined);
  window.addEventListener(name, heard);
  return () => window.removeEventListener(name, heard);
}
