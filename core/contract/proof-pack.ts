export const PROOF_PARTS = ["role", "context", "result", "metric"] as const;
export type ProofPart = (typeof PROOF_PARTS)[number];

/** A statement, and what else its card says. */
type Statement = { claim: string } & Partial<Record<ProofPart, string>>;

export type ProofOption = Statement & { id: string };

type ProofLabel = "CANDIDATE_STATED" | "CANDIDATE_APPROVED" | "SOURCE_SUPPORTED";

export type ProofItem = Statement & { labels: ProofLabel[] };

export interface ProofPayload {
  preparedFor: { roleTitle: string };
  items: (ProofItem & { evidenceId: string })[];
  /** How many contact details were taken out. */
  automaticRedactions: number;
}

/** One version. Employers see it once the person has approved it and sent them a link. */
export interface ProofPack {
  id: string;
  version: number;
  payload_hash: string;
  approvedAt?: string;
  payload: ProofPayload;
}

export interface ShareLink {
  id: string;
  pack_id: string;
  expires_at: string;
  /** Also set when a newer version or a change of the evidence has ended it. */
  revoked_at?: string;
  views: number;
  refused: number;
}

export interface ProofPackReply {
  options: ProofOption[];
  /** Newest first. */
  packs: ProofPack[];
  /** Newest first. */
  links: ShareLink[];
}

/** What anybody with a link gets. */
export interface SharedProofPack {
  state: "OK";
  pack: { preparedFor: { roleTitle: string }; items: ProofItem[] };
  expiresAt: string;
}
