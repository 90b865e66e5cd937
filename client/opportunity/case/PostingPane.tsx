/*
 * Shows the job posting next to the case, with a switch between the saved text and the text of the
 * latest check when that check found a change. Which version is shown is state of this pane,
 * whereas the full width belongs to the parent, which gets the wanted value through `onFull`.
 */
import { useState } from "react";
import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { safeHref } from "../../common/links";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Segmented } from "../../kit/fields/Segmented";
import { Icon } from "../../kit/icons";

const VERSIONS = [
  { value: "saved", label: "Saved copy" },
  { value: "latest", label: "Latest check" },
] as const;

interface Props {
  detail: OpportunityCaseDetail;
  /** The posting fills the dialog. */
  isFull: boolean;
  onFull: (isFull: boolean) => void;
}

/** The posting as the case has saved it and, once it has changed, as it now stands. */
export function PostingPane({ detail: { opportunity, observations }, isFull, onFull }: Props) {
  const [version, setVersion] = useState<"saved" | "latest">("saved");
  const { job_snapshot: job, role_title, company_name } = opportunity;
  const latest = observations[0]?.observation;
  // Holds the new description itself rather than true. It is falsy without a check, without a
  // change or with an empty description, and then no switch is offered.
  const isChanged = latest?.changed && latest.description;
  // `version` may still be "latest" after a reload that brings no changed text; the test on
  // `isChanged` then falls back to the saved copy. Trimming lets a description of mere blanks
  // count as missing, so the hint to use the original appears.
  const text = (isChanged && version === "latest" ? isChanged : job.description).trim();
  // May yield nothing. The link below also asks for "https:" at the start, so an "http:" address
  // gets no link.
  const original = safeHref(job.url);

  return (
    <section id="oc-jd" className="oc-jd" aria-label="Job posting">
      <header>
        <div>
          <span className="upper dim">Job posting</span>
          <h3 translate="no">{role_title}</h3>
          <p className="dim" translate="no">
            {dotted(company_name, job.location)}
          </p>
        </div>
        <Button
          small
          title={isFull ? "Show the case next to the posting" : "Show the posting across the whole dialog"}
          onClick={() => onFull(!isFull)}
        >
          {isFull ? "Back to case" : "Expand"}
        </Button>
      </header>
      {isChanged && <Segmented label="Posting version" options={VERSIONS} value={version} onChange={setVersion} />}
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
      <section className="oc-jd-text" aria-label="Full job description" tabIndex={0}>
        {text ? <p translate="no">{text}</p> : <p>No description was saved for this role. Use the original posting.</p>}
      </section>
      {original?.startsWith("https:") && (
        <a className="link" href={original} target="_blank" rel="noopener noreferrer">
          <Icon.external />
          <span>Open original posting</span>
        </a>
      )}
    </section>
  );
}
