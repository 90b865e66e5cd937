import { caseActions } from "./cases";

export const opportunityActions = [...caseActions];
