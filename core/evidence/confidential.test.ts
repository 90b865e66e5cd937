import { expect, test } from "vitest";
import { confidentialWarnings } from "./confidential";

test.each([
  ["Passwort: geheim123", ["a password"]],
  ["postgres://admin:s3cret@db.example.com", ["a password"]],
  ["api_key = 9f8e7d6c5b4a39281706", ["an API key or token"]],
  ["CONFIDENTIAL, see https://wiki.acme.internal/plan", ["an internal URL", "text marked confidential"]],
  ["The server at 192.168.4.20", ["an internal URL"]],
  ["Handled confidential patient records and the password reset process", []],
  ["Upgraded to version 10.2.1; token: OAuth; ada.intern@example.org", []],
])("%s", (text, warnings) => {
  expect(confidentialWarnings(text)).toEqual(warnings);
});
