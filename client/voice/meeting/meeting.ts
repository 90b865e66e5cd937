// The person's way through a meeting: let in, joined, over. Everything that a stay in the room opens belongs to it and
// is released with it, also what arrives later.
import { isRefusedDevice } from "../core/devices";
import { askMeeting, isAdminTest, type MeetingAccess } from "./access";
import { forgetInvitation, letIn, REFUSED, showRefusal, switchAccount, visitor } from "./admission";
import { deviceCheck } from "./device-check";
import { odaliesVoice } from "./odalies-voice";
import { ownDevices } from "./own-devices";
import { NOBODY_YET } from "./presence";
import { meetingRecorder, type Stage } from "./recorder";
import { meetingStore } from "./state";
import { newStay, type Stay } from "./stay";
import { meetingTalk } from "./talk";
import { goIn } from "./way-in";

const NOT_STARTED = "The meeting could not be started. Try again.";

export type Meeting = ReturnType<typeof meetingWithOdalie>;

/**
 * Wires the parts of one page visit around a shared store. Without an access the phase starts at
 * "ready" instead of "validating", `validate` does nothing, and `join` only sets an error.
 */
export function meetingWithOdalie(access: MeetingAccess | null) {
  const adminTest = isAdminTest(access);
  // Aborted only by `leavePage`. It outlives the single stays, each of which has its own `over`,
  // so a person can leave a room and join again while this signal stays open.
  const page = new AbortController();
  const store = meetingStore(access ? "validating" : "ready");
  const talk = meetingTalk(store, { isTest: adminTest, over: page.signal });
  const voice = odaliesVoice(store);
  const recorder = meetingRecorder();
  // A microphone opened in mid-meeting goes through `recorder.mix` into a recording that is
  // running; with none running, that call does nothing.
  const devices = ownDevices(store, recorder.mix);
  const check = deviceCheck();
  const parts = { store, talk, voice, recorder, devices, check };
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
      if (!over.aborted) showRefusal(failure, REFUSED, { access, store });
    }
    // Reached after a refusal too: the person gets the error together with the "ready" phase and
    // may still try to join.
    if (!over.aborted) store.set({ phase: "ready" });
  }

  async function join(): Promise<void> {
    if (!access) {
      const error =
        "This link has no meeting invitation. Open the original Zelmora meeting link or start a test from Admin.";
      return store.set({ error });
    }
    // `stay` is set below before anything is awaited, so a second press during a slow entry stops
    // here and opens no second room.
    if (stay || page.signal.aborted) return;
    const own = newStay();
    stay = own;
    const afresh = { error: "", isMismatch: false, opensAt: null, presence: NOBODY_YET, soundError: "" };
    store.set({ phase: "validating", ...afresh });
    try {
      await goIn(own, access, parts, () => lost(own));
    } catch (failure) {
      // Another call has let go of this stay in the meantime, and the phase now belongs to
      // whatever came after it. Releasing or showing an error here would hit a newer stay.
      if (stay !== own) return;
      release();
      store.set({ phase: "ready", presence: NOBODY_YET });
      const allow =
        "Allow microphone access for Zelmora, then join again. You can allow camera access later when you turn video on.";
      showRefusal(isRefusedDevice(failure) ? new Error(allow) : failure, NOT_STARTED, { access, store });
    }
  }

  // Tells two cases apart by the phase. After "joined" the meeting has ended; before it, the abort
  // carries NOT_STARTED as its reason, for whatever in the entry still waits on the signal, and
  // `stay` remains set so that the catch in `join` can clean up.
  function lost(own: Stay): void {
    if (stay !== own) return;
    if (store.get().phase === "joined") {
      release();
      store.set({ phase: "ended" });
    } else {
      // Whoever has not arrived yet has not joined.
      own.over.abort(new Error(NOT_STARTED));
    }
  }

  /** Calls Odalie into the room again, where she may be already. */
  async function checkConnection(): Promise<void> {
    const own = stay;
    if (!own || !access || store.get().isChecking) return;
    store.set({ isChecking: true, error: "" });
    // Clearing both fields makes her awaited again unless playback is blocked, which starts a new
    // 45-second wait in a joined room if none is running.
    voice.follow({ isGreeted: false, trouble: null });
    try {
      await askMeeting("start", await visitor(access, own.over.signal), "Odalie could not be reached.");
    } catch (failure) {
      // The answer may come after the person has left; a failure then concerns nobody and is not
      // shown.
      if (stay === own) {
        voice.follow({ trouble: "failed" });
        showRefusal(failure, "Odalie could not be reached. Try again in a moment.", { access, store });
      }
    }
    store.set({ isChecking: false });
  }

  /** Lets go of the room, the microphone, the camera and whatever is still on its way. */
  function release(): void {
    const left = stay;
    // Cleared before the abort, because abort listeners run at once: a `lost` or a failing `join`
    // that follows from it finds that its stay is no longer current and returns.
    stay = null;
    left?.over.abort();
    voice.stopWaiting();
    store.set({ camera: null, remoteVideo: null, isMicrophoneOn: false });
  }

  function leave(): void {
    recorder.stop();
    release();
    store.set({ phase: "ended" });
    forgetInvitation(access);
  }

  /** The page goes, whatever took it away. */
  function leavePage(): void {
    // The recorder goes first, while its state is untouched by the rest. The page's abort then
    // silences a `validate` under way, and `release` ends the stay, if there is one.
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
    forgetInvitation: () => forgetInvitation(access),
    switchAccount: async () => access && switchAccount(access),
    comeBack: () => store.set({ phase: "ready", error: "" }),
    complain: (error: string) => store.set({ error }),
    checkConnection,
    sendMessage: (typed: string) => stay?.room && talk.send(typed, stay.room),
    enableSound: async () => stay && voice.enable(stay),
    toggleMicrophone: async () => stay && devices.toggleMicrophone(stay),
    toggleCamera: async () => stay && devices.toggleCamera(stay),
    // Starts with the sounds that exist at this moment. Before the room is open that may be the
    // microphone alone or nothing, and the filter drops what is missing.
    record: (stage: Stage) =>
      recorder.start(
        stage,
        [stay?.microphone, stay?.room?.sound].filter((sound) => sound != null),
      ),
  };
}
