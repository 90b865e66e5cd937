import { isOfThePage } from "./lines";

const NUMBERED =
  "(?:job|vacancy|position|post(?! code)|posting|competition|req(?:uisition)?|opening|file|advert|ref(?:erence)?)[ -](?:number|no|id|code|ref(?:erence)?)|(?:job|competition|posting|vacancy|req(?:uisition)?) ?(?=#)|req(?:uisition)?(?=[.:]? ?[\\p{L}\\d-]*\\d)|(?:kenn|ref(?:erenz)?|stellen|ausschreibungs?|stellenausschreibung|inserate?s?|anzeigen|bewerbungs|job)[. -]{0,2}(?:ziffer|nummer|nr|id|code|kennung)|chiffre|(?:akten|geschäfts)zeichen|รหัส(?:งาน|ตำแหน่ง|อ้างอิง|ประกาศ)|รหัส(?!:? ?\\d{5}(?!\\d))|(?:เลขที่|หมายเลข)(?:ประกาศ|อ้างอิง|ตำแหน่ง|งาน)|ประกาศ(?:รับสมัครงาน)?เลขที่|อ้างอิง(?:เลขที่)?";

/** By its number an employer knows which post is meant. "Ref" and "ID" need a sign behind them, "Kennziffer 2027-03" does not. */
const NUMBER = new RegExp(
  `(?:(?<![A-Za-z])(?:${NUMBERED})\\.?\\s?[:#]{0,2}|\\b(?:ref(?:erence|erenz)?|id)\\.?\\s?[:#])\\s?((?=[\\p{L}/._-]{0,12}\\d)[\\p{L}\\d][\\p{L}\\d/._-]{1,24})`,
  "iu",
);

/** "Posting 26-118", "(vacancy HYG-27-02)", "ref. HYG/27-02", "Ref 4471": what is so written is a number without any sign. */
const CODE =
  /\b(?:(?:posting|vacancy|competition|ref(?:erence)?\.?) (?=(?:\p{L}+|\d+)[/-])|ref\.? (?=\d{3,}(?![\d-])))((?=[\p{L}\d/-]*\d)(?:\p{L}+|\d+)(?:[/-][\p{L}\d]+)*)/iu;

/** "… quoting the number above": then a code by itself in the head is the one. */
const ASKS_FOR_NUMBER =
  /(?:quot(?:e|ing)|stat(?:e|ing)|includ(?:e|ing)|mention(?:ing)?) (?:the|this) (?:\p{L}+ ){0,2}(?:number|reference|code|id)|unter angabe der (?:kennziffer|nummer|referenz)|(?:ระบุ|แจ้ง)(?:รหัส|เลขที่|หมายเลข)/iu;
const ALONE = /(?:^|[|·•(,–] ?)((?=[A-Z\d/-]*\d)(?=[A-Z\d/-]*[A-Z])[A-Z\d]+(?:[/-][A-Z\d]+)+)(?=$|\)| ?[|·•,–])/mu;
const LENGTH_OF_HEAD = 400;

/** "quoting CCO/01/27 as the subject", "Betreff „BL West 2027“": what the mail shall be called says it too. */
const SUBJECT =
  /(?:quot(?:e|ing) |put (?=[^.\n]{3,50} subject)|betreff(?:zeile)?:? |subject(?: line)?:? )(?:[„“"'»]([^„“”"'«»\n]{3,40})[“”"'«]|((?=[\p{L}/-]*\d)[\p{L}\d]+(?:[/-][\p{L}\d]+)+))/iu;

/** "Job ID 20418 | Posted 6 days ago | Report job", "Inserat-Nr. 48213": the board's own number for its page. */
const isOfBoard = (number: string, advert: string) => {
  const line = advert.split("\n").find((one) => one.includes(number)) ?? "";
  return (
    /(?:inserate?s?|anzeigen)[. -]{0,2}(?:nr|nummer|id)/i.test(line) ||
    (/^\d+$/.test(number) && line.split(" | ").some((part) => !part.includes(number) && isOfThePage(part)))
  );
};

const numberAlone = (advert: string) =>
  (ASKS_FOR_NUMBER.test(advert) && ALONE.exec(advert.slice(0, LENGTH_OF_HEAD))?.[1]) || "";

/** "UL/DS/0127"; "" where the advert has none. */
export function referenceIn(advert: string): string {
  const [, quoted, code] = SUBJECT.exec(advert) ?? [];
  const number = code ?? (NUMBER.exec(advert) ?? CODE.exec(advert))?.[1] ?? quoted ?? numberAlone(advert);
  return /\d/.test(number) && !isOfBoard(number, advert) ? number.replace(/[._-]+$/, "") : "";
}
