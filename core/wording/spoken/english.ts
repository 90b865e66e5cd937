/*
 * Turns a spoken English sentence into the wording of a résumé line, then judges what is left.
 * `plain` comes first: it puts a year for "last year" and swaps fillers by a table.
 * `withoutPerson` works on that cleaned text: it sees how the sentence opens, drops the "I" and
 * puts the verb into the form that the opening calls for. Where it finds no form it hands the
 * sentence back whole, and the "I" still in it makes `talk` match.
 */
import { conjugatePhrase, openingForm } from "../english/verb-phrase";
import { anyOf, uncapitalised, wordsOf } from "../rule";
import { type Speech, swapped } from "./speech";

/**
 * Each row sees what the rows above it left, and later steps count on the result: ", it's maybe 60
 * a day" becomes ", about 60 a day", which `withoutPerson` then finds as an aside.
 */
const SPOKEN = [
  [
    /^(?:(?:well|so|oh|okay|ok|basically|actually|honestly|I (?:think|guess|mean)|I['’]d say|and|also|but|yeah),? )+/i,
    "",
  ],
  [/,? (?:actually|basically|kind of|sort of|obviously|you know)(?=[ ,]|$)/gi, ""],
  [/,? (?:too|as well|though)$/i, ""],
  [
    /(?:,| -| –)? (?:it|that)(?:['’]s| is| was) (?:(?:maybe|about|around|usually|probably|roughly|like) )+(?=\d)/gi,
    ", about ",
  ],
  [/\b(?:like|maybe) (?=\d)/gi, "about "],
  [/ maybe (?=an? (?:couple|few|hundred|dozen))/gi, " "],
  [/ (?:(?:all )?on my own|(?:all )?by myself)(?= |,|$)/gi, " alone"],
  [/, (?:it|that)(?:['’]s| is| was) (?=(?:for|with|over|up to|every|from) )/gi, " "],
  [/(?<=\b(?:\d+|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|twenty|thirty)) of us\b/gi, " people"],
  [/, (in (?:19|20)\d\d) (?:that|it) was (\d[\d,.]*)$/i, ", $2 $1"],
  [/, (?:that|it) was (?:back )?(?:in )?((?:19|20)\d\d)$/i, " ($1)"],
  // Whose it is says the employer above the line.
  [
    /(?<!\b(?:is|was|are|were|all|percent|per cent|%) )\b(?:my|our) (?!own\b|first\b|last\b|old\b|mother|father|mum|dad|husband|wife|partner|famil|boss|kids?\b|life|time|friend)(?=\p{L})/giu,
    "the ",
  ],
] as const;

/** Participle and past, where they differ. */
const PAST_OF = new Map(
  wordsOf(`become,became begun,began chosen,chose done,did drawn,drew driven,drove flown,flew given,gave gone,went
    grown,grew overseen,oversaw rewritten,rewrote ridden,rode run,ran shown,showed spoken,spoke sung,sang taken,took
    thrown,threw undertaken,undertook woven,wove written,wrote`).map((row) => row.split(",") as [string, string]),
);
/**
 * Only a word that opens a clause is changed: "written menus and taken orders" becomes "wrote
 * menus and took orders", while "menus written by hand" keeps its participle.
 */
const PARTICIPLE = new RegExp(`(?<=^|, | and )${anyOf([...PAST_OF.keys()].join(" "))}(?= )`, "g");
const inPast = (phrase: string) =>
  phrase.replace(PARTICIPLE, (word) => PAST_OF.get(word) ?? word).replace(/,? (since (?:19|20)\d\d)$/, " ($1)");

const ALSO = "(?:(?:also|already|now|usually|normally|mostly|personally|always|just) )*";
/** "I used to reconcile", and what it comes to without the "I". */
const OPENINGS: [opening: RegExp, phrase: (rest: string) => string | null][] = [
  [new RegExp(`^I(?: have|['’]ve) ${ALSO}been (?=\\w+ing )`), (rest) => rest],
  [
    new RegExp(`^I(?: have|['’]ve| had) ${ALSO}(?!got\\b|an?\\b|the\\b|to\\b|been\\b|no\\b|not\\b|never\\b|\\d)`),
    inPast,
  ],
  [new RegExp(`^I was ${ALSO}(?=\\w+ing )`), (rest) => conjugatePhrase(rest, "gerund", "past")],
  [new RegExp(`^I(?: am|['’]m) ${ALSO}(?=\\w+ing )`), (rest) => conjugatePhrase(rest, "gerund", "base")],
  [/^I (?:used to|managed to|was able to|got to|had to) /, (rest) => conjugatePhrase(rest, "base", "past")],
  [/^I(?: am|['’]m| was) the one who |^I can (?:also )?/, (rest) => rest],
  [
    new RegExp(`^I ${ALSO}(?!was |am |have |had |can |could |would |will |do not |did not |think |know )`),
    (rest) => rest,
  ],
];

/** "Every Monday I plan the routes." */
const WHEN =
  /^((?:in|on|at|since|from|during|every|each|for|over|before|after|when|while|whenever|if|with|twice|once) [^,]{1,80}?),? (?=I(?: |['’]))/i;

/** What adds a number to a deed behind a comma. */
const ASIDE = /, (?:about|around|roughly|some|up to|over) \d[^,]*$/;

function withoutPerson(sentence: string): string {
  const when = WHEN.exec(sentence);
  const aside = ASIDE.exec(sentence)?.[0] ?? "";
  const said = sentence.slice(when?.[0].length, sentence.length - aside.length);
  const row = OPENINGS.find(([opening]) => opening.test(said));
  const phrase = row?.[1](said.replace(row[0], ""));
  if (!phrase) return sentence;
  const whole = phrase.replace(/ (and|then) I (?=\p{Ll})/gu, " $1 ") + (when ? ` ${uncapitalised(when[1] ?? "")}` : "");
  return whole + aside;
}

/** Without a name it is the one that was asked about. */
const THE_PAPER = "(?:the|that) (?:course|certificate|licen[cs]e|exam|ticket|test)";
/** "Do the fish order" is said, and not written. */
const SAYS_NO_DEED = /^(?:do|did|get|got|have|had) /i;
const LAST_YEAR = /\blast year\b/gi;
const THIS_YEAR = /\bthis year\b/gi;

const SLANG = "gonna wanna kinda lol stuff loads tons bloke guys?";

export const english: Speech = {
  // The year goes in before the table runs, as some rows look for it: said in 2024, "Ran the bar,
  // that was last year" becomes "Ran the bar, that was in 2023" and then "Ran the bar (2023)".
  // Without a year the words stay, and `talk` catches them.
  plain: (sentence, year) =>
    swapped(year ? sentence.replace(LAST_YEAR, `in ${year - 1}`).replace(THIS_YEAR, `in ${year}`) : sentence, SPOKEN),
  withoutPerson,
  talk: new RegExp(
    [
      `\\b${anyOf(`I me my mine myself we us our ours you your he she someone ${SLANG} pretty really quite maybe whatever yesterday recently`)}\\b`,
      `['’](?:ve|re|ll|d|m)\\b|n['’]t\\b`,
      `\\b(?:last|this|next) (?:week|month|year|summer|winter|spring)\\b`,
      "^(?:been|but|yes|yeah|because|cause|not|only)\\b",
      `, (?:he|she|it|they|that|there|so|but)\\b`,
      `\\b(?:when|if|while) \\p{L}+(?:['’]s| is| was|['’]re| are)\\b`,
    ].join("|"),
    "iu",
  ),
  // "Fillet the fish and sell it" names what "it" is.
  pointsBack: new RegExp(`^(?:\\S+ ){0,3}(?:it|them)\\b|\\b(?:this|these|those|there|that$|${THE_PAPER})\\b`, "i"),
  tellsWork: (line) => openingForm(line) !== null && !SAYS_NO_DEED.test(line),
  joint: /, (?:and |but |so )?| and (?=(?:I|it|they|we|he|she|nobody|no one|everybody|everyone)\b)/,
};
