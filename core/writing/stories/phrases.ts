// The writer's own words around a piece of work.
import type { LanguageCode } from "../../text/language";
import { thaiJoin } from "../../text/thai";
import { asSentence, words } from "../sentences";

/** As the résumé's owner counts them. `to` is null while the role lasts. */
type Years = { from: number | null; to: number | null } | null;

/**
 * Without a start year nothing is said of the time at all, not even a known end: `{ from: null,
 * to: 2019 }` gives "". An open end gives `since` and the start year. Equal years are told as one,
 * so 2021 to 2021 becomes "in 2021" rather than "from 2021 to 2021".
 */
const span = (years: Years, since: string, during: string, between: (from: number, to: number) => string) => {
  if (!years?.from) return "";
  if (!years.to) return `${since} ${years.from}`;
  return years.from === years.to ? words(during, String(years.to)) : between(years.from, years.to);
};

const en = {
  setting: (title: string, employer: string, years: Years) =>
    words(
      years && !years.to ? (years.from ? "I have been" : "I am") : "I was",
      title,
      employer,
      span(years, "since", "in", (from, to) => `from ${from} to ${to}`),
    ),
  /** Of work whose title there nobody has said. */
  there: (employer: string) => `This was ${employer}`,
  /** `how` begins with its preposition. */
  means: (how: string) => `I did this ${how}`,
  context: "The situation",
  task: "My part",
  decision: "My decision",
  difficulty: "The hard part",
  scale: "Scale",
  result: "The outcome",
  proof: "The proof",
};

/**
 * A phrase added to `en` has to be added to each language here, or the record no longer compiles.
 * A language may take fewer arguments than `en` does, but not in another order.
 */
export const TELLING: Record<LanguageCode, typeof en> = {
  en,
  de: {
    // German says "Ich bin" with and without a start year, and its years stand before the title:
    // "Ich bin seit 2021 Meisterin bei …". `during` is empty because a single year needs no
    // preposition here: "Ich war 2019 Meisterin …".
    setting: (title, employer, years) =>
      words(
        years && !years.to ? "Ich bin" : "Ich war",
        span(years, "seit", "", (from, to) => `von ${from} bis ${to}`),
        title,
        employer,
      ),
    there: (employer) => `Das war ${employer}`,
    // A clause with "indem" needs a comma before it, a preposition such as "durch" must have none.
    // Only the first letters of `how` decide, so it has to come in small letters.
    means: (how) => `Erreicht habe ich das${how.startsWith("indem") ? "," : ""} ${how}`,
    context: "Die Ausgangslage",
    task: "Mein Anteil",
    decision: "Meine Entscheidung",
    difficulty: "Die Schwierigkeit",
    scale: "Umfang",
    result: "Das Ergebnis",
    proof: "Der Beleg",
  },
  th: {
    // The first argument already holds the employer, since `settingAt` joins both for Thai. The
    // second is left unread, or the employer would be named twice.
    setting: (titleAndEmployer, _, years) =>
      words(
        thaiJoin(years && !years.to ? "ทำงานเป็น" : "เคยทำงานเป็น", titleAndEmployer),
        span(years, "ตั้งแต่ปี", "ในปี", (from, to) => `ระหว่างปี ${from} ถึง ${to}`),
      ),
    // Thai puts no space between these words and the preposition with which `employer` begins.
    there: (employer) => `เรื่องนี้เกิดขึ้น${employer}`,
    means: (how) => `ทำได้${how}`,
    context: "ปัญหา",
    task: "ส่วนที่รับผิดชอบ",
    decision: "สิ่งที่ตัดสินใจ",
    difficulty: "ส่วนที่ยาก",
    scale: "ขนาดงาน",
    result: "ผลลัพธ์",
    proof: "หลักฐาน",
  },
};

/**
 * Requests go through `asSentence` for their full stop, while questions bring their own mark.
 * `job` is a phrase with its preposition, as in "as a Locksmith at Feldtakt".
 */
const questions = {
  /** In the posting's own words, which are a task as often as a thing to have. */
  demanded: (demand: string) => `Our posting says “${demand}”. What have you done of that kind?`,
  /** Whatever somebody did in a job answers it. */
  work: (job: string) => asSentence(`Tell me about your work ${job}`),
  /** For a second deed in the same job. */
  example: (job: string) => asSentence(`Give me an example of your work ${job}`),
  another: "Which other example would you give?",
  // A job that lasts asks for "have you achieved", one that is over for "did you achieve". The
  // German and Thai wordings fit both and so take only `job`.
  achieved: (job: string, isOver: boolean) => `What ${isOver ? "did you achieve" : "have you achieved"} ${job}?`,
  /** Of work that tells how it came about. */
  handled: (job: string) => asSentence(words("Tell me about a situation that you had to handle", job)),
  proud: "Which piece of your work are you proud of?",
  mostTime: "What took most of your time there?",
  ownPart: "Who else was involved, and what was your own part?",
  measured: "How did you measure that, and over what time?",
  tool: (name: string) => `What part did ${name} play in it?`,
  again: "What would you do differently today?",
  context: "What was the situation before, and why did it matter?",
  action: "What did you do, step by step?",
  result: "What came of it?",
  proof: "Which figure or other proof backs the result?",
  constraints: "What was difficult or risky?",
  decisions: "What did you decide, and which option did you turn down?",
  technology: "Which tools or methods did you use?",
  scale: "How large was it: people, cases or budget?",
};

/** What an interviewer asks, and what the person should ask themselves before. */
export const QUESTIONS: Record<LanguageCode, typeof questions> = {
  en: questions,
  de: {
    // The demand is quoted as it stands, so the sentence around it holds whatever its grammar is.
    demanded: (demand) => `In unserer Anzeige steht „${demand}“. Was haben Sie in dieser Richtung schon gemacht?`,
    work: (job) => asSentence(`Erzählen Sie von Ihrer Arbeit ${job}`),
    example: (job) => asSentence(`Nennen Sie ein Beispiel aus Ihrer Arbeit ${job}`),
    another: "Welches andere Beispiel würden Sie nennen?",
    achieved: (job) => `Was ist Ihnen ${job} gelungen?`,
    // Here the job stands inside the sentence, so `words` sets the spaces around it, and the
    // question mark is part of the last piece.
    handled: (job) => words("Welche Situation mussten Sie", job, "bewältigen?"),
    proud: "Auf welche Arbeit sind Sie stolz?",
    mostTime: "Womit haben Sie dort die meiste Zeit verbracht?",
    ownPart: "Wer war noch beteiligt, und was war Ihr eigener Anteil?",
    measured: "Wie haben Sie das gemessen, und über welchen Zeitraum?",
    tool: (name) => `Welche Rolle spielte ${name} dabei?`,
    again: "Was würden Sie heute anders machen?",
    context: "Wie war die Ausgangslage, und warum war das wichtig?",
    action: "Wie sind Sie Schritt für Schritt vorgegangen?",
    result: "Was ist dabei herausgekommen?",
    proof: "Welche Zahl oder welcher Beleg stützt das Ergebnis?",
    constraints: "Was war schwierig oder riskant?",
    decisions: "Was haben Sie entschieden, und wogegen?",
    technology: "Welche Werkzeuge oder Methoden haben Sie eingesetzt?",
    scale: "Wie groß war das Vorhaben: Personen, Fälle oder Budget?",
  },
  th: {
    demanded: (demand) => `ประกาศของเราระบุว่า “${demand}” คุณเคยทำงานลักษณะนี้มาอย่างไรบ้าง`,
    // The job follows directly, without a space, and no full stop is set, as Thai sentences have
    // none: "ช่วยเล่าถึงงานของคุณ" and "ในตำแหน่งพนักงานขายที่ Feldtakt" make one phrase.
    work: (job) => `ช่วยเล่าถึงงานของคุณ${job}`,
    example: (job) => `ช่วยยกตัวอย่างงานของคุณ${job}`,
    another: "คุณมีตัวอย่างงานอื่นอีกไหม",
    achieved: (job) => `คุณทำอะไรสำเร็จบ้าง${job}`,
    handled: (job) => `ช่วยเล่าถึงสถานการณ์ที่คุณต้องรับมือ${job}`,
    proud: "งานชิ้นใดที่คุณภูมิใจ",
    mostTime: "งานส่วนใดที่ใช้เวลามากที่สุด",
    ownPart: "มีใครร่วมทำด้วยบ้าง และส่วนใดเป็นงานของคุณเอง",
    measured: "คุณวัดผลนี้อย่างไร และในช่วงเวลาใด",
    // Unlike a job, the name of a tool keeps a space on both sides.
    tool: (name) => `คุณใช้ ${name} ทำอะไรบ้าง`,
    again: "หากทำใหม่วันนี้ คุณจะทำอะไรต่างไปจากเดิม",
    context: "ก่อนหน้านั้นสถานการณ์เป็นอย่างไร และทำไมจึงสำคัญ",
    action: "คุณลงมือทำอย่างไรในแต่ละขั้นตอน",
    result: "ผลที่ได้เป็นอย่างไร",
    proof: "มีตัวเลขหรือหลักฐานใดยืนยันผลลัพธ์",
    constraints: "อะไรที่ยากหรือมีความเสี่ยง",
    decisions: "คุณตัดสินใจอะไร และไม่เลือกทางใด",
    technology: "คุณใช้เครื่องมือหรือวิธีการใด",
    scale: "งานมีขนาดเท่าใด เช่น จำนวนคน จำนวนงาน หรืองบประมาณ",
  },
};
