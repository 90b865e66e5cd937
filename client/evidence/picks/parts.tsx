// What the panel, the badge and the account's overview all show of a job.

import type { ComponentProps } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { localDate } from "../../common/lang";
import { postingHref } from "../../common/links";
import { dotted } from "../../common/texts";
import { Icon } from "../../kit/icons";
import "./parts.css";

/** "26 Dec", as the language of the page writes it. */
export const shortDay = (iso: string, more: Intl.DateTimeFormatOptions = {}) =>
  localDate(iso, { day: "numeric", month: "short", ...more });

export const Score = ({ score }: { score: number }) => <strong className="wz-pick-score num">{`${score}%`}</strong>;

/** A job's title above its company and place. */
export function JobName({ job: { title, company, location } }: { job: JobRecord }) {
  const where = dotted(company, location);
  return (
    <span className="wz-pick-name">
      {title ? <strong translate="no">{title}</strong> : <strong>Job</strong>}
      {where ? <span translate="no">{where}</span> : <span>No company given</span>}
    </span>
  );
}

/** Opens a job's posting in a new tab; a job without one gets no link. */
export function PostingLink({ job, children, ...link }: { job: JobRecord } & ComponentProps<"a">) {
  const href = postingHref(job);
  if (!href) return null;
  return (
    <a className="link" href={href} target="_blank" rel="noopener noreferrer" {...link}>
      <span>{children}</span>
      <Icon.external />
    </a>
  );
}
