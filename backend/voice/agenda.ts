// Odalie's questions about the evidence in work, and the answers that she hears.
import { z } from "zod";
import { type AgendaMaterial, agendaOf, openIn, savedAnswersOf } from "../../core/agent/agenda";
import { NOTED, noteKey, titleOfNote } from "../../core/agent/talk";
import { WORDS } from "../../core/agent/words";
import type { AgendaItem, SavedVoiceAnswer } from "../../core/contract/voice";
import type { FindingDecision } from "../../core/contract/workspace";
import type { Topic } from "../../core/evidence/topics";
import type { LanguageCode } from "../../core/text/language";
import { lettersOf } from "../../core/text/words";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { evidenceOf } from "../store/evidences";
import { checkOf } from "../store/resume-checks";
import { resumeInWork } from "../store/resumes";
import { saveAnswers } from "../workspace/answers";
import { changeEvidence } from "../workspace/in-work";

/** The person, and the language in which they are asked. */
type Listener = Owner & { language: LanguageCode };

/** What is read of a check, which was made on the device and stored as it came. */
const items = z.array(
  z.object({ id: z.string(), weight: z.number().positive(), status: z.enum(["pass", "warn", "fail"]) }),
);

async function materialOf({ services: { database }, language }: Listener, resumeId: string | null) {
  const { diagnosis, answers, topics } = await evidenceOf(database, resumeId);
  const check = resumeId ? await checkOf(database, resumeId) : undefined;
  const checks = items.safeParse(check?.result.checks).data ?? [];
  return { diagnosis, answers, topics, checks, language } satisfies AgendaMaterial;
}

/** "Shop assistant at Zapfhahn" may hold the employer's name in its title alone. */
const employersIn = ({ diagnosis }: AgendaMaterial) =>
  (diagnosis?.profile.roles ?? []).flatMap(({ employer, title }) => employer || title || []);

/** The one list of brief, call, answers and report. */
export async function agendaInWork(
  listener: Listener,
): Promise<{ agenda: AgendaItem[]; savedAnswers: SavedVoiceAnswer[]; employers: string[] }> {
  const { services, ownerKey } = listener;
  const material = await materialOf(listener, await resumeInWork(services.database, ownerKey));
  return {
    agenda: agendaOf(material),
    savedAnswers: savedAnswersOf(material.answers),
    employers: employersIn(material),
  };
}

interface SpokenAnswer {
  key: string;
  /** "" when the person only decides what becomes of the question. */
  answer: string;
  employer?: string | undefined;
  decision: FindingDecision;
  /** What the person said in the conversation, or agreed to after it was shown. */
  heard: string;
}

type AskedOrNoted = Pick<AgendaItem, "key" | "question"> & { topic?: Topic };

const isNote = (key: string) => key.startsWith(noteKey(""));

/** What somebody told of their work without a question. */
function noteOf(told: string, employer: string | undefined, material: AgendaMaterial): AskedOrNoted {
  const { answers, language } = material;
  const key = noteKey(told);
  const title = titleOfNote(
    WORDS[language].aboutWork,
    employersIn(material).find((known) => known === employer),
  );
  const others = answers.filter((answer) => isNote(answer.key) && answer.key !== key);
  // One in the middle may have been taken out.
  const last = Math.max(0, ...others.map(({ question }) => Number(/\((\d+)\)$/.exec(question)?.[1] ?? 1)));
  return { key, question: last ? `${title} (${last + 1})` : title, topic: { kind: "told", about: key } };
}

/** Saves what was heard where the guided steps keep their answers, and gives the list as it is then. */
export function saveSpokenAnswer(listener: Listener, { key, answer, employer, decision, heard }: SpokenAnswer) {
  const given = answer.trim();
  const isHeard = lettersOf(heard).includes(lettersOf(given));
  return changeEvidence({ ...listener, namedEvidence: "" }, async (evidence) => {
    const material = await materialOf(listener, evidence.resumeId);
    // A model gives long keys back with other quotation marks.
    const isAsked = (one: { key: string }) => lettersOf(one.key) === lettersOf(key);
    const before = material.answers.find(isAsked);
    const noted = given ? noteOf(given, employer, material) : undefined;
    const asked: AskedOrNoted | undefined = key === NOTED ? noted : (agendaOf(material).find(isAsked) ?? before);
    if (!asked) throw new Refusal(404, "This question is no longer open.", { code: "voice_unknown_key" });
    if (!isHeard) throw new Refusal(422, "The person has not said that.", { code: "voice_ungrounded" });
    const kept = given || (decision === "provided" ? (before?.answer ?? "") : "");
    if (decision === "provided" && !kept)
      throw new Refusal(422, "The person has not answered this question yet.", { code: "voice_ungrounded" });
    const { key: known, question, topic } = asked;
    const told = { key: known, question, answer: kept, topic, isSpoken: true as const };
    // What is taken out is gone: a note leaves no question behind, and any other is open again.
    const isOut = !kept && (isNote(known) || Boolean(before?.answer));
    const saved = [isOut ? told : { ...told, decision }];
    const answers = await saveAnswers(listener.services, evidence, saved, "guided");
    const agenda = agendaOf({ ...material, answers });
    return { agenda, ...whatIsLeft(agenda) };
  });
}

/** For the agent: how many questions are open, and which. */
function whatIsLeft(agenda: readonly AgendaItem[]): { left: number; still?: string } {
  const open = openIn(agenda);
  const still = open.map(({ key, question }) => (key === question ? `- ${key}` : `- ${key} (${question})`)).join("\n");
  return { left: open.length, ...(still && { still }) };
}
