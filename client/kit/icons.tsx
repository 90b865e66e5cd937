/*
 * Defines the icon set as React components and publishes it. Shapes go through draw, which wraps
 * them in an svg with common stroke settings; line is the short form for a drawing made of one
 * path. Shapes used by more than one icon are kept as constants above the set. The names are
 * derived from the finished object, both as a type and as a runtime check, so the object is the
 * single place where an icon is added or removed.
 */
import type { ComponentProps, ReactNode } from "react";
import { publish } from "../common/surface";

/**
 * A line drawing on a 24-unit grid in the colour of the text around it. It has no size of its own: buttons, pills and
 * notices give it one, elsewhere the caller does. Everything can be overridden.
 */
export function draw(shapes: ReactNode) {
  // The caller's props are spread last, so any attribute above can be replaced, aria-hidden
  // included, which matters when an icon has to speak for itself. The shapes are explicit children
  // and win over children passed as a prop. Each call of draw makes a new component type, so it
  // belongs at module level: called during a render, it would make React remount the icon each
  // time.
  return (props: ComponentProps<"svg">) => (
    <svg
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
      {...props}
    >
      {shapes}
    </svg>
  );
}

const line = (d: string) => draw(<path d={d} />);

/**
 * Kept as path data rather than as an element, because the outline and the filled icon need the
 * same shape on paths with different attributes.
 */
const bookmark = "M6.5 4.5A1.5 1.5 0 0 1 8 3h8a1.5 1.5 0 0 1 1.5 1.5V21L12 17l-5.5 4Z";
/**
 * The diagonal from top left to bottom right that turns an icon into its "off" form. It comes
 * after the base shape in the fragments, so it is painted on top.
 */
const strike = <path d="m3.5 3.5 17 17" />;
/**
 * Shared by mic and micOff, so the two stay identical apart from the stroke across.
 */
const microphone = (
  <>
    <rect x="9" y="3" width="6" height="11" rx="3" />
    <path d="M5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3M8.5 21h7" />
  </>
);
/**
 * Shared by eye and eyeOff in the same way.
 */
const openEye = (
  <>
    <path d="M2.5 12C4.6 7.8 7.8 5.7 12 5.7s7.4 2.1 9.5 6.3c-2.1 4.2-5.3 6.3-9.5 6.3S4.6 16.2 2.5 12Z" />
    <circle cx="12" cy="12" r="2.8" />
  </>
);
/**
 * Path data again, since the thumb pointing down is this shape mirrored. Its matrix maps y to 24 -
 * y and leaves x alone: the point 7.5, 10.5 lands on 7.5, 13.5, still inside the grid.
 */
const thumb =
  "M7.5 10.5 11 3.2a2.6 2.6 0 0 1 2.7 3L13.2 9.5h5a2 2 0 0 1 2 2.4l-1.4 7a2 2 0 0 1-2 1.6H7.5m0-10v10h-3a1 1 0 0 1-1-1v-8a1 1 0 0 1 1-1Z";

/**
 * No type is annotated on purpose of the names: a Record with string keys would lose them and make
 * IconName any string. Coordinates have to stay within 0 to 24, less half the stroke width, or the
 * edge is cut off. Segments such as h.01 are dots: the round line caps turn a line of almost no
 * length into a disc as wide as the stroke. A fill set on a single path, as in bookmarkOn,
 * overrides the "none" inherited from the svg.
 */
export const Icon = {
  search: draw(
    <>
      <circle cx="11" cy="11" r="7" />
      <path d="m16.2 16.2 4.3 4.3" />
    </>,
  ),
  check: line("m5 12.5 4.5 4.5L19 7.5"),
  chevR: line("m9.5 6 6 6-6 6"),
  chevD: line("m6 9.5 6 6 6-6"),
  arrowR: line("M4.5 12h15m-6-6 6 6-6 6"),
  arrowUp: line("M12 19.5v-15m-6 6 6-6 6 6"),
  x: line("m6.5 6.5 11 11m0-11-11 11"),
  pin: draw(
    <>
      <path d="M12 21.5s7-5.7 7-11.5a7 7 0 0 0-14 0c0 5.8 7 11.5 7 11.5Z" />
      <circle cx="12" cy="10" r="2.5" />
    </>,
  ),
  clock: draw(
    <>
      <circle cx="12" cy="12" r="9" />
      <path d="M12 7v5.2l3.4 2" />
    </>,
  ),
  bookmark: line(bookmark),
  bookmarkOn: draw(<path d={bookmark} fill="currentColor" />),
  external: line(
    "M14.5 4H20v5.5M20 4l-8.5 8.5M18 14v4.5a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 4 18.5v-11A1.5 1.5 0 0 1 5.5 6H10",
  ),
  upload: line("M12 15.5V4M7.5 8.5 12 4l4.5 4.5M4 14.5v4A1.5 1.5 0 0 0 5.5 20h13a1.5 1.5 0 0 0 1.5-1.5v-4"),
  file: line("M14 3H7a1.5 1.5 0 0 0-1.5 1.5v15A1.5 1.5 0 0 0 7 21h10a1.5 1.5 0 0 0 1.5-1.5v-12ZV7.5h4.5"),
  sparkle: line("M12 3c.8 5 4 8.2 9 9-5 .8-8.2 4-9 9-.8-5-4-8.2-9-9 5-.8 8.2-4 9-9Z"),
  target: draw(
    <>
      <circle cx="12" cy="12" r="9" />
      <circle cx="12" cy="12" r="5" />
      <circle cx="12" cy="12" r="1" />
    </>,
  ),
  grid: draw(
    <>
      <rect x="3.5" y="3.5" width="7" height="7" rx="1.5" />
      <rect x="13.5" y="3.5" width="7" height="7" rx="1.5" />
      <rect x="3.5" y="13.5" width="7" height="7" rx="1.5" />
      <rect x="13.5" y="13.5" width="7" height="7" rx="1.5" />
    </>,
  ),
  sliders: draw(
    <>
      <path d="M4 6h9m4 0h3M4 12h2m4 0h10M4 18h10m4 0h2" />
      <circle cx="15" cy="6" r="2" />
      <circle cx="8" cy="12" r="2" />
      <circle cx="16" cy="18" r="2" />
    </>,
  ),
  menu: line("M4 6.5h16M4 12h16M4 17.5h16"),
  globe: draw(
    <>
      <circle cx="12" cy="12" r="9" />
      <path d="M3 12h18M12 3c2.5 2.6 3.8 5.6 3.8 9s-1.3 6.4-3.8 9c-2.5-2.6-3.8-5.6-3.8-9S9.5 5.6 12 3Z" />
    </>,
  ),
  briefcase: draw(
    <>
      <rect x="3" y="7.5" width="18" height="12.5" rx="2" />
      <path d="M8.5 7.5v-2A1.5 1.5 0 0 1 10 4h4a1.5 1.5 0 0 1 1.5 1.5v2M3 13h18" />
    </>,
  ),
  home: line("M3.5 11 12 4l8.5 7M6 9.2V19a1 1 0 0 0 1 1h10a1 1 0 0 0 1-1V9.2M10 20v-5.5h4V20"),
  layers: line("m12 3.5 9 4.5-9 4.5L3 8Zm-9 8.7 9 4.5 9-4.5M3 16.2l9 4.5 9-4.5"),
  cash: draw(
    <>
      <rect x="2.5" y="6" width="19" height="12" rx="2" />
      <circle cx="12" cy="12" r="2.6" />
      <path d="M6 12h.01M18 12h.01" />
    </>,
  ),
  remote: draw(
    <>
      <rect x="3" y="4" width="18" height="12" rx="2" />
      <path d="M12 16v4m-4 0h8" />
    </>,
  ),
  bolt: line("M13 2.5 4.5 13.5H12l-1 8 8.5-11H12Z"),
  user: draw(
    <>
      <circle cx="12" cy="8" r="4" />
      <path d="M4.5 20.5c.6-4 3.5-6 7.5-6s6.9 2 7.5 6" />
    </>,
  ),
  book: line("M5 18.5V5a2 2 0 0 1 2-2h12v18H7.5A2.5 2.5 0 0 1 5 18.5Zm0 0A2.5 2.5 0 0 1 7.5 16H19"),
  plus: line("M12 5v14M5 12h14"),
  mic: draw(microphone),
  micOff: draw(
    <>
      {microphone}
      {strike}
    </>,
  ),
  video: draw(
    <>
      <rect x="2.5" y="6" width="13" height="12" rx="2" />
      <path d="m15.5 10.5 6-3.5v10l-6-3.5" />
    </>,
  ),
  minus: line("M5 12h14"),
  star: line("m12 3 2.8 5.7 6.2.9-4.5 4.4 1.1 6.2-5.6-2.9-5.6 2.9L7.5 14 3 9.6l6.2-.9Z"),
  crown: line("M3.5 7.5 8 11l4-6 4 6 4.5-3.5-2 8.5h-13Zm2 12.5h13"),
  filter: line("M3.5 4.5h17l-6.5 8v6l-4 2v-8Z"),
  trend: line("m3 17 6-6 4 4 8-8m-5.5 0H21v5.5"),
  thumbUp: line(thumb),
  thumbDown: draw(<path d={thumb} transform="matrix(1 0 0 -1 0 24)" />),
  lock: draw(
    <>
      <rect x="4.5" y="10.5" width="15" height="10" rx="2" />
      <path d="M8 10.5v-3a4 4 0 0 1 8 0v3" />
    </>,
  ),
  shield: line("m12 3 7.5 2.8v5.7c0 4.6-3 7.9-7.5 9.5-4.5-1.6-7.5-4.9-7.5-9.5V5.8Zm-3.3 9.2 2.3 2.3 4.3-4.6"),
  mail: draw(
    <>
      <rect x="3" y="5" width="18" height="14" rx="2" />
      <path d="m3.5 7 8.5 6.5L20.5 7" />
    </>,
  ),
  trash: line(
    "M4 6.5h16M9 6.5v-2a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2m-9 0 .8 12.6a1.5 1.5 0 0 0 1.5 1.4h7.4a1.5 1.5 0 0 0 1.5-1.4L18 6.5M10 11v5.5m4-5.5v5.5",
  ),
  signOut: line("M11 4h7.5A1.5 1.5 0 0 1 20 5.5v13a1.5 1.5 0 0 1-1.5 1.5H11m3.5-8h-11m4-4-4 4 4 4"),
  users: draw(
    <>
      <circle cx="9" cy="8" r="3.5" />
      <path d="M2.5 20c.5-3.7 2.9-5.5 6.5-5.5s6 1.8 6.5 5.5M15.5 4.8a3.5 3.5 0 0 1 0 6.4m2 3.6c2.3.6 3.6 2.3 4 5.2" />
    </>,
  ),
  eye: draw(openEye),
  eyeOff: draw(
    <>
      {openEye}
      {strike}
    </>,
  ),
  calendar: draw(
    <>
      <rect x="3.5" y="5" width="17" height="15.5" rx="2" />
      <path d="M3.5 10h17M8 3v4m8-4v4" />
    </>,
  ),
  door: line("M3 20.5h18m-15 0V5a1.5 1.5 0 0 1 1.5-1.5h9A1.5 1.5 0 0 1 18 5v15.5m-3.7-8h.01"),
  play: line("M7.5 4.8v14.4L19 12Z"),
  pause: line("M8.5 5v14m7-14v14"),
  download: line("M12 4v11m-4.5-4.5L12 15l4.5-4.5M5 20h14"),
  pencil: line("m4 20 1-4.5L16.2 4.3a1.8 1.8 0 0 1 2.5 0l1 1a1.8 1.8 0 0 1 0 2.5L8.5 19ZM14 6.5l3.5 3.5"),
  refresh: line("M20 12a8 8 0 1 1-2.3-5.6L20 8.5M20 4v4.5h-4.5"),
  checklist: line("m3.5 7 1.8 1.8L8.5 5.5M12.5 7h8m-17 10 1.8 1.8 3.2-3.3m4 1.5h8"),
  send: line("M21 3 10.5 13.5M21 3l-6.5 18-4-7.5L3 9.5Z"),
};

/**
 * Follows the keys above, so removing an icon turns every typed use of its name into a compile
 * error.
 */
export type IconName = keyof typeof Icon;

/** For names that come from data: a name the set lacks draws nothing and is the caller's to replace. */
export function isIconName(name: string | undefined): name is IconName {
  // Own keys alone count: "check" passes, while "toString", which the in operator would find on
  // the prototype, does not. The test for undefined lets callers pass an optional field directly,
  // and a true result narrows the name so that it can index Icon.
  return name !== undefined && Object.hasOwn(Icon, name);
}

/**
 * Adds Icon to the Surface interface of the other module by declaration merging. It exists for the
 * type checker alone and has to match what is published below.
 */
declare module "../common/surface" {
  interface Surface {
    Icon: typeof Icon;
  }
}
// Runs as a side effect when the module is first imported. It has to stand below the set, because
// a const cannot be read before its own line has run.
publish({ Icon });
