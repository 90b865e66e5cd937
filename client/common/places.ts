// Back and Forward. Every place that a person comes to is an entry of the browser's history, and what lies above it
// closes before it is left. Back can only be answered once it has arrived somewhere. So a place that opens something
// gets a floor, an entry below with the same place: Back arrives there, closes what is on top and returns.
// A job's drawer and its tailoring are places themselves (`open-jobs.ts`), so Forward opens them again.
import { closeAbovePlace, closeTopLayer, followLayers } from "./layers";
import { type OpenJob, openJobOf, rememberOpenJob } from "./open-jobs";
import { isRecord } from "./storage";
import { mayLeaveScreen } from "./use-leave-warning";
import { watchSize } from "./watch-size";

export interface Place {
  route: string;
  /** The sign-in view that covers the screen. */
  authView: string | null;
  /** Of a screen that leads through several. */
  step?: number | string | undefined;
  /** The jobs that are open over the screen, the topmost last. */
  jobs?: readonly string[] | undefined;
}

interface Entry extends Place {
  /** Counts the entries of the tab, so that two of them say how far one is from the other. */
  at: number;
  isFloor?: boolean;
  hasFloor?: boolean;
  /** The part of the screen that a link has led to, with its "#". */
  part?: string;
}

const isEntry = (state: unknown): state is Entry => isRecord(state) && typeof state.at === "number";

const stillOpen = ({ jobs = [] }: Place) => jobs.filter(openJobOf);

const isSamePlace = (a: Place, b: Place) =>
  a.route === b.route && a.authView === b.authView && a.step === b.step && `${stillOpen(a)}` === `${stillOpen(b)}`;

/** In the phone app the back button itself closes what is on top, and leaves the app where nothing lies further back. */
const isPhoneApp = () => Boolean(window.ZMMobile?.native);

/** Whether an entry is of no more use: a sign-in, or a job that was closed, over a screen that has its own below. */
const makesWay = (place: Place) =>
  place.authView !== null || (!isPhoneApp() && stillOpen(place).length < (place.jobs?.length ?? 0));

/** Where the person is. The browser may stand below: on its way back up, or because nothing lies further back. */
let here: Entry | undefined;
let isReturning = false;

const followers = new Set<(place: Place) => unknown>();
const scrolled = new Map<number, number>();

/** The place of the entry that the page was opened on, if the person has been there before. */
export const placeOfEntry = (): Place | undefined => (isEntry(history.state) ? history.state : undefined);

function write(how: "pushState" | "replaceState", entry: Entry, address?: URL): void {
  history[how](entry, "", address);
  here = entry;
  isReturning = false;
}

/** The entry that the browser stands on. A floor that it stays on becomes the place itself. */
function entryBelow(place: Entry): Entry {
  const { state } = history;
  if (!isEntry(state)) return place;
  const entry = { ...state, isFloor: false };
  if (state.isFloor) history.replaceState(entry, "");
  return entry;
}

/** Notes that the person goes on to a place. */
export function enterPlace(asked: Place, address?: URL): void {
  if (!here) return;
  const next = asked.route === here.route ? { step: here.step, ...asked } : asked;
  if (isSamePlace(here, next)) return;
  scrolled.set(here.at, scrollY);
  const { at, hasFloor } = entryBelow(here);
  if (makesWay(here)) write("replaceState", { ...next, at, hasFloor }, address);
  else write("pushState", { ...next, at: at + 1 }, address);
}

export function enterStep(step: number | string): void {
  if (here) enterPlace({ route: here.route, authView: here.authView, jobs: here.jobs, step });
}

/** For a job that opens over the screen, in place of another in the same view; gives back all that are open now. */
export function enterJob(opened: OpenJob): readonly string[] {
  const below = here ? stillOpen(here).filter((id) => openJobOf(id)?.view !== opened.view) : [];
  const jobs = [...below, rememberOpenJob(opened)];
  if (here && isPhoneApp()) write("replaceState", { ...here, jobs });
  else if (here) enterPlace({ route: here.route, authView: here.authView, jobs });
  return jobs;
}

/** For the step that a screen opens at, or goes to by itself. */
export function noteStep(step: number | string): void {
  if (here && here.step !== step && !isReturning) write("replaceState", { ...entryBelow(here), step });
}

/** Hears where Back and Forward have led. The page is scrolled to its place there when all have answered. */
export function followPlaces(arrived: (place: Place) => unknown): () => void {
  followers.add(arrived);
  return () => void followers.delete(arrived);
}

/** Undoes a step of the browser that the person's place does not follow. */
function bringBack(way: number): void {
  isReturning = true;
  history.go(-way);
}

async function arrive(): Promise<void> {
  const { state } = history;
  isReturning = false;
  if (!here) return;
  if (!isEntry(state)) return write("replaceState", { ...here, at: here.at + 1, hasFloor: false, part: location.hash });
  const way = state.at - here.at;
  if (!way) return;
  if (closeAbovePlace()) return bringBack(way);
  // Back from a place leads past its floor; from anywhere else the floor leads to its place.
  if (state.isFloor) return history.go(way === -1 ? -1 : 1);
  const last = here;
  const isElsewhere = !isSamePlace(last, state);
  if (isElsewhere && !mayLeaveScreen()) return bringBack(way);
  scrolled.set(last.at, scrollY);
  here = state;
  if (!isElsewhere) {
    // A sign-in that was given up, or a job that was closed, has left its screen there twice.
    if (last.part === state.part) history.go(Math.sign(way));
    return;
  }
  await Promise.all([...followers].map((arrived) => arrived(state)));
  if (here === state) scrollBackTo(scrolled.get(state.at) ?? 0);
}

const COMING_MS = 1_500;

/** The content comes little by little, and its place with it, unless the person has begun to move. */
function scrollBackTo(top: number): void {
  const stop = watchSize(document.body, () => scrollTo({ top, behavior: "instant" }));
  for (const move of ["wheel", "touchstart", "pointerdown", "keydown"]) addEventListener(move, stop, { once: true });
  setTimeout(stop, COMING_MS);
}

function layFloor(): void {
  if (!here || isReturning || isPhoneApp()) return;
  const place = entryBelow(here);
  if (place.hasFloor) return;
  history.replaceState({ ...place, isFloor: true }, "");
  write("pushState", { ...place, at: place.at + 1, hasFloor: true });
}

/** Begins at the place that the page opens with; gives back the end. */
export function openPlaces(first: Place): () => void {
  const known = isEntry(history.state) ? history.state : { at: history.length };
  write("replaceState", { ...known, ...first, isFloor: false });
  window.zmCloseTopLayer = closeTopLayer;
  addEventListener("popstate", arrive);
  const stop = followLayers(layFloor);
  return () => {
    removeEventListener("popstate", arrive);
    stop();
    here = undefined;
  };
}
