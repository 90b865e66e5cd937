/** By its number an employer knows which post is meant. */
const NUMBER =
  /(?:\b(?:job |vacancy |position )?(?:ref(?:erence)?|id)(?: (?:no|number|code))?|\b(?:kennziffer|referenz(?:nummer|nr)?|stellen-?(?:nummer|nr|id)|job-?id)|รหัส(?:งาน|ตำแหน่ง))\.?\s?[:#]\s?([\p{L}\d][\p{L}\d/._-]{1,24})/iu;

/** "Posting 26-118", "(job code HYG-27-02)": what is so written is a number without any sign before it. */
const CODE = /\b(?:posting|vacancy|job code|reference) ((?=[\p{L}\d/-]*\d)(?:\p{L}+|\d+)(?:[/-][\p{L}\d]+)+)/iu;

/** "UL/DS/0127"; "" where the advert has none. */
export function referenceIn(advert: string): string {
  const [, number = ""] = NUMBER.exec(advert) ?? CODE.exec(advert) ?? [];
  return /\d/.test(number) ? number.replace(/[._-]+$/, "") : "";
}
