/*
 * Lists the evidence cards with a filter, a form for a new one and the way on to the next step.
 * The card list belongs to the host, and this tab changes it only after the backend has replied,
 * through `save` for new and changed cards and `remove` for deleted ones. Both run inside
 * `attempt`, which is given the host's `setError`. Half-written answers are held here by card id
 * and kept as a draft, so a filter that hides a card does not lose its text.
 */
import { type Dispatch, type SetStateAction, useState } from "react";
import type { EvidenceCardPatch } from "../../../core/contract/actions/workspace";
import type { EvidenceCard, Workspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { confirmed } from "../../head/phone/questions";
import { Button } from "../../kit/buttons/Button";
import { Segmented } from "../../kit/fields/Segmented";
import { EmptyState } from "../../kit/notice/EmptyState";
import { Card, Row } from "../../kit/page/layout";
import { CeCareer } from "../career/CeCareer";
import { readDraft, useKeptDraft } from "../parts/draft";
import { type SetError, useWork } from "../parts/use-work";
import type { TabId } from "../screen/steps";
import { CardEditor, wasLeftOpen } from "./CardEditor";
import { CeEvidenceCard } from "./CeEvidenceCard";
import { VaultSummary } from "./VaultSummary";
import "./vault.css";

interface Props {
  ws: Workspace | undefined;
  cards: readonly EvidenceCard[];
  setCards: Dispatch<SetStateAction<EvidenceCard[]>>;
  setError: SetError;
  go: (tab: TabId) => void;
  next: () => void;
}

/** The person's evidence cards: to confirm, complete, add and remove. */
export function CeVaultTab({ ws, cards, setCards, setError, go, next }: Props) {
  const [filter, setFilter] = useState<"all" | "open" | "confirmed">("all");
  const [adding, setAdding] = useState(() => wasLeftOpen());
  // By card.
  const [typed, setTyped] = useState(() => readDraft("follow-ups"));
  useKeptDraft("follow-ups", typed);
  const { attempt } = useWork(setError);
  // Open means anything not confirmed, so inferred cards count under "Needs you" too.
  const lists = {
    all: cards,
    open: cards.filter(({ confidence }) => confidence !== "confirmed"),
    confirmed: cards.filter(({ confidence }) => confidence === "confirmed"),
  };

  // Serves the add form and each card alike. A new card has no id in its patch, so the list and
  // the typed answers go by the id in the reply.
  const save = (patch: EvidenceCardPatch) =>
    attempt(async () => {
      const { card } = await ceApi("ce_save_card", { card: patch });
      // The next question is asked now.
      if (patch.answers) setTyped((last) => ({ ...last, [card.id]: "" }));
      // From the list as it is by then: saves of several cards overlap.
      setCards((list) =>
        list.some(({ id }) => id === card.id) ? list.map((old) => (old.id === card.id ? card : old)) : [...list, card],
      );
    });

  function remove(id: string) {
    if (!confirmed("Remove this evidence card?")) return;
    // Noted before the request, while the focus is still in the card whose button was pressed.
    const place = document.activeElement?.closest("article");
    void attempt(async () => {
      await ceApi("ce_delete_card", { id });
      // The focus would fall back to the top of the page.
      const neighbour = place?.contains(document.activeElement) && place.nextElementSibling;
      // Must come before the card leaves the list, while its article still holds the focus and has
      // a next sibling. If the person has moved on elsewhere in the meantime, the focus is not
      // touched. The sibling may also be the button below the last card.
      if (neighbour instanceof HTMLElement) neighbour.focus({ preventScroll: true });
      setCards((list) => list.filter((card) => card.id !== id));
    });
  }

  // `as const` keeps the values as literals, so they fit the type of the filter state.
  const filters = [
    { value: "all", label: `All (${cards.length})` },
    { value: "open", label: `Needs you (${lists.open.length})` },
    { value: "confirmed", label: "Confirmed" },
  ] as const;
  // The summary gets all cards whatever the filter shows, and the button to the next step appears
  // once at least one card is confirmed.
  return (
    <>
      <CeCareer resumeText={ws?.source_text ?? ""} />
      <VaultSummary ws={ws} cards={cards} />
      <Row justify="space-between">
        <Segmented label="Evidence cards" options={filters} value={filter} onChange={setFilter} />
        <Button icon="plus" aria-expanded={adding} onClick={() => setAdding(true)}>
          Add evidence yourself
        </Button>
      </Row>
      {adding && (
        <Card>
          <CardEditor card={{}} saveLabel="Add card" onSave={save} onClose={() => setAdding(false)} />
        </Card>
      )}
      {!cards.length && !adding && (
        <EmptyState icon="layers" action={<Button onClick={() => go("import")}>Go to import</Button>}>
          No evidence cards yet. Run the free diagnostic to extract them from your resume, or add one yourself.
        </EmptyState>
      )}
      {lists[filter].map((card) => (
        <CeEvidenceCard
          key={card.id}
          card={card}
          answer={typed[card.id] ?? ""}
          onAnswer={(text) => setTyped((last) => ({ ...last, [card.id]: text }))}
          onSave={save}
          onDelete={remove}
        />
      ))}
      {lists.confirmed.length > 0 && (
        <Button variant="coral" onClick={next}>
          Next: LinkedIn audit
        </Button>
      )}
    </>
  );
}
