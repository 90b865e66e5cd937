import { atsScreen } from "../../../core/ats/screen";
import type { AtsCheck, AtsLayout, AtsVersion } from "../../../core/contract/ats";
import type { Print } from "../../../core/contract/print";
import { postWorkspace } from "../../access/workspace-request";

let version: Promise<AtsVersion> | undefined;

async function ask(): Promise<AtsVersion> {
  const reply = await postWorkspace("ce_ats_version");
  if (reply.version === "v1" || reply.version === "v2") return reply.version;
  throw new Error("The ATS screening version could not be confirmed. Try again.");
}

/** The screening version in force: asked once, shared by every check; a failure is asked again. */
export function screeningVersion(): Promise<AtsVersion> {
  if (!version) {
    const asked = ask();
    version = asked;
    asked.catch(() => {
      if (version === asked) version = undefined;
    });
  }
  return version;
}

export function refreshVersion(): Promise<AtsVersion> {
  version = undefined;
  return screeningVersion();
}

interface ScreenInput {
  text: string;
  layout: AtsLayout | null;
  fileName: string | null;
  /** Of a PDF. */
  print?: Print | undefined;
}

/** Checks a résumé in the version in force; without a confirmed version there is no check. */
export async function screen({ text, layout, fileName, print }: ScreenInput): Promise<AtsCheck> {
  const inForce = await screeningVersion();
  return atsScreen({ text, layout, fileName, print, version: inForce });
}
