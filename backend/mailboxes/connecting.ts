/*
 * Connects a mailbox in two halves: one starts it and hands out an address to visit, the other
 * serves the routes the person comes back to. The halves share a pending row, found by the hash of
 * a one-time state and bound to the account that began. With a provider client configured, the way
 * leads over the provider's page and the GET return; without one, over a local consent page and
 * its POST. Both ways check the row, delete it, and only then store the mailbox.
 */
import { Hono } from "hono";
import { z } from "zod";
import { MAIL_PROVIDER_IDS } from "../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import type { Circumstances } from "../actions/action";
import { fieldsOf, formOf } from "../http/json-body";
import { isLocalVisit } from "../http/local-visit";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { sendForm } from "../sign-in/app-pages";
import { signedInVisitor } from "../sign-in/sessions";
import { hashOfToken, newKey, newToken } from "../sign-in/tokens";
import type { AccountRow } from "../store/accounts";
import { forgetAccess, keepAccess } from "../store/mailbox-access";
import { connectMailbox } from "../store/mailboxes";
import { deletePending, findPending, insertPending } from "../store/pending-sign-ins";
import { type AgreedMailbox, agreedMailbox, mailboxAgreement, type Wish } from "./agreement";
import { consentPage, refusalPage, sendEnd } from "./pages";
import { canUseMailbox } from "./providers";

/**
 * Ten minutes, or 600,000 ms, from the start until the pending row expires.
 */
const AWAY_MS = 10 * 60_000;

/**
 * Also checks the wish when it is read back from the details of the pending row.
 */
const wishSchema = z.object({ provider: z.enum(MAIL_PROVIDER_IDS), monitorReplies: z.boolean() });

/**
 * A browser sends "on" for a ticked checkbox without a value and leaves an unticked one out, hence
 * the optional.
 */
const ticked = z.literal("on").optional();

/**
 * A missing or unknown answer falls back to "cancel", so only an explicit "agree" can connect
 * anything.
 */
const consentSchema = z.object({
  state: z.string().max(100).default(""),
  email: z.string().trim().max(254).default(""),
  send: ticked,
  read: ticked,
  answer: z.enum(["agree", "cancel"]).catch("cancel"),
});

/** An error is one of the provider's short names for what went wrong. */
const backSchema = z.object({
  state: z.string().max(100).default(""),
  code: z.string().max(4_000).default(""),
  error: z
    .string()
    .regex(/^\w{1,60}$/)
    .catch(""),
});

type Asking = Pick<Circumstances, "services" | "localOrigin"> & { account: AccountRow };

/** Where the person agrees; the way back is open for some minutes, and for them alone. */
export async function beginConnecting(asking: Asking, wish: Wish) {
  const { services, account, localOrigin } = asking;
  if (!canUseMailbox(asking, wish.provider))
    throw new Refusal(503, `Connecting ${MAIL_PROVIDERS[wish.provider].name} is not set up here.`);
  // The plain state travels only in the address; the database gets its hash, and the way back
  // hashes what it receives to find the row.
  const state = newToken();
  await insertPending(services.database, {
    token_hash: hashOfToken(state),
    kind: "mailbox",
    details: wish,
    account_id: account.id,
    expires_at: new Date(services.now().getTime() + AWAY_MS),
  });
  const client = services.settings.mailboxClients[wish.provider];
  return {
    authorizationUrl: client
      ? mailboxAgreement(services, client, wish, state)
      : `${localOrigin}/zm-auth/mailbox/consent?state=${state}`,
  };
}

/** The provider's part of connecting a mailbox, and the way back from it. */
export function mailboxCalls(services: Services) {
  const { database, settings, now } = services;

  /** The connection that this very person began. A link sent to somebody else must not give away their mailbox. */
  async function begun(account: AccountRow, state: string) {
    // An unknown state gives no row, and undefined never equals the account's id, so it ends in
    // the same refusal as somebody else's state. The row is not deleted here; the routes that use
    // it up do that.
    const pending = await findPending(database, "mailbox", hashOfToken(state), now());
    if (pending?.account_id !== account.id)
      throw new Refusal(400, "This connection has expired. Close this window and connect your email again.");
    const wish = wishSchema.parse(pending.details);
    return { tokenHash: pending.token_hash, wish, client: settings.mailboxClients[wish.provider] };
  }

  /** False when nothing was granted. */
  async function connect(account: AccountRow, { provider }: Wish, { email, granted, access }: AgreedMailbox) {
    if (!email || !granted.length) return false;
    const mailbox = {
      id: newKey("m_"),
      account_id: account.id,
      provider,
      email,
      granted_scopes: granted,
      is_monitored: granted.includes(MAIL_PROVIDERS[provider].scopes.read),
    };
    // The mailbox and its access change together or not at all. The access is filed under the id
    // that connectMailbox returns, not under the key made above. Without access, whatever was
    // stored for that mailbox is removed.
    await database.transaction(async () => {
      const id = await connectMailbox(database, mailbox, now());
      await (access ? keepAccess(database, id, access) : forgetAccess(database, id));
    });
    return true;
  }

  return new Hono()
    .onError((failure, c) => {
      if (failure instanceof Refusal) return refusalPage(c, failure);
      throw failure;
    })

    .get("/mailbox/consent", async (c) => {
      if (!isLocalVisit(c, settings)) return c.notFound();
      const visitor = await signedInVisitor(services, c);
      const state = c.req.query("state") ?? "";
      const { wish, client } = await begun(visitor, state);
      // Where a real client is configured, only the provider's page may grant access, so the local
      // form does not exist. The GET return checks the opposite.
      if (client) return c.notFound();
      const { provider, monitorReplies } = wish;
      return sendForm(c, settings, consentPage({ provider, state, email: visitor.email, asksToRead: monitorReplies }));
    })

    .post("/mailbox/return", async (c) => {
      if (!isLocalVisit(c, settings)) return c.notFound();
      const visitor = await signedInVisitor(services, c);
      const { state, email, send, read, answer } = await formOf(c, consentSchema);
      const { tokenHash, wish, client } = await begun(visitor, state);
      if (client) return c.notFound();
      const { scopes } = MAIL_PROVIDERS[wish.provider];
      // Reading needs both the tick and the original wish: with both boxes ticked but
      // monitorReplies false, only the send scope is granted.
      const granted = [...(send ? [scopes.send] : []), ...(read && wish.monitorReplies ? [scopes.read] : [])];
      // The deletion comes first, so cancelling uses up the state too, and a deletion that reports
      // nothing connects nothing.
      const isAgreed = (await deletePending(database, tokenHash)) && answer === "agree";
      const connected = isAgreed && (await connect(visitor, wish, { email, granted, access: null }));
      return sendEnd(c, { provider: wish.provider, connected });
    })

    .get("/mailbox/return", async (c) => {
      // The real providers lead back to here.
      const back = fieldsOf(c.req.query(), backSchema);
      const visitor = await signedInVisitor(services, c);
      const { tokenHash, wish, client } = await begun(visitor, back.state);
      if (!client) return c.notFound();
      // The state is spent before the code is redeemed, so a failed exchange means starting again.
      // A refusal gives undefined, which still leads to the closing page, as not connected.
      const agreed = (await deletePending(database, tokenHash)) && (await agreedMailbox(services, client, wish, back));
      const connected = agreed ? await connect(visitor, wish, agreed) : false;
      return sendEnd(c, { provider: wish.provider, connected });
    });
}
