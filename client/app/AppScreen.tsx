import { createElement } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import type { Go, ScreenInputs, Screens } from "../common/screens";
import { usePublished } from "../common/surface";
import { NEEDED } from "./areas";
import type { RouteId } from "./routes";
import { ScreenFailed } from "./ScreenGuard";

interface AppScreenInputs {
  route: RouteId;
  go: Go;
  atsState: AtsState | null;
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
export function AppScreen({ route, go, atsState, onCheck, onDeleteResume, ...rest }: AppScreenInputs) {
  const { saved, onSave, onOpen, onTailor, odalieDetached, onOdalieDetach } = rest;
  const hasResume = Boolean(atsState?.profile);
  const matchesById = atsState?.matchesById ?? {};
  const place = { route, go };

  switch (route) {
    case "home":
      return <Screen {...place} name="LandingScreen" inputs={{ go, atsState, onAtsComplete: onCheck }} />;
    case "jobs":
      return (
        <Screen
          {...place}
          name="JobsScreen"
          inputs={{ saved, onSave, onOpen, matchFor: (id) => matchesById[id], hasResume, onGo: go }}
        />
      );
    case "upload":
      return (
        <Screen
          {...place}
          name="UploadScreen"
          inputs={{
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
          {...place}
          name="DashboardScreen"
          inputs={{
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
          {...place}
          name="EvidenceRoute"
          inputs={{ atsState, go, onDataDeleted: onDeleteResume, odalieDetached, onOdalieDetach }}
        />
      );
    case "oneclick":
      return <Screen {...place} name="ZmOneClickScreen" inputs={{ go }} />;
    case "generator":
      return <Screen {...place} name="ZmGeneratorScreen" inputs={{ go }} />;
    case "account":
      return <Screen {...place} name="AccountScreen" inputs={{ go }} />;
    case "admin":
      return <Screen {...place} name="AdminScreen" inputs={{ go }} />;
    case "signin":
      return <h1 className="sr-only">Sign in</h1>;
    case "meeting":
      return null;
  }
}

interface ScreenProps<Name extends keyof ScreenInputs> {
  route: RouteId;
  go: Go;
  name: Name;
  inputs: ScreenInputs[Name];
}

function Screen<Name extends keyof ScreenInputs>({ route, go, name, inputs }: ScreenProps<Name>) {
  const Piece: Screens[Name] | undefined = usePublished(name);
  if (Piece) return createElement<ScreenInputs[Name]>(Piece, inputs);
  // A route is shown when its code has come or has failed to.
  return NEEDED[route] ? <ScreenFailed /> : <ScreenToCome go={go} />;
}

/** Says honestly that a screen is not there yet, instead of an empty page. */
function ScreenToCome({ go }: { go: Go }) {
  return (
    <section className="wrap screen-to-come">
      <h1>This screen is not here yet</h1>
      <p className="dim">We are still building it. Everything you saved stays where it is.</p>
      <button type="button" className="btn" onClick={() => go("home")}>
        Back to Zelmora
      </button>
    </section>
  );
}
