type DescriptionPart = { kind: "heading" | "bullet" | "text"; text: string };

const OPENING = /^about\s+(?:the\s+)?(?:role|job)$/i;
const HEADING =
  /^(?:what you['’]ll do|responsibilities|requirements|qualifications|about us|benefits|the role|your role|what we offer|who you are|skills)$/i;

/** A posting's text as headings, bullets and paragraphs. */
export function descriptionParts(text: string): DescriptionPart[] {
  const lines = text
    .split(/[\r\n]+/)
    .map((line) => line.trim())
    .filter(Boolean);
  if (OPENING.test(lines[0] ?? "")) lines.shift();
  return lines.map((line) => {
    if (HEADING.test(line)) return { kind: "heading", text: line };
    const bullet = /^[•*-]\s*(.*)$/.exec(line);
    return bullet ? { kind: "bullet", text: bullet[1] ?? "" } : { kind: "text", text: line };
  });
}
