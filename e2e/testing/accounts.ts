import type { Page } from "playwright-core";
import { inject } from "vitest";

interface Mail {
  recipient: string;
  body: string;
}

/** The link in the latest mail to an address, as the local outbox shows it. */
export async function mailedLink(email: string, origin = inject("origin")): Promise<string> {
  const answer = await fetch(`${origin}/outbox`, { headers: { accept: "application/json" } });
  const { mails }: { mails: Mail[] } = await answer.json();
  const link = mails.find(({ recipient }) => recipient === email)?.body.match(/https?:\S+/)?.[0];
  if (!link) throw new Error(`No mail to ${email} with a link.`);
  return link;
}

export const PASSWORD = "a short sentence of mine";

/** Makes an account from the page a person is on; ends signed in on the page that the mailed link opens. */
export async function makeAccount(page: Page, email: string): Promise<void> {
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).click();
  await signUp(page, email);
}

/** The same from the sign-in form. */
export async function signUp(page: Page, email: string): Promise<void> {
  const [asked, name] = [page.getByRole("button", { name: "Make an account" }), page.getByLabel("Your name")];
  await asked.or(name).first().waitFor();
  if (await asked.isVisible()) await asked.click();
  await name.fill("Ann Walker");
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Password", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Create account" }).click();
  await page.getByRole("heading", { name: "Check your inbox" }).waitFor();
  await page.goto(await mailedLink(email));
  await signedIn(page);
}

/** An account that was made and confirmed elsewhere; gives its id. */
export async function existingAccount(
  email: string,
  displayName = "Ann Walker",
  origin = inject("origin"),
): Promise<string> {
  const post = (path: string, body: object) =>
    fetch(`${origin}/zm-auth${path}`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ ...body, anonOwnerKey: "u_anotherDevice" }),
    });
  await post("/auth/signup", { email, password: PASSWORD, displayName });
  const token = new URL(await mailedLink(email, origin)).searchParams.get("confirm");
  const { session } = await (await post("/auth/confirm", { token })).json();
  return session.account.id;
}

/** Gives a browser the session of somebody, or of nobody, without any of its pages knowing. */
export async function changeSession(page: Page, email: string | null): Promise<void> {
  await page.context().clearCookies();
  if (email) await page.request.post("/zm-auth/auth/login", { data: { email, password: PASSWORD } });
}

export async function signIn(page: Page, email: string, password = PASSWORD): Promise<void> {
  await page.goto("/zelmora/?auth=signin");
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Password", { exact: true }).fill(password);
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
  await signedIn(page);
}

export async function signOut(page: Page): Promise<void> {
  await page.getByRole("button", { name: "Account menu" }).click();
  await page.getByRole("menuitem", { name: "Sign out" }).click();
  await page.locator(".nav").getByRole("button", { name: "Sign in" }).waitFor();
}

export const signedIn = (page: Page) => page.getByRole("button", { name: "Account menu" }).waitFor();
