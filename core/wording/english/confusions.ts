// Right words in the wrong place: said like the one that was meant, or a letter away. Only what stands beside them tells.
import { anyOf, type Swap } from "../rule";

/** A word, the one that was meant, and what must stand before or after it. */
const confused = (word: string, by: string, { after = "", before = "" }: { after?: string; before?: string }): Swap => [
  `${after && `(?<=(?<!\\w)(?:${after}) )`}${word}${before && `(?=${before})`}`,
  by,
];

const next = (words: string) => ` ${anyOf(words)}(?!\\w)`;
const ENDS = `$|[.,;]|${next("and or for from in on at with to by")}`;
const DETERMINER = anyOf("the a an our their my his her its all each every this these");
const PEOPLE = anyOf("customers clients patients people staff guests visitors management colleagues them");

/** What can follow "there"; whatever else does belongs to "their". */
const AFTER_THERE = next(`is are was were will would has have had can could may might to for and in at until since as by
  from with when who that daily every twice once I we they he she over during after before while where because but or
  on now too again each also later first then full part all`);

export const CONFUSED: Swap[] = [
  confused("there", "their", {
    after: "with|of|for|about|on|through|under|to|[a-z]+ing|improved|supported|managed|met",
    before: `(?!${AFTER_THERE}) [a-z]+(?<!ed)(?!\\w)`,
  }),
  ["there(?= own )", "their"],
  confused("they", "their", { after: "with|of|for|from|about|on|at|to|in", before: " [a-z]{3,}" }),
  ["their(?= (?:was|were|is|are) (?:a|an|no|never|always|only|\\d+) )", "there"],
  ["it['’]s(?= own )", "its"],
  confused("it['’]s", "its", { after: "of|with|for|in|on|from|by|at", before: " [a-z]" }),
  ["who['’]s(?= (?:first|native|mother|own|parents|children|names?|famil(?:y|ies)|needs|main) )", "whose"],
  confused("form", "from", {
    after: "(?<!\\b(?:[Hh]elp\\w*|[Ll]et|[Mm]ade|[Ww]atched|to|that|who|which)\\b.*)[a-z]+(?:s|ed)",
    before: ` (?:${DETERMINER}|\\p{Lu}|\\d)`,
  }),
  ["form(?= [$€£]?\\d\\S* (?:[a-z]+ )?to )", "from"],
  ["witch(?= (?:we|I|they|was|were|is|are|has|had|made|helped|led|saved|cut) )", "which"],
  ["(?<=(?:data|orders|goods|details|information|figures) )in to", "into"],
  ["elder(?= (?:people|patients|residents|persons|customers|clients)(?!\\w))", "elderly"],
  ["sale(?= (?:team|manager|assistant|targets?|figures|reports?|representative|staff|department)(?!\\w))", "sales"],
  ["at all time", "at all times"],
  ["breaks(?<=(?:bicycle|bike|car|vehicle|van|truck|wheel|tyre)s?(?!\\w).*)", "brakes"],
  ["(relationships?) to(?= (?:clients|customers|suppliers|partners|colleagues)(?!\\w))", "$1 with"],
  ["fast pace(?= (?:environment|kitchen|office|team|setting)(?!\\w))", "fast-paced"],
  ["(?<=\\bevery )(year|day|week|month|morning|evening)s", "$1"],
  ["(?<=(?:budget|turnover|total|sales|savings|revenue|profit) )off(?= [£$€]\\d)", "of"],
  ["too(?= (?:new|other|local|different) [a-z]+s(?!\\w))", "to"],
  ["too(?= (?:the|an?|our|their|my|his|her|its|\\d+|each|every|check|make|keep|ensure|improve|meet|help) )", "to"],
  confused("too", "to", { after: "promoted|according|due|responded|listened|reported|prior|attention" }),
  confused("off", "of", {
    after:
      "charge|care|point|number|team|minutes|range|variety|part|knowledge|member|instead|because|ahead|[a-z]+(?:ness|ment|ance)",
    before: " [a-z]",
  }),
  ["(?<=\\ba (?!day|night|week|year|time)[a-z]+ )off(?= \\d)", "of"],
  confused("then", "than", {
    after: "more|less|fewer|rather|faster|higher|lower|better|quicker|larger|other",
    before: ` (?:${DETERMINER}|any|half|one|two|expected|planned|usual|before|[\\d$€£])`,
  }),
  confused("advise", "advice", {
    after: `[Gg](?:ave|iving|ive)|[Pp]rovid(?:ed|ing|e)|[Oo]ffer(?:ed|ing)?|${anyOf("sought expert legal financial medical technical professional good dietary tax")}`,
  }),
  confused("advice", "advise", { after: "to|and", before: ` ${PEOPLE}(?!\\w)` }),
  ["([Ll])oos(e|ing)(?= (?:weight|time|money|track|touch|interest|customers)\\b)", "$1os$2"],
  confused("stationary", "stationery", {
    after: "[a-z]+",
    before: `(?:${ENDS}|${next("supplies items cupboard shop orders stock")})`,
  }),
  confused("trough", "through", {
    after: "(?<!\\b(?:an?|the|feed|feeding|water|drinking) )[a-z]+",
    before: ` (?:${DETERMINER}|[a-z]+ing|\\p{Lu})`,
  }),
  [
    `tree(?=${next("times years months weeks days hours people men women children colleagues apprentices languages shifts sites teams different")})`,
    "three",
  ],
  ["whit", "with"],
  confused("where", "were", { after: "we|they" }),
  ["were(?= (?:I|we|they) )", "where"],
  confused("complains", "complaints", { after: "with|of|handled|about|resolved|customer|guest|for|to|and" }),
  ["filling(?= (?:system|cabinet)s?(?!\\w))", "filing"],
  ["plan(ed|ing)(?!.*(?:wood|timber|joiner|board|door|beam|edge))", "plann$1"],
  ["^Lead(?= (?:an?|the) .*(?:from|until|in) (?:19|20)\\d\\d)", "Led"],
  confused("weather", "whether", {
    after: "check|checked|checking|decide|decided|see|ask|asked",
    before: ` (?:${DETERMINER}|to|it|they) `,
  }),
  confused("whether", "weather", {
    after: "bad|all|cold|hot|wet|poor|severe",
    before: `(?:${ENDS}|${next("conditions")})`,
  }),
  [`quiet(?=${next("a often well busy good")})`, "quite"],
  confused("desert(s?)", "dessert$1", {
    after: "(?:soups?|salads?|starters?|mains?|meals?|cakes?|pastries|bread|fruit),?(?: and| or)?",
  }),
  [`desert(s?)(?=${next("menu section trolley chef station recipes")})`, "dessert$1"],
  ["([Cc])ostumer(s?)(?!.*(?:theat|stage|film|wardrobe|opera))", "$1ustomer$2"],
  ["([Mm])anger(s?)", "$1anager$2"],
  ["([Pp])rinciple(?= (?:[Ee]ngineer|[Cc]onsultant|[Ii]nvestigator))", "$1rincipal"],
  [`asses(?= (?:${DETERMINER}|risks?|patients|needs|damage)(?!\\w))`, "assess"],
  confused("brake(s?)", "break$1", { after: "lunch|tea|coffee" }),
  confused("breaks", "brakes", { after: "replaced|fitted|repaired|disc|tyres and|tyres,", before: `(?:${ENDS})` }),
  confused("waist", "waste", { after: "reduced?|reducing|less|food|cut" }),
  confused("sight(s?)", "site$1", { after: "building|construction" }),
  confused("roll", "role", {
    after: "leading|key|new|previous|this|major|important|active",
    before: `(?:${ENDS}| as)`,
  }),
  confused("moral", "morale", { after: "team|staff|boost|boosted|improved|raised", before: `(?:${ENDS})` }),
  confused("personal", "personnel", { after: "military|medical|security|maintenance|trained", before: `(?:${ENDS})` }),
  ["insur(ed?|ing)(?= (?:that|all|safety|quality|compliance) )", "ensur$1"],
  ["past(?= (?:all|my|the|an) (?:[a-z]+ )?(?:exam|test|inspection|audit)s?(?!\\w))", "passed"],
  // A verb takes the adverb, and its own preposition.
  ["(?<=\\b[Ww]ork(?:ed|ing)? )close(?= (?:with|together) )", "closely"],
  [
    `(?<=\\b[Ww]ork(?:ed|ing)? )(${anyOf("independent efficient effective careful accurate quick safe")})(?=${ENDS}|${next("under")})`,
    "$1ly",
  ],
  ["([Aa]ccording)ly to", "$1 to"],
  ["([Aa]ccordance) to", "$1 with"],
  ["([Pp]articipat(?:ed?|ing)) to", "$1 in"],
  ["([Ss]peciali[sz](?:ed?|ing)|interested|experienced|skilled) on", "$1 in"],
  ["([Dd]epend(?:ed|ing|s)?) (?:of|from)", "$1 on"],
  ["([Dd]iscuss(?:ed|ing)?) about", "$1"],
  ["responsable(?= (?:for|of) )", "responsible"],
  ["(?<=attention to )details", "detail"],
  ["a(?= (?:8\\d*|11|18)[ -][a-z])", "an"],
  ["an(?= (?!hour|hono|heir)[b-df-hj-np-tv-z][a-z]+[^aisu]s(?:$|[ ,.]))", "and"],
  [`(children|women|men)s(?=${ENDS}|${next("who aged between under how to what about")})`, "$1"],
  ["(children|women|men)s", "$1's"],
];
