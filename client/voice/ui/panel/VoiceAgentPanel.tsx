/*
 * Loads the brief, then draws all that surrounds a call: headline, talk, drafts, saved answers,
 * controls and the dialogs before and after it. The running call comes from useVoiceCall, which
 * the panel and its control buttons both read, while the brief gives the daily allowance and
 * stands in for an agenda or name that the call does not have yet. The start button only opens the
 * consent dialog, and the call begins from there. Once ended, a call with something to report
 * brings up the closing dialog until it is marked as seen.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import type { VoiceBrief } from "../../../../core/contract/voice";
import { useLang, useLangSwitch } from "../../../common/lang";
import { smoothly } from "../../../common/media";
import { s } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { Notice } from "../../../kit/notice/Notice";
import { zmvBrief } from "../../core/brief";
import { canBrowserHear } from "../../core/browser-ears";
import { ENDED_BY_HAND } from "../../core/call-state";
import { patch } from "../../core/call-store";
import { ZMV_MUTED_HINT } from "../../core/persona";
import { zmvClock } from "../../core/times";
import { useVoiceCall } from "../../core/use-voice-call";
import { latestWords } from "../conversation-model";
import { CALL_BUTTONS, useSeen } from "../in-sight";
import { SavedAnswers } from "../SavedAnswers";
import { SpeechLine } from "../SpeechLine";
import { VoiceConversation } from "../VoiceConversation";
import { AfterCallDialog } from "./AfterCallDialog";
import { ConsentDialog } from "./ConsentDialog";
import "./panel.css";
import { headLines, isTimeUp, openOnes, tally } from "./panel-model";
import { ResumeDraftCard } from "./ResumeDraftCard";
import { ScreenStatus, VisualSteps } from "./ScreenWork";
import { useTestPrompt } from "./use-test-prompt";

interface Props {
  /** The person has read what the call was good for. */
  onDone?: () => void;
  /** Counts how often the person has asked for the panel; each time it comes into view. */
  asked?: number;
}

/** Everything about a talk with Odalie: whether it is possible, the talk itself, and what came of it. */
export function VoiceAgentPanel(props: Props) {
  const { brief, hasFailed, load } = useBrief();
  // Only an `enabled` of exactly false hides the panel; a brief without that field still shows it.
  // Because the brief is looked at first, a reload that fails later leaves the panel standing.
  if (brief) return brief.enabled === false ? null : <Panel brief={brief} {...props} />;
  // Neither a brief nor a failure means that the first load is still under way.
  if (!hasFailed) return null;
  return (
    <section className="zmv-panel">
      <h3>Odalie is temporarily unavailable</h3>
      <p>Her status could not be loaded. Your saved answers are safe.</p>
      <Button icon="refresh" onClick={load}>
        Try again
      </Button>
    </section>
  );
}

/**
 * Loads on mount, on a language switch and on request. A retry does not reset hasFailed, so the
 * message and its button stay until a brief arrives.
 */
function useBrief() {
  const [brief, setBrief] = useState<VoiceBrief | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const isHere = useRef(false);
  const load = useCallback(() => {
    zmvBrief(true).then(
      (reply) => isHere.current && setBrief(reply),
      () => isHere.current && setFailed(true),
    );
  }, []);
  useEffect(() => {
    // Set here and not just as a starting value: React's Strict Mode runs the cleanup and then the
    // effect again, and the flag would otherwise stay false and every reply be dropped.
    isHere.current = true;
    load();
    return () => {
      isHere.current = false;
    };
  }, [load]);
  useLangSwitch(load);
  return { brief, hasFailed, load };
}

/**
 * Apart from VoiceAgentPanel, so that its hooks run only once there is a brief to work with.
 */
function Panel({ brief, onDone, asked = 0 }: { brief: VoiceBrief } & Props) {
  useLang();
  const panel = useRef<HTMLElement>(null);
  useEffect(() => {
    // A count of 0 does not scroll. Going from 1 to 2 changes the dependency and scrolls again,
    // which a flag that stays true could not do.
    if (asked) panel.current?.scrollIntoView({ behavior: smoothly() });
  }, [asked]);
  const { call, turns, levels, start } = useVoiceCall();
  const testPrompt = useTestPrompt();
  const [isAsking, setAsking] = useState(false);
  const { phase, muted, saved, rewrite, mode } = call;
  const isPractice = mode === "interview_prep";
  // An ending call is still live, so the clock and the call controls stay until it has ended. A
  // connecting one is not, and shows the start button disabled.
  const live = phase === "live" || phase === "ending";
  // An empty agenda in the call gives way to the brief's, so the open count is right before the
  // first call. If both are empty, the start button is disabled.
  const agenda = call.agenda.length ? call.agenda : (brief.agenda ?? []);
  const open = openOnes(agenda).length;
  const name = call.agentName || brief.agentName || "Odalie";
  const timeIsUp = isTimeUp(brief);
  const answers = brief.savedAnswers?.length ?? 0;

  const begin = () => {
    setAsking(false);
    void start();
  };
  // The mark goes to the call store, not to local state; the closing dialog's condition reads it
  // from the call.
  const carryOn = () => {
    patch({ isSeen: true });
    onDone?.();
  };

  // A call that ended with 0 saved, no rewrite and nothing left unsaved closes without a dialog.
  // When the person ended it by hand the goodbye is empty; otherwise it is what the agent said
  // after the person's last turn.
  return (
    <section className="zmv-panel" ref={panel}>
      <header className="zmv-panel-head">
        <div>
          <h3>Talk it through</h3>
          <p>
            {headLines({ name, live, timeIsUp, agenda, isPractice }).map((sentence) => (
              <span key={sentence}>{sentence} </span>
            ))}
          </p>
        </div>
        {live && <span className="pill num">{`${zmvClock(call.seconds)} spoken`}</span>}
      </header>
      {(live || phase === "connecting") && (
        <div>
          <SpeechLine />
          <p className="sr-only" role="status">
            {liveHint(phase, muted)}
          </p>
        </div>
      )}
      <Notice>{call.error}</Notice>
      <VoiceConversation
        {...{ name, agenda, turns, live, phase, levels, muted, isPractice }}
        waitingAnswer={call.waitingAnswer}
        meetingAction={call.meetingAction}
        emailDraft={call.emailDraft}
        meetingStatus={call.meetingStatus}
        mustType={call.mustType}
        testInputEnabled={call.adminTestInputEnabled}
        {...testPrompt}
      />
      <ScreenStatus screenRequest={call.screenRequest} screenStatus={call.screenStatus} />
      <VisualSteps browserSteps={call.browserSteps} browserStatus={call.browserStatus} />
      {call.resumeDraft && <ResumeDraftCard draft={call.resumeDraft} approvalRequested={call.approvalRequested} />}
      <SavedAnswers title={`${answers} answer${s(answers)} Odalie saved`} answers={brief.savedAnswers} />
      <footer className="zmv-panel-foot">
        {isPractice && live ? <span /> : <Tally agenda={agenda} />}
        {live ? (
          <CallControls />
        ) : (
          <Button
            variant="primary"
            icon="mic"
            disabled={phase === "connecting" || !agenda.length || timeIsUp}
            onClick={() => setAsking(true)}
          >
            {startLabel(timeIsUp, phase === "ended")}
          </Button>
        )}
      </footer>
      {isAsking && (
        <ConsentDialog
          {...{ name, open }}
          allowance={brief}
          mustType={!brief.hears && !canBrowserHear()}
          onClose={() => setAsking(false)}
          onStart={begin}
        />
      )}
      {phase === "ended" && !call.isSeen && (saved > 0 || rewrite || call.leftUnsaved) && (
        <AfterCallDialog
          {...{ saved, open }}
          leftUnsaved={call.leftUnsaved}
          goodbye={call.endedBy === ENDED_BY_HAND ? "" : latestWords(turns)}
          closing={rewrite}
          onClose={carryOn}
        />
      )}
    </section>
  );
}

/**
 * Spoken by screen readers while the call connects or runs. The order counts: a muted call that is
 * ending still gives the muted hint.
 */
function liveHint(phase: string, muted: boolean): string {
  if (phase === "connecting") return "Connecting…";
  if (muted) return ZMV_MUTED_HINT;
  return phase === "ending" ? "Finishing the call…" : "Listening. Interrupt her whenever you like.";
}

/**
 * Used minutes win over an ended call, in step with the disabled button: after the day's last
 * minute it reads "Daily minutes used", not "Talk again".
 */
function startLabel(timeIsUp: boolean, hasEnded: boolean): string {
  if (timeIsUp) return "Daily minutes used";
  return hasEnded ? "Talk again" : "Start the call";
}

function Tally({ agenda }: { agenda: VoiceBrief["agenda"] }) {
  const [bold, rest] = tally(agenda);
  return (
    <p>
      {bold && <b>{bold}</b>}
      <span>{rest}</span>
    </p>
  );
}

/**
 * A component of its own, mounted only while the call is live. useSeen reads the ref when its
 * effect runs, and neither of its dependencies changes later, so called from Panel it would find
 * no element before a call and never look again. Unmounting takes the buttons off the list of what
 * is in sight.
 */
function CallControls() {
  const { call, stop, toggleMute } = useVoiceCall();
  const buttons = useRef<HTMLDivElement>(null);
  useSeen(CALL_BUTTONS, buttons);
  return (
    <div ref={buttons}>
      <Button icon={call.muted ? "micOff" : "mic"} onClick={toggleMute}>
        {call.muted ? "Turn the microphone on" : "Mute"}
      </Button>
      <Button variant="primary" disabled={call.phase === "ending"} onClick={() => stop(ENDED_BY_HAND)}>
        End the call
      </Button>
    </div>
  );
}
