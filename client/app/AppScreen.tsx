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

  switch (route) {
    case "home":
      return <Screen route={route} name="LandingScreen" inputs={{ go, atsState, onAtsComplete: onCheck }} />;
    case "jobs":
      return (
        <Screen
          route={route}
          name="JobsScreen"
          inputs={{ saved, onSave, onOpen, matchFor: (id) => matchesById[id], hasResume, onGo: go }}
        />
      );
    case "upload":
      return (
        <Screen
          route={route}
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
          route={route}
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
          route={route}
          name="EvidenceRoute"
          inputs={{ atsState, go, onDataDeleted: onDeleteResume, odalieDetached, onOdalieDetach }}
        />
      );
    case "oneclick":
      return <Screen route={route} name="ZmOneClickScreen" inputs={{ go }} />;
    case "generator":
      return <Screen route={route} name="ZmGeneratorScreen" inputs={{ go }} />;
    case "account":
      return <Screen route={route} name="AccountScreen" inputs={{ go }} />;
    case "admin":
      return <Screen route={route} name="AdminScreen" inputs={{ go }} />;
    case "signin":
    case "meeting":
      return null;
  }
}

interface ScreenProps<Name extends keyof ScreenInputs> {
  route: RouteId;
  name: Name;
  inputs: ScreenInputs[Name];
}

function Screen<Name extends keyof ScreenInputs>({ route, name, inputs }: ScreenProps<Name>) {
  const Piece: Screens[Name] | undefined = usePublished(name);
  if (Piece) return createElement<ScreenInputs[Name]>(Piece, inputs);
  // A route is shown when its code has come or has failed to.
  return NEEDED[route] ? <ScreenFailed /> : <ScreenToCome />;
}

/** Says honestly that a screen is not there yet, instead of an empty page. */
function ScreenToCome() {
  return (
    <section className="wrap screen-to-come">
      <h1>This screen is not here yet</h1>
      <p className="dim">We are still building it. Everything you saved stays where it is.</p>
      <a className="btn" href="/zelmora/?route=home">
        Back to Zelmora
      </a>
    </section>
  );
}
