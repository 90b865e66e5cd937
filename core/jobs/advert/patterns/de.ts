import type { AdvertWords } from "./language";

// biome-ignore format: lists to read
export const de: AdvertWords = {
  greetings: ["hallo", "hi", "hey", "liebe[rs]?", "guten (?:tag|morgen|abend)", "sehr geehrte[rs]?", "moin", "servus", "grüß (?:gott|dich)", "na"],
  closings: [
    "(?:\\S+ ){0,3}(?:viele[nr]?|liebe[nr]?|beste[nr]?|freundliche[nr]?|herzliche[nr]?|schöne[nr]?|sonnige[nr]?)? ?(?:grüße[n]?|gruß|gruss|grüssen?)(?: aus \\S+)?",
    "lg", "vg", "mfg", "bis (?:bald|dann|später)", "herzlichst?", "danke(?: dir| schön)?", "vielen dank", "dein[e]?", "ihr[e]?", "viel (?:glück|erfolg)", "von meinem \\w+ gesendet", "ciao", "tschüss",
  ],
  mailHeads: ["von", "an", "gesendet", "datum", "kopie", "antwort an"],
  subjects: ["betreff"],
  labels: {
    title: ["stelle", "position", "stellenbezeichnung", "jobtitel", "stellentitel", "beruf", "tätigkeit", "stellenangebot", "gesucht", "wir suchen", "funktion", "berufsbezeichnung", "wir stellen ein", "zu besetzen", "(?:offene|freie|zu besetzende) stelle"],
    employer: ["firma", "unternehmen", "arbeitgeber", "betrieb", "einrichtung", "träger", "auftraggeber", "schule", "klinik", "kita", "kanzlei", "hotel", "dienststelle", "behörde"],
    place: ["ort", "standort", "standorte", "arbeitsort", "einsatzort", "dienstort", "wo", "arbeitsplatz", "arbeitsstätte", "adresse", "anschrift", "region"],
  },
  beforeTitle: [
    "suchen", "sucht", "suche", "gesucht wird", "gesucht werden", "als", "stelle als", "stelle (?:eines|einer)", "brauchen", "braucht", "benötigen", "einstellen", "stellen(?: \\S+){0,3} ein", "verstärkung durch", "gesucht",
  ],
  insideNames: ["und", "für", "der", "des", "von", "am", "im", "zum", "zur", "de", "la", "le", "van"],
  links: ["und", "für", "im", "in", "von", "der", "die", "das", "des", "den", "zur", "zum", "am", "bei", "mit", "an", "oder", "frei"],
  behindTitle: ["(?:für|in|im|an|am|bei) (?:unser(?:e[nmr]?)?|de[nrm]|die|das|eine?[nmr]?|(?:voll|teil)zeit|voll-)", "im raum", "zur verstärkung", "ab sofort", "ab dem", "zum nächst\\S*"],
  wantedBehind: ["gesucht"],
  aroundTitle: ["gesucht", "stellenangebot", "(?:stellen)?ausschreibung", "stelle", "(?:wir suchen )?(?:dich|sie)(?: als)?", "wir suchen", "(?:(?:dein|ihr)e? )?(?:neuer? )?(?:stelle|job|karriere|einstieg|zukunft) als", "werden sie", "werde", "job", "ab sofort"],
  noNames: ["auf", "an", "von", "nach", "bewerbung\\p{L}*", "bitte", "bei", "für", "mit", "seit", "im", "in", "am", "zum", "zur", "als", "region", "kennziffer", "referenz\\p{L}*", "stellen-?id", "stellennummer", "wir", "sie", "du", "ihr", "er", "es", "ich", "dies\\p{L}*", "unser\\p{L}*", "ihre?[nrms]?", "deine?[nrms]?", "euch", "uns", "dich", "eine?[nrms]?", "wer", "was", "wenn", "hier", "dort", "das", "die", "der"],
  praise: ["als", "ein(?:e[nrms]?)?", "mehrere", "zwei", "drei", "dich", "sie", "wir", "ab sofort", "sofort", "zum", "nächstmöglichen", "zeitpunkt", "zur", "verstärkung", "unseres", "teams", "unserer", "für", "unser", "unseren", "unsere", "team", "noch", "aktuell", "derzeit", "dringend", "neue[nr]?", "weitere[nr]?", "und", "jetzt", "per", "vollzeit", "teilzeit", "in", "oder", "im", "raum", "den", "die", "das", "der"],
  afterEmployer: [
    "(?:sucht|suchen)(?! sie| du| wir)", "stellt ein", "braucht", "ist (?:eine?r?|seit|der|die|das)\\b", "gehört zu", "liegt (?:im|in|am|an|bei|zwischen)", "betreibt", "steht für", "bietet", "beschäftigt", "entwickelt", "produziert", "zählt", "wurde", "\\p{Ll}+t seit (?:über |mehr als |fast )?\\d",
  ],
  beforeEmployer: ["(?<=^)über(?: die| das| den)?", "(?<=^|\\. )(?:bei (?:der|dem)|beim|an der|am|im)(?=.{0,200}(?:stelle|dienstposten|zu besetzen|zur besetzung))", "komm(?:en sie)? (?:zu|zum|zur)", "willkommen bei", "willkommen bei der", "wir, die", "wir von", "wir von der", "wir bei", "wir bei der", "wir sind", "wir sind die", "wir sind das", "arbeiten bei", "das ist die", "warum"],
  atEmployer: ["bei", "bei der", "bei dem", "beim", "an der", "an dem", "am", "für die", "für das"],
  kinds: [
    "(?:arzt|zahnarzt|tierarzt|physio)?praxis", "kita", "kindergarten", "kanzlei", "bäckerei", "metzgerei", "café", "restaurant", "hotel", "gasthof", "klinik", "krankenhaus", "pflegeheim", "altenheim", "schule", "werkstatt", "autohaus", "firma", "betrieb", "unternehmen", "laden", "salon", "friseursalon", "apotheke", "supermarkt", "bauernhof", "büro", "verein", "kunde", "friedhof", "hof", "markt", "gemeinde", "kirche", "museum", "theater", "(?:frei|hallen|schwimm)bad", "bibliothek", "werk", "lager", "küche", "haus", "heim", "wohnheim", "station", "abteilung", "bereich",
  ],
  agencies: ["personal(?:beratung|vermittlung|dienst\\p{L}*|service|leasing|management|lösungen|partner)", "personal", "zeitarbeit", "arbeitsvermittlung"],
  beforePlace: ["in", "bei", "(?:dienst|arbeits|einsatz|unterrichts)orte?(?: ist| sind)?", "im raum", "raum", "nahe", "standort", "am standort", "für", "in der nähe von", "aus", "nähe", "werk", "filiale", "niederlassung", "haus"],
  beforeContact: ["freut sich", 
    "(?:ansprechpartner|ansprechperson|kontakt|kontaktperson)(?:in|:in|/in)?(?: (?:ist|für \\S+ ist))? ?:?", "(?:an|bei|mit) ihre[nr]? ansprechpartner(?:in)? ?:?", "(?:fragen|auskünfte|auskunft|rückfragen)(?: \\S+){0,6} (?:an|bei|steht ihnen|steht dir|(?:beantwortet|gibt|erteilt|hilft)(?: ihnen| dir)?(?: gern?e?)?)",
    "(?:bewerbung(?:en|sunterlagen)?|unterlagen|lebensl(?:auf|äufe))(?: \\S+){0,5} an", "(?:bewerbungen|unterlagen) nimmt", "(?:bewirb dich|bewerben sie sich|bewerbt euch)(?: \\S+){0,3} bei", "z\\. ?hd?\\.?(?: von)?", "(?:fragen|auskünfte|auskunft|rückfragen)\\??:?", "(?:melde[nt]?(?: sie)?|wende[nt]?(?: sie)?) (?:dich|sich|euch)(?: \\S+){0,3} (?:bei|an)", "ruf(?:en sie)?(?: einfach| gerne?)?(?: an bei)?",
  ],
  salutations: ["frau", "herrn?", "(?:frau |herrn? )?dr\\.(?:in)?", "(?:frau |herrn? )?prof\\.", "(?:frau |herrn? )?(?:mag|di|ing|dipl\\.-ing)\\."],
  clients: ["für (?:unser|mein|ein)en (?:(?!teil |der )\\S+ ){0,3}(?:kunden|mandanten|auftraggeber)", "für (?:unser|mein|ein)e (?:\\S+ )?(?:kundin|mandantin|auftraggeberin)", "(?:unser|mein) (?:\\S+ ){0,2}(?:kunde|mandant|auftraggeber)", "unsere mandantin", "(?:kunde|mandant|mandantin|auftraggeber) von (?:mir|uns)", "im kundenauftrag", "im (?:auftrag|namen) (?:(?:uns|ein|mein)e[rs]|de[rs](?=[^.]* such))"],
  otherJobs: ["(?!mehr anzeigen)(?:ähnliche|weitere|passende|andere|empfohlene|mehr) (?:jobs|stellen|anzeigen|angebote)", "das könnte (?:sie|dich) auch", "andere (?:suchten|sahen|nutzer)"],
  pageWords: [
    "speichern", "gespeichert", "merken", "gemerkt", "teilen", "bewerben", "jetzt", "job", "jobs", "ähnliche", "mehr", "weniger", "anzeigen", "alle", "anmelden", "einloggen", "registrieren", "abmelden",
    "menü", "suche", "suchen", "startseite", "zurück", "weiter", "akzeptieren", "annehmen", "ablehnen", "zustimmen", "cookies", "cookie", "einstellungen", "cookie-einstellungen", "schnellbewerbung", "einfach", "folgen", "melden", "vor", "tag", "tagen", "stunden", "stunde", "woche", "wochen",
    "monat", "monaten", "heute", "gestern", "neu", "vollzeit", "teilzeit", "festanstellung", "unbefristet", "befristet", "minijob", "drucken", "kopieren", "link", "jobalarm", "jobagent", "erstellen", "e-mail", "per", "unternehmen", "bewertungen", "bewertung", "gehalt", "gehälter", "hilfe", "datenschutz",
    "impressum", "agb", "mein", "meine", "konto", "profil", "nachrichten", "hochladen", "lebenslauf", "anzeige", "gesponsert", "zum", "zur", "inhalt", "hauptinhalt", "springen", "der", "die", "das", "und", "oder", "in", "im", "auf", "für", "dich", "sie", "diese", "diesen", "stelle", "stellen", "stellenangebot", "stellenangebote", "stellenanzeige", "stellenanzeigen", "app", "öffnen", "schließen", "abbrechen", "ok",
    "ja", "nein", "details", "beschreibung", "über", "uns", "benefits", "anforderungen", "aufgaben", "profil", "ihr", "dein", "deine", "ihre", "wir", "bieten", "homeoffice", "remote", "hybrid", "ort", "standort", "karte", "kontakt", "erfahren", "veröffentlicht", "aktualisiert", "online", "seit", "sofort", "ab", "arbeitszeit", "treffer", "ergebnisse", "filter", "sortieren", "nach", "jobbeschreibung", "stellenbeschreibung", "schnell", "direkt", "arbeitgeber", "karriere", "zeigen",
    "lesen", "empfohlen", "empfohlene", "passende", "weitere", "interessante", "nächste", "vorherige", "zusammenfassung", "gesucht", "home", "drin", "mitarbeiter", "mitarbeitende", "von", "bis", "pro", "jahr", "brutto", "geschätzt", "geschätztes", "bewerber", "einen", "eine", "ein", "vorstellungsgespräch",
  ],
  partsOfSite: ["startseite", "aktuelles", "über uns", "unser team", "(?:unsere )?leistungen", "karriere", "kontakt", "impressum"],
  notices: ["(?:öffentliche |interne |externe |aktuelle )?(?:stellen)?ausschreibung(?:en)?", "(?:amtliche |öffentliche )?bekanntmachung", "personalausschreibung", "stellenanzeige", "stellenangebot"],
  offices: [
    "(?:der|die) (?:(?:kaufmännische|ärztliche|geschäftsführende|hauptamtliche)r? )?(?:magistrat|gemeindevorstand|kreisausschuss|gemeinderat|stadtrat|kirchenvorstand|verwaltungsrat|(?:ober|erster? |samtgemeinde|verbandsgemeinde)?bürgermeister(?:in)?|oberstadtdirektor(?:in)?|land(?:rat|rätin)|präsident(?:in)?|rektor(?:in)?|direktor(?:in)?|verbandsvorsteher(?:in)?|verbandsvorsitzende)", "stadtverwaltung", "gemeindeverwaltung", "personalamt", "haupt- und personalamt",
  ],
  homes: ["startseite", "start", "karriere", "stellen(?:angebote|markt|börse)?", "jobbörse"],
  remote: ["homeoffice", "home-office", "home office", "remote", "von zu hause"],
  partlyRemote: ["hybrid", "teilweise", "möglich", "tage? (?:pro woche )?(?:homeoffice|home-office|home office|remote|mobil)", "vor ort", "anteilig", "kein homeoffice"],
};
