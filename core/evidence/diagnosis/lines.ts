// What the lines of the roles say and leave unsaid.

import { genericPhrases } from "../../ats/wording";
import type { LanguageCode } from "../../text/language";
import { atsNorm } from "../../text/plain";
import { oneOrMany } from "../../text/plural";
import { shortened, wordsIn } from "../../text/words";
import { tidyLine } from "../../wording/tidy";
import { kindOf } from "../card-kind";
import type { KeptCard } from "../cards";
import { type MarkedEntry, nameOf } from "../entries";
import { languageOfReading } from "../gather";
import { listed } from "../quoting";
import { MOST_CARDS } from "../statements";
import type { Topic } from "../topics";
import type { Finding, Question, Subject } from "./finding";

/** A recruiter reads these closely, and of the older ones only the heads. */
const ROLES_READ = 3;
const YEARS_READ = 10;

const rolesRead = ({ jobs, today }: Subject) =>
  jobs
    .slice(0, ROLES_READ)
    .filter(
      ({ period }, at) => at === 0 || (period?.end.y ?? Number.POSITIVE_INFINITY) >= today.getFullYear() - YEARS_READ,
    );

export function lineFindings(subject: Subject): Finding[] {
  return [
    ...tooManyLines(subject),
    ...rolesRead(subject).flatMap((role, at) =>
      (subject.linesOf(role).length ? withoutResults : withoutLines)(role, at === 0, subject),
    ),
    ...weakOpening(subject),
    ...emptyPraise(subject),
    ...longLine(subject),
  ];
}

function withoutLines(role: MarkedEntry, isLatest: boolean, { language, quote }: Subject): Finding[] {
  if (role.lines.length || !(role.title || role.organisation)) return [];
  const name = quote(nameOf(role));
  const { ask, ...words } = {
    en: {
      title: `${name} says nothing about the work`,
      detail: `There is no line under ${name}, so nobody learns what you did there.`,
      fix: `Add two or three lines under ${name}: what you did, for whom, and how much of it.`,
      ask: `What did you do in your job ${name}? Each sentence becomes one line.`,
    },
    de: {
      title: `${name} sagt nichts über die Arbeit`,
      detail: `Unter ${name} steht keine Zeile; niemand erfährt, was Sie dort getan haben.`,
      fix: `Ergänzen Sie unter ${name} zwei oder drei Zeilen: was Sie getan haben, für wen und in welchem Umfang.`,
      ask: `Was waren Ihre Aufgaben bei ${name}? Jeder Satz wird eine Zeile.`,
    },
    th: {
      title: `${name} ไม่มีรายละเอียดงาน`,
      detail: `ใต้ ${name} ไม่มีบรรทัดใดเลย ผู้อ่านจึงไม่รู้ว่าคุณทำอะไร`,
      fix: `เพิ่มสองถึงสามบรรทัดใต้ ${name} ว่าทำอะไร ให้ใคร และมากน้อยเพียงใด`,
      ask: `คุณทำอะไรบ้างในงาน ${name} โปรดเขียนบรรทัดละหนึ่งเรื่อง`,
    },
  }[language];
  const topic: Topic = { kind: "work", entry: role.mark };
  return [
    {
      severity: isLatest ? "high" : "medium",
      ...words,
      topic,
      questions: [{ kind: isLatest ? "work" : "result", text: ask, topic }],
    },
  ];
}

/** What is asked of a line depends on what it has already. */
const ASK_OF_LINE: Record<LanguageCode, Record<"size" | "outcome" | "measure", (line: string) => string>> = {
  en: {
    size: (line) => `${line}: how much or how often, and what was better for it?`,
    outcome: (line) => `${line}: what got better because of it?`,
    measure: (line) => `${line}: by how much? An honest estimate will do.`,
  },
  de: {
    size: (line) => `${line}: Wie viel oder wie oft, und was wurde dadurch besser?`,
    outcome: (line) => `${line}: Was wurde dadurch besser?`,
    measure: (line) => `${line}: um wie viel? Eine ehrliche Schätzung genügt.`,
  },
  th: {
    size: (line) => `${line} มีจำนวนหรือความถี่เท่าใด และได้ผลอย่างไร`,
    outcome: (line) => `${line} ทำให้อะไรดีขึ้น`,
    measure: (line) => `${line} มากน้อยเพียงใด ประมาณตามจริงก็ได้`,
  },
};

const LINES_ASKED_OF_A_ROLE = 2;
/** Not every line needs a result; a role where one in three has one reads well. */
const ENOUGH_RESULTS = 1 / 3;

/** An award is a result that needs no figure. */
const AWARD = /\b(?:awards?|prizes?|\p{L}*preis|auszeichnung)\b|รางวัล/iu;

/** "No accidents in eight years" */
const FAULTLESS = /^(?:no|zero|without|keine?|ohne|unfallfrei\p{L}*|ไม่มี|ไม่เคย)(?!\p{L})/iu;

const isMeasured = ({ claim, metric, result }: KeptCard) =>
  Boolean(metric) ||
  FAULTLESS.test(claim) ||
  AWARD.test(result) ||
  /\b(?:auf|to) \d{2}/.test(claim) ||
  /\d|half|doubl|tripl|third|halb|doppel/i.test(result);

function withoutResults(role: MarkedEntry, isLatest: boolean, { linesOf, language, quote }: Subject): Finding[] {
  const lines = linesOf(role).filter((card) => !kindOf(card));
  // A result that lacks only its figure is the easiest to mend, and a bare duty gains the most.
  const lacking = lines
    .filter((card) => !isMeasured(card))
    .map((card) => ({
      card,
      lacks: card.result ? ("measure" as const) : card.scale ? ("outcome" as const) : ("size" as const),
    }))
    .sort((one, other) => Number(other.lacks === "measure") - Number(one.lacks === "measure"))
    .slice(0, LINES_ASKED_OF_A_ROLE);
  const [first] = lacking;
  if (!first) return [];
  const [name, line] = [quote(nameOf(role)), quote(first.card.claim)];
  const examples = listed(
    lacking.map(({ card }) => quote(card.claim)),
    language,
  );
  const [measured, all] = [lines.filter(isMeasured).length, lines.length];
  const readsWell = measured >= all * ENOUGH_RESULTS;
  if (readsWell && !isLatest) return [];
  const words = {
    en: {
      title: measured ? `${name} could show more results` : `${name} shows no measured result`,
      detail: `${measured ? `${measured} of its ${all} lines ${oneOrMany(measured, "measures", "measure")} a result. ` : ""}We read what you did, but not how much came of it, in ${examples}.`,
      fix: `Add to ${line} ${first.lacks === "measure" ? "by how much" : "what came of it"}, with a figure if you know one.`,
    },
    de: {
      title: measured ? `${name} könnte mehr Ergebnisse zeigen` : `${name} zeigt kein messbares Ergebnis`,
      detail: `${measured ? `${measured} von ${all} Zeilen ${oneOrMany(measured, "beziffert", "beziffern")} ein Ergebnis. ` : ""}Bei ${examples} lesen wir, was Sie getan haben, aber nicht, wie viel es gebracht hat.`,
      fix: `Ergänzen Sie bei ${line}, ${first.lacks === "measure" ? "um wie viel" : "was dabei herauskam"}, mit einer Zahl, wenn Sie eine kennen.`,
    },
    th: {
      title: measured ? `${name} ยังแสดงผลลัพธ์ได้มากกว่านี้` : `${name} ยังไม่มีผลลัพธ์ที่วัดได้`,
      detail: `${measured ? `มี ${measured} จาก ${all} บรรทัดที่ระบุผลลัพธ์เป็นตัวเลข ` : ""}${examples} บอกว่าคุณทำอะไร แต่ไม่บอกว่าได้ผลมากน้อยเพียงใด`,
      fix: `เพิ่มใน ${line} ว่าได้ผลอย่างไร พร้อมตัวเลขหากคุณทราบ`,
    },
  }[language];
  const where = role.organisation ? ` (${shortened(role.organisation, 40)})` : "";
  const questions = lacking.map(
    ({ card, lacks }): Question => ({
      kind: "result",
      text: ASK_OF_LINE[language][lacks](quote(card.claim) + where),
      topic: { kind: "line", cardId: card.id },
    }),
  );
  const severity = readsWell ? "low" : isLatest && !measured ? "high" : "medium";
  return [{ severity, ...words, topic: { kind: "line", cardId: first.card.id }, questions }];
}

function weakOpening({ reading, jobs, linesOf, language, quote }: Subject): Finding[] {
  const own = languageOfReading(reading);
  const weak = jobs
    .slice(0, ROLES_READ)
    .flatMap((role) => linesOf(role).slice(0, 10))
    .map(({ claim }) => ({ claim, ...tidyLine(claim, own) }))
    .filter(({ changes }) => changes.includes("opening"));
  const [first] = weak;
  if (!first) return [];
  const [lines, before, after] = [
    listed(
      weak.slice(0, 2).map(({ claim }) => quote(claim)),
      language,
    ),
    quote(first.claim),
    quote(first.text),
  ];
  const words = {
    en: {
      title: "Openings that hide what you did",
      detail: `The first words name a duty and not a deed in ${lines}.`,
      fix: `Write ${after} in place of ${before}.`,
    },
    de: {
      title: "Zeilenanfänge, die Ihre Leistung verstecken",
      detail: `Bei ${lines} nennen die ersten Wörter eine Zuständigkeit statt einer Leistung.`,
      fix: `Schreiben Sie ${after} statt ${before}.`,
    },
    th: {
      title: "คำขึ้นต้นที่บดบังสิ่งที่คุณทำ",
      detail: `${lines} ขึ้นต้นด้วยหน้าที่ แทนที่จะเป็นสิ่งที่ลงมือทำ`,
      fix: `เขียนว่า ${after} แทน ${before}`,
    },
  }[language];
  return [{ severity: "medium", ...words, topic: { kind: "other", about: "weak openings" } }];
}

function emptyPraise({ cards, language, quote }: Subject): Finding[] {
  const card = cards.find(({ home, claim }) => home === "summary" && genericPhrases(atsNorm(claim)).length > 0);
  if (!card) return [];
  const [line, praise] = [quote(card.claim), listed(genericPhrases(atsNorm(card.claim)).map(quote), language)];
  const words = {
    en: {
      title: "Your summary praises without proof",
      detail: `Anybody could write ${line}.`,
      fix: `Replace ${praise} with one thing you did that shows it.`,
    },
    de: {
      title: "Ihr Profil lobt ohne Beleg",
      detail: `${line} könnte jeder schreiben.`,
      fix: `Ersetzen Sie ${praise} durch ein Beispiel, das es zeigt.`,
    },
    th: { title: "บทสรุปของคุณมีคำชมที่ไม่มีหลักฐาน", detail: `ใครก็เขียน ${line} ได้`, fix: `แทน ${praise} ด้วยตัวอย่างสิ่งที่คุณเคยทำ` },
  }[language];
  return [{ severity: "low", ...words, topic: { kind: "other", about: "empty praise" } }];
}

const MOST_WORDS_OF_A_LINE = 45;

function longLine({ jobs, language, quote }: Subject): Finding[] {
  const lines = jobs.slice(0, ROLES_READ).flatMap(({ lines }) => lines);
  const long = lines.find(({ text }) => wordsIn(text).length > MOST_WORDS_OF_A_LINE);
  if (!long) return [];
  const [line, count] = [quote(long.text), wordsIn(long.text).length];
  const words = {
    en: {
      title: "A passage too long to skim",
      detail: `${line} runs to ${count} words.`,
      fix: `Split ${line} into points of one or two lines.`,
    },
    de: {
      title: "Ein Absatz, zu lang zum Überfliegen",
      detail: `${line} hat ${count} Wörter.`,
      fix: `Teilen Sie ${line} in Punkte von ein bis zwei Zeilen.`,
    },
    th: {
      title: "ข้อความยาวเกินกว่าจะอ่านผ่านตาได้",
      detail: `${line} ยาว ${count} คำ`,
      fix: `แบ่ง ${line} เป็นข้อละหนึ่งถึงสองบรรทัด`,
    },
  }[language];
  return [{ severity: "low", ...words, topic: { kind: "other", about: "long line" } }];
}

function tooManyLines({ outline, language }: Subject): Finding[] {
  const count = outline.work.reduce((sum, { lines }) => sum + lines.length, 0);
  if (count <= MOST_CARDS) return [];
  const words = {
    en: {
      title: "More lines than we can take",
      detail: `Only the first ${MOST_CARDS} of ${count} lines became evidence cards.`,
      fix: "Shorten the resume to what matters for your target, then check it again.",
    },
    de: {
      title: "Mehr Zeilen, als wir aufnehmen können",
      detail: `Nur die ersten ${MOST_CARDS} von ${count} Zeilen wurden zu Nachweisen.`,
      fix: "Kürzen Sie den Lebenslauf auf das, was für Ihr Ziel zählt, und prüfen Sie ihn erneut.",
    },
    th: {
      title: "มีบรรทัดมากเกินกว่าที่เรารับได้",
      detail: `มีเพียง ${MOST_CARDS} บรรทัดแรกจาก ${count} บรรทัดที่กลายเป็นหลักฐาน`,
      fix: "ย่อเรซูเม่ให้เหลือเฉพาะส่วนที่สำคัญต่อเป้าหมาย แล้วตรวจอีกครั้ง",
    },
  }[language];
  return [{ severity: "critical", ...words, topic: { kind: "other", about: "too many lines" } }];
}
