import { z } from "zod";
import { ASSIST_OPS, type AssistedPassages, type AssistedText } from "../assist";
import { id } from "../fields";
import { type ActionTable, reply } from "./table";

const passage = z.object({
  path: z.string().max(200),
  /** "" means the whole field. */
  selectedText: z.string().max(600),
  /** The field as it stands in the editor, saved or not; missing where the path names no text. */
  fieldText: z.string().max(6_000).default(""),
});

/** Building a résumé and editing it with the assistant. */
export const BUILDER_ACTIONS = {
  ce_assist_text: {
    right: "owner",
    request: passage.extend({
      deliverableId: id,
      op: z.enum(ASSIST_OPS),
      instruction: z.string().max(400).default(""),
    }),
    reply: reply<AssistedText>(),
  },

  ce_assist_rewrite: {
    right: "owner",
    request: z.object({ deliverableId: id, passages: z.array(passage).min(1).max(6) }),
    reply: reply<AssistedPassages>(),
  },
} satisfies ActionTable;
