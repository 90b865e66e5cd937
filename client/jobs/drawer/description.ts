type DescriptionPart = { kind: "heading" | "bullet" | "text"; text: string };

const OPENING = /^about\s+(?:the\s+)?(?:role|job)$/i;
const HEADING =
  /^(?:what you['’]ll do|responsibilities|requirements|qualifications|about us|benefits|the role|your role|what we offer|who you are|skills)$/i;
const BULLET = /^[•*-]\s*(.*)$/;
/** In any language a few words above a list head it. */
const FEW_WORDS = /^[^\d.!?]{2,45}$/;

/** A posting's text as headings, bullets and paragraphs. */
export function descriptionParts(text: string): DescriptionPart[] {
  const lines = text
    .split(/[\r\n]+/)
    .map((line) => line.trim())
    .filter(Boolean);
  if (OPENING.test(lines[0] ?? "")) lines.shift();
  return lines.map((line, at) => {
    const bullet = BULLET.exec(line);
    if (bullet) return { kind: "bullet", text: bullet[1] ?? "" };
    const headsList = FEW_WORDS.test(line) && BULLET.test(lines[at + 1] ?? "");
    return { kind: headsList || HEADING.test(line) ? "heading" : "text", text: line };
  });
}
