// The lines and lists of the recruiter résumé, written from what may be public. The pack chooses from them: they are
// checked, and in the person's words.
import type { ResumeSection } from "../../contract/resume";
import { statesAmount } from "../../evidence/amounts";
import { type FactEntry, type Facts, type Statement, statementsOf } from "../../evidence/facts";
import { kindOfHeading } from "../../reading/sections/heading-words";
import { isTalked } from "../../text/as-talked";
import { singleSpaced } from "../../text/spacing";
import { capitalised } from "../../wording/rule";
import { tidyLine } from "../../wording/tidy";
import { inOrder } from "../career";
import { covers, SPEAKS_OF_TROUBLE, statesResult, type Weighed, weighed, weightOf } from "../lines";
import { writeResume } from "../resume/resume";
import { textsOfSection } from "../resume/texts";
import { asParagraph, asSentence, withoutStop } from "../sentences";
import { toldOf } from "../told";
import { sentencesOnce } from "./fullest";
import { languagesAmongSkills } from "./languages";
import { publicPartOf } from "./publishable";

export interface ShownLine extends Weighed {
  /** Told when they were asked what they achieved. */
  isAnswer: boolean;
  /** Nobody would publish it before it is put into words. */
  isTalked: boolean;
}

export interface Shown {
  /** Their own, else the work that they are in; "" where neither is known. */
  summary: string;
  linesOf: (role: FactEntry) => ShownLine[];
  certificates: string[];
  languages: string[];
}

/** "3.) Betriebsprüfung 2019": that of a note in its list. */
const ITS_NUMBER = /^[\d๐-๙]{1,2}[.)]{1,2} +/u;

export function shownOf(facts: Facts, today: Date): Shown {
  const { doc, claims } = writeResume(publicPartOf(facts), {
    kind: "recruiter_resume",
    language: facts.language,
    today,
  }).content;
  const answers = new Set(claims.filter(({ source }) => source === "User answer").map(({ text }) => text));
  const cardOf = new Map(claims.map(({ text, cardId }) => [text, cardId]));
  const notes = new Map(
    statementsOf(facts).flatMap((one) => (one.source === "Notes" && one.cardId ? [[one.cardId, one]] : [])),
  );
  /** "Made a plate, which cut the setup from 95 to 40 min": what stands in the card's fields only tells it again. */
  const tellsAll = (note: Statement) =>
    note.claim !== note.excerpt && statesResult(note.claim) && !SPEAKS_OF_TROUBLE.test(note.claim);
  /** Of a note its owner has told the trouble, too. Without it nobody knows what was done, or why. */
  const inItsOrder = (text: string) => {
    const note = notes.get(cardOf.get(text) ?? "");
    if (!note) return text;
    const { context } = toldOf(note);
    const line = capitalised(text.replace(ITS_NUMBER, ""));
    if (tellsAll(note)) return tidyLine(note.claim, facts.language).text;
    if (!context || covers(line.replace(context, ""), context)) return line;
    const rest = singleSpaced(line.replace(asSentence(context), " ").replace(context, " "));
    return sentencesOnce(asParagraph([context, rest]));
  };
  /** What its owner calls the outcome is one, whether it has a number or not. */
  const hasOutcome = (text: string) => {
    const note = notes.get(cardOf.get(text) ?? "");
    return note !== undefined && toldOf(note).result !== "";
  };
  /** Noted for oneself, and without a word of how much or what came of it: "The new system was easier than I thought". */
  const isRemark = (line: ShownLine, written: string) => {
    const note = notes.get(cardOf.get(written) ?? "");
    return note !== undefined && note.claim === note.excerpt && !line.hasResult && !statesAmount(line.text);
  };
  const shown = (written: string): ShownLine => {
    const text = inItsOrder(written);
    // "War zuständig" reads as if the job were over.
    const line = weighed(capitalised(withoutStop(text).replace(/^War (?=zuständig|verantwortlich)/, "")));
    return {
      ...line,
      strength: weightOf(line, cardOf.get(written), facts),
      isAnswer: answers.has(written) || hasOutcome(written),
      isTalked: isTalked(text, facts.language),
    };
  };
  /** What came of a line stands behind it in a résumé. Chosen alone it would say nothing. */
  const together = (lines: readonly string[]) => {
    const told: string[] = [];
    for (const [at, line] of lines.entries()) {
      const card = cardOf.get(line);
      const isSame = card && card === cardOf.get(lines[at - 1] ?? "");
      const note = notes.get(card ?? "");
      if (isSame && note && tellsAll(note)) continue;
      const text = isSame ? asParagraph([told.pop() ?? "", line]) : line;
      cardOf.set(text, card);
      told.push(text);
    }
    return told;
  };
  const roles = inOrder(facts.roles);
  const experience = doc.sections.find(({ id }) => id === "experience");
  const printed = experience?.type === "entries" ? experience.items : [];
  const listOf = (wanted: string) => doc.sections.filter(({ role }) => role === wanted).flatMap(textsOfSection);
  // A form asks for the mother tongue among the personal details, and it comes first.
  const sections = doc.sections.toSorted(
    (one, other) => Number(one.role === "languages") - Number(other.role === "languages"),
  );
  return {
    summary: listOf("summary").join(" "),
    linesOf: (role) =>
      together(printed[roles.indexOf(role)]?.lines ?? []).flatMap((written) => {
        const line = shown(written);
        return isRemark(line, written) ? [] : line;
      }),
    certificates: listOf("certifications"),
    languages: [sections.flatMap(languagesIn), languagesAmongSkills(facts)].find(({ length }) => length) ?? [],
  };
}

/** They also stand under a label among other things: "Sprachen: Deutsch, Englisch", "Home language: isiZulu". */
function languagesIn(section: ResumeSection): string[] {
  const isTheirs = section.role === "languages";
  const rows = section.type === "pairs" ? section.items : textsOfSection(section).map(rowOf);
  return rows.flatMap(({ label, value }) => {
    if (kindOfHeading(label) === "languages") return value;
    return isTheirs ? [label, value].filter(Boolean).join(": ") : [];
  });
}

function rowOf(text: string) {
  const [, label = "", value = text] = /^([^:]+): (.+)$/.exec(text) ?? [];
  return { label, value };
}
