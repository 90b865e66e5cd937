/*
 * Turns the current route into one screen and hands that screen only the props it needs. The
 * results of a résumé check arrive as one state object, from which the résumé flag, the matches
 * and the home place are derived anew on each render. Screens are looked up by name among the
 * published pieces instead of being imported, so a route's code should have settled before it is
 * drawn here.
 */
import { createElement } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import type { Go, ScreenProps, Screens } from "../common/screens";
import { usePublished } from "../common/surface";
import type { RouteId } from "./routes";
import { ScreenFailed } from "./ScreenGuard";

interface AppScreenProps {
  route: RouteId;
  go: Go;
  atsState: AtsState | null;
  /**
   * Takes the new state from the start page, the upload and the dashboard, which know it as
   * onAtsComplete, onComplete and onAtsUpdate.
   */
  onCheck: (state: AtsState) => void;
  onDeleteResume: () => Promise<void>;
  saved: readonly string[];
  onSave: (id: string) => void;
  onOpen: (job: JobRecord) => void;
  onTailor: (job: JobRecord) => void;
  odalieDetached: boolean;
  onOdalieDetach: (detached: boolean) => void;
}

/** The screen of a route, with what it needs from the root view. */
export function AppScreen({ route, go, atsState, onCheck, onDeleteResume, ...rest }: AppScreenProps) {
  const { saved, onSave, onOpen, onTailor, odalieDetached, onOdalieDetach } = rest;
  // A state without a profile counts as no résumé, just like no state at all.
  const hasResume = Boolean(atsState?.profile);
  const matchesById = atsState?.matchesById ?? {};
  // Uses || and not ??, so an empty location falls through too: location "" with locations
  // ["Bonn", "Kiel"] gives "Bonn", and an empty list ends in "".
  const home = atsState?.profile?.location || atsState?.profile?.locations[0] || "";

  switch (route) {
    case "home":
      return <Screen name="LandingScreen" props={{ go, atsState, onAtsComplete: onCheck, onOpen }} />;
    case "jobs":
      return (
        <Screen
          name="JobsScreen"
          props={{ saved, onSave, onOpen, matchFor: (id) => matchesById[id], hasResume, home, onGo: go }}
        />
      );
    case "upload":
      return (
        <Screen
          name="UploadScreen"
          props={{
            hasResume,
            atsState,
            onComplete: onCheck,
            onDelete: onDeleteResume,
            goDashboard: () => go("dashboard"),
            goCareer: () => go("career"),
          }}
        />
      );
    case "dashboard":
      return (
        <Screen
          name="DashboardScreen"
          props={{
            hasResume,
            atsState,
            onAtsUpdate: onCheck,
            profile: atsState?.profile ?? null,
            matchesById,
            jobsSnapshot: atsState?.jobsSnapshot ?? [],
            goUpload: () => go("upload"),
            goJobs: () => go("jobs"),
            onDelete: onDeleteResume,
            saved,
            onSave,
            onOpen,
            onTailor,
          }}
        />
      );
    case "career":
      return (
        <Screen
          name="EvidenceRoute"
          props={{ atsState, go, onDataDeleted: onDeleteResume, odalieDetached, onOdalieDetach }}
        />
      );
    case "oneclick":
      return <Screen name="ZmOneClickScreen" props={{ go }} />;
    case "generator":
      return <Screen name="ZmGeneratorScreen" props={{ go }} />;
    case "account":
      return <Screen name="AccountScreen" props={{ go }} />;
    case "admin":
      return <Screen name="AdminScreen" props={{ go }} />;
    case "signin":
      return <h1 className="sr-only">Sign in</h1>;
    // MeetingRoute draws the meeting, since that needs the sign-in state, which is not among these
    // props.
    case "meeting":
      return null;
  }
}

/**
 * Name ties the two fields together: props that belong to another screen do not compile.
 */
interface PublishedScreenProps<Name extends keyof ScreenProps> {
  name: Name;
  props: ScreenProps[Name];
}

/**
 * React keeps this one component mounted from route to route while only the name changes; the
 * different Piece beneath it is what makes the old screen unmount and lose its state.
 */
function Screen<Name extends keyof ScreenProps>({ name, props }: PublishedScreenProps<Name>) {
  const Piece: Screens[Name] | undefined = usePublished(name);
  // A route is shown when its code has come or has failed to.
  return Piece ? createElement<ScreenProps[Name]>(Piece, props) : <ScreenFailed />;
}
