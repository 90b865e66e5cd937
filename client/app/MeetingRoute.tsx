import type { AuthState } from "../../core/contract/session";
import type { Go } from "../common/screens";
import { usePublished } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import { AuthScreen, ResumeChoice } from "./late-pieces";

interface MeetingRouteProps {
  auth: AuthState;
  go: Go;
  hasResume: boolean;
  menu: { open: boolean; toggle: () => void };
  /** Says which account the meeting belongs to. */
  message: string;
}

/** The meeting page stands behind sign-in and brings its own navigation and draft editor. */
export function MeetingRoute({ auth, go, hasResume, menu, message }: MeetingRouteProps) {
  const VoiceMeetingPage = usePublished("VoiceMeetingPage");
  const VoiceCallBar = usePublished("VoiceCallBar");
  const OdalieSheet = usePublished("OdalieSheet");

  if (!auth.ready) return <MeetingStatus go={go} text="Checking your Zelmora sign-in…" />;
  // Signing in changes the account, which shows the meeting; there is nothing else to do.
  if (!auth.account) return <AuthScreen mode="signin" token="" message={message} onDone={() => {}} />;
  if (!VoiceMeetingPage)
    return <MeetingStatus go={go} text="The meeting screen could not be loaded. Refresh this page." />;
  return (
    <>
      <VoiceMeetingPage
        account={auth.account}
        go={go}
        hasResume={hasResume}
        menuOpen={menu.open}
        onMenu={menu.toggle}
      />
      <ResumeChoice auth={auth} />
      {VoiceCallBar && <VoiceCallBar />}
      {OdalieSheet && <OdalieSheet />}
    </>
  );
}

function MeetingStatus({ text, go }: { text: string; go: Go }) {
  return (
    <main className="zm-meeting-loading">
      <h1 className="sr-only">Your Odalie meeting</h1>
      <p role="status">{text}</p>
      <Button onClick={() => go("home")}>Back to Zelmora</Button>
    </main>
  );
}
