/*
 * Manages proof packs, which are versions of chosen evidence that a person shares by link. A pack
 * is created from cards that are free to be shared, then approved, and only then can links to it
 * be made; a visitor opens one with its token alone. Creating a version stores a snapshot of its
 * cards, and approval and link creation both refuse when those cards have changed since. Only the
 * newest version can be approved or get new links.
 */
import { createHmac, hash, randomUUID } from "node:crypto";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { DAY_MS } from "../../../core/day";
import { optionOf, proofPayload } from "../../../core/opportunity/proof/proof-pack";
import { action } from "../../actions/action";
import { once } from "../../actions/once";
import { rateLimit } from "../../http/rate-limits";
import { Refusal } from "../../http/refusal";
import { hashOfToken } from "../../sign-in/tokens";
import type { Database } from "../../store/engine/database";
import { recordEvent } from "../../store/opportunities";
import { inOwnersTurn } from "../../store/owner-keys";
import {
  approvePack,
  hasChangedCard,
  insertLink,
  insertPack,
  linksOfCase,
  packsOfCase,
  revokeLink,
  visitLink,
} from "../../store/proof-packs";
import { caseNamed } from "../cases";
import { allowPublicly, publicCards } from "../public-evidence";

/**
 * The refusal in ce_opportunity_proof_link_create spells this number out, so the two have to
 * change together.
 */
const MOST_DAYS = 30;

/** What ends a version when it changes. */
const shownOf = ({ claim, role, context, result, metric }: EvidenceCard) => ({
  claim,
  role,
  context,
  result,
  metric,
  active: true,
  confidence: "confirmed",
  approved_for_public_use: true,
});

/**
 * Approval and link creation both call this within the owner's turn, just before they write.
 * Checking at approval alone would not do, because a card can change between the approval and a
 * later link.
 */
async function refuseChanged(database: Database, packId: string): Promise<void> {
  if (await hasChangedCard(database, packId))
    throw new Refusal(409, "Evidence in this version changed since it was made. Create a new version.");
}

export const proofActions = [
  action("ce_opportunity_allow_evidence", async ({ id }, context) => {
    await allowPublicly(context, await caseNamed(context, id));
  }),

  action("ce_opportunity_proof_pack", async ({ id }, context) => {
    const { database } = context.services;
    const opportunity = await caseNamed(context, id);
    return {
      options: (await publicCards(context, opportunity)).map(optionOf),
      packs: await packsOfCase(database, id),
      links: await linksOfCase(database, id),
    };
  }),

  action("ce_opportunity_proof_pack_create", async (fields, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    const { id, confirm, items } = fields;
    const opportunity = await caseNamed(context, id);
    await once(context, fields, async () => {
      const cards = await publicCards(context, opportunity);
      // An id without a shareable card drops out, which leaves chosen shorter than items and
      // refuses the whole request, so that nobody gets a pack with less in it than they picked. An
      // empty selection is refused as well.
      const chosen = items.flatMap(({ evidenceId, include }) => {
        const card = cards.find((one) => one.id === evidenceId);
        return card ? { card, include } : [];
      });
      if (!confirm || !chosen.length || chosen.length < items.length)
        throw new Refusal(400, "Confirm the evidence and fields to include before creating a proof pack version.");
      const payload = JSON.stringify(proofPayload(opportunity.role_title, chosen));
      // The snapshot is keyed by card id. shownOf can write the active, confirmed and approved
      // states as fixed values because publicCards returns only cards for which they hold.
      const evidence = Object.fromEntries(chosen.map(({ card }) => [card.id, shownOf(card)]));
      await insertPack(
        database,
        id,
        { id: randomUUID(), payload, payloadHash: hash("sha256", payload), evidence },
        now(),
      );
      await recordEvent(database, ownerKey, id, "PROOF_PACK_CREATED", now());
      return {};
    });
  }),

  action("ce_opportunity_proof_pack_approve", async (fields, context) => {
    const { id, packId, payloadHash, redactionReviewed, sharingUnderstood } = fields;
    const { services, ownerKey } = context;
    const { database, now } = services;
    await caseNamed(context, id);
    if (!redactionReviewed || !sharingUnderstood)
      throw new Refusal(400, "Review the exact proof pack and confirm what it contains before approving it.");
    await inOwnersTurn(database, ownerKey, async () => {
      const [newest] = await packsOfCase(database, id);
      // The hash ties the approval to the content that was reviewed, not just to the id. A case
      // without packs is refused here too.
      if (newest?.id !== packId || newest.payload_hash !== payloadHash)
        throw new Refusal(409, "There is a newer version of this proof pack. Reload the opportunity.");
      // Approving again changes nothing: the first time of approval stays and no second event is
      // recorded. This comes before the check for changed cards, so a repeat succeeds even if a
      // card has changed since.
      if (newest.approvedAt) return;
      await refuseChanged(database, packId);
      await approvePack(database, id, packId, now());
      await recordEvent(database, ownerKey, id, "PROOF_PACK_APPROVED", now());
    });
  }),

  action("ce_opportunity_proof_link_create", async ({ id, packId, requestId, days, confirm }, context) => {
    const { services, ownerKey } = context;
    const { database, now, settings, tokenSecret } = services;
    await caseNamed(context, id);
    // A repeat whose first answer got lost has to get the same address, which is kept nowhere: so it is made again.
    const asked = JSON.stringify(["proof link", ownerKey, id, packId, days, requestId]);
    // The same input gives the same token, while another requestId or number of days gives another
    // one. Writing the parts as a JSON array keeps their borders, so that "ab", "c" and "a", "bc"
    // do not run together. A new tokenSecret would make a repeat yield a different address.
    const token = createHmac("sha256", tokenSecret).update(asked).digest("base64url");
    await inOwnersTurn(database, ownerKey, async () => {
      const [newest] = await packsOfCase(database, id);
      const isApproved = newest?.id === packId && newest.approvedAt !== undefined;
      // Fractions are refused along with values out of range: 1 and 30 pass, while 0, 1.5 and 31
      // do not.
      if (!confirm || !isApproved || !Number.isInteger(days) || days < 1 || days > MOST_DAYS)
        throw new Refusal(400, "Choose an approved proof pack, a link lifetime of 1 to 30 days, and confirm sharing.");
      await refuseChanged(database, packId);
      // The lifetime runs from this moment, not from midnight.
      const expiresAt = new Date(now().getTime() + days * DAY_MS);
      // The database gets only the token's hash. If no link was inserted, no event is recorded,
      // and the address is returned all the same.
      if (await insertLink(database, { id: randomUUID(), packId, tokenHash: hashOfToken(token), expiresAt }, now()))
        await recordEvent(database, ownerKey, id, "PROOF_LINK_CREATED", now());
    });
    // The token stands behind the #, a part that browsers do not send when they request a page.
    return { url: `${settings.pageOrigin}/zelmora/proof/#${token}` };
  }),

  action("ce_opportunity_proof_link_revoke", async ({ id, linkId }, context) => {
    const { services, ownerKey } = context;
    const { database, now } = services;
    await caseNamed(context, id);
    // One transaction, so that a link is not revoked without its event: if the recording fails,
    // the revocation is rolled back.
    await database.transaction(async () => {
      if (!(await revokeLink(database, id, linkId, now()))) throw new Refusal(404, "Link not found.");
      await recordEvent(database, ownerKey, id, "PROOF_LINK_REVOKED", now());
    });
  }),

  action("proof_pack_view", async ({ token }, { services, sender }) => {
    // Visitors are counted by network, and before the lookup, so tokens that match nothing use up
    // the limit too.
    await rateLimit(services, "proofViewsFrom", sender.network);
    const visit = await visitLink(services.database, hashOfToken(token), services.now());
    // Undefined and null are different answers, 404 and 410. A plain check for falsiness would
    // merge them.
    if (visit === undefined) throw new Refusal(404, "This link does not work.");
    if (visit === null) throw new Refusal(410, "This proof pack is no longer available.");
    // The ids of the evidence cards are removed below, so a visitor gets only what the items say.
    const { preparedFor, items } = visit.payload;
    return {
      state: "OK",
      pack: { preparedFor, items: items.map(({ evidenceId: _, ...item }) => item) },
      expiresAt: visit.expiresAt,
    };
  }),
];
