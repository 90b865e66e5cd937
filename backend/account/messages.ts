/*
 * Turns two requests into mails in the database: a signed-in visitor's draft goes to their own
 * address, and a content report, which needs no sign-in, goes to `settings.mailFrom`.
 */
import { Hono } from "hono";
import { contentReportRequestSchema, odalieEmailRequestSchema } from "../../core/contract/account";
import { bodyOf } from "../http/json-body";
import { rateLimit } from "../http/rate-limits";
import { networkOf } from "../http/sender";
import { agentLetter, reportLetter } from "../mail/passed-on";
import type { Services } from "../services";
import { signedInVisitor, visitorOf } from "../sign-in/sessions";
import { insertMail, rememberAgentEmail } from "../store/mails";

/** What people send: the agent's e-mail to themselves, and reports to the team. */
export function messageCalls(services: Services) {
  const { database, settings, now } = services;
  return new Hono()
    .post("/account/odalie-email", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { draftId, ...draft } = await bodyOf(c, odalieEmailRequestSchema);
      await rateLimit(services, "agentEmails", visitor.id);
      // Remembering the draft and inserting its mail happen together or not at all. If only the
      // first lasted, a repeat would be answered as sent although no mail exists.
      await database.transaction(async () => {
        // A repeat of the same draft is answered like the first and sends nothing.
        if (await rememberAgentEmail(database, visitor.owner_key, draftId, now()))
          await insertMail(database, { recipient: visitor.email, ...agentLetter(draft) }, now());
      });
      return c.json({ sent: true });
    })

    .post("/mobile/content-report", async (c) => {
      const report = await bodyOf(c, contentReportRequestSchema);
      // Counted by network, because whoever reports may have no account to count by.
      await rateLimit(services, "reportsFrom", networkOf(c));
      // Stays undefined when nobody is signed in, and the report is passed on all the same.
      const from = (await visitorOf(services, c))?.email;
      await insertMail(database, { recipient: settings.mailFrom, ...reportLetter({ from, ...report }) }, now());
      return c.json({});
    });
}
