// A language that somebody says they speak. It belongs to their languages, and to no other list.

import type { Language } from "../reading/reading";
import { languageNamed, languagesIn, withoutOrigins } from "../reading/words/languages";

export type ToldLanguage = Pick<Language, "name" | "text" | "level">;

const WITH_LEVEL = /^([\p{L}\p{M}]+)(?:[ :,–-]+\(?([^()]{2,40})\)?)?$/u;
/** "Some Welsh", but neither "GCSE English" nor "English Literature". */
const PLAIN = /^(?:\p{L}\p{Ll}+ ){0,3}[\p{L}\p{M}]+(?: \p{Ll}+){0,2}$/u;
const REMARK = / ?(?:[–(,]| - | for | für ).*$/u;

const wordFor = (name: string, text: string) =>
  text.match(/[\p{L}\p{M}]+/gu)?.find((word) => /^\p{Lu}|^\p{Lo}/u.test(word) && languageNamed(word) === name);

/** No space parts it from the rest: "พูดภาษาจีนได้". */
const IN_THAI = /ภาษา(?:อังกฤษ|ไทย|เยอรมัน|จีน|ญี่ปุ่น|เกาหลี|ฝรั่งเศส|รัสเซีย|พม่า|ลาว|เขมร|มลายู)/g;

/** Whoever has to type in a language is asked for their speed. */
const TYPES = /(?<!\p{L})(?:typ(?:e|ing)|words per minute|wpm|tippen|anschläge)(?!\p{L})|พิมพ์|คำต่อนาที/iu;

/** The one language that is asked for, as it is written there: "Some Welsh – half of our residents speak it". */
export function languageAsked(asked: string): Omit<ToldLanguage, "level"> | undefined {
  if (TYPES.test(asked)) return undefined;
  const plain = withoutOrigins(asked).replace(REMARK, "").trim();
  const [thai = "", another] = plain.match(IN_THAI) ?? [];
  const named = thai && !another && languageNamed(thai);
  if (named) return { name: named, text: thai };
  const [name, ...others] = PLAIN.test(plain) ? languagesIn(plain) : [];
  const text = name && !others.length && wordFor(name, plain);
  return text ? { name, text } : undefined;
}

/** "Welsh (fluent)" */
export function languageIn(line: string): ToldLanguage | undefined {
  const [, text = "", level = ""] = WITH_LEVEL.exec(line) ?? [];
  const name = languageNamed(text);
  return name ? { name, text, level } : undefined;
}
