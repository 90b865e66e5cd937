// Lines that the reader could give to no entry. They are asked about, never guessed.
import { atsHeadingOf } from "../../ats/headings";
import type { Passage, Reading } from "../../reading/reading";
import { knownHeading } from "../../reading/sections/heading-words";
import { sharedStems, stemsOf } from "../../text/words";
import { isClaim } from "../entries";
import { looseDetailsIn } from "../gathered";
import { isPersonal, tellsInShort } from "../personal";
import { listed } from "../quoting";
import type { Topic } from "../topics";
import type { Finding, Question, Subject } from "./finding";

/**
 * Counts runs, not lines, and applies after sorting, so runs without a claim are the first to fall
 * away.
 */
const MOST_ASKED = 8;
/**
 * Keeps one question from covering a whole page: 45 lines in a row become runs of 20, 20 and 5.
 */
const LONGEST_RUN = 20;
/**
 * The names match anywhere in a text, while "@" and "http" count only at its start.
 */
const HANDLE = /linkedin|github|twitter|xing|skype|^@|^http/i;

/** Lines that follow each other belong to the same entry, so one answer places them all. */
function runsOf(passages: readonly Passage[]): string[][] {
  const runs: string[][] = [];
  let next = -1;
  for (const { text, from } of passages) {
    const run = runs.at(-1);
    if (run && from[0] === next && run.length < LONGEST_RUN) run.push(text);
    else runs.push([text]);
    // A passage without source lines sets this to -1, which no line number equals, so whatever
    // comes after it starts a new run.
    next = (from.at(-1) ?? -2) + 1;
  }
  return runs;
}

/**
 * Three letters in a row are the least that can be asked about. Marks count as letters because
 * Thai writes many of its vowels and tones with them.
 */
const saysSomething = (text: string) =>
  /[\p{L}\p{M}]{3}/u.test(text) &&
  ![HANDLE.test(text), knownHeading(text), atsHeadingOf(text), isPersonal(text)].some(Boolean);

/** Above the first heading and the first role a line tells of the person, and belongs to no job. */
function standsInHeader({ from: [line = 0] }: Passage, { headings, roles }: Reading): boolean {
  // Without any heading there is no telling where a header ends, so no line counts as one and all
  // go to `unplacedLines`.
  return headings.length > 0 && [...headings, ...roles].every(({ from: [first = 0] }) => line < first);
}

/** "Hexham, Northumberland" */
const MAY_BE_A_TOWN = /^\p{Lu}[\p{L}.'’-]+(?: \p{Lu}?[\p{L}.'’-]+){0,2}(?:, \p{Lu}[\p{L}.'’ -]{1,30})?$/u;

/** Right below their name, and beside what else they call themselves, people say what they are. */
function isCalling({ text, from: [line = 0] }: Passage, { person, roles, lines }: Reading): boolean {
  const [name] = person.name?.from ?? [];
  const isBelowName = name !== undefined && lines.slice(name + 1, line).every((between) => !between.trim());
  const words = stemsOf(text);
  return (
    isBelowName ||
    person.headline?.from[0] === line ||
    roles.some(({ title }) => sharedStems(words, stemsOf(title)) > 0)
  );
}

/** One with a card can be confirmed; of the others the person should know that no document will carry them. */
export function unknownInHeader({ reading, language, quote }: Subject): Finding[] {
  // `unplacedLines` leaves out what `standsInHeader` accepts, so no line is reported by both
  // functions.
  const texts = reading.unplaced
    .filter((line) => standsInHeader(line, reading) && !isCalling(line, reading))
    .map(({ text }) => text)
    .filter((text) => !isClaim(text) && !tellsInShort(text) && saysSomething(text));
  if (!texts.length) return [];
  const lines = listed([...new Set(texts)].slice(0, 3).map(quote), language);
  // Asked only while the reading has no place. It searches all the texts, so the town may be one
  // that is not among the three quoted in the detail.
  const town = reading.person.place ? undefined : texts.find((text) => MAY_BE_A_TOWN.test(text));
  // `ask` is taken out so that spreading `words` into the finding adds only title, detail and fix.
  const { ask, ...words } = {
    en: {
      title: "Header text that we could not place",
      detail: `We could not tell what this is, so your new documents leave it out: ${lines}.`,
      fix: "If it matters, enter it as your town or headline where you confirm your jobs.",
      ask: (town: string) => `Do you live in ${town}? If not, name your town.`,
    },
    de: {
      title: "Text in der Kopfzeile, den wir nicht zuordnen konnten",
      detail: `Wir konnten nicht erkennen, was das ist; Ihre neuen Dokumente lassen es weg: ${lines}.`,
      fix: "Wenn es wichtig ist, tragen Sie es als Ort oder Titelzeile ein, wo Sie Ihre Stationen bestätigen.",
      ask: (town: string) => `Wohnen Sie in ${town}? Wenn nicht, nennen Sie Ihren Ort.`,
    },
    th: {
      title: "ข้อความส่วนหัวที่เราจัดหมวดไม่ได้",
      detail: `เราระบุไม่ได้ว่าข้อความนี้คืออะไร เอกสารใหม่ของคุณจึงไม่มีข้อความนี้: ${lines}`,
      fix: "หากสำคัญ โปรดกรอกเป็นเมืองหรือบรรทัดชื่อตำแหน่งในหน้าที่คุณยืนยันประวัติงาน",
      ask: (town: string) => `คุณอาศัยอยู่ที่ ${town} ใช่หรือไม่ หากไม่ใช่ โปรดระบุเมืองของคุณ`,
    },
  }[language];
  // With no likely town there is nothing to ask, so the finding carries no question and only tells
  // what is left out.
  if (!town) return [{ severity: "low", ...words, topic: { kind: "other", about: "header" } }];
  // The topic keeps the town as it was read; only the wording of the question gets the quoted
  // form.
  const topic: Topic = { kind: "contact", field: "place", town };
  const questions: Question[] = [{ kind: "unplaced", text: ask(quote(town)), topic }];
  return [{ severity: "low", ...words, mendedBy: "answer", topic, questions }];
}

/**
 * Groups the remaining lines into runs, puts those with the most claims first and builds a single
 * finding, with a question for each run that is worth one.
 */
export function unplacedLines({ reading, cards, language, quote }: Subject): Finding[] {
  const carded = new Set(cards.map(({ source_excerpt }) => source_excerpt));
  // `includes` compares objects by identity, so this works only with the very passages that
  // `reading.unplaced` holds.
  const told = looseDetailsIn(reading);
  // Runs are formed before their texts are sifted, so a dropped handle between two lines does not
  // split them. Whether a run is a section must be read from its unsifted first line, since
  // `saysSomething` removes headings. A claim stays only if a card has exactly its text as
  // excerpt. Runs with equally many claims keep their order.
  const runs = runsOf(reading.unplaced.filter((line) => !standsInHeader(line, reading) && !told.includes(line)))
    .map((run) => ({
      texts: run.filter((text) => (isClaim(text) ? carded.has(text) : saysSomething(text))),
      isSection: knownHeading(run[0] ?? "") !== null,
    }))
    .filter(({ texts }) => texts.length > 0)
    .map((run) => ({ ...run, claims: run.texts.filter(isClaim) }))
    .sort((one, other) => other.claims.length - one.claims.length)
    .slice(0, MOST_ASKED)
    .map((run) => ({ ...run, line: quote(run.claims[0] ?? run.texts[0] ?? "") }));
  if (!runs[0]) return [];
  const first = runs[0].line;
  const some = runs
    .slice(0, 3)
    .map(({ line }) => line)
    .join(", ");
  const { ask, ...words } = {
    en: {
      title: "Text that belongs to no job or section",
      detail: `We could not tell where this belongs: ${some}.`,
      fix: `Put ${first} directly under the job or heading it belongs to.`,
      ask: (line: string) => `Which job or school does ${line} belong to? Name the employer, or leave this empty.`,
    },
    de: {
      title: "Text, der zu keiner Station und keinem Abschnitt gehört",
      detail: `Wir konnten nicht erkennen, wohin das gehört: ${some}.`,
      fix: `Setzen Sie ${first} direkt unter die passende Station oder Überschrift.`,
      ask: (line: string) =>
        `Zu welcher Station gehört ${line}? Nennen Sie Arbeitgeber oder Schule, oder lassen Sie das Feld leer.`,
    },
    th: {
      title: "ข้อความที่ไม่อยู่ในตำแหน่งหรือหัวข้อใด",
      detail: `เราระบุไม่ได้ว่าข้อความนี้อยู่ส่วนใด: ${some}`,
      fix: `ย้าย ${first} ไปไว้ใต้ตำแหน่งหรือหัวข้อที่ถูกต้อง`,
      ask: (line: string) => `${line} เป็นของงานหรือสถานศึกษาใด โปรดระบุชื่อนายจ้าง หรือเว้นว่างไว้`,
    },
  }[language];
  const withFollowing = { en: "with the lines beside it", de: "mit den Zeilen daneben", th: "รวมบรรทัดที่อยู่ติดกัน" }[
    language
  ];
  // A single word is a stray label, and a list under a heading of its own belongs to no job either.
  const asked = runs.filter(
    ({ texts, claims, isSection }) => claims.length || (!isSection && texts.some((text) => text.includes(" "))),
  );
  // A run is asked about by one quoted line, its first claim if it has one, but the topic carries
  // all its texts, so the answer applies to each of them.
  const questions = asked.map(({ texts, claims, line }): Question => {
    const text = ask(texts.length > 1 ? `${line} (${withFollowing})` : line);
    return { kind: claims.length ? "unplaced" : "detail", text, topic: { kind: "unplaced", texts } };
  });
  const topic = { kind: "other", about: "unplaced" } as const;
  // The first run has the most claims, so if it has none, no run does and the finding is low. The
  // list of questions may be empty, as when all that is left are single words.
  return [{ severity: runs[0].claims.length ? "medium" : "low", ...words, topic, questions }];
}
