import type { ClarificationAnswer } from "../contract/workspace";
import { insteadOfWill } from "../jobs/match/posting-asks";
import { sentencesIn, wordsIn } from "../text/words";
import { hasAlready } from "./affirms";
import { denies, saysNo, saysNothing } from "./denial";
import { type EntryMark, entryNamedIn, isClaim } from "./entries";
import { entriesOf, type FactEntry, type Facts, statementsOf } from "./facts";
import { monthsInAnswer } from "./head-answers";
import { heldBy } from "./held";
import { purposeOf } from "./line-purpose";
import { educationInAnswer, rolesInAnswer, skillsInAnswer } from "./list-answers";
import { ownLineIn } from "./own-line";
import { ownWord, withOwnLines } from "./own-words";
import { addPapers, addSkills, placeLines } from "./place-line";
import { type AskedTopic, paperAsked, proofIn } from "./proof";
import { isToldAnywhere } from "./told-already";
import { isNo, type Topic } from "./topics";

export type EntryAt = (mark: EntryMark) => FactEntry | undefined;

/** Puts an answer where it belongs. False when it is no fact: a "no", or about a line that is none. */
export function placeAnswer(facts: Facts, topic: Topic, given: ClarificationAnswer, entryAt: EntryAt): boolean {
  const { answer } = given;
  switch (topic.kind) {
    // The reading has these answers already: `settled` laid them over it.
    case "contact":
    case "missing":
    case "nameless":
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
    case "deeds":
    case "told":
      return placeWork(facts, topic, given, "entry" in topic ? entryAt(topic.entry) : undefined);
    case "line": {
      // "A lot" would stand in the line as a sentence of its own.
      if (topic.asksFigure && !/\d/.test(answer) && !isClaim(answer)) return false;
      const statement = statementsOf(facts).find(({ cardId }) => cardId === topic.cardId);
      if (!saysNothing(answer)) statement?.answers.push(given);
      return statement !== undefined;
    }
    case "unplaced":
      return placeStrays(facts, topic.texts, answer);
    case "skill":
    case "demand":
      return placeProof(facts, topic, given);
    case "months": {
      const entry = entryAt(topic.entry);
      const period = entry && monthsInAnswer(entry.period, answer);
      if (period) entry.period = period;
      return Boolean(period);
    }
    case "skills":
      addSkills(facts, skillsInAnswer(answer));
      // The skills are taken. The rest of the answer is no fact: it may name what the person cannot do.
      return false;
    case "education":
      if (!facts.education.length) facts.education.push(...educationInAnswer(answer).map(withOwnLines));
      return true;
    case "summary":
      if (!saysNothing(answer)) facts.summary.push(...sentencesIn(answer).map((text) => ownWord(text)));
      return true;
  }
}

/** What was only said waits until its owner has written it as a line. */
function placeWork(facts: Facts, topic: Topic, given: ClarificationAnswer, entry?: FactEntry): boolean {
  if (isNo(given.answer)) return false;
  if (!ownLineIn(given.answer)) return wait(facts, topic, given);
  placeLines(facts, given, entry);
  return true;
}

/** Nobody is asked to put into words what the résumé says already. */
function wait(facts: Facts, topic: Topic, { key, question, answer }: ClarificationAnswer): false {
  const purpose = purposeOf(topic);
  if (purpose && !isToldAnywhere(facts, answer)) facts.waiting.push({ key, question, answer, purpose });
  return false;
}

function placeProof(facts: Facts, topic: AskedTopic, given: ClarificationAnswer): boolean {
  const { answer } = given;
  if (topic.kind === "demand" && topic.isForLetter) return placeForLetter(facts, topic.asked, answer);
  const proof = proofIn(answer, topic);
  if (!proof) return wait(facts, topic, given);
  addSkills(facts, proof.skills);
  addPapers(facts, proof.papers);
  const known = facts.languages.map(({ name }) => name);
  facts.languages.push(...proof.languages.filter(({ name }) => !known.includes(name)));
  if (proof.lines.length) placeLines(facts, given);
  return Object.values(proof).some(({ length }) => length);
}

/** Who has already what they were only to be willing to get holds a paper like any other. */
function placeForLetter(facts: Facts, asked: string, answer: string): boolean {
  const thing = insteadOfWill(asked);
  // "Able to use a handheld device" is no paper, whoever has it.
  const paper = thing ? paperAsked({ kind: "demand", asked: thing, names: [], isHeld: true }) : "";
  const held = hasAlready(answer) && heldBy(answer, paper, "paper");
  if (held) addPapers(facts, [held]);
  return !saysNo(answer);
}

const MOST_WORDS_OF_AMOUNT = 8;

/** What an answer adds to a line. A figure says as much however it was told; the rest waits until its owner has written it. */
export function asAddition(facts: Facts, topic: Topic, given: ClarificationAnswer): ClarificationAnswer {
  const { answer } = given;
  const own = ownLineIn(answer);
  const isAmount = /\d/.test(answer) && wordsIn(answer).length <= MOST_WORDS_OF_AMOUNT;
  if (own || isAmount || isNo(answer)) return { ...given, answer: own ?? answer };
  wait(facts, topic, given);
  return { ...given, answer: "" };
}

/** A line with a card moves only once that is confirmed. */
function placeStrays(facts: Facts, texts: readonly string[], answer: string): boolean {
  const entry = denies(answer) ? undefined : entryNamedIn(entriesOf(facts))(answer);
  if (!entry) return false;
  const statements = texts.flatMap((text) =>
    isClaim(text) ? facts.further.filter(({ excerpt }) => excerpt === text) : ownWord(text, "Resume"),
  );
  facts.further = facts.further.filter((other) => !statements.includes(other));
  entry.statements.push(...statements);
  return true;
}
