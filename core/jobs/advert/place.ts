// Where the work is.
import { couldBeTown, isPlace, placeIn } from "../../reading/place";
import { withoutCapitals } from "../../reading/words/capitals";
import { languagesIn } from "../../reading/words/languages";
import { isEmployer } from "../../reading/words/organisations";
import { isCity, isCountry, isDistrict, isState, thaiCityIn } from "../../reading/words/places";
import { MONTH_NUMBERS } from "../../text/calendar";
import { isThai } from "../../text/thai";
import { writtenLanguage } from "../../text/written-language";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { titleEvidence } from "../../trades/titles";
import { runsOn } from "./body";
import { type AdvertLine, isOfThePage } from "./lines";
import { oneOf } from "./patterns/all";
import { piecesOf } from "./pieces";
import { referenceIn } from "./reference";
import { type Found, linesOfHead, partsOfHead } from "./title";

const BEFORE = new RegExp(`(?<![\\p{Script=Latin}/:*_])${oneOf("beforePlace")}\\s*(?=[\\p{Lu}\\u0e00-\\u0e7f])`, "giu");
const MODE = new RegExp(
  `\\s*\\([^)]*\\)?$|(?:^|\\s*[-–,/·|]\\s*)(?:${oneOf("remote")}|${oneOf("partlyRemote")})(?:\\s*[-–,/·|]\\s*|$)`,
  "giu",
);
/** "Newcastle (Quayside) / hybrid, 2 days in the office", "Halifax, NS (hybrid – 3 days on site) · Permanent" */
const MODE_BEHIND = new RegExp(
  `(?<=\\p{L}.{0,40})(?:\\s*\\([^()]*\\))?\\s*[-–,/(]\\s*(?:${oneOf("remote")}|${oneOf("partlyRemote")})(?!\\p{L})[^|·•\\t]*`,
  "iu",
);
/** "Landquart GR, Eintritt nach Vereinbarung" */
const WHEN = /, (?:eintritt|beginn|arbeitsbeginn|start|starting|ab|per|pensum)(?!\p{L}).*$/iu;
/** "Apprentice Joiner 2027" ends with a year. */
const POSTCODE = /\d{5}|(?!20[23]\d$)\d{4}|[A-Z]{1,2}\d{1,2}[A-Z]? \d[A-Z]{2}/;
/** "One day a fortnight at head office in Naas", "einmal im Monat in der Zentrale in Kassel": the work is elsewhere. */
const VISITED =
  /(?:(?:a|per|every|each) (?:fortnight|month|quarter|year)|monthly|quarterly|(?:im|pro|jeden) (?:Monat|Quartal|Jahr)|monatlich|(?:เดือน|ปี)ละ)[^.;]{0,60}$/iu;
/** "You will also attend our clinic in Leeds", "auch in unserer Filiale in Kassel" */
const BESIDES = /(?<!\p{L})(?:also|occasionally|auch|gelegentlich|zudem|außerdem)(?!\p{L})[^.!?;]{0,60}$/iu;
/** "Certificate in Animal Technology" */
const LEARNT =
  /(?:certificates?|diplomas?|degrees?|bachelor(?:['’]s)?|master(?:['’]s)?|qualifications?|experience|level \d) $/i;
const LONGEST_PLACE = 80;
const LONGEST_IN_WORDS = 4;

const WEIGHT = {
  labelled: 2,
  labelledUnknown: 1.8,
  furtherWord: -0.2,
  wholeLine: 1,
  ofTitle: 1.2,
  contact: 0.4,
  inSentence: 0.8,
  unknown: 0.5,
  again: 0.2,
  nearTitle: 0.6,
};
const LINES_NEAR_TITLE = 5;
const ENOUGH = 0.75;

/** "Leeds, England (On-site)", "Hybrid - Leeds" */
const withoutMode = (text: string) =>
  text
    .replace(MODE_BEHIND, " ")
    .trim()
    .replace(MODE, "")
    .replace(/(?<=\p{Ll}) [A-Z]{1,2}\d{1,2}[A-Z]?$/u, "")
    .trim();

/** The most words from the start that are a town: "Bad Homburg", but "Leeds" of "Leeds City Council". */
function townAtStart(text: string): string {
  // "Kassel – bis 4.200 €"
  const { pieces, joint } = piecesOf(text.split(/ [-–—|·•] /)[0] ?? "", LONGEST_IN_WORDS);
  for (let length = pieces.length; length > 0; length--) {
    if (/^\p{Ll}/u.test(pieces[length - 1] ?? "")) continue;
    const town = pieces
      .slice(0, length)
      .join(joint)
      .replace(/[.,;:!?)]+$/, "");
    const [whole = ""] = length === 1 ? town.split("-") : [];
    if (
      isCity(town) ||
      isCity(whole) ||
      isDistrict(town) ||
      isCountry(town) ||
      // "Wil bietet 94 Menschen ein Zuhause"
      (length > 1 && !isThai(town) && !/ \d/.test(town) && isPlace(town))
    )
      return town;
  }
  return "";
}

/** A town that is a word as well: "a nurse in Bath". English writes few other things with a capital there. */
function unknownTownAtStart(text: string): string {
  const [, town = ""] = /^(\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?)(?![\p{L}&'’-])/u.exec(text) ?? [];
  const isOther = mentionsIn(town).length || languagesIn(town).length || titleEvidence(town) > 0 || isMonth(town);
  return town && couldBeTown(town) && !isOther ? town : "";
}

const isMonth = (word: string) => MONTH_NUMBERS.has(word.toLowerCase());

/** "Leeds office" */
const OFFICE = / (?:office|depot|branch)$/i;

/** A part of a line that is a place and nothing else; of an address its town. */
function placeOfPart(text: string): string {
  if (referenceIn(text)) return "";
  const place = text.replace(OFFICE, "");
  if (!/\d/.test(text)) return isPlace(place) && !isEmployer(place) ? place : "";
  // "Dienstort 8600 Bruck an der Mur"
  const town = POSTCODE.test(text) ? placeIn(text.replace(/(?<=^|, )\p{Lu}\p{Ll}+ (?=\d{4,5} \p{Lu})/gu, "")) : "";
  return couldBeTown(town) ? town : "";
}

interface Place extends Found {
  /** Its name is known as a town's, not only written like one. */
  isKnown: boolean;
}

function placesIn(line: AdvertLine, at: number, titleAt: number, isEnglish: boolean): Place[] {
  const { text, label, isSentence, isPoint, isContact } = line;
  const distance = Math.abs(at - titleAt);
  const near = titleAt >= 0 ? WEIGHT.nearTitle * Math.max(0, 1 - distance / LINES_NEAR_TITLE) : 0;
  const found: Place[] = [];
  const add = (named: string, weight: number, isKnown = true) => {
    const place =
      (isDistrict(named) && thaiCityIn(named)) || inSmallLetters(named.trim()).replace(/(?<=\p{Ll}{3})\.$/u, "");
    // "(2027 Start)" has figures like a postcode.
    if (place && place.length <= LONGEST_PLACE && !isOfThePage(place))
      found.push({ text: place, weight: weight + near, at, isKnown });
  };
  if (label === "employer") return found;
  if (label === "place") {
    // "near Ballina, Co. Mayo | Full time", "Dewsbury, WF13"
    const [said = ""] = text.split(/ [|·•] |\t/);
    const whole = withoutMode(said)
      .replace(WHEN, "")
      .replace(/^near |, [A-Z]{1,2}\d{1,2}[A-Z]?$/gi, "");
    // "The Old Depot, Ystradgynlais"
    const place = isPlace(whole) ? whole : whole.replace(/^The [^,]+, (?=\p{Lu})/u, "");
    const town = placeOfPart(place) || placeIn(place) || townAtStart(place);
    // A label says that a place stands here, whether anybody knows it or not. It may be a building: "Site: Mill Unit".
    if (town) add(town, WEIGHT.labelled);
    // "Stein AG" lies in Aargau.
    else if (couldBeTown(place.replace(/ AG$/, "")))
      add(place, WEIGHT.labelledUnknown + WEIGHT.furtherWord * place.split(" ").length);
    return found;
  }
  // "Columbus, OH (Hybrid, 3 days in office)"
  // "Walls, terraces, ponds" may be towns as well.
  if (!isPoint && (!isSentence || !runsOn(withoutMode(text)))) {
    const parts = [text, ...partsOfHead(text)].map((part) => placeOfPart(withoutMode(part)));
    const place = parts.find(Boolean) ?? (isThai(text) ? thaiCityIn(text) : "");
    if (place) add(place, isContact ? WEIGHT.contact : at === titleAt ? WEIGHT.ofTitle : WEIGHT.wholeLine);
  }
  if (isSentence && isThai(text)) add(thaiCityIn(text), WEIGHT.inSentence);
  for (const { 0: marker, index } of text.matchAll(BEFORE)) {
    if ([VISITED, BESIDES, LEARNT].some((other) => other.test(text.slice(0, index)))) continue;
    const [behind = ""] = text.slice(index + marker.length, index + marker.length + LONGEST_PLACE).split(/\s+[|·•]/);
    const town = townAtStart(behind);
    add(town, WEIGHT.inSentence);
    // "Arbeitsort ist Hohenfels"
    if (!town && (/orte? (?:ist|sind) /i.test(marker) || (isEnglish && /in /i.test(marker))))
      add(unknownTownAtStart(behind), WEIGHT.unknown, false);
  }
  return found;
}

/** "WHITBY", but "NSW" */
const inSmallLetters = (place: string) => (/^\p{Lu}{4}/u.test(place) ? withoutCapitals(place) : place);

const isCountries = (text: string) => text.split(", ").every(isCountry);

/** "Bezirk Liezen", "Einwohnergemeinde Belp", "Standort Belp" */
const AREA =
  /^(?:(?:(?:evangelisch|katholisch|römisch|reformiert)\S* )*(?:(?:verbands|markt|einwohner|orts|stadt|kirchen|pfarr)?gemeinde|(?:markt|große kreis)?stadt)(?:amt|verwaltung)?|bezirk|(?:land)?kreis|raum|standort|einsatzort|city of|town of|based in) (?=\p{Lu})/iu;

/** "City of Leeds Utilities" */
const OF_TOWN = / (?:utilities|works|authority|council)$/i;

/** "Stadt Alfeld" works in Alfeld. */
export function townOf(employer: string): string {
  const town = AREA.test(employer) ? employer.replace(AREA, "").replace(/ \(.*/, "") : "";
  return town && couldBeTown(town) && !OF_TOWN.test(town) ? town : "";
}

/** "Alder Forge, Wensleydale": no list knows every dale, but nothing else stands behind a firm in a line of its own. */
export function townBeside(employer: string, lines: readonly AdvertLine[]): string {
  const beside = lines.find(({ text, isSentence }) => employer && !isSentence && text.startsWith(`${employer}, `));
  const town = beside?.text.slice(employer.length + 2) ?? "";
  return unknownTownAtStart(town) === town && !isEmployer(town) && !isOfThePage(town) ? town : "";
}

/** Below the title, beside or under the employer's name. */
function placeInHead(lines: readonly AdvertLine[], titleAt: number): string {
  const head = titleAt < 0 ? [] : lines.slice(titleAt + 1, Math.max(linesOfHead(lines), titleAt + 3));
  for (const [at, { text }] of head.entries()) {
    const parts = text.split(/\s+[–—|·•>]\s+|\s+-\s+|\t|,\s|\s\(/);
    for (const [nth, written] of parts.entries()) {
      // "Dublin 2"
      const part = written
        .replace(/(?<=^\p{Lu}\p{Ll}+) \d{1,2}$/u, "")
        // "Gasthaus Rose, Bad Ischl. 60 Plätze im Garten"
        .replace(/(?<=\p{Ll}{3})\.(?: .*)?$/u, "");
      const named = part.replace(AREA, "");
      if (/[\d()]/.test(part) || isOfThePage(part) || (isEmployer(part) && named === part)) continue;
      if (named !== part && couldBeTown(named)) return named;
      if ((at || nth) && !isThai(part) && townAtStart(part) === part) return part;
    }
    if (isThai(text) && thaiCityIn(text)) return thaiCityIn(text);
  }
  const beside = titleAt < 0 ? "" : (lines[titleAt + 1]?.text ?? "");
  if (isTownInState(beside)) return beside;
  const below = titleAt < 0 ? "" : (lines[titleAt + 2]?.text ?? "");
  return TOWN_IN_REGION.test(below) && !isEmployer(below) && titleEvidence(below) < 0.5 && !isOfThePage(below)
    ? below
    : "";
}

/** "Isando, Kempton Park, Gauteng": no list knows every town, but nothing else is written so below an employer. */
const TOWN_IN_REGION = /^\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?(?:, \p{Lu}\p{L}+(?: (?:& )?\p{Lu}\p{Ll}+)?){1,2}$/u;

const TOWN = /^\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?$/u;
const AUSTRALIAN = /^(?:\p{Lu}\p{Ll}+ ){0,2}(?:NSW|VIC|QLD|SA|WA|TAS|ACT|NT)$/u;

/** "Derwent Valley, Southern Tasmania", "Waikerie, Riverland SA": a firm is followed by its town. */
export function isTownInState(text: string): boolean {
  const [town = "", region = "", ...others] = text.split(", ");
  const isRegion = AUSTRALIAN.test(region) || isState(region.replace(/^.* /, ""));
  return !others.length && TOWN.test(town) && isRegion && !isEmployer(town) && titleEvidence(town) < 0.5;
}

/** "Port Alder SA" below the title is a town where somebody else employs, and else may be a firm. */
export function townInHead(employer: string, beside = ""): string {
  const town = AUSTRALIAN.test(beside) ? beside.replace(/ ?\p{Lu}+$/u, "") : "";
  const isTown = town !== "" && !isEmployer(town) && titleEvidence(town) < 0.5;
  return employer && isTown && !employer.startsWith(town) && !town.startsWith(employer) ? beside : "";
}

/** "Kearney, NE 68847", "a plant outside Kearney", "rund um Uelzen" */
export function isUsedAsPlace(name: string, whole: string): boolean {
  return whole.split(name).some((before, at, parts) => {
    const behind = parts[at + 1];
    if (behind && /^,? [A-Z]{1,2}\d{1,2}[A-Z]?(?![\p{L}\d])/u.test(behind)) return true;
    if (behind === undefined || /^[\p{L}\d&-]|^ (?:\p{Lu}|&)/u.test(behind)) return false;
    return BEFORE_TOWN.test(before) || isState(/^, (\p{Lu}{2,3})(?!\p{L})/u.exec(behind)?.[1] ?? "");
  });
}
/** "8600 Bruck" has its postcode there, "since 2015 Alder" a year, and "the team of Alder" is no place. */
const BEFORE_TOWN =
  /(?<!\p{L})(?:in|near|outside|out of|around|across|nahe|um|nach|(?:(?:north|south|east|west)\p{L}*|outskirts|edge|heart|cent(?:re|er)|town|village|city) of|(?:nörd|süd|öst|west)lich von|(?<!\d)(?!(?:19|20)\d\d )\d{4,5}) $/iu;

/**
 * "Vet nurse, 3 days a week, Nelson": nothing else has a capital behind a title in small letters. "Second in Charge, Putaruru"
 * stands there in a sentence too, and "Putaruru | Full time" below it.
 */
function townBesideTitle(lines: readonly AdvertLine[], titleAt: number, whole: string): string {
  const title = lines[titleAt]?.text ?? "";
  const [name = "", ...others] = title.split(BETWEEN_PARTS);
  const last = others.at(-1) ?? "";
  const isName = / \p{Ll}{3,}/u.test(name) && !/ \p{Lu}/u.test(name) && writtenLanguage(whole) === "English";
  const townIn = (part: string) => {
    const town = part.replace(REGION_AROUND, "");
    const isSaid = town !== part || (isName && part === last) || isUsedAsPlace(town, whole);
    return isSaid && unknownTownAtStart(town) === town && !isOfThePage(town) ? town : "";
  };
  const below = lines
    .slice(titleAt + 1, titleAt + 1 + LINES_NEAR_TITLE)
    .flatMap(({ text, isPoint }) => (isPoint ? [] : (text.split(BETWEEN_PARTS)[0] ?? "")));
  // "Bus Drivers – Leeds, Selby and York"
  return title && ([last, ...others, ...below].map(townIn).find(Boolean) ?? "");
}
const BETWEEN_PARTS = /, | [-–—|·] | \(/;
/** "Yeppoon region", "Ballarat & surrounds", "Geelong & Surf Coast VIC" */
const REGION_AROUND = / (?:region|(?:&|and) (?:surround\p{L}*|(?:\p{Lu}\p{Ll}+ ){1,3}(?:NSW|VIC|QLD|SA|WA|TAS|NT)))$/u;

/** What weighs most when the same is said several times. A country is less than a town in it. */
export function placeOf(lines: readonly AdvertLine[], titleAt: number): string {
  const whole = lines.map(({ text }) => text).join("\n");
  const isEnglish = writtenLanguage(whole) === "English";
  let best: Place | undefined;
  const inHead = placeInHead(lines, titleAt) || townBesideTitle(lines, titleAt, whole);
  for (const found of lines.flatMap((line, at) => placesIn(line, at, titleAt, isEnglish))) {
    const again = Math.min(3, whole.split(found.text).length - 2);
    const weight = found.weight + WEIGHT.again * Math.max(0, again) - (isCountries(found.text) ? 1 : 0);
    if (weight > (best?.weight ?? ENOUGH)) best = { ...found, weight };
  }
  const place = (best && (best.isKnown || !inHead) ? best.text : inHead) || "";
  // "Lorne, Surf Coast VIC" below the title is more than its region.
  const beside = lines[titleAt + 1]?.text ?? "";
  return place && beside.endsWith(`, ${place}`) && isTownInState(beside) ? beside : withTown(place, whole);
}

/** "In the hills above Kelowna, British Columbia": a region is less than the town before it, and "Head Office, Kent" names none. */
function withTown(place: string, whole: string): string {
  const at = isState(place) || /^Co\. /.test(place) ? whole.indexOf(`, ${place}`) : -1;
  const [town = ""] =
    /(?<=(?<!\p{L})\p{Ll}+ )\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?$/u.exec(
      whole.slice(Math.max(0, at - LONGEST_PLACE), Math.max(0, at)),
    ) ?? [];
  return unknownTownAtStart(town) === town && town && !isEmployer(town) ? `${town}, ${place}` : place;
}
