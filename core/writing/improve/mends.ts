// What the rules can do about a check by themselves: other words for the same thing, and leaving out what says nothing.

import { opensWithDeed } from "../../ats/deeds";
import { genericPhrases } from "../../ats/wording";
import type { ResumeKind } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";
import { withEntryLines } from "../../resume/entry-lines";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { wordsIn } from "../../text/words";
import { enlargesClaim } from "../../wording/claim-size";
import { nounOpening } from "../../wording/english/openings";
import { reasonFor } from "../../wording/reasons";
import { applyRules, WHOLE } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { unsupportedBy } from "../guard/guard";
import type { Written } from "../written";
import { estimateOf } from "./estimate";

const LONGEST_LINE = 600;
const MOST_WORDS_OF_A_PHRASE = 4;

/** "Preparation of the rota" as "Prepared the rota". What somebody still does is not told as over. */
function withActionFirst(line: string, isOver: boolean): string {
  // Longer lines, lines that open with a deed already and lines that are not English stay as they
  // are, since the rule below is for English openings.
  if (line.length > LONGEST_LINE || opensWithDeed(line) || languageOf(line, "en") !== "en") return line;
  const { text } = applyRules(line, [nounOpening], { tense: isOver ? "past" : "unsure", margins: WHOLE });
  // The old line is the only source here, so a rewording that says more than it did is thrown
  // away, whatever the other facts would bear out.
  const isTrue = !enlargesClaim(text, line) && !unsupportedBy(text, [line], { from: "en" }).length;
  return isTrue && opensWithDeed(text) ? text : line;
}

/**
 * The whole skill has to be the phrase, apart from one leading "highly", "self-" or "sehr". If
 * "motivated" is such a phrase, "highly motivated" is empty praise and "motivated by chemistry" is
 * not.
 */
const isEmptyPraise = (skill: string) =>
  wordsIn(skill).length <= MOST_WORDS_OF_A_PHRASE &&
  genericPhrases(atsNorm(skill)).some((phrase) => atsNorm(skill).replace(/^(?:highly|self-?|sehr) ?/, "") === phrase);

/** Each gives the new wording of the texts that it would change; "" takes one out. */
const MENDS: Record<string, (doc: ResumeDoc) => [string, string][]> = {
  // The key is the id of the check to be won, which mended() hands to estimateOf. Dates that end
  // in a digit mean a job that is over: "2019 – 2021" does, "2019 – today" and empty dates do not.
  actions: ({ sections }) =>
    sections
      .flatMap((section) => (section.type === "entries" && section.role === "experience" ? section.items : []))
      .flatMap(({ dates, lines }) => lines.map((line) => [line, withActionFirst(line, /\d$/.test(dates))])),
  voice: ({ sections }) =>
    sections
      .flatMap((section) => (section.type === "tags" && section.role === "skills" ? section.items : []))
      .flatMap((skill) => (typeof skill === "string" && isEmptyPraise(skill) ? [[skill, ""]] : [])),
};

/**
 * Swaps by exact text, so equal lines change together, also in sections that the mend did not look
 * at. Pairs, plain text and contact sections go through unchanged.
 */
function withWords(doc: ResumeDoc, words: ReadonlyMap<string, string>): ResumeDoc {
  // An empty wording is not nullish, so it passes the `??` and is then dropped by the filter. That
  // is how "" takes a line out.
  const worded = <Item>(items: readonly (string | Item)[]) =>
    items.map((item) => (typeof item === "string" ? (words.get(item) ?? item) : item)).filter(Boolean);
  const sections = doc.sections.map((section) => {
    if (section.type === "entries")
      return { ...section, items: section.items.map((entry) => withEntryLines(entry, worded<string>(entry.lines))) };
    if (section.type === "tags") return { ...section, items: worded(section.items) };
    return section.type === "list" ? { ...section, items: worded<string>(section.items) } : section;
  });
  return { ...doc, sections };
}

/** A writing with those mends that win points, and with them in its books. `left`: checks that are to stay as they are. */
export function mended(written: Written<ResumeKind>, left: readonly string[], reader: LanguageCode) {
  let { doc } = written.content;
  const words = new Map<string, string>();
  for (const [id, mend] of Object.entries(MENDS).filter(([id]) => !left.includes(id))) {
    const changed = new Map(mend(doc).filter(([old, text]) => text !== old));
    const tried = withWords(doc, changed);
    // A mend builds on those accepted before it and is judged by its own check alone. A tie is no
    // gain: with a credit of 0.5 before and after, the old wording stays.
    if (!changed.size || estimateOf(tried)(id) <= estimateOf(doc)(id)) continue;
    doc = tried;
    for (const [old, text] of changed) words.set(old, text);
  }
  const reason = reasonFor(["opening"], reader);
  // Entries for mended lines leave the log here and come back below through their claims. A line
  // that was taken out does not come back; it is told in `dropped`.
  const change_log = written.change_log.filter((change) => !words.has(change.new));
  for (const claim of written.content.claims) {
    const text = words.get(claim.text);
    if (!text) continue;
    const { text: original, ...origin } = claim;
    // Looked up in the old log, as the new one has just lost this entry. Its `original` is kept,
    // so the log still leads from the first wording to the last, and the reason is cut out before
    // it is added, lest it stand there twice.
    const logged = written.change_log.find((change) => change.new === original);
    change_log.push(
      logged
        ? { ...logged, new: text, reason: `${logged.reason.replace(reason, "")} ${reason}`.trim() }
        : { original, new: text, reason, ...origin },
    );
  }
  // Claims have to carry the same words as the document, because merged() finds the cardId of a
  // line by its exact text.
  const claims = written.content.claims.map((claim) => ({ ...claim, text: words.get(claim.text) ?? claim.text }));
  const dropped = [...words].flatMap(([old, text]) => (text ? [] : old));
  return { ...written, content: { ...written.content, doc, claims }, change_log, dropped };
}
