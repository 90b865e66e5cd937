import type { DesignTokens, TemplateSpec } from "../contract/design";
import type { ResumeTheme } from "../contract/resume";
import { rtHex, rtNum } from "../contract/values";
import { rtEnsure } from "./colour";

/** The spacing and the text colour that a person set for every page of a résumé, in the words of a design. */
type PageSettings = Partial<Pick<DesignTokens, "marginX" | "marginY" | "gap" | "leading" | "ink">>;

export function pageSettings(theme: ResumeTheme | null | undefined): PageSettings {
  const { pageMargin, sectionGap, lineHeight, text } = theme ?? {};
  const settings: PageSettings = {};
  if (typeof pageMargin === "number") settings.marginX = settings.marginY = rtNum(pageMargin, 16, 8, 28, 1);
  if (typeof sectionGap === "number") settings.gap = rtNum(sectionGap, 5, 0, 14, 1);
  if (typeof lineHeight === "number") settings.leading = rtNum(lineHeight, 1.3, 1, 1.8);
  if (rtHex(text, "")) settings.ink = rtHex(text, "");
  return settings;
}

/** A design as this résumé wears it: the person's own settings lie over the design's. */
export function withPageSettings(design: TemplateSpec, settings: PageSettings): TemplateSpec {
  const tokens = { ...design.tokens, ...settings };
  return { ...design, tokens: { ...tokens, ink: rtEnsure(tokens.ink, tokens.page, 4.5) } };
}
