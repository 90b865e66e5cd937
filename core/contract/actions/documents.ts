import { z } from "zod";
import type { Deliverable } from "../deliverable";
import { id } from "../fields";
import { type ActionTable, reply } from "./table";

/** What is written from a résumé's confirmed facts. */
export const DOCUMENT_ACTIONS = {
  ce_get_deliverable: {
    right: "evidence",
    request: z.object({ id }),
    reply: reply<{ deliverable: Deliverable }>(),
  },
} satisfies ActionTable;
