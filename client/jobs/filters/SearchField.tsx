/*
 * A search box whose text is held by the caller. Typing and the clear button both report through
 * onType, the button with an empty text.
 */
import { IconButton } from "../../kit/buttons/IconButton";
import { Field } from "../../kit/fields/Field";

export function SearchField({ text, onType }: { text: string; onType: (text: string) => void }) {
  return (
    <Field
      hideLabel
      label="Search jobs by title, company or skill"
      placeholder="Search title, company or skill"
      enterKeyHint="search"
      icon="search"
      end={text && <IconButton icon="x" label="Clear search" onClick={() => onType("")} />}
      value={text}
      onChange={onType}
    />
  );
}
