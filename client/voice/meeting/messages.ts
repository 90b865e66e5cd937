export interface MeetingMessage {
  /** Updates of one segment share it. */
  id: string;
  speaker: "you" | "odalie";
  text: string;
  /** The segment is finished. */
  final: boolean;
  /** When it last changed. */
  at: number;
}

const MOST_MESSAGES = 150;

/** An update takes the place of what it updates; a new message pushes out the oldest. */
export function withMessage(messages: readonly MeetingMessage[], message: MeetingMessage): MeetingMessage[] {
  if (!messages.some(({ id }) => id === message.id)) return [...messages, message].slice(-MOST_MESSAGES);
  return messages.map((known) => (known.id === message.id ? message : known));
}

export const typedMessage = (text: string): MeetingMessage => ({
  id: `typed-${Date.now()}-${Math.random().toString(36).slice(2, 8)}`,
  speaker: "you",
  text,
  final: true,
  at: Date.now(),
});
