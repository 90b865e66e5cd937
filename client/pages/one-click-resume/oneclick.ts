/*
 * Starts up to three effects on the page: a stack that tilts towards the pointer, a film behind
 * the content and arrows that scroll a rail of cards. Each looks for its own element and does
 * nothing without it. The tilt and the film also give way to reduced motion, and the film to a
 * slow or data-saving connection.
 */
import { matches, prefersReducedMotion, smoothly } from "../../common/media";
import { isTextList } from "../../common/storage";
import "../../voice/persona/guide";

declare global {
  interface Navigator {
    /** Not in every browser. */
    readonly connection?: { saveData?: boolean; effectiveType?: string };
  }
}

/** How far beyond the stack, in its own sizes, the pointer still turns it. */
const REACH = 1.6;
/**
 * Degrees per full width: the stack's edge is at x = 0.5 and turns 4.5deg, the limit of `REACH`
 * 1.6 × 9 = 14.4deg.
 */
const TURN_X_DEG = 9;
const TURN_Y_DEG = 6;
const CARD_GAP = 14;
const STEP_WITHOUT_CARDS = 226;

/** Turns the stack of designs a little towards the pointer. */
function tilt(stack: HTMLElement): void {
  let frame = 0;
  document.addEventListener("pointermove", ({ clientX, clientY }) => {
    // Many moves within one frame lead to a single measurement, made with the latest position.
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(() => {
      const { left, top, width, height } = stack.getBoundingClientRect();
      const x = (clientX - left) / width - 0.5;
      const y = (clientY - top) / height - 0.5;
      const isNear = Math.abs(x) <= REACH && Math.abs(y) <= REACH;
      // `null` removes the property, so the stylesheet's own value applies again.
      stack.style.setProperty("--px", isNear ? `${(x * TURN_X_DEG).toFixed(2)}deg` : null);
      stack.style.setProperty("--py", isNear ? `${(-y * TURN_Y_DEG).toFixed(2)}deg` : null);
    });
  });
}

function savesData(): boolean {
  // Where `connection` is absent both values are undefined and the film may play. "slow-2g"
  // matches too.
  const { saveData, effectiveType } = navigator.connection ?? {};
  return Boolean(saveData || effectiveType?.includes("2g"));
}

function readList(json = "[]"): string[] {
  try {
    const list: unknown = JSON.parse(json);
    return isTextList(list) ? list : [];
  } catch {
    return [];
  }
}

/** Plays one of the page's films behind its content. */
function playBackground(place: HTMLElement): void {
  const films = readList(place.dataset.bgvid);
  // An empty list gives index 0 and so `undefined`, which ends the function below.
  const film = films[Math.floor(Math.random() * films.length)];
  if (!film) return;
  const video = Object.assign(document.createElement("video"), {
    src: film,
    muted: true,
    loop: true,
    playsInline: true,
    preload: "auto",
    tabIndex: -1,
  });
  place.append(video);
  video.play().catch(() => {}); // a browser may refuse; the page is complete without it
}

function scrollCards(rail: HTMLElement, direction: number): void {
  const card = rail.querySelector<HTMLElement>(".tslc");
  // A card 300 wide makes a step of 314, and one press scrolls two steps, 628.
  const step = card ? card.offsetWidth + CARD_GAP : STEP_WITHOUT_CARDS;
  rail.scrollBy({ left: 2 * direction * step, behavior: smoothly() });
}

const stack = document.querySelector<HTMLElement>("[data-hstack]");
const background = document.querySelector<HTMLElement>("[data-bgvid]");
const rail = document.querySelector<HTMLElement>("[data-tsl-rail]");

if (stack && matches("(pointer: fine)") && !prefersReducedMotion()) tilt(stack);
if (background && !prefersReducedMotion() && !savesData()) playBackground(background);
for (const arrow of document.querySelectorAll<HTMLElement>("[data-tsl]")) {
  arrow.addEventListener("click", () => rail && scrollCards(rail, Number(arrow.dataset.tsl)));
}
