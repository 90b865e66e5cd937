// The lines and lists of the recruiter résumé, written from what may be public. The pack chooses from them: they are
// checked, and in the person's words.
import type { ResumeSection } from "../../contract/resume";
import type { FactEntry, Facts } from "../../evidence/facts";
import { kindOfHeading } from "../../reading/sections/heading-words";
import { capitalised } from "../../wording/rule";
import { inOrder } from "../career";
import { type Weighed, weighed, weightOf } from "../lines";
import { writeResume } from "../resume/resume";
import { textsOfSection } from "../resume/texts";
import { asParagraph, withoutStop } from "../sentences";
import { publicPartOf } from "./publishable";

export interface ShownLine extends Weighed {
  /** Told when they were asked what they achieved. */
  isAnswer: boolean;
}

export interface Shown {
  /** Their own, else the work that they are in; "" where neither is known. */
  summary: string;
  linesOf: (role: FactEntry) => ShownLine[];
  certificates: string[];
  languages: string[];
}

export function shownOf(facts: Facts, today: Date): Shown {
  const { doc, claims } = writeResume(publicPartOf(facts), {
    kind: "recruiter_resume",
    language: facts.language,
    today,
  }).content;
  const answers = new Set(claims.filter(({ source }) => source === "User answer").map(({ text }) => text));
  const cardOf = new Map(claims.map(({ text, cardId }) => [text, cardId]));
  const shown = (text: string): ShownLine => {
    // "War zuständig" reads as if the job were over.
    const line = weighed(capitalised(withoutStop(text).replace(/^War (?=zuständig|verantwortlich)/, "")));
    return { ...line, strength: weightOf(line, cardOf.get(text), facts), isAnswer: answers.has(text) };
  };
  /** What came of a line stands behind it in a résumé. Chosen alone it would say nothing. */
  const together = (lines: readonly string[]) => {
    const told: string[] = [];
    for (const [at, line] of lines.entries()) {
      const card = cardOf.get(line);
      const isSame = card && card === cardOf.get(lines[at - 1] ?? "");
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
    linesOf: (role) => together(printed[roles.indexOf(role)]?.lines ?? []).map(shown),
    certificates: listOf("certifications"),
    languages: sections.flatMap(languagesIn),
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
