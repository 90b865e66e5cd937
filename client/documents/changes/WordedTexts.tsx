import { useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row } from "../../kit/page/layout";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { isWordedByModel, SetBack } from "./ChangeCard";
import "./changes.css";

interface Props {
  del: Deliverable;
  onUpdated: (del: Deliverable) => void;
}

/** What a language model worded in stories and reports, each with the words that it stands for. */
export function WordedTexts({ del, onUpdated }: Props) {
  const [error, setError] = useState("");
  const worded = [...del.change_log.entries()].filter(([, change]) => isWordedByModel(change));
  if (!worded.length) return null;

  async function setBack(index: number, text: string) {
    try {
      setError("");
      onUpdated((await ceApi("ce_change_edit", { id: del.id, index, text })).deliverable);
    } catch (failure) {
      setError(messageOf(failure, DID_NOT_WORK));
    }
  }
  return (
    <Card title="Worded by a language model">
      <p className="ce-small">Read these before you use them. One press brings back the words they stand for.</p>
      <Notice>{error}</Notice>
      {worded.map(([index, { new: text, plain = "" }]) => (
        <div key={index} className="ce-change">
          <p translate="no">{text}</p>
          <p className="dim" translate="no">
            {plain}
          </p>
          <Row gap={2}>
            <SetBack onSetBack={() => setBack(index, plain)} />
          </Row>
        </div>
      ))}
    </Card>
  );
}
