import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { findDocument } from "../store/documents";
import { packageAction } from "./package";

export const documentActions = [
  packageAction,
  action("ce_get_deliverable", async ({ id }, { services, ownerKey }) => {
    const deliverable = await findDocument(services.database, ownerKey, id);
    if (!deliverable) throw new Refusal(404, "This resume is not there any more. Reload the page.");
    return { deliverable };
  }),
];
