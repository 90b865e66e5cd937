// Somebody with a case that is ready for an application, and the steps on the way to a sent e-mail.
import { randomUUID } from "node:crypto";
import { testResume } from "../../../core/evidence/testing/facts";
import { MAIL_PROVIDERS } from "../../../core/opportunity/mailboxes";
import { applicant } from "../../documents/testing/applicant";
import { connectMailbox } from "../../store/mailboxes";
import type { TestBackend } from "../../testing/backend";

export const TO_EMPLOYER = {
  recipient: "jobs@harbourlight.example",
  subject: "Application: Senior Platform Engineer",
  message: "Hello,\n\nplease find my application attached.",
};

/**
 * Takes a person as far as a case with a connected mailbox, then returns the later steps as
 * functions. These keep no state of their own: they ask the backend for the newest package or
 * e-mail each time, so a test may call them repeatedly or stop half-way.
 */
export async function readyApplicant(backend: TestBackend, jobId: string) {
  const { services } = backend;
  const person = await applicant(backend, testResume("software-us"));
  const { ask } = person;
  const publicCard = person.cardId("AWS cost");
  // The permission is given before the CV is tailored, and the same card is later named as
  // evidence of the package.
  await ask("ce_save_card", { card: { id: publicCard, approved_for_public_use: true } });
  const run = await ask("improve", { jobId });
  await ask("cover_letter", { jobId, generatedCvId: run.generatedCvId });
  // One run gives two ids: the letter goes by the generated CV, the case by the tailored
  // deliverable.
  const { opportunity } = await ask("ce_opportunity_create", { artifactId: run.tailoredDeliverableId, confirm: true });
  const { id } = opportunity;

  const { send, read } = MAIL_PROVIDERS.GMAIL.scopes;
  const mailbox: Parameters<typeof connectMailbox>[1] = {
    id: randomUUID(),
    account_id: person.account.id,
    provider: "GMAIL",
    email: "priya@mail.example",
    granted_scopes: [send, read],
    is_monitored: true,
  };
  // Only the mailbox itself is stored here, with no tokens; `openAtProvider` adds those for tests
  // that need them.
  await connectMailbox(services.database, mailbox, services.now());

  /** The vacancy as it stands now, and a review that goes by it. */
  async function review(): Promise<string> {
    // The review reads the latest sighting of the vacancy, so the check has to come first.
    await ask("ce_opportunity_recheck", { id, requestId: randomUUID() });
    await ask("ce_opportunity_review", { id, requestId: randomUUID(), confirm: true });
    return (await ask("ce_opportunity_get", { id })).reviews[0].id;
  }

  // Makes a new request id on every call, so preparing twice counts as two requests and not as a
  // repeat.
  const packageFields = (reviewId: string) => ({
    id,
    reviewId,
    applicationUrl: "https://harbourlight.example/jobs/1",
    outreach: TO_EMPLOYER.message,
    evidenceIds: [publicCard],
    confirm: true,
    requestId: randomUUID(),
  });

  const actions = () => ask("ce_opportunity_actions", { id });
  const newestPackage = async () => (await ask("ce_opportunity_packages", { id })).packages[0];

  async function acceptPackage() {
    // The hash ties the decision to the content just read. Without a package the destructuring
    // throws, so `ask` must have prepared one first.
    const { id: packageId, payload_hash: payloadHash } = await newestPackage();
    const decision = { id, packageId, payloadHash, accept: true, confirm: true };
    return ask("ce_opportunity_package_decide", { ...decision, claimsConfirmed: true, sharingConfirmed: true });
  }

  // A draft replaces single fields: `{ subject: "Hi" }` keeps the usual recipient and message. The
  // package is looked up at the time of the call.
  const preview = async (draft: Partial<typeof TO_EMPLOYER> = {}) =>
    ask("ce_opportunity_action_preview", {
      id,
      packageId: (await newestPackage()).id,
      communicationAccountId: mailbox.id,
      ...TO_EMPLOYER,
      ...draft,
      confirm: true,
      requestId: randomUUID(),
    });

  /** The newest e-mail, as a request names it. */
  async function newestEmail() {
    // Throws if no e-mail was previewed yet.
    const [{ id: actionId, payload_hash: payloadHash }] = (await actions()).actions;
    return { id, actionId, payloadHash };
  }

  // Revoking sends the same confirmations as approving; only `decision` differs.
  const decide = async (decision: "APPROVE" | "REVOKE") =>
    ask("ce_opportunity_action_decide", {
      ...(await newestEmail()),
      decision,
      confirm: true,
      recipientConfirmed: true,
      materialsConfirmed: true,
    });

  async function accepted() {
    // The argument is worked out first, so the review is finished before the package is prepared.
    await ask("ce_opportunity_prepare", packageFields(await review()));
    await acceptPackage();
  }

  /** Ready to be sent; gives what names it. */
  async function approvedEmail() {
    // The order matters: a preview names the newest package, and a decision names the newest
    // e-mail.
    await accepted();
    await preview();
    await decide("APPROVE");
    return newestEmail();
  }

  return {
    ...person,
    id,
    mailbox,
    review,
    packageFields,
    actions,
    newestPackage,
    acceptPackage,
    preview,
    newestEmail,
    decide,
    accepted,
    approvedEmail,
  };
}
