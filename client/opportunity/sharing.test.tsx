import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { InterviewReply } from "../../core/contract/interview";
import type { ProofPackReply } from "../../core/contract/proof-pack";
import { backendDouble } from "../access/testing/backend-double";
import { press } from "../common/testing/hands";
import { CeOpportunityInterview } from "./interview/CeOpportunityInterview";
import { CeOpportunityProofPack } from "./proof/CeOpportunityProofPack";
import { READY } from "./testing/ready-case";

beforeEach(() => {
  // Replaced by a function that does nothing, so that a panel may scroll to something in a test
  // DOM that has no layout.
  Element.prototype.scrollIntoView = () => {};
});
// Unmounts what a test rendered; otherwise queries over the whole screen could find buttons of the
// test before.
afterEach(cleanup);

const props = { detail: READY, onChanged: async () => {}, onNavigate: () => {} };
/**
 * Throws when no such label is on screen, so a test has to wait for a field before ticking it.
 */
const tick = (label: string | RegExp) => screen.getByLabelText(label).click();
/**
 * The text doubles as a signal: once it is on screen, the failure has reached the panel.
 */
const FAILS = { status: 500, error: "Try again." };

const approved = { id: "p", payloadHash: "h" };
const context = { id: "context-1", interview_stage: "FINAL", created_at: "2026-03-02T09:00:00Z", payload_hash: "x" };
/**
 * The first context carries the id and hash of the current package, "p" and "h". The second has
 * the same id but the hash "older", so comparing ids alone would wrongly count it as current.
 */
const INTERVIEW: InterviewReply = {
  eligible: true,
  package: approved,
  evidenceOptions: [{ id: "one", claim: "Cut cost by 31%" }],
  storyOptions: [{ deliverableId: "d", cardId: "one", likelyQuestion: "When did you save money?", language: "en" }],
  contexts: [
    { ...context, interview_stage: "FINAL", package_id: "p", package_hash: "h" },
    { ...context, id: "old", interview_stage: "PANEL", package_id: "p", package_hash: "older" },
  ],
};

test("a brief that failed comes again under its ids, and a changed one under others", async () => {
  // Reading and freezing use the same action; `create` in the body tells them apart, so the panel
  // loads normally and only freezing fails.
  const backend = backendDouble({
    ce_opportunity_interview_context: ({ create }) => (create ? FAILS : INTERVIEW),
  });
  render(<CeOpportunityInterview {...props} />);
  press("Review interview handoff");
  // Presses once, waits for exactly one more call and for its error, then returns both ids joined,
  // so that one comparison covers the two.
  const freeze = async () => {
    const before = backend.times("ce_opportunity_interview_context");
    press("Freeze interview context");
    await vi.waitFor(() => expect(backend.times("ce_opportunity_interview_context")).toBe(before + 1));
    await screen.findByText("Try again.");
    const { requestId, contextId } = backend.last("ce_opportunity_interview_context")?.body ?? {};
    return `${requestId} ${contextId}`;
  };
  await screen.findByLabelText("Cut cost by 31%");
  for (const label of ["Cut cost by 31%", /^I confirm I received/, /^I reviewed these exact/]) tick(label);
  // The awaits in the array run one after the other, so the second press begins when the first has
  // failed.
  const [first, again] = [await freeze(), await freeze()];
  tick(/^When did you save money/);
  // A practice text has to be reviewed first.
  const button = () => screen.getByRole("button", { name: "Freeze interview context" });
  await vi.waitFor(() => expect(button()).toHaveProperty("disabled", true));
  tick(/^I reviewed each selected/);
  await vi.waitFor(() => expect(button()).toHaveProperty("disabled", false));
  // Nothing changed between the first two attempts, hence the same ids; the added story makes the
  // third a different brief.
  expect([again === first, (await freeze()) === first]).toEqual([true, false]);
});

test("only a brief for the current package is handed on, and a reply that does not promise a local file writes none", async () => {
  // The export reply contradicts itself: it names local delivery but also says `transmitted:
  // true`. That alone must be enough for the panel to refuse it.
  const backend = backendDouble({
    ce_opportunity_interview_context: { ...INTERVIEW, eligible: false },
    ce_opportunity_interview_export: { transmitted: true, delivery: "LOCAL_FILE_ONLY", context: {} },
  });
  // A file offered for download is expected to pass through this function, so no call to it counts
  // as no file written.
  const written = vi.spyOn(URL, "createObjectURL");
  render(<CeOpportunityInterview {...props} />);
  press("Review interview handoff");
  await screen.findByText("A current approved package and public-use evidence are required.");
  expect(screen.getAllByRole("button", { name: "Send to Murmuro" })).toHaveLength(1);
  press("Log local export for Odalie");
  await screen.findByText("The export did not remain local.");
  expect(written).not.toHaveBeenCalled();

  // The person declines the question. The earlier error disappearing shows that the press was
  // handled, and only then does a count of zero calls mean something.
  vi.stubGlobal("confirm", () => false);
  press("Send to Murmuro");
  await vi.waitFor(() => expect(screen.queryByText("The export did not remain local.")).toBeNull());
  expect(backend.times("ce_opportunity_interview_share")).toBe(0);
});

/**
 * The links end in 2020 and 2999, so one is expired and the other open whatever the clock says
 * when the test runs. That leaves one "Revoke" button.
 */
const PROOF: ProofPackReply = {
  options: [{ id: "one", claim: "Cut cost by 31%", result: "31% less" }],
  packs: [
    {
      id: "pack",
      version: 2,
      payload_hash: "h",
      approvedAt: "2026-03-02T09:00:00Z",
      payload: { preparedFor: { roleTitle: "" }, items: [], automaticRedactions: 0 },
    },
  ],
  links: [
    { id: "past", pack_id: "pack", expires_at: "2020-01-01T00:00:00Z", views: 3, refused: 1 },
    { id: "open", pack_id: "pack", expires_at: "2999-01-01T00:00:00Z", views: 0, refused: 0 },
  ],
};

test("a version asked for again after a new choice is another one; a link asked for again is not", async () => {
  const backend = backendDouble({
    ce_opportunity_proof_pack: PROOF,
    ce_opportunity_proof_pack_create: FAILS,
    ce_opportunity_proof_link_create: FAILS,
  });
  render(<CeOpportunityProofPack {...props} />);
  await screen.findByLabelText("Cut cost by 31%");
  // One has expired.
  expect(screen.getAllByRole("button", { name: "Revoke" })).toHaveLength(1);

  // The call is counted when it goes out, before its reply. Waiting until the button is no longer
  // busy makes sure that the failure has been dealt with before the next press.
  const idOf = async (name: string, action: string) => {
    const before = backend.times(action);
    press(name);
    await vi.waitFor(() => expect(backend.times(action)).toBe(before + 1));
    await vi.waitFor(() => expect(screen.getByRole("button", { name })).toHaveProperty("ariaBusy", null));
    return backend.last(action)?.body.requestId;
  };
  const create = () => idOf("Create proof pack version", "ce_opportunity_proof_pack_create");
  tick("Cut cost by 31%");
  await screen.findByLabelText("Include result");
  tick("Include result");
  tick("I chose these statements and fields to share.");
  const [first, again] = [await create(), await create()];
  // The second click unticks the field. That is a new choice and releases the held id, so the
  // third attempt differs from the first two.
  tick("Include result");
  expect([again === first, (await create()) === first]).toEqual([true, false]);
  // The unticked field is sent as an explicit false, because choices are merged and not removed.
  expect(backend.last("ce_opportunity_proof_pack_create")?.body.items).toEqual([
    { evidenceId: "one", include: { result: false } },
  ]);

  const share = () => idOf("Create share link", "ce_opportunity_proof_link_create");
  tick(/^Create a private link/);
  // The left side finishes before the right one starts. Both fail, so the held id is never
  // released and the two must match.
  expect(await share()).toBe(await share());
});
