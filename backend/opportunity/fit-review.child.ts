/*
 * Wraps reviewFit with childTask as the default export, so that a fit review can run as a child
 * task.
 */
import { type Application, reviewFit } from "../../core/opportunity/review/review";
import { childTask } from "../heavy/child-task";

export default childTask(async (application: Application) => reviewFit(application));
