/*
 * Pairs the name, the number of roles and the fields of each role in a document with what
 * readResume finds in its pages, compares them without case or spaces, and adds what unaccountedIn
 * reports; an empty list means no difference.
 */
import type { Print } from "../../contract/print";
import type { ResumeDoc } from "../../contract/resume";
import { readResume } from "../read";
import { unaccountedIn } from "./accounting";

const plainly = (text: unknown) => String(text).toLowerCase().replace(/\s/g, "");

/** Where the reading of a document's own pages differs from the document in name and roles, or loses something. */
export function faultsInReading(doc: ResumeDoc, pages: string | Print): string[] {
  const reading = readResume(pages);
  const jobs = doc.sections.flatMap((section) =>
    section.type === "entries" && section.role === "experience" ? section.items : [],
  );
  const pairs = [
    [doc.identity.name, reading.person.name?.text],
    [jobs.length, reading.roles.length],
    ...jobs.flatMap(({ title, org, dates, lines }, at) => {
      // Roles are paired by position, so one left out shifts those after it. Past the last one
      // read, the fields become undefined and are compared, not thrown on.
      const role = reading.roles[at];
      return [
        [title, role?.title],
        [org, role?.organisation],
        [dates, role?.period?.written],
        [lines.join("|"), role?.lines.map(({ text }) => text).join("|")],
      ];
    }),
  ];
  const wrong = pairs.filter(([written, read]) => plainly(written) !== plainly(read));
  return [...wrong.map(([written, read]) => `"${written}" is read as "${read}"`), ...unaccountedIn(reading)];
}
