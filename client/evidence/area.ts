// What the evidence route publishes.
import { publish } from "../common/surface";
import { EvidenceRoute } from "./route/EvidenceRoute";

publish({ EvidenceRoute });
