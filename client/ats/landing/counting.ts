let counted = Promise.resolve();

/** Resolves when the dial shows its score, or has gone. */
export const whenCounted = () => counted;

/** Says that the dial is on its way; gives back the call that ends this. */
export function beginCounting(): () => void {
  let end = () => {};
  counted = new Promise((resolve) => {
    end = resolve;
  });
  return end;
}
