// What Odalie asks when somebody prepares for an interview: from its stage, their approved claims and the posting.
import type { InterviewBrief, InterviewStage } from "../contract/interview";
import type { AgendaItem } from "../contract/voice";
import { demandsOf } from "../tailoring/demands";
import { nameIn, titleIn } from "../tailoring/job-names";
import type { LanguageCode } from "../text/language";
import { shortened } from "../text/words";

/**
 * Caps only the questions from the posting. Claims have no cap: a brief with eight of them gets
 * eight questions.
 */
const MOST_DEMANDS = 3;

interface Wording {
  /**
   * The Record needs an entry for each stage, so a stage added to InterviewStage does not compile
   * until every language has an opening for it.
   */
  opening: Readonly<Record<InterviewStage, (role: string, company: string) => string>>;
  claim(quote: string): string;
  demand(quote: string): string;
  closing: string;
}

const WORDINGS: Readonly<Record<LanguageCode, Wording>> = {
  en: {
    opening: {
      RECRUITER_SCREEN: (role, company) => `Why do you want to work as ${role} at ${company}?`,
      HIRING_MANAGER: (role) => `What would you do in your first three months as ${role}?`,
      TECHNICAL: (role) => `Which problem from your work shows best what you can do as ${role}?`,
      PANEL: (role) => `Tell us about yourself, and about your way to the work of a ${role}.`,
      // The role comes first in each call, so here it keeps its place as `_`, while openings that
      // need no company just leave the second parameter off.
      FINAL: (_, company) => `What speaks for ${company}, and what would you still have to know before you accept?`,
      OTHER: (role) => `Tell me about yourself, and why the work as ${role} suits you.`,
    },
    claim: (quote) => `You say: “${quote}” What did you do yourself, and what came of it?`,
    demand: (quote) => `The posting asks for this: “${quote}” What can you tell about it from your own work?`,
    closing: "What would you like to ask them?",
  },
  de: {
    opening: {
      RECRUITER_SCREEN: (role, company) => `Was reizt Sie an der Stelle „${role}“ bei ${company}?`,
      HIRING_MANAGER: (role) => `Was würden Sie in den ersten drei Monaten in der Stelle „${role}“ tun?`,
      TECHNICAL: (role) => `Welche Aufgabe aus Ihrer Arbeit zeigt am besten, was Sie für die Stelle „${role}“ können?`,
      PANEL: (role) => `Stellen Sie sich vor: Wie hat Ihr Weg zur Stelle „${role}“ geführt?`,
      FINAL: (_, company) => `Was spricht für ${company}, und was müssten Sie vor einer Zusage noch wissen?`,
      OTHER: (role) => `Stellen Sie sich vor: Warum passt die Stelle „${role}“ zu Ihnen?`,
    },
    claim: (quote) => `Sie sagen: „${quote}“ Was haben Sie selbst getan, und was kam dabei heraus?`,
    demand: (quote) => `In der Anzeige steht: „${quote}“ Was können Sie dazu aus Ihrer Arbeit erzählen?`,
    closing: "Was möchten Sie selbst fragen?",
  },
  th: {
    opening: {
      RECRUITER_SCREEN: (role, company) => `ทำไมคุณอยากทำงานตำแหน่ง ${role} ที่ ${company}`,
      HIRING_MANAGER: (role) => `ในสามเดือนแรกของตำแหน่ง ${role} คุณจะทำอะไร`,
      TECHNICAL: (role) => `งานไหนของคุณแสดงความสามารถสำหรับตำแหน่ง ${role} ได้ดีที่สุด`,
      PANEL: (role) => `แนะนำตัวหน่อย และเล่าเส้นทางของคุณมาสู่ตำแหน่ง ${role}`,
      FINAL: (_, company) => `อะไรทำให้คุณอยากเลือก ${company} และก่อนตอบรับคุณต้องรู้อะไรอีก`,
      OTHER: (role) => `แนะนำตัวหน่อย และบอกว่าทำไมตำแหน่ง ${role} เหมาะกับคุณ`,
    },
    claim: (quote) => `คุณบอกว่า “${quote}” ตัวคุณเองทำอะไร และได้ผลอย่างไร`,
    demand: (quote) => `ประกาศงานต้องการ “${quote}” คุณเล่าอะไรจากงานของคุณได้บ้าง`,
    closing: "คุณอยากถามอะไรเขาบ้าง",
  },
};

/** `why` is the approved claim that belongs into the answer. */
export function interviewQuestions(brief: InterviewBrief, language: LanguageCode): AgendaItem[] {
  const { stage, posting, claims, practiceStories } = brief;
  const { opening, claim: aboutClaim, demand, closing } = WORDINGS[language];
  // One question for each claim, in the order of the brief; where several stories match, the first
  // is taken.
  const fromClaims = claims.map(({ id, claim }) => {
    // A text in another language cannot be read aloud in this one.
    const story = practiceStories.find(({ cardId, language: written }) => cardId === id && written === language);
    // A prepared question goes before the general wording, which quotes the claim shortened. `why`
    // keeps the claim in full either way.
    return { question: story?.likelyQuestion ?? aboutClaim(shortened(claim)), why: claim };
  });
  // Tasks are dropped before the cut to three, so they take no place from the other demands.
  const demands = demandsOf({ desc: posting.description }).filter(({ isTask }) => !isTask);
  // This is the order in which the agenda is listed. Without claims and demands the opening and
  // the closing remain, so it is never empty.
  const asked: Pick<AgendaItem, "question" | "why">[] = [
    { question: opening[stage](titleIn(posting.roleTitle), nameIn(posting.companyName)) },
    ...fromClaims,
    ...demands.slice(0, MOST_DEMANDS).map(({ text }) => ({ question: demand(shortened(text)) })),
    { question: closing },
  ];
  // Keys are given last, over the finished list: two claims and five demands that are no tasks
  // make 1 + 2 + 3 + 1 = 7 items, keyed "1" to "7". A key is only a position, so it can belong to
  // another question once the brief changes.
  return asked.map((item, at) => ({ ...item, key: String(at + 1), done: false }));
}
