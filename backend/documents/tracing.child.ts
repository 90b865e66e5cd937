/*
 * Runs `traceOf` as a child task on a list of its arguments.
 */
import { traceOf } from "../../core/writing/trace";
import { childTask } from "../heavy/child-task";

export default childTask(async (job: Parameters<typeof traceOf>) => traceOf(...job));
