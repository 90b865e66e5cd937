/*
 * Writes the LinkedIn pack for one audit as a task that runs in a child process.
 */
import { writeLinkedInPack } from "../../core/writing/linkedin-pack/pack";
import type { Audit } from "../../core/writing/linkedin-pack/subject";
import { childTask } from "../heavy/child-task";

export default childTask(async (audit: Audit) => writeLinkedInPack(audit));
