// Whole sentences told another way. They are only ever offered: the person sees both and decides.
import { inTwo } from "../long-sentence";
import { anyOf, capitalised, type Rule } from "../rule";
import { asAchieved, isGoal } from "./openings";
import { conjugatePhrase } from "./verb-phrase";
import { verbOf } from "./verbs";

const done = (deed: string) => conjugatePhrase(deed, "base", "past");
const COUNT = `(?:\\d+|${anyOf("two three four five six seven eight nine ten twelve")})`;

type Recast = readonly [sentence: RegExp, reword: (...groups: string[]) => string | null];

const RECASTS: readonly Recast[] = [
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
  [/^(?:I )?[Hh]ad to (?!be |have |deal )(.+)$/, (deed = "") => (isGoal(deed) ? null : done(deed))],
  [
    /^(?:My )?(?:[Dd]uties|[Tt]asks|[Jj]obs?|[Rr]esponsibilities)(?: included?| were| are)?: (.+)$/,
    (duties = "") => duties,
  ],
  [/^I have (\d+\+? years(?: of|['’]) experience .+)$/, (experience = "") => experience],
  [/^I have (?:some |good |a lot of )?experience (?:with|in|of) (\w+ing .+)$/, (work = "") => `experienced in ${work}`],
];

const withEnd = (deed: string | null, end: string) => deed && `${deed} ${end}`;

export const recast: Rule = {
  kind: "opening",
  apply(sentence) {
    const stop = sentence.endsWith(".") ? "." : "";
    const plain = stop ? sentence.slice(0, -1) : sentence;
    for (const [pattern, reword] of RECASTS) {
      const [, ...groups] = pattern.exec(plain) ?? [];
      const worded = groups.length > 0 && reword(...groups);
      if (worded) return capitalised(worded) + stop;
    }
    return sentence;
  },
};

const TOLD = anyOf("took involved meant saved led made included allowed helped cut reduced raised gave brought won");

export const shorterSentences = inTwo(
  new RegExp(`, which (?=${TOLD} )|; |,? and (?:I |we |it )also |,? and also (?=\\w+ed )`, "g"),
  (joint) => (joint.includes("which") ? "This " : joint.includes("also") ? "Also " : ""),
);
