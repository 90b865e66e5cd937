/*
 * Joins the voice actions into one list. The imported lists are spread, while screenAssist is a
 * single action and goes in as it is.
 */
import { answerActions } from "./answers";
import { bookingActions } from "./bookings";
import { briefActions } from "./brief";
import { resumeDraftActions } from "./resume-drafts";
import { resumeWordingActions } from "./resume-wording";
import { screenAssist } from "./screen-assist";
import { sessionActions } from "./sessions";

export const voiceActions = [
  ...sessionActions,
  ...briefActions,
  ...answerActions,
  ...bookingActions,
  ...resumeDraftActions,
  ...resumeWordingActions,
  screenAssist,
];
