import { z } from "zod";
import { id } from "../fields";
import { MAIL_PROVIDER_IDS, type MailStatus } from "../mailboxes";
import { type ActionTable, reply } from "./table";

const ofMailbox = z.object({ communicationAccountId: id, confirm: z.literal(true) });

/** An account's connected mailboxes. */
export const ACCOUNT_ACTIONS = {
  ce_mail_status: { right: "signed-in", reply: reply<MailStatus>() },

  ce_mail_connect_start: {
    right: "signed-in",
    request: z.object({
      provider: z.enum(MAIL_PROVIDER_IDS),
      /** Asks for leave to read replies as well as to send. */
      monitorReplies: z.boolean(),
      confirm: z.literal(true),
    }),
    /** The provider's sign-in page, for a window of its own. */
    reply: reply<{ authorizationUrl: string }>(),
  },

  ce_mail_monitor: { right: "signed-in", request: ofMailbox.extend({ enabled: z.boolean() }) },

  /** The warning says that the provider has not confirmed it. */
  ce_mail_disconnect: { right: "signed-in", request: ofMailbox, reply: reply<{ warning?: string }>() },
} satisfies ActionTable;
