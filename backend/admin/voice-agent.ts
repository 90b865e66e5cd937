import { adminAct } from "../actions/action";
import { issueTestTicket } from "../voice/test-ticket";

/** How administrators set up Odalie and try her. */
export const voiceAgentActions = [
  adminAct("ce_voice_meeting_test_ticket", "Test meeting opened", async (_, { services, account }) => ({
    testTicket: await issueTestTicket(services, account),
  })),
];
