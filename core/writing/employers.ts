// An employer's name inside a sentence.

import { titleWithoutCapitals } from "../reading/words/capitals";
import type { LanguageCode } from "../text/language";
import { isThai, thaiJoin } from "../text/thai";
import { SELF_EMPLOYED } from "../trades/titles";

const LONGEST_NAME = 50;
const LEGAL_FORM =
  /(?:,? (?:(?:Co|Pvt|Pte|Pty)\.?,? Ltd|\(Pty\) Ltd|Inc|INC|Ltd|(?:PVT\.? )?LTD|LLC|LLP|plc|PLC|Pty|Corp|GmbH & Co\. KG|g?GmbH|AG|SE|eG)\.?){1,2}$/;
const GERMAN_LEGAL_FORM = /^(?:g?GmbH|AG|KG|SE|OHG|eG)$/;
/** "Wolf Druck (bankrupt in 2008)", but "Takami (Thailand) Co., Ltd." is one name. */
export const REMARK = / ?\((?!(?:ประเทศไทย|ไทยแลนด์|Thailand|มหาชน)\)).*$/u;
/** The commas of "Whitcomb, Reyes & Stahl" part no name from a place. */
const PARTNERS = /^(?:\p{L}+, ){1,2}\p{L}+ & \p{L}+$/u;
const TAKES_THE =
  /^(?:\p{Lu}\p{L}+ ){0,3}(?:University|College|City|Town|Township|Village|County|Borough|Municipality|Department|Ministry|Council|Institute|Office|State|Museum|Library|Society|Association|Church|Cent(?:re|er)) (?:of|for) |(?:Sheriff['’]s Office|(?:Police|Fire|Health) Department|Housing Authority)$/u;

/** By the first word of a name that is known: "AWO Seniorenheim Nord". Null where the name would have to be declined. */
const GERMAN_PREPOSITIONS: [word: RegExp, preposition: string | null][] = [
  [
    /^(?:der|die|das|(?:ambulant|mobil|privat|rot|neu|alt|vereinigt)e[mnrs]?)$|(?:sche|liche|onale|ziale|näre|eine|freie)[mnrs]?$/i,
    null,
  ],
  [/(?:werke|betriebe|kliniken|dienste)$/i, null],
  [/bahnen$/i, "bei den"],
  [/(?:universität|(?<!baum)schule|akademie)$/i, "an der"],
  [/(?:klinikum|institut|gymnasium)$/i, "am"],
  [
    /(?:zentrum|mvz|krankenhaus|haus|gasthof|hotel|restaurant|café|salon|studio|atelier|labor|museum|theater|laden|lager|heim|büro|garten|markt|hof)$/i,
    "im",
  ],
  [
    /(?:klinik|praxis|kanzlei|apotheke|bäckerei|kita|stätte|baumschule|bibliothek|werkstatt|handlung|pädie|radiologie|konditorei|(?<!reed)erei)$/i,
    "in der",
  ],
  [
    /(?:stadt|gemeinde|agentur|bank|kasse|kirche|station|versicherung|stiftung|gruppe|schaft|spedition|firma|ei)$/i,
    "bei der",
  ],
  [/(?:verlag|verband|verein|amt|(?:^|land|kirchen)kreis|dienst|werk|betrieb|handel|service)$/i, "beim"],
];

/** "Stadtwerke Lahr", but "bei der Stadtwerke Lahr GmbH" */
const SEVERAL = /^\p{L}+(?:werke|betriebe|dienste)(?= |$)/u;

const rowOf = (word: string) => GERMAN_PREPOSITIONS.find(([known]) => known.test(word));

/** "Regionales Betreibungsamt Nord" as "beim Regionalen Betreibungsamt Nord", where the noun is known; "Fischer" is a surname. */
function withAdjective(name: string): string {
  const [, adjective = "", ending = "", noun = ""] = /^(\S+)(es?) (\S+)/.exec(name) ?? [];
  const preposition = rowOf(adjective + ending) === GERMAN_PREPOSITIONS[0] ? rowOf(noun)?.[1] : null;
  const isOfNoun = preposition?.endsWith(" der") === (ending === "e");
  return preposition && isOfNoun ? `${preposition} ${adjective}en${name.slice(adjective.length + ending.length)}` : "";
}

/** "Am Max-Planck-Institut" and "bei der Nordlicht GmbH": a name that opens with its own noun does without its legal form. */
function inGerman(name: string, short: string): string {
  const words = name.split(" ");
  const [first = ""] = words;
  const last = words.at(-1) ?? "";
  const [several = ""] = SEVERAL.exec(name) ?? [];
  if (several && !GERMAN_LEGAL_FORM.test(last)) return `bei den ${several}n${short.slice(several.length)}`;
  const declined = withAdjective(short);
  if (declined) return declined;
  const row = rowOf(words.find((word, at) => rowOf(word) && (at === 0 || rowOf(word)?.[1])) ?? "");
  if (row?.[1] && row[0].test(first)) return `${row[1]} ${short}`;
  if (row !== GERMAN_PREPOSITIONS[0] && GERMAN_LEGAL_FORM.test(last)) return `bei der ${name}`;
  // "Farben & Heim Reisenauer" is no home.
  const isJoined = / (?:&|\+|und) /.test(name) && !row?.[0].test(first);
  const preposition = row && !isJoined ? row[1] : "bei";
  return preposition ? `${preposition} ${name}` : "";
}

/** "WYEBANK VETS" is set in capitals, "BMW" is called so. */
export const withoutCapitals = (written: string): string =>
  /^\P{Ll}*\p{Lu}{5}\P{Ll}*$/u.test(written) && written.includes(" ")
    ? titleWithoutCapitals(written).replace(ABBREVIATED_FORM, (form) => form.charAt(0) + form.slice(1).toLowerCase())
    : written;
const ABBREVIATED_FORM = /(?<!\p{L})(?:INC|LTD|PVT|CORP|PTY|PTE)(?!\p{L})/gu;

/** "at the City of Hamilton", "bei der Nordlicht GmbH"; "" for a name that no sentence is sure to hold. */
export function atEmployer(written: string, language: LanguageCode): string {
  const name = withoutCapitals(written);
  const short = name.replace(LEGAL_FORM, "");
  const isOneName = (!/[,;|]/.test(short) && !REMARK.test(short)) || PARTNERS.test(short);
  if (!short || short.length > LONGEST_NAME || !isOneName || SELF_EMPLOYED.test(name)) return "";
  if (language === "th") return thaiJoin("ที่", name);
  if (isThai(name)) return "";
  if (language === "de") return inGerman(name.replace(/, Inc\.?$/, ""), short);
  return TAKES_THE.test(short) && !short.startsWith("The ") ? `at the ${short}` : `at ${short}`;
}
