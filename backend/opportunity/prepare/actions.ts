/*
 * Shows what an application package can be made of, freezes one, and takes the person's decision
 * on it. Preparing gathers the current materials, refuses what is incomplete or not ready, and
 * stores the payload as JSON text with its SHA-256 hash and the printed files. Deciding gets the
 * package id and that hash back, so that the decision applies to the version that was on the
 * screen. Readiness and the evidence on offer are read anew before an acceptance, because both can
 * change after the freezing.
 */
import { hash, randomUUID } from "node:crypto";
import type { OpportunityPackage } from "../../../core/contract/opportunity";
import { readinessOf } from "../../../core/opportunity/readiness";
import { addressIn, emailIn } from "../../../core/text/contact";
import { action } from "../../actions/action";
import { isAnswered, once } from "../../actions/once";
import { Refusal } from "../../http/refusal";
import { recordEvent } from "../../store/opportunities";
import { revokeUnsent } from "../../store/opportunity-emails";
import { decidePackage, insertPackage, newestPackage, packagesOfCase } from "../../store/opportunity-packages";
import { inOwnersTurn } from "../../store/owner-keys";
import { caseNamed, openCaseNamed } from "../cases";
import { groundsOf } from "../detail";
import { isSecureLink } from "../secure-link";
import { printAttachments } from "./attachments";
import { materialsOf, validationIssuesOf } from "./materials";

const notReady = () =>
  new Refusal(
    409,
    "The package cannot proceed. Check the latest review, vacancy, cover letter, evidence permissions and selected version.",
  );

/** Many adverts, above all those that somebody brought, name only an address to write to. */
const isDestination = (text: string) => isSecureLink(text) || emailIn(text) === text;

/** A frozen version of everything that an application shows, and the person's word on it. */
export const packageActions = [
  action("ce_opportunity_packages", async ({ id }, context) => {
    const opportunity = await caseNamed(context, id);
    const { coverLetter, evidence, documentMatches } = await materialsOf(context, opportunity);
    const { url, description } = opportunity.job_snapshot;
    return {
      documentMatches,
      validationIssues: await validationIssuesOf(context, opportunity),
      packages: await packagesOfCase(context.services.database, id),
      applicationUrl: url || addressIn(description),
      coverLetter,
      coverLetterAvailable: coverLetter !== undefined,
      evidenceOptions: evidence.map(({ id: evidenceId, claim }) => ({ id: evidenceId, claim })),
    };
  }),

  action("ce_opportunity_prepare", async (fields, context) => {
    const { id, reviewId, applicationUrl, outreach, evidenceIds, withoutLetter, confirm } = fields;
    const { services, ownerKey } = context;
    const { database, now } = services;
    if (!confirm) throw new Refusal(400, "Confirm the review of this frozen opportunity package.");
    // A request that counts as answered ends here, before checks that could refuse it by now and
    // before any PDF is printed for it.
    if (await isAnswered(context, fields)) return;

    await openCaseNamed(context, id);
    const grounds = await groundsOf(context, id);
    const { opportunity, reviews } = grounds;
    const { documentMatches, evidence, ...materials } = await materialsOf(context, opportunity);
    // An empty string and undefined mean different things here. Choosing to go without a letter
    // gives "", which passes; a letter that is missing or empty without that choice gives
    // undefined, which is refused as not ready below.
    const coverLetter = withoutLetter ? "" : materials.coverLetter || undefined;
    // Ids that are not on offer drop out silently, and the comparison of lengths below catches
    // them: with three ids of which one is unknown, chosen has two entries, and 2 < 3 refuses the
    // package. An empty list of ids is fine.
    const chosen = evidenceIds.flatMap((chosenId) => evidence.find((offered) => offered.id === chosenId) ?? []);
    const hasAll = reviewId !== "" && isDestination(applicationUrl) && outreach.trim() !== "";
    if (!hasAll || chosen.length < evidenceIds.length)
      throw new Refusal(
        400,
        "A package needs a fit review, an email address or an application page that begins with https://, a message, and evidence from the list.",
      );
    const [review] = reviews;
    const hasLetter = coverLetter !== undefined;
    // Only the first review counts. An id that names a later entry of the list is refused even
    // though that review exists.
    if (!hasLetter || !documentMatches || review?.id !== reviewId || !readinessOf(grounds).isReady) throw notReady();

    const { content } = opportunity.artifact_snapshot;
    // Printing comes before anything is written, so a PDF that fails leaves no package, no revoked
    // mail and no event behind.
    const attachments = await printAttachments(content.doc, coverLetter, context);
    const payload = {
      resume: { content: { doc: content.doc } },
      coverLetter: { content: coverLetter },
      hiringPath: { destination: applicationUrl },
      outreach,
      evidence: chosen,
      unresolvedQuestions: review.status === "SUCCEEDED" ? review.result.unknowns : [],
    } satisfies OpportunityPackage["payload"];
    // The hash is taken from the very string that is stored. Serialising the payload a second
    // time, with its keys in another order, would give another hash for the same content.
    const text = JSON.stringify(payload);
    await once(context, fields, async () => {
      const frozen = { id: randomUUID(), payload: text, payloadHash: hash("sha256", text), attachments };
      await insertPackage(database, id, frozen, now());
      // They carry the materials of the version before.
      await revokeUnsent(database, id, "INITIAL");
      await recordEvent(database, ownerKey, id, "PACKAGE_PREPARED", now());
      return {};
    });
  }),

  action("ce_opportunity_package_decide", async (fields, context) => {
    const { id, packageId, payloadHash, accept, confirm, claimsConfirmed, sharingConfirmed } = fields;
    const { services, ownerKey } = context;
    const { database, now } = services;
    if (!confirm) throw new Refusal(400, "Confirm the exact package action.");
    if (accept && !(claimsConfirmed && sharingConfirmed))
      throw new Refusal(400, "Review the exact package and confirm its claims and sharing scope before accepting.");
    // Comparing with the newest version, deciding and recording belong together in one turn of the
    // owner. The comparison would mean little if another version could be prepared between it and
    // the decision.
    return inOwnersTurn(database, ownerKey, async () => {
      await openCaseNamed(context, id);
      const grounds = await groundsOf(context, id);
      const newest = await newestPackage(database, id);
      // Both have to match. A case without packages ends here too, since the id of undefined
      // equals no packageId.
      if (newest?.id !== packageId || newest.payload_hash !== payloadHash)
        throw new Refusal(409, "There is a newer version of this package. Reload the opportunity.");
      // Only an acceptance needs materials that still hold. Declining stays possible after the
      // résumé, the review or the evidence has changed.
      if (accept) {
        const { evidence } = await materialsOf(context, grounds.opportunity);
        // Evidence is compared by id against what may be shown now, so withdrawing the permission
        // for a single frozen entry blocks the acceptance. A package without evidence passes.
        const isStillOffered = newest.payload.evidence.every((shown) => evidence.some(({ id }) => id === shown.id));
        if (!readinessOf(grounds).isReady || !isStillOffered) throw notReady();
      }
      const status = accept ? "APPROVED" : "DECLINED";
      // A falsy answer means that nothing was decided now, and the refusal comes before the event,
      // so a second decision is not recorded.
      if (!(await decidePackage(database, packageId, status)))
        throw new Refusal(409, "This package was decided already. Reload the opportunity.");
      await recordEvent(database, ownerKey, id, accept ? "PACKAGE_ACCEPTED" : "PACKAGE_DECLINED", now());
      // The row was read before the decision, so its own status is outdated and gets replaced in
      // the answer.
      return { package: { ...newest, status } };
    });
  }),
];
