// Of the things that she has named somebody takes one: "the second one", "three o'clock".
import type { Errand, Offer } from "./desk";
import { jobSearchIn } from "./job-wish";
import { oneMeant } from "./meant";
import type { Setting } from "./state";
import { fitting, readWhen } from "./when";

const isAboutTime = ({ errand }: Offer) => errand.order === "book" || errand.order === "move";

export function taken(offer: Offer, said: string, { language, timeZone, now }: Setting): Errand | null {
  const { errand, options } = offer;
  if (errand.order === "jobs")
    return Object.values(jobSearchIn(said, language)).some(Boolean) ? { ...errand, said } : null;
  const when = readWhen(said, language, timeZone, now);
  if (isAboutTime(offer) && when.days.length + when.spans.length) {
    const times = options.map(({ id }) => id);
    const [chosen, ...others] = fitting(times, when, timeZone);
    // "Some time in the morning" takes none of them, and another time is looked for.
    const isOpen = when.days.length > 1 || when.spans.some(([from, to]) => from !== to);
    return chosen && !others.length && !isOpen
      ? { ...errand, chosen }
      : { ...errand, said, near: options[0]?.id ?? "" };
  }
  // "Shall I write?" is taken by a yes alone.
  if (!options.some(({ name }) => name)) return null;
  const chosen = oneMeant(said, options, ({ name }) => name);
  return chosen ? { ...errand, chosen: chosen.id } : null;
}
