/** A posting's text in one line, without the heading that every posting begins with. */
export function jobPreview(text: string | undefined): string {
  return (text ?? "")
    .replace(/^\s*about\s+(?:the\s+)?(?:role|job)\s*/i, "")
    .replace(/\s*[•*]\s*/g, " · ")
    .replace(/\s+/g, " ")
    .trim();
}
