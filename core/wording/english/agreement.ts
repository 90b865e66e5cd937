// What must follow from the words around it: a plural after a number, one tense in a list, a word for its like.
import type { Finding, Look } from "../agreement";
import { anyOf, capitalised } from "../rule";
import { openingForm } from "./verb-phrase";
import { verbOf } from "./verbs";

const word = (before: string, words: string, after = "(?![\\w’'/-])") =>
  new RegExp(`(?<=(?:^|[^\\w’'/-])${before})${words}${after}`, "g");

const pluralOf = (noun: string) =>
  /[^aeiou]y$/.test(noun) ? `${noun.slice(0, -1)}ies` : /(?:[sxz]|[cs]h)$/.test(noun) ? `${noun}es` : `${noun}s`;

/** They have no plural, keep the singular for one, or are no nouns where a number stands before them. */
const WITHOUT_PLURAL = new RegExp(
  `^(?:${anyOf(`staff personnel people equipment furniture software hardware stock food work wood gold silver bronze fish
    sheep deer aircraft cattle cent percent plus odd half full late left open main large small light long short black
    white green blue young cold hard more less other over under till tonne litre metre mile acre foot stone inch volt
    watt star bedroom storey door hundred thousand million dozen twelve twenty thirty forty fifty eleven seven eight nine grand head time paint clothing medication linen
    material produce livestock poultry timber glass steel media data content training experience research help
    different back front part hour less best first last next same`)}|.*(?:ed|ing|ly|ness|ware|s))$`,
);

function asPlural(noun: string): Finding | null {
  if (noun.length < 4 || WITHOUT_PLURAL.test(noun)) return null;
  return { by: pluralOf(noun), known: [pluralOf(noun), noun] };
}

const NUMBER = `(?:[2-9]|[1-9]\\d{1,2}|\\d{1,3},\\d{3}|${anyOf("two three four five six seven eight nine ten eleven twelve fifteen twenty thirty forty fifty")})`;
/** Not "year 6 teacher", "class 1 driver" or "under 12 team". */
const COUNTS = `(?:^|(?:${anyOf(`of for to with by from in than about over only around nearly almost least most all and my our
  these those between every managed led ran taught won took sold made built wrote held had drove fed kept looked_after`).replace(
  "_",
  " ",
)}|\\w+ed|up to) )`;
const NOUN_ENDS = `(?=$|[.,;]| (?:${anyOf(`a an per each every in at on of for from to with by across during who that
  which within between before after since into without as daily weekly`)}|and \\w+ed)(?!\\w))`;

/** What a verb of another form may follow, so that it does not belong to the list of deeds. */
const OTHER_CLAUSE =
  /\b(?:to|help|helps|helped|let|made|had|did|how|will|can|could|would|must|should|may|might|that|which|who|where|when|if|while|so|ensured|taught|watched|because|they|we|you|I)\b|[;:]/i;
const SURE_OBJECT = anyOf("them it the a an all any their our its his her every each new");

/** "Installed boilers and test them": the later deeds take the tense of the first. */
function asDone(line: string, deed: string): Finding | null {
  const past = (verbOf(deed, "base") ?? verbOf(deed, "third"))?.past;
  const opening = /^\w*/.exec(line)?.[0] ?? "";
  const isTold = (opening.endsWith("ed") || openingForm(line) === "past") && !verbOf(opening, "base");
  // "Made jewellery and sell it" makes nobody do anything.
  const isList = past && past !== deed && isTold && !OTHER_CLAUSE.test(line.replace(/^(?:Made|Had|Did) /, ""));
  return isList ? { by: past, known: [] } : null;
}

/** They are nothing but verbs, whatever follows. */
const ONLY_VERBS =
  anyOf(`send organise organize maintain install prepare provide ensure deliver keep find teach write make
  take give bring sell build collect create develop explain choose arrange assist serve clean advise receive reduce
  solve improve introduce replace manage`);
const PARTICLE = "(?:up|out|after|with|in)";

const AFTER_DEED = "(?<=^(\\p{Lu}[\\p{L}-]+ .*?)(?:,| and) )";

/** "too clean" may be meant. */
const ALSO_DESCRIBING = new RegExp(
  `^${anyOf("clean open direct slow clear complete cool dry warm free calm narrow light")}$`,
);

export const ENGLISH_LOOKS: readonly Look[] = [
  // "a sheet too track expenses", "Manage the bar and trained bartenders"
  [
    /(?<![\w'’])too(?= ([a-z]+) [a-z£$€\d])/g,
    (_, verb = "") => (verbOf(verb, "base") && !ALSO_DESCRIBING.test(verb) ? { by: "to", known: [] } : null),
  ],
  [
    /^[A-Z][a-z]+(?= (?:the|an?|all|our) [^,;]* and [a-z]+ed (?:the|an?|all|our|two|three|four|five|\d+) )/g,
    (verb) => {
      const past = verbOf(verb.toLowerCase(), "base")?.past;
      return past && past !== verb.toLowerCase() ? { by: capitalised(past), known: [] } : null;
    },
  ],
  [word(`${COUNTS}${NUMBER} `, `[a-z]+${NOUN_ENDS}`), asPlural],
  // Behind "various" and "a team of" stand also words without a plural: paperwork, correspondence, waitstaff.
  [word("(?:several|many|numerous|multiple|number of) ", `[a-z]+${NOUN_ENDS}`), asPlural],
  // "I enjoy to work", "look forward to hear"
  [
    /(?<=\b[Ee]njoy(?:ed|s)? )to ([a-z]+)(?!\w)/g,
    (_, verb = "") => ({ by: verbOf(verb, "base")?.gerund ?? `to ${verb}`, known: [] }),
  ],
  [
    /(?<=\b[Ll]ook(?:ing)? forward to )([a-z]+)(?!\w)/g,
    (verb) => ({ by: verbOf(verb, "base")?.gerund ?? verb, known: [] }),
  ],
  // "a worker who enjoy meeting people"
  [
    /(?<=\b(?:am|is|as|was) an? (?:[a-z-]+ ){1,4}(?<!s )who )(?:enjoy|like|love|want|need|care|know|learn|work)(?= [a-z])/g,
    (verb) => ({ by: `${verb}s`, known: [] }),
  ],
  // "Helped customers chose the tiles", "Able lift 25 kg", "showed them how cook it"
  [
    /(?<=\b[Hh]elp(?:ed|ing)? (?:[a-z]+ )?[a-z]+s )([a-z]+)(?= (?:the|an?|their|its|our) )/g,
    (verb) => ({ by: verb.endsWith("ed") ? verb : (verbOf(verb, "past")?.base ?? verb), known: [] }),
  ],
  [
    /(?<=(?:^|\b(?:am|was|is) )[Aa]ble )([a-z]+)(?= )/g,
    (verb) => ({ by: verbOf(verb, "base") ? `to ${verb}` : verb, known: [] }),
  ],
  [
    /(?<=\b(?:show|teach|learn|explain|taught|know|knew)(?:n|ed|t|ing)? (?:[a-z]+ )?how )([a-z]+)(?= (?:the|an?|them|it|their) ?)/g,
    (verb) => ({ by: verbOf(verb, "base") ? `to ${verb}` : verb, known: [] }),
  ],
  // "in rural area's by van"
  [
    word(
      "(?<!\\b(?:at (?:the|an?)|an?|my|your|his|her|our|their|each|every|one) (?:\\w+ )?)",
      "((?!(?:she|he|that|who|what|there|here|where|how|when|one|let|[a-z]+(?:body|one|thing))['’]|bachelor|master|doctor|[a-z]+(?:monger|er|ist|or)['’])[a-z]{3,})['’]s(?! and [a-z]+['’]s)(?=$|[.,;]| (?:by|in|for|of|and|from|with|at|on|per|who|across|during|were|using|to|up to|an? (?:day|week|month|year))(?!\\w))",
      "",
    ),
    (_, noun = "") => ({ by: pluralOf(noun), known: [pluralOf(noun)] }),
  ],
  [
    /(?<![\w’'])([A-Z]{2,4})['’]s(?=$|[.,;]| (?:at|in|for|of|and|from|with|on)(?!\w))/g,
    (_, letters) => ({ by: `${letters}s`, known: [] }),
  ],
  [
    new RegExp(`${AFTER_DEED}([a-z]+)(?= (?:${SURE_OBJECT}|${PARTICLE} [a-z]+s)(?!\\w))`, "gu"),
    (deed, line = "") => asDone(line, deed),
  ],
  [new RegExp(`${AFTER_DEED}${ONLY_VERBS}s?(?= \\w)`, "gu"), (deed, line = "") => asDone(line, deed)],
];
