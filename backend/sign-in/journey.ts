import { z } from "zod";
import { appSignInSchema } from "./app-sign-in";
import type { OauthEnd } from "./oauth";

export const START_PATH = "/zelmora/";

export const providerSchema = z.enum(["google", "facebook"]);

/** A browser that left for a provider: why, and where it comes back to. */
export const journeySchema = z.object({
  provider: providerSchema,
  next: z.string(),
  /** Connects the login to an account instead of signing in. */
  isLink: z.boolean(),
  /** The app that sent the browser; it gets the sign-in instead. */
  app: appSignInSchema.optional(),
});
export type Journey = z.infer<typeof journeySchema>;

/** The asked page when it is one of ours, else the start page. */
export function ownPath(asked: string, pageOrigin: string): string {
  const address = URL.canParse(asked, pageOrigin) ? new URL(asked, pageOrigin) : undefined;
  const isOwn = address?.origin === pageOrigin && address.pathname.startsWith(START_PATH);
  return isOwn ? address.pathname + address.search : START_PATH;
}

/** The page that somebody comes back to, told how it went. */
export function returnAddress({ next, isLink, provider }: Omit<Journey, "app">, outcome: OauthEnd): string {
  const [path, query] = next.split("?");
  const address = new URLSearchParams(query);
  if ("fault" in outcome) {
    address.set("oauth_error", outcome.fault);
    address.set("provider", provider);
    // Without it no sign-in form opens that could show the message.
    if (!isLink) address.set("auth", "signin");
  } else if (isLink) {
    address.set("connected", provider);
  } else {
    address.set("signed_in", "1");
    if (outcome.isNew) address.set("welcome", "1");
  }
  if (isLink) address.set("route", "account");
  return `${path}?${address}`;
}
