// The diagnosis: every rule's findings and questions, the most important first.

import { isNoEmployer } from "../../ats/main-job";
import type { Contradiction } from "../../contract/findings";
import type { Diagnosis, PriorityIssue } from "../../contract/workspace";
import type { Reading } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import type { KeptCard } from "../cards";
import { isJob, newestFirst } from "../career";
import { contradictionKey, isFindingKey, wzFindingKey } from "../clarifications";
import { type Conflict, conflictsOf, saidOnProfile } from "../contradictions";
import type { Demand } from "../demand";
import { isSameOrganisation, keyOf, type MarkedEntry, MOST_COMPARED, outlineOf } from "../entries";
import { purposeOf } from "../line-purpose";
import { entriesOfProfile } from "../linkedin/entries";
import { listed, quoted } from "../quoting";
import { gravestFirst } from "../severity";
import { isEntry, type Material } from "../statements";
import { type HeadField, idOf, type KeptAnswer, type Topic, type Topics } from "../topics";
import { type Finding, QUESTION_ORDER, type Question, type Subject } from "./finding";
import { gaps } from "./gaps";
import { doubtQuestions, doubtsWork, headFindings, missingFieldsOf } from "./heads";
import { achievementQuestion, lineFindings } from "./lines";
import { type MeasuredItem, measuredIssues } from "./measured";
import { noEmail, noName, noRoles, phoneQuestion } from "./person";
import { profileGaps } from "./profile-gaps";
import { strengthsOf } from "./strengths";
import { type Coverage, coverageOf, termFindings } from "./terms";
import { unknownInHeader, unplacedLines } from "./unplaced";

interface Diagnosed extends Pick<Material, "resume" | "linkedin"> {
  cards: readonly KeptCard[];
  demand: Demand;
  /** The items of the résumé's check, when it has one. */
  measured: readonly MeasuredItem[];
  /** A finding that the person chose to leave as it is asks nothing again. */
  answers?: readonly KeptAnswer[];
  language: LanguageCode;
  today: Date;
}

/**
 * The diagnosis lacks `createdAt`, `fingerprint` and `ats`, so whoever needs the whole type has to
 * add them. `topics` leads from the text under which an answer is kept back to the thing it is
 * about.
 */
interface Findings {
  diagnosis: Omit<Diagnosis, "createdAt" | "fingerprint" | "ats">;
  topics: Topics;
}

/**
 * Each rule gets the same subject and coverage, and one that needs only the subject ignores the
 * second argument. The order counts: questions are collected rule by rule, so of two questions of
 * one kind the one from the earlier rule gets the better place in `inOrder`.
 */
const RULES: ((subject: Subject, coverage: Coverage) => Finding[])[] = [
  noName,
  noEmail,
  noRoles,
  headFindings,
  lineFindings,
  unplacedLines,
  gaps,
  termFindings,
  unknownInHeader,
];

/**
 * The limit applies to the findings of the rules alone. Measured issues are added after the cut,
 * so 20 findings and 3 measured issues make a list of 23.
 */
const MOST_ISSUES = 20;
/** Nobody answers more of them well. */
const MOST_QUESTIONS = 5;
/**
 * The cut comes before low severities are dropped, so the summary can hold fewer than three items,
 * or none.
 */
const IN_SUMMARY = 3;

/** Long material takes a while: at every `yield` others can be served. */
export function* diagnose(diagnosed: Diagnosed): Generator<void, Findings> {
  const { linkedin, measured, answers = [], language } = diagnosed;
  const subject = subjectOf(diagnosed);
  const coverage = coverageOf(subject);
  const all: Finding[] = [];
  for (const rule of RULES) {
    // The pause comes before each rule. Subject and coverage are therefore built before the first
    // one, and a single rule runs through without a break.
    yield;
    all.push(...rule(subject, coverage));
  }
  // Sorting before the cut makes it drop the least grave. `all` stays whole, because the questions
  // below also come from findings that did not make the list.
  const findings = gravestFirst(all).slice(0, MOST_ISSUES);
  const issues = gravestFirst([
    ...findings.map(issueOf),
    ...measuredIssues(measured.filter(isOfThe(subject.reading)), language),
  ]);
  // What was typed at a finding answers the question that it leads to.
  const isSettled = ({ key, answer, decision }: KeptAnswer) =>
    decision === "ignored" || (isFindingKey(key) && answer !== "");
  // Topics are compared by id, since two topic objects with the same content would not be equal in
  // a set. An ignored item settles its topic whatever its key; a typed answer does so only under
  // the key of a finding, and only when it is not empty.
  const left = new Set(answers.flatMap((one) => (one.topic && isSettled(one) ? idOf(one.topic) : [])));
  // Only the questions of findings are checked against `left`. Those about doubts, achievements
  // and the phone number get no such check here.
  const questions = inOrder([
    ...all.filter(({ topic }) => !left.has(idOf(topic))).map(({ questions = [] }) => questions),
    ...subject.jobs.map((role) => doubtQuestions(role, subject)),
    achievementQuestion(subject),
    phoneQuestion(subject),
  ]);
  const conflicts = conflictsOf(subject.jobs, linkedin ? entriesOfProfile(linkedin).roles : [], language).filter(
    (conflict) => !answers.some(corrects(conflict)),
  );
  // The summary speaks of this person's lines; of the check it takes only what stops a system.
  const foremost = gravestFirst([
    ...conflicts.slice(0, 1).map(({ contradiction }) => disagreement(contradiction, language)),
    ...issues.filter(({ source, severity }) => source === "material" || severity === "critical"),
  ])
    .slice(0, IN_SUMMARY)
    // A trifle is no risk.
    .filter(({ severity }) => severity !== "low");
  // Everything the diagnosis still raises, in one text for `strengthsOf`. It can be built only
  // once both the issues and the questions are final.
  const open = [...issues.flatMap(({ detail, fix }) => [detail, fix]), ...questions.map(({ text }) => text)].join("\n");
  // Findings cut from the list and measured issues get no topic here. For a conflict, `sides`
  // carries along what is left of it, including `field` and `onLinkedIn`, which `corrects`
  // compares when the answer comes back. If two keys are equal, the later topic wins.
  const topics: [string, Topic][] = [
    ...findings.map(({ title, topic }): [string, Topic] => [wzFindingKey(title), topic]),
    ...questions.map(({ text, topic }): [string, Topic] => [text, topic]),
    ...conflicts.map(({ role, contradiction, ...sides }): [string, Topic] => [
      contradictionKey(contradiction),
      { kind: "conflict", entry: role.mark, ...sides },
    ]),
  ];
  // `biggestRisks` and `nextActions` are both drawn from `foremost`, so the action at one position
  // belongs to the risk at the same position. Keep them on one list.
  return {
    diagnosis: {
      executive: {
        strongestAssets: strengthsOf(subject, coverage, open),
        biggestRisks: foremost.map(({ title, detail, source }) => (source === "ats_check" && detail) || title),
        nextActions: foremost.map(({ fix }) => fix),
      },
      priorityIssues: issues,
      contradictions: conflicts.map(({ contradiction }) => contradiction),
      missingEvidence: questions.map(({ text }) => text),
      askedForLines: Object.fromEntries(
        questions.flatMap(({ text, topic }) => {
          // Not every topic has a purpose; a question without one is left out of the map instead
          // of being stored with an empty value.
          const purpose = purposeOf(topic);
          return purpose ? [[text, purpose]] : [];
        }),
      ),
      linkedinGaps: linkedin
        ? profileGaps(
            linkedin,
            {
              jobs: subject.jobs,
              skills: subject.reading.skills.map(({ text }) => text),
              education: subject.reading.education,
            },
            subject.language,
          )
        : [],
      profile: { roles: subject.outline.roles.slice(0, MOST_COMPARED).map((role) => roleAsRead(role, language)) },
    },
    topics: Object.fromEntries(topics),
  };
}

/** Whoever typed what neither side had has changed their career with it, and is not asked whether that is right. */
const corrects =
  ({ role, field, onLinkedIn, contradiction }: Conflict<MarkedEntry>) =>
  ({ key, answer, topic }: KeptAnswer): boolean =>
    answer !== "" &&
    topic?.kind === "conflict" &&
    topic.field === field &&
    topic.onLinkedIn === onLinkedIn &&
    isSameOrganisation(topic.entry.organisation, role.organisation) &&
    key !== contradictionKey(contradiction);

/** Where there is no school or skill at all, no heading for it is missing. */
const isOfThe =
  ({ roles, education, skills }: Reading) =>
  ({ id }: MeasuredItem) =>
    id !== "sections" || [roles, education, skills].every(({ length }) => length > 0);

/** What is surely no employer is not called one: it may tell of the work. */
const withSureEmployer = (role: MarkedEntry): MarkedEntry =>
  isNoEmployer(role.organisation) ? { ...role, doubts: [...role.doubts, "lines"], organisation: "" } : role;

/**
 * Builds what all rules share. Roles may be replaced by corrected copies here, and everything
 * after that must use the copies, because later lookups compare the objects themselves.
 */
function subjectOf({ resume, linkedin, cards: all, demand, language, today }: Diagnosed): Subject {
  const read = outlineOf(resume);
  const sure = new Map(read.roles.map((role) => [role, withSureEmployer(role)]));
  // An entry of `work` that is also a role is swapped for the very same copy as in `roles`.
  // Without this, the gap rule's `jobs.includes(earlier)` would miss a role whose employer was
  // blanked. Entries that are no roles pass through unchanged.
  const outline = { ...read, roles: [...sure.values()], work: read.work.map((entry) => sure.get(entry) ?? entry) };
  const cards = all.filter(({ active }) => active);
  // Made from the corrected roles and not from `read.roles`, because `twinOf` looks a role up by
  // the object that the rules hold.
  const onProfile = saidOnProfile(outline.roles, linkedin ? entriesOfProfile(linkedin).roles : [], language);
  return {
    reading: resume,
    outline,
    jobs: newestFirst(outline.roles.filter(isJob)).slice(0, MOST_COMPARED),
    cards,
    // Here entries are matched by key, so the card's home need not be the same object as the mark.
    // Head lines are left out: they name the job and tell nothing of the work.
    linesOf: ({ mark }) =>
      cards.filter(
        ({ home, isHead, source }) => source !== "LinkedIn" && !isHead && isEntry(home) && keyOf(home) === keyOf(mark),
      ),
    twinOf: (role) => onProfile.get(role),
    demand,
    language,
    today,
    quote: (text) => quoted(text, language),
  };
}

/**
 * Only the first question of a finding travels with the issue. `mendedBy` and `question` are left
 * out when there is nothing to say, so their keys are absent and not undefined.
 */
function issueOf({ severity, title, detail, fix, mendedBy, questions }: Omit<Finding, "topic">): PriorityIssue {
  const question = questions?.[0]?.text;
  return {
    severity,
    title,
    detail,
    fix,
    source: "material",
    ...(mendedBy && { mendedBy }),
    ...(question && { question }),
  };
}

/**
 * Serves the summary only and is not added to the priority issues. The detail is repeated inside
 * the fix because the summary shows a title and a fix for such an item, but not its detail.
 */
function disagreement({ severity, between, detail }: Contradiction, language: LanguageCode): PriorityIssue {
  const words = {
    en: { title: `Resume and LinkedIn disagree: ${between}`, fix: `Correct the one that is wrong. ${detail}` },
    de: {
      title: `Lebenslauf und LinkedIn widersprechen sich: ${between}`,
      fix: `Berichtigen Sie die falsche Angabe. ${detail}`,
    },
    th: { title: `เรซูเม่กับ LinkedIn ไม่ตรงกัน: ${between}`, fix: `แก้ไขข้อมูลฝั่งที่ผิด ${detail}` },
  }[language];
  return issueOf({ severity, detail, ...words });
}

/** The guided steps ask only the first five, so each further question of a kind lets this many other kinds go first. */
const STEP_BACK = 1.5;

function inOrder(groups: readonly Question[][]): Question[] {
  // Every role gets its first question before any gets its second.
  const questions = [...groups.flatMap((group) => group.slice(0, 1)), ...groups.flatMap((group) => group.slice(1))];
  // A map keeps the place of the first question with a given text but the value of the last. Two
  // equal texts thus become one question, which carries the later topic.
  const distinct = [...new Map(questions.map((question) => [question.text, question])).values()];
  // The place is the rank of the kind plus 1.5 for each earlier question of that kind. Three
  // "frame" questions stand at 0, 1.5 and 3, one "work" at 1 and one "gap" at 6, so the order is
  // frame, work, frame, frame, gap. On a tie, such as a third "frame" and a first "unplaced" at 3,
  // the stable sort keeps the kind that ranks higher in front.
  return QUESTION_ORDER.flatMap((kind, rank) =>
    distinct
      .filter((question) => question.kind === kind)
      .map((question, nth) => ({ question, place: rank + nth * STEP_BACK })),
  )
    .sort((one, other) => one.place - other.place)
    .slice(0, MOST_QUESTIONS)
    .map(({ question }) => question);
}

const UNCERTAIN: Record<LanguageCode, Record<HeadField | "work", string>> = {
  en: {
    period: "dates",
    organisation: "employer",
    title: "job title",
    work: "whether it was a job",
  },
  de: {
    period: "Zeitangaben",
    organisation: "Arbeitgeber",
    title: "Berufsbezeichnung",
    work: "ob es eine Station war",
  },
  th: { period: "วันที่", organisation: "นายจ้าง", title: "ชื่อตำแหน่ง", work: "เป็นงานหรือไม่" },
};

/**
 * Takes any role of the outline, time off included, but only a job can be marked uncertain. The
 * employer may be empty because `withSureEmployer` blanked it, and it then counts as a missing
 * field as well.
 */
function roleAsRead(role: MarkedEntry, language: LanguageCode): Diagnosis["profile"]["roles"][number] {
  const words = UNCERTAIN[language];
  // A job without dates whose section is in doubt gives "dates" and "whether it was a job". The
  // empty string stands for no doubt and is filtered out before the words are joined.
  const unsure = [...missingFieldsOf(role).map((field) => words[field]), doubtsWork(role) ? words.work : ""];
  const uncertain = isJob(role) && listed(unsure.filter(Boolean), language);
  return {
    title: role.title,
    employer: role.organisation,
    dates: role.period?.written ?? "",
    ...(uncertain && { uncertain }),
  };
}
