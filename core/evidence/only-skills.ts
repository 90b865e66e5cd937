// A line that names nothing but programs, tools or languages belongs among the skills, and to no job.
import { languageNamed } from "../reading/words/languages";
import { skillOf } from "../trades/skills/vocabulary";

/** "I can use VLOOKUP and Pivot", "Kann SAP bedienen", "ใช้ Excel กับ SAP ได้" */
const CAN =
  /^(?:I |ich |ผม|ดิฉัน|ฉัน)?(?:can )?(?:(?:use|know|speak|work with|kann|nutze|kenne|spreche|beherrsche|arbeite mit) |(?:สามารถ)?(?:ใช้(?:งาน|โปรแกรม)?|พูด) ?)| (?:bedienen|nutzen|benutzen|anwenden|sprechen)$| ?(?:ได้(?:ดี|คล่อง)?|เป็น|คล่อง)$/giu;
const AND = /, | (?:and|und|sowie|&) | ?(?:และ|กับ) ?/u;
/** Beside a known program: "Pivot". */
const NAME = /^\p{Lu}[\p{L}\d+#.]*$/u;

const isKnown = (name: string) => {
  const skill = skillOf(name);
  return skill ? !skill.isPaper : languageNamed(name) !== undefined;
};

/** Nothing where the line tells of anything else. */
export function skillsAlone(line: string): string[] {
  const names = line.replace(CAN, "").split(AND);
  const isProgram = names.some((name) => skillOf(name)?.isProduct);
  return names.every((name) => isKnown(name) || (isProgram && NAME.test(name))) ? names : [];
}
