/*
 * Explains a résumé from the data stored in the document, turning its answers, waiting items,
 * blocked texts and claims into rows before anything is laid out. `ReviewList` drops a section
 * that has no rows, so the row lists are handed over without a check for emptiness. The evidence
 * cards serve only to look up claims, for the change cards and for a mark beside a source. No
 * state is kept here, and `onUpdated` is simply handed on to the change cards.
 */
import type { ReactNode } from "react";
import type { Deliverable, ResumeDeliverable } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ownLineIn } from "../../../core/evidence/own-line";
import { ownWordsFor } from "../../../core/writing/with-model/own-text";
import { CeLabel, CeQuality } from "../../kit/career/widgets";
import { WaitingLine } from "../../workspace/answer/WaitingLine";
import { CeChangeCards } from "../changes/CeChangeCards";
import { WordedLetter } from "../changes/WordedTexts";

interface ReviewListProps {
  label: string;
  lead?: string;
  rows: ReactNode[];
}

function ReviewList({ label, lead, rows }: ReviewListProps) {
  // Returning early keeps a label and its lead from standing over an empty list.
  if (!rows.length) return null;
  return (
    <section>
      <CeLabel>{label}</CeLabel>
      {lead && <p className="ce-small">{lead}</p>}
      <ul className="ce-review-list">
        {rows.map((row, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows never move, and two may say the same
          <li key={at}>{row}</li>
        ))}
      </ul>
    </section>
  );
}

interface Props {
  del: ResumeDeliverable;
  cards: readonly Pick<EvidenceCard, "id" | "claim">[];
  onUpdated: (del: Deliverable) => void;
}

/** Why a résumé says what it says: its checks, the answers in it, what was kept out, what was reworded, its sources. */
export function ResumeReview({ del, cards, onUpdated }: Props) {
  // Gives undefined for a missing id and for a card that is not in `cards`; the claim's row then
  // shows its source without the card mark.
  const claimOf = (cardId: string | undefined) => cards.find(({ id }) => id === cardId)?.claim;
  const answers = del.content.answers.map(({ key, question, answer }) => (
    <div key={key} translate="no">
      <strong>{question}</strong>
      <p>{ownLineIn(answer) ?? answer}</p>
    </div>
  ));
  // `waiting` may be absent from the content, which leaves this undefined; the empty array put in
  // its place below is needed because `ReviewList` reads the length.
  const waiting = del.content.waiting?.map((one) => <WaitingLine key={one.key} waiting={one} />);
  // List items are keyed by position, so the key on the text inside makes React rebuild a row when
  // another text takes its place.
  const blocked = del.blocked.map(({ where, text, reason }) => (
    <p key={text} translate="no">
      <span className="mono dim">{where}</span> — <s>{text}</s> ({reason})
    </p>
  ));
  // Looks up the wording to show by a claim's original text, so a claim without an entry in the
  // change log's result appears as it was stored.
  const own = ownWordsFor(del.change_log);
  const claims = del.content.claims.map(({ text, source, cardId }) => (
    <div key={text} className="ce-claim">
      <span translate="no">{own.get(text) ?? text}</span>
      <span className="dim">
        <span>{source}</span>
        {claimOf(cardId) && <span> · card</span>}
      </span>
    </div>
  ));
  return (
    <>
      <CeQuality quality={del.quality} />
      <ReviewList
        label="Built on your answers"
        lead="These are the answers this document uses. Their facts are written into the resume itself, so they are in the preview and in the PDF you download."
        rows={answers}
      />
      <ReviewList
        label="Waiting for your words"
        lead="You told this earlier, and it is not in your resume yet. Make each a line as it shall stand there."
        rows={waiting ?? []}
      />
      <ReviewList label="Blocked from output · unconfirmed metrics" rows={blocked} />
      {del.change_log.length > 0 && <CeChangeCards del={del} claimOf={claimOf} onUpdated={onUpdated} />}
      <WordedLetter del={del} />
      <ReviewList label="Claims and sources" rows={claims} />
    </>
  );
}
