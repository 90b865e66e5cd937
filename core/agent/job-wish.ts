// The jobs that somebody looks for, in the words by which they are searched: "reception work near Leicester, no Saturdays".
import { conditionsIn } from "../jobs/conditions";
import { countryOf } from "../jobs/places";
import { isCity } from "../reading/words/places";
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { titleAmong } from "../trades/marks";
import { asksHer } from "./asking";
import { tellsDeedOf } from "./fact";

/** What the page with all jobs is opened with; "" for what was not named. */
export interface JobSearch {
  work: string;
  hours: string;
  place: string;
}

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** What stands behind it is wanted, and what stands before it is what they have. */
const WANTS: Patterns = {
  en: /(?<!\p{L})(?:i(?:['’]m| am) (?:looking|searching|hoping|after|trying to (?:get|move|find|change))|i(?:['’]d| would) (?:like|love|rather|prefer)|i want|(?:look|search) for|find me|(?:get|move) (?:in)?to)(?!\p{L})/iu,
  de: /(?<!\p{L})(?:ich such\p{L}*|such\p{L}* ich|ich (?:will|möchte|hätte gern|würde gern)|(?:möchte|will) ich|such\p{L}* (?:mir|sie|nach)|am liebsten|lieber)(?!\p{L})/iu,
  th: /อยาก(?:ได้|หา|ทำ|เปลี่ยน|ย้าย)?|หางาน|ขอ(?:งาน|ที่)|สมัครงาน/,
};
/** Not every wish is one for work: "I'd like to see my resume". */
const WORK: Patterns = {
  en: /(?<!\p{L})(?:jobs?|work|vacanc(?:y|ies)|position|roles?|something (?:in|near|with|else|closer|on)|anything (?:in|near|with|on)|out of|away from|into|become)(?!\p{L})/iu,
  de: /(?<!\p{L})(?:wechseln|jobs?|stellen?|arbeit|irgendwas|(?:et)?was (?:in|bei|mit|ohne|im|als|anderes|neues|näher|wo)|weg von|raus aus)(?!\p{L})/iu,
  th: /งาน(?!ที่ทำ)/,
};

const LEADS_TO_PLACE =
  /(?<!\p{L})(?:in|near|around|round|outside|of|to|from|at|or|and|for|bis|nach|bei|um|von|raum|nähe|oder|und|aus|auch|richtung)$|,$/iu;
const NAME = /(?<![\p{L}-])\p{Lu}[\p{L}’'-]+(?: (?:upon|am|an der|bei|on) \p{Lu}\p{L}+| \p{Lu}[\p{L}-]+)?/gu;

/** Towns stand behind "in" or "near", or beside another town: "Essen" is a meal too. */
export function townsIn(text: string): string[] {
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
  /(?<!\p{L})(?:no|not|never|without|except|done with|out of|off|sick of|away from|ohne|kein\p{L}*|nicht|weg von|satt|außer)(?!\p{L})|ไม่|หยุด|ยกเว้น/iu;
/** "Dental work, no more kitchens": that far it names what they do not want. */
const UNWANTED = new RegExp(
  `(?:${NOT_WANTED.source})(?:[\\u0e00-\\u0e7f]+|.*?(?=[,.;!?]|$| (?:and|but|into|und|aber|sondern|lieber) ))`,
  "giu",
);
const WITHOUT: Readonly<Record<LanguageCode, string>> = { en: "no", de: "ohne", th: "ไม่" };
const LONGEST_CONDITION = 3;
/** "Part-time", "no Saturdays": the hours that the search knows, as they were said. */
function conditionsNamed(text: string, language: LanguageCode): string[] {
  return text.split(/[,.;!?]+|(?<!\p{L})(?:but|aber)(?!\p{L})|แต่/u).flatMap((part) => {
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
  th: /งาน(?!ที่|ใน|แถว|ประจำ|ให้)([\u0e00-\u0e7f]{3,12}?)(?=ที่|ใน|แถว|\s|$)/,
};

const NO_TRADE = /^(?:it|ta|ร้าน|งาน)$/;
function workIn(wanted: string, language: LanguageCode): string {
  const words = wordsIn(wanted);
  const { at = 0, length = 0 } = titleAmong(words) ?? {};
  const title = words.slice(at, at + length).join(" ");
  const from = title ? wanted.toLowerCase().indexOf(title) : -1;
  const written = from < 0 ? title : wanted.slice(from, from + title.length);
  // "I want to save it" names no trade.
  if (written && !NO_TRADE.test(written)) return written;
  return NAMED_WORK[language].exec(wanted)?.slice(1).find(Boolean) ?? "";
}

/** "Is there anything on days around Hull?" asks for others than those on the screen. */
const ASKS_FOR_MORE =
  /(?<!\p{L})(?:(?:is|are) there (?:any|owt|something|some|more|other)\p{L}*|gibt(?:['’]?s| es)? (?:da |dort |denn |auch |noch )*(?:et)?(?:was|stellen|jobs))(?!\p{L})|มี(?:งาน|ร้าน).*(?:ไหม|บ้าง)/iu;
export const asksForMoreJobs = (said: string): boolean => ASKS_FOR_MORE.test(said);

/** "The second one", said of the jobs that stand on the screen. */
export const POINTS =
  /^\P{L}*(?:do|would|what do|how much do|when do) they (?!take |mind |want me)|^\P{L}*was (?:zahlen|wollen) die|(?<!\p{L})(?:der|die|das|den) (?:in|im|bei|beim|mit|am) |\b(?:first|second|third|last|other|that|this|which) (?:one|two|job)s?\b|\b(?:the ones? (?:in|at|with|near)|of them|those|the (?:first|second|third|other two))\b|(?<!\p{L})(?:der|die|das|den|dem) (?:erste|zweite|dritte|letzte|andere)[nr]?(?!\p{L})|(?:einer|eine|keiner|welche) (?:davon|dabei)|อัน(?:แรก|ที่|นั้น|นี้|ไหน)|งาน(?:แรก|ที่(?:สอง|สาม|หนึ่ง)|นั้น|นี้)/iu;

/** "Which jobs would suit me" means none that she has named. */
export const pointsAtOne = (said: string): boolean =>
  POINTS.test(said) && !/(?<!\p{L})(?:jobs|stellen)(?!\p{L})/iu.test(said);

/** Whether jobs are spoken of at all. */
export const namesJobs = (said: string, language: LanguageCode): boolean => WORK[language].test(said);

export function jobSearchIn(said: string, language: LanguageCode): JobSearch {
  const wish = WANTS[language].exec(said);
  const towns = language === "th" ? thaiTownsIn(said) : townsIn(said);
  const wanted = towns.reduce((rest, town) => rest.replace(town, " "), said.slice(wish?.index ?? 0));
  return {
    work: workIn(wanted.replace(UNWANTED, " "), language),
    hours: conditionsNamed(wanted, language).join(" "),
    place: towns[0] ?? "",
  };
}

/** "Stock controller jobs, days only" */
const JOBS =
  /(?<!\p{L})(?:jobs|vacancies|something (?:in|near)|stellen|stellenangebote|(?:et)?was in)(?!\p{L})|หางาน/iu;

const RATHER = /(?<!\p{L})(?:am liebsten|ideally|preferably)(?!\p{L})|ยิ่งดี/iu;

/** "Hull would do too", "nur Frühschicht": it narrows what is searched. */
const NARROWS =
  /(?<!\p{L})(?:within|near|around|miles|only|not|no|rather|preferably|possible|or|too|fine|would do|nur|nicht|höchstens|am liebsten|lieber|geht|ginge|bis|oder|umkreis|auch|km|kilometer)(?!\p{L})|ขอ|ก็ได้|ไม่|แถว|หรือ/iu;
/** "I don't really want to get into that" */
const WANTS_NOT = /(?<!\p{L})(?:don['’]?t|do not|not) (?:really )?(?:want to|wanna|like to)(?!\p{L})/iu;
/** "I'm a baker, since 2009 in Oldenburg" */
const OF_ONESELF = /(?<!\p{L})(?:i['’]?m|i am|my|since|seit|ich bin|meine?)(?!\p{L})|ตั้งแต่|ตอนนี้/iu;

/** "I'm looking for something near Leeds", and of jobs that are on the screen also "Hull would do too". */
export function wishesForWork(said: string, language: LanguageCode, isAtJobs: boolean): boolean {
  if (asksHer(said, language) || WANTS_NOT.test(said)) return false;
  if (WANTS[language].test(said) && WORK[language].test(said)) return true;
  // "In Dresden or Radebeul, best of all a school."
  if (RATHER.test(said) && jobSearchIn(said, language).place) return true;
  // "I've got the kids" is a reason, and "I worked in Derby" a deed.
  if (OF_ONESELF.test(said) || tellsDeedOf(said.split(/[,.;]/)[0] ?? "", language)) return false;
  const { work, hours, place } = jobSearchIn(said, language);
  return (isAtJobs && NARROWS.test(said) && hours + place !== "") || (JOBS.test(said) && work + place !== "");
}
