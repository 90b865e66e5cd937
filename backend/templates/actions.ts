/*
 * Joins the design, original and PDF actions into one list.
 */
import { designActions } from "./designs";
import { originalActions } from "./originals";
import { pdfActions } from "./pdf";

export const templateActions = [...designActions, ...originalActions, ...pdfActions];
