/*
 * Shows the jobs found for one role and lets the person mark, open, export or renew them.
 * `useRound` gives the outcome and the phase of the search, pasted postings are added to its
 * picks, and `useMarks` lays marks and stars over the result. That one marked list feeds the
 * count, the cards and the export. Cards and dialog get their handlers from the same function, so
 * a press does the same in both. Failed marks and failed exports share one error line.
 */
import { useState } from "react";
import type { Workspace } from "../../../../core/contract/workspace";
import { send } from "../../../common/events";
import { useLang } from "../../../common/lang";
import type { Go } from "../../../common/screens";
import { oneOrMany } from "../../../common/texts";
import { useOwnJobs } from "../../../jobs/own/own-jobs";
import { SampleNote } from "../../../jobs/parts/SampleNote";
import { Button } from "../../../kit/buttons/Button";
import { Notice } from "../../../kit/notice/Notice";
import { Card, Row } from "../../../kit/page/layout";
import { Spinner } from "../../../kit/progress/Spinner";
import { useWork } from "../../../workspace/parts/use-work";
import { type ExportFormat, exportPicks } from "../exports/export";
import { type JobPick, jobsOf, WZ_PICK_BUDGET, withOwnPicks } from "../rounds/picks";
import { nameOf, type PickTarget, targetOf } from "../rounds/target";
import { useRound } from "../rounds/use-round";
import { PickCard } from "./PickCard";
import "./panel.css";
import { type MarkedPick, useMarks } from "./use-marks";
import { WzPickDialog } from "./WzPickDialog";
import { wordsFor } from "./wording";

/**
 * The order of the buttons. Each value is also the file's extension and, in capitals, the button's
 * text.
 */
const FORMATS = ["pdf", "csv"] as const;

interface Props {
  ws: Workspace | undefined;
  go: Go;
}

/** Open jobs that fit the résumé, for the first role that the person aims for. */
export function WzJobPicks({ ws, go }: Props) {
  // Without a title there is nothing to search for. The hooks sit in `Panel`, so no round is set
  // up until a role is known.
  const target = targetOf(ws);
  return target.title ? <Panel target={target} go={go} /> : null;
}

function Panel({ target, go }: { target: PickTarget; go: Go }) {
  // The target's name follows the language of the page.
  useLang();
  // `phase` is the text of the running step and empty when the search rests; `next` starts another
  // search.
  const { outcome, phase, next } = useRound(target);
  const [error, setError] = useState("");
  const [keptFile, setKeptFile] = useState("");
  const [exporting, setExporting] = useState<ExportFormat>();
  // Keeps the pick as it was when pressed. Its marks may be out of date by now, so the dialog gets
  // it through `marked` again.
  const [open, setOpen] = useState<JobPick>();
  const { attempt } = useWork(setError);
  // Who has pasted a posting themselves did not have it found for them.
  const found = outcome?.picks ?? [];
  const shown = withOwnPicks(found, useOwnJobs());
  const { marked, toggleFavourite, toggleApplied } = useMarks(shown, setError);
  const picks = shown.map(marked);
  const isBusy = phase !== "";
  // During a search the old cards stay in view but inert, and the export buttons go, so that a
  // list about to be replaced is not exported.
  const offersPicks = picks.length > 0 && !isBusy;
  // Both counts are needed: `found` leaves out pasted postings and `shown` has them. With 3 found
  // and 4 shown the heading is "Jobs for …", as the claim of a minimum match would not cover the
  // pasted one.
  const { heading, sub } = isBusy
    ? { heading: phase, sub: "This takes up to a minute." }
    : wordsFor(outcome, { found: found.length, shown: picks.length }, target.title, nameOf(target));

  // The old notice goes first, so that it cannot be taken for the result of this export.
  async function exportAs(format: ExportFormat) {
    setKeptFile("");
    setExporting(format);
    // `exportPicks` gives "" when the account kept no copy. The file has been downloaded then, but
    // no notice appears.
    await attempt(async () => setKeptFile(await exportPicks(format, { target, source: outcome?.source ?? "", picks })));
    setExporting(undefined);
  }

  // Works on a marked pick, as the toggles read the present mark and star from it to know what to
  // turn them into.
  const actionsOn = (pick: MarkedPick) => ({
    pick,
    mark: pick.mark,
    fav: pick.fav,
    onFav: () => void toggleFavourite(pick),
    onApplied: () => void toggleApplied(pick),
    // Closes the dialog before the event goes out. From a card there is no dialog open, and the
    // first step changes nothing.
    onTailor() {
      setOpen(undefined);
      send("zm:tailor", { ...pick.job, mediaPlayer: true });
    },
  });

  return (
    <Card className="wz-picks" aria-label="Jobs that match you" aria-busy={isBusy}>
      <header className="wz-picks-head">
        <Count count={isBusy || !outcome ? undefined : picks.length} />
        <div className="wz-picks-words" aria-live="polite">
          <h3>{heading}</h3>
          <p>
            <span>{sub}</span>
            {offersPicks && <span translate="no">{` · ${nameOf(target)}`}</span>}
          </p>
        </div>
        <Row gap={2}>
          {offersPicks &&
            FORMATS.map((format) => (
              <Button key={format} small icon="download" busy={exporting === format} onClick={() => exportAs(format)}>
                {format.toUpperCase()}
              </Button>
            ))}
          <Button
            small
            variant="primary"
            icon="arrowR"
            busy={isBusy}
            title={`Search again and score up to ${WZ_PICK_BUDGET} new jobs`}
            aria-label={`Next jobs: search again and score up to ${WZ_PICK_BUDGET} new jobs`}
            onClick={next}
          >
            Next
          </Button>
        </Row>
      </header>
      {picks.length > 0 && (
        <ul className="wz-picks-list" inert={isBusy}>
          {picks.map((pick) => (
            <PickCard key={pick.job.id} {...actionsOn(pick)} onOpen={() => setOpen(pick)} />
          ))}
        </ul>
      )}
      <SampleNote jobs={jobsOf(picks)} />
      {keptFile && <Notice kind="good">{`${keptFile} is saved in your account.`}</Notice>}
      <Notice reveal>{error}</Notice>
      {open && (
        <WzPickDialog {...actionsOn(marked(open))} title={target.title} go={go} onClose={() => setOpen(undefined)} />
      )}
    </Card>
  );
}

function Count({ count }: { count: number | undefined }) {
  // `undefined` means not known yet and shows the spinner. Zero is a real result and must not end
  // up here, so the test is not for a falsy count.
  if (count === undefined) {
    return (
      <span className="wz-picks-count">
        <Spinner size={22} />
      </span>
    );
  }
  // Zero is written out like any other count, but without the class `some`.
  return (
    <span className={count ? "wz-picks-count some" : "wz-picks-count"}>
      <strong className="num">{count}</strong>
      <span>{oneOrMany(count, "job", "jobs")}</span>
    </span>
  );
}
