// The person's way through a meeting: let in, joined, over. Everything that a stay in the room opens belongs to it and
// is released with it, also what arrives later.
import { headers, signOut } from "../../access/session/session";
import { settings } from "../../common/settings";
import { createStore } from "../../common/store";
import { published } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { isRefusedDevice, openDevices, stopTracks } from "../core/devices";
import { whenOver } from "../core/when-over";
import { zmvCall } from "../core/zmv-call";
import { askMeeting, isAdminTest, type MeetingAccess, MeetingRefusal } from "./access";
import { answerAction } from "./actions";
import { meetingAgenda } from "./agenda";
import { deviceCheck } from "./device-check";
import { type MeetingMessage, typedMessage, withMessage } from "./messages";
import { isAwaited, NOBODY_YET, type Presence, withChange } from "./presence";
import { meetingRecorder, type Stage } from "./recorder";
import { enterRoom, type Room, type RoomListener } from "./room";
import { zmvReadTranscript } from "./transcript";

export const GREETING_TIMEOUT_MS = 45_000;
/** What the person said is saved by then, if it was an answer. */
const AGENDA_AFTER_MS = 1_800;

const NOT_STARTED = "The meeting could not be started. Try again.";

export interface MeetingState {
  phase: "validating" | "ready" | "permissions" | "connecting" | "joined" | "ended";
  error: string;
  /** The meeting belongs to another account. */
  isMismatch: boolean;
  /** The person is early, and the room opens then. */
  opensAt: string | null;
  /** The booking; null until the person was let in. */
  meetingId: string | null;
  presence: Presence;
  /** Odalie is being called once more. */
  isChecking: boolean;
  soundError: string;
  isMicrophoneOn: boolean;
  camera: MediaStream | null;
}

/** From the press on "join" until the person is out again. */
interface Stay {
  over: AbortController;
  microphone: MediaStream | null;
  /** Null until the person is in it. */
  room: Room | null;
}

export function meetingWithOdalie(access: MeetingAccess | null) {
  const adminTest = isAdminTest(access);
  const state = createStore<MeetingState>({
    phase: access ? "validating" : "ready",
    error: "",
    isMismatch: false,
    opensAt: null,
    meetingId: null,
    presence: NOBODY_YET,
    isChecking: false,
    soundError: "",
    isMicrophoneOn: false,
    camera: null,
  });
  const patch = (fields: Partial<MeetingState>) => state.update((current) => ({ ...current, ...fields }));
  const messages = createStore<readonly MeetingMessage[]>([]);
  const agenda = meetingAgenda();
  const devices = deviceCheck();
  const recorder = meetingRecorder();
  /** Plays Odalie's voice. */
  const audio = new Audio();

  const page = new AbortController();
  let stay: Stay | null = null;
  let greetingWait: ReturnType<typeof setTimeout> | undefined;

  function refuse(failure: unknown, otherwise: string): void {
    const refusal = failure instanceof MeetingRefusal ? failure : null;
    if (refusal?.asksForSignIn) openAnew();
    else if (refusal?.opensAt) patch({ opensAt: refusal.opensAt });
    else patch({ error: messageOf(failure, otherwise), isMismatch: refusal?.isMismatch ?? false });
  }

  /** The app then asks for the sign-in and comes back here. */
  const openAnew = () => location.assign(`${settings.appPath}?route=meeting`);

  const signedHeaders = () => headers("ce_voice_meeting_authorize");

  async function letIn(by: { access: MeetingAccess; headers: Record<string, string>; over: AbortSignal }) {
    const { meeting } = await askMeeting("validate", by, "The meeting invitation could not be validated.");
    patch({ meetingId: String(meeting?.id ?? "") });
    void agenda.refresh();
  }

  /** When the page opens: says early whether this account can join. */
  async function validate(): Promise<void> {
    if (!access) return;
    const over = page.signal;
    try {
      await letIn({ access, headers: await signedHeaders(), over });
    } catch (failure) {
      if (!over.aborted) refuse(failure, "The meeting invitation could not be validated.");
    }
    if (!over.aborted) patch({ phase: "ready" });
  }

  async function join(): Promise<void> {
    if (!access) {
      const error =
        "This link has no meeting invitation. Open the original Zelmora meeting link or start a test from Admin.";
      return patch({ error });
    }
    if (stay || page.signal.aborted) return;
    const own: Stay = { over: new AbortController(), microphone: null, room: null };
    stay = own;
    patch({ phase: "validating", error: "", isMismatch: false, opensAt: null, presence: NOBODY_YET, soundError: "" });
    try {
      await goIn(own, access);
    } catch (failure) {
      if (stay !== own) return;
      release();
      patch({ phase: "ready", presence: NOBODY_YET });
      const isRefused = isRefusedDevice(failure);
      const allow =
        "Allow microphone access for Zelmora, then join again. You can allow camera access later when you turn video on.";
      refuse(isRefused ? new Error(allow) : failure, NOT_STARTED);
    }
  }

  async function goIn(own: Stay, access: MeetingAccess): Promise<void> {
    const over = own.over.signal;
    const by = { access, headers: await signedHeaders(), over };
    await letIn(by);

    patch({ phase: "permissions" });
    devices.endPreview();
    if (!navigator.mediaDevices) throw new Error("This browser does not provide camera and microphone access.");
    const microphone = await openMicrophone(own);

    patch({ phase: "connecting" });
    const admission = await askMeeting("join", by, "Odalie could not join the meeting.");
    const room = await enterRoom({ ...admission, microphone, over }, listenerOf(own));
    own.room = room;
    play(own, room);
    // A recording goes on while the person is away from the room.
    recorder.mix(microphone);
    recorder.mix(room.sound);
    // She may act as soon as she is there.
    zmvCall.setMeetingContext(contextOf(access));
    whenOver(over, () => zmvCall.setMeetingContext(null));
    await askMeeting("start", by, "Odalie could not join the room yet.");

    patch({ phase: "joined", isMicrophoneOn: true });
    follow({});
  }

  function contextOf(by: MeetingAccess) {
    if ("testTicket" in by) return { active: true, adminTest, testTicket: by.testTicket };
    return { active: true, adminTest, bookingId: state.get().meetingId ?? "" };
  }

  async function openMicrophone(own: Stay): Promise<MediaStream> {
    const microphone = await openDevices({ audio: true }, own.over.signal);
    own.microphone = microphone;
    // A headset that was pulled out is off, whatever the button said.
    for (const track of microphone.getAudioTracks())
      track.addEventListener("ended", () => own.microphone === microphone && patch({ isMicrophoneOn: false }));
    return microphone;
  }

  const listenerOf = (own: Stay): RoomListener => ({
    agent: (agent) => follow(agent ? { agent } : { agent, trouble: "failed" }),
    action: (request) => void answerAction(request, (reply) => own.room?.answer(reply)),
    async transcription(reader, participantInfo) {
      const isOdalie = (identity: string) => identity === "odalie";
      const onPersonFinished = refreshSoon;
      const said = await zmvReadTranscript({ reader, participantInfo, isOdalie, append, onPersonFinished });
      if (said.speaker === "you" && said.final && said.text) zmvCall.hearInMeeting(said.text);
    },
    trouble: (error) => patch({ error }),
    lost() {
      if (stay !== own) return;
      // Whoever has not arrived yet has not joined.
      if (state.get().phase !== "joined") return own.over.abort(new Error(NOT_STARTED));
      release();
      patch({ phase: "ended" });
    },
  });

  /** An answer, spoken or typed, closes a question. */
  function refreshSoon(): void {
    if (!adminTest) setTimeout(() => page.signal.aborted || agenda.refresh(), AGENDA_AFTER_MS);
  }

  const append = (message: MeetingMessage) => messages.update((list) => withMessage(list, message));

  /** Notes what has changed about Odalie, and waits for her first word while one is to be expected. */
  function follow(change: Partial<Presence>): void {
    const presence = withChange(state.get().presence, change);
    patch({ presence });
    if (state.get().phase === "joined" && isAwaited(presence)) {
      greetingWait ??= setTimeout(() => follow({ trouble: "timeout" }), GREETING_TIMEOUT_MS);
    } else stopWaiting();
  }

  function stopWaiting(): void {
    clearTimeout(greetingWait);
    greetingWait = undefined;
  }

  function play(own: Stay, room: Room): void {
    audio.srcObject = room.sound;
    whenOver(own.over.signal, () => {
      audio.srcObject = null;
    });
    audio.play().then(
      () => stay === own && follow({ playback: "playing" }),
      () => stay === own && follow({ playback: "blocked" }),
    );
  }

  /** The press is the gesture that the browser waits for. */
  async function enableSound(): Promise<void> {
    const own = stay;
    patch({ soundError: "" });
    try {
      await audio.play();
      if (stay === own) follow({ playback: "playing" });
    } catch (failure) {
      if (stay !== own) return;
      const soundError = isRefusedDevice(failure)
        ? "The browser still has audio playback blocked. Check your browser's sound settings and try again."
        : "Audio could not be enabled. Check your browser's sound settings and try again.";
      patch({ soundError });
    }
  }

  /** Calls Odalie into the room again, where she may be already. */
  async function checkConnection(): Promise<void> {
    const own = stay;
    if (!own || !access || state.get().isChecking) return;
    patch({ isChecking: true, error: "" });
    follow({ isGreeted: false, trouble: null });
    try {
      const by = { access, headers: await signedHeaders(), over: own.over.signal };
      await askMeeting("start", by, "Odalie could not be reached.");
    } catch (failure) {
      if (stay === own) {
        follow({ trouble: "failed" });
        refuse(failure, "Odalie could not be reached. Try again in a moment.");
      }
    }
    patch({ isChecking: false });
  }

  async function toggleMicrophone(): Promise<void> {
    const own = stay;
    if (!own?.room) return;
    const isOn = !state.get().isMicrophoneOn;
    try {
      let { microphone } = own;
      if (isOn && !microphone?.active) {
        microphone = await openMicrophone(own);
        await own.room.speakThrough(microphone);
        recorder.mix(microphone);
      }
      for (const track of microphone?.getAudioTracks() ?? []) track.enabled = isOn;
      own.room.mute(!isOn);
      patch({ isMicrophoneOn: isOn });
    } catch {
      if (stay === own) patch({ error: "The microphone setting could not be changed." });
    }
  }

  let isCameraOpening = false;

  /** The camera is the person's own picture of themselves: Odalie sees nothing, and no picture leaves the device. */
  async function toggleCamera(): Promise<void> {
    const own = stay;
    if (!own || isCameraOpening) return;
    const { camera } = state.get();
    if (camera) {
      stopTracks(camera);
      return patch({ camera: null });
    }
    isCameraOpening = true;
    try {
      patch({ camera: await openDevices({ video: true }, own.over.signal) });
    } catch {
      if (stay === own) patch({ error: "The camera setting could not be changed." });
    }
    isCameraOpening = false;
  }

  function sendMessage(typed: string): void {
    const text = typed.trim();
    if (!text || !stay?.room) return;
    append(typedMessage(text));
    try {
      stay.room.say(text);
      zmvCall.hearInMeeting(text);
      refreshSoon();
    } catch {
      patch({ error: "The message could not be sent to Odalie. Check the connection and try again." });
    }
  }

  /** Lets go of the room, the microphone, the camera and whatever is still on its way. */
  function release(): void {
    const left = stay;
    stay = null;
    left?.over.abort();
    stopWaiting();
    patch({ camera: null, isMicrophoneOn: false });
  }

  function leave(): void {
    recorder.stop();
    release();
    patch({ phase: "ended" });
    forgetInvitation();
  }

  /** The page still holds it, so the person can come back. */
  function forgetInvitation(): void {
    if (!adminTest) published("ZMMeetingInvite")?.clear();
  }

  return {
    adminTest,
    state,
    messages,
    agenda,
    devices,
    recorder,
    audio,
    validate,
    join,
    leave,
    forgetInvitation,
    comeBack: () => patch({ phase: "ready", error: "" }),
    complain: (error: string) => patch({ error }),
    enableSound,
    checkConnection,
    toggleMicrophone,
    toggleCamera,
    sendMessage,

    record(stage: Stage): void {
      const sounds = [stay?.microphone, stay?.room?.sound].filter((sound) => sound != null);
      recorder.start(stage, sounds);
    },

    async switchAccount(): Promise<void> {
      await signOut();
      openAnew();
    },

    /** The page goes, whatever took it away. */
    leavePage(): void {
      recorder.leavePage();
      page.abort();
      release();
      devices.endPreview();
    },
  };
}

export type Meeting = ReturnType<typeof meetingWithOdalie>;
