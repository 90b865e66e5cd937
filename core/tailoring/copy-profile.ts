import type { AtsProfile } from "../contract/ats";
import type { ResumeDoc } from "../contract/resume";
import { atsFormatDate } from "../text/dates";
import { entriesIn, headOf, summaryIn } from "./document";
import { skillsListedIn } from "./skill-list";

/** A copy tells of the same person as its original: only its words are new, so nothing reads its heads again. */
export const profileOfCopy = (doc: ResumeDoc, original: AtsProfile): AtsProfile => ({
  ...original,
  summary: summaryIn(doc),
  skills: skillsListedIn(doc),
  workHistory: entriesIn(doc, ["experience"]).map((entry) => {
    const { title, organisation, period } = headOf(entry);
    const [startDate, endDate] = [atsFormatDate(period?.start), atsFormatDate(period?.end)];
    return { title, company: organisation, startDate, endDate, details: entry.lines };
  }),
});
