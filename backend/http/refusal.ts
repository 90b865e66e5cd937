import type { ContentfulStatusCode } from "hono/utils/http-status";

/**
 * A request that is answered with "no". The sentence is shown to the person unchanged, so it is finished English that
 * says what to do; `more` travels beside it (a `code`, `activeEvidenceId`, `warnings` …).
 */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    sentence: string,
    readonly more: Record<string, unknown> = {},
  ) {
    super(sentence);
  }

  get reply(): Record<string, unknown> {
    return { error: this.message, ...this.more };
  }
}

export const deletedMeanwhile = () => new Refusal(409, "This was deleted meanwhile. Reload the page.");
