/*
 * Offers to carry what the person changed in a tailored résumé over to the other résumés. It asks
 * ce_corrections again whenever the set of current résumé versions changes, and lists the new
 * wording that comes back. The press sends the same call with take, whose reply holds the list to
 * show next, and then onTaken lets the page load the changed documents.
 */
import { useEffect, useState } from "react";
import type { Correction, EntryHead } from "../../../core/contract/correction";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { isCurrent } from "../../workspace/parts/replaced";
import { useWork } from "../../workspace/parts/use-work";
import { isScored } from "./rows";

interface Props {
  dels: readonly DeliverableSummary[];
  onTaken: () => void;
}

const inOneLine = ({ title, org, location, dates }: EntryHead) => dotted(title, org, location, dates);
/**
 * A correction with a head replaces a whole entry heading, which is joined into one line here; the
 * other shape carries plain text.
 */
const newText = (one: Correction) => ("head" in one ? inOneLine(one.becomes) : one.to);

/** What the person wrote into a tailored résumé, for the others that do not have it yet. */
export function OwnCorrections({ dels, onTaken }: Props) {
  const [corrections, setCorrections] = useState<readonly Correction[]>([]);
  const [error, setError] = useState("");
  const { busy, attempt } = useWork(setError);
  const resumes = dels.filter((del) => isCurrent(del) && (isScored(del) || del.kind === "tailored_resume"));
  // Both sorts are needed: with three scored résumés and no tailored one, nothing is asked.
  const canDiffer = resumes.some(isScored) && !resumes.every(isScored);
  // A string, because resumes is a new array at each render and would start the effect each time.
  const state = canDiffer ? resumes.map(({ id, revision }) => `${id} ${revision}`).join() : "";
  useEffect(() => {
    if (!state) return setCorrections([]);
    ceApi("ce_corrections", {}).then(
      (reply) => setCorrections(reply.corrections),
      // The documents are as they were; the next visit asks again.
      () => {},
    );
  }, [state]);
  if (!corrections.length) return null;

  async function take() {
    // If this rejects, the list stays and the parent is not told, so the press can be repeated.
    setCorrections((await ceApi("ce_corrections", { take: true })).corrections);
    onTaken();
  }

  return (
    <Card className="wz-box">
      <h3>You changed your tailored resume</h3>
      <p>Your other resumes do not say this yet:</p>
      <ul translate="no">
        {corrections.map((one) => (
          <li key={JSON.stringify(one)}>{newText(one)}</li>
        ))}
      </ul>
      <Button icon="check" busy={busy} onClick={() => attempt(take)}>
        Put it into all my resumes
      </Button>
      <Notice>{error}</Notice>
    </Card>
  );
}
