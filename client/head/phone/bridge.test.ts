/*
 * Starts the whole phone bridge once on a double of the phone's shell and drives it from outside:
 * by events of the shell, clicks, `window.open`, `fetch` and `ZMMobile`. What the app would do on
 * a phone is read from the lists that the double keeps, such as opened addresses, written files
 * and secrets. The start is shared by all tests, so their order matters where a list is not
 * emptied.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { createPhoneDouble } from "../testing/phone-shell-double";

const phone = createPhoneDouble();
const realFetch = vi.fn(async (..._request: Parameters<typeof fetch>) => Response.json({}));

beforeAll(async () => {
  vi.stubEnv("VITE_WEB_ORIGIN", "https://zelmora.example");
  window.Capacitor = phone.runtime;
  window.fetch = realFetch;
  URL.createObjectURL = () => "blob:http://localhost/1";
  URL.revokeObjectURL = () => {};
  // Imported only now, so that the web origin, the shell and the fake `fetch` are in place before
  // the bridge's modules run. A static import would be evaluated before this hook.
  const { startPhoneBridge } = await import("./bridge");
  startPhoneBridge();
  // The bridge puts off its footer and its shell listeners until this event, so the test sends it
  // itself.
  document.dispatchEvent(new Event("DOMContentLoaded"));
});

// The bridge watches the page for as long as there is one.
afterAll(() => document.documentElement.remove());

// Only the opened addresses and the minimize count start afresh. Written and shared files and the
// secrets stay, which is why a later test counts from where the list stood.
beforeEach(() => {
  document.querySelector("main")?.remove();
  document.body.append(document.createElement("main"));
  phone.opened.length = 0;
  phone.minimized = 0;
});

const show = (html: string) => {
  const main = document.querySelector("main");
  if (main) main.innerHTML = html;
  const closed: string[] = [];
  for (const button of document.querySelectorAll("main button")) {
    button.addEventListener("click", () => closed.push(button.id));
  }
  return closed;
};

test("the back button closes what is on top, else goes back, and leaves the app at its first page", () => {
  const back = vi.spyOn(history, "back").mockReturnValue();
  // Gives running totals, not the effect of one press: from [0, 0] to [1, 0] means one step back,
  // and then to [1, 1] means that the app was minimized.
  const press = (isCovered: boolean, canGoBack: boolean) => {
    window.zmCloseTopLayer = () => isCovered;
    phone.emit("backButton", { canGoBack });
    return [back.mock.calls.length, phone.minimized];
  };
  expect(press(true, true)).toEqual([0, 0]);
  expect(press(false, true)).toEqual([1, 0]);
  expect(press(false, false)).toEqual([1, 1]);
});

describe("roads out of the app", () => {
  const click = (link: string) => {
    show(link);
    // The event must be cancelable, or `defaultPrevented` would stay false even when the bridge
    // takes the click over.
    const event = new MouseEvent("click", { bubbles: true, cancelable: true });
    document.querySelector("main a")?.dispatchEvent(event);
    return event.defaultPrevented;
  };

  test.each([
    [
      "a static page opens from the web",
      "/zelmora/mobile-apps/?a=1",
      ["https://zelmora.example/zelmora/mobile-apps/?a=1"],
    ],
    ["another site", "https://jobs.example/1", ["https://jobs.example/1"]],
    ["a mail", "mailto:a@b.example", ["mailto:a@b.example"]],
    ["the interview app is not offered", "https://zelmora.example/zelmora/Murmuro/", []],
  ])("%s", (_name, href, opened) => {
    // Every click is held back from the browser, even the one for which nothing is opened.
    expect(click(`<a href="${href}">x</a>`)).toBe(true);
    expect(phone.opened).toEqual(opened);
  });

  test("a window opens in the in-app browser, a blocked one says why not", () => {
    window.open("https://jobs.example/2");
    window.open("https://chromewebstore.google.com/detail/x");
    // Two windows were asked for and one address is listed, so the blocked one never reached the
    // in-app browser.
    expect(phone.opened).toEqual(["https://jobs.example/2"]);
    expect(document.querySelector(".mobile-status")?.textContent).toBe(
      "This feature is unavailable in the mobile app.",
    );
  });

  test("a download goes to the share sheet, also after the page has let go of the file", async () => {
    const link = document.createElement("a");
    link.href = URL.createObjectURL(new Blob(["hello"]));
    link.download = "Résumé (final).pdf";
    link.click();
    // The address is revoked right after the click, before the sharing has finished, so the bridge
    // must have its hold on the file by then.
    URL.revokeObjectURL(link.href);
    await vi.waitFor(() => expect(phone.shared).toHaveLength(1));
    expect(phone.written[0]?.data).toBe(btoa("hello"));
    // Each character outside the plain set becomes one underscore: "é", the space and "(" give the
    // three after "sum". A random folder comes before the name.
    expect(phone.written[0]?.path).toMatch(/^exports\/[\da-f-]{36}\/R_sum___final_\.pdf$/);
    expect(phone.shared[0]?.files).toEqual([`file:///cache/${phone.written[0]?.path}`]);
  });

  test("a file of 32 MiB is shared, a larger one is not", async () => {
    // Only the reported size is faked, so no large file is needed. The limit is 32 × 1,048,576 =
    // 33,554,432 bytes, and one byte more is refused.
    const file = (size: number) => Object.defineProperty(new Blob(["x"]), "size", { value: size });
    const count = phone.written.length;
    await window.ZMMobile?.downloadFile(file(33_554_432), "");
    await expect(window.ZMMobile?.downloadFile(file(33_554_433), "")).rejects.toThrow("too large to share");
    // One new path shows that the refused file was not written; an empty name is replaced by
    // "zelmora-document".
    expect(phone.written.slice(count).map(({ path }) => path.split("/").at(-1))).toEqual(["zelmora-document"]);
  });

  test("the meeting service is asked on the web", async () => {
    // The page asks with a relative address, and the fake sees the one on the web origin with its
    // query kept.
    await fetch("/zm-meet/join?x=1", { method: "POST" });
    expect(realFetch.mock.lastCall?.[0]).toBe("https://zelmora.example/zm-meet/join?x=1");
  });
});

test("provider sign-in: the code is exchanged for a session while it is fresh", async () => {
  const { followAuthLink } = await import("./provider-sign-in");
  const { findPhoneShell } = await import("./phone-shell");
  const { openSecureStore } = await import("./secure-store");
  const shell = findPhoneShell();
  const store = openSecureStore(shell);

  await window.ZMMobile?.signIn("google");
  await vi.waitFor(() => expect(phone.opened).toHaveLength(1));
  const started = new URL(phone.opened[0] ?? "");
  expect([...started.searchParams.keys()]).toEqual(["provider", "state", "challenge", "anon"]);
  // The answer has to carry the state of the sign-in that was just started, so it is taken from
  // the opened address.
  const callback = `app.zelmora.client://auth/callback?code=c1&state=${started.searchParams.get("state")}`;

  const now = Date.now();
  // Moves the clock 601,001 ms past `now`, a little over ten minutes, which is too late for the
  // sign-in.
  const clock = vi.spyOn(Date, "now").mockReturnValue(now + 600_001 + 1_000);
  await expect(followAuthLink(shell, store, callback)).rejects.toThrow("This sign-in has expired. Please try again.");
  clock.mockRestore();

  realFetch.mockResolvedValueOnce(Response.json({ session: { sessionToken: "s-1" } }));
  // The same answer works once the clock is back, so the late attempt has not used up the waiting
  // sign-in.
  expect(await followAuthLink(shell, store, callback)).toBe("/zelmora/index.html?route=account");
  expect(phone.secrets).toEqual(
    new Map([
      ["session", "s-1"],
      ["oauth", ""],
    ]),
  );
  // Success has emptied the "oauth" entry, so the same answer cannot be used a second time.
  await expect(followAuthLink(shell, store, callback)).rejects.toThrow("expired");
});
