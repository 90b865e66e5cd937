/*
 * Runs the writing of a document from order to result. One state, current, holds the order along
 * with whether it is in review, and both running and inReview are read from it. write sends most
 * kinds at once but parks a case study until reviewed is called with a choice.
 */
import { useState } from "react";
import type { ActionFields } from "../../../core/contract/actions/all";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { LanguageCode } from "../../../core/text/language";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { messageOf } from "../../common/texts";
import { DID_NOT_WORK, type SetError } from "../../workspace/parts/use-work";
import type { CaseChoice } from "../case-study/WzCaseReview";

export type Order = Omit<ActionFields<"ce_generate">, "language">;

/** A refusal with the details that the document lacks. */
function explained(failure: unknown): string {
  // The details are used only if the backend sent a list; for other failures the message stands
  // alone, and trimEnd takes off the space left behind it.
  const missing = failure instanceof BackendError && failure.data.missing;
  const details = Array.isArray(missing) ? missing.join(" · ") : "";
  return `${messageOf(failure, DID_NOT_WORK)} ${details}`.trimEnd();
}

/** Has one document written at a time. A case study waits for its review first. */
export function useWriting(
  language: LanguageCode,
  setError: SetError,
  onWritten: (deliverable: Deliverable, order: Order) => void,
) {
  const [current, setCurrent] = useState<{ order: Order; isInReview: boolean }>();

  async function send(order: Order) {
    setCurrent({ order, isInReview: false });
    try {
      onWritten((await ceApi("ce_generate", { ...order, language })).deliverable, order);
    } catch (failure) {
      setError(explained(failure));
    }
    // Reached after success and failure alike, since the catch does not rethrow; otherwise running
    // would stay set and the buttons locked.
    setCurrent(undefined);
  }

  return {
    running: current?.order.kind,
    inReview: current?.isInReview ? current.order : undefined,
    write(order: Order) {
      setError("");
      if (order.kind === "case_study") setCurrent({ order, isInReview: true });
      else void send(order);
    },
    // The choice is merged over the parked order and sent. A null choice means the review was
    // left, so the order is dropped without a request.
    reviewed(choice: CaseChoice | null) {
      if (choice && current) void send({ ...current.order, ...choice });
      else setCurrent(undefined);
    },
  };
}
