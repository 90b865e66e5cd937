import type { ComponentType } from "react";
import type { AtsProfile, AtsState } from "../../core/contract/ats";
import type { JobMatch, JobRecord, JobToTailor } from "../../core/contract/jobs";
import type { Account } from "../../core/contract/session";

export type Go = (route: string) => void;

/** What a saved-jobs list needs from its host. */
interface SavedJobs {
  /** Ids of the saved jobs. */
  saved: readonly string[];
  onSave: (id: string) => void;
}

/** What the root view gives to the screens and app-wide pieces that other areas publish. */
export interface ScreenProps {
  LandingScreen: {
    go: Go;
    atsState: AtsState | null;
    onAtsComplete: (state: AtsState) => void;
    onOpen: (job: JobRecord) => void;
  };
  JobsScreen: SavedJobs & {
    onOpen: (job: JobRecord) => void;
    matchFor: (id: string) => JobMatch | undefined;
    hasResume: boolean;
    /** Where the résumé in work says that the person lives; empty without one. */
    home: string;
    onGo: Go;
  };
  UploadScreen: {
    hasResume: boolean;
    atsState: AtsState | null;
    onComplete: (state: AtsState) => void;
    onDelete: () => Promise<void>;
    goDashboard: () => void;
    goCareer: () => void;
  };
  DashboardScreen: SavedJobs & {
    hasResume: boolean;
    atsState: AtsState | null;
    onAtsUpdate: (state: AtsState) => void;
    profile: AtsProfile | null;
    matchesById: Record<string, JobMatch>;
    jobsSnapshot: readonly JobRecord[];
    goUpload: () => void;
    goJobs: () => void;
    onDelete: () => Promise<void>;
    onOpen: (job: JobRecord) => void;
    onTailor: (job: JobRecord) => void;
  };
  EvidenceRoute: {
    atsState: AtsState | null;
    go: Go;
    onDataDeleted: () => Promise<void>;
    odalieDetached: boolean;
    onOdalieDetach: (detached: boolean) => void;
  };
  ZmOneClickScreen: { go: Go };
  ZmGeneratorScreen: { go: Go };
  AccountScreen: { go: Go };
  AdminScreen: { go: Go };
  VoiceMeetingPage: { account: Account; go: Go; hasResume: boolean; menuOpen: boolean; onMenu: () => void };
  JobDrawer: {
    job: JobRecord;
    onClose: () => void;
    saved: boolean;
    onSave: (id: string) => void;
    match: JobMatch | undefined;
    profile: AtsProfile | null;
    onImproveCv: (job: JobRecord) => void;
  };
  CvImproveDialog: { job: JobToTailor; mediaPlayer: boolean; go: Go; onClose: () => void };
  VoiceCallBar: Record<string, never>;
  OdalieSheet: Record<string, never>;
  OdalieDraftEditor: Record<string, never>;
  OdalieMeetingBadge: { variant?: string };
}

export type Screens = { [Name in keyof ScreenProps]: ComponentType<ScreenProps[Name]> };

declare module "./surface" {
  interface Surface extends Screens {}
}
