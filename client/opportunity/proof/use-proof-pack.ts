/*
 * Holds the state for choosing evidence, turning it into a numbered version, approving that
 * version and sharing it by link. The choices, ticks, days and address live here, while versions
 * and links come from the backend's reply. Operations go through `run`, which reads the whole
 * reply again after the call, so the view follows the backend rather than a local guess. The
 * newest version must be in the reply before approving or sharing does anything.
 */
import { useCallback, useEffect, useState } from "react";
import type { ProofPackReply, ProofPart } from "../../../core/contract/proof-pack";
import { ceApi } from "../../access/ce-api";
import { useEvidenceChange, useHeldId, useRequests } from "../requests";

interface Choice {
  on: boolean;
  include: Partial<Record<ProofPart, boolean>>;
}

const NOTHING: Choice = { on: false, include: {} };
const UNTICKED = { create: false, checked: false, understood: false, share: false };

/** The evidence that somebody shows to employers: what they choose, its versions and the links to them. */
export function useProofPack(id: string) {
  const { busy, error, request } = useRequests();
  const [reply, setReply] = useState<ProofPackReply>();
  /** By card, in the order in which they were first touched. */
  const [choices, setChoices] = useState<ReadonlyMap<string, Choice>>(new Map());
  const [ticks, setTicks] = useState(UNTICKED);
  const [days, setDays] = useState<number>(14);
  const [address, setAddress] = useState("");
  const [createId, shareId] = [useHeldId(), useHeldId()];

  const load = useCallback(() => request(() => ceApi("ce_opportunity_proof_pack", { id }), setReply), [id, request]);
  useEffect(() => {
    void load();
  }, [load]);
  useEvidenceChange(load);

  // When `operate` throws, the second read is skipped: the old reply stays on view and `request`
  // shows the failure.
  const run = (operate: () => Promise<void>) =>
    request(async () => {
      await operate();
      return ceApi("ce_opportunity_proof_pack", { id });
    }, setReply);

  // What is no longer offered cannot be unticked, and would be refused.
  const chosen = [...choices].filter(([card, { on }]) => on && reply?.options.some((option) => option.id === card));
  const newest = reply?.packs[0];

  return {
    busy,
    error,
    reply,
    newest,
    ticks,
    days,
    setDays,
    /** Of the newest link, while that works. */
    address: reply?.links[0]?.revoked_at ? "" : address,
    hasChosen: chosen.length > 0,
    tick: (changes: Partial<typeof UNTICKED>) => setTicks({ ...ticks, ...changes }),
    choiceOf: (card: string) => choices.get(card) ?? NOTHING,
    choose(card: string, { on, include }: Partial<Choice>) {
      const before = choices.get(card) ?? NOTHING;
      // Another choice makes another version. Under the old id the backend would answer with the
      // first result and ignore the change.
      createId.done();
      // Fields merge one by one: `{ result: true }` followed by `{ result: false }` leaves an
      // explicit false, and `on` stays as it was.
      setChoices(new Map(choices).set(card, { on: on ?? before.on, include: { ...before.include, ...include } }));
    },

    create: () =>
      run(async () => {
        const items = chosen.map(([evidenceId, { include }]) => ({ evidenceId, include }));
        await ceApi("ce_opportunity_proof_pack_create", { id, requestId: createId.get(), confirm: true, items });
        // Reached only when the call succeeded. After a failure the id, ticks and choices all
        // remain, so pressing again repeats the same request.
        createId.done();
        setTicks({ ...ticks, create: false, checked: false, understood: false });
        setChoices(new Map());
      }),

    approve: () =>
      run(async () => {
        if (!newest) return;
        const confirmations = { redactionReviewed: true, sharingUnderstood: true };
        // Id and hash come from the same reply, so the approval names the content that was read
        // along with that version.
        const { id: packId, payload_hash: payloadHash } = newest;
        await ceApi("ce_opportunity_proof_pack_approve", { id, packId, payloadHash, ...confirmations });
      }),

    share: () =>
      run(async () => {
        if (!newest) return;
        const link = { id, packId: newest.id, requestId: shareId.get(), days, confirm: true };
        const { url } = await ceApi("ce_opportunity_proof_link_create", link);
        shareId.done();
        setTicks({ ...ticks, share: false });
        // The address is taken from this answer alone; the read that follows does not fill it in.
        setAddress(url);
      }),

    revoke: (linkId: string) =>
      run(async () => {
        await ceApi("ce_opportunity_proof_link_revoke", { id, linkId });
      }),
  };
}

export type ProofPackState = ReturnType<typeof useProofPack>;
