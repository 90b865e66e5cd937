import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { answerActions } from "./answers";
import { bookingActions } from "./bookings";
import { briefActions } from "./brief";
import { resumeDraftActions } from "./resume-drafts";
import { resumeWordingActions } from "./resume-wording";
import { sessionActions } from "./sessions";

// not translated: no page asks before its handler stands
/** Until its handler stands. */
const notYet = (): never => {
  throw new Refusal(501, "Odalie cannot do this yet.");
};

export const voiceActions = [
  ...sessionActions,
  ...briefActions,
  ...answerActions,
  ...bookingActions,
  ...resumeDraftActions,
  ...resumeWordingActions,
  action("ce_voice_screen_assist", notYet),
];
