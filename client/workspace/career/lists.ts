// What somebody changes about the sections beside their jobs and studies, before it is saved.
import type { Career, CareerList } from "../../../core/contract/career";
import { isRecord } from "../../common/storage";

/** A section as it is typed: an item a line. */
export type TypedList = Readonly<Record<"heading" | "text", string>>;

/** By the section's `from`. */
export type TypedLists = Readonly<Record<string, TypedList>>;

export const areTypedLists = (value: unknown): value is TypedLists =>
  isRecord(value) &&
  Object.values(value).every(
    (typed) => isRecord(typed) && typeof typed.heading === "string" && typeof typed.text === "string",
  );

export const typedOf = ({ heading, items }: CareerList): TypedList => ({ heading, text: items.join("\n") });

export const withList = (career: Career, from: string, change: Partial<CareerList>): Career => ({
  ...career,
  lists: career.lists?.map((list) => (list.from === from ? { ...list, ...change } : list)),
});

export const withTypedList = (career: Career, from: string, { heading, text }: TypedList): Career =>
  withList(career, from, { heading, items: text.split("\n") });
