// The chunk behind the operations of ZM_ATS that read, check or score.
export { analyze, analyzeResumeFile } from "./analysis";
export { buildCandidatePool } from "./candidate-pool";
export { followCorrection } from "./corrected-profile";
export { loadMoreMatches, scoreJobs } from "./match-pages";
export { refreshVersion, screen, screeningVersion } from "./screening";
export { analyzeSource, prepareWrittenChecks } from "./sources";
