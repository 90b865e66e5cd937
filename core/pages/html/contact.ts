import type { TemplateSpec } from "../../contract/design";
import type { ResumeSection } from "../../contract/resume";
import { rtEsc } from "../../text/html";
import { rtIcon, rtIconFor } from "../contact-icons";

interface Pair {
  label: string;
  value: string;
  /** The position of the value in its section's items. */
  index: number;
  /** Label and value are fields of one item, not lines of their own. */
  fields: boolean;
  /** The item's section, where that is not the one around it. */
  section?: number;
}

const LABEL = /^[A-Za-z\u00C0-\u017E][A-Za-z\u00C0-\u017E .&/()-]{0,27}$/;

/** Older documents keep label and value as alternate lines. Nothing unless every other line reads as a label. */
export function rtPairsFromLines(items: readonly string[]): Pair[] | null {
  const lines = items.flatMap((item, index) => (item.trim() ? [{ text: item.trim(), index }] : []));
  if (lines.length < 4 || lines.length % 2) return null;
  const pairs: Pair[] = [];
  for (let at = 0; at < lines.length; at += 2) {
    const [label, value] = [lines[at], lines[at + 1]];
    if (!label || !value || !LABEL.test(label.text) || /[.,]$/.test(label.text)) return null;
    pairs.push({ label: label.text, value: value.text, index: value.index, fields: false });
  }
  return pairs;
}

/** Contact details stand in the head as plain texts. Jobs, levels or a table under that role stay a section. */
export function isContactDetails({ role, type, items }: ResumeSection): boolean {
  if (role !== "contact" || type === "table") return false;
  return type === "pairs" || items.every((item) => typeof item === "string");
}

export function rtContactPairs(section: ResumeSection): Pair[] {
  if (section.type === "pairs") return section.items.map((item, index) => ({ ...item, index, fields: true }));
  const lines = section.items.map((item) => (typeof item === "string" ? item : ""));
  return rtPairsFromLines(lines) ?? lines.map((value, index) => ({ label: "", value, index, fields: false }));
}

export function pairsHtml(pairs: readonly Pair[]): string {
  const span = (part: "label" | "value", pair: Pair) =>
    `<span class="rt-pair-${part}"${pair.fields ? ` data-rt-k="${part}"` : ""}>${rtEsc(pair[part])}</span>`;
  const rows = pairs.map(
    (pair) => `<div class="rt-pair"${itemMarks(pair)}>${pair.label && span("label", pair)}${span("value", pair)}</div>`,
  );
  return rows.length ? `<div class="rt-pairs">${rows.join("")}</div>` : "";
}

function itemMarks({ index, section }: Pair): string {
  return `${section === undefined ? "" : ` data-rt-s="${section}"`} data-rt-i="${index}"`;
}

export function contactHtml(items: readonly Pair[], style: TemplateSpec["contact"], inSidebar: boolean): string {
  const shown = items.filter(({ value }) => value.trim());
  if (!shown.length) return "";
  if (style === "pairs") return pairsHtml(shown);
  const marks = (item: Pair) => itemMarks(item) + (item.fields ? ' data-rt-k="value"' : "");
  if (style === "icons") {
    const rows = shown.map(
      (item) =>
        `<div class="rt-ic"${marks(item)}>${rtIcon(rtIconFor(item.label, item.value))}<span>${rtEsc(item.value)}</span></div>`,
    );
    return `<div class="rt-icons">${rows.join("")}</div>`;
  }
  const [list, tag] = style === "inline" && !inSidebar ? ["rt-contact-inline", "span"] : ["rt-lines", "div"];
  return `<div class="${list}">${shown.map((item) => `<${tag}${marks(item)}>${rtEsc(item.value)}</${tag}>`).join("")}</div>`;
}
