/*
 * Checks the phrases that a sentence may use for a person's post and workplace. Each table pairs
 * raw wording, as somebody might type it in a résumé, with the exact string expected back. An
 * empty string is a real answer here: it means that nothing fit for a sentence was found, so a row
 * with "" guards against saying too much. The rows are independent of each other and share no
 * state.
 */
import { expect, test } from "vitest";
import { atEmployer } from "./employers";
import { spokenTitle, titleInOwnForm, titleOfLeader } from "./titles";

// biome-ignore format: a table to read
test.each([
  ["Aquarium Keeper", "Kestrel Bay", "Aquarium Keeper"],
  ["Thatcher", "Kestrel Bay", "Thatcher"],
  ["Herd man", "Kestrel Farm", "Herd man"],
  ["Owner / Thatcher", "Kestrel Roofs", "Thatcher"],
  ["Aquarium Keeper 80 %", "Kestrel Bay", "Aquarium Keeper"],
  ["Registered Nurse (RN) Team Leader", "Kestrel Bay", "Registered Nurse Team Leader"],
  ["Head Nurse (acting)", "Kestrel Bay", "Acting Head Nurse"],
  ["Internship", "Kestrel Bay", ""],
  ["Farm Hand, later Assistant Manager", "Kestrel Farm", "Assistant Manager"],
  ["FLT Driver then Shift Charge Hand", "", "Shift Charge Hand"],
  ["Buyer, now and then abroad", "Kestrel Bay", "Buyer"],
  ["Kestrel Fencing Contractors", "Fencer", ""],
])("a sentence calls somebody by a title that names a person, whatever the trade: %s", (written, employer, title) => {
  // "Farm Hand, later Assistant Manager" is cut into two stages and the last usable one wins.
  // "Buyer, now and then abroad" is cut as well, but none of the later pieces names somebody, so
  // the whole text is kept and ends at its comma as "Buyer". "Head Nurse (acting)" gets its
  // bracketed word back in front, since without it the title would claim too much.
  expect(spokenTitle(written, "en", employer)).toBe(title);
});

// biome-ignore format: a table to read
test.each([
  ["Laborant/in Analytik", ["Laborantin"], "Laborantin Analytik"],
  ["Hörakustiker:in", ["Verkäufer"], "Hörakustiker"],
  ["Erzieher(in)", ["Aushilfe"], "Erzieher(in)"],
  ["Erzieher(in)", ["Aushilfe Anlaufstelle"], "Erzieher(in)"],
  ["Zimmerergeselle/-gesellin", ["Malergesellin"], "Zimmerergesellin"],
  ["Bankkaufmann/-kauffrau", ["Verkäuferin"], "Bankkauffrau"],
  ["Kaufmann/-frau", ["Verkäuferin"], "Kauffrau"],
  ["Personalverrechner:in", ["Büroangestellte", "Pflege meiner Mutter"], "Personalverrechnerin"],
  ["Leitende Physik-Expertin / Leitender Physik-Experte", ["Physik-Experte"], "Leitender Physik-Experte"],
  ["Leitende Physik-Expertin / Leitender Physik-Experte", ["Laborantin"], "Leitende Physik-Expertin"],
  ["Facharzt/-ärztin", ["Verkäuferin"], "Facharzt/-ärztin"],
])("a post for women and men is named as the person names themselves: %s", (title, own, form) => {
  // Only the person's own titles decide the form, and one title in a woman's form settles it
  // before a man's form is looked for. "Aushilfe" shows neither, so "Erzieher(in)" stays. For
  // "Zimmerergeselle/-gesellin" the first four letters of the ending, "gese", are found at index
  // 8, which gives "Zimmerer" + "gesellin". "ärzt" is not found in "facharzt", so that title stays
  // whole.
  expect(titleInOwnForm(title, own)).toBe(form);
});

// "Konditormeisterin" stands first but counts as a trade, because a master's exam makes nobody a
// leader; the post behind the comma is therefore still looked at. "ab 2013 " and the closing
// bracket are stripped before a part is judged.
test.each([
  ["Butcher, then Shop Manager", "Shop Manager"],
  ["Polymechaniker, ab 2013 Gruppenleiter", "Gruppenleiter"],
  ["Konditormeisterin, stellv. Filialleitung", "stellv. Filialleitung"],
  ["Schreiner (Vorarbeiter)", "Vorarbeiter"],
  ["Buyer, now and then abroad", ""],
])("who leads beside their trade is found in %s", (written, leads) => {
  // "en" does for the German rows too, since the language only decides whether a title in Thai
  // script may be used.
  expect(titleOfLeader(written, "en")).toBe(leads);
});

// The legal form changes the grammar: "Stadtwerke Amsel" is a plural and takes "den", with "GmbH"
// behind it the name is a feminine singular and takes "der".
test.each([
  ["Farben & Heim Osterwald", "bei Farben & Heim Osterwald"],
  ["Hotel & Café Osterwald", "im Hotel & Café Osterwald"],
  ["Seniorenheim Osterwald", "im Seniorenheim Osterwald"],
  ["Salon Haarwerk Amsel", "im Salon Haarwerk Amsel"],
  ["Tischlerei Amsel", "in der Tischlerei Amsel"],
  ["Regionales Betreibungsamt Amseltal", "beim Regionalen Betreibungsamt Amseltal"],
  ["Evangelische Stiftung Amsel", "bei der Evangelischen Stiftung Amsel"],
  ["Städtische Werke Amsel", ""],
  ["Stadtwerke Amsel", "bei den Stadtwerken Amsel"],
  ["Stadtwerke Amsel GmbH", "bei der Stadtwerke Amsel GmbH"],
  ["Städtische Bäder Amsel", ""],
  ["Weine Amsel", ""],
  ["Baugenossenschaft Amsel", "bei der Baugenossenschaft Amsel"],
  ["Reederei Amsel & Sohn", "bei der Reederei Amsel & Sohn"],
])("a German sentence says where somebody works: %s", (name, where) => expect(atEmployer(name, "de")).toBe(where));
