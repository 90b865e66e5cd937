import { startLanguage } from "./language/start";
import { startButtonSet } from "./look/button-set";
import { startIconSet } from "./look/icon-set";
import { startOfficialTemplates } from "./look/official-templates";
import { startPhoneBridge } from "./phone/bridge";

// Runs before the first paint and before every other script, which may keep the functions that the bridge wraps.
const isStaticPage = document.currentScript?.dataset.bundle === "pages";
const steps = [startOfficialTemplates, startButtonSet, startIconSet, startLanguage];

for (const start of isStaticPage ? steps : [startPhoneBridge, ...steps]) {
  try {
    start();
  } catch (failure) {
    // One piece that cannot start leaves the others and the page usable.
    reportError(failure);
  }
}
