/*
 * Measures how long a crowd takes to sign in by password and then to ask for its sessions, against
 * a test backend of its own. Accounts are made before the clock starts. The second round reuses
 * the cookies of the first, so it has to wait until all sign-ins are through.
 */
import { testBackend } from "../testing/backend";
import { browserOf } from "../testing/browser";
import { createAccount } from "./new-account";
import { hashPassword } from "./passwords";

const PASSWORD = "a short sentence I know";

export interface SignInTimes {
  signInsMs: number;
  sessionsMs: number;
  /** Answers that failed or named somebody else. */
  faults: number;
}

/** So many people sign in at once, and then so many requests at once ask who they are. */
export async function signInTimes(people = 200, requests = 2_000): Promise<SignInTimes> {
  const backend = await testBackend();
  const { services } = backend;
  // Hashed once and shared by all accounts, so that preparing 200 people costs one slow hash.
  const passwordHash = await hashPassword(PASSWORD, "");
  const emails = Array.from({ length: people }, (_, at) => `person${at}@example.com`);
  for (const email of emails)
    await createAccount(services, { email, displayName: email, passwordHash }, { email_confirmed_at: services.now() });

  let faults = 0;
  const browsers = emails.map((email) => ({ email, browser: browserOf(backend) }));
  const expectAccount = (email: string, account: { email?: string } | undefined) => {
    // A missing account counts as a fault too, since undefined differs from the address.
    if (account?.email !== email) faults += 1;
  };

  let start = performance.now();
  await Promise.all(
    browsers.map(async ({ email, browser }) => {
      const { session } = await browser.post("/auth/login", { email, password: PASSWORD });
      expectAccount(email, session?.account);
    }),
  );
  const signInsMs = performance.now() - start;

  start = performance.now();
  await Promise.all(
    Array.from({ length: requests }, async (_, at) => {
      // Goes round the people: with 200 of them, request 205 belongs to person5, and 2,000
      // requests make ten each.
      const one = browsers[at % people];
      if (one) expectAccount(one.email, (await one.browser.get("/auth/session")).account);
    }),
  );
  const sessionsMs = performance.now() - start;
  await services.database.close();
  return { signInsMs, sessionsMs, faults };
}
