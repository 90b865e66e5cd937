// What somebody did, taken out of their answer to "Do you have experience with …? Where, and what did you do?"

import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { sentencesIn, wordsIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { capitalised } from "../wording/rule";
import { languageOf, tidyLine } from "../wording/tidy";
import { YES } from "./affirms";
import { entryNamedIn } from "./entries";
import type { FactEntry } from "./facts";
import { denies } from "./topics";

type Role = Pick<FactEntry, "title" | "organisation" | "period">;

const FEWEST_WORDS = 3;
const LONGEST_LINE = 240;
const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/g;
/** What points at the question or at another sentence means nothing by itself. */
const POINTS_BACK = /\b(?:it|this|that|there|them|damit|dort|das|dies\w{0,2})\b/i;
/** "Habe 40 Kunden betreut", "Neue Tarife erstellt". */
const CLOSES_WITH_DEED = /(?<= )(?:be|durch|ent|er|über|unter|ver)\p{L}{2,}t$/u;

/** The role whose employer the answer names, else the only one that its years lie in, else the only one there is. */
function roleIn<Named extends Role>(answer: string, roles: readonly Named[]): Named | undefined {
  const named = entryNamedIn(roles)(answer);
  if (named) return named;
  const years = (answer.match(YEAR) ?? []).map(Number);
  const thisLong = ({ period }: Named) =>
    period &&
    years.every((year) => year >= (period.start.y ?? 0) && (period.end.present || year <= (period.end.y ?? 0)));
  const then = years.length ? roles.filter(thisLong) : roles;
  return then.length === 1 ? then[0] : undefined;
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");

/** The employer stands above the line, so the line need not say "at Acme". */
function withoutEmployer(sentence: string, { organisation }: Role): string {
  const words = organisation.split(" ");
  const names = words.map((_, at) => escaped(words.slice(0, words.length - at).join(" "))).filter(Boolean);
  if (!names.length) return sentence;
  const place = `(?:[Aa]t|[Ff]or|[Ww]ith|[Bb]ei(?:m| der)?|[Aa]m|[Ii]m|[Ii]n der|[Aa]n der) (?:${names.join("|")})`;
  return sentence
    .replace(new RegExp(`^${place}(?:[,:] | (?=I |[\\p{Ll}\\d]))`, "u"), "")
    .replace(new RegExp(`,? ${place}(?=[,.;]|$| [\\p{Ll}\\d])`, "u"), "");
}

/** "Von 2017 bis 2019 habe ich zwei Azubis betreut": when and where stand above the line as well. */
const WITH_HAVE =
  /^(?:(?:von|seit|in|im|bei|beim|am|an|dort|damals|\d{4})(?: [^,]{0,60}?)? (?:habe|hatte) ich|(?:ich )?(?:habe|hatte)) (?!mich |mir |es )/i;

/** `text` is a line for a résumé. Nothing where the answer says no more than yes. */
export function deedIn<Named extends Role>(
  answer: string,
  roles: readonly Named[],
  language: LanguageCode,
): { text: string; role: Named | undefined } | undefined {
  const role = roleIn(answer, roles);
  const isDeed = (line: string) =>
    wordsIn(line).length >= FEWEST_WORDS &&
    line.length <= LONGEST_LINE &&
    !POINTS_BACK.test(line) &&
    !denies(line) &&
    (languageOf(line, language) === "en" ? openingForm(line) !== null : tellsDeed(line) || CLOSES_WITH_DEED.test(line));
  const text = sentencesIn(answer.replace(YES, ""))
    .map((sentence) => (role ? withoutEmployer(sentence, role) : sentence).replace(WITH_HAVE, ""))
    .map((sentence) => capitalised(tidyLine(capitalised(sentence), language).text.replace(/\.$/, "")))
    .find(isDeed);
  return text === undefined ? undefined : { text, role };
}
