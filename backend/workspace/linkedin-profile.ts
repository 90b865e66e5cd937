import { type PlainProfile, SHORTEST_AUDITED_TEXT } from "../../core/contract/linkedin";
import { asResume, profileOfReading } from "../../core/evidence/linkedin/from-reading";
import { plainProfile } from "../../core/evidence/linkedin/profile";
import { PROFILE_TEXT_TITLE } from "../../core/evidence/linkedin/profile-text";
import { read } from "../ats/read";
import type { Owner } from "../ats/resume-in-work";
import type { Sender } from "../http/sender";
import { linkedInOf } from "../store/linkedin";

/** A longer text ends in lists, which nobody compares. */
const LONGEST_READ = 30_000;

/** The text of a confirmed profile stands for that profile, whose fields the person has checked; any other is read. */
export async function profileIn(
  text: string,
  { services, ownerKey, sender }: Owner & { sender: Sender },
): Promise<{ profile: PlainProfile; isProfileOnly: boolean } | undefined> {
  if (text.trim().length < SHORTEST_AUDITED_TEXT) return undefined;
  const confirmed = text.startsWith(PROFILE_TEXT_TITLE) && (await linkedInOf(services.database, ownerKey));
  if (!confirmed)
    return {
      profile: profileOfReading((await read(sender, asResume(text.slice(0, LONGEST_READ)))).reading),
      isProfileOnly: false,
    };
  return {
    profile: plainProfile(confirmed.profile),
    isProfileOnly: Boolean(confirmed.profile.importCoverage?.profileOnly),
  };
}
