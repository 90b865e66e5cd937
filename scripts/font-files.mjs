// Fonts that are asked for under fixed names.
export function fontFiles() {
  return [];
}
