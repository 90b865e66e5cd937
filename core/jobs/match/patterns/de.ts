import type { PostingPatterns } from "./patterns";

// biome-ignore format: lists to read
export const GERMAN: PostingPatterns = {
  headings: {
    tasks: [
      "-aufgabe-", "tätigkeit-", "aufgabengebiet", "aufgabenbereich", "einsatzgebiet", "dein job", "ihr job", "der job", "deine rolle", "ihre rolle",
      "deine mission", "stellenbeschreibung", "kurzbeschreibung", "was du machst", "was sie tun", "was du tust", "das machst du", "das tun sie", "dein alltag",
      "verantwortung", "verantwortlichkeiten",
    ],
    needs: [
      "-profil", "mitbring-", "bringst … mit", "bringen … mit", "bringst", "zeichnet … aus", "wünschen wir", "wir wünschen", "wir erwarten", "erwarten wir",
      "erwartet werden", "anforderung-", "-voraussetzung-", "qualifikation-", "wen wir suchen", "du passt", "sie passen", "auf dich, wenn", "auf sie, wenn", "=wenn du", "=wenn sie",
      "damit überzeug-", "überzeugst", "überzeugen sie", "das solltest du", "das sollten sie", "kenntnisse", "muss",
      "über dich", "über sie", "=du", "=sie",
    ],
    welcome: ["von vorteil", "wünschenswert", "pluspunkt-", "idealerweise", "das wäre schön", "gern gesehen", "punktest du", "kann"],
    other: [
      "biete-", "angebot", "-paket", "bekommst", "bekommen sie", "freuen", "vorteile", "benefits", "über uns", "wer wir sind", "wir über uns", "das sind wir",
      "kontakt", "ansprechpartner-", "bewerbung", "bewerben", "so geht es weiter", "vergütung", "gehalt", "warum", "es erwartet", "gibt's", "gibt es", "=wir", "rahmenbedingungen",
      "konditionen", "zusatzleistungen",
    ],
  },
  opensQuestion: ["was", "wer", "wen", "wie", "warum", "womit", "worauf", "darauf", "das bringst", "das bringen", "das erwartet", "das bieten"],
  opensHeading: [
    "das", "damit", "ihr", "ihre", "dein", "deine", "unser", "unsere",
    "über", "von vorteil", "muss", "kann", "zu ihren", "zu deinen", "es erwartet",
  ],
  fillsHeading: ["und", "&", "der", "die", "das", "für", "ihr", "ihre", "dein", "deine", "unser", "unsere", "fachliche", "persönliche"],
  opensShortHeading: ["du", "sie"],
  we: ["wir"],
  needs: [
    "-erfahrung-", "-praxis", "-kenntnis-", "-wissen", "ausbildung", "-ausbildung", "ausgebildet-", "abgeschlossen-", "gelernt-", "studium", "-studium", "-abschluss", "-schein",
    "führerschein-", "fahrerlaubnis-", "befähigung", "approbation", "examen", "-examen", "nachweis-", "-zeugnis", "zertifikat-", "qualifikation", "zulassung",
    "-bereitschaft", "bereit", "-fähigkeit", "-keit", "belastbar-", "teamfähig-", "zuverlässig-", "freundlich-", "flexib-", "sicherer umgang", "sicher im", "sicher in",
    "versiert-", "vertraut mit", "fließend", "verhandlungssicher", "muttersprach-", "in wort und schrift", "verfügen sie", "sie verfügen", "du verfügst", "besitzen", "besitzt",
    "bringen … mit", "bringst … mit", "mitbringen", "setzen wir voraus", "vorausgesetzt", "voraussetzung", "erforderlich", "notwendig", "zwingend", "unabdingbar",
    "idealerweise", "mindestens", "freude an", "spaß an", "interesse an", "leidenschaft für", "gespür für", "talent", "sie haben", "du hast", "sie sind", "du bist",
    "sie können", "du kannst", "sie sprechen", "du sprichst", "sie kennen", "du kennst", "sie beherrschen", "du beherrschst", "sie mögen", "du magst",
    "sie arbeiten gern", "du arbeitest gern", "kein problem", "schwindelfrei", "-sprachig", "geschickt", "eigener pkw", "eigenes auto", "-anerkennung", "brauchst du", "du brauchst", "brauchen sie", "sie brauchen", "wir erwarten", "erwarten wir", "niveau",
  ],
  welcome: [
    "von vorteil", "idealerweise", "schön wäre", "wäre super", "wäre toll", "umso besser", "kein fehler", "wünschenswert", "willkommen", "gern gesehen", "gerne gesehen", "pluspunkt-", "nicht zwingend", "nicht erforderlich", "kein muss", "wäre schön",
    "ist ein plus", "sind ein plus", "wäre ein plus", "wären ein plus", "ist ein großes plus", "sind ein großes plus", "ist ein grosses plus", "sind ein grosses plus", "hilft", "hilfreich",
  ],
  obliges: [
    "muss", "müssen", "müsste-", "brauchst", "brauchen sie", "sie brauchen", "erforderlich", "notwendig", "zwingend", "unabdingbar", "voraussetzung", "vorausgesetzt", "setzen … voraus", "wichtig ist", "ohne … geht",
    "bringen … mit", "bringst … mit", "mitbringen", "sie haben", "du hast", "verfügen sie", "sie verfügen", "du verfügst", "sollten sie", "solltest du", "wir erwarten", "erwarten wir", "wir wünschen", "wünschen wir", "kein problem",
  ],
  unprovable: [
    "freundlich-", "zuverlässig-", "belastbar-", "teamfähig-", "-bereitschaft", "bereitschaft", "freude an", "freude am", "spaß an", "spaß am", "interesse an", "leidenschaft", "gespür", "einfühlungsvermögen", "arbeitsweise",
    "auftreten", "motivation", "motiviert-", "flexib-", "pünktlich-", "sorgfalt", "sorgfältig-", "selbständig-", "selbstständig-", "engagement", "körperlich-", "schwindelfrei", "eigener pkw", "eigenes auto", "führungszeugnis",
    "masern-", "impf-", "teamgeist", "humor", "zahlenverständnis", "organisationstalent", "kein problem",
  ],
  leadsIn: ["und", "wir wünschen uns", "wünschen wir uns", "idealerweise", "sie bringen", "du bringst", "sie haben", "du hast", "haben", "hast", "sie verfügen über", "du verfügst über", "wir erwarten", "sie sind", "du bist", "den", "einen", "eine", "ein", "dass sie", "dass du", "wichtig ist", "brauchen sie", "brauchst du"],
  offers: [
    "urlaub-", "gehalt", "vergütung", "bezahlung", "stundenlohn", "lohn", "euro", "nach tarif", "tariflich-", "-zuschuss", "zuschuss", "zuschüsse", "-versorgung",
    "jobrad", "jobticket", "deutschlandticket", "-rabatt-", "rabatte", "-geld", "-zulagen", "-prämie-", "kostenlos-", "kostenfrei-", "flexible arbeitszeit-", "gleitzeit",
    "unbefristet-", "befristet-", "besoldung", "-parkplätze", "parkplätze", "arbeitsklima", "betriebsklima", "arbeitskleidung", "einarbeitung", "homeoffice", "kantine", "obst", "kein- wochenend-", "kein- schicht-", "wochenende frei", "wochenenden frei", "samstag frei", "haben sie frei", "hast du frei",
    "wir bieten", "wir zahlen", "wir übernehmen", "wir geben", "sie erhalten", "du erhältst", "du bekommst", "sie bekommen", "wir freuen uns", "freuen wir uns",
    "beginn:", "vertrag:", "arbeitszeit:", "eintrittstermin",
  ],
  applying: [
    "bewerbung-", "bewerben", "bewirb", "ansprechpartner-", "rufen sie", "ruf an", "kontakt:", "anschreiben", "lebenslauf", "ihre unterlagen", "deine unterlagen",
    "hören von uns", "hörst von uns", "von uns hören", "melden uns", "melden wir uns", "antwort innerhalb", "antwort binnen", "rückmeldung innerhalb",
    "auswahlverfahren", "schwerbehinderte menschen werden", "bevorzugt berücksichtigt",
  ],
  employer: [
    "betreff:",     "unser-", "wir", "gegründet", "familienbetrieb", "familienunternehmen", "sucht", "suchen", "beschäftigt", "hat seit", "wächst", "ist ein", "ist eine", "ist der", "ist die",
    "moin", "hallo", "verstärken sie", "verstärke unser", "zum nächstmöglichen",
  ],
  asks: ["du", "sie haben", "sie sind", "voraus", "wir erwarten", "erwarten wir", "wir wünschen", "wünschen wir", "jemanden, der", "jemanden, die", "menschen, die", "menschen mit"],
  does: ["sie", "du", "ihr schwerpunkt", "ihre aufgabe ist", "deine aufgabe ist", "im mittelpunkt"],
  colleagues: [
    "mit unterstützung", "zusammen mit", "gemeinsam mit", "zusammenarbeit mit", "zusammenarbeiten mit", "in abstimmung mit", "abstimmung mit", "absprache mit", "abstimmen mit", "stimmst … mit",
    "stimmen … mit", "schnittstelle zu", "schnittstelle zwischen", "unterstützung des", "unterstützung der", "unterstützen den", "unterstützen die", "berichten an", "berichtest an", "kontakt zu",
    "austausch mit",
  ],
  hours: [
    "schicht-", "-schicht", "-schichten", "-schichtbetrieb", "nachtarbeit", "nachtdienst-", "wochenend-", "wochenende", "sonn- und feiertag-", "feiertag-", "rufbereitschaft",
    "bereitschaftsdienst-", "abenddienst-",
  ],
};
