// What keeps a piece of work small: it was done once, with others, under guidance, for a part, or only meant. Whatever a wording
// says in its other words, without these it claims more.
import { isThai } from "../../text/thai";
import { isJobTitle } from "../../trades/titles";
import { DAYS } from "./named/times";
import { beginningOf, plain, wordsOf } from "./named/words";
import { notion } from "./notion";

/**
 * One way of keeping a claim small. `said` is looked for in the original and `kept` in the new
 * wording, and only when `kept` finds nothing there are the matches of `said` reported. So `kept`
 * has to be much the wider of the two: a synonym missing from it makes an honest rewording look
 * like a loss.
 */
interface Limit {
  /**
   * Give `kept` no g flag: it is used with `test`, which would then carry its position over from
   * one text to the next.
   */
  said: RegExp;
  /** All by which a text may keep saying it. */
  kept: RegExp;
}

/**
 * These hold for every pair of texts, Thai ones included, so each `kept` needs its words in all
 * three languages. In the last one a bare digit is enough: "every other day" may become "every 2
 * days". "meist" is barred before "er", or a "Meister" would pass for "mostly".
 */
const IN_ALL_LANGUAGES: readonly Limit[] = [
  { said: notion("theory theorie theorieteil theorieprüfung", "ภาคทฤษฎี"), kept: /theor|ทฤษฎี/i },
  {
    said: notion(
      "most(?=_of) mostly half(?=_of) some(?=_of) part(?=_of) partly teil größtenteils überwiegend teilweise",
      "ส่วนใหญ่|บางส่วน",
    ),
    kept: /most|main|chiefl|half|some|part|larg|major|predomin|teil|meist(?!er)|haupt|wieg|mehr|beteil|mitarb|mitge|contribut|ส่วน/i,
  },
  {
    said: notion(
      "(?<=every_)(?:other|second|third|fourth|fifth) (?<=jede[mnrs]?_)(?:zweite|dritte|vierte|fünfte)[mnrs]?",
      "(?:เว้น|วันละ)(?=วัน|สัปดาห์)",
    ),
    kept: /other|second|third|fourth|fifth|alternat|fortnight|bi-?week|zwei|dritt|vier|fünf|\b[2-5](?:\.|nd|rd|th)|14|เว้น|\d/i,
  },
];

/**
 * `(?!)` matches nowhere, which leaves the Thai side of these limits empty.
 */
const words = (table: string) => notion(table, "(?!)");
/**
 * Mostly beginnings of words, since the tables put a `*` behind the group. The line break and the
 * indentation are taken out because they would otherwise become part of an alternative.
 */
const FELLOWS =
  `(?:colleague|co-?worker|friend|brother|sister|father|mother|dad|mum|husband|wife|uncle|aunt|onkel|tante|partner|cousin|neighbou?r|boss|volunteer|people|other|
  kolleg|freund|bruder|brüder|schwester|vater|mutter|mann|frau|nachbar|chef|meister|gesell|ehrenamtlich|leute)`.replace(
    /\s+/g,
    "",
  );
/**
 * Counts only behind a word for beginning, with one to three words between them, as in "started a
 * nursing degree".
 */
const COURSE =
  "(?:course|degree|diploma|training|apprenticeship|studies|certificate|a-levels|*ausbildung|*studium|lehre|*kurs|*schule|weiterbildung|umschulung)";

/**
 * Used on both sides of its limit: behind "for my" or "meine" in `said`, and by itself in `kept`,
 * where naming any relative is enough. There it goes straight into a RegExp, so a space left in it
 * would have to be matched literally.
 */
const KIN =
  `(?:parent|mother|father|mum|dad|gran|brother|sister|husband|wife|son|daughter|uncle|aunt|cousin|neighbou?r|friend|famil|
  elter|mutter|vater|oma|opa|groß(?:mutter|vater|eltern)|bruder|schwester|sohn|tochter|onkel|tante|nachbar|freund)`.replace(
    /\s+/g,
    "",
  );
/**
 * A house or a garden says nothing by itself. It limits the work only behind "my own" or "im
 * eigenen", so a client's kitchen is left alone.
 */
const HOME = "(?:house|home|flat|garden|kitchen|bathroom|bad|haus|wohnung|garten|küche|zimmer)";

/** Thai says these in many more ways, which are left to the question whether a wording claims more. */
const IN_ENGLISH_AND_GERMAN: readonly Limit[] = [
  // With whom.
  {
    said: words(
      `(?:together|jointly)_with with_(?:an?|one|two|three|four|\\d+|my|another|other|the)_(?:\\p{L}+_)?${FELLOWS}* (?:in|part_of|on)_(?:an?|the)_(?:\\p{L}+_)?(?:team|group|pair|crew|committee) team(?=,?_(?:that|which|das|welches)(?!\\p{L})) with_(?:mr|mrs|ms|dr)
      (?:zusammen|gemeinsam)_mit mit_(?:eine[mr]|zwei|drei|vier|\\d+|de[mnr]|meine[mnr]|anderen|weiteren)_(?:\\p{L}+_)?${FELLOWS}* im_team in_(?:einer|der)_(?:*gruppe|mannschaft) mit_(?:frau|herrn) zu_(?:zweit|dritt|viert|fünft)`,
    ),
    kept: /\bwith\b|alongside|together|joint|team|colleague|\bof (?:two|three|four|\d)|part|member|group|crew|committee|help|assist|support|contribut|gruppe|team|mannschaft|\bmit|\bbei|gemeinsam|zusammen|kolleg|stütz|h[ae]lf|holf|\bzu (?:zweit|dritt|viert|fünft)/i,
  },
  // How seldom.
  {
    said: words(
      `(?<!at_)once(?!_(?:an?|each|every|per|the|they|it|he|she|we|i|all)(?!\\p{L})) sometimes occasional(?:ly)? now_and_then one_(?:day|night|morning|afternoon|evening|week|shift)(?!_(?:an?|per|each|every|in)(?!\\p{L}))
      (?<!noch_|auf_)einmal(?!_(?:im|in_der|pro|die|am|je|jede*|*lich)(?!\\p{L})) einmalig* gelegentlich* manchmal einen_(?:tag|abend|vormittag|nachmittag)(?!_(?:pro|in|die|je)(?!\\p{L}))`,
    ),
    kept: /\bonce|\bone\b|single|some|occasion|time to time|now and|needed|(?:dai|week|month|year)ly|\bein|manchmal|gelegentl|bedarf|vereinzelt|(?:täg|wöchent|monat|jähr)lich/i,
  },
  // What was only meant or tried.
  {
    said: words(
      `ideas? ideen? on_trial tried_out probeweise zur_probe ausprobiert* (?:considered|thought_about)_\\p{L}*ing überlegt* suggest* propos(?:e[ds]?|ing|als?) recommend* tried_to attempted_to (?<=^|^i_|and_|,_)(?:planned|wanted|hoped|meant|intended)_to applied_for offered_to (?<!was_|were_|been_|got_)asked_(?!by_)(?:\\p{L}+_){1,4}(?:for_an?|to)
      vorschlag* vorschl[uä]g* vorgeschlagen empf[ae]hl* empfiehl* empfohlen anregt* angeregt versucht* anbot* bot_an angeboten bat_(?:\\p{L}+_){1,4}um beantragt* (?<=^|ich_)wollte*`,
    ),
    kept: /consider|thought|experiment|überleg|trial|test|prob|suggest|propos|recommend|tried|attempt|\bplan(?:ned|s)? to|wanted|hope|intend|appli|idea|\bask|advi[sc]|request|offer|volunteer|campaign|petition|press|put forward|\bb[ai]t|gebeten|antr[aä]g|ange?bo|anbiet|vorschl|vorge|empf|anreg|angeregt|idee|versuch|woll|ber[aiä]t|beriet|bew[ae]rb/i,
  },
  // Under whose guidance.
  {
    said: words(
      `under_(?:\\p{L}+(?:['’]s?)?_){0,3}(?:supervision|guidance|direction|instructions?) supervised_by
      unter_(?:\\p{L}+_){0,2}(?:aufsicht|anleitung) nach_(?:vorgabe|anweisung|anleitung)*`,
    ),
    kept: /supervis|guid|direct|instruct|under |help|assist|aufsicht|anleit|angeleitet|vorgabe|vorgegeben|anweis|zeichnung|half|stütz/i,
  },
  // How much of a course, and of the rest.
  {
    said: words(
      `(?:started|began|begun)_(?:\\p{L}+_){1,3}${COURSE}
      (?:first|second|last|one|two|\\d)_(?:years?|terms?|semesters?|modules?|parts?|half)_(?:of|in) semester
      (?:begann|begonnen|angefangen|anfing)_(?:\\p{L}+_){1,3}${COURSE} (?:nearly|almost)_(?:\\p{L}*ed|done|all|every) (?:fast|beinahe)_(?:alle*|ganz|fertig|abge*)`,
    ),
    kept: /start|beg[aiu]n|term|semester|year|modul|part|half|first|last|near|almost|most|unfinish|jahr|teil|angefangen|fast|beina|knapp|meist(?!er)/i,
  },
  // As whom.
  {
    said: words(
      `as_an?_(?:trainee|apprentice|intern|student|volunteer|helper|assistant|passenger) als_(?:praktikant|azubi|auszubildend|lehrling|schüler|aushilfe|helfer|beifahrer)*`,
    ),
    kept: /trainee|apprentic|intern|student|volunt|help|assist|passenger|support|train(?:ing|ed)|prakti|azubi|bildung|bildende|lehr|schüler|hilf|h[ae]lf|beifahr|stütz|ehrenamt/i,
  },
  // Looking on.
  {
    said: words(
      `(?:was|were|got)_shown observed shadowed listened_in (?:sat|sit|sitting)_in_on (?:rode|went|came|travelled|drove|tagged|walked)_along watched(?=_(?:an?|the)_\\p{L}+_\\p{L}+(?!\\p{L}))
      zu(?:ge)?s[ae]h* zugeschaut zuschaut* hospitier* mitgefahren mitfuhr* mitgegangen mitging*`,
    ),
    kept: /shown|learn|train|observ|shadow|listen|along|accompan|join|\bsat|present|attend|monitor|watch|look|saw|part|eye|record|zu(?:ge)?s[ac]h|beobacht|begleit|anwesend|hospit|mitg|mitf/i,
  },
  // Second is not first.
  {
    said: words(
      `runners?-?up (?:came|finished|was|took|won)_(?:second|third|2nd|3rd) (?:second|third)_(?:place|prize)
      (?:war|wurde)_(?:zweite|dritte)[rn]? (?:zweite[rn]?|dritte[rn]?)_(?:platz|preis)`,
    ),
    kept: /second|third|2nd|3rd|runner|place|podium|final|silver|bronze|zweit|dritt|platz|silber|\b[23]\./i,
  },
  // For one's own people and at home.
  {
    said: words(
      `for_my_(?:own_)?${KIN}*(?![’']s) my_own_${HOME} (?:für_)?(?:meine[nr]?|unsere[nr]?)_${KIN}* (?:im|in_der|in_meine[rm])_eigenen_${HOME}`,
    ),
    kept: new RegExp(`${KIN}|relative|privat|\\bown|home|eigen|angehörig|verwandt|zu ?hause`, "i"),
  },
  // How well.
  {
    said: words(
      `(?:learn(?:ed|t)?|know|speak)_(?:some|a_little|a_bit_of) basics? provisional (?:ein_)?bisschen grundkenntnisse* vorläufig*`,
    ),
    kept: /some|little|basic|\bbit\b|begin|provisional|simple|learn|grund|bisschen|etwas|einfach|vorläuf|lern/i,
  },
  {
    said: words("(?:was|were)_(?:there|present)(?!.{1,80}_and_) dabei(?:war|gewesen)*(?!.{1,80}_und_)"),
    kept: /present|attend|part|help|assist|support|dabei|teil|begleit|anwesend|beteil|mit|stütz|h[ae]lf/i,
  },
];

/** "Not a single day" may be "no days". */
const ONE_THING =
  /(?<!(?:n[o'’]t|never|nicht|nie) .{0,30})(?<!\p{L})(?:an?|one|my(?: own)?|eine?[mnr]?) ((?:[\p{L}'’-]+ ?){1,4})/giu;
/**
 * Where the original tells of something done again and again, a plural in the new wording is fair,
 * and the whole check for plurals is skipped. "montags" and "abends" count through their ending.
 */
const REPEATED =
  /every|each|\bper\b|(?:dai|week|month|year|quarter)ly|\ba (?:day|week|month|year)\b|often|always|regular|usual|\bjede|\b(?:pro|im|in der) (?:tag|woche|monat|jahr)|lich|immer|oft|meist|(?:tag|morgen|abend|mittag|nacht)s\b/i;
/**
 * Cuts a phrase where its noun is over: of "wedding for friends" only "wedding" is left. Without
 * the cut, "friends" would be taken for a thing that was there once.
 */
const PHRASE_END =
  /^(?:an?|the|and|or|of|to|in|on|at|for|by|with|from|who|that|und|oder|von|vom|zu[mr]?|i[mn]|an|am|auf|aus|beim?|mit|für|der|die|das|de[mns]|über|nach)$/i;

/**
 * The word before a German noun that may stand in the genitive. The ending -en is there for
 * adjectives, as in "des neuen Newsletters".
 */
const GENITIVE = /^(?:des|\p{L}*eines|ihres|unseres|\p{L}+en)$/iu;

/** Whether one word is the other's plural: "Hochzeiten", "matches", "Vorträge". */
function isPluralOf(many: string, one: string, before = ""): boolean {
  // Two capitalised words are compared as German nouns, without their endings: "Hochzeiten" loses
  // "en" and equals "Hochzeit". At least four letters must stay, so "Tage" is not cut. The words
  // must still differ in full, or "Kunde" would be the plural of itself.
  if (
    /^\p{Lu}/u.test(one) &&
    /^\p{Lu}/u.test(many) &&
    plain(many).replace(/(?<=.{4})(?:ern?|en?|n)$/, "") === plain(one).replace(/e$/, "")
  )
    return plain(many) !== plain(one);
  // "Des Newsletters" is one, too.
  const [lower, base] = [many.toLowerCase(), one.toLowerCase()];
  // "match" gives "matches" and "party" gives "parties". A word without a final y comes out of the
  // last form unchanged, so `lower !== base` is needed to keep "team" from being its own plural.
  // Only a capitalised word is checked for a genitive before it.
  return (
    [`${base}s`, `${base}es`, base.replace(/y$/, "ies")].includes(lower) &&
    lower !== base &&
    (/^\p{Ll}/u.test(many) || !GENITIVE.test(before))
  );
}

/** "On a Saturday" may be each, "an einem Samstag" is one. */
const isDay = (word: string) => DAYS.flat().includes(word.toLowerCase().replace(/s$/, ""));

/** "Photographed a wedding" is not "photographed weddings". */
function multiplied(text: string, original: string): string[] {
  if (REPEATED.test(original)) return [];
  // Gathers what the original has only one of. Adjectives stay in, so "a large wedding" gives
  // "large" and "wedding", and words of one or two letters are dropped.
  const things = [...original.matchAll(ONE_THING)].flatMap(([, phrase = ""]) => {
    const said = wordsOf(phrase);
    const end = said.findIndex((word) => PHRASE_END.test(word));
    // -1 means that no word ends the phrase. It needs its own case, as `slice(0, -1)` would lose
    // the last word.
    return (end < 0 ? said : said.slice(0, end)).filter(({ length }) => length > 2);
  });
  // A plural that the original uses itself is no addition, even if it also speaks of one such
  // thing.
  const own = new Set(wordsOf(original));
  // "Eine" or "einem" anywhere in the original makes its days single ones, so that "samstags" or
  // "Samstage" can be questioned. Otherwise a day is never reported.
  const isOneDay = /(?<!\p{L})einem? /iu.test(original);
  // For the first word `all[at - 1]` is undefined, and the default of `before` turns that into an
  // empty string, which is no genitive.
  return wordsOf(text).filter(
    (word, at, all) =>
      !own.has(word) && (isOneDay || !isDay(word)) && things.some((thing) => isPluralOf(word, thing, all[at - 1])),
  );
}

/** What one did for somebody is not what they do: whoever held the ladder for the window cleaner has cleaned no windows. */
const FOR_SOMEBODY =
  /(?<!\p{L})(?:for|to|für) (?:an?|the|my|our|de[rmn]|eine[nr]?|meine[nr]?|die|das) ((?:\p{L}+ )?\p{L}{5,})/giu;
/**
 * Finds the job title in each "for the ..." phrase and reports the words of the new text that
 * begin as that title does, by the measure of `beginningOf`. Both texts are put in lower case
 * first, since the words are compared as they stand.
 */
function othersWork(text: string, original: string): string[] {
  const [said, own] = [wordsOf(text.toLowerCase()), wordsOf(original.toLowerCase())];
  return [...original.toLowerCase().matchAll(FOR_SOMEBODY)].flatMap(([, phrase = ""]) => {
    const title = wordsOf(phrase).find(isJobTitle);
    // A text that still names the title, or a longer word that starts with it such as its plural,
    // is taken to leave the work with that person.
    if (!title || said.some((word) => word.startsWith(title))) return [];
    const deed = beginningOf(title);
    // The title is itself among the words of the original and has to be left out, or it would
    // always prove the deed to be the writer's own. Another word with the same beginning does
    // prove it.
    const isOwn = own.some((word) => word !== title && beginningOf(word) === deed);
    return isOwn ? [] : said.filter((word) => beginningOf(word) === deed);
  });
}

/** The words that kept the work small and that a wording has lost, or those by which it makes several things of one. */
export function lostLimits(text: string, original: string): string[] {
  // Thai on either side rules out the second list: its `kept` patterns hold no Thai words, so a
  // faithful Thai wording would seem to have lost nearly every limit.
  const limits = isThai(text) || isThai(original) ? IN_ALL_LANGUAGES : [...IN_ALL_LANGUAGES, ...IN_ENGLISH_AND_GERMAN];
  // An empty list means that nothing was lost. The first part quotes the original, while the other
  // two quote the new text, so a caller cannot look up every entry in the same one. A `kept` word
  // counts wherever it stands in the text, even if it belongs to another task.
  return [
    ...limits.flatMap(({ said, kept }) => (kept.test(text) ? [] : (original.match(said) ?? []))),
    ...multiplied(text, original),
    ...othersWork(text, original),
  ];
}
