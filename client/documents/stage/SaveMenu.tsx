/*
 * Offers a document as PDF, Word, Markdown or clipboard text, once for each group that groupsOf
 * returns. The PDF goes through the caller's downloadPdf, while the other three come from
 * textCopies. Each choice passes through choose, which closes the menu before the saving starts.
 */
import { useEffect, useRef, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { copyText } from "../../common/files";
import { followOpenMenu } from "../../common/open-menu";
import { Button } from "../../kit/buttons/Button";
import { ceLetterText } from "../../kit/career/texts";
import { textCopies } from "../save-copies";
import type { PdfDownload } from "../viewer/use-pdf-download";

interface Group {
  heading?: string;
  /**
   * Also serves as the React key of the group, so two groups of one menu need different hints.
   */
  pdfHint: string;
  withLetter: boolean;
}

/**
 * A document with letter text gets two groups, letter with resume and resume alone. Any other gets
 * a single group without a heading, and its PDF hint depends on the kind.
 */
function groupsOf(del: Deliverable): Group[] {
  if (ceLetterText(del)) {
    return [
      { heading: "Cover letter + resume", pdfHint: "letter first", withLetter: true },
      { heading: "Resume only", pdfHint: "this design", withLetter: false },
    ];
  }
  return [
    {
      pdfHint: del.kind === "recruiter_resume" ? "this design, selectable text" : "for applications",
      withLetter: false,
    },
  ];
}

/** "Save as" with every form that the document can leave in. */
export function SaveMenu({ del, pdf, downloadPdf }: PdfDownload & { del: Deliverable }) {
  const box = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    // The function that followOpenMenu returns is the effect's cleanup, so the following ends when
    // the menu closes or the component goes away.
    if (isOpen && box.current) return followOpenMenu(box.current, () => setOpen(false));
  }, [isOpen]);

  function choices({ pdfHint, withLetter }: Group) {
    // Runs while the open menu renders, so the Markdown file and the clipboard receive the same
    // finished text.
    const { markdown, saveWord, saveMarkdown } = textCopies(del, withLetter);
    return [
      { label: "PDF", hint: pdfHint, save: () => downloadPdf({ withLetter }) },
      { label: "Word", hint: ".doc", save: saveWord, isName: true },
      { label: "Markdown", hint: ".md", save: saveMarkdown, isName: true },
      { label: "Copy all text", hint: "clipboard", save: () => copyText(markdown) },
    ];
  }

  // The clicked item disappears with the menu, and the keyboard focus would be lost with it. It is
  // therefore put back on the "Save as" button before the save begins.
  function choose(save: () => unknown) {
    setOpen(false);
    button.current?.focus();
    save();
  }

  return (
    <div ref={box} className="ce-save">
      <Button
        ref={button}
        variant="coral"
        small
        icon="download"
        busy={pdf.busy}
        title="Save a copy"
        aria-haspopup="menu"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        Save as
      </Button>
      {isOpen && (
        <div className="ce-save-menu" role="menu" aria-label="Save as">
          {groupsOf(del).map((group) => (
            <fieldset key={group.pdfHint}>
              {group.heading && <legend className="upper dim">{group.heading}</legend>}
              {choices(group).map(({ label, hint, save, isName }) => (
                <button
                  key={label}
                  type="button"
                  role="menuitem"
                  translate={isName ? "no" : undefined}
                  onClick={() => choose(save)}
                >
                  <span>{label}</span> <small>{hint}</small>
                </button>
              ))}
            </fieldset>
          ))}
        </div>
      )}
    </div>
  );
}
