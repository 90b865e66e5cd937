// Whether a text can stand before strangers as its owner wrote it. In doubt it cannot: no rule turns what somebody jotted down
// into prose.
import { isTalked } from "../text/as-talked";
import { isThai } from "../text/thai";
import { isWholeSentence } from "../text/whole-sentence";
import { anyWord, sentencesIn } from "../text/words";
import { openingForm } from "../wording/english/verb-phrase";
import { languageOf } from "../wording/tidy";

/** "3) ", "ii. ", "Feldtakt – ", "Indien. ": by these their owner finds a note again. */
const IS_SORTED = /^(?:[^\p{L}\d"“„]|\(?[\d๐-๙]{1,2}[.)]|\(?\p{L}{1,4}[.)] |[^.!?]{2,40}(?::| [–-]) )/u;

/** What its owner is not sure of, or says of the telling itself. */
const ASIDE = new RegExp(
  `${anyWord(`maybe probably perhaps must_be (?:I|we)_(?:think|heard|guess|reckon) not_(?:sure|certain) (?:do_not|don['’]?t)_know what_else being_honest or_so
    glaube? vielleicht angeblich wohl vermutlich oder_so weiß_ich ich_weiß_nicht nicht_(?:sicher|genau|allein\\p{L}*) das_soll_rein doch_nur you_know`)}|\\?`,
  "iu",
);

/** Whoever is spoken of was not asked: a patient, a superior, "Frau Öztürk", "Declan was the worst". */
const OTHERS = new RegExp(
  `${anyWord(`(?:[Mm]y_|[Tt]he_|[Oo]ur_)?(?:[Bb]oss|[Gg]affer|[Cc]aptain|[Ss]upervisor) (?:Chefin|Chef|Direktor|Kollege)
    [Mm]y_(?:mum|mom|dad|wife|husband|son|daughter|sister|brother) [Mm]eine?_(?:Mutter|Vater|Frau|Mann|Sohn|Tochter|Schwester|Bruder)
    (?:[Aa]n?|[Oo]ne|[Tt]he|[Nn]ew)_(?:(?:old|young|new|little)_)?(?:man|woman|lady|boy|girl|resident|patient|pupil|child)
    [Ee]ine?[mnrs]?_(?:(?:alte|junge|kleine)[mnrs]?_)?(?:Bewohner|Patient|Schüler|Klient|Kind|Junge|Mädchen|Mann|Frau|Dame)(?:in)?`)}|(?<!\\p{L})(?:Frau|Herrn?|Mrs?|Ms|Miss|Dr)\\.? \\p{Lu}|, \\p{Lu}\\p{Ll}+ (?:was|is|had|war|ist|hat) `,
  "u",
);

/** "Took me four months", "Rewired 70 houses": it lacks its "I". */
const LACKS_I = /^(?:Took|Got|Went|Came|Lost|Put|Kept|Saved|\p{Lu}\p{Ll}{2,}ed (?:\d|an? |the |up |out )) ?/u;

const count = (text: string, sign: string) => text.split(sign).length;

/** As one speaks to strangers. Thai has neither capitals nor full stops, so nothing else tells what was typed for a friend. */
const IS_FORMAL = /ผม|ดิฉัน/;

export function isPresentable(text: string): boolean {
  if (isThai(text)) return IS_FORMAL.test(text) && !isTalked(text, "th");
  const isWhole = (sentence: string) =>
    isWholeSentence(sentence) && openingForm(sentence) !== "past" && !LACKS_I.test(sentence);
  return (
    sentencesIn(text).every(isWhole) &&
    count(text, "(") === count(text, ")") &&
    ![IS_SORTED, ASIDE, OTHERS].some((sign) => sign.test(text)) &&
    !isTalked(text, languageOf(text, "de"))
  );
}
