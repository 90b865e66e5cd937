// The room in which a booked meeting takes place. Only its visitors fetch it.
import { publish } from "../../common/surface";
import { zmvReadTranscript } from "./transcript";
import { VoiceMeetingPage } from "./VoiceMeetingPage";

declare module "../../common/surface" {
  interface Surface {
    zmvReadTranscript: typeof zmvReadTranscript;
  }
}
publish({ VoiceMeetingPage, zmvReadTranscript });
