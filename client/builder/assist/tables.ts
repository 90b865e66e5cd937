/*
 * Fixed tables behind the assistant's controls: the rewrites it offers, the toolbox in its groups,
 * the ranges of the spacing sliders and the text colours. The rewrites are written once and serve
 * both as a list of their own and as the first group of the toolbox, so a row added there turns up
 * in both.
 */
import type { AssistOp } from "../../../core/contract/assist";
import type { IconName } from "../../kit/icons";

interface Tool<Id> {
  id: Id;
  label: string;
  icon: IconName;
}

export const ZM_ASSIST_OPS: readonly Tool<AssistOp>[] = [
  { id: "rewrite", label: "Rewrite", icon: "pencil" },
  { id: "shorter", label: "Shorter", icon: "minus" },
  { id: "stronger", label: "Stronger", icon: "bolt" },
  { id: "plainer", label: "Plainer", icon: "eye" },
  { id: "fix", label: "Fix typos", icon: "check" },
];

/**
 * Takes in `AssistOp`, which is what lets the list of rewrites stand among the other tools. The
 * rest are no rewrites, so code that gets a `ToolId` has to tell the two apart before it asks for
 * one.
 */
export type ToolId = AssistOp | "suggest" | "spacing" | "colour" | "locate" | "mark" | "clear";

export const ZM_ASSIST_TOOLS: readonly { label: string; tools: readonly Tool<ToolId>[] }[] = [
  { label: "Writing", tools: ZM_ASSIST_OPS },
  { label: "From your evidence", tools: [{ id: "suggest", label: "Suggest replacements", icon: "sparkle" }] },
  {
    label: "The page",
    tools: [
      { id: "spacing", label: "Spacing and margins", icon: "sliders" },
      { id: "colour", label: "Text colour", icon: "grid" },
    ],
  },
  {
    label: "This field",
    tools: [
      { id: "locate", label: "Edit by hand", icon: "arrowR" },
      { id: "mark", label: "Mark it", icon: "check" },
      { id: "clear", label: "Clear the marks", icon: "x" },
    ],
  },
];

/** Each writes one key of the theme; `usual` is shown while the theme has none. */
export const ZM_ASSIST_SPACE = [
  { key: "pageMargin", label: "Page margin", min: 8, max: 28, step: 1, unit: "mm", usual: 16 },
  { key: "sectionGap", label: "Space between sections", min: 0, max: 14, step: 0.5, unit: "mm", usual: 5 },
  { key: "lineHeight", label: "Line height", min: 1, max: 1.8, step: 0.05, unit: "×", usual: 1.3 },
] as const;

export const ZM_ASSIST_INK = ["#121211", "#1f3a5f", "#1f6e49", "#7a2e2e", "#4b3f72", "#8a6a1f", "#e8543f", "#56544f"];
