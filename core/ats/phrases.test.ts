/*
 * Screens each sample text with each sample layout and checks that every sentence produced fits a
 * key of `phrases.json`. The keys become patterns first, since sentences carry numbers and names
 * where a key has `{n}`. A sentence that no sample brings about goes unchecked, so new wording may
 * need a new sample.
 */
import { expect, test } from "vitest";
import type { AtsLayout } from "../contract/ats";
import phrases from "./phrases.json";
import { atsScreen } from "./screen";
import resume from "./testing/mara-lindqvist.txt?raw";

/**
 * Braces are left out of the escaping, or `{n}` would no longer be found afterwards. "Only {n}."
 * becomes `^Only (.+?)\.$`, which must fit the whole sentence.
 */
const patterns = Object.keys(phrases).map(
  (key) => new RegExp(`^${key.replace(/[.*+?^$()|[\]\\]/g, "\\$&").replaceAll("{n}", "(.+?)")}$`),
);
const isTranslated = (sentence: string) => patterns.some((pattern) => pattern.test(sentence));

const role = (title: string, dates: string) => `${title}, Harbour Foods   ${dates}\n• Led 1 team of 5 people`;
/**
 * Among the dated samples, one has roles that overlap (03/2020 begins before 06/2020 ends) and one
 * a gap from 06/2018 to 06/2019.
 */
const texts = [
  "",
  resume,
  `${resume}\n${resume}\n${resume}`,
  "Mara Lindqvist, Leipzig, Germany\nSkills\nEducation\nCertificates\nLanguages\nGerman",
  `I am motivated. ${"I do my work. ".repeat(6)}\nExperience\n${role("Buyer", "2019 - 2021")}`,
  [
    "Experience",
    role("Buyer", "01/2018 – 06/2020"),
    role("Clerk", "03/2020 – 2021"),
    role("Lead", "Mai 2023 – today"),
  ].join("\n"),
  [
    "Experience",
    role("Buyer", "01/2018 – 06/2018"),
    role("Clerk", "06/2019 – 2020"),
    "Skills",
    "SQL",
    "Sprachen",
    "Thai",
  ].join("\n"),
  "Experience\n2004 –   Glassblower, Ilm Works\nJena\n2012\n2001 trained\nSkills\nI talk to buyers from India and can tell heated stones from others",
  "ประวัติการทaำงาน",
  "Skills   Experience\nSQL\nEducation\nBA History",
];
const layouts: (Partial<AtsLayout> | null)[] = [
  null,
  { pages: 1, chars: 9_000, columnPages: 1, privateGlyphs: 1 },
  { pages: 3, chars: 9_000, columnPages: 1, iconFonts: 3, tableLines: 9, emptyPages: 2 },
  { pages: 2, chars: 10, emptyPages: 1, headerFooterLines: ["Email: mara.lindqvist@example.org"] },
];

test("every sentence of a check, and a finding followed by its fix, has its translations", () => {
  const painted = texts.flatMap((text) =>
    layouts.flatMap((layout) => {
      const { checks, parseMap } = atsScreen({ text, layout, version: "v2" });
      // A detail and its fix are tested apart and, unless the check passed, also joined by a space
      // as one sentence.
      return [
        parseMap?.summary ?? "",
        ...[...checks, ...(parseMap?.fields ?? [])].flatMap(({ label, detail, fix }) => [label, detail, fix]),
        ...checks.filter(({ status }) => status !== "pass").map(({ detail, fix }) => `${detail} ${fix}`),
      ];
    }),
  );
  // Comparing with an empty list makes a failure name the sentences that lack a key.
  expect([...new Set(painted)].filter((sentence) => !isTranslated(sentence))).toEqual([]);
});
