// What somebody is looking for. It is true because they say so, and no fact that they could confirm.
import { WANTED_JOB } from "../reading/person/details";
import { isThai } from "../text/thai";

const OBJECTIVE =
  /^(?:to (?:obtain|secure|find|gain|join|work|lead|use|apply|contribute|become|build|develop|grow|pursue) |looking|seeking|aiming|now looking|i am (?:looking|seeking)|i (?:want|wish|would like) to |my (?:goal|aim|objective) is |ich suche|ich möchte|suche|gesucht|ต้องการ|มองหา)/i;

export const isObjective = (sentence: string) => OBJECTIVE.test(sentence) || isWantedJob(sentence);

const isWantedJob = (text: string) => WANTED_JOB.test(text.split(": ", 1)[0] ?? "");

/** What follows could be said to any employer: "… where I can use my skills and contribute to your success". */
const FOR_ANYBODY =
  /,? (?:where|in which|wherein|that (?:will )?(?:allows?|enables?|offers?|gives?)|to (?:use|utili[sz]e|apply|enhance) my|in (?:de[rm]|die)(?= ich)|bei de[rm](?= ich)|um meine)\b.*/iu;
const NAMES_NOTHING =
  /(?:an?|the|eine?n?|challenging|suitable|good|responsible|new|neue|long-term|full-time) (?:position|job|role|opportunity|employment|career|work|company|stelle|arbeit|herausforderung|position|anstellung)\.?$/i;

/** The part of an objective that tells one person's from another's; "" where there is none. */
export function aimOf(sentence: string): string {
  // "ตำแหน่งที่สนใจ: นักบัญชี" is a line of a form.
  if (isWantedJob(sentence)) return isThai(sentence) ? sentence.replace(/^[^:]*: /, "สนใจตำแหน่ง") : "";
  const core = sentence.replace(FOR_ANYBODY, "");
  if (NAMES_NOTHING.test(core)) return "";
  return core === sentence ? sentence : `${core}.`;
}
