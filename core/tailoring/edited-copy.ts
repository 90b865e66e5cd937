import type { TailoringRun } from "../contract/tailoring";

/** Whoever has worked on a copy, or on the résumé that it starts from, means it to go out. */
export const isEditedCopy = ({ revision, report }: Pick<TailoringRun, "revision" | "report">): boolean =>
  revision > 1 || report.startsFromEdited === true;
