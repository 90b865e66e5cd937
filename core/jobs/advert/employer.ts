// Who employs, apart from whoever sent the advert and where it was copied.

import { isPlace, splitPlace } from "../../reading/place";
import { isEmployer } from "../../reading/words/organisations";
import { thaiCityIn } from "../../reading/words/places";
import { MONTH_NUMBERS } from "../../text/calendar";
import { pattern } from "../../text/pattern";
import { isThai } from "../../text/thai";
import { titleEvidence } from "../../trades/titles";
import { addressIn } from "./address";
import { runsOn, type Signature } from "./body";
import { LEGAL_FORM, LEGAL_NAME, NAME, WORD } from "./legal-name";
import { type AdvertLine, isLabel, isOfThePage } from "./lines";
import { isNameLike, KIND } from "./name-like";
import { oneOf } from "./patterns/all";
import { THAI_EMPLOYERS } from "./patterns/th";
import { isTownInState, isUsedAsPlace } from "./place";
import { linesOfHead, partsOfHead } from "./title";
import { hasAddressIn, quotedName, toldName } from "./told-names";

const NAME_AT_START = new RegExp(`^(?:(?:the|der|dem|die|das) )?(${NAME})`, "u");
const NAME_AT_END = new RegExp(
  `(?<![\\p{L}\\p{M}\\d.&-])(${NAME}),?(?: \\(\\p{L}[^()]{1,30}\\))?(?: (?:in|aus|near|based in) [^.,]{1,30},?)?\\s?$`,
  "u",
);
/** Thai has no capitals. */
const ALONE = new RegExp(`^(?:${NAME}(?: \\(.*\\))?|[^A-Za-z]*[\\u0e00-\\u0e7f].*)$`, "u");
const FURTHER_NAME = new RegExp(`^ ${WORD}(?![\\p{L}\\d])`, "u");
/** "Cedar Search Ltd", but not "Cedar Search and Rescue" */
const AGENCY_AT_END = new RegExp(`\\s${oneOf("agencies")}(?: ${LEGAL_FORM})?$`, "iu");
const ENDS_LEGALLY = new RegExp(` ${LEGAL_FORM}$`, "u");
/** "Alder Recruitment are delighted to …", but neither "Equal Recruitment is important" nor "Der Bereich Personal sucht" */
const SPEAKS =
  /^ (?:is|are|has|have) (?:\p{Ll}+ )?(?:recruiting|working|looking|seeking|searching|hiring|partnering|delighted|pleased|proud|excited|been)(?!\p{L})/u;
const BEFORE = new RegExp(`(?<![\\p{L}\\p{M}])${oneOf("beforeEmployer")}\\s`, "giu");
const AT = new RegExp(`^[\\s,(–—-]{0,3}(?:\\((?:[mwfdx]/?){1,4}\\)\\s)?${oneOf("atEmployer")}\\s?`, "iu");
const AGENCY = new RegExp(`(?<!\\p{Script=Latin})${oneOf("agencies")}(?!\\p{Script=Latin})`, "iu");
const AFTER = new RegExp(`(?<=\\s)${oneOf("afterEmployer")}(?![\\p{L}\\p{M}])`, "giu");
/**
 * "Alder makes chairs", "Das Sozialwerk Alderau pflegt": how an advert begins to tell of the employer. "Faire Bezahlung gibt es"
 * has no article.
 */
const OPENS = new RegExp(
  `^(?:(?:The|Die|Der|Das) )?(${NAME}) (?!(?:is|was|has|uns|ist|hat|mit|seit|statt|nicht) )\\p{Ll}+(?:s|(?<=^D(?:ie|er|as) .*)t) (?!and |or )`,
  "u",
);
/** "Torque & Tea, the café with a workshop, needs a mechanic" */
const APPOSED = new RegExp(
  `^(?:(?:The|Die|Der|Das) )?(${NAME}), (?:the|an?|eine?|das|die|der|based|located|near|mit Sitz) [^.,]{5,80}, (?=(?:is|are|has|needs?|seeks?|hat|sucht|suchen|braucht)(?!\\p{L}))`,
  "u",
);
const OPENS_CLAUSE = /(?:^|[.,:!?–—-]\s+)(?:(?:the|die|der|das|firma|here at|wir,?)\s+)*$/iu;
/** Thai sets no space behind it. */
const CLIENT = new RegExp(`(?<!\\p{Script=Latin})${oneOf("clients")}(?!\\p{Script=Latin})(, )?`, "iu");
/** The pronouns of a sentence begin with a capital too. */
const NO_NAME = new RegExp(`^(?:${oneOf("noNames")})(?:[\\s'’]|$)`, "iu");

const LONGEST_NAME = 80;
const WEIGHT = {
  labelled: 2.5,
  legal: 1,
  marked: 0.9,
  ofHead: 0.5,
  besideTitle: 1.3,
  atAddress: 1,
  opens: 0.7,
  mailed: 0.8,
  aboveTitle: 0.6,
  further: -0.2,
  organisation: 0.5,
  again: 0.4,
  first: 0.3,
};
const LINES_BESIDE_TITLE = 3;
const ENOUGH = 0.85;

const OURS = new RegExp(`^(?:Unsere?|Our) (?=.* ${LEGAL_FORM}$)`, "u");

/** "Salon Haarwerk Holt in der Grazer Altstadt", but "Apotheke in der Altstadt" whole */
const IN_PART_OF_TOWN =
  /^((?:\S+ ){1,6}\S+) (?:in der|im|in the) (?:\p{Lu}\p{L}+er )?(?:(?:Alt|Innen|Nord|Süd|West|Ost|Vor)stadt|Stadtzentrum|Old Town|City Cent(?:re|er))$/u;

/** "Stellenangebot der Pfarre Hohenfels", "Vacancy at Alder Ltd" */
const NOTICE_OF = new RegExp(`^${oneOf("notices")} (?:de[rs]|vo[nm]|beim?|at|with|by) `, "iu");
/** "bei der Alder AG in Altenburg Teile für Uhren": nothing belongs to a name behind its legal form. */
const BEHIND_LEGAL_FORM = new RegExp(`(?<= ${LEGAL_FORM}) (?:in|aus|bei|at|near|from) .*`, "u");

const tidy = (name: string) =>
  splitPlace(name.trim())[0]
    .replace(NOTICE_OF, "")
    .replace(BEHIND_LEGAL_FORM, "")
    .replace(/^ที่ (?=\p{Lu})/u, "")
    .replace(IN_PART_OF_TOWN, "$1")
    // "Im Auftrag der Alder AG"
    .replace(/^(?:Im|In|Bei|Für|Von|Mit) (?:\p{Lu}\p{Ll}+ )?(?:der|die|das|dem|den) (?=\p{Lu})/u, "")
    .replace(/^(?:the|[Dd](?:ie|er|as|en|em)|at|als|bei) (?=\p{Lu})/u, "")
    // "The Trustees of Ashdown Almshouses", "April to October at Ashdown Downs"
    .replace(/^(?:The )?(?:Trustees|Governors|Governing Body|Directors|Board of \p{L}+) of (?:the )?(?=\p{Lu})/u, "")
    .replace(/^(\p{Lu}\p{L}+) (?:at|in|on) (?=\p{Lu})/u, (opening, word) =>
      MONTH_NUMBERS.has(word.toLowerCase()) ? "" : opening,
    )
    // "Unser Reitverein Hohenfels e.V."
    .replace(OURS, "")
    .replace(/\s+/g, " ")
    .replace(/^[\s"'„“”(-]+|[\s"'“”,;:!(–-]+$/g, "")
    .replace(/(?<=\p{Ll}{3})\.$/u, "");

const BRITISH_POSTCODE = /^[A-Z]{1,2}\d{1,2}[A-Z]?(?: \d[A-Z]{2})?$/;
/** "TSV Hohenfels 1921 e.V." */
const FOUNDED = /(?<=\p{L} )1[5-9]\d\d(?= |$)/u;
/** "Live-in, Exmoor", "FIFO 2:1" */
const TERMS = /^(?:live[- ](?:in|out)|fifo|seasonal|casual|rotating|saisonstelle|minijob|(?:un)?befristet)(?!\p{L})/iu;
const isFigure = (text: string) =>
  !isNameLike(text) ||
  isOfThePage(text) ||
  isLabel(text) ||
  TERMS.test(text) ||
  BRITISH_POSTCODE.test(text) ||
  !/\p{L}{2}/u.test(text) ||
  /\d{3}|[€£$฿%]|\d ?(?:คน|ท่าน|ห้อง|อัตรา)/.test(text.replace(FOUNDED, ""));

/** "Ludlow & the Marches", "Weinfelden und Umgebung" */
const AROUND_TOWN = / (?:&|and|und) (?:the |surround|umgebung|umland)/i;

/** `mostOfTitle`: how far it may sound like a post. */
function canBeName(name: string, mostOfTitle = 0.5): boolean {
  if (
    name.length < 2 ||
    name.length > LONGEST_NAME ||
    isFigure(name) ||
    NO_NAME.test(name.replace(/^The /, "")) ||
    KIND.test(name.replace(/^The /, "")) ||
    AGENCY.test(name) ||
    AROUND_TOWN.test(name) ||
    // Without capitals only its kind tells a name from a remark.
    (isThai(name) && !isEmployer(name)) ||
    isPlace(name)
  )
    return false;
  // "Larkfield Coaches" is a firm, though each coach is an occupation.
  const ofTrade = /^(\S+(?: \S+)*) \p{Lu}\p{Ll}+s$/u.exec(name)?.[1];
  return (
    titleEvidence(name) < mostOfTitle ||
    isEmployer(name) ||
    // "Holt & Finch Steuerberater PartG mbB"
    ENDS_LEGALLY.test(name) ||
    (ofTrade !== undefined && titleEvidence(ofTrade) === 0)
  );
}

interface Name {
  text: string;
  weight: number;
  /** It stands by itself, not among the words of a sentence. */
  isApart: boolean;
}

interface Title {
  text: string;
  /** Its line; -1 without one. */
  at: number;
}

/** "Nurse (m/f/d) at Alder Care" */
function namedBehind(title: string, text: string): string | undefined {
  const begin = title ? text.toLowerCase().indexOf(title.toLowerCase()) : -1;
  const behind = begin < 0 ? "" : text.slice(begin + title.length);
  const [marker = ""] = AT.exec(behind) ?? [];
  return marker ? NAME_AT_START.exec(behind.slice(marker.length))?.[1] : undefined;
}

/** "Blumen Holt OG, Marktplatz 3, 8020 Graz, Tel. 0316 555 40": whose address it is, wherever the line stands. */
function beforeAddress(text: string): string {
  const street = addressIn(text)?.street ?? "";
  const [, name = ""] =
    (street && /(?:^|[.!?:] )([^,.!?:]{3,60}), (?:[^,\d]{3,40}, )?$/.exec(text.slice(0, text.indexOf(street)))) || [];
  // "Ida Holt, Gasse 3, 04600 Altenburg" is a person's, "Elektro Holt, Inh. Ida Holt, Gasse 3, 04600 Altenburg" is not.
  return ENDS_LEGALLY.test(name) || isEmployer(name) || /, (?:Inh\.|Inhaber)/.test(text) ? name : "";
}

/** "รถบริษัท", "หอพักโรงงาน": what a firm gives those who work there. */
const OF_FIRM = /(?:รถ|ชุด|หอพัก|บ้านพัก|ที่พัก|โทรศัพท์|งานเลี้ยง|กิจกรรม|กฎ|ระเบียบ|นโยบาย)(?:ของ|กับ)?$/;

function namesIn({ text, label, isSentence, isPoint, isContact }: AdvertLine, at: number, title: Title): Name[] {
  const titleAt = title.at;
  const found: Name[] = [];
  const isBehindTitle = (name: string) =>
    name.toLowerCase().startsWith(title.text.toLowerCase()) && !/^[\p{L}\p{M}\d-]/u.test(name.slice(title.text.length));
  const add = (written: string | undefined, weight: number, isApart = false, mostOfTitle = 0.5) => {
    const name = tidy(written ?? "");
    if (canBeName(name, mostOfTitle) && !(title.text && isBehindTitle(name)))
      found.push({ text: name, weight: weight + (isEmployer(name) ? WEIGHT.organisation : 0), isApart });
  };
  if (label === "employer") {
    const name = tidy(text.split(/\s+[–|·•-]\s+|\t/)[0] ?? "");
    return isFigure(name) || name.length > LONGEST_NAME
      ? found
      : [{ text: name, weight: WEIGHT.labelled, isApart: true }];
  }
  // "ประสบการณ์ในโรงแรมอย่างน้อย 1 ปี": what is asked for was learnt elsewhere.
  for (const names of isThai(text) && !isPoint && !AGENCY.test(text) ? THAI_EMPLOYERS : [])
    for (const { 0: name, index } of text.matchAll(names))
      if (!KIND.test(name.trim()) && isNameLike(name) && !OF_FIRM.test(text.slice(0, index)))
        found.push({ text: name.trim(), weight: WEIGHT.legal + WEIGHT.organisation, isApart: false });
  // "Basic PLC troubleshooting" is demanded, and "Lorne, Surf Coast VIC" is where the work is.
  if (label === "place" || isPoint || (isThai(text) && found.length) || isTownInState(text)) return found;
  for (const [name] of text.matchAll(LEGAL_NAME)) add(name, isContact ? WEIGHT.legal / 2 : WEIGHT.legal, true);
  // "Elektro Holt" has a trade in its name.
  add(beforeAddress(text), WEIGHT.atAddress, true, 0.9);
  for (const { 0: marker, index } of text.matchAll(BEFORE)) {
    const behind = text.slice(index + marker.length);
    // "Wir sind 22 Fahrer"
    if (!/^\d+ /.test(behind)) add(NAME_AT_START.exec(behind)?.[1], WEIGHT.marked);
  }
  add(namedBehind(title.text, text), WEIGHT.marked);
  add(APPOSED.exec(text)?.[1], WEIGHT.marked);
  // "WCAG is a must" is asked for.
  for (const { index } of isPoint ? [] : text.matchAll(AFTER)) {
    const before = text.slice(Math.max(0, index - LONGEST_NAME), index);
    const named = NAME_AT_END.exec(before);
    // Every German noun has a capital: "eine weitere Sprache ist ein Plus".
    if (named && OPENS_CLAUSE.test(before.slice(0, named.index)))
      // "Alder Student Transportation is hiring": a post by itself hires nobody.
      add(named[1], WEIGHT.marked, false, / \S+ /.test(named[1] ?? "") ? 0.7 : 0.5);
  }
  const [opening = "", motto] = text.split(/ [–|—-] /);
  if (isSentence && motto && at < LINES_BESIDE_TITLE && ALONE.test(opening)) add(opening, WEIGHT.aboveTitle, true);
  if (Math.abs(at - titleAt) <= LINES_BESIDE_TITLE || (isSentence && at <= LINES_OF_NOTICE))
    add(OPENS.exec(text)?.[1], WEIGHT.opens);
  if (isSentence || isPoint || isContact || titleAt < 0) return found;
  const distance = Math.abs(at - titleAt);
  if (distance && /[!?.]$|^[^:]{2,30}: /.test(text)) return found;
  const parts = partsOfHead(text);
  // "Sous Chef – winery restaurant"
  if (!distance)
    for (const part of parts)
      add(/^(?!the )\p{Ll}+ /u.test(part) || PART_OF_HOUSE.test(part) ? "" : part, WEIGHT.ofHead, true);
  else if (
    distance <= LINES_BESIDE_TITLE &&
    (ALONE.test(parts[0] ?? "") || (isEmployer(parts[0] ?? "") && text.search(AFTER) < 0))
  )
    add(
      withThaiPlaceApart(parts[0] ?? "")[0],
      (at > titleAt ? WEIGHT.besideTitle : WEIGHT.aboveTitle) + WEIGHT.further * (distance - 1),
      true,
    );
  return found;
}

/** The name by itself: "Hotel Rose – Leeds", "Hotel Rose (5 stars)", "Hotel Rose, based in Leeds", but "Alder, Finch & Holt" whole */
const BESIDE_NAME =
  /\s+[–—|·•]\s+|\s+-\s+|\t|\s*\((?=\p{Ll}|[^)]*\d|[\u0e00-\u0e7f ]+\)$)(?!มหาชน)|,\s(?!Inc|Ltd|LL|(?:\p{Lu}[\p{L}'’-]+, )*\p{Lu}[\p{L}'’-]+,? (?:&|and|und) \p{Lu})|\s(?=[\u0e00-\u0e7f]+\s\d|(?:ย่าน|แถว|ใกล้|ริม|(?:ร้าน|คาเฟ่|โรงแรม|รีสอร์ท|โรงงาน|โรงเรียน)(?:เล็ก|ขนาด|เอกชน|ใน|ริม|สไตล์)))/u;

/** "Educator – Preschool Room (Level 2)" */
const PART_OF_HOUSE =
  /(?<!\p{L})(?:room|ward|class|team|unit|department|level \d|gruppe|station|abteilung)(?: \(.*)?$/iu;

/** A branch, of whoever stands elsewhere, and the estate on which a factory stands. */
const SITE = /^(?:สาขา|นิคม|อมตะ(?:ซิตี้|นคร)?(?:\s|$))/;

const ISLAND_OR_BEACH = /^(?:เกาะ|หาด|อ่าว)[\u0e00-\u0e7f]{2,}$/;
const isThaiPlace = (text: string) =>
  text.length <= LONGEST_NAME &&
  text
    .replace(/\s*\([^()]*\)$/, "")
    .split(" ")
    .every((word) => isThai(word) && (thaiCityIn(word) !== "" || ISLAND_OR_BEACH.test(word)));

/** "Doi Coffee Roasters เชียงราย (ใกล้หอนาฬิกา)": Thai sets no sign between a name and its place. */
function withThaiPlaceApart(text: string): string[] {
  const gap = [...text.matchAll(/\s(?=[\u0e00-\u0e7f])/g)].find(({ index }) => isThaiPlace(text.slice(index + 1)));
  return gap ? [text.slice(0, gap.index), text.slice(gap.index + 1)] : [text];
}

const THAI_FIRM = /^(?:บริษัท|ห้างหุ้นส่วนจำกัด|หจก\.|บจก\.|บมจ\.) ?[^\s,()]/;
const isWholeFirm = (text: string) =>
  !AGENCY.test(text) && (THAI_FIRM.test(text) || (ENDS_LEGALLY.test(text) && text.match(LEGAL_NAME)?.[0] === text));

/**
 * Right below the title stands who employs, in whatever words it is called. It is one where its kind tells so, where the
 * text names it again or has its address, or where its place follows.
 */
function employerBelow(lines: readonly AdvertLine[], title: Title, isTown: (name: string) => boolean): string {
  const line = title.at < 0 || title.at >= linesOfHead(lines) ? undefined : lines[title.at + 1];
  if (
    !line ||
    line.isPoint ||
    line.label ||
    line.isContact ||
    line.text.search(AFTER) > 0 ||
    /[!?:]$/.test(line.text) ||
    isTownInState(line.text)
  )
    return "";
  const [written = "", beside = "", ...further] = line.text.split(BESIDE_NAME).flatMap(withThaiPlaceApart);
  // "Joinery – Alder Works Ltd" is called by what stands behind the dash, "Fuldawund – Zentrum für Wundpflege GmbH" by all.
  const [legal = ""] = beside && !line.text.includes(`${written},`) ? (beside.match(LEGAL_NAME) ?? []) : [];
  const name = tidy(!legal ? written : beside === legal && legal.split(" ").length > 2 ? legal : line.text);
  if (
    runsOn(name) ||
    (line.isSentence && isThai(name)) ||
    name.length < 3 ||
    isFigure(name) ||
    AGENCY.test(name) ||
    isPlace(name) ||
    NO_NAME.test(name.replace(/^The /, "")) ||
    SITE.test(name)
  )
    return "";
  if (isEmployer(name)) return name;
  // What has a legal form is the employer, and what stands here may be anything.
  if (isTown(name) || lines.slice(0, title.at).some(({ text }) => isWholeFirm(text))) return "";
  // "Doi Coffee Roasters" has a trade in its name.
  if (titleEvidence(name) >= 0.9 || !/^[\p{Lu}\u0e00-\u0e7f]/u.test(name)) return "";
  const rest = lines
    .slice(title.at + 2)
    .map(({ text }) => text)
    .join("\n");
  const below = lines[title.at + 2];
  const [place = ""] = below?.isSentence ? [] : partsOfHead(below?.text ?? "");
  return rest.includes(name) ||
    hasAddressIn(rest, name) ||
    [beside, ...further, place].some((one) => isPlace(one) || thaiCityIn(one) || isThaiPlace(one))
    ? name
    : "";
}

/** "Die Gemeinde Hohenfels stellt ein", "Town of Millbrook", "ประกาศเทศบาลตำบลหนองบัว" */
const PUBLIC = new RegExp(
  `(?<!\\p{L})(?:(?:(?:(?:Evangelisch|Katholisch|Römisch|Reformiert)\\S* )*(?:Samt|Verbands|Orts|Markt|Stadt|Kirchen|Einwohner)?[Gg]emeinde|(?:(?:Landes|Kreis|Hanse|Universitäts|Große Kreis)s?)?[Ss]tadt|(?:Land)?[Kk]reis|Markt|Bezirk|Zweckverband|Schulverband) (?!Ihr|Unser)${WORD}(?:-${WORD}|(?: (?:am|an der|im|bei|ob der)) ${WORD})?|${WORD}(?: (?:and |& )?${WORD}){0,3} Council|(?:Town|City|County|Village|Borough|Township|Municipality|District) of (?:the (?:District|County|Town) of )?${WORD}(?: ${WORD})?)|(?:เทศบาล(?:ตำบล|เมือง|นคร)|องค์การบริหารส่วน(?:ตำบล|จังหวัด)|อบต\\.|อบจ\\.)[\\u0e00-\\u0e7f]+`,
  "u",
);
/** "Die Stadt Leer (Ostfriesland) sucht": it employs, whoever runs the baths. */
const OFFICE_SEEKS = new RegExp(
  `^(?:(?:Die|Der|The) )?(${PUBLIC.source})(?: \\([^()]{1,40}\\))? (?:sucht|stellt|schreibt|seeks|invites|is (?:seeking|looking|hiring|recruiting|accepting))(?!\\p{L})`,
  "u",
);
const LINES_OF_NOTICE = 6;
/** It belongs to somebody who employs. */
const PART_OF_OFFICE =
  /^(?:environmental|housing|leisure|highways|social|adult|children['’]s|community|corporate|waste) services$|(?<!\p{L})(?:department|division|fachbereich|fachdienst|referat|amt für)(?!\p{L})/iu;

/** A public employer heads its notice, whatever of it takes somebody on. */
function publicEmployer(lines: readonly AdvertLine[]): string {
  const heads = lines.slice(0, LINES_OF_NOTICE).filter(({ label }) => label !== "place");
  return heads.map(({ text }) => PUBLIC.exec(text)?.[0] ?? "").find(Boolean) ?? "";
}

/** An agency signs for others. */
export const employerSigning = ({ employer }: Signature) => (canBeName(tidy(employer)) ? tidy(employer) : "");

/** "Für unsere Kundin suchen wir … Die Alder AG fertigt Küchen.": it is named later, and nobody reaches it there. */
function clientTold(lines: readonly AdvertLine[]): string {
  const apart = lines.filter(({ isSentence }) => !isSentence).map(({ text }) => text);
  const told = lines.flatMap(({ text, isSentence, isContact }) =>
    isSentence && !isContact ? (text.match(LEGAL_NAME) ?? []).map(tidy) : [],
  );
  return told.find((name) => canBeName(name) && !apart.some((text) => text.includes(name))) ?? "";
}

/** "Our client Alder Marine is looking for a rigger" */
const CLIENT_CALLED = new RegExp(
  `(?<!\\p{L})(?:[Oo]ur|[Mm]y) client (${NAME})(?=,| (?:is|are|in|at|has|near|needs|seeks)(?!\\p{L}))`,
  "u",
);

/** For whom an agency looks, "" where it does not say; nothing where no agency writes. */
export function clientIn(text: string): string | undefined {
  const [, called] = CLIENT_CALLED.exec(text) ?? [];
  if (called && !KIND.test(called) && !AGENCY.test(called)) return tidy(called);
  const client = CLIENT.exec(text);
  if (!client) return undefined;
  const behind = client[1] ? text.slice(client.index + client[0].length) : "";
  const [whole = "", named = ""] = NAME_AT_START.exec(behind) ?? [];
  // "Our clients, the Holt family"
  const isWhole =
    !/^ \p{Ll}/u.test(behind.slice(whole.length)) ||
    /^ (?:is|are|in|at|has|have|who|near) /.test(behind.slice(whole.length));
  return isWhole && canBeName(tidy(named)) ? tidy(named) : "";
}

/** "Alder Recruitment are working with …": whoever looks for others gets the application, and employs nobody for it. */
export const isAgency = (name: string) => AGENCY.test(name);

/** Its legal form or what it does tells it from "Leitung Personal". */
export function agencyIn(advert: string): string {
  const thai = THAI_EMPLOYERS.flatMap((names) => advert.match(names) ?? []).find(isAgency);
  if (thai) return thai.trim();
  for (const { 0: written, index } of advert.matchAll(ANY_NAME)) {
    const name = tidy(written);
    const behind = advert.slice(index + written.length, index + written.length + LONGEST_NAME);
    if (!AGENCY_AT_END.test(name) || NO_NAME.test(name) || titleEvidence(name) >= 0.5) continue;
    if (ENDS_LEGALLY.test(name) || SPEAKS.test(behind)) return name;
  }
  return "";
}

/** Whether somebody else employs than whoever wrote the advert. */
export const isForClient = (advert: string): boolean =>
  agencyIn(advert) !== "" || advert.split("\n").some((line) => clientIn(line) !== undefined);

/** It has its kind or legal form, comes back, has its place behind it, or somebody gets their mail by it. */
function speaksForItself(name: string, whole: string, place: string): boolean {
  const [, behind = "", ...again] = whole.split(name);
  return (
    isEmployer(name) ||
    ENDS_LEGALLY.test(name) ||
    (again.length > 0 && / /.test(name)) ||
    hasAddressIn(whole, name) ||
    /^, Inh(?:\.|aber)/.test(behind) ||
    (place !== "" && behind.replace(/^[\s,(–—|·•-]+/, "").startsWith(place))
  );
}

const LINES_ABOVE_STREET = 3;

/** Who sits at an address, as it stands above the street. */
export function houseAt(street: string, advert: string): string {
  const lines = advert.split("\n").map((line) => line.trim());
  const at = street ? lines.findIndex((line) => line.startsWith(street)) : -1;
  return lines.slice(Math.max(0, at - LINES_ABOVE_STREET), Math.max(0, at)).find(isEmployer) ?? "";
}

/** It ends with its line: "Holt Personal AG", and below it "Herr Jan Merz". */
const ANY_NAME = new RegExp(`(?<![\\p{L}\\p{M}\\d])${NAME.replaceAll("\\s", " ")}`, "gu");

/** "Leila Beach Resort เขาหลัก" without its place. Women who are dentists may be called so, where they get their mail by it. */
const asName =
  (whole: string) =>
  (written: string): string => {
    const name = tidy(withThaiPlaceApart(written)[0] ?? "");
    const isOther = isTownInState(written) || addressIn(whole)?.street === name;
    return !isOther && (canBeName(name) || (PRACTICE.test(name) && hasAddressIn(whole, name))) ? name : "";
  };
const PRACTICE = /^\p{Lu}\p{L}+(?:s|innen|en)(?: (?:&|and|und|am|an de[rm]|im|in|at|of|on)(?: the)?)? \p{Lu}\p{L}+$/u;

/** "Die Vereinigten Bühnen suchen" and "Vereinigte Bühnen" are one house. */
function asAddressed(name: string, whole: string): string {
  const addressed = name.replace(/^(\p{Lu}\p{Ll}+e)n(?= )/u, "$1");
  return whole.includes(addressed) ? addressed : name;
}

/** "Zweckverband Abfallwirtschaft" is called "… Leine-Solling" wherever it stands. */
function inFullWords(name: string, whole: string): string {
  const [first, ...others] = whole
    .split(name)
    .slice(1)
    .map((behind) => FURTHER_NAME.exec(behind)?.[0] ?? "");
  return first && others.length && others.every((one) => one === first) ? name + first : name;
}

/**
 * "แก้วฟ้าดิจิทัลพัฒนาแอป…" below "เกี่ยวกับเรา", "ชาดอยนกฮูก กำลังมองหา…": Thai sets no space behind the name, but what they do tells
 * where it ends.
 */
const ABOUT_ITSELF = pattern("gu")`
  (?<![^\n])[^\S\n]*((?:เกี่ยวกับ|รู้จัก(?:กับ)?)(?:เรา|บริษัท|องค์กร|ร้าน)?:?[^\S\n]*\n\s*)?(?!เรา|ที่นี่|บริษัทของ|ทีม|ด้วย|จาก|
  ก่อตั้ง|เป็น|ผู้|ใน|ตั้งแต่|ตอนนี้|ขณะนี้|ปัจจุบัน|ด่วน|คุณ|หาก|ถ้า|เพื่อ|เนื่อง|ครอบครัว|รับ|เปิด)([^\s,():ฯ\d]{3,40}?(?: [^\s,():ฯ\d]{2,20}?){0,3}?) ?(?:คือ|
  กำลัง(?:มอง|ตาม)?หา|เป็น(?=ผู้|บริษัท|ร้าน|โรง|แบรนด์|ธุรกิจ|องค์กร|กิจการ|แพลตฟอร์ม|เอเจนซี)|พัฒนา(?=แอป|ระบบ|ซอฟต์แวร์|โปรแกรม|เกม|เว็บ)|
  ผลิต(?!ภัณฑ์)|จำหน่าย|ให้บริการ|ดำเนิน(?:ธุรกิจ|กิจการ|งาน)|ก่อตั้ง|นำเข้า|ส่งออก|รับ(?:เหมา|ผลิต|สร้าง|ทำ|จัด)|
  เปิด(?:ให้บริการ|ดำเนิน|มา))`;

const TOP_OF_ADVERT = new RegExp(`^(?:[^\\n]*\\n+){0,${LINES_OF_NOTICE - 1}}`);

export function employerAboutItself(advert: string): string {
  const top = TOP_OF_ADVERT.exec(advert)?.[0].length ?? 0;
  for (const { 1: heading, 2: name = "", index } of advert.matchAll(ABOUT_ITSELF)) {
    const isOther =
      /เรา|["“]/.test(name) || [KIND, AGENCY, NO_NAME].some((one) => one.test(name)) || titleEvidence(name) >= 0.5;
    if ((heading || index <= top) && !isOther) return name;
  }
  return "";
}

/** "บริษัท อัลเดอร์การ์ด จำกัด", and below it "หน่วยงาน: คอนโดมิเนียม …": there its guards stand. */
function withSitesApart(lines: readonly AdvertLine[]): readonly AdvertLine[] {
  const firm = lines.slice(0, LINES_OF_NOTICE).findIndex(({ text, label }) => !label && isWholeFirm(text));
  const isSite = ({ text, label }: AdvertLine, at: number) =>
    label === "employer" && firm >= 0 && at > firm && !isWholeFirm(text);
  return lines.map((line, at) => (isSite(line, at) ? { ...line, label: "place" } : line));
}

/** "Alderstore Arts Centre" above "The Alderstore is home to a theatre." */
const isCalledShort = (name: string, whole: string) => {
  const [first = "", ...others] = name.replace(/^The /, "").split(" ");
  const isSaid = (does: string) => whole.includes(`\nThe ${first} ${does} `);
  return others.length > 0 && first.length > 4 && ["is", "has", "was"].some(isSaid);
};

/** `place`: where the work is; a town employs nobody. */
export function employerOf(written: readonly AdvertLine[], title: Title, place = ""): string {
  const lines = withSitesApart(written);
  const whole = lines.map(({ text }) => text).join("\n");
  const isLabelled = lines.some(({ label }) => label === "employer");
  const office = lines.slice(0, LINES_OF_NOTICE).flatMap(({ text }) => OFFICE_SEEKS.exec(text)?.[1] ?? [])[0];
  if (office && !isLabelled) return office;
  const quoted = quotedName(lines.filter(({ text }) => !AGENCY.test(text)));
  // "Alder Pharmacy" in quotation marks may be a brand of "บริษัท อัลเดอร์ จำกัด", and „Zum Hirschen“ a house of "Alder GmbH".
  const isOfFirm = /บริษัท[^\n]{2,80}จำกัด/.test(whole) || lines.some(({ text }) => text.search(LEGAL_NAME) >= 0);
  if (quoted && !isLabelled && !isOfFirm) return quoted;
  // "Posted on behalf of our client" may stand above "Our client, Alder Dairies, …".
  const clients = lines.flatMap(({ text }) => clientIn(text) ?? []);
  if (clients.length) return clients.find(Boolean) ?? clientTold(lines);
  if (agencyIn(whole) && !isLabelled) return clientTold(lines);
  const street = addressIn(whole)?.street;
  const isTown = (name: string) =>
    name === street || (!isEmployer(name) && (place.startsWith(`${name},`) || isUsedAsPlace(name, whole)));
  const inHead = isLabelled ? "" : employerBelow(lines, title, isTown);
  if (inHead) return inHead;
  const places = lines.filter(({ label }) => label === "place").map(({ text }) => text.toLowerCase());
  const likely: Name[] = [];
  for (const [at, line] of lines.entries()) {
    for (const found of namesIn(line, at, title)) {
      const again = Math.min(2, Math.max(0, whole.split(found.text).length - 2));
      const mailed = hasAddressIn(whole, found.text) ? WEIGHT.mailed : 0;
      const isShort = isCalledShort(found.text, whole);
      const weight =
        found.weight +
        WEIGHT.first * Math.max(0, 1 - at / 20) +
        WEIGHT.again * again +
        mailed +
        (isShort ? WEIGHT.again : 0);
      // A school is where its caretaker works.
      const isPlaceOnly = !isEmployer(found.text) && places.some((one) => one.startsWith(found.text.toLowerCase()));
      // "Essential Duties" stands by itself too, above what is to be done.
      const next = found.isApart ? lines[at + 1] : undefined;
      const isLikely = isThai(found.text) || (/ /.test(found.text) && !next?.isPoint && !next?.isSentence);
      const isBacked = line.label === "employer" || isLikely || isShort || speaksForItself(found.text, whole, place);
      if (weight > ENOUGH && isBacked && !isTown(found.text) && !isPlaceOnly) likely.push({ ...found, weight });
    }
  }
  const [best] = likely.sort((one, other) => other.weight - one.weight);
  // "Alder" in the text is "Alder Timber Ltd" in the head.
  const inFull = likely.find(
    ({ text, isApart }) =>
      best && text.length > best.text.length && (isApart ? text.includes(best.text) : text.startsWith(`${best.text} `)),
  );
  const name = (inFull ?? best)?.text ?? toldName(lines, asName(whole));
  const employer = !name || PART_OF_OFFICE.test(name) ? publicEmployer(lines) || name : name;
  return inFullWords(asAddressed(employer, whole), whole);
}
