import type { FactEntry } from "../../evidence/facts";
import { isRunning, yearIn } from "../../evidence/printed-dates";
import type { LanguageCode } from "../../text/language";
import { thaiJoin } from "../../text/thai";
import { asSentence } from "../sentences";
import { hasStages, spokenTitle, withArticle } from "../titles";
import { TELLING } from "./phrases";

/** "Freiberufliche Fotografin" opens small in a sentence. */
const ADJECTIVE = /^\p{Lu}\p{Ll}+(?:lich|ig|isch|end|iert)er?(?= \p{Lu})/u;

/**
 * "I have been a Buyer at Harbour Foods since 2020."; "" where no sentence can hold the title. `employer` comes with its
 * preposition. Who began there as something else has not been it since then.
 */
export function settingAt(
  { title, period }: Pick<FactEntry, "title" | "period">,
  employer: string,
  language: LanguageCode,
  today: Date,
): string {
  const role = spokenTitle(title, language);
  if (!role) return "";
  const years = period && {
    from: hasStages(title) ? null : yearIn(period, period.start, language),
    to: isRunning(period, today) ? null : yearIn(period, period.end, language),
  };
  const as = language === "en" ? withArticle(role) : role.replace(ADJECTIVE, (word) => word.toLowerCase());
  return asSentence(TELLING[language].setting(language === "th" ? thaiJoin(as, employer) : as, employer, years));
}
