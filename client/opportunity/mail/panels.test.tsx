/*
 * Drives the mail, preparation and cross-border panels through their labelled controls, against a
 * backend double that answers by action name and records the calls. The fixtures fit together: an
 * approved package makes the mail panel ask for e-mails, and the connected mailbox becomes the
 * sender. A test overrides single replies, acts as a person would, then checks what was shown or
 * what was sent. Loading is asynchronous, so a test waits for the panel to settle before it acts,
 * and swaps a reply before the step that reads it again.
 */
import { cleanup, render, screen, within } from "@testing-library/react";
import { Activity } from "react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ActionsReply, EmailAction, PackagesReply } from "../../../core/contract/case-mail";
import type { OpportunityPackage } from "../../../core/contract/opportunity";
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { RT_SAMPLE_DOC } from "../../../core/pages/catalogue/sample-document";
import { backendDouble } from "../../access/testing/backend-double";
import { press, type } from "../../common/testing/hands";
import { CeOpportunityCrossBorder } from "../cross-border/CeOpportunityCrossBorder";
import { CeOpportunityPreparation } from "../prepare/Preparation";
import { READY } from "../testing/ready-case";
import { CeOpportunityActions } from "./MailPanel";

beforeEach(() => {
  // The hooks put their questions through the global confirm and return early on a no. Answering
  // yes lets each press reach the backend double. The no-op below it keeps code that scrolls from
  // failing in a DOM without layout.
  vi.stubGlobal("confirm", () => true);
  Element.prototype.scrollIntoView = () => {};
});
// Unmounts between tests; otherwise screen queries would also find the panels of the test before.
afterEach(cleanup);

/**
 * With active set, the mail panel loads on mount. A test that needs the unloaded state or a spy
 * overrides the single prop.
 */
const props = { detail: READY, active: true, onChanged: async () => {}, onNavigate: () => {} };

/**
 * The status APPROVED is what makes loading ask for e-mails at all; with any other status the
 * panel would show an empty mail record. The outreach text is also the default message of a new
 * e-mail.
 */
const ACCEPTED: OpportunityPackage = {
  id: "package",
  status: "APPROVED",
  created_at: "2026-03-02T09:00:00Z",
  payload_hash: "p",
  payload: {
    resume: { content: { doc: RT_SAMPLE_DOC } },
    coverLetter: { content: "Dear" },
    hiringPath: { destination: "https://a.example" },
    outreach: "Hello",
    evidence: [],
    unresolvedQuestions: [],
  },
};
/**
 * Two evidence options are needed so that one can be withdrawn while the other stays.
 */
const PACKAGES: PackagesReply = {
  packages: [ACCEPTED],
  applicationUrl: "https://a.example",
  coverLetter: "Dear",
  coverLetterAvailable: true,
  documentMatches: true,
  validationIssues: [],
  evidenceOptions: [
    { id: "one", claim: "Cut cost by 31%" },
    { id: "two", claim: "Mentored 3 interns" },
  ],
};

/**
 * The hash is derived from the id, so a decision sent for the wrong e-mail is visible in its body:
 * "new" gives "hash of new", "old" gives "hash of old".
 */
const waiting = (id: string, recipient: string): EmailAction => ({
  id,
  action_kind: "INITIAL",
  status: "REVIEW_REQUIRED",
  expires_at: "2026-03-03T09:00:00Z",
  communication_account_id: "m1",
  payload: { sender: { email: "a@b.example" }, recipient, subject: "Application", message: "Hello", packageHash: "p" },
  payload_hash: `hash of ${id}`,
  attachment_metadata: [],
});
/**
 * Neither action is SENT, so loading does not ask for the follow-up timing. The mailbox starts
 * without granted scopes; tests that need the read scope add it.
 */
const MAIL: ActionsReply = {
  accounts: [{ id: "m1", email_address: "a@b.example", provider: "GMAIL", status: "CONNECTED", granted_scopes: [] }],
  actions: [waiting("new", "right@a.example"), waiting("old", "wrong@a.example")],
  sendingAvailable: true,
  gmailConnectAvailable: true,
  outlookConnectAvailable: true,
  monitors: [],
  replies: [],
};

/**
 * Replies passed in are spread last and so replace the defaults of the same name. Finding the
 * first recipient means that both packages and e-mails have arrived, so callers can query without
 * waiting.
 */
async function showMail(replies = {}) {
  const backend = backendDouble({ ce_opportunity_packages: PACKAGES, ce_opportunity_actions: MAIL, ...replies });
  render(<CeOpportunityActions {...props} />);
  await screen.findByText("right@a.example");
  return backend;
}

test("what was confirmed of one e-mail opens the approval of no other", async () => {
  const backend = await showMail();
  // Each card is wrapped on its own, since both hold the same labels. The first is taken for
  // "new", which the action id checked at the end confirms.
  const [right, wrong] = screen.getAllByRole("region", { name: "Email approval required" }).map((card) => within(card));
  for (const tick of right?.getAllByRole("checkbox") ?? []) tick.click();
  // A function, because each retry of waitFor has to look the buttons up as they are then.
  const approve = () => [right, wrong].map((card) => card?.getByRole("button", { name: "Approve email action" }));
  // The ticks are held for one e-mail id, so confirming the first card must leave the second one
  // disabled.
  await vi.waitFor(() => expect(approve()).toMatchObject([{ disabled: false }, { disabled: true }]));
  approve()[0]?.click();
  await vi.waitFor(() => expect(backend.times("ce_opportunity_action_decide")).toBe(1));
  // Both confirmations are true only because the ticked id equals the id decided on.
  const confirmed = { actionId: "new", payloadHash: "hash of new", recipientConfirmed: true, materialsConfirmed: true };
  expect(backend.last("ce_opportunity_action_decide")?.body).toMatchObject(confirmed);
});

// FOUND ends as a good outcome and NOT_FOUND as a warning, which the panel shows under different
// roles.
test.each([
  ["FOUND", "status", /^An exact action-specific copy/],
  ["NOT_FOUND", "alert", /^No unique exact Sent copy/],
])("an uncertain e-mail that is %s in the Sent folder is told as %s", async (outcome, role, text) => {
  const uncertain = { ...waiting("new", "right@a.example"), status: "DELIVERY_UNKNOWN" };
  const accounts = [{ ...MAIL.accounts[0], granted_scopes: [MAIL_PROVIDERS.GMAIL.scopes.read] }];
  const monitors = [{ communication_account_id: "m1", enabled: true }];
  // The whole reply for the e-mails is replaced, so this one uncertain action is the only card.
  await showMail({
    ce_opportunity_actions: { ...MAIL, accounts, monitors, actions: [uncertain] },
    ce_opportunity_action_reconcile: { outcome },
  });
  press("Check this exact action in Sent");
  // Looks for the enclosing role and not just the words, since the role decides how the message is
  // announced.
  expect((await screen.findByText(text)).closest(`[role=${role}]`)).not.toBeNull();
});

test("a case that a reply has closed says how it goes on, and is read anew after the correction", async () => {
  const reply = {
    id: "r",
    senderEmail: "jobs@a.example",
    receivedAt: "2026-03-02T09:00:00Z",
    subject: "",
    excerpt: "",
  };
  // No other class is chosen before saving, so the class sent is the one the reply already has.
  const refusal = { ...reply, classification: "NEGATIVE", classificationConfidence: "HIGH", humanCorrected: false };
  const actions = { ...MAIL, replies: [refusal] };
  // Set up by hand, as showMail takes no props of its own and this test needs a closed case and a
  // spy.
  const backend = backendDouble({ ce_opportunity_packages: PACKAGES, ce_opportunity_actions: actions });
  const detail = { ...READY, opportunity: { ...READY.opportunity, status: "REJECTED" as const } };
  const onChanged = vi.fn(async () => {});
  render(<CeOpportunityActions {...props} {...{ detail, onChanged }} />);
  await screen.findByText(/^If we misread their reply/);
  (await screen.findByRole("button", { name: "Save correction" })).click();
  // The panel calls onChanged only after the correction and the new reading of the e-mails, so the
  // classify call can be counted next without waiting.
  await vi.waitFor(() => expect(onChanged).toHaveBeenCalled());
  expect(backend.times("ce_opportunity_reply_classify")).toBe(1);
});

test("a press that takes its own button away leaves the keyboard in the panel", async () => {
  // An inactive panel does not load by itself, which leaves the button for loading on screen.
  backendDouble({ ce_opportunity_packages: PACKAGES, ce_opportunity_actions: MAIL });
  // With tabIndex -1 the element can take the focus from code without becoming a tab stop.
  render(
    <div role="tabpanel" tabIndex={-1}>
      <CeOpportunityActions {...props} active={false} />
    </div>,
  );
  // The button has to hold the focus before it disappears, or there would be no focus to rescue.
  screen.getByRole("button", { name: "Review email actions" }).focus();
  press("Review email actions");
  await screen.findByText("right@a.example");
  await vi.waitFor(() => expect(document.activeElement).toBe(screen.getByRole("tabpanel")));
});

test("a failed preview comes again under its id, and a changed one under another", async () => {
  const backend = await showMail({ ce_opportunity_action_preview: { status: 500, error: "Try again." } });
  // Waits for the error and for the end of loading, so one press has run its course before the
  // next, then gives the id that was sent.
  const save = async () => {
    press("Save email preview");
    await screen.findByText("Try again.");
    await vi.waitFor(() => expect(screen.queryByText("Loading action…")).toBeNull());
    return backend.last("ce_opportunity_action_preview")?.body.requestId;
  };
  type(screen.getByLabelText("Recipient email"), "jobs@a.example");
  // The array is evaluated from left to right, so the second save starts after the first has
  // failed. A failure never reaches the step that retires the id, so the same body gets the same
  // id.
  const [first, again] = [await save(), await save()];
  type(screen.getByLabelText("Email message"), "Hello!");
  // The added exclamation mark makes another body, hence another id than the first.
  expect([again === first, (await save()) === first]).toEqual([true, false]);
});

test("the sign-in window is opened before anything is asked, and led to the provider alone", async () => {
  // The host begins like Google's but belongs to another domain. Only a comparison of whole
  // origins tells them apart; one of prefixes would accept it.
  const authorizationUrl = "https://accounts.google.com.evil.example/o/oauth2";
  const backend = await showMail({ ce_opportunity_gmail_connect_start: { authorizationUrl } });
  // Null is what window.open gives when the browser blocks the window.
  const open = vi.spyOn(window, "open").mockReturnValueOnce(null);
  press("Connect Gmail");
  await screen.findByText("Allow the Gmail sign-in window, then try again.");
  // The panel gives up before its request, so no sign-in is started that nobody could finish.
  expect(backend.times("ce_opportunity_gmail_connect_start")).toBe(0);

  // Holds just what the sign-in touches: an address to set and a way to close.
  const signIn = { location: { href: "about:blank" }, close: vi.fn() };
  open.mockReturnValueOnce(signIn as unknown as Window);
  press("Connect Gmail");
  await screen.findByText("Gmail sign-in did not return a valid Google address.");
  // The refused address was never set, and the waiting window was closed exactly once.
  expect([signIn.location.href, signIn.close.mock.calls.length]).toEqual(["about:blank", 1]);
});

test("evidence that is no longer offered is not sent, although it was ticked", async () => {
  const backend = backendDouble({ ce_opportunity_packages: PACKAGES });
  render(<CeOpportunityPreparation {...props} />);
  // The first query waits for the options to load; the second can then look directly.
  (await screen.findByLabelText("Cut cost by 31%")).click();
  screen.getByLabelText("Mentored 3 interns").click();
  type(screen.getByLabelText("Outreach draft"), "Hello");
  // Leaves "two" alone on offer while both are ticked. It is set before the press that reads the
  // packages again.
  backend.replies.ce_opportunity_packages = { ...PACKAGES, evidenceOptions: PACKAGES.evidenceOptions.slice(1) };
  press("Review preparation");
  await vi.waitFor(() => expect(screen.queryByLabelText("Cut cost by 31%")).toBeNull());
  press("Create package version");
  // Only "two" may be sent: the tick on "one" outlives its option but must not reach the request.
  await vi.waitFor(() => expect(backend.last("ce_opportunity_prepare")?.body.evidenceIds).toEqual(["two"]));
});

test("a case that is opened again, be it from another place, has what was typed, beside what has changed meanwhile", async () => {
  const backend = backendDouble({
    ce_opportunity_packages: { ...PACKAGES, coverLetterAvailable: false },
    ce_opportunity_cross_border_review: { eligible: true, stale: false },
  });
  // A hidden Activity keeps the state of its children but takes down their effects, and showing it
  // runs them again. That is the case of leaving a tab and coming back.
  const panels = (mode: "visible" | "hidden") => (
    <Activity mode={mode}>
      <CeOpportunityPreparation {...props} />
      <CeOpportunityCrossBorder detail={READY} />
    </Activity>
  );
  const { rerender } = render(panels("visible"));
  await screen.findByText(/^Save the cover letter above/);
  await screen.findByLabelText(/^Destination country/);
  type(screen.getByLabelText("Outreach draft"), "Half a sen");
  type(screen.getByLabelText(/^Destination country/), "TH");

  // Changed before the panels are hidden, so only a new reading on return can make the hint
  // disappear.
  backend.replies.ce_opportunity_packages = PACKAGES;
  rerender(panels("hidden"));
  rerender(panels("visible"));
  await vi.waitFor(() => expect(screen.queryByText(/^Save the cover letter above/)).toBeNull());
  // One reading from the first showing and one from the return.
  await vi.waitFor(() => expect(backend.times("ce_opportunity_cross_border_review")).toBe(2));
  const expectWords = async () => {
    expect(await screen.findByLabelText("Outreach draft")).toHaveProperty("value", "Half a sen");
    expect(await screen.findByLabelText(/^Destination country/)).toHaveProperty("value", "TH");
  };
  await expectWords();

  // Unlike hiding, this destroys the component state, so words found after the new render must
  // have been kept outside the components.
  cleanup();
  render(panels("visible"));
  await expectWords();
});
