import { twoPages } from "../ats/ats.bench";
import { cardsOf } from "../evidence/cards";
import { factsOf } from "../evidence/gather";
import { readResume } from "../reading/read";
import { writeResume } from "./resume/resume";
import { writeStories } from "./stories/interview";

const TERMS = ["SQL", "Python", "Tableau", "Forecasting", "Excel", "Airflow", "Statistics", "Data modelling"];

/** One run for each of the long kinds. The facts are copied, so that the guard learns them anew as it does for a request. */
export function documentsOfTwoPages(): (() => unknown)[] {
  const reading = readResume(twoPages().text);
  const cards = cardsOf({ resume: reading }, () => "card").map((card) => ({
    ...card,
    confidence: "confirmed" as const,
  }));
  const facts = factsOf({ reading, cards, targetTerms: TERMS });
  const options = { language: "en", today: new Date() } as const;
  return [
    () => writeResume({ ...facts }, { ...options, kind: "ats_resume" }),
    () => writeResume({ ...facts }, { ...options, kind: "recruiter_resume" }),
    () => writeStories({ ...facts }, options),
  ];
}
