// A wording proves itself before anybody sees it. What is printed without asking has only `staysWhole` for that, as its
// words come from tables that a test holds against the word list.
import { verbOf } from "./english/verbs";
import { type Circumstances, type Proofreader, proofread } from "./proofread";
import { staysWhole, WORD, wordsIn } from "./whole";

/** "Onboarded" is younger than the word list. */
const isVerb = (word: string) => (["past", "base", "third", "gerund"] as const).some((form) => verbOf(word, form));

/** Every word that the line did not have must exist as it stands: nobody has "einzugebaut" anything. */
async function hasOnlyWords(before: string, after: string, { language }: Circumstances, { dictionary }: Proofreader) {
  if (language === "th") return true;
  const own = wordsIn(before);
  // "Nachsendeaufträge" were there as "Nachsendeaufträgen".
  const isOwn = (word: string) => ["", "n", "s"].some((ending) => own.has(word + ending)) || isVerb(word);
  const added = [...new Set(after.match(WORD))].filter((word) => !isOwn(word.toLowerCase()));
  const known = await dictionary([...added, ...added.map((word) => word.toLowerCase())], language);
  return added.every((word) => [word, word.toLowerCase()].some((one) => (known.get(one)?.kind ?? "seen") !== "seen"));
}

/** Whether a wording is as sound as the line, which is spelt right by now: whole, of real words, and without a new slip. */
export async function isSound(
  line: string,
  worded: string,
  about: Circumstances,
  proofreader: Proofreader | null,
): Promise<boolean> {
  if (line === worded) return true;
  if (!staysWhole(line, worded, about.language)) return false;
  if (!proofreader) return true;
  if (!(await hasOnlyWords(line, worded, about, proofreader))) return false;
  const hasSlip = async (text: string) => (await proofread(text, about, proofreader)).text !== text;
  return !(await hasSlip(worded)) || hasSlip(line);
}
