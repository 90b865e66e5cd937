/*
 * Follows a test ticket from the action that issues it to the check that admits its holder. The
 * first check proves that it works, so each later refusal comes from the one thing changed: the
 * account, the role, the ticket's text or the time.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { isTestTicketOf } from "./test-ticket";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

test("a test ticket opens a meeting for an hour, and only for the administrator who asked for it", async () => {
  const { services, clock } = backend;
  const admin = await signedInPerson(backend, "admin");
  const { testTicket } = await askingAs(backend, admin.ownerKey, admin.headers)("ce_voice_meeting_test_ticket");
  // The meeting room takes no shorter one.
  expect(testTicket.length).toBeGreaterThanOrEqual(80);

  const opens = (ticket: string, visitor = admin.account) => isTestTicketOf(services, ticket, visitor);
  expect(await opens(testTicket)).toBe(true);
  expect(await opens(testTicket, (await signedInPerson(backend, "admin")).account)).toBe(false);
  expect(await opens(testTicket, { ...admin.account, role: "user" })).toBe(false);
  // Changes a digit after a dot, so an altered ticket must fail even for its owner.
  expect(await opens(testTicket.replace(/\.\d/, ".9"))).toBe(false);

  // Exactly one hour on, the ticket is already closed.
  clock.now = new Date(clock.now.getTime() + 3_600_000);
  expect(await opens(testTicket)).toBe(false);
});
