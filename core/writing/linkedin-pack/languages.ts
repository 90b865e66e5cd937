import type { Facts } from "../../evidence/facts";
import { languagesIn } from "../../reading/words/languages";
import { joined } from "../../text/joined";
import { skillOf } from "../../trades/skills/vocabulary";

/** "Englisch B1" has its own place on the profile. */
export const isLanguage = (name: string) => !skillOf(name) && (languagesIn(name).length > 0 || name.startsWith("ภาษา"));

/** Where no heading and no label names them: "Excel, Turkish, English". One may have been read as a skill. */
export const languagesAmongSkills = ({ skills, languages }: Facts): string[] =>
  [...skills.flatMap(({ name, level }) => (isLanguage(name) ? { text: name, level } : [])), ...languages].map(
    ({ text, level }) => joined([text, /[!?]/.test(level) ? "" : level], " "),
  );
