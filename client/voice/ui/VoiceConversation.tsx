import type { AgendaItem } from "../../../core/contract/voice";
import { classNames } from "../../common/class-names";
import { settings } from "../../common/settings";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Icon } from "../../kit/icons";
import type { MeetingAction, Turn } from "../core/call-state";
import type { zmvLevels } from "../core/levels";
import "./conversation.css";
import { answered, type CallMoment, callLine, speakerOf } from "./conversation-model";
import { MeetingActionCard } from "./MeetingActionCard";
import { OdaliePortrait } from "./OdaliePortrait";
import { TestInput, type TestInputProps } from "./TestInput";
import { useFollow } from "./use-follow";
import { VoiceAgenda } from "./VoiceAgenda";
import { VoiceOdalie } from "./VoiceOdalie";

export interface VoiceConversationProps extends CallMoment, TestInputProps {
  name: string;
  agenda: readonly AgendaItem[];
  turns: readonly Turn[];
  levels: typeof zmvLevels;
  meetingAction: MeetingAction | null;
  meetingStatus: string;
  /** Somebody prepares for an interview: no answer is counted or saved. */
  isPractice?: boolean;
  /** Administrators can type what a person would say. */
  testInputEnabled: boolean;
}

/** What is said in a call, beside the one it is said with. */
export function VoiceConversation(props: VoiceConversationProps) {
  const { name, agenda, turns, live, phase, muted, levels, meetingAction, meetingStatus, testInputEnabled } = props;
  // Afterwards the list is again that of the evidence.
  const isPractising = props.isPractice && live;
  const { feed, content, isAway, scrolled, jump } = useFollow(turns.length);
  const line = callLine(props);
  const done = answered(agenda);
  return (
    <div className="zmv-talk">
      <section className="zmv-chat" aria-label="Call conversation">
        <header>
          <div>
            <h3>Conversation</h3>
            <p>{line}</p>
          </div>
          {!isPractising && <span className="pill">{`${done} of ${agenda.length} answered`}</span>}
        </header>
        <div className="zmv-feed-frame">
          <div
            className="zmv-feed"
            ref={feed}
            role="log"
            aria-live="off"
            aria-label="Conversation with Odalie"
            // biome-ignore lint/a11y/noNoninteractiveTabindex: a list that scrolls must be reachable by keyboard
            tabIndex={0}
            onScroll={scrolled}
          >
            <div ref={content}>
              {turns.length === 0 && <Welcome name={name} live={live} isConnecting={phase === "connecting"} />}
              {turns.map((turn, at) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two turns can begin at the same moment; none changes its place
                <div key={`${turn.at}:${at}`} className={classNames("zmv-turn", turn.who === "agent" && "agent")}>
                  <b translate={turn.who === "agent" ? "no" : undefined}>{speakerOf(turn, name)}</b>
                  <p translate="no">{turn.text}</p>
                </div>
              ))}
              {live && turns.length > 0 && turns.at(-1)?.who !== "agent" && (
                <div className="zmv-thinking" aria-hidden="true">
                  <i />
                  <i />
                  <i />
                </div>
              )}
              {meetingAction && (
                <MeetingActionCard
                  key={meetingAction.id}
                  proposal={meetingAction}
                  canConfirm={phase === "live"}
                  closing={`${settings.bookingName} will send you the updated calendar notice.`}
                />
              )}
              {meetingStatus && (
                <p className="zmv-meeting-status" role="status">
                  {meetingStatus}
                </p>
              )}
            </div>
          </div>
          {isAway && (
            <button type="button" className="chip zmv-jump" onClick={jump}>
              <Icon.chevD />
              <span>Jump to the latest</span>
            </button>
          )}
        </div>
        {phase === "live" && testInputEnabled && <TestInput {...props} />}
        <div className="zmv-questions">
          <Disclosure
            look="row"
            title={isPractising ? "Questions to practise" : `Question list: ${done} of ${agenda.length} answered`}
          >
            <VoiceAgenda agenda={agenda} live={live && !isPractising} />
          </Disclosure>
        </div>
      </section>
      <aside className="zmv-persona" aria-label={`${name}, voice assistant`}>
        <OdaliePortrait />
        <i className="zmv-persona-dot" />
        <VoiceOdalie className="small" showCaption={false} {...{ name, levels, live, muted, phase }} />
        <div className={classNames("zmv-persona-name", live && !muted && "live")}>
          <b translate="no">{name}</b>
          <span>{line}</span>
        </div>
      </aside>
    </div>
  );
}

function Welcome({ name, live, isConnecting }: { name: string; live: boolean; isConnecting: boolean }) {
  const withWhom = live ? "You're with" : "Talk with";
  return (
    <div className="zmv-welcome">
      <span>{isConnecting ? "Connecting to" : withWhom}</span>
      <strong translate="no">{name}</strong>
      <p>
        {live
          ? "Tell her about your work in your own words. She will guide you through the open questions and save each answer as you go."
          : "When you start, Odalie will ask about the facts only you can confirm. Your answers become evidence for both resumes."}
      </p>
    </div>
  );
}
