// What an answer to a question for a skill, a licence, a language or some work brings into the résumé.

import type { LinePurpose } from "../contract/answer-line";
import { skillsIn as skillsAsked, isPaper as soundsLikePaper } from "../jobs/match/posting-asks";
import { anyWord, lettersOf, sharedStems, stemsOf, wordsIn } from "../text/words";
import { mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { capitalised } from "../wording/rule";
import { clausesOf, HARDLY, negates, tellsOfLack, YES } from "./denial";
import { agreesToPaper, heldBy, paperNamedIn, saysOnlyYes } from "./held";
import { purposeOf } from "./line-purpose";
import { skillsAlone } from "./only-skills";
import {
  AMONG_PAPERS,
  AMONG_SKILLS,
  asOwnLine,
  asOwnLines,
  isNowhere,
  linesForResume,
  ownLineIn,
  placeIn,
  rowsIn,
  typedIn,
} from "./own-line";
import { tellsOfLearning } from "./paper-line";
import { skillsIn } from "./place-line";
import { languageAsked, languageIn, type ToldLanguage } from "./told-language";
import { hasBlank, isNo, type Topic } from "./topics";

export type AskedTopic = Topic & { kind: "skill" | "demand" };

const askedBy = (topic: AskedTopic) => (topic.kind === "skill" ? topic.name : topic.asked);

const isPaper = (name: string) => skillOf(name)?.isPaper === true;

const MOST_WORDS_OF_A_NAME = 5;
/** "Valid G licence (company cars)" */
const nameOfPaper = (asked: string) =>
  asked.replace(/^(?:valid|current|gültige\p{L}?|มี) ?/iu, "").replace(/(?<=\S) ?\((?!\p{Lu}{2,6}\))[^)]*\)?/gu, "");
/** Of "a first aid certificate or similar" nobody knows which they have. */
const LEAVES_OPEN = /(?<!\p{L})(?:or|oder|an?|recognised|anerkannt\p{L}*)(?!\p{L})|\/|หรือ/iu;

/** "Qualification in professional cookery", "Ausbildung im Verkauf": many papers are one. */
const DESCRIBES =
  /^(?:[\p{L}\d]+ ){0,3}(?:[Qq]ualification|(?:[Tt]raining|[Cc]ertificat(?:e|ion)|[Dd]iploma|[Dd]egree|[Ll]icen[cs]e) (?:in|as|for|of) \p{Ll})|(?:[Aa]usbildung|[Aa]bschluss|Qualifikation|Weiterbildung) (?:als|i[nm]|zu[mr]?|für) /u;

/** What a paper that is asked for is called, where the posting names it; "" where it only describes it. */
export function paperAsked(topic: AskedTopic): string {
  const asked = nameOfPaper(askedBy(topic));
  const named = topic.kind === "demand" ? topic.names.find(isPaper) : undefined;
  const isName =
    soundsLikePaper(asked) &&
    wordsIn(asked).length <= MOST_WORDS_OF_A_NAME &&
    !LEAVES_OPEN.test(asked) &&
    !DESCRIBES.test(asked);
  return capitalised(named ?? (isName || topic.kind === "skill" ? asked : ""));
}

/** As the résumé of somebody who has it may call it. */
export const thingAsked = (topic: AskedTopic) => languageAsked(askedBy(topic))?.text ?? paperAsked(topic);

/** Of one skill, as any list of skills would have it. "gesundheitliche Eignung" and "Makaton or PECS" are a posting's words. */
const isName = (asked: string) =>
  wordsIn(asked).length === 1 || skillOf(asked)?.spellings.some((name) => lettersOf(name) === lettersOf(asked));

/** "ERP, e.g. SAP", "Excel and the like": another program would do. */
const ONE_OF_MANY = new RegExp(
  `${anyWord(`e\\.?_?g for_(?:example|instance) such_as like similar comparable equivalent ideally preferably etc other
    z\\.?_?b zum_beispiel beispielsweise etwa wie bspw o\\.?_?ä ähnlich\\p{L}* vergleichbar\\p{L}* idealerweise vorzugsweise
    möglichst usw andere\\p{L}*`)}|\\/|เช่น|คล้าย|เทียบเท่า|ฯลฯ|อื่น`,
  "iu",
);

/** What a yes says that somebody knows: "Excel", also where "especially Excel" was asked. Of several nobody knows which. */
function skillsAgreed(topic: AskedTopic): string[] {
  const asked = askedBy(topic);
  if (topic.kind === "skill" && isName(asked)) return [asked];
  const [program = "", ...others] = ONE_OF_MANY.test(asked) ? [] : skillsAsked(asked);
  return !others.length && skillOf(program)?.isProduct ? [program] : [];
}

/** "Cook staff meals for 40" is cooking; "Excelled at service" is no Excel. */
function isNamedIn(line: string, skill: string): boolean {
  if (lettersOf(line).includes(lettersOf(skill))) return true;
  const [asked, stems] = [skillOf(skill), stemsOf(skill)];
  return !asked?.isProduct && !asked?.isPaper && stems.size > 0 && sharedStems(stems, stemsOf(line)) === stems.size;
}

/** The skills that were asked for and that a line names, for the list of skills. */
function skillsNamed(line: string, topic: AskedTopic): string[] {
  const told = clausesOf(line).filter((clause) => !negates(clause) && !HARDLY.test(clause) && !tellsOfLearning(clause));
  // "Use Sunix practice software" stands in the résumé, and the posting's word for the kind adds nothing.
  const asked = topic.kind === "skill" ? [topic.name] : topic.names.filter((name) => skillOf(name)?.isProduct);
  return asked.filter((name) => isName(name) && told.some((clause) => isNamedIn(clause, name)));
}

interface Proof {
  skills: string[];
  papers: string[];
  languages: ToldLanguage[];
  lines: string[];
}

export const NO_PROOF: Proof = { skills: [], papers: [], languages: [], lines: [] };
/** What is meant stands in the posting, and in nobody's résumé. */
const agreesOnly = (answer: string, purpose: LinePurpose | undefined) =>
  saysOnlyYes(answer) || (purpose === "paper" && agreesToPaper(answer));

/** What an answer puts into the résumé; nothing at all while it is only talk, which its owner has to write as a line. */
export function proofIn(answer: string, topic: AskedTopic): Proof | undefined {
  if (isNo(answer)) return NO_PROOF;
  const [own, place, purpose] = [ownLineIn(answer), placeIn(answer), purposeOf(topic)];
  if (own !== undefined && !linesForResume(answer).length) {
    const typed = typedIn(answer);
    // A yes brings the thing itself; what else stands behind it is for the letter.
    return YES.test(typed) ? (proofIn(typed, topic) ?? proofIn("Yes", topic)) : NO_PROOF;
  }
  const isOfEntry = own !== undefined && place !== "" && place !== AMONG_SKILLS && !isNowhere(place);
  if ((purpose === "paper" || purpose === "language") && !isOfEntry) {
    const thing = thingAsked(topic);
    const listed =
      purpose === "language"
        ? (own ?? heldBy(answer, thing, purpose))
        : (heldBy(typedIn(answer), thing, purpose) ?? paperNamedIn(saysOnlyYes(typedIn(answer)) ? "" : (own ?? "")));
    // Of talk about a paper the résumé has no use, and the match has: it is a yes.
    if (!listed) return own !== undefined || agreesOnly(answer, purpose) ? NO_PROOF : undefined;
    const asked = languageAsked(askedBy(topic));
    return asked
      ? { ...NO_PROOF, languages: [languageIn(listed) ?? { ...asked, level: "" }] }
      : { ...NO_PROOF, papers: [listed] };
  }
  const typed = typedIn(answer);
  const isYes = saysOnlyYes(typed);
  const agreed = YES.test(typed) || (isYes && !HARDLY.test(typed)) ? skillsAgreed(topic) : [];
  if (isYes) return { ...NO_PROOF, skills: agreed };
  if (own === undefined) return tellsOfLack(typedIn(answer)) ? NO_PROOF : undefined;
  const { skills, lines } = sorted(answer, isOfEntry);
  const languages = skills.flatMap((name) => languageIn(name) ?? []);
  const named = skills.length
    ? skills.filter((name) => !languageIn(name))
    : agreed.length
      ? agreed
      : skillsNamed(own, topic);
  return { ...NO_PROOF, languages, skills: named, lines };
}

/** The lines of an answer that are nothing but names of skills, and those that tell of work. */
function sorted(answer: string, isOfEntry: boolean): Pick<Proof, "skills" | "lines"> {
  const placed = linesForResume(answer);
  const listed = placed.flatMap(({ text, place }) => (place === AMONG_SKILLS ? skillsIn(text) : []));
  const lines = placed.flatMap(({ text, place }) => (place === AMONG_SKILLS ? [] : text));
  const alone = isOfEntry ? [] : skillsAlone(lines.join(" "));
  return alone.length ? { skills: [...listed, ...alone], lines: [] } : { skills: listed, lines };
}

/** Of what somebody tells of their own accord its place says what it is. */
export function proofOfOwn(answer: string): Proof {
  const placed = linesForResume(answer);
  const at = (...places: string[]) => placed.flatMap(({ text, place }) => (places.includes(place) ? text : []));
  const isListed = placed.every(({ place }) => !place) && skillsAlone(at("").join(", ")).length > 0;
  const lines = placed.flatMap(({ text, place }) => ([AMONG_PAPERS, AMONG_SKILLS].includes(place) ? [] : text));
  return {
    ...NO_PROOF,
    papers: at(AMONG_PAPERS),
    skills: at(AMONG_SKILLS, ...(isListed ? [""] : [])).flatMap(skillsIn),
    lines: isListed ? [] : lines,
  };
}

const isAsked = (topic: Topic): topic is AskedTopic => topic.kind === "skill" || topic.kind === "demand";

/** "I use it for the rota" */
const MEANS_IT = /(?<=(?<!\p{L})(?:use[ds]?|using|with|know) )it(?![\p{L}'’])/iu;

/** "Yes, I do simple sums" says in a résumé only with "Excel" what was done. */
function withProgram(answer: string, topic: AskedTopic): string {
  const typed = typedIn(answer);
  const [program = ""] = skillsAgreed(topic).filter((name) => skillOf(name)?.isProduct);
  const namesOne = mentionsIn(typed).some(({ skill }) => skill.isProduct);
  if (
    !program ||
    namesOne ||
    !linesForResume(answer).length ||
    saysOnlyYes(typed) ||
    isNo(answer) ||
    tellsOfLack(typed)
  )
    return answer;
  const [first, ...others] = rowsIn(answer);
  if (!first || !(YES.test(typed) || MEANS_IT.test(first.text))) return answer;
  const text = MEANS_IT.test(first.text)
    ? first.text.replace(MEANS_IT, program)
    : `${first.text.replace(/[.!]?\s*$/, "")} (${program})`;
  return asOwnLines([{ ...first, text }, ...others]);
}

/** Who is asked for a line and types one has written it. What only says yes or no stays an answer. */
export function asTyped(answer: string, topic: Topic | undefined): string {
  const line = asLine(answer, topic);
  return topic && isAsked(topic) ? withProgram(line, topic) : line;
}

function asLine(answer: string, topic: Topic | undefined): string {
  const purpose = topic && purposeOf(topic);
  const isLine = rowsIn(answer).length > 0;
  if (!purpose || isLine || agreesOnly(answer, purpose) || hasBlank(answer)) return answer;
  if (purpose !== "deed" && isNo(answer)) return answer;
  if (isAsked(topic) && heldBy(answer, thingAsked(topic), purpose)) return answer;
  const line = asOwnLine(answer);
  return ownLineIn(line) ? line : answer;
}
