/**
 * The web view's own question boxes: they block everything until they are answered. They are not part of the page,
 * so their texts are translated here and not by the painting of the page.
 */
function translated(text: string): string {
  return window.ZMI18N?.t(text) ?? text;
}

export function confirmed(...sentences: string[]): boolean {
  return window.confirm(sentences.map(translated).join(" "));
}

/** The trimmed answer; empty when the person cancels. */
export function answerTo(question: string): string {
  return window.prompt(translated(question))?.trim() ?? "";
}
