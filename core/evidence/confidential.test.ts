import { expect, test } from "vitest";
import { confidentialWarnings } from "./confidential";

test.each([
  ["Passwort: geheim123", ["a password"]],
  ["postgres://admin:s3cret@db.example.com", ["a password"]],
  ["api_key = 9f8e7d6c5b4a39281706", ["an API key or token"]],
  ["CONFIDENTIAL, see https://wiki.acme.internal/plan", ["an internal URL", "text marked confidential"]],
  ["The server at 192.168.4.20", ["an internal URL"]],
  ["Handled confidential patient records and the password reset process", []],
  [
    "Patient Anna Meier, born 12.03.1981, diabetic, IBAN DE89 3704 0044 0532 0130 00",
    ["a patient or customer by name, with private details", "a bank account number"],
  ],
  ["Bewohnerin Frau Schulze leidet an Demenz", ["a patient or customer by name, with private details"]],
  ["ผู้ป่วยนางสมศรี เป็นโรคเบาหวาน", ["a patient or customer by name, with private details"]],
  ["Born 4 May 1980\nMeier, geb. 12.03.1981, called daily", ["the dates of birth of several people"]],
  ["Card 4111 1111 1111 1111, ID 1-2345-67890-12-1", ["a payment card number", "a Thai ID number"]],
  // One digit off, a telephone, an order and a firm are nobody's secrets.
  ["DE89 3704 0044 0532 0130 01, 4111 1111 1111 1112, +49 151 5550 1234, order 4500123456789012", []],
  ["Client Deutsche Bank: 12,000 accounts moved. Customer Service Manager, 2019 - 2021", []],
  ["Date of birth: 17.02.1986\n2 Kinder (geb. 2010 und 2013)\nPatient care on a diabetes ward", []],
  ["Upgraded to version 10.2.1; token: OAuth; ada.intern@example.org", []],
])("%s", (text, warnings) => {
  expect(confidentialWarnings(text)).toEqual(warnings);
});
