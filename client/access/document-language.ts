import { LANGUAGE_CODES, type LanguageCode } from "../../core/text/language";
import { ZMAuth } from "./auth";
import { ceUiLang } from "./evidence-state";

/** The language in which the person wants their documents, until they choose another for one. */
export function preferredDocumentLanguage(): LanguageCode {
  const { ready, account } = ZMAuth.state;
  const wanted = ready ? account?.preferences.documentLanguage : ZMAuth.hint()?.documentLanguage;
  return LANGUAGE_CODES.find((code) => code === wanted) ?? ceUiLang();
}
