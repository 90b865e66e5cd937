import { fold } from "./forms";
import { readTitle } from "./read-title";
import { partsOf } from "./title-parts";
import type { Trade } from "./trades";

export type Occupation = Trade;

/** The trade that a job title, a degree or a certificate names. */
export const occupationOf = (title: string): Occupation | undefined => readTitle(title).trade;

/**
 * The subject that a title names beside the work, where the work depends on it: "Teacher, Physics". In all words for it, as
 * `fold` writes them.
 */
export const subjectIn = (title: string): readonly string[] => readTitle(title).subject;

/** The subjects that any text names: "BSc Mathematics". In all words for them, as `fold` writes them. */
export const subjectsNamedIn = (text: string): readonly string[] =>
  partsOf(fold(text)).flatMap(({ known }) => known?.subject ?? []);

/**
 * How near one occupation is to another: the same work, one that its people can do as they are, one that people change
 * into, the same field, nothing.
 */
export const KINSHIP = { same: 1, close: 0.8, near: 0.55, field: 0.25, none: 0 } as const;

export function kinship(of: Occupation, to: Occupation): number {
  const links = (names: "close" | "near") => of[names]?.includes(to.name) || to[names]?.includes(of.name);
  if (of === to) return KINSHIP.same;
  if (links("close")) return KINSHIP.close;
  if (links("near")) return KINSHIP.near;
  return of.field === to.field ? KINSHIP.field : KINSHIP.none;
}
