/*
 * Keeps the call in reach as a bar that can be moved, made small and used to end it. Phase and
 * turns come from useVoiceCall, and useIsInSight tells whether the talk itself can be seen. While
 * it cannot, the latest words stand with the bar, and a card that begins to wait opens the talk.
 * The place is stored, the size is not.
 */
import { useEffect, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { clamp } from "../../../core/clamp";
import { classNames } from "../../common/class-names";
import { send } from "../../common/events";
import { isRecord, local } from "../../common/storage";
import { Button } from "../../kit/buttons/Button";
import { IconButton } from "../../kit/buttons/IconButton";
import { Icon } from "../../kit/icons";
import { type CallState, ENDED_BY_HAND, type Turn } from "../core/call-state";
import { zmvClock } from "../core/times";
import { useVoiceCall } from "../core/use-voice-call";
import { zmvCall } from "../core/zmv-call";
import { closeResumePlayer } from "../draft/player";
import "./call-bar.css";
import { latestWords } from "./conversation-model";
import { CALL_BUTTONS, TALK, useIsInSight } from "./in-sight";
import { SpeechLine } from "./SpeechLine";
import { Typing } from "./Typing";
import { type Point, useDrag } from "./use-drag";
import { nameOfWaiting } from "./WaitingCards";

const PLACE_KEY = "zm_odalie_call_dock";
/** The bar's middle stays that far inside the screen, and as much of it can always be taken hold of. */
const EDGE_PX = 12;
const TOP_PX = 22;

/**
 * A stored place counts only with two finite numbers, since they go into the bar's style as
 * pixels.
 */
const isPoint = (value: unknown): value is Point =>
  isRecord(value) && Number.isFinite(value.x) && Number.isFinite(value.y);

function onScreen({ x, y }: Point): Point {
  // In a window of 1000 by 800, x stays between -488 and 488 and y between -378 and 12, so a drag
  // to x 600 ends at 488. The floor of 0 keeps the range from turning round in a window narrower
  // than 24 pixels.
  const side = Math.max(0, innerWidth / 2 - EDGE_PX);
  return { x: clamp(x, -side, side), y: clamp(y, TOP_PX - innerHeight / 2, EDGE_PX) };
}

/** The viewer would cover it. A draft in there is kept, and the talk leads back to it. */
function openChat(): void {
  closeResumePlayer();
  send("zm-open-odalie");
}

/** The running call on every screen, above everything else, so that it can always be ended. */
export function VoiceCallBar() {
  const { call, turns, toggleMute, stop } = useVoiceCall();
  const { phase, muted } = call;
  const [isSmall, setSmall] = useState(false);
  const [place, setPlace] = useState(() => local.readJson(PLACE_KEY, isPoint) ?? { x: 0, y: 0 });
  const startDrag = useDrag(place, (to) => setPlace(onScreen(to)));
  useEffect(() => {
    local.writeJson(PLACE_KEY, place);
  }, [place]);

  // The editor covers the talk.
  const isInSight = useIsInSight(TALK) && !call.resumePlayerOpen;
  const isSpare = useIsInSight(CALL_BUTTONS) && !call.resumePlayerOpen;
  // The page of a meeting has its own cards.
  const waiting = phase === "live" ? nameOfWaiting(call) : "";
  // The effect below has to know whether the talk is in sight without running again when that
  // changes. As a dependency it would open the talk anew each time somebody scrolled it away while
  // a card waits; through the ref only a change of the waiting name counts.
  const wasInSight = useRef(isInSight);
  wasInSight.current = isInSight;
  useEffect(() => {
    if (waiting && !wasInSight.current) openChat();
  }, [waiting]);

  // From "ending" to "ended" this stays true, so the time runs from the first of the two and does
  // not start anew. The bar goes at "ended", while the last words stay for the rest of it. As a
  // hook it must come before the exit for "idle".
  const isJustOver = useShortly(phase === "ending" || phase === "ended");
  if (phase === "idle") return null;
  const bar = phase !== "ended" && (
    <div
      className={classNames("zmv-bar", isSmall && "small", isSpare && "spare")}
      role="status"
      aria-atomic="false"
      style={{ "--zmv-dock-x": `${place.x}px`, "--zmv-dock-y": `${place.y}px` }}
      onPointerDown={startDrag}
    >
      <span className="zmv-bar-grip" aria-hidden="true">
        ⋮⋮
      </span>
      {isSmall ? (
        <span className="zmv-bar-mark">
          <Icon.mic width="16" />
        </span>
      ) : (
        <>
          <i className="zmv-bar-dot" />
          <SpeechLine />
          <div className="zmv-bar-state">
            <b translate="no">{call.agentName || "Odalie"}</b>
            <span>{stateOf(call)}</span>
          </div>
        </>
      )}
      {/* A timer is not read out with every second. */}
      <span className="zmv-bar-clock num" role="timer">
        {zmvClock(call.seconds)}
      </span>
      {!isSmall && (
        <Button small icon={muted ? "micOff" : "mic"} disabled={phase !== "live"} onClick={toggleMute}>
          {muted ? "Unmute" : "Mute"}
        </Button>
      )}
      <Button small aria-label="Expand Odalie call" title="Open the full Odalie conversation" onClick={openChat}>
        {isSmall ? "Expand" : "Chat"}
      </Button>
      <IconButton
        small
        label={isSmall ? "Expand Odalie call bar" : "Minimize Odalie call bar"}
        title={isSmall ? "Expand call controls" : "Minimize call controls"}
        onClick={() => setSmall(!isSmall)}
      >
        {isSmall ? "＋" : "−"}
      </IconButton>
      <Button
        small
        variant={isSmall ? undefined : "primary"}
        disabled={phase === "ending"}
        onClick={() => stop(ENDED_BY_HAND)}
      >
        {isSmall ? "Stop" : "End the call"}
      </Button>
    </div>
  );
  return createPortal(
    <>
      {(phase === "live" || isJustOver) && !isSmall && !isInSight && (
        <AwayFromTalk turns={turns} mustType={call.mustType && phase === "live"} />
      )}
      {bar}
    </>,
    document.body,
  );
}

/** Time to read her goodbye. */
const GOODBYE_MS = 10_000;

function useShortly(isOver: boolean): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // False again at once when isOver falls, as when a new call begins. The clean-up then drops
    // the timer, so that it cannot shorten a later goodbye.
    setShown(isOver);
    if (!isOver) return;
    const timer = setTimeout(() => setShown(false), GOODBYE_MS);
    return () => clearTimeout(timer);
  }, [isOver]);
  return isShown;
}

/** Her latest words, and the field for whoever has to type, while the talk itself is not in sight. */
function AwayFromTalk({ turns, mustType }: { turns: readonly Turn[]; mustType: boolean }) {
  const reply = latestWords(turns);
  if (!reply && !mustType) return null;
  return (
    <div className="zmv-bar-answer">
      {reply && <p translate="no">{reply}</p>}
      {mustType && <Typing onSend={zmvCall.type} />}
    </div>
  );
}

function stateOf({ phase, muted, mode }: CallState): string {
  // The order matters: a muted call that is ending says "finishing…", not that the microphone is
  // off. "idle" and "ended" do not get here, since the bar is not drawn for them.
  if (phase === "connecting") return "connecting…";
  if (phase === "ending") return "finishing…";
  if (muted) return "your microphone is off";
  return mode === "interview_prep" ? "interview preparation, nothing is saved" : "in the call";
}
