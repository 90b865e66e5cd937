// not translated: what is said here is read in a terminal

// Google and Microsoft sign people in by OAuth 2.0 with OpenID Connect. Facebook has a way of its own.
import { createHash, createHmac } from "node:crypto";
import { z } from "zod";
import { parsedJson } from "../../http/json-body";
import type { Services } from "../../services";
import type { ProviderClient } from "../../settings";
import { askProvider, type ProviderHost, providerAddress } from "./ask";

interface Authority {
  /** Of the page where people agree. */
  page: { host: string; path: string };
  token: { host: ProviderHost; path: string };
  isIssuer(claims: { iss: string; tid?: string | undefined }): boolean;
}

export const GOOGLE: Authority = {
  page: { host: "accounts.google.com", path: "/o/oauth2/v2/auth" },
  token: { host: "oauth2.googleapis.com", path: "/token" },
  isIssuer: ({ iss }) => iss === "https://accounts.google.com" || iss === "accounts.google.com",
};

/** Takes work and personal accounts. */
export const MICROSOFT: Authority = {
  page: { host: "login.microsoftonline.com", path: "/common/oauth2/v2.0/authorize" },
  token: { host: "login.microsoftonline.com", path: "/common/oauth2/v2.0/token" },
  isIssuer: ({ iss, tid }) => iss === `https://login.microsoftonline.com/${tid}/v2.0`,
};

/** One way from our page to the provider's and back. */
export interface Visit {
  authority: Authority;
  client: ProviderClient;
  /** Of our own address that the provider leads back to. */
  returnPath: string;
  state: string;
}

/** The provider has answered, and gives no token. */
export class TokenRefused extends Error {
  constructor(
    readonly code: string,
    host: string,
  ) {
    super(`${host} gives no token: ${code}.`);
  }
}

/** Two secrets of a visit that nobody has to keep: both follow from its state, and only we can tell how. */
const derived = ({ tokenSecret }: Services, use: "verifier" | "nonce", state: string) =>
  createHmac("sha256", tokenSecret).update(`${use} ${state}`).digest("base64url");

export function agreementAddress(
  services: Services,
  { authority, client, returnPath, state }: Visit,
  more: { scope: string } & Record<string, string>,
): string {
  const query = new URLSearchParams({
    client_id: client.id,
    redirect_uri: services.settings.pageOrigin + returnPath,
    response_type: "code",
    response_mode: "query",
    state,
    nonce: derived(services, "nonce", state),
    code_challenge: createHash("sha256")
      .update(derived(services, "verifier", state))
      .digest("base64url"),
    code_challenge_method: "S256",
    ...more,
  });
  return `${providerAddress(services.settings, authority.page.host, authority.page.path)}?${query}`;
}

const tokensSchema = z.object({
  access_token: z.string().min(1),
  expires_in: z.coerce.number().positive(),
  refresh_token: z.string().min(1).optional(),
  scope: z.string().default(""),
  id_token: z.string().optional(),
});
export type Tokens = z.infer<typeof tokensSchema>;

/** Some send their numbers and truths as texts. */
const claimsSchema = z.object({
  iss: z.string(),
  aud: z.string(),
  exp: z.number(),
  nonce: z.string(),
  sub: z.string().min(1),
  tid: z.string().optional(),
  name: z.string().default(""),
  email: z.string().default(""),
  email_verified: z.union([z.boolean(), z.stringbool()]).default(false),
  /** The organisation that gives out the address. */
  hd: z.string().optional(),
  preferred_username: z.string().default(""),
});
export type Claims = z.infer<typeof claimsSchema>;

const refusalSchema = z.object({ error: z.string().regex(/^\w{1,60}$/) });

export async function askForTokens(
  { settings }: Pick<Services, "settings">,
  { token }: Authority,
  client: ProviderClient,
  grant: Record<string, string>,
): Promise<Tokens> {
  const body = new URLSearchParams({ ...grant, client_id: client.id, client_secret: client.secret });
  const reply = await askProvider(settings, { ...token, method: "POST", body });
  const given = tokensSchema.safeParse(reply.body);
  if (reply.status === 200 && given.success) return given.data;
  const refusal = refusalSchema.safeParse(reply.body);
  if (refusal.success && reply.status < 500) throw new TokenRefused(refusal.data.error, token.host);
  throw new Error(`${token.host} answered ${reply.status} instead of a token.`);
}

/** What the provider gives for the code that somebody came back with: tokens, and who they are. */
export async function redeemCode(services: Services, visit: Visit, code: string) {
  const { authority, client, returnPath, state } = visit;
  const tokens = await askForTokens(services, authority, client, {
    grant_type: "authorization_code",
    code,
    redirect_uri: services.settings.pageOrigin + returnPath,
    code_verifier: derived(services, "verifier", state),
  });
  return { tokens, claims: claimsOf(services, visit, tokens.id_token ?? "") };
}

/** The token came from the provider itself over a secure connection, which stands in for checking its signature. */
function claimsOf(services: Services, { authority, client, state }: Visit, idToken: string): Claims {
  const content = Buffer.from(idToken.split(".")[1] ?? "", "base64url").toString();
  const { success, data } = claimsSchema.safeParse(parsedJson(content));
  const isOurs =
    success &&
    authority.isIssuer(data) &&
    data.aud === client.id &&
    data.nonce === derived(services, "nonce", state) &&
    data.exp * 1_000 > services.now().getTime();
  if (!isOurs) throw new Error(`${authority.token.host} does not say who came back.`);
  return data;
}
