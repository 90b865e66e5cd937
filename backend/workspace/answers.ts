/*
 * Keeps what people answer to questions about their evidence, and offers answers to further
 * questions. A save merges the given answers into the stored ones within a change of the evidence,
 * and afterwards renews the profile if one of them may bear on it. The suggesting actions store
 * nothing; they draw on the active cards and the topics that knownOf loads. Waiting answers and
 * line places come from the facts in work instead.
 */
import { MEGABYTE } from "../../core/contract/fields";
import type { AnswerOption, AnswerSource } from "../../core/contract/workspace";
import { answersInText } from "../../core/evidence/help/answers-in-text";
import { answerOptions, type Known, suggestAnswer } from "../../core/evidence/help/suggestions";
import { placesIn } from "../../core/evidence/place-line";
import { shownAnswer, withAnswers } from "../../core/evidence/saved-answers";
import { settlesReading } from "../../core/evidence/told-heads";
import type { KeptAnswer } from "../../core/evidence/topics";
import { action, type Circumstances } from "../actions/action";
import { renewProfile } from "../ats/readings";
import type { Owner } from "../ats/resume-in-work";
import { giveWay, inSteps } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { cardsOfResume } from "../store/cards";
import type { Database } from "../store/engine/database";
import { type EvidenceId, evidenceOf, saveInEvidence } from "../store/evidences";
import { findInWork, resumeInWork } from "../store/resumes";
import { factsInWork } from "./facts";
import { changeEvidence } from "./in-work";

const MOST_ANSWERS = 300;

/** Gives all that are kept then. To be called within a change of the evidence. */
export async function saveAnswers(
  { database, now }: Services,
  evidence: EvidenceId,
  given: Parameters<typeof withAnswers>[1],
  source: AnswerSource,
): Promise<KeptAnswer[]> {
  // Merges into a fresh read, not into a list that the caller holds: the answers are written back
  // as one whole, so an older list would undo what was saved in between.
  const answers = withAnswers(await evidenceOf(database, evidence.resumeId), given, source, now());
  await keepAnswers(database, evidence, answers);
  return answers;
}

export async function keepAnswers(database: Database, evidence: EvidenceId, answers: KeptAnswer[]): Promise<void> {
  // Both limits apply to the merged list, not to what was just sent: 290 kept and 11 new answers
  // make 301 and are refused, while exactly 300 pass. The size is the length of the JSON string,
  // which counts UTF-16 units and not bytes. Nothing has been written at this point, so a refusal
  // leaves the stored answers as they were.
  if (answers.length > MOST_ANSWERS || JSON.stringify(answers).length > MEGABYTE)
    throw new Refusal(409, "This evidence holds too many answers. Empty some that you no longer need.");
  await saveInEvidence(database, evidence, "answers", answers);
}

export const answerActions = [
  action("ce_answers", async (_, { services: { database }, ownerKey }) => {
    const { answers } = await evidenceOf(database, await resumeInWork(database, ownerKey));
    return { answers: answers.map(shownAnswer) };
  }),

  action("ce_answers_save", async ({ answers: given, source }, context) => {
    const { services, ownerKey } = context;
    const answers = await changeEvidence(context, (evidence) => saveAnswers(services, evidence, given, source));
    const resume = await findInWork(services.database, ownerKey);
    const isInProfile = ({ key }: { key: string }) => {
      const kept = answers.find((answer) => answer.key === key);
      // One that was withdrawn has lost its topic, and may have been about the profile.
      return !kept || settlesReading(kept.topic);
    };
    // Comes after the change, so that the profile is renewed from answers that are already stored.
    // One answer that bears on the profile is enough.
    if (resume?.text && given.some(isInProfile)) await renewProfile(context, resume);
    return { answers: answers.filter(({ answer }) => answer).map(shownAnswer) };
  }),

  action("ce_waiting_answers", async (_, context) => ({ waiting: (await factsInWork(context)).facts.waiting })),

  action("ce_line_places", async (_, context) => ({ places: placesIn((await factsInWork(context)).facts) })),

  action("ce_answers_from_text", ({ text, questions }, { language, sender }) =>
    inSteps(sender.network, answersInText(text, questions, language)),
  ),

  action("ce_answer_options", async ({ questions }, context) => {
    // Loaded once before the loop, so all questions of a request are measured against the same
    // cards and topics.
    const known = await knownOf(context);
    const options: Record<string, AnswerOption[]> = {};
    for (const asked of questions) {
      // Two questions with the same key share one entry, and the later one wins.
      options[asked.key] = answerOptions(asked, known);
      await giveWay(context.sender.network);
    }
    return { options };
  }),

  action("ce_suggest_answer", async ({ current, ...asked }, context) =>
    suggestAnswer(asked, current, await knownOf(context)),
  ),
];

/**
 * Inactive cards are dropped here, so no option or suggestion is built on them.
 */
async function knownOf({ services: { database }, ownerKey, language }: Owner & Circumstances): Promise<Known> {
  const resumeId = await resumeInWork(database, ownerKey);
  const { topics } = await evidenceOf(database, resumeId);
  return { cards: (await cardsOfResume(database, resumeId)).filter(({ active }) => active), topics, language };
}
