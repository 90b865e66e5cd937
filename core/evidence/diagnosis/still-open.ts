import type { Diagnosis } from "../../contract/workspace";
import { wzFindingKey } from "../clarifications";
import { keyOf } from "../entries";
import { entriesOf, type Facts } from "../facts";
import { idOf, type KeptAnswer, type Topic, type Topics } from "../topics";

interface Told {
  facts: Facts;
  topics: Topics;
  answers: readonly KeptAnswer[];
}

/** Tells whether the person has said something about a topic since it was raised, be it in an answer to another question. */
function toldOf({ facts, topics, answers }: Told): (key: string) => boolean {
  const given = answers.filter(({ answer, decision }) => answer.trim() || decision === "ignored");
  const keys = new Set(given.map(({ key }) => key));
  const ids = new Set(given.flatMap(({ topic }) => (topic ? idOf(topic) : [])));
  const added = entriesOf(facts).filter(({ statements }) => statements.some(({ source }) => source === "User answer"));
  const isAdded = (topic: Topic) =>
    (topic.kind === "work" && added.some(({ mark }) => mark && keyOf(mark) === keyOf(topic.entry))) ||
    (topic.kind === "line" && added.some(({ statements }) => statements.some(({ cardId }) => cardId === topic.cardId)));
  return (key) => {
    const topic = topics[key];
    return keys.has(key) || (topic !== undefined && (ids.has(idOf(topic)) || isAdded(topic)));
  };
}

/** A diagnosis without what its owner has answered since: nobody is told that something is missing which they have told. */
export function stillOpen(diagnosis: Diagnosis, told: Told): Diagnosis {
  const isTold = toldOf(told);
  const { executive, priorityIssues, missingEvidence } = diagnosis;
  const settled = priorityIssues.filter(
    ({ title, question }) => isTold(wzFindingKey(title)) || (question && isTold(question)),
  );
  const isOpen = (text: string) => !settled.some(({ title, fix }) => text === title || text === fix);
  return {
    ...diagnosis,
    executive: {
      ...executive,
      biggestRisks: executive.biggestRisks.filter(isOpen),
      nextActions: executive.nextActions.filter(isOpen),
    },
    priorityIssues: priorityIssues.filter((issue) => !settled.includes(issue)),
    missingEvidence: missingEvidence.filter((question) => !isTold(question)),
  };
}
