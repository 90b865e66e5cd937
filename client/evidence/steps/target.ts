import type { CareerTarget, Workspace } from "../../../core/contract/workspace";
import type { LanguageCode } from "../../../core/text/language";
import { preferredDocumentLanguage } from "../../access/document-language";
import { isResumeText } from "../../workspace/drop/resume-text";
import { WZ_LANG_NAME } from "./tables";

/** Never empty; the first is the main language. */
export type Languages = [main: LanguageCode, ...others: LanguageCode[]];

export const isLanguage = (code: unknown): code is LanguageCode =>
  typeof code === "string" && Object.hasOwn(WZ_LANG_NAME, code);

/** The languages of a target's documents; without any, the account's or the page's. */
export function wzLangs(target: CareerTarget | undefined): Languages {
  const named = [target?.language, ...(target?.languages ?? "").split(",")].map((code) => code?.trim());
  const [main = preferredDocumentLanguage(), ...others] = new Set(named.filter(isLanguage));
  return [main, ...others];
}

export const wzHasLinkedIn = (ws: Pick<Workspace, "linkedin_text"> | undefined) => isResumeText(ws?.linkedin_text);

// biome-ignore format: a list to read
const LOCATION_FIELDS = [
  "residence", "timezoneOverlap", "workAuthorization", "workModel", "preferredLocation", "sponsorship",
] as const;

export const wzHasLocation = (target: CareerTarget | undefined) =>
  LOCATION_FIELDS.some((field) => target?.[field]?.trim());
