/*
 * Renders a text area whose text belongs to the host, and adds two ways to fill it: a list of
 * ready answers and a draft requested from the backend. Both end in offer, which hands the new
 * text to the host and remembers the old one for Undo. Ready answers are fetched when the
 * question's key changes, and the list opens by a press or by a pointer resting on a field that
 * has held no text yet. Since replies and timers come later than the render that started them, the
 * code reads the newest props through a ref or effect events.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { type AnswerOption, LONGEST_ANSWER } from "../../../core/contract/workspace";
import { hasBlank } from "../../../core/evidence/topics";
import { ceApi } from "../../access/ce-api";
import { classNames } from "../../common/class-names";
import { messageOf, oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { TextArea } from "../../kit/fields/TextArea";
import { DID_NOT_WORK } from "../parts/use-work";
import "./ai-field.css";
import { type AnswerNote, noteOf, PICKED } from "./answer-notes";
import { type AskedQuestion, ceAnswerOptions } from "./answer-options";
import { PickList } from "./PickList";

interface Props {
  id?: string;
  value: string;
  onChange: (text: string) => void;
  question?: string;
  /** What the question is about, such as a card's claim. */
  detail?: string;
  cardId?: string;
  /** Needed wherever one question is asked about several things. */
  optionKey?: string;
  placeholder?: string;
  /** Read out in place of the question. */
  ariaLabel?: ReactNode;
  className?: string;
  rows?: number;
}

/** A field for an answer about one's own work, with ready answers and drafts from one's material. The host saves it. */
export function CeAiField(props: Props) {
  const { id, value, question = "", detail = "", cardId, optionKey, placeholder, rows = 2 } = props;
  const options = useOptions({ key: optionKey, question, detail, cardId: cardId ?? null });
  // Kept as state and not as a ref, so that the box's arrival causes a render in which useRest and
  // PickList get the element.
  const [field, setField] = useState<HTMLElement | null>(null);
  /** "resting": the pointer opened the list, and whoever types somewhere else goes on typing there. */
  const [opened, setOpened] = useState<"pressed" | "resting" | null>(null);
  const [busy, setBusy] = useState(false);
  // With before set, the note carries an Undo; without it, it only tells something.
  const [note, setNote] = useState<(AnswerNote & { before?: string }) | null>(null);
  const hasText = Boolean(value.trim());
  const [isTouched, setTouched] = useState(hasText);
  // Set during render and never taken back, so a field that was emptied again still counts as
  // touched and its list no longer opens by itself.
  if (hasText && !isTouched) setTouched(true);
  useRest(field, !isTouched && !opened && options.length > 0, () => setOpened("resting"));

  // A draft may arrive after more was typed; Undo must bring back that text.
  const latest = useRef(props);
  // Without a dependency list this runs after every committed render, so the ref holds the newest
  // props when a reply arrives.
  useEffect(() => {
    latest.current = props;
  });

  // Goes through the ref because suggest calls it after waiting, when the onChange of its own
  // render may be outdated.
  const change = (text: string) => latest.current.onChange(text);

  /** Whatever replaces the person's text can be undone. */
  function offer(text: string, told: AnswerNote) {
    const before = latest.current.value;
    // An empty reply must not wipe the field, and an identical one leaves nothing to undo; in both
    // cases only the note is shown.
    const changes = text !== "" && text !== before;
    if (changes) change(text);
    setNote(changes ? { ...told, before } : told);
  }

  function pick(text: string) {
    setOpened(null);
    offer(text, PICKED);
  }

  // Writes by change and not by offer, so that undoing creates no new Undo. The pressed button
  // vanishes with the note, hence the focus moves to the text area.
  function undo(before: string) {
    change(before);
    setNote(null);
    field?.querySelector("textarea")?.focus();
  }

  async function suggest() {
    setBusy(true);
    setNote(null);
    setOpened(null);
    try {
      // Sends the text as it stood at the press. Typing goes on meanwhile, so offer looks up the
      // current text itself when it replaces it.
      const reply = await ceApi("ce_suggest_answer", { question, detail: detail || undefined, current: value, cardId });
      // The field may have gone on to the next question.
      if ((latest.current.question ?? "") === question) offer(reply.answer, noteOf(reply, hasText));
    } catch (failure) {
      setNote({ kind: "err", text: messageOf(failure, DID_NOT_WORK) });
    } finally {
      setBusy(false);
    }
  }

  // May be the empty string when the field was empty before, so Undo is shown by comparing with
  // undefined and not by truthiness.
  const before = note?.before;
  return (
    <div className={classNames("ce-ai", props.className)}>
      <div ref={setField} className="ce-ai-box">
        <TextArea
          {...{ id, value, placeholder, rows }}
          label={props.ariaLabel ?? question}
          hideLabel
          maxLength={LONGEST_ANSWER}
          onChange={change}
        />
        <div className="ce-ai-tools">
          {options.length > 0 && (
            <OptionsButton
              count={options.length}
              open={opened !== null}
              onClick={() => setOpened(opened ? null : "pressed")}
            />
          )}
          <SuggestButton {...{ hasText, busy }} onClick={suggest} />
        </div>
      </div>
      {opened && field && (
        <PickList
          {...{ options, field }}
          takesFocus={opened === "pressed"}
          onPick={pick}
          onClose={() => setOpened(null)}
        />
      )}
      {hasBlank(value) && <p className="ce-ai-note warn">Replace what stands in [brackets] with your own words.</p>}
      <div role="status" className={classNames("ce-ai-note", note?.kind)}>
        {busy && (hasText ? "Improving your answer from your resume…" : "Drafting an answer from your resume…")}
        {note && <span translate={note.isWritten ? "no" : undefined}>{note.text}</span>}
        {before !== undefined && (
          <Button variant="link" onClick={() => undo(before)}>
            Undo
          </Button>
        )}
      </div>
    </div>
  );
}

const RESTS_MS = 1_000;

/** Notices a pointer that has come to the element and rested there. A finger never does: it presses. */
function useRest(element: HTMLElement | null, matters: boolean, rested: () => void) {
  const timer = useRef(0);
  // As an effect event it sees the current matters and rested, so the listeners need not be
  // attached anew on each render. Clearing first keeps at most one timer running.
  const begin = useEffectEvent(({ pointerType }: PointerEvent) => {
    window.clearTimeout(timer.current);
    if (matters && pointerType !== "touch") timer.current = window.setTimeout(rested, RESTS_MS);
  });
  useEffect(() => {
    const end = () => window.clearTimeout(timer.current);
    // The controller itself serves as the listener options, since it has a signal property; one
    // abort then removes all four listeners.
    const left = new AbortController();
    element?.addEventListener("pointerenter", (event) => begin(event), left);
    // Unlike focus, focusin bubbles, so focus that comes to the text area or a button inside the
    // element also ends the wait.
    for (const other of ["pointerleave", "pointerdown", "focusin"]) element?.addEventListener(other, end, left);
    return () => {
      left.abort();
      end();
    };
  }, [element]);
}

const NONE: AnswerOption[] = [];

function useOptions(asked: AskedQuestion): AnswerOption[] {
  // Empty without a question, even if a key was given, and then nothing is asked. Otherwise the
  // given key wins, and the question stands in for a missing one.
  const key = asked.question && (asked.key || asked.question);
  const [found, setFound] = useState({ key: "", options: NONE });
  // Reads the newest detail and card without making them dependencies: a change in them alone
  // sends no new request.
  const ask = useEffectEvent(() => ceAnswerOptions(asked));
  useEffect(() => {
    // Turned off when the key changes or the field goes away, so a late reply cannot overwrite the
    // options of a newer question.
    let wanted = true;
    if (key) void ask().then((options) => wanted && setFound({ key, options }));
    return () => {
      wanted = false;
    };
  }, [key]);
  // Right after a change of key the state still holds the former question's options; comparing
  // keys hides them until the new ones arrive.
  return found.key === key ? found.options : NONE;
}

function OptionsButton({ count, open, onClick }: { count: number; open: boolean; onClick: () => void }) {
  return (
    <IconButton
      small
      icon="checklist"
      label={`Ready answers to pick from (${count})`}
      title={oneOrMany(count, "1 ready answer to pick from", `${count} ready answers to pick from`)}
      aria-haspopup="listbox"
      aria-expanded={open}
      onClick={onClick}
    />
  );
}

/**
 * The aria-disabled attribute only announces the state and stops no click, so the handler is taken
 * away while busy to keep a second request from starting.
 */
function SuggestButton({ hasText, busy, onClick }: { hasText: boolean; busy: boolean; onClick: () => void }) {
  return (
    <IconButton
      small
      icon="sparkle"
      label={hasText ? "Improve this answer" : "Draft this answer"}
      title={hasText ? "Improve it, using the question, your text and your resume" : "Draft it from your resume"}
      aria-disabled={busy}
      onClick={busy ? undefined : onClick}
    />
  );
}
