import type { Deliverable } from "../../core/contract/deliverable";
import { ceDownload } from "../kit/career/bytes";
import { ceMdWithLetter, ceSlug } from "../kit/career/texts";
import { ceMarkdown } from "./text/markdown";
import { ceWordWithLetter, wordPage } from "./text/word";

/** A document's copies as text, with its cover letter in front or without. */
export function textCopies(del: Deliverable, withLetter: boolean) {
  const name = ceSlug(del.title) + (withLetter ? "-with-cover-letter" : "");
  const markdown = withLetter ? ceMdWithLetter(del, ceMarkdown(del)) : ceMarkdown(del);
  return {
    markdown,
    saveWord: () => ceDownload(`${name}.doc`, withLetter ? ceWordWithLetter(del) : wordPage(del), "application/msword"),
    saveMarkdown: () => ceDownload(`${name}.md`, markdown, "text/markdown"),
  };
}
