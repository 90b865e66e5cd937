/*
 * Runs single lines of work through `guidesOthers`. A line passes if it tells of standing in for a
 * leader or running a shift, or if one language finds both a deed and people in it and no sign
 * that the person was the one taught.
 */
import { expect, test } from "vitest";
import { guidesOthers } from "./guides-others";

test.each([
  "Mentored 3 interns",
  "Managing 14 people in service and kitchen",
  "Lead a team of 12 at the front desk",
  "Making coffee and training new starters.",
  "Chaired the works committee",
  "Lead a shift of 22 pickers and packers",
  "Leite neue Kolleginnen und Kollegen an",
  "Leitung eines Teams von 8 Pflegekräften",
  "Neue Kollegen eingearbeitet",
  "Personalführung und Dienstplanung",
  "7 Lernende durch die Lehre gebracht",
  "Acting chargehand since 2024",
  "ดูแลทีมขาย 5 คน",
  "สอนงานพนักงานใหม่",
])("%j tells that others were led or taught", (line) => expect(guidesOthers(line)).toBe(true));

// "Led the migration" has a deed but no people; "Was trained by senior staff" has both, and fails
// on the sign of being taught.
test.each([
  "Reconciled the general ledger every month",
  "Installed LED lighting in 40 flats",
  "Led the migration to Kubernetes",
  "Trained in first aid and fire safety",
  "Was trained by senior staff",
  "Worked in a team of six",
  "Leitungswasser geprüft und Leitungen verlegt",
  "Führung der Kasse",
  "Einarbeitung in SAP",
  "Wurde vom Team eingearbeitet",
  "ได้รับการฝึกอบรมจากทีม",
])("%j does not", (line) => expect(guidesOthers(line)).toBe(false));
