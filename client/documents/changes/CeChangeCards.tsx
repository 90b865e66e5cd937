/*
 * Lists the rewritten lines of a document and lets each be reworded or set back. The lines come
 * from the document passed in; the component itself holds just the filter, the one open form and
 * the one latest message. Both ways of changing a line go through the same save, which hands the
 * updated document to the host, and the list follows once that comes back as a prop.
 */
import { useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import type { Deliverable } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { messageOf, s } from "../../common/texts";
import { Segmented } from "../../kit/fields/Segmented";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { ChangeCard, WordingForm } from "./ChangeCard";
import "./changes.css";

interface Props {
  del: Deliverable;
  claimOf: (cardId: string | undefined) => string | undefined;
  onUpdated: (del: Deliverable) => void;
}

/**
 * The order matters: an unchanged line is reported as such before anything is said about whether
 * it was found in the document.
 */
function reportOf({ unchanged, foundInDocument }: ActionReply<"ce_change_edit">): string {
  if (unchanged) return "Nothing changed.";
  if (foundInDocument) return "Saved in your document.";
  return "Saved here. This exact line wasn't found in the document, so change it there too.";
}

/** Every rewritten line before and after, to be reworded in place. */
export function CeChangeCards({ del, claimOf, onUpdated }: Props) {
  const [filter, setFilter] = useState<"all" | "check">("all");
  // The position of the line whose form is open. Position 0 is a valid one, so it is compared with
  // `===` and not tested for truth.
  const [editing, setEditing] = useState<number>();
  const [message, setMessage] = useState<{ index: number; text: string; kind: "info" | "error" }>();
  const changes = del.change_log;
  const toCheck = changes.filter((change) => change.approvalRequired).length;
  // Rewording the last line that needed a check takes the filter away.
  const showsAll = filter === "all" || !toCheck;

  // Opening a form clears the message, so an old report does not stand beside new wording.
  function edit(index: number) {
    setMessage(undefined);
    setEditing(index);
  }

  async function save(index: number, text: string) {
    try {
      // The index is the position in the whole change log, numbered before the filter applies. If
      // only the third line needs a check, the filtered list shows one card, and it still saves
      // with index 2.
      const reply = await ceApi("ce_change_edit", { id: del.id, index, text });
      onUpdated(reply.deliverable);
      // Another form may have been opened while the reply was on its way, so only the form of the
      // saved line is closed.
      setEditing((open) => (open === index ? undefined : open));
      setMessage({ index, kind: "info", text: reportOf(reply) });
    } catch (failure) {
      // The form is left open, so the wording can be sent again.
      setMessage({ index, kind: "error", text: messageOf(failure, DID_NOT_WORK) });
    }
  }

  const filters = [
    { value: "all", label: "All" },
    { value: "check", label: `To check (${toCheck})` },
  ] as const;
  return (
    <Stack as="section" gap={3}>
      <Row justify="space-between">
        <div>
          <h3>What we changed</h3>
          <p className="ce-small">
            <span>{`${changes.length} change${s(changes.length)} to your resume.`}</span>{" "}
            {toCheck > 0 && <span>{toCheck === 1 ? "1 needs your check. " : `${toCheck} need your check. `}</span>}
            <span>Click any new wording to change it, as often as you like.</span>
          </p>
        </div>
        {toCheck > 0 && <Segmented label="Show" options={filters} value={filter} onChange={setFilter} />}
      </Row>
      {[...changes.entries()]
        .filter(([, change]) => showsAll || change.approvalRequired)
        .map(([index, change]) => (
          <ChangeCard
            key={index}
            change={change}
            claim={claimOf(change.cardId)}
            onEdit={() => edit(index)}
            onSetBack={() => save(index, change.plain ?? change.original)}
            form={
              editing === index && (
                <WordingForm
                  wording={change.new}
                  onSave={(text) => save(index, text)}
                  onCancel={() => setEditing(undefined)}
                />
              )
            }
          >
            {message?.index === index && <Notice kind={message.kind}>{message.text}</Notice>}
          </ChangeCard>
        ))}
    </Stack>
  );
}
