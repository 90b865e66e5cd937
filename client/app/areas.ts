// The start page comes with the frame: as a chunk of its own it would keep a first visit waiting for a second round.
import "../ats/landing/area";
import type { RouteId } from "./routes";

/**
 * Each area is a chunk that publishes its pieces when it loads. The first screen loads what it shows; the rest follows
 * when the page is idle or a route asks for it.
 */
const areas = {
  media: () => Promise.all([import("../kit/media-area"), import("../workspace/intro")]),
  jobs: () => import("../jobs/area"),
  ats: () => import("../ats/area"),
  intake: () => import("../intake/area"),
  access: () => import("../access/area"),
  templates: () => import("../templates/area"),
  kit: () => import("../kit/area"),
};

type AreaName = keyof typeof areas;

/** Routes without an entry need no chunk, or have no screen yet. */
export const NEEDED: Partial<Record<RouteId, AreaName>> = {
  jobs: "jobs",
  upload: "ats",
  dashboard: "ats",
};

const loading = new Map<AreaName, Promise<unknown>>();

function load(name: AreaName): Promise<unknown> {
  const running = loading.get(name);
  if (running) return running;
  const started = areas[name]();
  loading.set(name, started);
  // A chunk that did not arrive is asked for again at the next visit of its route.
  started.catch(() => loading.delete(name));
  return started;
}

/** Resolves when the screen of a route can be drawn. */
export async function loadRoute(route: RouteId): Promise<void> {
  const area = NEEDED[route];
  if (area) await load(area);
}

const idle = () =>
  new Promise<void>((resolve) => {
    if ("requestIdleCallback" in window) requestIdleCallback(() => resolve());
    else setTimeout(resolve, 1_500);
  });

/** Brings in the remaining areas, one in each idle moment, so that the next route opens at once. */
export async function loadRemainingAreas(): Promise<void> {
  for (const name of Object.keys(areas) as AreaName[]) {
    await idle();
    await load(name).catch(() => {});
  }
}
