// What a note tells, in the order of its telling: the trouble, what its owner did, what came of it. Only where a deed surely
// stands is a note taken apart at all, and only what surely came of it stands apart from it.
import { tellsDeed as tellsThaiDeed } from "../text/deeds";
import { isThai, withoutPoliteEnding } from "../text/thai";
import { anyWord, JOTTED_GAP } from "../text/words";
import { endsWithDeed } from "../wording/additions";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { languageOf } from "../wording/tidy";
import { statesAmount } from "./amounts";
import { bare, SAME_PLACE, saidOfName, wordsOfName } from "./note-place";
import { resultOf } from "./statement-parts";

export interface NoteStory {
  context: string;
  /** "" where it only tells how something went: then all of it stands in `context`. */
  deed: string;
  result: string;
}

const LIST_MARK = /^(?:[-–•*·] ?)?(?:(?:[\d๐-๙]{1,2}(?:\.\)|[.)])|\p{L}\)) ?)?/u;
const SMILEY = /(?: ?\p{Extended_Pictographic}\uFE0F?)+/gu;
const CHATTER =
  / ?\([^()]*[!?]\)|,? ?(?<!\p{L})(?:lol|ha(?:ha)+|idk|tbh|btw)(?!\p{L}),?|(?<=[\u0e00-\u0e7f] ?)555+(?!\d)|(?<=[!?])[!?]+/giu;

/** As people type to their friends. */
const SHORT_FORMS: readonly [RegExp, string][] = [
  [/(?<!\S)w(?:\/ ?| )(?=[\p{L}\d])/giu, "with "],
  [/(?<!\S)ppl(?!\p{L})/giu, "people"],
  [/(?<!\S)wk(?=s?(?!\p{L}))/giu, "week"],
  [/(?<!\S)(?:bc|cos|cuz) (?=\p{L})/giu, "because "],
  [/(?<!\S)xmas(?!\p{L})/giu, "Christmas"],
  [/(?<!\S)SO (?=\p{Ll})/gu, "so "],
];

/** "Kalkulation Tewes.", "palo verde:", "Aquilon, Antofagasta job:": what stands before the telling itself. */
const LABEL = /^([^.:,;/!?]{2,60}?)( ?[.:,/]| [–-]) (?=\S)/u;
const DAY = /^(?:(?:in |im )?(?:\p{L}{3,9} )?(?:19|20)\d\d)[.:,;]? (?=\S)/u;
const AGAIN = /^(?:again|too|also|nochmal|wieder|auch)$/i;
const THERE = /(?:^| )(?:at|in|with|for|from|the|bei|beim|in|im|für|von)$/i;

/** Its owner's list number and the employer by which they sort their notes are no part of the telling. */
function withoutLabel(note: string, employer: string): string {
  const text = note.replace(LIST_MARK, "").replace(SAME_PLACE, "");
  const [whole, label = "", sign = ""] = LABEL.exec(text) ?? [];
  const words = label.split(" ");
  const name = saidOfName(label, employer).length ? wordsOfName(employer) : [];
  const isNamed = words.map((word) => name.includes(bare(word)));
  const [from, to] = [isNamed.indexOf(true), isNamed.lastIndexOf(true)];
  const before = words.slice(0, from).join(" ");
  if (!whole || from < 0 || THERE.test(before)) return text;
  const left = [before, ...words.slice(to + 1).filter((word) => !AGAIN.test(word))].filter(Boolean).join(" ");
  const rest = text.slice(whole.length);
  return left ? `${left}${sign} ${rest}` : rest.replace(DAY, "");
}

/** Behind a figure a stop also makes an ordinal: "am 3. Mai". */
const OTHER_GAP = new RegExp(
  `(?<=[.!?]) (?=(?:[Ii]|[Ww]e|[Ii]ch|[Ww]ir|[Hh]abe?) )|(?<=[€$£”"]\\.|\\d[.,]\\d{1,2}\\.) |(?<=\\d\\.) (?=\\p{Ll}{3})(?!${anyWord(`januar februar
    märz april mai juni juli august september oktober november dezember stock klasse lehrjahr platz schicht mal`)})`,
  "u",
);
const LEADS_TO = / ?(?:→|➔|➝|=>|->) ?(?=\p{L})/u;

const sentencesOf = (text: string) =>
  text
    .split(LEADS_TO)
    .flatMap((part) => part.split(JOTTED_GAP))
    .flatMap((part) => part.split(OTHER_GAP))
    .map((part) =>
      capitalised(part.trim().replace(/(?<!\p{L})i(?=['’]\p{L}| )/gu, "I")).replace(/^Used to /, "I used to "),
    )
    .filter((part) => /\p{L}/u.test(part));

const STATE =
  `(?:am|was|were|had|have|been|being|hate|like|love|think|thought|know|knew|heard|felt|feel|want|wanted|need|needed|used|
  mean|guess|hope|believe|reckon|would|could|can|will|didn|don|lost|missed|failed|forgot|struggled|ran_out|never|always|usually|wasn|weren|couldn|did_be|got_(?:told|sick|paid))`
    .replace(/\s+/g, "")
    .replaceAll("_", " ");
const DID = new RegExp(
  `(?:that|it) was me (?:that|who) |, my idea|(?:^|[,;–] |(?<!\\p{L})(?:so|then|and|because) )(?:(?:so|then|after that|instead|in the end|eventually),? )?(?:I|we) (?:(?:just|then|also|only|simply|first|\\p{Ll}+ly) )?(?!${STATE}(?!\\p{L}))\\p{Ll}`,
  "iu",
);
const ICH = /(?<!\p{L})(?:hab|habe) (?:ich (?!kein|nie)|(?!ich |kein|nie))|(?<!\p{L})ich (?:hab|habe) (?!kein|nie)/iu;
const WIR = /(?<!\p{L})(?:wir haben|haben wir) /iu;
const ALWAYS = new RegExp(anyWord("immer ständig dauernd früher nie"), "iu");
const HAS_VERB = new RegExp(anyWord("hat haben hatten? war waren ist sind wurden? wird werden worden"), "iu");
/** What happened, not what was done. */
const HAPPENED =
  /(?:gebroch|gekomm|gegang|gefall|gestieg|gesunk|geblieb|gewes|geriss|schwund|gewachs|geplatz|passier|gestorb|verletz)\p{L}*$/iu;
const ACHIEVED = /(?:gefund|gespar|gewonn|gesenk|geschaff|bekomm|bestand|erreich|verkauf)\p{L}*$/iu;
const STARTS_DONE =
  /^(?:\p{Lu}\p{Ll}+iert|(?:\p{Lu}\p{Ll}{0,5})?[Gg]e\p{Ll}{2,}(?:t|en)) (?:statt|und|aus|mit|für|bei|nach|von)(?!\p{L})/u;
/** "Got it under 12", "Lost the batch", "8 went on time" */
const CAME_OF_IT =
  /^(?:got|came|lost|passed|won|saved|sold|dropped|fell|rose|turned|ended|went (?:from|to|up|down)|down to|up to)(?!\p{L})/iu;

/** "How? I went …" answers what another note says. */
const ANSWERS = /^\p{L}+( \p{L}+)?\?$/u;

/** "Ran a trial", "Rewired 70 houses" */
export const lacksI = (sentence: string) =>
  !CAME_OF_IT.test(sentence) &&
  (openingForm(sentence) === "past" ||
    /^(?:Tried|Learn(?:ed|t)|Asked|Noticed|Figured|Rang|Phoned|Swapped|Stayed|Kept) /.test(sentence) ||
    /^\p{Lu}\p{Ll}{2,}ed (?:\d|an? |the |up |out )/u.test(sentence));

function tellsDeed(sentence: string, isGerman: boolean, isFirst = true): boolean {
  if (DID.test(sentence)) return true;
  if (ICH.test(sentence) || (WIR.test(sentence) && !ALWAYS.test(sentence))) return true;
  if (CAME_OF_IT.test(sentence)) return false;
  const [clause = ""] = sentence.replace(/ ?\([^)]*\)/g, "").split(/[,;.!?]/);
  if (lacksI(clause) || !isGerman) return lacksI(clause);
  const [before = ""] = clause.split(/ (?:aus|mit|für|statt|von|nach|und) /);
  const isDone =
    [clause, before].some((text) => endsWithDeed(text) && !HAPPENED.test(text)) || STARTS_DONE.test(clause);
  if (HAS_VERB.test(clause)) return false;
  return isDone && (isFirst || !ACHIEVED.test(clause));
}

const SAYS_OUTCOME = new RegExp(
  `\\d|${anyWord("no none nobody nothing gone stopped solved weg behoben gelöst half halved doubled twice keine?r? niemand nichts halb\\p{L}* doppelt\\p{L}*")}`,
  "iu",
);
const OUTCOME_LABEL = /^(?:result|outcome|ergebnis|resultat|ผลลัพธ์|ผล) ?[:–-] ?/iu;

const told = (sentences: readonly string[]) =>
  sentences.map((one) => capitalised(one.replace(OUTCOME_LABEL, "")).replace(/(?<![.!?])$/, ".")).join(" ");

const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;
const OR_NONE = new RegExp(`\\d+|${anyWord("never none no kein\\p{L}* nie niemand")}|ไม่มี`, "giu");
/** "From 60 to under 10", "4 mentored, 3 have passed", "not once in 28 years". Of a doubt nobody tells in an interview. */
const isCounted = (text: string) =>
  !text.includes("?") && !DOUBT.test(text) && (text.replace(YEAR, "").match(OR_NONE)?.length ?? 0) > 1;
const DOUBT = new RegExp(
  `${anyWord("(?:I|i)_think maybe not_sure ask check can['’]?t_say glaub(?:e|_ich)? vielleicht fragen")}|มั้ง|ต้องถาม|น่าจะ|หรือ \\d`,
  "iu",
);

/** Whoever was only there has no story of their own. */
const OTHERS_DID = new RegExp(
  anyWord("nur_dabei nur_zugeschaut (?:was_not|wasn['’]t)_(?:me|my_idea) only_watched just_watched"),
  "iu",
);

/** Its owner does not know yet whether it is so. */
const TO_BE_ASKED = /\?\?|(?<!\p{L})(?:check w(?:ith|\/)|ask \p{Lu}|muss ich noch|nachfragen)|ต้องถาม/u;

/** Undefined where it tells neither of a deed nor how much came of one. `employer`: of the job that it belongs to. */
export function storyOfNote(note: string, employer = ""): NoteStory | undefined {
  const plain = withoutLabel(note.trim(), employer).replace(CHATTER, "").replace(SMILEY, ".").replace(/\s+/g, " ");
  const text = SHORT_FORMS.reduce((written, [short, long]) => written.replace(short, long), plain);
  if (OTHERS_DID.test(text) || TO_BE_ASKED.test(note)) return undefined;
  if (isThai(text)) return thaiStory(text);
  const sentences = sentencesOf(text);
  const isGerman = languageOf(text, "de") === "de";
  const first = sentences.findIndex((sentence) => tellsDeed(sentence, isGerman));
  if (ANSWERS.test(sentences[0] ?? "")) return undefined;
  if (first < 0) return isCounted(text) ? { context: told(sentences), deed: "", result: "" } : undefined;
  const labelled = sentences.findIndex((sentence, at) => at > first && OUTCOME_LABEL.test(sentence));
  const last = sentences.findLastIndex(
    (sentence, at) => at === first || (at > first && tellsDeed(sentence, isGerman, false)),
  );
  const end = labelled > 0 ? labelled : last + 1;
  const after = sentences.slice(end);
  const isOutcome =
    labelled > 0 ||
    after.some((sentence) => SAYS_OUTCOME.test(sentence) || statesAmount(sentence) || resultOf(sentence));
  return {
    context: told(sentences.slice(0, first)),
    deed: told(sentences.slice(first, isOutcome ? end : undefined)),
    result: isOutcome ? told(after) : "",
  };
}

const THAI_CALL = /^(?:แก|อ้อ|เออ|นี่) /;
/** Who tells of themselves among friends or in the family. A document does without. */
const THAI_SELF =
  /^(?:เรา|ผม|ฉัน|ดิฉัน|หนู|พ่อ|แม่)(?:ก็)?(?:เลย|จึง)?(?=\S{3})(?!กับ|เป็น|ไม่|อยู่|เคย|ชอบ|อยาก|คิด|รู้|เสีย|ป่วย|ตาย|หลับ)/;
const THAI_OUTCOME = /^(?!แล้ว|และ).{0,30}(?:ประหยัด|ลดลง|เพิ่มขึ้น|หายไป|ผ่านเลย|หมดคิว|ไม่มีใคร|ขายดี)|^(?:ตอนนี้|เหลือ|สุดท้าย|จน)/;
const THAI_PARTICLE = /(?<=\S)(?:(?<!ย)อะ|นะ|มั้ง|ล่ะ)$/;

/** Thai parts its clauses with blanks. */
function thaiStory(text: string): NoteStory | undefined {
  const clauses = text
    .replace(THAI_CALL, "")
    .replace(/[. ]+$/, "")
    .split(" ");
  const own = clauses.findIndex((clause) => THAI_SELF.test(clause));
  const first = own < 0 && tellsThaiDeed(text) ? 0 : own;
  if (first < 0) return isCounted(text) ? { context: clauses.join(" "), deed: "", result: "" } : undefined;
  const outcome = clauses.findIndex((clause, at) => at > first && THAI_OUTCOME.test(clause));
  const joined = (from: number, to?: number) =>
    clauses
      .slice(from, to)
      .map((clause) => withoutPoliteEnding(clause.replace(THAI_SELF, "").replace(THAI_PARTICLE, "")))
      .join(" ");
  const end = outcome < 0 ? undefined : outcome;
  return { context: joined(0, first), deed: joined(first, end), result: end ? joined(end) : "" };
}
