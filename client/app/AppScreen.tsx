import { createElement } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import type { Go, ScreenInputs, Screens } from "../common/screens";
import { usePublished } from "../common/surface";
import type { RouteId } from "./routes";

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
      return <Screen name="LandingScreen" inputs={{ go, atsState, onAtsComplete: onCheck }} />;
    case "jobs":
      return (
        <Screen
          name="JobsScreen"
          inputs={{ saved, onSave, onOpen, matchFor: (id) => matchesById[id], hasResume, onGo: go }}
        />
      );
    case "upload":
      return (
        <Screen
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
          name="EvidenceRoute"
          inputs={{ atsState, go, onDataDeleted: onDeleteResume, odalieDetached, onOdalieDetach }}
        />
      );
    case "oneclick":
      return <Screen name="ZmOneClickScreen" inputs={{ go }} />;
    case "generator":
      return <Screen name="ZmGeneratorScreen" inputs={{ go }} />;
    case "account":
      return <Screen name="AccountScreen" inputs={{ go }} />;
    case "admin":
      return <Screen name="AdminScreen" inputs={{ go }} />;
    case "signin":
    case "meeting":
      return null;
  }
}

function Screen<Name extends keyof ScreenInputs>({ name, inputs }: { name: Name; inputs: ScreenInputs[Name] }) {
  const Piece: Screens[Name] | undefined = usePublished(name);
  return Piece ? createElement<ScreenInputs[Name]>(Piece, inputs) : <ScreenToCome />;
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
