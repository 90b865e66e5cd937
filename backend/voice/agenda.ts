// Odalie's questions about the evidence in work, and the answers that she hears.
import { z } from "zod";
import { type AgendaMaterial, agendaOf, openIn, savedAnswersOf } from "../../core/agent/agenda";
import { wasHeard } from "../../core/agent/heard";
import { NOTED } from "../../core/agent/talk";
import { WORDS } from "../../core/agent/words";
import type { AgendaItem, SavedVoiceAnswer } from "../../core/contract/voice";
import type { FindingDecision } from "../../core/contract/workspace";
import type { Topic } from "../../core/evidence/topics";
import type { LanguageCode } from "../../core/text/language";
import { lettersOf } from "../../core/text/words";
import { languageOf } from "../../core/wording/tidy";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { evidenceOf } from "../store/evidences";
import { checkOf } from "../store/resume-checks";
import { resumeInWork } from "../store/resumes";
import { saveAnswers } from "../workspace/answers";
import { changeEvidence } from "../workspace/in-work";

const LONGEST_KEY = 1_000;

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

/** The one list of brief, call, answers and report. */
export async function agendaInWork(
  listener: Listener,
): Promise<{ agenda: AgendaItem[]; savedAnswers: SavedVoiceAnswer[] }> {
  const { services, ownerKey } = listener;
  const material = await materialOf(listener, await resumeInWork(services.database, ownerKey));
  return { agenda: agendaOf(material), savedAnswers: savedAnswersOf(material.answers) };
}

interface SpokenAnswer {
  key: string;
  /** "" when the person only decides what becomes of the question. */
  answer: string;
  decision: FindingDecision;
  /** What the person said in the conversation. */
  heard: string;
}

type AskedOrNoted = Pick<AgendaItem, "key" | "question"> & { topic?: Topic };

/** What somebody told of their work without a question. */
function noteOf(told: string, { answers, language }: AgendaMaterial): AskedOrNoted {
  const key = `${NOTED}: ${told}`.slice(0, LONGEST_KEY);
  const others = answers.filter((answer) => answer.key.startsWith(`${NOTED}: `) && answer.key !== key).length;
  const { aboutWork } = WORDS[language];
  return { key, question: others ? `${aboutWork} (${others + 1})` : aboutWork, topic: { kind: "told", about: key } };
}

/** Saves what was heard where the guided steps keep their answers, and gives the list as it is then. */
export function saveSpokenAnswer(listener: Listener, { key, answer, decision, heard }: SpokenAnswer) {
  const given = answer.trim();
  // She may speak another language than the page.
  const isHeard = !given || wasHeard(given, heard, languageOf(given, listener.language));
  return changeEvidence({ ...listener, namedEvidence: "" }, async (evidence) => {
    const material = await materialOf(listener, evidence.resumeId);
    // A model gives long keys back with other quotation marks.
    const asked: AskedOrNoted | undefined =
      key === NOTED
        ? noteOf(given, material)
        : agendaOf(material).find((item) => lettersOf(item.key) === lettersOf(key));
    if (!asked) throw new Refusal(404, "This question is no longer open.", { code: "voice_unknown_key" });
    if (!isHeard) throw new Refusal(422, "The person has not said that.", { code: "voice_ungrounded" });
    const before = material.answers.find((one) => one.key === asked.key)?.answer ?? "";
    const kept = given || (decision === "provided" ? before : "");
    if (decision === "provided" && !kept)
      throw new Refusal(422, "The person has not answered this question yet.", { code: "voice_ungrounded" });
    const saved = [
      { key: asked.key, question: asked.question, answer: kept, decision, topic: asked.topic, isSpoken: true as const },
    ];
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
