/*
 * Loads the evidence of a job description the first time its disclosure is opened and shows what
 * was found in it. SavedCapture holds the request's state and passes the loaded record to Capture,
 * which lays out quotes, observations, sources, screenshots and the extracted text. The findings
 * of the whole capture come first, then those of each source in a disclosure of its own.
 */
import { useState } from "react";
import type { JobCapture, JobObservation } from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { localMoment } from "../../common/lang";
import { safeHref } from "../../common/links";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";

interface SavedCaptureProps {
  jobId: string;
  evidenceId: string | undefined;
  hasImages: boolean | undefined;
}

/** The capture that a job description came from, read when somebody opens it. */
export function SavedCapture({ jobId, evidenceId, hasImages }: SavedCaptureProps) {
  // JobIntel keys this component by job and evidence id, so another job or capture starts with
  // empty state and never shows the previous one.
  const [capture, setCapture] = useState<JobCapture>();
  const [error, setError] = useState("");
  const [loading, setLoading] = useState(false);

  const load = async () => {
    // Opening again after a success reuses the loaded capture, and opening during a request starts
    // no second one. After a failure both values are falsy, so Retry or another opening asks
    // again.
    if (loading || capture) return;
    setLoading(true);
    setError("");
    try {
      const { evidence } = await ZMAuth.ownJdEvidence(jobId);
      // Falls back to the first entry when evidenceId is undefined or matches none. An empty list
      // leaves capture undefined without an error, so the next opening asks again.
      setCapture(evidence.find(({ id }) => id === evidenceId) ?? evidence[0]);
    } catch (failure) {
      setError(messageOf(failure, "The capture could not be loaded."));
    }
    // Reached after success and failure alike, because the catch does not rethrow. If loading
    // stayed true, the guard at the top would block every retry.
    setLoading(false);
  };

  return (
    <Disclosure
      look="inline"
      title={hasImages ? "View job Evidence and screenshot" : "View job Evidence"}
      onOpen={() => void load()}
    >
      {loading && <p role="status">Loading the saved capture…</p>}
      <Notice
        action={
          <Button small onClick={() => void load()}>
            Retry
          </Button>
        }
      >
        {error}
      </Notice>
      {capture && <Capture capture={capture} />}
    </Disclosure>
  );
}

function Capture({ capture: { findings, images, ...capture } }: { capture: JobCapture }) {
  // Images of other kinds are left out, and so are those for which safeHref gives undefined. What
  // remains serves as both link target and image source.
  const screenshots = images
    .filter(({ kind }) => kind === "fullpage" || kind === "region")
    .map(({ url }) => safeHref(url))
    .filter((url) => url !== undefined);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls, so the keyboard must reach it
    <div className="job-capture" tabIndex={0}>
      <p>{`Captured ${localMoment(capture.captured_at)}. Job-side findings; these are not candidate experience.`}</p>
      {!capture.matches_jd_snapshot && (
        <p>This capture differs from the original JD. The match still uses the saved JD snapshot.</p>
      )}
      <Quotes contacts={findings.contacts} />
      <Observations items={findings.observations} />
      {findings.sources.map(({ kind, text, findings: own }, at) => (
        <Disclosure
          key={`${kind}${text}`}
          look="inline"
          title={kind === "IMAGE" ? `Image ${at + 1} findings` : "Pasted JD findings"}
        >
          <Quotes contacts={own.contacts} />
          {own.applicants?.raw && <p translate="no">{own.applicants.raw}</p>}
          <Observations items={own.observations} />
          <p className="whole" translate="no">
            {text}
          </p>
        </Disclosure>
      ))}
      {screenshots.map((url) => (
        <a key={url} href={url} target="_blank" rel="noopener noreferrer">
          <img src={url} alt="Original job screenshot" loading="lazy" />
        </a>
      ))}
      <Disclosure look="inline" title="Extracted source text">
        <p className="whole" translate="no">
          {capture.extracted_text}
        </p>
      </Disclosure>
    </div>
  );
}

function Quotes({ contacts }: { contacts: readonly { quote: string }[] }) {
  return contacts.map(({ quote }) => (
    <blockquote key={quote} translate="no">
      {quote}
    </blockquote>
  ));
}

/**
 * The quote is added only where it differs from the value: value "5 years" with the same quote is
 * printed once, while a longer quote follows it in quotation marks.
 */
function Observations({ items }: { items: readonly JobObservation[] }) {
  return items.map(({ label, value, quote }) => (
    <p key={`${label}${value}`} translate="no">
      <strong>{`${label}: `}</strong>
      {value} {quote !== value && <q>{quote}</q>}
    </p>
  ));
}
