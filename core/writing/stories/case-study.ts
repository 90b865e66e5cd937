// A case study: the fields of one confirmed card in their places, and short versions of it for different readers.
import type { CasePurpose, CaseStudy } from "../../contract/deliverable";
import type { Facts, Statement } from "../../evidence/facts";
import { listed } from "../../evidence/quoting";
import { partsOf } from "../../evidence/statement-parts";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { sentencesIn, shortened } from "../../text/words";
import { tidyLine } from "../../wording/tidy";
import { hasFigure, lineOf } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph, asSentence, withoutStop } from "../sentences";
import type { Written } from "../written";
import { QUESTIONS, TELLING } from "./phrases";
import { type Telling, tellingOf, type Work } from "./telling";

const en = {
  name: "Case study",
  approach: "What I did",
  tools: "Tools and methods",
  note: "Written from one piece of work that I confirmed. The figures are my own and were not checked by a third party.",
  greeting: "Hello, here is one example of my work.",
  offer: "I would be glad to tell you more in a short call.",
  general: "I am glad to talk about my projects in person.",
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
    general: "Über meine Projekte spreche ich gern persönlich.",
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
    general: "ยินดีพูดคุยเกี่ยวกับผลงานเป็นการส่วนตัว",
    portfolio: "มีภาพ ตัวอย่างงาน หรือลิงก์ใดที่แสดงผลงานนี้ได้",
    interview: "คุณได้เรียนรู้อะไร และนำไปใช้ต่อที่ใด",
    linkedin: "ใครร่วมทำงานนี้และควรได้รับการกล่าวถึง",
    technical: "วิธีแก้ปัญหาของคุณมีข้อจำกัดอะไร",
  },
};

/** What a card needs before it is a case, under the labels that the review dialog has for it. */
export function missingForCase(statement: Statement | undefined): string[] {
  const needed = {
    "Problem and context": statement?.context,
    "My ownership": statement?.role,
    "My actions": statement?.actions.join(""),
    "Confirmed outcome": statement?.result || statement?.metric,
  };
  return Object.entries(needed).flatMap(([label, text]) => (text?.trim() ? [] : label));
}

function versionsOf(told: Telling, tools: string, isPublic: boolean, language: LanguageCode) {
  const [phrases, labels] = [PHRASES[language], TELLING[language]];
  const { setting, context, task, action, decisions, constraints, scale, result } = told;
  const account = told.account();
  const labelled = (...rows: [label: string, text: string][]) =>
    rows.flatMap(([label, text]) => (text ? (text.startsWith(label) ? text : `${label}: ${text}`) : [])).join("\n\n");
  // What may not be shown does not go into the texts that are made to be pasted in public.
  const general = asParagraph([setting, phrases.general]);
  const portfolio = labelled(
    [labels.context, context],
    [labels.task, task],
    [phrases.approach, asParagraph([action, decisions])],
    [labels.result, result],
  );
  return {
    linkedinProject: isPublic ? asParagraph([context, account, tools]) : general,
    portfolioCaseStudy: isPublic ? [setting, portfolio].filter(Boolean).join("\n\n") : general,
    interviewAnswer: asParagraph([setting, context, task, constraints, decisions, account]),
    recruiterMessage: asParagraph([phrases.greeting, setting, account, phrases.offer]),
    technicalDeepDive: labelled(
      [phrases.approach, action],
      [phrases.tools, tools],
      [labels.decision, decisions],
      [labels.difficulty, constraints],
      [labels.scale, scale],
      [labels.result, result],
    ),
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
  const claim = tidyLine(statement.claim, facts.language).text;
  const title = withoutStop(pen.sentence(shortened(sentencesIn(claim)[0] ?? claim), phrases.name));
  const tools = statement.technology.length
    ? asSentence(`${phrases.tools}: ${listed(statement.technology, language)}`)
    : "";
  const bullet = pen.sentence(lineOf(statement, facts.language).text, phrases.name);
  // Where the claim itself is the only word on why and on what came of it, it stands for them.
  const read = partsOf(statement.claim);
  const result = told.result || told.action;
  const openQuestions = [
    !told.context && !read.context && ask.context,
    !told.action && ask.action,
    !told.constraints && ask.constraints,
    !told.decisions && ask.decisions,
    !tools && ask.technology,
    !told.scale && !read.scale && ask.scale,
    !hasFigure(result) && ask.proof,
  ].flatMap((question) => question || []);

  const results = isThai(result) ? [result] : sentencesIn(result);
  const content: CaseStudy = {
    title,
    oneSentenceResult: results.find(hasFigure) ?? results[0] ?? "",
    publicUseApproved: statement.isPublic,
    context: told.context,
    roleAndOwnership: asParagraph([told.setting, told.task]),
    constraints: told.constraints,
    approach: told.action,
    technicalDetail: asParagraph([tools, told.scale]),
    result,
    tradeoffsAndLessons: told.decisions,
    evidenceNote: phrases.note,
    openQuestions: [...openQuestions, phrases[purpose]],
    versions: { resumeBullet: asSentence(bullet), ...versionsOf(told, tools, statement.isPublic, language) },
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
