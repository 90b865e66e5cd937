import type { Room } from "./room";

/** From the press on "join" until the person is out again. What it opens is released when it is over. */
export interface Stay {
  over: AbortController;
  microphone: MediaStream | null;
  /** Null until the person is in it. */
  room: Room | null;
}

export const newStay = (): Stay => ({ over: new AbortController(), microphone: null, room: null });

export const isOver = (stay: Stay) => stay.over.signal.aborted;
