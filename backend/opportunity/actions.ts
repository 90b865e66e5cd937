export const opportunityActions = [];
