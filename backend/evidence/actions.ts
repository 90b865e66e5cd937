export const evidenceActions = [];
