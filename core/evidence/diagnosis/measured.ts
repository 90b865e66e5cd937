import phrases from "../../ats/phrases.json";
import type { AtsCheckItem } from "../../contract/ats";
import type { Severity } from "../../contract/findings";
import type { PriorityIssue } from "../../contract/workspace";
import type { LanguageCode } from "../../text/language";

export type MeasuredItem = Pick<AtsCheckItem, "id" | "label" | "status" | "detail" | "fix">;

interface Weight {
  fail?: Severity;
  warn: Severity;
  mendedBy?: PriorityIssue["mendedBy"];
}

/** What keeps a system from reading the file. Of the words our own findings say more than a count does. */
const WEIGHTS: Partial<Record<string, Weight>> = {
  text_layer: { fail: "critical", warn: "medium", mendedBy: "writer" },
  columns: { fail: "high", warn: "medium", mendedBy: "writer" },
  tables: { warn: "medium", mendedBy: "writer" },
  header_footer: { fail: "high", warn: "medium", mendedBy: "writer" },
  glyphs: { fail: "medium", warn: "low", mendedBy: "writer" },
  sections: { fail: "medium", warn: "low", mendedBy: "writer" },
};

const PHRASES = new Map<string, readonly string[]>(Object.entries(phrases));
const NUMBER = /\d+/g;
/** "No heading found for {n}. …": here the gap holds words, which are a phrase themselves. */
const AROUND_A_NAME = [...PHRASES].flatMap(([english, words]) => {
  const [before, after, ...more] = english.split("{n}");
  return before && after && !more.length ? [[before, after, words] as const] : [];
});

/** The check speaks English, and has the page's phrases for its sentences. */
export function translated(english: string, language: LanguageCode): string | undefined {
  if (language === "en") return english;
  const column = language === "de" ? 0 : 1;
  const numbers = english.match(NUMBER) ?? [];
  const phrase = PHRASES.get(english) ?? PHRASES.get(english.replace(NUMBER, "{n}"));
  if (phrase) return phrase[column]?.replaceAll("{n}", (gap) => numbers.shift() ?? gap);
  for (const [before = "", after = "", words] of AROUND_A_NAME) {
    const name = english.slice(before.length, -after.length);
    const own = PHRASES.get(name)?.[column];
    if (own && english === before + name + after) return words[column]?.replace("{n}", own);
  }
  return undefined;
}

export function measuredIssues(items: readonly MeasuredItem[], language: LanguageCode): PriorityIssue[] {
  return items.flatMap(({ id, label, status, detail, fix }) => {
    const weight = WEIGHTS[id];
    const severity = status === "pass" ? undefined : weight?.[status];
    if (!severity) return [];
    return {
      severity,
      title: translated(label, language) ?? label,
      // Title and fix say enough where the measurement has no phrase of its own.
      detail: translated(detail, language) ?? "",
      fix: translated(fix, language) ?? fix,
      source: "ats_check",
      ...(weight?.mendedBy && { mendedBy: weight.mendedBy }),
    };
  });
}
