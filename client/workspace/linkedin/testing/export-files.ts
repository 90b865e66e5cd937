import { strToU8, zipSync } from "fflate";

export const PROFILE_CSV = `First Name,Last Name,Birth Date,Headline,Summary,Industry,Geo Location
Rafael,Duarte,"Mar 3, 1985",Operations Manager at Porto Cargo,I keep goods and people moving.,Logistics,"Porto, Portugal"`;

const POSITIONS = [
  "Company Name,Title,Description,Location,Started On,Finished On",
  'Porto Cargo,Operations Manager,"Runs 3 terminals, day and night.",Porto,Apr 2019,',
  "Atlantic Fruits,Warehouse Clerk,,Matosinhos,Jun 2009,Jan 2014",
];

/** The tables of a data export with the first `roles` of its positions. */
export const exportTables = (roles = 2) => ({
  "Profile.csv": PROFILE_CSV,
  "Positions.csv": POSITIONS.slice(0, roles + 1).join("\n"),
  "Skills.csv": "Name\nSAP\nTeam Leadership",
});

export function zipOf(entries: Record<string, string>): Uint8Array<ArrayBuffer> {
  // The copy is of this realm's Uint8Array, which the packer tells from a folder by its class.
  return zipSync(
    Object.fromEntries(Object.entries(entries).map(([path, text]) => [path, new Uint8Array(strToU8(text))])),
  );
}
