// What the job board publishes.
import { publish } from "../common/surface";
import "./data";
import { JobDrawer } from "./drawer/JobDrawer";
import { JobsScreen } from "./JobsScreen";
import { applicantCount, applicantLabel } from "./parts/applicants";
import { CompanyMark } from "./parts/CompanyMark";
import { JobCard } from "./parts/JobCard";
import { JobCardTailor } from "./parts/JobCardTailor";
import { JobIntel } from "./parts/JobIntel";
import { jobPreview } from "./parts/preview";
import { Salary } from "./parts/Salary";
import { SourceBadge } from "./parts/SourceBadge";
import { ScoreChip, ScoreLabel } from "./parts/score";
import { useMedia } from "./parts/use-media";

/**
 * Serves as the published value and as the source of its type, so a part added here is published
 * and typed in one step.
 */
const parts = {
  applicantCount,
  applicantLabel,
  jobPreview,
  CompanyMark,
  JobCard,
  JobCardTailor,
  JobIntel,
  Salary,
  ScoreChip,
  ScoreLabel,
  SourceBadge,
  useMedia,
};
type Parts = typeof parts;

declare module "../common/surface" {
  // An interface can extend the type of an object, and merging adds its members to the shared
  // surface.
  interface Surface extends Parts {}
}
// The screen and the drawer are named apart, so the type above does not cover them.
publish({ JobsScreen, JobDrawer, ...parts });
