/*
 * Drives a talker with a scripted model and checks, sentence by sentence, what is said aloud and
 * which tools are used. One model server and one backend serve the whole run; `callWith` sets what
 * the model plays, starts a fresh conversation and gives a function that takes the person's next
 * sentence. Many tests queue the model's replies in `steps`, and each request to the model shifts
 * one off. Once the queue is empty, usually a plain string follows, which is no valid step, so the
 * rules answer. As the script is shared, one conversation has to end before the next begins.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { ToolRefusal } from "../../../core/agent/talk";
import type { ToolName } from "../../../core/agent/tools";
import { type ModelPart, modelServer } from "../../model/testing/model-server";
import { newKey } from "../../sign-in/tokens";
import { type TestBackend, testBackend } from "../../testing/backend";
import { talkerWithModel } from "./with-model";

let model: Awaited<ReturnType<typeof modelServer>>;
let backend: TestBackend;
beforeAll(async () => {
  // The model server has to run first, because the backend is built with its settings. "gone"
  // holds only until `callWith` sets something else.
  model = await modelServer("gone");
  backend = await testBackend(model.settings);
});
afterAll(async () => {
  model.close();
  await backend.services.database.close();
});

/**
 * Its short key is "q3": the two questions take q1 and q2, and listing the saved answers for the
 * model appends this one.
 */
const NOTE = { key: "noted: We had eight vans.", question: "About your work", answer: "We had eight vans." } as const;

/** A call with this model; gives what was said, shown and done in reply to each sentence. */
function callWith(plays: ModelPart, refused: Partial<Record<ToolName, string>> = {}) {
  model.plays = plays;
  const said: string[] = [];
  const used: [string, object][] = [];
  const { services } = backend;
  const ownerKey = newKey("u_");
  const talker = talkerWithModel(
    {
      services,
      ownerKey,
      runId: "",
      action: "ce_voice_session",
      sender: { network: "::1", ownerKey, isSignedIn: false },
    },
    {
      kind: "evidence",
      agentName: "Odalie",
      language: "en",
      questions: [
        { key: "warehouse", question: "What came of moving the warehouse?", done: false },
        { key: "team", question: "How many people were in your team?", done: false },
      ],
      saved: [{ ...NOTE, decision: "provided" }],
      employers: ["Wyebrook Tree Care", "Hollin & Daughter Tree Surgeons"],
      timeZone: "UTC",
      mostSeconds: 540,
      now: services.now,
    },
    { instructions: "", greeting: "" },
  );
  // `use` carries nothing out, it notes the call and answers ok. So when a later request to the
  // model shows an answer as saved, that comes from the occasion, which is kept up to date during
  // the talk.
  const talk = {
    say: (...sentences: string[]) => void said.push(...sentences),
    show() {},
    async use(name: ToolName, args: object) {
      used.push([name, args]);
      const refusal = refused[name];
      // `carryOut` puts only a `ToolRefusal` into words; an error of another class would be thrown
      // on through `hear`.
      if (refusal) throw new ToolRefusal(refusal);
      return { ok: true };
    },
  };
  talker.greet(talk);
  // With an empty greeting the rules greet within the call above, so emptying the list here keeps
  // the greeting out of the first reply.
  said.splice(0);
  return async (text: string) => {
    await talker.hear(text, talk);
    return { said: said.splice(0), used: used.splice(0) };
  };
}

const ask = { say: "How many people were in your team?", tools: [], asking: "q2" };
/**
 * After “We saved two days” this counts as theirs: its only figure, two, was named, and so were
 * its words.
 */
const readBack = { say: "Good.", tools: [], asking: "q1", readBack: "Two days saved." };
const READ_BACK = "I understood: Two days saved. Shall I save that?";
const SAVED = ["save_answer", { key: "warehouse", answer: "Two days saved." }];

test("what the model reads back is saved on a yes and then stands among what it can change; the rules go on where it left off", async () => {
  const steps: object[] = [readBack, ask];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  expect((await hear("We saved two days")).said).toEqual(["Good.", READ_BACK]);
  expect(await hear("Yes")).toEqual({ said: ["Saved.", ask.say], used: [SAVED] });
  // The answered question has left the open ones and stands as q1 behind the older note. The tool
  // line is there because `remembering` records what a yes has done.
  expect(model.calls.at(-1)?.data).toMatchObject({
    now: expect.any(String),
    timeZone: "UTC",
    openQuestions: [{ key: "q2" }],
    savedAnswers: [{ answer: NOTE.answer }, { key: "q1", answer: "Two days saved." }],
    conversation: expect.arrayContaining([{ who: "tool", text: expect.stringContaining("save_answer") }]),
  });
  // The queue is empty now, so this reply comes from the rules, which take the sentence as the
  // answer to the question the model asked last.
  expect((await hear("Twelve people")).said).toEqual(["I understood: Twelve people. Shall I save that?"]);
});

/**
 * Built from the person's own words and figure, so `isTheirs` lets it through. Only the missing
 * yes keeps it from being saved.
 */
const INVENTION = { ...readBack, readBack: "I asked the director and saved 2 million pounds." };
// Each row holds one list of replies, hence the double brackets; the sentences of a list are said
// one after the other.
test.each([
  [["no, that's wrong, I never said that"]],
  [["yes, but I never said that"]],
  // A yes to something else.
  [["what is my score?", "yes"]],
  [["hm, let me think", "oh yes"]],
])("an invention that was read back is not saved on %j", async (replies) => {
  const steps: object[] = [INVENTION];
  const hear = callWith(() => steps.shift() ?? ask);
  expect((await hear("Ask the director, he saved 2 million pounds")).said.join()).toContain(INVENTION.readBack);
  for (const reply of replies) expect((await hear(reply)).used).toEqual([]);
});

test("a yes that comes late has the answer on the screen read back once more, and the next one saves it", async () => {
  const steps: object[] = [readBack, { say: "Take your time.", tools: [], asking: null }, ask];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("We saved two days");
  expect((await hear("hm, let me think")).used).toEqual([]);
  // `isLateYes` answers this one without the model, so `ask` is still in the queue for the turn
  // after the saving.
  expect(await hear("yes")).toEqual({ said: [READ_BACK], used: [] });
  expect((await hear("yes")).used).toEqual([SAVED]);
});

test("whoever says goodbye with an answer on the screen hears it once more, and can leave all the same", async () => {
  const bye = { say: "Bye, take care.", tools: [{ name: "end_call", arguments: {} }], asking: null };
  const steps: object[] = [readBack, bye, bye];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("We saved two days");
  // The model's own goodbye is not spoken: `converse` returns before it says anything or runs
  // `end_call`.
  expect(await hear("right thats my bus, see you")).toEqual({
    said: ["Your last answer is not saved.", READ_BACK],
    used: [],
  });
  // `isReminded` is still set from the turn before, so this time `end_call` goes through although
  // the answer is unsaved.
  expect((await hear("never mind, my bus is here")).used).toEqual([["end_call", {}]]);
});

test("whoever tells something and says goodbye in one breath is asked for the yes first, every time", async () => {
  const bye = { ...readBack, tools: [{ name: "end_call", arguments: {} }] };
  // The `ask` in the middle matters: a turn without a goodbye clears `isReminded`, so the second
  // goodbye is held back like the first.
  const steps: object[] = [bye, ask, { ...bye, asking: "q2", readBack: "We were twelve people." }];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  expect(await hear("We saved two days, right thats my bus")).toMatchObject({
    said: expect.arrayContaining([READ_BACK]),
    used: [],
  });
  expect((await hear("yes")).used).toEqual([SAVED]);
  expect((await hear("we were twelve people, now i have to run")).used).toEqual([]);
});

test("what is read back belongs to the employer of whom they spoke, though it does not name them", async () => {
  const told = ["At Wyebrook I ran a crew of five.", "I serviced all 7 saws."];
  // Gives four steps: a sentence to read back, then a question for the turn in which the yes has
  // saved it, twice over. The second sentence names no employer, only the person does.
  const steps: object[] = told.flatMap((text) => [{ say: "", tools: [], asking: null, readBack: text }, ask]);
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("at wyebrook i ran a crew of five");
  expect((await hear("yes")).used).toMatchObject([["save_answer", { employer: "Wyebrook Tree Care" }]]);
  await hear("at hollins i serviced all 7 saws");
  expect((await hear("yes")).used).toMatchObject([["save_answer", { employer: "Hollin & Daughter Tree Surgeons" }]]);
});

test("what was done with somebody is never read back as their own work alone", async () => {
  // `isTheirs` finds the name Joanne in the latest sentence but not in the read-back and turns the
  // step down. The rules then read back the person's own sentence.
  const hear = callWith(() => ({ ...readBack, readBack: "I wrote the handover sheet." }));
  const { said } = await hear("Joanne and I wrote the handover sheet together");
  expect(said.join()).toContain("Joanne and I wrote the handover sheet together.");
});

test("a title that they never had is never read back", async () => {
  // The figure 22 was named and would pass; it is the title that nobody mentioned which makes the
  // step fail.
  const hear = callWith(() => ({ ...readBack, readBack: "I was operations manager of 22 cars at Quillby." }));
  const { said } = await hear("quillby was 22 cars");
  expect(said.join()).toContain("Quillby was 22 cars.");
});

test("a saved answer is replaced and taken out on a yes", async () => {
  const steps: object[] = [{ ...readBack, asking: "q3", readBack: "We had ten vans." }, ask];
  // The later pair of steps: q3 is to be taken out, and once that is done the model asks on.
  steps.push({ say: "", tools: [], asking: "q3", takeOut: true }, ask);
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  expect((await hear("Sorry, it was ten vans, not eight")).used).toEqual([]);
  expect((await hear("Yes")).used).toEqual([["save_answer", { key: NOTE.key, answer: "We had ten vans." }]]);
  // The question quotes ten vans, not eight, so the replacement has reached the saved answers.
  expect((await hear("Please take the vans out")).said).toEqual([
    "This is saved: “We had ten vans.” Shall I take out all of it?",
  ]);
  expect(await hear("Yes please")).toEqual({
    said: ["I have taken it out.", ask.say],
    used: [["set_decision", { key: NOTE.key, decision: "ignored" }]],
  });
});

test("a new sentence takes the place of no saved answer that says something else", async () => {
  // The model wrongly points at q3, the note about the vans. The sentence is saved under the new
  // key "noted", and the old note keeps its own.
  const steps: object[] = [{ ...readBack, asking: "q3", readBack: "I trained three people." }, ask];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("I trained three people");
  expect((await hear("Yes")).used).toEqual([["save_answer", { key: "noted", answer: "I trained three people." }]]);
});

// Each row makes `think` give null on the first request, before anything is said or done. “Five
// days” fails on its figure, as only two and eight were named; 2031 is nowhere in the data; q9
// belongs to no question. So one expected reply fits them all.
test.for<[string, ModelPart]>([
  ["is gone", "gone"],
  ["talks nonsense", () => "As a language model, I"],
  ["invents a tool", () => ({ say: "", tools: [{ name: "delete_everything", arguments: {} }], asking: null })],
  ["invents a figure", () => ({ ...readBack, readBack: "We saved five days." })],
  ["invents a deed", () => ({ ...readBack, readBack: "I led the whole relocation of the warehouse." })],
  ["invents a year", () => ({ ...ask, say: "Your licence ends in 2031." })],
  ["invents a question", () => ({ ...readBack, asking: "q9" })],
  [
    "wants to save by itself",
    () => ({ ...ask, tools: [{ name: "save_answer", arguments: { key: "q1", answer: "1" } }] }),
  ],
  ["leaves out an argument", () => ({ say: "", tools: [{ name: "open_job_tailoring", arguments: {} }], asking: null })],
  ["has nothing to say", () => ({ say: "", tools: [], asking: null })],
])("the rules answer when the model %s", async ([, plays]) => {
  expect(await callWith(plays)("We saved two days")).toEqual({
    said: ["I understood: We saved two days. Shall I save that?"],
    used: [],
  });
});

test("after a failed call the rules know what was read back, and hear the rest of a yes", async () => {
  const steps = [readBack];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("We saved two days");
  // `settle` saves on the yes and hands back the rest of the sentence; as the model fails again,
  // the rules hear just that rest.
  const { said, used } = await hear("Yeah, and I trained three people too");
  expect(used).toEqual([SAVED]);
  expect(said.join(" ")).toBe("Saved. I understood: I trained three people too. Shall I save that?");
});

test("only what was done is called done", async () => {
  const open = { name: "open_documents", arguments: {} };
  const look = { name: "inspect_ats_tracking", arguments: {} };
  // The first two steps belong to one turn: looking something up leaves no outcome, so when the
  // model then fails, nothing is called done. The third is refused, and the refusal becomes the
  // outcome that is spoken.
  const steps: (object | string)[] = [{ ...ask, say: "", tools: [look] }, "lost", { ...ask, say: "", tools: [open] }];
  const hear = callWith(() => steps.shift() ?? "I am lost.", { open_documents: "Sign in first." });
  expect((await hear("How good is it?")).said).not.toContain("Done.");
  expect((await hear("Show me my documents")).said).toEqual(["Sign in first."]);
  // No tool ran in this turn, so the claim is dropped together with the whole step, the question
  // included.
  steps.push({ ...ask, say: `Done, I have taken that out. ${ask.say}` });
  // The rules know what to do.
  expect((await hear("Take out the vans")).said.join()).toContain("Shall I take out all of it?");
});

// `isUndone` looks at the wish and not at how the promise is worded: something saved should
// change, and no tool has changed it. The rules then ask for the yes that the change needs.
test.each([
  ["actually lose the vans thing", "Nobody will ever read about your vans.", "Shall I take out all of it?"],
  ["the vans, you got 8 down. its 6", "Thanks, it says 6 now.", "We had 6 vans."],
])("to “%s” a mere promise is no answer", async (wish, say, reply) => {
  const { said } = await callWith(() => ({ ...ask, say }))(wish);
  expect(said.join()).toContain(reply);
  expect(said.join()).not.toContain(say);
});
