import "./splash.css";

/** A picture that cannot be drawn holds the page up no longer than this. */
const WAIT_MS = 4_000;

/** Marks the start picture as seen; the style sheet takes it away once the app has drawn itself too. */
function markWhenPainted(film: HTMLElement): void {
  const mark = () => {
    film.dataset.painted = "";
  };
  const afterNextPaint = () => requestAnimationFrame(() => requestAnimationFrame(mark));
  const decoded = film.querySelector("img")?.decode?.() ?? Promise.resolve();
  decoded.then(afterNextPaint, afterNextPaint);
  setTimeout(mark, WAIT_MS);
}

const film = document.querySelector<HTMLElement>(".seo-app-film");
if (film) markWhenPainted(film);
