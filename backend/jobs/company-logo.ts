/** Ground, figure and accent of a mark. */
const COLOURS = [
  ["#1f3a5f", "#f4efe6", "#f2a65a"],
  ["#0f766e", "#ecfdf5", "#fcd34d"],
  ["#b4532a", "#fff7ed", "#1f2937"],
  ["#3b2f63", "#f5f3ff", "#f472b6"],
  ["#14532d", "#f0fdf4", "#a3e635"],
  ["#f4c95d", "#1f2937", "#b4532a"],
  ["#e8ece4", "#24492e", "#d97757"],
  ["#7a1f3d", "#fff1f2", "#fda4af"],
  ["#dbe7f3", "#1e4e8c", "#ef6f53"],
  ["#222831", "#eeeeee", "#00adb5"],
  ["#f7e7dc", "#8a3b12", "#2f6f6d"],
  ["#2563a8", "#ffffff", "#ffd166"],
] as const;

/** Figures on a square of 64; `F` is the figure's colour and `A` the accent. */
const FIGURES = [
  '<circle cx="26" cy="32" r="13" fill="F"/><circle cx="40" cy="32" r="13" fill="A" fill-opacity=".85"/>',
  '<path d="M14 46V34h9v12zM27.5 46V25h9v21zM41 46V16h9v30z" fill="F"/><path d="M41 16h9v9h-9z" fill="A"/>',
  '<path d="M16 48C16 26 28 16 48 16c0 20-10 32-32 32z" fill="F"/><path d="M16 48 38 26" stroke="A" stroke-width="4"/>',
  '<path d="M14 38a18 18 0 0 1 36 0z" fill="A"/><path d="M12 42h40v5H12z" fill="F"/>',
  '<path d="M32 12 52 32 32 52 12 32z" fill="F"/><path d="M32 24l8 8-8 8-8-8z" fill="A"/>',
  '<path d="M10 27q11-10 22 0t22 0M10 39q11-10 22 0t22 0" fill="none" stroke="F" stroke-width="6"/>',
  '<circle cx="32" cy="32" r="16" fill="none" stroke="F" stroke-width="7"/><circle cx="44" cy="20" r="6" fill="A"/>',
  '<path d="M10 48 27 18l17 30z" fill="F"/><path d="M32 48l11-18 11 18z" fill="A"/>',
  '<path d="M14 14h17v17H14zM33 33h17v17H33z" fill="F"/><circle cx="41.5" cy="22.5" r="8.5" fill="A"/>',
  '<path d="M14 14h18a18 18 0 0 1-18 18zM50 50H32a18 18 0 0 1 18-18z" fill="F"/><path d="M32 32h18V14a18 18 0 0 0-18 18z" fill="A"/>',
  '<path d="M14 20h36M14 32h22M14 44h30" fill="none" stroke="F" stroke-width="7"/><circle cx="46" cy="32" r="5" fill="A"/>',
  '<path d="M32 12a20 20 0 1 0 20 20H32z" fill="F"/><path d="M36 12a16 16 0 0 1 16 16H36z" fill="A"/>',
] as const;

/** The mark of an invented company: always the same for its name, and free of anything the name holds. */
export function companyLogo(name: string): string {
  // An empty name skips the loop and keeps 17, so it gets a mark as well.
  let mixed = 17;
  // Works by whole code points, so a letter outside the basic plane counts once. `Math.imul` may
  // give a negative number, and `>>> 0` brings it back to 0 or above, as an index needs. For "A"
  // it is 17 * 31 + 65 = 592.
  for (const letter of name) mixed = (Math.imul(mixed, 31) + (letter.codePointAt(0) ?? 0)) >>> 0;
  // 592 % 12 = 4 picks the fifth row. Adding, removing or moving rows in either table changes the
  // marks that companies already have.
  const [ground, figure, accent] = COLOURS[mixed % COLOURS.length] ?? COLOURS[0];
  // Uses what the division by the number of colours leaves over, so that the drawing does not hang
  // on the colours: 592 / 12 is 49 whole, and 49 % 12 = 1 picks the second figure. Twelve by
  // twelve gives 144 marks.
  const drawing = FIGURES[Math.floor(mixed / COLOURS.length) % FIGURES.length] ?? FIGURES[0];
  // The quotes are part of the search, so only attributes whose whole value is F or A change,
  // never a letter within path data.
  const coloured = drawing.replaceAll('"F"', `"${figure}"`).replaceAll('"A"', `"${accent}"`);
  // The ground comes first because SVG paints in order and the figure has to lie on top.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" rx="12" fill="${ground}"/>${coloured}</svg>`;
}
