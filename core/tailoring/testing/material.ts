import type { ImprovementItem } from "../../contract/tailoring";
import { factsOfReading } from "../../evidence/gather";
import type { ScoredJob } from "../../jobs/match/posting";
import { readResume } from "../../reading/read";
import { TODAY } from "../../writing/testing/people";
import type { Material } from "../material";
import { tailor } from "../tailor";

/** Of somebody who has only checked a résumé. */
export const materialFor = (text: string, job: ScoredJob, more: Partial<Material> = {}): Material => ({
  job,
  facts: factsOfReading(readResume(text)),
  original: { text, profile: null },
  ownSkills: [],
  edited: undefined,
  look: {},
  improvements: [],
  answers: [],
  reader: "en",
  today: TODAY,
  ...more,
});

export function tailored(material: Material, focus: string[] = []) {
  const run = tailor(material, focus);
  if (!run.copy) throw new Error("Nothing was tailored.");
  return { ...run, doc: run.copy.content.doc, cv: run.copy.content.cv };
}

export const answered = (question: string, answer: string): ImprovementItem => ({
  suggestion_text: question,
  category: "tailor_question",
  selected: true,
  answer,
  status: "answered",
  source: "tailor_plan",
});
