import type { ResumeDoc } from "../../contract/resume";
import type { LetterPoint } from "../../contract/tailoring";
import { readPosting } from "../../jobs/match/posting";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { isShown } from "../../resume/sections";
import { withoutStop } from "../../writing/sentences";
import { entriesIn } from "../document";
import { isKindredTo } from "../kindred";
import { WORK } from "../proofs";
import { withoutTerms } from "../terms-of-work";
import { type Application, postsOf, proposedPoints } from "./letter";
import { isOfSame } from "./lines";
import { chosenPoints } from "./own-points";
import { papersHeld, withYearsBehind } from "./papers";

/** Beside those that are proposed: more at once nobody reads. */
const MOST_OTHERS = 5;
const LONGEST = 140;

/** "ประวัติส่วนตัวและผลงาน" stands above a résumé and says nothing of anybody. */
const NAMES_RESUME =
  /^(?:(?:(?:และ)?(?:ประวัติ(?:ส่วนตัว|ย่อ|การทำงาน|การศึกษา)?|ผลงาน|เรซูเม่))+|curriculum vitae|r[eé]sum[eé]|cv|lebenslauf)$/iu;

const listedIn = ({ sections }: ResumeDoc) =>
  sections
    .filter(isShown)
    .flatMap((section) =>
      section.type === "list" && (section.role === "languages" || section.role === "other") ? section.items : [],
    );

/** What the letter would say of the résumé, and what else there has to do with the advert. */
export function pointsToChoose(application: Omit<Application, "today">): LetterPoint[] {
  const { doc, job, improvements = [] } = application;
  const proposed = proposedPoints(application);
  const said = [...new Set([...proposed, ...(chosenPoints(improvements) ?? [])])];
  const posting = readPosting(job);
  // Two posts in one house are told in much the same words.
  const posts = postsOf(doc, (title) => isKindredTo(posting, title)).filter(
    (text) => text.length <= LONGEST && !said.includes(text),
  );
  const asked = tellingWordsOf(`${job.title}\n${job.desc}`);
  const texts = [
    ...postsOf(doc),
    ...entriesIn(doc, WORK).flatMap(({ lines }) => lines),
    ...papersHeld(doc),
    ...listedIn(doc),
  ]
    .map((text) => withYearsBehind(withoutStop(text)))
    .filter((text) => !NAMES_RESUME.test(text));
  const others = [...new Set(texts)]
    .filter(
      (text) =>
        text.length <= LONGEST &&
        withoutTerms(text) &&
        !posts.includes(text) &&
        !said.some((one) => isOfSame(text, one)),
    )
    .map((text) => ({ text, shared: sharedWords(tellingWordsOf(text), asked).length }))
    .filter(({ shared }) => shared > 0)
    .toSorted((one, other) => other.shared - one.shared)
    .slice(0, MOST_OTHERS);
  return [
    ...said.map((text) => ({ text, isProposed: true })),
    ...[...posts, ...others.map(({ text }) => text)].map((text) => ({ text, isProposed: false })),
  ];
}
