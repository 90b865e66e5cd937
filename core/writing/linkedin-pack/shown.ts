// The lines and lists of the recruiter résumé, written from what may be public. The pack chooses from them: they are
// checked, and in the person's words.
import type { ResumeSection } from "../../contract/resume";
import { newestFirst } from "../../evidence/career";
import type { FactEntry, Facts } from "../../evidence/facts";
import { kindOfHeading } from "../../reading/sections/heading-words";
import { type Weighed, weighed } from "../lines";
import { writeResume } from "../resume/resume";
import { textsOfSection } from "../resume/texts";
import { withoutStop } from "../sentences";
import { publicPartOf } from "./publishable";

export interface ShownLine extends Weighed {
  /** Told when they were asked what they achieved. */
  isAnswer: boolean;
}

export interface Shown {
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
  const roles = newestFirst(facts.roles);
  const experience = doc.sections.find(({ id }) => id === "experience");
  const printed = experience?.type === "entries" ? experience.items : [];
  const listOf = (wanted: string) => doc.sections.filter(({ role }) => role === wanted).flatMap(textsOfSection);
  return {
    linesOf: (role) =>
      (printed[roles.indexOf(role)]?.lines ?? []).map((text) => ({
        ...weighed(withoutStop(text)),
        isAnswer: answers.has(text),
      })),
    certificates: listOf("certifications"),
    languages: [...doc.sections.flatMap(languageRowsIn), ...listOf("languages")],
  };
}

/** Languages under a label among other things: "Sprachen: Deutsch, Englisch", "Home language: isiZulu". */
function languageRowsIn(section: ResumeSection): string[] {
  const rows = section.type === "pairs" ? section.items : textsOfSection(section).map(rowOf);
  return rows.flatMap(({ label, value }) => (label && kindOfHeading(label) === "languages" ? value : []));
}

function rowOf(text: string) {
  const [label = "", value = ""] = text.split(/: (.+)/);
  return { label: value && label, value };
}
