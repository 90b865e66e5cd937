/*
 * Writes the résumés of the recheck kinds again and shows how each fared. The hook picks one
 * document per kind, sends each through check, rewrite and proof, and keeps the progress and the
 * results; the card only draws what the hook returns. The hook is called by the page and not by
 * the card, because the page also needs isRunning to pause its own scoring meanwhile.
 */
import { useState } from "react";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Card, Stack } from "../../kit/page/layout";
import { type SetError, useWork } from "../../workspace/parts/use-work";
import { wzCheckDoc } from "../recheck/check";
import { type ProveResult, WZ_STEP_WORDS, wzProve } from "../recheck/prove";
import { VerdictBar } from "../recheck/VerdictBar";
import { fellForTruth, Withdrawn } from "../recheck/Withdrawn";
import { WzOpenItems } from "../recheck/WzOpenItems";
import { WZ_RECHECK_KINDS } from "../steps/tables";

interface Rewritten extends ProveResult {
  label: string;
}

async function rewriteOne(del: DeliverableSummary, say: (progress: string) => void): Promise<Rewritten> {
  const label = CE_KIND_LABEL[del.kind];
  // The label and colon make this text never empty, which the hook relies on to tell a run from
  // rest.
  const tell = (word: string) => say(`${label}: ${word.toLowerCase()}`);
  tell(WZ_STEP_WORDS.checking);
  // This one check serves twice: the rewrite request carries it, and wzProve takes it as the state
  // before.
  const check = await wzCheckDoc(del);

  // Handed to wzProve as a function, so the document is not rewritten until wzProve calls it.
  async function change() {
    tell(WZ_STEP_WORDS.rewriting);
    // The reply's rewritten flag goes on under the name isRewrite; its other fields pass through
    // as they are.
    const { rewritten, ...reply } = await ceApi("ce_doc_rewrite", { id: del.id, check });
    return { label: "After the rewrite", isRewrite: rewritten, ...reply };
  }
  return { label, ...(await wzProve(del, check, change, (step) => tell(WZ_STEP_WORDS[step]))) };
}

interface Options {
  /** The main one. */
  language: string | undefined;
  setError: SetError;
  /**
   * Must not reject: the progress is cleared only after it, so a rejection would leave the button
   * busy.
   */
  refresh: () => Promise<void>;
}

/** Writes the ATS résumé and the recruiter résumé again, one after the other: of the main language, else the newest. */
export function useRewriteBoth(dels: readonly DeliverableSummary[], { language, setError, refresh }: Options) {
  // Documents of the main language come twice, which does no harm, as find stops at the first.
  // With language "de" and a list of an English and then a German ATS résumé, the German one is
  // taken.
  const preferred = [...dels.filter((del) => del.language === language), ...dels];
  // A kind without a document adds nothing, so targets may hold fewer entries than there are
  // kinds, or none.
  const targets = WZ_RECHECK_KINDS.flatMap((kind) => preferred.find((del) => del.kind === kind) ?? []);
  const [progress, setProgress] = useState("");
  const [results, setResults] = useState<Rewritten[]>();
  const { attempt } = useWork(setError);

  async function rewriteBoth() {
    await attempt(async () => {
      // Collected here and set at the end: when a later document fails, no dialog opens with half
      // of the results.
      const rewritten: Rewritten[] = [];
      for (const del of targets) rewritten.push(await rewriteOne(del, setProgress));
      setResults(rewritten);
    });
    // Also after a failure: the first of the two may have changed.
    await refresh();
    // Comes after the refresh, so that isRunning holds until the new revisions have been loaded.
    setProgress("");
  }

  const dismiss = () => setResults(undefined);
  return { isPossible: targets.length > 0, isRunning: progress !== "", progress, results, rewriteBoth, dismiss };
}

export function RewriteBoth({ rewrite, disabled }: { rewrite: ReturnType<typeof useRewriteBoth>; disabled: boolean }) {
  const { isPossible, isRunning, progress, results, rewriteBoth, dismiss } = rewrite;
  if (!isPossible) return null;
  return (
    <Card className="wz-box">
      <h3>Rewrite both resumes</h3>
      <p>
        Writes the ATS resume and the recruiter resume again from everything we know now — every answer, what the
        analysis found, your confirmed evidence and what is still open — then checks each one. A rewrite that reads
        worse is put back.
      </p>
      <Button icon="sparkle" busy={isRunning} disabled={disabled} onClick={rewriteBoth}>
        {progress || "Rewrite both resumes"}
      </Button>
      {results && (
        <ZmDialog
          wide
          art="evidence"
          title="Both resumes, written again"
          onClose={dismiss}
          actions={<Button onClick={dismiss}>Close</Button>}
        >
          <p>
            {results.some(fellForTruth)
              ? "Each one was checked before and after."
              : "Each one was checked before and after. Where the rewrite read worse, the better version was put back."}
          </p>
          {results.map((result) => (
            <Result key={result.label} {...result} />
          ))}
        </ZmDialog>
      )}
    </Card>
  );
}

function Result(result: Rewritten) {
  // The word on the bar depends only on whether kept is set, while the withdrawn lines appear only
  // when fellForTruth says so.
  const { label, before, after, kept, withdrawn, items, lost, still } = result;
  return (
    <Stack as="section" gap={3} className="wz-rewritten">
      <h3>{label}</h3>
      <VerdictBar before={before} after={after} word={kept === undefined ? undefined : "kept the better version"} />
      {fellForTruth(result) && <Withdrawn lines={withdrawn} />}
      <WzOpenItems items={items} lost={lost} fallback={still} />
    </Stack>
  );
}
