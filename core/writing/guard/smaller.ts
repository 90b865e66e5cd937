// A deputy is never told as the one whom they stand in for, nor a job of some hours as a whole one.
import { sentencesIn, sharedStems, stemsOf, wordsIn } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { anyOf } from "../../wording/rule";
import { beginningOf } from "./named/words";
import { rolesIn } from "./roles";

const words = (table: string, thai: string) =>
  new RegExp(`(?<!\\p{L})${anyOf(table).replaceAll("_", " ")}(?!\\p{L})|${thai}`, "giu");

/** What makes a role smaller, each with all by which a text may keep saying it. */
const SMALLER: readonly { said: RegExp; kept: RegExp; isOfHours?: true }[] = [
  {
    said: words(
      "acting deputy vice interim stellv\\p{L}*\\.? kommissarisch\\p{L}* vize\\p{L}*",
      "รักษาการ|รอง(?=ผู้|หัวหน้า)",
    ),
    kept: /\bacting|deput|\bvice\b|interim|stand(?:ing)? in|stood in|\bcover|stellv|vertret|kommissar|vize|รักษาการ|รอง|แทน/i,
  },
  {
    said: words(
      "assistant trainee apprentice intern junior azubi auszubildende\\p{L}* lehrling praktikant\\p{L}*",
      "ผู้ช่วย",
    ),
    kept: /assist|trainee|apprentic|\bintern|train(?:ing|ed) as|lehr|ausbildung|praktik|junior|help|support|assistent|helf|hilf|unterstütz|azubi|auszubild|ช่วย|ฝึก/i,
  },
  {
    said: words("part[-_]time teilzeit\\p{L}* minijob\\p{L}* aushilf\\p{L}* halbtags", "พาร์[ทต]ไทม์|นอกเวลา"),
    kept: /part[- ]time|teilzeit|minijob|aushilf|halbtags|stunden|hours|weekend|พาร์[ทต]ไทม์|นอกเวลา|ชั่วโมง/i,
    isOfHours: true,
  },
];
const AROUND = 40;
const LONGEST_ROLE = 3;

/** The words that made a role smaller in its source, where a text tells a role without them. */
export function lostSmallness(
  text: string,
  sources: readonly string[],
  { isTranslation }: { isTranslation: boolean },
): string[] {
  const told = stemsOf(text);
  /** "Filialleitung" is told by "die Filiale geleitet". */
  const isSaid = (stem: string) => told.has(stem) || [...told].some((one) => beginningOf(one) === beginningOf(stem));
  const tellsRole = rolesIn(text).length > 0;
  /** A sentence of the source that the text does not tell bears nothing on it: "Looking for part-time work". */
  const isUsed = (sentence: string) => isTranslation || sharedStems(stemsOf(sentence), told) > 0;
  /** "Deputy head, in charge when the head is away": there is such a head, too. */
  const facts = sources.join("\n").toLowerCase();
  const isToldPlainly = (role: string) =>
    facts.split(role).length - 1 > SMALLER.flatMap(({ said }) => [...facts.matchAll(said)]).length;
  return SMALLER.filter(({ kept }) => !kept.test(text)).flatMap(({ said, isOfHours }) =>
    sources
      .flatMap(sentencesIn)
      .filter(isUsed)
      .flatMap((source) =>
        [...source.matchAll(said)].flatMap(({ 0: word, index }) => {
          const role = isOfHours ? "" : roleBehind(source.slice(index + word.length, index + word.length + AROUND));
          if (role === undefined || (role && !isTranslation && isToldPlainly(role))) return [];
          const isTold = isTranslation || !role ? tellsRole : [...stemsOf(role)].every(isSaid);
          return isTold ? [word] : [];
        }),
      ),
  );
}

/** "CCNA 1", "Level 2", "Stufe 3": the first part of a course is not the course. */
const PART_OF_WHOLE = /(?<![\p{L}\d])(\p{Lu}[\p{L}-]{2,}) (\d)(?![\d.,%]|[ -]\p{Ll})/gu;

/** Papers and courses that a text names without the number of their part. */
export const lostParts = (text: string, source: string): string[] =>
  [...source.matchAll(PART_OF_WHOLE)].flatMap(([part, name = ""]) =>
    new RegExp(`(?<!\\p{L})${name}(?!\\p{L})`, "u").test(text) && !text.includes(part) ? part : [],
  );

/** Acting is an art, too, and some assist with a task. */
function roleBehind(text: string): string | undefined {
  const [clause = ""] = text.split(/[,.;:()–—\n]/);
  const said = wordsIn(clause).slice(0, LONGEST_ROLE);
  return said.map((_, at) => said.slice(0, at + 1).join(" ")).find(isJobTitle);
}
