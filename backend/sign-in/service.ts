import { Hono } from "hono";
import type { Services } from "../services";
import { accountCalls } from "./account";
import { logInCalls } from "./log-in";
import { ownPagesOnly } from "./own-pages";
import { signUpCalls } from "./sign-up";

/** The sign-in service: who somebody is, and what belongs to their account rather than to a résumé. */
export function signInService(services: Services) {
  return new Hono()
    .use(ownPagesOnly(services))
    .route("/", signUpCalls(services))
    .route("/", logInCalls(services))
    .route("/", accountCalls(services));
}
