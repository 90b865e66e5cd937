import { useEffect, useState } from "react";
import { clamp } from "../../../core/clamp";
import { Field } from "../../kit/fields/Field";
import type { FieldFrameProps } from "../../kit/fields/FieldFrame";

/** After this pause somebody has finished typing. */
const TYPED_AFTER_MS = 1_000;

interface NumberFieldProps extends FieldFrameProps {
  value: number;
  least: number;
  most: number;
  onChange: (value: number) => void;
}

/**
 * A whole number within bounds. The host always gets one that holds; the field shows what is typed until the person
 * pauses or leaves, because the "4" of "45" may be no number of the range.
 */
export function NumberField({ value, least, most, onChange, ...frame }: NumberFieldProps) {
  const [typed, setTyped] = useState<string | null>(null);
  const showValue = () => setTyped(null);

  useEffect(() => {
    if (typed === null) return;
    const timer = setTimeout(() => setTyped(null), TYPED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [typed]);

  return (
    <Field
      {...frame}
      type="number"
      inputMode="numeric"
      min={least}
      max={most}
      value={typed ?? String(value)}
      onChange={(text) => {
        setTyped(text);
        onChange(clamp(Math.round(Number(text)), least, most));
      }}
      onBlur={showValue}
      onKeyDown={({ key }) => key === "Enter" && showValue()}
    />
  );
}
