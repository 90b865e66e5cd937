import { Hono } from "hono";
import type { Services } from "../services";
import { accountCalls } from "./account";
import { appSignInCalls } from "./app-sign-in";
import { linkRequestCalls } from "./link-requests";
import { logInCalls } from "./log-in";
import { oauthCalls } from "./oauth-calls";
import { ownPagesOnly } from "./own-pages";
import { signUpCalls } from "./sign-up";

type Calls = (services: Services) => Hono;

/** The sign-in service: who somebody is, and what belongs to their account rather than to one résumé. */
export function signInService(services: Services, ofOtherAreas: readonly Calls[]) {
  const service = new Hono().use(ownPagesOnly(services), async (c, next) => {
    await next();
    // Tokens and files must not wait in the browser's cache for the next person at this computer.
    c.header("Cache-Control", "no-store");
  });
  for (const calls of [
    signUpCalls,
    linkRequestCalls,
    logInCalls,
    accountCalls,
    oauthCalls,
    appSignInCalls,
    ...ofOtherAreas,
  ])
    service.route("/", calls(services));
  return service;
}
