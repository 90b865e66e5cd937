// What comes back is a stranger's word: hold each text against the facts before it is stored or shown.
import { z } from "zod";
import { ENGLISH_NAMES, type LanguageCode } from "../../core/text/language";
import { type Asker, askModel } from "./ask";

const TASKS = {
  rewrite: "Word each text as a good résumé would: the work first, exact verbs, no filler, no first person.",
  shorter: "Make each text shorter. Every fact, figure and name stays.",
  stronger: "Open each text with an exact, active verb and bring a result that it states to the front.",
  plainer: "Say each text in everyday words. Terms of the trade stay.",
  fix: "Mend spelling, grammar and punctuation, and nothing else. Names, terms of the trade and British or American spelling stay.",
  custom: "`wish` describes how the writer would like the texts worded. Meet it as far as it is about wording.",
  evidence: "Work into each text those of `facts` that tell of the same piece of work, and no others.",
  summary:
    "Each text is the summary of a résumé. Make it two or three fluent sentences without first person or self-praise.",
  letter: "The texts are the paragraphs of one cover letter. Make them fluent, polite and plain, in the first person.",
  story: "The texts are parts of stories for an interview. Make each sound natural when spoken, in the first person.",
};

export type WordingTask = keyof typeof TASKS;

const STAY_TRUE =
  "Answer with one text for each of `texts`, in their order, as plain text. Add no figure, date, name, skill or result " +
  "that the material does not state, and never enlarge a claim: who helped has not led. A text that needs nothing " +
  "comes back as it is.";

const FIT_IN = " The text is a piece of `partOf`, and yours must fit into its place.";

const WORDING_DEADLINE_MS = 20_000;
const TRANSLATION_DEADLINE_MS = 45_000;

interface Wording {
  task: WordingTask;
  /** Of the texts, which keep it. */
  language: LanguageCode;
  /** True statements that the texts may draw on. */
  facts?: readonly string[];
  /** The person's own words on what they want. */
  wish?: string;
  /** The sentence of which the one text is only some words. */
  partOf?: string;
  deadlineMs?: number;
}

/** One text for each, or null for the rules to answer. */
export function wordedByModel(asker: Asker, texts: readonly string[], wording: Wording): Promise<string[] | null> {
  const { task, language, deadlineMs = WORDING_DEADLINE_MS, ...beside } = wording;
  const instructions = `You edit job applications written in ${ENGLISH_NAMES[language]}, and keep that language. ${TASKS[task]}${beside.partOf ? FIT_IN : ""}`;
  return textForText(asker, texts, { purpose: task, instructions, deadlineMs }, beside);
}

/** The same texts in another language, or null. */
export function translatedByModel(
  asker: Asker,
  texts: readonly string[],
  language: LanguageCode,
  deadlineMs = TRANSLATION_DEADLINE_MS,
): Promise<string[] | null> {
  const instructions =
    `Translate each text of a job application into ${ENGLISH_NAMES[language]}, as a résumé in that language would ` +
    "say it. Names of people, employers, schools and products stay as they are written, and so do digits and years.";
  return textForText(asker, texts, { purpose: "translation", instructions, deadlineMs });
}

/** A wording or a translation is never many times as long as the longest text that it was made from. */
const MOST_GROWTH = 4;
const ROOM_FOR_SHORT_TEXTS = 200;

async function textForText(
  asker: Asker,
  texts: readonly string[],
  { instructions, ...question }: { purpose: string; instructions: string; deadlineMs: number },
  beside: Pick<Wording, "facts" | "wish" | "partOf"> = {},
): Promise<string[] | null> {
  const asked = [...new Set(texts.filter((text) => text.trim()))];
  if (asked.length === 0) return [...texts];
  const longest =
    Math.max(...[...asked, ...(beside.facts ?? [])].map(({ length }) => length)) * MOST_GROWTH + ROOM_FOR_SHORT_TEXTS;
  const reply = await askModel(asker, {
    ...question,
    instructions: `${instructions} ${STAY_TRUE}`,
    followsRules: true,
    data: { texts: asked, ...beside },
    reply: z.object({ texts: z.array(z.string().trim().min(1).max(longest)).length(asked.length) }),
  });
  return reply && texts.map((text) => reply.texts[asked.indexOf(text)] ?? text);
}
