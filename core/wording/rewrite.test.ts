/*
 * Checks how the "rewrite" rules for duties retell a line of a résumé, and which lines they must
 * leave alone. No proofreader takes part: the rules from `NO_SLIPS` change nothing, so a
 * difference comes from the rewriting itself. The tables name no language, since `languageOf`
 * tells it from each line. The first two tests take the role as over, the last one as still
 * running.
 */
import { expect, test } from "vitest";
import { rulesOf } from "./operations";
import { NO_SLIPS } from "./proofread";
import { applyRules, type Tense, WHOLE } from "./rule";
import { languageOf } from "./tidy";

/**
 * The rules run one after another, each on what the last one left, so a row tests their order as
 * well as their patterns. `isOver` follows from the tense and is true only for "past". `WHOLE`
 * leaves no margin, because a change reaching into one would be turned down and the line would
 * stay as it was.
 */
const rewritten = (line: string, tense: Tense = "past") =>
  applyRules(line, rulesOf("rewrite", languageOf(line, "de"), "duty", NO_SLIPS.rules), {
    tense,
    isOver: tense === "past",
    margins: WHOLE,
  }).text;

// biome-ignore format: a table to read
test.each([
  // What is said twice is said once.
  ["Was responsible for training new drivers, I have trained 23 since 2015 all but one passed", "Trained 23 new drivers since 2015; all but one passed"],
  ["Responsible for planning trips, and I planned 12 trips in 2019", "Planned 12 trips in 2019"],
  // Who did it comes to the front.
  ["Room keys were handed out by me", "Handed out room keys"],
  ["Me and my boss built three sheds", "Built three sheds with my boss"],
  ["Maintenance of machines was done by me", "Maintained machines"],
  ["Patients were greeted by me and their details checked", "Greeted patients and checked their details"],
  ["Wände wurden gestrichen und Tapeten geklebt", "Wände gestrichen und Tapeten geklebt"],
  ["Die Erstellung von Angeboten gehörte auch zu meinen Aufgaben", "Angebote erstellt"],
  ["Kunden wurden von mir beraten wegen Brandschutz", "Kunden wegen Brandschutz beraten"],
  ["Die Wartung der Anlagen wurde durch mich gemacht", "Anlagen gewartet"],
  ["Die Planung von Touren bzw. Fahrten", "Planung von Touren bzw. Fahrten"],
  ["Dokumentation der Pflege am Computer gemacht", "Pflege am Computer dokumentiert"],
  ["Bread was baked by myself every morning", "Baked bread every morning"],
  ["It was my job to serve meals and I also did the safety demo", "Served meals and did the safety demo"],
  ["Was part of a team that looked after babies", "Helped look after babies"],
  ["Im Rahmen meiner Tätigkeit kam es zur Leerung von Tonnen", "Tonnen geleert"],
  ["Es war meine Aufgabe, Asphalt einzubauen und Bordsteine zu setzen", "Asphalt eingebaut und Bordsteine gesetzt"],
  // What is over is told as over.
  ["Run a homework club for the school", "Ran a homework club for the school"],
  ["Waren auslagern, kommissionieren und verpacken", "Waren ausgelagert, kommissioniert und verpackt"],
  ["Zubereitung von warmen und kalten Speisen", "Warme und kalte Speisen zubereitet"],
  ["Fütterung der Kühe, Ställe ausmisten, Traktor fahren", "Kühe gefüttert, Ställe ausgemistet, Traktor gefahren"],
  ["Gäste bedient und Getränke gebracht und auch kassiert", "Gäste bedient, Getränke gebracht und kassiert"],
  // Words that say nothing go, the rest stays.
  ["Various jobs such as mowing, weeding and planting of bulbs", "Mowed, weeded and planted bulbs"],
  ["Did nails, pedicures, eyebrows and all that", "Did nails, pedicures and eyebrows"],
  ["Helped with organising the open day and other things", "Helped organise the open day"],
  ["Ich habe Lehrlinge ausgebildet und auch sonst viel gemacht", "Lehrlinge ausgebildet"],
])("%s", (line, better) => {
  // Facts must survive the merging. In the first row "new" comes from the one half, 23 and 2015
  // from the other, and "all but one passed" is kept behind a semicolon.
  expect(rewritten(line)).toBe(better);
});

// Near twins of lines that are turned above. "Bikes were serviced by me" could be told like the
// room keys, but "everybody was happy" has another subject and would be left hanging. "Filialen
// wurden verkauft" stays although "Wände wurden gestrichen" loses its "wurden". These run in the
// past too, so it is not a running role that holds the rules back.
test.each([
  "Beratung und Verkauf von Schuhen",
  "Streichen von Wänden und Decken",
  "Zuständig für die Abrechnung",
  "Ich habe mich um die Post gekümmert",
  "Responsible for keeping the room cold and the temperature was checked every day",
  "Prepare tax returns and talk to auditors",
  "Bikes were serviced by me and everybody was happy",
  "Die Erstellung von Angeboten machte viel Arbeit",
  "Filialen wurden verkauft",
  "Leerung der Tonnen und zurück stellen",
])("no half of a line is turned, and nothing is made of it that nobody would say: %s", (line) => {
  expect(rewritten(line)).toBe(line);
});

test("what goes on is not told as over", () => {
  // "Drove a lorry for 5 years" would say that the driving has ended. In `recasting`, a row marked
  // "past" is skipped for any other tense.
  expect(rewritten("Have been driving a lorry for 5 years", "present")).toBe("Have been driving a lorry for 5 years");
  // The tense picks the form: with "gehörte" and a role that is over, nearly the same line ends as
  // "Angebote erstellt" above; here it gets the infinitive.
  expect(rewritten("Die Erstellung von Angeboten gehört zu meinen Aufgaben", "present")).toBe("Angebote erstellen");
});
