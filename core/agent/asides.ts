// What people tell beside their answer: of their family and of their mood. Neither belongs into a résumé.
import type { LanguageCode } from "../text/language";
import { meaningOf } from "./intents";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

const ENGLISH_FAMILY =
  "(?:my|our) (?:late )?(?:dad|father|mum|mom|mother|husband|wife|partner|son|daughter|brother|sister|nan|gran\\p{L}*|kids?|children|baby|little one)s?";
const GERMAN_FAMILY =
  "(?:mein|unser)e? (?:vater|papa|mutter|mama|mann|frau|partner|partnerin|sohn|tochter|bruder|schwester|opa|oma|kinder|kind|baby|kleine[rs]?)";

/** "After my dad died", "but then my wife got ill". "I looked after my mum" is work. */
const OF_FAMILY: Patterns = {
  en: new RegExp(
    `[,\\s]*(?<!\\blook(?:s|ed|ing)? )\\b(?:(?:(?:just|right|shortly) )?(?:after|before|when|while|because|since|the year) ${ENGLISH_FAMILY}(?! and (?:i|me)\\b) [^,.;!?]+?|(?:and|but)(?: then)? ${ENGLISH_FAMILY} (?:died|passed away|(?:got|fell|was) (?:very |so )?(?:ill|sick|poorly|born)))(?=\\s*[,.;!?]|\\s+(?:so|and|but|then|i|we|they|it)\\b|$)`,
    "giu",
  ),
  de: new RegExp(
    `[,\\s]*(?<!\\p{L})(?:(?:kurz )?(?:nachdem|bevor|als|weil|während|seit) ${GERMAN_FAMILY}(?! und ich) [^,.;!?]+? (?:war|ist|wurde|hat|hatte|kam|ging|musste)|(?:und|aber) dann (?:ist|wurde|war) ${GERMAN_FAMILY} (?:gestorben|krank(?: geworden)?))(?!\\p{L}),?`,
    "giu",
  ),
  th: /\s*(?:หลัง(?:จาก)?(?:ที่)?|ตอน(?:ที่)?|เพราะ(?:ว่า)?|ก่อน(?:ที่)?)(?:คุณ)?(?:พ่อ|แม่|สามี|ภรรยา|แฟน|ลูก|ยาย|ตา)(?:เสียชีวิต|เสีย|ตาย|ป่วย|ไม่สบาย|เข้าโรงพยาบาล)(?:ไป)?(?:แล้ว)?/g,
};
/** What joined them. */
const LEFT_OVER = /[\s,]+(?:and|but|so|because|und|aber|also|weil)?$/i;

/** Where somebody can begin to speak of something else: speech has no full stops. */
const PARTS: Patterns = {
  en: /(?<=[.!?;,])\s+|\s+(?=(?:(?:and|but|because|so) )?(?:i'm|i am|i've|i feel|i hate|it's been|it makes me)\s)/i,
  de: /(?<=[.!?;,])\s+|\s+(?=(?:(?:und|aber|weil|also) )?(?:ich bin|ich hab|ich habe|ich fühle|mir)\s)/i,
  th: /(?<=[.!?;,])\s*|\s+/,
};
const SURELY = 0.75;

/** "Welding, but I've never done it": without that part it would claim the opposite, so she asks about all of it. */
const DENIES_ITSELF: Patterns = {
  en: /\S\W+(?:\w+\W+){0,4}never (?:really |actually )?(?:done|tried|used|had|made) (?:it|that|this|one|any)\b/i,
  de: /\S.*(?<!\p{L})(?:das|es|so ?was|so ?etwas|die|den) (?:\p{L}+ ){0,2}(?:noch )?nie(?:mals)? (?:gemacht|probiert|benutzt|gehabt)/iu,
  th: /\S.*แต่(?:\S{0,8})ไม่เคย/,
};
export const deniesItself = (told: string, language: LanguageCode): boolean => DENIES_ITSELF[language].test(told);

/** The answer alone; all of it when nothing else was said. */
export function withoutAsides(said: string, language: LanguageCode): string {
  const told = said.replace(OF_FAMILY[language], "").trim();
  const parts = told.split(PARTS[language]);
  const isMood = (part: string) => {
    const { intent, chance } = meaningOf(part, language);
    return intent === "feelings" && chance >= SURELY && !deniesItself(told, language);
  };
  const kept = parts.filter((part) => !isMood(part));
  const alone = kept.length < parts.length ? kept.join(" ") : told;
  return (alone === said ? said : alone.replace(LEFT_OVER, "")) || said;
}
