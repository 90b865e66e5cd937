/*
 * Keeps the step's cards in a steady order and carries out each change on the server before the
 * shared list is touched. `save` is the common path: undo and the bulk actions go through it, so
 * that they update the list in the same way. The list itself belongs to the parent, while the
 * order, the last removal and the fresh mark live here.
 */
import { useEffect, useState } from "react";
import type { EvidenceCardPatch } from "../../../../core/contract/actions/workspace";
import type { Confidence, EvidenceCard } from "../../../../core/contract/workspace";
import { ceApi } from "../../../access/ce-api";
import { useWork } from "../../../workspace/parts/use-work";
import type { EvidenceProps } from "../props";

const RANKS: Readonly<Record<Confidence, number>> = { needs_confirmation: 0, inferred: 1, confirmed: 2 };
const FRESH_MS = 1_200;

/** The cards in an order that holds while the step is open, and all that a person does with them. */
export function useCards({ cards, setCards, setError }: Pick<EvidenceProps, "cards" | "setCards" | "setError">) {
  // Fixed on the first render, with doubtful cards first. Equal ranks keep their given order,
  // since the sort is stable. Sorting again after each save would make cards jump.
  const [order] = useState(() =>
    cards.toSorted((one, other) => RANKS[one.confidence] - RANKS[other.confidence]).map(({ id }) => id),
  );
  const [freshId, setFreshId] = useState<string>();
  const [removed, setRemoved] = useState<EvidenceCard>();
  const [isBulkBusy, setBulkBusy] = useState(false);
  const { attempt } = useWork(setError);

  useEffect(() => {
    // When another card becomes fresh in the meantime, the cleanup stops the old timer, which
    // would otherwise end the new mark too early.
    if (!freshId) return;
    const timer = setTimeout(() => setFreshId(undefined), FRESH_MS);
    return () => clearTimeout(timer);
  }, [freshId]);

  const save = (patch: EvidenceCardPatch) =>
    attempt(async () => {
      const { card } = await ceApi("ce_save_card", { card: patch });
      // Takes the card as the server returned it. An unknown id is appended, which covers both a
      // new card and one brought back by `undo`. The function form matters in `saveAll`, where
      // several saves finish in any order and each must build on the last list.
      setCards((last) =>
        last.some(({ id }) => id === card.id) ? last.map((old) => (old.id === card.id ? card : old)) : [...last, card],
      );
      if (patch.confidence === "confirmed") setFreshId(card.id);
    });

  const remove = (card: EvidenceCard) =>
    attempt(async () => {
      await ceApi("ce_delete_card", { id: card.id });
      setCards((last) => last.filter(({ id }) => id !== card.id));
      // Holds one card, so a further removal takes the place of the earlier one in the undo toast.
      setRemoved(card);
    });

  /** The card is forgotten only once it is back, so that a failed try can be repeated. */
  async function undo({ id }: EvidenceCard) {
    const isBack = await save({ id, active: true });
    // Another card may have been removed while this one was on its way back; its offer to undo
    // must stay.
    if (isBack) setRemoved((last) => (last?.id === id ? undefined : last));
    return isBack;
  }

  async function saveAll(some: readonly EvidenceCard[], patch: EvidenceCardPatch) {
    setBulkBusy(true);
    await Promise.all(some.map(({ id }) => save({ id, ...patch })));
    setBulkBusy(false);
  }

  // Cards that came later share the place after the last one and keep their order among
  // themselves. A removed card's id stays in `order`, so undo puts it back where it was.
  const placeOf = ({ id }: EvidenceCard) => (order.includes(id) ? order.indexOf(id) : order.length);
  const list = cards.toSorted((one, other) => placeOf(one) - placeOf(other));
  return {
    list,
    open: list.filter(({ confidence }) => confidence !== "confirmed"),
    confirmed: list.filter(({ confidence }) => confidence === "confirmed"),
    freshId,
    removed,
    isBulkBusy,
    save,
    remove,
    undo,
    saveAll,
  };
}

export type Cards = ReturnType<typeof useCards>;
