/*
 * Turns the stored replies of a case into the form that a person is shown: encrypted excerpts
 * become text again, and times become ISO strings.
 */
import type { ThreadReply } from "../../../core/contract/case-mail";
import type { Services } from "../../services";
import { repliesOfCase } from "../../store/opportunity-replies";
import { unsealed } from "../../store/sealing";

/** What others wrote to somebody is kept encrypted, under this name. */
export const EXCERPTS = "reply-excerpts";

/**
 * Only the case id goes into the query, so the caller must already know that the case is the
 * asker's.
 */
export async function shownReplies(services: Services, caseId: string): Promise<ThreadReply[]> {
  const replies = await repliesOfCase(services.database, caseId);
  return replies.map((reply) => ({
    id: reply.id,
    senderEmail: reply.sender,
    receivedAt: reply.received_at.toISOString(),
    subject: reply.subject,
    excerpt: unsealed(services.tokenSecret, EXCERPTS, reply.excerpt),
    classification: reply.classification,
    classificationConfidence: reply.confidence,
    humanCorrected: reply.is_corrected,
  }));
}
