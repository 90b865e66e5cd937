// The questions that make a card complete, and what an answer changes.
import type { EvidenceCardPatch } from "../contract/actions/workspace";
import type { CardKind, EvidenceCard } from "../contract/workspace";

export interface CardQuestion {
  field: "context" | "role" | "actions" | "scale" | "constraints" | "result" | "metric" | "approved_for_public_use";
  question: string;
  /** The cards it is asked of; without one, those that tell of work. */
  of?: CardKind;
  /** Without it, the question suits every such card. */
  suits?: (card: EvidenceCard) => boolean;
  /** It is not asked while its field has content. */
  primary: boolean;
  /** Stands before the answer in the field. */
  prefix?: string;
}

/** A thing that stays once it is made, which others may use. */
const MADE =
  /(?<!\p{L})(?:(?:re)?built|created|(?:re)?designed|developed|introduced|launched|programmed|set up|wrote|entwickelt\p{L}?|erstellt\p{L}?|(?:mit)?gestaltet\p{L}?|eingeführt|aufgebaut|programmiert\p{L}?|(?:entwicklung|erstellung|einführung|aufbau) (?:von|der|des|eine))(?!\p{L})|พัฒนาระบบ|ออกแบบ|สร้าง|ริเริ่ม/iu;

const isMade = ({ claim }: EvidenceCard) => MADE.test(claim);
const hasChanged = ({ result }: EvidenceCard) => result.trim() !== "";
/** Who served customers solved no problem and took no risk. */
const isAchieved = (card: EvidenceCard) => isMade(card) || hasChanged(card);

export const CE_QUESTIONS: readonly CardQuestion[] = [
  { field: "context", question: "What problem existed before your work?", suits: isAchieved, primary: true },
  { field: "role", question: "What did you personally own?", suits: isAchieved, primary: true },
  {
    field: "actions",
    question: "What decisions did you make?",
    suits: isAchieved,
    primary: false,
    prefix: "Decision: ",
  },
  { field: "actions", question: "What did you build, change or improve?", primary: true },
  { field: "scale", question: "Who used it?", suits: isMade, primary: false, prefix: "Used by: " },
  { field: "scale", question: "What was the scale?", primary: true },
  { field: "constraints", question: "What was difficult or risky?", suits: isAchieved, primary: true },
  { field: "result", question: "What changed after the work?", primary: true },
  {
    field: "metric",
    question: "How do you know the result? (a number or other proof)",
    suits: hasChanged,
    primary: true,
  },
  {
    field: "metric",
    question: "When did you get this, and how long is it valid?",
    of: "credential",
    primary: true,
  },
  { field: "actions", question: "Where have you used this, and for what?", of: "skill", primary: false },
  { field: "actions", question: "Which example from your work shows this?", of: "trait", primary: false },
  { field: "approved_for_public_use", question: "Can this information be shared publicly?", primary: false },
];

export function ceNextQuestion(card: EvidenceCard): CardQuestion | null {
  const asked = new Set(card.answers.map(({ q }) => q));
  const isOpen = ({ field, of, suits, primary }: CardQuestion) => {
    if (field === "approved_for_public_use") return !card[field];
    if (of !== card.kind || suits?.(card) === false) return false;
    return !primary || !(field === "actions" ? card.actions.length : card[field].trim());
  };
  return CE_QUESTIONS.find((row) => !asked.has(row.question) && isOpen(row)) ?? null;
}

/** The question on public use is answered with "yes" or "no". */
export function ceApplyAnswer(
  card: EvidenceCard,
  { field, question, prefix = "" }: CardQuestion,
  answer: string,
  skipped = false,
  now = new Date(),
): EvidenceCardPatch {
  const entry = { q: question, a: skipped ? "" : answer, skipped, at: now.toISOString() };
  const logged = { id: card.id, answers: [...card.answers, entry] };
  if (skipped) return logged;
  switch (field) {
    case "actions":
      return { ...logged, actions: [...card.actions, prefix + answer] };
    case "metric":
      return { ...logged, metric: answer };
    case "approved_for_public_use":
      return { ...logged, approved_for_public_use: answer === "yes" };
    default:
      return { ...logged, [field]: [card[field], prefix + answer].filter(Boolean).join(" ") };
  }
}
