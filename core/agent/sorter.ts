// Tells what somebody wants with a sentence, by weights that are learned from example sentences.
import * as sorter from "../text/sorter";
import { wordsIn } from "../text/words";
import { type Idea, ideasIn } from "./ideas";
import { withDigits } from "./numbers";

export interface Guess<Intent extends string> {
  intent: Intent;
  /** From 0 to 1; those of all intentions are 1 together. */
  chance: number;
}

/** What was learned. */
interface Weights extends sorter.Weights {
  /** The sentences themselves, by their words. */
  sentences: Readonly<Record<string, string>>;
  /** How much more often an idea stands in the examples of an intention than in all of them, by "idea intention". */
  ideas: Readonly<Record<string, number>>;
}

const LEARNING = { rounds: 20, fewestTexts: 2, hidden: 0 };
const PIECES = [3, 4];

/** They stand in any sentence, and change none. */
const COURTESIES = new Set("please bitte ค่ะ คะ ครับ นะ นะคะ นะครับ จ้ะ จ้า".split(" "));

/** All money is alike. */
const MONEY = new Set(
  "pound pounds quid grand brutto netto euro euros dollar dollars dirhams rupees lakhs francs franken baht บาท".split(
    " ",
  ),
);

/** Of dialects, each with the word that stands for it elsewhere. None of them is a word of another language here. */
const SAID_ELSEWHERE = new Map(
  `naw no|nae no|nah no|dinnae dont|cannae cant|disnae doesnt|ken know|pit put|gie give|roon round|ye you|yer your|haud hold|whit what|aboot about|oot out|doon down|tae to|fae from|dae do|
   owt anything|nowt nothing|summat something|wor our|meself myself|ahm im|u you|ur your|yeh yeah|aw all|wi with|mam mum|
   isch ist|nöd nicht|nid nicht|ned nicht|öppis etwas|öppe etwa|suech suche|chan kann|chasch kannst|mini meine|hani habe|
   ooch auch|keene keine|keen kein|ick ich|bissl bisschen|kannste kannst|konnst kannst|suach suche|wos was|wat was|dat das|nich nicht|zoag zeig|haste hast|nüm nicht|
   มั้ย ไหม|ป่าว ไหม|ม่าย ไหม|ก่อ ไหม|บ่ ไม่|หื้อ ให้|ยะ ทำ|เฮ็ด ทำ`
    .split("|")
    .map((line) => line.trim().split(" ") as [string, string]),
);

/** Who types in a hurry leaves it out: "couldnt". */
const withoutApostrophes = (text: string) => text.replace(/(?<=\p{L})['’](?=\p{L})/gu, "");

/** "Yesss", "ช่ายยย". */
const DRAWN_OUT = /([\p{L}\p{M}])\1{2,}/gu;

function wordsOf(sentence: string): string[] {
  const words = wordsIn(withoutApostrophes(withDigits(sentence.replace(DRAWN_OUT, "$1")))).map((word) =>
    /^\d/.test(word) ? "#".repeat(word.length) : MONEY.has(word) ? "euro" : (SAID_ELSEWHERE.get(word) ?? word),
  );
  const plain = words.filter((word) => !COURTESIES.has(word));
  return plain.length ? plain : words;
}

/** Its words, the pairs of them, where they stand, and pieces of them, which endings leave alone. */
function marksOf(sentence: string): sorter.Marks {
  const words = ["^", ...wordsOf(sentence), "$"];
  return sorter.evenly([...words, ...sorter.pairsOf(words), ...sorter.piecesOf(words, PIECES)]);
}

type Example = readonly [intent: string, sentence: string];

/** As if so many more sentences of each intention had been heard that are like all others. */
const LIKE_OTHERS = 5;

function ideasOf(examples: readonly Example[]): Record<string, number> {
  const counts = new Map<string, number>();
  const count = (name: string) => counts.set(name, (counts.get(name) ?? 0) + 1);
  for (const [intent, sentence] of examples) {
    count(intent);
    for (const idea of ideasIn(sentence)) {
      count(`#${idea}`);
      count(`${idea} ${intent}`);
    }
  }
  const of = (name: string) => counts.get(name) ?? 0;
  const ideas = [...counts.keys()].filter((name) => name.startsWith("#")).map((name) => name.slice(1) as Idea);
  const intents = new Set(examples.map(([intent]) => intent));
  return Object.fromEntries(
    ideas.flatMap((idea) => {
      const usual = of(`#${idea}`) / examples.length;
      return Array.from(intents, (intent) => {
        const share = (of(`${idea} ${intent}`) + LIKE_OTHERS * usual) / (of(intent) + LIKE_OTHERS);
        return [`${idea} ${intent}`, Number((share / usual).toFixed(2))];
      });
    }),
  );
}

/** Each sentence is a lesson. */
export function learn(examples: readonly Example[]): Weights {
  const lessons = examples.map(([intent, sentence]) => [intent, [marksOf(sentence)]] as const);
  const sentences = Object.fromEntries(examples.map(([intent, sentence]) => [wordsOf(sentence).join(" "), intent]));
  return { ...sorter.learn(lessons, LEARNING), sentences, ideas: ideasOf(examples) };
}

/** What was learned word by word is hardly a guess. */
const OF_OTHERS = 0.1;

const inProportion = <Intent extends string>(guesses: readonly Guess<Intent>[]): Guess<Intent>[] => {
  const total = guesses.reduce((sum, { chance }) => sum + chance, 0);
  return guesses
    .map(({ intent, chance }) => ({ intent, chance: chance / total }))
    .sort((one, other) => other.chance - one.chance);
};

/** The intentions of a sentence, the likeliest first. `likelier` says how much more so than usual some are just now. */
export function guess<Intent extends string>(
  weights: Weights,
  sentence: string,
  likelier: Partial<Record<Intent, number>> = {},
): Guess<Intent>[] {
  const words = wordsOf(sentence).join(" ");
  const known = Object.hasOwn(weights.sentences, words) ? weights.sentences[words] : undefined;
  const ideas = ideasIn(sentence);
  const guesses = sorter.guess<Intent>(weights, [marksOf(sentence)]).map(({ kind, chance }) => {
    const spokenOf = ideas.reduce((times, idea) => times * (weights.ideas[`${idea} ${kind}`] ?? 1), 1);
    return { intent: kind, chance: chance * spokenOf * (likelier[kind] ?? 1) };
  });
  if (!known) return inProportion(guesses);
  return inProportion(
    inProportion(guesses).map(({ intent, chance }) => ({
      intent,
      chance: chance * OF_OTHERS + (intent === known ? 1 - OF_OTHERS : 0),
    })),
  );
}
