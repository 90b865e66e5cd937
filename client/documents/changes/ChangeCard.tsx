/*
 * Shows one change of a document as a pair of old and new wording, and holds the small forms that
 * act on it. ChangeCard keeps no wording itself: its parent passes the change and, while it is
 * edited, a form that takes the place of the new wording. WordingForm and SetBack each keep just
 * their own busy state and leave the saving to the callback they are given. The function
 * isWordedByModel decides here and in the other views whether a text counts as the language
 * model's.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import type { Change } from "../../../core/contract/deliverable";
import { classNames } from "../../common/class-names";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";
import { Icon } from "../../kit/icons";
import { Row, Stack } from "../../kit/page/layout";
import { ceMarkNew } from "./marking";

const LONGEST_WORDING = 700;
/**
 * Counted in characters and cut without regard to words, to keep the pill short.
 */
const CLAIM_SHOWN = 60;

interface FormProps {
  wording: string;
  onSave: (wording: string) => Promise<void>;
  onCancel: () => void;
}

/**
 * The wording is read once, when the form mounts; a later value of the prop does not replace what
 * has been typed.
 */
export function WordingForm({ wording, onSave, onCancel }: FormProps) {
  const [draft, setDraft] = useState(wording);
  const [isSaving, setSaving] = useState(false);

  async function save() {
    setSaving(true);
    // The busy state ends after this resolves, so onSave has to deal with its own failures and not
    // reject.
    await onSave(draft);
    setSaving(false);
  }
  return (
    <Stack gap={2}>
      <TextArea label="New wording" hideLabel autoFocus maxLength={LONGEST_WORDING} value={draft} onChange={setDraft} />
      <Row gap={2}>
        <Button variant="primary" small busy={isSaving} disabled={!draft.trim()} onClick={save}>
          Save wording
        </Button>
        <Button variant="ghost" small disabled={isSaving} onClick={onCancel}>
          Cancel
        </Button>
      </Row>
    </Stack>
  );
}

function Source({ source, claim }: { source: string; claim: string | undefined }) {
  // The claim is quoted for an evidence card that has one. Without a claim the same source reads
  // "From evidence card", and an empty source counts as the resume.
  if (source !== "Evidence card" || !claim) return source ? `From ${source.toLowerCase()}` : "From your resume";
  return (
    <span>
      From your evidence: <span translate="no">{claim.slice(0, CLAIM_SHOWN)}</span>
    </span>
  );
}

/** Until its owner has changed it. */
export const isWordedByModel = ({ plain, new: text }: Change) => plain !== undefined && plain !== text;

/**
 * Stays busy until the promise resolves, which keeps the button from being pressed twice. As with
 * WordingForm, the callback must catch its own errors.
 */
export function SetBack({ onSetBack }: { onSetBack: () => Promise<unknown> }) {
  const [isBusy, setBusy] = useState(false);
  async function press() {
    setBusy(true);
    await onSetBack();
    setBusy(false);
  }
  return (
    <Button small busy={isBusy} onClick={press}>
      Undo its wording
    </Button>
  );
}

interface Props {
  change: Change;
  /** Of the card that the new wording comes from. */
  claim: string | undefined;
  onEdit: () => void;
  /** Brings back what stands there without the language model. */
  onSetBack: () => Promise<unknown>;
  /** Stands in the place of the new wording while that is edited. */
  form: ReactNode;
  children: ReactNode;
}

/**
 * The old wording is what the new one is compared with for the marks. If the resume had none, the
 * model's plain text stands in for it; if that is missing too, the card says so and the whole new
 * wording is marked as one piece. The card of a model's text takes focus by script but not by the
 * Tab key, which WordedHint relies on.
 */
export function ChangeCard({ change, claim, onEdit, onSetBack, form, children }: Props) {
  const { reason, source, approvalRequired } = change;
  const isByModel = isWordedByModel(change);
  // What the resume did not have may still be the person's own answer.
  const original = change.original || (isByModel ? change.plain : "") || "";
  // Null while the form is shown, since the button is then not rendered.
  const wording = useRef<HTMLButtonElement>(null);
  const isEditing = Boolean(form);
  // Remembers the state of the last effect, so that a card that was never edited does not pull the
  // focus to itself when it first appears.
  const wasEditing = useRef(false);

  // The form took the focus with it when it closed.
  useEffect(() => {
    // Focus on the body means that nothing holds it. If the person has already moved to another
    // field, it stays there.
    if (wasEditing.current && document.activeElement === document.body) wording.current?.focus();
    // Updated after the check, which needs the earlier value.
    wasEditing.current = isEditing;
  }, [isEditing]);

  return (
    <div
      className={classNames("ce-change", approvalRequired && "to-check", isByModel && "ce-by-model")}
      tabIndex={isByModel ? -1 : undefined}
    >
      <div className="ce-change-pair">
        <div className="dim">
          <p className="upper">Before</p>
          {original ? <p translate="no">{original}</p> : <em>Not in your original resume</em>}
        </div>
        <Icon.arrowR />
        <div>
          <p className="upper dim">After</p>
          {form || (
            <button ref={wording} type="button" className="ce-wording" onClick={onEdit}>
              <span className="sr-only">Change this wording</span>{" "}
              <span translate="no">
                {/* biome-ignore lint/suspicious/noArrayIndexKey: the words of one line, some of them the same */}
                {ceMarkNew(original, change.new).map(({ t, add }, at) => (add ? <mark key={at}>{t}</mark> : t))}
              </span>
            </button>
          )}
        </div>
      </div>
      <Row gap={2}>
        <span className="ce-small ce-change-reason" translate="no">
          {reason}
        </span>
        <span className="pill">
          <Source source={source} claim={claim} />
        </span>
        {isByModel && <SetBack onSetBack={onSetBack} />}
        {approvalRequired ? (
          <span className="pill coral">Check this</span>
        ) : (
          <span className="pill green">Backed by your material</span>
        )}
      </Row>
      {children}
    </div>
  );
}
