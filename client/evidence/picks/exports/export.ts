/*
 * Turns the shown picks into a PDF or CSV blob, downloads it, and then offers the same blob to the
 * account under the same name.
 */
import { ZMAuth } from "../../../access/auth";
import { saveFile } from "../../../common/files";
import { picksCsv } from "./csv";
import { exportName, type PickList } from "./list";

export type ExportFormat = "csv" | "pdf";

async function pdfOf(list: PickList): Promise<Blob> {
  try {
    // Loaded on demand, and inside the `try`, so a failed download of this code gives the same
    // message as a failed PDF.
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
