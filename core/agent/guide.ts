// The short talk on a landing page: what the page does, which builder suits, what it costs.
import type { LanguageCode } from "../text/language";
import { isRemark, meaningOf } from "./intents";
import { replyTo } from "./replies";
import { minutesLeftOf, type Occasion, type Talker } from "./talk";
import { WORDS } from "./words";

/**
 * PAGES is keyed by this type, so a new page does not compile until it has its text in each
 * language.
 */
export type GuidedPage = "oneclick" | "generator";

interface Topic {
  /**
   * Tested against lower-cased words and without anchors, so a stem is enough: "differen" takes
   * "different" and "difference", "kost" takes "kostet" and "kostenlos".
   */
  asked: RegExp;
  answer: Readonly<Record<LanguageCode, string>>;
}

const PAGES: Readonly<Record<GuidedPage, Readonly<Record<LanguageCode, string>>>> = {
  oneclick: {
    en: "This page turns the resume you have into a new one. Bring your file and name the job you want. The new resume says only what yours says, and you get a list of what is still missing.",
    de: "Diese Seite macht aus Ihrem Lebenslauf einen neuen. Bringen Sie Ihre Datei mit und nennen Sie die Stelle. Der neue sagt nur, was Ihrer sagt, und Sie bekommen eine Liste dessen, was noch fehlt.",
    th: "หน้านี้ทำเรซูเม่ใหม่จากเรซูเม่ที่คุณมี เลือกไฟล์แล้วบอกงานที่ต้องการ เรซูเม่ใหม่มีเฉพาะสิ่งที่ของเดิมบอกไว้ พร้อมรายการสิ่งที่ยังขาด",
  },
  generator: {
    en: "On this page you write your resume yourself. You type on the left, and the printed page follows on the right. Start from a file or from nothing.",
    de: "Auf dieser Seite schreiben Sie Ihren Lebenslauf selbst. Links tippen Sie, rechts sehen Sie die gedruckte Seite. Beginnen Sie mit einer Datei oder ganz von vorn.",
    th: "ในหน้านี้คุณเขียนเรซูเม่เอง พิมพ์ทางซ้าย แล้วเห็นหน้าจริงทางขวา เริ่มจากไฟล์หรือเริ่มใหม่ก็ได้",
  },
};

/**
 * The order counts, because the first topic that matches answers alone. "Which one is free?" fits
 * the first two and gets the advice on choosing. Thai "แบบไหน" contains the "แบบ" of the design
 * topic, so the choice of builder has to stand before it. Without a g flag, the shared patterns
 * carry no position from one test to the next.
 */
const TOPICS: readonly Topic[] = [
  {
    asked: /which|differen|suits?|better|should i|choose|welche|unterschied|besser|soll ich|แบบไหน|ต่างกัน|เลือก/,
    answer: {
      en: "If you have a resume and little time, take the one click builder. If you want to work on every line yourself, take the generator.",
      de: "Haben Sie einen Lebenslauf und wenig Zeit, dann nehmen Sie den mit einem Klick. Wollen Sie an jeder Zeile selbst arbeiten, nehmen Sie den Generator.",
      th: "ถ้ามีเรซูเม่อยู่แล้วและมีเวลาน้อย ใช้แบบคลิกเดียว ถ้าอยากแก้ทุกบรรทัดเอง ใช้เครื่องมือสร้างเรซูเม่",
    },
  },
  {
    asked: /cost|price|pay|free|money|account|konto|บัญชี|kost|preis|zahlen|gratis|ราคา|ฟรี|จ่าย/,
    answer: {
      en: "It is free. A free account keeps your resume for the next change.",
      de: "Es ist kostenlos. Ein kostenloses Konto bewahrt Ihren Lebenslauf für die nächste Änderung auf.",
      th: "ใช้ฟรี และบัญชีฟรีจะเก็บเรซูเม่ไว้ให้คุณแก้ครั้งต่อไป",
    },
  },
  {
    asked: /invent|true|lie|made up|honest|erfind|wahr|lüg|ehrlich|แต่ง|จริง/,
    answer: {
      en: "Nothing is invented. No figure, employer or skill is added that you did not give.",
      de: "Nichts wird erfunden. Keine Zahl, kein Arbeitgeber und keine Kenntnis kommt dazu, die nicht von Ihnen ist.",
      th: "ไม่มีการแต่งขึ้น จะไม่เพิ่มตัวเลข นายจ้าง หรือทักษะที่คุณไม่ได้บอก",
    },
  },
  {
    asked: /design|look|photo|template|aussehen|foto|vorlage|แบบ|รูป/,
    answer: {
      en: "There are designs for people and a plain one for hiring software. You can change the design at any time, and the text stays.",
      de: "Es gibt Designs für Menschen und ein schlichtes für Bewerbungssysteme. Sie können das Design jederzeit wechseln, der Text bleibt.",
      th: "มีแบบสำหรับคนอ่านและแบบเรียบสำหรับระบบรับสมัคร เปลี่ยนแบบได้ทุกเมื่อ ข้อความยังเหมือนเดิม",
    },
  },
];

const MORE: Readonly<Record<LanguageCode, string>> = {
  en: "Ask me what this page does, which builder suits you, or what it costs.",
  de: "Fragen Sie mich, was diese Seite tut, welcher Weg zu Ihnen passt oder was es kostet.",
  th: "ถามฉันได้ว่าหน้านี้ทำอะไร แบบไหนเหมาะกับคุณ หรือราคาเท่าไร",
};

/**
 * Read only after the topics and the goodbye: "what does it cost" fits here too, but the price has
 * answered by then. The blank after "was" and "wie" keeps longer words such as "Wasser" from
 * counting.
 */
const ABOUT_PAGE = /what|how|this page|does|explain|was |wie |diese seite|erklär|อะไร|อย่างไร|หน้านี้/;

interface Guide extends Talker {
  /** For somebody whom she cannot hear: all she knows, in one go. */
  tellAll(): string[];
}

/**
 * Binds one language and one page to the talk. What is heard is tried as a topic, then as a
 * goodbye, then as a question about the page, and last as a remark.
 */
export function guide(occasion: Occasion, page: GuidedPage): Guide {
  const { language, agentName } = occasion;
  const words = WORDS[language];
  const more = MORE[language];
  // The spread comes first so that the three entries below it win over the shared words. Put last,
  // it could overwrite them.
  const own = {
    ...words,
    privacy: words.guidePrivacy,
    explain: PAGES[page][language],
    abilities: more,
  };
  // Made once for the guide and called again for each remark, so a reply gets the minutes of that
  // moment.
  const minutesLeft = minutesLeftOf(occasion);
  return {
    greet: (talk) => talk.say(words.hello(agentName), MORE[language]),
    async hear(text, talk) {
      // The patterns have no i flag, so they need lower case. The meaning below is read from the
      // text as it came.
      const said = text.toLowerCase();
      const topic = TOPICS.find(({ asked }) => asked.test(said));
      if (topic) return talk.say(topic.answer[language]);
      // Reached only without a topic: "Bye, but is it free?" gets the price and no goodbye.
      const { intent } = meaningOf(text, language);
      if (intent === "goodbye") return talk.say(words.goodbye);
      // A remark that also asks about the page gets the page's text. What is neither a remark nor
      // such a question gets the hint on what to ask.
      if (!isRemark(intent) || ABOUT_PAGE.test(said))
        return talk.say(ABOUT_PAGE.test(said) ? PAGES[page][language] : more);
      // This talk puts no questions and saves no answers, so apart from the minutes these values
      // are fixed.
      const call = { question: {}, minutesLeft: minutesLeft(), openQuestions: 0, isSaved: false };
      talk.say(replyTo(intent, language, own, call));
    },
    tellAll: () => [PAGES[page][language], ...TOPICS.map(({ answer }) => answer[language])],
  };
}
