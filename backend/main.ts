/*
 * Starts the server process and keeps it running until a signal ends it. Settings, options and
 * boards are read before the database opens, so a mistake in them stops the start before anything
 * is held open. The opened database goes into the services, and these are handed to the web app,
 * the background workers and the timed chores alike. Stopping runs the other way: workers and
 * chores end first, then the server, and the database last. Whatever fails on the way up reaches
 * one handler at the bottom, which prints it and exits with 1.
 */
import { parseArgs } from "node:util";
import { type ServerType, serve } from "@hono/node-server";
import { sendWishedMails } from "./account/wished-mails";
import { createApp } from "./app";
import { proofreader } from "./heavy/proofreader";
import { allowMoreTime } from "./heavy/queue";
import { inTurns } from "./http/give-way";
import { gatherPostings } from "./jobs/boards/gather";
import { namedBoards } from "./jobs/boards/named-boards";
import { keepSampleFeed } from "./jobs/samples/feed";
import { deliverMail } from "./mail/delivery";
import { lookForAnswers } from "./opportunity/mail/answers";
import { followCampaigns } from "./opportunity/mail/campaigns";
import { type Services, startServices } from "./services";
import { readSettings, type Settings } from "./settings";
import { administratorLink } from "./sign-in/administrator-link";
import { StartFault } from "./start-fault";
import { readBoards } from "./store/board-readings";
import { DatabaseFault } from "./store/engine/database";
import { openEmbedded } from "./store/engine/embedded";
import { openPostgres } from "./store/engine/postgres";
import { keepTidy } from "./store/housekeeping";
import { matchAccess } from "./store/mailbox-access";
import { loadBrowserDriver } from "./templates/browser";

const STOP_TIMEOUT_MS = 5_000;
const TIDY_UP_MS = 3_600_000;
const CAMPAIGNS_MS = 600_000;
const WISHED_MAILS_MS = 60_000;
/** Whoever opens the page at once has it by then, and does not wait for what each start has to do. */
const QUIET_AFTER_MS = 10_000;

async function main(): Promise<void> {
  const settings = readSettings(process.env);
  allowMoreTime(settings.patience);
  const administrator = administratorAsked();
  const boards = namedBoards(settings);
  const database = settings.databaseUrl
    ? await openPostgres(settings.databaseUrl)
    : await openEmbedded(settings.dataFolder);
  const services = { ...(await startServices(settings, database)), proofreader };
  // Passes on the providers that have a client in the settings; one without a client becomes an
  // empty list, which flatMap drops.
  await matchAccess(
    database,
    Object.entries(settings.mailboxClients).flatMap(([provider, client]) => (client ? provider : [])),
  );
  await readBoards(
    database,
    boards.map(({ name }) => name),
    services.now(),
  );
  await keepSampleFeed(services);
  // Waits until the port is bound. A port that is taken therefore ends the start here, before mail
  // goes out or postings are gathered.
  const server = await listen(createApp(services, console.log), settings);
  // Each call hands back a function that ends its work; `stop` calls them.
  const stops = [deliverMail(services, console.log), gatherPostings(services, boards, console.log)];
  const tidy = () => inTurns("housekeeping", database, () => keepTidy(database, services.now()));
  // The driver is loaded after the tidying, and not at all if that fails. Without unref this timer
  // alone could hold a stopping process open.
  setTimeout(() => void tidy().then(loadBrowserDriver).catch(console.error), QUIET_AFTER_MS).unref();
  // The first run of each chore comes after one full pause, not at the start.
  const chores = [
    every(TIDY_UP_MS, tidy),
    every(CAMPAIGNS_MS, async () => {
      // If looking for answers fails, the campaigns are not followed in this round; the next comes
      // ten minutes later.
      await lookForAnswers(services, console.log);
      await followCampaigns(services, console.log);
    }),
    every(WISHED_MAILS_MS, () => sendWishedMails(services)),
  ];
  await greet(services, administrator);

  let isStopping = false;
  const stop = () => {
    // Ctrl-C reaches this process from the terminal, and often again from npm.
    if (isStopping) return;
    isStopping = true;
    // Answer what has begun, take nothing new, and do not wait for a browser that keeps its connection.
    setTimeout(() => process.exit(1), STOP_TIMEOUT_MS).unref();
    for (const end of stops) end();
    for (const chore of chores) clearInterval(chore);
    // The callback runs once the open connections have ended, so a request under way still has its
    // database. A stop in time exits with 0, one cut off by the timer above with 1.
    server.close(() => void database.close().then(() => process.exit(0)));
    // Not every kind of server that `ServerType` covers has this method, hence the look before the
    // call.
    if ("closeIdleConnections" in server) server.closeIdleConnections();
  };
  for (const signal of ["SIGTERM", "SIGINT", "SIGHUP"]) process.on(signal, stop);
}

/**
 * Runs go by the clock and do not wait for the one before. A failed run is logged and the interval
 * goes on.
 */
const every = (pause: number, chore: () => Promise<unknown>) =>
  setInterval(() => void chore().catch(console.error), pause);

/**
 * parseArgs throws on an unknown option, a stray word or a missing address, and all three end in
 * the same sentence. Without the option the result is undefined.
 */
function administratorAsked(): string | undefined {
  try {
    return parseArgs({ options: { "admin-link": { type: "string" } } }).values["admin-link"];
  } catch {
    throw new StartFault("The only option is --admin-link with an email address, as in --admin-link you@example.com.");
  }
}

async function greet(services: Services, administrator: string | undefined): Promise<void> {
  const { pageOrigin, smtpUrl } = services.settings;
  console.log(`
Zelmora is ready: ${pageOrigin}/zelmora/
  Mail:           ${smtpUrl ? "sent through the server in SMTP_URL" : `${pageOrigin}/outbox (on this machine only)`}`);
  console.log(
    administrator
      ? `  Administrator:  open this link within 15 minutes, it works once:\n${await administratorLink(services, administrator)}\n`
      : "  Administrator:  stop, then npm start -- --admin-link you@example.com prints a sign-in link\n",
  );
}

/**
 * Settles once: with the server when it listens, or with a StartFault when the address cannot be
 * had.
 */
function listen(app: ReturnType<typeof createApp>, { port, host }: Settings): Promise<ServerType> {
  return new Promise((ready, fail) => {
    const server = serve({ fetch: app.fetch, port, hostname: host }, () => ready(server));
    server.once("error", (failure: NodeJS.ErrnoException) =>
      fail(
        new StartFault(
          failure.code === "EADDRINUSE"
            ? `Port ${port} is taken by another program. Stop it, or choose another port with PORT.`
            : `The address ${host}:${port} cannot be used (${failure.message}).`,
        ),
      ),
    );
  });
}

// The explicit exit is needed because an open database or a running timer could keep a
// half-started process alive.
main().catch((failure: unknown) => {
  console.error(sentenceOf(failure));
  process.exit(1);
});

/**
 * The two known faults are cut down to a sentence; anything else is returned whole, so that the
 * terminal shows its stack.
 */
function sentenceOf(failure: unknown): unknown {
  // not translated: read in a terminal
  if (failure instanceof DatabaseFault) return `The database could not be made ready (${failure.message}).`;
  return failure instanceof StartFault ? failure.message : failure;
}
