// Answers are looked for without a request too, so that whoever comes back finds them.
import { DAY_MS } from "../../../core/day";
import { isSent } from "../../../core/opportunity/status";
import { letterLanguage } from "../../mail/letters";
import { mayRead } from "../../mailboxes/mailbox";
import type { Services } from "../../services";
import { accountWithId } from "../../store/accounts";
import { findMailbox } from "../../store/mailboxes";
import { awaitedAnswers } from "../../store/opportunity-replies";
import type { Asking } from "./emails";
import { reasonOf } from "./failures";
import { readReplies } from "./replies";

/** Hardly anybody answers an older application. */
const AWAITED_MS = 60 * DAY_MS;

/** Who asks when nobody sends a request; nothing once the account has gone. */
export async function inNameOf(services: Services, accountId: string): Promise<Asking | undefined> {
  const account = await accountWithId(services.database, accountId);
  return (
    account && {
      services,
      account,
      language: letterLanguage(account.preferences.language),
      ownerKey: account.owner_key,
    }
  );
}

/** Looks once into every mailbox that somebody has opened for the answers they wait for. */
export async function lookForAnswers(services: Services, log: (line: string) => void): Promise<void> {
  const { database, now } = services;
  for (const awaited of await awaitedAnswers(database, new Date(now().getTime() - AWAITED_MS))) {
    if (!isSent(awaited.status)) continue;
    const asking = await inNameOf(services, awaited.account_id);
    const mailbox = await findMailbox(database, awaited.account_id, awaited.mailbox_id);
    if (!asking || !mailbox || !mayRead(mailbox)) continue;
    await readReplies(asking, awaited.opportunity_id, mailbox).catch((failure) =>
      log(`The answers of case ${awaited.opportunity_id} wait for another look: ${reasonOf(failure)}`),
    );
  }
}
