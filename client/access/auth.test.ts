/*
 * Tests the sign-in client by what it leaves in storage, what it asks of the backend double and
 * whether it has the page opened again. Each openPage loads the client afresh while storage stays,
 * so two calls in one test act as two visits. The timers are fake and time passes only when a test
 * advances it. Reopening is a mock, so a test can still look at a page that would really be gone.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { backendDouble, heldReply, NOBODY, sessionOf } from "./testing/backend-double";

/**
 * vi.mock is lifted above the imports, so the spy it hands out must be lifted with it.
 */
const reopen = vi.hoisted(() => vi.fn());
vi.mock("./session/reopen", () => ({ reopen }));

const SESSION = "/auth/session";
/**
 * Holds whose data is on the device: "anon", or "acct:" followed by the account's id.
 */
const OWNER = "zm_data_owner";

/** The sign-in client as a newly loaded page has it. */
async function openPage() {
  // Without the reset, the import would return the earlier page's module with its session still in
  // memory.
  vi.resetModules();
  return (await import("./auth")).ZMAuth;
}

/** What work that still runs on the page would do. */
const writeLate = async (key: string) => (await import("../common/storage")).local.writeText(key, "Ann's");

/**
 * Fails as fetch does without a network, which is different from a service that answers with a
 * refusal.
 */
const offline = () => Promise.reject(new TypeError("Failed to fetch"));
/**
 * Lets pending promises settle as the clock moves, and is long enough for the retry after a failed
 * renewal.
 */
const soon = () => vi.advanceTimersByTimeAsync(3_000);

/**
 * The spy still adds the listeners, but records them so that afterEach can take them off the
 * shared window.
 */
const heard = vi.spyOn(window, "addEventListener");

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  sessionStorage.clear();
  history.replaceState(null, "", "/zelmora/");
  reopen.mockClear();
});
afterEach(() => {
  // The listeners of a page end with it.
  for (const [type, listener] of heard.mock.calls) window.removeEventListener(type, listener);
  // Only after the loop, which reads the recorded calls.
  heard.mockClear();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

describe("whose data the device holds", () => {
  test("a person who signs in keeps what they did before, and decides before anything is sent", async () => {
    const backend = backendDouble({ [SESSION]: NOBODY, "/auth/login": { session: sessionOf("ann") } });
    const auth = await openPage();
    await auth.boot();
    const anonOwnerKey = auth.anonKey();
    localStorage.setItem("zm_quick_cv", "My work");

    await auth.signIn("ann@example.org", "a long password");
    expect(localStorage.getItem("zm_quick_cv")).toBe("My work");
    expect(localStorage.getItem(OWNER)).toBe("acct:ann");
    expect(backend.last("/auth/login")?.body).toMatchObject({ anonOwnerKey });
    expect(auth.pendingResumeChoice()).toMatchObject({ anonKey: anonOwnerKey, local: { fileName: null } });

    const sent = vi.fn();
    // Not awaited: the headers are held back until the choice is finished, so waiting here would
    // stop the test.
    void auth.headers().then(sent);
    await soon();
    expect(sent).not.toHaveBeenCalled();
    await auth.finishResumeChoice(true);
    await soon();
    expect(sent).toHaveBeenCalledWith({ "x-zm-auth": "token of ann" });
  });

  // Ann owned the device in both rows. With Bob's session the page opens again at the same
  // address; with no session the query goes.
  test.each([
    ["somebody else", sessionOf("bob"), "acct:bob", "http://localhost/zelmora/?route=jobs"],
    ["nobody", NOBODY, "anon", "/zelmora/"],
  ])("when %s is here, an account's data leaves the device", async (_who, session, owner, address) => {
    localStorage.setItem(OWNER, "acct:ann");
    localStorage.setItem("zm_owner", "u_annsdevice");
    localStorage.setItem("cv_edited_1", "Ann's text");
    localStorage.setItem("cv_sent_1", "own");
    localStorage.setItem("zm_lang", "de");
    sessionStorage.setItem("zm_auth_return", "{}");
    history.replaceState(null, "", "/zelmora/?route=jobs");
    backendDouble({ [SESSION]: session });
    const auth = await openPage();
    const known = vi.fn();
    // This promise stays open when the page is to be loaded again, so the test advances the clock
    // instead of awaiting it.
    void auth.boot().then(known);
    await soon();

    // Of five stored keys two are left: the owner, rewritten for whoever is here now, and the
    // language.
    expect({ ...localStorage }).toEqual({ [OWNER]: owner, zm_lang: "de" });
    expect(sessionStorage).toHaveLength(0);
    expect(reopen).toHaveBeenCalledExactlyOnceWith(address);
    expect(known, "nothing goes on with the old data").not.toHaveBeenCalled();

    // An analysis that was still running writes once more before the page is gone.
    await writeLate("zm_ats_state_v4");
    expect(localStorage.getItem("zm_ats_state_v4")).toBeNull();
  });

  test("a session that ends before the person has decided gives them their work back", async () => {
    localStorage.setItem("zm_quick_cv", "My work");
    localStorage.setItem(OWNER, "anon");
    const backend = backendDouble({ [SESSION]: sessionOf("ann") });
    await (await openPage()).boot();
    expect(localStorage.getItem(OWNER)).toBe("acct:ann");
    // An ended session normally empties the device, as in the test above. Here the choice was
    // still open, so the second visit hands the data back to "anon" instead.
    backend.replies[SESSION] = NOBODY;
    await (await openPage()).boot();
    expect(localStorage.getItem(OWNER)).toBe("anon");
    expect(localStorage.getItem("zm_quick_cv")).toBe("My work");
  });

  test("a refused request shows at once who is still here", async () => {
    localStorage.setItem(OWNER, "acct:ann");
    const backend = backendDouble({ [SESSION]: sessionOf("ann"), "/uploads": { status: 403, error: "No." } });
    const auth = await openPage();
    await auth.boot();
    backend.replies[SESSION] = { ...sessionOf("ann"), caps: [] };
    await Promise.allSettled([auth.listFiles(), auth.listFiles()]);
    await soon();
    expect(auth.can("tools.use")).toBe(false);
    // One request comes from boot and one from the two refusals together, which share a single
    // check.
    expect(backend.times(SESSION)).toBe(2);

    backend.replies[SESSION] = NOBODY;
    // The call is still refused with 403, and that rejection is expected; what counts is the
    // session check it sets off.
    await auth.listFiles().catch(() => {});
    await soon();
    expect(reopen).toHaveBeenCalledExactlyOnceWith("/zelmora/");
  });

  test("a mailed link opened after the session ran out still works", async () => {
    localStorage.setItem(OWNER, "acct:ann");
    // Set before the client is loaded, because the address it finds then is the one it must open
    // again after the app has removed the invitation.
    history.replaceState(null, "", `/zelmora/#invite=${"i".repeat(43)}`);
    backendDouble({ [SESSION]: NOBODY });
    const auth = await openPage();
    // The app takes the invitation out of the address while it starts.
    history.replaceState(null, "", "/zelmora/");
    void auth.boot();
    await soon();
    expect(reopen).toHaveBeenCalledExactlyOnceWith(`http://localhost/zelmora/#invite=${"i".repeat(43)}`);
  });

  test("a service that cannot be reached empties nothing", async () => {
    localStorage.setItem(OWNER, "acct:ann");
    localStorage.setItem("zm_saved", '["j1"]');
    backendDouble({ [SESSION]: offline });
    const auth = await openPage();
    void auth.boot();
    await soon();
    // No account is shown, but the failed request does not prove that Ann has gone, so her data
    // and the owner stay.
    expect(auth.state).toMatchObject({ ready: true, account: null });
    expect(localStorage.getItem("zm_saved")).toBe('["j1"]');
    expect(reopen).not.toHaveBeenCalled();
  });

  test("a late answer from before the sign-in does not undo it", async () => {
    const before = heldReply();
    backendDouble({ [SESSION]: before.reply, "/auth/login": { session: sessionOf("ann") } });
    const auth = await openPage();
    localStorage.setItem("zm_quick_cv", "My work");
    void auth.boot();
    await auth.signIn("ann@example.org", "a long password");
    // This answer was asked for before the sign-in and arrives after it. If it were applied, Ann
    // would be signed out and her work treated as left behind.
    before.send(NOBODY);
    await soon();
    expect(auth.state.account?.id).toBe("ann");
    expect(localStorage.getItem("zm_quick_cv")).toBe("My work");
  });

  // The storage event names the old and new owner. A pageshow event says nothing of the kind, so
  // there the page has to look at the stored owner itself.
  test.each([
    ["in another tab", () => new StorageEvent("storage", { key: OWNER, oldValue: "acct:ann", newValue: "anon" })],
    ["while this page lay in the browser's history", () => new Event("pageshow")],
  ])("a sign-out %s loads this page again, without what it still holds", async (_where, news) => {
    localStorage.setItem(OWNER, "acct:ann");
    sessionStorage.setItem("zm_auth_return", "{}");
    backendDouble();
    await openPage();
    localStorage.setItem(OWNER, "anon");
    localStorage.setItem("zm_route", "home");
    // Sent by hand, since a browser does not give a window storage events for its own writes.
    window.dispatchEvent(news());
    await writeLate("zm_saved");
    expect(reopen).toHaveBeenCalledOnce();
    // The route was stored after the owner changed and stays. Only this page's own late write is
    // dropped, along with its session storage.
    expect({ ...localStorage }).toEqual({ [OWNER]: "anon", zm_route: "home" });
    expect(sessionStorage).toHaveLength(0);
  });
});

describe("signing out", () => {
  test("is delivered later when the service could not be reached", async () => {
    localStorage.setItem(OWNER, "acct:ann");
    const backend = backendDouble({ [SESSION]: sessionOf("ann"), "/auth/logout": offline });
    let auth = await openPage();
    await auth.boot();
    void auth.signOut(true);
    await soon();
    expect(reopen).toHaveBeenCalledExactlyOnceWith("/zelmora/");

    // The session still lives at the service: the next person must not get into it.
    auth = await openPage();
    void auth.boot();
    await soon();
    expect(auth.state).toMatchObject({ ready: true, account: null });
    // Still the one request of the first visit: while the sign-out is undelivered, the second
    // visit does not ask for the session, which would let Ann back in.
    expect(backend.times(SESSION)).toBe(1);

    backend.replies["/auth/logout"] = {};
    backend.replies[SESSION] = NOBODY;
    auth = await openPage();
    await auth.boot();
    // The order matters: asking for the session first would still find the old one alive.
    expect(backend.asked.slice(-2).map(({ what }) => what)).toEqual(["/auth/logout", SESSION]);
    expect(backend.last("/auth/logout")?.body).toEqual({ all: true });
    await (await openPage()).boot();
    // The fourth visit adds one session request, so the entry before it is the third visit's
    // session request. A repeated sign-out would stand there instead.
    expect(backend.asked.at(-2)?.what, "only once").toBe(SESSION);
  });
});

describe("the access token", () => {
  const signedInFor = async (seconds: number) => {
    const backend = backendDouble({ [SESSION]: sessionOf("ann", seconds) });
    // With Ann already the owner, boot has nothing to empty, and the tests measure the token
    // alone.
    localStorage.setItem(OWNER, "acct:ann");
    const auth = await openPage();
    await auth.boot();
    return { auth, backend };
  };

  // The limit lies between the two values. At 61 seconds the token from boot is used, so one
  // request is enough; at 59 it is renewed, and the three callers share that renewal, which makes
  // two requests and not four.
  test.each([
    [61, 1],
    [59, 2],
  ])("with %i seconds left costs %i session requests, however many ask", async (seconds, requests) => {
    const { auth, backend } = await signedInFor(seconds);
    await Promise.all([auth.token(), auth.token(), auth.headers()]);
    expect(backend.times(SESSION)).toBe(requests);
  });

  test("survives one failed renewal, as after a laptop's sleep", async () => {
    const { auth, backend } = await signedInFor(59);
    // The counter is compared before it falls: 1 fails the first renewal, 0 lets the next one
    // through.
    let failures = 1;
    backend.replies[SESSION] = () => (failures-- > 0 ? offline() : sessionOf("ann"));
    const headers = auth.headers();
    // The retry waits on the fake clock, so awaiting the headers before advancing it would hang.
    await soon();
    expect(await headers).toEqual({ "x-zm-auth": "token of ann" });
    expect(auth.signedIn()).toBe(true);
  });
});
