// What somebody is called at work, as a sentence can hold it.

import { namesSeveralPosts } from "../evidence/contradictions";
import type { FactEntry } from "../evidence/facts";
import { titleWithoutCapitals } from "../reading/words/capitals";
import { isEmployer } from "../reading/words/organisations";
import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";
import { isThai, thaiJoin } from "../text/thai";
import { isLeading } from "../trades/leading";
import { isJobTitle, TIME_OFF, workIn } from "../trades/titles";
import { articleFor } from "../wording/english/words";
import { capitalised } from "../wording/rule";

/** "Leitung Einkauf", "Internship" and "Verantwortlich für 3 Objekte" name a function, and nobody is one. */
const FUNCTION = /^\S*(?:ung|um|enz|ship)(?: |$)|^(?:verantwortlich|zuständig|responsible|in charge) /i;
/** How the names of people who work end, whatever they do: "Crematorium Technician", "Leichtflugzeugbauer". */
const NAMES_SOMEBODY =
  /\p{Ll}(?: (?:[Mm]an|[Ww]oman|[Hh]and)|er|[aeio]r|ian|ist|ant|man|men|woman|person|hand|clerk|officer|nurse|chef|erin|orin|istin|[ae]nt(?:in)?|eur(?:in)?|kraft|mann|frau|wirt(?:in)?|hilfe)(?: (?:I{1,3}|IV|[1-4]))?$/u;
const OWNS = /^(?:(?:co-)?(?:owner|founder)|proprietor|inhaber(?:in)?|gründer(?:in)?|เจ้าของ)$/iu;
/** "Tindall Shearing Contractors" are a firm. */
const SEVERAL = /\p{Ll}(?:ers|ors|ists|ants)$/u;
const UNFINISHED = /expected|candidate|ongoing|vorauss|ohne abschluss|abgebrochen|studium|กำลังศึกษา/i;

const PARTS = /[,(|:]|(?<!import) [-–—/] | [-–—/] (?!export)/i;
const MOST_WORDS = 4;
/** "Filialleiterin 80 %" */
const WORKLOAD = / \d+(?: ?[–-] ?\d+)? ?%$/;
/** "Quality Controller (QC) Senior": the name goes on behind its own letters. */
const OWN_LETTERS = /^([^,()|]+) \(\p{Lu}{2,5}\) ?(?=\p{L})/u;

/** "Head Nurse (Acting)" is not yet the head nurse. */
const FOR_NOW = /^[^,(|]+ \((Acting|Interim)\)/i;

/** "Farm Hand, later Manager", "FLT Driver then Charge Hand", "Gesellin, seit 2020 Meisterin" */
const NEXT_STAGE = pattern("iu")`
  (?<=[\p{L}\p{M})])(?:[,;]? | ?[(/–→-] ?)(?:(?:and|und) )?(?:
  (?:then|later|subsequently|promoted to|now|dann|danach|später|inzwischen|jetzt|
  (?:since|from|ab|seit) (?:\p{L}+ )?\d{4})(?: als| as)?(?: an?)? (?=\p{L})|
  (?<=→ ?)|(?:ต่อมา|ภายหลัง|ปัจจุบัน)(?:เป็น)? ?)`;

const stagesIn = (written: string): string[] => {
  const [first = "", ...others] = written.split(NEXT_STAGE).map((stage) => stage.replace(/^([^()]*)\)$/, "$1"));
  const later = others.filter((stage) => isJobTitle(stage) || isLeading(stage) || NAMES_SOMEBODY.test(stage));
  return later.length ? [first, ...later] : [written];
};

/** Whether a title tells what somebody was first and what they became: no stage of it lasted as long as the job. */
export const hasStages = (written: string): boolean => stagesIn(written).length > 1 || namesSeveralPosts(written);

/**
 * "" when it is no title that somebody can have. Of several stages it is the last. Beside a name that is surely an
 * employer's, one that no table knows is a title too: "ICT-Supporter 2nd Level, Pilatec AG".
 */
export function spokenTitle(written: string, language: LanguageCode, employer = ""): string {
  const stages = stagesIn(written);
  return stages.map((stage) => spokenStage(stage, language, employer, stages.length > 1)).findLast(Boolean) ?? "";
}

function spokenStage(written: string, language: LanguageCode, employer: string, isBeside: boolean): string {
  const [letters = "", name = ""] = OWN_LETTERS.exec(written) ?? [];
  const parts = thaiJoin(name, workIn(written.slice(letters.length)))
    .split(PARTS)
    .map((part) => part.trim().replace(WORKLOAD, ""));
  // "Owner / Farrier" says the work second.
  const work = OWNS.test(parts[0] ?? "") ? parts.find((part) => !OWNS.test(part) && isJobTitle(part)) : undefined;
  const title = titleWithoutCapitals(work ?? parts[0] ?? "");
  const isShort = !isEmployer(title) && title.split(" ").length <= MOST_WORDS;
  const namesSomebody = isShort && NAMES_SOMEBODY.test(title);
  const isTitle =
    isJobTitle(title) ||
    (isShort && isEmployer(employer)) ||
    (namesSomebody && (employer !== "" || isBeside || parts.length > 1));
  const isFunction = FUNCTION.test(title) && !namesSomebody;
  return isTitle &&
    !TIME_OFF.test(title) &&
    !isFunction &&
    !SEVERAL.test(title) &&
    (language === "th" || !isThai(title))
    ? [capitalised(FOR_NOW.exec(written)?.[1] ?? ""), title].filter(Boolean).join(" ")
    : "";
}

/** "Laborant/in", "Hörakustiker:in", "Erzieher(in)" */
const BOTH_FORMS = /(?<=\p{Ll}{3})(?:[*:_·]|\/-?|\()in\)?(?![\p{L}])/gu;
/** "Zimmerergeselle/-gesellin", "Kaufmann/-frau" */
const ENDS_OTHERWISE = /(?<!\p{L})(\p{L}+)\/-(\p{Ll}{2,}(?:in|frau)|frau)(?!\p{L})/gu;
const HERS = /\p{Ll}(?:erin|orin|istin|[ae]ntin|eurin|login|sellin|pertin|frau|gestellte)(?!\p{L})/u;
const HIS = /\p{Ll}(?:er|or|ist|[ae]nt|eur|loge|selle|perte|mann)(?!\p{L})/u;

/** "Bankkaufmann/-kauffrau" as "Bankkauffrau"; "Facharzt/-ärztin", which changes its vowel, as it stands. */
function hersOf(both: string, his: string, end: string): string {
  const start = his.toLowerCase().lastIndexOf(end === "frau" ? "mann" : end.slice(0, 4));
  return start < 0 ? both : capitalised(his.slice(0, start) + end);
}

/** "Leitende Expertin / Leitender Experte" names one post twice. */
function wholeForms(title: string): { hers: string; his: string } | undefined {
  const forms = title.split(" / ");
  const [one = [], other = []] = forms.map((form) => form.split(" "));
  const isSame = one.length === other.length && one.every((word, at) => other[at]?.startsWith(word.slice(0, 5)));
  const [hers, another] = forms.filter((form) => /in$/.test(form));
  const his = forms.find((form) => form !== hers);
  return forms.length === 2 && isSame && hers && his && !another ? { hers, his } : undefined;
}

/** A post that names women and men, as the person names themselves; in doubt as it stands. */
export function titleInOwnForm(title: string, ownTitles: readonly string[]): string {
  // "Pflege meiner Mutter" ends like "Bäcker".
  const own = ownTitles.filter(isJobTitle).map((one) => one.replace(BOTH_FORMS, "/"));
  const whole = wholeForms(title);
  if (own.some((one) => HERS.test(one)))
    return whole?.hers ?? title.replace(ENDS_OTHERWISE, hersOf).replace(BOTH_FORMS, "in");
  return own.some((one) => HIS.test(one))
    ? (whole?.his ?? title.replace(ENDS_OTHERWISE, "$1").replace(BOTH_FORMS, ""))
    : title;
}

const SINCE =
  /^(?:ab|seit|since|from|ตั้งแต่(?:ปี)?) ?(?:\p{L}+ )?\d{4} (?:als |as )?| (?:ab|seit|since|from) (?:\p{L}+ )?\d{4}$/iu;

const LATER = /^(?:then|later|now|dann|danach|später|jetzt|inzwischen) /i;

/** Whoever passed the exam may lead nobody. */
const MASTER = /meister(?:in)?$|^master /i;

/** "Polymechaniker, ab 2013 Gruppenleiter": what somebody leads beside the trade that stands first, or by now; "" for nothing. */
export function titleOfLeader(written: string, language: LanguageCode): string {
  const [first = "", ...others] = written.split(PARTS);
  const titles =
    isLeading(first) && !MASTER.test(first)
      ? []
      : others.map((part) => part.trim().replace(/\)$/, "").replace(SINCE, "").replace(LATER, ""));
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
  const isSpelled = /^\p{Lu}{1,4}(?:&|$)/u.test(first);
  const bySound = (isSpelled ? /^[AEFHILMNORSX]/ : /^[AEIOU]/i).test(first) ? "an" : "a";
  return `${(!isSpelled && articleFor(first.toLowerCase())) || bySound} ${title}`;
}
