// Nobody can send a letter without a name: whose résumé does not say it for certain is asked for it before all else.
import type { ImprovementItem } from "../contract/tailoring";
import { CONTACT_QUESTIONS } from "../evidence/diagnosis/person";
import type { Topic } from "../evidence/topics";
import { LANGUAGE_CODES } from "../text/language";
import type { Material } from "./material";

export const NAME_TOPIC: Topic = { kind: "contact", field: "name" };

export const nameToldIn = (items: readonly ImprovementItem[]): ImprovementItem | undefined =>
  items.find(
    ({ suggestion_text, selected, answer }) =>
      selected && answer.trim() && LANGUAGE_CODES.some((code) => CONTACT_QUESTIONS[code].name === suggestion_text),
  );

/** One that was answered stays in its words, and can be set right. */
export function asksName({ facts, edited, improvements, reader }: Material): string[] {
  const told = nameToldIn(improvements);
  if (told) return [told.suggestion_text];
  return facts.person.name || edited?.content.doc.identity.name ? [] : [CONTACT_QUESTIONS[reader].name];
}
