/*
 * Tells the person what came of a check, in a dialog whose title, picture and text follow from the
 * outcome. A clean outcome has only a score and gets one paragraph. Any other outcome comes from
 * wzProve and shows either that nothing changed or the details in Changed, followed in both cases
 * by the items still open. The cases are tested in a fixed order, since a restored or unchanged
 * version also has scores that could be compared.
 */
import type { AppliedEdit } from "../../../core/contract/recheck";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Stack } from "../../kit/page/layout";
import type { ProveResult } from "./prove";
import "./result.css";
import { VerdictBar } from "./VerdictBar";
import { fellForTruth, WHY_LOWER } from "./Withdrawn";
import { WzOpenItems } from "./WzOpenItems";

/** Clean: every check passed, so nothing was tried. */
export type RecheckOutcome = { clean: true; after: number } | (ProveResult & { clean?: false });

interface Props {
  del: { title: string };
  done: RecheckOutcome;
  onClose: () => void;
}

/**
 * The order matters. A clean outcome has no before score, and kept has to be asked before the
 * comparison: a restored version that scores 72 again after 72 would otherwise be called updated.
 */
function titleOf(done: RecheckOutcome): string {
  if (done.clean) return "Nothing to change";
  if (done.unchanged) return "Nothing changed yet";
  if (done.kept !== undefined) return "Kept the version that reads best";
  return done.after > done.before ? "Your document is updated, and it reads better" : "Your document is updated";
}

export function WzRecheckResult({ del, done, onClose }: Props) {
  const close = (
    <Button variant="coral" onClick={onClose}>
      Close
    </Button>
  );
  // Clean is tested first because only the other kind of outcome has a before score.
  const art = !done.clean && done.after > done.before ? "evidence" : "ats";
  return (
    <ZmDialog wide={!done.clean} art={art} title={titleOf(done)} actions={close} onClose={onClose}>
      {done.clean ? (
        <p>
          {"An application system read "}
          <strong translate="no">{del.title}</strong>
          {" and every check passed. It scored "}
          <strong>{`${done.after} of 100`}</strong>.
        </p>
      ) : (
        <Stack gap={4} className="wz-recheck">
          {done.unchanged ? (
            <p>{`The check scored ${done.after} of 100. Nothing could be changed from it without facts nobody has given yet, so the document is exactly as it was.`}</p>
          ) : (
            <Changed {...done} />
          )}
          <WzOpenItems items={done.items} lost={done.lost} fallback={done.still} />
        </Stack>
      )}
    </ZmDialog>
  );
}

/**
 * The list of steps appears from three history entries on, as two would only repeat the scores in
 * the bar. Applied edits are hidden when kept is set, because restoring took them out of the
 * document again.
 */
function Changed(done: ProveResult) {
  const { before, after, history, kept, applied } = done;
  return (
    <>
      <VerdictBar before={before} after={after} />
      {history.length > 2 && (
        <ol className="wz-recheck-steps">
          {history.map(({ label, score }) => (
            <li key={label}>
              <span>{label}</span> <strong className="num">{score}</strong>
            </li>
          ))}
        </ol>
      )}
      <p>
        <WhatHappened {...done} />
      </p>
      {kept === undefined && applied.length > 0 && (
        <ul className="wz-recheck-edits" translate="no">
          {applied.map((edit) => (
            <Edit key={`${edit.where} ${edit.old} ${edit.new}`} {...edit} />
          ))}
        </ul>
      )}
    </>
  );
}

function WhatHappened(done: ProveResult) {
  const { before, after, kept, rewritten } = done;
  // This comes first because wzProve lets a lower score stand only when lines were withdrawn. Past
  // this line and the kept case, after is at least before.
  if (fellForTruth(done)) return WHY_LOWER;
  if (kept !== undefined) {
    return (
      <>
        {
          "The edits read worse to an application system, so the whole resume was written again from your confirmed evidence. That did not beat the version you had either, so "
        }
        <strong>{`the version that scored ${kept}`}</strong>
        {" is what you keep. Nothing was invented to push the number up."}
      </>
    );
  }
  if (rewritten)
    return `The edits read worse, so the resume was written again from your confirmed evidence — and that version scores ${after} of 100.`;
  // Only two cases are left here, higher or equal. From 72, a 74 gives the first text and a 72 the
  // second.
  return after > before
    ? "Only the lines below changed. The rest of your document, and its design, stayed exactly as they were."
    : "Only the lines below changed, and the score stayed where it was. The checks still open need facts, not wording.";
}

/** Its first letter alone, for German nouns keep their capitals; so do "Sie" and "Ihre". */
const inSentence = (text: string) => text.replace(/^(?!Sie |Ihr)./, (first) => first.toLowerCase());

/**
 * An edit with an empty old text shows only the insertion, and one with an empty new text only the
 * deletion.
 */
function Edit({ where, why, old, new: text }: AppliedEdit) {
  return (
    <li>
      <small>
        <strong>{where}</strong>
        {why && `, ${inSentence(why)}`}
      </small>
      {old && <del>{old}</del>}
      {text && <ins>{text}</ins>}
    </li>
  );
}
