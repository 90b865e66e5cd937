export const accountActions = [];
