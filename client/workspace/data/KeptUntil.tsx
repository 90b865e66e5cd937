import { localDate } from "../../common/lang";
import { oneOrMany } from "../../common/texts";
import { ceDaysLeft, ceKeepUntil, WARNING_DAYS } from "./keep-period";

/** Until when something is kept that goes after a year, and the days left once they are few. */
export function KeptUntil({ since }: { since: string }) {
  const left = ceDaysLeft(since);
  if (left <= 0) return "past its year, deleted on the next sweep";
  return (
    <>
      {`available until ${localDate(ceKeepUntil(since))}`}
      {left <= WARNING_DAYS && oneOrMany(left, " — 1 day left", ` — ${left} days left`)}
    </>
  );
}
