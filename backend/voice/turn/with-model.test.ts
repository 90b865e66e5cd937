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
  model = await modelServer("gone");
  backend = await testBackend(model.settings);
});
afterAll(async () => {
  model.close();
  await backend.services.database.close();
});

/** A call with this model; gives what was said and done in reply to each sentence. */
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
      timeZone: "UTC",
      mostSeconds: 540,
      now: services.now,
    },
    { instructions: "", greeting: "" },
  );
  const talk = {
    say: (...sentences: string[]) => void said.push(...sentences),
    show() {},
    async use(name: ToolName, args: object) {
      used.push([name, args]);
      const refusal = refused[name];
      if (refusal) throw new ToolRefusal(refusal);
      return { ok: true };
    },
  };
  talker.greet(talk);
  said.splice(0);
  return async (text: string) => {
    await talker.hear(text, talk);
    return { said: said.splice(0), used: used.splice(0) };
  };
}

const save = { name: "save_answer", arguments: { key: "q1", answer: "Two days saved." } };

test("the model answers, uses tools and sees their results; the rules go on where it left off", async () => {
  const steps: object[] = [
    { say: "Two days saved, shall I keep that?", tools: [], asking: "q1", readBack: "Two days saved." },
    { say: "", tools: [save], asking: null },
    { say: "Kept. How many people were in your team?", tools: [], asking: "q2" },
  ];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  expect((await hear("We saved two days")).said).toEqual(["Two days saved, shall I keep that?"]);
  expect(await hear("Yes")).toEqual({
    said: ["Kept. How many people were in your team?"],
    used: [["save_answer", { key: "warehouse", answer: "Two days saved." }]],
  });
  expect(model.calls.at(-1)?.data).toMatchObject({
    now: expect.any(String),
    timeZone: "UTC",
    openQuestions: [{ key: "q2" }],
    conversation: expect.arrayContaining([{ who: "tool", text: 'save_answer: {"ok":true}' }]),
  });
  expect((await hear("Twelve people")).said).toEqual(["I understood: Twelve people. Shall I save that?"]);
});

test.for<[string, ModelPart]>([
  ["is gone", "gone"],
  ["talks nonsense", () => "As a language model, I"],
  ["invents a tool", () => ({ say: "", tools: [{ name: "delete_everything", arguments: {} }], asking: null })],
  [
    "invents a question",
    () => ({ say: "", tools: [{ ...save, arguments: { key: "shoes", answer: "42" } }], asking: null }),
  ],
  ["leaves out an argument", () => ({ say: "", tools: [{ name: "open_job_tailoring", arguments: {} }], asking: null })],
  ["has nothing to say", () => ({ say: "", tools: [], asking: null })],
])("the rules answer when the model %s", async ([, plays]) => {
  expect(await callWith(plays)("We saved two days")).toEqual({
    said: ["I understood: We saved two days. Shall I save that?"],
    used: [],
  });
});

test("after a failed call the rules know what she has read back", async () => {
  const steps = [{ say: "Two days saved, shall I keep that?", tools: [], asking: "q1", readBack: "Two days saved." }];
  const hear = callWith(() => steps.shift() ?? "I am lost.");
  await hear("We saved two days");
  expect((await hear("Yeah, that's right")).used).toEqual([
    ["save_answer", { key: "warehouse", answer: "Two days saved." }],
  ]);
});

test("a refused tool is never called done", async () => {
  const steps = [{ say: "", tools: [save], asking: null }];
  const hear = callWith(() => steps.shift() ?? "I am lost.", { save_answer: "The person has not said that." });
  expect((await hear("Yes")).said).toEqual(["The person has not said that."]);
});
