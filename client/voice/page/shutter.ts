import { element } from "../../common/element";
import { pause } from "../../common/pause";
import SHUTTER_CSS from "./shutter.css?inline";

const STYLE_ID = "zmv-shutter-css";
const SHOWN_MS = 190;
const GONE_AFTER_MS = 220;

// A click that falls from a bright to a dull tone.
const CLICK_HZ = { from: 1_500, to: 420, within: 0.055 };
const CLICK_VOLUME = { from: 0.06, to: 0.0008, within: 0.075 };
const CLICK_SECONDS = 0.08;
const CLOSE_SOUND_AFTER_MS = 400;

/** Lets the person see and hear that a picture of the screen is taken. The picture never waits for it. */
export function zmvShutter(): void {
  for (const sign of [flash, click]) {
    // A device without sound or animation still takes the picture.
    sign().catch(() => {});
  }
}

async function flash(): Promise<void> {
  if (!document.getElementById(STYLE_ID)) document.head.append(element("style", { id: STYLE_ID }, SHUTTER_CSS));
  const overlay = element("div", { class: "zmv-shutter", "aria-hidden": "true" });
  document.body.append(overlay);
  await new Promise(requestAnimationFrame);
  overlay.classList.add("on");
  await pause(SHOWN_MS);
  overlay.classList.remove("on");
  await pause(GONE_AFTER_MS);
  overlay.remove();
}

async function click(): Promise<void> {
  const sound = new AudioContext();
  const tone = new OscillatorNode(sound, { type: "square", frequency: CLICK_HZ.from });
  const volume = new GainNode(sound, { gain: CLICK_VOLUME.from });
  const now = sound.currentTime;
  tone.frequency.exponentialRampToValueAtTime(CLICK_HZ.to, now + CLICK_HZ.within);
  volume.gain.exponentialRampToValueAtTime(CLICK_VOLUME.to, now + CLICK_VOLUME.within);
  tone.connect(volume).connect(sound.destination);
  tone.start();
  tone.stop(now + CLICK_SECONDS);
  await pause(CLOSE_SOUND_AFTER_MS);
  await sound.close();
}
