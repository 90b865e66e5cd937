import { Stack } from "../../kit/page/layout";

/** A résumé as plain text, beside another. */
export function TextPane({ title, text }: { title: string; text: string }) {
  return (
    <Stack as="section" gap={2}>
      <h3 className="upper dim">{title}</h3>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it */}
      <div className="tl-text" tabIndex={0}>
        {text ? <p translate="no">{text}</p> : <p>Original text is unavailable.</p>}
      </div>
    </Stack>
  );
}
