// A case study: the fields of one confirmed card in their places, and short versions of it for different readers.
import type { CasePurpose, CaseStudy } from "../../contract/deliverable";
import { measuresIn } from "../../evidence/amounts";
import { type CaseFact, caseFactsOf, neededFor } from "../../evidence/case-facts";
import type { Facts, Statement } from "../../evidence/facts";
import { isEveryday } from "../../evidence/note-place";
import { listed, quoted } from "../../evidence/quoting";
import { partsOf } from "../../evidence/statement-parts";
import { isTalked } from "../../text/as-talked";
import { tellsDeed } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { anyWord, sentencesIn, shortened } from "../../text/words";
import { openingForm } from "../../wording/english/verb-phrase";
import { uncapitalised } from "../../wording/rule";
import { languageOf, tidyLine } from "../../wording/tidy";
import { REMARK, withoutCapitals } from "../employers";
import { hasFigure, statesResult } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph, asSentence, withoutStop } from "../sentences";
import { toldOf } from "../told";
import type { Written } from "../written";
import { withIch } from "./german";
import { QUESTIONS, TELLING } from "./phrases";
import { storyIn, type Telling, tellingOf, underHeading, type Work } from "./telling";

/**
 * The last four keys are the names of the purposes: `phrases[purpose]` picks from them the
 * question that closes the open questions. A new purpose needs its question here, in each
 * language.
 */
const en = {
  name: "Case study",
  example: "An example of my work",
  approach: "What I did",
  tools: "Tools and methods",
  note: "Written from one piece of work that I confirmed. The figures are my own and were not checked by a third party.",
  greeting: "Hello, here is one example of my work.",
  offer: "I would be glad to tell you more in a short call.",
  // The text arrives through `quoted`, so the phrase sets no quotation marks of its own.
  talked: (text: string) => `This reads as one talks: ${text}. How would you put it to a stranger?`,
  portfolio: "Which picture, sample or link could show this work?",
  interview: "What did you learn, and where have you used it since?",
  linkedin: "Who worked on it with you and should be named?",
  technical: "Where are the limits of your solution?",
};

/**
 * Typed after `en`, so a phrase that is missing in German or Thai does not compile.
 */
const PHRASES: Record<LanguageCode, typeof en> = {
  en,
  de: {
    name: "Fallstudie",
    example: "Ein Beispiel aus meiner Arbeit",
    approach: "Mein Vorgehen",
    tools: "Werkzeuge und Methoden",
    note: "Grundlage ist eine von mir bestätigte Arbeit. Die Zahlen sind eigene Angaben und nicht von Dritten geprüft.",
    greeting: "Guten Tag, hier ein Beispiel aus meiner Arbeit.",
    offer: "Gern erzähle ich Ihnen in einem kurzen Gespräch mehr.",
    talked: (text) => `Das liest sich, wie man spricht: ${text}. Wie würden Sie es Fremden sagen?`,
    portfolio: "Welches Bild, welche Arbeitsprobe oder welcher Link könnte die Arbeit zeigen?",
    interview: "Was haben Sie gelernt, und wo haben Sie es seither genutzt?",
    linkedin: "Wer hat mitgearbeitet und sollte genannt werden?",
    technical: "Wo liegen die Grenzen Ihrer Lösung?",
  },
  th: {
    name: "กรณีศึกษา",
    example: "ตัวอย่างผลงานของฉัน",
    approach: "สิ่งที่ทำ",
    tools: "เครื่องมือและวิธีการ",
    note: "เขียนจากผลงานหนึ่งชิ้นที่เจ้าของผลงานยืนยันแล้ว ตัวเลขเป็นข้อมูลของเจ้าของผลงานและยังไม่ได้ตรวจสอบโดยบุคคลภายนอก",
    greeting: "เรียน ฝ่ายสรรหาบุคลากร ขอยกตัวอย่างผลงานหนึ่งชิ้น",
    offer: "ยินดีเล่ารายละเอียดเพิ่มเติมทางโทรศัพท์",
    talked: (text) => `ข้อความนี้อ่านเหมือนภาษาพูด: ${text} หากเล่าให้คนที่ไม่รู้จักฟัง คุณจะเขียนว่าอย่างไร`,
    portfolio: "มีภาพ ตัวอย่างงาน หรือลิงก์ใดที่แสดงผลงานนี้ได้",
    interview: "คุณได้เรียนรู้อะไร และนำไปใช้ต่อที่ใด",
    linkedin: "ใครร่วมทำงานนี้และควรได้รับการกล่าวถึง",
    technical: "วิธีแก้ปัญหาของคุณมีข้อจำกัดอะไร",
  },
};

/**
 * Counted in characters. A deed of 60 still makes the title, one of 61 gives way to the job title.
 */
const LONGEST_TITLE = 60;
/**
 * Counted among the tools, decisions, constraints and scale.
 */
const FEWEST_DETAILS = 2;

const LABELS: Record<CaseFact, string> = {
  context: "Problem and context",
  role: "My ownership",
  actions: "My actions",
  result: "Confirmed outcome",
};

/** What a card needs before it is a case, under the labels that the review dialog has for it. */
export function missingForCase(statement: Statement | undefined): string[] {
  // Without a statement everything is missing, so all four labels come back in the order of
  // `LABELS`.
  if (!statement) return Object.values(LABELS);
  // A jotted note is judged as a whole: with a story it lacks nothing, and without one it lacks
  // every fact that is needed, whatever its words may hold.
  if (statement.isJotted) return storyIn(statement) ? [] : neededFor(statement).map((fact) => LABELS[fact]);
  const facts = caseFactsOf(statement);
  return neededFor(statement).flatMap((fact) => (facts[fact] ? [] : LABELS[fact]));
}

/** The work in a few whole words, else the job that it was done in. A title never ends torn. */
function titleOf({ statement, entry }: Work, claim: string): string {
  // Only the first sentence can become the title. The default covers a claim in which no sentence
  // is found.
  const [sentence = claim] = sentencesIn(claim);
  const { actions, result } = partsOf(sentence);
  // A part is taken only where the sentence opens with it, because one from the middle would read
  // as torn. The sentence itself comes last as the fallback.
  const deed = [...actions, result, sentence].find((part) => part && sentence.startsWith(part)) ?? "";
  // Notes never lend their own words to the title, however short they are; the job title stands in
  // for them.
  const isShort = statement.source !== "Notes" && deed.length <= LONGEST_TITLE;
  const work = (isShort && withoutStop(deed)) || entry?.title || "";
  const employer = withoutCapitals((entry?.organisation ?? "").replace(REMARK, ""));
  // An empty half takes its dash with it. If both are empty the result is "", and `writeCaseStudy`
  // falls back to `phrases.example`.
  return [work, employer].filter(Boolean).join(" – ");
}

/** "At 11. So I went": in German a stop behind a figure may make an ordinal. */
const BEHIND_FIGURE = /(?<=\d\.) (?=(?:So|Then|I|We|After|He|She|They|The|It) )/;

/** What is meant has been said before: "We changed it", "By autumn we were at 180", "Danach waren es 9". */
const HANGS =
  /(?<!\p{L})(?:it|its|they|them|those|these|there|the (?:lot|same|others?)|we (?:were|had)|es|sie|ihn|ihm|dort|da\p{Ll}{0,2}(?:mit|von|durch|nach|rauf|für|bei))(?!\p{L})/iu;
const hangs = (text: string) => HANGS.test(text.split(/[,;:] | and | und /)[0] ?? "");
/**
 * Holds German and Thai openings only; English lines have to pass by `openingForm` or `tellsDeed`.
 */
const SPEAKS_OF_SELF = /^(?:Ich |Wir |ผม|ดิฉัน|ฉัน|เรา)/;
/**
 * Also in characters. A longer line is dropped whole and not cut.
 */
const LONGEST_LINE = 220;
/** "Logged in and saw that it ran until ten" finds the trouble, and mends nothing. */
const ONLY_LEARNT = new RegExp(
  `${anyWord(`(?:saw|noticed|realised|realized|found|discovered|learnt|learned|understood|checked)_(?:out_)?(?:that|why|how|what|where|who|when|which)
    (?:gesehen|gemerkt|bemerkt|festgestellt|herausgefunden|entdeckt|erkannt|verstanden),_(?:dass|warum|wie|was|wo|wer|wann|welche\\p{L}?|woran)`)}|(?:พบ|เห็น|รู้|ทราบ)ว่า`,
  "iu",
);

/** A whole sentence opens big behind a colon in German only, and a name everywhere. */
function inOneLine(deed: string, outcome: string): string {
  if (isThai(deed)) return `${deed} ${outcome}`;
  const [first = ""] = outcome.split(" ");
  const isSmall = languageOf(outcome, "en") === "en" && isEveryday(first.toLowerCase());
  return `${deed}: ${isSmall ? uncapitalised(outcome) : outcome}`;
}

/** "40 plates a week instead of 150" says by itself how it was before. */
const COMPARES = /(?<!\p{L})(?:instead of|rather than|statt) (?:about |over |around |etwa |rund |fast )?[\p{L}\d]/iu;
/**
 * A comparison with a figure passes even if it hangs: "It took 3 days instead of 10" opens with
 * "It" and still tells both ends. Without a comparison the text needs a figure, a stated result
 * and an opening that does not lean on an earlier sentence.
 */
const saysWhatCame = (text: string) =>
  (COMPARES.test(text) && hasFigure(text)) || (hasFigure(text) && statesResult(text) && !hangs(text));

/** What was done and what came of it, in one line that needs no other; "" where no words of the person give that. */
function bulletOf(deeds: readonly string[], result: string, tidy: (text: string) => string): string {
  // Expects the claim first and the answers behind it, because `isAnswer` tells them apart by
  // their place in `deeds`.
  const sentences = deeds.flatMap((text) => sentencesIn(text)).flatMap((text) => text.split(BEHIND_FIGURE));
  // `text` stays as the person wrote it and `line` is the tidied form. Both are kept because the
  // outcome is chosen among the raw sentences and has to be recognised there again, while the
  // bullet is built from the line.
  const told = sentences.map((text) => ({
    text,
    line: withoutStop(tidy(text.replace(/^(?:So|Then|After that),? (?=I )/, ""))),
  }));
  // No table has every Thai verb, but whoever was asked what they did has said so.
  const isAnswer = (text: string) => isThai(text) && deeds.indexOf(text) > 0;
  // For Thai, `isAnswer` needs a sentence that is a whole entry of `deeds` behind the claim. The
  // claim has index 0 and a sentence cut out of a longer answer has -1, so both must pass by one
  // of the other tests.
  const isDeed = ({ text, line }: { text: string; line: string }) =>
    !hangs(line) && (SPEAKS_OF_SELF.test(line) || isAnswer(text) || openingForm(line) === "past" || tellsDeed(line));
  const hasBoth = ({ line }: { line: string }) => {
    const { actions, result } = partsOf(line);
    // Where the entire line comes back as the action, nothing divides deed from result, so a
    // measure has to be in it as well.
    return result !== "" && (actions[0] !== line || measuresIn(line).length > 0);
  };
  // The first sentence that tells both deed and result wins over any line joined from two.
  const whole = told.filter(isDeed).find(hasBoth)?.line;
  // The result's own sentences are searched before those of the deeds, so an outcome told among
  // the actions serves only if the result has none that fits.
  const outcome = withoutStop([...sentencesIn(result), ...sentences].find(saysWhatCame) ?? "");
  // What was done last has made the difference. Where that is no line, an earlier step does not explain the outcome.
  const last = told.findLast((one) => withoutStop(one.text) !== outcome);
  // If the last step is no deed, or only says what was found out, there is no joined line at all;
  // the search does not go back to an earlier step.
  const deed = last && isDeed(last) && !ONLY_LEARNT.test(last.line) ? last.line : undefined;
  // The colon joins exactly two pieces. An outcome of several sentences, or one that opens with
  // "I" or "Ich", would not read on behind it, and a deed with a colon of its own would end up
  // with two.
  const isOne = deed && outcome && !/[.!?] |^(?:I|Ich) /.test(outcome) && !deed.includes(":");
  const line = whole ?? (isOne ? inOneLine(deed, outcome) : "");
  return line.length <= LONGEST_LINE ? line : "";
}

/** `isFit`: for strangers, as it is written. */
function versionsOf(
  told: Telling,
  tools: string,
  { isPublic, isFit }: { isPublic: boolean; isFit: boolean },
  language: LanguageCode,
) {
  // Two sets of words are in use: `phrases` from this module and `labels` shared through
  // `TELLING`.
  const [phrases, labels] = [PHRASES[language], TELLING[language]];
  const { setting, duty, context, task, action, decisions, constraints, scale, result } = told;
  const account = told.account();
  // Rows without text vanish with their label. A text that already opens with its label is left
  // alone, so no label is printed twice.
  const labelled = (...rows: [label: string, text: string][]) =>
    rows.flatMap(([label, text]) => (text ? (text.startsWith(label) ? text : `${label}: ${text}`) : [])).join("\n\n");
  const portfolio = labelled(
    [labels.context, context],
    [labels.task, task],
    [phrases.approach, asParagraph([action, decisions])],
    [labels.result, result],
  );
  // A version that is held back is "" and keeps its key. Public use decides over the LinkedIn and
  // portfolio texts, fitness for strangers over these and the recruiter message. The interview
  // answer depends on neither, as the person speaks it themselves.
  return {
    // What may not be shown has no text that is made to be pasted in public.
    linkedinProject: isPublic && isFit ? asParagraph([account, tools]) : "",
    portfolioCaseStudy: isPublic && isFit ? [asParagraph([setting, duty]), portfolio].filter(Boolean).join("\n\n") : "",
    interviewAnswer: asParagraph([setting, account, constraints, decisions]),
    recruiterMessage: isFit ? asParagraph([phrases.greeting, setting, account, phrases.offer]) : "",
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

/**
 * Turns one piece of work into the full case study. `tellingOf` sorts what is known into its
 * fields, `bulletOf` looks for a single line that holds deed and outcome, and `versionsOf`
 * arranges the same fields for each kind of reader. What stays empty comes back as an open
 * question, and nothing is filled in for it.
 */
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
  // `withIch` gives "" where it is not sure, and then the tidied line stands. "Hab vorgeschlagen"
  // becomes "Ich habe vorgeschlagen".
  const tidy = (text: string) => {
    const line = tidyLine(text, facts.language).text;
    return withIch(line) || line;
  };
  const claim = tidy(statement.claim);
  // The fallback is tested after the stop is gone, so an empty sentence from the pen also ends in
  // the example title.
  const title = withoutStop(pen.sentence(titleOf(work, claim), phrases.name)) || phrases.example;
  const tools = statement.technology.length
    ? asSentence(`${phrases.tools}: ${listed(statement.technology, language)}`)
    : "";
  // Used for the open questions alone: context or scale that the claim itself tells is not asked
  // for again, even if its field is empty.
  const read = partsOf(claim);
  const result = underHeading(told.result);
  const texts = [told.context, told.task, told.action, told.result];
  // One sentence in the manner of talk is enough. It empties the résumé bullet, withholds the
  // versions meant for strangers and puts the first open question, which quotes it.
  const talked = texts.flatMap((text) => sentencesIn(text)).find((text) => isTalked(text, pen.languageOf(text)));
  const line = talked ? "" : bulletOf([claim, ...said.actions], result, tidy);
  // Each entry is a question or something falsy, and the last step drops the falsy ones. Proof is
  // looked for in the action when there is no result, so a figure there also settles it.
  const openQuestions = [
    talked && phrases.talked(quoted(talked, language)),
    !told.context && !read.context && ask.context,
    !told.action && ask.action,
    !told.constraints && ask.constraints,
    !told.decisions && ask.decisions,
    !tools && ask.technology,
    !told.scale && !read.scale && !hasFigure(`${told.context} ${told.action}`) && ask.scale,
    !hasFigure(result || told.action) && ask.proof,
  ].flatMap((question) => question || []);

  // The question for the purpose is added here and not to `openQuestions` itself, so it raises no
  // warning alone. With three gaps the status is "warn" and its note counts four questions.
  const content: CaseStudy = {
    title,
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
      resumeBullet: pen.sentence(asSentence(line), phrases.name),
      ...versionsOf(told, tools, { isPublic: statement.isPublic, isFit: !talked }, language),
    },
  };
  // Only the warning depends on the purpose. The public versions stay empty for work that is not
  // public, whatever the case study is written for.
  const isForThePublic = purpose === "portfolio" || purpose === "linkedin";
  // Work without a card gives an empty `evidence_ids`, not a list with null in it.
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
