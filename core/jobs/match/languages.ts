// Which languages somebody speaks, and which of them their résumé names.
import type { Findings } from "./findings";
import type { Person } from "./person";
import { languagesAskedIn } from "./posting-conditions";

const hasConfirmed = ({ confirmed }: Person, language: string) =>
  confirmed.some((demand) => languagesAskedIn(demand).includes(language));
export const speaks = (person: Person, language: string) =>
  person.languages.includes(language) || hasConfirmed(person, language);
export const lists = (person: Person, language: string) =>
  person.listedLanguages.includes(language) || hasConfirmed(person, language);

/** What a résumé is written in it need not name. */
export const isSureOfLanguages = ({ posting, person, listedLanguages }: Findings) =>
  [posting.writtenIn, ...posting.alsoAsks].every(
    (language) => language === person.writtenIn || listedLanguages.includes(language),
  );
