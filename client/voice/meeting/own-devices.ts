// The person's microphone and camera while they are in the room.
import { openDevices, stopTracks } from "../core/devices";
import type { MeetingStore } from "./state";
import { isOver, type Stay } from "./stay";

/** `speaks`: another microphone is in use from now on. */
export function ownDevices(store: MeetingStore, speaks: (microphone: MediaStream) => void) {
  async function openMicrophone(stay: Stay): Promise<MediaStream> {
    // Browsers leave `mediaDevices` undefined on pages that are not served securely, so the person
    // gets a sentence instead of a TypeError.
    if (!navigator.mediaDevices) throw new Error("This browser does not provide camera and microphone access.");
    const microphone = await openDevices({ audio: true }, stay.over.signal);
    // Set before the listeners below are attached, since they compare against it: a late "ended"
    // from a replaced microphone must not switch off the new one.
    stay.microphone = microphone;
    // A headset that was pulled out is off, whatever the button said.
    for (const track of microphone.getAudioTracks())
      track.addEventListener("ended", () => stay.microphone === microphone && store.set({ isMicrophoneOn: false }));
    return microphone;
  }

  async function toggleMicrophone(stay: Stay): Promise<void> {
    if (!stay.room) return;
    const isOn = !store.get().isMicrophoneOn;
    try {
      let { microphone } = stay;
      // `active` turns false once all tracks of the stream have ended. A microphone that is merely
      // switched off remains active and is enabled again below without asking the browser anew.
      if (isOn && !microphone?.active) {
        microphone = await openMicrophone(stay);
        await stay.room.speakThrough(microphone);
        speaks(microphone);
      }
      // Switched in both places: a disabled track sends silence, and `mute` tells the room to stop
      // or resume listening.
      for (const track of microphone?.getAudioTracks() ?? []) track.enabled = isOn;
      stay.room.mute(!isOn);
      store.set({ isMicrophoneOn: isOn });
    } catch {
      if (!isOver(stay)) store.set({ error: "The microphone setting could not be changed." });
    }
  }

  // Opening a camera takes time. Without this flag a second press would still read no camera in
  // the store and open another one.
  let isCameraBusy = false;

  async function toggleCamera(stay: Stay): Promise<void> {
    if (!stay.room || isCameraBusy) return;
    isCameraBusy = true;
    const { camera } = store.get();
    try {
      if (camera) {
        stopTracks(camera);
        store.set({ camera: null });
        await stay.room.showCamera(null);
      } else {
        const opened = await openDevices({ video: true }, stay.over.signal);
        // Stored before it is sent, so that the catch below finds the camera and stops it when the
        // room does not take it.
        store.set({ camera: opened });
        await stay.room.showCamera(opened);
      }
    } catch {
      stopTracks(store.get().camera);
      if (!isOver(stay)) store.set({ camera: null, error: "The camera setting could not be changed." });
    }
    isCameraBusy = false;
  }

  return { openMicrophone, toggleMicrophone, toggleCamera };
}

export type OwnDevices = ReturnType<typeof ownDevices>;
