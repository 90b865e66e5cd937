/*
 * Offers `revised` as a child task, for revising long résumés.
 */
import { type Revising, revised } from "../../core/writing/improve/revise";
import { childTask } from "../heavy/child-task";

export default childTask(async (job: Revising) => revised(job));
