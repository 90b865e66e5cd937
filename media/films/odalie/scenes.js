import { group, part } from "./ink.js";
import { handAt, odalie } from "./odalie.js";
import { halo, pinnedNote, pinnedResume, placed, resume, scene } from "./room.js";

const SECONDS = 12;
const BREATHS = 3;
const BLINK_SECONDS = 0.32;
const BLINKS = [1.9, 5.1, 5.55, 9.3];

const round = (time, times = 1) => (time / SECONDS) * 2 * Math.PI * times;

/** From 0 up to 1 and back within some seconds. */
const swell = (time, from, to) =>
  time <= from || time >= to ? 0 : 0.5 - 0.5 * Math.cos(((time - from) / (to - from)) * 2 * Math.PI);

/** Up within the first second, down within the last one. */
function held(time, from, to) {
  const share = Math.max(0, Math.min(1, time - from, to - time));
  return share * share * (3 - 2 * share);
}

/** Somebody who listens: she breathes, blinks, looks aside for a thought and nods. The end meets the beginning. */
function listens(time) {
  const thought = held(time, 3.4, 6);
  const nod = swell(time, 7.4, 8.3) + 0.7 * swell(time, 8.3, 9.1);
  return {
    breath: 0.5 - 0.5 * Math.cos(round(time, BREATHS)),
    turn: 0.25 + 0.3 * Math.sin(round(time)) + 0.5 * thought,
    nod: nod - 0.35 * thought,
    tilt: -2.4 + 0.9 * Math.sin(round(time) + 1) - 1.4 * thought,
    blink: BLINKS.reduce((most, at) => Math.max(most, swell(time, at, at + BLINK_SECONDS)), 0),
    gaze: [0.75 * thought, -0.3 * thought],
    smile: 0.7 + 0.3 * held(time, 7, 10.6),
    brow: 0.5 * thought + 0.4 * nod,
  };
}

/** A film of her; `follow` moves what moves with her, and may change her pose. */
function moving(person, follow = (pose) => pose) {
  const seek = (time) => person.pose(follow(listens(time), time));
  seek(0);
  return { seconds: SECONDS, seek };
}

/** Tall, with her face in the middle: a wide place shows that alone. */
export function listening(place) {
  const person = odalie();
  const wall = [placed(158, 44, -5, pinnedResume()), placed(452, 96, 6, pinnedNote())];
  place.append(scene([720, 960], halo(360, 470, 262), ...wall, placed(360, 486, 0, person.element)));
  return moving(person);
}

const SYLLABLES = 44;

/** A mouth that speaks: syllables, some wider than others. */
const syllables = (time) => (0.5 - 0.5 * Math.cos(round(time, SYLLABLES))) * (0.62 + 0.38 * Math.sin(round(time, 13)));

/**
 * As a camera sees her in a meeting: wide, with room for the other's picture at the top right. Speaking she moves as she
 * does listening, her mouth aside, so that one film can go over into the other at any moment.
 */
export function inMeeting(place, { speaks }) {
  const person = odalie();
  const closer = part("g", { transform: "scale(1.3)" }, person.element);
  const wall = [placed(96, 104, -5, pinnedResume()), placed(948, 470, 6, pinnedNote())];
  place.append(scene([1280, 720], halo(560, 342, 330), ...wall, placed(560, 350, 0, closer)));
  return moving(person, (pose, time) => (speaks ? { ...pose, speech: syllables(time) } : pose));
}

/** Close, and to the side: a microphone stands in the middle, before her. */
export function near(place) {
  const person = odalie();
  const closer = part("g", { transform: "scale(1.5)" }, person.element);
  place.append(scene([600, 600], halo(438, 366, 393), placed(438, 390, 0, closer)));
  return moving(person);
}

/** With somebody's résumé in her hand, turned to the text at her side. */
export function ready(place) {
  const person = odalie();
  const [hand, thumb] = handAt(392, 604);
  const inHand = group(hand, placed(172, 496, -8, resume()), thumb);
  place.append(scene([600, 700], halo(330, 290, 262), placed(330, 290, 0, person.element), inHand));
  return moving(person, (pose) => {
    inHand.setAttribute("transform", `translate(0 ${-3 * pose.breath}) rotate(${0.6 * pose.breath} 560 700)`);
    return { ...pose, tilt: pose.tilt + 5, turn: pose.turn - 0.9, gaze: [pose.gaze[0] - 0.5, 0.1], smile: 1 };
  });
}
