// The facts: the frame that the reader found, the confirmed cards in it, and the answers in their places.
import { emailIn, phoneIn } from "../ats/contact";
import { LANGUAGE_CODES, type LanguageCode } from "../contract/language";
import type { CareerTarget, ClarificationAnswer } from "../contract/workspace";
import { writtenLanguage } from "../jobs/match/written-language";
import { readResume } from "../reading/read";
import type { Entry, Reading } from "../reading/reading";
import { cardsOf, fieldsOf, isEntry, type KeptCard } from "./cards";
import { type EntryMark, entryFinder, entryNamedIn, isClaim, keyOf, type MarkedEntry, outlineOf } from "./entries";
import { entriesOf, type FactEntry, type Facts, type Statement, statementsOf } from "./facts";
import { headChange, nameInAnswer } from "./head-answers";
import { denies, hasBlank, type KeptAnswer, saysNo, saysNothing, type Topic } from "./topics";
import { sentencesIn } from "./words";

export interface Evidence {
  reading: Reading;
  /** The removed ones too. */
  cards: readonly KeptCard[];
  answers?: readonly KeptAnswer[];
  target?: CareerTarget;
  targetTerms?: string[];
}

export function factsOf({ reading, cards, answers = [], target = {}, targetTerms = [] }: Evidence): Facts {
  const { facts, entryAt } = frameOf(reading);
  for (const card of cards) if (card.active && card.confidence === "confirmed") placeCard(facts, card, entryAt);

  const given = answers.filter(({ answer, decision }) => answer && decision !== "ignored" && !hasBlank(answer));
  for (const kept of given) {
    const { topic, ...answer } = kept;
    const holds = topic ? placeAnswer(facts, topic, answer, entryAt) : true;
    if (holds && !saysNothing(answer.answer)) facts.answers.push(answer);
  }

  const denied = cards.flatMap(({ isHead, active, home }) => (isHead && !active && isEntry(home) ? entryAt(home) : []));
  const stands = (entry: FactEntry) =>
    entry.statements.length > 0 ||
    (!denied.includes(entry) && Boolean(entry.title || entry.organisation || entry.period));
  const sections = facts.sections
    .map((section) => ({ ...section, entries: section.entries.filter(stands) }))
    .filter(({ lines, entries }) => lines.length + entries.length > 0);
  return {
    ...facts,
    roles: facts.roles.filter(stands),
    education: facts.education.filter(stands),
    sections,
    target,
    targetTerms,
  };
}

/** Every line taken as the person's word: for a résumé that is redrawn or tailored without its cards. */
export function factsOfReading(reading: Reading, aim: Pick<Evidence, "target" | "targetTerms"> = {}): Facts {
  const cards = cardsOf({ resume: reading }, () => "").map((card): KeptCard => ({ ...card, confidence: "confirmed" }));
  return factsOf({ reading, cards, ...aim });
}

type EntryAt = (mark: EntryMark) => FactEntry | undefined;

const LANGUAGE_NAMED: Partial<Record<string, LanguageCode>> = { German: "de", Thai: "th" };

export const languageOfReading = ({ lines }: Reading): LanguageCode =>
  LANGUAGE_NAMED[writtenLanguage(lines.join("\n"))] ?? "en";

const headOnly = ({ title, organisation, place, period, notes }: Entry): FactEntry => ({
  title,
  organisation,
  place,
  period,
  notes,
  statements: [],
});

const withOwnLines = (entry: Entry): FactEntry => ({
  ...headOnly(entry),
  statements: entry.lines.map(({ text }) => ownWord(text, "Resume")),
});

function frameOf(reading: Reading): { facts: Facts; entryAt: EntryAt } {
  const outline = outlineOf(reading);
  const work = new Set(outline.work);
  const entries = new Map<MarkedEntry | undefined, FactEntry>();
  const framed = (entry: MarkedEntry) => {
    const fact = work.has(entry) ? headOnly(entry) : withOwnLines(entry);
    entries.set(entry, fact);
    return fact;
  };
  const { name, headline, place, details } = reading.person;
  const facts: Facts = {
    language: languageOfReading(reading),
    person: {
      name: name?.text ?? "",
      headline: headline?.text ?? "",
      place: place?.text ?? "",
      details: details.map(({ kind, label, text }) => ({ kind, label, text })),
    },
    roles: outline.roles.map(framed),
    education: outline.education.map(framed),
    skills: reading.skills.map(({ text, group, level }) => ({ name: text, group, level })),
    languages: reading.languages.map(({ name, text, level }) => ({ name, text, level })),
    certificates: reading.certificates.map(({ text }) => text),
    sections: outline.sections.map(({ heading, lines, entries }) => ({
      kind: heading.kind,
      heading: heading.text,
      lines: lines.map(({ text }) => text),
      entries: entries.map(framed),
    })),
    summary: [],
    further: [],
    answers: [],
    target: {},
    targetTerms: [],
  };
  const find = entryFinder([...outline.work, ...outline.education]);
  return { facts, entryAt: (mark) => entries.get(find(mark)) };
}

function placeCard(facts: Facts, card: KeptCard, entryAt: EntryAt): void {
  const { home, isHead, source, claim, context, role } = card;
  const statement = statementOf(card);
  if (home === "summary") {
    facts.summary.push(statement);
    return;
  }
  const entry = home
    ? (entryAt(home) ?? (source === "LinkedIn" ? roleFromLinkedIn(facts, home) : undefined))
    : source === "User answer"
      ? entryNamedIn(facts.roles)(`${claim} ${context} ${role}`)
      : undefined;
  const list = entry?.statements ?? facts.further;
  if (!isHead || claim !== card.source_excerpt) list.push(statement);
  else {
    // The head is in the frame already; what the person told about the role is what there is to say.
    const [told, ...more] = [statement.role, ...statement.actions, statement.result].filter(Boolean);
    if (told) list.push({ ...statement, claim: told }, ...more.map((text) => ({ ...statement, ...fieldsOf(text) })));
  }
}

/** A role that only the profile has joins the résumé's with its first confirmed card. */
function roleFromLinkedIn({ roles }: Facts, mark: EntryMark): FactEntry | undefined {
  if (mark.section !== "experience") return undefined;
  const known = roles.find((role) => keyOf({ ...mark, ...role }) === keyOf(mark));
  const { title, organisation, period } = mark;
  const role = known ?? { title, organisation, period, place: "", notes: [], statements: [] };
  if (!known) roles.push(role);
  return role;
}

function statementOf(card: KeptCard): Statement {
  const told = (text: string) => (saysNothing(text) || hasBlank(text) ? "" : text);
  return {
    claim: card.claim,
    context: told(card.context),
    role: told(card.role),
    actions: card.actions.filter(told),
    technology: card.technology,
    constraints: told(card.constraints),
    scale: told(card.scale),
    result: told(card.result),
    metric: told(card.metric),
    cardId: card.id || null,
    source: card.source,
    excerpt: card.source_excerpt,
    isPublic: card.approved_for_public_use,
    languages: card.approved_languages,
    answers: [],
  };
}

const ownWord = (text: string, source: Statement["source"] = "User answer"): Statement => ({
  ...fieldsOf(text),
  cardId: null,
  source,
  excerpt: text,
  isPublic: false,
  languages: [...LANGUAGE_CODES],
  answers: [],
});

/** Puts an answer where it belongs. False when it is no fact: a "no", or about a line that is none. */
function placeAnswer(facts: Facts, topic: Topic, given: ClarificationAnswer, entryAt: EntryAt): boolean {
  const { answer } = given;
  switch (topic.kind) {
    case "contact":
      addContact(facts.person, topic.field, answer);
      return true;
    case "roles":
      if (!facts.roles.length) facts.roles.push(...readResume(`Experience\n${answer}`).roles.map(withOwnLines));
      return true;
    case "missing":
    case "names":
    case "conflict":
      Object.assign(entryAt(topic.entry) ?? {}, headChange(topic, answer));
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
      const statement = statementsOf(facts).find(({ cardId }) => cardId === topic.cardId);
      if (!saysNothing(answer)) statement?.answers.push(given);
      return statement !== undefined;
    }
    case "unplaced":
      return placeLine(facts, topic.text, answer);
    case "skill":
      if (denies(answer)) return false;
      if (!facts.skills.some(({ name }) => name === topic.name))
        facts.skills.push({ name: topic.name, group: "", level: "" });
      return true;
  }
}

function addContact(person: Facts["person"], field: "name" | "email" | "phone", answer: string): void {
  if (field === "name") {
    person.name ||= nameInAnswer(answer) ?? "";
    return;
  }
  const text = field === "email" ? emailIn(answer) : phoneIn(answer);
  if (text && !person.details.some(({ kind }) => kind === field)) person.details.push({ kind: field, label: "", text });
}

/** A line with a card moves only once that is confirmed. */
function placeLine(facts: Facts, text: string, answer: string): boolean {
  const entry = denies(answer) ? undefined : entryNamedIn(entriesOf(facts))(answer);
  const statement = isClaim(text) ? facts.further.find(({ excerpt }) => excerpt === text) : ownWord(text, "Resume");
  if (!entry || !statement) return false;
  facts.further = facts.further.filter((other) => other !== statement);
  entry.statements.push(statement);
  return true;
}
