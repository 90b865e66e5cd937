// New words for a draft that nobody has saved: the assistant's rules and model, held against the confirmed facts.
import type { AssistOp } from "../../core/contract/assist";
import type { ResumeDoc, ResumeSection } from "../../core/contract/resume";
import { REWRITE_SECTION } from "../../core/contract/voice";
import { type Facts, statementsOf } from "../../core/evidence/facts";
import { textAt, writtenAt } from "../../core/resume/doc-path";
import { drawableDoc } from "../../core/resume/drawable";
import type { LanguageCode } from "../../core/text/language";
import { anyWord, sharedStems, stemsOf } from "../../core/text/words";
import { within } from "../../core/wording/rule";
import { wishIn } from "../../core/wording/wishes";
import { type Passage, passageOf } from "../../core/writing/assistant/passage";
import { markedWords } from "../../core/writing/assistant/proposal";
import { lineOf } from "../../core/writing/lines";
import { action } from "../actions/action";
import { type Assisting, reword } from "../builder/assistant/reword";
import { suggest } from "../builder/assistant/suggest";
import { deskFor } from "../documents/generate";
import { Refusal } from "../http/refusal";
import { wordedByModel } from "../model/wording";
import { factsInWork } from "../workspace/facts";

/** What remains of "add a line about the night shift" is its subject. */
const REQUEST = new RegExp(
  `${anyWord(`please add write put new another lines? bullets? points? sentences? text about describing
    bitte schreibe? ergänze? neue? zeile satz über`)}|ช่วย|เพิ่ม|เขียน|บรรทัด|เกี่ยวกับ`,
  "giu",
);
/** A statement that tells of so much of it was asked for. */
const SAME_SUBJECT = 0.5;
/** Every rule runs on each. */
const MOST_TEXTS = 60;

const nothingToWriteFrom = () =>
  new Refusal(
    422,
    "No confirmed evidence tells about that. Confirm it first, or say the words that should stand there.",
  );

/** For an empty field: the confirmed statement that the instruction speaks of. */
function newLine(instruction: string, facts: Facts, language: LanguageCode): string {
  // The words of the request itself are blanked out first, or they would count as subject and
  // lower the share that a fitting statement reaches.
  const asked = stemsOf(instruction.replace(REQUEST, " "));
  // The measure is the share of the asked stems that a statement has. Two of three gives 0.67 and
  // passes; one of three gives 0.33 and does not. If no stems are left, dividing by 1 gives 0, so
  // nothing matches. Statements without a card or not in this language are passed over, and
  // between equals the earlier one wins.
  const [best] = statementsOf(facts)
    .filter(({ cardId, languages }) => cardId && languages.includes(language))
    .map((statement) => ({ statement, alike: sharedStems(asked, stemsOf(statement.claim)) / (asked.size || 1) }))
    .filter(({ alike }) => alike >= SAME_SUBJECT)
    .sort((one, other) => other.alike - one.alike);
  if (!best) throw nothingToWriteFrom();
  return lineOf(best.statement, language).text;
}

/**
 * The verb must come before the noun on the same line: "write a new summary" matches, "shorten the
 * summary" does not. The German and Thai parts have no word boundaries, so endings such as
 * "schreibe" match too.
 */
const WANTS_SUMMARY =
  /\b(?:write|new|create|generate|draft)\b.*\b(?:summary|profile)\b|(?:schreib|neue|erstell).*(?:zusammenfassung|profil)|เขียน.*สรุป/i;

/** As the next résumé would open. */
async function newSummary(context: Assisting, language: LanguageCode): Promise<string> {
  const { written } = await (await deskFor({ kind: "ats_resume", language }, context)).write();
  const sections = "doc" in written.content ? written.content.doc.sections : [];
  const summary = sections.find(({ role }) => role === "summary");
  // An empty result means there is no summary to offer, and the caller then treats the instruction
  // like any other.
  return summary?.type === "text" ? summary.items.join("\n") : "";
}

/** What an instruction asks for; without one, or with our own, it is a plain rewrite. */
function orderIn(instruction: string): { op: AssistOp; instruction: string } {
  const wish = instruction.trim();
  if (!wish || wish === REWRITE_SECTION) return { op: "rewrite", instruction: "" };
  // Each text is reworded by itself and knows nothing of a section, so "make this section shorter"
  // becomes "make the text shorter".
  return { op: "custom", instruction: wish.replace(/\b(?:this|the|whole|entire) section\b/gi, "the text") };
}

/** The section's texts that have a wording: names, dates and lists of terms have none. */
function* wordedPaths(section: ResumeSection): Generator<string> {
  // The index of the section is 0 throughout, because these paths are used on a page that holds
  // only this one section. The first line of the second entry is "sections.0.items.1.lines.0".
  if (section.type === "entries")
    for (const [at, { lines }] of section.items.entries())
      for (const line of lines.keys()) yield `sections.0.items.${at}.lines.${line}`;
  if (section.type === "text" || section.type === "list")
    for (const at of section.items.keys()) yield `sections.0.items.${at}`;
}

/**
 * Paths and passages work on a whole page, so the single section is wrapped in an otherwise empty
 * one.
 */
const pageWith = (section: ResumeSection, language: LanguageCode): ResumeDoc => ({
  variant: "ats",
  language,
  identity: { name: "", headline: "" },
  sections: [section],
  template: null,
});

/** All texts are put to the model in one question, then each is held against its own line and the facts. */
async function rewordAll(context: Assisting, passages: readonly Passage[], instruction: string, facts: Facts) {
  const order = orderIn(instruction);
  const texts = passages.map(markedWords);
  // All passages of one request share a language, so the first speaks for all. With no passages it
  // is undefined, and the model is not asked.
  const [language] = passages.map((passage) => passage.language);
  // A wish that names a known operation becomes the model's task. One that is not recognised goes
  // along in its own words as a custom task. One recognised as something else is not put to the
  // model here.
  const wish = order.op === "custom" ? wishIn(order.instruction, texts.join("\n")) : { operation: order.op };
  const proposals =
    language && (!wish || "operation" in wish)
      ? await wordedByModel(context, texts, {
          task: wish?.operation ?? "custom",
          language,
          ...(!wish && { wish: order.instruction }),
        })
      : null;
  // Proposals belong to passages by position, and the answers keep that order, which the caller
  // relies on. A missing proposal is passed as null. The facts were read once and are handed to
  // every passage.
  return Promise.all(
    passages.map((passage, at) =>
      reword(context, { passage, ...order, facts: async () => facts, proposed: proposals?.[at] ?? null }),
    ),
  );
}

export const resumeWordingActions = [
  action("ce_voice_resume_generate_text", async (asked, context) => {
    const { path, currentText, selectedText, instruction, language } = asked;
    // A selection means that the person wants just those words changed, so it rules out a whole
    // new summary.
    if (WANTS_SUMMARY.test(instruction) && !selectedText) {
      const text = await newSummary(context, language);
      // If the summary is missing or already stands in the field, returning it would change
      // nothing, and the request goes on as an ordinary rewording.
      if (text && text !== currentText) return { text };
    }
    const { facts } = await factsInWork(context);
    // A field holding only spaces counts as empty.
    if (!currentText.trim()) return { text: newLine(instruction, facts, language) };

    const passage = passageOf({ path, selectedText, fieldText: currentText }, undefined, language);
    if (!passage)
      throw new Refusal(
        422,
        "Those words appear more than once in this line, or not as marked. Mark a shorter, unique phrase.",
      );
    // What the evidence can add says more than another wording.
    const order = orderIn(instruction);
    // Only a plain rewrite looks for suggestions. An instruction with a wish of its own must be
    // followed, not answered with something else.
    const [suggested] = order.op === "rewrite" ? (await suggest(context, passage, facts)).options : [];
    if (suggested) return { text: suggested.text };
    const reworded = await reword(context, { passage, ...order, facts: async () => facts });
    // Unchanged text is refused with the reason, so the person does not receive their own words as
    // if they were new.
    if (reworded.unchanged) throw new Refusal(422, reworded.note ?? "");
    // The answer holds the whole field, and the margins cut it down to the selected part. For
    // "Successfully managed" this gives "Managed" without the rest of the line.
    return { text: within(reworded.fieldText, passage.margins).trimEnd() };
  }),

  action("ce_voice_resume_generate_section", async ({ section, instruction, language }, context) => {
    const page = pageWith(section, language);
    // The section comes from the page and may be malformed. Walking over its drawable form avoids
    // stumbling on an entry that is null or lines that are no list.
    const paths = drawableDoc(page).sections.flatMap((sound) => [...wordedPaths(sound)]);
    // Sixty texts still pass and 61 do not. The check comes before the facts are read or a model
    // is asked.
    if (paths.length > MOST_TEXTS)
      throw new Refusal(422, "This section has too many lines to rewrite at once. Change its lines one by one.");
    const { facts } = await factsInWork(context);
    // Blank texts drop out here, so positions no longer agree with those in the paths. Each
    // passage therefore carries its path along.
    const passages = paths.flatMap((path) => {
      const passage = passageOf({ path, selectedText: "", fieldText: textAt(page, path) }, page, language);
      return passage?.field.trim() ? [[path, passage] as const] : [];
    });
    if (!passages.length)
      throw new Refusal(422, "This section holds only names, dates or terms, which keep their words.");
    const answers = await rewordAll(
      context,
      passages.map(([, passage]) => passage),
      instruction,
      facts,
    );
    // Lines that could not be improved are left out, and the others still go through.
    const changes = answers.flatMap((answer, at) => {
      const [path] = passages[at] ?? [];
      return path && !answer.unchanged ? [[path, answer.fieldText] as const] : [];
    });
    // A refusal comes only if no line changed at all; the note of the first stands for the rest.
    if (!changes.length) throw new Refusal(422, answers[0]?.note ?? "");
    // Each change is written into the result of the one before. Starting from the page as sent
    // keeps ids, titles, dates and untouched lines. A path that cannot be written leaves the doc
    // as it is.
    const reworded = changes.reduce((doc, [path, text]) => writtenAt(doc, path, text)?.doc ?? doc, page);
    return { section: reworded.sections[0] ?? section };
  }),
];
