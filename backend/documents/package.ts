/*
 * Answers a request for the package with one description of everything that belongs to the résumé
 * in work: its original, the current documents, the tailored copies, the job rounds, the LinkedIn
 * audit and the diagnosis. Documents are walked once, and that walk fills three lists: documents,
 * tailored copies and the manifest. The ordinary documents then also feed the analysis, so the
 * walk has to come first. Without a résumé in work the answer is a 404.
 */
import type { Deliverable } from "../../core/contract/deliverable";
import type { ApplicationPackage, PackageAnalysis, TailoredCopy } from "../../core/contract/package";
import { stillOpen } from "../../core/evidence/diagnosis/still-open";
import { action } from "../actions/action";
import { noteInRun } from "../actions/runs";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { roundRecord } from "../jobs/kept-jobs";
import type { Asker } from "../model/ask";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import { roundsOfResume } from "../store/job-picks";
import { linkedInAuditOf } from "../store/linkedin";
import { originalsOf } from "../store/originals";
import { findInWork, type ResumeRow } from "../store/resumes";
import { canPrint } from "../templates/browser";
import { pageUrlsOf } from "../templates/originals";
import { factsOfResume } from "../workspace/facts";
import { eachCurrentDocument } from "./current";
import { tailoredCopy } from "./tailored-copies";

/** A year of daily rounds; the report of more would be a book. */
const MOST_ROUNDS = 365;

/** Describes all that was made for the evidence in work; the device makes the files. */
export const packageAction = action("ce_package", async (_, context) => {
  const { services, ownerKey, sender } = context;
  const { database, now } = services;
  const resume = await findInWork(database, ownerKey);
  if (!resume) throw new Refusal(404, "There is nothing to pack yet. Add your resume first.");
  const { documents, tailored, manifest } = await packed(context, resume);
  // Rounds without picks are dropped only after this limit, so fewer than 365 may come back even
  // when more are stored.
  const rounds = await roundsOfResume(database, ownerKey, resume.id, MOST_ROUNDS);
  const audit = await linkedInAuditOf(database, resume.id);
  // Of each document just the kind and the id go into the run, tailored copies included.
  await noteInRun(context, { stage: "package", packed: manifest.map(({ kind, id }) => ({ kind, id })) });
  return {
    evidenceId: resume.id,
    original: await originalOf(database, sender, ownerKey, resume),
    documents,
    tailored,
    matchRounds: rounds.map((round) => roundRecord(round, services)).filter(({ picks }) => picks.length),
    manifest: { evidenceId: resume.id, packedAt: now().toISOString(), documents: manifest },
    linkedin: { audit, pack: audit },
    analysis: await analysisOf(context, resume, documents),
  };
});

/** There may be a tailored copy for each of hundreds of jobs, pictures included: no two are held whole at a time. */
async function packed(owner: Owner & { sender: Sender }, resume: ResumeRow) {
  // Ordinary documents are kept whole, but of a tailored one just its extract and its manifest
  // entry outlive their turn of the loop.
  const documents: Deliverable[] = [];
  const tailored: TailoredCopy[] = [];
  const manifest: ReturnType<typeof manifestEntry>[] = [];
  // Otherwise the device makes plain ones.
  const designed = await canPrint(owner.services.settings);
  for await (const document of eachCurrentDocument(owner, resume.id)) {
    // Entered before the kind is looked at: a tailored document whose run is gone gives no copy,
    // yet it still stands in the manifest.
    manifest.push(manifestEntry(document));
    if (document.kind === "tailored_resume") {
      const copy = await tailoredCopy(owner.services.database, owner.ownerKey, resume, document);
      if (copy) tailored.push({ ...copy, designed });
    } else documents.push(document);
  }
  // The two lists are turned round and the manifest is not, so it names the documents in the
  // opposite order.
  return { documents: documents.reverse(), tailored: tailored.reverse(), manifest };
}

/** Only the file that the text came from is the original: an earlier upload is another version of the résumé. */
async function originalOf(
  database: Database,
  sender: Sender,
  ownerKey: string,
  { id, text, file_name, file_sha256 }: ResumeRow,
): Promise<ApplicationPackage["original"]> {
  const uploads = await originalsOf(database, ownerKey, id);
  // A known hash decides alone: a file of the same name with other content is not taken. The name
  // counts only for a résumé without a hash.
  const upload = uploads.find(({ sha256, filename }) =>
    file_sha256 ? sha256 === file_sha256 : filename === file_name,
  );
  // The résumé's own hash is told even when no upload matches; then `pages` is empty. An empty
  // name or text becomes undefined.
  return {
    sha256: file_sha256 ?? upload?.sha256,
    filename: file_name || undefined,
    pages: upload ? await pageUrlsOf(database, sender, upload.id) : [],
    text: text || undefined,
  };
}

/**
 * Leaves out the content, so the entry stays small after its document is let go.
 */
function manifestEntry({ id, kind, title, language, revision, created_at, evidence_ids }: Deliverable) {
  return { id, kind, title, language, revision, createdAt: created_at, evidenceIds: evidence_ids };
}

/**
 * The checks cover the documents handed in, which are the ordinary ones; tailored copies have none
 * here.
 */
async function analysisOf(asker: Asker, resume: ResumeRow, documents: Deliverable[]): Promise<PackageAnalysis> {
  const { diagnosis: made, brief, ...told } = await evidenceOf(asker.services.database, resume.id);
  // The facts are loaded only if a diagnosis was made. It passes through `stillOpen` with them, so
  // the package gets that result and not the stored diagnosis as it was.
  const diagnosis = made && stillOpen(made, { ...told, facts: await factsOfResume(asker, resume) });
  return {
    diagnosis: diagnosis
      ? {
          diagnosis: diagnosis.executive,
          priorityIssues: diagnosis.priorityIssues,
          contradictions: diagnosis.contradictions,
          missingEvidence: diagnosis.missingEvidence,
        }
      : undefined,
    brief: brief ?? undefined,
    checks: documents.map(({ title, quality, change_log }) => ({ title, quality, changes: change_log })),
  };
}
