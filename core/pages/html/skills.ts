/*
 * Draws a list of skills, languages or the like as HTML in one of five styles. skillUnits brings
 * plain strings and levelled items into one shape, lets styleFor replace a style that would not
 * suit them, and then draws them in groups. Each string it returns is one piece, and pages break
 * only between pieces.
 */
import { clamp } from "../../clamp";
import type { TemplateSpec } from "../../contract/design";
import type { LevelItem } from "../../contract/resume";
import { rtEsc, rtGroups } from "../../text/html";

interface Skill {
  label: string;
  /**
   * Null means that no level was given; 0 is a level like any other.
   */
  level: number | null;
  note: string;
  /**
   * Attributes by which the page finds the item again. They begin with a space, so they can follow
   * a tag name or a class directly.
   */
  marks: string;
}

function skillsOf(items: readonly (string | LevelItem)[]): Skill[] {
  // The index is taken before blank labels are dropped, so it still names the item's place in the
  // section: of "A", "", "B" the last keeps 2.
  const skills = items.map((item, index) =>
    typeof item === "string"
      ? { label: item, level: null, note: "", marks: ` data-rt-i="${index}"` }
      : { ...item, marks: ` data-rt-i="${index}" data-rt-k="label"` },
  );
  return skills.filter(({ label }) => label.trim());
}

/** Measures without levels say nothing, and one flowing line breaks poorly in a narrow column. */
function styleFor(
  wanted: TemplateSpec["skills"],
  skills: readonly Skill[],
  inSidebar: boolean,
): TemplateSpec["skills"] {
  if (wanted === "inline" && inSidebar) return "tags";
  const measured = wanted === "bars" || wanted === "dots";
  // One item with a level is enough to keep bars or dots for the whole list.
  if (measured && skills.every(({ level }) => level === null)) return inSidebar ? "list" : "tags";
  return wanted;
}

function withNote({ label, note }: Skill): string {
  return rtEsc(label) + (note && ` <span class="rt-note">${rtEsc(note)}</span>`);
}

function bar(skill: Skill): string {
  // Without a level the row has no bar. A level of 0 still draws 4 percent, so that the bar can be
  // seen.
  const level = skill.level === null ? "" : `<i><b style="width:${clamp(skill.level, 4, 100)}%"></b></i>`;
  const note = skill.note && `<span class="rt-note">${rtEsc(skill.note)}</span>`;
  return `<div class="rt-bar"${skill.marks}><div class="rt-bar-row"><span>${rtEsc(skill.label)}</span>${note}</div>${level}</div>`;
}

const DOTS = 5;

function dotRow(skill: Skill): string {
  // Twenty points light one dot: 50 gives 2.5 and rounds to 3, while 9 gives 0.45 and lights none.
  // A missing level in a mixed list shows five unlit dots.
  const lit = Math.round((skill.level ?? 0) / 20);
  const dots = Array.from({ length: DOTS }, (_, dot) => (dot < lit ? '<i class="on"></i>' : "<i></i>"));
  return `<div class="rt-dotrow"${skill.marks}><span>${withNote(skill)}</span><span class="rt-dots">${dots.join("")}</span></div>`;
}

/** Skill-like items in the design's style, cut where a page may break. */
export function skillUnits(
  items: readonly (string | LevelItem)[],
  wanted: TemplateSpec["skills"],
  inSidebar: boolean,
): string[] {
  const skills = skillsOf(items);
  if (!skills.length) return [];
  const wrapped = (className: string, group: readonly Skill[], draw: (skill: Skill) => string) =>
    `<div class="${className}">${group.map(draw).join("")}</div>`;
  switch (styleFor(wanted, skills, inSidebar)) {
    case "bars":
      return rtGroups(skills, 6).map((group) => wrapped("rt-bars", group, bar));
    case "dots":
      return rtGroups(skills, 6).map((group) => wrapped("rt-dotrows", group, dotRow));
    case "list": {
      const className = inSidebar ? "rt-list rt-list-plain" : "rt-list";
      return rtGroups(skills, inSidebar ? 14 : 6).map(
        (group) =>
          `<ul class="${className}">${group.map((skill) => `<li${skill.marks}>${withNote(skill)}</li>`).join("")}</ul>`,
      );
    }
    case "inline": {
      // A space joins the spans, and the whole line is one piece, however many skills it holds.
      const spans = skills.map((skill) => {
        const note = skill.note && ` (${rtEsc(skill.note)})`;
        return `<span${skill.marks}>${rtEsc(skill.label)}${note}</span>`;
      });
      return [`<p class="rt-inline">${spans.join(" ")}</p>`];
    }
    default:
      return [wrapped("rt-tags", skills, (skill) => `<span class="rt-tag"${skill.marks}>${withNote(skill)}</span>`)];
  }
}
