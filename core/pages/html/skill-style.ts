import { RT_ENUMS, type TemplateSpec } from "../../contract/design";
import type { ResumeDoc } from "../../contract/resume";
import { columnsOf } from "./sections";
import { unitsOf } from "./units";

/**
 * Whether a page shows in which style its design draws skills. Most written résumés name them in lines, which look the
 * same in every style.
 */
export function takesSkillStyle(doc: ResumeDoc, design: TemplateSpec): boolean {
  const { main, side } = columnsOf(doc.sections, design);
  const drawnIn = (skills: TemplateSpec["skills"]) =>
    [main, side]
      .flatMap((column) => column.flatMap(({ section }) => unitsOf(section, { ...design, skills }, column === side)))
      .join("");
  return new Set(RT_ENUMS.skills.map(drawnIn)).size > 1;
}
