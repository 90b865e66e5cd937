/*
 * Lists the calls it is given, in the order they arrive, and loads nothing itself. An empty list
 * gets a sentence in place of rows.
 */
import type { RecentCall } from "../../../core/contract/voice-settings";
import { localMoment } from "../../common/lang";
import { Card } from "../../kit/page/layout";

export function RecentCalls({ calls }: { calls: readonly RecentCall[] }) {
  // The length is split into whole minutes and the rest: 125 seconds give floor(125 / 60) = 2 and
  // 125 % 60 = 5, so "2m 5s". A call with an empty close reason reads "still open".
  return (
    <Card title="Recent calls">
      <p className="dim">
        What each call cost in minutes and what it collected. The spoken audio is not kept — only the text.
      </p>
      {!calls.length && <p>No calls yet.</p>}
      <ul className="voice-calls">
        {calls.map((call) => (
          <li key={call.id}>
            <strong className="num">{`${Math.floor(call.seconds / 60)}m ${call.seconds % 60}s`}</strong>
            <span>{`${call.answers_saved} of ${call.agenda_total} answered`}</span>
            <small className="dim">
              {[call.voice, call.close_reason || "still open", localMoment(call.started_at), call.owner_key].join(
                " · ",
              )}
            </small>
          </li>
        ))}
      </ul>
    </Card>
  );
}
