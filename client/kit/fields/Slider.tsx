import type { ComponentProps } from "react";
import "../../common/style-variables";
import { FieldFrame, type FieldFrameProps } from "./FieldFrame";
import "./slider.css";

interface SliderProps
  extends Omit<FieldFrameProps, "right">,
    Omit<ComponentProps<"input">, "onChange" | "className" | "type"> {
  min: number;
  max: number;
  value: number;
  /** The value with its unit, shown at the label's end and read out. */
  shown?: string;
  onChange: (value: number) => void;
}

/** A number within limits, for settings whose effect is seen at once. */
export function Slider({ id, label, hideLabel, hint, error, shown, onChange, ...input }: SliderProps) {
  const right = shown && (
    <span className="num" translate="no">
      {shown}
    </span>
  );
  return (
    <FieldFrame {...{ id, label, hideLabel, right, hint, error }}>
      {(control) => (
        <input
          {...control}
          className="slider"
          type="range"
          aria-valuetext={shown}
          style={{ "--filled": `${(100 * (input.value - input.min)) / (input.max - input.min)}%` }}
          onChange={({ target }) => onChange(Number(target.value))}
          {...input}
        />
      )}
    </FieldFrame>
  );
}
