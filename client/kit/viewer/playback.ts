/*
 * Builds the control bar for one media element at a time and keeps the two in step. Controls and
 * the returned methods change only the element; its events then repaint the bar, so changes from
 * elsewhere show up too. The speed is the exception, as its label is written along with the rate.
 * Call release before binding another element, because bind replaces the controller that removes
 * the old listeners.
 */
import { buttonElement, element } from "../../common/element";
import { iconButton, name } from "./frame";
import { viewIcon } from "./view-icons";

/**
 * The button goes through these in order and round again: from 1 up to 2, then 0.75, then back to
 * 1.
 */
const SPEEDS = [1, 1.25, 1.5, 1.75, 2, 0.75];
const SKIP_S = 10;
const SEEK_STEPS = 1_000;

/** "0:05", "1:05", "1:02:05"; a time that is not known yet counts as 0. */
export function clock(seconds: number): string {
  const whole = seconds > 0 && Number.isFinite(seconds) ? Math.floor(seconds) : 0;
  const two = (value: number) => String(value).padStart(2, "0");
  // 3725 seconds give 1 hour, 2 minutes and 5 seconds, "1:02:05"; hours are left out while they
  // are 0.
  const [hours, minutes] = [Math.floor(whole / 3_600), Math.floor(whole / 60) % 60];
  return hours ? `${hours}:${two(minutes)}:${two(whole % 60)}` : `${minutes}:${two(whole % 60)}`;
}

/**
 * The duration is NaN before the metadata is there and infinite for a stream; neither can be
 * divided by or sought in.
 */
const known = (duration: number) => Number.isFinite(duration) && duration > 0;

/** The bar under a video or a podcast. `playingChanged` hears of every start and stop. */
export function buildPlayback(playingChanged: (playing: boolean) => void) {
  let media: HTMLMediaElement | undefined;
  let binding: AbortController | undefined;

  const range = (label: string, steps: number) =>
    element("input", { type: "range", min: "0", max: String(steps), step: "1", value: "0", "aria-label": label });
  // The handlers are function declarations further down, which are hoisted and can be passed on
  // here already.
  const play = iconButton("play", "Play", toggle);
  const time = element("span", { class: "zmm-time" });
  const seek = range("Seek", SEEK_STEPS);
  const seekBar = element("div", { class: "zmm-seek" }, seek);
  const speed = buttonElement("", nextSpeed, { class: "zmm-button zmm-speed" });
  const mute = iconButton("volume", "Mute", toggleMute);
  const volume = range("Volume", 100);
  volume.className = "zmm-volume";
  const back = iconButton("back", "Back 10 seconds", () => skip(-1));
  const forward = iconButton("forward", "Forward 10 seconds", () => skip(1));
  back.classList.add("zmm-skip");
  forward.classList.add("zmm-skip");
  const bar = element("div", { class: "zmm-playback" }, play, back, forward, time, seekBar, speed, mute, volume);

  seek.addEventListener("input", () => {
    // The slider counts thousandths of the duration: 250 in a file of 120 seconds leads to 30
    // seconds.
    if (media && known(media.duration)) media.currentTime = (seek.valueAsNumber / SEEK_STEPS) * media.duration;
  });
  volume.addEventListener("input", () => {
    if (!media) return;
    media.volume = volume.valueAsNumber / 100;
    // Pulling the slider to 0 mutes, and pulling it up again lifts the mute.
    media.muted = media.volume === 0;
  });

  function toggle() {
    if (!media) return;
    // A refused start leaves the controls at Play.
    if (media.paused || media.ended) media.play().catch(() => {});
    else media.pause();
  }

  function skip(direction: 1 | -1) {
    if (!media || !known(media.duration)) return;
    // Kept within the file: back from 4 seconds lands on 0, not on -6.
    media.currentTime = Math.min(Math.max(media.currentTime + direction * SKIP_S, 0), media.duration);
  }

  function toggleMute() {
    if (media) media.muted = !media.muted;
  }

  function setSpeed(rate: number) {
    if (media) media.playbackRate = rate;
    speed.textContent = `${rate}×`;
    name(speed, `Playback speed, ${rate} times`);
  }

  function nextSpeed() {
    // A rate that is not in the list gives -1, and so the next speed is the first one, 1.
    const at = SPEEDS.indexOf(media?.playbackRate ?? 1);
    setSpeed(SPEEDS[(at + 1) % SPEEDS.length] ?? 1);
  }

  function paintTime() {
    const { currentTime = 0, duration = 0, buffered } = media ?? {};
    const share = known(duration) ? currentTime / duration : 0;
    // The end of the last buffered range, as a share of the duration. end() throws for an index
    // that does not exist, hence the check of the length.
    const loaded = buffered?.length && known(duration) ? buffered.end(buffered.length - 1) / duration : 0;
    time.textContent = `${clock(currentTime)} / ${clock(duration)}`;
    seek.value = String(Math.round(share * SEEK_STEPS));
    seekBar.style.setProperty("--played", `${share * 100}%`);
    seekBar.style.setProperty("--loaded", `${loaded * 100}%`);
  }

  function paintPlaying() {
    // An element that has ended may not count as paused, so both are asked.
    const playing = Boolean(media && !media.paused && !media.ended);
    play.replaceChildren(viewIcon(playing ? "pause" : "play"));
    name(play, playing ? "Pause" : "Play");
    playingChanged(playing);
  }

  function paintVolume() {
    const silent = !media || media.muted || media.volume === 0;
    mute.replaceChildren(viewIcon(silent ? "muted" : "volume"));
    name(mute, silent ? "Unmute" : "Mute");
    // While muted the slider stands at 0, but the element keeps its volume, which comes back when
    // the mute is lifted.
    volume.value = String(silent ? 0 : Math.round(media ? media.volume * 100 : 0));
  }

  return {
    bar,
    toggle,
    skip,
    toggleMute,

    /** Takes a video or audio element under the bar and starts it. */
    bind(next: HTMLMediaElement) {
      media = next;
      // One signal for all listeners lets release remove them together.
      binding = new AbortController();
      const on = (events: string, paint: () => void) => {
        for (const event of events.split(" ")) next.addEventListener(event, paint, { signal: binding?.signal });
      };
      on("timeupdate progress loadedmetadata durationchange seeked", paintTime);
      on("play pause ended", paintPlaying);
      on("volumechange", paintVolume);
      setSpeed(1);
      // The events report only changes from now on, so the present state is painted once by hand.
      paintTime();
      paintPlaying();
      paintVolume();
      next.play().catch(() => {});
    },

    /** Lets go of the element and stops its download. */
    release() {
      // The listeners go first, so the pause below is not painted; playingChanged is therefore
      // called directly at the end.
      binding?.abort();
      if (media) {
        media.pause();
        // Pausing alone would let the download go on. Without a src or source children, load()
        // makes the element drop its file.
        media.removeAttribute("src");
        media.replaceChildren();
        media.load();
      }
      media = undefined;
      playingChanged(false);
    },
  };
}

export type Playback = ReturnType<typeof buildPlayback>;
