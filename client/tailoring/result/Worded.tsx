/*
 * Shows each text a language model worded above the facts it was made from, and lets those of the
 * copy be set back. Setting one back sends the plain wording through the API, fetches the latest
 * run and hands it to onChange, so the list follows what was stored and not a local guess. The
 * texts of the letter are only shown. With nothing to list, nothing is rendered.
 */
import { ceApi } from "../../access/ce-api";
import { cvApi } from "../../access/cv-api";
import { s } from "../../common/texts";
import { SetBack } from "../../documents/changes/ChangeCard";
import { Row, Stack } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import type { CopyProps } from "./props";

/** What a language model worded in the copy and its letter, each with the person's own words; those of the copy can come back. */
export function Worded({ job, run, onChange, setError, disabled }: CopyProps & { disabled: boolean }) {
  const { attempt } = useWork(setError);
  const { worded = [], tailoredDeliverableId: id, generatedCvId, coverLetter = "", letterWorded = [] } = run;
  // A text counts only while the letter still holds it character for character; once that passage
  // is edited, it leaves both the list and the count.
  const ofLetter = letterWorded.filter(({ text }) => coverLetter.includes(text));
  const count = worded.length + ofLetter.length;
  if (!count) return null;

  async function setBack(index: number, text: string) {
    await ceApi("ce_change_edit", { id, index, text });
    const latest = await cvApi("get_latest_run", { jobId: job.id });
    // The run is fetched by job, so it may belong to a newer copy than the one pressed on; only an
    // answer with the same generatedCvId replaces what is shown.
    if (latest.found && latest.generatedCvId === generatedCvId) onChange({ ...latest, worded: latest.worded ?? [] });
  }
  return (
    <details className="tl-worded">
      <summary>
        {ofLetter.length
          ? `A language model worded ${count} text${s(count)} of this resume and its letter. Check before you download.`
          : `A language model worded ${count} text${s(count)} of this resume. Check before you download.`}
      </summary>
      {worded.map(({ index, text, plain, facts }) => (
        <Stack key={index} gap={2}>
          <strong translate="no">{text}</strong>
          <p className="dim">
            <span>Your own words:</span> <span translate="no">{facts.join(" · ")}</span>
          </p>
          {!disabled && (
            <Row>
              <SetBack onSetBack={() => attempt(() => setBack(index, plain))} />
            </Row>
          )}
        </Stack>
      ))}
      {ofLetter.map(({ text, facts }) => (
        <Stack key={text} gap={2}>
          <strong translate="no">{text}</strong>
          <p className="dim">
            <span>Your own words:</span> <span translate="no">{facts.join(" · ")}</span>
          </p>
        </Stack>
      ))}
    </details>
  );
}
