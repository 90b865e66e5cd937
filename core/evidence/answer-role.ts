// Under which role an answer belongs.

import { atsNorm } from "../text/plain";
import { anyWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { ownLineIn } from "./answer-lines";
import { entryNamedIn } from "./entries";
import type { FactEntry } from "./facts";
import { YES } from "./topics";

type Role = Pick<FactEntry, "title" | "organisation" | "period"> & Partial<Pick<FactEntry, "place" | "notes">>;

const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/g;
const IN_TRAINING = /(?<!\p{L})(?:Lehre|Lehrzeit|Ausbildung|apprenticeship|apprentice)(?!\p{L})|ตอนฝึกงาน/iu;
const TRAINEE = /apprentice|trainee|lehrling|lernende|azubi|auszubildende|ausbildung|ฝึกงาน/iu;
const AS_WHAT = /(?<!\p{L})(?:as an?|als)(?!\p{L})|ตอนเป็น/iu;
/** "At Whitworths", "in Sursee" */
const AT_A_NAME =
  /(?<!\p{L})(?:[Aa]t|[Ff]or|[Ww]ith|[Ii]n|[Bb]eim?|[Ii]m|[Aa]m) (?:the |der |dem )?(\p{Lu}[\p{L}-]{3,})/gu;
/** "At the library", "bei der Feuerwehr"; but "at night" and "beim Einparken" are no places. */
const AT_A_PLACE =
  /(?<!\p{L})(?:[Aa]t (?:the|an?|my|our)|[Bb]ei (?:der|dem|den|einem|einer|meinem|meiner|unserem|unserer)|[Bb]eim) (?!\p{L}+(?:en|ern|eln)(?!\p{L})|(?:end|start|same|moment|weekends?|time|age)(?!\p{L}))(?:\p{Ll}+ (?=\p{Lu}))?(\p{L}[\p{L}-]{3,})/gu;
/** Done without an employer. */
const IN_PRIVATE = new RegExp(
  `${anyWord(`at_home neighbou?rs? friends? family church volunteer\\p{L}* privately spare_time own_(?:house|garden|car|bike)
    my_(?:mother|father|mum|mam|mom|dad|husband|wife|son|daughter|grand\\p{L}+) mam mum
    meine[nrm]?_(?:mutter|vater|mann|frau|sohn|tochter|oma|opa) zu_hause daheim nachbar\\p{L}* freund\\p{L}* familie verein\\p{L}* ehrenamt\\p{L}* privat freizeit`)}|ที่บ้าน|เพื่อนบ้าน|อาสา|ชมรม|ครอบครัว`,
  "iu",
);

/** "Auf der 4B", "vom Pflegedienst her", "on our night ward": a place in whatever words. */
const SOMEWHERE =
  /(?<!\p{L})(?:at|on|in|from|for|with|auf|beim?|vo[mn]|im|am|an|aus)(?: (?:the|my|our|old|der|dem|den|mein\p{L}*|unser\p{L}*|alte[nrm]|ward|station))* ([\p{L}\d][\p{L}\d-]+)|(?:ที่|ตอนอยู่|จาก) ?([\u0e00-\u0e7f]{4,})/giu;
const LONG_ENOUGH = 6;
const isCode = (word: string) => /\d/.test(word) && /\p{L}/u.test(word);

/** The only job whose head has the ward, the kind of firm or the town that an answer names. */
export function roleOfPlace<Named extends Role>(answer: string, roles: readonly Named[]): Named | undefined {
  const named = [...answer.matchAll(SOMEWHERE)].flatMap(([, word = "", thai = ""]) =>
    thai || /^[\p{Lu}\d]/u.test(word) ? (thai || word).toLowerCase() : [],
  );
  const isNamed = (own: string) =>
    named.some((word) =>
      isCode(word)
        ? word === own
        : Math.min(word.length, own.length) >= LONG_ENOUGH && (own.includes(word) || word.includes(own)),
    );
  return only(
    roles.filter(({ title, organisation, place = "", notes = [] }) =>
      (`${title} ${organisation} ${place} ${notes.join(" ")}`.toLowerCase().match(/[\p{L}\p{M}\d]+/gu) ?? []).some(
        isNamed,
      ),
    ),
  );
}

const only = <Named>(found: readonly Named[]) => (found.length === 1 ? found[0] : undefined);

/** Without an ending that a name may have here and not there: "Marsdens". */
const bare = (word: string) => atsNorm(word).replace(/s$/, "");

const namesAfter = (preposition: RegExp, answer: string) =>
  [...answer.matchAll(preposition)].map(([, name = ""]) => bare(name));

/** "For my mother", "at the library": if that is no employer of theirs, it was no job. */
export const isOutsideWork = (answer: string) => IN_PRIVATE.test(answer) || namesAfter(AT_A_PLACE, answer).length > 0;

/**
 * The entry that an answer names: by employer or place, trade, time of training or years; or the only job there is. None
 * where it speaks of something else, as a club. `others` are voluntary work, projects and schools.
 */
export function roleIn<Named extends Role>(
  answer: string,
  roles: readonly Named[],
  others: readonly Named[] = [],
): Named | undefined {
  const [names, places] = [namesAfter(AT_A_NAME, answer), namesAfter(AT_A_PLACE, answer)];
  const isAt = (wanted: readonly string[], text: string) => wordsIn(text).some((word) => wanted.includes(bare(word)));
  const isThere = ({ organisation, place = "" }: Named) => isAt([...names, ...places], `${organisation} ${place}`);
  const answered = stemsOf(answer);
  const isTrade = ({ title }: Named) => {
    const stems = stemsOf(title);
    return stems.size > 0 && sharedStems(answered, stems) === stems.size;
  };
  const named =
    entryNamedIn(roles)(answer) ??
    only(roles.filter(isThere)) ??
    roleOfPlace(answer, roles) ??
    (AS_WHAT.test(answer) ? only(roles.filter(isTrade)) : undefined);
  if (named) return named;
  if (roles.some(isThere)) return undefined;
  const other = only(others.filter((entry) => isThere(entry) || isAt(places, entry.title)));
  if (other) return other;
  if (IN_TRAINING.test(answer)) return only(roles.filter(({ title }) => TRAINEE.test(title)));
  if (isOutsideWork(answer)) return undefined;
  const years = (answer.match(YEAR) ?? []).map(Number);
  const thisLong = ({ period }: Named) =>
    period &&
    years.every((year) => year >= (period.start.y ?? 0) && (period.end.present || year <= (period.end.y ?? 0)));
  return only(years.length ? roles.filter(thisLong) : roles);
}

const AT_ANOTHER = /(?<!\p{L})(?:[Aa]t|[Bb]ei) \p{Lu}/u;
const EARLIER = new RegExp(
  `${anyWord("before earlier previous\\p{L}* formerly ago old_job last_job früher\\p{L}* vorher damals vorige\\p{L}* alte[nr]_(?:firma|stelle)")}|เมื่อก่อน|ที่เก่า|ที่เดิม`,
  "iu",
);

/** Whoever names neither another time nor another place mostly speaks of the job that they have, or had last. */
export function latestRole<Named extends Role>(answer: string, roles: readonly Named[]): Named | undefined {
  if (answer.search(YEAR) >= 0 || [AT_ANOTHER, EARLIER].some((sign) => sign.test(answer))) return undefined;
  if (isOutsideWork(answer)) return undefined;
  const endOf = ({ period }: Named) =>
    period?.end.present ? Infinity : 12 * (period?.end.y ?? 0) + (period?.end.m ?? 0);
  const latest = Math.max(...roles.map(endOf));
  return only(roles.filter((role) => endOf(role) === latest));
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");

/** The employer stands above the line, so the line need not say "at Acme". */
export function withoutEmployer(answer: string, { organisation }: Role): string {
  if (ownLineIn(answer)) return answer;
  const words = organisation.split(" ");
  const parts = words.map((_, at) => words.slice(0, words.length - at).join(" "));
  const names = [...parts, ...words.filter((word) => /^\p{Lu}\p{L}{3}/u.test(word))].filter(Boolean).map(escaped);
  if (!names.length) return answer;
  const place = `(?:[Aa]t|[Ff]or|[Ww]ith|[Bb]ei(?:m| der)?|[Aa]m|[Ii]m|[Ii]n der|[Aa]n der) (?:${names.join("|")})`;
  return answer
    .trim()
    .replace(YES, "")
    .replace(new RegExp(`(?<=^|[.!?] )${place}(?:[,:] | (?=I |[\\p{Ll}\\d]))`, "gu"), "")
    .replace(new RegExp(`,? ${place}(?=[,.;]|$| [\\p{Ll}\\d])`, "gu"), "");
}
