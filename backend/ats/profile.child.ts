/*
 * Runs atsProfileOf as a child task, its arguments sent as one array.
 */
import { atsProfileOf } from "../../core/ats/profile/profile";
import { childTask } from "../heavy/child-task";

export default childTask(async (given: Parameters<typeof atsProfileOf>) => atsProfileOf(...given));
