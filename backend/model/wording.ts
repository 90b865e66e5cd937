// Another wording or a translation for the texts of a document. Firm rules hold each against its original; then the model
// is asked whether it still says the same. What was asked once is kept for all documents of its owner.
import { createHash } from "node:crypto";
import { ENGLISH_NAMES, type LanguageCode } from "../../core/text/language";
import { namesPaperNotHeld } from "../../core/text/not-held";
import { withoutChatter } from "../../core/writing/with-model/chatter";
import { slippedIn } from "../../core/writing/with-model/slipped";
import {
  claimedIn,
  type Fault,
  faultIn,
  hasName,
  isUntranslated,
  type Wanted,
  type Wording,
  type Wordings,
} from "../../core/writing/with-model/wording";
import { beginWordings, keepWording, keptWordings } from "../store/model-wordings";
import type { Asker } from "./ask";
import { claimingMore } from "./check";
import { ordinaryWords } from "./ordinary-words";
import { rulesFor } from "./rules";
import { askAboutTexts } from "./texts";
import { voiceFor } from "./voice";

const TASKS = {
  rewrite:
    "Word each text as a good résumé would: the work first, exact verbs, correct spelling, no filler, no first person.",
  shorter: "Make each text shorter. Every fact, figure and name stays.",
  stronger: "Open each text with an exact, active verb and bring a result that it states to the front.",
  plainer: "Say each text in everyday words. Terms of the trade stay.",
  fix: "Mend spelling, grammar and punctuation, and nothing else. Names, terms of the trade and British or American spelling stay.",
  custom: "`wish` describes how the writer would like the texts worded. Meet it as far as it is about wording.",
  evidence: "Work into each text those of `facts` that tell of the same piece of work, and no others.",
  summary:
    "Each text is the summary of a résumé. Make it two or three fluent sentences without first person or self-praise.",
  story:
    "The texts are parts of stories for an interview. Make each sound natural when spoken, in the first person and with the " +
    'speaker\'s own word for "I".',
};

export type WordingTask = keyof typeof TASKS;

/** How lines of a résumé read in each language; the administrators' rules have English examples alone. */
const MANNERS: Record<LanguageCode, string> = {
  en: 'For example, "responsible for doing the rota for 9 people" becomes "Plan the rota for 9 people". Keep the tense.',
  de:
    'Lines of a résumé have no "ich". Keep to the form that most of the texts have: nouns ("Planung der Touren", "Betreuung ' +
    'von 12 Kindern") or deeds ("Touren geplant"), and never mix them.',
  th: 'Lines of a résumé open with the verb, without ผม, ดิฉัน, ครับ or ค่ะ: "ผมมีหน้าที่ดูแลลูกค้าหน้าร้าน" becomes "ดูแลลูกค้าหน้าร้าน".',
};

const STAY_TRUE =
  "Say all that a text says and nothing more: no figure, date, name, title, skill or result that it does not state, and no larger " +
  "part in the work. Write the titles, degrees and employers in `names` exactly as it says.";
const FIT_IN = " The text is a piece of `partOf`, and yours must fit into its place.";
const WORDED = "your wording, or the text itself where it needs no change.";

const OF_LINES: WordingTask[] = ["rewrite", "stronger", "shorter", "evidence"];
/** Lines of a résumé have one manner for everybody. */
const WITH_VOICE: (WordingTask | "translation")[] = ["summary", "story"];

const instructionsFor = (task: WordingTask | "translation", language: LanguageCode) =>
  task === "translation"
    ? `Translate each text of a job application into ${ENGLISH_NAMES[language]}, as a native speaker would write it there. ` +
      `Names of people, employers, schools and products stay as they are written, and so do digits and years. ${MANNERS[language]} ${STAY_TRUE}`
    : `You edit job applications written in ${ENGLISH_NAMES[language]}, and keep that language. ` +
      `${TASKS[task]} ${OF_LINES.includes(task) ? `${MANNERS[language]} ` : ""}${STAY_TRUE}`;

interface Order {
  /** Of the document. */
  language: LanguageCode;
  /** For its sentences. Lines and summaries have their own. */
  task: WordingTask;
  /** Also what was worded before. */
  anew?: boolean;
  /** Which document the texts are for. */
  subject?: string;
}

/**
 * For which document each text was asked about last. Another one that is written beside it takes that answer, and the same
 * one, written again, asks again.
 */
const lastAskedFor = new Map<string, string>();
const MOST_REMEMBERED = 20_000;

function rememberAsked(texts: readonly string[], subject: string): void {
  for (const text of texts) {
    lastAskedFor.delete(text);
    lastAskedFor.set(text, subject);
  }
  for (const text of lastAskedFor.keys()) {
    if (lastAskedFor.size <= MOST_REMEMBERED) break;
    lastAskedFor.delete(text);
  }
}

const taskOf = ({ from, use }: Wanted, { language, task }: Order): WordingTask | "translation" => {
  if (from !== language) return "translation";
  return use === "summary" ? "summary" : use === "line" ? "rewrite" : task;
};

/** Documents that are written side by side wait for each other, and then find most of their texts worded. */
const turns = new Map<string, Promise<unknown>>();

function inTurnOf<Result>(ownerKey: string, work: () => Promise<Result>): Promise<Result> {
  const turn = (turns.get(ownerKey) ?? Promise.resolve()).then(work, work);
  turns.set(ownerKey, turn);
  const leave = () => turns.get(ownerKey) === turn && turns.delete(ownerKey);
  turn.then(leave, leave);
  return turn;
}

/** What the model makes of each text; null for those that it did not answer. */
export const wordingsFor = (asker: Asker, wanted: readonly Wanted[], order: Order): Promise<Wordings> =>
  inTurnOf(asker.ownerKey, () => wordingsInTurn(asker, wanted, order));

async function wordingsInTurn(asker: Asker, wanted: readonly Wanted[], order: Order): Promise<Wordings> {
  const { ownerKey, services } = asker;
  const { database, now, settings } = services;
  const rules = (await rulesFor(database, ownerKey))?.trace.rules_hash;
  const voice = await voiceFor(asker, order.language);
  const voiceOf = (task: WordingTask | "translation") => (WITH_VOICE.includes(task) ? voice : "");
  const keyOf = (text: Wanted) => {
    const task = taskOf(text, order);
    // Without a voice it stays the key of what was worded before there were any.
    const asked = [settings.model?.name, rules, order.language, task, text.plain, voiceOf(task) || []].flat();
    return createHash("sha256").update(JSON.stringify(asked)).digest("hex");
  };
  const keys = new Map(wanted.map((text) => [text, keyOf(text)]));
  const { anew = false, subject = "" } = order;
  const idOf = (text: Wanted) => `${ownerKey} ${keys.get(text)}`;
  const all = await keptWordings(database, ownerKey, [...keys.values()]);
  const kept = (text: Wanted) => {
    const wording = all.get(keys.get(text) ?? "") ?? null;
    const mayAskAgain = anew || isUntranslated(text, wording, order.language);
    return mayAskAgain && (lastAskedFor.get(idOf(text)) ?? subject) === subject ? null : wording;
  };
  const ownWords = ({ plain, from }: Wanted) => (from === order.language && namesPaperNotHeld(plain) ? plain : null);
  const found = new Map<string, Wording>(wanted.map((text) => [text.plain, ownWords(text) ?? kept(text)]));
  const open = wanted.filter(({ plain }) => found.get(plain) === null);
  if (!open.length) return found;

  rememberAsked(open.map(idOf), subject);
  await beginWordings(
    database,
    ownerKey,
    open.flatMap((text) => keys.get(text) ?? []),
    now(),
  );
  const keep = async (text: Wanted, wording: Exclude<Wording, null>) => {
    found.set(text.plain, wording);
    await keepWording(database, ownerKey, keys.get(text) ?? "", wording);
  };
  for (const task of new Set(open.map((text) => taskOf(text, order)))) {
    const ofTask = open.filter((text) => taskOf(text, order) === task);
    const attempt = { task, language: order.language, voice: voiceOf(task) };
    const faults = await wordOnce(asker, ofTask, attempt, keep);
    if (faults.size) await wordOnce(asker, [...faults.keys()], { ...attempt, faults }, keep);
  }
  return found;
}

/** The texts that got no answer to use, and what in the answers was at fault. What one left out, or another text's, is not. */
type Faults = ReadonlyMap<Wanted, readonly string[]>;

interface Attempt {
  task: WordingTask | "translation";
  language: LanguageCode;
  voice: string;
  /** Of the first answers, when these are the second. */
  faults?: Faults;
}

const withoutChatterIn = (answers: ReadonlyMap<string, string>, options: { isTranslation: boolean }) =>
  new Map([...answers].map(([plain, said]) => [plain, withoutChatter(said, plain, options)]));

const AGAIN =
  " Your last answers to these texts said more or less than the texts, or stood under the wrong numbers. `wrong` has the words " +
  "that were at fault. Do without them, and keep close to each text.";

async function wordOnce(
  asker: Asker,
  texts: readonly Wanted[],
  { task, language, voice, faults }: Attempt,
  keep: (text: Wanted, wording: Exclude<Wording, null>) => Promise<void>,
): Promise<Faults> {
  const isTranslation = task === "translation";
  const byPlain = new Map(texts.map((text) => [text.plain, text]));
  const worded = new Map<Wanted, string>();
  const found = new Map<Wanted, readonly string[]>();
  const keepOut = async (text: Wanted, keptOut: string, fault: Fault) => {
    found.set(
      text,
      fault.words.split(", ").filter((word) => hasName(keptOut, word)),
    );
    await keep(text, { keptOut, fault });
  };

  await askAboutTexts(
    asker,
    [...byPlain.keys()],
    {
      purpose: task,
      instructions: instructionsFor(task, language) + voice + (faults ? AGAIN : ""),
      answer: isTranslation ? "its translation." : WORDED,
      followsRules: true,
      growth: isTranslation ? 1.5 : 1,
      besideOf: (plains) => {
        const asked = plains.flatMap((plain) => byPlain.get(plain) ?? []);
        const names = Object.assign({}, ...asked.map((text) => text.names));
        const wrong = [...new Set(asked.flatMap((text) => faults?.get(text) ?? []))];
        return { ...(Object.keys(names).length && { names }), ...(wrong.length && { wrong }) };
      },
    },
    async (given, asked) => {
      const answers = withoutChatterIn(given, { isTranslation });
      const elsewhere = slippedIn(asked, answers);
      const isOrdinary = await ordinaryWords(asker, answers.values(), language);
      for (const plain of asked) {
        const text = byPlain.get(plain);
        const said = answers.get(plain);
        if (!text) continue;
        if (elsewhere.has(plain) || (!said && isTranslation)) {
          found.set(text, []);
          continue;
        }
        const fault = said && said !== plain ? faultIn(said, text, language, isOrdinary) : undefined;
        if (said && fault) await keepOut(text, said, fault);
        else if (said && said !== plain) worded.set(text, said);
        else await keep(text, plain);
      }
    },
  );
  const pairs = [...worded].map(([text, said]) => ({ text, a: text.plain, b: said }));
  await claimingMore(asker, pairs, { keepsAll: true }, async ({ text, b }, more) => {
    if (more) await keepOut(text, b, { note: "shifts", words: more });
    else await keep(text, b);
  });
  return found;
}

interface Rewording {
  task: WordingTask;
  /** Of the texts, which keep it. */
  language: LanguageCode;
  /** True statements that the texts may draw on. */
  facts?: readonly string[];
  /** The person's own words on what they want. */
  wish?: string;
  /** The sentence of which the one text is only some words. */
  partOf?: string;
}

/**
 * For somebody who waits at the text: one for each, "" where none came that says the same, or null without an answer. Hold
 * their figures and names against the facts before they are shown.
 */
export async function wordedByModel(
  asker: Asker,
  texts: readonly string[],
  { task, language, ...beside }: Rewording,
): Promise<string[] | null> {
  const worded = new Map(texts.flatMap((text) => (text.trim() ? [] : [[text, text]])));
  const pairs: { a: string; b: string; text: string }[] = [];
  await askAboutTexts(
    asker,
    [...new Set(texts)].filter((text) => !worded.has(text)),
    {
      purpose: task,
      instructions: instructionsFor(task, language) + (beside.partOf ? FIT_IN : ""),
      answer: WORDED,
      followsRules: true,
      growth: beside.facts ? 2 : 1.2,
      besideOf: () => beside,
    },
    async (given, asked) => {
      const answers = withoutChatterIn(given, { isTranslation: false });
      const elsewhere = slippedIn(asked, answers);
      for (const [text, said] of answers) {
        worded.set(text, said === text ? said : "");
        const source = [text, ...(beside.facts ?? [])];
        const own = [...source, beside.partOf ?? ""];
        if (said !== text && !elsewhere.has(text) && !claimedIn(said, own).length)
          pairs.push({ text, a: source.join("\n"), b: said });
      }
    },
  );
  const keepsAll = task !== "custom" && !beside.facts;
  await claimingMore(asker, pairs, { keepsAll }, async ({ text, b }, more) => void worded.set(text, more ? "" : b));
  return worded.size ? texts.map((text) => worded.get(text) ?? "") : null;
}
