// What tailoring publishes beside its background runs.
import { tlWithCoverLetter } from "../../core/resume/cover-letter";
import { publish } from "../common/surface";
import { CvImproveDialog } from "./CvImproveDialog";

declare module "../common/surface" {
  interface Surface {
    tlWithCoverLetter: typeof tlWithCoverLetter;
  }
}
publish({ CvImproveDialog, tlWithCoverLetter });
