/*
 * Hands over a loader for the area module with four names.
 */
import { offer } from "../common/surface";

offer(() => import("./area"), ["CeOpportunityEntry", "CeCaseOffer", "CeCases", "CeApplicationRescue"]);
