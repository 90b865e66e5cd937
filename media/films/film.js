// A film is a page: its parts are set in motion here, and make.mjs photographs it moment by moment. Opened in a
// browser, it simply plays.
const CALM = "cubic-bezier(.2, .7, .2, 1)";

const parts = (what) => (typeof what === "string" ? [...document.querySelectorAll(what)] : [what]);

/** Lets parts go from one look to another between two seconds. */
export function change(what, from, to, looks, { easing = CALM } = {}) {
  for (const part of parts(what))
    part.animate(looks, { delay: from * 1_000, duration: (to - from) * 1_000, easing, fill: "both" });
}

/** Shows parts from one second to another; they come up softly and fade, one after the other when there are several. */
export function show(what, from, to, { apart = 0, rise = 22, fade = 0.55 } = {}) {
  for (const [at, part] of parts(what).entries()) {
    const start = from + at * apart;
    const share = fade / (to - start);
    const seen = [{ opacity: 0 }, { opacity: 1, offset: share }, { opacity: 1, offset: 1 - share }, { opacity: 0 }];
    if (to === Number.POSITIVE_INFINITY) change(part, start, start + fade, [{ opacity: 0 }, { opacity: 1 }]);
    else change(part, start, to, seen, { easing: "linear" });
    if (rise) change(part, start, start + 1, [{ translate: `0 ${rise}px` }, { translate: "0 0" }]);
  }
}

/** Puts the film's words into the language that its address names: German and Thai stand beside the English. */
export function say(phrases) {
  const language = new URLSearchParams(location.search).get("lang") ?? "en";
  document.documentElement.lang = language;
  const column = ["de", "th"].indexOf(language);
  if (column < 0) return;
  for (const part of document.querySelectorAll("h1, h2, p, span")) {
    const words = phrases[part.textContent.trim()];
    if (words && !part.childElementCount) part.textContent = words[column];
  }
}

export const STAYS = Number.POSITIVE_INFINITY;

/** How long the film is, and how it is stopped at one moment. */
export function film(seconds, seek = () => {}) {
  globalThis.film = {
    seconds,
    async seek(time) {
      for (const motion of document.getAnimations()) {
        motion.pause();
        motion.currentTime = time * 1_000;
      }
      await seek(time);
    },
  };
}

/** Fills a voice with bars that rise and fall while it speaks. Afterwards it is as still as a recording, or flat. */
export function speaks(what, from, to, { bars = 22, after = "still" } = {}) {
  for (const voice of parts(what)) {
    for (let at = 0; at < bars; at++) {
      const bar = voice.appendChild(document.createElement("i"));
      const loud = 0.35 + 0.65 * Math.abs(Math.sin(at * 1.9) * Math.cos(at * 0.7));
      const beats = Math.round((to - from) * 3.2);
      const heights = Array.from({ length: beats }, (_, beat) => loud * Math.abs(Math.sin(beat * 2.1 + at * 1.3)));
      const last = after === "flat" ? 0 : loud * 0.7;
      const looks = [last, ...heights, last].map((high) => ({ scale: `1 ${(0.1 + high * 0.9).toFixed(3)}` }));
      change(bar, from, to, looks, { easing: "linear" });
    }
  }
}
