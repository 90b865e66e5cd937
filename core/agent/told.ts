// She is open for what people tell of their work. All that is no clear wish, no question and no plain remark is taken so, and
// read back before it is saved.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { asksHer } from "./asking";
import type { Clause } from "./clauses";
import { agreesPlainly, chanceOf, isKnown, isOrder, kindOf } from "./intents";
import { leavesOut } from "./left-out";
import { numbersIn } from "./numbers";
import { A_YES, AN_ANSWER, type Place, SURE, SURE_ADDITION, tellsSomething } from "./place";
import { CONTACT_DETAIL, changesContact, clearness, givesContact } from "./wishes";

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

/** "The other way round": of what, only a sentence tells. */
const REVERSED =
  /(?<!\p{L})(?:andersrum|andersherum|umgekehrt|other way (?:a)?round|vice versa)(?!\p{L})|กลับกัน|สลับกัน/iu;
const TO_OTHERS =
  /^\P{L}*(?:(?:one|just a|a) (?:second|sec|moment|minute)|(?:einen |kleinen )?(?:moment|augenblick|sekunde)|แป๊บ(?:นึง|หนึ่ง)?)(?!\p{L})[^\d]*$/iu;
const OF_ONESELF = /(?<!\p{L})(?:my|meine?|it['’]?s|it is|you are saying)(?!\p{L})|ผม|ฉัน|หนู/iu;
/** "The second one", said of the jobs that stand on the screen. */
const POINTS =
  /\b(?:first|second|third|last|other|that|this|which) (?:one|two|job)s?\b|\b(?:the ones? (?:in|at|with|near)|of them|those|the (?:first|second|third|other two))\b|(?<!\p{L})(?:der|die|das|den|dem) (?:erste|zweite|dritte|letzte|andere)[nr]?(?!\p{L})|(?:einer|eine|keiner|welche) (?:davon|dabei)|อัน(?:แรก|ที่|นั้น|นี้|ไหน)|งาน(?:แรก|ที่(?:สอง|สาม|หนึ่ง)|นั้น|นี้)/iu;

/** What settles it whatever else a clause sounds like; the first that holds. */
const SIGNS: readonly ((clause: Clause, place: Place) => Partial<Clause> | false)[] = [
  ({ kind, text }, { isWaiting, language }) => {
    const yes = isWaiting && !(kind === "yes" && agreesPlainly(text, language)) && yesIn(text, language);
    return yes ? { ...A_YES, text: yes } : false;
  },
  ({ text }, { language }) => (isKnown(text, language) || agreesPlainly(text, language)) && {},
  ({ text }, { isWaiting }) => isWaiting && leavesOut(text) && {},
  ({ text }, { isWaiting }) => isWaiting && REVERSED.test(text) && { intent: "replace", kind: "answer", chance: 0 },
  ({ text }, { isWaiting }) => isWaiting && TO_OTHERS.test(text) && { intent: "wait", kind: "remark", chance: 1 },
  ({ text }, { isAtJobs }) => isAtJobs && POINTS.test(text) && { intent: "jobs", kind: "remark", chance: 1 },
  ({ text }, { isSpelling }) => isSpelling(text) && { ...AN_ANSWER, chance: 1 },
  // "The number of complaints changed" is no telephone number.
  ({ kind, text }, { question, isSpelling }) =>
    changesContact(text, isSpelling(text)) &&
    (kind !== "answer" || OF_ONESELF.test(text) || givesContact(text)) &&
    !CONTACT_DETAIL.test(question) && { intent: "edit", kind: "order", chance: 1 },
  ({ intent, rival, text }, { isInDraft }) => {
    // "Add my passport number."
    if (ADVISES_AGAINST.has(intent) || ADVISES_AGAINST.has(rival)) return false;
    const added = text.replace(ADDS, "").replace(ADDED, "");
    return !isInDraft && added !== text && tellsSomething(added) && { ...AN_ANSWER, text: added, chance: 1 };
  },
];

const ADVISES_AGAINST: ReadonlySet<string> = new Set(["personal", "private", "honest", "payTalk"]);

const mayBeFact = ({ kind, rival }: Clause) => kind === "answer" || rival === "answer" || rival === "correction";

/** What is left when it is not what it sounded like. */
function otherwise(clause: Clause, { language, isAlone }: Place): Clause {
  const { rival, text } = clause;
  if (asksHer(text, language)) return { ...clause, intent: "offTopic", kind: "remark", chance: SURE.remark };
  if (isAlone && !mayBeFact(clause) && (rival === "later" || rival === "others" || rival === "thanks"))
    return { ...clause, intent: rival, kind: kindOf(rival), chance: SURE_ADDITION };
  return { ...clause, ...AN_ANSWER, chance: tellsSomething(text) ? TOLD : 0 };
}

/** A wish that is not quite clear she asks about. */
function asWish(clause: Clause, place: Place): Clause {
  const { language, question, namesDay, namesTime } = place;
  const { intent, chance, text } = clause;
  const wish = clearness(clause, language);
  if (wish === "clear") return clause;
  // "We moved within three weeks" answers a question.
  if (wish === "none" && intent === "book" && !(question && mayBeFact(clause))) {
    if (chance >= SURE_ADDITION && namesTime(text)) return clause;
    if (chance >= SURE.remark && namesDay(text)) return { ...clause, chance: PERHAPS };
  }
  const isDoubtful = wish === "perhaps" && (asksHer(text, language) || !mayBeFact(clause));
  return isDoubtful ? { ...clause, chance: PERHAPS } : otherwise(clause, place);
}

/** Several remarks can be likely, and none of them enough to reply to it. */
const OWN = 0.25;
/** Behind a question an answer is likelier than talk to others. */
const OF_TELLING = 0.5;

/** A wish has to be a clear one. Of the rest the examples decide, where they are sure. */
export function asTold(clause: Clause, place: Place): Clause {
  for (const sign of SIGNS) {
    const found = sign(clause, place);
    if (found) return { ...clause, ...found };
  }
  const { intent, kind, chance, own, text } = clause;
  if (isOrder(intent)) return asWish(clause, place);
  // What is perhaps a goodbye she asks about.
  if (kind === "goodbye" && chance >= PERHAPS && !numbersIn(text).length) return clause;
  // "That settled right down" agrees to nothing.
  if (kind === "yes" && !SAYS_YES.test(text) && wordsIn(text).length > MOST_BEFORE_YES) return otherwise(clause, place);
  if (kind === "remark") {
    const mayTell = place.question !== "" && !place.isWaiting && intent !== "private";
    const telling = mayTell ? chanceOf(text, place.language, ["answer", "correction"]) : 0;
    if (own < OWN || telling > own * OF_TELLING) return otherwise(clause, place);
  }
  return chance >= SURE[kind] ? clause : otherwise(clause, place);
}
