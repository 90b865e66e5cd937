/*
 * Draws a grid of tiles, one for each entry of TILES, with a button that starts the writing.
 * Before a button can be pressed, reasonAgainst compares the kind with the material at hand, and
 * its answer both disables the button and is shown below it. The order goes up through onWrite,
 * and the host's running kind comes back down to lock the buttons. The LinkedIn tile writes
 * nothing here and only leads on to the audit.
 */
import { useState } from "react";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { Button } from "../../kit/buttons/Button";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { Select } from "../../kit/fields/Select";
import { Columns } from "../../kit/page/layout";
import { type Material, reasonAgainst, TILES, type WrittenKind } from "./tiles";
import type { Order } from "./use-writing";

/**
 * Longest part of a claim, in characters, that an option of the select shows; the rest is cut
 * without an ellipsis.
 */
const CLAIM_SHOWN = 80;

interface Props {
  material: Material;
  confirmed: readonly EvidenceCard[];
  running: WrittenKind | undefined;
  onWrite: (order: Order) => void;
  onLinkedIn: () => void;
}

/** One tile for each kind of document. */
export function WritingTiles({ material, confirmed, running, onWrite, onLinkedIn }: Props) {
  // The card picked for the case study; "" is the value of the placeholder option and keeps that
  // tile's button disabled.
  const [cardId, setCardId] = useState("");
  const works = [
    { value: "", label: "Choose a confirmed card…" },
    ...confirmed.map(({ id, claim }) => ({ value: id, label: claim.slice(0, CLAIM_SHOWN), isName: true })),
  ];

  // The controls of one tile that can write. While one kind is running the buttons of all kinds
  // are disabled, but only the tile of that kind looks busy. cardId goes into the order for a case
  // study alone.
  function writing(kind: WrittenKind) {
    const isCase = kind === "case_study";
    const reason = reasonAgainst(kind, material);
    const label = kind === "interview_stories" ? "Write cards" : "Generate";
    return (
      <>
        {isCase && <Select label="Piece of work" hideLabel options={works} value={cardId} onChange={setCardId} />}
        <Button
          icon="sparkle"
          busy={running === kind}
          disabled={Boolean(running || reason) || (isCase && !cardId)}
          onClick={() => onWrite({ kind, ...(isCase && { cardId }) })}
        >
          {running === kind ? "Generating…" : label}
        </Button>
        {reason && <p className="ce-tile-reason">{reason}</p>}
      </>
    );
  }

  return (
    <Columns least={300}>
      {TILES.map(({ kind, icon, description }) => (
        <section key={kind} className="card ce-tile" aria-label={CE_KIND_LABEL[kind]}>
          <header>
            <img src={`img/icons/zm-${icon}-128.webp`} width="40" height="40" alt="" />
            <h3>{CE_KIND_LABEL[kind]}</h3>
          </header>
          <p className="ce-small">{description}</p>
          {kind === "linkedin_pack" ? (
            <Button variant="ghost" icon="arrowR" onClick={onLinkedIn}>
              Open LinkedIn audit
            </Button>
          ) : (
            writing(kind)
          )}
        </section>
      ))}
    </Columns>
  );
}
