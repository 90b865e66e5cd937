import { ZMAuth } from "../../../access/auth";
import { saveFile } from "../../../common/files";
import type { MarkedPick } from "../panel/use-marks";
import type { PickTarget } from "../rounds/target";
import { picksCsv } from "./csv";

export type ExportFormat = "csv" | "pdf";

/** The picks as they are shown. */
export interface PickList {
  target: PickTarget;
  source: string;
  picks: readonly MarkedPick[];
}

/** Thai letters stay, or all lists for Thai roles would share one name. */
const slug = (text: string) => text.toLowerCase().replace(/[^a-z0-9\p{Script=Thai}]+/gu, "-");

export const exportName = ({ title, place }: PickTarget) => `jobs-${slug(title)}${place && `-${slug(place)}`}`;

async function pdfOf(list: PickList): Promise<Blob> {
  try {
    const { picksPdfBytes } = await import("./pdf");
    return new Blob([await picksPdfBytes(list)], { type: "application/pdf" });
  } catch (cause) {
    throw new Error("The PDF could not be made. Try again.", { cause });
  }
}

/** Downloads the list. Gives the file's name when the account has kept a copy, else nothing. */
export async function exportPicks(format: ExportFormat, list: PickList): Promise<string> {
  const name = `${exportName(list.target)}.${format}`;
  const file = format === "pdf" ? await pdfOf(list) : new Blob([picksCsv(list.picks)], { type: "text/csv" });
  await saveFile(file, name);
  return (await ZMAuth.saveExport(name, file)) ? name : "";
}
