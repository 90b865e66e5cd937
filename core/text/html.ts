const REFERENCES: Readonly<Record<string, string>> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};

export function rtEsc(text: string): string {
  return text.replace(/[&<>"']/g, (character) => REFERENCES[character] ?? character);
}

/** Consecutive groups of n; the last may be shorter. */
export function rtGroups<Item>(list: readonly Item[], n: number): Item[][] {
  return Array.from({ length: Math.ceil(list.length / n) }, (_, group) => list.slice(group * n, (group + 1) * n));
}

/** "sideBg" as "side-bg". */
export function rtKebab(name: string): string {
  return name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);
}

const LABEL_WORDS = 6;

/** The few words that open a line, up to their colon, in bold. */
export function withBoldLabel(text: string): string {
  const [, label = "", space = "", rest = ""] = /^([^:\n\r]{2,42}:)(\s+)(\S[\s\S]*)$/.exec(text) ?? [];
  if (!label || label.trim().split(/\s+/).length > LABEL_WORDS) return rtEsc(text);
  return `<b class="rt-lbl">${rtEsc(label)}</b>${space}${rtEsc(rest)}`;
}
