// Whole sentences told another way. They are only ever offered: the person sees both and decides.
import { inTwo } from "../long-sentence";
import { capitalised, type Rule, WHOLE } from "../rule";
import { dutyAsDeed } from "./deeds";
import { infinitivesAsDeeds } from "./infinitives";

/** A German perfect ends with its participle, so that "Ich habe" can go. */
const DONE = "(?! zu )\\p{Ll}+(?:t|en)";
const OWN = /(?<!\p{L})(?:ich|mich|mir|wir|uns)(?!\p{L})/iu;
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

type Recast = readonly [sentence: RegExp, reword: (...groups: string[]) => string | undefined];

function asDeed(duty: string): string | null {
  const noun = duty.replace(/^(?:die|den|das) /, "");
  const deed = dutyAsDeed.apply(noun, { tense: "past", margins: WHOLE });
  return deed === noun ? null : deed;
}

const RECASTS: readonly Recast[] = [
  // Zwei Sätze über dieselbe Arbeit werden einer.
  [
    new RegExp(
      `^(?:Ich war|War) ((?:im|in|am|an|bei|beim) [^,]+?) (?:tätig|angestellt|beschäftigt) und habe (.+ ${DONE})$`,
      "u",
    ),
    (place = "", deeds = "") => `${place} ${deeds}`,
  ],
  [
    /^(?:Ich war|War) für (.+?) (?:zuständig|verantwortlich) und konnte (.+) (\p{Ll}+)$/u,
    (duty = "", what = "", verb = "") => {
      const deed = asDeed(duty);
      return deed && CHANGES[verb] ? `${deed} und ${what} ${CHANGES[verb]}` : undefined;
    },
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
  [/^Es wurden? von mir (.+)$/u, (deed) => deed],
  [/^Von mir wurden? (.+)$/u, (deed) => deed],
  [
    new RegExp(`^(?:Ich habe|Habe?) (.+ ${DONE}(?:, (?:von denen|die|das|der|was|wenn|damit) .+)?)$`, "u"),
    (deed) => deed,
  ],
  [/^(?:Ich bin|Bin) (.+ (?:gefahren|gereist|eingesprungen))$/u, (deed) => deed],
  [/^Ich arbeitete ((?:im|in|am|an|auf|bei|beim|als|mit) .+)$/u, (where = "") => `${where} gearbeitet`],
  [
    /^Es war meine Aufgabe,? (.+) zu (\p{Ll}+n)$/u,
    (what = "", verb = "") => {
      const duty = `${capitalised(what)} ${verb}`;
      const deed = infinitivesAsDeeds.apply(duty, { tense: "past", margins: WHOLE });
      return deed === duty ? undefined : deed;
    },
  ],
  [/^Ich habe ((?:\p{Ll}+e )?(?:Erfahrung(?:en)?|Kenntnisse) .+)$/u, (knowledge) => knowledge],
  [
    /^(?:Ich war|War) ((?:bei|in|im|am) .+?) für (?:die|den|das) (\p{Lu}.+) (?:zuständig|verantwortlich)$/u,
    (place = "", duty = "") => `${duty} ${place}`,
  ],
  // Ohne „ich“ sagt es dasselbe.
  [
    /^(?:Ich (?:war|bin)|War) für ((?!.*(?: selbst| allein|meine)).+) (zuständig|verantwortlich)(?: gewesen)?$/u,
    (duty = "", how = "") => `${how} für ${duty}`,
  ],
  [/^Für (.+) (zuständig|verantwortlich)(?: gewesen)?$/u, (duty = "", how = "") => `${how} für ${duty}`],
  [
    /^(?:Die|Das) (\p{Lu}\p{Ll}+(?:ung|ion|en|ege|atur|olle) (?:von|vom|der|des) (?!.*(?:hat|haben|ist|sind|wird|werden|wurden?|war|waren|kann|muss|konnten?)(?!\p{L})).+)$/u,
    (duty) => duty,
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
  [
    /^Durchführung von (Wartung|Reparatur|Reinigung|Montage|Sanierung)s?arbeiten (?:an|von|in) (\p{Lu}.+)$/u,
    (work = "", of = "") => `${work} von ${of}`,
  ],
];

export const recast: Rule = {
  kind: "opening",
  apply(sentence) {
    const stop = sentence.endsWith(".") ? "." : "";
    const plain = stop ? sentence.slice(0, -1) : sentence;
    for (const [pattern, reword] of RECASTS) {
      const [, ...groups] = pattern.exec(plain) ?? [];
      const worded = groups.length > 0 && reword(...groups.map((group) => group ?? ""));
      if (worded && !OWN.test(worded))
        return (
          capitalised(worded.replace(/^auch (?:mal |noch )?/i, "").replace(/^(?:die|den|das) (?=\p{Lu})/iu, "")) + stop
        );
    }
    return sentence;
  },
};

/** In a list of duties each noun can begin a sentence of its own. */
export const shorterSentences = inTwo(/(?<!;.*); (?!.*;)|, (?=\p{Lu}\p{L}+ung(?:en)? (?:von|der|des) )/gu, () => "");
