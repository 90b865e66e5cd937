import { type SyntheticEvent, useEffect, useRef, useState } from "react";
import type { JobCapture, JobObservation, JobRecord } from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { useLang } from "../../common/lang";
import { messageOf } from "../../common/texts";
import { applicantCount, applicantLabel } from "./applicants";

const CONTACTS_SHOWN = 8;

type Captured = NonNullable<JobRecord["jobIntel"]>;
type Contact = NonNullable<Captured["contacts"]>[number];

/** Only addresses that open a page, a mail or a call become links. */
function contactHref({ url, email }: Contact): string | undefined {
  const address = url || (email && `mailto:${email}`) || "";
  return /^(?:https?:\/\/|mailto:|tel:)/i.test(address) ? address : undefined;
}

const stop = (event: SyntheticEvent) => event.stopPropagation();

interface JobIntelInputs {
  job: Pick<JobRecord, "id" | "jobIntel">;
  compact?: boolean;
}

/** What a captured job description said about people and applicants, with the capture itself on request. */
export function JobIntel({ job, compact = false }: JobIntelInputs) {
  useLang();
  const { jobIntel } = job;
  if (!jobIntel) return null;
  const { contacts = [], applicants, capturedAt = "" } = jobIntel;
  const count = applicants && applicantCount(applicants);
  const measured =
    applicants?.measure === "APPLY_CLICKS"
      ? "This measures clicks on Apply, not completed applications."
      : "This is the count displayed by the source at capture time.";
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: keeps its presses from opening the card around it
    <div className="job-intel" onClick={stop} onKeyDown={stop}>
      {contacts.slice(0, compact ? 1 : CONTACTS_SHOWN).map((contact) => {
        const href = contactHref(contact);
        return (
          <p key={`${contact.name}${contact.email}${contact.url}`}>
            <span>Contact</span>
            {": "}
            <strong translate="no">{contact.name || contact.email || "Listed contact"}</strong>
            {contact.role && <span translate="no">{` (${contact.role})`}</span>}
            {href && (
              <>
                {" — "}
                <a href={href} target="_blank" rel="noopener noreferrer">
                  Contact
                </a>
              </>
            )}
          </p>
        );
      })}
      {applicants && (
        <p title={`Captured ${capturedAt}. ${measured}`}>
          <span>{applicantLabel(applicants)}</span>
          {": "}
          <strong className="num">
            {count === null || count === undefined ? "—" : (window.ZMI18N?.fmt.number(count) ?? String(count))}
          </strong>
        </p>
      )}
      {!compact && <CapturedEvidence jobId={job.id} captured={jobIntel} />}
    </div>
  );
}

function CapturedEvidence({ jobId, captured }: { jobId: string; captured: Captured }) {
  const [capture, setCapture] = useState<JobCapture | null>(null);
  const [error, setError] = useState("");
  const [loading, setLoading] = useState(false);
  const { evidenceId, hasImages } = captured;
  const shown = useRef("");

  useEffect(() => {
    shown.current = `${jobId} ${evidenceId}`;
    setCapture(null);
    setError("");
  }, [jobId, evidenceId]);

  const load = async () => {
    if (loading || capture) return;
    const own = shown.current;
    setLoading(true);
    setError("");
    try {
      const { evidence } = await ZMAuth.ownJdEvidence(jobId);
      if (own === shown.current) setCapture(evidence.find(({ id }) => id === evidenceId) ?? evidence[0] ?? null);
    } catch (failure) {
      if (own === shown.current) setError(messageOf(failure, "The capture could not be loaded."));
    }
    setLoading(false);
  };

  return (
    <details onToggle={({ currentTarget }) => currentTarget.open && void load()}>
      <summary>{hasImages ? "View job Evidence and screenshot" : "View job Evidence"}</summary>
      {loading && <p role="status">Loading the saved capture…</p>}
      {error && (
        <p role="alert">
          <span>{error}</span>{" "}
          <button type="button" className="btn btn-sm" onClick={() => void load()}>
            Retry
          </button>
        </p>
      )}
      {capture && <Capture capture={capture} />}
    </details>
  );
}

function Observations({ items }: { items: readonly JobObservation[] }) {
  return items.map(({ label, value, quote }) => (
    <p key={`${label}${value}`} translate="no">
      <strong>{`${label}: `}</strong>
      {value} <q>{quote}</q>
    </p>
  ));
}

function Capture({ capture }: { capture: JobCapture }) {
  const { findings, images } = capture;
  return (
    <div className="job-capture">
      <p>
        {"Captured "}
        <time translate="no">{new Date(capture.captured_at).toLocaleString()}</time>
        {". "}
        <span>Job-side findings; these are not candidate experience.</span>
      </p>
      {!capture.matches_jd_snapshot && (
        <p>This capture differs from the original JD. The match still uses the saved JD snapshot.</p>
      )}
      {findings.contacts.map(({ quote }) => (
        <blockquote key={quote} translate="no">
          {quote}
        </blockquote>
      ))}
      <Observations items={findings.observations} />
      {findings.sources.map(({ kind, text, findings: own }, at) => (
        <details key={`${kind}${text}`}>
          <summary>{kind === "IMAGE" ? `Image ${at + 1} findings` : "Pasted JD findings"}</summary>
          {own.contacts.map(({ quote }) => (
            <blockquote key={quote} translate="no">
              {quote}
            </blockquote>
          ))}
          {own.applicants?.raw && <p translate="no">{own.applicants.raw}</p>}
          <Observations items={own.observations} />
          <p className="whole" translate="no">
            {text}
          </p>
        </details>
      ))}
      {images
        .filter(({ kind }) => kind === "fullpage" || kind === "region")
        .map(({ url }) => (
          <a key={url} href={url} target="_blank" rel="noopener noreferrer">
            <img src={url} alt="Original job screenshot" loading="lazy" />
          </a>
        ))}
      <details>
        <summary>Extracted source text</summary>
        <p className="whole" translate="no">
          {capture.extracted_text}
        </p>
      </details>
    </div>
  );
}
