// She is open for what people tell of their work. All that is no clear wish, no question and no plain remark is taken so, and
// read back before it is saved.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { asksHer } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, isKnown, isRemark, kindOf } from "./intents";
import { leavesOut } from "./left-out";
import { numbersIn } from "./numbers";
import { A_YES, AN_ANSWER, HARDLY_ELSE, type Place, SURE, SURE_ADDITION, SURE_ORDER, tellsSomething } from "./place";
import { CONTACT_DETAIL, changesContact, clearness, givesContact, isWish } from "./wishes";

const PERHAPS = 0.3;
const TOLD = 0.7;

/** "Can you add training", "ergänzen Sie Schulung". */
export const ADDS =
  /^\P{L}*(?:(?:and|also|please|(?:can|could) you|und|bitte|dann)[,\s]+)*(?:add|put in|(?:write|put|note)(?: (?:it|that|this))? (?:in|into|on|down in) (?:my|the) (?:cv|resume|résumé)|(?:put|write|note)(?: down)?(?=.* (?:too|also|as well)(?: |$))|schreib(?:en sie)? (?:in den|in meinen|auf den) lebenslauf|ergänzen sie|ergänz|fügen sie hinzu:?)(?: (?:also|too|that|in|noch|auch|bitte|dass))*\s+|^(?:ช่วย)?เพิ่ม(?:คำว่า)?\s*/iu;
/** "Bitte noch den Staplerschein ergänzen." */
const ADDED =
  /^(?:(?:und|bitte|können sie|kannst du|noch|auch)\s+)+(?=.*\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$)|\s(?:ergänzen|hinzufügen|dazuschreiben)[.!]*$/giu;

const SAYS_YES = /(?<!\p{L})(?:yes|yeah|yep|yup|ja|jo|jawohl)(?!\p{L})|ใช่(?!ไหม)/iu;
const DENIES = /(?<!\p{L})(?:not|no|nicht|nein|nee|kein\p{L}*|but|aber|never|nie)(?!\p{L})|ไม่|แต่/iu;
const MOST_BEFORE_YES = 3;

/** "Sorry, that was a customer. Yes, save it": a plain yes behind a few words for somebody else. */
function yesIn(text: string, language: LanguageCode): string | undefined {
  const at = text.search(SAYS_YES);
  const [before, yes] = [text.slice(0, at), text.slice(at)];
  const isPlain =
    at >= 0 && wordsIn(before).length <= MOST_BEFORE_YES && !numbersIn(before).length && !DENIES.test(before);
  return isPlain && agreesPlainly(yes, language) ? yes : undefined;
}

const GREETS =
  /^(?:(?:yes|yeah|ja|oh|so)\s+)?(?:hi|hello|hey|hiya|good (?:morning|afternoon|evening)|hallo|moin|servus|grüe?zi|grüß gott|guten|tach|สวัสดี|ฮัลโหล)(?![\p{L}\p{M}])|^สวัสดี/iu;
/** Whoever begins with it wants one. */
const OF_A_RESUME = /\b(?:cvs?|resum[eé]s?|résumés?)\b|lebenslauf|bewerbung|เรซูเม่|สมัครงาน/iu;
const TAKES_LEAVE =
  /(?<!\p{L})(?:bye|bye now|goodbye|take care|have an? \p{L}+ (?:day|one|evening|weekend)|schönen (?:tag|abend|feierabend)(?: noch)?|(?:till|until|see you) (?:tomorrow|later|then|soon)|cheerio(?: the now| now)?|pfia?t\p{L}*(?: (?:eahna|eich|di|euch))?|tsch(?:ü|ue)ss|tschö|tschau|ciao|adieu|wieder(?:hören|sehen|schauen))[.!]*$|(?:ลาก่อน|บาย|ไว้คุยกัน(?:ใหม่)?|ขอบคุณ.*สวัสดี)(?:ค่ะ|ครับ|คะ|นะ)*$/iu;
/** "The other way round": of what, only a sentence tells. */
const REVERSED =
  /(?<!\p{L})(?:andersrum|andersherum|umgekehrt|other way (?:a)?round|vice versa)(?!\p{L})|กลับกัน|สลับกัน/iu;
const TO_OTHERS =
  /^\P{L}*(?:(?:one|just a|a) (?:second|sec|moment|minute)|(?:einen |kleinen )?(?:moment|augenblick|sekunde)|แป๊บ(?:นึง|หนึ่ง)?)(?!\p{L})[^\d]*$/iu;
const OWN = /(?<!\p{L})(?:my|meine?|it['’]?s|it is|you are saying)(?!\p{L})|ผม|ฉัน|หนู/iu;
const JOBS_THERE = /\bjobs? (?:in|near|round|around)\b|(?<!\p{L})stellen? (?:in|bei|um)(?!\p{L})|หางาน/iu;
/** "The second one", said of the jobs that stand on the screen. */
const POINTS =
  /\b(?:first|second|third|last|other|that|this|which) (?:one|two|job)s?\b|\b(?:the ones? (?:in|at|with|near)|of them|those|the (?:first|second|third|other two))\b|(?<!\p{L})(?:der|die|das|den|dem) (?:erste|zweite|dritte|letzte|andere)[nr]?(?!\p{L})|(?:einer|eine|keiner|welche) (?:davon|dabei)|อัน(?:แรก|ที่|นั้น|นี้|ไหน)|งาน(?:แรก|ที่(?:สอง|สาม|หนึ่ง)|นั้น|นี้)/iu;

/** Whoever begins with a greeting or with the résumé that they need wants to begin. */
function begins({ intent, kind, chance, text }: Clause, language: LanguageCode): boolean {
  const isGreeting = GREETS.test(text);
  if (!OF_A_RESUME.test(text) && !(isGreeting && kind !== "answer" && wordsIn(text).length > 2)) return false;
  const isAnother = isWish(intent) && clearness({ intent, text, chance }, language) === "clear";
  const isWork = kind === "answer" && chance >= HARDLY_ELSE && !isGreeting;
  return !isAnother && !isWork && intent !== "privacy" && !(intent === "who" && chance >= SURE.goodbye);
}

/** What settles it whatever else a clause sounds like; the first that holds. */
const SIGNS: readonly ((clause: Clause, place: Place) => Partial<Clause> | false)[] = [
  ({ kind, text }, { isWaiting, language }) => {
    const yes = isWaiting && !(kind === "yes" && agreesPlainly(text, language)) && yesIn(text, language);
    return yes ? { ...A_YES, text: yes } : false;
  },
  ({ text }, { language }) => (isKnown(text, language) || agreesPlainly(text, language)) && {},
  (clause, { isFirst, language }) =>
    isFirst && begins(clause, language) && { intent: "begin", kind: "remark", chance: 1 },
  ({ intent, chance, text }) =>
    TAKES_LEAVE.test(text) && {
      intent: "goodbye",
      kind: "goodbye",
      chance: intent === "goodbye" && chance >= SURE.goodbye ? chance : PERHAPS,
    },
  ({ text }, { isWaiting }) => isWaiting && leavesOut(text) && {},
  ({ text }, { isWaiting }) => isWaiting && REVERSED.test(text) && { intent: "replace", kind: "answer", chance: 0 },
  ({ text }, { isWaiting }) => isWaiting && TO_OTHERS.test(text) && { intent: "wait", kind: "remark", chance: 1 },
  ({ kind, text }, { isAtJobs }) =>
    ((isAtJobs && POINTS.test(text)) || (kind !== "answer" && JOBS_THERE.test(text))) && {
      intent: "jobs",
      kind: "remark",
      chance: 1,
    },
  ({ text }, { isSpelling }) => isSpelling(text) && { ...AN_ANSWER, chance: 1 },
  // "The number of complaints changed" is no telephone number.
  ({ kind, text }, { question, isSpelling }) =>
    changesContact(text, isSpelling(text)) &&
    (kind !== "answer" || OWN.test(text) || givesContact(text)) &&
    !CONTACT_DETAIL.test(question) && { intent: "edit", kind: "order", chance: 1 },
  ({ text }, { isInDraft }) => {
    const added = text.replace(ADDS, "").replace(ADDED, "");
    return !isInDraft && added !== text && tellsSomething(added) && { ...AN_ANSWER, text: added, chance: 1 };
  },
];

const mayBeFact = ({ kind, rival }: Clause) => kind === "answer" || rival === "answer" || rival === "correction";

/** What is left when it is not what it sounded like. */
function otherwise(clause: Clause, { language, isAlone }: Place): Clause {
  const { rival, text } = clause;
  if (asksHer(text, language)) {
    const intent = isRemark(rival) && rival !== "wait" ? rival : "offTopic";
    return { ...clause, intent, kind: "remark", chance: SURE.remark };
  }
  if (isAlone && !mayBeFact(clause) && (rival === "later" || rival === "others" || rival === "thanks"))
    return { ...clause, intent: rival, kind: kindOf(rival), chance: SURE_ADDITION };
  return { ...clause, ...AN_ANSWER, chance: tellsSomething(text) ? TOLD : 0 };
}

/** A wish that is not quite clear she asks about. */
function asWish(clause: Clause, place: Place): Clause {
  const { language, namesDay, namesTime } = place;
  const { intent, chance, text } = clause;
  const wish = clearness(clause, language);
  if (wish === "clear") return clause;
  if (wish === "none" && intent === "book") {
    if (chance >= SURE_ADDITION && namesTime(text)) return clause;
    if (chance >= SURE.remark && namesDay(text)) return { ...clause, chance: PERHAPS };
  }
  const isDoubtful = wish === "perhaps" && (asksHer(text, language) || !mayBeFact(clause));
  return isDoubtful ? { ...clause, chance: PERHAPS } : otherwise(clause, place);
}

/** These have words of their own, as wishes have. */
const NAMED: ReadonlySet<string> = new Set(["howLong", "who", "goOn", "repeat"]);
/** Of these only a question is one. */
const ASKING: ReadonlySet<string> = new Set(["isSaved", "privacy", "abilities"]);
const MOSTLY_ASKED: ReadonlySet<string> = new Set(["begin", "doubt", "explain"]);
const LIKELY_DOUBT = 0.35;
const OF_ONESELF =
  /(?<!\p{L})(?:i|i'm|i've|we|there's|my|our|ich|wir|mein|unser|hab|bin|sind)(?!\p{L})|ผม|ฉัน|หนู|เรา|พี่ก็/iu;

/** Whether a remark, a yes or a putting off is no more than that. */
function isPlain(clause: Clause, { language, isWaiting }: Place): boolean {
  const { intent, kind, chance, text } = clause;
  if (ASKING.has(intent)) return asksHer(text, language);
  if (kind === "answer") return !isWaiting || chance >= TOLD;
  // "That settled right down" agrees to nothing.
  if (kind === "yes") return SAYS_YES.test(text) || wordsIn(text).length <= MOST_BEFORE_YES;
  if (kind === "no" || kind === "order" || kind === "goodbye") return true;
  const isOfWork = OF_ONESELF.test(text);
  // While an answer waits, people talk to others too.
  if (intent === "others" && isWaiting && !isOfWork) return true;
  const isTelling = isOfWork && (intent === "others" || numbersIn(text).length > 0);
  if (isTelling && kind === "remark" && mayBeFact(clause)) return chance >= SURE_ORDER;
  if (mayBeFact(clause) && !MOSTLY_ASKED.has(intent)) return chance >= SURE_ADDITION;
  return kind !== "remark" || chance >= SURE.remark || (isWaiting && !mayBeFact(clause));
}

export function asTold(clause: Clause, place: Place): Clause {
  for (const sign of SIGNS) {
    const found = sign(clause, place);
    if (found) return { ...clause, ...found };
  }
  const { intent, chance, text } = clause;
  if (isWish(intent) || NAMED.has(intent)) return asWish(clause, place);
  const isAsked = MOSTLY_ASKED.has(intent) && asksHer(text, place.language);
  if (isAsked || (intent === "doubt" && chance >= LIKELY_DOUBT))
    return { ...clause, chance: Math.max(chance, SURE.remark) };
  return isPlain(clause, place) ? clause : otherwise(clause, place);
}
