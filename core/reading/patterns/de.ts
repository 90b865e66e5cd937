/*
 * Supplies the German words and place names for recognising dates and places in a text, as one
 * plain record. Nothing is computed: the two name lists go straight into the record, next to short
 * word lists for how a span of time opens, closes or stays open. Regions mix German names with
 * English ones such as "Bavaria", so both spellings can be found.
 */
import type { Patterns } from "./language";

// biome-ignore format: a list to read
const TOWNS = [
  "Berlin", "Hamburg", "München", "Köln", "Frankfurt", "Frankfurt am Main", "Stuttgart", "Düsseldorf",
  "Leipzig", "Dortmund", "Essen", "Bremen", "Dresden", "Hannover", "Nürnberg", "Duisburg", "Bochum",
  "Wuppertal", "Bielefeld", "Bonn", "Münster", "Karlsruhe", "Mannheim", "Augsburg", "Wiesbaden", "Mainz",
  "Kiel", "Aachen", "Halle", "Magdeburg", "Freiburg", "Lübeck", "Erfurt", "Jena", "Rostock", "Kassel",
  "Potsdam", "Heidelberg", "Darmstadt", "Regensburg", "Würzburg", "Ulm", "Wien", "Graz", "Linz", "Salzburg",
  "Innsbruck", "Zürich", "Genf", "Basel", "Bern", "Lausanne", "Luzern", "Den Haag", "Brüssel", "Lissabon",
  "Rom", "Mailand", "Athen", "Warschau", "Prag", "Kopenhagen", "Moskau", "Straßburg",
];

// biome-ignore format: a list to read
const REGIONS = [
  "Baden-Württemberg", "Bayern", "Brandenburg", "Hessen", "Mecklenburg-Vorpommern", "Niedersachsen",
  "Nordrhein-Westfalen", "NRW", "Rheinland-Pfalz", "Saarland", "Sachsen", "Sachsen-Anhalt",
  "Schleswig-Holstein", "Thüringen", "Bavaria", "Hesse", "Lower Saxony", "North Rhine-Westphalia",
  "Rhineland-Palatinate", "Saxony", "Saxony-Anhalt", "Thuringia", "Burgenland", "Kärnten", "Niederösterreich",
  "Oberösterreich", "Steiermark", "Tirol", "Vorarlberg", "Carinthia", "Lower Austria", "Upper Austria",
  "Styria", "Tyrol", "Aargau", "Appenzell", "Graubünden", "Jura", "Nidwalden", "Obwalden", "Schaffhausen",
  "Schwyz", "Solothurn", "Tessin", "Thurgau", "Waadt", "Wallis", "Südtirol",
];

/**
 * Some lists are set empty and others, such as the labels, are left out, so code that reads the
 * record has to cope with both. The trailing space in `partsOfAddress` belongs to the value:
 * "Kanton " joins directly to "Bern".
 */
export const de: Patterns = {
  since: ["seit", "ab"],
  from: ["von"],
  until: ["bis"],
  expected: ["vorauss.", "voraussichtlich"],
  onwards: ["ff."],
  era: [],
  // German tells what was done with nouns; see `DEED_AS_NOUN`.
  deeds: [],
  opensOrganisation: [],
  towns: TOWNS,
  regions: REGIONS,
  partsOfAddress: ["Kanton ", "Landkreis ", "Kreis ", "Raum ", "Großraum "],
};
