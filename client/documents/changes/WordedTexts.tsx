/*
 * Lists what a language model worded in a document, changes first and then the sentences of its
 * cover letter. A change can be set back: WordedTexts sends the plain text to the backend and
 * passes the document it gets in return to onUpdated. The list is derived from del on each render,
 * so an entry goes once its text equals the plain one.
 */
import { useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { CeLabel } from "../../kit/career/widgets";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row } from "../../kit/page/layout";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { isWordedByModel, SetBack } from "./ChangeCard";
import "./changes.css";

interface Props {
  del: Deliverable;
  onUpdated: (del: Deliverable) => void;
}

/** The sentences of the cover letter that a language model wrote, each with what it rests on. */
export function WordedLetter({ del: { coverLetter } }: { del: Deliverable }) {
  if (!coverLetter?.worded?.length) return null;
  return (
    <section className="ce-by-model" tabIndex={-1}>
      <CeLabel>Cover letter · worded by a language model</CeLabel>
      {coverLetter.worded.map(({ text, facts }) => (
        <div key={text} className="ce-change">
          <p translate="no">{text}</p>
          <p className="dim" translate="no">
            {facts.join(" · ")}
          </p>
        </div>
      ))}
    </section>
  );
}

/** What a language model worded, each text with the words that it stands for. */
export function WordedTexts({ del, onUpdated }: Props) {
  const [error, setError] = useState("");
  // Takes the entries with their index before filtering, because the backend is told the place in
  // the full change_log. If just the third change is the model's, it is sent as index 2, not 0.
  const worded = [...del.change_log.entries()].filter(([, change]) => isWordedByModel(change));
  // Without such a change the card is left out, and the letter, if it has worded sentences, stands
  // alone.
  if (!worded.length) return <WordedLetter del={del} />;

  // Catches the failure and shows it as a notice, so the promise that SetBack waits for resolves
  // and its button is free again. A message from an earlier try is cleared first.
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
      {worded.map(([index, { new: text, plain = "", restsOn = [plain] }]) => (
        <div key={index} className="ce-change ce-by-model" tabIndex={-1}>
          <p translate="no">{text}</p>
          <p className="dim" translate="no">
            {restsOn.join(" · ")}
          </p>
          <Row gap={2}>
            <SetBack onSetBack={() => setBack(index, plain)} />
          </Row>
        </div>
      ))}
      <WordedLetter del={del} />
    </Card>
  );
}
