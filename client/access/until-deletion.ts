let current = new AbortController();

/** Ends when the person deletes everything. Long work takes it along, so that it sends nothing back afterwards. */
export const untilDeletion = (): AbortSignal => current.signal;

export function endWorkUnderWay(): void {
  current.abort(new Error("This was stopped, because everything is being deleted."));
  current = new AbortController();
}
