/*
 * Shows a dialog for a stage the first time it comes up. The `stage` prop passes one effect that
 * checks and sets a mark on the device, then becomes `shown`, which alone decides what is painted
 * and starts the closing timer. A stage already seen therefore leaves an open dialog as it is.
 */
import { useEffect, useState } from "react";
import { local } from "../../common/storage";
import { publish } from "../../common/surface";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { CheckedList } from "../screen/parts";
import { type TourStage, ZM_TOUR } from "./stages";
import ZM_TOUR_CSS from "./tour.css?inline";

/**
 * The dialog's last line says "three minutes" in words, so the two must change together.
 */
const CLOSES_AFTER_MS = 180_000;

/** Explains each stage of the builder the first time that this device reaches it. */
export function ZmFlowTour({ stage }: { stage?: TourStage | undefined }) {
  const [shown, setShown] = useState<TourStage | null>(null);

  useEffect(() => {
    if (!stage || !ZM_TOUR[stage] || local.readText(`zm_tour_${stage}`)) return;
    // Marked on opening, not on closing: a reload while the dialog is open does not bring it back.
    local.writeText(`zm_tour_${stage}`, "1");
    setShown(stage);
  }, [stage]);

  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(setShown, CLOSES_AFTER_MS, null);
    return () => clearTimeout(timer);
  }, [shown]);

  if (!shown) return null;
  const { art, title, body, facts, ok } = ZM_TOUR[shown];
  const close = () => setShown(null);
  return (
    <ZmDialog
      key={shown}
      className="zm-tour"
      {...{ art, title }}
      onClose={close}
      actions={
        <Button variant="coral" onClick={close}>
          {ok}
        </Button>
      }
    >
      {body.map((paragraph) => (
        <p key={paragraph}>{paragraph}</p>
      ))}
      {facts && <CheckedList rows={facts} />}
      <p className="zm-tour-closes">This closes itself in three minutes, and it will not ask again.</p>
      <style>{ZM_TOUR_CSS}</style>
    </ZmDialog>
  );
}

declare module "../../common/surface" {
  interface Surface {
    ZmFlowTour: typeof ZmFlowTour;
    ZM_TOUR: typeof ZM_TOUR;
  }
}
publish({ ZmFlowTour, ZM_TOUR });
