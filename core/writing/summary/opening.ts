// The first sentence of a summary: title, years and employers.

import { isJob, yearsWorked } from "../../evidence/career";
import type { FactEntry, Facts } from "../../evidence/facts";
import { titleWithoutCapitals } from "../../reading/words/capitals";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { languageOf } from "../../wording/tidy";
import { isLearning, kindredRoles } from "../career";
import { atEmployer } from "../employers";
import type { Voice } from "./voice";

const FEWEST_YEARS = 2;
/** More is a misread date. */
const MOST_YEARS = 50;
/** "Leitung Einkauf" and "Internship" name a function, and nobody is one. */
const FUNCTION = /^\S*(?:ung|um|enz|ship)(?: |$)/;
const UNFINISHED = /expected|candidate|ongoing|vorauss|ohne abschluss|abgebrochen|studium|กำลังศึกษา/i;

/** A title as a sentence can hold it; "" when it is none that somebody can be. */
export function spokenTitle(written: string, language: LanguageCode): string {
  const title = titleWithoutCapitals(written.split(/[,(|:]| [-–—/] /)[0]?.trim() ?? "");
  return isJobTitle(title) && !TIME_OFF.test(title) && !FUNCTION.test(title) && (language === "th" || !isThai(title))
    ? title
    : "";
}

/** A degree that is still being worked for must not read as if it were held. */
export function isHeld({ title, period, notes }: FactEntry, today: Date): boolean {
  const isOver = period !== null && !period.end.present && period.end.y < today.getUTCFullYear();
  return isOver && title !== "" && !UNFINISHED.test([title, period.written, ...notes].join(" "));
}

/** `years` are those that it may name, `role` is the one that it speaks of. */
export function openingOf(facts: Facts, voice: Voice, language: LanguageCode, today: Date) {
  const jobs = facts.roles.filter(isJob);
  const [role] = jobs;
  if (!role) return { text: "", years: [], role };
  const title = spokenTitle(role.title, language);
  const [study] = facts.education;
  if (title && isLearning(role) && study && isHeld(study, today)) {
    const degree = study.organisation ? `${study.title} (${study.organisation})` : study.title;
    return { text: voice.graduate(degree, title, atEmployer(role.organisation, language)), years: [], role };
  }

  const kindred = kindredRoles(role, jobs);
  const since = role.period?.end.present ? role.period.start.y : null;
  // After other work, the years of the last role alone would sell the person short, and all years would claim too much.
  const isNewWork = kindred.length === 1 && jobs.filter((job) => !isLearning(job)).length > 1 && since !== null;
  const counted = isNewWork ? 0 : yearsWorked(kindred, today);
  const years = counted >= FEWEST_YEARS && counted <= MOST_YEARS ? counted : 0;
  const employers = [...new Set([role, ...kindred].map(({ organisation }) => organisation))];
  const joined = kindred.findLast(({ organisation }) => organisation === role.organisation)?.period?.start.y;
  const atLatest = yearsWorked(
    kindred.filter(({ organisation }) => organisation === role.organisation),
    today,
  );
  const lately = atLatest >= FEWEST_YEARS && atLatest < years ? atLatest : 0;
  // "Seit 2018 Gruppenleitung in der Kita": nobody is one, with or without eight years of experience.
  const remit = !title && since && FUNCTION.test(role.title) && languageOf(role.title, language) === language;
  const employer = atEmployer(role.organisation, language);
  if (remit && employer)
    return {
      text: voice.opening({ title: role.title, years: 0, lately: 0, employers: [employer], since }),
      years: [],
      role,
    };
  const known = title || spokenTitle(facts.person.headline, language);
  // "13 years of experience" in what?
  if (!known) return { text: "", years: [], role };
  const text = voice.opening({
    title: known,
    years,
    lately,
    employers: employers.map((name) => atEmployer(name, language)),
    since: since && years ? (joined ?? since) : since,
  });
  return { text, years: [years, lately].filter(Boolean), role };
}
