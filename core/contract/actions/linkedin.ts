/*
 * Describes the requests and replies by which a LinkedIn profile becomes a draft, is confirmed or
 * discarded, and is audited. Small schemas at the top are combined into two profile shapes: the
 * imported one, with plain texts, goes into the extract request, and the edited one, whose fields
 * also carry a status and an earlier value, into the confirm request. Extract and audit can both
 * answer with a `NeedsAcknowledgement` instead of their result.
 */
import { z } from "zod";
import type { Deliverable } from "../deliverable";
import { cutText, fileName, id, recordAsSent } from "../fields";
import {
  type ConfirmedLinkedInProfile,
  ENTRY_FIELDS,
  FIELD_STATES,
  type LinkedInDraft,
  LONGEST_EXCERPT,
  LONGEST_FIELD,
  LONGEST_PROFILE_TEXT,
  MOST_ENTRIES,
  SHORTEST_PROFILE_TEXT,
  TOP_FIELDS,
  VALUE_LISTS,
} from "../linkedin";
import type { NeedsAcknowledgement } from "../workspace";
import { type ActionTable, reply } from "./table";

/** Exactly these keys, each with such a value. */
const each = <Name extends string, Value extends z.ZodType>(names: readonly Name[], value: Value) =>
  Object.fromEntries(names.map((name) => [name, value])) as Record<Name, Value>;

/**
 * One item too many fails the whole request; the list is not shortened. An empty list passes, a
 * missing one does not.
 */
const listOf = <Item extends z.ZodType>(item: Item) => z.array(item).max(MOST_ENTRIES);
/**
 * Refuses a longer text instead of cutting it; "" passes.
 */
const text = z.string().max(LONGEST_FIELD);
const field = z.object({ value: text, status: z.enum(FIELD_STATES), was: cutText(LONGEST_EXCERPT) });

/** What the person can correct before they confirm. */
export const editedProfile = z.object({
  ...each(TOP_FIELDS, field),
  experience: listOf(z.object(each(ENTRY_FIELDS.experience, field))),
  education: listOf(z.object(each(ENTRY_FIELDS.education, field))),
  projects: listOf(z.object(each(ENTRY_FIELDS.projects, field))),
  certifications: listOf(z.object(each(ENTRY_FIELDS.certifications, field))),
  ...each(VALUE_LISTS, listOf(field)),
});

/**
 * The key may be missing, but null is refused.
 */
const column = text.optional();
/**
 * Columns may be missing, lists may not: `experience: [{}]` passes, while leaving out `experience`
 * fails. Certifications are plain texts here, but entries with fields in `editedProfile`.
 */
const dataExport = z.object({
  ...each(["name", "headline", "about", "industry", "location", "website", "email", "phone"], column),
  experience: listOf(z.object(each(["title", "company", "dates", "location", "description"], column))),
  education: listOf(z.object(each(["school", "degree", "dates"], column))),
  projects: listOf(z.object(each(["title", "dates", "description"], column))),
  ...each(["skills", "certifications", "languages", "volunteering"], listOf(text)),
  exportFields: listOf(recordAsSent<Record<string, string>>(LONGEST_PROFILE_TEXT, z.record(z.string(), z.string()))),
  importCoverage: z.object({ files: listOf(text), profileOnly: z.boolean() }),
});

/**
 * Sets only the upper bound; the extract request adds the lower one. Spaces count towards both, as
 * nothing is trimmed.
 */
const profileText = z.string().max(LONGEST_PROFILE_TEXT);
/**
 * A caller may leave it out; the handler then reads false, never undefined.
 */
const acknowledgeSensitive = z.boolean().default(false);

/** An owner's LinkedIn profile: read into a draft, confirmed, and audited against an evidence. */
export const LINKEDIN_ACTIONS = {
  ce_linkedin_draft: { right: "owner", reply: reply<{ draft?: LinkedInDraft }>() },

  /** Replaces an open draft. Without a `profile` it is read from the text. */
  ce_linkedin_extract: {
    right: "owner",
    request: z.object({
      text: profileText.min(SHORTEST_PROFILE_TEXT),
      fileName,
      export: z.boolean(),
      profile: dataExport.optional(),
      acknowledgeSensitive,
    }),
    reply: reply<{ draft: LinkedInDraft } | NeedsAcknowledgement>(),
  },

  /** Closes the draft: with the profile as edited, or discarded. */
  ce_linkedin_confirm: {
    right: "owner",
    request: z.object({ id, profile: editedProfile.optional(), discard: z.literal(true).optional() }),
    reply: reply<{ text?: string; profile?: ConfirmedLinkedInProfile }>(),
  },

  ce_linkedin_audit: {
    right: "evidence",
    /** "" means the stored text. */
    request: z.object({ linkedinText: cutText(LONGEST_PROFILE_TEXT).default(""), acknowledgeSensitive }),
    reply: reply<{ deliverable: Deliverable<"linkedin_pack"> } | NeedsAcknowledgement>(),
  },
} satisfies ActionTable;
