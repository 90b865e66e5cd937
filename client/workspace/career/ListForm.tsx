/*
 * Edits a section that consists of a heading and items, with the items typed as text, one a line.
 * What is typed lives in `corrections.lists` under the section's `from`, which also serves as the
 * form's id for saving, closing and errors. The text is turned back into items only on saving.
 */
import type { CareerList } from "../../../core/contract/career";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Row } from "../../kit/page/layout";
import { CorrectionForm } from "./CorrectionForm";
import { typedOf } from "./lists";
import type { Corrections } from "./use-corrections";

interface Props {
  list: CareerList;
  corrections: Corrections;
  onLeaveOut: () => void;
}

/** Skills, languages, hobbies: whatever has a heading and items. */
export function ListForm({ list, corrections, onLeaveOut }: Props) {
  const { from, items } = list;
  // What is typed wins over the saved list. Until the first keystroke nothing is stored, so merely
  // opening the form leaves no unsaved change.
  const typed = corrections.lists[from] ?? typedOf(list);
  const bound = (field: keyof typeof typed) => ({
    value: typed[field],
    // Stores heading and text together, since an entry in `lists` replaces both.
    onChange: (text: string) => corrections.changeList(from, { ...typed, [field]: text }),
  });
  return (
    <CorrectionForm
      id={from}
      corrections={corrections}
      more={
        <Row>
          <Button variant="link" onClick={onLeaveOut}>
            Leave out
          </Button>
        </Row>
      }
    >
      <Field label="Heading" {...bound("heading")} />
      <TextArea label="Items" hint="One item a line." rows={rowsFor(items)} {...bound("text")} />
    </CorrectionForm>
  );
}

/** A longer list begins so high. */
const MOST_ROWS = 12;
/**
 * One line more than there are, up to the limit: 3 items give 4 rows, 20 give 12, and an empty
 * list still gives 1.
 */
export const rowsFor = ({ length }: readonly string[]) => Math.min(length + 1, MOST_ROWS);
