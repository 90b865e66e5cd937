// Pieces of later areas that the viewer shows.
import type { ComponentType } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";

/** Shows nothing unless the document qualifies. */
export interface OpportunityButtonProps {
  del: Deliverable;
  /** In the stage's toolbar. */
  toolbar: boolean;
}

declare module "../../common/surface" {
  interface Surface {
    CeOpportunityEntry: ComponentType<OpportunityButtonProps>;
    CeApplicationRescue: ComponentType<OpportunityButtonProps>;
  }
}
