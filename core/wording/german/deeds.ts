// "Reinigung von Büros" as "Büros gereinigt": what is over is told as done. The whole line is turned, or nothing of it.
import { pattern } from "../../text/pattern";
import { endsWithDeed } from "../additions";
import { anyOf, capitalised, type Rule, wordsOf } from "../rule";

/**
 * The keys are joined unescaped into NOUN, so a key may hold letters only. A noun added here
 * enters each pattern built on NOUN and is also open to infinitiveIn. Check that the endings there
 * give its verb, or add the noun to INFINITIVES too.
 */
const PARTICIPLES = new Map(
  wordsOf(`Abbau,abgebaut Abrechnung,abgerechnet Abwicklung,abgewickelt Änderung,geändert Anfertigung,angefertigt Anbau,angebaut Anpassung,angepasst Fütterung,gefüttert Analyse,analysiert Annahme,angenommen Aufbau,aufgebaut
    Auslieferung,ausgeliefert Ausbildung,ausgebildet Ausführung,ausgeführt Ausgabe,ausgegeben Auswertung,ausgewertet
    Beaufsichtigung,beaufsichtigt Beförderung,befördert Bepflanzung,bepflanzt Beschaffung,beschafft Bewirtung,bewirtet Bearbeitung,bearbeitet Beantwortung,beantwortet Bedienung,bedient
    Begleitung,begleitet Behandlung,behandelt Bestellung,bestellt Behebung,behoben Belieferung,beliefert Beratung,beraten Betreuung,betreut
    Buchung,gebucht Dokumentation,dokumentiert Durchführung,durchgeführt Einarbeitung,eingearbeitet Einführung,eingeführt Einhaltung,eingehalten Einkauf,eingekauft
    Entwicklung,entwickelt Ernte,geerntet Erfassung,erfasst Erledigung,erledigt Erstellung,erstellt Förderung,gefördert Führung,geführt
    Fertigung,gefertigt Gestaltung,gestaltet Gewinnung,gewonnen Herstellung,hergestellt Installation,installiert Instandhaltung,instandgehalten
    Kontrolle,kontrolliert Koordination,koordiniert Lagerung,gelagert Leitung,geleitet Lieferung,geliefert
    Montage,montiert Optimierung,optimiert Organisation,organisiert Pflege,gepflegt Planung,geplant
    Programmierung,programmiert Produktion,produziert Renovierung,renoviert Restaurierung,restauriert Sanierung,saniert
    Sortierung,sortiert Transport,transportiert Anleitung,angeleitet Beladung,beladen Beschriftung,beschriftet Dekoration,dekoriert Einrichtung,eingerichtet
    Entsorgung,entsorgt Ermittlung,ermittelt Kalibrierung,kalibriert Kommissionierung,kommissioniert Messung,gemessen
    Untersuchung,untersucht Verbesserung,verbessert Versorgung,versorgt Verteilung,verteilt Zusammenstellung,zusammengestellt
    Übersetzung,übersetzt Verarbeitung,verarbeitet Verkauf,verkauft
    Verlegung,verlegt Vermietung,vermietet Prüfung,geprüft Reinigung,gereinigt Reparatur,repariert Schulung,geschult
    Überwachung,überwacht Umsetzung,umgesetzt Unterstützung,unterstützt Verpackung,verpackt Verwaltung,verwaltet
    Vorbereitung,vorbereitet Wartung,gewartet Zubereitung,zubereitet Zustellung,zugestellt
    Backen,gebacken Bedienen,bedient Fahren,gefahren Färben,gefärbt Kochen,gekocht Putzen,geputzt Reinigen,gereinigt
    Schneiden,geschnitten Sortieren,sortiert Verkaufen,verkauft Vereinbarung,vereinbart Vergabe,vergeben Eingabe,eingegeben
    Aufnahme,aufgenommen Entgegennahme,entgegengenommen Leerung,geleert Bestückung,bestückt Befüllung,befüllt Begrüßung,begrüßt
    Registrierung,registriert Bewässerung,bewässert Bewachung,bewacht Aktualisierung,aktualisiert Archivierung,archiviert
    Digitalisierung,digitalisiert Abholung,abgeholt Aufbereitung,aufbereitet Bereitstellung,bereitgestellt Überprüfung,überprüft
    Verladung,verladen Verbuchung,verbucht Zerlegung,zerlegt Moderation,moderiert Instandsetzung,instandgesetzt
    Demontage,demontiert Lackierung,lackiert Isolierung,isoliert Vermessung,vermessen Bemalung,bemalt Abgabe,abgegeben Löschung,gelöscht`).map(
    (row) => {
      const [noun = "", participle = ""] = row.split(",");
      return [noun, participle];
    },
  ),
);
/**
 * These nouns take no object, only a phrase such as "bei der Ernte", so they stay out of
 * PARTICIPLES. They have no infinitive here, which is why asDone gives up on them when infinitives
 * are asked for.
 */
const SHARES = new Map([
  ["Mithilfe", "mitgeholfen"],
  ["Mitarbeit", "mitgearbeitet"],
  ["Mitwirkung", "mitgewirkt"],
]);

/**
 * Some participles come twice, such as "bedient" from both "Bedienung" and "Bedienen".
 */
export const DEED_WORDS = [...PARTICIPLES.values()];

/** "Einarbeitung" is "eingearbeitet". */
export const deedIn = (noun: string): string | undefined => PARTICIPLES.get(noun);

/**
 * The group captures nothing, so the patterns built on it keep their group numbers, and a split by
 * NEXT_DUTY returns duties without extra pieces.
 */
const NOUN = `(?:${[...PARTICIPLES.keys()].join("|")})`;
/**
 * The groups are the nouns, the word behind them and all the rest. A leading "Durchführung der "
 * stays outside the groups and so drops out: "Durchführung der Wartung der Maschinen" gives
 * "Wartung", "der" and "Maschinen".
 */
const DUTY = new RegExp(`^(?:Durchführung der )?(${NOUN}(?:(?:, | und | sowie )${NOUN})*) (von|der|des) (.+)$`, "u");
/** "Reparatur verschiedener Geräte": its thing has no article, and in the plural its own form. */
const DESCRIBED = new RegExp(`^(${NOUN}) (\\p{Ll}+er) ((?:\\p{Ll}+e[nr] )*)(\\p{Lu}[\\p{L}-]+)((?: .+)?)$`, "u");
/**
 * With an adjective before them these words leave the line as it is: "Erledigung verschiedener
 * Aufgaben" fails here, and DUTY does not match it either.
 */
const SAYS_NOTHING = /^(?:Arbeiten|Aufgaben|Tätigkeiten)$/;
/**
 * DESCRIBED takes any small word in "-er" for an adjective. Without this list "Reinigung der
 * Büros" would be read there, with "der" as its adjective, and never get to DUTY.
 */
const NO_ADJECTIVE = /^(?:der|über|unter|hinter|außer|ausser|immer|weiter|zweier|dreier)$/;
/** "Durchführung von Analysen und deren Dokumentation" */
const AND_OF_THESE = new RegExp(`^(.+?) (?:und|sowie) deren (${NOUN})$`, "u");
/**
 * The preposition belongs to the second group because it stays in the result: "Mithilfe bei der
 * Ernte" becomes "bei der Ernte mitgeholfen".
 */
const SHARE = new RegExp(`^(${[...SHARES.keys()].join("|")}) ((?:bei|beim|an|am|in|im) .+)$`, "u");
/** Not between two nouns that share their object: "Betreuung und Förderung der Kinder". */
const NEXT_DUTY = new RegExp(
  `(?<!(?:^|, | und )${NOUN})(?:, | und | sowie )(?=${NOUN}(?:(?:, | und )${NOUN})* (?:von|der|des) |(?:${[...SHARES.keys()].join("|")}) )`,
  "u",
);

/** Only people are advised or trained: "Beratung und Verkauf von Schuhen" advises no shoes. */
const OF_PEOPLE = /Beratung|Schulung|Einarbeitung|Ausbildung|Bewirtung/;
/**
 * Only the end of the object is tied down, so compounds such as "Privatkunden" count as people
 * too.
 */
const PEOPLE = pattern("i")`
  (?:innen|kunden|patienten|klienten|mandanten|gäste|kinder|schüler|mitarbeit[a-z]*|lehrlinge|azubis|angehörige|bewohner|eltern|
  kollegen|personen|menschen|besucher|teilnehmer|familien|unternehmen|firmen|betriebe|bürger|studenten|senioren|jugendliche|
  praktikanten|auszubildende|käufer|lieferanten|vereine|teams?|personal|nutzer|anwender|leute)n?$`;

/** What is "gemacht" already was a deed: "Dokumentation der Pflege gemacht". */
const MADE = / (?:gemacht|durchgeführt|erledigt|übernommen|vorgenommen)$/;

/** Who was "zuständig" did it; who was "verantwortlich" may have headed others. */
const IN_CHARGE = /^Zuständig für (?:die|den|das) (?=\p{Lu})/u;

/** What stands behind the thing, up to the verb. */
const PLACE = new RegExp(
  ` (?:${anyOf("in im am an auf bei beim für mit aus nach zu zur zum pro unter vor innerhalb der des")}) .+$`,
  "u",
);
/**
 * The groups are numbers and adjectives, the noun, and an added "aller ...". A leading "den" is
 * dropped. The lookahead keeps articles from passing as adjectives, since "der" and "einer" end
 * like them. With "einer" nothing matches, and asObject then returns null.
 */
const THING =
  /^(?:den )?((?:\d+ |(?!den |der |einer )\p{Ll}+e[nr] (?:und )?)*)(\p{Lu}[\p{L}-]*)((?: aller \p{Lu}\p{L}+)?)$/u;
/** In a list such a noun may be the next duty and no thing. */
const MAY_BE_DUTY =
  /(?:(?<!rechn|wohn|zeichn|send)ung(?:en)?|arbeit(?:en)?|pflege|dienst|verkauf|einkauf|kontrolle|hilfe)$/i;

/** Plurals in "-en", "-ern" and "-eln" that keep their n, and those that only have it behind "von". */
const KEEPS_N = pattern("i")`
  (?:ung|ion|[hk]eit|schaft|tät|[ae]nz|ur|ali|ili|innen|waren|analysen|arbeiten|brillen|feiern|hecken|proben|rinnen|sitzungen|
  torten|oren|speisen|kunden|patienten|maschinen|anlagen|daten|pflanzen|klassen|touren|lieferanten|studenten|kollegen|
  lagen|akten|sprachen|sachen|tonnen|gruppen|tapeten|suppen|so(?:ß|ss)en|rosen|wannen|pfannen|ketten|kabinen|wiesen|bienen|ziegen|
  katzen|paletten|treppen|leisten|fassaden|etiketten|prothesen|schienen|spritzen|tabletten|urkunden|adressen|gardinen|matratzen|familien|
  flächen|stra(?:ß|ss)en|offerten|steuern|mauern|feiern|nummern|regeln|tafeln|kartoffeln|küchen|türen|lampen|reisen|
  menschen|uhren|dosen|fahrten|listen|kassen|blumen|bremsen|platten|fliesen|seiten|flaschen|decken|schrauben|pumpen|kirchen|schulen|taschen|hosen|jacken|wunden|karten|brücken)(?:en)?$`;
/** "Angehörigen": an adjective that became a noun. */
export const WAS_ADJECTIVE =
  /^(?:angehörig|jugendlich|verwandt|erwachsen|verletzt|verstorben|angestellt|pflegebedürftig|(?:mitarbeit|lern|studier|auszubild|reis)end)en$/i;
/**
 * Here the last n is only the ending behind "von": "Geräten" is "Geräte" and "Häusern" is
 * "Häuser". A noun in "-n" that neither list knows stops the whole line, so a missing entry costs
 * a rewording but makes no wrong form.
 */
const LOSES_N = pattern("i")`
  (?:[äöü]u?[^aeiouäöü]{1,3}(?=ern$)|anträg|anzüg|bäum|däch|fahrräd|gerüst|hund|kleid|paket|pferd|schuh|projekt|gerät|
  produkt|bericht|aufträg|verträg|angebot|gäst|räum|tier|fahrzeug|getränk|text|plakat|dokument|termin|anläss|plän|
  abschlüss|team|kind|mitarbeit|bewohn|schül|büch|häus|fenst|zimm|artik|möb|rechn|teilnehm|räd|küh|züg|schränk|wänd|
  buss|medikament|bränd|brief|stein|stück|beet|rohr|heft|bild|schild|blech|zäun|besuch|kurs|beiträg|filt|entwürf|schiff|boot|brot|tisch|stühl|teppich|werkzeug)e(?:n|rn|ln)$`;

/**
 * Puts the thing into the form it has as an object. Null means that this form is not certain from
 * the spelling, and the caller then gives up the duty.
 */
function asObject(thing: string, behind: string): string | null {
  const [, described = "", noun = "", kind = ""] = THING.exec(thing) ?? [];
  if (!noun) return null;
  // "Lagers" gives "Lager". After "-es" it is unclear whether one letter or two must go, as in
  // "Hauses", so that is left alone, and so is a thing with adjectives.
  if (behind === "des") return !described && /[^se]s$/.test(noun) ? noun.slice(0, -1) : null;
  // "warmen und kalten " becomes "warme und kalte "; numbers pass unchanged.
  const adjectives = described.replace(/e[nr] /g, "e ");
  // This must come before the test for "der": "der Angehörigen" has the n as well, but the object
  // without an article is "Angehörige".
  if (WAS_ADJECTIVE.test(noun)) return adjectives + noun.slice(0, -1) + kind;
  // Behind "der" the noun already has the form of the object, so only what follows "von" has to be
  // looked up in the lists.
  if (behind === "der" || !/n$/.test(noun) || KEEPS_N.test(noun)) return adjectives + noun + kind;
  return LOSES_N.test(noun) ? adjectives + noun.slice(0, -1) + kind : null;
}

/** "Kundenberatung am Telefon" as "Kunden am Telefon beraten". */
const THINGS: Record<string, string> = Object.fromEntries(
  wordsOf(`Akten,Akten Daten,Daten Gäste,Gäste Kunden,Kunden Maschinen,Maschinen Medikamenten,Medikamente Patienten,Patienten
    Pflanzen,Pflanzen Rechnungs,Rechnungen Regal,Regale Termin,Termine Tier,Tiere Waren,Waren Zimmer,Zimmer`).map(
    (row) => row.split(","),
  ),
);
/**
 * The keys of THINGS are the forms used inside a compound, the values the plurals told:
 * "Medikamentenausgabe" splits into "Medikamenten" and "ausgabe" and becomes "Medikamente
 * ausgegeben".
 */
const COMPOUND = new RegExp(
  `^(${Object.keys(THINGS).join("|")})(\\p{Ll}+)((?: (?:am|an|im|in|auf|bei|beim|vor) .+)?)$`,
  "u",
);
/** "Unterricht für Gitarre an der Musikschule", "Kochen in der Kantine" */
const LESSONS = /^Unterricht (?:für|in) (\p{Lu}\p{L}+(?: und \p{Lu}\p{L}+)?)((?: (?:an|in|am|im) .+)?)$/u;
/**
 * Only these four nouns are told without an object.
 */
const AT_PLACE = /^(Kochen|Backen|Bedienen|Putzen) ((?:am|im|in|auf|bei|beim) [^,]+)$/u;

/** The verb of a noun, in the form in which the line tells it. */
type Telling = (noun: string) => string | undefined;

const participleIn: Telling = (noun) => PARTICIPLES.get(noun);

/**
 * These are nouns whose verb the endings in infinitiveIn would get wrong: "Annahme" would become
 * "annahmeen" and "Leerung" "leern".
 */
const INFINITIVES = new Map(
  wordsOf(`Analyse,analysieren Annahme,annehmen Aufnahme,aufnehmen Ausgabe,ausgeben Eingabe,eingeben Ernte,ernten
    Kontrolle,kontrollieren Entgegennahme,entgegennehmen Leerung,leeren Abgabe,abgeben Demontage,demontieren Montage,montieren Pflege,pflegen Produktion,produzieren Reparatur,reparieren
    Transport,transportieren Vergabe,vergeben`).map((row) => row.split(",") as [string, string]),
);

/** "Reinigung" hides "reinigen", "Lieferung" "liefern" and "Behandlung" "behandeln". */
const infinitiveIn: Telling = (noun) => {
  // Both tellings know the same nouns. Without this test any tail of a compound would be given an
  // invented verb.
  if (!PARTICIPLES.has(noun)) return undefined;
  const stem = noun.toLowerCase().replace(/ung$/, "");
  // Nouns like "Kochen" are the infinitive already and need only the small letter. "-tion" is cut
  // for the test because "Organisation" also ends in n but is no verb.
  if (INFINITIVES.has(noun) || /n$/.test(noun.replace(/tion$/, ""))) return INFINITIVES.get(noun) ?? stem;
  if (/tion$/.test(noun)) return stem.replace(/ation$/, "ieren");
  // The lookbehind spares "-ier": "kalibrier" must become "kalibrieren", while "liefer" takes only
  // an n.
  if (/(?<!i)er$/.test(stem)) return `${stem}n`;
  // An l behind most consonants has lost its e: "behandl" gives "behandeln". Behind a vowel or a
  // second l it has not: "bestell" gives "bestellen".
  return /[^aeiouäöühlr]l$/.test(stem) ? stem.replace(/l$/, "eln") : `${stem}en`;
};

/**
 * Tries the forms that need no "von", "der" or "des". Null means that none of them fits, and
 * asDone then goes on to its other patterns.
 */
function plainlyDone(duty: string, told: Telling): string | null {
  const [, things = "", work = "", where = ""] = COMPOUND.exec(duty) ?? [];
  const done = told(capitalised(work));
  // The tail begins small inside the compound but the tables have capitals, hence the capitalised
  // lookup. With "und" or a comma in the place, it is open what the second part belongs to.
  if (done) return / und |,/.test(where) ? null : `${THINGS[things]}${where} ${done}`;
  const [, subject, school = ""] = LESSONS.exec(duty) ?? [];
  if (subject) return / und |,/.test(school) ? null : `${subject}${school} unterrichtet`;
  const [, cooking = "", place] = AT_PLACE.exec(duty) ?? [];
  return place && !place.includes(" und ") ? `${place} ${told(cooking)}` : null;
}

/**
 * Tries the forms from the narrowest to the widest and returns the first that fits. Null means the
 * duty cannot be told with certainty.
 */
function asDone(duty: string, told: Telling): string | null {
  const plainly = plainlyDone(duty, told);
  if (plainly) return plainly;
  const [, share = "", at] = SHARE.exec(duty) ?? [];
  // The telling is compared by identity, so callers must pass infinitiveIn itself and no wrapper
  // around it.
  if (at && told === infinitiveIn) return null;
  if (at) return /,| und | sowie /.test(at) ? null : `${at} ${SHARES.get(share)}`;
  const [, work, again = ""] = AND_OF_THESE.exec(duty) ?? [];
  if (work) {
    const done = asDone(work, told);
    // The first part is told by the same function: "Durchführung von Analysen" gives "Analysen
    // durchgeführt", and "dokumentiert" is added. A part that already has an "und" is refused, as
    // a second one would blur the line.
    return done && !done.includes(" und ") ? `${done} und ${told(again)}` : null;
  }
  const [, noun = "", first = "", more = "", thing, where = ""] = DESCRIBED.exec(duty) ?? [];
  if (thing && !NO_ADJECTIVE.test(first) && !SAYS_NOTHING.test(thing)) {
    // "aller" needs other endings behind it: "aller neuen Räume" is "alle neuen Räume", but
    // "kleiner roter Autos" is "kleine rote Autos".
    const isAll = /^(?:aller|sämtlicher)$/.test(first);
    const described = `${isAll ? "alle" : first.slice(0, -1)} ${more.replace(/e[nr] /g, isAll ? "en " : "e ")}`;
    // Behind "unserer neuen" may stand one thing or several.
    const isOpen = !isAll && more.includes("en ");
    // "Angehöriger" is turned to "Angehörigen" for the test, because such a noun would need a new
    // ending and here the thing is copied as it stands.
    return isOpen || WAS_ADJECTIVE.test(thing.replace(/r$/, "n")) || /,| und | sowie /.test(where)
      ? null
      : `${described}${thing}${where} ${told(noun)}`;
  }
  const [, nouns = "", behind = "", rest = ""] = DUTY.exec(duty) ?? [];
  const place = PLACE.exec(rest)?.[0] ?? "";
  // "von warmen und kalten Speisen" are one thing.
  const things = rest.slice(0, rest.length - place.length).split(/(?<=\p{Lu}[\p{L}-]*)(, | und | sowie )/u);
  // The split keeps its separators, so things stand at even places and separators at odd ones. If
  // the last separator is a comma, no "und" closes the list and its end is unclear.
  const isOpenList = things.length > 1 && things.at(-2) === ", ";
  if (
    !nouns ||
    isOpenList ||
    /[,:]|(?<!-|innen|vor) und /.test(place) ||
    things.slice(1).some((one) => MAY_BE_DUTY.test(one))
  )
    return null;
  // Only the first of several has the article.
  if (things.length > 1 && behind !== "von") return null;
  // Separators pass through untouched, so the join below restores the list as it was written.
  const objects = things.map((one, index) => (index % 2 ? one : asObject(one, behind)));
  // A null object counts as "no people" and ends here as well.
  if (OF_PEOPLE.test(nouns) && objects.some((object, index) => index % 2 === 0 && !PEOPLE.test(object ?? "")))
    return null;
  // It has a verb of its own.
  if (endsWithDeed(place)) return null;
  const deeds = nouns.replace(new RegExp(NOUN, "gu"), (noun) => told(noun) ?? noun);
  // One thing without a certain form gives up the whole duty. Otherwise "Wartung und Reinigung der
  // Maschinen" gives "Maschinen gewartet und gereinigt".
  return objects.includes(null) ? null : `${objects.join("")}${place} ${deeds}`;
}

export const dutyAsDeed: Rule = {
  kind: "opening",
  apply(sentence, { tense }) {
    // The full stop is cut off first because the patterns are tied to the end of the line; it is
    // put back at the end.
    const stop = sentence.endsWith(".") ? "." : "";
    if (tense === "unsure") return sentence;
    const told = tense === "past" ? participleIn : infinitiveIn;
    // Both wrappers must go before the split, since the patterns for a duty expect its noun at the
    // very start.
    const duties = (stop ? sentence.slice(0, -1) : sentence).replace(MADE, "").replace(IN_CHARGE, "");
    const deeds = duties.split(NEXT_DUTY).map((duty) => asDone(duty, told));
    if (deeds.includes(null)) return sentence;
    // "sowie" keeps the deeds apart when one has its own "und": "Büros gereinigt sowie Maschinen
    // gewartet und repariert".
    const and = deeds.some((deed) => deed?.includes(" und ")) ? " sowie " : " und ";
    // With a single deed the first part is empty and is filtered out, so no joining word is left
    // in front. Three deeds give "A, B und C".
    return capitalised([deeds.slice(0, -1).join(", "), deeds.at(-1)].filter(Boolean).join(and)) + stop;
  },
};
