// The person's way through a meeting: let in, joined, over. Everything that a stay in the room opens belongs to it and
// is released with it, also what arrives later.
import { prefersReducedMotion } from "../../common/media";
import { published } from "../../common/surface";
import { isRefusedDevice } from "../core/devices";
import { whenOver } from "../core/when-over";
import { zmvCall } from "../core/zmv-call";
import { askMeeting, isAdminTest, type MeetingAccess } from "./access";
import { answerAction } from "./actions";
import { letIn, REFUSED, showRefusal, switchAccount, visitor } from "./admission";
import { deviceCheck } from "./device-check";
import { odaliesVoice } from "./odalies-voice";
import { ownDevices } from "./own-devices";
import { NOBODY_YET } from "./presence";
import { meetingRecorder, type Stage } from "./recorder";
import { enterRoom, type RoomListener } from "./room";
import { meetingStore } from "./state";
import { newStay, type Stay } from "./stay";
import { meetingTalk } from "./talk";

const NOT_STARTED = "The meeting could not be started. Try again.";

export type Meeting = ReturnType<typeof meetingWithOdalie>;

export function meetingWithOdalie(access: MeetingAccess | null) {
  const adminTest = isAdminTest(access);
  const page = new AbortController();
  const store = meetingStore(access ? "validating" : "ready");
  const talk = meetingTalk({ isTest: adminTest, over: page.signal });
  const voice = odaliesVoice(store);
  const recorder = meetingRecorder();
  const devices = ownDevices(store, recorder.mix);
  const check = deviceCheck();
  /** The one that is under way. */
  let stay: Stay | null = null;

  /** When the page opens: says early whether this account can join. */
  async function validate(): Promise<void> {
    if (!access) return;
    const over = page.signal;
    try {
      await letIn(await visitor(access, over), store);
      void talk.agenda.refresh();
    } catch (failure) {
      if (!over.aborted) showRefusal(failure, REFUSED, store);
    }
    if (!over.aborted) store.set({ phase: "ready" });
  }

  async function join(): Promise<void> {
    if (!access) {
      const error =
        "This link has no meeting invitation. Open the original Zelmora meeting link or start a test from Admin.";
      return store.set({ error });
    }
    if (stay || page.signal.aborted) return;
    const own = newStay();
    stay = own;
    const afresh = { error: "", isMismatch: false, opensAt: null, presence: NOBODY_YET, soundError: "" };
    store.set({ phase: "validating", ...afresh });
    try {
      await goIn(own, access);
    } catch (failure) {
      if (stay !== own) return;
      release();
      store.set({ phase: "ready", presence: NOBODY_YET });
      const allow =
        "Allow microphone access for Zelmora, then join again. You can allow camera access later when you turn video on.";
      showRefusal(isRefusedDevice(failure) ? new Error(allow) : failure, NOT_STARTED, store);
    }
  }

  async function goIn(own: Stay, access: MeetingAccess): Promise<void> {
    const over = own.over.signal;
    const by = await visitor(access, over);
    await letIn(by, store);
    void talk.agenda.refresh();

    store.set({ phase: "permissions" });
    check.endPreview();
    const microphone = await devices.openMicrophone(own);

    store.set({ phase: "connecting" });
    const admission = await askMeeting("join", by, "Odalie could not join the meeting.");
    const room = await enterRoom({ ...admission, microphone, over }, listenerOf(own));
    own.room = room;
    voice.play(own, room.sound);
    // A recording goes on while the person is away from the room.
    recorder.mix(microphone);
    recorder.mix(room.sound);
    // She may act as soon as she is there.
    zmvCall.setMeetingContext(contextOf(access));
    whenOver(over, () => zmvCall.setMeetingContext(null));
    await askMeeting("start", by, "Odalie could not join the room yet.");

    store.set({ phase: "joined", isMicrophoneOn: true });
    voice.follow({});
  }

  function contextOf(by: MeetingAccess) {
    if ("testTicket" in by) return { active: true, adminTest, testTicket: by.testTicket };
    return { active: true, adminTest, bookingId: store.get().meetingId ?? "" };
  }

  const listenerOf = (own: Stay): RoomListener => ({
    agent: (agent) => voice.follow(agent ? { agent } : { agent, trouble: "failed" }),
    // Her still portrait stays for whoever wants nothing to move.
    picture: (remoteVideo) => prefersReducedMotion() || store.set({ remoteVideo }),
    action: (request) => void answerAction(request, (reply) => own.room?.answer(reply)),
    transcription: talk.writeDown,
    trouble: (error) => store.set({ error }),
    lost() {
      if (stay !== own) return;
      // Whoever has not arrived yet has not joined.
      if (store.get().phase !== "joined") return own.over.abort(new Error(NOT_STARTED));
      release();
      store.set({ phase: "ended" });
    },
  });

  /** Calls Odalie into the room again, where she may be already. */
  async function checkConnection(): Promise<void> {
    const own = stay;
    if (!own || !access || store.get().isChecking) return;
    store.set({ isChecking: true, error: "" });
    voice.follow({ isGreeted: false, trouble: null });
    try {
      await askMeeting("start", await visitor(access, own.over.signal), "Odalie could not be reached.");
    } catch (failure) {
      if (stay === own) {
        voice.follow({ trouble: "failed" });
        showRefusal(failure, "Odalie could not be reached. Try again in a moment.", store);
      }
    }
    store.set({ isChecking: false });
  }

  function sendMessage(typed: string): void {
    const text = typed.trim();
    if (!text || !stay?.room) return;
    try {
      talk.type(text, stay.room);
    } catch {
      store.set({ error: "The message could not be sent to Odalie. Check the connection and try again." });
    }
  }

  /** Lets go of the room, the microphone, the camera and whatever is still on its way. */
  function release(): void {
    const left = stay;
    stay = null;
    left?.over.abort();
    voice.stopWaiting();
    store.set({ camera: null, remoteVideo: null, isMicrophoneOn: false });
  }

  function leave(): void {
    recorder.stop();
    release();
    store.set({ phase: "ended" });
    forgetInvitation();
  }

  /** The page still holds it, so the person can come back. */
  function forgetInvitation(): void {
    if (!adminTest) published("ZMMeetingInvite")?.clear();
  }

  /** The page goes, whatever took it away. */
  function leavePage(): void {
    recorder.leavePage();
    page.abort();
    release();
    check.endPreview();
  }

  return {
    adminTest,
    state: store,
    messages: talk.messages,
    agenda: talk.agenda,
    deviceCheck: check,
    recorder,
    audio: voice.audio,
    validate,
    join,
    leave,
    leavePage,
    forgetInvitation,
    switchAccount,
    comeBack: () => store.set({ phase: "ready", error: "" }),
    complain: (error: string) => store.set({ error }),
    checkConnection,
    sendMessage,
    enableSound: async () => stay && voice.enable(stay),
    toggleMicrophone: async () => stay && devices.toggleMicrophone(stay),
    toggleCamera: async () => stay && devices.toggleCamera(stay),
    record: (stage: Stage) =>
      recorder.start(
        stage,
        [stay?.microphone, stay?.room?.sound].filter((sound) => sound != null),
      ),
  };
}
