/*
 * Runs readToKeep on a text or print as a child task.
 */
import { readToKeep } from "../../core/reading/tidy-text";
import { childTask } from "../heavy/child-task";

export default childTask(async (resume: Parameters<typeof readToKeep>[0]) => readToKeep(resume));
