import type { ChangePriority } from "../../../core/contract/tailoring";
import { useLang } from "../../common/lang";

type Levels = Record<ChangePriority["level"], { label: string; group: string; tone: string }>;

/** How a change's level is named by itself and above its group, the weightiest first. */
export function useLevels(): Levels {
  // The dictionary knows "Polish" as a language.
  const polish = useLang() === "en" ? "Polish" : "Finishing touch";
  return {
    high: { label: "High", group: "High priority", tone: "coral" },
    medium: { label: "Medium", group: "Worth doing", tone: "amber" },
    low: { label: polish, group: polish, tone: "" },
  };
}
