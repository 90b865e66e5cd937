/*
 * Turns each type of section into HTML pieces that are laid out one after another. unitsOf chooses
 * the drawing by the section's type, and for some types also by its role, the design and the
 * column; skills, contacts, entries and tables go on to their own functions. Pieces must each be
 * complete markup, since a page may end after any of them. The data-rt attributes carry positions
 * in the section's own data, which must not restart from one piece to the next.
 */
import type { TemplateSpec } from "../../contract/design";
import type { EntryItem, ResumeSection, TableSection } from "../../contract/resume";
import { entryHead, isPlainHead } from "../../resume/entry-head";
import { printedLines } from "../../resume/entry-lines";
import { rtEsc, rtGroups, withBoldLabel } from "../../text/html";
import { contactHtml, pairsHtml, rtContactPairs, rtPairsFromLines } from "./contact";
import { skillUnits } from "./skills";

/**
 * Roles whose plain lists may be drawn in the design's skill style.
 */
const SKILL_ROLES = ["skills", "languages", "interests"];

const LONGEST_NAME = 45;
/** "Languages: German, English" is a line with a label, and no name that a box or a bar could hold. */
const isName = (text: string) => text.length <= LONGEST_NAME && !/^[^:,]{2,45}: /.test(text);

/** An entry of up to this many lines stays whole. */
const WHOLE_ENTRY_LINES = 7;

/** What a section prints, cut into the pieces between which a page may break. */
export function unitsOf(section: ResumeSection, design: TemplateSpec, inSidebar: boolean): string[] {
  // Both choices take raw text and return HTML, so the text must not be escaped before it gets
  // here.
  const line = design.inlineLabels === "bold" ? withBoldLabel : rtEsc;
  const { role } = section;
  switch (section.type) {
    case "text":
      return printedLines({ lines: section.items }).map(
        ({ text, index }) => `<p class="rt-text" data-rt-i="${index}">${line(text)}</p>`,
      );
    case "contact":
      return [contactHtml(rtContactPairs(section), design.contact, inSidebar)];
    case "pairs": {
      // Pairs with neither label nor value are dropped before counting, so blank ones cannot push
      // a short block over the limit of ten.
      const pairs = rtContactPairs(section).filter(({ label, value }) => (label + value).trim());
      if (role === "contact") return [contactHtml(pairs, design.contact, inSidebar)];
      return (pairs.length > 10 ? rtGroups(pairs, 4) : [pairs]).map(pairsHtml);
    }
    case "levels":
      return skillUnits(section.items, design.skills, inSidebar);
    case "tags":
      // Tags of a role outside the skills, unless it is "other", keep the look of tags whatever
      // style the design has for skills.
      return skillUnits(
        section.items,
        SKILL_ROLES.includes(role) || role === "other" ? design.skills : "tags",
        inSidebar,
      );
    case "list": {
      // Elsewhere short items are a list, however much every other one looks like a label.
      const pairs = role === "contact" ? rtPairsFromLines(section.items) : null;
      if (pairs) return [pairsHtml(pairs)];
      // A single item that is too long or opens with a label, such as "Languages: German,
      // English", sends the whole list to bullets.
      if (SKILL_ROLES.includes(role) && design.skills !== "list" && !inSidebar && section.items.every(isName)) {
        return skillUnits(section.items, design.skills, inSidebar);
      }
      const className = inSidebar ? "rt-list rt-list-plain" : "rt-list";
      // The narrow column gets larger groups, so its lists break in fewer places.
      return rtGroups(printedLines({ lines: section.items }), inSidebar ? 14 : 3).map((group) => {
        const items = group.map(({ text, index }) => `<li data-rt-i="${index}">${line(text)}</li>`);
        return `<ul class="${className}">${items.join("")}</ul>`;
      });
    }
    case "entries":
      return section.items.flatMap((entry, index) =>
        entryUnits(entry, index, isPlainHead(entry, section) ? "rt-entry-line" : "rt-entry-title", line, inSidebar),
      );
    case "table":
      return tableUnits(section);
  }
}

/**
 * Draws one entry as one or more pieces. The first carries the head and the dates; the later ones
 * are marked as continuations and hold lines only, but all bear the same entry index.
 */
function entryUnits(
  entry: EntryItem,
  index: number,
  look: string,
  line: (text: string) => string,
  inSidebar: boolean,
): string[] {
  const lines = printedLines(entry);
  const { key, title, below, dates } = entryHead(entry);
  // An entry with nothing but dates is still printed.
  if (!lines.length && !key && !dates.trim()) return [];
  // Seven lines stay together in the main column, eight are split; in the sidebar an entry is
  // never split. An entry without lines makes one empty group, without which its head would not be
  // printed.
  const groups = inSidebar || lines.length <= WHOLE_ENTRY_LINES ? [lines] : rtGroups(lines, 4);
  const date = dates && `<span class="rt-date" data-rt-k="dates">${rtEsc(dates)}</span>`;
  const name = key && `<span class="${look}" data-rt-k="${key}">${rtEsc(title)}</span>`;
  const org = below.length && `<div class="rt-entry-org" data-rt-k="org">${rtEsc(below.join(", "))}</div>`;
  // With nothing below the title, org is the number 0, and without the fallback to an empty string
  // that 0 would be printed.
  const head = `<div class="rt-entry-head">${name || ""}${date}</div>${org || ""}`;
  return groups.map((group, part) => {
    const items = group
      .map(
        ({ text, index: at, isMarked }) =>
          `<li data-rt-l="${at}"${isMarked ? "" : ' class="rt-bare"'}>${line(text)}</li>`,
      )
      .join("");
    const list = items && `<ul class="rt-list">${items}</ul>`;
    // The dates stand in both places; the style sheet shows the one that suits the design.
    return `<div class="rt-entry${part ? " rt-entry-cont" : ""}" data-rt-i="${index}"><div class="rt-date-col">${
      part ? "" : date
    }</div><div class="rt-entry-main">${part ? "" : head}${list}</div></div>`;
  });
}

/**
 * Rows are numbered and drawn before they are grouped, so the numbers run on through the pieces of
 * a long table. Each piece is a table of its own and repeats the column heads, so a continued
 * table can be read on the next page.
 */
function tableUnits({ columns, rows }: TableSection): string[] {
  const heads = columns.map((column) => `<th>${rtEsc(column)}</th>`).join("");
  // A table without columns gets no head at all.
  const head = heads && `<thead><tr>${heads}</tr></thead>`;
  const drawn = rows.map(
    (cells, index) => `<tr data-rt-i="${index}">${cells.map((cell) => `<td>${rtEsc(cell)}</td>`).join("")}</tr>`,
  );
  return rtGroups(drawn, 10).map((group) => `<table class="rt-table">${head}<tbody>${group.join("")}</tbody></table>`);
}
