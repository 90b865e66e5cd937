import { type MouseEvent, useState } from "react";
import type { EvidenceCardPatch } from "../../../core/contract/actions/workspace";

/** Says whether the change was stored. */
export type SaveCard = (patch: EvidenceCardPatch) => Promise<boolean>;

/** Gives the props of a button that saves a change: the pressed one turns, the others wait. */
export type Saves = (
  button: string,
  patchOf: () => EvidenceCardPatch,
) => { busy: boolean; disabled: boolean; onClick: (press: MouseEvent) => void };

/** One change of a card at a time, since each is made from the card as it stands. */
export function useCardSaving(id: string, onSave: SaveCard): Saves {
  const [pressed, setPressed] = useState<string | null>(null);

  async function save(button: string, patch: EvidenceCardPatch) {
    if (pressed) return;
    setPressed(button);
    await onSave({ id, ...patch });
    setPressed(null);
  }

  return (button, patchOf) => ({
    busy: pressed === button,
    disabled: pressed !== null,
    onClick(press) {
      // A save may end between the two presses of a double click, whose second would undo it or skip the next question.
      if (press.detail <= 1) void save(button, patchOf());
    },
  });
}
