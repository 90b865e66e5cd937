// Whether somebody has led or taught others, as a demand wants it.
import { guidesOthers, namesColleagues } from "../../text/guides-others";
import { isLeading } from "../../trades/leading";

/** Whoever trains newcomers leads no team. */
const TEACHES =
  /(?<!\p{L})(?:train|taught|teach|mentor|coach|onboard|guid|einarbeit|eingearbeit|einweis|eingewies|angeleit|anleit|ausgebild|ausbild|geschul|schulung)\p{L}*|สอนงาน|(?:ฝึก)?อบรม/giu;

const leads = (line: string) => guidesOthers(line.replace(TEACHES, " "));

interface Work {
  titles: readonly string[];
  lines: readonly string[];
}

/** For a demand that is about others; whoever leads them teaches them too. */
export function showsGuiding(demand: string, { titles, lines }: Work): boolean {
  const shows = leads(demand) ? leads : guidesOthers;
  return titles.some(isLeading) || [...titles, ...lines].some(shows);
}

/** Whether a line tells of just what is asked: whoever is asked how they teach tells of no shift that they ran. */
export const answersOnGuiding = (line: string, asked: string): boolean =>
  namesColleagues(asked) &&
  guidesOthers(asked) &&
  (leads(asked) ? leads(line) : guidesOthers(line) && line.search(TEACHES) >= 0);
