// What the lines of the roles say and leave unsaid.

import { opensWithDeed } from "../../ats/deeds";
import { isSurelyRead, mayBeEmployer } from "../../ats/main-job";
import { genericPhrases } from "../../ats/wording";
import { datesIn } from "../../reading/dates";
import type { Reading } from "../../reading/reading";
import { isQuantified } from "../../text/deeds";
import { atsNorm } from "../../text/plain";
import { shortened, wordsIn } from "../../text/words";
import { openingForm } from "../../wording/english/verb-phrase";
import type { Tense } from "../../wording/rule";
import { tidyLine } from "../../wording/tidy";
import { kindOf } from "../card-kind";
import type { KeptCard } from "../cards";
import { EMPTY_PRAISE, emptyPraiseIn } from "../empty-praise";
import { type MarkedEntry, nameOf } from "../entries";
import { languageOfReading } from "../gather";
import { isRunning } from "../printed-dates";
import { listed } from "../quoting";
import { MOST_CARDS } from "../statements";
import type { Topic } from "../topics";
import type { Finding, Question, Subject } from "./finding";
import { doubtsWork } from "./heads";

/** A recruiter reads these closely, and of the older ones only the heads. */
const ROLES_READ = 2;
/**
 * Concerns the second role only. In 2025 one that ended in 2015 is still read closely, one that
 * ended in 2014 is not.
 */
const YEARS_READ = 10;

/**
 * The cut to two comes first, so a role dropped as doubtful makes no room for a third. The index
 * in the last filter counts what is left by then: if the first job drops out, the second takes its
 * place and is kept whatever its age. A role without a period counts as recent.
 */
const rolesRead = ({ jobs, today }: Subject) =>
  jobs
    .slice(0, ROLES_READ)
    .filter((role) => isSurelyRead(role) && !doubtsWork(role))
    .filter(
      ({ period }, at) => at === 0 || (period?.end.y ?? Number.POSITIVE_INFINITY) >= today.getFullYear() - YEARS_READ,
    );

/**
 * Each role read gets one of two checks: with lines it may lack a figure, without them it may lack
 * any word about the work. The place in the list is passed on as `isLatest` and raises the
 * severity. The other checks choose their own lines and do not go through rolesRead().
 */
export const lineFindings = (subject: Subject): Finding[] => [
  ...tooManyLines(subject),
  ...rolesRead(subject).flatMap((role, at) =>
    (subject.linesOf(role).length ? withoutFigures : withoutLines)(role, at === 0, subject),
  ),
  ...weakOpening(subject),
  ...emptyPraise(subject),
  ...longLine(subject),
];

/** What somebody does there is known from its name. */
const IN_TRAINING =
  /(?<!\p{L})(?:apprentice|trainee|intern(?:ship)?|azubi|auszubildende\p{L}?|ausbildung|lehre|umschulung|praktik\p{L}+)(?!\p{L})|ฝึกงาน/iu;

/** Text right below a role that is no other role's head and no heading may tell of its work, whoever was given it. */
function mayTellOfWork({ from }: MarkedEntry, { lines, headings }: Reading): boolean {
  const below = Math.max(...from) + 1;
  const text = lines[below] ?? "";
  // A line with a date in it is taken for the head of another role, and a blank one tells nothing.
  // Neither keeps withoutLines() from reporting.
  return text.trim() !== "" && !datesIn(text).length && !headings.some((heading) => heading.from.includes(below));
}

/**
 * The caller comes here when linesOf() gives no cards. The role's own `lines` must be empty as
 * well, or the claim that no line stands under it would be untrue. A role without any name is left
 * to the finding about its head, and training is left out.
 */
function withoutLines(role: MarkedEntry, isLatest: boolean, { reading, language, quote }: Subject): Finding[] {
  if (role.lines.length || !(role.title || role.organisation) || IN_TRAINING.test(role.title)) return [];
  // Silent where the lines are in doubt or the text below may belong to the role: nobody should be
  // told that they wrote nothing when it was only read wrongly.
  if (role.doubts.includes("lines") || mayTellOfWork(role, reading)) return [];
  const name = quote(nameOf(role));
  const { ask, ...words } = {
    en: {
      title: `${name} says nothing about the work`,
      detail: `There is no line under ${name}, so nobody learns what you did there.`,
      fix: `Add two or three lines under ${name}: what you did, for whom, and how much of it.`,
      ask: `What did you do in your job ${name}?`,
    },
    de: {
      title: `${name} sagt nichts über die Arbeit`,
      detail: `Unter ${name} steht keine Zeile; niemand erfährt, was Sie dort getan haben.`,
      fix: `Ergänzen Sie unter ${name} zwei oder drei Zeilen: was Sie getan haben, für wen und in welchem Umfang.`,
      ask: `Was waren Ihre Aufgaben bei ${name}?`,
    },
    th: {
      title: `${name} ไม่มีรายละเอียดงาน`,
      detail: `ใต้ ${name} ไม่มีบรรทัดใดเลย ผู้อ่านจึงไม่รู้ว่าคุณทำอะไร`,
      fix: `เพิ่มสองถึงสามบรรทัดใต้ ${name} ว่าทำอะไร ให้ใคร และมากน้อยเพียงใด`,
      ask: `คุณทำอะไรบ้างในงาน ${name}`,
    },
  }[language];
  const topic: Topic = { kind: "work", entry: role.mark };
  // The kind of the question follows the place of the role: "work" for the latest, "result" for
  // the older one. The topic is the same for both.
  const questions: Question[] = [{ kind: isLatest ? "work" : "result", text: ask, topic }];
  return [{ severity: isLatest ? "high" : "medium", ...words, mendedBy: "answer", topic, questions }];
}

/** An award is a result that needs no figure, and so is "No accidents in eight years". */
const NEEDS_NO_FIGURE =
  /(?<!\p{L})(?:awards?|prizes?|\p{L}*preis|auszeichnung)(?!\p{L})|รางวัล|^(?:no|never|zero|without|keine?|ohne|unfallfrei\p{L}*|ไม่มี|ไม่เคย)(?!\p{L})/iu;

/**
 * A Thai number word counts only with a counting word right behind it: "สองคน" matches, "สอง"
 * alone does not. Thai puts no spaces between words, so the letter boundaries of the other
 * patterns would be no help here.
 */
const SPELT_IN_THAI =
  /(?:สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า|สิบ|ร้อย|พัน)(?:คน|ราย|แห่ง|สาขา|ห้อง|เครื่อง|คัน|ชิ้น|ครั้ง|วัน|ชั่วโมง|โครงการ)/;

/** "Supported one boy", "1 subject a term": a year is no such figure. */
const ONE_OF_THEM = /(?<!\p{L})one \p{L}{3}|(?<!\d)\d{1,3}(?!\d)/iu;

/**
 * Any one sign is enough: a metric, a scale, or a match in the claim itself. ONE_OF_THEM takes
 * "12" but no part of "2019", as its digits may not touch further digits. Keep the patterns free
 * of the g flag, because test() would then remember its position from one card to the next.
 */
const saysHowMuch = ({ claim, metric, scale }: KeptCard) =>
  Boolean(metric || scale) ||
  [isQuantified(claim), ...[SPELT_IN_THAI, NEEDS_NO_FIGURE, ONE_OF_THEM].map((sign) => sign.test(claim))].some(Boolean);

/** One figure shows the size of a job. Who gives one is asked for no second. */
function withoutFigures(role: MarkedEntry, isLatest: boolean, { linesOf, language, quote }: Subject): Finding[] {
  // Cards for which kindOf() gives a kind are set aside, both when a line is chosen and when
  // figures are looked for.
  const lines = linesOf(role).filter((card) => !kindOf(card));
  // A change that lacks only its figure says the most with it. "Till, stock, cleaning" is nothing to be counted.
  const card = lines.find(({ result }) => result) ?? lines.find(({ claim }) => opensWithDeed(claim));
  // Figures are looked for in all lines of the role and not just in the chosen one. If the third
  // line says "12 guests", nothing is asked about the first.
  if (!card || lines.some(saysHowMuch) || IN_TRAINING.test(role.title)) return [];
  const [name, line] = [quote(nameOf(role)), quote(card.claim)];
  // The question does not name the role otherwise, so the employer is added in brackets, cut to 40
  // characters. Without an employer the line stands alone.
  const where = role.organisation ? `${line} (${shortened(role.organisation, 40)})` : line;
  // A card with a result is asked "by how much", one that only tells of a deed "how many or how
  // often". Thai has one wording for both.
  const { ask, ...words } = {
    en: {
      title: `No figure under ${name}`,
      detail: `A reader sees what you did there, but not how much of it.`,
      fix: `Say in ${line} ${card.result ? "by how much" : "how many or how often"}. An honest estimate will do.`,
      ask: `${where}: ${card.result ? "by how much" : "how many or how often"}, roughly?`,
    },
    de: {
      title: `Keine Zahl unter ${name}`,
      detail: "Man liest, was Sie dort getan haben, aber nicht, in welchem Umfang.",
      fix: `Ergänzen Sie bei ${line}, ${card.result ? "um wie viel" : "wie viele oder wie oft"}. Eine ehrliche Schätzung genügt.`,
      ask: `${where}: ${card.result ? "Um wie viel" : "Wie viele oder wie oft"} ungefähr?`,
    },
    th: {
      title: `${name} ยังไม่มีตัวเลข`,
      detail: "ผู้อ่านเห็นว่าคุณทำอะไร แต่ไม่เห็นว่ามากน้อยเพียงใด",
      fix: `เพิ่มใน ${line} ว่ามีจำนวนหรือความถี่เท่าใด ประมาณตามจริงก็ได้`,
      ask: `${where} มีจำนวนหรือความถี่ประมาณเท่าใด`,
    },
  }[language];
  // Points to the card and not to the role, since the figure belongs in this one line.
  const topic: Topic = { kind: "line", cardId: card.id, asksFigure: true };
  return [
    {
      severity: isLatest ? "medium" : "low",
      ...words,
      mendedBy: "answer",
      topic,
      questions: [{ kind: "result", text: ask, topic }],
    },
  ];
}

/** What went well is what a résumé leaves out most, and only its owner knows it. It is asked once. */
export function achievementQuestion({ jobs: [latest], linesOf, language, quote }: Subject): Question[] {
  // Without jobs `latest` is undefined, and the empty list keeps linesOf() from being called with
  // it.
  const lines = latest ? linesOf(latest) : [];
  // A latest job without lines is left to withoutLines(), which asks what was done there. One line
  // with a result, an award or something like "No accidents" shows that a success has been told,
  // and then nothing is asked.
  if (
    !latest ||
    !isSurelyRead(latest) ||
    !lines.length ||
    lines.some(({ claim, result }) => result || NEEDS_NO_FIGURE.test(claim))
  )
    return [];
  const { title } = latest;
  // If the only name may be an employer, it is used as one, which decides the preposition. A title
  // "Corner Shop" with no organisation then gives "at Corner Shop", while a plain job title gives
  // "as Cashier".
  const organisation = latest.organisation || (mayBeEmployer(latest) ? title : "");
  const name = quote(organisation || title);
  const text = {
    en: `What did you achieve ${organisation ? "at" : "as"} ${name} that your resume does not say yet?`,
    de: `Was ist Ihnen ${organisation ? "bei" : "als"} ${name} gelungen, das noch nicht im Lebenslauf steht?`,
    th: `ในงานที่ ${name} คุณทำอะไรสำเร็จที่ยังไม่มีในเรซูเม่`,
  }[language];
  // Shares its topic with withoutLines(), but the two never meet for one role: that one needs a
  // role without cards, this one needs at least one.
  return [{ kind: "result", text, topic: { kind: "work", entry: latest.mark } }];
}

/** As the writer tells it: what goes on in a job that lasts may be over or not. */
function tenseOf({ period }: MarkedEntry, lines: readonly KeptCard[], today: Date): Tense {
  // A period that is over settles it, whatever form the verbs have. For a job still running, one
  // line that opens with the base form is enough for "present". Without such a line, or without a
  // period, the tense stays "unsure".
  if (period && !isRunning(period, today)) return "past";
  return period && lines.some(({ claim }) => openingForm(claim) === "base") ? "present" : "unsure";
}

/**
 * Runs the lines of the first two jobs through tidyLine() and reports those whose opening it would
 * change. Doubtful or old roles are not left out here, unlike in rolesRead().
 */
function weakOpening({ reading, jobs, linesOf, language, today, quote }: Subject): Finding[] {
  // The language of the résumé, in which its lines are tidied. `language` is the one the findings
  // are written in, and the two may differ.
  const own = languageOfReading(reading);
  const weak = jobs
    .slice(0, ROLES_READ)
    .flatMap((role) => {
      // At most ten lines a role. The cut also limits what tenseOf() gets to see: a verb in the
      // eleventh line has no say in the tense.
      const lines = linesOf(role).slice(0, 10);
      return lines.map(({ claim }) => ({ claim, ...tidyLine(claim, own, tenseOf(role, lines, today)) }));
    })
    .filter(({ changes }) => changes.includes("opening"));
  const [first] = weak;
  if (!first) return [];
  // Up to two weak lines are named, but only the first is shown rewritten. With three of them, the
  // detail quotes the first and second, and the fix sets the new text of the first against the
  // old.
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
  // No question goes with it: the better wording comes from the line itself, and nothing has to be
  // learnt from its owner.
  return [{ severity: "medium", ...words, mendedBy: "writer", topic: { kind: "other", about: "weak openings" } }];
}

/**
 * Looks through all cards of the subject and not only those of the jobs. The whole claims go into
 * the detail, the phrases found in them into the fix.
 */
function emptyPraise({ cards, language, quote }: Subject): Finding[] {
  const claims = emptyPraiseIn(cards).map(({ claim }) => claim);
  if (!claims.length) return [];
  // A set, so that a phrase used in two claims is named once. The claims are normalised before the
  // search, so the phrases are quoted as genericPhrases() gives them and may differ from the
  // spelling in the résumé.
  const phrases = new Set(claims.flatMap((claim) => genericPhrases(atsNorm(claim))));
  const [line, praise] = [listed(claims.map(quote), language), listed([...phrases].map(quote), language)];
  const words = {
    en: {
      title: "Your summary praises without proof",
      detail: `Anybody could write ${line}.`,
      fix: `Have it fixed, and new documents leave it out. In your own file, replace ${praise} with something you did.`,
    },
    de: {
      title: "Ihr Profil lobt ohne Beleg",
      detail: `${line} könnte jeder schreiben.`,
      fix: `Lassen Sie es beheben, fehlt es in neuen Dokumenten. Ersetzen Sie in Ihrer eigenen Datei ${praise} durch etwas, das Sie getan haben.`,
    },
    th: {
      title: "บทสรุปของคุณมีคำชมที่ไม่มีหลักฐาน",
      detail: `ใครก็เขียน ${line} ได้`,
      fix: `หากให้เราแก้ เอกสารใหม่จะไม่มีข้อความนี้ ส่วนในไฟล์ของคุณ โปรดแทน ${praise} ด้วยสิ่งที่คุณเคยทำ`,
    },
  }[language];
  return [{ severity: "low", ...words, mendedBy: "writer", topic: EMPTY_PRAISE }];
}

/**
 * The limit itself still passes: 45 words are accepted, 46 are reported.
 */
const MOST_WORDS_OF_A_LINE = 45;

/**
 * Reads the lines of the role as they stand and not its cards. Only the first one over the limit
 * is reported, even if several are too long.
 */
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
  // Carries neither `mendedBy` nor a question, so the fix is left as advice to the reader.
  return [{ severity: "low", ...words, topic: { kind: "other", about: "long line" } }];
}

/**
 * Counts the lines of all work entries in the outline, not just of the two roles read closely.
 * Exactly MOST_CARDS lines is still no finding; the next one is.
 */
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
  // The one critical finding among those about lines: what lies beyond the limit gets no evidence
  // card.
  return [{ severity: "critical", ...words, topic: { kind: "other", about: "too many lines" } }];
}
