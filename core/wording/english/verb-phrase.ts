// Most verbs of a résumé are nouns as well ("Training materials", "Design reviews"). Only what follows tells.
import { anyOf, isCapitalised, isOneSentence, uncapitalised, wordsOf } from "../rule";
import { type Verb, type VerbForm, verbOf } from "./verbs";

/** What only a verb is followed by. */
const OBJECT = new RegExp(
  `^(?:[\\d$€£]|${anyOf(`it them him us a an the all every each both our their its his her my this these those them several multiple
    various numerous new existing junior senior daily weekly monthly quarterly annual yearly regular large small complex
    internal external international local incoming outgoing key high up out over more about around two three four five
    six seven eight nine ten eleven twelve twenty dozens hundreds thousands`)}\\b)`,
);

/** Gerunds that also name a field of work, with the objects that show the verb all the same. */
const FIELDS_OF_WORK: Record<string, string> = {
  ...Object.fromEntries(
    wordsOf(`advertising auditing billing booking budgeting coding consulting counselling counseling drawing driving
      engineering fitting forecasting founding grading housing invoicing loading logging manufacturing mapping
      marketing meeting modelling modeling monitoring opening closing operating packing painting printing programming
      purchasing recording screening servicing shipping sourcing staffing tracking volunteering welding
      wiring working`).map((gerund) => [gerund, ""]),
  ),
  booking: "appointments meetings travel rooms",
  building: "relationships dashboards websites apps applications reports models pipelines APIs web mobile",
  cleaning: "rooms tables floors offices data",
  coaching: "employees students players managers",
  cooking: "meals food",
  driving:
    "customers passengers people children guests patients visitors trams buses trucks lorries vans taxis trains tractors cars",
  fitting: "blinds kitchens doors windows boilers tyres bathrooms carpets",
  loading: "trucks lorries vans containers trailers",
  painting: "houses walls rooms",
  filing: "documents records paperwork reports returns",
  hiring: "staff employees engineers",
  monitoring: "patients stock performance progress budgets",
  onboarding: "staff employees customers clients",
  operating: "machines machinery forklifts tills",
  ordering: "material food goods ingredients stock supplies materials parts office",
  packing: "orders goods",
  planning: "events lessons shifts routes campaigns projects menus meetings",
  processing: "orders invoices payments payroll claims returns refunds applications customer",
  recruiting: "staff employees volunteers engineers",
  reporting: "to on bugs faults errors defects problems issues damage incidents accidents",
  scheduling: "appointments meetings shifts staff interviews deliveries",
  teaching: "students children pupils adults classes English German maths math",
  testing: "code applications features",
  working: "on in at with for as",
  training: "staff employees apprentices colleagues users customers volunteers interns",
};

/** Together they are a verb, whatever follows. */
const TWO_WORD_VERB =
  /^(?:act(?:ing)? as|look(?:ing|ed)? after|tak(?:e|ing) care of|tak(?:e|ing) part in|carry(?:ing)? out|help(?:ing)? out)\b/i;
const FIXED_TERM =
  /^(?:running costs|managing (?:director|partner|editor)|moving parts|selling points?|lead times?)\b/i;

/** Base forms that open a title or a thing as often as an order of work. */
const ALSO_NOUNS = new Set(
  wordsOf(`act address advocate architect archive audit author balance benchmark bill book brief budget call care chair
    champion change check clean clear close coach code commission complete conduct contact control cook correct cover
    deal design direct dispatch display document double draft drive drop engineer estimate feed file fit forecast found
    grade guide head help host import increase decrease interview invoice issue label launch lead lecture load log lower
    map mark market mentor model monitor offer open order own pack paint partner patrol pay pilot pitch place plan post
    present print process produce program prototype purchase record register release repair report research review roll
    scale schedule screen secure service set share ship source staff start stock study supply support survey test track
    train transfer transport travel triage triple tutor type update upgrade use visit volunteer welcome wire work
    bottle brew bundle catalogue comfort count drain dust dye empty escort exercise export ferry film fold forge frame
    glaze glue guard harvest heat iron judge kit lift link look massage milk mix mop mould mount nurse patch peel photograph
    plant plaster plough polish pot pump question quote refund rent rescue roast sail sand seal search slice solder
    stack steam stir stitch stretch switch tag tidy tile tow trace trade trim upload vacuum varnish wash watch water
    wrap`),
);

/** Verbs whose object may be any kind of work, so that a list of mixed duties can hang on them. */
const UMBRELLAS = new Set(
  wordsOf("manage oversee coordinate handle supervise lead run organize organise improve support"),
);
const ACTIVITY =
  /(?:ing|ion|ment|ance|ence|entry|service|control|support|care|analysis|design|upkeep|safety|repairs?|sales?|paperwork|admin|duties|tasks)$/;

/** Between the members of a list, outside brackets; kept by `split`. */
const JOINT = /([,;]? (?:and|&|as well as) |[,;] )(?![^()]{0,200}\))/;
/** The gerunds that follow "by testing" belong to it. */
const MEANS = /\b(?:by|while|for|in|on|through|after|before|of|to|with|without|from|including|such as) \w+ing\b/;
/** A verb after this may belong to the side clause or to the list. */
const SIDE_CLAUSE = /\b(?:that|which|who|whom|where|when|including|such as)\b|:/;

/** "Sold new and used cars." */
export const ALSO_ADJECTIVES = new Set(
  wordsOf(`used automated distributed managed qualified registered integrated selected planned scheduled shared packed
    printed completed cooked baked established structured tailored trained updated wired`),
);

/** "unsure": it may be a verb or a noun, and the wrong guess would break the line. */
type Reading = "verb" | "other" | "unsure";

interface Member {
  word: string;
  rest: string;
  verb: Verb | undefined;
  /** What stands before it. */
  joint: string;
}

function membersOf(phrase: string, form: VerbForm): Member[] {
  const pieces = phrase.split(JOINT);
  return pieces.flatMap((piece, index) => {
    if (index % 2 === 1) return [];
    const word = /^[\p{L}-]*/u.exec(piece)?.[0] ?? "";
    const verb = index > 0 && isCapitalised(word) ? undefined : verbOf(word, form);
    return { word, rest: piece.slice(word.length), verb, joint: pieces[index - 1] ?? "" };
  });
}

/** "Reading ages rose by 14 months": what rose is no object. */
const ROSE = /^(?:\p{Ll}+ ){1,3}(?:rose|fell|grew|sank|went (?:up|down|from)|dropped)\b/u;

function readingOf({ word, rest, verb, joint }: Member, form: VerbForm): Reading {
  const after = rest.trim();
  if (form === "gerund" && ROSE.test(after)) return "other";
  if (!verb) return form === "gerund" && /^\p{Ll}+ing$/u.test(word) && after.length > 1 ? "unsure" : "other";
  if (!/^ \S/.test(rest) || /^of\b/.test(after) || FIXED_TERM.test(word + rest)) return "other";
  if (OBJECT.test(after) || TWO_WORD_VERB.test(word + rest)) return "verb";
  if (form === "past") return joint && ALSO_ADJECTIVES.has(word) ? "unsure" : "verb";
  const objects = form === "gerund" ? FIELDS_OF_WORK[verb.gerund] : ALSO_NOUNS.has(verb.base) ? "" : undefined;
  if (objects === undefined) return "verb";
  const known = FIELDS_OF_WORK[verb.gerund] ?? "";
  return wordsOf(known).includes(/^\w+/.exec(after)?.[0] ?? " ") ? "verb" : "unsure";
}

/** Verbs that share one object, as in "planning and running events", are read together. */
function readingsOf(members: Member[], form: VerbForm): Reading[] {
  const readings = members.map((member) => readingOf(member, form));
  const isPlainVerb = ({ verb }: Member) =>
    verb !== undefined && (form === "gerund" ? !(verb.gerund in FIELDS_OF_WORK) : !ALSO_NOUNS.has(verb.base));
  for (let index = members.length - 2; index >= 0; index--) {
    const [member, next] = [members[index], members[index + 1]];
    if (!member?.verb || member.rest || !next) continue;
    if (readings[index + 1] === "unsure" && next.verb && isPlainVerb(member)) readings[index + 1] = "verb";
    readings[index] = readings[index + 1] ?? "other";
  }
  return readings;
}

/** The phrase with its verb, and those listed beside it, put from one form into another; null when that is not safe. */
export function conjugatePhrase(phrase: string, from: VerbForm, to: VerbForm): string | null {
  const members = membersOf(phrase, from);
  const readings = readingsOf(members, from);
  if (readings[0] !== "verb") return null;
  const listed = from === "gerund" ? listedGerunds(members) : members.length;
  const sideClause = members.findIndex(({ rest }) => SIDE_CLAUSE.test(rest) || (from === "base" && / to /.test(rest)));
  if (sideClause >= 0 && readings.slice(sideClause + 1, listed).includes("verb")) return null;
  let governing = "";
  let result = "";
  for (const [index, member] of members.entries()) {
    const verb = index < listed && readings[index] === "verb" ? member.verb : undefined;
    governing = verb?.base ?? governing;
    if (!verb && index < listed && from !== to && breaksList(member, readings[index], from, governing)) return null;
    if (verb && member.joint.includes("as well as")) return null;
    result += member.joint + (verb?.[to] ?? member.word) + member.rest;
  }
  return result;
}

/** What came of a deed, or with whom it was done: no deed of its own. */
const SIDE_NOTE = new RegExp(
  `^(?:${anyOf(`resulting leading ensuring allowing enabling making cutting reducing increasing raising improving saving
    lowering shortening boosting growing achieving including using giving bringing keeping freeing`)}|\\w+ing (?:to|with|in|for|on|from|as|alongside|closely|under|that))\\b`,
);

/** How many members the list has. Behind its last "and" only a further deed belongs to it, and then so does all the rest. */
function listedGerunds(members: Member[]): number {
  const means = members.findIndex(({ rest }) => MEANS.test(rest));
  const end = means < 0 ? members.length : means + 1;
  const closed = members.findLastIndex(({ joint }, index) => index < end && joint !== ", ") + 1;
  const goesOn = members
    .slice(closed, end)
    .some(({ word, rest }) => /^\p{Ll}+ing$/u.test(word) && !SIDE_NOTE.test(word + rest));
  return goesOn ? end : closed;
}

function breaksList({ word, rest }: Member, reading: Reading | undefined, from: VerbForm, governing: string): boolean {
  if (reading === "unsure" || /^(?:for|also|then|later|was|were|had|am|is|\w+ly)$/.test(word)) return true;
  if (from === "past") return /ed$/.test(word);
  const [head = ""] = (word + rest).split(/ (?:of|for|in|at|on|with|to)\b|\.$/);
  return from === "gerund" && ACTIVITY.test(head) && !UMBRELLAS.has(governing);
}

/** Openings in the past form that tell what happened to the person, or describe a thing; and "Mentoring is paid extra". */
const NOT_DONE_BY_THE_PERSON =
  /^(?:\w+ (?:by|as)\b|(?:promoted|selected|hired|recruited|assigned|transferred|invited) (?:to|for|from|twice)\b|(?:trained|qualified|educated|engaged|published|founded|established) in\b|(?:registered|qualified|trained) \w+(?:$|[.,]| with\b)|\w+ing (?:is|are|was|were|has|had|takes|took|went|came)\b)/i;
const DONE_AS = /^(?:work|serve|act|volunteer|start|join|qualifie?)(?:e?d)? as\b/i;

/** The form of the verb that opens a line; null when the line is no verb phrase, as "Design of bridges". */
export function openingForm(line: string): VerbForm | null {
  if (NOT_DONE_BY_THE_PERSON.test(line) && !DONE_AS.test(line)) return null;
  const forms: VerbForm[] = ["past", "base", "gerund"];
  return forms.find((form) => readingsOf(membersOf(line, form), form)[0] === "verb") ?? null;
}

/** Whether a line's further verbs have the form of its first: "Cooked meals and cleaning rooms" is two halves. */
export function hasOneForm(line: string): boolean {
  const form = openingForm(line);
  // "Counted the money and to close the till"
  if (form === "past" && /^(?!.* to .* and to )(?:.*?)(?:,| and) to [a-z]+ (?:the|an?|our|all)\b/.test(line))
    return false;
  const others: VerbForm[] = form === "past" ? ["gerund"] : form === "base" ? ["gerund", "past"] : [];
  return others.every((other) => {
    const members = membersOf(line, other);
    const listed = other === "gerund" ? listedGerunds(members) : members.length;
    const isOwnForm = ({ word }: Member) => form !== null && verbOf(word, form) !== undefined;
    return !readingsOf(members, other).some(
      (reading, at) => at > 0 && at < listed && reading === "verb" && !isOwnForm(members[at] as Member),
    );
  });
}

/**
 * A line of one sentence as a piece of another, without capital and full stop: "Planned and ran events." gives
 * "planning and running events". Without a form it keeps its own, to follow "I". Null when it cannot be done safely.
 */
export function asVerbPhrase(line: string, form?: VerbForm): string | null {
  const from = openingForm(line);
  if (!from || !isOneSentence(line)) return null;
  const phrase = uncapitalised(line).replace(/\.$/, "");
  const to = form ?? (from === "gerund" ? "past" : from);
  return from === to ? phrase : conjugatePhrase(phrase, from, to);
}

/** Gerunds that never describe a thing, as "Supporting documents" and "Leading supplier" do. */
const SURELY_DOING = new RegExp(
  `^${anyOf(`answering assisting coordinating creating dealing ensuring helping maintaining organi[sz]ing preparing
    providing resolving updating`)} (?!machine|service)[a-z]`,
);

export const hasClearObject = (line: string) =>
  SURELY_DOING.test(line) || OBJECT.test(line.replace(/^\w+(?:(?:,| and) \w+ing)* /, ""));
