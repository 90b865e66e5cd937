import type { ComponentProps } from "react";
import { Icon } from "../icons";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";

export interface SelectProps<Value>
  extends FieldFrameProps,
    Omit<ComponentProps<"select">, "value" | "onChange" | "className"> {
  options: readonly { value: Value; label: string; disabled?: boolean }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** One out of many, from the device's own list. */
export function Select<Value extends string | number>(props: SelectProps<Value>) {
  const { id, label, hideLabel, right, hint, error, options, onChange, ...select } = props;
  const choose = (at: number) => options[at] && onChange(options[at].value);
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <>
          <select {...control} onChange={({ target }) => choose(target.selectedIndex)} {...select}>
            {options.map((option) => (
              <option key={option.value} value={option.value} disabled={option.disabled}>
                {option.label}
              </option>
            ))}
          </select>
          <span className="field-end">
            <Icon.chevD width="16" />
          </span>
        </>
      )}
    </FieldFrame>
  );
}
