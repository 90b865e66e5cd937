// Whole sentences told another way. They are only ever offered: the person sees both and decides.
import { skillOf } from "../../trades/skills/vocabulary";
import { inTwo } from "../long-sentence";
import { anyOf, capitalised, type Recast, type Rule, recasting, uncapitalised, WHOLE } from "../rule";
import { asAchieved, isGoal, nounOpening, weakOpening } from "./openings";
import { ALSO_ADJECTIVES, conjugatePhrase, openingForm } from "./verb-phrase";
import { verbOf } from "./verbs";

const done = (deed: string) => conjugatePhrase(deed, "base", "past");
const COUNT = `(?:\\d+|${anyOf("two three four five six seven eight nine ten twelve")})`;

/** What people say of themselves, and no line can show. */
export const PRAISE = anyOf(
  "passionate motivated dedicated enthusiastic hard-?working driven reliable committed creative friendly dynamic",
);

const SUBORDINATE = /\b(?:when|if|as|while|because|after|before|since|until|although|once|where|that|which|who)\b/i;

const BY_ME = "by (?:me|myself)(?: personally)?";
const isDone = (word: string) => Boolean(verbOf(word, "past")) || /ed$/.test(word);

const NO_PLACE = /^(?:was|were|is|are|had|has|have|got|done|taken|given|written|driven|shown|chosen|drawn)$/;

/**
 * What follows "were greeted by me", as it follows "greeted": "and their details checked" hangs on the same "were", so it
 * is turned, too. Null where a part cannot be.
 */
function furtherDeed(rest: string): string | null {
  const [, how = "", joint = "", things = "", done = "", particle = "", where = ""] =
    /^((?: (?!and )[^,]+?)?)((?:,| and|, and) )((?:the |their |all )?(?:\w+ )?\w+s) (?:(?:was|were) )?(\w+)( (?:out|up|off|in|down|with))?( (?:in|on|at|for|by|to|from|into|every|each) (?!.* and )[^,]+)?$/.exec(
      rest,
    ) ?? [];
  if (things && isDone(done)) return `${how}${joint}${done}${particle} ${things}${where}`;
  const further =
    rest
      .split(/,| and /)
      .slice(1)
      .join(" ")
      .match(/\w+/g) ?? [];
  return further.some((word) => NO_PLACE.test(word) || isDone(word)) ? null : rest;
}

/** "Patients", "greeted" as "greeted patients". */
function asActive(thing: string, done: string, particle: string, rest: string): string | null {
  const more = furtherDeed(rest);
  const isName = skillOf(thing.split(" ")[0] ?? "");
  return more !== null && done.split(" and ").every(isDone)
    ? `${done}${particle} ${isName ? thing : uncapitalised(thing)}${more}`
    : null;
}

/** What a whole team did, somebody in it helped to do. */
function asShare(deed: string): string | null {
  const forms = ["past", "third", "base"] as const;
  const base = forms.map((form) => conjugatePhrase(deed, form, "base")).find((one) => one !== null);
  return base && !/\bhelp\b/.test(base) ? `helped ${base}` : null;
}

const RECASTS: readonly Recast[] = [
  // "It was my job to serve meals and I also did the safety demo"
  [
    /^((?:It was my|My|I was|Was|I had to) .+?),? and (?:I )(?:also |then )?(\w+) ([^,]+)$/,
    (duty = "", verb = "", more = "") => {
      const first = weakOpening.apply(duty, { tense: "past", margins: WHOLE });
      return first !== duty && openingForm(first) === "past" && verbOf(verb, "past")
        ? `${first} and ${verb} ${more}`
        : null;
    },
    "past",
  ],
  [
    /^(?:I (?:was|have been) |Was |Been |Have been )?(?:an? )?(?:part|member) of (?:the|an?|our) (?:\w+ )?(?:team|crew|group|gang) (?:that|which|who) (.+)$/i,
    (deed = "") => asShare(deed),
    "past",
  ],
  [/^I was the (?:one|person|guy) (?:that|who) (\w+ .+)$/, (deed = "") => (openingForm(deed) === "past" ? deed : null)],
  // "Various duties in the pottery such as wedging, glazing and loading the kiln"
  [
    /^(?:(?:Various|Many|General|Different|Daily|All|Other|Several) )+(?:duties|tasks|jobs|work)(?: (?:in|at|on|around) (?:the|an?) \w+)?,? (?:such as|including|like|e\.g\.):? (\w+ing\b.+)$/,
    (duties = "") => {
      const done = nounOpening.apply(capitalised(duties), { tense: "past", margins: WHOLE });
      return done;
    },
  ],
  // "Meat was prepared and cut by me", "The programme was edited by myself every week"
  [
    new RegExp(
      `^((?:The |All the |All |Our )?(?!The )\\w+(?: \\w+)?) was (\\w+(?: and \\w+)?)( (?:out|up|off|in|down))? ${BY_ME}( .+)?$`,
    ),
    (thing = "", done = "", particle = "", rest = "") =>
      /^(?:I|It|This|That|He|She|Everything|What)\b|ing\b/.test(thing) || / as well as /.test(rest)
        ? null
        : asActive(thing, done, particle, rest),
  ],
  // The result comes to the front.
  [
    /^By (\w+ing .+?),? I (?:was able to|managed to|could) (.+)$/,
    (means = "", deed = "") => withEnd(asAchieved(deed), `by ${means}`),
  ],
  [
    /^By (\w+ing .+?),? I (\w+) (.+)$/,
    (means = "", verb = "", rest = "") => (verbOf(verb, "past") ? `${verb} ${rest} by ${means}` : null),
  ],
  // What was done comes before with whom.
  [
    new RegExp(
      `^(?:I )?[Ww]orked (?:in|as part of) a team (with ${COUNT} other \\w+|of ${COUNT})(?: people)? to (.+)$`,
    ),
    (team = "", deed = "") =>
      withEnd(isGoal(deed) ? null : done(deed), team.startsWith("with") ? team : `in a team ${team}`),
  ],
  [/^(?:I )?[Ww]as (\w+ing .+)$/, (deed = "") => conjugatePhrase(deed, "gerund", "past")],
  [/^(?:(?:I )?[Hh]ave been|Been) (\w+ing .+)$/, (deed = "") => conjugatePhrase(deed, "gerund", "past"), "past"],
  // "Room keys were handed out by me"
  [
    new RegExp(
      `^(?!(?:The )?\\w+(?:ing|ion|ance|ment) of )(?:The )?(\\w+(?:(?:, | and | of | )\\w+){0,3}) (?:was|were) (\\w+)( (?:out|up|off|in|down))? ${BY_ME}( .+)?$`,
    ),
    (things = "", done = "", particle = "", rest = "") =>
      things.endsWith("s") ? asActive(things, done, particle, rest) : null,
  ],
  // "Maintenance of machines was done by me", "Has built stairs"
  [
    new RegExp(
      `^(?:The )?(\\w+ of .+) (?:was|were) (?:done|made|handled|carried out|performed|undertaken) ${BY_ME}(, including .+)?$`,
    ),
    (duty = "", parts = "") => {
      const done = nounOpening.apply(capitalised(duty), { tense: "past", margins: WHOLE });
      return openingForm(done) === "past" ? done + parts : null;
    },
  ],
  [
    /^Ha(?:s|ve) (?:also )?(\w+ .+)$/,
    (deed = "") => (openingForm(deed) === "past" && !/ ha(?:s|ve) /.test(deed) ? deed : null),
  ],
  // "Me and my boss built three sheds"
  [
    /^(?:Me and (my|the) (\w+)|(My|The) (\w+) and (?:I|me)) (\w+ .+)$/,
    (whose = "", one = "", own = "", other = "", deed = "") =>
      openingForm(deed) === "past" && !/ with |[,.;]/.test(deed)
        ? `${deed} with ${(whose || own).toLowerCase()} ${one || other}`
        : null,
  ],
  [
    /^I (?:was|am) the (?:person|one) who (?:was |is )?((?:responsible|in charge) .+)$/,
    (duty = "") => weakOpening.apply(capitalised(duty), { tense: "past", margins: WHOLE }),
  ],
  [
    new RegExp(
      `^(?:An? |I am an? )?(?:${PRAISE},? (?:and )?)+(?:creative|professional|worker|individual|person|team player) who (\\w+ .+)$`,
      "i",
    ),
    (deed = "") => (openingForm(deed) === "past" ? deed : null),
  ],
  [/^(?:I )?[Hh]ad to (?!be |have |deal )(.+)$/, (deed = "") => (isGoal(deed) ? null : done(deed))],
  [
    /^(?:My )?(?:[Dd]uties|[Tt]asks|[Jj]obs?|[Rr]esponsibilities)(?: included?| were| are)?: (.+)$/,
    (duties = "") => duties,
  ],
  // "Wired a school, it took six months": two sentences.
  [
    /^(.+), (?=(?:it|she|he|they|we) (?:took|was|were|had|passed|got|went|is|are|has|now)\b)(.+)$/,
    (deed = "", more = "") => (openingForm(deed) === "past" && !SUBORDINATE.test(deed) ? `${deed}; ${more}` : null),
  ],
  [/^I have (\d+\+? years(?: of|['’]) experience .+)$/, (experience = "") => experience],
  [/^I have (?:some |good |a lot of )?experience (?:with|in|of) (\w+ing .+)$/, (work = "") => `experienced in ${work}`],
];

const withEnd = (deed: string | null, end: string) => deed && `${deed} ${end}`;

export const recast = recasting(RECASTS, capitalised);

const IS_CLAUSE =
  /^(?!(?:the|an?|my|our|all) )\w+ (?:the|an?|to|with|who|what|how|that|my|our|their|them|it|him|her|is|are|has|can|will)\b|^(?:the|my|our) (?:\w+ )?\w+s (?:it|the|them|an?)\b/;

/** A deed whose verb nobody knows here stays in the present: "Prepared returns and talk to auditors". */
function hasPresentLeft(done: string, line: string): boolean {
  const before = new Set(line.split(DEEDS_APART));
  return done.split(DEEDS_APART).some((piece) => before.has(piece) && IS_CLAUSE.test(piece));
}
const DEEDS_APART = /,? (?:and|or) |, /;

/** "Run a homework club", "Takes blood samples": in a role that has ended this was done. */
export const asOver: Rule = {
  kind: "verb",
  apply(sentence, { isOver = false }) {
    if (
      !isOver ||
      /\b(?:now|today|still|since|currently)\b|^\w+ (?:is|are|was|were|has|have|can|will)\b/.test(sentence)
    )
      return sentence;
    const deed = uncapitalised(sentence);
    const done = conjugatePhrase(deed, "base", "past") ?? conjugatePhrase(deed, "third", "past");
    return done && !hasPresentLeft(done, deed) ? capitalised(done) : sentence;
  },
};

const NEXT_CLAUSE = /,? and (?:then )?(?:I )?(?:also )?(?=(?:was|had to) )/;

/** "Ran the lab and was responsible for keeping the stock" as "Ran the lab and kept the stock". */
export const furtherDuties: Rule = {
  kind: "opening",
  apply(sentence, setting) {
    const [first = "", ...others] = sentence.split(NEXT_CLAUSE);
    if (!others.length || openingForm(first) !== "past") return sentence;
    const deeds = others.map((other) => {
      const worded = recast.apply(weakOpening.apply(other, setting), setting);
      return worded === other ? null : uncapitalised(worded);
    });
    return deeds.includes(null) ? sentence : [first, ...deeds].join(" and ");
  },
};

/** Work that the others behind it are parts of: "Looking after the building, small repairs, opening and closing". */
const UMBRELLA =
  /^(caring for|looking after|running(?= the | an? )|managing(?= the | an? )) ((?:the |an? )?[\w-]+(?: of \d+)?(?: [\w-]+)?), (.+)$/;

export const dutyAndItsParts: Rule = {
  kind: "opening",
  apply(sentence, { tense }) {
    const stop = sentence.endsWith(".") ? "." : "";
    const duty = uncapitalised(stop ? sentence.slice(0, -1) : sentence);
    const [, verb = "", thing = "", parts = ""] = UMBRELLA.exec(duty) ?? [];
    const done =
      verb && tense !== "unsure" && conjugatePhrase(`${verb} ${thing}`, "gerund", tense === "past" ? "past" : "base");
    if (!done || SIDE_CLAUSE.test(parts.replaceAll(",", ""))) return sentence;
    const listed = / and /.test(parts) ? parts : parts.replace(/, (?=[^,]+$)/, " and ");
    return `${capitalised(done)}: ${listed}${stop}`;
  },
};

const JOINT = / and (?:then )?(?:I )?(?:also )?(?=(\w+) )/g;
const SIDE_CLAUSE = /,|;|\b(?:that|which|who|when|where|while|because|if)\b/;

/** "Swept floors and then washed cups and also made tea" as a list of three. */
export const deedsAsList: Rule = {
  kind: "filler",
  apply(sentence) {
    const joints = [...sentence.matchAll(JOINT)].filter(
      ([, word = ""]) => verbOf(word, "past") && !ALSO_ADJECTIVES.has(word),
    );
    const last = joints.at(-1);
    if (!last || openingForm(sentence) !== "past" || SIDE_CLAUSE.test(sentence.slice(0, last.index))) return sentence;
    const starts = [0, ...joints.map(({ index, 0: joint }) => index + joint.length)];
    const deeds = starts.map((start, at) => sentence.slice(start, joints[at]?.index));
    // "Loaded and unloaded lorries": they share what they were done to.
    if (deeds.some((deed) => !deed.includes(" "))) return sentence;
    return `${deeds.slice(0, -1).join(", ")} and ${deeds.at(-1)}`;
  },
};

const TOLD = anyOf("took involved meant saved led made included allowed helped cut reduced raised gave brought won");

export const shorterSentences = inTwo(
  new RegExp(
    `,? and then (?:I )?(?=(?:\\w+ed|set|sent|wrote|drove|ran|${TOLD}) )|, which (?=${TOLD} )|(?<!;.*); (?!.*;)|,? and (?:I |we |it )also |,? and also (?=\\w+ed )`,
    "g",
  ),
  (joint) => {
    if (joint.includes("then")) return joint.includes(" I ") ? "Then I " : "Then ";
    return joint.includes("which") ? "This " : joint.includes("also") ? "Also " : "";
  },
);
