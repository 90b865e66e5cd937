/*
 * Builds a record of four spellings for each English verb in its lists and finds that record again
 * from any one of them. The lists are expanded by conjugated, directly or through doubled, into
 * VERBS, which is then indexed once per form for verbOf to search. All of this runs at load, so
 * the order counts: VERBS has to be complete before BY_FORM is built, because the filter for bases
 * already searches it. Nothing changes afterwards, and a lookup only reads a map.
 */
import { wordsOf } from "../rule";

/**
 * There is one past and no separate participle, so "wrote" is found but "written" is not. A new
 * form needs a spelling from conjugated and an index in BY_FORM.
 */
export type VerbForm = "base" | "third" | "past" | "gerund";
export type Verb = Record<VerbForm, string>;

/** Verbs of work. Those in "-ize" and "-yze" stand for their British spelling too. */
const REGULAR = `
  accelerate accompany achieve acquire act adapt add address adjust administer adopt advertise advise advocate align
  allocate analyze answer apply appraise approve architect archive arrange assemble assess assign assist attend attract
  audit author authorize automate bake balance benchmark bill book boost brief budget calculate calibrate call care
  carry centralize chair champion change chase check clarify classify clean clear close coach code collaborate collect
  combine commission communicate compare compile complete compose conceive conduct configure connect consolidate
  construct consult contact contribute convert cook coordinate co-ordinate correct cover create curate customize
  decrease defend define delegate deliver demonstrate deploy design detect determine develop devise diagnose digitize
  direct discover dispatch dispense display distribute document double draft earn edit educate eliminate enable
  encourage enforce engage engineer enhance ensure enter escalate establish estimate evaluate examine exceed execute
  expand expedite explain explore extend extract facilitate file fill finalize finish fix follow formulate foster
  found gain gather generate grade greet guide halve handle harmonize head help hire host identify illustrate implement
  import improve increase influence inform initiate inspect install instruct integrate interpret interview introduce
  invent investigate invoice issue join launch lecture leverage liaise load localize lower maintain manage manufacture
  mark market maximize measure mediate mentor merge migrate minimize moderate modernize modify monitor motivate move
  negotiate observe obtain offer onboard open operate optimize orchestrate order organize overhaul own pack paint
  participate partner perform pick pilot pioneer pitch place post prepare prescribe present prevent print prioritize
  process procure produce promote propose protect prototype provide publish purchase qualify raise reach receive
  recommend reconcile record recover recruit redesign reduce refactor refine register release remove renegotiate renew
  renovate reorganize repair replace replenish report represent research resolve respond restock restore restructure
  retain review revise rework roll rotate safeguard save scale schedule screen secure select serve service shape share
  shorten simplify solve sort source spearhead stabilize staff standardize start steer stock streamline strengthen study
  summarize supervise supply support survey sustain tailor test track train transcribe transform translate transport
  treat triage triple tune turn tutor type unify unload update upgrade use utilize validate verify visit visualize
  volunteer weld welcome wire work
  bandage butcher fertilize mow rake color colour digitalize harness hoover landscape regulate slaughter spray sterilize string
  alter amend attach bathe bottle brew bundle carve catalogue climb comfort count cultivate decorate dismantle dispose
  drain dust dye empty entertain erect escort excavate exercise export fasten ferry film fold forge frame fry furnish
  glaze glue greet groom guard harvest heat inject iron irrigate judge kit knead lift link listen look massage mend muck
  milk mix mount mould nurse patch peel photograph plant plaster plough polish pour prune pump question quote refill
  refuel refund remind rent rescue roast sand sail seal search sew sharpen shelve slice solder stack steam stitch
  stretch switch tend thank tidy tighten tile tow trace trade unblock unpack upload vaccinate vacuum varnish wait wash
  watch water weigh resurface repaint cater walk fillet drill brush rinse sketch weed usher embroider decant blend grill marinate garnish
  lubricate grease insulate disinfect sanitize collate laminate wedge chisel rivet referee`;

/** Their last letter is doubled before an ending. */
const DOUBLING = `admit chop control debug distil drop equip fit gut knit log map mop patrol plan pot program refer scan scrub ship stir submit
  tag transfer trim wrap`;

/** Doubled in Britain only. */
const DOUBLING_IN_BRITAIN = "cancel counsel label model travel";

/** Base, past and, where it does not follow the rule, the gerund. */
const IRREGULAR = `
  bind,bound grind,ground become,became begin,began,beginning bring,brought build,built buy,bought catch,caught choose,chose cut,cut,cutting
  deal,dealt dig,dug,digging do,did draw,drew drive,drove feed,fed fight,fought find,found fly,flew forecast,forecast
  get,got,getting give,gave go,went grow,grew hold,held keep,kept lay,laid lead,led make,made meet,met oversee,oversaw
  pay,paid proofread,proofread put,put,putting read,read rebuild,rebuilt rewrite,rewrote ride,rode run,ran,running
  sell,sold send,sent set,set,setting sing,sang speak,spoke spend,spent sweep,swept take,took teach,taught tell,told tie,tied,tying
  throw,threw troubleshoot,troubleshot undertake,undertook weave,wove win,won,winning write,wrote`;

/**
 * Regular spelling only. The third person is made from the base, the past and the gerund from the
 * stem, which differs from the base only where doubled passes a longer one.
 */
function conjugated(base: string, stem = base): Verb {
  // A "y" after a consonant turns to "i" before "-ed": "carry" gives "carri" and "carried", while
  // "deploy" keeps its "y" because a vowel stands before it. The gerund takes the untouched stem,
  // hence "carrying".
  const softened = stem.replace(/([^aeiou])y$/, "$1i");
  // The past drops any last "e" before "-ed", so "referee" gives "refereed". The gerund drops it
  // only after another letter than "e": "achieve" gives "achieving", but "oversee" stays whole in
  // "overseeing".
  return {
    base,
    third: /(?:[sxzo]|[cs]h|[^aeiou]y)$/.test(base) ? `${base.replace(/y$/, "i")}es` : `${base}s`,
    past: `${softened.replace(/e$/, "")}ed`,
    gerund: `${stem.replace(/([^e])e$/, "$1")}ing`,
  };
}

/**
 * "plan" is passed on with the stem "plann", which gives "planned" and "planning". Because the
 * base goes along unchanged, the third person is still "plans".
 */
const doubled = (base: string) => conjugated(base, base + base.slice(-1));

/** All of them, for whoever holds them against a word list. */
export const VERBS: readonly Verb[] = [
  ...wordsOf(REGULAR)
    .flatMap((base) => [...new Set([base, base.replace(/([iy])ze$/, "$1se")])])
    .map((base) => conjugated(base)),
  ...wordsOf(DOUBLING).map(doubled),
  ...wordsOf(DOUBLING_IN_BRITAIN).flatMap((base) => [doubled(base), conjugated(base)]),
  ...wordsOf(IRREGULAR).map((row) => {
    // The gerund falls back on the rule, as "choose,chose" gives "choosing"; "begin" has to spell
    // out its own, or it would become "begining".
    const [base = "", past = "", gerund = conjugated(base).gerund] = row.split(",");
    // Base and third person come from the rule, as "goes" does; past and gerund are overridden. A
    // row without a past would therefore get an empty one, not the form in "-ed".
    return { ...conjugated(base), past, gerund };
  }),
];

/**
 * When two verbs share a spelling, the later one in the list wins. "label" has two records, first
 * with "labelled", then with "labeled": looking up "label" or "labels" gives the second, and
 * "labelled" still leads to the first.
 */
const byForm = (form: VerbForm, verbs = VERBS) => new Map(verbs.map((verb) => [verb[form], verb]));
/** Whoever "found a leak" did not found it: what is another verb's past is read as that. */
const isPastOfOther = ({ base }: Verb) => VERBS.some((other) => other.past === base && other.base !== base);
/**
 * Only the base index leaves verbs out. "found" is missing there as the past of "find", yet
 * "founded" and "founding" still lead to it. Verbs such as "cut", whose past equals their own
 * base, stay in. For a word in no list verbOf gives undefined, and inForms in words.ts then keeps
 * the base spelling in its past and gerund rows, so a verb used there should be listed here.
 */
const BY_FORM = {
  base: byForm(
    "base",
    VERBS.filter((verb) => !isPastOfOther(verb)),
  ),
  third: byForm("third"),
  past: byForm("past"),
  gerund: byForm("gerund"),
};

/** The verb of which a word is this form: `verbOf("running", "gerund")?.past` is "ran". */
export const verbOf = (word: string, form: VerbForm) => BY_FORM[form].get(word.toLowerCase());
