// What of the résumé a letter tells: the lines, papers and languages that say most to this employer, as they stand there.

import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc } from "../../contract/resume";
import { closenessOf, topicOf } from "../../jobs/match/closeness";
import type { Posting } from "../../jobs/match/posting";
import { isPaper, isProvable } from "../../jobs/match/posting-asks";
import { educationAsked, languagesAskedIn } from "../../jobs/match/posting-conditions";
import { hasLearnt } from "../../jobs/match/schooling";
import { namesPaper, trained } from "../../jobs/match/shown";
import { provingText, sharedWords, tellerOf, tellingWordsOf } from "../../jobs/match/tellers";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { tellsDeed } from "../../text/deeds";
import { guidesOthers } from "../../text/guides-others";
import { ENGLISH_NAMES, type LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle, SELF_EMPLOYED } from "../../trades/titles";
import { languageOf } from "../../wording/tidy";
import { isLearning } from "../../writing/career";
import { coverageOf, covers, standsAlone, statesResult } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { demandsOf, tasksAsked, termsAsked } from "../demands";
import { entriesIn, headOf, languageOfDoc, sectionFor, withLines } from "../document";
import { titleIn } from "../job-names";
import { isKindredTo } from "../kindred";
import { isBrief, isMeasured, LABELLED, type Proof, proofsIn, subjectTellerOf, termsShownIn, WORK } from "../proofs";
import { skillsListedIn } from "../skill-list";
import { isQuestionFor, isSameSkill } from "../skills";
import { isHeld, spokenLanguages } from "./held";
import { papersTold } from "./replies";
import type { Held } from "./voice";

const MOST = { points: 6, lines: 5, skills: 4, languages: 3 };
/** Papers alone say nothing of anybody's work. */
const FEWEST_LINES = 2;
const LONGEST_LINE = 260;
const LONGEST_PAPER = 110;
const LONGEST_HEADLINE = 120;
/** "ม.3", and the "Clean" of a licence; but "CSCS" is one. */
const SHORTEST_PAPER = 6;
const isNamed = (paper: string, demands: readonly string[] = []) =>
  paper.length >= SHORTEST_PAPER ||
  /\p{Lu}{3}/u.test(paper) ||
  (/^\p{L}{3,}$/u.test(paper) && demands.some((demand) => demand.includes(paper.toUpperCase())));
/** "English (Fair)" */
const HARDLY_SPOKEN = /(?<!\p{L})(?:fair|poor|school|schul(?:kenntnisse|englisch|französisch))(?!\p{L})/iu;
const FEWEST_WORDS = 3;

/** How well a line, a paper or a skill answers something that the post wants. What was told when asked always has its place. */
const ANSWERS = {
  reply: 100,
  most: 4,
  setting: 3,
  subject: 4,
  success: 2,
  paper: 5,
  school: 2,
  languages: 4,
  skills: 5,
};
/** What comes first in an advert weighs most. */
const FIRST_OF_ADVERT = 2;
const POINTS = {
  result: 2,
  figure: 1,
  brief: -1,
  eachEarlierRole: -0.5,
  namesake: 1,
  otherTrade: -2,
  answeredBefore: -3,
};
/** A good point needs no weak one beside it. */
const LEAST_BESIDE_ANOTHER = 1.5;

/** "Trained new starters on all three": of what stands before it. */
const POINTS_BACK = /(?<!\p{L})(?:both|all (?:two|three|four))$/iu;

/** "… , HomeCare nicht", "only the basics", "No points": what somebody cannot do or lacks recommends nobody. */
const LIMITED =
  /(?<!\p{L})(?:(?:my|meine?[mnrs]?) (?:father|mother|parents|child(?:ren)?|husband|wife|family|vaters?|mutter|eltern|kind(?:er)?|mann|frau|familie))(?!\p{L})|(?<!\p{L})(?:nicht|not|only|nur)(?!\p{L})(?! (?:only|nur|noch))|n['’]t(?!\p{L})|(?<!\p{L})(?:laid off|redundant|arbeitslos)(?!\p{L})|looking for \p{L}+ work|แค่|ไม่(?:เคย|เป็น|ได้)|^(?:no|none|never|without|keine?|nie|ohne)(?!\p{L})(?!.*(?:\d|years|jahren))/iu;
/** "Help clean rooms when we are short": what somebody does now and then. */
const NOW_AND_THEN =
  /(?<!\p{L})(?:(?:when|if|as|where) (?:(?:we|they)(?:['’]re| are) )?(?:short|needed|required|necessary|busy)|bei (?:bedarf|engpässen)|aushilfsweise|gelegentlich|occasional(?:ly)?)(?!\p{L})|^some(?!\p{L})|เมื่อ(?:คนขาด|จำเป็น)|เป็นครั้งคราว/iu;
/** "Tools: plane, saw" belongs to a list; "Responsible for emergency power: two generators" is work. */
const TITLED = /^[\p{L}&/-]+(?: [\p{L}&/-]+)?: /u;
/** 'TMS "Annegret", 110 m', "Various schools in Clare": where it was, and not what was done. */
const NAMES_PLACE = /^\S{1,12} ["„“]|^(?:various|diverse|verschiedene) /iu;

/** "3 bins a week, now 1", "5 Tage, vorher 9", "วันที่ 5 (เดิมวันที่ 9)": a change, told by its two ends. */
const COMPARED =
  /\d[^\d.;]{0,40}(?:(?<!\p{L})(?:now|before|average|normally|usually|previously|instead of|jetzt|heute|vorher|früher|statt)(?!\p{L})|เหลือ|เดิม)[^\d.;]{0,30}\d/iu;
const tellsOfSuccess = (text: string) => COMPARED.test(text) || statesResult(text);

const isPast = (entry: EntryItem) => headOf(entry).period?.end.present !== true;

const latestTitle = (doc: ResumeDoc) => entriesIn(doc, ["experience"])[0]?.title ?? "";

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  today: Date;
}

/** What the person told when they were asked for it. It fits without a shared word. */
function replyTeller(answers: Telling["answers"], terms: readonly string[]): (text: string) => boolean {
  const replies = answers.flatMap(({ question, answer }) =>
    terms.some((term) => isQuestionFor(question, term)) ? coverageOf(answer) : [],
  );
  return (text) => replies.some((says) => says(text));
}

/** What could stand in a letter at all. */
function candidatesIn(
  doc: ResumeDoc,
  proofs: readonly Proof[],
  { isOfTrade, isReply }: { isOfTrade: (proof: Proof) => boolean; isReply: (text: string) => boolean },
): Proof[] {
  const language = languageOfDoc(doc);
  const whole = proofs.filter(
    (proof) =>
      isReply(proof.text) ||
      (standsAlone(proof) &&
        (wordsIn(proof.text).length >= FEWEST_WORDS || !isBrief(proof.text)) &&
        proof.text.length <= LONGEST_LINE &&
        ![TITLED, LIMITED, NOW_AND_THEN, POINTS_BACK, NAMES_PLACE].some((weak) => weak.test(proof.text)) &&
        languageOf(proof.text, language) === language),
  );
  // What an apprentice learnt recommends nobody who has worked since. A library asks for nothing better than a library's volunteer.
  const ofJobs = whole.filter((proof) => !isLearning(headOf(proof.entry)) || isOfTrade(proof) || isReply(proof.text));
  return [ofJobs, whole].find((some) => some.some(({ text }) => !isBrief(text))) ?? whole;
}

/** "Experience in health interpreting" is what somebody has from "hospital appointments". */
const SETTINGS = [
  /(?<!\p{L})(?:health(?:care)?|hospitals?|clinics?|medical|gesundheitswesen|krankenh[aä]us\p{L}*|klinik\p{L}*)(?!\p{L})|โรงพยาบาล/iu,
  /(?<!\p{L})(?:schools?|classrooms?|educational?|schulen?|bildungswesen)(?!\p{L})|โรงเรียน|สถานศึกษา/iu,
];
const OF_EXPERIENCE = /experience|erfahrung|ประสบการณ์/iu;
const isOfSameSetting = (demand: string, line: string) =>
  OF_EXPERIENCE.test(demand) && SETTINGS.some((setting) => setting.test(demand) && setting.test(line));

/** Something that the post wants, and how well a line answers it: 0 for not at all. */
interface Aim {
  weight: number;
  /** Where in the list of what is asked; -1 for what the post is named after. */
  at: number;
  answeredBy(proof: Proof): number;
}

/** What the person must have, then what is welcome, then what there is to do, each as the advert has it. */
function askedBy(posting: Posting): string[] {
  const demands = demandsOf(posting.job);
  const those = (isTask: boolean, isWelcome: boolean) =>
    demands.filter((one) => one.isTask === isTask && one.isWelcome === isWelcome).map(({ text }) => text);
  const others = [...termsAsked(posting), ...tasksAsked(posting.job), ...posting.skills].filter(
    (term) => !demands.some(({ text }) => text.includes(term)),
  );
  return [
    ...those(false, false),
    ...new Set(others),
    ...those(false, true),
    ...those(true, false),
    ...those(true, true),
  ];
}

/** What comes first among the demands weighs most, and so does the first of the tasks. */
function weigher(asked: readonly string[], posting: Posting): (at: number) => number {
  const tasks = demandsOf(posting.job).filter(({ isTask }) => isTask).length;
  const needs = asked.length - tasks;
  return (at) => FIRST_OF_ADVERT * (at < needs ? 1 - at / needs : 1 - (at - needs) / tasks);
}

/** What the post is named after, then its demands, then what came of somebody's work. */
function aimsOf(doc: ResumeDoc, posting: Posting, answers: Telling["answers"]): Aim[] {
  const title = titleIn(posting.job.title);
  // A post for "Wohngeld" wants to read of the "Wohngeldstelle" first.
  const [headline = ""] = posting.job.desc.split("\n", 1);
  const namesSubject = subjectTellerOf(title, latestTitle(doc));
  const own = topicOf(latestTitle(doc)).skills;
  // "Care Assistant for home visits" says more than the title.
  const subjects = [...topicOf(headline.length <= LONGEST_HEADLINE ? headline : title).skills].filter(
    (skill) => !own.has(skill),
  );
  const showsSubject = (text: string) => {
    const { skills } = topicOf(text);
    return subjects.some((skill) => skills.has(skill));
  };
  const isForLeader = isLeading(title);
  const terms = [...termsAsked(posting), ...tasksAsked(posting.job), ...posting.skills];
  const asked = askedBy(posting);
  const weightAt = weigher(asked, posting);
  return [
    {
      weight: FIRST_OF_ADVERT,
      at: -1,
      answeredBy: ({ text }) =>
        ANSWERS.subject * Number(namesSubject(text) || showsSubject(text) || (isForLeader && guidesOthers(text))),
    },
    ...asked.map((demand, at): Aim => {
      const isReply = replyTeller(answers, [demand, ...terms.filter((term) => demand.includes(term))]);
      const topic = topicOf(demand);
      return {
        weight: weightAt(at),
        at,
        answeredBy(proof) {
          if (isReply(proof.text)) return ANSWERS.reply;
          const own = topicOf(proof.text);
          // Of what somebody does today one word is no chance.
          const shared = Number(!isPast(proof.entry) && sharedWords(topic.words, own.words).length > 0);
          return Math.min(
            ANSWERS.most,
            closenessOf(topic, own) || (isOfSameSetting(demand, proof.text) ? ANSWERS.setting : shared),
          );
        },
      };
    }),
    { weight: 0, at: asked.length, answeredBy: ({ text }) => ANSWERS.success * Number(tellsOfSuccess(text)) },
  ];
}

/** Before all that the advert names. */
const TOLD_WHEN_ASKED = -2;

/** One point of the letter: how much it says for this post, and where the advert asks for it. */
interface Point {
  text: string;
  worth: number;
  at: number;
}

/** Thai writes one of our words in several. */
const WORDS_OF_A_THING = { thai: 4, other: 3 };

/** "Process weekly payroll for 1,150 people" and "Process weekly payroll in 4 states" tell of one thing. */
function beginsAlike(one: string, other: string): boolean {
  const most = isThai(one) ? WORDS_OF_A_THING.thai : WORDS_OF_A_THING.other;
  const [words, others] = [one, other].map((text) => tellingWordsOf(text).slice(0, most)) as [string[], string[]];
  return words.length === most && words.every((word, at) => word === others[at]);
}

/** For each thing that the post wants the line that answers it best; no line twice, and those that say most first. */
function linesToTell(doc: ResumeDoc, posting: Posting, answers: Telling["answers"]): (Point & { proof: Proof })[] {
  const wanted = stemsOf(titleIn(posting.job.title));
  // "Freelance" names no trade, and is mostly work in one's own.
  const isOfTrade = ({ entry: { title } }: Proof) =>
    SELF_EMPLOYED.test(title) || sharedStems(stemsOf(title), wanted) > 0 || isKindredTo(posting, title);
  // A title that no table knows ("Team lead, toddlers") says nothing against the work.
  const isOtherTrade = ({ entry: { title } }: Proof) =>
    posting.occupation !== undefined && occupationOf(title) !== undefined && !isKindredTo(posting, title);
  const ages = entriesIn(doc, WORK).toSorted((one, other) => Number(isPast(one)) - Number(isPast(other)));
  const candidates = candidatesIn(doc, proofsIn(doc, demandsOf(posting.job), posting.skills), {
    isOfTrade,
    isReply: replyTeller(answers, [...termsAsked(posting), ...tasksAsked(posting.job)]),
  });
  const strengthOf = (proof: Proof) =>
    POINTS.result * Number(tellsOfSuccess(proof.text)) +
    POINTS.figure * Number(isMeasured(proof.text)) +
    POINTS.brief * Number(isBrief(proof.text)) +
    POINTS.eachEarlierRole * ages.indexOf(proof.entry) +
    POINTS.namesake * Number(isOfTrade(proof)) +
    POINTS.otherTrade * Number(isOtherTrade(proof));
  const pairs = aimsOf(doc, posting, answers).flatMap((aim) =>
    candidates.flatMap((proof) => {
      const answered = aim.answeredBy(proof);
      return answered ? { aim, proof, worth: answered + aim.weight + strengthOf(proof) } : [];
    }),
  );
  const told: typeof pairs = [];
  const worthNow = ({ aim, worth }: (typeof pairs)[number]) =>
    worth + POINTS.answeredBefore * told.filter((one) => one.aim === aim).length;
  while (told.length < MOST.lines) {
    const [best] = pairs
      .filter(({ proof: { text } }) =>
        told.every(({ proof }) => proof.text !== text && !covers(proof.text, text) && !beginsAlike(proof.text, text)),
      )
      .toSorted((one, other) => worthNow(other) - worthNow(one));
    if (!best || (told.length && worthNow(best) < LEAST_BESIDE_ANOTHER)) break;
    told.push(best);
  }
  if (told.length)
    return told.map(({ proof, worth, aim }) => ({
      proof,
      text: proof.text,
      worth,
      at: aim.answeredBy(proof) === ANSWERS.reply ? TOLD_WHEN_ASKED : aim.at,
    }));
  // Where nothing speaks for this post, what somebody names first of their work says what they do.
  const first = ages.flatMap(({ lines }) => lines).find((line) => candidates.some(({ text }) => text === line));
  return candidates
    .filter(({ text }) => text === first)
    .slice(0, 1)
    .map((proof) => ({ proof, text: proof.text, worth: 0, at: 0 }));
}

const SHORT_REMARK = 40;
/** Thai parts the names of a list by spaces alone. */
const SKILLS_IN_THAI = / (?=[\u0e00-\u0e7f]{3})/;

/** What a list of skills names and the advert calls by the same name, though no table knows it: "Makaton", "ขนมไทย". */
function namedInAdvert(doc: ResumeDoc, posting: Posting): string[] {
  const demands = demandsOf(posting.job).flatMap(({ text, isTask }) => (isTask ? [] : text));
  const section = sectionFor(doc, "skills");
  // "Makaton, basic" must not become "Makaton".
  const listed = (section ? textsOfSection(section) : []).flatMap((text) => {
    // Of "ภาษาลาว: พูดได้" the half names no skill.
    if (isThai(text) && languagesIn(text).length) return [];
    if (provingText(text) !== text) return text.length <= SHORT_REMARK && !isThai(text) ? text : [];
    return text.split(isThai(text) ? SKILLS_IN_THAI : /, (?![^()]*\))/);
  });
  return listed.filter((name) => {
    const words = tellingWordsOf(provingText(name));
    const isKnown = mentionsIn(name).length > 0 || languagesIn(name).length > 0;
    return (
      words.length > 0 &&
      !isKnown &&
      demands.some((demand) => sharedWords(words, tellingWordsOf(demand)).length === words.length)
    );
  });
}

/** Skills of the person's own list that the posting names and no told line shows. */
function skillsAsked(doc: ResumeDoc, posting: Posting, lines: readonly string[]): string[] {
  const told = termsShownIn([latestTitle(doc), ...lines].join("\n"), posting.skills);
  const open = posting.skills.filter((name) => !told.includes(name));
  const named = skillsListedIn(doc).map((name) => name.replace(LABELLED, ""));
  /** The list has it in the posting's words too. */
  const isDouble = (name: string) =>
    named.some((other) => other !== name && open.includes(other) && isSameSkill(other, name));
  const listed = named.filter(
    (name) =>
      name.length <= LONGEST_PAPER && provingText(name) === name && termsShownIn(name, open).length && !isDouble(name),
  );
  const saidOf = tellingWordsOf(lines.join("\n"));
  const rare = namedInAdvert(doc, posting).filter((name) => {
    const words = tellingWordsOf(name);
    return isProvable(name) && sharedWords(words, saidOf).length < words.length;
  });
  // Of what everybody knows one alone, of all that the posting asks for, would speak against the applicant.
  const others = rare.length + listed.length > 1 ? listed : [];
  const said = [...rare, ...others.filter((name) => !rare.some((one) => one.includes(name)))];
  const list = skillsListedIn(doc).join(", ");
  return said.toSorted((one, other) => list.indexOf(one) - list.indexOf(other)).slice(0, MOST.skills);
}

/** "Driver's licence: Code EC1" often stands under a heading of its own, or among the personal details. */
const papersElsewhere = ({ sections }: ResumeDoc): string[] =>
  sections
    .filter((section) => isShown(section) && ["other", "skills"].includes(section.role))
    .flatMap((section) => {
      if (section.type === "pairs") return section.items.map(({ label, value }) => `${label} ${value}`);
      if (section.type !== "text" && section.type !== "list") return [];
      if (!isPaper(section.title)) return section.items;
      // "Führerschein: B" below "Führerschein", then "C" and "E"
      const classes = section.items.map((text) => text.replace(section.title, "").replace(/^: /, ""));
      return `${section.title} ${classes.join(", ")}`;
    })
    .filter((text) => isPaper(text) || PROVEN.test(text));

/** "Sachkunde nach § 4", which nobody has without an exam. */
const PROVEN = /sachkund/iu;

const INITIALS = /(?<![\p{L}\d])\p{Lu}{3,}(?![\p{L}\d])/gu;
/** "Meisterprüfung" of the "Meisterprüfung Tischler" */
const OPENING_WORD = /^\p{L}{8,}(?= )/u;

/** "Full driving licence" */
const STILL_GOOD = /(?<!\p{L})(?:full|valid|clean|current|gültige[rs]?)(?!\p{L})/giu;

function isSamePaper(one: string, other: string): boolean {
  const [fewer = [], more = []] = [one, other]
    .map((paper) => tellingWordsOf(paper.replace(STILL_GOOD, "")))
    .sort((a, b) => a.length - b.length);
  return sharedWords(fewer, more).length === fewer.length;
}

/** "A recognised qualification as …": the rest says which. */
const ANY_PAPER =
  /(?<!\p{L})(?:(?:nationally )?(?:recogni[sz]ed|relevant|appropriate|suitable)|qualifications?|certificat(?:e|ion)s?|required|or equivalent|(?:good |basic )?knowledge|(?:grund|gute )?kenntnisse|(?:nach |to )?(?:current|latest|aktuelle[mnrs]?) (?:standards?|norm(?:en)?|regulations|vorschriften))(?!\p{L})/giu;
/** An "Associate" alone is somebody in a firm. */
const DEGREE = /^(?:Associate|Bachelor|Master) (?:of|in) /;
const GENERAL_NAME =
  /^(?:Level|Grade|Class|Certificat\p{L}*|Diploma|Degree|Bachelor|Master|Associate|First|Advanced|Basic|National|Licen[cs]e|Course|Training|Valid|Full|Experience|The|New)$/iu;
/** There every noun has a capital. */
const GERMAN_NOUNS = /(?<!\p{L})(?:und|oder|der|die|das|mit|als|von|im|für)(?!\p{L})/iu;

/** "Gesundheitsberuferegister" */
const LONG_NAME = 16;

/** "GDC" is the "General Dental Council", and "NMC" the "Nursing and Midwifery Council". */
const isSpeltOut = (initials: string, paper: string) =>
  new RegExp(
    `(?<!\\p{L})${[...initials].map((letter) => `${letter}\\p{Ll}+`).join("(?: (?:and|of|for|the|und|für|der))* ")}`,
    "u",
  ).test(paper);

/** An advert says in short what a paper calls by its full name: "EACFFPC", "Level 4 in Arboriculture". */
function isOneAsked(paper: string, demand: string): boolean {
  // "Training in Lámh, PECS or the like": a name that opens the paper's own.
  const [name = ""] = /^\p{Lu}[\p{L}-]{2,}(?= )/u.exec(paper) ?? [];
  const isName = name !== "" && !isJobTitle(name) && !GENERAL_NAME.test(name) && !GERMAN_NOUNS.test(demand);
  if (isName && new RegExp(`(?<=\\p{Ll} |, |/ ?|\\()${name}(?!\\p{L})`, "u").test(demand)) return true;
  const initials: readonly string[] = paper.match(INITIALS) ?? [];
  const opening = OPENING_WORD.exec(paper)?.[0] ?? "";
  return (
    (demand.match(INITIALS) ?? []).some((name) => initials.includes(name) || isSpeltOut(name, paper)) ||
    [demand, demand.replace(ANY_PAPER, "")].some(tellerOf([paper])) ||
    [paper, opening].some((text) => tellerOf([demand])(text)) ||
    hasLearnt(demand, [paper], [paper]) ||
    (isPaper(demand) && namesPaper(paper, demand)) ||
    sharedWords(tellingWordsOf(demand), tellingWordsOf(paper)).some((word) => word.length >= LONG_NAME)
  );
}

const SHORTEST_BRANCH = 9;
const ANY_TRAINING = /bildung|lehre|abschluss|abgeschlossen|erfolgreich/u;

/** "Karosseriebauer" have learnt in the "Karosseriegewerbe". */
function isOfSameBranch(paper: string, demand: string): boolean {
  const branches = (text: string) =>
    wordsIn(text).flatMap((word) =>
      word.length > SHORTEST_BRANCH && !ANY_TRAINING.test(word) ? word.slice(0, SHORTEST_BRANCH) : [],
    );
  const asked = branches(demand);
  return branches(paper).some((branch) => asked.includes(branch));
}

const MORE_TRAINING = /(?:weiter|fort)bildung/iu;

/** "Training as a clerk or boatman" is what a "Boatman, Alder College" has. */
function isTrainedFor(paper: string, demand: string, posting: Posting): boolean {
  if (OF_SCHOOL.test(paper)) return false;
  if (educationAsked([demand]) !== "training") return MORE_TRAINING.test(demand) && isOfSameBranch(paper, demand);
  const trade = occupationOf(paper);
  const person = { studies: [paper], trainedFor: trade ? [trade] : [], hasDegree: false };
  const { isMet, has } = trained(demand, person, posting);

  return (isMet && (trade !== undefined || has !== "")) || isOfSameBranch(paper, demand);
}

/** What somebody has learnt and what they are is one word: "Boatman". */
const TRAINED: Record<LanguageCode, string> = { en: "Training: ", de: "Ausbildung: ", th: "วุฒิ: " };
const SAYS_TRAINED =
  /(?<!\p{L})(?:(?:re)?certified|registered|licensed|chartered|accredited|qualified|apprentice\p{L}*|trained|training|course|NVQ|EFZ|IHK|HWK|lehre|\p{L}*ausbildung|umschulung|geprüfte\p{L}?|staatlich|examinierte\p{L}?|gelernte\p{L}?|meister\p{L}*|\p{L}*brief)(?!\p{L})/iu;
const asTraining = (title: string, language: LanguageCode) =>
  !isJobTitle(title) || isPaper(title) || DEGREE.test(title) || SAYS_TRAINED.test(title)
    ? title
    : `${TRAINED[language]}${title}`;

/** It recommends few, and stands in the résumé. */
const MARK = /,? ?(?:เกรด(?:เฉลี่ย)?|GPAX?|Note)[ :]*\d(?:[\d.,]*\d)?/iu;

/** Whoever has worked since needs no room for it. */
const OF_SCHOOL =
  /(?<!\p{L})(?:high school|leaving cert\p{L}*|matric|ged|\p{L}*(?:haupt|real)schul\p{L}*|abitur|matura)(?!\p{L})|^ม\.|มัธยม/iu;
/** "2024 HPLC Troubleshooting" */
const YEAR_BEFORE = /^(?:\d\d?\/)?(?:19|20)\d\d(?: ?[–-] ?(?:19|20)\d\d)? (?=\p{L}{2})/u;

/** What is still being studied for is not held. */
function isOver(entry: EntryItem, today: Date): boolean {
  const { period } = headOf(entry);
  if (!period || period.end.present) return !period;
  return period.end.y * 12 + (period.end.m ?? 12) <= today.getUTCFullYear() * 12 + today.getUTCMonth();
}

/** "A second language is an asset" */
const ANY_LANGUAGE =
  /(?<!\p{L})(?:(?:second|other|additional|another|further|foreign) languages?|multilingual|bilingual|(?:weitere|andere|zusätzliche) sprach\p{L}*|fremdsprach\p{L}*|mehrsprachig\p{L}*)(?!\p{L})|ภาษา(?:ที่สอง|อื่น|ต่างประเทศ)/iu;

/** "Deutsch, Muttersprache, Englisch, B2": each with its level. */
const NEXT_LANGUAGE =
  /[,;] (?![^()]*\))(?!\p{Ll}|[ABC][12](?!\p{L})|(?:Muttersprach|Grundkenn|Verhandlungs|Native|Fluent|Basic|Intermediate|Advanced))/u;

/** "Diploma in Tuning, Maintenance and Repair" is one paper; only a long row is taken apart. */
const namesInList = (text: string) =>
  text.length <= LONGEST_PAPER ? text : text.split(/, (?=\p{Lu}\p{L}{2})(?![^()]*\))/u);

/** "Clean licence. CPC until 2029": a paper a sentence. */
const papersNamedIn = (text: string) =>
  text
    .split(/(?<=\p{L}{3})\. (?=\p{Lu})/u)
    .flatMap(namesInList)
    .map(withoutStop);

/** "CIOL Certified Interpreter, renewed 2024": a line alone is no entry. */
const studiesWithoutHead = ({ sections }: ResumeDoc): string[] =>
  sections.flatMap((section) =>
    section.role === "education" && isShown(section) && section.type !== "entries" ? textsOfSection(section) : [],
  );

/** All that the résumé lists as learnt, each with its school and its year. */
const papersListed = (doc: ResumeDoc): string[] => {
  const certificates = sectionFor(doc, "certificates");
  return [
    ...entriesIn(doc, ["education"]).map(({ title, org, dates }) => {
      const year = /\d{4}(?!.*\d{4})/.exec(dates)?.[0] ?? "";
      return [title, org, title.includes(year) ? "" : year].filter(Boolean).join(", ");
    }),
    ...(certificates ? textsOfSection(certificates) : []),
    ...studiesWithoutHead(doc),
  ].filter((text) => text.length <= LONGEST_PAPER);
};

/** Many list it as their first job. */
const APPRENTICESHIP = /^(?:(?:berufs)?ausbildung|lehre|umschulung|apprenticeship)(?!\p{L})/iu;

/** "Dutch good, English. Excel" */
function languagesAmongSkills(doc: ResumeDoc): string[] {
  const section = sectionFor(doc, "skills");
  const names = (section ? textsOfSection(section) : []).flatMap((text) => text.split(/[,;.] (?![^()]*\))/));
  return names.map(withoutStop).filter((name) => spokenLanguages([name]).length > 0);
}

function papersAndLanguages(doc: ResumeDoc, posting: Posting, { answers, today }: Telling) {
  const isReply = replyTeller(answers, [...termsAsked(posting), ...tasksAsked(posting.job)]);
  const isTold = (text: string) => text !== "" && text.length <= LONGEST_PAPER && provingText(text) === text;
  const listed = (part: "certificates" | "languages") => {
    const section = sectionFor(doc, part);
    return section ? textsOfSection(section) : [];
  };
  const asked = posting.skills.filter((name) => skillOf(name)?.isPaper);
  const tasks = new Set(demandsOf(posting.job).flatMap(({ text, isTask }) => (isTask ? text : [])));
  const inOrder = askedBy(posting);
  const weightAt = weigher(inOrder, posting);
  const needs = inOrder.filter((text) => !tasks.has(text));
  // An advert whose headings say nothing may have them all in one list.
  const demands = needs.length ? needs : inOrder;
  const apprenticeships = entriesIn(doc, ["experience"]).filter(({ title }) => APPRENTICESHIP.test(title));
  const studies = new Set(entriesIn(doc, ["education"]).map(({ title }) => title));
  /** Where in the advert; -1 where it asks for nothing of the kind. */
  const placeInAdvert = (paper: string) =>
    demands.findIndex((demand) => isOneAsked(paper, demand) || isTrainedFor(paper, demand, posting));
  const isDemanded = (paper: string) => placeInAdvert(paper) >= 0;
  /** "Keep to ADN" is for who has the "ADN certificate". */
  const isForTask = (paper: string) =>
    (paper.match(INITIALS) ?? []).some((name) => [...tasks].some((task) => task.match(INITIALS)?.includes(name)));
  const isForeign = (name: string) => name !== ENGLISH_NAMES[languageOfDoc(doc)];
  // "BKS", "a language of the region": who is asked for one tells all that they speak.
  const isAsked =
    [posting.writtenIn, ...posting.alsoAsks, ...demands.flatMap(languagesAskedIn)].some(isForeign) ||
    demands.some((demand) => ANY_LANGUAGE.test(demand));
  const told = papersTold(answers, {
    terms: termsAsked(posting),
    language: languageOfDoc(doc),
    listed: papersListed(doc),
  });
  const found = [
    // "CDL Class A, Hazmat endorsement"
    ...[...listed("certificates"), ...studiesWithoutHead(doc)]
      .flatMap(papersNamedIn)
      .filter(isTold)
      .filter((text) => termsShownIn(text, asked).length || isDemanded(text) || isReply(text))
      // A letter has said already what somebody is.
      .filter(
        (text) =>
          isNamed(text) && !LIMITED.test(text) && !entriesIn(doc, WORK).some(({ title }) => title.includes(text)),
      ),
    ...papersElsewhere(doc)
      .flatMap(papersNamedIn)
      .filter((text) => isTold(text) && (isDemanded(text) || isForTask(text))),
    ...[...entriesIn(doc, ["education", "other"]), ...apprenticeships].flatMap((entry) => {
      // "Diploma" alone says nothing.
      const isGeneral = GENERAL_NAME.test(entry.title);
      const paper = isGeneral && entry.org ? `${entry.title}, ${entry.org}` : entry.title;
      return isNamed(paper, demands) &&
        (entry.org || !isGeneral) &&
        isTold(paper) &&
        isOver(entry, today) &&
        (isDemanded(paper) || isDemanded(`${entry.title}, ${entry.org}`))
        ? paper
        : [];
    }),
  ]
    .filter((text) => isHeld(text) && !told.some((paper) => isSamePaper(text, paper.text)))
    // The same paper may be listed under two names.
    .filter((text, at, papers) => !papers.slice(0, at).some((other) => isSamePaper(text, other)))
    .map((text) => {
      const demand = demands[placeInAdvert(text)];
      const at = demand === undefined ? inOrder.length : inOrder.indexOf(demand);
      const worth = (OF_SCHOOL.test(text) ? ANSWERS.school : ANSWERS.paper) + (demand === undefined ? 0 : weightAt(at));
      const name = text.replace(YEAR_BEFORE, "").replace(MARK, "");
      const closeness = sharedWords(tellingWordsOf(demand ?? ""), tellingWordsOf(text)).length;
      return { text: studies.has(text) ? asTraining(name, languageOfDoc(doc)) : name, at, worth, closeness };
    })
    .toSorted((one, other) => one.at - other.at || other.closeness - one.closeness)
    // One paper is enough for a demand, unless there is room.
    .filter(
      ({ text }, at, papers) => !(OF_SCHOOL.test(text) && papers.slice(0, at).some((one) => OF_SCHOOL.test(one.text))),
    )
    .map((point, at, papers) => (papers[at - 1]?.at === point.at ? { ...point, worth: ANSWERS.success } : point));
  return {
    papers: [
      ...told.map(
        ({ text, term }): Point => ({ text, at: inOrder.findIndex((one) => one.includes(term)), worth: ANSWERS.reply }),
      ),
      ...found,
    ].toSorted((one, other) => one.at - other.at),
    languages: (listed("languages").length ? listed("languages") : languagesAmongSkills(doc))
      .flatMap((text) => text.split(NEXT_LANGUAGE))
      .filter(isTold)
      .filter((text) => isAsked && languagesIn(text).some(isForeign) && !HARDLY_SPOKEN.test(text))
      .slice(0, MOST.languages),
  };
}

/** What somebody does not get the post without stands before the rest of their work. */
const ORDER = ["told when asked", "what the post is named after", "needs", "work", "welcome"];

export interface Points {
  lines: Proof[];
  held: Held;
  /** Of a line or of what is held, by its first name: the lower ones come first. */
  placeOf(text: string): number;
}

/** "Looked after a patient with dementia, living in": what stands as a title may tell the work, and nothing stands below it. */
const withToldTitles = (doc: ResumeDoc): ResumeDoc =>
  withLines(doc, ({ title, lines }) => (lines.length || !tellsDeed(title) || isJobTitle(title) ? lines : [title]));

/** A whole paragraph is no point of a letter, and one of its sentences may be. What was told when asked stays whole. */
const LONGEST_POINT = 110;
const inPoints = (doc: ResumeDoc, isReply: (text: string) => boolean): ResumeDoc =>
  withLines(doc, ({ lines }) =>
    lines.flatMap((line) =>
      line.length > LONGEST_POINT && !isReply(line) ? sentencesIn(line).map(withoutStop) : [line],
    ),
  );

export function pointsToMake(written: ResumeDoc, posting: Posting, { answers, today }: Telling): Points {
  const isReply = replyTeller(answers, [...termsAsked(posting), ...tasksAsked(posting.job)]);
  const doc = inPoints(withToldTitles(written), isReply);
  const lines = linesToTell(doc, posting, answers);
  const { papers, languages } = papersAndLanguages(doc, posting, { answers, today });
  const told = lines.map(({ text }) => text);
  const skills = skillsAsked(doc, posting, told);
  const asked = askedBy(posting);
  const needs = demandsOf(posting.job).filter(({ isTask, isWelcome }) => !isTask && !isWelcome).length;
  const isOfLanguage = (demand: string) => languagesAskedIn(demand).length > 0 || ANY_LANGUAGE.test(demand);
  const all: Point[] = [
    ...lines.map((line, at) => (at < FEWEST_LINES ? { ...line, worth: Math.max(line.worth, ANSWERS.reply) } : line)),
    ...papers.filter(({ text }) => !told.some((line) => covers(line, text))),
    // A list of names closes the letter's.
    ...skills.slice(0, 1).map((text) => ({ text, worth: ANSWERS.skills, at: asked.length })),
    ...languages.slice(0, 1).map((text) => {
      const at = asked.findIndex(isOfLanguage);
      return { text, worth: ANSWERS.languages + (at >= 0 && at < needs ? FIRST_OF_ADVERT : 0), at };
    }),
  ];
  const chosen = all
    .toSorted((one, other) => other.worth - one.worth)
    .filter(({ worth }, at) => at < MOST.points || worth >= ANSWERS.reply);
  const isChosen = (text = "") => chosen.some((point) => point.text === text);
  return {
    lines: lines.filter(({ text }) => isChosen(text)).map(({ proof }) => proof),
    held: {
      papers: papers.map(({ text }) => text).filter(isChosen),
      skills: isChosen(skills[0]) ? skills : [],
      languages: isChosen(languages[0]) ? languages : [],
    },
    placeOf(text) {
      const point = chosen.find((one) => one.text === text);
      if (!point) return ORDER.length;
      if (point.at === TOLD_WHEN_ASKED) return ORDER.indexOf("told when asked");
      if (told.includes(text)) return ORDER.indexOf(point.at < 0 ? "what the post is named after" : "work");
      return ORDER.indexOf(point.at < needs || point.worth >= ANSWERS.reply ? "needs" : "welcome");
    },
  };
}
