import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { LetterPoint } from "../../contract/tailoring";
import { readPosting } from "../../jobs/match/posting";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { entryHead } from "../../resume/entry-head";
import { isShown } from "../../resume/sections";
import { withoutStop } from "../../writing/sentences";
import { isKindredTo } from "../kindred";
import { withoutTerms } from "../terms-of-work";
import { type Application, pointsOfWork, proposedPoints } from "./letter";
import { isOfSame } from "./lines";
import { chosenPoints } from "./own-points";
import { papersHeld, paperToTell } from "./papers";

/** Beside those that are proposed: more at once nobody reads. */
const MOST_OTHERS = 5;
const LONGEST = 140;

/** "ประวัติส่วนตัวและผลงาน" stands above a résumé and says nothing of anybody. */
const NAMES_RESUME =
  /^(?:(?:(?:และ)?(?:ประวัติ(?:ส่วนตัว|ย่อ|การทำงาน|การศึกษา)?|ผลงาน|เรซูเม่))+|curriculum vitae|r[eé]sum[eé]|cv|lebenslauf)$/iu;

/** "ลักษณะงานที่ต้องการ": what somebody looks for is nothing they bring. */
const NAMES_WISH = /ที่(?:ต้องการ|สนใจ)|(?<!\p{L})(?:desired|wanted|looking for|gesucht|\p{L}*wunsch|wünsche)(?!\p{L})/iu;

const listedIn = ({ sections }: ResumeDoc) =>
  sections
    .filter(isShown)
    .flatMap((section) =>
      section.type === "list" && /^(?:languages|other)$/.test(section.role) && !NAMES_WISH.test(section.title)
        ? section.items
        : [],
    );

interface Candidate {
  text: string;
  /** Without the employer that is named behind it. */
  line: string;
  entry?: EntryItem | undefined;
}

/**
 * What the letter would say of the résumé, and what else there has to do with the advert. What was done in one job stands together,
 * so that no line is read as if it belonged to another.
 */
export function pointsToChoose(application: Omit<Application, "today">): LetterPoint[] {
  const { doc, job, improvements = [] } = application;
  const ofWork = pointsOfWork(doc);
  const proposed = proposedPoints(application);
  const entryOf = (text: string) => [...proposed, ...ofWork].find((one) => one.text === text)?.entry;
  const said = [...new Set([...proposed.map(({ text }) => text), ...(chosenPoints(improvements) ?? [])])];
  const posting = readPosting(job);
  // Two posts in one house are told in much the same words.
  const isPostAskedFor = ({ line, text, entry }: (typeof ofWork)[number]) =>
    !line &&
    text.length <= LONGEST &&
    !said.includes(text) &&
    [entryHead(entry).title, entry.title].some((title) => isKindredTo(posting, title));
  const posts = ofWork.filter(isPostAskedFor);
  const asked = tellingWordsOf(`${job.title}\n${job.desc}`);
  const asWritten = [...papersHeld(doc), ...listedIn(doc)].map(
    (text): Candidate => ({ text: paperToTell(text, doc), line: withoutStop(text) }),
  );
  const others = [...ofWork.map((one): Candidate => ({ ...one, line: one.line || one.text })), ...asWritten]
    .filter(({ text, line }, at, all) => !NAMES_RESUME.test(line) && all.findIndex((one) => one.text === text) === at)
    .filter(
      ({ text, line }) =>
        line.length <= LONGEST &&
        withoutTerms(line) &&
        !posts.some((post) => post.text === text) &&
        !said.some((one) => isOfSame(line, one)),
    )
    .map((one) => ({ ...one, shared: sharedWords(tellingWordsOf(one.line), asked).length }))
    .filter(({ shared }) => shared > 0)
    .toSorted((one, other) => other.shared - one.shared)
    .slice(0, MOST_OTHERS);
  const points = [
    ...said.map((text) => ({ text, isProposed: true, entry: entryOf(text) })),
    ...[...posts, ...others].map(({ text, entry }) => ({ text, isProposed: false, entry })),
  ];
  const entries = [...points.flatMap(({ entry }) => entry ?? []), undefined];
  const isPost = ({ text, entry }: (typeof points)[number]) =>
    ofWork.some((one) => !one.line && one.text === text && one.entry === entry);
  return points
    .toSorted(
      (one, other) =>
        entries.indexOf(one.entry) - entries.indexOf(other.entry) || Number(isPost(other)) - Number(isPost(one)),
    )
    .map(({ text, isProposed }) => ({ text, isProposed }));
}
