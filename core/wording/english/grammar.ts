/*
 * Mends the spelling and grammar of one English sentence at a time. Part of the work is plain
 * tables of wrong and right wordings; the rest is small functions that find a suspect word by its
 * surroundings and then look it up as a verb or ask which article it takes. Each exported rule
 * takes a sentence and gives back a sentence, the same one where nothing fits. The guiding rule is
 * caution: a pattern only raises a suspicion, and where the lookup finds no answer the typed words
 * stay.
 */
import { anyOf, capitalised, type Rule, swaps, wordTable } from "../rule";
import { CONFUSED } from "./confusions";
import { conjugatePhrase, openingForm } from "./verb-phrase";
import { verbOf } from "./verbs";
import { articleFor } from "./words";

/** Too short, too far off or too like another word for a dictionary to mend. */
const misspelt = wordTable(
  "spelling",
  `teh,the adn,and nad,and wiht,with wich,which thier,their alot,a_lot aswell,as_well untill,until
  acheive,achieve acheived,achieved recieve,receive recieved,received resposible,responsible
  managment,management maintainance,maintenance maintainence,maintenance standart,standard standarts,standards programm,programme raports,reports raport,report wheather,weather maintenence,maintenance liase,liaise liased,liaised liasing,liaising liasion,liaison
  succesful,successful succesfully,successfully sucessfully,successfully experiance,experience buisness,business
  calender,calendar collegues,colleagues knowlege,knowledge proffesional,professional seperate,separate
  definately,definitely accomodation,accommodation neccessary,necessary resturant,restaurant stategy,strategy
  builded,built teached,taught runned,ran writed,wrote growed,grew selled,sold buyed,bought keeped,kept cutted,cut
  shure,sure developement,development developements,developments emptyed,emptied thru,through thruout,throughout payed,paid overseed,oversaw informations,information equipments,equipment feedbacks,feedback softwares,software
  knowledges,knowledge furnitures,furniture datas,data aircrafts,aircraft sheeps,sheep
  calfs,calves childs,children
  noone,no_one whith,with throught,through tought,taught cought,caught speach,speech speachs,speeches savely,safely knifes,knives shelfs,shelves
  loafs,loaves wifes,wives thiefs,thieves short_listed,shortlisted percents,percent web_site,website web_sites,websites
  striked,struck catched,caught choosed,chose choosen,chosen bringed,brought thinked,thought maked,made taked,took
  gived,gave drived,drove feeded,fed throwed,threw sended,sent spended,spent meeted,met holded,held standed,stood
  speaked,spoke drawed,drew weared,wore fighted,fought sticked,stuck swimmed,swam winned,won layed,laid lended,lent
  breaked,broke stealed,stole leaved,left losed,lost hitted,hit hurted,hurt setted,set shaked,shook writen,written
  absense,absence accross,across adress,address agressive,aggressive apparant,apparent appearence,appearance
  arguement,argument begining,beginning beleive,believe benifit,benefit befor,before catagory,category commitee,committee
  comittee,committee committment,commitment completly,completely departement,department enviroment,environment
  exellent,excellent existance,existence familar,familiar foriegn,foreign fourty,forty freind,friend goverment,government
  grammer,grammar hygeine,hygiene hygene,hygiene incharge,in_charge independant,independent intrest,interest
  labratory,laboratory libary,library licenced,licensed medecine,medicine occured,occurred ocassion,occasion
  oppurtunity,opportunity personel,personnel prefered,preferred recomend,recommend refered,referred relevent,relevant
  restaraunt,restaurant restaraunts,restaurants rythm,rhythm secratary,secretary similiar,similar sincerly,sincerely
  suprise,surprise thats,that's truely,truly vacum,vacuum vegtable,vegetable vegtables,vegetables vehical,vehicle
  vetinary,veterinary wellfare,welfare writting,writing
  dont,don't didnt,didn't doesnt,doesn't wasnt,wasn't werent,weren't hasnt,hasn't havent,haven't hadnt,hadn't
  couldnt,couldn't wouldnt,wouldn't shouldnt,shouldn't isnt,isn't arent,aren't to_chose,to_choose to_loose,to_lose delt_with,dealt_with payrol,payroll Spannish,Spanish Portugese,Portuguese Itallian,Italian gardner,gardener gardners,gardeners higene,hygiene higiene,hygiene xray,X-ray xrays,X-rays
  monday,Monday mondays,Mondays tuesday,Tuesday tuesdays,Tuesdays wednesday,Wednesday wednesdays,Wednesdays thursday,Thursday
  thursdays,Thursdays friday,Friday fridays,Fridays saturday,Saturday saturdays,Saturdays sunday,Sunday sundays,Sundays
  english,English german,German french,French dutch,Dutch welsh,Welsh danish,Danish
  collegue,colleague colleage,colleague colleages,colleagues cuting,cutting runing,running puting,putting geting,getting
  stoping,stopping shiping,shipping droping,dropping fiting,fitting wraping,wrapping shoping,shopping swiming,swimming
  christmas,Christmas every_thing,everything homeworks,homework repared,repaired reparing,repairing dealed,dealt triming,trimming hight,height hights,heights cirquit,circuit cirquits,circuits
  trailor,trailer trailors,trailers out_going,outgoing class_room,classroom class_rooms,classrooms work_shop,workshop
  ware_house,warehouse play_ground,playground week_end,weekend week_ends,weekends
  backuped,backed_up luggages,luggage safty,safety analisys,analysis finanse,finance accouting,accounting`,
  ["programm", "standart", "standarts", "departement", "personel"],
);

/**
 * The pattern takes in a dot that was already typed, because the replacement brings its own:
 * "ect." should end as "etc." and not with two dots.
 */
const confused = swaps("spelling", [...CONFUSED, ["ect\\.?", "etc."]]);

export const typos: Rule = {
  kind: "spelling",
  // The order matters: misspelt words are mended first, so that the confusion patterns, which look
  // for properly spelt words and their neighbours, get to see the mended sentence. The same
  // setting goes to both.
  apply: (sentence, setting) => confused.apply(misspelt.apply(sentence, setting), setting),
};

/**
 * A piece of pattern source, shared by the two verb patterns further down. A word right before one
 * of these is likely to be a verb with its object behind it. "My" and "his" are not among them, so
 * "to improved my" is left as typed.
 */
const DETERMINER = anyOf("a an the all our their");
/**
 * The forms under which a word is looked up before it may count as a thing. "as const" keeps the
 * four literal names; without it they would widen to plain strings and no longer name a verb form
 * to the type checker.
 */
const FORMS = ["base", "past", "third", "gerund"] as const;

export const grammar = swaps("grammar", [
  [`(${anyOf("the a an and of to for with by at from in on or our my was were is are as")}) \\1`, "$1"],
  ["(?<=^|[a-z,] )i(?= (?:am|was|have|had|also|[a-z]+ed|led|ran|built)\\b)", "I"],
  [
    `(?<=\\b[Tt]here )was(?= (?:[2-9]|\\d\\d|${anyOf("two three four five six seven eight nine ten many several")}) )`,
    "were",
  ],
  // "customers complaints"
  [
    `(customer|client|patient|resident|guest|visitor|passenger|tenant)s(?= ${anyOf("complaints enquiries inquiries queries questions requests orders calls appointments bookings payments")}(?!\\w))`,
    "$1",
  ],
  // "to customer's requirements": without an article they are several.
  [
    `(?<=\\b(?:to|for|of|with|in|by|at|all|meet|met|meeting|handl(?:ed|ing)|answer(?:ed|ing)|solv(?:ed|ing)|tak(?:en|ing)|took) )(customer|client|patient|guest|resident|visitor|passenger|tenant|student|pupil)['’]s(?= ${anyOf("requirements needs wishes orders questions complaints specifications expectations requests homes houses rooms cars")}(?!\\w))`,
    "$1s'",
  ],
  ["on (regular|daily|weekly|monthly|ongoing) basis", "on a $1 basis"],
  ["on a ongoing basis", "on an ongoing basis"],
  ["(?<=\\bI )use(?= to [a-z]+ )", "used"],
  ["(?<=\\b(?:[Hh]elp|[Ss]upport|[Aa]ssist)(?:ed|ing)? )residence(?= (?:with|to|in) )", "residents"],
  // "by there size", "answer there questions"
  [
    "(?<=\\b(?:by|about|with|of|answer|answered|change|changed|check|checked|clean|cleaned|wash|washed) )there(?= [a-z]{3,}(?:$|[.,]| and ))",
    "their",
  ],
  [
    "(?<=(?<!here )\\band )there(?= (?:meals|signs|families|parents|homes|pets|needs|children|clothes|luggage|belongings|relatives)(?!\\w))",
    "their",
  ],
  // "taught them how to brush proper"
  [
    `(?<!\\b(?:and|or|is|are|was|were|be|as|more|very|so|not|the|an?|all|it's|look|looks|looked|good) )proper(?=\\.?$|, )(?<=\\b(?:how to|to|did|done|do|work|works|worked|work(?:ed|s)?|that|who) .*)`,
    "properly",
  ],
  ["responsible (?:of|on)", "responsible for"],
  // "I done all the watering", "Done the paperwork"
  ["(?<=\\bI )done", "did"],
  ["(?<=\\bI )seen", "saw"],
  [`^Done(?= (?!${anyOf("by with in at from to on for during under as")} )[a-z])`, "Did"],
  [
    `since(?= (?:(?:over|about|almost|nearly|more than) )?(?:\\d+|${anyOf("two three four five six seven eight nine ten many several some")}) (?:years|months|weeks)(?=$|[.,]| (?:in|at|as|and|with) ))`,
    "for",
  ],
  ["(?<=(?<!\\b[Ii]f )\\bI )were", "was"],
  ["an(?= (?:US|UK|EU|UN)(?!\\p{L}))", "a"],
  ["in charge for", "in charge of"],
  ["then any other", "than any other"],
  ["(?<=(?<!of )\\b(?:two|three|four|five|six|seven|eight|nine|ten) )year(?=$|[.,])", "years"],
  [
    `(?<=\\b${anyOf("[Tt]wo [Tt]hree [Ff]our [Ff]ive [Ss]ix [2-9]")} )time(?= (?:in|an?|per|each|every|daily) |$|[.,])`,
    "times",
  ],
  [
    `(?<=\\b(?:[2-9]|\\d\\d|${anyOf("[Tt]wo [Tt]hree [Ff]our [Ff]ive [Ss]ix [Ss]even [Ee]ight [Nn]ine [Tt]en")}) )(year|month|week|day)['’]s(?=$|[.,]| (?:as|in|at|of|with|and) )`,
    "$1s",
  ],
  ["(?<=\\b(?:after|for|within|in) a )(year|month|week|day)s(?=$|[.,])", "$1"],
  ["(?<=\\bI )has", "have"],
  [
    "(?<=^I(?: am|['’]m) an? (?:(?!who|that|which)[a-z-]+ )+and )(enjoy|like|love|work|speak|learn|want|know)s(?= )",
    "$1",
  ],
  ["(?<=\\b(?:[Ww]hile|[Ww]hilst) I )([a-z]+ing)(?= )", "was $1"],
  ["(?<=\\b(?:[Cc]urrently|am|was|been) )employ(?= as )", "employed"],
  [`(?<=\\b${anyOf("good strong deep solid basic clear better thorough sound")} )understand(?= of )`, "understanding"],
  ["(?<=\\b(?:[Cc]ut|[Rr]educed) the time )need(?= to )", "needed"],
  [
    `(${anyOf("calm quick quiet safe polite clear careful efficient accurate patient professional confident")})(?= and (?!${anyOf("friendly orderly lively daily early only elderly likely lonely homely tidy timely")})[a-z]{3,}ly(?:$|[.,]))`,
    "$1ly",
  ],
  ["(?<=\\b(?:[Ww]e|[Tt]hey) )was", "were"],
  ["(?<=\\b(?:that|sure|ensured) all [a-z]{2,20}[^su]s )was", "were"],
  [
    `(?<=(?:in|with|to|%) )less(?= ${anyOf("tickets errors complaints calls defects returns incidents mistakes")}\\b)`,
    "fewer",
  ],
  ["(could|would|should) of(?! course)", "$1 have"],
  ["(?<=^\\p{Lu}[a-z]+ed and )lead(?= (?:an?|the) )", "led"],
  ["^leaded(?= (?:an?|the) )", "led"],
  ["(?<=\\b(?:[2-9]|\\d\\d)\\+? )year(?= of )", "years"],
  ["(?<=\\b(?:[2-9]|\\d\\d)\\+? )years experience", "years of experience"],
  [
    `(?<=\\b${anyOf("[Tt]wo [Tt]hree [Ff]our [Ff]ive [Ss]ix [Ss]even [Ee]ight [Nn]ine [Tt]en")} )(years|months|weeks)(?= (?:experience|notice)(?!\\w))`,
    "$1'",
  ],
  // One is, several are
  [
    `(?<=\\b[Mm]y (?:[a-z]+ )?${anyOf("duties tasks responsibilities jobs skills hobbies interests strengths")} )was`,
    "were",
  ],
  ["(?<=^(?:Every|Each) [a-z]+ )were", "was"],
  [
    "(?<=(?<!\\bof )\\b(?:two|three|four|five|six|seven|eight|nine|ten|\\d+) (?:[a-z]+ )?[a-z]+[^s]s (?:who|that|which) )was",
    "were",
  ],
  // What began then goes on
  ["(?<=^Since (?:\\p{Lu}[a-z]+ )?\\d{4},? )I am(?= [a-z]+ing )", "I have been"],
  ["I am(?= [a-z]+ing (?:.* )?since (?:\\p{Lu}[a-z]+ )?\\d{4})", "I have been"],
  ["(?<=\\b(?:In|(?:From|Between) (?:\\p{Lu}[a-z]+ )?\\d{4} (?:and|to)) (?:\\p{Lu}[a-z]+ )?\\d{4},? I )lead", "led"],
  ["(?<=\\b(?:[2-9]|\\d\\d) )(?:persons?|peoples)(?=[.,]|$| (?:in|at|and|to|for) )", "people"],
]);

/**
 * Only the word between "to" and the determiner is matched, so the callback gets it bare. The
 * ending proves little, since "need" and "feed" fit as well; the verb lookup has to confirm a past
 * form. Without a determiner, as in "used to finished goods", nothing matches.
 */
const PAST_AFTER_TO = new RegExp(`(?<=\\bto )[a-z]+ed(?= ${DETERMINER} )`, "g");
/**
 * Allows one verb or two joined by "and" before the determiner, as in "manage and train the team".
 * The match runs on to the end of the sentence, because the whole duty must be conjugated together
 * and not just its first verb.
 */
const BASE_AFTER_FOR = new RegExp(`(?<=^[Rr]esponsible for )[a-z]+ (?:and [a-z]+ )?${DETERMINER} .*`);

/** "to improved the", "Responsible for manage the". */
export const verbForms: Rule = {
  kind: "grammar",
  // "Responsible for manage the site" hands "manage the site" over to be turned from base to
  // gerund, which gives "Responsible for managing the site". Both steps fall back to the matched
  // text when the lookup or the conjugation finds nothing. The past forms after "to" go first, so
  // the second step works on a duty already mended.
  apply: (sentence) =>
    sentence
      .replace(PAST_AFTER_TO, (word) => verbOf(word, "past")?.base ?? word)
      .replace(BASE_AFTER_FOR, (duty) => conjugatePhrase(duty, "base", "gerund") ?? duty),
};

/** "An" is a German word too. */
const isSurelyEnglish = (sentence: string) =>
  /^\w+ed |\b(?:the|and|of|for|with|to|as|I)\b/.test(sentence) || openingForm(sentence) !== null;

/**
 * Words after which "an" may well be a real article: prepositions, auxiliaries and the like, and
 * whatever ends in "ed" or "ing". The ending alone decides, so "shed" and "building" are shut out
 * too; that costs a missed "and" but spoils no good article.
 */
const NO_THING = new RegExp(
  `^(?:${anyOf(`in on at to for of with by from as into over under about after before during through was is are were be been
    had has have like than or and such what quite rather per via not also then`)}|\\w+(?:ed|ing))$`,
);

/** No article stands behind a bare thing. */
function endsInThing(before: string): boolean {
  // Takes the last word before the article, if it has three or more small letters and nothing but
  // a space behind it. At the start of a sentence, or after a comma, there is no match and the
  // empty list leaves the word undefined.
  const [, last] = /(?:^|\s)([a-z]{3,}) $/.exec(before) ?? [];
  // A word that can be a verb in any of the forms is refused, since an article may follow a verb:
  // in "paint an" the article may be meant.
  return last !== undefined && !NO_THING.test(last) && !FORMS.some((form) => verbOf(last, form));
}

/** A capital "A" within a sentence is a grade or a class, and so is a small one before "and". */
export const articles: Rule = {
  kind: "grammar",
  // Two passes. The first joins capitalised names, as in "Leeds an York"; names beginning with a
  // vowel or H are passed over, as "an" can be right before them. The second weighs each remaining
  // "a" or "an" against the next word, which it only peeks at, and skips it before words such as
  // "and" or "of", where the "a" is hardly an article. A capital "A" counts only at the very
  // start.
  apply: (sentence) =>
    !isSurelyEnglish(sentence)
      ? sentence
      : // "in Leeds an York"
        sentence
          .replace(/(?<=\b(?!I )[A-Z][a-z]+ )an(?= [B-DFGJ-NP-TV-Z][a-z]{2,})/g, "and")
          .replace(
            /(?<=^| )(a|^A)n? (?!(?:and|or|of|in|is|as|at|on|to|for)\b)(?=(\S{1,20}))/g,
            (old, first: string, word: string, at: number) => {
              // The word comes with any punctuation that clings to it and is cut after twenty
              // characters. An empty answer means that no article can be chosen, and the typed one
              // is kept.
              const article = articleFor(word);
              // A past form behind "an" may open a second deed, as "laid" does, or merely describe
              // a thing, as in "a painted door". So it is a hint and no proof.
              const isDeed = Boolean(verbOf(word, "past"));
              // "Painted doors an laid floors", "oil an gas": who typed "an" there meant "and".
              if (old.startsWith("an") && (isDeed || article === "a")) {
                // In "supplied oil an gas", "gas" would take "a" and "oil" is a bare thing, so
                // "and" was meant. The replacement brings its own space because the match
                // swallowed the one behind "an".
                if (endsInThing(sentence.slice(0, at))) return "and ";
                // With no thing in front, "an painted" could stand for "and painted" or "a
                // painted". It stays as typed instead of being turned into an article.
                if (isDeed) return old;
              }
              // The typed first letter is kept and only the rest comes from the chosen article, so
              // "A hour" becomes "An hour" and a small "a" stays small.
              return article ? `${first}${article.slice(1)} ` : old;
            },
          ),
};

/** Only before a verb or a stock opening: "dbt" and "eBay" begin small. */
export const firstCapital: Rule = {
  kind: "grammar",
  // "responsible for stock" gains its capital through the second test, and a line that opens with
  // a known verb through the first. The space in the pattern keeps "theatre" from passing for
  // "the". A sentence that fits neither is returned as it came.
  apply: (sentence) =>
    openingForm(sentence) || /^(?:responsible|in charge|the|an?) /.test(sentence) ? capitalised(sentence) : sentence,
};
