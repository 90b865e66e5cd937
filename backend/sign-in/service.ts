import { Hono } from "hono";
import { closingCalls } from "../account/closing";
import { fileCalls } from "../account/files";
import { jobPickCalls } from "../account/job-picks";
import { messageCalls } from "../account/messages";
import { ownJobCalls } from "../account/own-jobs";
import { resumeChoiceCalls } from "../account/resume-choice";
import { administrationCalls } from "../administration/accounts";
import type { Services } from "../services";
import { accountCalls } from "./account";
import { appSignInCalls } from "./app-sign-in";
import { linkRequestCalls } from "./link-requests";
import { logInCalls } from "./log-in";
import { outsideCalls } from "./outside-calls";
import { ownPagesOnly } from "./own-pages";
import { signUpCalls } from "./sign-up";

/** The sign-in service: who somebody is, and what belongs to their account rather than to one résumé. */
export function signInService(services: Services) {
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
    outsideCalls,
    appSignInCalls,
    closingCalls,
    resumeChoiceCalls,
    fileCalls,
    jobPickCalls,
    ownJobCalls,
    messageCalls,
    administrationCalls,
  ])
    service.route("/", calls(services));
  return service;
}
