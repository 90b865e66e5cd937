/*
 * Counts the texts of a document that a language model worded and jumps to the first of them. It
 * finds that place through the class "ce-by-model", which the cards and the letter section carry.
 */
import { useRef } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { smoothly } from "../../common/media";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { isWordedByModel } from "./ChangeCard";

/** Stands beside the ways to save a document, and leads to the first text that a language model worded. */
export function WordedHint({ del }: { del: Deliverable }) {
  const hint = useRef<HTMLParagraphElement>(null);
  const worded = del.change_log.filter(isWordedByModel).length + (del.coverLetter?.worded?.length ?? 0);
  if (!worded) return null;

  function show() {
    // Looks within the nearest surrounding document or stage, so a text of another one on the page
    // is not picked.
    const first = hint.current?.closest(".ce-doc, .ce-stage")?.querySelector<HTMLElement>(".ce-by-model");
    first?.scrollIntoView({ block: "center", behavior: smoothly() });
    // Without preventScroll the focus would make its own jump and disturb the smooth scroll. The
    // target needs a tabIndex to take it.
    first?.focus({ preventScroll: true });
  }
  return (
    <p ref={hint} className="ce-small ce-worded-hint">
      <span>{`A language model worded ${worded} text${s(worded)} of this document.`}</span>{" "}
      <Button variant="link" onClick={show}>
        Read them first
      </Button>
    </p>
  );
}
