import { publish } from "../../common/surface";

/** The glyph of the sound buttons: with waves while sound is on, else with a cross. */
export function ZmSpeaker({ on }: { on: boolean }) {
  return (
    <svg
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
    >
      <path d="M4 9.5v5h3.5L12 18.5V5.5L7.5 9.5Z" fill="currentColor" />
      <path d={on ? "M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a8 8 0 0 1 0 11" : "m16 9.5 5 5m0-5-5 5"} />
    </svg>
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmSpeaker: typeof ZmSpeaker;
  }
}
publish({ ZmSpeaker });
