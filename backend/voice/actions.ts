export const voiceActions = [];
