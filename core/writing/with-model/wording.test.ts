import { expect, test } from "vitest";
import type { LanguageCode } from "../../text/language";
import { languageOf } from "../../wording/tidy";
import { faultIn } from "./wording";

type Row = [plain: string, worded: string, to?: LanguageCode, names?: Record<string, string>];

const faultOf = ([plain, worded, to = "en", names = {}]: Row) =>
  faultIn(worded, { plain, from: languageOf(plain, "en"), use: "line", names, employers: ["Kestrel Foods"] }, to);

const CLERK = { "Accounts Clerk": "Accounts Clerk" };
const KESTREL = { "Kestrel Foods": "Kestrel Foods" };

// biome-ignore format: a table to read
test.each<Row>([
  ["Saved 9 hours a week", "Saved 19 hours a week"],
  ["Saved 9 hours a week", "Saved 9 hours a day"],
  ["Cut waste in 12 kitchens", "Cut waste in the kitchens"],
  ["Planned the routes", "Planned the routes for Globex"],
  ["Planned the routes", "Planung der Touren bei Globex seit 2019", "de"],
  ["Planned the routes", "Planned the routes, see www.routes.example.com"],
  ["Accounts Clerk with an eye for detail", "Leiterin Kreditorenbuchhaltung mit Blick fürs Detail", "de", CLERK],
  ["Accounts Clerk with an eye for detail", "Senior Accounts Manager with an eye for detail", "en", CLERK],
  ["Checked the fire doors", "Als Leiterin der Buchhaltung Brandschutztüren geprüft", "de"],
  ["Planned the routes", "Planung der Touren", "en"],
  ["Kassiert und Regale eingeräumt", "Filialleiterin: kassiert und Regale eingeräumt", "de"],
  ["Repaired lifts in hospitals", "หัวหน้าช่างซ่อมลิฟต์ในโรงพยาบาล", "th"],
  ["Weighed and packed the cheese", "I apologise, but I cannot improve this text."],
  ["Weighed and packed the cheese", "Leider kann ich das nicht übersetzen, tut mir leid.", "de"],
  ["Stood in for the shift leader in August", "Shift leader in August"],
  ["Helped to build a barn", "Built a barn"],
  ["Involved in the village fair", "Directed the village fair"],
  ["Mended bicycles after school", "Qualified mechanic, mended bicycles after school"],
  ["ช่วยผู้จัดการจัดชั้นวาง", "ผู้จัดการร้าน จัดชั้นวาง"],
  ["Weighed and packed the cheese", "Bottled the milk"],
  ["Kept the accounts of the club", "Vereinsbuchhaltung mit Master in Betriebswirtschaft", "de"],
])("%s is never: %s", (...row) => {
  expect(faultOf(row)).toBeDefined();
});

// biome-ignore format: a table to read
test.each<Row>([
  ["Drive a fork lift and help with the lorrys", "Drive a forklift and help with the lorries"],
  ["Setting out first and second fix", "Carried out first and second fix carpentry before handover"],
  ["Run the building site as its manager", "Bauleitung auf der Baustelle", "de"],
  ["Accounts Clerk with an eye for detail", "Accounts Clerk mit Blick fürs Detail", "de", CLERK],
  ["Ran the night shift", "Leitung der Nachtschicht", "de"],
  ["Trained new drivers", "Neue Fahrer eingearbeitet", "de"],
  ["Doing starters, and helping the chef with sauces", "Prepare starters and help the chef with sauces"],
  ["Wir haben Dächer gedeckt", "Dacheindeckung im Team", "de"],
  ["Weighed and packed the cheese at Kestrel Foods", "Weighed and packed the cheese", "en", KESTREL],
  ["Pflege der Stammdaten", "Kept the master data"],
  ["Saved 9 hours a week", "Einsparung von 9 Stunden pro Woche", "de"],
])("%s may be: %s", (...row) => {
  expect(faultOf(row)).toBeUndefined();
});
