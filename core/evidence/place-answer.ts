import type { ClarificationAnswer } from "../contract/workspace";
import { insteadOfWill } from "../jobs/match/posting-asks";
import { lettersOf, sentencesIn, wordsIn } from "../text/words";
import { affirms, hasAlready, tellsOfHaving } from "./affirms";
import { statesAmount } from "./amounts";
import { linesInAnswer, ownLineIn, saidIn } from "./answer-lines";
import { type EntryMark, entryNamedIn, isClaim } from "./entries";
import { entriesOf, type FactEntry, type Facts, statementsOf } from "./facts";
import { monthsInAnswer } from "./head-answers";
import { purposeOf } from "./line-purpose";
import { educationInAnswer, rolesInAnswer, skillsInAnswer } from "./list-answers";
import { ownWord, withOwnLines } from "./own-words";
import { addPapers, placesFor, placeWork, wait } from "./place-work";
import { type AskedTopic, askedBy, paperAsked, proofIn, skillsOfLine } from "./proof";
import { languageAsked } from "./told-language";
import { clausesOf, denies, positivePart, saysNo, saysNothing, type Topic, YES } from "./topics";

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
      return placeWork(facts, given, { purpose: "work", entry: entryAt(topic.entry) });
    case "line": {
      // "A lot" would stand in the line as a sentence of its own.
      if (topic.asksFigure && !/\d/.test(answer) && !isClaim(answer)) return false;
      const statement = statementsOf(facts).find(({ cardId }) => cardId === topic.cardId);
      if (!saysNothing(answer)) statement?.answers.push(given);
      return statement !== undefined;
    }
    case "unplaced":
      return placeLines(facts, topic.texts, answer);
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
    case "deeds":
      placeWork(facts, given, { purpose: "deed" });
      return false;
    case "told":
      return placeTold(facts, given);
    case "education":
      if (!facts.education.length) facts.education.push(...educationInAnswer(answer).map(withOwnLines));
      return true;
    case "summary":
      if (!saysNothing(answer)) facts.summary.push(...sentencesIn(answer).map((text) => ownWord(text)));
      return true;
  }
}

/** What stands behind a yes. The work is true, whether or not it proves the skill. */
function placeProof(facts: Facts, topic: AskedTopic, given: ClarificationAnswer): boolean {
  const { answer } = given;
  if (topic.kind === "demand" && topic.isForLetter) return placeForLetter(facts, topic.asked, given);
  const { skills, papers, languages } = proofIn(answer, topic);
  const isHeld = purposeOf(topic) === "paper";
  const asked = languageAsked(askedBy(topic));
  if (asked) {
    const isKnown = facts.languages.some(({ name }) => name === asked.name);
    if (!isKnown) facts.languages.push(...languages);
    if (languages.length) return true;
    if (!isKnown && !ownLineIn(answer) && tellsOfHaving(answer, asked.text)) {
      wait(facts, given, { purpose: "paper", draft: withRemark(asked.text, answer.trim().replace(YES, "")) });
      return false;
    }
  }
  addSkills(facts, skills);
  addPapers(facts, papers);
  if (skillsOfLine(answer).length) return true;
  if (!papers.length) {
    const name = isHeld && YES.test(answer) && !positivePart(answer.replace(YES, "")) && paperAsked(topic);
    // "Yes, but no car of my own"
    if (name) wait(facts, given, { purpose: "paper", draft: name });
    const isTold = !name && placeWork(facts, given, { purpose: isHeld ? "paper" : "deed" });
    const isWaiting = facts.waiting.some(({ key }) => key === given.key);
    // "Yes, every day" to "Office software (Word, Excel)": which of them, only the person can say.
    if (topic.kind === "demand" && !isHeld && !isTold && !isWaiting && !skills.length && YES.test(answer.trim())) {
      const names = topic.names.filter((one) => affirms(answer, one));
      if (names.length) wait(facts, given, { purpose: "deed", draft: names.join(", ") });
    }
    return isTold || skills.length > 0;
  }
  // "I did the course in 2021, and I've had six apprentices since": the first half is said by the certificate.
  const own = ownLineIn(answer);
  const rest = own ? answer : clausesOf(answer).slice(1).join(" ");
  const isMore = own ? !papers.includes(own) : statesAmount(rest.replace(YEAR, ""));
  if (isMore) placeWork(facts, given, { purpose: "deed", answer: rest });
  return true;
}

const MOST_WORDS_OF_A_REMARK = 5;

/** "Welsh (a bit from school)" */
function withRemark(name: string, said: string): string {
  const remark = said.replace(/[.!]$/, "");
  return remark && wordsIn(remark).length <= MOST_WORDS_OF_A_REMARK ? `${name} (${remark})` : name;
}

/** Who has what they were only to be willing to get names it as their certificate has it. */
function placeForLetter(facts: Facts, asked: string, given: ClarificationAnswer): boolean {
  const { answer } = given;
  const own = ownLineIn(answer);
  if (own) addPapers(facts, [own]);
  else if (insteadOfWill(asked) && hasAlready(answer))
    wait(facts, given, { purpose: "paper", draft: answer.trim().replace(YES, "") });
  return !saysNo(answer);
}

const YEAR = /ปี ?\d+|(?<!\d)(?:19|20|25)\d\d(?!\d)/g;

function addSkills({ skills }: Facts, names: readonly string[]): void {
  const known = new Set(skills.map(({ name }) => lettersOf(name)));
  const added = names.filter((name) => !known.has(lettersOf(name)) && known.add(lettersOf(name)));
  skills.push(...added.map((name) => ({ name, group: "", level: "" })));
}

/** However short it is, somebody told it without being asked. */
function placeTold(facts: Facts, given: ClarificationAnswer): boolean {
  const { key, answer } = given;
  const isPlaced = placeWork(facts, given, { purpose: "deed" });
  if (!isPlaced && !facts.waiting.some((one) => one.key === key))
    wait(facts, given, { purpose: "deed", draft: answer.replace(/\.$/, ""), places: placesFor(facts, answer, "deed") });
  return isPlaced;
}

/** What an answer adds to a line, as it can be written. The rest waits. */
export function withoutTalk(facts: Facts, given: ClarificationAnswer): ClarificationAnswer {
  if (saysNothing(given.answer) || saysNo(given.answer)) return given;
  const { lines, draft } = linesInAnswer(given.answer, "addition", saidIn(given, facts.language));
  if (draft) wait(facts, given, { purpose: "addition", draft });
  return { ...given, answer: lines.join(". ") };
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
