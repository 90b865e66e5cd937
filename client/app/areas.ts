// The start page comes with the frame: as a chunk of its own it would keep a first visit waiting for a second round.
import "../ats/landing/area";
import { whenTranslated } from "../common/dictionary";
import { chunksOffering, published, type Surface, whenPublished } from "../common/surface";
import type { RouteId } from "./routes";

// An area joins the app by its offer.ts, which names its chunks. The first screen loads what it shows; the rest follows
// when the page is idle or somebody asks for it.
import.meta.glob("../*/offer.ts", { eager: true });

/** What a route shows from its first moment on, of whichever area: nothing of it pops in later. */
const PIECES_OF_ROUTE: Record<RouteId, readonly (keyof Surface)[]> = {
  home: [],
  jobs: ["JobsScreen", "EvidenceDiscoveryBanner", "useTailorNow"],
  upload: ["UploadScreen"],
  dashboard: ["DashboardScreen", "useTailorNow"],
  career: ["EvidenceRoute"],
  oneclick: ["ZmOneClickScreen"],
  generator: ["ZmGeneratorScreen"],
  signin: [],
  account: ["AccountScreen"],
  admin: ["AdminScreen"],
  meeting: ["VoiceMeetingPage", "VoiceCallBar", "OdalieSheet"],
};

/** Resolves when the pieces of a route have arrived or have failed to. */
export async function loadRoute(route: RouteId): Promise<void> {
  const showsCheck = route === "home" && published("ZM_ATS")?.loadState()?.check;
  const pieces = showsCheck ? (["ZM_QUICK_RESULT"] as const) : PIECES_OF_ROUTE[route];
  // Also for pieces that are here: they may have come in another language.
  if (pieces.length) await whenTranslated();
  await Promise.allSettled(pieces.map(whenPublished));
}

/** Safari never says when it is idle: a short breath lets the person's own doings pass. */
const BREATH_MS = 100;

/** A page that draws nothing, as in a background tab, may never be reported idle: then the chunks load all the same. */
const LONGEST_WAIT_MS = 5_000;

const idle = () =>
  new Promise<void>((resolve) => {
    if ("requestIdleCallback" in window) requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT_MS });
    else setTimeout(resolve, BREATH_MS);
  });

/** The film greets only who has not begun yet; most people check a résumé and go on to the jobs. */
const FIRST_WANTED = ["CE_INTRO", "ZmIntro", "ZM_QUICK_RESULT", "JobsScreen"] as const;

/** Brings in the dictionary and the remaining chunks, one in each idle moment, so that the next route opens at once. */
export async function loadRemainingAreas(): Promise<void> {
  for (const load of new Set([...FIRST_WANTED.flatMap((name) => chunksOffering(name)), ...chunksOffering()])) {
    await idle();
    // Whoever needs the chunk asks again, and says so when it fails.
    await load().catch(() => {});
  }
}
