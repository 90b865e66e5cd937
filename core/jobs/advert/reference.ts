/** By its number an employer knows which post is meant. */
const NUMBER =
  /(?:\b(?:job |vacancy |position )?(?:ref(?:erence)?|id)(?: (?:no|number|code))?|\b(?:kennziffer|referenz(?:nummer|nr)?|stellen-?(?:nummer|nr|id)|job-?id)|รหัส(?:งาน|ตำแหน่ง))\.?\s?[:#]\s?([\p{L}\d][\p{L}\d/._-]{1,24})/iu;

/** "UL/DS/0127"; "" where the advert has none. */
export function referenceIn(advert: string): string {
  const [, number = ""] = NUMBER.exec(advert) ?? [];
  return /\d/.test(number) ? number.replace(/[._-]+$/, "") : "";
}
