/*
 * Drives the navigation hook against the test page's address, history and storage, with the
 * session and the loading of code replaced by doubles. Each case sets up an address and whatever
 * waits for the sign-in, acts through the hook's own methods, and compares the screen, the
 * covering view and often the address. The provider cases mount the start-work hook beside it,
 * because that hook takes the waiting work and hands it to navigation.
 */
import { act, cleanup, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { keepSignInPlace, zmSetAuthReturn } from "../common/auth-return";
import { listen } from "../common/events";
import type { AuthView, RouteId } from "./routes";
import { useStartWork } from "./start-work";
import { useNavigation } from "./use-navigation";

/**
 * Hoisted because vi.mock is moved above the imports, where an ordinary constant would not exist
 * yet. Being an object, it lets a test flip the flag that signedIn reads at each call.
 */
const person = vi.hoisted(() => ({ signedIn: false }));
vi.mock("../access/auth", () => {
  const boot = async () => ({ account: { id: "ann" } });
  return { ZMAuth: { signedIn: () => person.signedIn, boot } };
});
// The hook's go returns before its screen is drawn. As these loads resolve at once, awaiting act
// is enough to see the result.
vi.mock("./areas", () => ({ loadRoute: async () => {} }));
vi.mock("./late-pieces", () => ({ loadAuthScreen: async () => {} }));

beforeEach(() => {
  window.scrollTo = () => {};
  person.signedIn = false;
  localStorage.clear();
  sessionStorage.clear();
});
afterEach(cleanup);

/**
 * The address is set before the hook mounts, since mounting already runs the effect that rewrites
 * it for the route.
 */
function open(address: string, route: RouteId, authView?: AuthView) {
  history.replaceState(null, "", `/zelmora/${address}`);
  const { result } = renderHook(() => useNavigation(route, authView));
  return {
    shown: () => [result.current.route, result.current.authView],
    go: (next: string) => act(async () => result.current.go(next)),
    cancel: () => act(async () => result.current.cancelAuthView()),
    signIn: () =>
      act(async () => {
        // The flag has to change first: go asks for the live state and would otherwise cover the
        // screen with the sign-in again.
        person.signedIn = true;
        result.current.afterAuth();
      }),
  };
}

test.each(["cancel", "signIn"] as const)("a sign-in that the address asked for leaves it after %s", async (end) => {
  const app = open("?auth=signin&lang=de", "home", "signin");
  await app[end]();
  expect([location.search, app.shown()[1]]).toEqual(["?lang=de", null]);
});

test("the meeting asks to sign in, is never remembered, and a cancel leads back to the screen before", async () => {
  const app = open("", "upload");
  await app.go("meeting");
  expect([...app.shown(), localStorage.getItem("zm_route")]).toEqual(["meeting", "signin", "upload"]);
  await app.cancel();
  expect(app.shown()).toEqual(["upload", null]);
});

// Columns are what waits, the screen where the sign-in starts, the screen it leads to, and the
// setup. The age of 1,860,000 ms is 31 minutes, just past the half hour, so that hand-off no
// longer counts and the account screen is the fallback.
test.each<[string, RouteId, RouteId, () => void]>([
  ["nothing waits", "jobs", "account", () => {}],
  ["the guided steps wait", "jobs", "career", () => localStorage.setItem("zm_wiz_auth_package", "1")],
  ["a screen waits", "jobs", "generator", () => zmSetAuthReturn("generator")],
  [
    "a screen waited for over half an hour",
    "jobs",
    "account",
    () =>
      sessionStorage.setItem(
        "zm_auth_return",
        JSON.stringify({ route: "generator", intent: "", at: Date.now() - 1_860_000 }),
      ),
  ],
  ["the header's sign-in covered a screen", "upload", "upload", keepSignInPlace],
  ["a link asked for it", "career", "career", () => history.replaceState(null, "", "?route=career")],
  ["an invitation waits", "meeting", "meeting", () => history.replaceState(null, "", `#invite=${"i".repeat(40)}`)],
])("when %s, signing in on %s leads to %s", async (_case, from, to, prepare) => {
  const app = open("", from);
  prepare();
  await app.go("account");
  expect(app.shown()).toEqual([from, "signin"]);
  await app.signIn();
  expect(app.shown()).toEqual([to, null]);
});

test("a mailed link opens the search that somebody left to sign in", async () => {
  open("?route=jobs&q=nurse&lang=de", "jobs");
  keepSignInPlace();
  // Unmounting stands for leaving the page. The second start has a bare address, so the search can
  // only come from the place that was kept.
  cleanup();
  const app = open("", "jobs", "confirm");
  await app.signIn();
  expect([...app.shown(), location.search]).toEqual(["jobs", null, "?route=jobs&q=nurse&lang=de"]);
});

test.each<[string, "new" | "known", RouteId, string, () => void]>([
  ["nothing waits", "new", "account", "", () => {}],
  ["nothing waits", "known", "upload", "", () => {}],
  ["the guided steps wait", "new", "career", "", () => localStorage.setItem("zm_wiz_auth_package", "1")],
  ["a screen waits", "new", "generator", "", () => zmSetAuthReturn("generator", "build")],
  [
    "a search was left",
    "known",
    "jobs",
    "?route=jobs&q=nurse",
    () => {
      localStorage.setItem("zm_route", "jobs");
      history.replaceState(null, "", "?route=jobs&q=nurse");
      keepSignInPlace();
    },
  ],
])("when %s, a provider brings a %s person back to %s%s", async (_case, signedIn, to, search, prepare) => {
  prepare();
  // A provider returns to a bare address, whatever the setup put there, so an expected search must
  // have been restored by goOn.
  history.replaceState(null, "", "/zelmora/");
  person.signedIn = true;
  const errands = { talk: false, desktop: "", signedIn };
  const { result } = renderHook(() => {
    const navigation = useNavigation("upload");
    useStartWork({
      start: { route: "upload", signInLink: null, errands },
      accountId: "ann",
      afterProvider: navigation.afterProvider,
    });
    return navigation;
  });
  // Lets the promises of the session read and of the screen loading settle before the result is
  // compared.
  await act(async () => {});
  expect([result.current.route, location.search]).toEqual([to, search]);
});

test("what a person was about to do is announced before its screen comes, and kept for one that comes later", async () => {
  const app = open("", "home", "signin");
  const heard: unknown[] = [];
  const stops = [
    listen("zm:auth-resume", (detail) => heard.push(detail?.intent)),
    listen("zm:route", (detail) => heard.push(detail)),
  ];
  zmSetAuthReturn("oneclick", "build");
  await app.signIn();
  for (const stop of stops) stop();
  // The route event of the first mount went out before the listeners were added. Screen and cover
  // then change in one render, which gives a single event with auth already false.
  expect(heard).toEqual(["build", { route: "oneclick", auth: false }]);
  expect(window.__zmPendingAuthResume?.intent).toBe("build");
});

test("title, robots and address follow the route", async () => {
  document.head.innerHTML = '<meta name="robots">';
  const robots = () => document.querySelector("meta")?.content;
  const app = open("?route=jobs&q=nurse&lang=de#top", "jobs");
  expect(robots()).toMatch(/^index,follow/);
  person.signedIn = true;
  await app.go("account");
  expect([document.title, robots()]).toEqual(["Your account | Zelmora", "noindex,nofollow"]);
  // The route and q parameters go with the jobs screen, while the language and the fragment
  // outlast the change.
  expect(location.search + location.hash).toBe("?lang=de#top");
});
