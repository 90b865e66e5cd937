// Under which role an answer belongs.

import { ownLineIn } from "./answer-lines";
import { entryNamedIn } from "./entries";
import type { FactEntry } from "./facts";
import { YES } from "./topics";

type Role = Pick<FactEntry, "title" | "organisation" | "period">;

const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/g;
const EARLIER =
  /\b(?:my|the|an?) (?:old|last|previous|former|first) (?:job|place|company|employer|firm|boss)|\b(?:before that|back then|when I (?:was|worked)|als ich (?:noch )?(?:bei|in|im) |früher|damals|vorher|alte[nrs]? (?:Firma|Arbeit|Chef|Betrieb|Stelle))\b|ที่(?:ทำงาน)?เก่า|บริษัทเดิม|เมื่อก่อน|ตอนนั้น|ตอน(?:อยู่|ทำงานที่)/i;

/**
 * The role whose employer the answer names, else the only one that its years lie in. Who names neither speaks of the
 * job that they have.
 */
export function roleIn<Named extends Role>(answer: string, roles: readonly Named[]): Named | undefined {
  const named = entryNamedIn(roles)(answer);
  if (named) return named;
  const years = (answer.match(YEAR) ?? []).map(Number);
  const thisLong = ({ period }: Named) =>
    period &&
    years.every((year) => year >= (period.start.y ?? 0) && (period.end.present || year <= (period.end.y ?? 0)));
  const then = years.length ? roles.filter(thisLong) : roles;
  if (then.length <= 1) return then[0];
  return EARLIER.test(answer) ? undefined : then.find(({ period }) => period?.end.present);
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
