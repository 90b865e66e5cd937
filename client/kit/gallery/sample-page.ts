/** A stand-in for a résumé page: the same text in the old and the new design. */
export function samplePage(accent: string, font: string): string {
  const lines = Array.from({ length: 14 }, (_, line) => {
    const length = 640 - ((line * 83) % 190);
    return `<rect x="70" y="${300 + line * 48}" width="${length}" height="14" rx="7" fill="#d8d4cd"/>`;
  });
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 794 1123"><rect width="794" height="1123" fill="#fff"/><rect width="794" height="18" fill="${accent}"/><text x="70" y="150" font-size="62" font-weight="700" font-family="${font}">Mara Lind</text><text x="70" y="205" font-size="28" fill="${accent}" font-family="${font}">Product manager</text>${lines.join("")}</svg>`,
  )}`;
}
