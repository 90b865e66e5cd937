import { confidentialWarnings } from "../../core/evidence/confidential";
import type { LanguageCode } from "../../core/text/language";
import { Refusal } from "../http/refusal";

/** Call it before anything is read or stored: the person sees the warnings first, and sends the same again to go on. */
export function holdBackConfidential(texts: readonly string[], isAcknowledged: boolean, language: LanguageCode): void {
  const warnings = isAcknowledged ? [] : confidentialWarnings(texts.join("\n"), language);
  if (warnings.length)
    throw new Refusal(409, "Possible confidential content found", { needsAcknowledgement: true, warnings });
}
