/*
 * Puts one builder route on the page and picks its view from the store: the working card during a
 * build, the finished resume after it, the form otherwise. A builder is created once per mounted
 * screen; its store drives the rendering, and effects start it and report sign-ins to it. The
 * sign-in dialog and the tour lie over whichever view is showing. At the end the pieces are
 * published on the shared surface.
 */
import { useEffect, useState } from "react";
import type { BuilderRoute } from "../../../core/contract/builder";
import { useAuth } from "../../access/auth";
import { ZmAuthDialog } from "../../access/ZmAuthDialog";
import { listen } from "../../common/events";
import { useStore } from "../../common/store";
import { publish } from "../../common/surface";
import { Card } from "../../kit/page/layout";
import { Page } from "../../kit/page/Page";
import { Spinner } from "../../kit/progress/Spinner";
import { ReadyView } from "../ready/ReadyView";
import { ZmResumeReadyDialog } from "../ready/ZmResumeReadyDialog";
import type { TourStage } from "../tour/stages";
import { ZmFlowTour } from "../tour/ZmFlowTour";
import { createBuilder } from "./builder";
import "./builder.css";
import { zmDeviceId } from "./device-id";
import { type BuilderMode, ZM_BUILDER_MODES } from "./modes";
import { StartView } from "./StartView";
import type { BuilderState } from "./state";

/**
 * The order of the tests decides. An open editor or gallery comes first, and a written resume
 * under its dialog gives no stage. Reading is tested before `isBack`, so somebody who returns
 * misses the welcome but still gets the reading stage.
 */
function stageOf({ written, isWorking, reading }: BuilderState, isBack: boolean): TourStage | undefined {
  if (written?.over === "editor" || written?.over === "designs") return "editing";
  if (isWorking || written) return undefined;
  if (reading) return "reading";
  return isBack ? undefined : "welcome";
}

export function ZmBuilderScreen({ mode: id }: { mode: BuilderRoute }) {
  const mode = ZM_BUILDER_MODES[id];
  // Made in the initialiser because creating a builder takes the hand-off out of storage; a second
  // one would find nothing there.
  const [builder] = useState(() => createBuilder(id));
  const state = useStore(builder);
  const accountId = useAuth().account?.id;

  // Must stay above the next effect: a sign-in can start a build at once, and that build waits for
  // the designs which `start` begins to load.
  useEffect(builder.start, []);
  // One sign-in may arrive as a new account id, as the event and through the dialog's `onDone`.
  // `signedIn` copes with the repeats, as it takes the intent and does nothing during a build.
  useEffect(() => {
    if (accountId) void builder.signedIn();
    return listen("zm:auth-resume", (back) => back?.route === id && builder.signedIn());
  }, [builder, accountId, id]);

  // A build stores its resume before it clears `isWorking`, so success goes from working to ready
  // without showing the form in between.
  const phase = state.isWorking ? "working" : state.written ? "ready" : "start";
  useEffect(() => {
    // The form is long, and what leads away from it stands at its foot.
    if (phase !== "start") window.scrollTo(0, 0);
  }, [phase]);

  return (
    <Page className="zmb">
      {state.isWorking ? (
        <WorkingView {...mode} />
      ) : state.written ? (
        <ReadyView builder={builder} state={state} written={state.written} />
      ) : (
        <StartView {...{ mode, builder, state }} />
      )}
      {state.waiting && (
        <ZmAuthDialog
          title="Sign in to create your resume"
          message="Your file, what you typed and the design you picked stay right here. You are back on this page the moment you are in."
          onDone={builder.signedIn}
          onClose={builder.closeSignIn}
        />
      )}
      <ZmFlowTour stage={stageOf(state, builder.isBack)} />
    </Page>
  );
}

function WorkingView({ working, workingNote }: BuilderMode) {
  return (
    <Card className="zmb-working" role="status">
      <Spinner size={40} />
      <h1>{working}</h1>
      <p className="dim">{workingNote}</p>
    </Card>
  );
}

const ZmOneClickScreen = () => <ZmBuilderScreen mode="oneclick" />;
const ZmGeneratorScreen = () => <ZmBuilderScreen mode="generator" />;

/**
 * Feeds both the `Surface` type and the `publish` call, so a name added here reaches the two
 * together.
 */
const pieces = { ZmBuilderScreen, ZM_BUILDER_MODES, ZmResumeReadyDialog, zmDeviceId };
type Pieces = typeof pieces;

declare module "../../common/surface" {
  interface Surface extends Pieces {}
}
publish({ ...pieces, ZmOneClickScreen, ZmGeneratorScreen });
