import { readdirSync } from "node:fs";
import { testResume } from "../../evidence/testing/facts";

export const TODAY = new Date("2026-03-02T09:00:00Z");

/** The one with the most to say: three roles, ten lines, every section. */
export const MARA = testResume("../mara-lindqvist");

/** Every test résumé, by its name. */
export const PEOPLE: [name: string, text: string][] = [
  ["mara-lindqvist", MARA],
  ...readdirSync(new URL("../../ats/testing/resumes", import.meta.url))
    .flatMap((file) => (file.endsWith(".txt") ? file.slice(0, -".txt".length) : []))
    .map((name): [string, string] => [name, testResume(name)]),
];
