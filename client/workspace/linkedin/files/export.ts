// LinkedIn's data export, a ZIP of CSV tables or Profile.csv alone, read on the device.
import { type LinkedInExport, LONGEST_FIELD, MOST_ENTRIES } from "../../../../core/contract/linkedin";
import { profileOfExport } from "../../../../core/evidence/linkedin/from-export";
import { recordOf } from "../../../../core/evidence/linkedin/profile";
import { ceLiProfileText } from "../../../../core/evidence/linkedin/profile-text";
import { joined } from "../../../../core/text/joined";
import { zippedTexts } from "../../../intake/zip";
import { type CsvRecord, ceCsvObjects } from "./csv";

/**
 * Shared by the limits on archive size, file size, rows, cell length and, in readProfileFile, the
 * length of the final text.
 */
export const MORE_THAN_A_PROFILE =
  "That file holds far more than a LinkedIn profile. Choose the profile PDF, Profile.csv or the ZIP as LinkedIn made it.";

/** The tables that are read, each with a column by which its header is found. */
const HEADER_KEYS = {
  profile: "headline",
  positions: "title",
  education: "school name",
  skills: "name",
  certifications: "name",
  projects: "title",
  languages: "name",
  volunteering: "role",
};
type Table = keyof typeof HEADER_KEYS;
const TABLES = Object.keys(HEADER_KEYS) as Table[];

/** Of these tables together; messages and connections, which make an export large, are never unpacked. */
const LIMITS = { mostBytes: 1_000_000, mostPackedBytes: 200_000 };

/**
 * The slash put before both sides makes the whole file name count, in any folder and any case:
 * "export/POSITIONS.CSV" is found as positions, but "MyPositions.csv" is not. Other paths give
 * undefined.
 */
const tableAt = (path: string) => TABLES.find((table) => `/${path.toLowerCase()}`.endsWith(`/${table}.csv`));

/**
 * An empty text gives no records, so a table that is not in the archive needs no special case.
 */
function recordsIn(text: string, table: Table): CsvRecord[] {
  // One record more than allowed is asked for, so that an overlong table shows itself without all
  // its rows being turned into records.
  const records = ceCsvObjects(text, HEADER_KEYS[table], MOST_ENTRIES + 1);
  const isLong = (record: CsvRecord) => Object.values(record).some((cell) => cell.length > LONGEST_FIELD);
  if (records.length > MOST_ENTRIES || records.some(isLong)) throw new Error(MORE_THAN_A_PROFILE);
  return records;
}

/**
 * An empty side is dropped with its dash: "" and "2009" give "2009". With both empty the result is
 * undefined rather than "".
 */
const span = (start?: string, end?: string) => joined([start, end], " – ") || undefined;

/**
 * Columns are looked up by their lower-case names, as ceCsvObjects writes them. Rows without what
 * identifies them are dropped: an education row with dates but no school name disappears, while a
 * position needs either a title or a company.
 */
function exportOf(tables: Partial<Record<Table, CsvRecord[]>>, files: string[]): LinkedInExport {
  const { profile = [], positions = [], education = [], projects = [] } = tables;
  // Only the first profile row counts. An archive with positions but no profile row falls back to
  // {}, which leaves these fields undefined.
  const [own = {}] = profile;
  // An empty result becomes [], which flatMap flattens to nothing, so a row without a name leaves
  // no blank item in the list.
  const texts = (table: Table, of: (row: CsvRecord) => string | undefined) =>
    (tables[table] ?? []).flatMap((row) => of(row) || []);
  // "Present" is filled in for a position that has a start but no end: "Apr 2019" becomes "Apr
  // 2019 – Present". Projects get no such ending, so "2020" stays "2020".
  return {
    name: joined([own["first name"], own["last name"]], " ") || undefined,
    headline: own.headline,
    about: own.summary,
    industry: own.industry,
    location: own["geo location"],
    website: own.websites,
    email: own["email address"] || own.email,
    phone: own["phone number"],
    experience: positions
      .filter((row) => row.title || row["company name"])
      .map((row) => ({
        title: row.title,
        company: row["company name"],
        dates: span(row["started on"], row["finished on"] || (row["started on"] && "Present")),
        location: row.location,
        description: row.description,
      })),
    education: education
      .filter((row) => row["school name"])
      .map((row) => ({
        school: row["school name"],
        degree: row["degree name"],
        dates: span(row["start date"], row["end date"]),
      })),
    projects: projects
      .filter((row) => row.title)
      .map((row) => ({
        title: row.title,
        dates: span(row["started on"], row["finished on"]),
        description: row.description,
      })),
    skills: texts("skills", (row) => row.name),
    certifications: texts("certifications", (row) => joined([row.name, row.authority], ", ")),
    languages: texts("languages", ({ name, proficiency }) => (name && proficiency ? `${name} (${proficiency})` : name)),
    volunteering: texts("volunteering", (row) => joined([row.role, row["company name"]], ", ")),
    source: "export",
    readAt: new Date().toISOString(),
    exportFields: profile,
    importCoverage: { files, profileOnly: !positions.length },
  };
}

interface ReadExport {
  text: string;
  profile: LinkedInExport;
}

/**
 * The text is written from the same profile that it travels with, so a ZIP and a lone Profile.csv
 * give text of one layout.
 */
const withText = (profile: LinkedInExport): ReadExport => ({
  profile,
  text: ceLiProfileText(profileOfExport(profile)),
});

/**
 * Unpacks the known tables, parses each within its limits and builds the profile. It throws a
 * sentence meant for the person when the archive is too large, unreadable or without usable
 * records.
 */
export async function ceReadLinkedInZip(file: File): Promise<ReadExport> {
  const archive = await zippedTexts(file, (path) => Boolean(tableAt(path)), LIMITS);
  if (archive === "oversized") throw new Error(MORE_THAN_A_PROFILE);
  if (archive === "unreadable") {
    throw new Error("This file isn't a ZIP LinkedIn created. Download the export again and choose the ZIP.");
  }
  // If a table lies in the archive twice, the first path found wins. An absent table reads as "".
  const textOf = (table: Table) => [...archive].find(([path]) => tableAt(path) === table)?.[1] ?? "";
  const tables = recordOf(TABLES, (table) => recordsIn(textOf(table), table));
  // Records count here, not files: a Profile.csv with nothing but its header is treated as absent.
  // One record in either table is enough to go on.
  if (!tables.profile.length && !tables.positions.length) {
    throw new Error(
      "This ZIP has no Profile.csv or Positions.csv. Use LinkedIn's data export: Settings, Data privacy, Get a copy of your data.",
    );
  }
  return withText(exportOf(tables, [...archive.keys()]));
}

/** Any other table than the profile goes on as its text. */
export async function ceReadLinkedInCsv(file: File): Promise<ReadExport | { text: string; method: "csv" }> {
  // Checked before the file is read into memory.
  if (file.size > LIMITS.mostBytes) throw new Error(MORE_THAN_A_PROFILE);
  const text = await file.text();
  // The row and cell limits apply here to any CSV, also to one that turns out not to be a profile.
  const profile = recordsIn(text, "profile");
  const [own = {}] = profile;
  // The test is for the columns, not their contents, since a record has every column even where
  // the cell is empty. A table with only a header has no first record, so it goes on as text.
  if (!("first name" in own && "summary" in own)) return { text, method: "csv" };
  return withText(exportOf({ profile }, [file.name || "Profile.csv"]));
}
