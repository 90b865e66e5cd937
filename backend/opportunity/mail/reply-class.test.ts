/*
 * Checks how classOfReply weighs the fixed rules against a model's opinion, using a test model
 * server and a test backend that all tests here share. Each test scripts the model's answer
 * through model.plays, classifies a mail with read, and compares the result. The list model.calls
 * tells whether the model was asked at all.
 */
import { afterAll, beforeEach, expect, test } from "vitest";
import { eventOfReply } from "../../../core/opportunity/follow-up";
import { type ModelPart, modelServer } from "../../model/testing/model-server";
import { testBackend } from "../../testing/backend";
import { classOfReply } from "./reply-class";

const model = await modelServer("gone");
const { services } = await testBackend(model.settings);
afterAll(() => {
  model.close();
  return services.database.close();
});
// The second test counts calls from zero, so what the table's rows caused before it has to be
// gone.
beforeEach(() => {
  model.calls.length = 0;
});

const ownerKey = "reader";
const sender = { network: "10.0.0.1", ownerKey, isSignedIn: true };
const asker = { services, sender, ownerKey, runId: "run", action: "ce_opportunity_inbox_sync" } as const;
const mail = { id: "1", sender: "jobs@a.example", subject: "Re: Job", receivedAt: new Date(), isAutomatic: false };

/** In none of the languages that are told without a model. */
const UNPLAIN = "Les hirondelles sont parties tôt cette année.";
const read = (body: string) => classOfReply({ asker }, { ...mail, body });

// Each row holds the end of the test's name, what the model plays, and the expected class and
// event.
test.each<[string, ModelPart, string, string]>([
  ["refuses", () => ({ is: "NEGATIVE" }), "NEGATIVE", "REPLY_RECEIVED"],
  ["invites", () => ({ is: "INTERVIEW" }), "INTERVIEW", "REPLY_RECEIVED"],
  ["is not plain", () => ({ is: "UNKNOWN" }), "UNKNOWN", "REPLY_RECEIVED"],
  ["came from a machine, which a model may not say", () => ({ is: "AUTO_REPLY" }), "UNKNOWN", "REPLY_RECEIVED"],
  ["is something of its own", () => ({ is: "CLOSED" }), "UNKNOWN", "REPLY_RECEIVED"],
  ["(the model fails)", "broken", "UNKNOWN", "REPLY_RECEIVED"],
])("a model that says an unplain answer %s neither ends the case nor hides the answer", async (_, plays, is, event) => {
  model.plays = plays;
  const found = await read(UNPLAIN);
  expect([found.classification, eventOfReply(found)]).toEqual([is, event]);
  // A class that comes from the model gets MEDIUM, and UNKNOWN gets LOW.
  expect(found.confidence).not.toBe("HIGH");
});

test("a model reads only the employer's own words, and none that are plain without it", async () => {
  // It takes what it reads at its word: our own hopes, quoted below, would mislead it.
  model.plays = ({ data }) => ({ is: JSON.stringify(data).includes("interview") ? "INTERVIEW" : "UNKNOWN" });
  // The word "interview" stands only in the quoted part. If the quote reached the model, the
  // script above would answer INTERVIEW, so UNKNOWN proves that it was cut off.
  const quoted = `${UNPLAIN}\n\nOn Mon, 2 Mar 2026 at 09:00, Ada <ada@example.com> wrote:\n> I hope for an interview.`;
  expect((await read(quoted)).classification).toBe("UNKNOWN");
  expect(model.calls).toHaveLength(1);
  model.plays = () => ({ is: "INTERVIEW" });
  expect((await read("Unfortunately, the position has already been filled.")).classification).toBe("NEGATIVE");
  // Still the one call from before: the rules settle this sentence themselves.
  expect(model.calls).toHaveLength(1);
});
