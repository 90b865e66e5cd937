// Under which role an answer belongs.

import { atsNorm } from "../text/plain";
import { sharedStems, stemsOf, wordsIn } from "../text/words";
import { ownLineIn } from "./answer-lines";
import { entryNamedIn } from "./entries";
import type { FactEntry } from "./facts";
import { YES } from "./topics";

type Role = Pick<FactEntry, "title" | "organisation" | "period"> & { place?: string };

const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/g;
const IN_TRAINING = /(?<!\p{L})(?:Lehre|Lehrzeit|Ausbildung|apprenticeship|apprentice)(?!\p{L})|ตอนฝึกงาน/iu;
const TRAINEE = /apprentice|trainee|lehrling|lernende|azubi|auszubildende|ausbildung|ฝึกงาน/iu;
const AS_WHAT = /(?<!\p{L})(?:as an?|als)(?!\p{L})|ตอนเป็น/iu;
/** "At Whitworths", "in Sursee" */
const AT_A_NAME = /(?<!\p{L})(?:at|for|with|in|bei|beim|im|am) (?:the |der |dem )?(\p{Lu}[\p{L}-]{3,})/gu;

const only = <Named>(found: readonly Named[]) => (found.length === 1 ? found[0] : undefined);

/** The role that an answer names: by employer or place, trade, time of training or years; or the only one there is. */
export function roleIn<Named extends Role>(answer: string, roles: readonly Named[]): Named | undefined {
  const places = [...answer.matchAll(AT_A_NAME)].map(([, name = ""]) => name.replace(/s$/, ""));
  const isThere = ({ organisation, place = "" }: Named) =>
    places.some((name) => wordsIn(`${organisation} ${place}`).some((word) => word.replace(/s$/, "") === atsNorm(name)));
  const answered = stemsOf(answer);
  const isTrade = ({ title }: Named) => {
    const stems = stemsOf(title);
    return stems.size > 0 && sharedStems(answered, stems) === stems.size;
  };
  const named =
    entryNamedIn(roles)(answer) ??
    only(roles.filter(isThere)) ??
    (AS_WHAT.test(answer) ? only(roles.filter(isTrade)) : undefined);
  if (named) return named;
  if (IN_TRAINING.test(answer)) return only(roles.filter(({ title }) => TRAINEE.test(title)));
  const years = (answer.match(YEAR) ?? []).map(Number);
  const thisLong = ({ period }: Named) =>
    period &&
    years.every((year) => year >= (period.start.y ?? 0) && (period.end.present || year <= (period.end.y ?? 0)));
  return only(years.length ? roles.filter(thisLong) : roles);
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");

/** The employer stands above the line, so the line need not say "at Acme". */
export function withoutEmployer(answer: string, { organisation }: Role): string {
  if (ownLineIn(answer)) return answer;
  const words = organisation.split(" ");
  const names = words.map((_, at) => escaped(words.slice(0, words.length - at).join(" "))).filter(Boolean);
  if (!names.length) return answer;
  const place = `(?:[Aa]t|[Ff]or|[Ww]ith|[Bb]ei(?:m| der)?|[Aa]m|[Ii]m|[Ii]n der|[Aa]n der) (?:${names.join("|")})`;
  return answer
    .trim()
    .replace(YES, "")
    .replace(new RegExp(`(?<=^|[.!?] )${place}(?:[,:] | (?=I |[\\p{Ll}\\d]))`, "gu"), "")
    .replace(new RegExp(`,? ${place}(?=[,.;]|$| [\\p{Ll}\\d])`, "gu"), "");
}
