import { placeIn } from "../../reading/place";
import { titleWithoutCapitals, withoutCapitals } from "../../reading/words/capitals";
import { isJobTitle } from "../../reading/words/job-titles";
import { isEmployer } from "../../reading/words/organisations";
import { emailIn, phoneIn } from "../contact";
import { atsNorm } from "../text";
import { segmentsOf } from "./columns";
import { partsOf } from "./entries";

export interface Person {
  name: string;
  headline: string;
  phone: string;
  location: string;
}

/** The lines that introduce a person, in pieces: what a separator keeps apart was meant apart. */
const PIECE_BREAK = /\s*[|·•]\s*|\s+[-–—/]\s+/;
const NAME_LABEL = /^(?:full name|name|vor- und nachname|ชื่อ(?:-สกุล|-นามสกุล)?)(?:\s*:\s*|\s+|$)/i;
const PLACE_LABEL = /^(?:location|based in|residence|address|wohnort|standort|anschrift|adresse|ที่อยู่)(?:\s*:\s*|\s+|$)/i;

/** Two to five words, each with a capital where the script has any, but for words like "van" and "de". */
const NAME =
  /^(?!\p{Ll})\p{L}[\p{L}\p{M}'’.-]*(?:\s+(?:(?!\p{Ll})\p{L}[\p{L}\p{M}'’.-]*|v[ao]n|de[nrls]?|d[aiou]s?|l[ae]|zur?|te[nr]|bint?|binti|ibn|al|el|y|e)){1,4}$/u;
const DOCUMENT_TITLE = /^(?:curriculum vitae|lebenslauf|résumé|resume|cv|ประวัติย่อ|เรซูเม่)/i;

export function personIn(header: readonly string[]): Person {
  const pieces = header
    .flatMap(segmentsOf)
    .flatMap((segment) => segment.split(PIECE_BREAK))
    .filter(Boolean);
  const name = nameIn(pieces);
  const headline = pieces.flatMap(partsOf).find((part) => part !== name && isJobTitle(part));
  return {
    name: withoutCapitals(name),
    headline: titleWithoutCapitals(headline ?? ""),
    phone: phoneIn(header.join("\n")) ?? "",
    location: pieces.map((piece) => placeIn(piece.replace(PLACE_LABEL, ""))).find(Boolean) ?? "",
  };
}

function nameIn(pieces: readonly string[]): string {
  const labelled = pieces.findIndex((piece) => NAME_LABEL.test(piece));
  if (labelled >= 0) {
    const name = pieces[labelled]?.replace(NAME_LABEL, "") || (pieces[labelled + 1] ?? "");
    if (NAME.test(name)) return name;
  }
  const shaped = pieces.map((piece) => piece.split(",")[0] ?? "").filter((text) => NAME.test(text));
  const candidates = shaped.filter(couldBeName);
  const address = spelledPlainly(emailIn(pieces.join("\n"))?.split("@")[0] ?? "");
  const inAddress = (word: string) => word.length > 2 && address.includes(word);
  const wordsOf = (name: string) => spelledPlainly(name).split(" ");
  return (
    candidates.find((name) => wordsOf(name).some(inAddress)) ??
    // Baker, Cook and Koch are trades and names; the address tells which.
    shaped.slice(0, 1).find((name) => standsFor(address, wordsOf(name))) ??
    candidates[0] ??
    nameOnTwoLines(pieces)
  );
}

/** As in an e-mail address: "Jörg Núñez" is "joerg nunez". */
function spelledPlainly(text: string): string {
  return atsNorm(text).replace(/[äöü]/g, "$&e").replaceAll("ß", "ss").normalize("NFD").replace(/\p{M}/gu, "");
}

/** The address holds the last name, with the first or its initial. */
function standsFor(address: string, [first = "", ...others]: readonly string[]): boolean {
  const last = others.at(-1) ?? "";
  return address.includes(last) && (address.startsWith(first.charAt(0)) || address.includes(first));
}

/** Large type sets the first name above the last. */
function nameOnTwoLines([first = "", last = ""]: readonly string[]): string {
  const name = `${first} ${last}`;
  return /^\S+ \S+$/.test(name) && couldBeName(name) ? name : "";
}

function couldBeName(text: string): boolean {
  return NAME.test(text) && !DOCUMENT_TITLE.test(text) && !isJobTitle(text) && !isEmployer(text) && !placeIn(text);
}
