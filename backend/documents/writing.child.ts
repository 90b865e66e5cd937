/*
 * Offers `writeOnce` as a child task, for writing in another process.
 */
import { childTask } from "../heavy/child-task";
import { type Writing, writeOnce } from "./writers";

export default childTask(async (job: Writing) => writeOnce(job));
