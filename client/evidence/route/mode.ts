import { send } from "../../common/events";
import type { Place } from "../../common/places";
import type { Go } from "../../common/screens";
import { local } from "../../common/storage";
import { publish } from "../../common/surface";
import { keepStep, keptStep, STEP } from "../shell/steps";

export type RouteMode = "guided" | "all";

const MODE_KEY = "zm_ce_mode";

export const keptMode = (): RouteMode => (local.readText(MODE_KEY) === "all" ? "all" : "guided");
export const keepMode = (mode: RouteMode) => local.writeText(MODE_KEY, mode);

const ALL_TOOLS = "all";

/** The step of the history that a mode stands for. */
export const stepOf = (mode: RouteMode) => (mode === "all" ? ALL_TOOLS : keptStep());

/** How somebody worked at a place that Back or Forward leads to. One that is new goes on as they last did. */
export function modeAt({ step }: Partial<Place> = {}): RouteMode {
  if (step === ALL_TOOLS) keepMode("all");
  if (typeof step === "number") {
    keepMode("guided");
    keepStep(step);
  }
  return keptMode();
}

/** Leads to the page with all documents, or to where more are made, also from a dialog above that page. */
export function zmOpenPackage(go: Go, { forMore = false } = {}): void {
  keepMode("guided");
  keepStep(forMore ? STEP.confirm : STEP.package);
  send("zm:package-wanted");
  go("career");
}

declare module "../../common/surface" {
  interface Surface {
    zmOpenPackage: typeof zmOpenPackage;
  }
}
publish({ zmOpenPackage });
