import type { AtsModeFields, AtsModeName, AtsModeReply } from "../../../core/contract/actions/ats-modes";
import type { AtsProfile } from "../../../core/contract/ats";
import { ZMAuth } from "../../access/auth";
import { ceNewRun, ceRunId } from "../../access/evidence-state";
import { reach } from "../../access/reach";
import { readAnswer } from "../../common/answer";
import { settings } from "../../common/settings";

/** The id under which the current check, its searches and its scores belong together. */
export const currentRunId = (): string => ceRunId() || ceNewRun();

/** What jobs are ranked and scored by. The text that a profile keeps of its PDF is not part of it. */
export const withoutText = ({ tidyText: _, ...profile }: AtsProfile): AtsProfile => profile;

async function ask<Reply>(request: RequestInit, refused: (status: number) => string): Promise<Reply> {
  const response = await reach(settings.atsFunction, { method: "POST", ...request });
  const { status, reply, refusal } = await readAnswer<Reply>(response);
  if (refusal) throw new Error(refusal.error || refused(status));
  return reply;
}

/** Asks the ATS function, which reads résumés and scores jobs. */
export async function postAts<Mode extends Exclude<AtsModeName, "upload">>(
  mode: Mode,
  fields: AtsModeFields<Mode>,
  signal?: AbortSignal,
): Promise<AtsModeReply<Mode>> {
  const headers = { "Content-Type": "application/json", ...(await ZMAuth.headers()) };
  // The owner key is read after the headers, when it is known who is signed in.
  const body = JSON.stringify({ ownerKey: ZMAuth.ownerKey(), mode, ...fields });
  return ask({ headers, body, signal }, (status) => `The ATS service answered ${status}.`);
}

/** Sends a PDF whose text only its pictures hold. */
export async function uploadToAts(pdf: Blob, fileName: string, runId: string): Promise<AtsModeReply<"upload">> {
  const headers = await ZMAuth.headers();
  const body = new FormData();
  body.set("resume", pdf, fileName);
  body.set("runId", runId);
  body.set("ownerKey", ZMAuth.ownerKey());
  return ask({ headers, body }, () => "This PDF has no readable text, and the pages could not be read either.");
}
