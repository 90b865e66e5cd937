// Right words in the wrong place: said like the one that was meant, or a letter away. Only what stands beside them tells.
import { anyOf, type Swap, wordSwaps } from "../rule";

/** A word, the one that was meant, and what must stand before or after it. */
const confused = (word: string, by: string, { after = "", before = "" }: { after?: string; before?: string }): Swap => [
  `${after && `(?<=(?<!\\w)(?:${after}) )`}${word}${before && `(?=${before})`}`,
  by,
];

/**
 * Builds the piece of a pattern that demands one whole word from the list directly after the
 * match, the space before it included. The closing `(?!\\w)` is what makes the word whole: with
 * "for" in the list, " for" passes and " form" does not. A hyphen counts as an end too, so "two"
 * is also met in "two-way"; the rule that turns "too" into "to" before a number shuts that out by
 * asking for a space and a letter afterwards. The piece consumes text, so keep it inside `(?=…)`
 * or `(?!…)`, as the rules below do. Outside one, the neighbour would be replaced along with the
 * wrong word.
 */
const next = (words: string) => ` ${anyOf(words)}(?!\\w)`;
/**
 * Where a phrase can stop: the end of the text, a punctuation mark, or a small word that starts
 * the next phrase. It tells a noun standing alone from one that describes another: "my self and"
 * becomes "myself and", while "my self esteem" stays, because "esteem" is not in the list. The
 * alternatives have no group of their own, so each use must supply one, as `(?=${ENDS})` or
 * `(?:${ENDS})` does; bare, the `|` would cut the surrounding pattern in two. That openness also
 * lets a rule add endings, as "stationary" does with "supplies" and "cupboard".
 */
const ENDS = `$|[.,;]|${next("and or for from in on at with to by")}`;
/**
 * Words that open a noun phrase, taken as proof that the word before them should be a preposition,
 * a conjunction or a verb with an object. "More then the" becomes "more than the", and "goods form
 * the depot" becomes "goods from the depot", whereas "which helps form the" stays, because the
 * rule for "form" refuses any line with "which" earlier on. The list brings neither the space
 * before it nor an end after it. A rule that needs the complete word adds that itself: the one for
 * "weather" puts a space behind the group, the one for "asses" a `(?!\\w)`.
 */
const DETERMINER = anyOf("the a an our their my his her its all each every this these");
/**
 * Those who can be advised. After "to" or "and", the noun "advice" is turned into the verb only
 * when one of these follows: "to advice customers" becomes "to advise customers", but "help and
 * advice sessions" and "help and advice" at the end of a line keep the noun. So a word belongs
 * here only if it names people who receive advice; a thing such as "sessions" would turn good
 * nouns into verbs. The forms are matched whole and as listed, so the singular "customer" does not
 * count. The opposite swap, "advise" to "advice", relies on what stands before the word instead.
 */
const PEOPLE = anyOf("customers clients patients people staff guests visitors management colleagues them");

/** What can follow "there"; whatever else does belongs to "their". */
const AFTER_THERE = next(`is are was were will would has have had can could may might to for and in at until since as by
  from with when who that daily every twice once I we they he she over during after before while where because but or
  on now too again each also later first then full part all the a an my our their`);

/** "Lived there", "worked there weekends": nobody's things. */
const STAYS = `(?:be|go|gett|com|sitt|(?:work|liv|stay|mov|start|join|return|remain|sleep|wait|play|stand|retir|volunteer|train|employ))(?:ing|ed)`;
/**
 * Times in the plural, which look like possessions but only say when. "Weekends" and "days" fit
 * the plural shape in THING, so without this exception "to clean there weekends" would become "to
 * clean their weekends". The optional "ing" completes "even" and "morn" into "evenings" and
 * "mornings", and the other stems take the "s" directly. Singulars need no entry, since "evening"
 * and "weekend" are not matched by THING in the first place. The space in front is not part of the
 * piece: rules write `| ${TIMES}` beside AFTER_THERE, whose own space is already built in.
 */
const TIMES = `(?:${anyOf("even morn weekend summer winter night day week month season")}(?:ing)?s)(?!\\w)`;
/**
 * Verbs whose object comes next, so that "there" between verb and noun must mean "their". The
 * first branch takes words in "ed" or "ing" with at least three letters before the ending, unless
 * STAYS matches the whole word; the space after STAYS makes it whole, so "played" is refused but
 * "displayed" is accepted. Pasts without "ed", such as "made" and "sold", have to be listed. The
 * last branch wants the receiver as well: in "gave residents there medicine" it covers "gave
 * residents", while "gave" alone is not enough. "Brought" stands in both lists because it works
 * either way, as in "brought there lunch" and "brought children there lunch".
 */
const TAKES_THING = `(?:(?!${STAYS} )[a-z]{3,}(?:ed|ing)|paid|made|wrote|kept|sold|took|found|built|brought|${anyOf(
  "gave give showed brought helped served offered told taught handed sent",
)} (?:[a-z]+s|people|children))`;
/**
 * A noun that somebody can own, recognised by shape because there is no dictionary here. The first
 * shape is a plural of four letters or more whose letter before the "s" is not a, i, s or u:
 * "pens" and "operations" pass, while "less", "thus" and "basis" do not, so "cleaning there less
 * often" is left alone. The second takes words that begin with two capitals, such as "CVs". The
 * third lists singulars that no shape would reveal, and its `(?!-)` keeps "home" from matching in
 * "home-made". The final `(?!\\w)` holds for all three, so "car" is not found inside "careful".
 */
const THING = `(?:[a-z]{2,}[^aisu]s|[A-Z]{2,}\\w*|${anyOf("work home room health hair food car medicine lunch dinner breakfast tea post money homework rota child family garden house")}(?!-))(?!\\w)`;

/**
 * Pairs of pattern and replacement. Neighbours mostly sit in lookarounds, so they are tested but
 * kept; where they must move they are captured, as "picked up them" gives "picked them up" through
 * `$1$2 $4 $3`. In `confused`, `after` lands ahead of the word, so a capturing group there would
 * take `$1` away from words like `desert(s?)`; use `(?:…)`. Opposite swaps need contexts that
 * exclude each other: whatever lets "their" become "there", such as "for", is also in AFTER_THERE,
 * which blocks the way back. Keep broad patterns below narrow ones: the last line makes every
 * remaining "childrens" possessive, after "10 childrens" and "childrens who" have had their turn.
 */
export const CONFUSED: Swap[] = [
  confused("there", "their", {
    after: "with|of|for|about|on|through|under|to|improved|supported|managed|met",
    before: `(?!${AFTER_THERE}) [a-z]+(?<!ed)(?!\\w)`,
  }),
  // "after there operations", "cleaning there pens", "gave residents there medicine"
  confused("there", "their", {
    after: `with|of|for|about|after|before|without|into|${TAKES_THING}`,
    before: `(?!${AFTER_THERE}| ${TIMES}) ${THING}`,
  }),
  ["there(?= own )", "their"],
  // "regarding there training", "that drivers have there routes", "and there details checked"
  confused("there", "their", {
    after: "regarding|concerning|have|has|had|with|helped|get|got",
    before: `(?!${AFTER_THERE}| ${TIMES}) (?:[a-z]+ )?${THING}`,
  }),
  [
    `(?<=\\band )there(?=(?!${AFTER_THERE}| ${TIMES}) [a-z]+[^aisu]s (?:(?:[a-z]+ed|dealt with|taken|made|done|kept)(?:$|[.,]| (?:and|in|on|with|up) )|(?:got|went|were|was|had) ))`,
    "their",
  ],
  confused("they", "their", {
    after: "with|of|for|from|about|on|at|to|in",
    before: " (?!(?:are|were|have|had|will|can|could|would|may|need|wanted)(?!\\w))[a-z]{3,}",
  }),
  ["their(?= (?:was|were|is|are) (?:a|an|no|never|always|only|\\d+) )", "there"],
  // "Launched it's first card", but "now it's two"
  [`(?<!^)it['’]s(?= ${anyOf("own annual entire")} [a-z])`, "its"],
  [`(?<=[a-z]ed )it['’]s(?= ${anyOf("first second third last latest main")} [a-z])`, "its"],
  // Nothing of theirs is named: "Worked their for six years"
  [`their(?=$|[.,;]| ${anyOf("for until since as at from to and was were is are")}(?![\\w-]))`, "there"],
  confused("it['’]s", "its", { after: "of|with|for|in|on|from|by|at", before: " [a-z]" }),
  ["who['’]s(?= (?:first|native|mother|own|parents|children|names?|famil(?:y|ies)|needs|main) )", "whose"],
  confused("form", "from", {
    after: "(?<!\\b(?:[Hh]elp\\w*|[Ll]et|[Mm]ade|[Ww]atched|to|that|who|which)\\b.*)[a-z]+(?:s|ed)",
    before: ` (?:${DETERMINER}|\\p{Lu}|\\d|[a-z]+-[a-z])`,
  }),
  ["form(?= [$€£]?\\d\\S* (?:[a-z]+ )?to )", "from"],
  ["witch(?= (?:we|I|they|was|were|is|are|has|had|made|helped|led|saved|cut) )", "which"],
  ["(?<=(?:data|orders|goods|details|information|figures) )in to", "into"],
  ["elder(?= (?:people|patients|residents|persons|customers|clients)(?!\\w))", "elderly"],
  ["sale(?= (?:team|manager|assistant|targets?|figures|reports?|representative|staff|department)(?!\\w))", "sales"],
  ["at all time", "at all times"],
  [
    "(?<=^(?:Repair|Replac|Fitt?|Chang|Check|Adjust|Servic|Mend|Test|Fix)(?:ed|ing|e)? .*)breaks(?<=(?:bicycle|bike|car|vehicle|van|truck|wheel|tyre)s?(?!\\w).*)(?! (?:down|up|in|for|at|on)(?!\\w))",
    "brakes",
  ],
  ["(relationships?) to(?= (?:clients|customers|suppliers|partners|colleagues)(?!\\w))", "$1 with"],
  ["fast pace(?= (?:environment|kitchen|office|team|setting)(?!\\w))", "fast-paced"],
  ["(?<=\\bevery )(year|day|week|month|morning|evening)s", "$1"],
  ["(?<=(?:budget|turnover|total|sales|savings|revenue|profit) )off(?= [£$€]\\d)", "of"],
  [`too(?=${next("two three four five six seven eight nine ten")} [a-z])`, "to"],
  ["too(?= (?:new|other|local|different) [a-z]+s(?!\\w))", "to"],
  ["too(?= (?:the|an?|our|their|my|his|her|its|\\d+|each|every|check|make|keep|ensure|improve|meet|help) )", "to"],
  // "Talked too parents"; "too dangerous" and "me too sometimes" are right.
  [
    "(?<=[a-z] )too(?= (?!sometimes|always|besides)(?:[a-z]{2,}[^aisu]s|people|children|work|school|hospital|staff)(?!\\w))",
    "to",
  ],
  confused("too", "to", { after: "promoted|according|due|responded|listened|reported|prior|attention" }),
  confused("off", "of", {
    after:
      "charge|care|point|number|minutes|range|variety|part|knowledge|member|instead|because|ahead|[a-z]+(?:ness|ment|ance|fety)",
    before: " [a-z]",
  }),
  ["(?<=\\ba (?!day|night|week|year|time)[a-z]+ )off(?= \\d)", "of"],
  [`(?<=\\b${anyOf("class group team crew staff fleet herd flock budget")} )off(?= \\d)`, "of"],
  ["(?<=\\b(?:was|were|is|are|been|called|went|while) )of(?= sick(?:$|[.,;]| (?:and|for|or|with) ))", "off"],
  confused("then", "than", {
    after: "more|less|fewer|rather|faster|higher|lower|better|quicker|larger|other",
    before: ` (?:${DETERMINER}|any|half|one|two|expected|planned|usual|before|[\\d$€£])`,
  }),
  ["(?<=\\band )than", "then"],
  ["(?<=\\b(?:was|were|is) )of$", "off"],
  ["(?<=\\b[Ee]xperience )off(?= [a-z]+ing )", "of"],
  ["with in(?= (?:an?|the|one|two|three|\\d{1,2}) (?:hours?|days?|weeks?|months?|budget|minutes?)(?!\\w))", "within"],
  ["(?<=\\b(?:[Mm]ade|[Ss]old|[Ss]erved|of|to|with|by|at|for) )and(?= average of )", "an"],
  ["(?<=\\b(?:as|be|been|am|was) )part(?= (?:an?|the|our) (?:[a-z]+ )?team(?!\\w))", "part of"],
  ["(?<=\\bfirst )point contact", "point of contact"],
  ["([Tt](?:ake|ook|aking|aken) care)(?= (?:the|an?|all|our|my|\\d+) )", "$1 of"],
  ["(?<=\\battention )for(?= details?(?!\\w))", "to"],
  ["(?<=[a-z] )as well(?= (?:the|our|their|an?) [a-z]+ ?[a-z]*$)", "as well as"],
  [
    "(?<=\\b(?:[Gg](?:ave|ive|iving)|[Oo]ffer[a-z]*|[Pp]rovid[a-z]*) [a-z]+ (?:[a-z]+ )?)advise(?! (?:the|on how to|them) )",
    "advice",
  ],
  ["^Preformed(?= (?!concrete|plastic|metal|parts)[a-z])", "Performed"],
  ["(?<=\\b(?:oil|tyres?|tires?|lights|steering|wheels|clutch)(?:,| and|, and) )breaks", "brakes"],
  [
    "(?<=\\b(?!helped )[a-z]+ed )lose(?= (?:slates|tiles|bricks|screws|bolts|boards|parts|wires|cables|stones|nuts|bricks|panels)(?!\\w))",
    "loose",
  ],
  ["(?<=\\b(?:an?|the|our|my|their) )weakly(?= (?!.{0,20}(?:ed|ing|ic) )[a-z]+ )", "weekly"],
  ["(?<=\\b(?:stained|sanded|painted|polished)(?:,| and|, and) )vanished", "varnished"],
  [
    "([Pp])eal(ed|ing)(?= (?:and|potatoes|vegetables|fruit|onions|carrots|prawns|apples|oranges|eggs|garlic)(?!\\w))",
    "$1eel$2",
  ],
  [
    "([Dd]eal(?:t|ing))(?= (?:complaints|appeals|enquiries|inquiries|customers|queries|problems|issues|requests|emails|calls)(?!\\w))",
    "$1 with",
  ],
  ["([Gg]raduated) in(?= the (?:[a-z]+ )?(?:academy|university|college|school)(?!\\w))", "$1 from"],
  ["(?<=\\bunder )control(?= conditions)", "controlled"],
  ["(?<=\\b[Mm]en,? (?:and )?)woman", "women"],
  ["(?<=\\bof )too(?= [a-z]+[^su]s(?:$|[.,]| (?:and|in|on|at|for|with) ))", "two"],
  ["([Pp])ored(?= (?:concrete|drinks|coffee|beer|wine|tea|cement)(?!\\w))", "$1oured"],
  // "Managed the restaurants social media"
  [
    `(?<=\\b(?:[Tt]he|[Oo]ur) )(${anyOf("company restaurant shop school club hotel firm store museum church clinic salon café cafe gym farm theatre theater library hospital")})s(?= ${anyOf("social swimming website web Facebook Instagram reservation booking annual budget menu finances newsletter reputation main own online first only")}(?!\\w))`,
    "$1's",
  ],
  ["(?<=\\b(?!helped )[a-z]{3,}ed )buy(?= [a-z])", "by"],
  ["(?<=\\bto and )form(?= )", "from"],
  [
    "(?<=^(?:Collected|Harvested|Raised|Picked|Bought|Moved|Transported|Imported|Gathered) (?:[a-z]+ )?[a-z]+s )form(?= [a-z])",
    "from",
  ],
  ["(?<=\\b(?:packed|put|loaded|placed|poured|cut|turned|sorted|moved) (?:them|it) )in to", "into"],
  ["(?<=\\b(?:[Tt]ook|taking|take) )massages", "messages"],
  ["whom(?= [a-z]+ed (?:the|an?|our|my|in|to|from) )", "who"],
  ["([Dd])rivers(?= licen[cs]es?(?!\\w))", "$1river's"],
  ["([Bb]achelor|[Mm]aster)s(?= degrees?(?!\\w))", "$1's"],
  ["(children|women|men)s['’]", "$1's"],
  ["(?<=\\b[Bb]oard of )([Dd]irector|[Tt]rustee|[Gg]overnor)['’]s", "$1s"],
  ["(?<=\\b(?:elderly|new|old|big|small|young|little|loved|other) )one['’]s(?=$|[.,;])", "ones"],
  [
    "(?<=\\b(?:my|his|her) )((?:grand)?(?:father|mother)|husband|wife|boss)s(?= (?!and |are |were |who |in |at |on |for |to |of |with )[a-z]{3,})",
    "$1's",
  ],
  ["(Parkinson|Alzheimer|Crohn|Asperger|Huntington)s", "$1's"],
  ["Power Point", "PowerPoint"],
  confused("advise", "advice", {
    after: `[Gg](?:ave|iving|ive)|[Pp]rovid(?:ed|ing|e)|[Oo]ffer(?:ed|ing)?|${anyOf("sought expert legal financial medical technical professional good dietary tax")}`,
  }),
  confused("advice", "advise", { after: "to|and", before: ` ${PEOPLE}(?!\\w)` }),
  ["([Ll])oosing", "$1osing"],
  ["(?<=\\b(?:[Cc]ame|[Cc]oming|[Cc]ome|[Ww]ork(?:ed|ing)?|[Gg]ot|[Ss]hook|[Bb]roke) )lose(?! [a-z]+s )", "loose"],
  ["([Ll])oos(e|ing)(?= (?:weight|time|money|track|touch|interest|customers)\\b)", "$1os$2"],
  confused("stationary", "stationery", {
    after: "office|ordered|ordering|sold|selling|order|school|for|of|and|with",
    before: `(?:${ENDS}|${next("supplies items cupboard shop orders stock")})`,
  }),
  ["stationary(?= (?:supplies|cupboard|shop|orders?|items)(?!\\w))", "stationery"],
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
  ["(?<=\\bwho )where", "were"],
  // "Windows where cleaned", "that people where not running"; "ensured that staff where possible" may go on.
  [
    `(?<=(?:^(?:[Tt]he |[Aa]ll |[Mm]y |[Oo]ur )?(?:[A-Za-z]+ )?|(?:\\b(?:sure|so|that|ensured|ensuring|because|and)|,) (?:the |all |my |our )?)(?:[A-Za-z]{2,}[^aisu]s|[Pp]eople|[Cc]hildren) )where(?= (?:(?:not|also|always|never|all|often|being|fully|well) )*(?!${anyOf("needed required requested asked possible necessary appropriate applicable relevant permitted allowed agreed")}(?!\\w))(?:[a-z]+ed|[a-z]+ing|${anyOf("given made done taken sold kept sent held built met brought left put served safe happy clean ready correct comfortable satisfied full busy late")})(?=$|[.,]| (?:${anyOf("and or by in on at to with for from before after every each during")})(?!\\w)))`,
    "were",
  ],
  confused("complains", "complaints", { after: "with|of|handled|about|resolved|customer|guest|for|to|and" }),
  ["filling(?= (?:system|cabinet)s?(?!\\w))", "filing"],
  [
    "(?<=\\b(?:letters|typing|photocopying|scanning|copying|printing|faxing),? (?:and )?)filling(?=$|[.,]| (?:and|or) )",
    "filing",
  ],
  ["(?:Feb(?:u|urar|ru|r)ary|Feburary)", "February"],
  // Joiners plane boards, and hygienists roots.
  [
    `plan(ed|ing)(?=${next("events lessons shifts routes campaigns projects menus meetings trips tours rotas")})`,
    "plann$1",
  ],
  ["(?<=\\b(?:[Ee]vent|[Pp]roject|[Ll]esson|[Rr]oute|[Mm]enu|[Ss]hift) )planing", "planning"],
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
  ["(?<!garde )([Mm])anger(s?)", "$1anager$2"],
  ["([Pp])rinciple(?= (?:[Ee]ngineer|[Cc]onsultant|[Ii]nvestigator))", "$1rincipal"],
  [`(?<=\\b(?:to|help|helped|can) )asses|asses(?= (?:${DETERMINER}|risks?|patients|needs|damage)(?!\\w))`, "assess"],
  confused("brake(s?)", "break$1", { after: "lunch|tea|coffee" }),
  [`breaks(?= and ${anyOf("gears tyres tires chains clutches wheels exhausts discs suspension")})`, "brakes"],
  confused("breaks", "brakes", { after: "replaced|fitted|repaired|disc|tyres and|tyres,", before: `(?:${ENDS})` }),
  confused("waist", "waste", { after: "reduced?|reducing|less|food|cut" }),
  confused("sight(s?)", "site$1", { after: "building|construction" }),
  confused("roll", "role", {
    after: "(?:[Ll]ooking for|[Ss]eeking|[Ww]ant) an?(?: [a-z]+)?",
    before: `(?:${ENDS}| where| as)`,
  }),
  confused("roll", "role", {
    after: "leading|key|new|previous|this|major|important|active",
    before: `(?:${ENDS}| as)`,
  }),
  confused("moral", "morale", { after: "team|staff|boost|boosted|improved|raised", before: `(?:${ENDS})` }),
  confused("personal", "personnel", { after: "military|medical|security|maintenance|trained", before: `(?:${ENDS})` }),
  [
    "personnel(?= (?:care|hygiene|trainers?|training|assistants?|belongings|hygene|needs|details|cleanliness)(?!\\w))",
    "personal",
  ],
  ["(?<=\\b(?:from|into|in|spoke|speak) )polish(?=$|[.,]| (?:(?:in)?to|and|or) \\p{Lu})", "Polish"],
  ["(?<=\\b(?:English|German|French|Russian|Spanish|Ukrainian) (?:(?:in)?to|and|or) )polish", "Polish"],
  [
    "(?<=\\b(?:to|with|of|for|on|at|in|from|about) )they['’]re(?= [a-z]+(?:$|[.,]| (?:and|in|at|on|with|for|to) ))",
    "their",
  ],
  // "to choose there frames"; nobody's are the "weekends" in "to work there weekends"
  [
    `(?<=\\bto (?!be |go |get |come |sit |work |live |stay |move |start |join |return |sleep |wait |play |stand |train )[a-z]+ )there(?=(?!${AFTER_THERE}| ${TIMES}) ${THING})`,
    "their",
  ],
  [
    "(?<=^[Cc]ut(?:ting)? |\\b(?:raw|fresh|frozen|cooked|minced|slic(?:ed|ing)|(?:pack|cook|prepar|serv)(?:ed|ing)) )meet(?=$|[.,]| (?:and|for|in|on) )",
    "meat",
  ],
  ["(?<=\\b(?:high|smooth|good|fine|nice|perfect) )finnish(?=$|[.,]| (?:and|on|to) )", "finish"],
  ["(?<=\\bas well as )there(?= (?!is |are |was |were |being )[a-z])", "their"],
  // "Made cabinets and there fitting"
  [
    "(?<=[a-z] and )there(?= (?!being)[a-z]{3,}ing(?:$|[.,]| (?:in|at|on|up|for|with|to|into|afterwards)(?!\\w)))",
    "their",
  ],
  // "moping floors", "steal frames", "checked the tyres and breaks"
  ["([Mm])op(ed|ing)(?= (?:the )?(?:floors?|corridors?|stairs|kitchens?|halls?|up)(?!\\w))", "$1opp$2"],
  ["(?<=\\b(?:[Ww]eld|[Cc]ut|[Bb]en[dt]|[Gg]rind|[Ff]abricat|[Ee]rect)(?:ed|ing|t|ting)?(?: of)? )steal(?= )", "steel"],
  ["insur(ed?|ing)(?= (?:that|all|safety|quality|compliance) )", "ensur$1"],
  ["past(?= (?:all|my|the|an) (?:[a-z]+ )?(?:exam|test|inspection|audit)s?(?!\\w))", "passed"],
  // "Guided groups threw the baths": the line has its deed already.
  ["(?<=^\\p{Lu}[a-z]+ed .*(?<!\\b(?:and|or|who|that|which|I|we|he|she|they) |[,;] ))threw", "through"],
  ["(?<=\\b(?:side|adverse|special|sound) )affect(s?)", "effect$1"],
  [`(?<=\\bthe )principle(?= of the ${anyOf("school college academy university")})`, "principal"],
  ["^Excepted", "Accepted"],
  [`pubic(?!${next("hair bone bones area region symphysis lice arch")})`, "public"],
  [`whether(?=${next("balloon balloons permitting")})`, "weather"],
  [`died(?=${next("hair fabric fabrics cloth yarn wool eyebrows lashes")})`, "dyed"],
  [
    `(?<=\\b(?:[Cc]ollect|[Aa]naly[sz]|[Ee]nter|[Pp]rocess|[Gg]ather|[Rr]ecord)(?:ed|ing) )date(?=${next("from for in on into and about using")})`,
    "data",
  ],
  [`(?<=\\b${anyOf("cones road traffic warning safety shop")}(?: and)? )sings`, "signs"],
  [`(?<=\\b${anyOf("dogs cats cattle horses animals sheep")} of (?:all|many|various|different|most) )breads`, "breeds"],
  ["(?<=\\b(?:weighed|wrapped|packed|labelled|sorted)(?:, and|,| and) )prised", "priced"],
  [
    "(?<=\\b(?:[Ii]ncreas|[Rr]educ|[Cc]ut|[Rr]ais|[Gg]rew|[Rr]ose|[Ff]ell|[Ii]mprov|[Bb]oost|[Ll]ower|[Dd]ropp)[a-z]* (?:[a-z]+ ){0,4})buy(?= (?:an? |half|\\d|over|almost|nearly|more))",
    "by",
  ],
  ["(?<=\\band )new(?= (?:every|the|how|all|each|their|his|her|what|where|my|our) )", "knew"],
  ["(?<=\\bwhat )the(?= (?:needed|wanted|asked|liked|had) ?)", "they"],
  ["(?<=\\b(?:till|cash) )draw(s?)(?!\\w)", "drawer$1"],
  ["([Ii]n charge)(?= (?:the|all) )", "$1 of"],
  ["(?<=\\b(?:them|it|us|him|her|people|guests|customers|visitors) )trough", "through"],
  ["(?<=^\\p{Lu}[a-z]+ed )an(?= [a-z]+ed )", "and"],
  [
    "(?<=\\b(?:in|with|using|via|Word,?|Word and) )excel(?=$|[.,;]| (?:and|for|to|with|macros|spreadsheets?|sheets?|files?)(?!\\w))",
    "Excel",
  ],
  [
    `(${anyOf("customer client patient resident guest student pupil employee tenant")}s)(?= ${anyOf("files homes houses needs records rooms belongings accounts expectations")}(?!\\w))`,
    "$1'",
  ],
  [
    "(?<=\\b(?:[Tt]he|[Oo]ur|[Mm]y|[Ee]ach|[Aa]) (?:[a-z]+ )?)companys(?= (?!in |at |of |and |or |for |with |from |to |on )[a-z])",
    "company's",
  ],
  ["everyday(?=$|[.;])", "every day"],
  ["(?<=\\bto )setup(?= )", "set up"],
  ["costed(?= [$£€\\d])", "cost"],
  ["([Ss])elf employed", "$1elf-employed"],
  // "the work begun", "young peoples", "others nurses", "full stocked"
  ["(?<=\\b(?:[Ww]ork|shift|job|season|day|show|lesson|course|school|service) )begun", "began"],
  [
    `(?<=\\b${anyOf("young old older many new other some elderly disabled all these different")} )peoples(?=${ENDS}|${next("who that")})`,
    "people",
  ],
  ["(?<=\\b(?:new|other|our|all|more|many|the) )staffs(?=$|[.,;]| (?:and|in|at|for|to|on) )", "staff"],
  ["break(?= (?:pads?|discs?|fluid|shoes?)(?!\\w))", "brake"],
  ["([Tt](?:ook|ake|aking) part) (?:on|at|to)(?= )", "$1 in"],
  ["(?<=^Worked .*)(careful|safe|accurate|independent)(?=\\.?$)", "$1ly"],
  [
    "planing(?= of (?:the |an? )?(?:events?|meetings?|routes?|shifts?|projects?|trips?|parties|weddings?|menus?)(?!\\w))",
    "planning",
  ],
  ["(?<=\\b(?:[Ww]as|[Ww]ere|been|is|are) )send(?= (?:to|out|by|on)(?!\\w))", "sent"],
  ["in(?= the end of (?:the|each|every|a) (?:day|shift|week|month|year|night|season|lesson)(?!\\w))", "at"],
  ["(?<=[a-z] )every one(?= (?:has|had|who)(?!\\w))", "everyone"],
  ["real live(?=$|[.,;])", "real life"],
  ["([Cc]ar(?:ing|ed)) of", "$1 for"],
  [
    "([Pp]ick|[Cc]lean|[Ff]ill|[Hh]and|[Ss]et|[Pp]ut|[Tt]ook|[Bb]rought|[Ss]ent|[Tt]hrew|[Ww]rote)(ed|ing)? (up|down|out|off|away) (them|it)(?=$|[.,;]| and )",
    "$1$2 $4 $3",
  ],
  ["(?<=\\bbetween \\d+ and \\d+ )(year|month|week|day|hour|minute)", "$1s"],
  ["(?<=\\b(?:and|with|of|the|from|for|to) )others(?= [a-z]+[^aisu]s(?!\\w))", "other"],
  ["(?<=\\b(?:[Dd]id|[Dd]o|[Dd]oing|[Dd]one) (?:my|the|this|our) (?:job|work) )good", "well"],
  ["(?<=\\b(?:[Dd]r(?:ove|iving|ive)|[Tt](?:ook|aking)|[Bb]r(?:ought|inging)) (?:[a-z]+ ){1,2})safe(?= to )", "safely"],
  ["full(?= (?:stocked|trained|equipped|booked|qualified|charged|loaded|insured)(?!\\w))", "fully"],
  [
    "([Ff]ix(?:ed|ing)?|[Rr]epair(?:ed|ing)?|[Mm]end(?:ed|ing)?|[Ss]topp(?:ed|ing)|[Ff]ound|[Ff]inding) leeks",
    "$1 leaks",
  ],
  ["(?<=\\b(?:[Hh]andl|[Rr]esolv|[Aa]nswer|[Mm]anag|[Ss]olv)(?:ed|ing|e)? )complains", "complaints"],
  [
    "(?<=\\b(?:[Tt]ook|[Tt]aking|[Tt]ake|[Ww]rote|[Ww]riting|[Tt]yp(?:ed|ing)) (?:the )?(?:meeting )?)minuets",
    "minutes",
  ],
  ["(?<=\\b(?:[Gg](?:ave|ive|iving)) (?:[a-z]+ ){0,2})advices", "advice"],
  ["(?<=\\b(?:and|the|of|did|for) )reparation(?= of)", "repair"],
  ["^Reparation(?= of)", "Repair"],
  // "Planed my own route": nobody planes a route.
  [
    "([Pp])laned(?= (?:my|our|the) (?:own |daily |weekly )?(?:routes?|shifts?|menus?|lessons?|tours?|days?|work)(?!\\w))",
    "$1lanned",
  ],
  [
    `(${anyOf("people children customers clients patients pupils students residents guests colleagues workers women men families users")}) which(?= ${anyOf("has have had are were was need needed want wanted came live lived work worked can could")}(?!\\w))`,
    "$1 who",
  ],
  // "Learnt new waiters how to carry plates"
  [
    "^(I )?[Ll]earn(?:t|ed)(?= (?:the |my |our |other )?(?:new )?(?:[a-z]+s|staff|people|children|them) how(?: to)? )",
    "$1Taught",
  ],
  // "to caught thieves"
  ...wordSwaps(
    "caught,catch took,take gave,give wrote,write drove,drive taught,teach bought,buy brought,bring ran,run went,go did,do came,come chose,choose",
  ).map(
    ([past, base]): Swap => [
      `(?<=\\b(?:[Hh]elp(?:ed)?|[Hh]ad|[Aa]ble|[Ww]anted|[Pp]olice|[Tt]eam|[Ss]taff|[Cc]olleagues|[Oo]thers|[Tt]ried|[Ll]earn(?:t|ed)|[Uu]sed) to )${past}`,
      base,
    ],
  ),
  // Two words that are one
  [`(my|him|it) self(?=${ENDS})`, "$1self"],
  ["(them|our) selves", "$1selves"],
  ["([Ww]ith|[Tt]hrough) out(?= (?:an?|the|any) )", "$1out"],
  ["([Ff])ree lance(r?)", "$1reelance$2"],
  ["([Pp])ay roll", "$1ayroll"],
  ["([Dd]esk|[Ll]ap) top(s?)", "$1top$2"],
  ["([Uu]n) ([a-z]{4,}ed)", "$1$2"],
  // "at the evenings", "in Monday"
  ["at(?= the (?:morning|afternoon|evening)s(?!\\w))", "in"],
  ["in(?= (?:Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)days?(?:$|[.,;]| (?:and|to) ))", "on"],
  [
    "(?<=[Tt]ranslat(?:ed?|ing) .*from \\p{Lu}[a-z]+ )(?:in to|in)(?= \\p{Lu}[a-z]*(?:ish|ese|ench|man|lian|sian|abic|utch|reek)(?!\\w))",
    "into",
  ],
  // A verb takes the adverb, and its own preposition.
  ["(?<=\\b[Ww]ork(?:ed|ing)? )close(?= (?:with|together) )", "closely"],
  [
    `(?<=\\b[Ww]ork(?:ed|ing)? )(${anyOf("independent efficient effective careful accurate quick safe")})(?=${ENDS}|${next("under")})`,
    "$1ly",
  ],
  ["([Aa]ccording)ly to", "$1 to"],
  ["([Aa]ccordance) to", "$1 with"],
  ["([Pp]articipat(?:ed?|ing)) (?:to|on|at)", "$1 in"],
  ["([Ss]peciali[sz](?:ed?|ing)|interested|experienced|skilled) on", "$1 in"],
  ["([Dd]epend(?:ed|ing|s)?) (?:of|from)", "$1 on"],
  ["([Dd]iscuss(?:ed|ing)?) about", "$1"],
  ["responsable(?= (?:for|of) )", "responsible"],
  ["(?<=attention to )details", "detail"],
  ["a(?= (?:8\\d*|11|18)[ -][a-z])", "an"],
  ["an(?= (?!hour|hono|heir)[b-df-hj-np-tv-z][a-z]+[^aisu]s(?:$|[ ,.]))", "and"],
  [`(?<=\\d )(children|women|men)s`, "$1"],
  [
    `(children|women|men)s(?=${ENDS}|${next("outside inside outdoors indoors who aged between under how to what about every each")})`,
    "$1",
  ],
  ["peoples(?= (?:homes?|houses?|lives|needs|pets|gardens|cars|clothes|feet|hair)(?!\\w))", "people's"],
  ["(children|women|men)s", "$1's"],
];
