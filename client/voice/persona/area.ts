// Odalie's microphone and her badge in the corner, for the app.
import { publish } from "../../common/surface";
import { ZMOdalieMic } from "./odalie-mic";
import "./corner-badge";

declare module "../../common/surface" {
  interface Surface {
    ZMOdalieMic: typeof ZMOdalieMic;
  }
}
publish({ ZMOdalieMic });
