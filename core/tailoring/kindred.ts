import type { Posting } from "../jobs/match/posting";
import { KINSHIP, kinship, occupationOf } from "../trades/occupations";

/** Whether a role or a course of study is of the posting's trade, or of one near it. */
export function isKindredTo({ occupation }: Posting, title: string): boolean {
  const own = occupationOf(title);
  return own !== undefined && occupation !== undefined && kinship(own, occupation) >= KINSHIP.near;
}

/** Both are known, and they are two trades. */
export function isOtherThan({ occupation }: Posting, title: string): boolean {
  const own = occupationOf(title);
  return own !== undefined && occupation !== undefined && kinship(own, occupation) < KINSHIP.near;
}
