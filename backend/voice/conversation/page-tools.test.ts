import { expect, test } from "vitest";
import { ToolRefusal } from "../../../core/agent/talk";
import { pageTools } from "./page-tools";

test.each([
  ["en", "Sign in first."],
  ["de", "Melden Sie sich zuerst an."],
] as const)("a refusal is passed on in the language of the call: %s", async (language, said) => {
  const { use, settle } = pageTools(false, language, () => {});
  const answer = use("open_documents", {});
  const [error, errorAsShown] = ["Sign in first.", "Melden Sie sich zuerst an."];
  settle("call_1", JSON.stringify({ ok: false, error, errorAsShown }));
  await expect(answer).rejects.toEqual(new ToolRefusal(said));
});
