import { publish } from "../../common/surface";
import { draw } from "../icons";

const speakerWith = (sign: string) =>
  draw(
    <>
      <path d="M4 9.5v5h3.5L12 18.5V5.5L7.5 9.5Z" fill="currentColor" />
      <path d={sign} />
    </>,
  );

const Sounding = speakerWith("M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a8 8 0 0 1 0 11");
const Silent = speakerWith("m16 9.5 5 5m0-5-5 5");

/** The glyph of the sound buttons: with waves while sound is on, else with a cross. */
export function ZmSpeaker({ on }: { on: boolean }) {
  return on ? <Sounding /> : <Silent />;
}

declare module "../../common/surface" {
  interface Surface {
    ZmSpeaker: typeof ZmSpeaker;
  }
}
publish({ ZmSpeaker });
