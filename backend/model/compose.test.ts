/*
 * Checks which of the model's sentences survive `composedByModel`, and what stands in for the
 * others. One played server takes both roles, writer and checker, and tells them apart by words in
 * the instructions. The tests share that server and one assignment of two facts, and ask under
 * owner keys of their own.
 */
import { afterAll, expect, test } from "vitest";
import type { Assignment } from "../../core/writing/with-model/assignment";
import { newKey } from "../sign-in/tokens";
import { testBackend } from "../testing/backend";
import { composedByModel } from "./compose";
import { type ModelCall, modelServer, wording } from "./testing/model-server";

const model = await modelServer("gone");
const { services } = await testBackend(model.settings);
afterAll(() => {
  model.close();
  return services.database.close();
});

const WALLS = "Built dry stone walls on 12 farms";
const STALL = "Ran the stall at the county fair";
/**
 * Sentences name these facts by number from 1, so WALLS is 1 and STALL is 2. STALL alone has a
 * sentence by the rules to fall back on.
 */
const ASSIGNMENT: Assignment = {
  job: { title: "Waller", company: "Fellside Estate", asks: ["Repair our boundary walls"] },
  facts: [
    { text: WALLS, title: "Waller", employer: "Ridge & Sons" },
    { text: STALL, title: "", employer: "", byRules: "At the county fair I ran the stall." },
  ],
};

test("of what is written for one job, only sentences stay that rest on the facts they name", async () => {
  // The last three must go: 40 farms where the fact says 12, a claim that names no fact, and a
  // prize that the checker objects to. Their facts are told by the first two already, so nothing
  // is asked for again.
  const sentences = [
    { text: "At Ridge & Sons I built dry stone walls on 12 farms.", facts: [1] },
    { text: "I ran the stall at the county fair.", facts: [2] },
    { text: "I built walls on 40 farms.", facts: [1] },
    { text: "I have a PhD from Oxford.", facts: [] },
    { text: "I won a prize for my walls.", facts: [1] },
  ];
  const check = wording(String, (worded) => (worded.includes("prize") ? "won a prize" : ""));
  model.plays = (call: ModelCall) =>
    call.instructions.includes("cover letter") ? { sentences } : typeof check === "function" && check(call);
  const ownerKey = newKey("u_");
  const sender = { network: "10.0.0.1", ownerKey, isSignedIn: false };
  const asker = { services, ownerKey, sender, runId: "", action: "cover_letter" };
  expect(await composedByModel(asker, "letter", ASSIGNMENT, "en")).toEqual([
    { text: sentences[0]?.text, facts: [`${WALLS} – Waller, Ridge & Sons`] },
    { text: sentences[1]?.text, facts: [STALL] },
  ]);
  // One sentence is left. It is sound, but below the least of two, so the rules write.
  sentences.splice(1);
  expect(await composedByModel(asker, "letter", ASSIGNMENT, "en")).toBeNull();
});

test("a summary whose opening is refused opens with the person's own", async () => {
  const sentences = [
    { text: "Master waller with 12 farms.", facts: [1] },
    { text: STALL, facts: [2] },
  ];
  // The opening fails before the check, so a single pair is left to judge and one "same" is
  // enough. The second try brings the same opening and fails likewise.
  model.plays = (call: ModelCall) => (call.instructions.includes("summary") ? { sentences } : { 1: "same" });
  const ownerKey = newKey("u_");
  const sender = { network: "10.0.0.1", ownerKey, isSignedIn: false };
  const asker = { services, ownerKey, sender, runId: "", action: "improve" };
  expect((await composedByModel(asker, "summary", ASSIGNMENT, "en"))?.map(({ text }) => text)).toEqual([WALLS, STALL]);
});

test("a refused sentence is asked for once more; then the rules' own takes its place in the letter", async () => {
  const walls = { text: "At Ridge & Sons I built dry stone walls on 12 farms.", facts: [1] };
  // The fact speaks of one stall and gives no 9, so this sentence is refused.
  const boast = { text: "I ran all 9 stalls at the county fair.", facts: [2] };
  const honest = { text: "I ran the stall at the county fair.", facts: [2] };
  const ownerKey = newKey("u_");
  const sender = { network: "10.0.0.1", ownerKey, isSignedIn: false };
  const asker = { services, ownerKey, sender, runId: "", action: "cover_letter" };
  const writtenWith = async (second: typeof boast) => {
    model.plays = ({ instructions }: ModelCall) => {
      if (!instructions.includes("cover letter")) return { 1: "same", 2: "same" };
      // "Your last answer" stands in the instructions of the second try alone, which is how the
      // played model knows when to give `second`.
      return { sentences: instructions.includes("Your last answer") ? [second] : [boast, walls] };
    };
    return (await composedByModel(asker, "letter", ASSIGNMENT, "en"))?.map(({ text }) => text);
  };
  expect(await writtenWith(honest)).toEqual([honest.text, walls.text]);
  // The second try fails too, so the rules' sentence takes the place of the boast, ahead of the
  // walls.
  expect(await writtenWith(boast)).toEqual(["At the county fair I ran the stall.", walls.text]);
});
