// What somebody has set right by hand in a tailored copy is true of them, so it goes back into their record.
import type { CareerEntry } from "../contract/career";
import type { Correction, EntryHead } from "../contract/correction";
import type { Change } from "../contract/deliverable";
import type { ResumeDoc } from "../contract/resume";
import { patched } from "../evidence/card-changes";
import type { KeptCard } from "../evidence/cards";
import type { Corrections } from "../evidence/corrections";
import { isClaim, type MarkedEntry } from "../evidence/entries";
import { periodIn } from "../evidence/head-answers";
import { correctionsIn as careerCorrectionsIn, careerOf } from "../evidence/own-career";
import { type ChangedText, changedIn, markedEntriesIn, type OwnText, withOwnText } from "../evidence/own-texts";
import { settled } from "../evidence/settled";
import type { KeptAnswer } from "../evidence/topics";
import { readResume } from "../reading/read";
import { correctionsIn } from "../resume/corrections";
import { changedWords } from "../text/changed-words";
import { lettersOf, likeness, stemsOf } from "../text/words";
import { withoutStop } from "../writing/sentences";
import { languageOfDoc } from "./document";
import { isHeadOf, type Known, startOf } from "./doubtful";
import { slipsIn } from "./slips";

export interface Edit {
  before: ResumeDoc;
  after: ResumeDoc;
  /** Of the copy: by them a line that was worded for the job is known to its owner's own. */
  changes: readonly Change[];
  /** The head of an entry that its owner has looked at and calls right. */
  confirmed?: EntryHead;
}

/** A line that keeps less of its words was written anew, and that is done for one job. */
const LEAST_KEPT = 0.5;

const isSame = (one: string, other: string) => lettersOf(one) === lettersOf(other);

/** In their owner's words. What a model worded takes over single words only, and nothing where they stand otherwise. */
function ownTextFor({ from, to }: ChangedText, changes: readonly Change[]): ChangedText | undefined {
  const { original, plain } = changes.find((change) => change.new === from) ?? {};
  if (!original) return { from, to };
  if (plain === undefined) return { from: original, to };
  const changed = changedWords(from, to);
  if (!changed.every(([was]) => was && original.split(was).length === 2)) return undefined;
  return { from: original, to: changed.reduce((text, [was, now]) => text.replace(was, () => now), original) };
}

interface SetRight {
  corrections: Corrections;
  /** Those of this edit, which stand in cards and answers too. */
  texts: OwnText[];
}

/** Nothing when all that was changed is for this job alone. */
export function setRightBy({ before, after, changes, confirmed }: Edit, known: Known): SetRight | undefined {
  const { reading, word, today } = known;
  const reader = { language: languageOfDoc(before), today };
  const career = careerOf(reading, word, reader);
  const entries = markedEntriesIn(settled(reading, word));
  const person = { ...career.person };
  const heads = new Map<CareerEntry, CareerEntry>();
  const texts: OwnText[] = [];

  const setAt = (head: EntryHead): MarkedEntry | undefined =>
    entries.find(({ asSet }) => {
      const [title = "", org = ""] = asSet?.parts.map(({ text }) => text) ?? [];
      return title !== "" && isSame(title, head.title) && isSame(org, head.org);
    });
  const entryAt = (head: EntryHead): MarkedEntry | undefined =>
    setAt(head) ??
    entries.find(
      ({ title, organisation, period }) =>
        isSame(title, head.title) && isSame(organisation, head.org) && period?.start.y === startOf(head.dates),
    );

  function take(correction: Correction, title: string): void {
    if ("head" in correction) {
      takeHead(correction.head, correction.becomes);
      return;
    }
    const { role, under, from, to } = correction;
    if (role === "contact") takeContact(from, to);
    else if (!from) {
      const mark = under && entryAt(under)?.mark;
      if (mark || !under) texts.push({ under: mark ?? title, to });
    } else if (!under || likeness(stemsOf(from), stemsOf(to)) >= LEAST_KEPT) {
      const own = ownTextFor({ from, to }, changes);
      // Two employers may have had the same duty, and only one of them is meant.
      const homes = entries.filter(({ lines }) => lines.some(({ text }) => own && isSame(text, own.from)));
      if (own && homes.length < 2) texts.push(own);
    }
  }

  function takeHead(head: EntryHead, becomes: EntryHead): void {
    const { title, org, location, dates } = becomes;
    const set = setAt(head);
    if (set?.asSet) {
      const { title: read, organisation, place, period } = set;
      const parts = [title, org, location].filter(Boolean).map((text) => ({ text, from: [] }));
      const asSet = { parts, isDatedApart: dates !== "" };
      const told = (dates !== head.dates && periodIn(dates)) || period;
      texts.push({ head: set.mark, becomes: { title: read, organisation, place, period: told, asSet } });
      return;
    }
    const inCareer = [...career.roles, ...career.education].find((entry) => isHeadOf(entry, head));
    const hasDates = dates !== head.dates && (!dates || periodIn(dates));
    if (inCareer) {
      heads.set(inCareer, {
        ...inCareer,
        ...(title !== head.title && { title }),
        ...(org !== head.org && { organisation: org }),
        ...(location !== head.location && { place: location }),
        ...(hasDates && { dates }),
        doubts: [],
      });
      return;
    }
    const entry = entryAt(head);
    if (!entry) return;
    const period = hasDates ? (periodIn(dates) ?? null) : entry.period;
    texts.push({ head: entry.mark, becomes: { title, organisation: org, place: location, period } });
  }

  function takeContact(from: string, to: string): void {
    const field = (["email", "phone", "place"] as const).find((one) => person[one] && isSame(person[one], from));
    if (field) person[field] = to;
    else if (from) {
      // A new address without the town that was known is in another one.
      const [town = ""] = person.place.split(",");
      if (from.includes(town) && !to.includes(town))
        person.place = readResume(`${after.identity.name}\n${to}`).person.place?.text ?? "";
      texts.push({ from, to });
    }
  }

  // Who has no headline is introduced by their job.
  const isOfJob = after.sections.some(
    (section) => section.type === "entries" && section.items.some(({ title }) => title === after.identity.headline),
  );
  for (const field of ["name", "headline"] as const) {
    const [was, now] = [before.identity[field], after.identity[field]];
    if (was !== now && (person[field] ? isSame(person[field], was) : !isOfJob)) person[field] = now;
  }
  for (const section of after.sections)
    for (const correction of correctionsIn(before.sections, [section])) take(correction, section.title);
  texts.push(...slipsIn(before, after));
  if (confirmed) takeHead(confirmed, confirmed);

  const isChanged = JSON.stringify(person) !== JSON.stringify(career.person) || heads.size > 0;
  if (!isChanged && !texts.length) return undefined;
  const withHeads = (list: CareerEntry[]) => list.map((entry) => heads.get(entry) ?? entry);
  const { roles, education } = career;
  const made = careerCorrectionsIn(
    { ...career, person, roles: withHeads(roles), education: withHeads(education) },
    reading,
    word,
    reader,
  );
  if ("unreadable" in made) return undefined;
  return { corrections: { ...made, texts: texts.reduce(withOwnText, made.texts ?? []) }, texts };
}

/** Confirmed or not, they stay what they were. */
export const cardsWith = (texts: readonly OwnText[], cards: readonly KeptCard[]): KeptCard[] =>
  cards.map((card) => {
    const change = changedIn(texts).find(({ from }) => isSame(card.claim, from));
    if (!change) return card;
    const isAsRead = isSame(card.source_excerpt, change.from);
    return { ...patched(card, { claim: change.to }), ...(isAsRead && { source_excerpt: change.to }) };
  });

/** A new line is its owner's word. They have looked through the others already, if one of them is confirmed. */
export function withNewConfirmed(texts: readonly OwnText[], cards: readonly KeptCard[]): KeptCard[] {
  const written = texts.flatMap((one) => ("under" in one ? lettersOf(one.to) : []));
  if (!cards.some(({ confidence }) => confidence === "confirmed")) return [...cards];
  return cards.map((card) => (written.includes(lettersOf(card.claim)) ? { ...card, confidence: "confirmed" } : card));
}

/** A line that was made of an answer stands in it. */
export const answersWith = (texts: readonly OwnText[], answers: readonly KeptAnswer[]): KeptAnswer[] =>
  answers.map((given) => {
    const change = changedIn(texts).find(({ from }) => isClaim(from) && given.answer.includes(withoutStop(from)));
    if (!change) return given;
    return { ...given, answer: given.answer.replace(withoutStop(change.from), () => withoutStop(change.to)) };
  });
