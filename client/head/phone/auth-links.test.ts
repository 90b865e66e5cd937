/*
 * Feeds `acceptedLink` with app links and web links, and checks both what is taken from a good one
 * and that a link with a wrong scheme, host, path or token gives nothing.
 */
import { expect, test } from "vitest";
import { acceptedLink } from "./auth-links";

const homes = { webOrigin: "https://zelmora.example", appScheme: "app.zelmora.client" };
/**
 * Exactly 20 characters, the shortest token that is accepted; the refused case with `slice(1)` has
 * 19.
 */
const token = "a-B_4567890123456789";
const web = "https://zelmora.example/zelmora/";

// The keys come out in the fixed order confirm, reset, signin_link, whatever their order in the
// link, and others such as `utm_source` are dropped.
test.each([
  ["app.zelmora.client://app/open?auth=signin", "auth=signin"],
  [`${web}?confirm=${token}&utm_source=mail`, `confirm=${token}`],
  [
    `${web}?signin_link=${token}&reset=${token}&confirm=${token}`,
    `confirm=${token}&reset=${token}&signin_link=${token}`,
  ],
])("%s opens the app page with only what it needs", (link, query) => {
  expect(acceptedLink(link, homes)).toEqual({ kind: "email", query });
});

test("the answer of a provider sign-in", () => {
  expect(acceptedLink("app.zelmora.client://auth/callback?code=c1&state=s1", homes)).toEqual({
    kind: "oauth",
    code: "c1",
    state: "s1",
  });
});

// "%2F" is decoded to a slash before the token is tested, and a slash is not among its permitted
// characters. The host must be equal as a whole, so a longer one that merely begins with it fails.
test.each([
  "app.zelmora.client://app/open?auth=confirm",
  "app.zelmora.client://elsewhere/open?auth=signin",
  "other.app://auth/callback?code=c1&state=s1",
  `${web}?confirm=${token.slice(1)}`,
  `${web}?confirm=${token}%2F`,
  `${web}index.html?confirm=${token}`,
  `https://zelmora.example.evil/zelmora/?confirm=${token}`,
  `http://zelmora.example/zelmora/?confirm=${token}`,
  "not a link",
  "",
])("refused: %s", (link) => {
  expect(acceptedLink(link, homes)).toBeUndefined();
});

// "http:" passes here because the home address uses it too; with an "https:" home the same
// protocol is refused above.
test("a product that runs without TLS on a developer's machine sends links without TLS", () => {
  const link = `http://localhost:4173/zelmora/?confirm=${token}`;
  expect(acceptedLink(link, { ...homes, webOrigin: "http://localhost:4173" })).toBeDefined();
});
