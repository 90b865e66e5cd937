// A cover letter: role and company, then the posting's main demands, each answered with one line of the résumé.

import type { ResumeDoc } from "../../contract/resume";
import { isJob, yearsWorked } from "../../evidence/career";
import { DEGREE } from "../../jobs/match/person";
import { type Posting, readPosting, type ScoredJob } from "../../jobs/match/posting";
import { languagesIn } from "../../reading/words/languages";
import { ENGLISH_NAMES, type LanguageCode } from "../../text/language";
import { sentencesIn, wordsIn } from "../../text/words";
import { occupationOf } from "../../trades/occupations";
import { openingForm } from "../../wording/english/verb-phrase";
import { languageOf } from "../../wording/tidy";
import { kindredRoles } from "../../writing/career";
import { atEmployer } from "../../writing/employers";
import { figuresIn } from "../../writing/guard/figures";
import { unsupportedBy } from "../../writing/guard/guard";
import { covers, standsAlone } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { asParagraph, asSentence, withoutStop } from "../../writing/sentences";
import { isHeld, spokenTitle } from "../../writing/summary/opening";
import { NAMES_YEARS } from "../../writing/summary/summary";
import { type Demand, demandsOf } from "../demands";
import { entriesIn, headOf, languageOfDoc, plainTextOf, sectionFor, summaryIn } from "../document";
import { nameIn, titleIn } from "../job-names";
import { type Proof, proofsIn, termsMasteredIn, termsShownIn } from "../proofs";
import { listedAndAsked, type Skills, sayableSkills } from "../sayable";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";
import type { Deed, LetterVoice, Sender } from "./voice";

export interface Application {
  /** The tailored copy as it stands: the letter says nothing that it does not. */
  doc: ResumeDoc;
  job: ScoredJob;
  today: Date;
}

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
}

const VOICES: Record<LanguageCode, LetterVoice> = { en: ENGLISH, de: GERMAN, th: THAI };
const MOST_ANSWERS = 3;
const FEWEST_DEEDS = 2;
const MOST_NAMED = 2;
const MOST_FURTHER_SKILLS = 4;
const MOST_WORDS_OF_A_DUTY = 3;
const LONGEST_TASK = 120;
const LONGEST_LINE = 260;
/** "Tools: plane, saw" belongs to a list that was read as work. */
const LABELLED = /^\p{L}[\p{L}&/ -]{1,30}: /u;
const YEARS = { fewest: 2, most: 50, leastShare: 0.5 };

function senderOf({ doc, today }: Application, posting: Posting, language: LanguageCode): Sender {
  const jobs = entriesIn(doc, ["experience"]).map(headOf).filter(isJob);
  const [role] = jobs;
  const years = role ? yearsWorked(kindredRoles(role, jobs), today) : 0;
  // Fewer than the posting wants, or only the latest of a long career, would speak against the applicant.
  const enough = Math.max(YEARS.fewest, posting.years, yearsWorked(jobs, today) * YEARS.leastShare);
  // Where the person has counted their years, the letter does not count them otherwise.
  const summary = summaryIn(doc);
  const agrees = !NAMES_YEARS.test(summary) || figuresIn(summary).some(({ amount }) => amount === String(years));
  return {
    title: spokenTitle(role?.title ?? "", language),
    employer: atEmployer(role?.organisation ?? "", language),
    isCurrent: role?.period?.end.present === true,
    years: years >= enough && years <= YEARS.most && agrees ? years : 0,
  };
}

const isAny = ({ products, fields }: Skills) => products.length + fields.length > 0;

/** "Wound care" tells nothing in a sentence of its own. */
const isBrief = ({ text }: Proof) => wordsIn(text).length <= MOST_WORDS_OF_A_DUTY && !openingForm(text);

/** One paragraph a demand, and the job's skills that they have named. */
function answersOf({ doc, job }: Application, { skills: asked }: Posting, text: string) {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const projects = entriesIn(doc, ["projects"]);
  const demands = demandsOf(job);
  const proofs = proofsIn(doc, demands, asked).filter(
    (proof) =>
      standsAlone(proof) &&
      proof.text.length <= LONGEST_LINE &&
      !LABELLED.test(proof.text) &&
      languageOf(proof.text, language) === language,
  );
  const told: Proof[] = [];
  const [answered, named] = [new Set<Demand>(), new Set<string>()];

  function deedOf({ text: line, entry }: Proof): Deed {
    const isProject = projects.includes(entry);
    return {
      line: withoutStop(line),
      employer: isProject ? "" : atEmployer(entry.org, language),
      project: isProject ? entry.title : "",
      isCurrent: headOf(entry).period?.end.present === true,
      isSamePlace: told.at(-1)?.entry === entry,
      neighbours: entry.lines.flatMap(sentencesIn),
    };
  }

  function sentenceOf(proof: Proof): string {
    const deed = deedOf(proof);
    const [first = "", ...others] = sentencesIn(proof.text).map(withoutStop);
    const opening = voice.tells({ ...deed, line: first }, told.length);
    if (!opening) return voice.cites(deed, told.length);
    // What goes on with a subject of its own is a sentence already.
    const further = others.map(
      (line) => voice.tells({ ...deed, line, employer: "", project: "", isSamePlace: false }, told.length) || line,
    );
    return asParagraph([opening, ...further]);
  }

  /** A task is repeated only when it names nothing that the person lacks. */
  const canRepeat = (demand: Demand) =>
    demand.isTask &&
    demand.text.length <= LONGEST_TASK &&
    languageOf(demand.text, language) === language &&
    voice.task(demand.text, 0) !== "" &&
    termsShownIn(demand.text, asked).every((term) => termsShownIn(text, [term]).length) &&
    !unsupportedBy(demand.text, [text], { from: language }).length;

  function demandFor({ answers, terms }: Proof): string {
    const task = answers.find((demand) => !answered.has(demand) && canRepeat(demand));
    if (task) {
      answered.add(task);
      return voice.task(task.text, told.length);
    }
    const unnamed = terms.filter((term) => !named.has(term));
    const skills = sayableSkills(unnamed, doc, demands, MOST_NAMED);
    return isAny(skills) ? voice.asksFor(skills, told.length) : "";
  }

  function tell(proof: Proof): string {
    const sentence = sentenceOf(proof);
    told.push(proof);
    for (const term of proof.terms) named.add(term);
    return sentence;
  }

  /** The same work was often done at two places. */
  const isNews = ({ text: line }: Proof) => !told.some((one) => covers(one.text, line));

  const paragraphs: string[][] = [];
  const telling = proofs.filter((proof) => !isBrief(proof));
  for (const proof of telling) {
    const demand = told.length < MOST_ANSWERS && proof.fit && isNews(proof) ? demandFor(proof) : "";
    if (demand) paragraphs.push([demand, tell(proof)]);
  }

  const brief = proofs.filter((proof) => isBrief(proof) && proof.fit && !proof.terms.some((term) => named.has(term)));
  const duties = brief.filter(({ entry }) => entry === brief[0]?.entry).slice(0, MOST_ANSWERS);
  if (duties[0] && told.length < MOST_ANSWERS) {
    const lines = duties.map((duty) => withoutStop(duty.text));
    paragraphs.push([demandFor(duties[0]), voice.lists(lines, { ...deedOf(duties[0]), isSamePlace: false })]);
    told.push(...duties);
    for (const term of duties.flatMap(({ terms }) => terms)) named.add(term);
  }

  // Where few lines answer the posting, the best of the others say what the person has done, and claim no more.
  for (const proof of telling.filter((one) => !told.includes(one))) {
    if (told.length >= (proof.fit ? MOST_ANSWERS : FEWEST_DEEDS)) break;
    if (!isNews(proof)) continue;
    if (told.at(-1)?.entry !== proof.entry) paragraphs.push([]);
    paragraphs.at(-1)?.push(tell(proof));
  }
  return { paragraphs: paragraphs.map(asParagraph), named };
}

/** Neither a school-leaving certificate nor a degree whose subject was lost in reading. */
const isQualification = (title: string) =>
  (DEGREE.test(title) || occupationOf(title) !== undefined) && !/ (?:in|of)$/.test(title);

/** What else the posting asks for and the résumé has: skills, a qualification, languages. */
function furtherOf({ doc, today }: Application, posting: Posting, unnamed: readonly string[], isMore: boolean): string {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const skills = sayableSkills(unnamed, doc, demandsOf(posting.job), MOST_FURTHER_SKILLS);
  const study = entriesIn(doc, ["education"])
    .map(headOf)
    .find((entry) => isHeld(entry, today) && isQualification(entry.title));
  const section = sectionFor(doc, "languages");
  const wanted = [posting.writtenIn, ...posting.alsoAsks].filter((name) => name !== ENGLISH_NAMES[language]);
  const spoken = (section ? textsOfSection(section) : []).filter(
    (text) => text.endsWith(")") && languagesIn(text).some((name) => wanted.includes(name)),
  );
  return asParagraph([
    isAny(skills) ? voice.brings(skills, isMore) : "",
    study && (posting.education !== "none" || !isMore) ? voice.educated(study.title, study.organisation) : "",
    spoken.length ? voice.speaks(spoken) : "",
  ]);
}

export function writeLetter(application: Application): Letter {
  const { doc, job } = application;
  const language = languageOfDoc(doc);
  const [voice, posting, text] = [VOICES[language], readPosting(job), plainTextOf(doc)];
  const [title, company] = [titleIn(job.title), nameIn(job.company)];
  const { paragraphs, named } = answersOf(application, posting, text);
  const asked = new Set([...posting.skills, ...listedAndAsked(doc, demandsOf(job))]);
  const unnamed = termsMasteredIn(doc, [...asked]).filter((term) => !named.has(term));
  // German goes on from the greeting with a small letter.
  const applies = voice.applies(title, company);
  const stop = language === "th" || applies.endsWith(".") ? "" : ".";
  const introduction = voice.introduces(senderOf(application, posting, language));
  return {
    opening: [voice.greeting(company), [applies + stop, asSentence(introduction)].join(" ").trim()],
    body: [...paragraphs, furtherOf(application, posting, unnamed, paragraphs.length > 0)].filter(Boolean),
    closing: [voice.closes, [voice.farewell, doc.identity.name].filter(Boolean).join("\n")],
  };
}

export const textOfLetter = ({ opening, body, closing }: Letter) => [...opening, ...body, ...closing].join("\n\n");
