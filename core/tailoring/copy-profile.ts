import type { AtsProfile } from "../contract/ats";
import type { ResumeDoc } from "../contract/resume";
import { atsFormatDate } from "../text/dates";
import { wordsIn } from "../text/words";
import { entriesIn, headOf, plainTextOf, summaryIn } from "./document";
import { skillsListedIn } from "./skill-list";

/** A résumé as the matcher takes it. */
interface ReadResume {
  text: string;
  profile: AtsProfile;
}

/**
 * A copy tells of the same person as its original: only its words are new, so nothing reads its heads again. What it
 * keeps counts as in the original, though another page sets it with a colon, in a row or in two lines.
 */
export function copyAsRead(doc: ResumeDoc, original: ReadResume): ReadResume {
  const text = plainTextOf(doc);
  const words = new Set(wordsIn(text));
  const isKept = (line: string) => wordsIn(line).every((word) => words.has(word));
  const kept = original.text.split("\n").filter((line) => line.trim() && !text.includes(line.trim()) && isKept(line));
  const skills = [...skillsListedIn(doc), ...original.profile.skills.filter(isKept)];
  const workHistory = entriesIn(doc, ["experience"]).map((entry) => {
    const { title, organisation, period } = headOf(entry);
    const [startDate, endDate] = [atsFormatDate(period?.start), atsFormatDate(period?.end)];
    return { title, company: organisation, startDate, endDate, details: entry.lines };
  });
  return {
    text: [text, ...kept].join("\n"),
    profile: { ...original.profile, summary: summaryIn(doc), skills: [...new Set(skills)], workHistory },
  };
}
