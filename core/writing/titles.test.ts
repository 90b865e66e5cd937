import { expect, test } from "vitest";
import { atEmployer } from "./employers";
import { spokenTitle, titleInOwnForm } from "./titles";

// biome-ignore format: a table to read
test.each([
  ["Aquarium Keeper", "Kestrel Bay", "Aquarium Keeper"],
  ["Thatcher", "Kestrel Bay", "Thatcher"],
  ["Herd man", "Kestrel Farm", "Herd man"],
  ["Owner / Thatcher", "Kestrel Roofs", "Thatcher"],
  ["Internship", "Kestrel Bay", ""],
  ["Kestrel Fencing Contractors", "Fencer", ""],
])("a sentence calls somebody by a title that names a person, whatever the trade: %s", (written, employer, title) => {
  expect(spokenTitle(written, "en", employer)).toBe(title);
});

// biome-ignore format: a table to read
test.each([
  ["Laborant/in Analytik", ["Laborantin"], "Laborantin Analytik"],
  ["Hörakustiker:in", ["Verkäufer"], "Hörakustiker"],
  ["Erzieher(in)", ["Aushilfe"], "Erzieher(in)"],
])("a post for women and men is named as the person names themselves: %s", (title, own, form) => {
  expect(titleInOwnForm(title, own)).toBe(form);
});

test.each([
  ["Farben & Heim Osterwald", "bei Farben & Heim Osterwald"],
  ["Hotel & Café Osterwald", "im Hotel & Café Osterwald"],
  ["Seniorenheim Osterwald", "im Seniorenheim Osterwald"],
])("a German sentence says where somebody works: %s", (name, where) => expect(atEmployer(name, "de")).toBe(where));
