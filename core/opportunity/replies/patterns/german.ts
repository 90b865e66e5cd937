/*
 * Gives the German wording by which a reply to an application is recognised as a refusal, an
 * invitation, an automatic notice and other such acts. Shared parts for days, hours, meetings,
 * posts and papers come first, and GERMAN combines them with wording of its own into one table of
 * the same type as the English one. Nouns, too, are written in lower case and no expression
 * ignores case, so a text has to be in lower case first. Many expressions leave out word
 * boundaries, because German joins words and inflects them.
 */
import { around, noneOf, type ReplyPatterns } from "./patterns";

/**
 * The \w* takes in endings such as "keine", "keinen" and "niemanden", while "nichts" does not
 * match. Some wording is good or bad news only through this: "zusage" appears in both refuses and
 * offersJob. "wir können ihnen keine zusage geben" has NOT, ADDRESSED and "zusage" for a refusal,
 * and the same "keine" is the exception that keeps it from being an offer. invites and praises
 * test for "nicht" on their own and do not follow a change here.
 */
const NOT = /\b(?:nicht|kein\w*|niemand\w*|ohne)\b/;
/**
 * Formal and informal address together. In lower case the formal "Sie" looks the same as the word
 * for "she" or "they", so this is a weak sign and its rule in refuses also needs NOT and a telling
 * phrase. "bewerbung" stands in for the person, as in "die bewerbung wird nicht berücksichtigt",
 * where no pronoun occurs.
 */
const ADDRESSED = /\b(?:sie|ihnen|ihre?[mnrs]?|dich|dir|deine?[mnrs]?|bewerbung)\b/;
/**
 * "gespräch" and "interview" have no boundary, so that "vorstellungsgespräch" and
 * "telefoninterview" are found as well. "sprechen" must keep its own: without it "entsprechen"
 * would count as a meeting, a verb that refusals use for a profile that does not meet the
 * requirements. The optional "zu" and spaces cover "kennenlernen", "kennenzulernen" and "kennen zu
 * lernen". The first rule of asks passes this to noneOf, so a word added here also takes questions
 * away from asks.
 */
const MEETING =
  /gespräch|interview|kennen(?: ?zu)? ?lernen|\bprobe(?:arbeit|tag|schicht|stunde)|hospitation|hospitieren|schnupper|\bvorbei|mit(?:zu)?arbeiten|\breden wir\b|zusammensetzen|\bsprechen\b|auswahltag|\bkaffee\b|\b(?:komm|kommen sie|kommst du) (?:doch|bitte|am|um|gerne?|einfach|zu uns|morgen|mal)\b|telefonat|videocall|\b(?:call|treffen|besuch|assessment)\b|persönlich|unterhalten/;
/**
 * A weekday or an hour counts as a proposal here, because a German invitation may simply state the
 * appointment: "ihr gespräch ist am dienstag" has "gespräch" for MEETING, "dienstag" for this and
 * "ihr" for the address. Words such as "gerne", "zeit" and "möchte" are far too common to mean
 * anything alone, so this belongs only beside MEETING. "laden" and "lade" are listed apart from
 * "einlad" because the verb splits, with its "ein" at the end of the sentence.
 */
const PROPOSAL =
  /\beinlad|\blad(?:en?|e ich)\b|\beingeladen\b|\b(?:möchte|würde)n?\b|\bgerne?\b|\bpass(?:t|en|te)\b|\bhätte(?:n|st)?\b|\bzeit\b|\bkönnte(?:n|st)? (?:sie|du)\b|\b(?:komm|kommen sie)\b|\bvereinbar|\bvorschl|\bschlage\b|\bbuchen\b|\bwählen sie\b|\bfreuen? (?:uns|mich) (?:auf|darauf|sie)\b|\bnächste[rn]? schritt\b|\blust\b|\bwäre\b|\bschauen sie\b|\bbegrüßen\b|\bfindet\b|\b(?:montag|dienstag|mittwoch|donnerstag|freitag|samstag|morgen|\d{1,2}(?:[:.]\d\d)? uhr)\b/;
/**
 * A string for MOMENT, which adds the boundaries. The optional ending reads "dienstagvormittag" as
 * a day, and "mittwoch" has its own entry because it does not end in "tag". MOMENT refuses a
 * further letter after the day, so "montags", which speaks of every Monday, is no appointment. In
 * "von dienstag bis donnerstag" neither day counts: the first stands after "von", the second after
 * "bis".
 */
const DAY =
  "(?:(?:mon|diens|donners|frei|sams|sonn)tag(?:vormittag|nachmittag|abend)?|mittwoch|morgen|übermorgen|nächste[rn]? woche|diese woche)";
/**
 * The exception in asksForTime, for sentences that already name a time. It has no boundary around
 * the weekdays, so "dienstagvormittag" and "samstags" count too, and unlike the English one it
 * also takes an hour, as in "10 uhr". "nächste woche" is left out, so "wann hätten sie nächste
 * woche zeit?" still asks for a time.
 */
const WEEKDAY = /(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|\bmorgen\b|\d uhr/;
/**
 * With "uhr" the minutes may follow a colon, a point or be missing; without it only the colon will
 * do. So "14:30" is an hour, but "14.05" is not, since German writes its dates with points. The
 * English HOUR accepts the point and has to sort dates out afterwards. The numbers are not checked
 * for range.
 */
const HOUR = "(?:\\d{1,2}(?:[:.]\\d\\d)? uhr|\\d{1,2}:\\d\\d)";
/** Not one by which something is due, nor opening hours. */
const MOMENT = new RegExp(
  `(?<!\\b(?:bis|bis zum|ab|seit|von|vor|und|letzten|am letzten) )\\b(?:${DAY}|${HOUR})(?! (?:bis|-|–)|\\w)`,
);
/**
 * Its rule in invites asks for no question mark, so a day alone is not enough: "wir erwarten sie
 * am dienstag um 10 uhr" qualifies through "sie" and "10 uhr". A deadline such as "bis 17 uhr" is
 * dropped by the lookbehind, and so is the end of "zwischen 9 und 17 uhr", through "und". The rule
 * also excepts "unter", which often goes with a telephone number and the hours at which someone
 * answers it.
 */
const EXACT_HOUR = new RegExp(`(?<!\\b(?:bis|ab|seit|von|vor|und|-|–) )\\b${HOUR}(?! (?:bis|-|–))`);
/** What may happen at an hour without being a meeting. */
const OTHER_APPOINTMENTS =
  /\b(?:anfangen|beginn\w*|starten|arbeiten|schicht\w*|senden|schicken|einreichen|hochladen|frist|sprechzeiten|öffnungszeiten|erreichbar|zurück)\b/;
/** What goes wrong between people who write to each other. */
const MISHAP =
  /erreich|öffnen|lesbar|anhang|antwort|gemeldet|melden|link|portal|technisch|verzöger|\bspät|früher|\bzeit|\bnoch\b|zuständig|adresse|telefon|einzeln|individuell|termin|datum|\btag\b|\bda\b|büro|haus/;
/**
 * Set into one long expression in refuses that allows for German word order: the verb may follow
 * the post, as in "die stelle ist leider bereits besetzt", or come at the end after "nicht", as in
 * "wir können die stelle nicht besetzen". The gaps there have no length limit, unlike the English
 * ones, but stop at a point, a question mark or an exclamation mark.
 */
const POST = "(?:stelle|position|ausschreibung|vakanz|job|(?:ausbildungs|studien|praktikums)?platz|posten|praktikum)";
/**
 * Mostly bare stems, so "arbeitszeugnisse", "bewerbungsunterlagen" and "referenzen" are found
 * without entries of their own. "brief" is bound only at its end: "meisterbrief" matches,
 * "briefing" does not. Papers are also named when they have merely arrived, so asksForPapers wants
 * a request and a verb beside them: "bitte senden sie uns ihre zeugnisse" has "bitte", "senden"
 * and "zeugnis".
 */
const PAPERS =
  /zeugnis|unterlagen|referenz|nachweis|arbeitsprobe|portfolio|lebenslauf|anschreiben|bescheinigung|zertifikat|urkunde|gesellenbrief|\bkopien?\b|führungszeugnis|formular|\bpdf\b|anhang|dokument|dossier|fragebogen|ausweis|approbation|\bfotos?\b|diplom|brief\b/;

/**
 * Some rules use .* to join the parts of a split verb: "wir laden sie herzlich zu einem gespräch
 * ein" is caught by "laden" and the closing "ein". The first rule of refuses excepts "termin" and
 * "gespräch" before "absagen", since "wir müssen den termin leider absagen" calls off a date and
 * not the applicant. In JavaScript \b and \w know only ASCII letters unless the flags say
 * otherwise, so an expression that must run through words with umlauts has to name them, as
 * [\w.äöü]+ does in asksForTime. Keep this in mind when adding words.
 */
export const GERMAN: ReplyPatterns = {
  courtesy:
    /\bfreuen? (?:wir )?(?:uns|mich) (?:\w+ )?über ihre?n?\b[^.!?;,]*|\b(?:danke?n?|dankeschön)\b[^.!?;,]*?(?=\b(?:aber|jedoch|und (?:wir|ich|möchten|würden|laden|freuen|haben|melden))\b|[.!?;,]|$)|\b(?:das|unser|ihr) (?:\w+ )?(?:gespräch|interview|kennenlernen|treffen)\b[^.!?;,]*\b(?:war|hat|haben)\b[^.!?;,]*|\bnach (?:unserem|dem|ihrem|unserer|reiflicher)\b[^.!?;,]*?(?=\b(?:haben|müssen|können|möchten|sind)\b|[.!?;,]|$)/g,
  general: around(
    /\b(?:falls|wenn|sofern|sollten?|sobald|ob|wen|welche)\b[^.!?]*(?:profil|unterlagen|qualifikation|\bwahl\b|auswahl|in ?frage|überzeug|passen|nächste runde|\bwir (?:sie|ihnen|zum|einen?)\b|berücksichtig|erfolgreich|eingeladen|einladen|nichts (?:von uns )?hören|zusage|absage)|\bnur (?:\w+ ){0,3}(?:bewerber|kandidat|personen)|\b(?:geeignete|passende|ausgewählte|infrage kommende)n? (?:bewerb|kandidat)|\b(?:ggf|gegebenenfalls|eventuell|möglicherweise)\b|\b(?:rück)?fragen\b[^.!?]*\b(?:verfügung|gerne?|jederzeit|melden|wenden)\b|\bzur verfügung\b/,
  ),
  pending:
    /\bnoch (?:nicht|kein\w*|etwas|ein(?:ige|en|e)?|im|in|andere|weitere|gespräche|bis|nichts)\b|verzöger|\bdauert\b|\bgeduld|\b(?:ohne (?:ihre?n?|diese[ns]?)|solange|erst wenn|bis sie)\b/,
  routine:
    /\b(?:melden uns|melden wir uns|hören (?:\w+ )?von uns|informieren (?:wir )?sie|bescheid|kommen (?:\w+ ){0,3}auf sie zu|setzen uns|kontaktieren (?:wir )?sie|leiten (?:\w+ )?weiter)\b|datenschutz|\bweitere informationen\b|\bstatus\b|\bkennziffer\b|\breferenznummer\b|rückfragen|\bvertraulich\b|\bgeduld\b|\bbearbeitung\b|\bin kürze\b/,
  signOff:
    /^(?:(?:mit )?(?:freundliche[nm]?|beste[n]?|herzliche[n]?|viele|liebe) (?:grüße[n]?|gruß)|lg\b|vg\b|mfg\b|gruß\b)/,
  acts: {
    refuses: [
      [
        /\babsage\b|\babsagen\b|\babzusagen\b|\babgelehnt\b|\bablehnen\b|\banders entschieden\b|\bfür (?:wen|jemand\w*) ander\w* entschieden\b|\bandere wahl\b|\bnicht bestanden\b|\bgegen (?:eine|ihre|sie)\b.*\bentschieden\b/,
        noneOf(/\b(?:termin|gespräch|interview)\w* (?:leider )?(?:absagen|abzusagen|ablehnen)/),
      ],
      [
        NOT,
        ADDRESSED,
        /berücksichtig|weiter ?verfolg|weiter ?zu ?verfolgen|\bengere\b|in betracht|\bin ?frage\b|\beinstellen\b|\b(?:stelle|platz|position|job|angebot|vertrag|ausbildungsplatz) (?:\w+ )?(?:anbieten|geben|machen)|\beinladen\b|\beinzuladen\b|\bzusage\b|\b(?:positive\w*|gute\w*|erfreuliche\w*) (?:rückmeldung|nachricht|antwort|bescheid)|zusammenarbeit|fortsetz|fortführ|weiterführ|\bausgewählt|\büberzeug|\bfür sie entschieden\b|\b(?:profil|erfahrung|qualifikation|kenntnisse|anforderung|vorstellung)\w*\b.*\b(?:passt|passen|entsprich|entsprechen|entspricht|decken?|ausreich\w*|reich(?:t|en)|erfüllen|überein)|\b(?:entsprich|entspricht|entsprechen|passt|passen|erfüllen)\b.*\b(?:profil|erfahrung|qualifikation|kenntnisse|anforderung|vorstellung|voraussetzung)|\breicht\b.*\bnicht\b|\b(?:keine?|nichts) (?:passende\w* )?(?:aufgabe|stelle|position|platz|beschäftigung)\w*\b.*\banbieten\b/,
      ],
      [
        /\bnicht (?:\w+ ){0,2}(?:geklappt|gereicht)\b|\b(?:passt|klappt) (?:\w+ ){0,4}nicht\b/,
        noneOf(MOMENT, /termin|datum|zeit/),
      ],
      [
        /\b(?:suchen|brauchen|benötigen|nehmen|einstellen|stellen)\b/,
        /\b(?:niemand\w*|keine? (?:weiteren?|neuen?|leute|\w*kräfte|mitarbeiter\w*|bewerb\w*|\w*aushilfen?))\b/,
      ],
      [
        /\bgenug (?:leute|personal|bewerb|\w*kräfte|mitarbeiter)|\bteam ist (?:\w+ )?(?:komplett|vollständig|voll)\b|\bsuchen weiter\b|\b(?:fiel|fällt|ist) (?:unsere |die )?(?:wahl|entscheidung) auf (?:eine|jemand)/,
      ],
      [
        /\bander(?:e[nmrs]?|weitig)\b.*(?:bewerb|kandidat|person|mensch)|\bmitbewerb|\bjemand(?:en|em)?\b|\bintern(?:e[nmrs]?)?\b|\b(?:bewerber|kandidat|wahl)(?:in|en|innen)?\b.*\b(?:deren|dessen|die|der|mit|mehr|besser|näher)\b/,
        /\b(?:entschieden|vorzug|gefallen|ausgewählt|besetzt|nehmen|genommen|eingestellt|gefunden|vergeben|zuschlag|zugesagt|bevorzugt|gegeben|überzeugt)\b/,
      ],
      [
        new RegExp(
          `\\b${POST}\\b[^.!?]*\\b(?:ist|sind|wurde|haben|hat|konnte[n]?|bereits|schon|inzwischen|mittlerweile|leider)\\b[^.!?]*\\b(?:besetzt|besetzen können|vergeben|zurückgezogen|weg|gestrichen|entfallen|geschlossen|nicht mehr (?:\\w+ )?(?:frei|offen|verfügbar|besetzt))\\b|\\b(?:besetzen|vergeben)\\b[^.!?]*\\b${POST}\\b[^.!?]*\\bnicht\\b|\\b${POST}\\b[^.!?]*\\bnicht (?:mehr )?(?:besetzen|zu besetzen|besetzt)\\b|\\b${POST}\\b[^.!?]*\\b(?:entfällt|fällt weg)\\b`,
        ),
      ],
      [
        /\bkeine? (?:freien? |offenen? |passenden? )?(?:stellen?|position(?:en)?|vakanz(?:en)?|plätze|bedarf)\b|\bkeinen bedarf\b/,
      ],
    ],
    seemsToRefuse: [
      [
        /\b(?:leider|bedauer\w*|sorry|schade)\b/,
        /\b(?:nicht|kein\w*|niemand\w*|schon|bereits|ander\w*|zu (?:wenig|viele?|kurz))\b/,
        noneOf(MISHAP),
      ],
      [
        /\b(?:bewerbungsprozess|bewerbungsverfahren|auswahlverfahren|verfahren|auswahl|suche)\b.*\b(?:beenden|beendet|abgeschlossen|eingestellt)\b/,
      ],
    ],
    wishesLuck: [
      [
        /\b(?:alles gute|viel erfolg|viel glück|das beste|erfolg)\b/,
        /\b(?:zukunft|weg|berufsweg|suche|jobsuche|stellensuche|weiterhin|weiteren?|karriere|werdegang)\b/,
      ],
    ],
    offersJob: [
      [
        /\b(?:(?:für|auf) (?:sie|dich) (?:entschieden|gefallen)|(?:sie|du) (?:haben|hast) (?:die|den) (?:stelle|job|platz)|(?:die|den) (?:stelle|job|platz|ausbildungsplatz) (?:\w+ )?anbieten|willkommen im team|arbeitsvertrag|zusage)\b/,
        noneOf(NOT),
      ],
    ],
    invites: [
      [
        /\blad(?:en|e)\b.*\bein\b|\bein(?:zu)?laden\b|\beinladung\b/,
        /\b(?:sie|ihnen|dich|dir)\b/,
        /\b(?:zu|zum|zur|für)\b/,
        noneOf(/\bbewerben\b|talent|newsletter|\bnicht\b/),
      ],
      [/\?/, MOMENT, noneOf(OTHER_APPOINTMENTS)],
      [/\b(?:sie|ihnen|ihre?[nmrs]?|dich|dir)\b/, EXACT_HOUR, noneOf(OTHER_APPOINTMENTS, /\bunter\b/)],
      [MEETING, PROPOSAL, /\b(?:sie|ihnen|ihr|ihre[mnrs]?|dich|dir|du|komm|uns)\b/],
      [/\b(?:buchen|wählen|reservieren)\b.*\btermin|\btermin\w*\b.*\b(?:buchen|auswählen|wählen|reservieren)\b/],
    ],
    asksForTime: [
      [
        /(?<!\bab )\bwann\b|\bterminvorschl|\bihre verfügbarkeit\b|\bwelche[rn]? (?:tag|termin|zeit|uhrzeit)|\bpass(?:t|en) (?:es )?(?:ihnen|dir)\b|\b(?:haben|hätten) sie (?:(?!dieser|jener|der)[\w.äöü]+ ){0,6}zeit\b|\bzeit hätten\b|\btermine mit\b|\bhast du\b.*\bzeit\b/,
        noneOf(/\b(?:anfangen|beginnen|starten|eintreten|eintritt\w*|kündigungsfrist|wechseln)\b/, WEEKDAY),
        /\?|\b(?:nennen|teilen|schreiben|schicken|geben|mitteilen|sagen|vorschläge)\b/,
      ],
    ],
    asksForPapers: [
      [
        PAPERS,
        /\bbitte\b|\b(?:könnten|können|würden) sie\b|\bkannst du\b|\bfehl(?:t|en)\b|\b(?:benötigen|brauchen|bräuchten|bitten)\b/,
        /\b(?:senden|sende|schicken|schick\w*|reichen|einreichen|nachreichen|zukommen|zusenden|zuschicken|nachsenden|hochladen|laden|mailen|ausfüllen|füllen|übermitteln|vorlegen|fehlt|fehlen|benötigen|brauchen|bräuchten)\b/,
        noneOf(/\b(?:sie können|keine originale?|nicht)\b/),
      ],
    ],
    asks: [
      [
        /\?/,
        /\b(?:sie|ihre?[mnrs]?|ihnen|du|dein\w*|gehalt\w*)\b/,
        noneOf(/\b(?:haben sie (?:noch )?(?:fragen|rückfragen)|umfrage|hilfe|feedback)\b/),
        noneOf(MOMENT, MEETING),
      ],
      [
        /\b(?:teilen sie|nennen sie|sagen sie|bestätigen sie|erläutern sie|erklären sie|geben sie|beantworten sie|mitteilen|erläutern|erklären|bestätigen)\b/,
        /\bbitte\b|\b(?:könnten|können|würden) sie\b/,
        /\b(?:ihre?[mnrs]?|ob|wie|wann|welche[mnrs]?|was|uns|mir)\b/,
      ],
      [/\b(?:gehaltsvorstellung|gehaltswunsch|kündigungsfrist|eintrittstermin)/],
    ],
    forbids: [
      [
        /\b(?:nicht (?:mehr|weiter|wieder|erneut)|keine? weiteren?)\b/,
        /\b(?:kontaktieren|anschreiben|schreiben|anrufen|melden|e-?mails?|nachrichten|anfragen|kontaktaufnahme)\b/,
        /\bbitte\b|\b(?:möchten|wünschen|unterlassen|wollen)\b/,
        noneOf(/\b(?:diese|dieser|adresse)\b/),
      ],
    ],
    praises: [
      [
        /\b(?:beeindruckt|beeindruckend|gefällt|gefallen|gefiel|spannend|interessant|großes interesse|angesprochen|überzeugt|begeistert|passt|passen|toll|klasse|hervorragend|toller?|tolles)\b/,
        /\b(?:profil|unterlagen|bewerbung|lebenslauf|erfahrung|werdegang|portfolio|arbeiten|sie|du)\b/,
        noneOf(/\bnicht\b/),
      ],
    ],
    isAway: [
      [
        /\babwesenheit|\babwesend\b|\b(?:nicht im|außer) (?:büro|haus|dienst)\b|\b(?:im|in|aus dem) (?:\w+ )?(?:urlaub|elternzeit|mutterschutz|krankenstand|betriebsferien)\b|\bwieder (?:ab|am|für sie|im|erreichbar)\b|\b(?:ich bin|wir sind)\b.*\b(?:nicht|erst|wieder) (?:\w+ ){0,3}(?:erreichbar|da|zurück)\b|\bbetriebs(?:ferien|urlaub)\b|\b(?:habe|haben) (?:\S+ ){0,5}(?:frei|urlaub)\b|\brückkehr\b|\bdienstreise\b|\b(?:sekretariat|büro|praxis|geschäftsstelle|telefon) .*\bnicht besetzt\b|\b(?:büro|praxis|schule|geschäft|betrieb) (?:ist|bleibt) (?:\w+ ){0,5}geschlossen\b/,
      ],
    ],
    confirmsReceipt: [
      [
        /bewerbung|unterlagen|lebenslauf|nachricht|e-?mail|anfrage/,
        /\b(?:haben (?:\w+ ){0,3}erhalten|ist da|sind da|eingegangen|eingelangt|eingetroffen|angekommen|eingang|erhalt|bekommen|registriert|übermittelt)\b|eingangsbestätigung/,
      ],
      [
        /bewerbung|unterlagen|lebenslauf|profil|angaben|dossier|anliegen|\bsie\b/,
        /\b(?:prüf\w*|sichte\w*|bearbeit\w*|gesichtet|geprüft|durchseh\w*|durchsicht|schauen|anschauen|ansehen)\b/,
        /\b(?:wir|werden|wird|team|personalabteilung|fachabteilung)\b/,
      ],
    ],
    isAutomatic: [
      [
        /\bautomatisch\w*\b|\bnicht auf diese (?:e-?mail|nachricht)\b|\bticket\b|\bdiese (?:e-?mail|adresse|nachricht) .*\bnicht (?:gelesen|überwacht)\b/,
      ],
    ],
    advertises: [
      [/\bnewsletter\b|\bsonderangebot|\brabatt|\babbestellen\b/],
      [/\bihre (?:bestellung|rechnung|lieferung|buchung)\b/],
    ],
    isReturned: [
      [
        /\bunzustellbar|\bnicht zugestellt\b|\bnicht zustellbar\b|\bzustellung (?:ist )?fehlgeschlagen\b|\bempfänger(?:adresse)? (?:\w+ )?(?:unbekannt|nicht gefunden)\b|\bpostfach (?:ist )?voll\b/,
      ],
    ],
  },
  hints:
    /\bleider\b|\bbedauer|\bentschied|\bentscheid|\bander(?:e|en|er) (?:bewerb|kandidat)|gespräch|interview|\beinlad|kennenlern|\bglückwunsch|nächste[rn]? schritt|\btermin|\babsage/,
};
