/*
 * Turns a résumé that the app already knows into the input of `analyze`. An original is looked for
 * as a file, first in the account and then on this device, and falls back to the text kept in the
 * workspace. A written résumé is fetched by its id and rendered to PDF bytes, so that the check
 * reads a document and not the app's own data. Both ways end in `analyzeSource`. The PDF writer
 * and the screening version can be fetched ahead, which saves time but is not required.
 */
import type { AtsSources, AtsState } from "../../../core/contract/ats";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";
import { ZMAuth } from "../../access/auth";
import { postWorkspace } from "../../access/workspace-request";
import { once, zmLib } from "../../common/libraries";
import { whenPublished } from "../../common/surface";
import { digestIfPossible } from "../../intake/digest";
import { ceKeptFile } from "../../intake/kept-file";
import { startOwnReader } from "../../intake/read-pdf";
import { ceSlug } from "../../kit/career/texts";
import { type AnalysisInput, analyze, type CheckOnly, type Progress } from "./analysis";
import { screeningVersion } from "./screening";
import { ATS_SOURCE_NAME } from "./source-names";

/** A résumé written by the app. */
interface WrittenSource {
  kind: "ats_resume" | "recruiter_resume";
  id: string;
}

/**
 * An original carries no id: its file is found through the hash in the `original` record of the
 * sources.
 */
export type ResumeSource = { kind: "original" } | WrittenSource;

type Original = AtsSources["original"];

/** The very file the résumé came from: from the account, else from this device. Another file never stands in for it. */
async function originalFile(original: Original): Promise<File | null> {
  const { sha256 = null } = original ?? {};
  const fromAccount = async () => {
    const { files } = await ZMAuth.listFiles();
    const resumes = files.filter(({ kind }) => kind === "resume");
    // With a known hash only an exact match counts. Without one, the first résumé in the account's
    // list is taken.
    const found = sha256 ? resumes.find((file) => file.sha256 === sha256) : resumes[0];
    return found ? new File([await ZMAuth.fileBlob(found.id)], found.filename) : null;
  };
  // A failed listing or download counts as not found, so that the copy on this device still gets
  // its turn.
  const found = await fromAccount().catch(() => null);
  if (found) return found;
  const kept = await ceKeptFile();
  // The device's file has to pass the same test: its digest must equal the known hash, unless no
  // hash is known.
  return kept && (!sha256 || (await digestIfPossible(kept)) === sha256) ? kept : null;
}

async function originalInput(original: Original): Promise<AnalysisInput> {
  const file = await originalFile(original);
  // An empty hash is passed over as well, and the file name then serves as the key.
  const key = original?.sha256 || original?.filename;
  // Only a name that ends in .pdf, in upper or lower case, is checked as a file. Any other format
  // goes on to the workspace text below, just like a file that was not found.
  if (file && /\.pdf$/i.test(file.name)) {
    return {
      bytes: new Uint8Array(await file.arrayBuffer()),
      fileName: file.name,
      source: "original",
      sourceLabel: ATS_SOURCE_NAME.original,
      sourceKey: key || "original",
    };
  }
  const { workspace } = await postWorkspace("ce_get_workspace");
  // An empty text counts as missing too, so no check is run on nothing.
  if (!workspace?.source_text) {
    throw new Error("Your original file isn't stored any more. Upload it again to check it.");
  }
  return {
    text: workspace.source_text,
    fileName: original?.filename || "Original resume (text only)",
    source: "text",
    sourceLabel: ATS_SOURCE_NAME.text,
    sourceKey: key || "original-text",
  };
}

/** The generator fetches its fonts for each document that it begins before it has them: an empty one goes first. */
const plainWriter = once(async () => {
  const [{ docPdfBytes }, generator] = await Promise.all([import("../../templates/pdf/doc-bytes"), zmLib.pdfWriter()]);
  // Waiting for the buffer matters: the writer is handed out only once this document is finished.
  await generator.createPdf({ content: [] }).getBuffer();
  return (doc: ResumeDoc) => docPdfBytes(generator, doc);
});

/** Fetches at once what the checks of written résumés would fetch one after the other. Those tell what is missing. */
export async function prepareWrittenChecks(kinds: readonly string[]): Promise<void> {
  // A kind that was not asked for leaves `false` in the list, which settles at once. Failures are
  // swallowed here and do not hold up the others; a failed `screeningVersion`, for one, is asked
  // again by the check itself.
  await Promise.allSettled([
    kinds.includes("ats_resume") && plainWriter(),
    kinds.includes("recruiter_resume") && whenPublished("ceTemplatePdf"),
    startOwnReader(),
    screeningVersion(),
  ]);
}

/** The PDF as the person would send it. */
async function writtenPdf({ id, kind, title }: Deliverable, doc: ResumeDoc): Promise<Uint8Array<ArrayBuffer>> {
  // The recruiter design is drawn from the id by a function that another part of the app
  // publishes, so this may wait for it. `doc` is used only by the plain writer.
  if (kind === "recruiter_resume") {
    const designed = await whenPublished("ceTemplatePdf");
    return (await designed({ id, title, bytesOnly: true })).bytes;
  }
  return (await plainWriter())(doc);
}

async function writtenInput(id: string): Promise<AnalysisInput> {
  const { deliverable } = await postWorkspace("ce_get_deliverable", { id });
  // Refused before any PDF is rendered, since both the check and the plain writer depend on a
  // document.
  if (!("doc" in deliverable.content)) throw new Error("This resume has no document to read.");
  const source = deliverable.kind === "ats_resume" ? "ats_resume" : "recruiter_resume";
  return {
    bytes: await writtenPdf(deliverable, deliverable.content.doc),
    fileName: `${ceSlug(deliverable.title)}.pdf`,
    source,
    sourceLabel: ATS_SOURCE_NAME[source],
    sourceKey: deliverable.id,
  };
}

/**
 * Both count as true when left out: jobs are matched and the result is stored.
 */
interface Choices {
  match?: boolean;
  store?: boolean;
}

/** Analyses a résumé that the app already knows, as a chosen file would be. */
export function analyzeSource(
  source: WrittenSource,
  sources: AtsSources,
  progress: Progress | undefined,
  choices: Choices & { store: false },
): Promise<CheckOnly>;
/**
 * The signature for everything else, originals included: it promises a whole state, while the one
 * above gives the bare check of a written résumé that is not to be stored.
 */
export function analyzeSource(
  source: ResumeSource,
  sources: AtsSources,
  progress?: Progress,
  choices?: Choices,
): Promise<AtsState>;
export async function analyzeSource(
  source: ResumeSource,
  { original }: AtsSources,
  progress?: Progress,
  { match = true, store = true }: Choices = {},
): Promise<AtsState | CheckOnly> {
  // The input is complete before `analyze` begins, so a missing original or document rejects here
  // and `progress` is never handed over.
  if (source.kind === "original") return analyze({ ...(await originalInput(original)), match }, progress);
  const input = { ...(await writtenInput(source.id)), match };
  // `store: false` is added only where it was asked for; otherwise `analyze` gets no such field
  // and goes by its own default.
  return store ? analyze(input, progress) : analyze({ ...input, store: false }, progress);
}
