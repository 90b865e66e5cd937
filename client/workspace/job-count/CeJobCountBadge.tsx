/*
 * Shows how many open jobs match the target role, and turns a press into a search for them.
 * useJobCount gives three kinds of answer: null hides the button, "counting" shows a spinner, and
 * a record shows its number if it has one. The role in the label is also the one that a press
 * searches for.
 */
import type { Workspace } from "../../../core/contract/workspace";
import { localNumber, sayNow, useLang } from "../../common/lang";
import type { Go } from "../../common/screens";
import { oneOrMany } from "../../common/texts";
import { Spinner } from "../../kit/progress/Spinner";
import { ceJobTitle, useJobCount } from "./job-count";

/** How many jobs a search for the target role finds, whether or not they fit the résumé; a press shows them. */
export function CeJobCountBadge({ ws, go }: { ws: Workspace | null | undefined; go: Go }) {
  const count = useJobCount(ws);
  useLang();
  if (!count) return null;
  const isCounting = count === "counting";
  // Stays undefined both while counting and when the feed gives no number. A total of 0 is a real
  // answer and is shown.
  const total = isCounting ? undefined : count.total;
  const title = ceJobTitle(ws);

  function showJobs() {
    // The role is in the address before go runs, so the screen that opens can read it there.
    // Replacing the history entry adds no extra step back.
    const address = new URL(location.href);
    address.searchParams.set("q", title);
    history.replaceState(history.state, "", address);
    go("jobs");
  }

  const counted =
    total === undefined
      ? `Show open jobs for ${title}`
      : oneOrMany(total, `1 open job for ${title}. Show them`, `${total} open jobs for ${title}. Show them`);
  return (
    <button
      type="button"
      className="zm-b"
      aria-label={isCounting ? `Counting open jobs for ${title}` : counted}
      data-tip={`Open jobs for ${title}`}
      data-tip-side="end"
      onClick={showJobs}
    >
      <span translate="no">{sayNow("{title} jobs", { title })}</span>
      {isCounting && (
        <span className="zm-n">
          <Spinner size={10} />
        </span>
      )}
      {total !== undefined && <span className="zm-n">{localNumber(total)}</span>}
    </button>
  );
}
