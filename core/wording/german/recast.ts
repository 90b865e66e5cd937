// Whole sentences told another way. They are only ever offered: the person sees both and decides.
import { inTwo } from "../long-sentence";
import { anyOf, capitalised, type Recast, type Rule, recasting, WHOLE } from "../rule";
import { dutyAsDeed } from "./deeds";
import { infinitivesAsDeeds, isHandiwork } from "./infinitives";

/** A German perfect ends with its participle, so that "Ich habe" can go. */
const DONE = "(?! zu )\\p{Ll}+(?:t|en)";
const OWN = /(?<!\p{L})(?:ich|mich|mir|wir|uns)(?!\p{L})/iu;
/** "Holz zugeschnitten dadurch waren alle zufrieden": a sentence of its own runs on in it. */
const HAS_OWN_VERB = /^[^,]* (?:war|waren|ist|sind|hat|hatten?|haben|wird|werden|wurden?) /u;
const CHANGES: Record<string, string> = {
  steigern: "gesteigert",
  erhöhen: "erhöht",
  senken: "gesenkt",
  reduzieren: "reduziert",
  verkürzen: "verkürzt",
  verbessern: "verbessert",
  gewinnen: "gewonnen",
  halbieren: "halbiert",
  verdoppeln: "verdoppelt",
  sammeln: "gesammelt",
};
const ARTICLE = "(?:(?:die|den|das) )?";

const JOINS =
  anyOf(`von vom der die das den dem des ein eine einer einem einen eines für mit bei beim in im an am auf aus nach zu zum zur vor
  über unter durch um ohne gegen pro per und oder sowie bzw\\. inklusive während`);
/** Nouns, what joins them and what describes them, so that no verb is left without its article. */
const NOMINAL = new RegExp(
  `^\\p{Lu}[\\p{L}-]*(?:,? ${JOINS}(?: ${JOINS}| \\p{Ll}+e[nrsm]?| \\d+)* \\p{Lu}[\\p{L}-]*|, \\p{Lu}[\\p{L}-]*)+$`,
  "u",
);

/** What happens to a business or to its people is nobody's handiwork. */
const FATE =
  /(?:fili?ale|laden|läden|betrieb|firma|firmen|unternehmen|standort|abteilung|stelle|büro|mitarbeiter|kollegen|personal)\p{Ll}{0,2}(?!\p{L})/iu;

/** "Wände gestrichen und Tapeten geklebt", once "wurden" is gone. */
function asHandiwork(before: string, deeds: string): string | undefined {
  const isDone = deeds.split(/, | und | sowie /).every((deed) => isHandiwork(deed.split(" ").at(-1) ?? ""));
  const isOpen =
    /(?<!\p{L})(?:von|vom|durch|nicht|kein\p{Ll}*|dass?)(?!\p{L})/u.test(deeds) || FATE.test(`${before} ${deeds}`);
  return isDone && !isOpen ? `${before} ${deeds}`.trim() : undefined;
}

function asDeed(duty: string): string | null {
  const noun = duty.replace(/^(?:die|den|das) /, "");
  const deed = dutyAsDeed.apply(noun, { tense: "past", margins: WHOLE });
  return deed === noun ? null : deed;
}

/** "einzubauen" and "zu setzen" are told as "einbauen" and "setzen". */
const AS_TASK = / (\p{Ll}*)zu ?(\p{Ll}+n)(?=$|,| und | sowie )/gu;

const IN_MY_WORK = "Im Rahmen meiner (?:Tätigkeit|Arbeit|Aufgaben?|Beschäftigung)(?: als \\p{Lu}\\p{L}+)?";

const IS_MY_DUTY =
  /^(?:(?:Die|Das|Der) )?(\p{Lu}.+?) (?:gehör(?:te?n?)|zähl(?:te?n?)|war(?:en)?|ist|sind|erfolgten?) (?:(?:auch|ebenfalls|mit|unter anderem|außerdem|mitunter) )*(?:zu meine[nm] (?:\p{Ll}+en )?\p{Lu}\p{Ll}+|meine Aufgaben?|durch mich)$/u;

const RECASTS: readonly Recast[] = [
  [
    /^((?:Verantwortlich|Zuständig|Ansprechpartner(?:in)?)(?: [^,]+?)?) gewesen((?: |,).+)?$/u,
    (duty = "", rest = "") => `${duty}${rest}`,
  ],
  // "Im Rahmen meiner Tätigkeit kam es zur Leerung von Tonnen"
  [
    new RegExp(`^${IN_MY_WORK} (?:kam es (?:zur?|zum)|erfolgten?|übernahm ich) (.+)$`, "u"),
    (duty = "") => asDeed(duty) ?? undefined,
    "past",
  ],
  [new RegExp(`^${IN_MY_WORK} habe ich (.+ ${DONE})$`, "u"), (deed) => deed],
  [
    /^(?:Bin|Ist|Ich bin|War|Ich war) für (.+?) (mit ?)?(verantwortlich|zuständig) gewesen$/u,
    (duty = "", withOthers = "", how = "") => `${withOthers.trim()}${how} für ${duty}`,
  ],
  // Zwei Sätze über dieselbe Arbeit werden einer.
  [
    new RegExp(
      `^(?:Ich war|War) ((?:im|in|am|an|bei|beim) [^,]+?) (?:tätig|angestellt|beschäftigt) und habe (.+ ${DONE})$`,
      "u",
    ),
    (place = "", deeds = "") => `${place} ${deeds}`,
  ],
  // Das Ergebnis kommt nach vorn.
  [
    new RegExp(`^Durch (.+) konnte ich ${ARTICLE}(\\p{Lu}.+ (?:um|auf|von) .+) (\\p{Ll}+)$`, "u"),
    (means = "", result = "", verb = "") => CHANGES[verb] && `${result} ${CHANGES[verb]} durch ${means}`,
  ],
  [
    new RegExp(`^Durch (.+) habe ich ${ARTICLE}(\\p{Lu}.+ (?:um|auf|von) .+ ${DONE})$`, "u"),
    (means = "", result = "") => `${result} durch ${means}`,
  ],
  [/^(?:Ich konnte|Konnte) (.+) (\p{Ll}+)$/u, (what = "", verb = "") => CHANGES[verb] && `${what} ${CHANGES[verb]}`],
  [
    new RegExp(
      `^(?!Es )(?:(?:Die|Der|Das) )?(\\p{Lu}.*?) wurden? (?:von mir|durch mich) (${DONE})( (?:wegen|am|im|in|auf|bei|beim|über|zu|zum|zur|mit) [^,]+)?$`,
      "u",
    ),
    (whom = "", done = "", how = "") => `${whom}${how} ${done}`,
  ],
  [
    new RegExp(`^(?!Es )(?:(?:Die|Der|Das) )?(\\p{Lu}.*?) wurden? (?:von mir|durch mich) (.+ ${DONE})$`, "u"),
    (whom = "", deed = "") => `${whom} ${deed}`,
  ],
  [
    new RegExp(
      `^(?!Es )(?:(?:Die|Der|Das) )?(\\p{Lu}[^,]*?) wurden? ((?!(?:der|die|das|ein|eine) )\\p{Ll}[^,]*?) (?:von mir|durch mich) (.*${DONE})$`,
      "u",
    ),
    (whom = "", how = "", done = "") => `${whom} ${how} ${done}`,
  ],
  [/^Es wurden? von mir (.+)$/u, (deed) => deed],
  [/^Von mir wurden? (.+)$/u, (deed) => deed],
  [
    new RegExp(`^(?:Ich habe|Habe?) (.+ ${DONE}(?:, (?:von denen|die|das|der|was|wenn|damit) .+)?)$`, "u"),
    (deed) => deed,
  ],
  [/^(?:Ich bin|Bin) (.+ (?:gefahren|gereist|eingesprungen))$/u, (deed) => deed],
  [/^Ich arbeitete ((?:im|in|am|an|auf|bei|beim|als|mit) .+)$/u, (where = "") => `${where} gearbeitet`],
  [
    /^(?:Es (?:war meine Aufgabe|gehörte (?:auch |ebenfalls )?zu meinen Aufgaben)|Meine Aufgabe war(?: es)?|Ich hatte die Aufgabe),? (.+ \p{Ll}*zu ?\p{Ll}+n)$/u,
    (duties = "") => {
      const duty = capitalised(duties.replace(AS_TASK, " $1$2"));
      const deed = infinitivesAsDeeds.apply(duty, { tense: "past", margins: WHOLE });
      return deed === duty ? undefined : deed;
    },
  ],
  [/^Ich habe ((?:\p{Ll}+e )?(?:Erfahrung(?:en)?|Kenntnisse) .+)$/u, (knowledge) => knowledge],
  // Ohne „ich“ sagt es dasselbe.
  [
    /^(?:Ich (?:war|bin)|War) für ((?!.*(?: selbst| allein|meine)).+) (zuständig|verantwortlich)(?: gewesen)?$/u,
    (duty = "", how = "") => `${how} für ${duty}`,
  ],
  [/^Für (.+) (zuständig|verantwortlich)(?: gewesen)?$/u, (duty = "", how = "") => `${how} für ${duty}`],
  [
    /^(?:Die|Das) (\p{Lu}\p{Ll}+(?:ung|ion|en|ege|atur|olle) .+)$/u,
    (duty = "") => (NOMINAL.test(duty) ? duty : undefined),
  ],
  // "Die Erstellung von Angeboten gehörte zu meinen Aufgaben"
  [IS_MY_DUTY, (duty = "") => (NOMINAL.test(duty) && asDeed(duty)) || undefined, "past"],
  [IS_MY_DUTY, (duty = "") => (NOMINAL.test(duty) ? duty : undefined)],
  [
    /^(?:(?:Die|Das|Der) )?(\p{Lu}.+?) (?:ist|sind) (?:von mir|durch mich) ([^,]+) worden$/u,
    (whom = "", deed = "") => `${whom} ${deed}`,
  ],
  // Ohne „wurden“ sagt es dasselbe.
  [/^Es wurden? ([^,]+(?:, [^,]+)?)$/u, (deeds = "") => asHandiwork("", deeds)],
  [
    /^(?:Die |Alle )?((?:\p{Lu}\p{Ll}+e )?\p{Lu}[\p{L}-]*(?: (?:und|im|in|am|an|auf|für) (?:der |dem |den )?\p{Lu}[\p{L}-]*)*) wurden? ([^,]+(?:, [^,]+)?)$/u,
    asHandiwork,
  ],
  // "Ich räumte die Regale ein"
  [
    /^(?:Ich (\p{Ll}+)|(\p{Lu}\p{Ll}+))(?<!ier)te ((?!.* und ich )[^,]+) (durch|ein|aus|auf|ab|an|vor|mit)$/u,
    (own = "", stem = "", what = "", prefix = "") => {
      const done = `${prefix}ge${own || stem.toLowerCase()}t`;
      return isHandiwork(done) ? `${what} ${done}` : undefined;
    },
  ],
  [/^(?:Ich (?:war|bin)|War) ((?:zuständig|verantwortlich) für .+)$/u, (duty) => duty],
  [
    /^(?:Ich war|War) ((?:Ansprechpartner|Stellvertreter|Mitglied|Ersthelfer|Leiter|Betreuer|Assistent)(?:in)? .+)$/u,
    (role) => role,
  ],
  [/^(\p{Lu}\p{Ll}+(?:in)? (?:für|von|bei) .+) gewesen$/u, (role) => role],
  [/^(?:Ich war|War) Teil ((?:des|eines) .+)$/u, (team = "") => `Mitglied ${team}`],
  [
    /^(?:Meine )?(?:Haupt)?(?:Aufgaben|Tätigkeiten|Aufgabenbereich|Aufgabengebiet)(?: waren| sind)?: (.+)$/iu,
    (duties) => duties,
  ],
];

/** Where the first noun stands without its article, the next one does, too. */
function withoutArticles(text: string): string {
  const bare = text.replace(/^(?:die|den|das) (?=\p{Lu})/iu, "");
  return /^\p{Lu}[\p{L}-]* /u.test(bare)
    ? bare.replace(/(?<= (?:und|sowie) )(?:die|das|der(?= \p{Lu}[\p{L}-]* \p{Ll}+(?:t|en)$)) (?=\p{Lu})/gu, "")
    : bare;
}

export const recast = recasting(RECASTS, (worded) =>
  OWN.test(worded) || HAS_OWN_VERB.test(worded)
    ? null
    : capitalised(withoutArticles(worded.replace(/^auch (?:mal |noch )?/i, ""))),
);

/** "Wein gelesen und Trauben gepresst und auch abgefüllt" as a list of three. */
export const deedsAsList: Rule = {
  kind: "filler",
  apply(sentence) {
    const stop = sentence.endsWith(".") ? "." : "";
    const pieces = (stop ? sentence.slice(0, -1) : sentence).split(/ und (?:(?:auch|dann|danach) (?:mal |noch )?)?/);
    const isDeed = (piece: string) => isHandiwork(/\p{Ll}+$/u.exec(piece)?.[0] ?? "");
    if (pieces.length < 3 || sentence.includes(",") || !pieces.every(isDeed)) return sentence;
    // "Möbel getragen und verpackt und aufgebaut" has its own pairs.
    return `${pieces.slice(0, -1).join(", ")} und ${pieces.at(-1)}${stop}`;
  },
};

/** "Fütterung der Kühe, Ställe ausmisten": a noun and an infinitive tell of the same day's work. */
export const mixedDuties: Rule = {
  kind: "opening",
  apply(sentence, setting) {
    const stop = sentence.endsWith(".") ? "." : "";
    const pieces = (stop ? sentence.slice(0, -1) : sentence).split(", ");
    if (setting.tense !== "past" || pieces.length < 2) return sentence;
    const deeds = pieces.map((piece) => {
      const duty = capitalised(piece);
      return [dutyAsDeed, infinitivesAsDeeds].map((rule) => rule.apply(duty, setting)).find((deed) => deed !== duty);
    });
    return deeds.includes(undefined) ? sentence : deeds.join(", ") + stop;
  },
};

/** In a list of duties each noun can begin a sentence of its own. */
export const shorterSentences = inTwo(/(?<!;.*); (?!.*;)|, (?=\p{Lu}\p{L}+ung(?:en)? (?:von|der|des) )/gu, () => "");
