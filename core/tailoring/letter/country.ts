// The country of a post, by whose customs its letter is written.
import type { ScoredJob } from "../../jobs/match/posting";
import { countryOf } from "../../jobs/places";

/** "Thusis GR": no other country writes a canton behind the town. */
const CANTON = / (?:ZH|BE|LU|UR|SZ|OW|NW|GL|ZG|FR|SO|BS|BL|SH|AR|AI|SG|GR|AG|TG|TI|VD|VS|NE|GE|JU)$/;
/** "Moncton, NB", "Winnipeg, Manitoba" */
const PROVINCE =
  /, (?:AB|BC|MB|NB|NL|NS|NT|NU|ON|PEI?|QC|SK|YT|Alberta|British Columbia|Manitoba|New Brunswick|Newfoundland.*|Nova Scotia|Ontario|Prince Edward Island|Qu[ée]bec|Saskatchewan|Yukon)$/;
/** What an advert pays in, and what it calls regions, papers and hours. */
const SIGNS: [sign: RegExp, country: string][] = [
  [/£ ?\d/, "United Kingdom"],
  [/, [A-Z]{2} \d{5}(?!\d)/, "United States"],
  [
    /(?<!\p{L})(?:Zentral|Inner|Ost|West|Nordwest|Deutsch)schweiz(?!\p{L})|Führerausweis|(?<!\p{L})EFZ(?!\p{L})/u,
    "Switzerland",
  ],
  [
    /, (?:ON|BC|AB|MB|SK|NS|NB|QC)(?!\p{L})|(?<!\p{L})(?:Ontario|British Columbia|Alberta|Manitoba|Saskatchewan|Nova Scotia)(?!\p{L})/u,
    "Canada",
  ],
  [/(?<!\p{L})(?:CHF|SFr\.?) ?\d|(?<!\p{L})Pensum(?!\p{L})/u, "Switzerland"],
];

/** In other countries these have an "ß", unless the keyboard had none. */
const SWISS_SPELLING =
  /gross(?:e[nrsm]?|zügig\p{Ll}*)(?!\p{L})|mäss|schliess|strasse|fliessend|(?<!\p{L})ausser|Massnahme/u;

const SWISS_NUMBER = /(?<!\d)0(?:2[1-7]|3[1-4]|4[134]|5[256]|6[12]|7[1-9]|81|91) \d{3} \d\d \d\d(?!\d)/;

/** In English; "" where nothing tells. */
export function countryIn({ country, location, desc }: Pick<ScoredJob, "country" | "location" | "desc">): string {
  const named =
    countryOf(country) ||
    (PROVINCE.test(location) ? "Canada" : CANTON.test(location) && !location.includes(",") ? "Switzerland" : "");
  // There is a Burgdorf in Germany and one in Switzerland.
  const sign = SIGNS.find(([sign]) => sign.test(`${location}\n${desc}`))?.[1];
  const isSwiss = (SWISS_SPELLING.test(desc) || SWISS_NUMBER.test(desc)) && !/[ß€]/.test(desc);
  // There is a Münsingen in both, too: a town's name decides nothing against what only the Swiss write.
  const isOverBorder = /^(?:Germany|Austria)$/.test(named) && sign === "Switzerland" && !/[ß€]/.test(desc);
  return (!isOverBorder && named) || sign || countryOf(location) || (isSwiss ? "Switzerland" : "");
}
