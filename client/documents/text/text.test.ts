/*
 * Checks the text forms of a document, Markdown and the Word page with its letter, by comparing
 * strings. The samples carry the edge cases: blank skills, missing steps, and letters with
 * characters that HTML or string replacement would treat specially.
 */
import { expect, test } from "vitest";
import { documentOf, resumeContent, STORY } from "../testing/documents";
import { ceCvMarkdown } from "./cv-markdown";
import { ceMarkdown } from "./markdown";
import { ceWordWithLetter } from "./word";

test("a résumé's Markdown keeps its own headings, its ungrouped skills and certificates without a school", () => {
  // The blank skill has to vanish without leaving a second comma, and the label replaces only the
  // heading of the experience section.
  const cv = {
    ...resumeContent().cv,
    coreSkills: ["Rye", " ", "Spelt"],
    certifications: ["HACCP"],
    labels: { experience: "Beruf" },
  };
  // Splitting at blank lines makes each block one entry, so the single line break between a role
  // and its place stays visible.
  expect(ceCvMarkdown(cv).split("\n\n")).toEqual([
    "# Mara Ellison",
    "**Baker**",
    "## Core Competencies",
    "Rye, Spelt",
    "## Beruf",
    "### Head baker — Kornhaus\nLeeds · 2019 – 2024",
    "- Led a team of five bakers",
    "## Education / Certifications",
    "- HACCP",
  ]);
});

test("groups of skills do not run into each other", () => {
  expect(ceCvMarkdown({ coreSkills: ["Bread: Rye, Spelt", "Tools: Excel"] })).toContain("- Bread: Rye, Spelt\n- Tools");
});

test("a story's Markdown leaves out the step that is missing", () => {
  expect(ceMarkdown(documentOf("interview_stories", { stories: [STORY] }))).toContain(
    "**Action:** Baked to the day's forecast.\n\nFollow-up questions: Who helped? · What failed?",
  );
});

test("the Word file has the letter first, escaped and as it was typed", () => {
  const withLetter = (text: string, html: string) =>
    ceWordWithLetter(documentOf("tailored_resume", resumeContent(), { html, coverLetter: { text } }));
  const page = '<html><BODY style="margin:0"><h1>Mara</h1></BODY></html>';
  // The styles are stripped to compare structure only. "$&" would insert the matched text if the
  // letter were put in with a plain string replacement; here it must survive, escaped as "$&amp;".
  // Several blank lines make one paragraph break and a single line break becomes a br.
  const written = withLetter("Dear <b> $& team,\n\n\n\nRegards\nMara", page).replace(/ style="[^"]*"/g, "");
  expect(written).toBe(
    '<html><BODY><div><p>Dear &lt;b&gt; $&amp; team,</p><p>Regards<br>Mara</p></div><br clear="all"><h1>Mara</h1></BODY></html>',
  );
  // A letter of nothing but white space adds no page and no page break.
  expect(withLetter(" \n ", page)).toBe(page);
  // Without a body tag the letter goes to the very start.
  expect(withLetter("Hello", "<h1>Mara</h1>")).toMatch(/^<div.*Hello.*<h1>Mara<\/h1>$/);
});
