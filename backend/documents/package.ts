import type { Deliverable } from "../../core/contract/deliverable";
import type { ApplicationPackage, PackageAnalysis } from "../../core/contract/package";
import { action } from "../actions/action";
import { noteInRun } from "../actions/runs";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { roundRecord } from "../jobs/kept-jobs";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import { roundsOfResume } from "../store/job-picks";
import { linkedInAuditOf } from "../store/linkedin";
import { originalsOf } from "../store/originals";
import { findInWork, type ResumeRow } from "../store/resumes";
import { pageUrlsOf } from "../templates/originals";
import { currentDocuments } from "./current";
import { tailoredCopies } from "./tailored-copies";

/** A year of daily rounds; the report of more would be a book. */
const MOST_ROUNDS = 365;

/** Describes all that was made for the evidence in work; the device makes the files. */
export const packageAction = action("ce_package", async (_, context) => {
  const { services, ownerKey, sender } = context;
  const { database, now } = services;
  const resume = await findInWork(database, ownerKey);
  if (!resume) throw new Refusal(404, "There is nothing to pack yet. Add your resume first.");
  const current = await currentDocuments({ services, ownerKey, sender }, resume.id);
  const documents = current.filter(({ kind }) => kind !== "tailored_resume").reverse();
  const rounds = await roundsOfResume(database, ownerKey, resume.id, MOST_ROUNDS);
  const audit = await linkedInAuditOf(database, resume.id);
  await noteInRun(context, { stage: "package", packed: current.map(({ kind, id }) => ({ kind, id })) });
  return {
    evidenceId: resume.id,
    original: await originalOf(database, sender, ownerKey, resume),
    documents,
    tailored: await tailoredCopies(database, ownerKey, resume, current),
    matchRounds: rounds.map((round) => roundRecord(round, services)),
    manifest: { evidenceId: resume.id, packedAt: now().toISOString(), documents: current.map(manifestEntry) },
    linkedin: { audit, pack: audit },
    analysis: await analysisOf(database, resume.id, documents),
  };
});

/** Only the file that the text came from is the original: an earlier upload is another version of the résumé. */
async function originalOf(
  database: Database,
  sender: Sender,
  ownerKey: string,
  { id, text, file_name, file_sha256 }: ResumeRow,
): Promise<ApplicationPackage["original"]> {
  const uploads = await originalsOf(database, ownerKey, id);
  const upload = uploads.find(({ sha256, filename }) =>
    file_sha256 ? sha256 === file_sha256 : filename === file_name,
  );
  return {
    sha256: file_sha256 ?? upload?.sha256,
    filename: file_name || undefined,
    pages: upload ? await pageUrlsOf(database, sender, upload.id) : [],
    text: text || undefined,
  };
}

function manifestEntry({ id, kind, title, language, revision, created_at, evidence_ids }: Deliverable) {
  return { id, kind, title, language, revision, createdAt: created_at, evidenceIds: evidence_ids };
}

async function analysisOf(database: Database, resumeId: string, documents: Deliverable[]): Promise<PackageAnalysis> {
  const { diagnosis, brief } = await evidenceOf(database, resumeId);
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
