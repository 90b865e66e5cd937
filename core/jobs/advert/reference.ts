import { isOfThePage } from "./lines";

const NUMBERED =
  "(?:job|vacancy|position|posting|competition|ref(?:erence)?)[ -](?:number|no|id|code)|(?:job|competition|posting|vacancy) ?(?=#)|(?:kenn|ref(?:erenz)?|stellen|ausschreibungs|inserate?s?|anzeigen|job)[. -]{0,2}(?:ziffer|nummer|nr|id)|รหัส(?:งาน|ตำแหน่ง)";

/** By its number an employer knows which post is meant. "Ref" and "ID" need a sign behind them, "Kennziffer 2027-03" does not. */
const NUMBER = new RegExp(
  `(?:(?<![A-Za-z])(?:${NUMBERED})\\.?\\s?[:#]{0,2}|\\b(?:ref(?:erence|erenz)?|id)\\.?\\s?[:#])\\s?((?=[\\p{L}/._-]{0,12}\\d)[\\p{L}\\d][\\p{L}\\d/._-]{1,24})`,
  "iu",
);

/** "Posting 26-118", "(vacancy HYG-27-02)", "ref. HYG/27-02": what is so written is a number without any sign before it. */
const CODE = /\b(?:posting|vacancy|ref(?:erence)?\.?) ((?=[\p{L}\d/-]*\d)(?:\p{L}+|\d+)(?:[/-][\p{L}\d]+)+)/iu;

/** "quoting CCO/01/27 as the subject", "Betreff „BL West 2027“": what the mail shall be called says it too. */
const SUBJECT =
  /(?:quot(?:e|ing) |put (?=[^.\n]{3,50} subject)|betreff(?:zeile)?:? |subject(?: line)?:? )(?:[„“"'»]([^„“”"'«»\n]{3,40})[“”"'«]|((?=[\p{L}/-]*\d)[\p{L}\d]+(?:[/-][\p{L}\d]+)+))/iu;

/** "Job ID 20418 | Posted 6 days ago | Report job", "Inserat-Nr. 48213": the board's own number for its page. */
const isOfBoard = (number: string, advert: string) => {
  const line = advert.split("\n").find((one) => one.includes(number)) ?? "";
  return (
    /(?:inserate?s?|anzeigen)[. -]{0,2}(?:nr|nummer|id)/i.test(line) ||
    (/^\d+$/.test(number) && line.split(" | ").some(isOfThePage))
  );
};

/** "UL/DS/0127"; "" where the advert has none. */
export function referenceIn(advert: string): string {
  const [, quoted, code] = SUBJECT.exec(advert) ?? [];
  const number = code ?? (NUMBER.exec(advert) ?? CODE.exec(advert))?.[1] ?? quoted ?? "";
  return /\d/.test(number) && !isOfBoard(number, advert) ? number.replace(/[._-]+$/, "") : "";
}
