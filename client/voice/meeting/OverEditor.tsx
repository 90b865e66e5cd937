import type { ReactNode } from "react";
import { createPortal } from "react-dom";
import { useStore } from "../../common/store";
import { Button } from "../../kit/buttons/Button";
import { PERSONS_OWN } from "../page/guards";
import "../ui/call-bar.css";
import type { Meeting } from "./meeting";

interface Props {
  meeting: Meeting;
  /** What waits for the person, and the field to type to Odalie. */
  children: ReactNode;
}

/** The open résumé editor covers the meeting's page, so what the person needs of it stands above. */
export function OverEditor({ meeting, children }: Props) {
  const messages = useStore(meeting.messages);
  const reply = messages.slice(messages.findLastIndex(({ speaker }) => speaker === "you") + 1);
  return createPortal(
    <section className="zmv-bar-answer zm-meeting-over" aria-label="Your meeting with Odalie">
      {reply.length > 0 && <p translate="no">{reply.map(({ text }) => text).join(" ")}</p>}
      {children}
      <Button small icon="door" onClick={meeting.leave} {...PERSONS_OWN}>
        Stop meeting
      </Button>
    </section>,
    document.body,
  );
}
