import { useCallback, useEffect, useLayoutEffect, useState } from "react";
import { ceClearEvidenceState, ceSetMode } from "../../access/evidence-state";
import { listen } from "../../common/events";
import { enterStep, followPlaces, noteStep, placeOfEntry } from "../../common/places";
import type { ScreenProps } from "../../common/screens";
import { CareerScreen } from "../../workspace/screen/CareerScreen";
import { CareerWizard } from "../shell/CareerWizard";
import { keepMode, keptMode, modeAt, type RouteMode, stepOf } from "./mode";
import { TopBar } from "./TopBar";

/** The work on an evidence, guided or with all tools, under one bar. */
export function EvidenceRoute(props: ScreenProps["EvidenceRoute"]) {
  const [mode, setMode] = useState(() => modeAt(placeOfEntry()));
  // Every change of the evidence mounts the body afresh, so that nothing goes on working on the last one.
  const [bodyKey, setBodyKey] = useState(0);

  // Before the body's first request, which leaves in an ordinary effect.
  useLayoutEffect(() => ceSetMode(mode === "all" ? "pro" : "guided"), [mode]);

  // The guided road notes its steps itself.
  useEffect(() => {
    if (mode === "all") noteStep(stepOf(mode));
  }, [mode]);
  useEffect(() => followPlaces((place) => place.route === "career" && setMode(modeAt(place))), []);

  const startOver = useCallback(() => {
    setBodyKey((key) => key + 1);
    window.scrollTo(0, 0);
  }, []);

  useEffect(
    () =>
      listen("zm:evidence-changed", () => {
        ceClearEvidenceState();
        startOver();
      }),
    [startOver],
  );

  useEffect(
    () =>
      listen("zm:package-wanted", () => {
        setMode(keptMode());
        startOver();
      }),
    [startOver],
  );

  function choose(chosen: RouteMode) {
    enterStep(stepOf(chosen));
    setMode(chosen);
    keepMode(chosen);
    window.scrollTo(0, 0);
  }

  return (
    <div>
      <TopBar mode={mode} onMode={choose} onChanged={startOver} go={props.go} onDataDeleted={props.onDataDeleted} />
      {mode === "all" ? (
        <CareerScreen key={bodyKey} {...props} />
      ) : (
        <CareerWizard key={bodyKey} {...props} onAdvanced={() => choose("all")} />
      )}
    </div>
  );
}
