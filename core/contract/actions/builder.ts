import { z } from "zod";
import { ASSIST_OPS, type AssistedPassages, type AssistedText } from "../assist";
import { BUILDER_ROUTES, BUILT_KINDS, type BuiltResume, type Cooldown } from "../builder";
import type { ResumeDeliverable } from "../deliverable";
import { cutText, id, language, resumeText } from "../fields";
import { type ActionTable, reply } from "./table";

const passage = z.object({
  path: z.string().max(200),
  /** "" means the whole field. */
  selectedText: z.string().max(600),
  /** The field as it stands in the editor, saved or not; missing where the path names no text. */
  fieldText: z.string().max(6_000).default(""),
});

const deviceId = z.string().max(80).optional();

/** Building a résumé and editing it with the assistant. */
export const BUILDER_ACTIONS = {
  ce_oneclick_generate: {
    right: "signed-in",
    request: z.object({
      kind: z.enum(BUILT_KINDS),
      language,
      role: cutText(80).trim().default(""),
      template: z.object({ id, source: z.string().max(20), rowId: id.nullish() }).nullish(),
      origin: z.enum(BUILDER_ROUTES).optional(),
      /** The backend reads the text itself; how the device mapped it is not looked at. */
      resumeData: z.object({ sourceText: resumeText }).optional(),
      blank: z.boolean().default(false),
      deviceId,
    }),
    /** `notes` is what the text did not say. */
    reply: reply<{ deliverable: ResumeDeliverable; notes: string[]; cooldown?: Cooldown }>(),
  },

  ce_builder_status: {
    right: "signed-in",
    request: z.object({ deliverableId: id.optional(), deviceId }),
    reply: reply<{ deliverable?: ResumeDeliverable; cooldown?: Cooldown }>(),
  },

  ce_builder_list: { right: "signed-in", reply: reply<{ resumes: BuiltResume[] }>() },

  ce_builder_adopt: { right: "signed-in", request: z.object({ deliverableId: id, mode: z.literal("add") }) },

  /** Without a language model only simple requests can be followed. */
  ce_assist_scope: { right: "open", reply: reply<{ ok: true; takesAnyWish: boolean }>() },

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
