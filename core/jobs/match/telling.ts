// What a résumé tells of a posting's demands without naming them.
import { termFinder } from "../../text/terms";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { isPaper } from "./posting-asks";
import { languagesAskedIn } from "./posting-conditions";
import { asksForMarks, showsMarks } from "./school-marks";
import { provingText, tellerOf } from "./tellers";
import { toldIn } from "./told";

const MOST_LINES = 300;

/** "Führerausweis Kat. B (Geschäftsautos vorhanden)" */
export const withoutRemark = (term: string) => term.replace(/ \([^)]*\)?$/, "");

/** A demand without anything that could be looked up by name. */
const isLoose = (demand: string) =>
  demand.includes(" ") &&
  !isPaper(demand) &&
  !asksForMarks(demand) &&
  !mentionsIn(demand).length &&
  !languagesAskedIn(demand).length;

export function tellingIn(resume: string, certifications: readonly string[]) {
  // Whoever lists "First Aid at Work" among their certificates has a first aid certificate.
  const certificates = certifications.map((name) => `${name} certificate Zertifikat`);
  const text = provingText([resume, ...certificates].join("\n"));
  const tells = tellerOf(text.split("\n").slice(0, MOST_LINES));
  const [presenceIn, hasMarks, told] = [termFinder(text), showsMarks(text), toldIn(text)];
  const known = new Map<string, boolean>();
  const isTold = (demand: string, isClose: boolean) =>
    told(demand, isClose) ||
    (!isClose &&
      ((isLoose(demand) && tells(demand)) || presenceIn(withoutRemark(demand)) === "matched" || hasMarks(demand)));
  return (demands: readonly string[], close: readonly string[]): string[] =>
    demands.filter((demand) => {
      const isClose = close.includes(demand);
      const key = `${isClose} ${demand}`;
      const found = known.get(key) ?? isTold(demand, isClose);
      known.set(key, found);
      return found;
    });
}
