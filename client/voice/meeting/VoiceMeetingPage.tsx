/*
 * Decides what opens the meeting, builds one meeting object for it and lays the page out around
 * that object. The outer component holds the access read from the address or the stored
 * invitation; the inner one creates the meeting, validates it on arrival and ends it on departure.
 * Stage, controls and conversation share the same meeting and read its stores. Ways out through
 * the navigation, the home link and the evidence button first pass one check that protects an
 * unsaved recording.
 */
import { type MouseEvent, useEffect, useRef, useState } from "react";
import { classNames } from "../../common/class-names";
import type { ScreenProps } from "../../common/screens";
import { settings } from "../../common/settings";
import { useStore } from "../../common/store";
import { usePublished } from "../../common/surface";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Notice } from "../../kit/notice/Notice";
import { Page, PageHeader } from "../../kit/page/Page";
import { hideTestTicket, type MeetingAccess, readAccess } from "./access";
import { reasonToStay } from "./leave-guard";
import { MeetingControls } from "./MeetingControls";
import { MeetingStage } from "./MeetingStage";
import { MeetingTalk } from "./MeetingTalk";
import { meetingWithOdalie } from "./meeting";
import "./meeting.css";
import { picturesOf } from "./stage-pictures";
import type { MeetingState } from "./state";

type Props = ScreenProps["VoiceMeetingPage"];

/** A private meeting with Odalie, for the account that booked it. */
export function VoiceMeetingPage(props: Props) {
  // Passed uncalled, so it runs during the first render. The effect below, which takes the ticket
  // out of the address, runs after that; the other way round there would be no ticket left to
  // read.
  const [access, setAccess] = useState(readAccess);
  useEffect(hideTestTicket, []);
  // Once access is found, the cleanup removes the listener and the early return adds no other, so
  // a later change of the hash cannot replace the access of an open meeting.
  useEffect(() => {
    if (access) return;
    // An invitation that is opened in this tab changes the address only.
    const look = () => setAccess(readAccess());
    window.addEventListener("hashchange", look);
    return () => window.removeEventListener("hashchange", look);
  }, [access]);
  // The room creates its meeting once per mount, so a new key is what gives another account, or a
  // newly found invitation, a new meeting. For account 7 the key goes from "7 false" to "7 true".
  return <MeetingRoom key={`${props.account.id} ${access !== null}`} access={access} {...props} />;
}

function MeetingRoom({ access, account, go, hasResume, menuOpen, onMenu }: Props & { access: MeetingAccess | null }) {
  const [meeting] = useState(() => meetingWithOdalie(access));
  const state = useStore(meeting.state);
  const recording = useStore(meeting.recorder.state);
  const stage = useRef<HTMLElement>(null);
  const Nav = usePublished("Nav");
  const NavMenu = usePublished("NavMenu");
  const OdalieDraftEditor = usePublished("OdalieDraftEditor");

  // Access is checked on arrival, before the person joins. The cleanup also ends a join that is
  // still under way and switches off a microphone allowed too late.
  useEffect(() => {
    void meeting.validate();
    return meeting.leavePage;
  }, [meeting]);
  useLeaveWarning(reasonToStay(recording) !== "");

  /** Ends the meeting on the way out, unless a recording would be lost. */
  function mayLeave(): boolean {
    // A running recording takes more than one try: the first stops it and shows the reason. If
    // there is then a file not yet downloaded, the next try is held back with the other sentence;
    // after the download the way is free.
    const reason = reasonToStay(recording);
    if (reason) {
      meeting.recorder.stop();
      meeting.complain(reason);
      return false;
    }
    // The other branch also covers a join in progress, which the cleanup of the effect above ends
    // when the page goes.
    if (state.phase === "joined") meeting.leave();
    else meeting.forgetInvitation();
    return true;
  }
  const navigate = (destination: string) => {
    if (mayLeave()) go(destination);
  };
  // The browser follows this link by itself, so staying means cancelling the click. The check acts
  // as well as answers, so it is called once per click.
  const goHome = (press: MouseEvent) => {
    if (!mayLeave()) press.preventDefault();
  };

  return (
    <>
      <div className={classNames("app-shell zm-meeting-shell", state.meetingId !== null && "let-in")}>
        {Nav && <Nav route="meeting" go={navigate} {...{ hasResume, menuOpen, onMenu }} />}
        {menuOpen && NavMenu && <NavMenu route="meeting" go={navigate} />}
        <main className="zm-meeting-page" data-route="meeting">
          <Page>
            <PageHeader
              title="Your meeting with Odalie"
              badge={
                <>
                  <span className={`pill ${state.phase === "joined" ? "green" : ""}`}>{chipOf(state)}</span>
                  {meeting.adminTest && <span className="pill amber">ADMIN TEST · NOT TRACKED</span>}
                </>
              }
              lead={leadOf(state)}
              actions={
                <p className="zm-meeting-who">
                  <a className="link" href="/" aria-label="Return to the Zelmora home page" onClick={goHome}>
                    ← Zelmora home
                  </a>
                  <span>
                    <span>Signed in as</span>{" "}
                    <b translate="no">{account.displayName || account.email || "Zelmora member"}</b>
                  </span>
                </p>
              }
            />
            {!access && (
              <Notice kind="warn">
                {`This page has no meeting invitation. Open the Zelmora link from your ${settings.bookingName} email or start an admin test from Admin.`}
              </Notice>
            )}
            <div className="zm-meeting-columns">
              <section className="card zm-meeting-media" aria-label="Your meeting with Odalie">
                <MeetingStage meeting={meeting} ref={stage} />
                <MeetingControls
                  meeting={meeting}
                  canJoin={access !== null}
                  onRecord={() => meeting.record(picturesOf(stage))}
                  onEvidence={() => navigate("career")}
                />
              </section>
              <MeetingTalk meeting={meeting} />
            </div>
          </Page>
        </main>
      </div>
      {OdalieDraftEditor && <OdalieDraftEditor />}
    </>
  );
}

function leadOf({ phase, meetingId }: MeetingState): string {
  switch (phase) {
    case "joined":
      return "Your private audio room is connected. Turn video on any time.";
    case "validating":
      return "Checking your signed-in account and meeting access.";
    case "permissions":
      return "Allow microphone access to continue.";
    case "connecting":
      return "Connecting you to Odalie.";
    case "ended":
      return "You have left. You can return to the meeting, or go on with your evidence.";
    default:
      return meetingId === null
        ? "Join with microphone first. You can turn on your camera after the meeting starts."
        : "This meeting is verified. Check devices if you want, then join with microphone.";
  }
}

/**
 * Holds each phase except "ready", whose chip depends on the meeting id. The early return in
 * chipOf narrows the type, so a new phase without an entry here fails the type check.
 */
const CHIPS = {
  joined: "In the meeting",
  validating: "Checking access",
  permissions: "Microphone access",
  connecting: "Connecting",
  ended: "Meeting ended",
};

function chipOf({ phase, meetingId }: MeetingState): string {
  if (phase !== "ready") return CHIPS[phase];
  return meetingId === null ? "Secure meeting" : "Meeting verified";
}
