// Who employs where no sentence and no head says so: all that may be its name, weighed by what speaks for it.
import { isPlace } from "../../reading/place";
import { isEmployer } from "../../reading/words/organisations";
import { thaiCityIn } from "../../reading/words/places";
import { sentencesIn } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { addressIn } from "./address";
import { runsOn } from "./body";
import { contactIn } from "./contact";
import { NAME } from "./legal-name";
import type { AdvertLine } from "./lines";
import { oneOf } from "./patterns/all";

/**
 * The text is first a piece of the advert as written. In `likely` it is the name that `asName`
 * makes of it, with the final weight.
 */
interface ToldName {
  text: string;
  weight: number;
}

/**
 * Weights add up for one find, not over several finds of the same name. An organisation (0.5) that
 * stands before its street (0.5) reaches `ENOUGH`, while either alone does not.
 */
const WEIGHT = {
  called: 1,
  kind: 1,
  does: 1,
  mailed: 1,
  sentTo: 1,
  atAddress: 0.5,
  atEnd: 0.5,
  organisation: 0.5,
  again: 0.5,
};
const ENOUGH = 1;

/**
 * Takes only the label straight after the @, and only from five characters on. With its g flag it
 * is for `match` and `search`, which carry no position from one call to the next, as `test` would.
 */
const HOST = /(?<=[\p{L}\d]@)[a-z\d-]{5,}(?=\.)/giu;
const UMLAUTS: Readonly<Record<string, string>> = { ä: "ae", ö: "oe", ü: "ue", ß: "ss" };
const SHORTEST_PART = 4;
/**
 * A shorter name could begin a host by chance. "littleacorns" has 12 letters, so
 * "littleacornsleeds" may go on after it.
 */
const LONG_NAME = 9;

/**
 * "jobs@larkhillvalleyglass.example" is an address of "Larkhill Valley Glass", "jobs@sionmor.example" of "Síon Mór",
 * "praxis@aerztinnen-lindplatz.example" of the "Ärztinnen am Lindplatz", "ida@littleacornsleeds.example" of "Little Acorns".
 */
export function hasAddressIn(text: string, name: string): boolean {
  const hosts = text.match(HOST) ?? [];
  if (!hosts.length) return false;
  // Umlauts must be spelt out before `normalize`, which would split "ä" into "a" and a mark and
  // leave "arztinnen", not the "aerztinnen" of the host. Other accents are meant to fall away:
  // "Síon Mór" becomes "sionmor".
  const spelt = name.toLowerCase().replace(/[äöüß]/g, (letter) => UMLAUTS[letter] ?? "");
  const joined = spelt.normalize("NFD").replace(/[^\p{L}\d]/gu, "");
  return hosts.some((host) => {
    const parts = host.toLowerCase().split("-");
    // Parts are looked for singly because a host may leave out small words: "aerztinnen" and
    // "lindplatz" both stand in "aerztinnenamlindplatz", though joined they do not.
    const isOfParts = parts.every((part) => part.length >= SHORTEST_PART && joined.includes(part));
    return (
      joined.includes(parts.join("")) || isOfParts || (joined.length >= LONG_NAME && parts.join("").startsWith(joined))
    );
  });
}

/**
 * After the kind up to 15 more Thai characters may follow, but they stop before ชื่อ. A kind
 * followed by a word such as เรา or นี้ only points at the house and does not count.
 */
const THAI_KIND =
  "(?:บริษัท|ร้าน|โรงแรม|โรงเรียน|โรงงาน|โรงพยาบาล|โรงพิมพ์|คลินิก|รีสอร์[ตท]|ฟาร์ม|ห้องเสื้อ|อู่|คาเฟ่|สตูดิโอ|ศูนย์|มูลนิธิ|สำนักพิมพ์|สำนักงาน|สวน|ไร่|สถาบัน|โฮสเทล|สปา|ครัว|สมาคม|สหกรณ์)(?!ของ|เรา|ที่|นี้|ชื่อ)(?:(?!ชื่อ)[\\u0e00-\\u0e7f]){0,15}";
/** โรงเรียนอนุบาลและประถมศึกษา "บ้านอัลเดอร์" is called โรงเรียนบ้านอัลเดอร์: what else it is stands between. */
const THAI_KINDS_QUOTED =
  /(โรงเรียน|โรงแรม|ร้าน|คลินิก|ศูนย์|ฟาร์ม|สถาบัน)[\u0e00-\u0e7f]{2,20}และ[\u0e00-\u0e7f]{2,20}\s?["“]([^"“”\n]{2,40})["”]/u;
/** ห้องเสื้อ "เรือนนกฮูก", เราคือ "เรือนนกฮูก", "เรือนนกฮูก" เป็นทีมแปล */
const THAI_QUOTED = new RegExp(
  `(?:(${THAI_KIND})|(?:เราคือ|ชื่อ(?:ว่า|ร้าน)?))\\s?["“]([^"“”\\n]{2,40})["”]|^["“]([^"“”\\n]{2,40})["”] ?(?=เป็น|คือ|ร้าน|บริษัท|โรงแรม|คาเฟ่|สตูดิโอ|คลินิก|รับ|เปิด|ก่อตั้ง|ตั้งอยู่|ให้บริการ|ผลิต|จำหน่าย|ขาย|กำลัง|ต้องการ|มองหา)`,
  "u",
);
/**
 * Holds one capturing group, and `quotedName` reads groups by position. Another one inside `NAME`
 * or `oneOf` would shift them.
 */
const QUOTED = `[„“"«»](${NAME})[“”"»«]`;
/** Gasthaus „Zum Hirschen“ */
const KIND_QUOTED = new RegExp(`(?<![\\p{L}-])([\\p{L}-]{3,40}) ${QUOTED}`, "u");
/** "The Blue Chair" is a small workshop, We are "Little Acorns" */
const QUOTED_DOES = new RegExp(
  `(?:^|[.!?] )(?:(?:[Tt]he|[Dd](?:ie|er|as)) )?${QUOTED} (?=${oneOf("afterEmployer")})|(?:[Ww]e are|[Ww]ir sind|called|namens) ${QUOTED}(?=[,.!]| (?:in|aus|from|and|und) )`,
  "u",
);

/** What somebody is called stands in quotation marks where it would be taken for other words. */
export function quotedName(lines: readonly AdvertLine[]): string {
  for (const { text, isPoint } of lines) {
    if (isPoint) continue;
    // Has to come before `THAI_QUOTED`, which would keep the words in between as part of the name
    // where they are short enough.
    const [, firstKind = "", called = ""] = THAI_KINDS_QUOTED.exec(text) ?? [];
    if (called) return firstKind + called;
    const [, thaiKind = "", named = "", does = ""] = THAI_QUOTED.exec(text) ?? [];
    // The kind is empty where เราคือ or ชื่อ leads to the name or the quotation opens the line, so
    // the name then stands alone.
    if (named || does) return thaiKind + (named || does);
    const [, kind = "", house = ""] = KIND_QUOTED.exec(text) ?? [];
    // A capitalised kind belongs to the name, as in "Gasthaus Zum Hirschen"; one in small letters
    // is dropped.
    if (house && (isEmployer(kind) || IS_KIND.test(kind))) return /^\p{Lu}/u.test(kind) ? `${kind} ${house}` : house;
    const [, doing, being] = QUOTED_DOES.exec(text) ?? [];
    const name = doing ?? being ?? "";
    if (name && !AWARD.test(name)) return name;
  }
  return "";
}
/** We are "Top Employer 2026" */
const AWARD = /\d{4}|(?<!\p{L})(?:employer|arbeitgeber|place to work|team)(?!\p{L})/iu;
const IS_KIND = new RegExp(`^${oneOf("kinds")}$`, "iu");

/**
 * Hyphens and dashes part only with spaces around them, so a double-barrelled name stays whole.
 */
const PARTS = /, | [·|•–—-] |\t/;
const TOWN = /^(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}|(?:^| )[A-Z]{1,2}\d{1,2}[A-Z]? \d[A-Z]{2}$|(?:^| )[A-Z]{2,3} \d{4,5}$/u;
const isTown = (part: string) => TOWN.test(part) || isPlace(part) || thaiCityIn(part) !== "";
const LINES_OF_SIGNATURE = 3;

/** "Ida Holt, Personalabteilung, 8400 Winterthur" works there. */
const OFFICE =
  /(?<!\p{L})(?:personal\p{L}*|\p{L}*abteilung|hr|human resources|\p{L}* ?department|recruit\p{L}*)(?!\p{L})/iu;

/** "Ärztinnen am Lindplatz, 8400 Winterthur", "… to Mrs Holt, Calder Trust, The Wharf, Leeds LS1 4AB" */
function beforeTown(text: string, isAtEnd: boolean): ToldName[] {
  const parts = text.split(PARTS);
  // Starts at the second part, since a town in front has nothing before it. The full stop goes
  // because two forms of `TOWN` must end the part: "Leeds LS1 4AB."
  const town = parts.findIndex((part, at) => at > 0 && isTown(part.replace(/\.$/, "")));
  if (town < 0) return [];
  const before = parts.slice(0, town);
  // Only a postcode makes the parts between the first and the town worth searching: "Calder Trust"
  // is found behind "Mrs Holt". A bare town name is too weak for that.
  const house = TOWN.test(parts[town]?.replace(/\.$/, "") ?? "")
    ? before.slice(1).find((part) => isEmployer(part))
    : "";
  const [first = ""] = before;
  // This find reaches `ENOUGH` unaided, 0.5 + 0.5, so it is held to more: some words near the end,
  // no sentence, and no job title or office beside it, which would make the first part a person.
  const isSignature =
    isAtEnd &&
    / /.test(first) &&
    !runsOn(first) &&
    !/[.!?:]/.test(first) &&
    !before.some((part) => isJobTitle(part) || OFFICE.test(part));
  return [
    { text: house ?? "", weight: WEIGHT.atAddress },
    { text: isSignature ? first : "", weight: WEIGHT.atAddress + WEIGHT.atEnd },
  ];
}

/** "Bewerbung an:", and below it whose post it is */
const SENT_TO = /(?<!\p{L})(?:an|to):$/iu;
/**
 * "Dr" counts only at the start, so "Dr Holt" is a person and "Praxis Dr. Holt" may employ.
 */
const IS_PERSON = /^dr(?!\p{L})|(?<!\p{L})(?:frau|herrn?|ms|mrs?|miss)(?!\p{L})/iu;
const ANY_NAME = new RegExp(`(?<![\\p{L}\\p{M}\\d])${NAME}`, "gu");

/** `asName`: as it is called, "" where it cannot be a name. */
export function toldName(lines: readonly AdvertLine[], asName: (written: string) => string): string {
  const whole = lines.map(({ text }) => text).join("\n");
  const [street, isMailed] = [addressIn(whole)?.street, whole.search(HOST) >= 0];
  const endOfHead = lines.findIndex(({ isSentence, isPoint }) => isSentence || isPoint);
  const written = lines.flatMap((line, at): ToldName[] => {
    const { text, isSentence, isPoint, isContact, label } = line;
    // Without a sentence or point there is no end, and head lines never count as signature,
    // however short the advert.
    const isAtEnd = endOfHead >= 0 && at > endOfHead && at >= lines.length - LINES_OF_SIGNATURE;
    const isApart = !isSentence && !isPoint && !isContact && !label;
    const sentences = sentencesIn(text);
    return [
      ...(SENT_TO.test(lines[at - 1]?.text ?? "") && !/@/.test(text) ? [{ text, weight: WEIGHT.sentTo }] : []),
      ...(street && lines[at + 1]?.text.startsWith(street) ? [{ text, weight: WEIGHT.atAddress }] : []),
      ...(isPoint || label ? [] : sentences.flatMap((one) => beforeTown(one, isAtEnd))),
      ...(isAtEnd && isApart && isEmployer(text) ? [{ text, weight: WEIGHT.atEnd }] : []),
      ...(isMailed
        ? sentences.flatMap((one) => (one.match(ANY_NAME) ?? []).map((name) => ({ text: name, weight: 0 })))
        : []),
    ];
  });
  const likely = written.flatMap((one) => {
    const text = asName(one.text);
    if (!text || IS_PERSON.test(text)) return [];
    // Names gathered only because there is a mail address weigh 0 and get no extras. Otherwise 0.5
    // + 0.5 would carry any repeated organisation; they need a host that matches. Splitting into
    // more than two pieces means the name occurs at least twice.
    const more = one.weight
      ? (isEmployer(text) ? WEIGHT.organisation : 0) + (whole.split(text).length > 2 ? WEIGHT.again : 0)
      : 0;
    const weight = one.weight + more + (isMailed && hasAddressIn(whole, text) ? WEIGHT.mailed : 0);
    return weight >= ENOUGH ? { text, weight } : [];
  });
  const contact = likely.length ? contactIn(whole) : "";
  // Drops a name that is part of the contact's. The sort is stable, so of equal weights the
  // earlier in the advert wins.
  return (
    likely.filter(({ text }) => !contact.includes(text)).toSorted((one, other) => other.weight - one.weight)[0]?.text ??
    ""
  );
}
