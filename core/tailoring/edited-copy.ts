import type { Deliverable } from "../contract/deliverable";
import type { TailoringRun } from "../contract/tailoring";

/** The person has changed something in it since it was written. */
export const isEdited = ({ revision }: Pick<Deliverable, "revision">): boolean => revision > 1;

/** Whoever has worked on a copy, or on the résumé that it starts from, means it to go out. */
export const isEditedCopy = ({ revision, report }: Pick<TailoringRun, "revision" | "report">): boolean =>
  isEdited({ revision }) || report.startsFromEdited === true;
