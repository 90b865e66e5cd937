// Of the things that she has named somebody takes one, or none: "the second one", "leave it, I'll come back to you".
import type { Clause } from "./clauses";
import type { Errand, Offer } from "./desk";
import { objectOf } from "./intents";
import { oneMeant } from "./meant";
import { SURE, SURE_ORDER } from "./place";
import type { Setting } from "./state";
import { fitting, readWhen } from "./when";

export const isAboutTime = ({ errand }: Pick<Offer, "errand">) => ["book", "move"].includes(errand.order);
export function namesTime(heard: string, { language, timeZone, now }: Setting): boolean {
  const { days, spans } = readWhen(heard, language, timeZone, now);
  return days.length + spans.length > 0;
}

/** "Leave it just now, I'll come back to you": of the times that she named they want none. */
export const PUTS_OFF =
  /(?<!\p{L})(?:(?<!(?:not|n['’]t) )(?:leave|forget) it(?! at| as)|not (?:just )?now|another time|(?:come|get) back to you|let you know|ein andermal|(?:ich )?meld\p{L}* mich|lass(?:en)? (?:wir |sie )?(?:es|das)(?! bei)|vergiss|vergessen sie)(?!\p{L})|ไว้(?:ก่อน|ทีหลัง|วันหลัง)|ไม่เป็นไร|เดี๋ยว(?:บอก|ติดต่อ|ทัก)/iu;

/** One of the things that she has named: "the second one", "three o'clock", or the words that she asked for. */
export function taken(
  { errand, options }: Offer,
  heard: string,
  clauses: readonly Clause[],
  setting: Setting,
): Errand | null {
  const { language, timeZone, now } = setting;
  const { order: wanted } = errand;
  const isOther = clauses.some(({ kind, intent, chance }) =>
    kind === "order" ? intent !== wanted && chance >= SURE_ORDER : kind !== "answer" && chance >= SURE[kind],
  );
  // Asked for any words, somebody who gives the order again has not said them.
  const isAgain = clauses.some(({ intent, chance }) => intent === wanted && chance >= SURE.order);
  if (!options.length) return isOther || isAgain ? null : { ...errand, chosen: heard };
  const when = readWhen(heard, language, timeZone, now);
  if (isAboutTime({ errand }) && when.days.length + when.spans.length) {
    const times = options.map(({ id }) => id);
    const [chosen, ...others] = fitting(times, when, timeZone);
    // "Some time in the morning" takes none of them.
    const isOpen = when.days.length > 1 || when.spans.some(([from, to]) => from !== to);
    return chosen && !others.length && !isOpen ? { ...errand, chosen } : null;
  }
  const isYes = clauses.every(({ kind, intent }) => kind === "yes" || intent === wanted);
  const named = objectOf(heard, language) || heard;
  const chosen =
    oneMeant(named, options, ({ name }) => name) ??
    oneMeant(heard, options, ({ name }) => name) ??
    (isYes && options.length === 1 ? options[0] : undefined);
  return chosen ? { ...errand, chosen: chosen.id } : null;
}
