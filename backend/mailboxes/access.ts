// The tokens that open somebody's mailbox at its provider.
import { setTimeout as pause } from "node:timers/promises";
import { z } from "zod";
import type { MailProviderId } from "../../core/contract/mailboxes";
import { MAIL_PROVIDERS } from "../../core/opportunity/mailboxes";
import { parsedJson } from "../http/json-body";
import type { Services } from "../services";
import type { ProviderClient } from "../settings";
import { askProvider, type ProviderReply, type ProviderRequest } from "../sign-in/providers/ask";
import { askForTokens, GOOGLE, MICROSOFT, TokenRefused, type Tokens } from "../sign-in/providers/authority";
import { accessEnded, findAccess, renewAccess } from "../store/mailbox-access";
import type { MailboxRow } from "../store/mailboxes";
import { sealed, unsealed } from "../store/sealing";
import { NotSent } from "./mailbox";

export const AUTHORITIES = { GMAIL: GOOGLE, OUTLOOK: MICROSOFT } as const;

const USE = "mailbox-access";
/** A token must not end on its way. */
const SPARE_MS = 120_000;
const RENEWING_MS = 1_000;
/** On these only the person can help. */
const NEEDS_PERSON = ["invalid_grant", "interaction_required", "consent_required"];

const accessSchema = z.object({ accessToken: z.string(), refreshToken: z.string(), expiresAt: z.number() });
type Access = z.infer<typeof accessSchema>;

/** As it is stored. Not every renewal brings a new refresh token; the old one goes on then. */
export function sealedAccess(
  { settings, now }: Pick<Services, "settings" | "now">,
  tokens: Tokens,
  refreshToken: string,
): Uint8Array {
  const expiresAt = now().getTime() + tokens.expires_in * 1_000;
  const access: Access = { accessToken: tokens.access_token, refreshToken, expiresAt };
  return sealed(settings.mailboxKey, USE, JSON.stringify(access));
}

/** Nothing when it was sealed with another key. */
export function openedAccess({ settings }: Pick<Services, "settings">, content: Uint8Array): Access | undefined {
  try {
    return accessSchema.parse(parsedJson(unsealed(settings.mailboxKey, USE, content)));
  } catch {
    return undefined;
  }
}

export interface RealMailbox {
  services: Services;
  row: MailboxRow;
  client: ProviderClient;
}

const signInAgain = (provider: MailProviderId) =>
  new NotSent(
    409,
    `${MAIL_PROVIDERS[provider].company} wants you to sign in again. Connect this email account once more.`,
  );

/** An access token that works now. Whatever fails here, the provider has not been asked for anything yet. */
async function accessToken(mailbox: RealMailbox, isRefused: boolean): Promise<string> {
  const { services, row } = mailbox;
  const { database, now } = services;
  const content = await findAccess(database, row.id);
  if (!content) throw signInAgain(row.provider);
  const access = openedAccess(services, content);
  if (access && !isRefused && access.expiresAt - SPARE_MS > now().getTime()) return access.accessToken;

  const tokens = access && (await renewedTokens(mailbox, access.refreshToken));
  // Stored before it is used: the old refresh token may have ended with this answer.
  const renewed = tokens && sealedAccess(services, tokens, tokens.refresh_token ?? access.refreshToken);
  if (renewed && (await renewAccess(database, row.id, content, renewed))) return tokens.access_token;

  // Somebody else may just be renewing it and store what they got, or the person has connected the mailbox again.
  if (!renewed) await pause(RENEWING_MS);
  const current = await findAccess(database, row.id);
  const other = current && Buffer.compare(current, content) !== 0 && openedAccess(services, current);
  if (other) return other.accessToken;
  await accessEnded(database, row.id, content);
  throw signInAgain(row.provider);
}

/** Nothing when the provider takes the refresh token no more. */
async function renewedTokens(
  { services, row, client }: RealMailbox,
  refreshToken: string,
): Promise<Tokens | undefined> {
  const grant = { grant_type: "refresh_token", refresh_token: refreshToken };
  try {
    return await askForTokens(services, AUTHORITIES[row.provider], client, grant);
  } catch (failure) {
    if (failure instanceof TokenRefused && NEEDS_PERSON.includes(failure.code)) return undefined;
    // A wrong client secret is for whoever runs this, not for the person.
    console.warn(`A mailbox stays closed. ${failure instanceof Error ? failure.message : ""}`);
    throw new NotSent(503, `${MAIL_PROVIDERS[row.provider].name} cannot be reached just now. Try again in a moment.`);
  }
}

/** Asks the provider in the person's name. */
export async function askMailbox(mailbox: RealMailbox, request: ProviderRequest): Promise<ProviderReply> {
  const ask = async (isRefused: boolean) => {
    const authorization = `Bearer ${await accessToken(mailbox, isRefused)}`;
    return askProvider(mailbox.services.settings, { ...request, headers: { ...request.headers, authorization } });
  };
  const reply = await ask(false);
  // The token has ended early, so nothing was done.
  return reply.status === 401 ? ask(true) : reply;
}

/** A reply to a question; anything else than a good one is a failure, and the question can be asked again. */
export async function readMailbox<Form extends z.ZodType>(
  mailbox: RealMailbox,
  request: ProviderRequest,
  form: Form,
): Promise<z.output<Form>> {
  const { status, body } = await askMailbox(mailbox, request);
  const { success, data } = form.safeParse(body);
  // not translated: read in a terminal
  if (status !== 200 || !success) throw new Error(`${request.host} answered ${status} (${reasonIn(body)}).`);
  return data;
}

const refusalSchema = z.object({
  error: z.object({
    code: z.union([z.string(), z.number()]).optional(),
    errors: z.array(z.object({ reason: z.string().optional() })).optional(),
  }),
});

/** The provider's short name for what is wrong. Its sentences may quote the mail. */
function reasonIn(body: unknown): string {
  const { data } = refusalSchema.safeParse(body);
  const reason = String(data?.error.errors?.[0]?.reason ?? data?.error.code ?? "");
  return /^\w{1,60}$/.test(reason) ? reason : "no reason";
}

const REQUEST_TIMEOUT = 408;
const TOO_LARGE = 413;
const TOO_MANY = 429;

/** Returns when the provider has taken a mail. A refusal is certain; after any other answer nobody knows. */
export function checkTaken({ row }: RealMailbox, { status, body }: ProviderReply): void {
  if (status >= 200 && status < 300) return;
  const reason = reasonIn(body);
  // not translated: read in a terminal
  if (status < 400 || status >= 500 || status === REQUEST_TIMEOUT)
    throw new Error(`The answer was ${status} (${reason}).`);
  console.warn(`${row.provider} refused a mail: ${status} (${reason}).`);
  const { name } = MAIL_PROVIDERS[row.provider];
  if (status === TOO_MANY || /RateLimitExceeded$/i.test(reason))
    throw new NotSent(429, `${name} takes no more mail from you for now. Nothing was sent. Try again later.`);
  throw status === TOO_LARGE ? tooLarge(name) : new NotSent(409, `${name} refused this email. Nothing was sent.`);
}

export const tooLarge = (name: string) =>
  new NotSent(409, `The attachments are too large for ${name}. Nothing was sent.`);
