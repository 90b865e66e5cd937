// She is open for what people tell of their work. All that is no clear wish, no question and no plain remark is taken so, and
// read back before it is saved.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { isOfAdvert } from "./advert";
import { isAdvice } from "./advice";
import { asksContact, asksHer, asksWhen } from "./asking";
import type { Clause } from "./clauses";
import { chanceOfTelling, isBareFigure, isOfBefore, isPrivate, namesWork } from "./fact";
import { agreesPlainly, isKnown, isOrder, kindOf } from "./intents";
import { jobSearchIn, namesJobs, POINTS, wishesForWork } from "./job-wish";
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
/** "And “dynamic” can go", of a draft. */
const TAKES_OUT = /(?<!\p{L})(?:(?:raus|weg|can go)(?=[,.!]|$)|get rid of)/iu;
/** "It asks for two years, I've only done one": that weighs up an advert. */
const OF_ADVERT =
  /(?<!\p{L})(?:it|the (?:ad|advert|job)) (?:says|asks for|wants|requires)(?!\p{L})|(?<!\p{L})(?:da|dort|in der anzeige) (?:steht|wird verlangt|verlangen sie)(?!\p{L})|ในประกาศ|เขา(?:รับ|ต้องการ)คน/iu;
const CALLS =
  /(?<!\p{L})(?:(?:ring|call|phone) (?:me|us|back|again)|give (?:me|us) a (?:ring|call|bell)|(?:speak|talk) again|(?:ruf|rufen sie) (?:mich|uns|noch|wieder|nochmal)|telefonieren wir)(?!\p{L})|โทร(?:มา|หา|กลับ|ใหม่)/iu;
/** "Could we do this again the day before, on Monday?" */
const ONCE_MORE =
  /(?<!\p{L})(?:we|you) (?:do|practise|practice|have|try) (?:it|this|that|another \p{L}+) (?:again|before)|(?<!\p{L})(?:wir|sie|du) (?:das|es) (?:noch (?:ein)?mal|wieder) (?:machen|üben)(?!\p{L})|(?:ซ้อม|คุย|ทำ).*อีก(?:ที|ครั้ง|รอบ)/iu;
/** "I want my husband to read it first", "schick noch nichts ab": nothing is to go out yet. */
const WAITS_WITH_SENDING =
  /(?<!\p{L})(?:to (?:read|see|check|look at) (?:it|this|them) (?:first|before)|before (?:anything|it|that) (?:goes|is sent)|(?:don['’]?t|do not) send (?:it|anything|that)|(?:i['’]ll|i will) send it|sleep on it|schick\p{L}* (?:sie )?(?:aber )?(?:noch nichts|das noch nicht|es noch nicht)|ich schick\p{L}* (?:es|das|sie|ihn) (?:\p{L}+ )?selb\p{L}+|nacht drüber|noch nicht (?:ab)?schicken)(?!\p{L})|อย่าเพิ่งส่ง|ยังไม่ต้องส่ง|ขอ(?:ให้|ถาม)(?:แฟน|สามี|ภรรยา|ลูก)(?:ดู|อ่าน)?ก่อน/iu;
/** "They want a CV, and mine's only a list." */
const NEEDS_RESUME =
  /(?<!\p{L})(?:they|he|she|the (?:shop|boss|employer)) (?:all |also )?(?:wants?|needs?|asks?(?:ed)? for) (?:a|an|my) (?:\p{L}+ )?(?:cv|resume|résumé)(?!\p{L})|(?<!\p{L})(?:die|der chef|die firma) (?:wollen|will|verlang\p{L}*|brauch\p{L}*|möchte\p{L}*) (?:einen|nen|meinen) (?:\p{L}+ )?lebenslauf(?!\p{L})|เขา(?:จะ)?(?:ขอ|เอา|ต้องการ)(?:ประวัติ|เรซูเม่)/iu;
/** "Mondays at six". */
const OFTEN = /(?<!\p{L})(?:every|each|always|\p{L}+days|jede[nrs]?|immer|\p{L}+(?:tag|woch)s)(?!\p{L})|ทุก/iu;
const MOST_OF_A_TIME = 10;
const FEWEST_OF_A_STORY = 8;
const WOULD =
  /^\P{L}*(?:(?:well|so|then|first|ok|also|na ja|erst)[,\s]+)*(?:(?:i|we)(?:['’]d| would) (?!like|love|want|rather|prefer|be |need|have |say|appreciate)|ich würde? (?!gern|lieber|mich|sagen|das gern|mir))/iu;
/** What settles it whatever else a clause sounds like; the first that holds. */
const SIGNS: readonly ((clause: Clause, place: Place) => Partial<Clause> | false)[] = [
  // "Two hundred and ten, give or take" sounds like pay, and answers "how many".
  ({ text }, { isWaiting, language }) =>
    !isWaiting && isBareFigure(text) && !asksHer(text, language) && { ...AN_ANSWER, chance: SURE_ADDITION },
  // "I'd get him to pull in somewhere safe": what they would do they have not done.
  ({ text }, { question, isWaiting }) =>
    !question &&
    !isWaiting &&
    WOULD.test(text) &&
    wordsIn(text).length > FEWEST_OF_A_STORY && { intent: "manner", kind: "remark", chance: 1 },
  ({ text, kind }, { language }) =>
    kind === "answer" &&
    OF_ADVERT.test(text) &&
    !isOfBefore(text) &&
    !asksHer(text, language) && { intent: "doubt", kind: "remark", chance: 1 },
  ({ kind, text }, { isWaiting, language }) => {
    const yes = isWaiting && !(kind === "yes" && agreesPlainly(text, language)) && yesIn(text, language);
    return yes ? { ...A_YES, text: yes } : false;
  },
  ({ text }) => WAITS_WITH_SENDING.test(text) && { intent: "sent", kind: "remark", chance: 1, own: 1 },
  ({ text }) => NEEDS_RESUME.test(text) && { intent: "begin", kind: "remark", chance: 1, own: 1 },
  ({ text }, { language }) => (isKnown(text, language) || agreesPlainly(text, language)) && {},
  ({ text }, { isWaiting }) => isWaiting && leavesOut(text) && {},
  // "The dog wants out" is said of no draft.
  ({ text, kind, chance }, { isInDraft }) =>
    isInDraft &&
    (leavesOut(text) || (TAKES_OUT.test(text) && !(kind === "remark" && chance >= SURE.remark))) && {
      intent: "remove",
      kind: "order",
      chance: 1,
    },
  ({ text }, { isWaiting }) => isWaiting && REVERSED.test(text) && { intent: "replace", kind: "answer", chance: 0 },
  ({ text }, { isWaiting }) => isWaiting && TO_OTHERS.test(text) && { intent: "wait", kind: "remark", chance: 1 },
  // "Save it for me", with the jobs on the screen.
  ({ intent }, { isAtJobs, isInDraft, isWaiting }) =>
    isAtJobs && !isInDraft && !isWaiting && intent === "saveDraft" && { intent: "jobs", kind: "remark", chance: 1 },
  ({ text, kind, intent }, { isAtJobs, isInDraft, language }) =>
    kind !== "goodbye" &&
    (isOfAdvert(text, language, isInDraft) ||
      (!isInDraft &&
        ((isAtJobs && (POINTS.test(text) || intent === "read")) || wishesForWork(text, language, isAtJobs)))) && {
      intent: "jobs",
      kind: "remark",
      chance: 1,
    },
  ({ text }, { isSpelling }) => isSpelling(text) && { ...AN_ANSWER, chance: 1 },
  // "Give me a ring in twenty minutes."
  ({ text }, { namesTime, isWaiting }) =>
    ((CALLS.test(text) && namesTime(text)) || (ONCE_MORE.test(text) && !isWaiting)) && {
      intent: "book",
      kind: "order",
      chance: 1,
    },
  // "In two hours would do too": a time that is still to come is no work.
  ({ kind, text }, { question, namesTime, language }) =>
    kind === "answer" &&
    !asksWhen(question) &&
    wordsIn(text).length <= MOST_OF_A_TIME &&
    namesTime(text) &&
    !OFTEN.test(text) &&
    !namesWork(text, language) && { intent: "book", kind: "order", chance: PERHAPS },
  // "The number of complaints changed" is no telephone number.
  ({ kind, text }, { question, isSpelling }) =>
    changesContact(text, isSpelling(text)) &&
    (kind !== "answer" || OF_ONESELF.test(text) || givesContact(text)) &&
    !CONTACT_DETAIL.test(question) &&
    !asksContact(question) && { intent: "edit", kind: "order", chance: 1 },
  ({ intent, rival, text }, { isInDraft }) => {
    // "Add my passport number."
    if (ADVISES_AGAINST.has(intent) || ADVISES_AGAINST.has(rival)) return false;
    const added = text.replace(ADDS, "").replace(ADDED, "");
    if (isInDraft || added === text || !tellsSomething(added)) return false;
    // "Can you put in that I speak Spanish?"
    return { ...AN_ANSWER, text: added.replace("?", "."), chance: 1 };
  },
];

const ADVISES_AGAINST: ReadonlySet<string> = new Set(["personal", "private", "honest", "payTalk"]);

const mayBeFact = ({ kind, rival }: Clause) => kind === "answer" || rival === "answer" || rival === "correction";

/** What is left when it is not what it sounded like. */
function otherwise(clause: Clause, { language, isAlone, isAtJobs }: Place): Clause {
  const { rival, text } = clause;
  // "Can you open it", with the jobs on the screen.
  if (asksHer(text, language)) {
    const isOfJob = isAtJobs && (clause.intent === "jobs" || rival === "jobs");
    return { ...clause, intent: isOfJob ? "jobs" : "offTopic", kind: "remark", chance: SURE.remark };
  }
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

/** "It's about my CV, they're shutting our kitchen": asked for a figure, nobody answers so. */
const OF_RESUME = /(?<!\p{L})(?:cv|resume|résumé|lebenslauf)(?!\p{L})|เรซูเม่|ประวัติ/iu;
/** Several remarks can be likely, and none of them enough to reply to it. */
const OWN = 0.25;
const CLEARLY = 0.45;
const SURELY_OF_JOBS = 0.6;
/** These explain something, and nobody who only remarks has asked for it. */
const EXPLAINED: ReadonlySet<string> = new Set(["doubt", "privacy", "who", "abilities", "letter", "explain"]);
const [ASKED_FOR, UNASKED] = [0.6, 0.75];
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
    const isAsked = asksHer(text, place.language);
    // Advice that nobody has asked for sounds like a reproach.
    if (isAdvice(intent) && intent !== "manner" && !(isAsked && own >= CLEARLY)) return otherwise(clause, place);
    const needed = isAsked ? ASKED_FOR : UNASKED;
    if (EXPLAINED.has(intent) && !(isAsked && intent === "doubt") && own < needed) return otherwise(clause, place);
    if (intent === "jobs" && !namesJobs(text, place.language)) {
      // "Something easier on the knees, a reception desk."
      const { work, place: town } = jobSearchIn(text, place.language);
      if (isAsked || own < SURELY_OF_JOBS || !(work || town || POINTS.test(text))) return otherwise(clause, place);
    }
    const isOpen = !isAsked && !place.isWaiting && !isPrivate(text, place.language);
    const mayTell = isOpen && (place.question !== "" || namesWork(text, place.language));
    const telling = mayTell ? chanceOfTelling(text, place.language) : 0;
    if (intent === "begin" && OF_RESUME.test(text)) return clause;
    // "Will they have me at fifty-eight" is near to several kinds of doubt.
    const isDoubt = intent === "doubt" && isAsked && own >= OWN / 2;
    if ((own < OWN && !isDoubt) || telling > own * OF_TELLING) return otherwise(clause, place);
  }
  return chance >= SURE[kind] ? clause : otherwise(clause, place);
}
