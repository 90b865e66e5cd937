/*
 * Reads and saves an owner's private cross-border notes on a case, with one action for both.
 * Without the save field it returns the latest notes and whether they still fit the posting; with
 * it, the notes must pass the checks here before a new review is added. Both ways start with the
 * ownership check in caseNamed and use the same posting hash, which is stored with a review and
 * compared on later reads.
 */
import { hash } from "node:crypto";
import type { CrossBorderReview } from "../../core/contract/cross-border";
import type { OpportunityCase } from "../../core/contract/opportunity";
import { isClosed, isSent } from "../../core/opportunity/status";
import { action } from "../actions/action";
import { once } from "../actions/once";
import { Refusal } from "../http/refusal";
import { addCrossBorderReview, latestCrossBorderReview } from "../store/cross-border-reviews";
import type { Database } from "../store/engine/database";
import { latestPostingHash } from "../store/vacancy-checks";
import { caseNamed } from "./cases";

/**
 * New notes are accepted only before sending: a closed or sent case is out, and so is one that is
 * just ACTIVATING.
 */
const isOpen = ({ status }: OpportunityCase) => !isClosed(status) && !isSent(status) && status !== "ACTIVATING";

/** Of the posting as it was last seen, else as the case has saved it. */
const postingHashOf = async (database: Database, { id, job_snapshot }: OpportunityCase) =>
  (await latestPostingHash(database, id)) ?? hash("sha256", job_snapshot.description);

/**
 * With the fallback "none", a well-formed code that names no region gives undefined instead of the
 * code itself.
 */
const countryNames = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
/**
 * The pattern has to come first, because of() throws a RangeError on a malformed code. "de" stops
 * at the pattern; "XX" passes it but has no name.
 */
const isCountryCode = (code: string) => /^[A-Z]{2}$/.test(code) && countryNames.of(code) !== undefined;

function refuseUnsound({ corridor, candidateDeclarations, employerFindings }: CrossBorderReview): void {
  const { candidateBaseCountry, targetCountry } = corridor;
  const { residenceCountry, citizenshipCountries } = candidateDeclarations;
  // Asked for separately, since the filter below drops blank codes and would let a missing
  // destination through.
  if (!targetCountry) throw new Refusal(422, "Enter the two-letter code of the destination country.");
  const codes = [targetCountry, candidateBaseCountry, residenceCountry, ...citizenshipCountries].filter(Boolean);
  if (!codes.every(isCountryCode))
    throw new Refusal(422, "Use two-letter country codes, such as TH for Thailand or DE for Germany.");
  const isProven = ({ sourceUrl, sourceExcerpt }: CrossBorderReview["employerFindings"][number]) =>
    /^https:\/\/[^\s/]+\.[^\s/]+/i.test(sourceUrl.trim()) && sourceExcerpt.trim() !== "";
  const needsProof = employerFindings.filter(({ status }) => status === "SUPPORTED" || status === "CONTRADICTED");
  if (!needsProof.every(isProven))
    throw new Refusal(422, "A supported or contradicted finding needs a public HTTPS source and its excerpt.");
}

export const crossBorderAction = action("ce_opportunity_cross_border_review", async (fields, context) => {
  const { database, now } = context.services;
  const opportunity = await caseNamed(context, fields.id);
  const postingHash = await postingHashOf(database, opportunity);
  // Reading stays possible for a case that is closed or sent. Notes are stale when the posting
  // hash saved with them differs from the present one; with no notes yet, stale is false.
  if (!fields.save) {
    const latest = await latestCrossBorderReview(database, fields.id);
    return {
      eligible: isOpen(opportunity),
      stale: latest !== undefined && latest.postingHash !== postingHash,
      ...(latest && { latest: latest.saved }),
    };
  }
  const { privacyConfirmed, payload } = fields;
  if (!privacyConfirmed)
    throw new Refusal(
      422,
      "Confirm that these candidate declarations remain private and are not a legal eligibility determination.",
    );
  if (!isOpen(opportunity))
    throw new Refusal(409, "This opportunity is closed or already activated; cross-border review is read-only here.");
  refuseUnsound(payload);
  // The refusals above are thrown before once is entered, so only sound notes reach it.
  return once(context, fields, async () => ({
    review: await addCrossBorderReview(database, opportunity.id, { payload, postingHash }, now()),
  }));
});
