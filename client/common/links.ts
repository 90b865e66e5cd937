/**
 * A link made from data (a posting, a promotion, a contact) is followed only when it leads to the web or to a path
 * of this site; anything else counts as missing.
 */
export function safeHref(value: unknown): string | undefined {
  if (typeof value !== "string") return undefined;
  const text = value.trim();
  if (/^\/(?![/\\])/.test(text)) return text;
  try {
    const address = new URL(text);
    return address.protocol === "https:" || address.protocol === "http:" ? text : undefined;
  } catch {
    return undefined;
  }
}
