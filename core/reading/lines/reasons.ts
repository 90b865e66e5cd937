// Why a text was read as it was. Nobody listens but who asks, so a reading takes no longer.

/** What was decided where a line begins. */
export interface Reason {
  /** The places of the line in `Reading.lines`. */
  from: readonly number[];
  /** Whether it goes on with the text above it. */
  goesOn: boolean;
  /** The name of the rule that said so; "" where none did. */
  rule: string;
}

let heard: Reason[] | undefined;

export function giveReason(from: readonly number[], goesOn: boolean, rule: string): void {
  heard?.push({ from, goesOn, rule });
}

/** Does some reading and gives what decided its lines. */
export function withReasons<Result>(read: () => Result): { result: Result; reasons: Reason[] } {
  const reasons: Reason[] = [];
  heard = reasons;
  try {
    return { result: read(), reasons };
  } finally {
    heard = undefined;
  }
}
