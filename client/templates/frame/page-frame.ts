/**
 * What a page document may do in its frame: run its own script and open the print dialog. Without an origin of its own
 * it reaches nothing of the app, and the two only exchange messages.
 */
export const PAGE_SANDBOX = "allow-scripts allow-modals";
