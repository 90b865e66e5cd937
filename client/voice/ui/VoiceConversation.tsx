/*
 * Draws one talk: the feed of what was said, the portrait with its microphone, the cards that
 * wait, and the list of questions. What it knows of the call comes in as props, and the hooks look
 * after scrolling: useFollow for the feed in its frame, useWordsInSight for the talk as a whole.
 * The feed is also registered under the name by which the call bar asks whether the talk is in
 * sight.
 */
import { useEffect, useRef } from "react";
import type { AgendaItem } from "../../../core/contract/voice";
import { classNames } from "../../common/class-names";
import { smoothly } from "../../common/media";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Icon } from "../../kit/icons";
import type { Turn } from "../core/call-state";
import type { zmvLevels } from "../core/levels";
import "./conversation.css";
import { answered, type CallMoment, callLine, speakerOf } from "./conversation-model";
import { TALK, useSeen } from "./in-sight";
import { OdaliePortrait } from "./OdaliePortrait";
import { TestInput, type TestInputProps } from "./TestInput";
import { useFollow } from "./use-follow";
import { VoiceAgenda } from "./VoiceAgenda";
import { VoiceOdalie } from "./VoiceOdalie";
import { nameOfWaiting, WaitingCards, type Waits } from "./WaitingCards";

/**
 * The test field and the waiting cards are given these props whole, so whatever their types ask
 * for must be supplied by whoever shows the talk.
 */
export interface VoiceConversationProps extends CallMoment, TestInputProps, Waits {
  name: string;
  agenda: readonly AgendaItem[];
  turns: readonly Turn[];
  levels: typeof zmvLevels;
  meetingStatus: string;
  /** Somebody prepares for an interview: no answer is counted or saved. */
  isPractice?: boolean;
  /** Administrators can type what a person would say. */
  testInputEnabled: boolean;
}

/** What is said in a call, beside the one it is said with. */
export function VoiceConversation(props: VoiceConversationProps) {
  const { name, agenda, turns, live, phase, muted, levels, meetingStatus, testInputEnabled } = props;
  // Afterwards the list is again that of the evidence.
  const isPractising = props.isPractice && live;
  // The feed is what scrolls and the content is what grows inside it, so each ref needs its own
  // element. isAway brings up the button back to the latest words.
  const { feed, content, isAway, scrolled, jump } = useFollow(turns.length);
  // What waits is passed as a name, which React compares by value: a new props object with the
  // same card waiting does not scroll the talk again.
  const talk = useWordsInSight(turns.length, nameOfWaiting(props), live);
  useSeen(TALK, feed);
  const line = callLine(props);
  // The pill and the title of the question list share this count, so the two cannot differ. During
  // practice neither shows it.
  const done = answered(agenda);
  return (
    <div className="zmv-talk" ref={talk}>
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
      <WaitingCards call={props} />
      <div className="zmv-more">
        {phase === "live" && testInputEnabled && <TestInput {...props} />}
        <div className="zmv-questions">
          <Disclosure
            look="row"
            title={isPractising ? "Questions to practise" : `Question list: ${done} of ${agenda.length} answered`}
          >
            <VoiceAgenda agenda={agenda} live={live && !isPractising} />
          </Disclosure>
        </div>
      </div>
    </div>
  );
}

/** Brings the talk into view with each new word or card, wherever in its panel somebody has scrolled. */
function useWordsInSight(turns: number, waiting: string, live: boolean) {
  const talk = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new turn or card is what matters
  useEffect(() => {
    // Only a talk that somebody has before them is moved: one in the sheet, or one that holds the
    // focus. Elsewhere a new word would pull the page away from whoever is reading it.
    const isOpen = talk.current?.closest(".zmv-sheet") || talk.current?.contains(document.activeElement);
    // Because live is among the dependencies, the start of a call brings the talk up before the
    // first word is said.
    if (live && isOpen) talk.current?.scrollIntoView?.({ block: "start", behavior: smoothly() });
  }, [turns, waiting, live]);
  return talk;
}

function Welcome({ name, live, isConnecting }: { name: string; live: boolean; isConnecting: boolean }) {
  // Not shown while connecting, which has a wording of its own. The paragraph below goes by live
  // alone, so during connecting it changes only once live is true.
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
