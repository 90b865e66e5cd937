import type { ClarificationAnswer } from "../contract/workspace";
import { lettersOf, sentencesIn } from "../text/words";
import { affirms } from "./affirms";
import { deedIn } from "./deed-in-answer";
import { type EntryMark, entryNamedIn, isClaim } from "./entries";
import { entriesOf, type FactEntry, type Facts, statementsOf } from "./facts";
import { monthsInAnswer } from "./head-answers";
import { deedsInAnswer, educationInAnswer, rolesInAnswer, skillsInAnswer } from "./list-answers";
import { ownWord, withOwnLines } from "./own-words";
import { denies, saysNo, saysNothing, type Topic } from "./topics";

export type EntryAt = (mark: EntryMark) => FactEntry | undefined;

/** Puts an answer where it belongs. False when it is no fact: a "no", or about a line that is none. */
export function placeAnswer(facts: Facts, topic: Topic, given: ClarificationAnswer, entryAt: EntryAt): boolean {
  const { answer } = given;
  switch (topic.kind) {
    // The reading has these answers already: `settled` laid them over it.
    case "contact":
    case "missing":
    case "nameless":
    case "names":
    case "conflict":
    case "other":
      return true;
    case "roles":
      if (!facts.roles.length) facts.roles.push(...rolesInAnswer(answer).map(withOwnLines));
      return true;
    case "section": {
      const entry = entryAt(topic.entry);
      if (!entry || !saysNo(answer)) return true;
      facts.roles = facts.roles.filter((role) => role !== entry);
      facts.further.push(...entry.statements);
      return false;
    }
    case "work":
      if (saysNothing(answer)) return false;
      (entryAt(topic.entry)?.statements ?? facts.further).push(...sentencesIn(answer).map((text) => ownWord(text)));
      return true;
    case "line": {
      // "A lot" would stand in the line as a sentence of its own.
      if (topic.asksFigure && !/\d/.test(answer) && !isClaim(answer)) return false;
      const statement = statementsOf(facts).find(({ cardId }) => cardId === topic.cardId);
      if (!saysNothing(answer)) statement?.answers.push(given);
      return statement !== undefined;
    }
    case "unplaced":
      return placeLines(facts, topic.texts, answer);
    case "skill": {
      if (!affirms(answer, topic.name)) return false;
      if (!facts.skills.some(({ name }) => name === topic.name))
        facts.skills.push({ name: topic.name, group: "", level: "" });
      const deed = deedIn(answer, facts.roles, facts.language);
      if (deed) (deed.role?.statements ?? facts.further).push(ownWord(deed.text));
      return true;
    }
    case "months": {
      const entry = entryAt(topic.entry);
      const period = entry && monthsInAnswer(entry.period, answer);
      if (period) entry.period = period;
      return Boolean(period);
    }
    case "skills": {
      const known = new Set(facts.skills.map(({ name }) => lettersOf(name)));
      const added = skillsInAnswer(answer).filter((name) => !known.has(lettersOf(name)) && known.add(lettersOf(name)));
      facts.skills.push(...added.map((name) => ({ name, group: "", level: "" })));
      // The skills are taken. The rest of the answer is no fact: it may name what the person cannot do.
      return false;
    }
    case "deeds":
      // No role was asked about, so a sentence goes under one only when it names it.
      for (const text of deedsInAnswer(answer))
        (entryNamedIn(facts.roles)(text)?.statements ?? facts.further).push(ownWord(text));
      return false;
    case "education":
      if (!facts.education.length) facts.education.push(...educationInAnswer(answer).map(withOwnLines));
      return true;
    case "summary":
      if (!saysNothing(answer)) facts.summary.push(...sentencesIn(answer).map((text) => ownWord(text)));
      return true;
  }
}

/** A line with a card moves only once that is confirmed. */
function placeLines(facts: Facts, texts: readonly string[], answer: string): boolean {
  const entry = denies(answer) ? undefined : entryNamedIn(entriesOf(facts))(answer);
  if (!entry) return false;
  const statements = texts.flatMap((text) =>
    isClaim(text) ? facts.further.filter(({ excerpt }) => excerpt === text) : ownWord(text, "Resume"),
  );
  facts.further = facts.further.filter((other) => !statements.includes(other));
  entry.statements.push(...statements);
  return true;
}
