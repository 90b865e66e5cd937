import { singleSpaced } from "../../core/text/spacing";
import type { Letter } from "./letters";

/** What the agent wrote for somebody, sent to nobody but them. */
export function agentLetter({ subject, body }: Letter): Letter {
  // A line break in a subject would begin another header.
  return { subject: singleSpaced(subject) || "Your Zelmora application update", body };
}

interface Report {
  /** The reporter's address, when they are signed in. */
  from: string | undefined;
  platform: string;
  reason: string;
  excerpt: string;
}

/** An answer that somebody found harmful, for the team. */
export function reportLetter({ from, platform, reason, excerpt }: Report): Letter {
  const sender = `Reported by ${from ?? "somebody who is not signed in"} (${platform || "unknown platform"}).`;
  return { subject: "A response was reported", body: [sender, reason, excerpt].filter(Boolean).join("\n\n") };
}
