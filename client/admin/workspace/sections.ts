/*
 * Holds the list from which the workspace builds its index and picks the tab to mount. The order
 * of the array is the order on screen, and the first entry opens first. Each `lazy` call wraps a
 * named export as `default`, the shape React expects. The calls run once, when the module loads,
 * which keeps each component's identity stable; made during a draw, they would mount the tab anew
 * each time.
 */
import { type ComponentType, lazy } from "react";
import type { IconName } from "../../kit/icons";
import type { TabProps } from "./tab-props";

/**
 * The workspace finds the current section by comparing objects, not ids, so entries must be used
 * as they are and not copied.
 */
export interface Section {
  /**
   * Serves as the React key of the index button, so it has to be unique in the list.
   */
  id: string;
  /**
   * Used twice, on the index button and as the heading above the opened tab.
   */
  label: string;
  /** What is done there. */
  detail: string;
  /**
   * Typed as `IconName`, so a name that the icon set does not have fails to compile.
   */
  icon: IconName;
  /** Mounted while it is shown: whoever comes back finds it loaded afresh. */
  Tab: ComponentType<TabProps>;
}

/** The tabs in their order, each fetched when it is first opened. */
export const AD_SECTIONS: readonly Section[] = [
  {
    id: "accounts",
    label: "Accounts",
    detail: "People, roles and account actions",
    icon: "users",
    Tab: lazy(async () => ({ default: (await import("../accounts/AdAccounts")).AdAccounts })),
  },
  {
    id: "audit",
    label: "Audit log",
    detail: "Changes and sensitive actions",
    icon: "checklist",
    Tab: lazy(async () => ({ default: (await import("./AdAudit")).AdAudit })),
  },
  {
    id: "ats",
    label: "ATS screening",
    detail: "Versions, rules and screening runs",
    icon: "target",
    Tab: lazy(async () => ({ default: (await import("../ats/AdminAtsScreening")).AdminAtsScreening })),
  },
  {
    id: "voice",
    label: "Voice agent",
    detail: "Settings, voices and tests",
    icon: "mic",
    Tab: lazy(async () => ({ default: (await import("../voice/AdminVoiceAgent")).AdminVoiceAgent })),
  },
  {
    id: "buttons",
    label: "Buttons",
    detail: "The set every button in the app wears",
    icon: "sliders",
    Tab: lazy(async () => ({ default: (await import("../look/AdButtonSets")).AdButtonSets })),
  },
  {
    id: "icons",
    label: "Icons",
    detail: "V1 sketches or V2 rendered scenes throughout Zelmora",
    icon: "eye",
    Tab: lazy(async () => ({ default: (await import("../look/AdIconSets")).AdIconSets })),
  },
  {
    id: "ads",
    label: "Advertising",
    detail: "Videos and info cards beside the job list",
    icon: "play",
    Tab: lazy(async () => ({ default: (await import("../ads/AdAdvertising")).AdAdvertising })),
  },
  {
    id: "templates",
    label: "Templates",
    detail: "Resume designs people can choose in the app",
    icon: "file",
    Tab: lazy(async () => ({ default: (await import("../templates/AdTemplates")).AdTemplates })),
  },
];
