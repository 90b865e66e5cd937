import type { Role } from "../access/roles";
import type { JobMatch } from "./ats";
import type { JobPicksRound, JobRecord } from "./jobs";
import type { Provider, Providers } from "./session";

export interface Identities {
  identities: { id: string; provider: Provider; email: string; linkedAt: string }[];
  providers: Providers;
  hasPassword: boolean;
}

export type FileKind = "resume" | "document";

export interface UploadedFile {
  id: string;
  filename: string;
  bytes: number;
  kind: FileKind;
  /** Lower-case hexadecimal digits. */
  sha256: string;
}

/** What the client knows about a round of job picks; the service joins each job with its match. */
export interface NewJobPicksRound extends Pick<JobPicksRound, "title" | "place" | "source" | "scored" | "best"> {
  scoredIds: string[];
  jobIds: string[];
  jobs: Pick<JobRecord, "id" | "url" | "posted" | "location" | "company" | "title">[];
}

export interface JobPicks {
  latest: JobPicksRound | null;
  /** Ids of the jobs already scored for this title and place. */
  seen: string[];
}

export interface JobFavorite {
  jobId: string;
  job: JobRecord;
  score: JobMatch["score"] | null;
}

export interface OdalieEmail {
  draftId: string;
  subject: string;
  body: string;
  approved: boolean;
}

/** How many records of each store were removed. */
export type Removed = Record<string, number>;

export interface AdminAccount {
  id: string;
  email: string;
  displayName: string;
  ownerKey: string;
  role: Role;
  emailConfirmed: boolean;
  locked: boolean;
  mustSetPassword: boolean;
}

export interface AuditEntry {
  id: string;
  created_at: string;
  action: string;
  actor_email: string | null;
  target_email: string | null;
  target_owner_key: string | null;
}
