import { Fragment } from "react";
import { usePublished } from "../../common/surface";
import type { OpportunityButtonProps } from "./later-pieces";

/** From a tailored résumé to its job: the case and the rescue check. */
export function OpportunityButtons(props: OpportunityButtonProps) {
  const CeOpportunityEntry = usePublished("CeOpportunityEntry");
  const CeApplicationRescue = usePublished("CeApplicationRescue");
  return (
    <Fragment key={props.del.id}>
      {CeOpportunityEntry && <CeOpportunityEntry {...props} />}
      {CeApplicationRescue && <CeApplicationRescue {...props} />}
    </Fragment>
  );
}
