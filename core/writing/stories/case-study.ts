// A case study: the fields of one confirmed card in their places, and short versions of it for different readers.
import type { CasePurpose, CaseStudy } from "../../contract/deliverable";
import { type CaseFact, caseFactsOf } from "../../evidence/case-facts";
import type { Facts, Statement } from "../../evidence/facts";
import { listed } from "../../evidence/quoting";
import { saidIn } from "../../evidence/same-work";
import { partsOf } from "../../evidence/statement-parts";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { sentencesIn, shortened } from "../../text/words";
import { tidyLine } from "../../wording/tidy";
import { covers, hasFigure } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph, asSentence, withoutStop } from "../sentences";
import { toldOf } from "../told";
import type { Written } from "../written";
import { withIch } from "./german";
import { QUESTIONS, TELLING } from "./phrases";
import { inOrder, type Telling, tellingOf, underHeading, type Work } from "./telling";

const en = {
  name: "Case study",
  approach: "What I did",
  tools: "Tools and methods",
  note: "Written from one piece of work that I confirmed. The figures are my own and were not checked by a third party.",
  greeting: "Hello, here is one example of my work.",
  offer: "I would be glad to tell you more in a short call.",
  portfolio: "Which picture, sample or link could show this work?",
  interview: "What did you learn, and where have you used it since?",
  linkedin: "Who worked on it with you and should be named?",
  technical: "Where are the limits of your solution?",
};

const PHRASES: Record<LanguageCode, typeof en> = {
  en,
  de: {
    name: "Fallstudie",
    approach: "Mein Vorgehen",
    tools: "Werkzeuge und Methoden",
    note: "Grundlage ist eine von mir bestätigte Arbeit. Die Zahlen sind eigene Angaben und nicht von Dritten geprüft.",
    greeting: "Guten Tag, hier ein Beispiel aus meiner Arbeit.",
    offer: "Gern erzähle ich Ihnen in einem kurzen Gespräch mehr.",
    portfolio: "Welches Bild, welche Arbeitsprobe oder welcher Link könnte die Arbeit zeigen?",
    interview: "Was haben Sie gelernt, und wo haben Sie es seither genutzt?",
    linkedin: "Wer hat mitgearbeitet und sollte genannt werden?",
    technical: "Wo liegen die Grenzen Ihrer Lösung?",
  },
  th: {
    name: "กรณีศึกษา",
    approach: "สิ่งที่ทำ",
    tools: "เครื่องมือและวิธีการ",
    note: "เขียนจากผลงานหนึ่งชิ้นที่เจ้าของผลงานยืนยันแล้ว ตัวเลขเป็นข้อมูลของเจ้าของผลงานและยังไม่ได้ตรวจสอบโดยบุคคลภายนอก",
    greeting: "เรียน ฝ่ายสรรหาบุคลากร ขอยกตัวอย่างผลงานหนึ่งชิ้น",
    offer: "ยินดีเล่ารายละเอียดเพิ่มเติมทางโทรศัพท์",
    portfolio: "มีภาพ ตัวอย่างงาน หรือลิงก์ใดที่แสดงผลงานนี้ได้",
    interview: "คุณได้เรียนรู้อะไร และนำไปใช้ต่อที่ใด",
    linkedin: "ใครร่วมทำงานนี้และควรได้รับการกล่าวถึง",
    technical: "วิธีแก้ปัญหาของคุณมีข้อจำกัดอะไร",
  },
};

const LONGEST_TITLE = 100;
const SHORTEST_TITLE = 20;
const FEWEST_DETAILS = 2;

const LABELS: Record<CaseFact, string> = {
  context: "Problem and context",
  role: "My ownership",
  actions: "My actions",
  result: "Confirmed outcome",
};

/** What a card needs before it is a case, under the labels that the review dialog has for it. */
export function missingForCase(statement: Statement | undefined): string[] {
  const facts = statement && caseFactsOf(statement);
  return (Object.keys(LABELS) as CaseFact[]).flatMap((fact) => (facts?.[fact] ? [] : LABELS[fact]));
}

/** The work's name: its deed or its outcome, whichever comes first, or as many clauses as a title holds. It never ends torn. */
function titleOf(claim: string): string {
  const [sentence = claim] = sentencesIn(claim);
  const { actions, result } = partsOf(sentence);
  const opening = [...actions, result].find((part) => part.length >= SHORTEST_TITLE && sentence.startsWith(part));
  const whole = withoutStop(opening ?? sentence);
  const clauses = [...whole.matchAll(/[,;:] | (?=(?:by|and|which|that|und|durch|wodurch|mit) )/g)].map(
    ({ index }) => index,
  );
  const end = clauses.findLast((at) => at <= LONGEST_TITLE && at >= SHORTEST_TITLE);
  return whole.length <= LONGEST_TITLE || !end ? whole : whole.slice(0, end);
}

function versionsOf(told: Telling, tools: string, isPublic: boolean, language: LanguageCode) {
  const [phrases, labels] = [PHRASES[language], TELLING[language]];
  const { setting, duty, context, task, action, decisions, constraints, scale, result } = told;
  const account = told.account();
  const labelled = (...rows: [label: string, text: string][]) =>
    rows.flatMap(([label, text]) => (text ? (text.startsWith(label) ? text : `${label}: ${text}`) : [])).join("\n\n");
  const portfolio = labelled(
    [labels.context, context],
    [labels.task, task],
    [phrases.approach, asParagraph([action, decisions])],
    [labels.result, result],
  );
  return {
    // What may not be shown has no text that is made to be pasted in public.
    linkedinProject: isPublic ? asParagraph([account, tools]) : "",
    portfolioCaseStudy: isPublic ? [asParagraph([setting, duty]), portfolio].filter(Boolean).join("\n\n") : "",
    interviewAnswer: asParagraph([setting, account, constraints, decisions]),
    recruiterMessage: asParagraph([phrases.greeting, setting, account, phrases.offer]),
    // Without details it would be the case once more.
    technicalDeepDive:
      [tools, decisions, constraints, scale].filter(Boolean).length >= FEWEST_DETAILS
        ? labelled(
            [phrases.approach, action],
            [phrases.tools, tools],
            [labels.decision, decisions],
            [labels.difficulty, constraints],
            [labels.scale, scale],
            [labels.result, result],
          )
        : "",
  };
}

export function writeCaseStudy(
  facts: Facts,
  work: Work,
  purpose: CasePurpose,
  options: WritingOptions,
): Written<"case_study"> {
  const { language } = options;
  const { statement } = work;
  const [phrases, ask] = [PHRASES[language], QUESTIONS[language]];
  const pen = new Pen(facts, options);
  const told = tellingOf(work, pen, phrases.name);
  const said = toldOf(statement);
  const tidy = (text: string) => {
    const line = tidyLine(text, facts.language).text;
    return /^Habe? /.test(line) ? withIch(line) : line;
  };
  const claim = tidy(statement.claim);
  const title = withoutStop(pen.sentence(titleOf(claim), phrases.name));
  const tools = statement.technology.length
    ? asSentence(`${phrases.tools}: ${listed(statement.technology, language)}`)
    : "";
  const [role = "", ...actions] = [said.role, ...said.actions].map(tidy);
  const line = saidIn([role, ...actions].join("\n"))(claim) ? "" : claim;
  const bullet = [
    ...inOrder({ line, isDuty: Boolean(told.duty), context: said.context, role, actions }),
    ...(said.result || said.metric ? [said.result || said.metric] : []),
    ...said.answers,
  ];
  const read = partsOf(claim);
  const result = underHeading(told.result);
  const openQuestions = [
    !told.context && !read.context && ask.context,
    !told.action && ask.action,
    !told.constraints && ask.constraints,
    !told.decisions && ask.decisions,
    !tools && ask.technology,
    !told.scale && !read.scale && ask.scale,
    !hasFigure(result) && ask.proof,
  ].flatMap((question) => question || []);

  // The outcome in one sentence leads where the title lacks it and the result says more.
  const results = isThai(result) ? [result] : sentencesIn(result);
  const outcome = results.length > 1 ? (results.find(hasFigure) ?? results[0] ?? "") : "";
  const content: CaseStudy = {
    title,
    oneSentenceResult: covers(title, outcome) ? "" : outcome,
    publicUseApproved: statement.isPublic,
    context: underHeading(told.context),
    roleAndOwnership: asParagraph([told.setting, told.duty, told.task]),
    constraints: underHeading(told.constraints),
    approach: told.action,
    technicalDetail: asParagraph([tools, told.scale]),
    result,
    tradeoffsAndLessons: underHeading(told.decisions),
    evidenceNote: phrases.note,
    openQuestions: [...openQuestions, phrases[purpose]],
    versions: {
      resumeBullet: pen.sentence(asParagraph(bullet), phrases.name),
      ...versionsOf(told, tools, statement.isPublic, language),
    },
  };
  const isForThePublic = purpose === "portfolio" || purpose === "linkedin";
  return {
    kind: "case_study",
    language,
    title: `${phrases.name}: ${shortened(title)}`,
    content,
    evidence_ids: statement.cardId ? [statement.cardId] : [],
    quality: {
      ...pen.quality(),
      unresolvedDecisions: openQuestions.length
        ? { status: "warn", note: pen.notes.openQuestions(content.openQuestions.length) }
        : { status: "pass", note: pen.notes.nothingOpen },
      ...(isForThePublic && !statement.isPublic && { legal: { status: "warn", note: pen.notes.notPublic } }),
    },
    blocked: pen.blocked,
    change_log: pen.withWorded([]),
  };
}
