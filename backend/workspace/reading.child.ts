/*
 * Reads one résumé text as a task for a child process.
 */
import { readResume } from "../../core/reading/read";
import { childTask } from "../heavy/child-task";

export default childTask(async (text: string) => readResume(text));
