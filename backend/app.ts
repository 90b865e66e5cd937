import { Hono } from "hono";
import { cors } from "hono/cors";
import { ACTIONS } from "../core/contract/actions/all";
import { accountActions } from "./account/actions";
import { adviceCalls } from "./account/advice-ends";
import { closingCalls } from "./account/closing";
import { fileCalls } from "./account/files";
import { jobPickCalls } from "./account/job-picks";
import { messageCalls } from "./account/messages";
import { ownJobCalls } from "./account/own-jobs";
import { resumeChoiceCalls } from "./account/resume-choice";
import { workspaceFunction } from "./actions/function";
import { register } from "./actions/register";
import { adminCalls } from "./admin/accounts";
import { adminActions } from "./admin/actions";
import { PROMO_FILES_PATH, promoFileCalls } from "./admin/promo-files";
import { atsActions } from "./ats/actions";
import { atsFunction } from "./ats/function";
import { builderActions } from "./builder/actions";
import { documentActions } from "./documents/actions";
import { evidenceActions } from "./evidence/actions";
import { intake } from "./http/intake";
import { deletedMeanwhile, Refusal } from "./http/refusal";
import { requestLog } from "./http/request-log";
import { securityHeaders } from "./http/security-headers";
import { isPageFolder, notFoundPage, staticFile } from "./http/static-files";
import { jobActions } from "./jobs/actions";
import { jobsFunction } from "./jobs/function";
import { outbox } from "./mail/outbox";
import { mailboxCalls } from "./mailboxes/connecting";
import { opportunityActions } from "./opportunity/actions";
import type { Services } from "./services";
import { callerOf, keyRefused } from "./sign-in/caller";
import { ownPagesOnly } from "./sign-in/own-pages";
import { signInService } from "./sign-in/service";
import { metDeletedRow } from "./store/engine/database";
import { metClosedKey, metDeletedWork } from "./store/owner-keys";
import { tailoringActions } from "./tailoring/actions";
import { templateActions } from "./templates/actions";
import { voiceActions } from "./voice/actions";
import { bookingPages } from "./voice/meetings/booking-page";
import { meetingService } from "./voice/meetings/service";
import { workspaceActions } from "./workspace/actions";

const HANDLERS = register(ACTIONS, [
  ...templateActions,
  ...jobActions,
  ...atsActions,
  ...workspaceActions,
  ...documentActions,
  ...tailoringActions,
  ...builderActions,
  ...evidenceActions,
  ...opportunityActions,
  ...voiceActions,
  ...accountActions,
  ...adminActions,
]);

/** What the sign-in service answers besides signing in. */
const ACCOUNT_CALLS = [
  closingCalls,
  resumeChoiceCalls,
  fileCalls,
  jobPickCalls,
  ownJobCalls,
  messageCalls,
  adviceCalls,
  mailboxCalls,
  adminCalls,
];

/**
 * One address for everything. How an area joins:
 * - an action of the workspace function: a row in `core/contract/actions/<area>.ts` and an `action(name, handler)`
 *   that is part of the list in `<area>/actions.ts`; what an administrator changes is an `adminAct`, so that it is
 *   written down;
 * - a service of its own: a function that takes the services and gives a Hono app, added here with `route`;
 * - tables: a step at the end of the list in `store/schema/<area>.ts`, and the SQL in `store/<record>.ts`.
 *   What people make has an `owner_key` column, and what was made from a résumé refers to `resumes` with `on delete
 *   cascade`: then starting fresh, closing an account and signing in with anonymous work take care of it, and the
 *   database refuses a row that comes after its owner has gone;
 * - heavy work: the action's row names its `load`; what reads a stranger's file is a `childProcess` in a `workQueue`;
 * - a refusal is a thrown `Refusal`; any other failure is answered with one general sentence and logged.
 */
export function createApp(services: Services, log: (line: string) => void = () => {}) {
  const { pageOrigin, pagesFolder } = services.settings;
  const app = new Hono();

  app.use(requestLog(log));
  app.use(securityHeaders(services.settings));
  app.use((c, next) => {
    // No honest address holds a zero character, and neither files nor the database take one.
    if (c.req.url.includes("%00")) throw new Refusal(400, "There is nothing at this address.");
    return next();
  });
  // Only matters when the pages are served from elsewhere.
  const fromPages = cors({
    origin: pageOrigin,
    credentials: true,
    allowHeaders: ["content-type", "authorization", "x-zm-auth"],
  });
  app.use("/functions/*", fromPages);
  app.use("/zm-auth/*", fromPages);
  app.use("/zm-meet/*", fromPages);

  app.use(intake(services));

  app.route("/functions/v1/merkavo-cv", workspaceFunction(services, HANDLERS, callerOf));
  app.route("/functions/v1/merkavo-ats", atsFunction(services));
  app.route("/functions/v1/merkavo-jobs", jobsFunction(services));
  app.route(PROMO_FILES_PATH, promoFileCalls(services));
  app.route("/zm-auth", signInService(services, ACCOUNT_CALLS));
  app.use("/outbox/*", ownPagesOnly(services));
  app.route("/zm-meet", meetingService(services));
  app.route("/zm-cal", bookingPages(services));
  app.route("/outbox", outbox(services));

  app.on("GET", ["/", "/zelmora"], (c) => c.redirect(`/zelmora/${new URL(c.req.url).search}`));
  app.get("/zelmora/*", async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const path = pathname.slice("/zelmora".length);
    const file = await staticFile(c, pagesFolder, path);
    if (file) return file;
    return (await isPageFolder(pagesFolder, path)) ? c.redirect(`${pathname}/${search}`) : c.notFound();
  });

  app.notFound(async (c) => {
    const page = c.req.header("accept")?.includes("text/html") && (await notFoundPage(pagesFolder));
    return page ? c.html(page, 404) : c.json({ error: "There is nothing at this address." }, 404);
  });
  app.onError((failure, c) => {
    const wasDeleted = metDeletedRow(failure) || metDeletedWork(failure);
    const refusal = metClosedKey(failure) ? keyRefused() : wasDeleted ? deletedMeanwhile() : failure;
    if (refusal instanceof Refusal) return c.json(refusal.reply, refusal.status);
    // The stack only: the other fields of a database error hold the values it was given.
    log(failure.stack ?? failure.message);
    return c.json({ error: "Something went wrong on our side. Try again in a moment." }, 500);
  });
  return app;
}
