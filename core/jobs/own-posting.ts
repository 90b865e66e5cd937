/** Brought by its owner, not by a board. */
export const isOwnPosting = (jobId: string) => jobId.startsWith("own-");
