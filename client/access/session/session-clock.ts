/** A token in its last minute is replaced before it is sent, so that it cannot run out on the way. */
const RENEW_BEFORE_MS = 60_000;

export function stillValid(expiresAt: number, now: number): boolean {
  return expiresAt - now > RENEW_BEFORE_MS;
}

/**
 * The order in which questions to the sign-in service were asked. An answer is worth nothing once a newer one has
 * been taken: a "signed out" that was on its way while the person signed in must not undo the sign-in.
 */
export function answerOrder() {
  let asked = 0;
  let taken = 0;
  return {
    /** Numbers a question when it is sent; a sign-in or sign-out is numbered when it has happened. */
    next: () => ++asked,
    /** Takes an answer, unless a newer one was taken before. */
    take(question: number): boolean {
      if (question < taken) return false;
      taken = question;
      return true;
    },
  };
}
