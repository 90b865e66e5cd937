import { createStore } from "../../common/store";
import { NOBODY_YET, type Presence } from "./presence";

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
  /** What the person's camera sees; null while it is off. */
  camera: MediaStream | null;
  /** Odalie's picture; null until the first of it has arrived. */
  remoteVideo: MediaStream | null;
}

export function meetingStore(phase: MeetingState["phase"]) {
  const store = createStore<MeetingState>({
    phase,
    error: "",
    isMismatch: false,
    opensAt: null,
    meetingId: null,
    presence: NOBODY_YET,
    isChecking: false,
    soundError: "",
    isMicrophoneOn: false,
    camera: null,
    remoteVideo: null,
  });
  return {
    ...store,
    set: (part: Partial<MeetingState>) => store.update((state) => ({ ...state, ...part })),
  };
}

export type MeetingStore = ReturnType<typeof meetingStore>;
