import type { PlainProfile } from "../../contract/linkedin";
import { sentencesIn } from "../../text/words";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { filledUp } from "./profile";

const NAME = "\\p{Lu}[\\p{L}\\p{N}&'’-]{0,30}(?: (?:& )?\\p{Lu}[\\p{L}\\p{N}&'’-]{0,30}){0,4}";
/** "I work as a Buyer at Harbour Foods", "Ich bin Einkäuferin bei Nordwind". */
const ROLE_AT_EMPLOYER = new RegExp(
  `(?:^|[.!] |\\b(?:as|am|I['’]m|was|als|bin|war|[Cc]urrently) )(?:an? |the )?(?<title>\\p{L}[\\p{L}-]{0,30}(?: \\p{L}[\\p{L}-]{0,30}){0,3}?) (?:at|bei) (?<company>${NAME})`,
  "gmu",
);
/** Words of a sentence around the title, or of a wish. */
const NO_TITLE = /\b(?:I|as|an?|to|for|with|am|ich|als|mit|bin|currently)\b/i;
const WISH = /\b(?:want|hope|like to|looking|seeking|aim|dream|möchte|suche)\b/i;

/** Profile.csv alone lists neither roles nor skills: those that its About text names are offered for review. */
export function withWhatAboutNames(profile: PlainProfile): PlainProfile {
  const told = sentencesIn(profile.about).filter((sentence) => !WISH.test(sentence));
  const roles = told.flatMap((sentence) => rolesNamedIn(sentence.trim())).filter(({ title = "" }) => isJobTitle(title));
  const skills = new Map(mentionsIn(told.join("\n")).map(({ skill, written }) => [skill, written]));
  return filledUp({
    ...profile,
    experience: profile.experience.length ? profile.experience : roles,
    skills: profile.skills.length ? profile.skills : [...skills.values()],
  });
}

function rolesNamedIn(sentence: string) {
  return [...sentence.matchAll(ROLE_AT_EMPLOYER)].map(({ groups }) => ({
    title: groups?.title?.split(NO_TITLE).at(-1)?.trim(),
    company: groups?.company,
  }));
}
