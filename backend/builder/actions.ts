export const builderActions = [];
