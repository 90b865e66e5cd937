// Words that stand where the work should: "various duties", "and other tasks as needed".
import { PRAISE } from "./english/recast";
import { openingForm } from "./english/verb-phrase";
import { anyOf, signSwaps } from "./rule";

const AS_NEEDED = "as (?:needed|required|assigned|requested|necessary)";

/** Behind a comma these open no further member of the list: "children, including their meals etc." */
const NO_MEMBER = "(?:including|such as|like|for|with|also|mainly|wie|z\\. ?B\\.|zum Beispiel|auch|mit|für|vor allem) ";

const AND_SO_ON = "and (?:what have you|what ?not|so on|so forth|all that|the like|such)";
const UND_SO_WEITER = "(?:(?:halt|eben|einfach) alles|und so(?: weiter)?)";

/** An ending that names nothing. "And various admin tasks" does. */
export const emptyEnding = signSwaps("filler", [
  // "Crafts, singing, reading and stuff" still is a list.
  [", ([^,]+?),? and (?:other )?(?:stuff|things)(?: like that)?(?=\\.?$)", " and $1"],
  [
    `,? and (?:(?:(?:also )?(?:did|doing|do) )?(?:(?:some |lots of |a lot of |all |many )?other )?(?:stuff|things)(?: like that)?|(?:doing |did |do )?(?:what(?:ever)? (?:else )?(?:was|is) needed|(?:any )?other (?:\\w+ )?(?:tasks|duties|jobs|work) ${AS_NEEDED}))(?=\\.?$)`,
    "",
  ],
  [`, ((?:(?! and )[^,])+?),? ${AND_SO_ON}(?=\\.?$)`, " and $1"],
  [`,? ${AND_SO_ON}(?=\\.?$)`, ""],
  [`, ((?:(?! und )[^,])+?),? ${UND_SO_WEITER}(?=\\.?$)`, " und $1"],
  [`,? ${UND_SO_WEITER}(?=\\.?$)`, ""],
  // "und auch sonst viel gemacht"
  [",? und (?:auch )?(?:sonst|noch) (?:so )?(?:viel|vieles|einiges|manches|anderes)(?: gemacht| getan)?(?=\\.?$)", ""],
  [
    ",? und (?:um )?(?:alles,? was (?:so |sonst |noch )*(?:anfällt|anfiel)|sonstige (?:Aufgaben|Tätigkeiten|Arbeiten))(?=\\.?$)",
    "",
  ],
  // "Lawns, hedges etc." still is a list of two.
  [`^([^,]+), (?!${NO_MEMBER})((?!.* and )[^,]+?),? etc\\.?$`, "$1 and $2"],
  [`^([^,]+), (?!${NO_MEMBER})((?!.* und )[^,]+?),? usw\\.?$`, "$1 und $2"],
  [`(?<=^[^,]+(?:, ${NO_MEMBER}[^,]+| (?:and|und) [^,]+)?),? (?:etc|usw)\\.?$`, ""],
  [" ?(?:และ)?งานอื่น ?ๆ ?(?:ตามที่ได้รับมอบหมาย)?$", ""],
]);

const NAMES_A_FIELD = new RegExp(
  `^(?:[\\w-]+ ){0,3}(?:duties|tasks|work)(?: (?:in|at|on|around|for) .+)?\\.?$|^(?:${PRAISE}|hard working) `,
  "i",
);
const NAMES_A_FIELD_IN_GERMAN = new RegExp(
  `^(?:(?:${anyOf("Allgemeine Verschiedene Sonstige Diverse")} )?(?:\\p{L}+t|T)ätigkeiten|(?:${anyOf("Allgemeine Verschiedene Sonstige Diverse")} )?(?:Aufgaben|Arbeiten))(?!\\p{L})`,
  "u",
);

/** "Various warehouse duties": a field of work, and nothing that somebody did in it. */
export const namesOnlyField = (line: string) =>
  (NAMES_A_FIELD.test(line) && !openingForm(line)) ||
  NAMES_A_FIELD_IN_GERMAN.test(line) ||
  /^ทำงาน(?:ทั่วไป|หลายอย่าง)/.test(line);

/** What is somebody's without being done by them. */
const IN_CHARGE =
  /^(?:(?:I |Ich )?(?:was |am |war |bin )?(?:responsible|accountable|in charge|zuständig|verantwortlich)|รับผิดชอบ)/i;
export const isOnlyInCharge = (line: string) => IN_CHARGE.test(line);
