// Answers to single questions about a head or about how to reach the person: as good as a correction of it.
import type { Detail, Entry, Person } from "../reading/reading";
import { emailIn, phoneIn } from "../text/contact";
import { YES } from "./denial";
import { entryFinder, headFields, type MarkedEntry } from "./entries";
import { headChange, nameInAnswer } from "./head-answers";
import { hasBlank, type KeptAnswer, type Topic } from "./topics";

const isGiven = ({ answer, decision }: KeptAnswer) => Boolean(answer) && decision !== "ignored" && !hasBlank(answer);

type HeadTopic = Extract<Topic, { kind: "missing" | "nameless" | "conflict" }>;

const isOfHead = (topic: Topic | undefined): topic is HeadTopic =>
  topic !== undefined && ["missing", "nameless", "conflict"].includes(topic.kind);

export const settlesReading = (topic: Topic | undefined) => topic?.kind === "contact" || isOfHead(topic);

/** The entries with what was answered about their heads. */
export function withToldHeads(entries: readonly MarkedEntry[], answers: readonly KeptAnswer[]): Entry[] {
  // Keyed by mark, and setting a key again keeps its place, so the entries come back in their old
  // order and without their marks.
  const told = new Map(entries.map(({ mark, ...entry }) => [mark, entry]));
  const find = entryFinder(entries);
  for (const { topic, answer } of answers.filter(isGiven)) {
    const mark = isOfHead(topic) && find(topic.entry)?.mark;
    // Read from the map and not from `entries`, so that a second answer about the same entry
    // builds on the first.
    const entry = mark && told.get(mark);
    if (!entry) continue;
    const change = headChange(topic, answer);
    // An answer that changes no field leaves the entry as it was, with its `written` and its
    // doubts.
    if (!Object.keys(change).length) continue;
    const { written, ...others } = entry;
    // `readAs` holds the head from before the first change: a later answer finds it set and keeps
    // it. Only doubts about the changed fields go.
    told.set(mark, {
      ...others,
      ...change,
      readAs: entry.readAs ?? headFields(entry),
      doubts: entry.doubts.filter((doubt) => !(doubt in change)),
    });
  }
  return [...told.values()];
}

/** Only what the résumé does not say itself. */
export function withToldContacts(person: Person, answers: readonly KeptAnswer[]): Person {
  const told = (kind: "email" | "phone"): Detail[] => {
    if (person.details.some((detail) => detail.kind === kind)) return [];
    const text = answerAbout(kind, answers, kind === "email" ? emailIn : phoneIn);
    return text ? [{ kind, label: "", text, from: [] }] : [];
  };
  const name = person.name ? undefined : answerAbout("name", answers, nameInAnswer);
  // The first answer that yields a town wins.
  const place = person.place ? undefined : answers.filter(isGiven).map(townIn).find(Boolean);
  return {
    ...person,
    name: name ? { text: name, from: [] } : person.name,
    place: place ? { text: place, from: [] } : person.place,
    details: [...person.details, ...told("email"), ...told("phone")],
  };
}

const LIVES_IN = /^(?:(?:no|nope|nein)[,.]? )?(?:i live in|ich wohne in) /i;

/** "Yes" means the town that was asked about. */
function townIn({ topic, answer }: KeptAnswer): string | undefined {
  if (topic?.kind !== "contact" || topic.field !== "place") return undefined;
  const named = answer.trim().replace(YES, "").replace(LIVES_IN, "");
  return named ? nameInAnswer(named) : topic.town;
}

function answerAbout(
  field: "name" | "email" | "phone",
  answers: readonly KeptAnswer[],
  textIn: (answer: string) => string | null | undefined,
) {
  // An answer without a usable text gives nothing here, so a later one about the same field can
  // still fill it.
  const texts = answers
    .filter(isGiven)
    .map(({ topic, answer }) => (topic?.kind === "contact" && topic.field === field ? textIn(answer) : undefined));
  return texts.find(Boolean);
}
