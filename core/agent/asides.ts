// What people say beside the matter: to her, about the call, or while they think. None of it is an answer.

import type { AgendaItem } from "../contract/voice";
import type { LanguageCode } from "../text/language";
import { lowered, type Patterns } from "./understanding";
import type { Words } from "./words";

interface CallSoFar {
  /** What she has asked last. */
  question?: Pick<AgendaItem, "why"> | undefined;
  minutesLeft: number;
  openQuestions: number;
  /** The last answer; false also while it waits for a yes. */
  isSaved: boolean;
}

interface Aside {
  heard: Patterns;
  answer(words: Words, call: CallSoFar): string;
  /** She listens on, comes back to what she asked, or forgets what she understood and listens. */
  next: "listen" | "ask again" | "start again";
}

const ASIDES: readonly Aside[] = [
  {
    // She has stopped already.
    heard: {
      en: /^(?:stop|stop talking|be quiet|quiet|shut up|listen|let me (?:finish|speak|talk))$/,
      de: /^(?:stopp?|halt|ruhe|seien sie still|hören sie zu|lassen sie mich ausreden)$/,
      th: /^(?:หยุด|เงียบ|ฟังก่อน)/,
    },
    answer: () => "",
    next: "listen",
  },
  {
    heard: {
      en: /^i(?:'m| am) (?:so |very |really |a bit )*(?:nervous|scared|afraid|embarrassed|ashamed|stressed|exhausted|desperate|unemployed)(?: .{0,40})?$|^i (?:just |have )*lost my job(?: .{0,20})?$/,
      de: /^ich bin (?:so |sehr |etwas )*(?:nervös|aufgeregt|verzweifelt|erschöpft|arbeitslos)(?: .{0,40})?$|^(?:es|das) ist mir peinlich$/,
      th: /^(?:ตื่นเต้น|กังวล|เครียด|ตกงาน)/,
    },
    answer: ({ sympathy }) => sympathy,
    next: "listen",
  },
  {
    heard: {
      en: /^change (?:the|my) (?:first|other|earlier) (?:one|answer)|^(?:i'd rather|i prefer to|i would rather|type|write) ?(?:type|write|typing)?(?: (?:it|that|my answers?))?(?: instead)?$/,
      de: /^(?:lieber |das |es )*(?:tippen|schreiben)$|^die (?:erste|andere|frühere) antwort (?:noch )?ändern$/,
      th: /^(?:ขอ)?พิมพ์(?:แทน|เอง|ได้ไหม)/,
    },
    answer: ({ typing }) => typing,
    next: "listen",
  },
  {
    heard: {
      en: /^(?:(?:wait|hold on|hang on|(?:wait |just )?(?:a|one) (?:moment|second|minute|sec)|(?:(?:hm+ )?let me|i have to|i need to) think|give me a (?:moment|second|minute|sec)|i need (?:a (?:break|moment|minute|second)|time))(?: .{0,40})?|hm+|let me see|where was i)$/,
      de: /^(?:moment|warten? sie|warte|(?:einen |kleinen )+moment|augenblick|sekunde|lassen sie mich (?:kurz |mal )?(?:nachdenken|überlegen)|(?:da )?muss ich (?:kurz |mal |erst )*(?:nachdenken|überlegen)|ich brauche (?:eine pause|kurz|einen moment)|hm+)(?: .{0,30})?$/,
      th: /^(?:เดี๋ยว(?:ก่อน)?$|รอสักครู่|รอแป๊บ|รอก่อน|แป๊บ|คิดก่อน|ขอคิด|ขอเวลา|เวลาคิด|สักครู่|อืม$)/,
    },
    answer: ({ takeYourTime }) => takeYourTime,
    next: "listen",
  },
  {
    heard: {
      en: /^(?:(?:yes|yeah) )?(?:(?:can|do) you hear me|hear me|are you (?:still )?there|hello|hi|hey|good (?:morning|afternoon|evening)|hello hello)(?: odalie)?(?: can you hear me| are you there)?$/,
      de: /^(?:hören sie mich|hörst du mich|sind sie (?:noch )?da|bist du (?:noch )?da|hallo|guten (?:tag|morgen|abend)|mich hören)$/,
      th: /^(?:สวัสดี|อรุณสวัสดิ์|ฮัลโหล|ได้ยิน(?:ฉัน|ผม|ไหม)|ยังอยู่ไหม)/,
    },
    answer: ({ hearsYou }) => hearsYou,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:how are you(?: doing)?(?: today)?|how's it going|nice to meet you|how do you do)$/,
      de: /^(?:wie geht(?:'s| es)(?: ihnen| dir)?|freut mich)$/,
      th: /^(?:เป็นอย่างไรบ้าง|เป็นไงบ้าง|สบายดีไหม|ยินดีที่ได้รู้จัก)/,
    },
    answer: ({ asksBack }) => asksBack,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:what do you mean(?: (?:by|with) (?:that|this|it))?|(?:i )?(?:really )?(?:don't|do not)(?: really| quite)? (?:understand|get)(?: (?:it|that|you|the question|what you (?:mean|want)))?|(?:give me |for )?an example|explain(?: (?:that|it|the question))?(?: to me)?|like what|why(?: do you (?:ask|need|want)(?: to know)?(?: (?:that|this))?)?|what (?:do you want|should i say|am i supposed to say|kind of thing)(?: .{0,20})?|(?:tell me|say) (?:more about|(?:that|it) again) .{0,30}|why is (?:that|this|it) important|what happens (?:now|next)|(?:i'm not sure|i don't know) what to say|(?:(?:it's|that's) )?(?:complicated|difficult|(?:hard|difficult) to (?:say|explain|describe|put into words))|help(?: me)?(?: understand .{0,20})?)$/,
      de: /^(?:wie meinen sie das|wie meinst du das|was meinen sie(?: damit)?|(?:das |die frage )?(?:verstehe|versteh) ich nicht(?: ganz)?|(?:ich )?verstehe (?:das |die frage )?nicht|(?:geben sie mir |haben sie )?ein beispiel(?: geben)?|zum beispiel|warum(?: .{0,5}wollen sie das wissen)?|wieso|was soll ich (?:da )?sagen|was meinen sie mit .{1,40}|(?:naja )?(?:das ist )?schwer zu (?:sagen|beschreiben|erklären)|hilfe)$/,
      th: /^(?:หมายความว่า(?:อะไร|ยังไง|อย่างไร)|ไม่เข้าใจ|ยกตัวอย่าง|ตัวอย่าง(?:เช่น)?$|ทำไม(?:ถึง)?(?:ถาม|อยากรู้)|อธิบาย)/,
    },
    answer: ({ explain, abilities }, { question }) => (question ? (question.why ?? explain) : abilities),
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:how (?:long|much time)|what time) (?:have (?:i|we) got|do (?:i|we) (?:still )?have|is (?:there )?left|(?:will|does|is) (?:this|it) (?:take|go on|going to take))(?: .{0,15})?$|^how much (?:longer|more)(?: .{0,25})?$|^are we (?:nearly |almost )?(?:done|finished|there)(?: yet)?$/,
      de: /^wie (?:lange|viel zeit)(?: noch)? (?:dauert|geht|habe|haben|bleibt)(?: .{0,20})?$|^(?:sind wir|ist das) (?:bald |gleich )(?:fertig|vorbei)$/,
      th: /^(?:เหลือเวลา|มีเวลา|ใช้เวลา|อีกนาน|ใกล้เสร็จ|เสร็จหรือยัง)/,
    },
    answer: ({ open, timeLeft }, { openQuestions, minutesLeft }) =>
      [...(openQuestions ? [open(openQuestions)] : []), timeLeft(minutesLeft)].join(" "),
    next: "ask again",
  },
  {
    heard: {
      en: /^how many(?: more)?(?: questions?)?(?: (?:are|do you have|have you got|to go|is))?(?: (?:there|left|open|still))*$|^what's left$/,
      de: /^wie viele(?: fragen)?(?: (?:sind|haben|kommen))?(?: (?:es|sie|wir|noch|offen))*$/,
      th: /^(?:เหลือ(?:อีก)?กี่(?:ข้อ|คำถาม)|อีกกี่(?:ข้อ|คำถาม))/,
    },
    answer: ({ open, nothingOpen }, { openQuestions }) => (openQuestions ? open(openQuestions) : nothingOpen),
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:are you|am i (?:talking|speaking) (?:to|with)|is this) (?:a |an |really |actually )*(?:real|human|person|robot|bot|ai|computer|machine|recording)(?: person| human)?$|^who are you$/,
      de: /^(?:sind sie|bist du|spreche ich mit|ist das) (?:ein |eine |einem |einer |wirklich )*(?:echte\S* )?(?:mensch\S*|person|roboter|computer|maschine|ki)$|^wer sind sie$/,
      th: /^(?:เป็น|คุณเป็น)?(?:คนจริง|คน|หุ่นยนต์|ai|บอท).{0,8}(?:ไหม|หรือเปล่า|หรือ)|^คุณคือใคร/,
    },
    answer: ({ program }) => program,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:is (?:this|that|it|the call) (?:being )?(?:recorded|private|confidential|anonymous|safe)|are you recording(?: (?:this|me))?|who (?:can |else )*(?:hears?|sees?|reads?|listens?|is listening)(?: .{0,25})?|what (?:happens (?:with|to)|do you do with) (?:my|the|this|that|it)(?: .{0,20})?|where does (?:this|it|my answer) go)$/,
      de: /^(?:wird das(?: hier)? (?:aufgenommen|aufgezeichnet|gespeichert)|nehmen sie das auf|ist das (?:vertraulich|privat|anonym)|wer (?:hört|sieht|liest)(?: .{0,25})?|was (?:passiert|machen sie) mit (?:meinen|den) .{0,20})$/,
      th: /^(?:อัดเสียง|บันทึกเสียง|ใคร(?:ได้ยิน|เห็น|ฟัง)|เป็นความลับ)/,
    },
    answer: ({ privacy }) => privacy,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:(?:is|was) (?:that|it|this|my answer) saved|(?:did|have) you (?:save|saved|get|got) (?:that|it|this))(?: now| already)?$/,
      de: /^(?:haben sie das|ist das) (?:schon |jetzt )?gespeichert$/,
      th: /^บันทึก(?:แล้ว)?(?:หรือยัง|หรือเปล่า|ไหม)/,
    },
    answer: ({ isSaved: yes, notYet }, { isSaved }) => (isSaved ? yes : notYet),
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:(?:oh |for |what the )*(?:fuck\S*|shit|damn(?: it)?|hell|bloody hell|god|christ)(?:'s sake)?|(?:oh )?for (?:fuck|god|heaven)'s sake|this is (?:\S+ ){0,2}(?:stupid|annoying|ridiculous|useless|frustrating|nonsense|a waste of time)|you(?:'re| are) (?:\S+ )?(?:stupid|useless|annoying|not listening)(?: to me)?|i(?:'ve| have)? (?:already |just )+(?:told|said|answered|gave|given)(?: you)?(?: (?:that|this|it))?|(?:that|it|this)(?:'s| is) (?:all |already )*(?:in|on) my (?:resume|cv)|(?:that's|this is) not what i said|start (?:over|again)|from the beginning)$/,
      de: /^(?:(?:so ein |so eine |ach )?(?:mist|scheiße|scheiß|verdammt|quatsch|blödsinn)|das ist (?:\S+ )?(?:blöd|doof|lächerlich|nervig|zeitverschwendung)|sie hören (?:mir )?(?:\S+ )?nicht zu|das hab\S* ich (?:\S+ ){0,3}gesagt|das steht (?:\S+ ){0,3}im lebenslauf|noch ?mal von vorn\S*|von vorn\S*)$/,
      th: /^(?:บ้าเอ๊ย|โง่|น่ารำคาญ|ไร้สาระ|บอกไปแล้ว|พูดไปแล้ว|เริ่มใหม่)/,
    },
    answer: ({ sorry }) => sorry,
    next: "start again",
  },
  {
    heard: {
      en: /^(?:(?:speak|talk|go|say (?:it|that)) )?(?:a (?:bit|little) )?(?:more )?(?:slower|slowly|louder|up)$|^(?:not so|too) fast$/,
      de: /^(?:(?:bitte |etwas |ein bisschen )*(?:langsamer|lauter)(?: sprechen)?|(?:sprechen|reden) sie (?:bitte |etwas )*(?:langsamer|lauter)|nicht so schnell)$/,
      th: /^(?:พูด)?(?:ช้า|ดัง)(?:ๆ|ลง|ขึ้น|กว่านี้)/,
    },
    answer: ({ sameVoice }) => sameVoice,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:what (?:else )?can (?:you|i) (?:do|say|ask)(?: .{0,15})?|what are you for)$/,
      de: /^was (?:können sie|kannst du|kann ich)(?: alles| sonst| noch)*(?: (?:tun|machen|sagen|fragen))?$/,
      th: /^(?:ทำอะไรได้|ช่วยอะไรได้)/,
    },
    answer: ({ abilities }) => abilities,
    next: "listen",
  },
  {
    heard: {
      en: /^(?:(?:yes|yeah) )*(?:just )?(?:come on(?: then)?|(?:do|must) (?:i|we) (?:have to|need to)? ?(?:do|answer|go through) (?:all|every|these).*|hurry(?: up)?|get on with (?:it|this)|(?:speed|hurry) (?:this|it|things) up|go faster|make (?:it|this) quick|be quick)$|^i (?:don't|do not|haven't) (?:have|got) (?:all (?:day|night)|(?:much |any |the )?time)(?: .{0,20})?$/,
      de: /^(?:(?:ja|na) )*(?:los(?: geht's)?|(?:müssen wir|muss ich) .*alle?s? .*|fang\S* (?:sie )?(?:\S+ ){0,2}an|beeil\S*(?: sie sich)?|(?:geht|machen sie) das (?:auch |nicht |bitte )*schneller|schneller(?: bitte)?)$|^ich hab\S* (?:nicht ewig|nicht viel|nicht so viel|keine|wenig) zeit(?: .{0,20})?$/,
      th: /^(?:เอาเลย|ต้องตอบ.*หมด|เร็วๆ|รีบ(?:ๆ)?$|ไม่(?:ค่อย)?มีเวลา)/,
    },
    answer: ({ fewWords }) => fewWords,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:which|what|any|find|show|get|are there) (?:\S+ ){0,3}jobs?\b/,
      de: /^(?:welche|was für|such\S*|zeig\S*|gibt es|find\S*) (?:\S+ ){0,3}(?:stellen?|jobs?)(?= |$)/,
      th: /^(?:หางาน|งานไหน|มีงาน)/,
    },
    answer: ({ jobs }) => jobs,
    next: "ask again",
  },
  {
    heard: {
      en: /^(?:help|write|make|get|does|is|i need|(?:what|how) about)\b.*\b(?:cover|application|motivation) letter\b/,
      de: /^(?:mir|hilf\S*|schreib\S*|mach\S*|ich brauche|was ist mit|gibt es) (?:.* )?(?:anschreiben|bewerbungsschreiben|motivationsschreiben)(?= |$)/,
      th: /^(?:เขียน|ทำ|อยากได้).*จดหมายสมัครงาน/,
    },
    answer: ({ letter }) => letter,
    next: "ask again",
  },
];

export const asideIn = (said: string, language: LanguageCode): Aside | undefined =>
  ASIDES.find(({ heard }) => heard[language].test(said));

/** Somebody turns to her: "How much …", "Can you …", "Write me …". An answer tells and does not ask. */
const ADDRESSED: Patterns = {
  en: /^(?:(?:and|so|but|well|okay|ok|um|uh|odalie|hey|hello) )*(?:(?:what|why|who|where|when|how|which)(?: (?!(?:i|we|you|they|he|she) )\S+){0,4}? (?:do|does|did|is|are|am|can|could|will|would|should|have|has) (?:i|you|we|they|it|that|this|the|my|your|there)\b|(?:can|could|will|would|do|does|did|are|is|am|should|may|shall) (?:i|you|we|it|this|that|there|my|your|a)\b|(?:write|find|give|tell|send|show|get|help|translate|call) (?:me|my)\b|apply for me|add that i\b|put (?:that|it|this) in|(?:which|what) jobs?\b)|(?:^| )(?:can|could) (?:you|i|we) |(?:^| )is (?:that|it) (?:right|true|so|okay)$/,
  de: /^(?:(?:und|also|aber|ja|ähm?|odalie|hallo) )*(?:(?:was|warum|wieso|wer|wo|wann|wie|welche\S*)(?: \S+)? (?:ist|sind|soll|sollen|kann|können|muss|meinen|machen|haben|wird|werden|heißt|darf) (?:ich|sie|wir|du|es|das|mein\S*|ihr\S*)(?= |$)|(?:können|könnten|kannst|darf|soll|sind|ist|gibt|werden|haben|stimmt|geht|muss|reicht|wird) (?:sie|du|es|das|ich|man|mein\S*)(?= |$)|(?:brauche|brauchen|muss|müssen|soll|sollen|kann|können|dürfen) (?:ich|wir)(?= )|(?:schreib|such|find|gib|geb|sag|schick|zeig|übersetz|hilf|helf)\S*(?: sie)? (?:mir|mich|mein\S*)(?= |$))|(?:^| )(?:können|könnten) sie |(?:^| )stimmt (?:das|es)$/,
  th: /(?:ไหม|มั้ย|หรือเปล่า|หรือยัง|ยังไง|อย่างไร|อะไร|ทำไม|เมื่อไหร่|เมื่อไร|เท่าไหร่|เท่าไร|ที่ไหน|ใคร)(?:ค่ะ|คะ|ครับ|\s)*$|^(?:ช่วย)?(?:หางาน|สมัครงาน|เขียนจดหมาย)/,
};

export const asksHer = (text: string, language: LanguageCode): boolean =>
  ADDRESSED[language].test(lowered(text)) || text.trim().endsWith("?");

/** The person looked for the next word when they paused. */
const UNFINISHED: Patterns = {
  en: /(?:^| )(?:and|but|or|because|about|roughly|the|a|an|of|with|by|my|our)$/,
  de: /(?:^| )(?:und|aber|oder|weil|dass|etwa|ungefähr|der|ein|eine|einen|von|mit|für|zum|zur|im|mein|unser)$/,
  th: /(?:และ|แต่|เพราะ|ประมาณ)$/,
};

export const isUnfinished = (text: string, language: LanguageCode): boolean => UNFINISHED[language].test(lowered(text));

/** "Was it a job? Yes or no is enough." */
const YES_OR_NO: Patterns = {
  en: /yes or no|(?:^|[.!?:] )(?:do|did|have|are|were) you /i,
  de: /ja oder nein|(?:^|[.!?:] )(?:haben|sind|waren|kennen) sie /i,
  th: /หรือไม่|ไหม/,
};

export const takesYesOrNo = (question: string, language: LanguageCode): boolean => YES_OR_NO[language].test(question);
