/*
 * Draws a native select inside `FieldFrame` from a flat list of options, gathering neighbours of
 * one group under a heading. A choice is looked up by its position in that list, so the caller
 * gets back the value with its own type.
 */
import type { ComponentProps } from "react";
import { Icon } from "../icons";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

interface Option<Value> {
  value: Value;
  label: string;
  disabled?: boolean;
  /** The heading that it stands under, together with its neighbours of the same one. */
  group?: string;
  /** The label is a name, and so the same in every language. */
  isName?: boolean;
}

export interface SelectProps<Value>
  extends FieldFrameProps,
    Omit<ComponentProps<"select">, "value" | "onChange" | "className"> {
  options: readonly Option<Value>[];
  value: Value;
  onChange: (value: Value) => void;
}

function drawn({ value, label, disabled, isName }: Option<string | number>) {
  return (
    <option key={value} value={value} disabled={disabled} translate={isName ? "no" : undefined}>
      {label}
    </option>
  );
}

/** One out of many, from the device's own list. */
export function Select<Value extends string | number>(props: SelectProps<Value>) {
  const { id, label, hideLabel, right, hint, error, options, onChange, ...select } = props;
  // The DOM knows values only as strings, the position leads back to the original: with 7 and 30,
  // position 1 gives the number 30. Options of one group must stand together, or positions would
  // no longer match. Position -1, nothing selected, calls nobody.
  const choose = (at: number) => options[at] && onChange(options[at].value);
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <>
          <select {...control} onChange={({ target }) => choose(target.selectedIndex)} {...select}>
            {options.map((option, at) => {
              const { group } = option;
              if (!group) return drawn(option);
              // The first of a group has drawn them all.
              if (group === options[at - 1]?.group) return null;
              return (
                <optgroup key={group} label={group}>
                  {options.filter((other) => other.group === group).map(drawn)}
                </optgroup>
              );
            })}
          </select>
          <span className="field-end">
            <Icon.chevD width="16" />
          </span>
        </>
      )}
    </FieldFrame>
  );
}
