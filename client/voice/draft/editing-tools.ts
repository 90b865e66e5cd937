// Tools that read the draft and change it by themselves. Each change is a step of its history, and none is stored.
import {
  draftFields,
  draftSections,
  LONGEST_FIELD,
  nameOfSection,
  withoutItem,
} from "../../../core/agent/draft-fields";
import { isDocPath, writtenAt } from "../../../core/resume/doc-path";
import { isRecord } from "../../common/storage";
import { refusal, type Tools, textIn, toldBoth, toldOdalie } from "../tools/tool";
import { commitDoc, draftOr, isChanged } from "./draft";
import { type FieldRefusals, fieldIn } from "./fields";
import { closeTemplatePicker, showPlayer, verifyResumeWorkspace } from "./player";

const MOST_FIELDS = 100;
/**
 * Counted in characters over the fields of the whole draft, not of the page asked for, so the
 * first page already carries the text up to this length.
 */
const LONGEST_DOCUMENT = 20_000;
const LONGEST_REMOVED = 160;

const EDITED: FieldRefusals = {
  path: "That path is not an editable resume text field. Inspect the draft to get supported paths.",
  gone: "That field does not exist in this draft. Inspect the draft for valid paths.",
  noText: "That field is not editable text in this draft. Inspect the draft for valid paths.",
};
const REMOVED: FieldRefusals = {
  path: "Use an exact text path returned by inspect_resume_draft.",
  gone: "That field does not exist in this draft. Inspect the current paths.",
  noText: "That path is not a removable text field.",
};

/**
 * The least and the most value of each setting, both allowed.
 */
const SPACING = {
  /** Millimetres. */
  pageMargin: [8, 28],
  /** Millimetres. */
  sectionGap: [0, 14],
  /** Multiples of the text. */
  lineHeight: [1, 1.8],
} as const;

/**
 * Looks at own keys only: with the "in" operator, "toString" would pass and its value could not be
 * read as a pair of limits.
 */
const isSpacing = (setting: string): setting is keyof typeof SPACING => Object.hasOwn(SPACING, setting);

/** What an item is called once it is gone. */
function nameOf(item: unknown): string {
  // A plain line is its own name. Of a record, the first of title, label and value that is not
  // empty is used.
  if (typeof item === "string") return item;
  const { title, label, value } = isRecord(item) ? item : {};
  return String(title || label || value || "section item");
}

/**
 * Cuts off decimals, so 2.9 gives 2 and "7" gives 7. What is no number gives the fallback, and so
 * does 0, which matters for a limit.
 */
const whole = (value: unknown, otherwise: number) => Math.trunc(Number(value)) || otherwise;

export const editingTools = {
  async inspect_resume_draft(args) {
    const { kind, language, content, replacesExisting } = draftOr(
      "Prepare a resume preview before inspecting editable fields.",
    );
    const all = draftFields(content.doc);
    // An offset of -5 becomes 0, and one past the end becomes the number of fields, which gives an
    // empty page and no next offset.
    const offset = Math.min(Math.max(whole(args.offset, 0), 0), all.length);
    // A limit of 0 or none becomes 100, -3 becomes 1 and 250 becomes 100. A page thus has room for
    // at least one field, and paging moves on.
    const limit = Math.min(Math.max(whole(args.limit, MOST_FIELDS), 1), MOST_FIELDS);
    const fields = all.slice(offset, offset + limit);
    const next = offset + fields.length;
    showPlayer("Resume editor", { resumeTemplatePickerOpen: false });
    const workspace = await verifyResumeWorkspace();
    return {
      ok: true,
      kind,
      language,
      isPreview: replacesExisting !== undefined,
      isChanged: isChanged(),
      answersWaiting: content.waiting?.length ?? 0,
      sections: draftSections(content.doc),
      fields,
      totalFields: all.length,
      offset,
      nextOffset: next < all.length ? next : null,
      documentText: all
        .map(({ label, value }) => `${label}: ${value}`)
        .join("\n")
        .slice(0, LONGEST_DOCUMENT),
      verifiedVisible: true,
      workspace,
      presentedInMediaPlayer: true,
      ...toldOdalie(
        "The existing resume media player is visibly open. documentText contains the exact current draft wording for factual questions. Use exact paths with edit_resume_draft, remove_resume_text and selected-text actions; use section indexes with rewrite_resume_section or delete_resume_section. Every change remains a temporary preview.",
      ),
    };
  },

  edit_resume_draft(args) {
    const draft = draftOr("Prepare a resume preview before editing it.");
    const path = textIn(args, "path");
    // Called for its check alone: it throws one of the sentences above. Without it, text could be
    // written over a whole item, such as sections.1.items.0.
    fieldIn(draft, path, EDITED);
    const written = writtenAt(draft.content.doc, path, textIn(args, "text").slice(0, LONGEST_FIELD));
    if (!written) return refusal(EDITED.gone);
    commitDoc(draft, written.doc);
    closeTemplatePicker();
    return { ok: true, edited: path, ...toldBoth("The temporary preview has changed; nothing was saved.") };
  },

  /** A line or an item goes as a whole; any other text is emptied. */
  remove_resume_text(args) {
    const draft = draftOr("Prepare or open a resume draft before removing text.");
    const { doc } = draft.content;
    const path = textIn(args, "path");
    if (!isDocPath(path)) return refusal(REMOVED.path);
    // Only the end of the path counts: "sections.1.items.0.lines.1" gives "lines",
    // "sections.5.items.0" gives "items", and "sections.2.items.0.label" gives nothing, so that
    // label is emptied.
    const [, list] = /\.(lines|items)\.\d+$/.exec(path) ?? [];
    // Only withoutItem can come back empty; for other text fieldIn has thrown before. The refusal
    // below therefore speaks of bullets and items alone.
    const without = list
      ? withoutItem(doc, path)
      : { removed: fieldIn(draft, path, REMOVED), doc: writtenAt(doc, path, "")?.doc ?? doc };
    if (!without) {
      return refusal(
        list === "lines"
          ? "That bullet is no longer in this section. Inspect the draft again."
          : "That item is no longer in this section. Inspect the draft again.",
      );
    }
    commitDoc(draft, without.doc);
    closeTemplatePicker();
    // The cut shortens the reply only; the full text can be brought back by an undo.
    const removedText = nameOf(without.removed).slice(0, LONGEST_REMOVED);
    return { ok: true, removedText, path, undoAvailable: true, saved: false };
  },

  delete_resume_section({ sectionIndex }) {
    const none = "Choose a section index from inspect_resume_draft first.";
    const draft = draftOr(none);
    const { doc } = draft.content;
    // Text is not converted, because Number("") is 0 and would delete the first section. Whatever
    // is no whole number becomes -1, where no section is found.
    const index = Number.isInteger(sectionIndex) ? Number(sectionIndex) : -1;
    const section = doc.sections[index];
    if (!section) return refusal(none);
    // Makes a new list, so the draft that goes into the history keeps its section. Later sections
    // move down by one, and indexes read before no longer fit them.
    commitDoc(draft, { ...doc, sections: doc.sections.toSpliced(index, 1) });
    closeTemplatePicker();
    return { ok: true, removed: nameOfSection(section, index), undoAvailable: true, saved: false };
  },

  set_resume_spacing({ setting: named, value: wanted }) {
    const draft = draftOr("Open a resume before changing its spacing.");
    const { doc } = draft.content;
    const setting = String(named);
    if (!isSpacing(setting)) return refusal("Choose pageMargin, sectionGap or lineHeight.");
    const [least, most] = SPACING[setting];
    const value = typeof wanted === "number" ? wanted : Number.NaN;
    // Written as a negation because NaN fails both comparisons and is refused this way; asking
    // whether it is too small or too large would let it through.
    if (!(value >= least && value <= most)) return refusal(`${setting} has to be between ${least} and ${most}.`);
    // The other theme settings are carried over, so a new line height leaves the margin as it was.
    commitDoc(draft, { ...doc, theme: { ...doc.theme, [setting]: value } });
    return {
      ok: true,
      setting,
      value,
      changed: true,
      undoAvailable: true,
      saved: false,
      ...toldBoth("Spacing changed on every page. No wording was touched."),
    };
  },
} satisfies Tools;
