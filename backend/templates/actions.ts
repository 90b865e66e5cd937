import { originalActions } from "./originals";
import { pdfActions } from "./pdf";

export const templateActions = [...originalActions, ...pdfActions];
