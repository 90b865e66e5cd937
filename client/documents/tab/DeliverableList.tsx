/*
 * Lists finished documents as buttons in a card, or renders nothing when there are none. It holds
 * no state: the host passes the rows and the id being loaded, and a click hands the row's id back
 * through onOpen.
 */
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import { ceDate } from "../../kit/career/texts";
import { CeBadge } from "../../kit/career/widgets";
import { Icon } from "../../kit/icons";
import { Card } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";

interface Props {
  dels: readonly DeliverableSummary[];
  /**
   * Matched against each row's id. The row that matches is marked busy and shows a spinner instead
   * of the arrow, while its button and the others stay clickable.
   */
  loadingId: string;
  onOpen: (id: string) => void;
}

export function DeliverableList({ dels, loadingId, onOpen }: Props) {
  if (!dels.length) return null;
  return (
    <Card title="Your deliverables">
      <ul className="ce-dels">
        {dels.map(({ id, title, quality, created_at }) => {
          // Whatever status is not exactly "pass" counts. Two checks with one "pass" give "1 to
          // review"; a record without checks gives 0 and so the green badge.
          const toReview = Object.values(quality).filter(({ status }) => status !== "pass").length;
          return (
            <li key={id}>
              <button type="button" aria-busy={id === loadingId} onClick={() => onOpen(id)}>
                <Icon.file />
                <strong translate="no">{title}</strong>
                {toReview ? (
                  <CeBadge tone="amber">{`${toReview} to review`}</CeBadge>
                ) : (
                  <CeBadge tone="green">checks pass</CeBadge>
                )}
                <span className="ce-small" translate="no">
                  {ceDate(created_at)}
                </span>
                {id === loadingId ? <Spinner /> : <Icon.chevR />}
              </button>
            </li>
          );
        })}
      </ul>
    </Card>
  );
}
