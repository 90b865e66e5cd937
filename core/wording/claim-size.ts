// What the guard cannot see, because no figure or name is new: the same work told as a larger part in it.
import { anyOf } from "./rule";

const words = (table: string, thai: string) => new RegExp(`(?<!\\p{L})${anyOf(table)}(?!\\p{L})|${thai}`, "iu");

const SHARE = words(
  `help\\p{L}* assist\\p{L}* support\\p{L}* contribut\\p{L}* participat\\p{L}* involved part member aid(?:ed)? a.hand zur.hand unter.die.arme co-\\p{L}+ we
  unterstütz\\p{L}* mit(?:ge)?(?:arbeit|wirk|mach|h[ae]lf|hilf|holf|schr[ei]|bau|lauf|lief|f[au]hr|plan|organis|entwick|gestalt)\\p{L}* aush[ai]lf\\p{L}* ausgeholfen teil(?:ge)?n[ao][hm]m?\\p{L}* hilfe beteilig\\p{L}* geholfen half wir`,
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

/** German puts it last: "bei der Inventur geholfen". */
const CLOSES_WITH_SHARE =
  /(?<!\p{L})(?:(?:mit|aus)?geholfen|mitge(?:arbeitet|wirkt|macht)|assistiert|unterstützt|beteiligt)(?=$|[.,;]| und )/iu;
/** Helping these is the work itself, and no share in somebody else's. */
const SERVED =
  /(?<!\p{L})(?:(?:help|assist|support)\p{L}* (?:\p{L}+ ){0,2}(?:customers|clients|guests|patients|residents|children|kids|pupils|students|people|visitors|passengers|users|families|tenants)|(?:kunden|gästen?|patienten|bewohnern?|kindern?|schülern?|leuten?|besuchern?|fahrgästen?|familien|mietern?|menschen) (?:\P{Lu}+ |.{0,40} )?(?:geholfen|unterstützt))(?!\p{L})/iu;
/** Whom one worked with, one has not led. */
const WITH_OTHERS = /(?<!\p{L})work(?:ed|ing)? (?:closely )?with(?!\p{L})|(?<!\p{L})mit \p{L}.*gearbeitet(?!\p{L})/iu;
const TOGETHER = words(
  "attend\\p{L}* besuch\\p{L}* absolv\\p{L}* together alongside served sat zusammen gemeinsam team",
  "กับ|ทีม",
);

/** The words by which a text says that the work was others' too, where the new wording has none. "We" may go. */
export function lostShare(worded: string, original: string, facts = original): string[] {
  const isLarger = LEAD.test(worded) && !LEAD.test(facts);
  if (isLarger && WITH_OTHERS.test(original)) return [LEAD.exec(worded)?.[0] ?? ""];
  const [share] = (CLOSES_WITH_SHARE.exec(original) ?? (opensWithShare(original) && SHARE.exec(original))) || [];
  if (!share || /^(?:we|wir) /i.test(original) || SERVED.test(original)) return [];
  return isLarger || !(SHARE.test(worded) || TOGETHER.test(worded)) ? [share] : [];
}

/** Whether a new wording makes a leader of somebody whose words did not, or sole work of a share in it. */
export function enlargesClaim(worded: string, original: string, facts: readonly string[] = []): boolean {
  if (LEAD.test(worded) && ![original, ...facts].some((text) => LEAD.test(text))) return true;
  return opensWithShare(original) && !opensWithShare(worded);
}
