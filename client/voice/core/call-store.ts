import { send } from "../../common/events";
import { type BrowserStep, type CallState, type Turn, ZMV_IDLE } from "./call-state";

const MOST_BROWSER_STEPS = 5;

type Listener = (state: CallState, turns: Turn[]) => void;

interface Publication {
  state: CallState;
  turns: Turn[];
}

let state: CallState = ZMV_IDLE;
let turns: readonly Turn[] = [];
let published: Publication = { state: { ...state }, turns: [] };
let announcedLive = false;
const listeners = new Set<Listener>();

export const snapshot = (): CallState => ({ ...state });
export const turnsSoFar = (): Turn[] => turns.map((turn) => ({ ...turn }));
export const live = () => state.phase === "connecting" || state.phase === "live" || state.phase === "ending";

/** What was published last; the same object until the next publication. */
export const lastPublished = () => published;

export function subscribe(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shows everybody the state of this moment, as copies: no screen can change the call by its own hands. */
function emit(): void {
  published = { state: snapshot(), turns: turnsSoFar() };
  for (const listener of [...listeners]) {
    try {
      listener(published.state, published.turns);
    } catch (failure) {
      // One broken screen must not leave the others behind; the browser logs it as if nobody had caught it.
      reportError(failure);
    }
  }
  if (live() === announcedLive) return;
  announcedLive = live();
  send("zm-odalie-call", { live: announcedLive });
}

export function patch(fields: Partial<CallState>): void {
  state = { ...state, ...fields };
  emit();
}

export function setTurns(next: readonly Turn[]): void {
  turns = next;
  emit();
}

/** A new call begins with nothing of the last one. */
export function startAfresh(): void {
  turns = [];
  patch({ ...ZMV_IDLE, phase: "connecting" });
}

export function recordBrowserStep(step: BrowserStep): void {
  patch({
    browserSteps: [...state.browserSteps, step].slice(-MOST_BROWSER_STEPS),
    browserStatus: step.message || step.label || "Visual check complete.",
  });
}
