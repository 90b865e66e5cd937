// What the guard cannot see, because no figure or name is new: the same work told as a larger part in it.
import { anyOf } from "./rule";

const words = (table: string, thai: string) => new RegExp(`(?<!\\p{L})${anyOf(table)}(?!\\p{L})|${thai}`, "iu");

const SHARE = words(
  `help\\p{L}* assist\\p{L}* support\\p{L}* contribut\\p{L}* participat\\p{L}* involved part member co-\\p{L}+ we
  unterstütz\\p{L}* mitarbeit mitgearbeitet mitwirk\\p{L}* mitgewirkt mithilfe beteilig\\p{L}* geholfen half wir`,
  "ช่วย|ร่วม|สนับสนุน",
);
const OPENS_WITH_SHARE = new RegExp(
  `^(?:I |Ich )?(?:was |war |took |worked as |as |aktive |มีส่วน|ให้การ|เข้า)?(?:${SHARE.source})`,
  "iu",
);

const LEAD = words(
  `led leads? leading leader headed head(?!.office) orchestrat\\p{L}* spearhead\\p{L}* directed owned managed? managing oversaw oversee\\p{L}* supervis\\p{L}*
  ran runs? running responsible accountable charge founded pioneered championed drove
  \\p{L}*leitung leitete? geleitet führung führte geführt verantwort\\p{L}* zuständig gründete steuerung`,
  "หัวหน้า|บริหาร|นำทีม|รับผิดชอบ|ดูแล",
);

/** "Helped with …", "Unterstützung bei …": the work was somebody else's too. */
const opensWithShare = (text: string) => OPENS_WITH_SHARE.test(text);

const TOGETHER = words("with alongside served sat mit zusammen gemeinsam team", "กับ|ทีม");

/** The words by which a text says that the work was others' too, where the new wording has none. "We" may go. */
export const lostShare = (worded: string, original: string): string[] =>
  opensWithShare(original) && !/^(?:we|wir) /i.test(original) && !SHARE.test(worded) && !TOGETHER.test(worded)
    ? [SHARE.exec(original)?.[0] ?? ""]
    : [];

/** Whether a new wording makes a leader of somebody whose words did not, or sole work of a share in it. */
export function enlargesClaim(worded: string, original: string, facts: readonly string[] = []): boolean {
  if (LEAD.test(worded) && ![original, ...facts].some((text) => LEAD.test(text))) return true;
  return opensWithShare(original) && !opensWithShare(worded);
}
