/*
 * Shows the notices and buttons of a meeting and swaps the row of buttons with its phase: one for
 * entering, one for the joined call, one for after the end. The state lives in the meeting object,
 * in three stores for the meeting itself, the device check and the recorder, and each part reads
 * the stores that it needs. A press calls a method of that object, and the result comes back
 * through the stores as a new phase, label or error. The page supplies what lies outside the
 * meeting: whether joining is possible, how a recording starts, and the way back to Evidence.
 */
import { useState } from "react";
import { localMoment, useLang } from "../../common/lang";
import { useStore } from "../../common/store";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { PERSONS_OWN } from "../page/guards";
import type { Meeting } from "./meeting";
import { odalieStatus } from "./presence";

interface Props {
  /**
   * Several of its methods are handed to onClick as bare functions (leave, comeBack, and the
   * recorder's stop and downloaded), so they must work without `this`.
   */
  meeting: Meeting;
  /** The page holds an invitation or a test ticket. */
  canJoin: boolean;
  /**
   * Starting a recording is left to the page, while stopping goes straight to the recorder.
   */
  onRecord: () => void;
  onEvidence: () => void;
}

/** What went wrong, and what the person can do now. Odalie presses none of it. */
export function MeetingControls(props: Props) {
  useLang();
  const { meeting } = props;
  const { phase, error, soundError, isMismatch, opensAt, presence } = useStore(meeting.state);
  // Its error shares a notice with the meeting's and shows only while the meeting has none.
  const check = useStore(meeting.deviceCheck.state);
  const recording = useStore(meeting.recorder.state);
  return (
    <div className="zm-meeting-controls" {...PERSONS_OWN}>
      <Notice action={isMismatch && <SwitchAccount meeting={meeting} />}>{error || check.error}</Notice>
      <Notice kind="info">
        {opensAt && `You are early. The room opens on ${localMoment(opensAt)}; join your meeting then.`}
      </Notice>
      <Notice>{soundError}</Notice>
      <Notice>{recording.error}</Notice>
      {phase === "joined" && isMissing(odalieStatus(presence)) && (
        <Notice kind="info">
          The room is connected, but Odalie's welcome audio has not reached this call. Check your speakers and network,
          then check her connection again.
        </Notice>
      )}
      {phase === "joined" && <Joined {...props} />}
      {phase === "ended" && <Ended {...props} />}
      {phase !== "joined" && phase !== "ended" && <Entrance {...props} />}
    </div>
  );
}

/**
 * Used for the notice and for the check button alike, so that the advice to check again does not
 * appear without the button for it.
 */
const isMissing = (status: string) => status === "timeout" || status === "failed";

/**
 * Offered beside the error when the meeting reports a mismatch.
 */
function SwitchAccount({ meeting }: { meeting: Meeting }) {
  // Nothing here sets this back, so the button stays busy from the press until it leaves the page.
  const [isLeaving, setLeaving] = useState(false);
  const leave = () => {
    setLeaving(true);
    void meeting.switchAccount();
  };
  return (
    <Button small busy={isLeaving} onClick={leave}>
      {isLeaving ? "Signing out…" : "Switch Zelmora account"}
    </Button>
  );
}

/**
 * The keys are the phases of joining, in which the join button is busy and the device check is
 * disabled.
 */
const JOIN_LABELS = {
  validating: "Checking meeting…",
  permissions: "Waiting for microphone…",
  connecting: "Joining meeting…",
};

/**
 * For each outcome of the device check, the button's label and then the status text beside it. The
 * empty key is the state before a first check. A failed check does not disable joining.
 */
const CHECKS = {
  "": ["Check camera and microphone", "Device check runs in your browser."],
  checking: ["Checking devices…", "Device check runs in your browser."],
  ready: ["Check devices again", "Camera and microphone are available."],
  failed: ["Check camera and microphone", "Device check needs attention; microphone-only join is still available."],
} as const;

/**
 * Stands for every phase except "joined" and "ended", so also for one that has no label of its
 * own.
 */
function Entrance({ meeting, canJoin }: Props) {
  const { phase } = useStore(meeting.state);
  const { outcome } = useStore(meeting.deviceCheck.state);
  const [check, result] = CHECKS[outcome];
  // Narrows the phase to a key of JOIN_LABELS. "connecting" gives "Joining meeting…"; any other
  // phase gives null and the plain "Join with microphone". A new phase of joining has to be added
  // both here and there.
  const busy = phase === "validating" || phase === "permissions" || phase === "connecting" ? phase : null;
  return (
    <>
      <div className="zm-meeting-row">
        <Button variant="coral" icon="mic" busy={busy !== null} disabled={!canJoin} onClick={() => void meeting.join()}>
          {busy ? JOIN_LABELS[busy] : "Join with microphone"}
        </Button>
        <Button busy={outcome === "checking"} disabled={busy !== null} onClick={() => void meeting.deviceCheck.start()}>
          {check}
        </Button>
        <span className="dim" role="status">
          {result}
        </span>
      </div>
      <p className="zm-meeting-note">
        Join uses your microphone only. The optional browser check briefly opens both devices and shows your camera
        preview; it does not send video to the room. Your signed-in account stays in Zelmora.
      </p>
    </>
  );
}

function Joined({ meeting, onRecord }: Props) {
  const { presence, isChecking, isMicrophoneOn, camera } = useStore(meeting.state);
  const { isRecording } = useStore(meeting.recorder.state);
  // isChecking keeps the button in place during a check, even if the status no longer reads as
  // missing by then.
  const needsCheck = isChecking || isMissing(odalieStatus(presence));
  return (
    <>
      <div className="zm-meeting-row">
        {presence.playback === "blocked" && (
          <Button variant="coral" onClick={() => void meeting.enableSound()}>
            Enable meeting audio
          </Button>
        )}
        {needsCheck && (
          <Button icon="refresh" busy={isChecking} onClick={() => void meeting.checkConnection()}>
            {isChecking ? "Checking Odalie…" : "Check Odalie's connection"}
          </Button>
        )}
        <Button icon={isMicrophoneOn ? "mic" : "micOff"} onClick={() => void meeting.toggleMicrophone()}>
          {isMicrophoneOn ? "Mute microphone" : "Turn microphone on"}
        </Button>
        <Button icon="video" onClick={() => void meeting.toggleCamera()}>
          {camera ? "Turn camera off" : "Turn camera on"}
        </Button>
        <Button onClick={isRecording ? meeting.recorder.stop : onRecord}>
          {isRecording ? "Stop recording" : "Record meeting"}
        </Button>
        <Button variant="primary" icon="door" onClick={meeting.leave}>
          Stop meeting
        </Button>
      </div>
      <Download meeting={meeting} label="Download the last recording" />
      <p className="zm-meeting-note">
        Recording starts only when you press Record meeting. It mixes the meeting audio and this screen in your browser,
        then gives you a local WebM download. Zelmora does not upload it.
      </p>
    </>
  );
}

/**
 * The recording can still be fetched after the end, because the recorder's store is read here too.
 */
function Ended({ meeting, onEvidence }: Props) {
  return (
    <div className="zm-meeting-row">
      <Download meeting={meeting} label="Download recording" />
      <Button variant="primary" onClick={meeting.comeBack}>
        Return to meeting
      </Button>
      <Button onClick={onEvidence}>Back to Evidence</Button>
    </div>
  );
}

/**
 * Shows nothing until the recorder has a file. The click is not held back, so the browser saves
 * the file from the link while the recorder is told of it.
 */
function Download({ meeting, label }: { meeting: Meeting; label: string }) {
  const { file } = useStore(meeting.recorder.state);
  if (!file) return null;
  return (
    <a className="btn" href={file.address} download={file.name} onClick={meeting.recorder.downloaded}>
      <Icon.download />
      <span>{label}</span>
    </a>
  );
}
