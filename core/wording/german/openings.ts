// A German résumé names work with nouns: "Planung der Touren". Only what needs no guess about a case is turned.
import { anyOf, capitalised, type Rule, type Tense, wordsOf } from "../rule";

const ACTIVITY = new RegExp(
  `(?:ung|tion|${anyOf(`aufbau ausbau umbau einkauf verkauf vertrieb betrieb versand analyse pflege kontrolle management
    controlling marketing recruiting reporting support service abnahme annahme aufnahme ausgabe eingabe vergabe akquise montage reparatur
    recherche entwurf transport wareneingang warenausgang`)})$`,
  "i",
);
/** They end like an activity and are a place or a thing. */
const NO_ACTIVITY =
  /(?:abteilung|niederlassung|einrichtung|station|sektion|zeitung|wohnung|lösung|anwendung|applikation|kollektion)$/i;

/** "das Kassieren": a verb that became a noun. */
const isActivity = (noun: string, article = "") =>
  (ACTIVITY.test(noun) || (article === "das" && /(?:en|ern|eln)$/.test(noun))) && !NO_ACTIVITY.test(noun);

/** What an adjective ends in once its article is gone. */
const ENDING_WITHOUT: Record<string, string> = { die: "e", der: "er", den: "er", das: "es" };
const NAMED = /^(?:(die|der|den|das) )?((?:\p{Ll}+en? (?:und \p{Ll}+en? )?)?)(\p{Lu}[\p{L}-]+)/u;

function withoutArticle(member: string): string | null {
  const [whole, article, adjectives = "", noun = ""] = NAMED.exec(member) ?? [];
  if (!whole || !isActivity(noun, article) || /^(?:eine|meine|unsere|alle)/.test(adjectives)) return null;
  if (!article) return /en /.test(adjectives) ? null : member;
  return adjectives.replace(/en? /g, `${ENDING_WITHOUT[article]} `) + noun + member.slice(whole.length);
}

/** "die Planung und den Einkauf von Ware" as "Planung und Einkauf von Ware". */
function asActivities(duties: string): string | null {
  if (/\b(?:ich|war|bin|habe|wobei|dass)\b|(?:,| und| sowie) (?:\d|alle|(?!den |einen )\p{Ll}+en \p{Lu})/u.test(duties))
    return null;
  const pieces = duties.split(/(, | und | sowie )(?=(?:für )?(?:die|den|das|einen?|ein) |für )/).map((piece, index) => {
    return index % 2 ? piece : withoutArticle(piece.replace(/^für /, ""));
  });
  return pieces.includes(null) ? null : pieces.join("");
}

/** Whoever answers for a goal need not have reached it. */
const IS_GOAL = /^(?:die |das )?(?:Erreich|Steiger|Senk|Erhöh|Erfüll|Verbesser|Verdopp|Reduzier|Gewinn)(?:ung|en|n)/u;
const IN_CHARGE = "(?:verantwortlich|zuständig)";
const DUTIES = [
  `(?:(?:ich )?(?:war|bin) )?${IN_CHARGE} für:? (.+)`,
  `(?:ich )?(?:war|bin) (?:auch )?für (.+) ${IN_CHARGE}`,
  `(?:unter anderem|außerdem|zudem|dort|hier) (?:war|bin) ich (?:auch )?für (.+) ${IN_CHARGE}`,
  "(?:ich )?kümmert?e mich um (.+)",
  "zu meinen (?:Haupt)?(?:Aufgaben|Tätigkeiten) (?:gehörten?|gehör(?:t|en)|zählten?|zähl(?:t|en)):? (.+)",
  "meine (?:Haupt)?(?:Aufgaben?|Tätigkeiten?) (?:war|waren|ist|sind|umfassten?|umfassen):? (.+)",
].map((pattern) => new RegExp(`^${pattern}$`, "iu"));

/** A share in the work stays a share. Both sides take the same case. */
const SAME_CASE: [opening: RegExp, by: string][] = [
  [/^(?:ich )?habe bei(m?) ([^,]+) (?:mit)?geholfen$/i, "Unterstützung bei$1 $2"],
  [/^(?:ich )?half bei(m?) ([^,]+?)(?: mit)?$/i, "Unterstützung bei$1 $2"],
  [/^(?:ich )?(?:war|bin) bei(m?) ([^,]+) behilflich$/i, "Unterstützung bei$1 $2"],
  [/^(?:ich )?(?:war|bin) (an|am) ([^,]+) beteiligt$/i, "Mitwirkung $1 $2"],
  [/^(?:(?:ich )?(?:war|bin) )?beteiligt (an|am) ([^,]+)$/i, "Mitwirkung $1 $2"],
  [/^(?:ich )?habe (an|am|bei|beim) ([^,]+) mitgearbeitet$/i, "Mitarbeit $1 $2"],
  [/^(?:ich )?durfte (an|am|bei|beim) ([^,]+) mit(?:wirken|arbeiten)$/i, "Mitwirkung $1 $2"],
  [/^(?:(?:ich )?(?:war|bin) )?tätig als (\p{Lu}[^,]+)$/iu, "$1"],
  [/^(?:ich )?(?:war|bin) als (\p{Lu}[^,]+) tätig$/iu, "$1"],
];
const SECOND_CLAUSE = / und (?:ich|habe|war|bin|half|wurden?|ist|sind|bekam|kam|ging|gab|hielt|nahm|\p{Ll}+te)\b/u;

/** Rewords a sentence without its full stop, and puts that back. */
const whole =
  (reword: (sentence: string, tense: Tense) => string | null): Rule["apply"] =>
  (sentence, { tense }) => {
    const stop = sentence.endsWith(".") ? "." : "";
    const worded = SECOND_CLAUSE.test(sentence) ? null : reword(stop ? sentence.slice(0, -1) : sentence, tense);
    return worded ? capitalised(worded) + stop : sentence;
  };

export const weakOpening: Rule = {
  kind: "opening",
  apply: whole((sentence) => {
    const duties = DUTIES.map((pattern) => pattern.exec(sentence)?.[1]).find(Boolean);
    // Whoever is "verantwortlich für die Produktion" heads it, which the noun alone would not say.
    if (duties && /verantwortlich/i.test(sentence) && !/ (?:von|der|des|eine[sr]) /.test(duties)) return null;
    // "Abrechnung" alone says less than "Zuständig für die Abrechnung".
    const activities = duties && !IS_GOAL.test(duties) ? asActivities(duties) : null;
    if (duties) return activities?.includes(" ") ? activities : null;
    const row = SAME_CASE.find(([opening]) => opening.test(sentence));
    return row ? sentence.replace(...row) : null;
  }),
};

/** Participle, past tense and the noun. */
const DEEDS =
  wordsOf(`analysiert,analysierte,Analyse aufgebaut,,Aufbau ausgebildet,,Ausbildung bearbeitet,bearbeitete,Bearbeitung
  beraten,beriet,Beratung betreut,betreute,Betreuung durchgeführt,,Durchführung eingearbeitet,,Einarbeitung
  eingeführt,,Einführung entwickelt,entwickelte,Entwicklung erstellt,erstellte,Erstellung geleitet,leitete,Leitung
  geführt,führte,Führung geplant,plante,Planung geprüft,prüfte,Prüfung geschult,schulte,Schulung gewartet,,Wartung
  gepflegt,pflegte,Pflege koordiniert,koordinierte,Koordination optimiert,optimierte,Optimierung
  organisiert,organisierte,Organisation repariert,reparierte,Reparatur überwacht,überwachte,Überwachung
  unterstützt,unterstützte,Unterstützung verwaltet,verwaltete,Verwaltung`).map((row) => row.split(","));

const TAKES_S = /(?:team|projekt|lager|budget|system|konzept|programm|portal|shop|büro|vertrieb|einkauf|bereich)$/i;
const OBJECT =
  /^(?:(die|eine|das|ein|den|einen|\d+) )?(\p{Ll}+(?:e|en|es) )?(\p{Lu}[\p{L}-]+)((?: (?:von|mit|für|im|in|am|an|aus|bei|der|des|zur|zum) [^,]+)?)$/u;

/** The object of a verb as that of its noun: "ein Team von 5" gives "eines Teams von 5". */
function asGenitive(object: string): string | null {
  const [, article = "", adjective = "", noun, rest = ""] = OBJECT.exec(object) ?? [];
  if (
    !noun ||
    / und | (?:ein|aus|durch|mit|vor|an|auf|weiter)$/.test(rest) ||
    /^(?:[mk]eine|unsere|alle)/.test(adjective)
  )
    return null;
  const described = adjective.replace(/e[ns]? $/, "en ");
  if (article === "die" || article === "eine")
    return `${article === "die" ? "der" : "einer"} ${described}${noun}${rest}`;
  if (/^\D/.test(article))
    return TAKES_S.test(noun) ? `${article.startsWith("d") ? "des" : "eines"} ${described}${noun}s${rest}` : null;
  const plural = /(?:arbeiter|teilnehmer|schüler|kinder|bewohner|projekte|berichte|angebote|aufträge|gäste)$/i.test(
    noun,
  )
    ? `${noun}n`
    : noun;
  return /(?:en|ern|ts|ps|ms)$/.test(plural) ? `von ${article && `${article} `}${described}${plural}${rest}` : null;
}

export const firstPerson: Rule = {
  kind: "first-person",
  apply: whole((sentence, tense) => {
    // In a running role, "Leitung eines Teams" says that it goes on.
    if (tense !== "past" && /^(?:Ich habe|Habe) /.test(sentence)) return null;
    const [, done, participle] = /^(?:Ich habe|Habe) (.+) (\p{Ll}+)$/u.exec(sentence) ?? [];
    const [, past, object] = /^Ich (\p{Ll}+) (.+)$/u.exec(sentence) ?? [];
    const noun = DEEDS.find((row) => (done ? row[0] === participle : row[1] === past))?.[2];
    const genitive = noun && asGenitive(done ?? object ?? "");
    return genitive ? `${noun} ${genitive}` : null;
  }),
};

const CHANGED: Record<string, string> = {
  steigern: "gesteigert",
  erhöhen: "erhöht",
  senken: "gesenkt",
  reduzieren: "reduziert",
  verkürzen: "verkürzt",
  verbessern: "verbessert",
  gewinnen: "gewonnen",
};
const NEEDS_ITS_SUBJECT = /,|\b(?:ich|mich|mir|mein\p{L}*|dafür|dabei|es|dass|konnte|habe|wurden?)\b/iu;
const PARTICIPLE = new RegExp(
  ` ${anyOf(`${[...DEEDS.map(([done]) => done), ...Object.values(CHANGED)].join(" ")} verkauft umgesetzt`)}$`,
);

/** Where the noun would need a guess, the deed stands as a note does: "Umsatz um 15 % gesteigert". No case changes. */
export const asNote: Rule = {
  kind: "first-person",
  apply: whole((sentence) => {
    const [, what, verb = ""] = /^(?:Ich konnte|Konnte) (?!.* und )(.+) (\p{Ll}+)$/u.exec(sentence) ?? [];
    const [, whom, how] = /^(\p{Lu}[\p{L}-]+) wurden? von mir (.+)$/u.exec(sentence) ?? [];
    const note = what
      ? `${what} ${CHANGED[verb]}`
      : whom
        ? `${whom} ${how}`
        : /^(?:Ich habe|Habe) (.+)$/.exec(sentence)?.[1];
    if (!note || !PARTICIPLE.test(note) || NEEDS_ITS_SUBJECT.test(note)) return null;
    return note.replace(/^(?:den|die|das) (?=\p{Lu})/u, "");
  }),
};
