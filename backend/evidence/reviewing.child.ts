/*
 * Offers `shortfallsOf` as a child task, for reviewing long résumés.
 */
import { shortfallsOf, type Trial } from "../../core/writing/improve/plan";
import { childTask } from "../heavy/child-task";

export default childTask(async (job: Trial) => shortfallsOf(job));
