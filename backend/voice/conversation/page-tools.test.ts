/*
 * Each test starts a tool call and, before awaiting it, gives the page's reply to `settle`, to see
 * which `ToolRefusal` the call ends with.
 */
import { expect, test } from "vitest";
import { ToolRefusal } from "../../../core/agent/talk";
import { pageTools } from "./page-tools";

test("what an administrator's test meeting leaves undone is no success", async () => {
  const { use, settle } = pageTools(true, "en", () => {});
  const answer = use("save_answer", { key: "team", answer: "Twelve" });
  // `use` runs up to its await at once, so its request, the first and therefore `call_1`, is
  // already waiting here.
  settle("call_1", JSON.stringify({ ok: true, testOnly: true, note: "Nothing was saved." }));
  await expect(answer).rejects.toEqual(new ToolRefusal("Nothing was saved."));
});

test.each([
  ["en", "Sign in first."],
  ["de", "Melden Sie sich zuerst an."],
] as const)("a refusal is passed on in the language of the call: %s", async (language, said) => {
  const { use, settle } = pageTools(false, language, () => {});
  const answer = use("open_documents", {});
  // English takes `error`; German prefers `errorAsShown`.
  const [error, errorAsShown] = ["Sign in first.", "Melden Sie sich zuerst an."];
  settle("call_1", JSON.stringify({ ok: false, error, errorAsShown }));
  await expect(answer).rejects.toEqual(new ToolRefusal(said));
});
