import { vi } from "vitest";
import { ZM_PREF_DEFAULTS } from "../../../core/access/preferences";
import { zmCapsOf } from "../../../core/access/roles";
import type { Account, Session } from "../../../core/contract/session";

interface Asked {
  /** The path of the sign-in or the meeting service, the action of the workspace function or the mode of the ATS function. */
  what: string;
  body: Record<string, unknown>;
  headers: Headers;
}

type Reply = object | ((body: Asked["body"]) => object | Promise<object>);

/** Stands in for the backend in tests: what it answers is set by path or action, what it was asked is kept. */
export function backendDouble(replies: Record<string, Reply> = {}) {
  const asked: Asked[] = [];
  vi.stubGlobal("fetch", async (address: string, options: RequestInit = {}) => {
    const body = typeof options.body === "string" ? JSON.parse(options.body) : {};
    const what = address.split(/\/zm-(?:auth|meet)/)[1] ?? String(body.action ?? body.mode);
    asked.push({ what, body, headers: new Headers(options.headers) });
    const reply = replies[what] ?? {};
    const content = typeof reply === "function" ? await reply(body) : reply;
    const status = "status" in content ? Number(content.status) : 200;
    return new Response(JSON.stringify(content), { status });
  });
  return {
    asked,
    replies,
    times: (what: string) => asked.filter((one) => one.what === what).length,
    last: (what: string) => asked.findLast((one) => one.what === what),
  };
}

export function accountNamed(id: string): Account {
  return {
    id,
    email: `${id}@example.org`,
    displayName: id,
    role: "user",
    roleLabel: "User",
    ownerKey: `u_account${id}`,
    preferences: ZM_PREF_DEFAULTS,
    emailConfirmed: true,
    createdAt: "2026-01-01T00:00:00Z",
  };
}

export const NOBODY: Session = { account: null, caps: [] };

export function sessionOf(id: string, expiresIn = 900): Session {
  return { account: accountNamed(id), caps: zmCapsOf("user"), accessToken: `token of ${id}`, expiresIn };
}

/** A reply that comes when the test says so. */
export function heldReply() {
  let send: (reply: object) => void = () => {};
  const sent = new Promise<object>((resolve) => {
    send = resolve;
  });
  return { reply: () => sent, send };
}
