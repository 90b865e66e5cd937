/*
 * Gathers the document actions into one list; the longer ones come from their own modules. Those
 * written here look documents up by owner key and id together, so somebody else's id ends like an
 * unknown one.
 */
import { action } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { Refusal } from "../http/refusal";
import { deleteDocument, findDocument, keptDocuments } from "../store/documents";
import { wordingProgress } from "../store/model-wordings";
import { correctionsAction } from "./corrections";
import { editActions } from "./edits";
import { generate } from "./generate";
import { packageAction } from "./package";
import { documentIsGone } from "./refusals";
import { traceAction } from "./trace";

export const documentActions = [
  action("ce_generate", async (order, context) => {
    const made = await generate(order, context);
    const { kind, id } = made.deliverable;
    // A preview is left out of the run. A refusal by generate throws before this line, so it
    // leaves no artifact there either.
    if (!("previewOnly" in made)) await noteInRun(context, { stage: "documents", artifact: { kind, id } });
    return made;
  }),

  action("ce_get_deliverable", async ({ id }, { services, ownerKey }) => {
    const deliverable = await findDocument(services.database, ownerKey, id);
    if (!deliverable) throw documentIsGone();
    return { deliverable };
  }),

  action("ce_documents", async (_, { services, ownerKey }) => ({
    documents: await keptDocuments(services.database, ownerKey),
  })),

  action("ce_delete_deliverable", async ({ id, confirm }, { services, ownerKey }) => {
    // The word must match exactly, capitals included: "yes" or "delete" is answered with 400
    // before anything is touched.
    if (confirm !== "DELETE") throw new Refusal(400, "Confirm that you want to delete this document.");
    // One that is gone already is what was asked for.
    await deleteDocument(services.database, ownerKey, id);
  }),

  action("ce_wording_progress", (_, { services, ownerKey }) => wordingProgress(services.database, ownerKey)),

  ...editActions,
  traceAction,
  correctionsAction,
  packageAction,
];
