// What somebody is called at work, as a sentence can hold it.

import type { FactEntry } from "../evidence/facts";
import { titleWithoutCapitals } from "../reading/words/capitals";
import { isEmployer } from "../reading/words/organisations";
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { isLeading } from "../trades/leading";
import { isJobTitle, TIME_OFF } from "../trades/titles";
import { articleFor } from "../wording/english/words";

/** "Leitung Einkauf" and "Internship" name a function, and nobody is one. */
const FUNCTION = /^\S*(?:ung|um|enz|ship)(?: |$)/;
const UNFINISHED = /expected|candidate|ongoing|vorauss|ohne abschluss|abgebrochen|studium|กำลังศึกษา/i;

const PARTS = /[,(|:]| [-–—/] /;
const MOST_WORDS = 4;

/**
 * "" when it is no title that somebody can have. Beside a name that is surely an employer's, one that no table knows is a
 * title too: "ICT-Supporter 2nd Level, Pilatec AG".
 */
export function spokenTitle(written: string, language: LanguageCode, employer = ""): string {
  const title = titleWithoutCapitals(written.split(PARTS)[0]?.trim() ?? "");
  const isTitle =
    isJobTitle(title) || (isEmployer(employer) && !isEmployer(title) && title.split(" ").length <= MOST_WORDS);
  return isTitle && !TIME_OFF.test(title) && !FUNCTION.test(title) && (language === "th" || !isThai(title))
    ? title
    : "";
}

const SINCE =
  /^(?:ab|seit|since|from|ตั้งแต่(?:ปี)?) ?(?:\p{L}+ )?\d{4} (?:als |as )?| (?:ab|seit|since|from) (?:\p{L}+ )?\d{4}$/iu;

/** "Polymechaniker, ab 2013 Gruppenleiter": what somebody leads beside the trade that stands first, or by now; "" for nothing. */
export function titleOfLeader(written: string, language: LanguageCode): string {
  const [first = "", ...others] = written.split(PARTS);
  const titles = isLeading(first) ? [] : others.map((part) => part.trim().replace(SINCE, ""));
  // "acting chargehand" is no title that a table has.
  const isOne = (title: string) => isLeading(title) && !/\d/.test(title) && title.split(" ").length <= MOST_WORDS;
  const title = titles.find(isOne) ?? "";
  return spokenTitle(title, language) || title;
}

/** A degree that is still being worked for must not read as if it were held. */
export function isHeld({ title, period, notes }: FactEntry, today: Date): boolean {
  const isOver = period !== null && !period.end.present && period.end.y < today.getUTCFullYear();
  return isOver && title !== "" && !UNFINISHED.test([title, period.written, ...notes].join(" "));
}

/** There is only one of them, or many, or the sound of its first letters is not sure. */
const WITHOUT_ARTICLE =
  /^(?:(?:Head|Chief|Director|Vice|President|Owner|Founder|Co-[Ff]ounder)(?: |$))| (?:Staff|Crew|Personnel)$/u;

/** "a Data Analyst", "Head of Science". */
export function withArticle(title: string): string {
  if (WITHOUT_ARTICLE.test(title)) return title;
  const [first = ""] = title.split(" ");
  // "CNC", "HGV" and "SAP" are spelled out.
  const isSpelled = /^\p{Lu}{2,4}$/u.test(first);
  return `${isSpelled ? (/^[AEFHILMNORSX]/.test(first) ? "an" : "a") : articleFor(first.toLowerCase())} ${title}`;
}
