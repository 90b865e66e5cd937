import { RT_ENUMS, type TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc } from "../../../core/contract/resume";
import { rtPick } from "../../../core/contract/values";
import { columnsOf } from "../../../core/pages/html/sections";
import { unitsOf } from "../../../core/pages/html/units";

/** What skills wear that a style cannot draw, such as bars without a level. */
const FALLBACKS = ["tags", "list"] as const;

/** The style in which the pages show the skills when their design asks for the given one. */
export function shownSkillStyle(asked: unknown, design: TemplateSpec, doc: ResumeDoc): TemplateSpec["skills"] {
  const { main, side } = columnsOf(doc.sections, design);
  const drawnIn = (skills: TemplateSpec["skills"]) =>
    [main, side]
      .flatMap((column) => column.flatMap(({ section }) => unitsOf(section, { ...design, skills }, column === side)))
      .join("");
  const style = rtPick(asked, RT_ENUMS.skills, "tags");
  const drawn = drawnIn(style);
  return FALLBACKS.find((fallback) => drawnIn(fallback) === drawn) ?? style;
}
