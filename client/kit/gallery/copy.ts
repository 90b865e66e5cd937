/** Puts a piece of code on the clipboard, so that a sample can be used where it was seen. */
export function copy(code: string): void {
  void navigator.clipboard.writeText(code);
}
