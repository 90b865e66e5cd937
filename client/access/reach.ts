/** No answer came: the request may have been carried out or not. */
export class Unreachable extends Error {}

/** As `fetch`; a network that fails says so in words a person can act on. */
export async function reach(address: string, options: RequestInit): Promise<Response> {
  try {
    return await fetch(address, options);
  } catch (failure) {
    // Everything else is an abort or the person's own refusal, and already says what it is.
    if (!(failure instanceof TypeError)) throw failure;
    throw new Unreachable("Zelmora could not be reached. Check your connection and try again.", { cause: failure });
  }
}
