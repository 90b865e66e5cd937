/*
 * Pins down how an address is read and rewritten: meeting links, errands that run once, sign-in
 * links, job filters and the route to begin with. Each test builds a URL from a short tail and
 * compares what the functions return, so no browser history is touched.
 */
import { expect, test } from "vitest";
import { inviteIn, isMeetingLink } from "../common/meeting-links";
import { addressOn, signInLinkIn, takeErrands } from "./address";
import { firstRoute } from "./routes";

const at = (rest: string) => new URL(`http://localhost/zelmora/${rest}`);

// Each pair sits on the boundary: 40 and 80 characters are enough, one fewer is not.
test.each([
  ["an invitation of 40 characters", `#invite=${"a".repeat(40)}`, true],
  ["an invitation of 39", `#invite=${"a".repeat(39)}`, false],
  ["a test ticket of 80", `#test=${"t".repeat(80)}`, true],
  ["a test ticket of 79", `#test=${"t".repeat(79)}`, false],
])("%s is a meeting link: %s", (_name, fragment, expected) => expect(isMeetingLink(at(fragment))).toBe(expected));

// The 40 good characters after the slash do not rescue it, so the value counts as a whole.
test("an invitation of other characters is none", () => expect(inviteIn(at(`#invite=a/${"b".repeat(40)}`))).toBe(""));

/**
 * The shortest request that passes; slice(1) below makes it 19 characters, which is refused and
 * stays in the address.
 */
const desktop = "d".repeat(20);
// Taking any errand also drops the fragment, as "#top" in the first row shows. In the last row
// nothing is taken, so even "welcome=1" stays: it only goes together with "signed_in".
test.each([
  ["?talk=1&lang=de#top", { talk: true, desktop: "", signedIn: null }, "?lang=de"],
  [`?desktop=${desktop}`, { talk: false, desktop, signedIn: null }, ""],
  ["?route=jobs&signed_in&welcome=1", { talk: false, desktop: "", signedIn: "new" }, "?route=jobs"],
  ["?signed_in&q=nurse", { talk: false, desktop: "", signedIn: "known" }, "?q=nurse"],
  [
    `?talk=yes&desktop=${desktop.slice(1)}&welcome=1#top`,
    { talk: false, desktop: "", signedIn: null },
    `?talk=yes&desktop=${desktop.slice(1)}&welcome=1#top`,
  ],
])("%s asks once for %o and leaves %s", (address, errands, rest) => {
  expect(takeErrands(at(address))).toEqual({ errands, rest: at(rest) });
});

test("a mailed link wins over a plain sign-in request, a confirmation over the others", () => {
  expect(signInLinkIn(at("?auth=forgot&signin_link=s&reset=r&confirm=c"))).toEqual({ mode: "confirm", token: "c" });
  expect(signInLinkIn(at("?auth=forgot&signin_link=s"))).toEqual({ mode: "signinLink", token: "s" });
  expect(signInLinkIn(at("?auth=forgot"))).toEqual({ mode: "forgot", token: "" });
  expect(signInLinkIn(at("?route=signin"))).toEqual({ mode: "signin", token: "" });
  // "jobs" is a route but no sign-in view.
  expect(signInLinkIn(at("?auth=jobs"))).toBeNull();
  expect(signInLinkIn(at("?oauth_error=cancelled&route=jobs"))).toEqual({ mode: "signin", token: "" });
  expect(signInLinkIn(at("?oauth_error=cancelled&route=account"))).toBeNull();
});

test("leaving the jobs takes their filters out of the address and nothing else", () => {
  // "route=jobs" goes as well, because it names another screen than "upload".
  expect(addressOn("upload", at("?route=jobs&q=nurse&lang=de&remote=1#top")).href).toBe(at("?lang=de#top").href);
});

// Read downwards, the rows give the precedence: a known route asked for, a meeting link, the
// remembered route, then jobs with a profile or home without. A remembered "meeting" is passed
// over.
test.each([
  [{ asked: "jobs", meetingLink: true, remembered: "career", hasProfile: false }, "jobs"],
  [{ asked: "nowhere", meetingLink: true, remembered: "career", hasProfile: false }, "meeting"],
  [{ asked: null, meetingLink: false, remembered: "career", hasProfile: true }, "career"],
  [{ asked: null, meetingLink: false, remembered: "meeting", hasProfile: true }, "jobs"],
  [{ asked: null, meetingLink: false, remembered: null, hasProfile: false }, "home"],
])("the first route of %o is %s", (known, route) => expect(firstRoute(known)).toBe(route));
