/*
 * Asks the model once what an employer's mail does and returns one of the classes in BY_PEOPLE.
 * Its keys feed both the meanings in the instructions and the enum that the reply must match, so a
 * class added there reaches both.
 */
import { z } from "zod";
import type { ReplyClass } from "../../core/contract/case-mail";
import { type Asker, askModel } from "./ask";

const DEADLINE_MS = 10_000;
const MOST_TEXT = 6_000;

/** What a model may find: never a machine's word, since a refusal must not be taken for one. */
const BY_PEOPLE = {
  NEGATIVE: "it refuses the applicant",
  INTERVIEW: "it invites them to an interview, a call, a test or a day at work",
  REQUEST_FOR_AVAILABILITY: "it asks when they have time",
  REQUEST_FOR_DOCUMENTS: "it asks them for documents",
  CLARIFICATION: "it asks them something else",
  OFFER: "it offers them the job",
  POSITIVE: "it praises them, and no more",
  UNKNOWN: "none of these, or it is not plain",
} satisfies Partial<Record<ReplyClass, string>>;
const CLASSES = Object.keys(BY_PEOPLE) as (keyof typeof BY_PEOPLE)[];

/** What an employer's answer does, or UNKNOWN. */
export async function replyClassByModel(asker: Asker, subject: string, text: string): Promise<ReplyClass> {
  // Reads as "NEGATIVE: it refuses the applicant. INTERVIEW: it invites them to ..." in the order
  // of the keys.
  const meanings = CLASSES.map((is) => `${is}: ${BY_PEOPLE[is]}.`).join(" ");
  const answer = await askModel(asker, {
    purpose: "reply",
    instructions: `An employer has answered a job application. Say what the answer does. ${meanings}`,
    data: { subject, text: text.slice(0, MOST_TEXT) },
    reply: z.object({ is: z.enum(CLASSES) }),
    isPrivate: true,
    deadlineMs: DEADLINE_MS,
  });
  // A missing answer gives UNKNOWN as well, so a caller cannot tell it from a mail that is not
  // plain.
  return answer?.is ?? "UNKNOWN";
}
