// Whether a line speaks for somebody who applies for a post that leads others.
import { guidesOthers } from "../text/guides-others";
import { isThai } from "../text/thai";
import { isLeading } from "../trades/leading";
import { isJobTitle } from "../trades/titles";

const SINCE_WHEN = /^(?:since|from|seit|ab|ตั้งแต่(?:ปี)?) ?(?:\p{L}+ )?\d{4},? /iu;
/** "Team leader on nights since 2025", "Schichtleiter (Nacht)" */
const BEHIND_TITLE = /[,;:(–]| - | (?:on|at|for|in|with|since|from|seit|ab|bei[mn]?|im|für|von|zum|ตั้งแต่|\d)(?!\p{L})/u;

/** "Lead a team of 4", "Lead on ice": what somebody does is no post. */
const IS_TITLE = /^(?!lead$)(?!.*(?<!\p{L})(?:I|an?|the|our|my|two|of \d)(?!\p{L}))/iu;
/** Thai parts no words: "รายงานผู้จัดการ" is told to a manager. */
const THAI_TITLE = /^(?:ได้)?(?:เป็น)?(?:รอง|ผู้ช่วย)?(?:หัวหน้า|ผู้จัดการ|ผู้อำนวยการ|ผู้ควบคุม)/u;

/** "Team leader on night works since 2025" */
export function namesLeadingPost(line: string): boolean {
  const [title = ""] = line.replace(SINCE_WHEN, "").split(BEHIND_TITLE);
  return isJobTitle(title) && isLeading(title) && (isThai(title) ? THAI_TITLE : IS_TITLE).test(title);
}

export const tellsOfLeading = (line: string) => guidesOthers(line) || namesLeadingPost(line);
