/*
 * Draws one résumé text as a card with its format, title, word count and up to three buttons, and
 * opens an editor beneath it on request. The text belongs to the parent: an edit goes out through
 * `onText` and shows once it comes back as `text`. The card's own state is whether the editor is
 * open, which also holds back the reading of name and headline until it is closed again.
 */
import { useState } from "react";
import { atsWords } from "../../../core/text/plain";
import { localNumber, useLang } from "../../common/lang";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";
import { Row, Stack } from "../../kit/page/layout";
import "./resume-card.css";
import { ceFormatOf } from "./resume-files";
import { useResumeSummary } from "./use-resume-summary";

interface Props {
  text: string;
  /**
   * Without one the format reads TEXT, and the name found in the text becomes the title.
   */
  fileName?: string | undefined;
  /** Where the text came from, in a few words. */
  source?: string;
  /**
   * Brings the button only; the editor opens beneath it only if `onText` is given too.
   */
  editable?: boolean;
  onText?: (text: string) => void;
  onReplace?: (() => void) | undefined;
  onRemove?: (() => void) | undefined;
  /**
   * Two cards on one page need different ones, or their editors would share an id.
   */
  idPrefix?: string;
}

/** A résumé that has been read, in two lines. */
export function CeResumeCard(props: Props) {
  const { text, fileName = "", source, editable, onText, onReplace, onRemove, idPrefix = "ce-resume" } = props;
  const [open, setOpen] = useState(false);
  useLang();
  // Not while it is being rewritten: every key would have it read again.
  const { name, headline } = useResumeSummary(text, !open);
  const words = atsWords(text).length;
  // With neither, the card says "Your resume", and only that wording is left open to page
  // translation.
  const title = fileName || name;
  // The name goes here only when the file name has taken the title: "cv.txt" is followed by "Mara
  // Berg, Warehouse Supervisor", while pasted text has the name as title and just the headline
  // here.
  const own = [fileName && name, headline].filter(Boolean).join(", ");
  const length = oneOrMany(words, "1 word", `${localNumber(words)} words`);
  const editorId = `${idPrefix}-text`;

  return (
    <Stack gap={3}>
      <div className="ce-rcard">
        <span className="ce-rdoc" translate="no">
          <span>{ceFormatOf(fileName)}</span>
        </span>
        <div>
          <strong className="ce-rcard-t" translate={title ? "no" : undefined} title={title}>
            {title || "Your resume"}
          </strong>
          <p className="ce-rcard-d">
            {own && <span translate="no" title={own}>{`${own}, `}</span>}
            {length}
            {source && ", "}
            {source}
          </p>
        </div>
        {(editable || onReplace || onRemove) && (
          <Row gap={2} className="ce-rcard-a">
            {editable && (
              <Button small aria-expanded={open} aria-controls={editorId} onClick={() => setOpen(!open)}>
                {open ? "Hide text" : "Edit text"}
              </Button>
            )}
            {onReplace && (
              <Button small variant="ghost" onClick={onReplace}>
                Replace
              </Button>
            )}
            {onRemove && (
              <Button small variant="ghost" onClick={onRemove}>
                Remove
              </Button>
            )}
          </Row>
        )}
      </div>
      {open && editable && onText && (
        <TextArea id={editorId} label="Resume text" hideLabel rows={7} value={text} onChange={onText} />
      )}
    </Stack>
  );
}
