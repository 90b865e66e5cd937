// From the press on "join" to Odalie's coming: the microphone, the room, and what happens there.
import { prefersReducedMotion } from "../../common/media";
import { whenOver } from "../core/when-over";
import { zmvCall } from "../core/zmv-call";
import { askMeeting, isAdminTest, type MeetingAccess } from "./access";
import { answerAction } from "./actions";
import { letIn, visitor } from "./admission";
import type { DeviceCheck } from "./device-check";
import type { OdaliesVoice } from "./odalies-voice";
import type { OwnDevices } from "./own-devices";
import type { MeetingRecorder } from "./recorder";
import { enterRoom, type RoomListener } from "./room";
import type { MeetingStore } from "./state";
import type { Stay } from "./stay";
import type { MeetingTalk } from "./talk";

interface Parts {
  store: MeetingStore;
  talk: MeetingTalk;
  voice: OdaliesVoice;
  recorder: MeetingRecorder;
  devices: OwnDevices;
  check: DeviceCheck;
}

/** Throws at the first step that fails, and leaves what is open to whoever ends the stay. */
export async function goIn(stay: Stay, access: MeetingAccess, parts: Parts, lost: () => void): Promise<void> {
  const { store, talk, voice, recorder, devices, check } = parts;
  const over = stay.over.signal;
  const by = await visitor(access, over);
  await letIn(by, store);
  void talk.agenda.refresh();

  store.set({ phase: "permissions" });
  check.endPreview();
  const microphone = await devices.openMicrophone(stay);

  store.set({ phase: "connecting" });
  const admission = await askMeeting("join", by, "Odalie could not join the meeting.");
  const room = await enterRoom({ ...admission, microphone, over }, listenerOf(stay, parts, lost));
  stay.room = room;
  voice.play(stay, room.sound);
  // A recording goes on while the person is away from the room.
  recorder.mix(microphone);
  recorder.mix(room.sound);
  // She may act as soon as she is there.
  zmvCall.setMeetingContext(contextOf(access, store));
  whenOver(over, () => zmvCall.setMeetingContext(null));
  await askMeeting("start", by, "Odalie could not join the room yet.");

  store.set({ phase: "joined", isMicrophoneOn: true });
  voice.follow({});
}

function contextOf(access: MeetingAccess, store: MeetingStore) {
  const context = { active: true, adminTest: isAdminTest(access) };
  if ("testTicket" in access) return { ...context, testTicket: access.testTicket };
  return { ...context, bookingId: store.get().meetingId ?? "" };
}

const listenerOf = (stay: Stay, { store, talk, voice }: Parts, lost: () => void): RoomListener => ({
  agent: (agent) => voice.follow(agent ? { agent } : { agent, trouble: "failed" }),
  // Her still portrait stays for whoever wants nothing to move.
  picture: (remoteVideo) => prefersReducedMotion() || store.set({ remoteVideo }),
  action: (request) => void answerAction(request, (reply) => stay.room?.answer(reply)),
  transcription: talk.writeDown,
  trouble: (error) => store.set({ error }),
  lost,
});
