interface Props {
  label: string;
  /** A text as it is, anything else as JSON. */
  value: unknown;
  /** From here on it scrolls. */
  height: number;
}

/** Recorded material, word for word. */
export function Printed({ label, value, height }: Props) {
  const text = typeof value === "string" ? value : JSON.stringify(value, null, 2);
  return (
    <div className="run-printed">
      {label}
      {text && (
        // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it
        <pre style={{ maxHeight: height }} tabIndex={0}>
          {text}
        </pre>
      )}
    </div>
  );
}
