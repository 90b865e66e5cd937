/** Texts in a row. What is empty or blank leaves no gap. */
export const joined = (parts: readonly (string | false | null | undefined)[], separator: string): string =>
  parts.filter((part) => part && /\S/.test(part)).join(separator);
