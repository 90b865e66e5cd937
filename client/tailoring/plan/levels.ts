import type { ChangePriority } from "../../../core/contract/tailoring";

/** How a change's level is named by itself and above its group, the weightiest first. */
export const LEVELS: Readonly<Record<ChangePriority["level"], { label: string; group: string; tone: string }>> = {
  high: { label: "High", group: "High priority", tone: "coral" },
  medium: { label: "Medium", group: "Worth doing", tone: "amber" },
  low: { label: "Polish", group: "Polish", tone: "" },
};
