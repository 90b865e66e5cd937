import { atsNorm } from "../../text/plain";

/** One spelling for a town that is written in several: "St. Gallen", "Sankt Gallen"; "Stoke-on-Trent"; "Zürich", "Zurich". */
export function townKey(name: string): string {
  const text = atsNorm(name)
    .replace(/^(?:saint|sankt|st\.) ?/, "st ")
    .replace(/-(on|upon|under|in|le|by)-/, " $1 ");
  if (/^[ -~]*$/.test(text)) return text;
  return text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .normalize("NFC")
    .replaceAll("ß", "ss");
}
