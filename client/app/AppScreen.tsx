import { createElement } from "react";
import type { AtsState } from "../../core/contract/ats";
import type { JobRecord } from "../../core/contract/jobs";
import type { Go, ScreenProps, Screens } from "../common/screens";
import { usePublished } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import { Page, PageHeader } from "../kit/page/Page";
import { isOffered } from "./areas";
import type { RouteId } from "./routes";
import { ScreenFailed } from "./ScreenGuard";

interface AppScreenProps {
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
export function AppScreen({ route, go, atsState, onCheck, onDeleteResume, ...rest }: AppScreenProps) {
  const { saved, onSave, onOpen, onTailor, odalieDetached, onOdalieDetach } = rest;
  const hasResume = Boolean(atsState?.profile);
  const matchesById = atsState?.matchesById ?? {};

  switch (route) {
    case "home":
      return <Screen go={go} name="LandingScreen" props={{ go, atsState, onAtsComplete: onCheck }} />;
    case "jobs":
      return (
        <Screen
          go={go}
          name="JobsScreen"
          props={{ saved, onSave, onOpen, matchFor: (id) => matchesById[id], hasResume, onGo: go }}
        />
      );
    case "upload":
      return (
        <Screen
          go={go}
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
          go={go}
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
          go={go}
          name="EvidenceRoute"
          props={{ atsState, go, onDataDeleted: onDeleteResume, odalieDetached, onOdalieDetach }}
        />
      );
    case "oneclick":
      return <Screen go={go} name="ZmOneClickScreen" props={{ go }} />;
    case "generator":
      return <Screen go={go} name="ZmGeneratorScreen" props={{ go }} />;
    case "account":
      return <Screen go={go} name="AccountScreen" props={{ go }} />;
    case "admin":
      return <Screen go={go} name="AdminScreen" props={{ go }} />;
    case "signin":
      return <h1 className="sr-only">Sign in</h1>;
    case "meeting":
      return null;
  }
}

interface PublishedScreenProps<Name extends keyof ScreenProps> {
  go: Go;
  name: Name;
  props: ScreenProps[Name];
}

function Screen<Name extends keyof ScreenProps>({ go, name, props }: PublishedScreenProps<Name>) {
  const Piece: Screens[Name] | undefined = usePublished(name);
  if (Piece) return createElement<ScreenProps[Name]>(Piece, props);
  // A route is shown when its code has come or has failed to.
  return isOffered(name) ? <ScreenFailed /> : <ScreenToCome go={go} />;
}

/** Says honestly that a screen is not there yet, instead of an empty page. */
function ScreenToCome({ go }: { go: Go }) {
  return (
    <Page>
      <PageHeader
        title="This screen is not here yet"
        lead="We are still building it. Everything you saved stays where it is."
      />
      <Button onClick={() => go("home")}>Back to Zelmora</Button>
    </Page>
  );
}
