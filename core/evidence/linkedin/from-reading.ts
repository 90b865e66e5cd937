import type { PlainProfile } from "../../contract/linkedin";
import type { Detail, Entry, Passage, Reading, SectionKind } from "../../reading/reading";
import { joined } from "../../text/joined";
import { filledUp } from "./profile";

const EMPLOYMENT_TYPE =
  /^(?:full-time|part-time|contract|freelance|self-employed|internship|apprenticeship|vollzeit|teilzeit)$/i;

const textsOf = (passages: readonly Passage[]) => passages.map(({ text }) => text);
const described = ({ period, lines }: Entry) => ({ dates: period?.written, description: textsOf(lines).join("\n") });
const isProfileLink = ({ text }: Detail) => /linkedin\.com\//i.test(text);

/** On a profile the headline stands there, also one that names no trade: "Numbers with heart". */
function lineUnderName({ person: { name }, headings, unplaced }: Reading): string | undefined {
  const [above = -1, below = 0] = [name?.from[0], headings[0]?.from[0]];
  return unplaced.find(({ from: [line = 0] }) => line > above && line < below)?.text;
}

/** A profile gives headline and town a line each: "Warehouse Supervisor | Next: Manager", "Leeds, England, United Kingdom". */
function wholeLine(passage: Passage | null, { lines, person }: Reading): string | undefined {
  const { name, headline, place, details } = person;
  const isContact = ({ kind, text }: Detail) =>
    /^(?:email|phone)$/.test(kind) || (kind === "address" && /\d/.test(text));
  const others = [name, headline, place, ...details.filter(isContact)];
  const isShared = others.some((other) => other !== passage && other?.from.some((at) => passage?.from.includes(at)));
  return isShared ? passage?.text : passage?.from.map((at) => lines[at]).join(" ");
}

/** The margin of LinkedIn's PDF, then name, headline and town in a paragraph of their own before the first section. */
const MARGIN_FIRST =
  /^((?:Contact|Kontakt|ติดต่อ)\n[\s\S]{1,3000}?\n)\n((?:[^\n]{2,220}\n){2,5})\n?(?=(?:Summary|Zusammenfassung|Info|Experience|Berufserfahrung|สรุป|ประสบการณ์)\n)/;

/** A profile's text as a résumé would have it: the person first, and under headings that the reader knows. */
export const asResume = (text: string) =>
  text
    .trim()
    .replace(/\r\n?/g, "\n")
    .replace(MARGIN_FIRST, "$2\n$1\n")
    .replace(/^Info$/m, "Profil");

/** The profile in the PDF that LinkedIn saves, or in any text that is laid out like a résumé. */
export function profileOfReading(reading: Reading): PlainProfile {
  const { person } = reading;
  const details = (kind: Detail["kind"]) => person.details.filter((detail) => detail.kind === kind);
  const sections = (kind: SectionKind) => reading.sections.filter(({ heading }) => heading.kind === kind);
  const listed = (kind: SectionKind) =>
    sections(kind).flatMap(({ lines, entries }) => [
      ...textsOf(lines),
      ...entries.map(({ title, organisation }) => joined([title, organisation], ", ")),
    ]);
  return filledUp({
    name: person.name?.text,
    headline: wholeLine(person.headline, reading) ?? lineUnderName(reading),
    location: wholeLine(person.place, reading),
    url: details("link").find(isProfileLink)?.text,
    email: details("email")[0]?.text,
    phone: details("phone")[0]?.text,
    website: textsOf(details("link").filter((link) => !isProfileLink(link))).join(", "),
    about: textsOf(reading.summary).join("\n"),
    experience: reading.roles.map((role) => ({
      title: role.title,
      company: role.organisation,
      employmentType: role.notes.find((note) => EMPLOYMENT_TYPE.test(note)),
      location: role.place,
      ...described(role),
    })),
    education: reading.education.map((study) => ({
      school: study.organisation,
      degree: study.title,
      field: study.notes.join(", "),
      ...described(study),
    })),
    projects: sections("projects").flatMap(({ lines, entries }) => [
      ...textsOf(lines).map((title) => ({ title })),
      ...entries.map((project) => ({ title: project.title || project.organisation, ...described(project) })),
    ]),
    certifications: textsOf(reading.certificates).map((name) => ({ name })),
    skills: textsOf(reading.skills),
    languages: reading.languages.map(({ text, level }) =>
      level && !text.includes(level) ? `${text} (${level})` : text,
    ),
    publications: listed("publications"),
    awards: listed("awards"),
    volunteering: listed("volunteering"),
  });
}
