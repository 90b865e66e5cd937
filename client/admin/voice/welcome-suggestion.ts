/** A greeting for booked meetings to start from. It is an instruction to Odalie, who says it in the meeting's language. */
export const ZMV_WELCOME_SUGGESTION = `Greet them now, in the language of this meeting, in about fifteen seconds.

Open with their name and nothing before it: "Hi, {{userName}}." First name only, never a surname.
Say that you are {{agentName}} from Zelmora, and that this is the time they booked.
Say that you have read their resume, what an applicant tracking system pulled out of it and the evidence they confirmed, so they need not explain it again.
Say how many things are still open and roughly how long that takes, and that everything they say is saved as an ordinary answer that their resumes are written from.
Say that they may interrupt at any time and stop whenever they like.

Then ask the first open question on the list and stop talking.`;
