import { anyOf, capitalised, inCaseOf, type Rule, type Tense, uncapitalised, wordsOf } from "../rule";
import { conjugatePhrase, hasClearObject, openingForm } from "./verb-phrase";
import { type VerbForm, verbOf } from "./verbs";

/** A noun and the verb that it hides. Nouns that are spelt like their verb, and gerunds, need no row. */
const VERB_IN_NOUN = new Map(
  wordsOf(`administration,administer assembly,assemble assessment,assess automation,automate calculation,calculate
    collection,collect completion,complete configuration,configure construction,construct coordination,coordinate
    creation,create delivery,deliver deployment,deploy development,develop distribution,distribute
    documentation,document evaluation,evaluate execution,execute implementation,implement improvement,improve
    removal,remove storage,store treatment,treat provision,provide selection,select transportation,transport presentation,present
    measurement,measure demonstration,demonstrate inspection,inspect installation,install integration,integrate introduction,introduce maintenance,maintain
    management,manage migration,migrate negotiation,negotiate operation,operate optimisation,optimise
    optimization,optimize organisation,organise organization,organize oversight,oversee preparation,prepare
    production,produce reconciliation,reconcile recruitment,recruit reduction,reduce resolution,resolve
    sale,sell sterilisation,sterilise sterilization,sterilize decoration,decorate registration,register
    calibration,calibrate replacement,replace renovation,renovate supervision,supervise translation,translate`).map(
    (row) => [row.split(",")[0], row.split(",")[1]],
  ),
);
const SPELT_LIKE_THE_VERB = new Set(wordsOf("design launch redesign repair review upgrade"));

function verbIn(noun: string) {
  if (SPELT_LIKE_THE_VERB.has(noun)) return verbOf(noun, "base");
  return verbOf(VERB_IN_NOUN.get(noun) ?? "", "base") ?? verbOf(noun, "gerund");
}

/** A second duty that is a noun, and would be left without its verb: "and their fitting", "and help for passengers". */
const FURTHER_NOUN =
  /(?:,| and| as well as) (?:(?:their|there|its) \w+(?:ing|ion|ment|ance)\b|(?:help|support|advice|care|assistance|training) (?:for|to|with) )/;

/** "the design and testing of pumps" as "designed and tested pumps". */
function fromNouns(duty: string, form: VerbForm): string | null {
  const [, nouns, object] = /^(?:the )?(\w+(?:(?:,? and|,) \w+){0,3}) of (.+)$/.exec(duty) ?? [];
  // A second duty further on would be left without its verb.
  if (!nouns || !object || FURTHER_NOUN.test(object) || /(?:,| and) (?:for |to |the |\w+ing\b|\w+ of )/.test(object))
    return null;
  const pieces = nouns.split(/(,? and |, )/).map((piece, index) => (index % 2 ? piece : verbIn(piece)?.[form]));
  return pieces.includes(undefined) ? null : `${pieces.join("")} ${object}`;
}

/** "the daily running of the shop" as "ran the shop daily". */
function fromRoutine(duty: string, form: VerbForm): string | null {
  const [, often, work = "", stop] =
    /^(?:the )?(daily|weekly|monthly|day[- ]to[- ]day) (\w+ of (?:\w+ ){0,2}\w+)(\.?)$/.exec(duty) ?? [];
  const done = often && fromNouns(work, form);
  return done ? `${done} ${often.replaceAll("-", " ")}${stop}` : null;
}

/** What follows such words may belong to them and be no duty of its own. */
const OPEN_END = /, |\b(?:that|which|who|where|when|while|by|including|such as|\w+ \w+ing)\b/;

/** "the supervision of the team and introducing checks": each is a deed of its own. */
function fromNounList(duty: string, form: VerbForm): string | null {
  const pieces = duty.split(/(,? and |, )(?=(?:the )?\w+ of |\w+ing )/);
  const deeds = pieces.map((piece, index) => {
    if (index % 2) return piece;
    // A further thing before the next deed may be work as well: "ordering, hygiene and supervision of staff".
    if (index < pieces.length - 1 && OPEN_END.test(piece)) return null;
    return fromNouns(piece, form) ?? (piece.includes(", ") ? null : conjugatePhrase(piece, "gerund", form));
  });
  const hasNouns = pieces.some((piece, index) => index % 2 === 0 && / of /.test(piece));
  return deeds.length < 3 || !hasNouns || deeds.includes(null) ? null : deeds.join("");
}

/** "cash handling" as "handling cash", as the deeds beside it are told. */
const COMPOUND = new RegExp(
  `(?<=(?:, | and ))${anyOf("cash money food stock order room window floor table parcel luggage baggage dish")} (handling|taking|cleaning|washing|packing|serving)(?=$|[.,]| and )`,
  "g",
);
const withObjectsBehind = (duty: string) =>
  duty.replace(COMPOUND, (compound) => compound.split(" ").reverse().join(" "));

/** What people handle, with how it is told as an object. */
const HANDLED = new Map(
  wordsOf(`appointment,appointments bed,beds call,calls car,cars cash,cash complaint,complaints customer,customers data,data
    equipment,equipment event,events floor,floors food,food garden,gardens guest,guests invoice,invoices lesson,lessons
    machine,machines meal,meals menu,menus order,orders parcel,parcels phone,phones room,rooms staff,staff stock,stock
    vehicle,vehicles window,windows`).map((row) => [row.split(",")[0], row.split(",")[1]]),
);
const WORK_IN_NOUN = new Map([
  ["customer service", "serve"],
  ["guest service", "serve"],
  ["data entry", "enter"],
  ["stock control", "control"],
]);

/** "cash handling, stock control and customer service" as "handled cash, controlled stock and served customers". */
function fromCompounds(duty: string, form: VerbForm): string | null {
  const pieces = duty.split(/(,? and |, )/).map((piece, index, all) => {
    if (index % 2) return piece;
    const [, compound = "", thing = "", work = "", where = ""] =
      /^(([a-z]+) ([a-z]+))((?: (?:for|at|in|on) [^.]+)?\.?)$/.exec(piece) ?? [];
    const known = WORK_IN_NOUN.get(compound);
    const verb = known ? verbOf(known, "base") : verbIn(work);
    const isWhole = where.length < 2 || index === all.length - 1;
    return verb && verb.base !== "manage" && HANDLED.has(thing) && isWhole
      ? `${verb[form]} ${HANDLED.get(thing)}${where}`
      : null;
  });
  return pieces.includes(null) ? null : pieces.join("");
}

/** "and various admin tasks" has no verb of its own. */
const OTHER_WORK = /,? and ((?:various|general|other|some|any other) (?:\w+ ){0,2}(?:tasks|duties|jobs))$/;

/** Behind several deeds, a further thing may belong to the last of them or be work of its own. */
function isMixedList(duty: string): boolean {
  const pieces = duty.split(/,? and |, /);
  const last = pieces.findLastIndex((piece) => /^\w+ing /.test(piece));
  return last > 0 && pieces.length - last > 2;
}

/** "the repairing of roofs and fixing gutters" as "repairing roofs and fixing gutters". */
const withoutOf = (duty: string) =>
  duty.replace(
    /(?:(?<=^|,? and |, )the |(?<![\w-]|\b(?:the|an?|this|our|their|my) ))(\w+ing)( (?:up|out|off|in|down|away))? of (?=[a-z])/g,
    (noun, gerund: string, particle = "") => (verbOf(gerund, "gerund") ? `${gerund}${particle} ` : noun),
  );

/** A list of duties is turned whole or not at all. */
function fromGerunds(duty: string, form: VerbForm): string | null {
  const told = withObjectsBehind(withoutOf(duty));
  const [tail = "", other] = OTHER_WORK.exec(told) ?? [];
  if (!other) return isMixedList(told) ? null : conjugatePhrase(told, "gerund", form);
  const deeds = told.slice(0, told.length - tail.length).replace(/, (?=\w+$)(?!\w+ing$)/, " and ");
  const done = isMixedList(deeds) ? null : conjugatePhrase(deeds, "gerund", form);
  return done && `${done} and ${verbOf("do", "base")?.[form]} ${other}`;
}

/** Work that needs no object to be understood. */
const BY_HAND = new Set(
  wordsOf(
    "baking cleaning cooking digging dusting ironing knitting milking mopping packing painting planting sewing sweeping washing weaving welding",
  ),
);

/** "Washing and ironing" */
function fromBareGerunds(duty: string, form: VerbForm): string | null {
  const pieces = duty.split(/(,? and |, |\.$)/);
  const verbs = pieces.map((piece, at) =>
    at % 2 || !piece ? piece : BY_HAND.has(piece) && verbOf(piece, "gerund")?.[form],
  );
  return pieces.length > 2 && verbs.every((verb) => typeof verb === "string") ? verbs.join("") : null;
}

/** Whoever carried out the sweeping of chimneys swept them. */
const CARRIED_OUT =
  /^(?:successfully )?(?:carry(?:ing)? out|carried out|undertak(?:e|ing)|perform(?:ing)?|complet(?:e|ing)|do(?:ing)?) (?=(?:the )?\w+(?:ing|ion|ance|ment|ly) of )/;

function asVerbs(told: string, form: VerbForm): string | null {
  const duty = told.replace(CARRIED_OUT, "");
  if (FURTHER_NOUN.test(duty)) return null;
  return (
    fromNouns(duty, form) ??
    fromNounList(duty, form) ??
    fromRoutine(duty, form) ??
    fromBareGerunds(duty, form) ??
    fromGerunds(duty, form)
  );
}

/** After "was able to" even "increase" is surely a verb; only a list beside it could still be misread. */
export function asAchieved(deed: string): string | null {
  if (CARRIED_OUT.test(deed)) return asVerbs(deed, "past");
  const [, word = "", rest = ""] = /^(\w+)( .+)$/.exec(deed) ?? [];
  const verb = verbOf(word, "base");
  const others = rest.split(/,? (?:and|or) (?:to )?|, /).slice(1);
  return verb && !others.some((other) => verbOf(/^\w*/.exec(other)?.[0] ?? "", "base"))
    ? verb.past + rest
    : conjugatePhrase(deed, "base", "past");
}

/** Whoever helped with helping helped. */
const asHelp = (deed: string | null, form: VerbForm) => {
  const [, verb = "", rest = ""] = /^(help|assist|support|aid)( .+)$/.exec(deed ?? "") ?? [];
  return verb ? `${verbOf(verb, "base")?.[form] ?? verb}${rest}` : behind("help", form, deed);
};

/** What somebody keeps looking after, so that a duty about it is no deed that is done. */
const STANDING = new RegExp(
  `\\b${anyOf(`teams? crews? shifts? staff budgets? portfolios? department warehouse store shop branch office inventory
    stock media rotas? payroll invoices orders complaints enquiries queries bookings reservations calls accounts`)}$`,
);
const ROUTINE = new RegExp(
  `\\b(?:daily|weekly|monthly|quarterly|every|each|day[- ]to[- ]day|regular)\\b|^${anyOf(`answering baking caring checking
    cleaning cooking delivering driving feeding greeting guarding ironing keeping loading looking maintaining milking
    monitoring operating ordering packing processing repairing reviewing selling serving sorting supporting teaching
    treating washing`)} `,
);
const END_OF_THING = / (?:of|for|in|at|from|with|across|that|which|who)\b|[,.]/;

const goesOn = (duty: string) => ROUTINE.test(duty) || STANDING.test(duty.split(END_OF_THING)[0] ?? "");

/** "a scanner that halved errors": what came of a deed is told once it is done. */
function hasCome(duty: string): boolean {
  const [, verb = ""] = /\b(?:that|which) (\w+)/.exec(duty) ?? [];
  return Boolean(verbOf(verb, "past")) && !verbOf(verb, "base");
}

/** Null where a running role leaves open whether this is still done. */
function formOfDuty(duty: string, tense: Tense): VerbForm | null {
  if (tense === "past") return "past";
  if (goesOn(duty)) return tense === "present" && !/\b(?:since|(?:19|20)\d\d)\b/.test(duty) ? "base" : null;
  return hasCome(duty) ? "past" : null;
}

/** What being responsible for a thing comes to, by the thing. */
const VERB_FOR_THING: [things: RegExp, verb: string][] = [
  [
    new RegExp(
      `\\b${anyOf("teams? budgets? portfolios? department warehouse store shop branch inventory stock media rota")}$`,
    ),
    "manage",
  ],
  [
    new RegExp(`\\b${anyOf("staff apprentices trainees employees volunteers colleagues workers people")}$`),
    "supervise",
  ],
  [
    new RegExp(
      `\\b${anyOf(`complaints enquiries inquiries queries requests correspondence payroll invoices invoicing billing
        recruitment bookkeeping orders returns bookings reservations claims calls payable receivable`)}$`,
    ),
    "handle",
  ],
];

function fromThing(duty: string, form: VerbForm): string | null {
  const [thing = ""] = duty.split(/ (?:of|for|in|at|from|with|across)\b|\.$/);
  if (
    /,| and /.test(duty) ||
    /^\w+ing\b|^\w+ (?:an?|the) /.test(duty) ||
    /\d%|\b(?:increase|growth|rise|drop)\b/.test(thing)
  )
    return null;
  const verb = VERB_FOR_THING.find(([things]) => things.test(thing))?.[1];
  return verb ? `${verbOf(verb, "base")?.[form]} ${duty}` : null;
}

type Reword = (rest: string, form: VerbForm) => string | null;

const behind = (verb: string, form: VerbForm, rest: string | null) =>
  rest && `${verbOf(verb.split(" ")[0] ?? "", "base")?.[form]}${verb.replace(/^\w+/, "")} ${rest}`;

const GOAL = new RegExp(
  `(?:^(?:the )?|, | and )${anyOf("meet hit achiev exceed reach win doubl tripl increas grow reduc cut rais boost improv")}(?:e|t?ing|ning|tion|ement)? `,
);

/** Being responsible for meeting targets is not having met them; a figure says that it was done. */
export const isGoal = (deed: string) => GOAL.test(deed) && !/\bby [\d$€£]|\d%/.test(deed);

const unlessGoal =
  (reword: Reword): Reword =>
  (rest, form) =>
    isGoal(rest) ? null : reword(rest, form);

/** Each keeps the size of the claim: a share in the work stays a share, an effort does not become a result. */
const OPENINGS: [opening: string, reword: Reword][] = [
  [
    "(?:responsible|accountable) for:?|in charge of|(?:had|have) (?:the )?responsibility (?:for|of)",
    unlessGoal((rest, form) => asVerbs(rest, form) ?? fromThing(rest, form)),
  ],
  [
    "(?:tasked|charged|entrusted) with|(?:my )?(?:main |key |daily )?(?:duties|responsibilities|tasks)(?: included?:?| were| are|:)|my (?:job|role|work) (?:involved|involves|included|includes)",
    unlessGoal(asVerbs),
  ],
  [
    "(?:my (?:main )?(?:job|role|task|duty)|it) (?:was|is) (?:my (?:job|role|task|duty|responsibility) )?to|responsible to",
    unlessGoal((rest, form) => (form === "past" ? asAchieved(rest) : conjugatePhrase(rest, "base", form))),
  ],
  ["managed to|was able to|used to", asAchieved],
  ["succeeded in", (rest) => asVerbs(rest, "past")],
  // Whoever answers for targets need not have reached them.
  [
    "responsible(?: for)?(?= that )",
    (rest, form) =>
      /\b(?:reach|met|hit|achiev|exceed|increas|reduc|grow)/.test(rest) ? null : behind("ensure", form, rest),
  ],
  // "Did the ordering of flour", "Carried out the cleaning of tanks"
  [
    "(?:did|carried out|undertook|performed|completed)(?= (?:the )?\\w+(?:ing|ion|ance|ment) of )",
    (rest) => fromNouns(rest, "past") ?? fromNounList(rest, "past"),
  ],
  [
    // "Helped in the cutting room" cut nothing.
    "(?:helped(?: out)?|assisted|aided) (?:with|in)(?! (?:the )?\\w+ing (?:rooms?|shops?|floor|hall|area|department|house|station|plant|yard|line)\\b)|involved (?:in|with)|(?:participated|took part) in(?= (?:the \\w+ (?:of|and)|\\w+ing of) )",
    (rest, form) => asHelp(asVerbs(rest, "base"), form),
  ],
  ["helped(?= \\w+ing (?:the|our|an?) )", (rest, form) => asHelp(asVerbs(rest, "base"), form)],
  ["worked on(?= \\w+ing )", (rest) => behind("work to", "past", conjugatePhrase(rest, "gerund", "base"))],
];

const PATTERNS = OPENINGS.map(([opening, reword]) => ({
  pattern: new RegExp(`^((?:I )?(?:was |am |(?:have )?been )?|I'm )(${opening}) (.+)$`, "i"),
  reword,
}));

/** "…, I have trained 23": somebody goes on with a sentence of its own, which hangs on nothing behind the new opening. */
const FURTHER_SENTENCE =
  /(?:,| and|, and) (?:(?:I|he|she|they|we|it) (?!(?:can|could|may|might)\b)\w+|(?:the|my|our|all) (?:\w+ )?\w+ (?:was|were|is|are) )/;
const COUNT = `\\d[\\d,.]*|${anyOf("two three four five six seven eight nine ten eleven twelve twenty")}`;
const SAID_AGAIN = new RegExp(
  `^(\\w+ing) ([^,]+?),? (?:and )?I (?:have )?(?:also )?(\\w+) (${COUNT})(?: of them)?( .+)?$`,
);
const WITHOUT_JOINT = / (?=(?:all|most|none|nobody|everybody|everyone|both|only)\b)(?<=\b(?:19|20)\d\d )/;

/** "training new drivers, I have trained 23 since 2015" as "trained 23 new drivers since 2015": once is enough. */
function saidOnce(duty: string): string | null {
  const [, doing = "", thing = "", done = "", count, rest = ""] = SAID_AGAIN.exec(duty) ?? [];
  if (!count || verbOf(doing, "gerund")?.past !== done || / (?:and|of|for|in|at) /.test(thing)) return null;
  const things = thing.replace(/^(?:the|our|all) /, "");
  const isNamed = rest.startsWith(` ${things.split(" ").at(-1)}`);
  return `${done} ${count}${isNamed ? "" : ` ${things}`}${rest}`.replace(WITHOUT_JOINT, "; ");
}

function formFor(opening: string, duty: string, tense: Tense): VerbForm | null {
  if (/\b(?:was|were|had|took|included|helped|assisted|aided|(?:job|role|work) involved)\b/i.test(opening))
    return "past";
  // "Have been involved in" tells of what was, where the role is over.
  if (tense !== "present" && /\bbeen\b/i.test(opening)) return tense === "past" ? "past" : null;
  const isNow = /\b(?:am|I'm|is|are|have|includes?|involves)\b/i.test(opening);
  // "Maintain the site since 2019" is no English.
  if (/\bsince\b/.test(duty)) return tense === "past" ? "past" : null;
  return isNow && !/\b(?:19|20)\d\d\b/.test(duty) ? "base" : formOfDuty(duty, tense);
}

export const weakOpening: Rule = {
  kind: "opening",
  apply(sentence, { tense }) {
    for (const { pattern, reword } of PATTERNS) {
      const [, person = "", opening = "", rest] = pattern.exec(sentence) ?? [];
      const form = rest && formFor(person + opening, rest, tense);
      const isTwo = rest && FURTHER_SENTENCE.test(rest);
      const worded = isTwo ? tense === "past" && saidOnce(rest) : form && reword(rest, form);
      if (worded) return inCaseOf(sentence, worded);
    }
    return sentence;
  },
};

/** In a role's line they may be objects; elsewhere "Cleaning products" and "Supporting documents" are things. */
const PLAIN_OBJECT = new RegExp(
  `^\\w+ing (?:(?:, \\w+ing )*and \\w+ing )?(?!\\w+ (?:${anyOf("points costs documents skills standards services systems products machines")}))(?:[a-z]+ )?(?:[a-z]+s|people|children|fish|food|bread|milk|money|cash|luggage|furniture)(?= |$|[.,])|^\\w+ing [a-z]+ and [a-z]+s? |^\\w+ing [a-z]+, [a-z]+ and [a-z]+|^looking after |^working (?:on|in|at|with) (?!heights?\\b)[a-z]`,
);

/** "Managing a team of six" and "Preparation of the accounts": fine in a list of duties, but a verb says more. */
export const nounOpening: Rule = {
  kind: "opening",
  apply(sentence, { tense }) {
    const duty = uncapitalised(sentence).replace(CARRIED_OUT, "");
    // "Sewing curtains" says that it goes on; a noun may also tell of something that is done.
    const isNow = tense === "present" && /^\w+ing /.test(duty) && !/\b(?:since|(?:19|20)\d\d)\b/.test(duty);
    const form = formOfDuty(duty, tense) ?? (isNow ? "base" : null);
    if (!form) return sentence;
    const isClauseOrName =
      FURTHER_NOUN.test(duty) ||
      /(?<!\b(?:whatever|what|that|which|when|who)(?: \w+){0,2} )\b(?:is|are|was|were|has|have)\b|^\w+ of(?: \p{Lu}\w*)+(?:$|[,.:]| \()/u.test(
        duty,
      );
    const worded =
      fromNouns(duty, form) ??
      fromNounList(duty, form) ??
      fromCompounds(duty, form) ??
      fromBareGerunds(duty, form) ??
      (hasClearObject(duty) || PLAIN_OBJECT.test(duty) ? fromGerunds(duty, form) : null);
    // "Helped the teacher and helped children" reads no better than before.
    const saysTwice = /^(\w+) .*\b\1\b/i.test(worded ?? "");
    return worded && !isClauseOrName && !saysTwice && !(isGoal(duty) && /^(?:achiev|meet|hit|exceed|reach)/.test(duty))
      ? inCaseOf(sentence, worded)
      : sentence;
  },
};

const opensWith = (form: VerbForm) => (rest: string) => Boolean(verbOf(rest.split(/[ ,]/)[0] ?? "", form));

/** An opening with "I", and what must follow for the sentence to stand without it. "We" always stays. */
type AfterI = [opening: RegExp, stands: (rest: string) => boolean];

const withoutI = (table: AfterI[]): Rule => ({
  kind: "first-person",
  apply(sentence) {
    const isNow = opensWith("base")(sentence.replace(/^I (?:also )?/, ""));
    for (const [opening, stands] of table) {
      const rest = sentence
        .replace(opening, "")
        // "A clerk and I called everybody"
        .replace(
          /(?<=(?<!, (?:and )?(?:an?|my|the|our|one|two) (?:\w+ )?\w+) and (?:then )?)I (?=(?:also )?(\w+) )/g,
          (subject, verb: string) =>
            verb === "was" || verbOf(verb, "past") || (isNow && verbOf(verb, "base")) ? "" : subject,
        );
      if (opening.test(sentence) && stands(rest) && !/\b(?:I|me|myself)\b|\band (?:am|have)\b/.test(rest))
        return capitalised(rest.replace(/\bmy (?=(?:team|department|shift)\b)/g, "the "));
    }
    return sentence;
  },
});

/** "Responsible for the bar and did the stock take" has lost whose deed that is. */
const goesOnWithDeed = (rest: string) =>
  [...rest.matchAll(/(?:,| and) (?:also )?(\w+) /g)].some(([, word = ""]) => word === "was" || verbOf(word, "past"));

export const firstPerson = withoutI([
  [/^I(?: am|['’]m) an? /, (rest) => /^[^,.]{3,60} with /.test(rest)],
  [
    /^I (?:was|am) /,
    (rest) =>
      /^(?:promoted|awarded|selected|appointed|named|part of)\b/.test(rest) ||
      (/^(?:responsible|in charge)\b/.test(rest) && !goesOnWithDeed(rest)),
  ],
  [/^Was /, (rest) => /^(?:responsible (?!that)|in charge|part of)\b/.test(rest) && !goesOnWithDeed(rest)],
  [/^I(?: have|['’]ve) (?:also )?/, (rest) => /^\w+ed /.test(rest) && openingForm(rest) === "past"],
  [/^I (?:also )?/, opensWith("past")],
  [/^(?!I )(?=.* and (?:then )?I )/, opensWith("past")],
]);

/** "Lead a team" is usual among a role's lines, and reads as an order anywhere else. */
export const firstPersonNow = withoutI([[/^I (?:also )?/, opensWith("base")]]);
