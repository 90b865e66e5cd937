/*
 * Draws the conversation side of a meeting: the transcript, the cards that wait for the person,
 * the field to type in and the agenda questions. The outer component takes the phase from the
 * meeting's store, and the status line and browser steps from the shared voice call. It builds
 * cards and typing field once, then puts them either in the page or in a layer above the open
 * editor. Transcript and questions read stores of their own, and typed text goes out through the
 * meeting's sendMessage.
 */
import type { AgendaItem } from "../../../core/contract/voice";
import { classNames } from "../../common/class-names";
import { useLangSwitch } from "../../common/lang";
import { settings } from "../../common/settings";
import { useStore } from "../../common/store";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Icon } from "../../kit/icons";
import { useVoiceCall } from "../core/use-voice-call";
import "../ui/conversation.css";
import { MeetingActionCard } from "../ui/MeetingActionCard";
import { Typing } from "../ui/Typing";
import { useFollow } from "../ui/use-follow";
import { WaitingAnswerCard } from "../ui/WaitingAnswerCard";
import { MeetingEmail } from "./MeetingEmail";
import type { Meeting } from "./meeting";
import { OverEditor } from "./OverEditor";
import { odalieStatus } from "./presence";

/** What is said and typed, what Odalie proposes, and the questions that the meeting is about. */
export function MeetingTalk({ meeting }: { meeting: Meeting }) {
  const { phase, presence } = useStore(meeting.state);
  const { call } = useVoiceCall();
  const isJoined = phase === "joined";
  // Two statuses count as speech. While joined, the others, such as waiting or timeout, leave the
  // label at "Live transcript".
  const isSpeaking = ["model_speaking", "speaking"].includes(odalieStatus(presence));
  const liveLabel = isSpeaking ? "Odalie speaking" : "Live transcript";
  const restLabel = phase === "ended" ? "Meeting ended" : "Appears when you join";
  // Both conditions are needed: the layer above carries the button that stops a running meeting,
  // so before joining the cards stay in the page even with the editor open.
  const isCovered = isJoined && call.resumePlayerOpen;
  // The same elements go to exactly one of two places, so no card shows twice. React mounts them
  // anew when the place changes, so state held inside a card starts afresh.
  const cards = <Waiting meeting={meeting} canConfirm={isJoined} />;
  const typing = isJoined && <Typing onSend={meeting.sendMessage} />;
  return (
    <section className="card zm-meeting-talk" aria-label="Meeting conversation and questions">
      <header>
        <h2>Conversation with Odalie</h2>
        <span className={classNames("pill", isJoined && "green")}>{isJoined ? liveLabel : restLabel}</span>
      </header>
      {call.meetingStatus && (
        <p className="zm-meeting-status" role="status">
          {call.meetingStatus}
        </p>
      )}
      <Messages meeting={meeting} isJoined={isJoined} />
      {!isCovered && cards}
      {call.browserSteps.length > 0 && (
        <section aria-label="Odalie's visual Zelmora actions">
          {call.browserSteps.map(({ label, message, image }, at) => (
            <Disclosure
              // biome-ignore lint/suspicious/noArrayIndexKey: steps only follow each other
              key={at}
              look="row"
              title={
                <>
                  <span>{label || "Visual check"}</span> · <span>{message || "Screen checked"}</span>
                </>
              }
            >
              {image && <img src={image} alt={message || "Zelmora screen inspected by Odalie"} />}
            </Disclosure>
          ))}
        </section>
      )}
      {!isCovered && typing}
      <Questions meeting={meeting} />
      {isCovered && (
        <OverEditor meeting={meeting}>
          {cards}
          {typing}
        </OverEditor>
      )}
    </section>
  );
}

/** What Odalie has prepared and only the person can press. */
function Waiting({ meeting, canConfirm }: { meeting: Meeting; canConfirm: boolean }) {
  // The three are independent and can show together. The proposal's id is the key, so a new
  // proposal gets a fresh card instead of the state of the one before. Outside the room the action
  // card still shows, with canConfirm false.
  const { waitingAnswer, meetingAction, emailDraft } = useVoiceCall().call;
  return (
    <>
      {waitingAnswer && <WaitingAnswerCard waiting={waitingAnswer} />}
      {meetingAction && (
        <MeetingActionCard
          key={meetingAction.id}
          proposal={meetingAction}
          canConfirm={canConfirm}
          closing={`${settings.bookingName} will send the calendar notice.`}
        />
      )}
      {emailDraft && <MeetingEmail draft={emailDraft} isTest={meeting.adminTest} />}
    </>
  );
}

function Messages({ meeting, isJoined }: { meeting: Meeting; isJoined: boolean }) {
  const messages = useStore(meeting.messages);
  // One ref is the box that scrolls, the other its content, which can grow while the count stays
  // the same: an interim turn gets longer under its old id.
  const { feed, content, scrolled } = useFollow(messages.length);
  return (
    <div
      className="zmv-feed"
      ref={feed}
      role="log"
      aria-live="polite"
      aria-relevant="additions text"
      aria-label="Conversation with Odalie"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: a list that scrolls must be reachable by keyboard
      tabIndex={0}
      onScroll={scrolled}
    >
      <div ref={content}>
        {messages.length === 0 && (
          <div className="zmv-turn agent">
            <b translate="no">Odalie</b>
            <p>
              {isJoined
                ? "Her spoken welcome and each question will appear here. You can also type a reply below."
                : "Join to see Odalie's questions and your conversation here."}
            </p>
          </div>
        )}
        {messages.map(({ id, speaker, text, final }) => (
          <div key={id} className={classNames("zmv-turn", speaker === "odalie" && "agent", !final && "interim")}>
            <b>{speaker === "odalie" ? "Odalie" : "You"}</b>
            <p translate="no">{text}</p>
          </div>
        ))}
      </div>
    </div>
  );
}

function Questions({ meeting }: { meeting: Meeting }) {
  const { items, isBusy } = useStore(meeting.agenda.state);
  const { meetingId } = useStore(meeting.state);
  // Questions come in the person's language, so a switch fetches them again, but not before access
  // is confirmed. The comparison is with null because a confirmed meeting without an id is stored
  // as an empty string.
  useLangSwitch(() => meetingId !== null && void meeting.agenda.refresh());
  // Done items leave this count but not the list: with three items and one done the tag says "2
  // open", and the numbers 1 to 3 keep their places around the check mark.
  const open = items.filter(({ done }) => !done).length;
  const nothing =
    meetingId === null
      ? "Your verified open Evidence questions will appear after access is checked."
      : "No open questions are available for this resume.";
  return (
    <Disclosure look="row" title="Questions for this meeting" tag={`${open} open`} defaultOpen>
      <ol className="zm-meeting-questions">
        {items.map((item, at) => (
          <Question key={item.key} item={item} position={at + 1} />
        ))}
        {items.length === 0 && (
          <li>
            <span aria-hidden="true">·</span>
            <span>{nothing}</span>
          </li>
        )}
      </ol>
      <Button small icon="refresh" busy={isBusy} onClick={() => void meeting.agenda.refresh()}>
        {isBusy ? "Updating…" : "Refresh"}
      </Button>
    </Disclosure>
  );
}

function Question({ item: { done, question, title }, position }: { item: AgendaItem; position: number }) {
  // It quotes the person's own lines, and comes in their language.
  const asked = question || title;
  // An empty question falls through to the title, and an empty title to fixed words below. Those
  // are the page's own, so they may be translated, unlike the quoted text.
  return (
    <li className={done ? "done" : undefined}>
      <span>{done ? <Icon.check /> : position}</span>
      {asked ? <span translate="no">{asked}</span> : <span>Evidence question</span>}
    </li>
  );
}
