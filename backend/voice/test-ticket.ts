import type { Services } from "../services";
import { signedPass, subjectOfPass } from "../sign-in/signed-pass";
import type { AccountRow } from "../store/accounts";
import { secretNamed } from "../store/secrets";

const LIFETIME_S = 3_600;
const SECRET_NAME = "meeting-tests";

const subjectOf = ({ id }: AccountRow) => `untracked-meeting-test:${id}`;

/** Lets an administrator into a meeting at once that has no booking and saves nothing. */
export async function issueTestTicket({ database, now }: Services, administrator: AccountRow): Promise<string> {
  return signedPass(await secretNamed(database, SECRET_NAME), subjectOf(administrator), LIFETIME_S, now());
}

/** True for a ticket that still holds and was issued to the administrator who is signed in and brings it. */
export async function isTestTicketOf(
  { database, now }: Services,
  ticket: string,
  visitor: AccountRow,
): Promise<boolean> {
  if (visitor.role !== "admin") return false;
  return subjectOfPass(await secretNamed(database, SECRET_NAME), ticket, now()) === subjectOf(visitor);
}
