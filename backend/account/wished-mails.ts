/*
 * Writes two kinds of mail on each call, word that documents are ready and pieces of advice, each
 * in a transaction of its own. Accounts are taken and their letters written in the same
 * transaction, so a failure in one kind leaves no half-done round and does not undo the other.
 */
import { zmPrefs } from "../../core/access/preferences";
import { DAY_MS } from "../../core/day";
import { ADVICE, ADVICE_ENDS } from "../mail/advice";
import { letterLanguage } from "../mail/letters";
import type { Services } from "../services";
import { mailLetter } from "../sign-in/mailed-links";
import { takeAdvisedAccounts, takeReadyAccounts } from "../store/account-mails";
import { insertMail } from "../store/mails";
import { linkThatEndsAdvice } from "./advice-ends";

/** A package is many documents, and one mail. */
const QUIET_MS = 5 * 60_000;
/** Three times a year. */
const BETWEEN_ADVICE_MS = 121 * DAY_MS;

/** Writes to those who want to hear about their documents, or want advice now and then. */
export async function sendWishedMails(services: Services): Promise<void> {
  const { database, settings } = services;
  const now = services.now();
  const before = (time: number) => new Date(now.getTime() - time);
  const app = `${settings.pageOrigin}/zelmora/`;

  await database.transaction(async () => {
    for (const account of await takeReadyAccounts(database, before(QUIET_MS)))
      if (zmPrefs(account.preferences).emailProduct && account.email_confirmed_at && !account.locked)
        await mailLetter(services, account, "documentsReady", undefined, `${app}?route=career`);
  });

  await database.transaction(async () => {
    const due = { most: ADVICE.length, since: before(BETWEEN_ADVICE_MS), now };
    for (const account of await takeAdvisedAccounts(database, due)) {
      // The count starts at one: 1 picks `ADVICE[0]`. A count past the end finds nothing, and the
      // account is passed over.
      const advice = ADVICE[account.advice_count - 1];
      if (!advice) continue;
      const language = letterLanguage(account.preferences.language);
      const { subject, body } = advice[language](app);
      // One link serves twice, as the last words of the body and as the mail's `unsubscribe`
      // field, so both end the same wish.
      const end = linkThatEndsAdvice(services, account);
      const mail = { recipient: account.email, subject, body: `${body}\n\n${ADVICE_ENDS[language]} ${end}` };
      await insertMail(database, { ...mail, unsubscribe: end }, now);
    }
  });
}
