/*
 * Stacks the cards that wait for the person, newest on top, with a typing field below them when
 * the call asks for one. Each render builds the cards by name, then merges those names into the
 * order remembered from the render before. The joined names also drive the scrolling, so a new
 * card is brought into view while a change inside a card moves nothing.
 */
import { Fragment, type ReactNode, useEffect, useRef } from "react";
import { settings } from "../../common/settings";
import type { CallState } from "../core/call-state";
import { zmvCall } from "../core/zmv-call";
import { MeetingActionCard } from "./MeetingActionCard";
import { EmailDraftCard } from "./panel/EmailDraftCard";
import { Typing } from "./Typing";
import { WaitingAnswerCard } from "./WaitingAnswerCard";
import "./waiting-cards.css";

export type Waits = Pick<CallState, "phase" | "waitingAnswer" | "meetingAction" | "emailDraft"> & {
  mustType?: boolean;
};

/** One name for all that waits: it changes when something new does. "" when nothing waits. */
export const nameOfWaiting = ({ waitingAnswer, meetingAction, emailDraft }: Waits): string =>
  [waitingAnswer && "answer", meetingAction?.id, emailDraft?.id].filter(Boolean).join(" ");

/** What waits for the person, and where they type, right below Odalie's latest words. An e-mail waits on when the call is over. */
export function WaitingCards({ call }: { call: Waits }) {
  const { phase, waitingAnswer, meetingAction, emailDraft } = call;
  const area = useRef<HTMLDivElement>(null);
  // A ref and not state: the order is worked out while rendering and must not cause another
  // render.
  const newestFirst = useRef<readonly string[]>([]);
  const waiting = nameOfWaiting(call);
  // Editing the answer leaves its name "answer" as it was, so the list does not jump to the top
  // while someone types.
  useEffect(() => {
    if (waiting) area.current?.scrollTo?.({ top: 0 });
  }, [waiting]);
  // Typing needs a live call, whereas cards are shown in whatever phase the call is.
  const mustType = call.mustType && phase === "live";
  if (!waiting && !mustType) return null;

  const cards: Record<string, ReactNode> = {
    ...(waitingAnswer && { answer: <WaitingAnswerCard waiting={waitingAnswer} /> }),
    ...(meetingAction && {
      [meetingAction.id]: (
        <MeetingActionCard
          proposal={meetingAction}
          canConfirm={phase === "live"}
          closing={`${settings.bookingName} will send you the updated calendar notice.`}
        />
      ),
    }),
    ...(emailDraft && { [emailDraft.id]: <EmailDraftCard draft={emailDraft} /> }),
  };
  // Names whose card has gone are dropped, so one that comes back later counts as new.
  const known = newestFirst.current.filter((name) => name in cards);
  // With ["m1"] remembered and a draft "e1" arriving, the order becomes ["e1", "m1"]. Rendering
  // again with the same cards gives the same order. The names are the keys below, so a card keeps
  // its state when another goes above it.
  newestFirst.current = [...Object.keys(cards).filter((name) => !known.includes(name)), ...known];
  return (
    <div className="zmv-waits">
      {waiting && (
        <div className="zmv-waits-cards" ref={area}>
          {newestFirst.current.map((name) => (
            <Fragment key={name}>{cards[name]}</Fragment>
          ))}
        </div>
      )}
      {mustType && <Typing onSend={zmvCall.type} />}
    </div>
  );
}
