// Pieces of later areas that the viewer shows.
import type { ComponentType } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { JobToTailor } from "../../../core/contract/jobs";

/** Shows nothing unless the document qualifies. */
export interface OpportunityButtonProps {
  del: Deliverable;
  /** In the stage's toolbar. */
  toolbar: boolean;
}

/** Where an application goes on from a tailored résumé that has just been made. */
export interface CaseOfferProps {
  /** The document's id. */
  artifactId: string;
  job: JobToTailor;
}

declare module "../../common/surface" {
  interface Surface {
    CeOpportunityEntry: ComponentType<OpportunityButtonProps>;
    CeCaseOffer: ComponentType<CaseOfferProps>;
    CeApplicationRescue: ComponentType<OpportunityButtonProps>;
  }
}
