// Pieces of later areas that the viewer shows.
import type { ComponentType } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";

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
  title: string;
}

declare module "../../common/surface" {
  interface Surface {
    CeOpportunityEntry: ComponentType<OpportunityButtonProps>;
    CeCaseOffer: ComponentType<CaseOfferProps>;
    CeApplicationRescue: ComponentType<OpportunityButtonProps>;
  }
}
