/** Tells whether something happens more often than this in a second. */
export function tooFast(mostInASecond: number): () => boolean {
  let second = 0;
  let count = 0;
  return () => {
    const now = Math.floor(performance.now() / 1_000);
    count = now === second ? count + 1 : 1;
    second = now;
    return count > mostInASecond;
  };
}
