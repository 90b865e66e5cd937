import phrases from "../../ats/phrases.json";
import type { AtsCheckItem } from "../../contract/ats";
import type { Severity } from "../../contract/findings";
import type { PriorityIssue } from "../../contract/workspace";
import type { LanguageCode } from "../../text/language";

export type MeasuredItem = Pick<AtsCheckItem, "group" | "label" | "status" | "detail" | "fix">;

/** What keeps a system from reading weighs more than wording, on which our own findings say more. */
const SEVERITIES: Record<AtsCheckItem["group"], Record<"fail" | "warn", Severity>> = {
  readable: { fail: "critical", warn: "medium" },
  structure: { fail: "high", warn: "medium" },
  content: { fail: "medium", warn: "low" },
};

const PHRASES = new Map<string, readonly string[]>(Object.entries(phrases));
const NUMBER = /\d+/g;

/** The check speaks English, and has the page's phrases for its sentences. */
export function translated(english: string, language: LanguageCode): string | undefined {
  if (language === "en") return english;
  const column = language === "de" ? 0 : 1;
  const numbers = english.match(NUMBER) ?? [];
  const phrase = PHRASES.get(english) ?? PHRASES.get(english.replace(NUMBER, "{n}"));
  return phrase?.[column]?.replaceAll("{n}", (gap) => numbers.shift() ?? gap);
}

export function measuredIssues(items: readonly MeasuredItem[], language: LanguageCode): PriorityIssue[] {
  return items.flatMap(({ group, label, status, detail, fix }) => {
    if (status === "pass") return [];
    return {
      severity: SEVERITIES[group][status],
      title: translated(label, language) ?? label,
      // Title and fix say enough where the measurement has no phrase of its own.
      detail: translated(detail, language) ?? "",
      fix: translated(fix, language) ?? fix,
      source: "ats_check",
    };
  });
}
