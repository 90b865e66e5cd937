// Résumés with pieces that no column has room for. Every word in them is there once, so a lost one can be named.
import type { ResumeDoc, ResumeSection } from "../../core/contract/resume";
import { newSection } from "../../core/resume/sections";

const CONSONANTS = "bdgkmnprst";
const VOWELS = "aeiou";

/** Words like "bakemoz": three syllables that count up, and a last letter that no syllable has. */
function wordMaker() {
  let count = 0;
  const syllable = (number: number) => `${CONSONANTS[number % 10]}${VOWELS[Math.floor(number / 10) % 5]}`;
  const word = (number: number) => `${[1, 50, 2_500].map((unit) => syllable(Math.floor(number / unit))).join("")}z`;
  return (length: number, between = " ") => several(length, () => word(count++)).join(between);
}
const WORD = new RegExp(`(?:[${CONSONANTS}][${VOWELS}]){3}z`, "g");

const several = <Item>(length: number, make: () => Item) => Array.from({ length }, make);

export function section(changes: Partial<ResumeSection>): ResumeSection {
  return Object.assign(newSection(changes.type ?? "text", 0), changes);
}

export function resumeOf(...sections: ResumeSection[]): ResumeDoc {
  return {
    variant: "recruiter",
    language: "en",
    identity: { name: "Ada Brook", headline: "" },
    sections,
    template: null,
  };
}

/** Fifty skills, sixty lines of one entry in the sidebar, a paragraph of 1,400 words and thirty jobs. */
export function longCareer(): ResumeDoc {
  const words = wordMaker();
  const entry = (lines: number, length: number) => ({
    title: words(2),
    org: words(2),
    location: words(1),
    dates: "2019 – 2021",
    lines: several(lines, () => words(length)),
  });
  return resumeOf(
    section({ title: "Profile", role: "summary", items: [words(1_400)] }),
    section({ title: "Experience", role: "experience", type: "entries", items: several(30, () => entry(4, 9)) }),
    section({ title: "Education", role: "education", type: "entries", items: [entry(0, 0)] }),
    section({ title: "Skills", role: "skills", column: "side", type: "tags", items: several(50, () => words(2)) }),
    section({ title: "Projects", role: "projects", column: "side", type: "entries", items: [entry(60, 6)] }),
  );
}

/** Every type of section, with too many items and with too long a text in every field. */
export function tooMuchOfEverything(column: ResumeSection["column"]): ResumeDoc {
  const words = wordMaker();
  const long = () => words(column === "side" ? 300 : 1_000);
  const endless = () => words(30, "");
  const entry = { title: "", org: "", location: "", dates: "", lines: [] };
  const sections: Partial<ResumeSection>[] = [
    {
      type: "contact",
      role: "contact",
      title: "Contact",
      items: [...several(150, () => words(4)), long(), `${endless()}@${words(1)}`],
    },
    { type: "text", title: endless(), items: [long(), words(1_000, "")] },
    { type: "list", items: [words(3), long(), endless()] },
    { type: "tags", role: "skills", items: [...several(250, () => words(2)), long(), endless()] },
    { type: "levels", items: [long(), endless()].map((label) => ({ label, level: 50, note: endless() })) },
    { type: "pairs", items: [words(1), endless()].map((label) => ({ label, value: long() })) },
    {
      type: "entries",
      items: [
        { ...entry, title: words(2), org: words(2), lines: [long(), words(3)] },
        { ...entry, title: long(), org: endless(), dates: words(40) },
        { ...entry, title: endless(), dates: endless(), lines: [endless()] },
      ],
    },
    {
      type: "table",
      columns: [words(1), words(1)],
      rows: [
        [words(1), long()],
        [endless(), words(1)],
      ],
    },
    { type: "table", columns: [long()], rows: several(10, () => [words(60)]) },
    { type: "table", role: "contact", columns: [], rows: [[words(1), words(1)]] },
    { type: "entries", role: "contact", items: [{ ...entry, title: words(2), lines: [words(3)] }] },
    { type: "table", columns: [], rows: [several(12, () => words(1))] },
  ];
  const doc = resumeOf(...sections.map((changes) => section({ title: words(1), column, ...changes })));
  return { ...doc, identity: { name: endless(), headline: long() } };
}

const lettersOf = (text: string) =>
  text
    .normalize("NFKC")
    .toLowerCase()
    .replace(/[^a-z]/g, "");

/** The made-up words of a résumé that a text lacks, wherever lines and pages have broken them. */
export function wordsMissing(doc: ResumeDoc, text: string): string[] {
  const found = new Set(lettersOf(text).match(WORD));
  return (JSON.stringify(doc).match(WORD) ?? []).filter((word) => !found.has(word));
}
