import { newKey } from "../sign-in/tokens";
import { latestMails } from "../store/mails";
import type { TestBackend } from "./backend";

const ORIGIN = "http://localhost:4173";

/** A browser for tests: keeps its cookies and sends them, with the origin of the page, wherever it is told to. */
export function browserOf({ app }: Pick<TestBackend, "app">, origin = ORIGIN, cookies = new Map<string, string>()) {
  async function request(path: string, init: RequestInit = {}): Promise<Response> {
    const headers = new Headers(init.headers);
    if (cookies.size) headers.set("cookie", [...cookies].map(([name, value]) => `${name}=${value}`).join("; "));
    if (init.method && init.method !== "GET") headers.set("origin", origin);
    const response = await app.request(ORIGIN + path, { ...init, headers });
    for (const cookie of response.headers.getSetCookie()) {
      const [, name = "", value = ""] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
      if (/max-age=0/i.test(cookie)) cookies.delete(name);
      else cookies.set(name, value);
    }
    return response;
  }

  async function json(path: string, method: string, body?: object, headers: Record<string, string> = {}) {
    const response = await request(path, {
      method,
      headers: { "content-type": "application/json", ...headers },
      body: body && JSON.stringify(body),
    });
    const reply = JSON.parse(await response.text());
    return { ...reply, status: response.status };
  }

  return {
    request,
    /** The same browser, on a page of another site. */
    from: (site: string) => browserOf({ app }, site, cookies),
    get: (path: string) => json(`/zm-auth${path}`, "GET"),
    post: (path: string, body: object) => json(`/zm-auth${path}`, "POST", body),
    patch: (path: string, body: object) => json(`/zm-auth${path}`, "PATCH", body),
    delete: (path: string) => json(`/zm-auth${path}`, "DELETE"),
    /** An action of the workspace function. */
    ask: (action: string, fields: object = {}, accessToken = "") =>
      json("/functions/v1/merkavo-cv", "POST", { action, ...fields }, accessToken ? { "x-zm-auth": accessToken } : {}),
  };
}

export type Browser = ReturnType<typeof browserOf>;

/** A browser with somebody in it who has just made an account. */
export async function signedUp(backend: TestBackend, email: string, password: string): Promise<Browser> {
  const browser = browserOf(backend);
  const anonOwnerKey = newKey("u_");
  await browser.post("/auth/signup", { email, password, displayName: "Ada", anonOwnerKey });
  await browser.post("/auth/confirm", { token: await latestLink(backend, email, "confirm"), anonOwnerKey });
  return browser;
}

/** Somebody signed in, who asks the workspace function as their page does. */
export async function personAtPage(backend: TestBackend, email: string) {
  const browser = await signedUp(backend, email, "a short sentence I know");
  const ask = async (action: string, fields = {}) =>
    browser.ask(action, fields, (await browser.get("/auth/session")).accessToken);
  return { browser, ask };
}

/** The token in the newest mail to somebody. */
export async function latestLink({ services }: TestBackend, email: string, purpose: string): Promise<string> {
  const mail = (await latestMails(services.database, 50)).find(({ recipient }) => recipient === email);
  const [, token] = new RegExp(`/zelmora/\\?${purpose}=([\\w-]+)`).exec(mail?.body ?? "") ?? [];
  if (!token) throw new Error(`The newest mail to ${email} has no link to ${purpose}`);
  return token;
}
