/*
 * Shows the footnote question as a dialog and hands one finished answer to `onAnswer`. What the
 * person ticks and types lives in a kept draft, laid over the values stored in `target`, so an
 * untouched field shows the stored value. The answer is worked out again at each render and leaves
 * only through the main button. Closing the dialog reports nothing but the close.
 */
import { useState } from "react";
import type { CareerTarget } from "../../../../core/contract/workspace";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { TextArea } from "../../../kit/fields/TextArea";
import { Tick } from "../../../kit/fields/Tick";
import { Row } from "../../../kit/page/layout";
import { readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import { WZ_WORK } from "../tables";
import { type Footnote, LONGEST_FOOTNOTE } from "./choice";

interface Props {
  isOpen: boolean;
  target: CareerTarget;
  onAnswer: (footnote: Footnote) => void;
  onClose: () => void;
}

/** Asks whether the new résumés end with a note on where and how the person works. */
export function FootnoteDialog({ isOpen, target, onAnswer, onClose }: Props) {
  // Both draft hooks stand above the early return, because React needs the same hooks on each
  // render, open or closed.
  const [edits, setEdits] = useState(() => readDraft("footnote"));
  useKeptDraft("footnote", edits);
  // `??` lets a "no" in the draft win over a stored "yes"; only a missing draft value falls back.
  const isWanted = (edits.wanted ?? target.resumeWorkFootnote) === "yes";
  const text = edits.text ?? target.resumeWorkFootnoteText ?? "";
  if (!isOpen) return null;

  // A work model that `WZ_WORK` does not list gives no label, and the filter below drops it.
  const { residence, workModel, workAuthorization, timezoneOverlap } = target;
  const model = workModel && WZ_WORK.find(({ value }) => value === workModel)?.label;
  // The set removes equal details, which would otherwise clash as list keys.
  const details = new Set([residence, model, workAuthorization, timezoneOverlap].filter(Boolean));
  // Unticking sends an empty text, yet `edits.text` stays, so ticking again brings the words back.
  const footnote: Footnote = isWanted
    ? { resumeWorkFootnote: "yes", resumeWorkFootnoteText: text.trim() }
    : { resumeWorkFootnote: "no", resumeWorkFootnoteText: "" };

  // With the tick set, a text of spaces only keeps the button locked; without the tick the answer
  // "no" can go out at once.
  return (
    <ZmDialog
      title="Add a work-model footnote?"
      onClose={onClose}
      actions={
        <Button variant="coral" disabled={isWanted && !text.trim()} onClick={() => onAnswer(footnote)}>
          Use these preferences
        </Button>
      }
    >
      <p>
        A short note can explain your location, preferred work model or availability at the foot of your new resumes.
        Include only details you have confirmed.
      </p>
      {details.size > 0 && (
        <Row as="ul" gap={2}>
          {[...details].map((detail) => (
            <li key={detail} className="tag" translate={detail === model ? undefined : "no"}>
              {detail}
            </li>
          ))}
        </Row>
      )}
      <Tick
        label="Add my tailored note to the resumes generated now"
        checked={isWanted}
        onChange={(wanted) => setEdits({ ...edits, wanted: wanted ? "yes" : "no" })}
      />
      {isWanted && (
        <TextArea
          label="My footnote"
          maxLength={LONGEST_FOOTNOTE}
          placeholder="Write a brief, factual note in the language of your resume."
          hint={`${text.length}/${LONGEST_FOOTNOTE} characters. Existing resumes change when you generate them again.`}
          value={text}
          onChange={(typed) => setEdits({ ...edits, text: typed })}
        />
      )}
    </ZmDialog>
  );
}
