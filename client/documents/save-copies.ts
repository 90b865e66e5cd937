/*
 * Prepares the Word and Markdown copies of a document under one file name. The Markdown is built
 * at once, because the caller also needs it as text; the Word page is built only when saveWord
 * runs.
 */
import type { Deliverable } from "../../core/contract/deliverable";
import { ceDownload } from "../kit/career/bytes";
import { ceMdWithLetter, ceSlug } from "../kit/career/texts";
import { ceMarkdown } from "./text/markdown";
import { ceWordWithLetter, wordPage } from "./text/word";

/** A document's copies as text, with its cover letter in front or without. */
export function textCopies(deliverable: Deliverable, withLetter: boolean) {
  const name = ceSlug(deliverable.title) + (withLetter ? "-with-cover-letter" : "");
  const markdown = withLetter ? ceMdWithLetter(deliverable, ceMarkdown(deliverable)) : ceMarkdown(deliverable);
  return {
    markdown,
    saveWord: () =>
      ceDownload(
        `${name}.doc`,
        withLetter ? ceWordWithLetter(deliverable) : wordPage(deliverable),
        "application/msword",
      ),
    saveMarkdown: () => ceDownload(`${name}.md`, markdown, "text/markdown"),
  };
}
