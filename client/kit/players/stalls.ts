const CHECK_MS = 1_000;
const MOVED_S = 0.05;
const STILL_CHECKS = 3;
const RELOADS_MAX = 3;

/** A start that the browser refuses leaves the player as it is. */
export function tryToPlay(video: HTMLVideoElement): void {
  video.play().catch(() => {});
}

function reloadAt(video: HTMLVideoElement, position: number): void {
  video.addEventListener(
    "loadedmetadata",
    () => {
      video.currentTime = position;
      tryToPlay(video);
    },
    { once: true },
  );
  video.load();
}

/**
 * Watches a player for playback that should run but stands still, and takes it up again at the same place. After the
 * last try it only calls `gaveUp`. Gives back the end of the watch.
 */
export function recoverStalls(video: HTMLVideoElement, gaveUp?: () => void): () => void {
  let position = video.currentTime;
  let still = 0;
  let reloads = 0;
  const check = () => {
    const moved = Math.abs(video.currentTime - position) > MOVED_S;
    const shouldRun = !document.hidden && !video.paused && !video.ended;
    still = shouldRun && !moved ? still + 1 : 0;
    if (still < STILL_CHECKS) {
      if (!still) position = video.currentTime;
      return;
    }
    still = 0;
    if (reloads === RELOADS_MAX) {
      gaveUp?.();
      return;
    }
    reloads += 1;
    position = video.currentTime;
    reloadAt(video, position);
  };
  const timer = setInterval(check, CHECK_MS);
  return () => clearInterval(timer);
}

/** Gives the element its film; the returned function stops the download and frees what was loaded. */
export function loadFilm(video: HTMLVideoElement, address: string): () => void {
  video.src = address;
  return () => {
    video.pause();
    video.removeAttribute("src");
    video.load();
  };
}
