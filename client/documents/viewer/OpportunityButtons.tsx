import { Fragment } from "react";
import { useFetched } from "../../common/surface";
import type { OpportunityButtonProps } from "./later-pieces";

/** From a tailored résumé to its job: the case and the rescue check. */
export function OpportunityButtons(props: OpportunityButtonProps) {
  const hasJob = props.del.kind === "tailored_resume";
  const CeOpportunityEntry = useFetched("CeOpportunityEntry", hasJob);
  const CeApplicationRescue = useFetched("CeApplicationRescue", hasJob);
  return (
    <Fragment key={props.del.id}>
      {CeOpportunityEntry && <CeOpportunityEntry {...props} />}
      {CeApplicationRescue && <CeApplicationRescue {...props} />}
    </Fragment>
  );
}
