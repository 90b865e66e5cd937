import { twoPages } from "../ats/ats.bench";
import { confirmedFacts } from "../evidence/testing/facts";
import { writeResume } from "./resume/resume";
import { writeStories } from "./stories/interview";

const TERMS = ["SQL", "Python", "Tableau", "Forecasting", "Excel", "Airflow", "Statistics", "Data modelling"];

/** One run for each of the long kinds. The facts are copied, so that the guard learns them anew as it does for a request. */
export function documentsOfTwoPages(): (() => unknown)[] {
  const facts = confirmedFacts(twoPages().text, { targetTerms: TERMS });
  const options = { language: "en", today: new Date() } as const;
  return [
    () => writeResume({ ...facts }, { ...options, kind: "ats_resume" }),
    () => writeResume({ ...facts }, { ...options, kind: "recruiter_resume" }),
    () => writeStories({ ...facts }, options),
  ];
}
