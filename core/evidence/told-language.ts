// A language that somebody says they speak. It belongs to their languages, and to no other list.

import type { Language } from "../reading/reading";
import { languageNamed, languagesIn } from "../reading/words/languages";
import { ownLineIn } from "./answer-lines";
import { clausesOf, negates, YES } from "./topics";

export type ToldLanguage = Pick<Language, "name" | "text" | "level">;

const LEVEL = "(first language|mother tongue|native|fluent|Muttersprache|fließend|ภาษาแม่)";
/** "It's my first language", but not "the residents' first language". */
const OWN_LEVEL = new RegExp(
  `(?:^|(?<!\\p{L})(?:my|I['’]m|I am|I speak(?: \\p{L}+)?|meine|ich spreche(?: \\p{L}+)?) (?:an? )?|เป็น)${LEVEL}`,
  "iu",
);
const WITH_LEVEL = /^([\p{L}\p{M}]+)(?:[ :,–-]+\(?([^()]{2,40})\)?)?$/u;
/** "Some Welsh", but neither "GCSE English" nor "English Literature". */
const PLAIN = /^(?:\p{L}\p{Ll}+ ){0,3}[\p{L}\p{M}]+(?: \p{Ll}+){0,2}$/u;
const REMARK = / ?(?:[–(,]| - | for | für ).*$/u;

const wordFor = (name: string, text: string) =>
  text.match(/[\p{L}\p{M}]+/gu)?.find((word) => /^\p{Lu}|^\p{Lo}/u.test(word) && languageNamed(word) === name);

/** The one language that is asked for, as it is written there: "Some Welsh – half of our residents speak it". */
export function languageAsked(asked: string): Omit<ToldLanguage, "level"> | undefined {
  const plain = asked.replace(REMARK, "").trim();
  const [name, ...others] = PLAIN.test(plain) ? languagesIn(plain) : [];
  const text = name && !others.length && wordFor(name, plain);
  return text ? { name, text } : undefined;
}

/** What an answer to the question for a language says of it for certain: the person's own level, or a line of their own. */
export function languageTold(answer: string, asked: string): ToldLanguage | undefined {
  const language = languageAsked(asked);
  if (!language) return undefined;
  const own = ownLineIn(answer);
  if (own) {
    const [, text = "", level = ""] = WITH_LEVEL.exec(own) ?? [];
    return languageNamed(text) === language.name ? { name: language.name, text, level } : undefined;
  }
  const levels = clausesOf(answer.trim().replace(YES, "")).map((clause) =>
    negates(clause) ? undefined : OWN_LEVEL.exec(clause)?.[1],
  );
  const level = levels.find(Boolean);
  return level ? { ...language, text: wordFor(language.name, answer) ?? language.text, level } : undefined;
}
