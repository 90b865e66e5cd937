import { type ComponentType, lazy } from "react";
import type { IconName } from "../../kit/icons";
import type { TabProps } from "./tab-props";

export interface Section {
  id: string;
  label: string;
  /** What is done there. */
  detail: string;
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
];
