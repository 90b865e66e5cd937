// "Gäste bedienen, Tische eindecken" as "Gäste bedient, Tische eingedeckt". The whole line is turned, or nothing of it.
import { anyOf, capitalised, type Rule, uncapitalised, wordsOf } from "../rule";

/**
 * Compounds need no entry of their own: "einräumen" is found through "räumen", because
 * participleOf looks up what follows a prefix.
 */
const REGULAR = new Set(
  wordsOf(`arbeiten bauen basteln beantworten bearbeiten bedienen begleiten bereiten beschriften bestellen betreuen bohren buchen bügeln
    decken düngen entfernen ernten erklären ersetzen erstellen führen füllen füttern holen jäten kaufen kehren kleben kochen lagern leeren
    legen leiten liefern löten machen mahnen mähen malen mischen nähen ölen packen pflanzen pflegen planen polieren prüfen putzen
    rasieren räumen reinigen richten rühren sammeln saugen schalten schmieren schrauben schulen schweißen setzen sorgen spülen stapeln
    stellen streuen suchen tauschen teilen unterrichten unterstützen verkaufen verkabeln verpacken verteilen warten wechseln wickeln wischen würzen zahlen
    zählen kneten formen färben föhnen flicken misten rösten schälen kratzen fegen dämmen fräsen drehen hobeln
    löschen melden stempeln stricken häkeln testen tippen zapfen grüßen`),
);
/**
 * Looked up before the rule for regular verbs. "öffnen" and "zeichnen" stand here for their extra
 * e, as the rule would make "geöffnt" of the first.
 */
const IRREGULAR = new Map(
  wordsOf(`backen,gebacken beraten,beraten beziehen,bezogen binden,gebunden braten,gebraten bringen,gebracht empfangen,empfangen
    entladen,entladen fahren,gefahren geben,gegeben
    gießen,gegossen giessen,gegossen helfen,geholfen heben,gehoben lesen,gelesen singen,gesungen wiegen,gewogen graben,gegraben halten,gehalten laden,geladen melken,gemolken messen,gemessen
    nehmen,genommen öffnen,geöffnet schleifen,geschliffen schließen,geschlossen schliessen,geschlossen
    schneiden,geschnitten schreiben,geschrieben streichen,gestrichen tragen,getragen waschen,gewaschen
    zeichnen,gezeichnet ziehen,gezogen`).map((row) => {
    const [infinitive = "", participle = ""] = row.split(",");
    return [infinitive, participle];
  }),
);
/**
 * Prefixes that come off the verb. Four letters must follow, so "abtun" does not fit. The same
 * pattern strips participles in isHandiwork, where "aufgebaut" is looked up as "gebaut".
 */
const PREFIX = new RegExp(
  `^${anyOf("ab an auf aus bereit durch ein her mit nach um vor weg weiter zu zusammen")}(?=\\p{L}{4})`,
  "u",
);

/**
 * Tries the irregular table, the regular rule, a fixed prefix and then a separable one, calling
 * itself on the shorter rest. "vorbereiten" leaves "bereiten", which gives "bereitet" and so
 * "vorbereitet". Null means that the verb is not known, and callers then leave the text alone.
 */
function participleOf(infinitive: string): string | null {
  const irregular = IRREGULAR.get(infinitive);
  if (irregular) return irregular;
  if (REGULAR.has(infinitive) || /.{2}ieren$/.test(infinitive)) {
    // "decken" loses "en", but "wickeln" only its n, which keeps the e for "gewickelt".
    const stem = infinitive.replace(/e?n$/, "");
    // A stem in t or d needs an e before the ending: "arbeit" gives "arbeitet".
    const whole = `${stem}${/[td]$/.test(stem) ? "e" : ""}t`;
    return /^(?:be|ent|er|ver|unter)|ieren$/.test(infinitive) ? whole : `ge${whole}`;
  }
  // "verlegen" has no "ge" of its own.
  const [, fixed, rest = ""] = /^(be|ent|er|ver|zer)(\p{Ll}{4,})$/u.exec(infinitive) ?? [];
  // "verlegen" leaves "legen", whose "gelegt" drops its "ge" to make "verlegt". With an unknown
  // rest the search goes on below.
  const bare = fixed && participleOf(rest);
  if (bare) return fixed + bare.replace(/^ge/, "");
  // Here the "ge" stays, between prefix and stem: "ein" and "geräumt" give "eingeräumt".
  const prefix = PREFIX.exec(infinitive)?.[0];
  const participle = prefix && participleOf(infinitive.slice(prefix.length));
  return participle ? prefix + participle : null;
}

export const HANDIWORK = new Set([...REGULAR, ...IRREGULAR.keys()].map(participleOf));

/** Work that is done with one's own hands: "gestrichen", "aufgebaut"; nobody's "eröffnet". */
export const isHandiwork = (participle: string) =>
  /.{3}iert$/.test(participle) ||
  HANDIWORK.has(participle) ||
  HANDIWORK.has(participle.replace(PREFIX, "")) ||
  HANDIWORK.has(participle.replace(/^(?:be|ver|zer|ent)/, "ge"));

/**
 * False also for a real infinitive that participleOf cannot resolve, such as "essen".
 */
export const isInfinitive = (word: string) => participleOf(word) !== null;

/**
 * Takes a piece that is one capitalised word: "Kochen" gives "gekocht", while "Garten" gives null
 * for want of such a verb.
 */
const aloneAsDeed = (piece: string) => (/^\p{Lu}\p{Ll}+n$/u.test(piece) ? participleOf(uncapitalised(piece)) : null);

/** "Kochen und Küche geputzt": half of it is still an infinitive. */
export const hasLooseInfinitive = (sentence: string) =>
  /(?<!\p{L})\p{Ll}+(?:t|en)\.?$/u.test(sentence) &&
  !participleOf(/\p{Ll}+(?=\.?$)/u.exec(sentence)?.[0] ?? "") &&
  sentence
    .split(/, | und | sowie /)
    .slice(0, -1)
    .some(aloneAsDeed);

/** There the infinitive hangs on another word. */
const GOVERNED = new RegExp(
  `(?<!\\p{L})${anyOf(`ich wir sie es zu um lassen lässt liess? ließ(?:en)? kann konnten? können könnten? darf durften? dürfen muss mussten?
    müssen soll sollten? sollen will wollten? wollen möchten? wird werden wurden? oder beim zum vom von das was wie dass weil wenn damit wobei`)}(?!\\p{L})`,
  "iu",
);

export const infinitivesAsDeeds: Rule = {
  kind: "opening",
  apply(sentence, { tense }) {
    // The first word must be capitalised and have a space behind it, so a lone "Kochen" stays as
    // it is.
    if (tense !== "past" || GOVERNED.test(sentence) || !/^\p{Lu}\S* /u.test(sentence)) return sentence;
    const stop = sentence.endsWith(".") ? "." : "";
    // "Pakete zustellen, dabei immer freundlich"
    const [how = ""] =
      /, (?:dabei|immer|stets|auch|teils|meist) (?:(?!\p{Ll}+(?:en|ern|eln)(?:$|[,.]))[^,.])+\.?$/u.exec(sentence) ??
      [];
    // The trailing remark already contains the full stop, which is why the end puts back either
    // the remark or the stop, not both.
    const told = how ? sentence.slice(0, -how.length) : stop ? sentence.slice(0, -1) : sentence;
    // The group keeps the separators, which land on the odd indexes, so that joining restores them
    // unchanged.
    const pieces = told.split(/(, | und )/);
    const deeds = pieces.map((piece, index) => {
      if (index % 2) return piece;
      const [verb = ""] = /\p{Ll}+$/u.exec(piece.slice(piece.lastIndexOf(" ") + 1)) ?? [];
      // The lower-case run must be a whole word: "Wände Streichen" yields only "treichen" and is
      // refused.
      const participle = piece.endsWith(` ${verb}`) || piece === verb ? participleOf(verb) : null;
      // "Kochen und Küche putzen": written as a noun, it is a deed of its own.
      const alone = aloneAsDeed(piece);
      // "Kochen, Putzen" becomes "Gekocht, geputzt": only the first piece opens the line.
      if (alone) return index ? alone : capitalised(alone);
      if (participle) return piece.slice(0, piece.length - verb.length) + participle;
      // "Brot und Brötchen backen" has two things and one verb.
      return pieces[index + 1] === " und " &&
        /\p{Lu}/u.test(pieces[index + 2] ?? "") &&
        !/(?:^| )\p{Ll}+(?:en|ern|eln)$/u.test(piece)
        ? piece
        : null;
    });
    // One null among the pieces gives back the sentence untouched, so tenses are not mixed.
    return deeds.includes(null) ? sentence : deeds.join("") + (how || stop);
  },
};
