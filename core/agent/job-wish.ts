// The jobs that somebody looks for, in the words by which they are searched: "reception work near Leicester, no Saturdays".
import { conditionsIn } from "../jobs/conditions";
import { countryOf } from "../jobs/places";
import { isCity } from "../reading/words/places";
import type { LanguageCode } from "../text/language";
import { sentencesIn, wordsIn } from "../text/words";
import { titleAmong } from "../trades/marks";
import { mentionsIn } from "../trades/skills/vocabulary";

/** What the page with all jobs is opened with; "" for what was not named. */
export interface JobSearch {
  work: string;
  hours: string;
  place: string;
}

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** What stands behind it is wanted, and what stands before it is what they have. */
const WANTS: Patterns = {
  en: /(?<!\p{L})(?:i(?:['’]?m| am) (?:looking|searching|hoping|after|trying to (?:get|move|find|change))|i(?:['’]d| would) (?:like|love|rather|prefer)|i want|(?:look|search) for|find me|(?:get|move) (?:in)?to)(?!\p{L})/iu,
  de: /(?<!\p{L})(?:ich such\p{L}*|such\p{L}* ich|ich (?:will|möchte|hätte gern|würde gern)|(?:möchte|will) ich|such\p{L}* (?:mir|sie|nach)|am liebsten|lieber)(?!\p{L})/iu,
  th: /อยาก(?:ได้|หา|ทำ|เปลี่ยน|ย้าย)?|หางาน|ขอ(?:งาน|ที่)|สมัครงาน/,
};
const LEADS_TO_PLACE =
  /(?<!\p{L})(?:in|near|around|round|outside|of|to|from|at|or|and|for|bis|nach|bei|um|von|raum|nähe|oder|und|aus|auch|richtung)$|,$/iu;
const NAME = /(?<![\p{L}-])\p{Lu}[\p{L}’'-]+(?: (?:upon|am|an der|bei|on) \p{Lu}\p{L}+| \p{Lu}[\p{L}-]+)?/gu;

/** Towns stand behind "in" or "near", or beside another town: "Essen" is a meal too. */
function townsIn(text: string): string[] {
  // Many type without capitals: "jobs in hamburg".
  const pattern = text === text.toLowerCase() ? /\p{L}{3,}/gu : NAME;
  const names = [...text.matchAll(pattern)].flatMap(({ 0: name, index }) => {
    const town = [name, name.split(" ")[0] ?? "", name.charAt(0).toUpperCase() + name.slice(1)].find(isCity);
    return town ? { town, index, before: text.slice(0, index).trim() } : [];
  });
  const isNamed = ({ before, town, index }: (typeof names)[number], at: number) =>
    /^$|[.!?]$/.test(before)
      ? names[at + 1] !== undefined || index + town.length >= text.length - 1
      : LEADS_TO_PLACE.test(before);
  return names.filter(isNamed).map(({ town }) => town);
}

const LEADS_TO_THAI_PLACE = /(?:ใน|ที่|แถว|หรือ|จังหวัด|เมือง|อยู่)(?=([\u0e00-\u0e7f]+))/g;
const [SHORTEST_THAI_TOWN, LONGEST_THAI_TOWN] = [3, 14];
function thaiTownsIn(text: string): string[] {
  return [...text.matchAll(LEADS_TO_THAI_PLACE)].flatMap(([, run = ""]) => {
    for (let length = Math.min(run.length, LONGEST_THAI_TOWN); length >= SHORTEST_THAI_TOWN; length--)
      if (countryOf(run.slice(0, length))) return run.slice(0, length);
    return [];
  });
}

/** "I'm done with nights", in the word that the search knows for it. */
const NOT_WANTED =
  /(?<!\p{L})(?:no|nae|not|never|without|except|done with|out of|off|sick of|away from|ohne|kein\p{L}*|keen\p{L}*|koan\p{L}*|nicht|ned|nid|nüm|weg von|satt|außer)(?!\p{L})|ไม่|บ่|หยุด|ยกเว้น/iu;
/** "Dental work, no more kitchens": that far it names what they do not want. */
const UNWANTED = new RegExp(
  `(?:${NOT_WANTED.source})(?:[\\u0e00-\\u0e7f]+|.*?(?=[,.;!?]|$| (?:and|but|into|und|aber|sondern|lieber) ))`,
  "giu",
);
const WITHOUT: Readonly<Record<LanguageCode, string>> = { en: "no", de: "ohne", th: "ไม่" };
const LONGEST_CONDITION = 3;
/** "Part-time", "no Saturdays": the hours that the search knows, as they were said. */
function conditionsNamed(text: string, language: LanguageCode): string[] {
  // Thai sets a blank where others set a comma.
  const ends = language === "th" ? /[\s,.;!?]+|แต่/u : /[,.;!?]+|(?<!\p{L})(?:but|aber)(?!\p{L})/u;
  return text.split(ends).flatMap((part) => {
    const words = part.split(/\s+/).filter(Boolean);
    for (let length = 1; length <= LONGEST_CONDITION; length++)
      for (let at = 0; at + length <= words.length; at++) {
        const run = words.slice(at, at + length).join(" ");
        const { conditions, rest } = conditionsIn(run);
        if (!conditions.length) continue;
        // Thai sets no blanks: of "อยากได้งานประจำ" only the end is a condition.
        const from = rest.indexOf(" ");
        const named = run.slice(from, run.length - (rest.length - from - 1));
        return [NOT_WANTED.test(part) && !NOT_WANTED.test(named) ? `${WITHOUT[language]} ${named}` : named];
      }
    return [];
  });
}

/** "Forklift jobs", "Stellen als Springer": a trade that no list has. */
const NAMED_WORK: Patterns = {
  en: /(?<!\p{L})(?!(?:any|some|the|those|these|more|other|new|good|which|what|for|of|find|no|your|my|me)(?!\p{L}))(\p{L}{3,}) (?:jobs|work)(?!\p{L})|(?:jobs?|work) as an? (\p{L}+)/iu,
  de: /(?:jobs?|stellen?|arbeit|was) als (\p{L}+)/iu,
  th: /งาน(?!ที่|ใน|แถว|ใกล้|ประจำ|ให้)([\u0e00-\u0e7f]{3,12}?)(?=ที่|ใน|แถว|\s|$)/,
};

const NO_TRADE = /^(?:it|ta|ร้าน|งาน)$/;
function workIn(wanted: string, language: LanguageCode): string {
  const words = wordsIn(wanted);
  const { at = 0, length = 0 } = titleAmong(words) ?? {};
  const spaced = words.slice(at, at + length).join(" ");
  // Thai sets no blanks.
  const title = wanted.toLowerCase().includes(spaced) ? spaced : spaced.replaceAll(" ", "");
  const from = title ? wanted.toLowerCase().indexOf(title) : -1;
  const written = from < 0 ? title : wanted.slice(from, from + title.length);
  // "I want to save it" names no trade.
  if (written && !NO_TRADE.test(written)) return written;
  // "Plastering or labouring": what is done there names the work too.
  return NAMED_WORK[language].exec(wanted)?.slice(1).find(Boolean) ?? mentionsIn(wanted)[0]?.written ?? "";
}

/** "But these are all in Leeds. Is there anything nearer?", "A café in Linz? No, in Graz". */
const OF_WHAT_THEY_SAW = /\?$|(?<!\p{L})(?:these|those|they|the[ys]['’]re|die|das) (?:are|is|were|sind|ist)(?!\p{L})/iu;
function wishedIn(text: string): string {
  const sentences = sentencesIn(text);
  return sentences.filter((sentence, at) => at === sentences.length - 1 || !OF_WHAT_THEY_SAW.test(sentence)).join(" ");
}

/** They say what they look for, and do not ask for the jobs that there are. */
export const tellsWish = (text: string, language: LanguageCode): boolean => WANTS[language].test(wishedIn(text));

export function jobSearchIn(text: string, language: LanguageCode): JobSearch {
  const said = wishedIn(text);
  const wish = WANTS[language].exec(said);
  const towns = language === "th" ? thaiTownsIn(said) : townsIn(said);
  const wanted = towns.reduce((rest, town) => rest.replace(town, " "), said.slice(wish?.index ?? 0));
  return {
    work: workIn(wanted.replace(UNWANTED, " "), language),
    hours: conditionsNamed(wanted, language).join(" "),
    place: towns[0] ?? "",
  };
}
