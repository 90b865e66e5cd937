import { anyOf, type ChangeKind, type Swap, swaps } from "../rule";
import { type VerbForm, verbOf } from "./verbs";

/** The article that a word takes; null where the spelling does not tell, as before "SQL", "8" or "union". */
export function articleFor(word: string): "a" | "an" | null {
  if (/^(?:hour|honest|hono|heir)/.test(word)) return "an";
  if (/^(?:usa|use|usu|usur|uti|uni(?:que|t|v|f|on)|eu|one\b|once)/.test(word)) return "a";
  // "an RF scanner": letters that are said one by one.
  if (/^(?!SQL)[FHLMNRSX][B-DF-HJ-NP-TV-XZ]{1,3}(?![A-Za-z])|^HVAC/.test(word)) return "an";
  if (
    !/^[a-z]{3}/.test(word) ||
    !/[aeiouy]/.test(word) ||
    /^(?:u[^nmprls]|uni|ur|ouija|h(?:erb|ist|ot)|[fhlmnrsx][^aeiouyhlrtpcmnkwq])/.test(word)
  )
    return null;
  return /^[aeiou]/.test(word) ? "an" : "a";
}

export const withFittingArticle = (head: string, rest: string) =>
  head.replace(/\b([Aa])n? $/, (old, first: string) => {
    const article = articleFor(rest);
    return article ? `${first}${article.slice(1)} ` : old;
  }) + rest;

const table = (kind: ChangeKind, rows: readonly Swap[]) => swaps(kind, rows, withFittingArticle);

/** Where each form is a verb: elsewhere "a big deal with" and "highly leveraged" are not. */
const AS_VERB: [form: VerbForm, after: string][] = [
  ["past", "(?<!\\b(?:a|an|the|of|highly|fully|under|over) )"],
  ["gerund", "(?<!\\b(?:a|an|the|drug|fair) )"],
  ["base", "(?<=^|\\bto )"],
];

/** Rows for a verb in its forms: "make use of" also finds "made use of". `only` must follow, and stays. */
function inForms(words: string, by: string, only = "(?!and |or )"): Swap[] {
  const conjugated = (phrase: string, form: VerbForm) =>
    phrase.replace(/^[\w-]+/, (base) => verbOf(base, "base")?.[form] ?? base);
  return AS_VERB.map(([form, after]) => [`${after}${conjugated(words, form)}(?= ${only})`, conjugated(by, form)]);
}

/** In "gave advice to clients and training to staff" the empty verb is still needed. */
const NO_SECOND_NOUN =
  "(?!and |or |.{0,200}(?:,| and) (?:an? |the )?(?!most |some |all |many )\\w{2,20}(?<!ed) (?:of|on|to|for|into) )";

/** An empty verb, the noun that holds the real one, and that verb. */
const VERBS_IN_NOUNS: [empty: string[], nouns: Record<string, string>][] = [
  [
    ["make"],
    {
      "improvements to": "improve",
      "changes to": "change",
      "updates to": "update",
      "repairs to": "repair",
      "contributions to": "contribute to",
    },
  ],
  [
    ["provide", "give"],
    {
      "support (?:to|for)": "support",
      "(?:assistance|help) to": "assist",
      "training to": "train",
      "advice to": "advise",
      "guidance to": "guide",
    },
  ],
  [
    ["conduct", "perform", "do", "carry out"],
    {
      "reviews? of": "review",
      "test(?:s|ing)? (?:of|on)": "test",
      "inspections? (?:of|on)": "inspect",
      "audits? of": "audit",
      "evaluations? of": "evaluate",
      "maintenance (?:of|on)": "maintain",
      "research (?:on|into)": "research",
    },
  ],
];

/** Verbs that already say that it worked. Before "defended" or "appealed", "successfully" is a fact. */
const ACHIEVED = anyOf(`achieved built closed completed coordinated created cut delivered deployed designed developed
  established grew handled implemented improved increased installed introduced launched led maintained managed migrated
  organi[sz]ed oversaw passed planned ran reduced resolved secured trained won`);

/** Words that say nothing wherever they stand. */
export const filler = table("filler", [
  [`successfully(?= ${ACHIEVED} )`, ""],
  ["(?<!not )(?:basically|actually)", ""],
  ["in order to", "to"],
  ["on a (daily|weekly|monthly|quarterly) basis(?=[.,;]|$| (?:and|to|for|with|in|at) )", "$1"],
  ["on a regular basis", "regularly"],
  ["due to the fact that", "because"],
  ["each and every", "every"],
]);

/** Longer ways of saying the same. Nothing here is a figure, a level or a limit such as "about" or "up to". */
export const wordiness = table("filler", [
  [
    "(?<!not )(?:really|truly|extremely|very)(?= (?:busy|fast-paced|motivated|passionate|dedicated|successful|important|hard|closely|complex|demanding)\\b)",
    "",
  ],
  [`(?:effectively|efficiently|actively|proactively|diligently)(?= ${ACHIEVED} )`, ""],
  ["various different", "various"],
  ["and also", "and"],
  ["(?<=^Worked (?:at|in|on) [^,;]+ and )(?:also )?worked(?= (?:at|in|on) )", ""],
  // "Such as" says already that there is more.
  [
    "((?:such as|including|like|e\\.g\\.) [^.;]*\\w),? (?!and )([\\w-]+(?: [\\w-]+)?),? (?:etc|and so on)(?:\\.(?=$))?",
    "$1 and $2",
  ],
  [
    "(?:in (?:close )?(?:collaboration|cooperation|conjunction)|(?<=work(?:ed|ing)? )together) with(?= (?:the |an? |\\d|\\p{Lu}))",
    "with",
  ],
  ["for the purpose of(?= \\w+ing )", "for"],
  ["with the (?:help|aid|use) of(?= \\p{Lu}{2}| Excel| Python)", "with"],
  ["(?:through|by) the use of|by means of", "using"],
  ["(?:over|during) the course of", "during"],
  ["(for|over|within) a (?:time )?period of", "$1"],
  ["a total of(?= \\d)", ""],
  ["(?<=^\\w+(?:ed|ing) .*)in a timely (?:manner|fashion)", "promptly"],
  ["(\\w+) in a (?:very )?professional (?:manner|way)", "$1"],
  ["in the (?:area|field) of", "in"],
  ["(?:with regard to|with regards to|in regard to|in regards to)", "regarding"],
  ["(team|group|staff) (?:consisting|made up|comprised) of", "$1 of"],
  ["all of (the|our)", "all $1"],
  ["(main|first|primary) point of contact", "$1 contact"],
  ["(?:that|which) (?:was|were) (aimed at|designed to|used (?:by|for))", "$1"],
  ["(?:past|previous) experience", "experience"],
  ["end (results?)", "$1"],
  ["in my (?:role|job|position|capacity) as", "as"],
  ["(?:has|have) the ability to", "can"],
  ["helped to(?= [a-z])", "helped"],
  ...inForms("make use of", "use"),
]);

/** A verb that hides in a noun, or a limp one for which an exact one means the same. */
export const strongerVerbs = table("verb", [
  ...VERBS_IN_NOUNS.flatMap(([empty, nouns]) =>
    Object.entries(nouns).flatMap(([noun, verb]) =>
      empty.flatMap((one) => inForms(`${one} (?:an? |the )?${noun}`, verb, NO_SECOND_NOUN)),
    ),
  ),
  ["^made sure(?! (?:to|of)\\b)", "ensured"],
  // One deals with suppliers, and handles their invoices.
  ...inForms(
    "deal with",
    "handle",
    `(?:(?!and )[\\w-]+ ){0,3}${anyOf("complaints [ei]nquiries queries requests calls orders returns claims issues problems incidents invoices payments")}\\b`,
  ),
  ...inForms(
    "take care of",
    "handle",
    "(?:the |all )?(?:customer )?(?:complaints|orders|invoices|payroll|bookings|paperwork|correspondence)",
  ),
  ...inForms("take care of", "care for", "(?:\\d+ |the )?(?:elderly )?(?:patients|residents|children|animals)"),
  ...inForms("keep track of", "track"),
  ...inForms("get rid of", "eliminate"),
  ["came up with", "devised"],
  ["^did the (books|accounts)(?!.* and )", "kept the $1"],
  ["looked into", "investigated"],
  [
    "^made(?= (?:an? |the |\\d+ )?(?:new |\\w+ly )?(?:websites?|apps?|dashboards?|reports?|presentations?|spreadsheets?|videos?|templates?)(?: (?:for|in|with|that|to|on|using)\\b|\\.?$))",
    "created",
  ],
  [
    "^did(?= (?:the )?(?:payroll|wages|accounts|banking|rota|stocktaking|bookkeeping|invoicing|billing|paperwork|filing|scheduling|data entry)\\b)",
    "handled",
  ],
  [
    "^did(?= (?:\\d+ )?(?:market |user |customer )?(?:research|interviews|surveys|audits|inspections|experiments)\\b)",
    "conducted",
  ],
  ["^gave(?= (?:an? |\\d+ )?(?:\\w+ly )?(?:presentations?|talks?|workshops?|lectures?|training)\\b)", "delivered"],
  ["^got(?= promoted| selected| awarded)", ""],
]);

/** Office words and what people say for them. Terms of a trade ("leveraged buyout", "utilization") stay. */
export const plainWords = table("plain", [
  ...inForms("utilize", "use"),
  ...inForms("utilise", "use"),
  ...inForms("leverage", "use", "(?!buy|loan|financ|lend|credit|ratio|fund|ETF|recap|of |and |in |to |by |from )"),
  ...inForms("spearhead", "lead"),
  ...inForms("orchestrate", "coordinate", "(?:an? |the )(?!container|data|pipeline|workflow)"),
  ...inForms("liaise with", "work with"),
  ...inForms("collaborate with", "work with"),
  ...inForms(
    "facilitate",
    "run",
    "(?:an? |the |\\d+ )?(?:\\w+ly )?(?:workshops?|meetings?|sessions?|retrospectives?)\\b",
  ),
  ["interfaced with(?= (?:the )?(?:clients|customers|stakeholders|suppliers|vendors|management)\\b)", "worked with"],
  ["architected", "designed"],
  ["authored", "wrote"],
  ["commenced", "started"],
  ["endeavou?red to", "tried to"],
  ["ascertained", "established"],
  ["disseminated", "shared"],
  ["ideated", "devised"],
  ["prior to", "before"],
  ["subsequent to", "after"],
  ["subsequently", "later"],
  ["in excess of(?= [\\d$€£])", "more than"],
  ["approximately(?= [\\d$€£])", "about"],
  ["in the event that", "if"],
  ["a (?:multitude|plethora|myriad) of|numerous", "many"],
  ["methodologies(?<!(?:[Aa]gile|[Ll]ean|Scrum) methodologies)", "methods"],
  ["learnings", "lessons"],
  ["whilst", "while"],
  ["amongst", "among"],
  ["(?<=\\b(?:a|an|the|using|used|with) )(?:cutting-edge|state-of-the-art|bleeding-edge)", "modern"],
]);
