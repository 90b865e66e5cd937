// What somebody is looking for. It is true because they say so, and no fact that they could confirm.
import { WANTED_JOB } from "../reading/person/details";

const OBJECTIVE =
  /^(?:to (?:obtain|secure|find|gain|join|work|lead|use|apply|contribute|become|build|develop|grow|pursue) |looking|seeking|aiming|now looking|i am (?:looking|seeking)|i (?:want|wish|would like) to |my (?:goal|aim|objective) is |ich suche|ich möchte|suche|gesucht|ต้องการ|มองหา)/i;

export const isObjective = (sentence: string) => OBJECTIVE.test(sentence) || isWantedJob(sentence);

/** "Position wanted: storekeeper" */
export function isWantedJob(text: string): boolean {
  const [label = "", ...told] = text.split(": ");
  return told.length === 1 && WANTED_JOB.test(label);
}
