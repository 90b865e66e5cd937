import { expect, test } from "vitest";
import { addresseeIn } from "./addressee";

// biome-ignore format: a table to read
test.each([
  ["Send your CV to Dr Niamh Fallon at jobs@oran.example. Questions about the rota? Ring Sinéad Roe on 091 555 012.", "Dr Niamh Fallon"],
  ["Applications must be addressed to The Principal. Enquiries: Mrs Fourie 032 555 0199.", "Principal"],
  ["Ihre Unterlagen senden Sie bis zum 22.01. an:\n\nStadtwerke Nord, Personalwesen, Frau Ines Holt, Gasse 3\n\nFachliche Fragen beantwortet Herr Rico Stahl.", "Frau Ines Holt"],
  ["Bitte senden Sie Ihre Bewerbung mit Gehaltsvorstellung und Eintrittstermin an Herrn Ulf Wender, Personalabteilung.", "Herrn Ulf Wender"],
  ["Fachliche Fragen beantwortet Herr Rico Stahl, Tel. 030 555 01 22.", ""],
  ["Questions? Give Trish Ngata a ring on 07 555 0129.", ""],
])("a letter greets who gets the application, and nobody who only answers questions: %s", (advert, contact) => {
  expect(addresseeIn(advert)).toBe(contact);
});
