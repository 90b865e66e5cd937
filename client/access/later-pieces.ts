// Pieces of later areas that the account's menu and the jobs show.
import type { ComponentType } from "react";

export interface CasesProps {
  /** Only those for this job. */
  jobId?: string;
  onClose: () => void;
}

declare module "../common/surface" {
  interface Surface {
    CeCases: ComponentType<CasesProps>;
  }
}
