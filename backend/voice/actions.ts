import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { answerActions } from "./answers";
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
  ...resumeDraftActions,
  ...resumeWordingActions,
  action("ce_voice_scheduler", notYet),
  action("ce_voice_slots", notYet),
  action("ce_voice_booking_list", notYet),
  action("ce_voice_book", notYet),
  action("ce_voice_booking_reschedule", notYet),
  action("ce_voice_booking_cancel", notYet),
  action("ce_voice_screen_assist", notYet),
];
