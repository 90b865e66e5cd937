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
  `^(?:${anyOf(`staff crew cast faculty clergy personnel people equipment furniture software hardware stock food work wood gold silver bronze fish
    sheep deer aircraft cattle cent percent plus odd half full late left open main large small light long short black
    white green blue young cold hard more less other over under till tonne litre metre mile acre foot stone inch volt
    watt star bedroom storey door hundred thousand million dozen one two three four five six ten twelve twenty thirty forty fifty eleven seven eight nine grand head time paint clothing medication linen
    material produce livestock poultry timber glass steel media data content training experience research help
    different back front part hour less best first last next same`)}|.*(?:ed|ing|ly|ness|ware|s))$`,
);

/** "The social media's" are media already. */
const IS_SEVERAL = new RegExp(
  `^${anyOf(`media data staff equipment furniture software hardware people children men women clothing luggage machinery
    information advice cattle sheep fish criteria bacteria homework paperwork produce livestock personnel feet teeth`)}$`,
);

function asPlural(noun: string): Finding | null {
  if (noun.length < 4 || WITHOUT_PLURAL.test(noun)) return null;
  return { by: pluralOf(noun), known: [pluralOf(noun), noun], pluralOf: noun };
}

const NUMBER = `(?:[2-9]|[1-9]\\d{1,2}|\\d{1,3},\\d{3}|${anyOf("two three four five six seven eight nine ten eleven twelve fifteen twenty thirty forty fifty")})`;
/** Not "year 6 teacher", "class 1 driver" or "under 12 team", nor the staff of "two office and three warehouse". */
const COUNTS = `(?:^|(?:${anyOf(`after within before of for to with by from in than about over only around nearly almost least most all my our
  these those between every managed led ran taught won took sold made built wrote held had drove fed kept looked_after`).replace(
  "_",
  " ",
)}|\\w+ed|up to) )`;
const NOUN_ENDS = `(?=$|[.;]|,(?! (?:and )?(?:${NUMBER}|one|an?) )| (?:${anyOf(`a an per each every in at on of for from to with by across during who that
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
const ONLY_VERBS = `(?:${anyOf(`accompany achieve acquire adapt adjust administer adopt advertise advise allocate alter amend appraise approve
    arrange assemble assess assign assist attach attend attract become bring build cater calculate calibrate choose clarify classify clean
    collaborate collect communicate compile compose configure connect consolidate contribute create cultivate
    decorate deliver demonstrate deploy detect determine develop diagnose discover dismantle dispense dispose distribute
    educate eliminate encourage enforce enhance ensure entertain equip establish evaluate examine excavate execute
    expand explain extend facilitate fasten find formulate furnish generate give greet identify illustrate implement improve inform
    inspect install instruct integrate interpret introduce investigate irrigate keep knead liaise maintain make manage
    modify motivate negotiate obtain operate oversee participate perform prepare prescribe prevent procure promote
    proofread propose protect provide publish rebuild receive recommend reconcile recover recruit redesign reduce refuel remind
    renovate repaint replace replenish respond restock restore resurface sell send serve sew sharpen simplify solve strengthen
    submit supervise sustain take teach tighten transcribe transform translate troubleshoot unblock undertake unload
    unpack upload vaccinate validate verify weigh write`)}|[a-z]{4,}i[sz]e(?<!exercise|franchise|merchandise|enterprise|expertise|prize|size|noise|raise|premise|wise))`;
/** They are nouns too, but with these objects nothing but deeds. */
const VERBS_WITH_OBJECTS = `(?:${[
  ["help", "customers clients patients people guests visitors passengers residents children students pupils"],
  ["book", "appointments rooms flights travel tickets meetings hotels"],
  ["answer", "calls phones questions emails enquiries queries telephones"],
  ["order", "supplies materials ingredients"],
  ["place", "orders"],
  ["load", "vans trucks lorries"],
  ["record", "temperatures"],
  ["process", "payments refunds returns invoices"],
  ["check", "tickets stock temperatures deliveries passports"],
  ["mix", "drinks cocktails paint cement concrete mortar live"],
  ["plan", "lessons menus routes events"],
  ["pack", "orders parcels"],
  ["dispatch", "orders parcels goods up over"],
  ["stock", "shelves"],
  ["cook", "meals food lunch dinner breakfast"],
  ["wash", "dishes cars pots"],
  ["change", "beds tyres tires nappies"],
  ["walk", "dogs"],
  ["feed", "animals cattle chickens pigs calves horses"],
  ["fix", "computers bikes cars leaks sheds machines faults bugs fences"],
  ["sign", "off"],
]
  .map(([verb, objects = ""]) => `${verb}(?= ${anyOf(objects)}(?!\\w))`)
  .join("|")})`;
/** "Cleaning products" are things, "answering calls" is a deed. */
const IS_DEED = new RegExp(
  `^${anyOf("review forward answer help repair prepare provide ensure deliver send organise organize maintain arrange assist attend replace create improve reduce supervise")}$`,
);
/** Behind these a list may go on with "-ing". */
const GOVERNS = /\b(?:by|of|for|from|with|on|before|after|without|in(?! [A-Z])|at|as|like|including|[a-z]+ing)\b/;
const PAST_OF: Record<string, string> = {
  shown: "showed",
  taken: "took",
  given: "gave",
  written: "wrote",
  driven: "drove",
  drawn: "drew",
  chosen: "chose",
  done: "did",
};
const PARTICLE = "(?:up|out|after|with|in)";

/** One of these is no plural: "Logistics was new to me", "News was sent out". */
const ONE_IN_S = /(?:ics|news|sales|logistics|works|maths|series|accounts|operations)$/i;
const ONE_AS_MANY: Record<string, string> = { was: "were", has: "have", is: "are", "wasn't": "weren't" };
const singularOf = (plural: string) => plural.replace(/ies$/, "y").replace(/(?<=x|z|ss|[cs]h)es$|s$/, "");

/** "Two pages is enough": together they are one. */
const NUMBER_AT_START = "(?:One|Two|Three|Four|Five|Six|Seven|Eight|Nine|Ten|Twelve|Twenty)";

/** "Customers was", "because the pupils was"; not "Serving customers was my job". */
const CLAUSE_OPENS = `(?:^(?:(?!(?:[A-Z][a-z]+ing|${NUMBER_AT_START}) )[A-Z][a-z]+ )?|^(?:The|All|My|Our|Most|Some|Many) [a-z]+ |^(?!Fish )[A-Z][a-z]+s(?:, [a-z]+)* and |\\b(?:was|were) [a-z]+(?:ed|en|t)(?: (?:[a-z]+ ){0,4}|, )(?:and )(?:the |all )?|\\bthat (?:the|all|my|our|their) |\\b(?:(?:sure|so|ensured|ensuring|checked|checking|saw|noticed) that|when|because|while|if|until|where) (?:(?:the|all|my|our) )?)`;

const AFTER_DEED = "(?<=^(\\p{Lu}[\\p{L}-]+,? .*?)(?:,| and) )";

/** "too clean" may be meant. */
const ALSO_DESCRIBING = new RegExp(
  `^${anyOf("clean open direct slow clear complete cool dry warm free calm narrow light")}$`,
);

export const ENGLISH_LOOKS: readonly Look[] = [
  // "a sheet too track expenses", "Manage the bar and trained bartenders"
  [
    /(?<![\w'’])too(?= ([a-z]+)(?: [a-z£$€\d]|, [a-z]+ ))/g,
    (_, verb = "") => (verbOf(verb, "base") && !ALSO_DESCRIBING.test(verb) ? { by: "to", known: [] } : null),
  ],
  [
    /^[A-Z][a-z]+(?= (?:the|an?|all|our) [^,;]* and [a-z]+ed (?:the|an?|all|our|two|three|four|five|\d+) )/g,
    (verb) => {
      const past = verbOf(verb.toLowerCase(), "base")?.past;
      return past && past !== verb.toLowerCase() ? { by: capitalised(past), known: [] } : null;
    },
  ],
  // "the same day day"; a list of words has no "boda boda".
  [
    word(
      "(?<!\\ban? )",
      `(?!${anyOf("that had very really many much more long far bye knock chop blah please can agar yo")} )([a-z]{3,}) \\1`,
    ),
    (_, once = "") => ({ by: once, known: [once] }),
  ],
  // "by ordering materials and reduce waste", "Responsible for open and closing the shop"
  [
    new RegExp(`(?<=\\bby [a-z]+ing (?:[a-z]+ ){1,4}and )${ONLY_VERBS}(?= [a-z])`, "g"),
    (verb) => ({ by: verbOf(verb, "base")?.gerund ?? verb, known: [] }),
  ],
  [
    new RegExp(`(?<=\\b[Rr]esponsible for )(?:open|${ONLY_VERBS})(?= and [a-z]+ing )`, "g"),
    (verb) => ({ by: verbOf(verb, "base")?.gerund ?? verb, known: [] }),
  ],
  // "Attended meeting with suppliers"
  [
    new RegExp(
      `(?<=^(?:Gave|Held|Attended|Led|Ran|Delivered|Organi[sz]ed) (?:(?!${anyOf("an? the one my our each every this that")} )[a-z]+ )?)(?:presentation|meeting|workshop|seminar|interview)(?= (?:to|with|for) (?:[a-z]+ )?[a-z]+s(?!\\w))`,
      "g",
    ),
    (noun) => ({ by: `${noun}s`, known: [] }),
  ],
  // "Supported pupils who needs help", "Looked after children who was upset"
  [
    /(?<=(?:^[A-Z][a-z]+(?:(?<=ing) of)?|\b(?:after|for|with|to)) (?:[a-z]+ )?(?:[a-z]+[^sui]s|children|people) (?:who |(?:that|which) (?=(?:was|has|is) )))([a-z]+s)(?= [a-z])/g,
    (verb) => ({
      by: ONE_AS_MANY[verb] ?? verbOf(verb, "third")?.base ?? (verb === "needs" ? "need" : verb),
      known: [],
    }),
  ],
  [
    new RegExp(`(?<=${CLAUSE_OPENS}([A-Za-z]+[^aisu'’]s|[Pp]eople|[Cc]hildren) )(?:was|has|is|wasn't)(?!\\w)`, "g"),
    (verb, subject = "") => {
      const many = subject.toLowerCase();
      const known = /s$/.test(many) ? [many, singularOf(many)] : [];
      return ONE_IN_S.test(many) ? null : { by: ONE_AS_MANY[verb] ?? verb, known };
    },
  ],
  // "Clients often comes back"
  [
    /(?<=^(?:The |My |Our )?[A-Za-z]+[^aisu]s (?:often|always|usually|never|also) )([a-z]+)s(?= [a-z])/g,
    (verb, base = "") => ({ by: verbOf(verb, "third")?.base ?? base, known: [base] }),
  ],
  // "Cleaning of rooms and test the water"
  [
    new RegExp(`(?<=^((?!Help|Lett|Watch)[A-Z][a-z]+ing .*?)(?:,| and) )([a-z]+)(?= ${SURE_OBJECT}(?!\\w))`, "g"),
    (deed, line = "") => {
      const doing = OTHER_CLAUSE.test(line) ? undefined : verbOf(deed, "base")?.gerund;
      return doing ? { by: doing, known: [] } : null;
    },
  ],
  // "took their coats and shown them"
  [
    new RegExp(`${AFTER_DEED}(${Object.keys(PAST_OF).join("|")})(?= ${SURE_OBJECT}(?!\\w))`, "gu"),
    (done, line = "") => (asDone(line, "make") ? { by: PAST_OF[done] ?? done, known: [] } : null),
  ],
  // "Drew plans and preparing applications"
  [
    new RegExp(`${AFTER_DEED}(?<= and )[a-z]+ing(?= (?:${SURE_OBJECT} |[a-z]+s(?!\\w)|[a-z]+ [a-z]+s(?!\\w)))`, "gu"),
    (deed, line = "") => {
      const base = verbOf(deed, "gerund")?.base ?? "";
      return IS_DEED.test(base) && !GOVERNS.test(line) ? asDone(line, base) : null;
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
      "(?<!\\b(?:(?:at|is|are|was|were) (?:the|an?)|an?|my|your|his|her|our|their|each|every|one) (?:\\w+ )?)",
      "((?!(?:she|he|that|who|what|there|here|where|how|when|one|let|[a-z]+(?:body|one|thing))['’]|bachelor|master|doctor|(?:[a-z]*monger|baker|butcher|tailor|grocer|greengrocer|barber|hairdresser|jeweller|florist|doctor|dentist|stationer|optician)['’])[a-z]{3,})['’]s(?! and [a-z]+['’]s (?!(?:in|by|for|of|from|with|at|on|and)(?![\\w])))(?=$|[.,;]| (?:by|in|for|of|and|from|with|at|on|per|who|across|during|were|using|to|up to|an? (?:day|week|month|year)|about|inside|outside|since|when|while|after|before|until|because|myself|clean|tidy)(?!\\w))",
      "",
    ),
    (_, noun = "") => {
      const by = IS_SEVERAL.test(noun) ? noun : pluralOf(noun);
      return { by, known: [by] };
    },
  ],
  // "Customer's often asked for me"
  [
    /^([A-Z][a-z]{2,})['’]s(?= (?:often|always|never|usually|were|have|had|came|come|asked)(?!\w))/g,
    (_, noun = "") => ({ by: pluralOf(noun), known: [pluralOf(noun.toLowerCase())] }),
  ],
  [
    /(?<![\w’'])([A-Z]{2,4})['’]s(?=$|[.,;]| (?:at|in|for|of|and|from|with|on)(?!\w))/g,
    (_, letters) => ({ by: `${letters}s`, known: [] }),
  ],
  [
    new RegExp(`${AFTER_DEED}([a-z]+)(?= (?:${SURE_OBJECT}|${PARTICLE} [a-z]+s)(?!\\w))`, "gu"),
    (deed, line = "") => asDone(line, deed),
  ],
  [new RegExp(`${AFTER_DEED}(?<= and )${VERBS_WITH_OBJECTS}`, "gu"), (deed, line = "") => asDone(line, deed)],
  [new RegExp(`${AFTER_DEED}${ONLY_VERBS}s?(?= \\w)`, "gu"), (deed, line = "") => asDone(line, deed)],
];
