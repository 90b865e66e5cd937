// The start page's film: a reader goes down a résumé and up again while the window's light wanders over the table. It
// ends as it begins.
import * as THREE from "three";
import { beforeTheWindow, outside } from "../pictures/light.js";
import { CORAL, INK, put, sheet } from "../pictures/paper.js";
import { Studio } from "../pictures/studio.js";
import { cut, lacquer, roundedBox, together } from "../pictures/things.js";
import { film } from "./film.js";

const SECONDS = 10;
const PAGE = { width: 6.2, height: 8.4 };
const FIRST_LINE = 2.9;
const LINES = [5, 4.4, 5, 3.6, 0, 4.8, 5, 4.2];
const STEP = 0.62;
const VIEW = { width: innerWidth, height: innerHeight, passes: 25, aperture: 0.12, reach: 14 };

const wave = (time, turns = 1, late = 0) => Math.sin((time / SECONDS) * 2 * Math.PI * turns + late);

/** What the reader has passed is understood: grey lines have become ink. */
const resume = (read) =>
  sheet({
    ...PAGE,
    print: (page) => {
      const color = (y, known, unknown = "#d3cdc2") => (y < read ? known : unknown);
      page.face(1.35, 1.35, 0.8, read > 1.4 ? {} : { ground: "#ece7de", color: "#cfc9be" });
      page
        .bar(2.5, 0.95, 2.9, { thick: 0.4, color: color(1.15, INK) })
        .bar(2.5, 1.65, 1.8, { color: color(1.75, "#8d867b") });
      for (const [row, length] of LINES.entries()) {
        const y = FIRST_LINE + row * STEP;
        if (length) page.bar(0.6, y, length, { thick: 0.22, color: color(y, row % 5 ? "#8d867b" : CORAL) });
      }
    },
  });

const reader = () =>
  together(
    put(cut(roundedBox(7.4, 0.6, 0.3), { thick: 0.4, round: 0.12, material: lacquer("#fffaf2") }), { y: 0.5 }),
    put(cut(roundedBox(5.8, 0.12, 0.06), { thick: 0.08, round: 0.02, color: CORAL }), { y: 0.89, z: 0.08 }),
  );

const plain = (lines) =>
  sheet({ ...PAGE, print: (page) => page.lines(0.6, 0.9, lines, { step: 0.72, color: "#ddd7cc" }) });

/** The window's light wanders over the table and back. */
const panes = (time) => {
  const across = 0.9 * wave(time);
  const upright = (x) => outside(new THREE.BoxGeometry(1.1, 60, 0.1), [x + across, 0]);
  const level = (y) => outside(new THREE.BoxGeometry(60, 0.9, 0.1), [0, y + 0.3 * across]);
  return beforeTheWindow([-12, -5.6, 0.8, 7.2].map(upright).concat([-5, 3.4].map(level)), 9);
};

const studio = new Studio(document.querySelector("canvas"));
film(SECONDS, (time) => {
  // Down and up again, resting a moment at both ends.
  const way = 0.5 - 0.5 * Math.cos((time / SECONDS) * 2 * Math.PI);
  const read = 0.3 + way * (PAGE.height - 0.9);
  const scene = together(
    put(plain([5, 4.2, 5, 3.4, 4.8, 5, 3]), { x: -7.6, z: 3.6, turn: 16 }),
    put(plain([5, 4.6, 3.8, 5, 4.4]), { x: 8.4, z: -2.4, turn: -21 }),
    put(together(resume(read), put(reader(), { z: read - PAGE.height / 2 })), { x: 3, y: 0.2, z: 0.2, turn: -6 }),
  );
  studio.photograph(scene, { ...VIEW, shadows: panes(time) });
});
