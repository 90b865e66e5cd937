// What was only misspelt in a text that is fitted to a job.
import type { ResumeDoc } from "../contract/resume";
import type { ChangedText } from "../evidence/own-texts";
import { changedWords } from "../text/changed-words";
import { lettersOf, sentencesIn, sharedStart } from "../text/words";
import { textsOfSection } from "../writing/resume/texts";

const backwards = (text: string) => [...text].reverse().join("");

/** "assesments" and "assessments", "14" and "17" */
const isSlip = (was: string, now: string) =>
  (/\d/.test(was) && /\d/.test(now)) ||
  sharedStart(was, now) + sharedStart(backwards(was), backwards(now)) >= Math.max(was.length, now.length) / 2;

/** Summary and skills are fitted to a job; but what was only misspelt there, or a wrong figure, is so everywhere. */
export function slipsIn(before: ResumeDoc, after: ResumeDoc): ChangedText[] {
  const textsIn = ({ sections }: ResumeDoc) =>
    sections
      .filter(({ role }) => role === "summary" || role === "skills")
      .flatMap(textsOfSection)
      .flatMap(sentencesIn);
  const [old, now] = [textsIn(before), textsIn(after)];
  if (old.length !== now.length) return [];
  return old.flatMap((from, at) => {
    const to = now[at] ?? "";
    const isMended =
      to !== from && changedWords(from, to).every(([was, is]) => lettersOf(was) === lettersOf(is) || isSlip(was, is));
    return isMended ? { from, to } : [];
  });
}
