// Tools that have the draft's words written by the backend, from confirmed facts.
import { nameOfSection } from "../../../core/agent/draft-fields";
import { ASSIST_OPS } from "../../../core/contract/assist";
import { REWRITE_SECTION, type ResumeDraft } from "../../../core/contract/voice";
import { valueAt, writtenAt } from "../../../core/resume/doc-path";
import { ceApi } from "../../access/ce-api";
import { currentCall } from "../core/call-record";
import { patch } from "../core/call-store";
import { meetingContextPayload } from "../tools/meeting-context";
import { refusal, type Tools, textIn, toldBoth } from "../tools/tool";
import { commitDoc, draftOr } from "./draft";
import { type FieldRefusals, fieldIn } from "./fields";
import { closeTemplatePicker } from "./player";

/**
 * Limits in characters. Longer input is cut without a word, not refused: a field instruction of
 * 700 characters goes out as its first 600.
 */
const LONGEST = { selected: 800, assisted: 600, instruction: 600, sectionWish: 500, assistWish: 400 };

const GENERATED: FieldRefusals = {
  path: "Use an exact text path returned by inspect_resume_draft.",
  gone: "That field does not exist in this draft. Inspect the draft again.",
  noText: "That field is not editable text in this draft.",
};
const ASSISTED: FieldRefusals = { ...GENERATED, gone: "That field is no longer on this resume." };

/**
 * Puts what was written for `asked` into the draft of this moment, so that everything the person did meanwhile stays.
 * Their own change of the same text holds.
 */
function putInto(asked: ResumeDraft, path: string, written: unknown): void {
  // Read again here, because the draft may have been edited, replaced or closed while the backend
  // was writing.
  const draft = draftOr("The draft was closed meanwhile. Nothing was changed.");
  // Compared as JSON, since the path may lead to a whole section, and two equal objects would
  // still differ under `===`.
  const textOf = ({ content }: ResumeDraft) => JSON.stringify(valueAt(content.doc, path));
  // Three things must hold: it is the same draft, the text is still what the backend was given,
  // and the path can take the new value. An edit elsewhere in the document does not stand in the
  // way, and it is kept because the write starts from the present document.
  const result =
    draft.id === asked.id && textOf(draft) === textOf(asked) && writtenAt(draft.content.doc, path, written);
  if (!result) throw new Error("This text was changed meanwhile, so it stays as it is. Ask again for a new wording.");
  commitDoc(draft, result.doc);
}

export const wordingTools = {
  async generate_resume_text(args) {
    const draft = draftOr("Prepare a resume preview before generating resume text.");
    const path = textIn(args, "path");
    // Throws for a path that is malformed, gone or not text, so nothing is sent to the backend for
    // it.
    const currentText = fieldIn(draft, path, GENERATED);
    const selectedText = textIn(args, "selectedText").slice(0, LONGEST.selected);
    // Splitting finds the selection and tests that it is unique. "a team" in "Led a team of five"
    // gives "Led " and " of five". No match leaves `after` undefined, and a second match puts a
    // third piece into `more`. Without a selection, `before` is empty and the whole field is
    // replaced.
    const [before = "", after, ...more] = selectedText ? currentText.split(selectedText) : [];
    if (selectedText && (after === undefined || more.length)) {
      return refusal(
        "The selected words are not a unique match in this field. Select a shorter unique phrase or ask me to rewrite the whole field.",
      );
    }
    const reply = await ceApi("ce_voice_resume_generate_text", {
      callId: currentCall().callId,
      path,
      language: draft.language,
      currentText,
      selectedText,
      instruction: textIn(args, "instruction").slice(0, LONGEST.instruction),
      ...meetingContextPayload(),
    });
    const text = reply.text?.trim();
    if (!text) return refusal("The writer returned no text. The draft is unchanged.");
    // The reply stands for the selection alone, so the text around it is put back: "a crew" gives
    // "Led a crew of five".
    putInto(draft, path, `${before}${text}${after ?? ""}`);
    closeTemplatePicker();
    return {
      ok: true,
      generated: true,
      edited: path,
      replacedSelection: selectedText !== "",
      ...toldBoth("Grounded copy is visible in the existing resume preview. It remains an unsaved draft."),
    };
  },

  async rewrite_resume_section({ sectionIndex, instruction }) {
    const none = "Choose a section from the current resume editor first.";
    const draft = draftOr(none);
    // Anything but a whole number becomes -1, even the string "2". No section stands at -1, so the
    // test below refuses it.
    const index = Number.isInteger(sectionIndex) ? Number(sectionIndex) : -1;
    const section = draft.content.doc.sections[index];
    if (!section) return refusal(none);
    // Marks the section as being rewritten. The `finally` below takes the mark away after success,
    // a refusal or an error alike.
    patch({ rewritingSection: index });
    try {
      const reply = await ceApi("ce_voice_resume_generate_section", {
        callId: currentCall().callId,
        language: draft.language,
        sectionIndex: index,
        section,
        instruction: String(instruction || REWRITE_SECTION).slice(0, LONGEST.sectionWish),
        ...meetingContextPayload(),
      });
      // The new section takes the place of the old one as a whole, so it must keep its type and
      // id. A reply without a section fails here too.
      if (reply.section?.type !== section.type || reply.section.id !== section.id) {
        return refusal("The rewrite returned a different section structure. Nothing changed.");
      }
      putInto(draft, `sections.${index}`, reply.section);
    } finally {
      patch({ rewritingSection: -1 });
    }
    return {
      ok: true,
      rewritten: nameOfSection(section, index),
      grounded: true,
      saved: false,
      ...toldBoth("The rewritten section is in the media player draft. Nothing was saved."),
    };
  },

  async assist_resume_text(args) {
    const draft = draftOr("Open a resume before changing its wording.");
    const path = textIn(args, "path");
    const before = fieldIn(draft, path, ASSISTED);
    // An operation that is not in the list, or is missing, becomes "rewrite".
    const op = ASSIST_OPS.find((known) => known === args.op) ?? "rewrite";
    const reply = await ceApi("ce_assist_text", {
      deliverableId: draft.id,
      path,
      op,
      selectedText: textIn(args, "selectedText").slice(0, LONGEST.assisted),
      instruction: textIn(args, "instruction").slice(0, LONGEST.assistWish),
      // The stored résumé may say something else, or not exist.
      fieldText: before,
    });
    if (!reply.ok) return refusal("That edit could not be written.");
    // Leaves before putInto, so that no change is committed when the wording stays the same.
    if (reply.unchanged) {
      return {
        ok: true,
        changed: false,
        note: reply.note || "It already said that as well as it could.",
        saved: false,
      };
    }
    const { fieldText: after, removedFigures = 0, note = "" } = reply;
    // Unlike in generate_resume_text, the reply holds the whole field even when words were
    // selected, so nothing is joined around it.
    putInto(draft, path, after);
    return {
      ok: true,
      changed: true,
      op,
      path,
      before,
      after,
      removedFigures,
      note,
      undoAvailable: true,
      saved: false,
    };
  },
} satisfies Tools;
