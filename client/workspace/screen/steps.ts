/*
 * Defines the steps, their order and the test by which each counts as done. The order of `STEPS`
 * decides which tab follows another and which open step comes next. No status is stored: each is
 * worked out from the workspace that is passed in.
 */
import type { CareerWorkspace } from "../../../core/contract/workspace";

export type TabId = "target" | "import" | "vault" | "linkedin" | "brief" | "outputs" | "privacy";

export const CE_STEP_INFO: Record<TabId, string> = {
  target: "Say which job and market you're aiming for.",
  import: "Add your resume and run the free check.",
  vault: "Confirm what's true. Only confirmed evidence goes into documents.",
  linkedin: "Compare your LinkedIn profile with your resume.",
  brief: "Decide how to present yourself for this role.",
  outputs: "Create, check and download your documents.",
  privacy: "Export or delete everything you added.",
};

/**
 * These never come next, so leaving them undone doesn't hold up the route.
 */
export const CE_OPTIONAL_STEPS: readonly TabId[] = ["linkedin", "privacy"];

/**
 * Before the first save there is no `workspace`, so each test has to work without it.
 */
const STEPS: readonly { id: TabId; label: string; isDone: (work: CareerWorkspace) => boolean }[] = [
  { id: "target", label: "Target", isDone: ({ workspace }) => Boolean(workspace?.target.roles?.trim()) },
  { id: "import", label: "Import & diagnose", isDone: ({ workspace }) => Boolean(workspace?.diagnosis) },
  {
    id: "vault",
    label: "Evidence vault",
    // One confirmed card is enough, however many others wait.
    isDone: ({ cards }) => cards.some(({ confidence }) => confidence === "confirmed"),
  },
  { id: "linkedin", label: "LinkedIn audit", isDone: ({ workspace }) => Boolean(workspace?.linkedin_audit) },
  { id: "brief", label: "Positioning", isDone: ({ workspace }) => Boolean(workspace?.positioning_brief) },
  {
    id: "outputs",
    label: "Deliverables",
    isDone: ({ deliverables }) => deliverables.some(({ kind }) => kind !== "linkedin_pack"),
  },
  { id: "privacy", label: "Your data", isDone: () => false },
];

export const isTabId = (value: unknown): value is TabId => STEPS.some(({ id }) => id === value);

/** The last tab has none after it, and stays. */
export const tabAfter = (tab: TabId): TabId => STEPS[STEPS.findIndex(({ id }) => id === tab) + 1]?.id ?? tab;

export interface RouteStep {
  id: TabId;
  label: string;
  status: "done" | "next" | "optional" | "open";
}

/** Where the work stands: each step is judged by itself, and the first needed one that is open comes next. */
export function routeOf(work: CareerWorkspace): RouteStep[] {
  // A later step may be done already: with a role and a positioning brief but no diagnosis, import
  // comes next while Positioning is done.
  const next = STEPS.find(({ id, isDone }) => !isDone(work) && !CE_OPTIONAL_STEPS.includes(id));
  return STEPS.map(({ id, label, isDone }) => {
    // Asked first, so that a finished LinkedIn audit shows as done and not as optional.
    if (isDone(work)) return { id, label, status: "done" };
    if (id === next?.id) return { id, label, status: "next" };
    return { id, label, status: CE_OPTIONAL_STEPS.includes(id) ? "optional" : "open" };
  });
}
