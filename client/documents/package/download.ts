import { ZMAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { ceCheckPackage } from "../../access/evidence-state";
import { loadState } from "../../ats/pipeline/kept-state";
import { saveFile } from "../../common/files";
import { completePackage } from "../complete";
import { hasGenerator } from "../pdf/write";
import { buildPackage } from "./build";
import { isCheckOf } from "./own-check";
import { ceZip } from "./zip";

const RELEASE_AFTER_MS = 60_000;

interface PackageCounts {
  /** Entries of the archive. */
  files: number;
  /** What its table of contents lists, and what it names as missing. */
  inside: number;
  skipped: number;
}

/** Saves everything that was made for the evidence in work as one archive; an account keeps a copy. */
export async function ceDownloadPackage(state = loadState()): Promise<PackageCounts> {
  const described = completePackage(ceCheckPackage(await ceApi("ce_package")));
  if (!(await hasGenerator())) throw new Error("The PDF library could not load. Try downloading the package again.");
  const checked = state && isCheckOf(described.original.text ?? "", state) ? state : null;
  const { entries, inside, skipped } = await buildPackage(described, checked);
  const archive = ceZip(entries);
  const name = `application-package-${new Date().toISOString().slice(0, 10)}.zip`;
  await saveFile(archive, name, RELEASE_AFTER_MS);
  void ZMAuth.saveExport(name, archive, archive.type);
  return { files: entries.length, inside: inside.length, skipped: skipped.length };
}
