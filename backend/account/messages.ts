import { Hono } from "hono";
import { contentReportRequestSchema, odalieEmailRequestSchema } from "../../core/contract/account";
import { bodyOf } from "../json-body";
import { addressOf } from "../local-visit";
import type { Services } from "../services";
import { takeTry } from "../sign-in/limits";
import { signedInVisitor, visitorOf } from "../sign-in/sessions";
import { insertMail, rememberAgentEmail } from "../store/mails";

/** What people have sent: the agent's e-mail to themselves, and reports to the team. */
export function messageCalls(services: Services) {
  const { database, settings } = services;
  return new Hono()
    .post("/account/odalie-email", async (c) => {
      const visitor = await signedInVisitor(services, c);
      const { draftId, subject, body } = await bodyOf(c, odalieEmailRequestSchema);
      await takeTry(services, "agentEmails", visitor.id);
      const mail = { recipient: visitor.email, subject: oneLine(subject) || "Your Zelmora application update", body };
      await database.transaction(async () => {
        // A repeat of the same draft is answered like the first and sends nothing.
        if (await rememberAgentEmail(database, visitor.owner_key, draftId, services.now()))
          await insertMail(database, mail, services.now());
      });
      return c.json({ sent: true });
    })

    .post("/mobile/content-report", async (c) => {
      const { reason, excerpt, platform } = await bodyOf(c, contentReportRequestSchema);
      await takeTry(services, "reportsFrom", addressOf(c, settings));
      const from = (await visitorOf(services, c))?.email ?? "somebody who is not signed in";
      const mail = {
        recipient: settings.mailFrom,
        subject: "An AI response was reported",
        body: [`Reported by ${from} (${platform || "unknown platform"}).`, reason, excerpt]
          .filter(Boolean)
          .join("\n\n"),
      };
      await insertMail(database, mail, services.now());
      return c.json({});
    });
}

/** A line break in a subject would begin another header. */
const oneLine = (text: string) => text.replace(/\s+/g, " ").trim();
