// What stands in a tab while the case's status keeps its panel away.
import { Button } from "../../kit/buttons/Button";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import type { PanelProps } from "./panel-props";

/**
 * Stands in for cases that are neither closed nor ready for an interview. Its button leads to the
 * tab where the package is prepared, which is the way out of this state.
 */
export function NoInterviewYet({ onNavigate }: PanelProps) {
  return (
    <ZmInfo icon="calendar" title="Available after your package is ready">
      <p>Once you have an approved application package, you can build an interview context from it here.</p>
      <div>
        <Button small onClick={() => onNavigate("prepare")}>
          Open prepare & send
        </Button>
      </div>
    </ZmInfo>
  );
}

export function NoInterviewAnyMore() {
  return (
    <ZmInfo icon="lock" title="This case is closed">
      There is no interview to prepare for any more.
    </ZmInfo>
  );
}

/**
 * Chosen by `hasProofPacks`, while the sentence speaks of a cancelled case: if that condition
 * changes, the wording has to follow.
 */
export function NoProofPacks() {
  return <ZmInfo icon="lock">Proof packs are not available for a cancelled case.</ZmInfo>;
}
