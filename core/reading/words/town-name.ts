import { atsNorm } from "../../text/plain";

/** One spelling for a town that is written in several: "St. Gallen", "Sankt Gallen"; "Zürich", "Zurich". */
export const townKey = (name: string): string =>
  atsNorm(name)
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .normalize("NFC")
    .replaceAll("ß", "ss")
    .replace(/^(?:saint|sankt|st\.) ?/, "st ");
