/*
 * Frames a résumé with its name, its date, the ways to save it and a notice on the PDF, above
 * whatever children it is given. The PDF state and action come from the caller and pass through to
 * each save row, so two rows share one busy flag and one notice. A document with letter text gets
 * a row with the letter and one without; otherwise a single row leads.
 */
import type { ReactNode, RefCallback } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { ceDate, ceLetterText } from "../../kit/career/texts";
import { CeCopy } from "../../kit/career/widgets";
import { Notice } from "../../kit/notice/Notice";
import { Card, Stack } from "../../kit/page/layout";
import { WordedHint } from "../changes/WordedHint";
import { textCopies } from "../save-copies";
import { DocumentName } from "./DocumentName";
import type { PdfDownload } from "./use-pdf-download";

interface SaveRowProps extends PdfDownload {
  del: Deliverable;
  heading?: string;
  /**
   * Counts as false when left out, so the single row of a document without letter text asks for no
   * letter.
   */
  withLetter?: boolean;
  /** Holds the card's main button. */
  leads?: boolean;
}

function SaveRow({ del, heading, withLetter = false, leads, pdf, downloadPdf }: SaveRowProps) {
  // The same flag goes to these copies and to `downloadPdf` below, which keeps the PDF, Word,
  // Markdown and copied text of one row in agreement about the letter.
  const { markdown, saveWord, saveMarkdown } = textCopies(del, withLetter);
  return (
    <fieldset className="ce-save-row">
      {heading && <legend className="upper dim">{heading}</legend>}
      <Button
        variant={leads ? "coral" : "ghost"}
        small
        icon="download"
        busy={pdf.busy}
        onClick={() => downloadPdf({ withLetter })}
      >
        PDF
      </Button>
      <Button variant="ghost" small translate="no" onClick={saveWord}>
        Word
      </Button>
      <Button variant="ghost" small onClick={saveMarkdown}>
        Markdown
      </Button>
      <CeCopy text={markdown} label="Copy all" />
    </fieldset>
  );
}

interface Props extends PdfDownload {
  del: Deliverable;
  onClose: () => void;
  /** Takes the place of the buttons that lead to the document's job. */
  jobTools: RefCallback<HTMLElement>;
  children: ReactNode;
}

/** The light frame of a résumé in the flow of a page: its name, and the ways to save it. */
export function ResumeCard({ onClose, jobTools, children, ...saving }: Props) {
  // `saving` is what remains of the props: the document, the PDF state and its action. A new prop
  // that is not picked off in the signature would be spread into the save rows too.
  const { del, pdf } = saving;
  return (
    <Card className="ce-doc" aria-label={del.title}>
      <div ref={jobTools} className="lay-row ce-doc-job" />
      <header className="ce-doc-head">
        <div>
          <DocumentName del={del} />
          <p className="ce-small" translate="no">
            {ceDate(del.created_at)}
          </p>
        </div>
        <Stack gap={2} className="ce-doc-saves">
          {ceLetterText(del) ? (
            <>
              <SaveRow {...saving} heading="With cover letter" withLetter leads />
              <SaveRow {...saving} heading="Resume only" />
            </>
          ) : (
            <SaveRow {...saving} leads />
          )}
          <WordedHint del={del} />
        </Stack>
        <IconButton label="Close" icon="x" onClick={onClose} />
      </header>
      <Notice kind={pdf.error ? "error" : "info"}>{pdf.text}</Notice>
      {children}
    </Card>
  );
}
