/*
 * Offers two test paths, of which only "untracked" can be started with the button. A start tells
 * the parent through `onStart`, asks the backend for a ticket and then leaves for the meeting
 * route with that ticket in the hash. A failure stays on the card as a notice, and the button can
 * be used again.
 */
import { useState } from "react";
import { ceApi } from "../../access/ce-api";
import { settings } from "../../common/settings";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Select } from "../../kit/fields/Select";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";

/**
 * `as const` keeps the values as literals, and the type of the `path` state is derived from them.
 */
const PATHS = [
  { value: "scheduled", label: "Scheduled meeting (normal access window)" },
  { value: "untracked", label: "Untracked admin test (join now)" },
] as const;

interface Props {
  /** As the form has it, saved or not. */
  enabled: boolean;
  /**
   * Runs at each start before the ticket is requested, so also when that request then fails.
   */
  onStart: () => void;
}

/** Lets administrators meet Odalie without a booking. */
export function MeetingTestCard({ enabled, onStart }: Props) {
  // Starting on "scheduled" keeps the button disabled until the administrator picks the other
  // path.
  const [path, setPath] = useState<(typeof PATHS)[number]["value"]>("scheduled");
  const [preparing, setPreparing] = useState(false);
  const [error, setError] = useState("");

  // A rejected request and a reply without a ticket end in the same `catch`, so both show up in
  // the notice.
  async function open() {
    setPreparing(true);
    setError("");
    onStart();
    try {
      const { testTicket } = await ceApi("ce_voice_meeting_test_ticket");
      if (!testTicket) throw new Error("The admin test session could not be prepared.");
      // A browser does not send what follows "#" with the page request. `App` looks for the same
      // "#test=" prefix when it words its sign-in message, so both places have to change together.
      location.assign(`${settings.appPath}?route=meeting#test=${encodeURIComponent(testTicket)}`);
    } catch (failure) {
      setError(messageOf(failure, "Could not start the untracked test meeting."));
    }
    // Reached after a success too, because `assign` only begins the navigation and the function
    // runs on.
    setPreparing(false);
  }

  return (
    <Card title="Meeting test">
      <p className="dim">
        Follow the scheduled customer flow, or open an immediate test. The test uses your signed-in administrator
        account, creates no booking, writes no answers and adds no call minutes.
      </p>
      <div className="voice-test">
        <Select label="Test path" options={PATHS} value={path} onChange={setPath} />
        <Button disabled={path !== "untracked" || !enabled} busy={preparing} onClick={() => void open()}>
          {preparing ? "Preparing test…" : "Open admin test meeting"}
        </Button>
      </div>
      <p className="dim">
        Admin test links expire after one hour and work only while the same administrator remains signed in. Answers are
        simulated; transcripts and local recordings stay in the browser and are not uploaded by Zelmora.
      </p>
      <Notice>{error}</Notice>
    </Card>
  );
}
