/*
 * Plays one practice interview from the brief to the end of the call. The questions are first
 * built and compared, then handed to the talker, whose sentences and tool calls a fake talk
 * collects in two arrays. The steps share one conversation, so each depends on the question the
 * step before it left open, and moving one changes what the later ones expect.
 */
import { expect, test } from "vitest";
import type { InterviewBrief } from "../contract/interview";
import { interviewQuestions } from "./interview-questions";
import { practice } from "./practice";

const CLAIM = "Cut the AWS cost by 31%";
/**
 * Its cardId is the id of the first claim, which therefore gets the story's question and no "You
 * say" question of its own.
 */
const story = { situation: "", action: "", result: "", followUps: [], deliverableId: "d", cardId: "cost" };
const BRIEF: InterviewBrief = {
  schema: "zelmora.interview-context.v1",
  stage: "HIRING_MANAGER",
  posting: {
    roleTitle: "Platform Engineer (m/f/d) - full-time",
    companyName: "Harbourlight",
    description: "Your profile:\n- Experience with Kubernetes\n- Good English",
  },
  claims: [
    { id: "cost", claim: CLAIM },
    { id: "team", claim: "Mentored three interns" },
  ],
  practiceStories: [{ ...story, likelyQuestion: "When did you save money?", language: "en" }],
  package: { id: "p", payloadHash: "h" },
};

test("an interview is practised about its stage, the approved claims and the posting", async () => {
  const questions = interviewQuestions(BRIEF, "en");
  expect(questions.map(({ question }) => question)).toEqual([
    "What would you do in your first three months as Platform Engineer?",
    "When did you save money?",
    "You say: “Mentored three interns” What did you do yourself, and what came of it?",
    expect.stringContaining("Experience with Kubernetes"),
    expect.stringContaining("Good English"),
    "What would you like to ask them?",
  ]);
  // The story is in English, so in German the second question quotes the claim instead.
  expect(interviewQuestions(BRIEF, "de")[1]?.question).toContain(CLAIM);

  const said: string[] = [];
  const used: string[] = [];
  const talk = {
    say: (...sentences: string[]) => void said.push(...sentences),
    show() {},
    async use(tool: string) {
      used.push(tool);
      return {};
    },
  };
  const odalie = practice({
    kind: "interview_prep",
    agentName: "Odalie",
    language: "en",
    questions,
    saved: [],
    employers: [],
    timeZone: "UTC",
    mostSeconds: 540,
    // A clock that stands still keeps the time left the same throughout.
    now: () => new Date(0),
  });
  odalie.greet(talk);
  await odalie.hear("next question", talk);
  // Emptied in place, because the fake talk goes on pushing to this same array.
  said.length = 0;
  await odalie.hear("I switched off what nobody used.", talk);
  expect(said).toEqual([
    "That was short. Say what you did yourself, step by step.",
    `This belongs into your answer: ${CLAIM}`,
    "Try it once more, or say next.",
  ]);
  said.length = 0;
  await odalie.hear("Hold on", talk);
  await odalie.hear("What would you say?", talk);
  await odalie.hear("Again we switched off what nobody used.", talk);
  // "Hold on" repeats no question, "What would you say?" repeats the open one, and the second
  // short answer moves on to the third.
  expect(said.filter((sentence) => questions.some(({ question }) => question === sentence))).toEqual([
    questions[1]?.question,
    questions[2]?.question,
  ]);
  // The third question is open, at index 2. With six questions, three times "next" reaches the
  // last, at index 5.
  for (let rest = questions.length - 3; rest > 0; rest--) await odalie.hear("next", talk);
  said.length = 0;
  // On the last question, asking something is the answer. It ends the practice, so the "OK" after
  // it finds no question open.
  await odalie.hear("How big is the team?", talk);
  await odalie.hear("OK", talk);
  expect(said).toEqual(["Keep that question for them.", "That was the last one. Well done.", "All right."]);
  await odalie.hear("Goodbye", talk);
  expect(used).toEqual(["end_call"]);
});
