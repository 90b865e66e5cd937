// Long work pauses at every `yield`, where whoever serves many people can let others go first.

/** Does such work with its pauses. */
export type InSteps = <Result>(steps: Generator<void, Result>) => Promise<Result>;

/** Does it without any. */
export function atOnce<Result>(steps: Generator<void, Result>): Result {
  let step = steps.next();
  while (!step.done) step = steps.next();
  return step.value;
}
