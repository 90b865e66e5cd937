import type { ActionFields } from "../../core/contract/actions/all";
import type { TailoringRun } from "../../core/contract/tailoring";
import { cvApi } from "../access/cv-api";
import { readSourceDesign } from "../intake/source-design";
import { tlRun } from "./replies";

/** Makes a copy for a job. It takes over the look and the photo of the uploaded résumé, so these are read first. */
export async function improve(order: ActionFields<"improve">): Promise<TailoringRun> {
  await readSourceDesign();
  return tlRun(await cvApi("improve", order));
}
