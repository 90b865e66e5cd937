/*
 * Sorts whatever carries a severity from critical down to low, into a new list.
 */
import type { Severity } from "../contract/findings";

const SEVERITIES: readonly Severity[] = ["critical", "high", "medium", "low"];

/**
 * Equal ones keep their order, as the sort is stable.
 */
export const gravestFirst = <Rated extends { severity: Severity }>(all: readonly Rated[]) =>
  all.toSorted((one, other) => SEVERITIES.indexOf(one.severity) - SEVERITIES.indexOf(other.severity));
