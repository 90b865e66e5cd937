import type { JobRecord } from "../../core/contract/jobs";

/** Reads an address; an unreadable one gives nothing. */
export function parseAddress(text: string, base?: string): URL | undefined {
  try {
    return new URL(text, base);
  } catch {
    return undefined;
  }
}

/**
 * A link made from data (a posting, a promotion, a contact) is followed only when it leads to the web or to a path
 * of this site; anything else counts as missing.
 */
export function safeHref(value: unknown): string | undefined {
  if (typeof value !== "string") return undefined;
  const text = value.trim();
  if (/^\/(?![/\\])/.test(text)) return text;
  const protocol = parseAddress(text)?.protocol;
  return protocol === "https:" || protocol === "http:" ? text : undefined;
}

/** Where a job's posting can be read. A sample stands on no page. */
export const postingHref = ({ url, sample }: Pick<JobRecord, "url" | "sample">) => (sample ? undefined : safeHref(url));
