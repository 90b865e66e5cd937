// What another server answers: in time, and no more than fits.

const held = new Set<AbortSignal>();

/** Held until it has fired. A deadline that nobody holds is collected while a reply's body is read, and then it never comes. */
export function deadlineIn(ms: number): AbortSignal {
  const deadline = AbortSignal.timeout(ms);
  if (!deadline.aborted) {
    held.add(deadline);
    deadline.addEventListener("abort", () => held.delete(deadline), { once: true });
  }
  return deadline;
}

/** The body of a reply; nothing when it has more bytes than anybody wants to hold in memory. Throws at the deadline. */
export async function replyBytes(
  { body }: Response,
  mostBytes: number,
  deadline: AbortSignal,
): Promise<Buffer | undefined> {
  deadline.throwIfAborted();
  const reader = body?.getReader();
  // Ends the connection, and the reading with it: the request may no longer hear of its own signal.
  const stop = () => void reader?.cancel().catch(() => {});
  deadline.addEventListener("abort", stop);
  try {
    const chunks: Uint8Array[] = [];
    let bytes = 0;
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      bytes += piece.value.length;
      if (bytes > mostBytes) return undefined;
      chunks.push(piece.value);
    }
    deadline.throwIfAborted();
    return Buffer.concat(chunks);
  } finally {
    deadline.removeEventListener("abort", stop);
    stop();
  }
}
