// What the banner publishes. The jobs route waits for this chunk: nothing of the guided road belongs in it.
import { publish } from "../../common/surface";
import { EvidenceBannerCarousel } from "./EvidenceBannerCarousel";
import { EvidenceDiscoveryBanner } from "./EvidenceDiscoveryBanner";
import { EvidenceFeatureGrid, EvidencePreviewModal } from "./EvidencePreviewModal";

declare module "../../common/surface" {
  interface Surface {
    EvidenceBannerCarousel: typeof EvidenceBannerCarousel;
    EvidenceFeatureGrid: typeof EvidenceFeatureGrid;
    EvidencePreviewModal: typeof EvidencePreviewModal;
  }
}
publish({ EvidenceBannerCarousel, EvidenceDiscoveryBanner, EvidenceFeatureGrid, EvidencePreviewModal });
