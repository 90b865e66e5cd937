// What people ask and say of the papers on the screen, the open advert and the draft: "What is band 3?", "Does it say that I drive?"
import type { LanguageCode } from "../text/language";
import { isSmallWord, wordsIn } from "../text/words";
import { lineAbout, partOfAdvert } from "./advert";
import { meaningIn } from "./advert-terms";
import { ADVICE } from "./advice";
import { asksHer } from "./asking";
import type { Deed, Job } from "./desk";
import { DRAFT_DEEDS, design, openDraft, takeOutWord, tellResumes } from "./draft-errands";
import type { DraftField } from "./draft-fields";
import { openAdvert } from "./job-errands";
import { pointsAtOne } from "./job-wish";

type Pattern = Readonly<Record<LanguageCode, RegExp>>;

/** On the screen; missing when it is not open. */
interface Papers {
  advert?: { title: string; text: string; place?: string } | undefined;
  fields: readonly DraftField[];
}

interface Wish {
  asked: Pattern;
  /** False when nothing there answers it. */
  answer(job: Job, papers: () => Promise<Papers>): Promise<boolean> | boolean;
}

const SENDS: Pattern = {
  en: /(?<!\p{L})(?:send|whatsapp) (?:(?:me|us) (?:it|this|that|(?:the|my|a) (?:cv|resume|résumé|pdf|file|letter))|(?:it|this|that|(?:the|my) (?:cv|resume|résumé|pdf|file|letter)) to (?:me|us|my))(?!\p{L})/iu,
  de: /(?<!\p{L})(?:schick\p{L}*|send\p{L}*) (?:sie |du )?(?:(?:es|ihn|das) mir|mir (?:es|ihn|das|den|die|meinen))(?!\p{L})|(?<!\p{L})(?:mir|aufs handy) (?:\p{L}+ )?(?:schicken|senden)(?!\p{L})/iu,
  th: /ส่ง.*(?:ไลน์|มือถือ|อีเมล).*(?:ไหม|ได้)/,
};
/** Nothing is sent from here, whatever else they want with it. */
export const asksToSend = (said: string, language: LanguageCode): boolean => SENDS[language].test(said);

const DISLIKES: Pattern = {
  en: /(?<!\p{L})(?:(?:wouldn['’]?t|would not|don['’]?t|do not|never|nobody|no one) (?:really |actually |ever )?(?:says?|talks?|use)|(?:isn['’]?t|not) (?:really )?me(?!\p{L})|sounds? (?:like|too|daft|stiff|posh|silly))/iu,
  de: /(?<!\p{L})(?:sag\p{L}* (?:ich|ja |so |das )?(?:nie|nicht|kein\p{L}*)|(?:so )?red\p{L}* (?:ich |doch )?(?:nie|nicht|kein\p{L}*)|klingt (?:nach|nicht|zu|so))(?!\p{L})/iu,
  th: /ไม่(?:เคย)?พูด(?:ว่า|แบบ)|ฟังดู(?:ไม่|เว่อร์)/,
};
const SHORT = 4;
const QUOTED = /["“„]([^"“”„]+)["“”]/;

/** "I wouldn't say passionate", "passionate isn't me": only what stands next to it is meant. */
function besideDislike({ said, occasion: { language } }: Job): string[] {
  const [dislike = "", at = 0] = [DISLIKES[language].exec(said)?.[0], said.search(DISLIKES[language])];
  const beside = [wordsIn(said.slice(at + dislike.length))[0], wordsIn(said.slice(0, at)).at(-1)];
  return beside.flatMap((word = "") => (word.length > SHORT && !isSmallWord(word) ? word : []));
}

/** The first that is asked for and has an answer holds. */
const WISHES: readonly Wish[] = [
  // "Can you send me it, so I can read it on the bus?"
  {
    asked: SENDS,
    answer({ say, words }) {
      say(words.takeAlong);
      return true;
    },
  },
  // "Who can see what I write here?"
  {
    asked: {
      en: /(?<!\p{L})who (?:else )?(?:can |will |gets to )?(?:sees?|reads?|hears?)(?!\p{L})/iu,
      de: /(?<!\p{L})wer (?:kann |darf )?(?:das |es |hier |noch |alles )*(?:sieht|liest|hört|sehen|lesen)(?!\p{L})/iu,
      th: /ใคร.*(?:เห็น|อ่าน|ได้ยิน)/,
    },
    answer({ say, words }) {
      say(words.privacy);
      return true;
    },
  },
  // "I did the brakes on my mum's car, does that count?"
  {
    asked: {
      en: /(?<!\p{L})(?:(?:does|do|would|will) (?:that|it|this|they) count|(?:does|do) (?:that|it|this|all that|we|i) (?:really )?(?:need|have) (?:to|all)|(?:is|are) (?:that|it|they) worth)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:muss das (?:\p{L}+ )*(?:rein|hinein|drin)|zählt (?:das|so was|sowas)|gilt das|lohnt (?:sich )?das)(?!\p{L})/iu,
      th: /นับ(?:ด้วย)?(?:ไหม|มั้ย|ได้ไหม)|ใส่ได้ไหม|ต้องใส่(?:ไหม|ด้วย)/,
    },
    answer({ say, occasion: { language } }) {
      say(ADVICE[language].belongs);
      return true;
    },
  },
  // "Do you not think I'm a bit old for this?"
  {
    asked: {
      en: /(?<!\p{L})(?:(?:too|bit|rather) old|at my age)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:zu alt|in meinem alter)(?!\p{L})/iu,
      th: /แก่(?:ไป|เกิน)/,
    },
    answer({ say, words }) {
      say(words.doubt);
      return true;
    },
  },
  // "Then I'd like to apply there."
  {
    asked: {
      en: /(?<!\p{L})(?:i['’]?d like to|i want to|i['’]ll|i will|let me|let['’]?s) apply(?!\p{L})/iu,
      de: /(?<!\p{L})(?:will|möchte|würde) (?:ich )?mich (?:\p{L}+ )*bewerben(?!\p{L})/iu,
      th: /(?:อยาก|จะ|ขอ)สมัคร(?:เลย|ที่นี่|งานนี้|อันนี้)/,
    },
    answer({ say, words }) {
      say(words.letter);
      return true;
    },
  },
  // "It's uploaded. Do you see it?"
  {
    asked: {
      en: /(?<!\p{L})(?:do|can) you (?:see|have|find) (?:it|that|my (?:cv|resume|résumé))(?!\p{L})/iu,
      de: /(?<!\p{L})(?:siehst du|sehen sie|hast du|haben sie) (?:ihn|es|das|meinen lebenslauf)(?!\p{L})/iu,
      th: /เห็น(?:เรซูเม่|ประวัติ|ไฟล์)?(?:ไหม|มั้ย|หรือยัง)/,
    },
    async answer(job) {
      await tellResumes(job);
      return true;
    },
  },
  // "The heading is too big, and I don't like the green."
  {
    asked: {
      en: /(?<!\p{L})(?:heading|headline|letters|writing|font|colou?r|green|blue|red|grey|lines?)(?!\p{L}).*(?<!\p{L})(?:too|like|hate|ugly|bigger|smaller)(?!\p{L})|(?<!\p{L})(?:like|hate) the (?:font|colou?r|green|blue|red|grey)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:überschrift|schrift|farbe|grün|blau|rot|grau)(?!\p{L}).*(?<!\p{L})(?:zu|mag|gefällt|größer|kleiner|hässlich)(?!\p{L})|(?<!\p{L})mag (?:die farbe|das (?:grün|blau|rot|grau))(?!\p{L})/iu,
      th: /(?:ตัวหนังสือ|หัวข้อ|สี).*(?:ใหญ่|เล็ก|ไม่(?:ชอบ|สวย))/,
    },
    async answer(job, papers) {
      const { fields } = await papers();
      if (fields.length) await design({ ...job, about: "" });
      return fields.length > 0;
    },
  },
  // "What does that mean, if nobody books I get nothing?"
  {
    asked: {
      en: /(?<!\p{L})(?:what(?:['’]?s| is| are| does| do)|mean(?:s|ing)?)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:was (?:heißt|heisst|bedeutet|ist|sind|meinen)|heißt das|soll das heißen)(?!\p{L})/iu,
      th: /คืออะไร|แปลว่า|หมายถึง|หมายความ|นี่คือ/,
    },
    answer({ say, said, line, occasion: { language } }) {
      const meaning = meaningIn(said, language) ?? (POINTS_BACK.test(said) && meaningIn(line.told ?? "", language));
      if (meaning) say(meaning);
      return Boolean(meaning);
    },
  },
  // "Can you keep hold of that one for me?"
  {
    asked: {
      en: /(?<!\p{L})(?:keep|save|hold)(?: hold)?(?: of| on to)? (?:that|this|the) (?:\p{L}+ )?(?:one|job)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:merk\p{L}*|heb\p{L}*|speicher\p{L}*) .*(?:stelle|job|erste\p{L}*|zweite\p{L}*|die da)(?!\p{L})/iu,
      th: /(?:เก็บ|บันทึก).*(?:งาน|อัน)(?:นี้|นั้น|แรก)/,
    },
    async answer({ say, words }, papers) {
      const { advert } = await papers();
      if (advert) say(words.saveJob);
      return advert !== undefined;
    },
  },
  // "Is that far?"
  {
    asked: {
      en: /(?<!\p{L})(?:how far|(?:is|are) (?:it|that|this|they|the \p{L}+ one) (?:very |too |quite )?(?:far|close|near)|where(?:['’]?s| is| are) (?:it|that|this|they|the (?:job|place|office|shop|first|second|last)))(?!\p{L})/iu,
      de: /(?<!\p{L})(?:wie weit|ist (?:das|es) (?:sehr |arg |zu )?weit|wo (?:ist|liegt|wäre|sitzen) (?:das|die|es|der))(?!\p{L})/iu,
      th: /ไกล(?:ไหม|มั้ย|แค่ไหน|จาก)|อยู่(?:ที่|แถว)ไหน/,
    },
    async answer({ say, words }, papers) {
      const { advert } = await papers();
      if (advert?.place) say(words.jobIsIn(advert.place));
      return Boolean(advert?.place);
    },
  },
  // "It says three years. I don't have that, should I even bother?"
  {
    asked: {
      en: /(?<!\p{L})(?:(?:it|they|the ad\p{L}*|the job) (?:says?|asks? for|wants?|requires?|needs?)|(?:would|will|do) they (?:take|have|want|mind)|without (?:a|the|any))(?!\p{L})/iu,
      de: /(?<!\p{L})(?:steht|verlang\p{L}*|(?:nehmen|wollen) die|auch ohne|trotzdem bewerben)(?!\p{L})/iu,
      th: /เขา(?:จะ)?(?:รับ|เอา)|ในประกาศ/,
    },
    async answer({ say, words, said }, papers) {
      const { advert } = await papers();
      const line = advert && lineAbout(said, advert.text.split("\n"));
      if (line) say(words.advertSays(line), words.doubt);
      return Boolean(line);
    },
  },
  // "Why is that in there?"
  {
    asked: {
      en: /(?<!\p{L})(?:why (?:is|are|does|do|did|have) .*(?:in (?:it|there|my)|on (?:it|there)|says?|written|put)|where (?:did|does|do) (?:you|it|that|this) (?:get|come|have))(?!\p{L})/iu,
      de: /(?<!\p{L})(?:(?:warum|wieso) (?:steht|.* (?:drin|drauf|geschrieben))|woher (?:hast|haben|kommt))(?!\p{L})/iu,
      th: /ทำไม(?:มี|ใส่|เขียน)|เอามาจากไหน/,
    },
    async answer({ say, words }, papers) {
      const { fields } = await papers();
      if (fields.length) say(words.fromYou);
      return fields.length > 0;
    },
  },
  // "Does it say that I drive?"
  {
    asked: {
      en: /(?<!\p{L})(?:(?:does|did) (?:it|that|my (?:cv|resume|résumé)|the (?:cv|letter|draft)) (?:say|mention|have)|(?:is|are) .+ (?:in|on) (?:it|there|my (?:cv|resume|résumé))|(?:have|did) you (?:put|written?|mention\p{L}*))(?!\p{L})/iu,
      de: /(?<!\p{L})(?:steht (?:da|das|drin|dort|der|die|mein\p{L}*|im lebenslauf|irgendwo)|(?:ist|sind) .+ (?:drin|dabei)|hast du .+ (?:drin|geschrieben)|haben sie .+ (?:drin|geschrieben))(?!\p{L})/iu,
      th: /(?:มี|เขียน|ใส่).*(?:ในเรซูเม่|ในนั้น|ไว้|ลงไป).*(?:ไหม|มั้ย|หรือยัง|หรือเปล่า)/,
    },
    async answer({ say, words, said, line }, papers) {
      const { fields } = await papers();
      if (!fields.length) return false;
      const found = lineAbout(
        said,
        fields.filter(({ label }) => !/title/i.test(label)).map(({ value }) => value),
      );
      const path = fields.find(({ value }) => value === found)?.path;
      if (path) line.path = path;
      say(found ? words.itSays(found) : words.notInDraft);
      return true;
    },
  },
  // "I wouldn't say passionate."
  {
    asked: DISLIKES,
    async answer(job, papers) {
      const { fields } = await papers();
      const quoted = QUOTED.exec(job.said)?.[1];
      for (const word of quoted ? [quoted] : besideDislike(job)) if (await takeOutWord(job, word, fields)) return true;
      if (!quoted || !fields.length) return false;
      job.say(job.words.notInDraft);
      return true;
    },
  },
  // "That's a lot of words for me."
  {
    asked: {
      en: /(?<!\p{L})(?:(?:a lot of|too many|too much|so many) (?:words|text|writing)|(?:too|very|awfully) long)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:(?:viel|so viel|zu viel) text|(?:viele|zu viele) wörter|(?:zu|ganz schön|arg) lang)(?!\p{L})/iu,
      th: /(?:ตัวหนังสือ|คำ|ข้อความ)(?:เยอะ|มาก)|ยาว(?:ไป|เกิน)/,
    },
    async answer({ say, words, offer }, papers) {
      const { fields } = await papers();
      if (!fields.length) return false;
      say(words.shall.shorter);
      offer({ errand: { order: "shorter", said: "" }, options: [{ id: "", name: "" }] });
      return true;
    },
  },
  // "Take out my date of birth."
  {
    asked: {
      en: /(?<!\p{L})(?:take|leave) .*out|(?<!\p{L})(?:remove|delete)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:raus|weglassen|streich\p{L}*|lösch\p{L}*)(?!\p{L})/iu,
      th: /เอา.*ออก|ตัด.*(?:ออก|ทิ้ง)|ลบ/,
    },
    async answer(job, papers) {
      const { fields } = await papers();
      if (fields.length) await DRAFT_DEEDS.remove({ ...job, order: "remove" });
      return fields.length > 0;
    },
  },
  // "And the shop with the tiles, say that again."
  {
    asked: {
      en: /(?<!\p{L})(?:again|once more|what was (?:that|it)|what about|what (?:are|is) the (?:hours|shifts|pay|wages?|salary|days|holidays?)|(?:what|how much) (?:does|do|would) .*pay)(?!\p{L})/iu,
      de: /(?<!\p{L})(?:noch (?:ein)?mal|nochmals|was war (?:das|mit)|und wie (?:viel|ist)|wie (?:sind|ist) (?:die|der|das) (?:arbeitszeit\p{L}*|lohn|gehalt|bezahlung)|(?:was|wie ?viel) (?:zahl\p{L}*|verdien\p{L}*) .*)(?!\p{L})/iu,
      th: /อีก(?:ที|ครั้ง|รอบ)|(?:เงินเดือน|เวลาทำงาน|วันหยุด).*(?:เท่าไ|ยังไง|กี่)/,
    },
    async answer({ say, said, line, words, occasion: { language } }, papers) {
      const { advert } = await papers();
      const part = advert && (partOfAdvert(advert.text, said) ?? lineAbout(said, advert.text.split("\n")));
      if (part) say(`${advert.title}: ${part}`);
      if (part) line.told = part;
      // "What does the second one pay?", with all of them on the screen.
      const isOfCard = !advert && pointsAtOne(said) && asksHer(said, language);
      if (isOfCard) say(words.onAdvert);
      return isOfCard || Boolean(part);
    },
  },
];

const POINTS_BACK = /(?<!\p{L})(?:that|this|it|das|es)(?!\p{L})|นี่|นั้น|นี้/iu;

/** Whether it can be answered from there; all else she need not look up. */
export const speaksOfPapers = (said: string, language: LanguageCode): boolean =>
  WISHES.some(({ asked }) => asked[language].test(said));

/** Answers from what stands there, and else as she would have without it. */
export const answerFromPapers: Deed = async (job) => {
  const { said, otherwise, say, occasion } = job;
  const meant = WISHES.filter(({ asked }) => asked[occasion.language].test(said));
  let seen: Papers | undefined;
  const papers = async () => {
    seen ??= { advert: await openAdvert(job), fields: (await openDraft(job))?.fields ?? [] };
    return seen;
  };
  for (const { answer } of meant) if (await answer(job, papers)) return;
  if (otherwise) say(otherwise);
};
