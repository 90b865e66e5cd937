import { offer } from "../common/surface";

// Apart, because the job board waits for the first before it paints.
offer(() => import("./background"), ["ZMTailor", "useTailorNow"]);
offer(() => import("./area"), ["CvImproveDialog", "tlWithCoverLetter"]);
