/*
 * Draws Odalie's side of the meeting with the person's own picture beside it, from the stores of
 * the meeting, the device check and the recorder. Her portrait is hidden from screen readers once
 * live video arrives. Pictures and sound take separate ways: each video element is muted, and the
 * sound comes from the meeting's own audio element, which is placed in a section for screen
 * readers. Appending moves that element and makes no copy, so drawing the stage again does not
 * double the sound.
 */
import { type Ref, useEffect, useRef } from "react";
import { useStore } from "../../common/store";
import { Icon } from "../../kit/icons";
import { OdaliePortrait } from "../ui/OdaliePortrait";
import type { Meeting } from "./meeting";
import { ODALIE_LABELS, odalieStatus } from "./presence";

/** Both participants, as they see each other. */
export function MeetingStage({ meeting, ref }: { meeting: Meeting; ref: Ref<HTMLElement> }) {
  const { phase, presence, camera, remoteVideo, isMicrophoneOn } = useStore(meeting.state);
  // The picture of the device check fills the person's own view as long as the meeting has no
  // camera stream.
  const { preview } = useStore(meeting.deviceCheck.state);
  const { isRecording } = useStore(meeting.recorder.state);
  // Before and after the call the plate shows a fixed text, since Odalie's status has a meaning
  // only within it.
  const isJoined = phase === "joined";
  return (
    <section className="zm-meeting-stage" aria-label="Odalie meeting video" ref={ref}>
      <div
        className="zm-meeting-odalie"
        role="img"
        aria-label="Odalie, waiting for the meeting to start"
        aria-hidden={remoteVideo !== null}
      >
        <OdaliePortrait />
      </div>
      {remoteVideo && <LivePicture picture={remoteVideo} label="Odalie's live video" />}
      {isRecording && (
        <span className="zm-meeting-recording" role="status">
          Recording
        </span>
      )}
      <div className="zm-meeting-plate">
        <b translate="no">Odalie</b>
        <span aria-live="polite">{isJoined ? ODALIE_LABELS[odalieStatus(presence)] : "Your booked meeting"}</span>
      </div>
      <SelfView picture={camera ?? preview} isMicrophoneOn={isMicrophoneOn} />
      <section className="sr-only" aria-label="Odalie's audio" ref={(place) => place?.append(meeting.audio)} />
    </section>
  );
}

function LivePicture({ picture, label }: { picture: MediaStream | null; label?: string }) {
  const video = useRef<HTMLVideoElement>(null);
  // A stream can be set only as a property of the element, so it is done after drawing and again
  // when another stream comes. Null takes the last picture away.
  useEffect(() => {
    if (video.current) video.current.srcObject = picture;
  }, [picture]);
  // Browsers let a muted video start without a press.
  return <video ref={video} aria-label={label} muted autoPlay playsInline />;
}

function SelfView({ picture, isMicrophoneOn }: { picture: MediaStream | null; isMicrophoneOn: boolean }) {
  // The capital letter matters: JSX would take a lower-case name for an HTML tag.
  const Microphone = isMicrophoneOn ? Icon.mic : Icon.micOff;
  return (
    <section className="zm-meeting-self" aria-label="Your camera">
      <LivePicture picture={picture} />
      {!picture && <span className="zm-meeting-covered">Camera off</span>}
      <footer>
        <span>You</span>
        <span role="status" aria-label={isMicrophoneOn ? "Microphone on" : "Microphone off"}>
          <Microphone />
          <span>{isMicrophoneOn ? "Mic on" : "Mic off"}</span>
        </span>
      </footer>
    </section>
  );
}
