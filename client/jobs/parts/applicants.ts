import type { JobIntelRecord } from "../../../core/contract/jobs";

type Applicants = NonNullable<JobIntelRecord["applicants"]>;

/** How many applicants a capture names: the counted number, else the first one in its text. */
export function applicantCount({ count, raw }: Applicants): number | null {
  if (count !== undefined && Number.isInteger(count) && count >= 0) return count;
  const digits = /\d[\d.,\s\u00a0\u202f]*/.exec(raw ?? "")?.[0].replace(/\D/g, "");
  return digits ? Number(digits) : null;
}

export function applicantLabel({ measure }: Applicants): string {
  return measure === "APPLY_CLICKS" ? "(Apply clicks)" : "Displayed applicants";
}
