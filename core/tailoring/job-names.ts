// A posting's title and company as the person's own documents and mails name them.
import { titleWithoutCapitals } from "../reading/words/capitals";
import { singleSpaced } from "../text/spacing";
import { capitalised } from "../wording/rule";

const LONGEST_NAME = 100;
const GENDERS = /\((?:[mwfdx](?: ?[/|,] ?[mwfdx]){1,3}|all genders|gn)\*?\)|(?<!\S)[mwf]\/[mwfd]\/[dx](?!\S)/gi;

/** A job's title or its company as a document may say it; "" when it is no name. */
export function nameIn(written: string): string {
  const name = singleSpaced(written.replace(GENDERS, ""));
  const isName = name.length <= LONGEST_NAME && !/[<>{}`]|https?:|javascript:|\bignor[ei]|\bdisregard/i.test(name);
  return isName ? name : "";
}

const AFTER_TITLE = /(?= [-–—|] | \(|, | in (?:Voll|Teil))/;
const CONDITIONS =
  /^ \||(?:full|part).?time|\d ?(?:std|stunden|hours|hrs)\b|\b(?:hybrid|remote|on.?site|permanent|temporary|fixed.term)\b|[£$€฿%]|voll(?:zeit|-)|teilzeit|befristet|ab sofort|möglich|(?:mo|mon)(?:tag|day)? ?(?:bis|to|–|-) ?(?:fr|sa|su|so)|ด่วน/i;

/** What calls for people is no part of the work's name. */
const CALL =
  /^(?:wir suchen|gesucht|we(?:['’]re| are) (?:hiring|looking for)|now hiring|hiring|wanted|stellenangebot)(?: (?:an?|eine?n?))?(?:[:!–—-]| (?=\p{L}))\s*|^รับสมัคร(?:งาน)?(?:ตำแหน่ง)?\s*|\s(?:gesucht|wanted|needed)$/giu;
const DECORATION = /\p{Extended_Pictographic}|\uFE0F|!|\*{2,}/gu;

/** "2 อัตรา": so many are wanted. */
const HOW_MANY = /(?:,| จำนวน)? \d+ ?(?:อัตรา|ตำแหน่ง|คน|positions?|openings?)$/;

/** "BUSLENKER:IN für Linienverkehr" */
const LOUD_FORM = /\p{Lu}{3,}[:*_/]-?IN(?!\p{L})/gu;

/** Boards add hours, pay and place to a title; a letter applies for the work. */
export function titleIn(written: string): string {
  const name = singleSpaced(nameIn(written).replace(DECORATION, " "))
    .replace(CALL, "")
    .replace(LOUD_FORM, (title) => capitalised(title.toLowerCase()));
  const pieces = titleWithoutCapitals(name).split(AFTER_TITLE);
  const end = pieces.findIndex((piece, at) => at > 0 && CONDITIONS.test(piece));
  const title = (end < 0 ? pieces : pieces.slice(0, end)).join("");
  return title
    .replace(/ \([^)]*$/, "")
    .replace(HOW_MANY, "")
    .replace(/,? \d{2,3} ?(?:[–-] ?\d{2,3} ?)?%$/, "")
    .trim();
}
