/*
 * Draws a text input inside `FieldFrame`, with room for an icon before it and a piece after it.
 * The text stays with the caller, while whether a password is readable is kept here.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { IconButton } from "../buttons/IconButton";
import { Icon, type IconName } from "../icons";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

/**
 * `onChange` is left out of the input's own props because callers get the text, not the event.
 */
interface FieldProps extends FieldFrameProps, Omit<ComponentProps<"input">, "onChange" | "className"> {
  value: string;
  onChange: (text: string) => void;
  /** Inside, before the text. */
  icon?: IconName;
  /** Inside, after the text: an `IconButton` or a `Spinner`. */
  end?: ReactNode;
}

/** One line of text. A password can be looked at while it is typed. */
export function Field({ id, label, hideLabel, right, hint, error, icon, end, type, onChange, ...input }: FieldProps) {
  const [shown, setShown] = useState(false);
  const Drawing = icon && Icon[icon];
  // For a password the eye button takes this place, so an `end` passed along with it is not drawn.
  const last =
    type === "password" ? (
      <IconButton
        icon={shown ? "eyeOff" : "eye"}
        label={shown ? "Hide password" : "Show password"}
        onClick={() => setShown(!shown)}
      />
    ) : (
      end
    );
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <>
          {Drawing && <Drawing className="field-icon" />}
          <input
            {...control}
            type={shown ? "text" : type}
            onChange={({ target }) => onChange(target.value)}
            {...input}
          />
          {last && <span className="field-end">{last}</span>}
        </>
      )}
    </FieldFrame>
  );
}
