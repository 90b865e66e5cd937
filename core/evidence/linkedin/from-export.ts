import type { LinkedInExport, PlainProfile } from "../../contract/linkedin";
import { filledUp } from "./profile";

/** With a second comma nobody can tell where the name ends and the issuer begins. */
function certificateOf(written: string) {
  const parts = written.split(", ");
  return parts.length === 2 ? { name: parts[0], authority: parts[1] } : { name: written };
}

/** The export writes "[PORTFOLIO:https://…]". */
export const withBareWebsites = (profile: PlainProfile): PlainProfile => ({
  ...profile,
  website: profile.website.replace(/(?:^\[|(?<=,))[A-Z]{1,20}:|\]$/g, "").replace(/,(?! )/g, ", "),
});

/** The profile in a data export, word for word. */
export function profileOfExport(read: Omit<LinkedInExport, "source" | "readAt">): PlainProfile {
  return filledUp({ ...read, certifications: read.certifications.map(certificateOf) });
}
