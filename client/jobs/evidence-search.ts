import type { ComponentType } from "react";
import type { Go } from "../common/screens";

declare module "../common/surface" {
  interface Surface {
    /** The banner that turns confirmed evidence into a job search; published by the evidence area. */
    EvidenceDiscoveryBanner: ComponentType<{
      onGo: Go;
      onEvidenceSearch: (term: string, terms: readonly string[]) => void;
    }>;
  }
}
