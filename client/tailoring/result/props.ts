import type { JobToTailor } from "../../../core/contract/jobs";
import type { TailoringRun } from "../../../core/contract/tailoring";
import type { SetError } from "../../workspace/parts/use-work";
import type { Tailoring } from "../use-tailoring";

/** The tailored copy that is shown, for whatever works on it. */
export interface CopyProps {
  job: JobToTailor;
  run: TailoringRun;
  onChange: Tailoring["changeResult"];
  setError: SetError;
}
