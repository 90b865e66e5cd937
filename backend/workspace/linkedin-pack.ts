import { writeLinkedInPack } from "../../core/writing/linkedin-pack/pack";
import type { Audit } from "../../core/writing/linkedin-pack/subject";
import { readingLimits, readingQueue } from "../ats/read";
import { childProcess } from "../heavy/child-process";
import type { Sender } from "../http/sender";
import type packTask from "./linkedin-pack.child";

/** In characters of JSON: a career of three pages with its profile. */
const LARGEST_WRITTEN_HERE = 40_000;

const writeApart = childProcess<typeof packTask>(new URL("linkedin-pack.child", import.meta.url), readingLimits);

/** Every line of the profile is held against every fact, so a large audit is made outside this process. */
export async function packOf(sender: Sender, audit: Audit) {
  return JSON.stringify(audit).length <= LARGEST_WRITTEN_HERE
    ? writeLinkedInPack(audit)
    : readingQueue(sender, (deadline) => writeApart(audit, deadline));
}
