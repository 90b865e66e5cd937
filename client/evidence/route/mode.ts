import { send } from "../../common/events";
import type { Go } from "../../common/screens";
import { local } from "../../common/storage";
import { publish } from "../../common/surface";
import { keepStep, STEP } from "../shell/steps";

export type RouteMode = "guided" | "all";

const MODE_KEY = "zm_ce_mode";

export const keptMode = (): RouteMode => (local.readText(MODE_KEY) === "all" ? "all" : "guided");
export const keepMode = (mode: RouteMode) => local.writeText(MODE_KEY, mode);

/** Leads to the page with all documents, also from a dialog above that page. */
export function zmOpenPackage(go: Go): void {
  keepMode("guided");
  keepStep(STEP.package);
  send("zm:package-wanted");
  go("career");
}

declare module "../../common/surface" {
  interface Surface {
    zmOpenPackage: typeof zmOpenPackage;
  }
}
publish({ zmOpenPackage });
