// What was entered outlives a reload in the tab's keys, and a sign-in in the device's hand-off.
import { BUILT_KINDS, type BuilderRoute, type BuiltKind } from "../../../core/contract/builder";
import { LANGUAGE_CODES, type LanguageCode } from "../../../core/text/language";
import { preferredDocumentLanguage } from "../../access/document-language";
import { AUTH_RETURN_VALID_MS, ZM_BUILDER_HANDOFF } from "../../common/auth-return";
import { isRecord, local, session } from "../../common/storage";

export interface BuilderForm {
  text: string;
  fileName: string;
  role: string;
  language: LanguageCode;
  kind: BuiltKind;
  /** A design's key, or the bare id of a built-in one. */
  template: string;
}

type Draft = Record<string, unknown>;

const TAB_KEYS = {
  text: "text",
  fileName: "file",
  role: "role",
  language: "lang",
  kind: "kind",
  template: "template",
  delId: "del",
  /** A line each. */
  notes: "notes",
};

type Kept = keyof typeof TAB_KEYS;

export const keptInTab = (route: BuilderRoute, field: Kept) =>
  session.readText(`zm_builder_${route}_${TAB_KEYS[field]}`) ?? "";

export function keepInTab(route: BuilderRoute, values: Partial<Record<Kept, string>>): void {
  const given: Partial<Record<string, string>> = values;
  for (const [field, ending] of Object.entries(TAB_KEYS)) {
    const [key, value] = [`zm_builder_${route}_${ending}`, given[field]];
    if (value) session.writeText(key, value);
    else if (value === "") session.remove(key);
  }
}

export function startForm(route: BuilderRoute, draft: Draft | null): BuilderForm {
  const given = (field: keyof BuilderForm) => String(draft?.[field] ?? keptInTab(route, field));
  return {
    text: given("text"),
    fileName: given("fileName"),
    role: given("role"),
    language: LANGUAGE_CODES.find((code) => code === given("language")) ?? preferredDocumentLanguage(),
    kind: BUILT_KINDS.find((kind) => kind === given("kind")) ?? "recruiter_resume",
    template: new URLSearchParams(location.search).get("template") || given("template"),
  };
}

/** The design that a link named must not come back over the person's own choice at the next reload. */
export function forgetLinkedDesign(): void {
  const address = new URL(location.href);
  if (!address.searchParams.has("template")) return;
  address.searchParams.delete("template");
  history.replaceState(history.state, "", address);
}

export function writeHandoff(route: BuilderRoute, draft: BuilderForm): void {
  local.writeJson(ZM_BUILDER_HANDOFF, { route, draft, at: Date.now() });
}

/** Takes this route's hand-off, once. The other route's stays. */
export function zmBuilderTakeHandoff(route: BuilderRoute): Draft | null {
  const kept = local.readJson(ZM_BUILDER_HANDOFF, isRecord);
  if (kept?.route !== route) return null;
  local.remove(ZM_BUILDER_HANDOFF);
  return Date.now() - Number(kept.at) < AUTH_RETURN_VALID_MS && isRecord(kept.draft) ? kept.draft : null;
}
