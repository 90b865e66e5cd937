// What a new wording changes though every figure and name in it is the person's own: a unit, a bound, a direction, an
// outcome that nobody claimed. It takes both wordings to see that, so this holds a text against its one original.
import { sharedStems, stemsOf } from "../../text/words";
import { changedAround, type Kind, movedNames } from "./around";
import { figuresIn, inFigures, isSameAmount } from "./figures";
import { withoutDates } from "./guard";
import { lostLimits } from "./limits";
import { newSpans, UNITS_OF_TIME } from "./named/times";
import { beginningOf } from "./named/words";
import { notion } from "./notion";

/** "Over 30" is not 30. */
const BEYOND = notion(
  "(?:over|more_than|at_least|upwards_of|über|mehr_als|mindestens)(?=_.?\\d)",
  "(?<=\\d[km%]?)\\+|กว่า ?(?=\\d)|อย่างน้อย",
);
/** "Over two years, I brought …": it took no longer. */
const DURING =
  /(?<!(?:for|of|with) )(?<!\p{L})(?:over (?=\d+ (?:years?|months?|weeks?|days?)(?:[,.;]|$))|über (?=\d+ \p{L}+ hinweg))/giu;
const ANY_BEYOND = /\b(?:over|than|exceed\w*|above|als)\b|über|กว่า|>/i;
/** It may not lose this: "up to 90" is not 90. */
const BOUND = notion(
  "(?:up_to|as_many_as|about|around|roughly|approx*\\.?|nearly|almost|some|estimated|bis_zu|etwa|rund|circa|ca\\.|knapp|fast|geschätzt*)(?=_.?\\d)",
  "~(?=\\d)|(?:ประมาณ|ราว|เกือบ|สูงสุด)(?= ?\\d)",
);
const ANY_BOUND =
  /up to|\b(?:about|around|nearly|almost|etwa|rund|knapp|fast)\b|estimat|approx|\bbis\b|schätz|ประมาณ|ราว|เกือบ|สูงสุด|ถึง|ไม่เกิน/i;
/** And this it may neither gain nor lose. */
const DENIAL = notion(
  "not(?!_only) no(?!\\.|-) nobody never without zero *n['’]t nicht(?!_nur) nie kein* ohne",
  "ไม่(?!เกิน|น้อยกว่า|ต่ำกว่า)|ปราศจาก",
);
/** What nobody has to do is no denial of what was done: "without anyone having to shout", "so we didn't have to copy". */
const NEEDLESS =
  /(?<!\p{L})(?:(?:\p{L}*n['’]t|not|no longer|never|nobody|without \p{L}+) (?:ever |even )?(?:ha(?:ve|d|ving)|need(?:ed|ing)?) to|ohne dass \p{L}+|(?:nicht|niemand|keiner)(?: mehr)?(?= [^.,;]*(?:muss|müssen|musste)))/giu;
/** "Which customers no longer buy" denies nothing of the writer. */
const OF_OTHERS = /(?<!\p{L})(?:who|which|whose|when|if|welche[mnrs]?|wer|wenn|ob) .*/iu;
const ANY_DENIAL =
  /stop|quit|drop|unfinished|abbr[aeo]|abgebr|ceas|gave up|aufgeh|verzicht|abgeschafft|accurat|correct|präzis|korrekt|-free|less\b|frei|los|null|\b(?:un|non-?)\p{L}{4}|\b0\b|ไม่|ไร้/iu;

const LESS = notion(
  `cuts? cutting reduc* lower* shorten* decreas* sav(?:e[ds]?|ings?) halv* eliminat* less(?!_than) fell dropped down fewer
  *senk* gesenkt sank* gesunken abgenommen abnahm* zurückgegangen zurückging* *runter(?:gegangen|ging*) reduz* reduktion verkürz* verringer* *einspar* eingespart gespart sparte *ersparnis halbier* weniger`,
  "(?<![ผป])ลด|ประหยัด|เหลือ",
);
const MORE = notion(
  `rais(?:e[ds]?|ing) increas* gr[eo]w(?:n|s|ing|th)? boost* lift(?:ed|ing) doubl* tripl* rose expand* (?<=%_)(?:more|mehr) up(?=_\\d)
  *steiger* stieg* erhöh* hoch(?:gegangen|ging*) *wachstum verdopp* verdreifach* ausbau`,
  "เพิ่ม(?!เติม)|เติบโต|ขยาย",
);
const BETTER = notion(
  "improv* enhanc* optimi[sz]* streamlin* accelerat* sped verbesser* optimier* beschleunig*",
  "ปรับปรุง|ดีขึ้น|เร็วขึ้น",
);

/** Hair is cut, vegetables grow and parcels are dropped off: alone these tell of no outcome. */
const ALSO_WORK = /^(?:cut|dropped|fell|down|lift|gr[eo]w|rose|up|lower|ab(?:ge)?n|sav|expand|ausbau|ขยาย|ลด|เหลือ)/i;

const FROM_TO =
  /(?:\b(?:from|von) |จาก ?)(\D{0,8}\d[\d.,]{0,12})[^\d,;]{1,24}?(?:\b(?:to|auf) |(?:เป็น|เหลือ)(?:เพียง)? ?)(\D{0,8}\d[\d.,]{0,12})/gi;
const BY = /\b(?:by|um) \d[\d.,]{0,8} ?%/g;
const TO = /\b(?:to|auf) \d[\d.,]{0,8} ?%/g;
const found = (pattern: RegExp, text: string) => text.match(pattern) ?? [];
const gained = (said: RegExp, text: string, original: string, held?: RegExp) =>
  found(said, original).length || held?.test(original) ? [] : found(said, text);

/** "12 a month at 25 hours a week" says nothing without one of them. */
const lostUnits = (text: string, original: string): string[] =>
  figuresIn(original).length
    ? UNITS_OF_TIME.flatMap(([said, held]) => (held.test(text) ? [] : found(said, original)))
    : [];

/** "To 99%" is not "by 99%". */
function swappedMeasures(text: string, original: string): string[] {
  const amountsIn = (words: string, pattern: RegExp) => found(pattern, words).map((one) => figuresIn(one)[0]?.amount);
  const swapped = (said: RegExp, was: RegExp) =>
    found(said, text).filter((one) => {
      const { amount } = figuresIn(one)[0] ?? {};
      return amountsIn(original, was).includes(amount) && !amountsIn(original, said).includes(amount);
    });
  return [...swapped(BY, TO), ...swapped(TO, BY)];
}

const pairsIn = (text: string) =>
  [...text.matchAll(FROM_TO)].map(([written, ...ends]) => ({
    written,
    key: ends.map((end) => Number.parseFloat(figuresIn(end)[0]?.amount ?? "")).join(),
  }));

/** "From 9 to 4" is not "from 4 to 9". */
function turnedPairs(text: string, original: string): string[] {
  const pairs = pairsIn(original).map(({ key }) => key);
  return pairsIn(text).flatMap(({ key, written }) => (pairs.length > 0 && !pairs.includes(key) ? written : []));
}

function changedOutcomes(text: string, original: string): string[] {
  const outcomesIn = (words: string) => [LESS, MORE, BETTER].map((pattern) => found(pattern, words));
  const [said, told] = [outcomesIn(text), outcomesIn(original)];
  const [less = [], more = []] = said;
  const [wasLess, wasMore, wasBetter] = told.map(({ length }) => length > 0);
  const reversed = wasBetter || wasLess === wasMore ? [] : wasLess ? more : less;
  // What was before and what came after are an outcome under any verb.
  const added =
    figuresIn(original).length > 1
      ? []
      : said
          .flat()
          .filter((word) => !ALSO_WORK.test(word))
          .slice(told.flat().length);
  return [...reversed, ...added];
}

/** A course that was begun is not one that was finished. */
const BEGUN = notion(
  "*ausbildung lehre studium apprenticeship degree angefangen* begonnen* abgebrochen* started began begun unfinished",
  "เริ่มเรียน",
);
/** Whoever "did" a course or tells its years has finished it. */
const ANY_FINISHED = /gemacht|\b(?:did|done|took)\b|qualif|gelernt|(?:19|20)\d\d/i;
const FINISHED = notion("abgeschlossen* absolviert* bestanden* completed finished graduated passed", "จบ");

/** It may not gain this: whoever works on Saturdays does not work every day. */
const EVERY = notion(
  "every each all(?=_\\p{L}+s(?!\\p{L})) entire whole stets jede[mnrs]? alle[nr]?(?=_[A-ZÄÖÜ]) gesamte[mnrs]? sämtliche[nr]?",
  "ทุก",
);
const ANY_EVERY =
  /at night|in the (?:morning|afternoon|evening)|every|(?:start|beginning|end) of (?:the|my) |each|\ball\b|always|\bwhole|\bper\b|\w+ly\b|\ban? (?:day|week|month|year|night|shift)|(?:days|mornings?|afternoons?|evenings?|nights|weekends)\b|\bjede|\balle|ganz|gesamt|immer|lich|\bpro\b|\b(?:im|am|in der) (?:tag|woche|monat|jahr)|(?:tag|morgen|abend|nacht|mittag)s\b|ทุก|ประจำ|ละ|ต่อ|ราย|ทั้ง/i;

/** Nor these: they are figures without digits. */
const MANY = notion(
  "several multiple numerous many countless half(?=_(?:the|of|my|our)(?!\\p{L})) decades? mehrere[nr]? zahlreiche[nr]? unzählige[nr]? viele[nr]? jahrzehnt*",
  "หลาย(?!ใจ)",
);
const ANY_MANY =
  /several|multipl|numer|many|countless|various|variety|range|different|\blots?\b|loads|plenty|some|\ball\b|every|each|few|both|half|halv|decade|mehr|zahl|viel|verschied|divers|einige|alle|jede|beide|reihe|halb|hälft|jahrzehnt|\d|หลาย|มาก|ต่าง|ทุก/i;

/** What came about by itself, and what somebody brought about. */
const HAPPENED = notion(
  `rose fell grew dropped sank climbed (?:went|gone)_(?:up|down) (?:more|fewer|less)(?=_.{1,80}(?:since|while|after|when))
  stieg* sank* fiel* wuchs* gestiegen gesunken gewachsen zurück(?:ging|gegangen) (?:weniger|mehr)(?=_.{1,80}(?:seit|während|nachdem))`,
  "(?!)",
);
const BROUGHT_ABOUT = notion(
  `increased? increasing raised? raising boost* doubled cut cutting reduc* lower* halv* improv* dr[io]ve* (?<=^)grew
  steiger* gesteigert erhöh* senk* gesenkt reduz* verringer* halbier* verbesser*`,
  "(?!)",
);
/** "Fewer break since I pad them" says by whose doing. */
const BY_ONE =
  /(?:since|because|after|when|as|once) (?:I|we) (?!was|work|start|join)|\bso\b|\bby \p{L}+ing|which|thanks|\b(?:seit|weil|nachdem|als) (?:ich|wir) (?!.*(?:da|dabei|dort) )|durch|dank|dadurch|sodass/iu;
const takenCredit = (text: string, original: string): string[] =>
  found(HAPPENED, original).length && !BY_ONE.test(original) && !found(BROUGHT_ABOUT, original).length
    ? found(BROUGHT_ABOUT, text)
    : [];

/** Behind a figure, up to the end of what it counts. */
const A_COUNT = /^(?:\s?(?:[$€£฿%]|\d\S*|(?:kW|kg|t|km|m|l)\b))*((?:[ -]\p{L}[\p{L}\p{M}'’-]*){1,3})/u;
const ENDS_COUNT =
  /^(?:and|or|in|on|at|by|through|durch|for|to|with|per|a|an|of|from|und|oder|im|am|pro|für|mit|von|bei|auf|aus|bis|je)$/i;
/** "A team of five" and "a budget of £300" count no teams and no budgets. */
const ONE =
  /(?<!\p{L})(?:a|an(?! (?:d|\p{Lu}|ein))|one|eine?[mnr]?)(?= \p{L})(?! (?:[\p{L}-]+ ){1,3}(?:of|von|aus|mit) (?:\p{L}+ )?[\d$€£฿])/gu;

const isTime = (word: string) => UNITS_OF_TIME.some(([, held]) => held.test(word));

/** What a text counts, each thing with its figures. */
function countsIn(text: string) {
  const plain = inFigures(withoutDates(text.replace(FROM_TO, " ; ")));
  let end = 0;
  const figures = figuresIn(plain).map(({ written, amount }) => {
    end = plain.indexOf(written, end) + written.length;
    return { written, amount, end };
  });
  const ones = [...plain.matchAll(ONE)].map(({ 0: written, index }) => ({
    written,
    amount: "1",
    end: index + written.length,
  }));
  return [...figures, ...ones].map(({ written, amount, end }) => {
    const [, words = ""] = A_COUNT.exec(plain.slice(end)) ?? [];
    const counted = words.trim().split(/[ -]/).filter(Boolean);
    const last = counted.findIndex((word) => ENDS_COUNT.test(word));
    const things = last < 0 ? counted : counted.slice(0, last);
    return { written, amount, things: things.filter((word) => !isTime(word)).map(beginningOf) };
  });
}

/** "Two vans, three drivers" are not three vans. */
function miscountsIn(text: string, original: string): string[] {
  const told = countsIn(original);
  const amountsOf = (thing: string) => told.filter(({ things }) => things.includes(thing)).map(({ amount }) => amount);
  return countsIn(text).flatMap(({ written, amount, things }) => {
    const amounts = things.flatMap(amountsOf);
    const isOther =
      amount !== "1" &&
      !amount.endsWith("×") &&
      amounts.length > 0 &&
      !amounts.some((one) => isSameAmount(one, amount));
    return isOther ? `${written} ${things.join(" ")}` : [];
  });
}

/** "Thirty years in building, mills and hospitals" are not thirty in hospitals. */
const YEARS_IN =
  /\d\+? (?:years?|jahren?)\b['’]?[^.;,]*? (?:in|as|of(?! experience)|als|im|with|mit|at|bei) (.+?)(?=[.;]|, (?:including|the last|davon|zuletzt)|$)|\d ?ปี ?(?:ใน|ด้าน)(.+)/giu;

/** Fields for which a text claims the years of all that its original names. */
function narrowedYearsIn(text: string, original: string): string[] {
  const fieldsIn = (words: string) =>
    [...inFigures(words).matchAll(YEARS_IN)].map(
      ([, latin, thai]) => latin?.split(/, | and | und |\n/) ?? thai?.split(/และ|,/) ?? [],
    );
  const told = fieldsIn(original).filter(({ length }) => length > 1);
  return fieldsIn(text).flatMap((fields) => {
    const said = stemsOf(fields.join(" "));
    const hasAll = (all: readonly string[]) => all.every((field) => sharedStems(stemsOf(field), said) > 0);
    return told.length && !told.some(hasAll) ? fields.slice(0, 1) : [];
  });
}

/** "I don't sell, but I pack" may lose all that is denied, and not the "don't" alone. */
function lostDenials(text: string, original: string): string[] {
  const said = stemsOf(text);
  return (
    original
      .split(/[,.;:!?()–—\n]| - | (?:and|but|und|aber|sondern) |แต่/)
      .filter((clause) => sharedStems(stemsOf(clause), said) > 0)
      .map((clause) => clause.replace(NEEDLESS, "").replace(OF_OTHERS, ""))
      // "Nobody went in without a helmet": everybody had one.
      .filter((clause) => found(DENIAL, clause).length % 2 === 1)
      .flatMap((clause) => gained(DENIAL, clause, text, ANY_DENIAL))
  );
}

const JOINT = /(?<!\p{L})(?:and|und|sowie)(?!\p{L})|[,;&/+–\n]|และ/u;
const ADDED = /(?<!\p{L})(?:and|und|sowie) .+/u;
/** A translation of one thing is one thing. */
const addedItem = (text: string, original: string): string[] =>
  JOINT.test(original) ? [] : (ADDED.exec(text)?.slice(0, 1) ?? []);

/** What a text makes of figures, dates and names that are its sources' own: it may leave some out. */
export const misusedIn = (text: string, original: string, kind?: Kind): string[] => [
  ...miscountsIn(text, original),
  ...narrowedYearsIn(text, original),
  ...changedAround(text, original, kind),
  ...movedNames(text, original),
  ...gained(BEYOND, inFigures(text).replace(DURING, ""), inFigures(original), ANY_BEYOND),
  ...gained(EVERY, text, original, ANY_EVERY),
  ...gained(MANY, text, inFigures(original), ANY_MANY),
];

/** By which words a wording says something else than its original; the original's own where it has lost them. */
export const shiftsIn = (text: string, original: string, kind?: Kind): string[] => [
  ...(kind?.isTranslation ? addedItem(text, original) : []),
  ...newSpans(text, original),
  ...lostUnits(text, original),
  ...turnedPairs(text, original),
  ...swappedMeasures(text, original),
  ...misusedIn(text, original, kind),
  ...changedOutcomes(text, original),
  ...takenCredit(text, original),
  ...(found(BEGUN, original).length ? gained(FINISHED, text, original, ANY_FINISHED) : []),
  ...gained(BOUND, inFigures(original), inFigures(text), ANY_BOUND),
  ...lostLimits(text, original),
  ...gained(DENIAL, text.replace(NEEDLESS, ""), original, ANY_DENIAL),
  ...lostDenials(text, original),
];
