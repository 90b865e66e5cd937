import type { ResumeDoc } from "../contract/resume";

/** The same to the letter, the order of the fields included. */
export const isSameDoc = (one: ResumeDoc, other: ResumeDoc) => JSON.stringify(one) === JSON.stringify(other);
