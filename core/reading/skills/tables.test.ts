/*
 * Reads small printed résumés whole and compares the items of their layout, so that each row of a
 * table has to make sense as an item of a list. The cases cover names of columns that are dropped
 * or repeated, levels given as codes, words or crosses, and labels that share a line with their
 * lists. Items are expected in order, with none missing and none left over.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";

/**
 * The items of all sections come in one flat list, so a stray item anywhere fails a case. Without
 * a layout the result is undefined, which equals no expected list.
 */
const listOf = (...lines: string[]) =>
  readResume(printed(["40|*Lea Ott", "", ...lines])).layout?.flatMap(({ items }) => items.map(({ text }) => text));

// Side by side, "Program" comes again at index 2, so rows are read two cells at a time, the left
// block to its end before the right. In the form, B2 at 124 has two heads above it and the lower
// one, "Hören", wins; B1 at 270 has just "SCHREIBEN". A level for all columns takes no head's
// name, though "Muttersprache" stands under "Lesen".
test.each<[string, string[], string[]]>([
  [
    "names of columns say nothing themselves",
    [
      "40|*KENNTNISSE",
      "",
      "40|*Gebiet   140|*Produkte   400|*Stand",
      "40|Server   140|Debian, Active Directory   400|sehr gut",
      "40|Netzwerk   140|VLAN, VPN   400|gut",
    ],
    ["Server: Debian, Active Directory – sehr gut", "Netzwerk: VLAN, VPN – gut"],
  ],
  [
    "two tables stand side by side",
    [
      "40|*SKILLS",
      "",
      "40|*Program   140|*Level   260|*Program   400|*Level",
      "40|Excel   140|good   260|Photoshop   400|basic",
      "40|Word   140|very good   260|AutoCAD   400|good",
    ],
    ["Excel: good", "Word: very good", "Photoshop: basic", "AutoCAD: good"],
  ],
  [
    "two columns of tickets are one list, though some tell more",
    [
      "40|*TICKETS",
      "",
      "40|Truck licence   300|Loader (OKA321)",
      "40|Excavator (OKA320)   300|White Card",
      "40|Forklift   300|Heights - expired, happy to renew",
    ],
    [
      "Truck licence",
      "Loader (OKA321)",
      "Excavator (OKA320)",
      "White Card",
      "Forklift",
      "Heights - expired, happy to renew",
    ],
  ],
  [
    "a cross means what stands above it",
    ["40|*ทักษะ", "", "200|*ดีมาก   300|*พอใช้", "40|Excel   208|X", "40|Photoshop   308|X"],
    ["Excel: ดีมาก", "Photoshop: พอใช้"],
  ],
  [
    "the heads of a form's columns stand in several lines, and what it explains is no language",
    [
      "40|*SPRACHKENNTNISSE",
      "",
      "120|*VERSTEHEN   260|*SCHREIBEN",
      "120|*Hören   180|*Lesen",
      "40|*Englisch   124|*B2   184|*C1   270|*B1",
      "40|A1 und A2: Elementar; B1 und B2: Selbstständig; C1 und C2: Kompetent",
    ],
    ["Englisch: Hören B2, Lesen C1, Schreiben B1"],
  ],
  [
    "one level across all columns, above a language with one in each",
    [
      ...["40|*SPRACHKENNTNISSE", "", "140|*Hören   220|*Lesen   300|*Schreiben"],
      ...["40|Dänisch   220|Muttersprache", "40|Englisch   140|A2   220|A2   300|A1"],
    ],
    ["Dänisch: Muttersprache", "Englisch: Hören A2, Lesen A2, Schreiben A1"],
  ],
  [
    "how well somebody speaks and writes, in words",
    [
      "40|*KENNTNISSE",
      "",
      "40|Muttersprache   130|Dänisch",
      "40|Weitere Sprachen   140|*Wort   260|*Schrift",
      "40|Englisch   140|fließend   260|fließend",
      "40|Deutsch   140|fließend   260|gut",
    ],
    ["Muttersprache: Dänisch", "Englisch: Wort fließend, Schrift fließend", "Deutsch: Wort fließend, Schrift gut"],
  ],
  [
    "two labels on one line, each close to its list",
    ["40|*KENNTNISSE", "", "40|Labor   75|Empower, LIMS   300|Büro   330|Excel, Word"],
    ["Labor: Empower, LIMS", "Büro: Excel, Word"],
  ],
])("a row says what its columns mean: %s", (_, lines, items) => {
  expect(listOf(...lines)).toEqual(items);
});
