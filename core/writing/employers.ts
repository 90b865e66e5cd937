// An employer's name inside a sentence.
import type { LanguageCode } from "../contract/language";
import { SELF_EMPLOYED } from "../reading/words/job-titles";
import { isThai, thaiJoin } from "./sentences";

const LONGEST_NAME = 50;
const LEGAL_FORM = /(?:,? (?:Co\.,? Ltd|Inc|Ltd|LLC|LLP|plc|PLC|Pty|Corp|GmbH & Co\. KG|GmbH|AG|SE)\.?){1,2}$/;
const TAKES_THE =
  /^(?:\p{Lu}\p{L}+ ){0,3}(?:University|City|Department|Ministry|Council|Institute|Office|State) (?:of|for) /u;

/** By the first word of the name, else by its last. Null where the name would have to be declined. */
const GERMAN_PREPOSITIONS: [word: RegExp, preposition: string | null][] = [
  [/^(?:der|die|das)$|(?:sche|liche|ionale|ziale|eine|freie)[mnrs]?$/i, null],
  [/^(?:GmbH|AG|KG|SE|OHG|eG)$/, "bei der"],
  [/(?:werke|betriebe|kliniken|dienste)$/i, null],
  [/(?:universität|schule|akademie)$/i, "an der"],
  [/(?:klinikum|institut|gymnasium)$/i, "am"],
  [/(?:zentrum|krankenhaus|haus|hotel|restaurant|heim|büro)$/i, "im"],
  [/(?:klinik|praxis|kanzlei|apotheke|bäckerei|kita)$/i, "in der"],
  [/(?:stadt|gemeinde|agentur|bank|sparkasse|versicherung|stiftung|gruppe|spedition|firma|ei)$/i, "bei der"],
  [/(?:verlag|verband|verein|amt|kreis|dienst|werk)$/i, "beim"],
];

function inGerman(name: string): string {
  const words = name.split(" ");
  const [first = "", last = ""] = [words[0], words.at(-1)];
  const row = GERMAN_PREPOSITIONS.find(([word], at) => word.test(first) || (at > 0 && word.test(last)));
  const preposition = row ? row[1] : "bei";
  return preposition ? `${preposition} ${name}` : "";
}

/** "at the City of Hamilton", "bei der Nordlicht GmbH"; "" for a name that no sentence is sure to hold. */
export function atEmployer(name: string, language: LanguageCode): string {
  const short = name.replace(LEGAL_FORM, "");
  if (!short || short.length > LONGEST_NAME || /[,;|(]/.test(short) || SELF_EMPLOYED.test(name)) return "";
  if (language === "th") return thaiJoin("ที่", name);
  if (isThai(name)) return "";
  if (language === "de") return inGerman(name.replace(/, Inc\.?$/, ""));
  return TAKES_THE.test(short) && !short.startsWith("The ") ? `at the ${short}` : `at ${short}`;
}
