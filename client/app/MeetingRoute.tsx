import type { AuthState } from "../../core/contract/session";
import type { Go } from "../common/screens";
import { usePublished } from "../common/surface";
import { AuthScreen, ResumeChoice } from "./late-pieces";

interface MeetingRouteInputs {
  auth: AuthState;
  go: Go;
  hasResume: boolean;
  menu: { open: boolean; toggle: () => void };
  /** Says which account the meeting belongs to. */
  message: string;
}

/** The meeting page stands behind sign-in and brings its own navigation and draft editor. */
export function MeetingRoute({ auth, go, hasResume, menu, message }: MeetingRouteInputs) {
  const VoiceMeetingPage = usePublished("VoiceMeetingPage");
  const VoiceCallBar = usePublished("VoiceCallBar");
  const OdalieSheet = usePublished("OdalieSheet");

  if (!auth.ready) return <MeetingStatus text="Checking your Zelmora sign-in…" />;
  // Signing in changes the account, which shows the meeting; there is nothing else to do.
  if (!auth.account) return <AuthScreen mode="signin" token="" message={message} onDone={() => {}} />;
  if (!VoiceMeetingPage) return <MeetingStatus text="The meeting screen could not be loaded. Refresh this page." />;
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

function MeetingStatus({ text }: { text: string }) {
  return (
    <main className="zm-meeting-loading">
      <p role="status">{text}</p>
      <a className="btn" href="/zelmora/?route=home">
        Back to Zelmora
      </a>
    </main>
  );
}
