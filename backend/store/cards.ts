/*
 * Keeps the cards of a résumé as whole JSON values, with the id and the position in columns beside
 * them for lookup and order. Each function that writes calls `endLinksOfChangedCards` as its last
 * step, because that has to see the cards as they are after the write. Reading takes the JSON back
 * as it was stored.
 */
import type { KeptCard } from "../../core/evidence/cards";
import type { Database } from "./engine/database";
import type { EvidenceId } from "./evidences";
import { endLinksOfChangedCards } from "./proof-packs";

/** In the order of the material, the removed ones too. */
export async function cardsOfResume(database: Database, resumeId: string | null): Promise<KeptCard[]> {
  const rows = await database.query<{ card: KeptCard }>(
    "select card from cards where resume_id = $1 order by position",
    [resumeId],
  );
  return rows.map(({ card }) => card);
}

export async function findCard(database: Database, resumeId: string, id: string): Promise<KeptCard | undefined> {
  const [found] = await database.query<{ card: KeptCard }>("select card from cards where resume_id = $1 and id = $2", [
    resumeId,
    id,
  ]);
  return found?.card;
}

/** How much room a résumé's cards take, in cards and in characters. */
export async function sizeOfCards(database: Database, resumeId: string): Promise<{ count: number; length: number }> {
  // The length is that of the JSON text in bytes, so property names and quotes count too. A sum
  // over no rows is null, which `coalesce` turns into 0.
  const [size] = await database.query<{ count: number; length: number }>(
    "select count(*) as count, coalesce(sum(octet_length(card::text)), 0) as length from cards where resume_id = $1",
    [resumeId],
  );
  return size ?? { count: 0, length: 0 };
}

/** A new card comes last. */
export async function saveCard(database: Database, { ownerKey, resumeId }: EvidenceId, card: KeptCard): Promise<void> {
  // With a highest position of 7 the new card gets 8, and the first card of a résumé gets 1. A
  // card whose id is already there keeps its position and has only its JSON replaced.
  await database.query(
    `insert into cards (id, owner_key, resume_id, position, card)
     values ($1, $2, $3, (select coalesce(max(position), 0) + 1 from cards where resume_id = $3), $4)
     on conflict (id) do update set card = excluded.card`,
    [card.id, ownerKey, resumeId, JSON.stringify(card)],
  );
  await endLinksOfChangedCards(database, ownerKey);
}

/** It stays as one that its owner took out, so that the next reading does not bring it back. False when it was gone. */
export async function removeCard(database: Database, { ownerKey, resumeId }: EvidenceId, id: string): Promise<boolean> {
  // The `||` overwrites these two properties and leaves the rest of the card as it was. The row
  // stays, so removing the same card twice gives true both times.
  const removed = await database.query(
    `update cards set card = card::jsonb || '{"active": false, "isTouched": true}'
     where resume_id = $1 and id = $2 returning 1`,
    [resumeId, id],
  );
  await endLinksOfChangedCards(database, ownerKey);
  return removed.length > 0;
}

export async function replaceCards(
  database: Database,
  { ownerKey, resumeId }: EvidenceId,
  cards: readonly KeptCard[],
): Promise<void> {
  // The old rows have to go first: the insert below has no conflict clause, so a card that keeps
  // its id would collide with its earlier row.
  await database.query("delete from cards where resume_id = $1", [resumeId]);
  // The two arrays are unnested side by side, and the ordinality numbers the pairs from 1, so the
  // order of `cards` becomes the stored order. An empty list only deletes.
  if (cards.length)
    await database.query(
      `insert into cards (id, owner_key, resume_id, position, card)
     select id, $1, $2, position, card::json from unnest($3::text[], $4::text[]) with ordinality as given (id, card, position)`,
      [ownerKey, resumeId, cards.map(({ id }) => id), cards.map((card) => JSON.stringify(card))],
    );
  await endLinksOfChangedCards(database, ownerKey);
}
