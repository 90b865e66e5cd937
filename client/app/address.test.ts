import { expect, test } from "vitest";
import { asksForTalk, desktopRequestIn, inviteIn, isMeetingLink, signInLinkIn, withoutJobFilters } from "./address";
import { firstRoute } from "./routes";

const at = (rest: string) => new URL(`http://localhost/zelmora/${rest}`);

test.each([
  ["an invitation of 40 characters", `#invite=${"a".repeat(40)}`, true],
  ["an invitation of 39", `#invite=${"a".repeat(39)}`, false],
  ["a test ticket of 80", `#test=${"t".repeat(80)}`, true],
  ["a test ticket of 79", `#test=${"t".repeat(79)}`, false],
])("%s is a meeting link: %s", (_name, fragment, expected) => expect(isMeetingLink(at(fragment))).toBe(expected));

test("only the accepted forms of a talk and of a desktop request count", () => {
  expect(asksForTalk(at("?talk=1"))).toBe(true);
  expect(asksForTalk(at("?talk=yes"))).toBe(false);
  expect(desktopRequestIn(at(`?desktop=${"d".repeat(20)}`))).toHaveLength(20);
  expect(desktopRequestIn(at(`?desktop=${"d".repeat(19)}`))).toBe("");
  expect(inviteIn(at("#invite=a/b"))).toBe("");
});

test("a mailed link wins over a plain sign-in request, a confirmation over the others", () => {
  expect(signInLinkIn(at("?auth=forgot&signin_link=s&reset=r&confirm=c"))).toEqual({ mode: "confirm", token: "c" });
  expect(signInLinkIn(at("?auth=forgot&signin_link=s"))).toEqual({ mode: "signinLink", token: "s" });
  expect(signInLinkIn(at("?auth=forgot"))).toEqual({ mode: "forgot", token: "" });
  expect(signInLinkIn(at("?auth=jobs"))).toBeNull();
});

test("leaving the jobs takes their filters out of the address and nothing else", () => {
  expect(withoutJobFilters(at("?route=jobs&q=nurse&lang=de&remote=1#top")).href).toBe(at("?lang=de#top").href);
});

test.each([
  [{ asked: "jobs", meetingLink: true, remembered: "career", hasProfile: false }, "jobs"],
  [{ asked: "nowhere", meetingLink: true, remembered: "career", hasProfile: false }, "meeting"],
  [{ asked: null, meetingLink: false, remembered: "career", hasProfile: true }, "career"],
  [{ asked: null, meetingLink: false, remembered: "meeting", hasProfile: true }, "jobs"],
  [{ asked: null, meetingLink: false, remembered: null, hasProfile: false }, "home"],
])("the first route of %o is %s", (known, route) => expect(firstRoute(known)).toBe(route));
