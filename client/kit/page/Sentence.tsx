import type { ReactNode } from "react";
import { sayNow, useLang } from "../../common/lang";

interface SentenceProps {
  /** With "{name}" where the name stands. */
  text: string;
  /** What the sentence is about, usually in bold. */
  name: ReactNode;
}

/** A word of ours that stands as the name in a sentence. */
export function NamedWord({ text }: { text: string }) {
  useLang();
  return <strong>{sayNow(text, {})}</strong>;
}

/** A sentence around a name. It is put together here, because each language has another place for the name. */
export function Sentence({ text, name }: SentenceProps) {
  useLang();
  const [before, after] = sayNow(text, {}).split("{name}");
  return (
    <span translate="no">
      {before}
      {name}
      {after}
    </span>
  );
}
