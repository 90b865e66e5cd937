// The facts: the frame that the reader found, the confirmed cards in it, and the answers in their places.
import type { CareerTarget } from "../contract/workspace";
import type { Reading } from "../reading/reading";
import { lettersOf, sentencesIn } from "../text/words";
import { languageOfText } from "../text/written-language";
import { cardsOf, fieldsOf, type KeptCard } from "./cards";
import { saysNothing } from "./denial";
import { decidedOnPraise, emptyPraiseIn } from "./empty-praise";
import {
  type EntryMark,
  entryFinder,
  entryNamedIn,
  isOwnLine,
  keyOf,
  type MarkedEntry,
  NOT_IN_RESUME,
  outlineOf,
} from "./entries";
import type { FactEntry, FactLayout, Facts, Statement } from "./facts";
import { looseDetailsIn } from "./gathered";
import { isJotted, toldOfNote } from "./jotted";
import { isObjective } from "./objective";
import { writtenIn } from "./own-line";
import { courseNamed, headOnly, ownWord, withOwnLines } from "./own-words";
import { isPersonal } from "./personal";
import { asAddition, type EntryAt, placeAnswer } from "./place-answer";
import { isEntry, isTakenApart } from "./statements";
import { hasBlank, type KeptAnswer } from "./topics";

export interface Evidence {
  reading: Reading;
  /** All of them, also those that their owner removed. */
  cards: readonly KeptCard[];
  answers?: readonly KeptAnswer[];
  target?: CareerTarget;
  targetTerms?: string[];
  leading?: string[];
}

/**
 * Builds the frame first and then fills it in place with cards, repeated lines, objectives,
 * personal lines and answers. The order matters: repeatLines copies statements that the cards have
 * brought, and the answers come to a frame that already holds them.
 */
export function factsOf({
  reading,
  cards,
  answers = [],
  target = {},
  targetTerms = [],
  leading = [],
}: Evidence): Facts {
  // entryAt hands out the very objects that stand in facts, so a statement pushed to what it finds
  // shows up in the result.
  const { facts, entryAt } = frameOf(reading, cards);
  const onPraise = decidedOnPraise(answers);
  // Only "auto" leaves the praise cards out. With "ignored" they are placed like the others, and
  // keepsPraise is set at the end.
  const leftOut = onPraise === "auto" ? emptyPraiseIn(cards) : [];
  for (const card of cards)
    if (card.active && card.confidence === "confirmed" && !leftOut.includes(card)) placeCard(facts, card, entryAt);

  repeatLines(facts, reading, entryAt);

  facts.summary.push(...objectivesOf(reading, cards));
  placePersonal(facts, reading, entryAt);

  const given = answers.filter(({ answer, decision }) => answer && decision !== "ignored" && !hasBlank(answer));
  // A line may be placed under an employer that another answer has only just named.
  const isPlacing = ({ topic }: KeptAnswer) => Number(topic?.kind === "unplaced");
  for (const { topic, ...said } of given.sort((one, other) => isPlacing(one) - isPlacing(other))) {
    const given = topic?.kind === "line" ? asAddition(facts, topic, said) : said;
    // An answer without a topic has no place to go, so it is simply listed in facts.answers. With
    // a topic, placeAnswer decides whether it is listed there. An answer that says nothing still
    // reaches placeAnswer, but is not listed.
    const holds = topic ? placeAnswer(facts, topic, given, entryAt) : true;
    if (holds && !saysNothing(given.answer)) facts.answers.push({ ...given, answer: writtenIn(given.answer) });
  }

  // A place or notes alone do not keep an entry. This is asked only after cards and answers,
  // because an entry without a head may have gained statements by then.
  const stands = ({ statements, title, organisation, period }: FactEntry) =>
    Boolean(statements.length || title || organisation || period);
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
    leading,
    ...(onPraise === "ignored" && { keepsPraise: true }),
  };
}

/** Every line taken as the person's word: for a résumé that is redrawn or tailored without its cards. */
export function factsOfReading(
  reading: Reading,
  aim: Pick<Evidence, "answers" | "target" | "targetTerms"> = {},
): Facts {
  const cards = cardsOf({ resume: reading }, () => "").map((card): KeptCard => ({ ...card, confidence: "confirmed" }));
  return factsOf({ reading, cards, ...aim });
}

export const languageOfReading = ({ lines }: Reading) => languageOfText(lines.join("\n"));

/** The lists, whole: what is cut out of them serves to compare. */
function layoutOf({ layout = [] }: Reading, cards: readonly KeptCard[]): FactLayout[] {
  return layout.map(({ heading: { kind, text: heading }, isAside, items, isTyped }) => {
    // Excerpts of the cards whose entry stands in a section of this kind, removed cards included.
    // Empty ones must go: every string includes "", so a single one would mark all items that are
    // not typed as claims.
    const claims = cards
      .filter(({ home }) => isEntry(home) && home.section === kind)
      .map((card) => lettersOf(card.source_excerpt))
      .filter(Boolean);
    const isClaim = (text: string) => !isTyped && claims.some((claim) => lettersOf(text).includes(claim));
    return {
      kind,
      heading,
      isAside,
      items: items.map(({ text }) => ({ text, isClaim: isClaim(text) })),
      ...(isTyped && { isTyped }),
    };
  });
}

function frameOf(reading: Reading, cards: readonly KeptCard[]): { facts: Facts; entryAt: EntryAt } {
  // The set and the map below go by object identity, so both must be fed from this one outline.
  // Functions that call outlineOf again reach the entries by their mark instead.
  const outline = outlineOf(reading);
  const work = new Set(outline.work);
  const entries = new Map<MarkedEntry | undefined, FactEntry>();
  // Registers the entry while turning it into a fact; what never passes through here cannot be
  // found by entryAt. Work gets only its head, since placeCard brings the statements.
  const framed = (entry: MarkedEntry) => {
    const { mark, readAs, lines, unmarked } = entry;
    const said = work.has(entry) ? headOnly(entry) : withOwnLines(entry);
    const fact: FactEntry = { ...said, mark, ...(readAs && { readAs }) };
    // Bullets part the sentences of a paragraph.
    if (unmarked !== undefined && !lines.some(({ text }) => isTakenApart(text)))
      fact.unmarkedLines = lines.slice(0, unmarked).map(({ text }) => text);
    entries.set(entry, fact);
    return fact;
  };
  const listed = new Set((reading.layout ?? []).flatMap(({ items }) => items.flatMap(({ from }) => from)));
  const { name, headline, place, details } = reading.person;
  // Certificates among the studies come as finished facts without "lines", which tells them from
  // entries that are still to be framed. The empty lists at the end are filled in place later, or
  // replaced by factsOf.
  const facts: Facts = {
    language: languageOfReading(reading),
    person: {
      name: name?.text ?? "",
      headline: headline?.text ?? "",
      place: place?.text ?? "",
      details: details.map(({ kind, label, text }) => ({ kind, label, text })),
    },
    roles: outline.roles.map(framed),
    education: withCertificates(outline.education, reading).map((one) => ("lines" in one ? framed(one) : one)),
    skills: reading.skills.map(({ text, group, level }) => ({ name: text, group, level })),
    languages: reading.languages.map(({ name, text, level }) => ({ name, text, level })),
    certificates: reading.certificates.map(({ text }) => text),
    sections: outline.sections.map(({ heading, lines, entries }) => ({
      kind: heading.kind,
      heading: heading.text,
      lines: lines.map(({ text }) => text),
      entries: entries.map(framed),
      isListed: [...lines, ...entries, ...entries.flatMap((entry) => entry.lines)].every(({ from }) =>
        from.every((at) => listed.has(at)),
      ),
    })),
    layout: layoutOf(reading, cards),
    summary: [],
    further: [],
    answers: [],
    waiting: [],
    target: {},
    targetTerms: [],
    leading: [],
  };
  const find = entryFinder([...outline.work, ...outline.education]);
  return { facts, entryAt: (mark) => entries.get(find(mark)) };
}

/** A certificate that stands among the courses of study is printed there, in its own line. */
function withCertificates(studies: readonly MarkedEntry[], { certificates, headings }: Reading) {
  const sectionOf = ([at = -1]: readonly number[]) => headings.findLast(({ from: [start = 0] }) => start <= at)?.kind;
  const among = certificates.filter(({ from }) => sectionOf(from) === "education");
  if (!among.length) return studies;
  const placed = [
    ...studies.map((study) => ({ at: Math.min(...study.from), fact: study })),
    ...among.map(({ text, from }) => ({ at: Math.min(...from), fact: courseNamed(text) })),
  ];
  return placed.sort((one, other) => one.at - other.at).map(({ fact }) => fact);
}

/** "Okapi Architects" below each of two projects is one card, and stands below both. */
function repeatLines({ sections }: Facts, reading: Reading, entryAt: EntryAt): void {
  const apart = sections.flatMap(({ isListed, entries }) => (isListed ? [] : entries));
  for (const { mark, lines } of outlineOf(reading).work) {
    const entry = entryAt(mark);
    if (!entry || !apart.includes(entry)) continue;
    const texts = lines.map(({ text }) => lettersOf(text));
    const { statements } = entry;
    const placeOf = (text: string | undefined) =>
      statements.findLastIndex(({ excerpt }) => lettersOf(excerpt) === text);
    for (const [at, text] of texts.entries()) {
      // Holds only for a later occurrence of a line that has a statement. With the lines A, X, B,
      // X the cards gave A, X, B; at index 3, X was first seen at 1, and its statement is found.
      const statement = texts.indexOf(text) < at && statements[placeOf(text)];
      // B is at 2, so the copy goes in at 3 and gives A, X, B, X. Searching from the end puts it
      // below the latest copy where the line before is a repeated one too.
      if (statement) statements.splice(placeOf(texts[at - 1]) + 1, 0, { ...statement });
    }
  }
}

/** What somebody looks for needs no card. Evidence from earlier versions may still have one for it. */
function objectivesOf({ summary }: Reading, cards: readonly KeptCard[]): Statement[] {
  // Cards that their owner removed count as known too, so an objective taken out that way does not
  // come back. Excerpts must match to the letter.
  const known = new Set(cards.map(({ source_excerpt }) => source_excerpt));
  return summary
    .flatMap(({ text }) => sentencesIn(text))
    .filter((text) => isObjective(text) && !known.has(text))
    .map((text) => ownWord(text, "Resume"));
}

/** Who somebody is needs no card either. Where a résumé tells it, a new one does; in English nobody expects it. */
function placePersonal({ language, person }: Facts, reading: Reading, entryAt: EntryAt): void {
  person.details.push(...looseDetailsIn(reading).map(({ text }) => ({ kind: "other" as const, label: "", text })));
  if (language === "en") return;
  for (const entry of outlineOf(reading).work)
    for (const line of entry.lines)
      if (isPersonal(line.text) && !isOwnLine(entry, line))
        entryAt(entry.mark)?.statements.push(ownWord(line.text, "Resume"));
}

function placeCard(facts: Facts, given: KeptCard, entryAt: EntryAt): void {
  const card = isJotted(given) ? toldOfNote(given) : given;
  if (!card) {
    facts.further.push(notedIn(given, entryAt));
    return;
  }
  const { home, isHead, source, claim, context, role } = card;
  const statement: Statement = { ...statementOf(card), ...(card !== given && { noted: given.claim }) };
  if (home === "summary") {
    facts.summary.push(statement);
    return;
  }
  // A home that the frame lacks may open a new role only for a card from LinkedIn or one marked
  // NOT_IN_RESUME. Without a home, a user's answer goes to the role that its own words name.
  // Whatever finds no entry falls to facts.further.
  const entry = home
    ? (entryAt(home) ??
      (source === "LinkedIn" || home.at === NOT_IN_RESUME ? roleFromLinkedIn(facts, home) : undefined))
    : source === "User answer"
      ? entryNamedIn(facts.roles)(`${claim} ${context} ${role}`)
      : undefined;
  const list = entry?.statements ?? facts.further;
  if (!isHead || claim !== card.source_excerpt) list.push(statement);
  else {
    // The head is in the frame already; what the person told about the role is what there is to say.
    const [told, ...more] = [statement.role, ...statement.actions, statement.result].filter(Boolean);
    // The role "Led a team", the action "Chose suppliers" and no result make two statements: the
    // first with "Led a team" as its claim, the second with what fieldsOf makes of the action. A
    // head with nothing told adds none.
    if (told) list.push({ ...statement, claim: told }, ...more.map((text) => ({ ...statement, ...fieldsOf(text) })));
  }
}

function notedIn(card: KeptCard, entryAt: EntryAt): Statement {
  const job = isEntry(card.home) ? (entryAt(card.home)?.mark ?? card.home) : undefined;
  return { ...statementOf(card), isJotted: true, ...(job && { of: job }) };
}

/** A role that only the profile has joins the résumé's with its first confirmed card. */
function roleFromLinkedIn({ roles }: Facts, mark: EntryMark): FactEntry | undefined {
  if (mark.section !== "experience") return undefined;
  // The role's own title, employer and period override those of the mark before the keys are
  // compared. A role added below is not in the map behind entryAt, so the next card of the same
  // job has to find it here, or it would be added twice.
  const known = roles.find((role) => keyOf({ ...mark, ...role }) === keyOf(mark));
  const { title, organisation, period } = mark;
  const role = known ?? { title, organisation, period, place: "", notes: [], statements: [] };
  if (!known) roles.push(role);
  return role;
}

function statementOf(card: KeptCard): Statement {
  // Turns a denial or a text with a blank into "". Used as a filter it drops such actions, since
  // "" is falsy. The claim does not pass through it.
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
    ...(card.isTyped && { isTyped: card.isTyped }),
  };
}
