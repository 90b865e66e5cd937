/*
 * Draws the bar above the evidence body and tells the rest of the page how high it is. The mode
 * comes in from the route and a choice goes back through `onMode`, so the bar keeps no mode of its
 * own. The announced workspace feeds both the resume switch and the job badge. The height travels
 * separately, as a CSS variable on the root element that lives as long as the bar does.
 */
import type { ComponentType } from "react";
import { ZmResumeSwitch } from "../../ats/shelf/ResumeSwitch";
import type { ScreenProps } from "../../common/screens";
import { usePublished } from "../../common/surface";
import { watchSize } from "../../common/watch-size";
import { Segmented } from "../../kit/fields/Segmented";
import { useAnnouncedWorkspace } from "../../workspace/announce";
import { CeJobCountBadge } from "../../workspace/job-count/CeJobCountBadge";
import type { RouteMode } from "./mode";
import "./top-bar.css";
import { WzEvidenceControls } from "./WzEvidenceControls";

/**
 * Adds only the type. The component itself comes through the surface, so the bar has to check for
 * it before rendering it.
 */
declare module "../../common/surface" {
  interface Surface {
    /** Shows itself only to an account that may reset packages. */
    AdminPackageReset: ComponentType<{ rail?: boolean; onDone?: () => void }>;
  }
}

const MODES = [
  { value: "guided", label: "Guided" },
  { value: "all", label: "All tools" },
] as const;

const MODE_HINTS: Record<RouteMode, string> = {
  guided: "Guided: one step at a time. Switch to All tools to open any step directly.",
  all: "All tools: every step on its own tab, in any order.",
};

interface Props extends Pick<ScreenProps["EvidenceRoute"], "go" | "onDataDeleted"> {
  mode: RouteMode;
  onMode: (mode: RouteMode) => void;
  /** The evidence was emptied, or another one started. */
  onChanged: () => void;
}

/** Stays under the navigation: which evidence is in work, and how the person works on it. */
export function TopBar({ mode, onMode, onChanged, go, onDataDeleted }: Props) {
  const ws = useAnnouncedWorkspace();
  const AdminPackageReset = usePublished("AdminPackageReset");
  return (
    <div className="wz-sub" ref={publishHeight}>
      <div className="wrap">
        <p className="wz-sub-title">
          <strong>Your application package</strong> <span>{MODE_HINTS[mode]}</span>
        </p>
        <fieldset className="wz-sub-rail" aria-label="Where you stand">
          <div className="wz-sub-keys">
            {AdminPackageReset && <AdminPackageReset rail onDone={onDataDeleted} />}
            <WzEvidenceControls onChanged={onChanged} />
            <ZmResumeSwitch variant="rail" refreshKey={ws} onAdd={() => go("home")} />
            <CeJobCountBadge ws={ws} go={go} />
          </div>
          <Segmented label="How you want to work" options={MODES} value={mode} onChange={onMode} />
        </fieldset>
      </div>
    </div>
  );
}

/** What else stays in view must know how much of the window the bar takes. */
function publishHeight(bar: HTMLDivElement) {
  // Being a module function, this ref keeps its identity, so React does not detach and attach it
  // again on each render.
  const { style } = document.documentElement;
  // Asked anew at every publish, since style rules may change the position with the window. A
  // sticky bar 56 pixels high publishes "56px", a static one "0px".
  const scrollsAway = () => getComputedStyle(bar).position === "static";
  const publish = () => style.setProperty("--wz-sub-h", `${scrollsAway() ? 0 : bar.offsetHeight}px`);
  const stopWatching = watchSize(bar, publish);
  // React runs this when the bar leaves. Watching stops first, so that no late publish brings the
  // variable back.
  return () => {
    stopWatching();
    style.removeProperty("--wz-sub-h");
  };
}
