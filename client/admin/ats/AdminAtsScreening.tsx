/*
 * Puts the page for résumé screening together: the version cards, the rule documents and the list
 * of runs. One call of useScreeningRules holds the state of the rules, and the list and the editor
 * get the same object, so what one of them changes the other sees. All three sections report
 * failures through the same onError.
 */
import { publish } from "../../common/surface";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Card, Stack } from "../../kit/page/layout";
import { AdminAtsRuns } from "./AdminAtsRuns";
import { RuleEditor } from "./RuleEditor";
import { RuleList } from "./RuleList";
import "./ats.css";
import { useScreeningRules } from "./use-screening-rules";
import { VersionCards } from "./VersionCards";

interface Props {
  onError: (text: string) => void;
}

/** How résumés are screened: the version that runs, and the rules that a language model follows in version 2. */
export function AdminAtsScreening({ onError }: Props) {
  // Until known arrives the rules card shows its loading line. The warning below tests acts for
  // exactly false, so it stays away while nothing is known; the editor appears only when there is
  // a draft.
  const rules = useScreeningRules(onError);
  return (
    <>
      <VersionCards onError={onError} />
      <Card title="V2 screening rules">
        <p className="dim">
          What V2 tells people, and what its planning and improvement steps may change. The measurements themselves —
          columns, dates, a text layer — are code; these documents are the judgement around them.
        </p>
        <p className="dim">
          <span>The documents that a reset restores lie in</span> <code>backend/store/screening-rules</code>
        </p>
        {rules.known?.acts === false && (
          <ZmInfo tone="warn" title="No language model is set">
            These documents are for a language model. Until one is set, they are kept and change nothing.
          </ZmInfo>
        )}
        {rules.known ? (
          <Stack className="rules">
            <RuleList rules={rules} />
            {rules.draft && <RuleEditor rules={rules} draft={rules.draft} />}
          </Stack>
        ) : (
          <p role="status">Loading…</p>
        )}
      </Card>
      <AdminAtsRuns onError={onError} />
    </>
  );
}

declare module "../../common/surface" {
  interface Surface {
    AdminAtsScreening: typeof AdminAtsScreening;
  }
}
publish({ AdminAtsScreening });
