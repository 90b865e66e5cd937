/** One job board of the catalogue. */
export interface JobSource {
  /**
   * The key in `SOURCES`, so it must be unique: of two rows with one id the later would replace
   * the earlier. It must not be a plain whole number either, since JavaScript puts such keys
   * before all others and the order of the rows would be lost.
   */
  id: string;
  label: string;
  /** The board's colour, a small dot beside its label. */
  dot: string;
  /**
   * Optional: some rows belong to no group, so code that sorts boards by group needs a place for
   * those without one.
   */
  group?: "Remote" | "ATS" | "Worldwide" | "APAC" | "Europe";
  /** What the board lists. */
  region?: string;
  /**
   * The address that the text in `attribution` links to, so a row with an attribution needs a
   * website as well. A website may also stand without one.
   */
  website?: string;
  /** Text of the link to the board, where the board asks for one. */
  attribution?: string;
  /** Switched off; its note says why. */
  disabled?: boolean;
  /**
   * Not a sign that a board is off: a row can have a note, such as the need for an API key, and
   * still be switched on. Only `disabled` tells.
   */
  note?: string;
}

/**
 * Only the text of a note. It switches nothing off by itself, so the rows that use it set
 * `disabled` as well.
 */
const PUBLIC_ONLY = "Disabled: free public APIs only";
const PARTNER_ONLY = "Partner API required";
/**
 * Spread into rows that share both values. `as const` keeps the group as the literal "Remote"; as
 * a plain string it would not fit the union in `JobSource`. What a row sets after the spread wins
 * over it.
 */
const REMOTE = { group: "Remote", region: "Remote, worldwide" } as const;

/**
 * The order here is the order in `SOURCES`, so moving a row moves the board in the lists. Rows
 * that are switched off are carried over too, and whoever reads `SOURCES` has to check `disabled`.
 */
const ROWS: readonly JobSource[] = [
  {
    id: "remotefirstjobs",
    label: "Remote First Jobs",
    dot: "#0369a1",
    group: "Remote",
    region: "Worldwide remote listings",
    website: "https://remotefirstjobs.com",
  },
  {
    id: "remotejobs",
    label: "RemoteJobs.org",
    dot: "#0f766e",
    group: "Remote",
    region: "Worldwide listings, English",
    website: "https://remotejobs.org",
    attribution: "Powered by RemoteJobs.org",
  },
  { id: "lever", label: "Lever", dot: "#5b5bd6" },
  { id: "greenhouse", label: "Greenhouse", dot: "#2f9e6b" },
  { id: "remotive", label: "Remotive", dot: "#2aa1b3" },
  { id: "adzuna", label: "Adzuna", dot: "#c98a1a", disabled: true, note: PUBLIC_ONLY },
  { id: "jsearch", label: "JSearch", dot: "#6b7280", disabled: true, note: PUBLIC_ONLY },
  { id: "ashby", label: "Ashby", dot: "#7c3aed", group: "ATS" },
  { id: "teamtailor", label: "Teamtailor", dot: "#0f766e", group: "ATS", note: "API key required" },
  { id: "smartrecruiters", label: "SmartRecruiters", dot: "#2563eb", group: "ATS" },
  { id: "recruitee", label: "Recruitee", dot: "#db2777", group: "ATS" },
  { id: "bamboohr", label: "BambooHR", dot: "#16a34a", group: "ATS" },
  {
    id: "personio",
    label: "Personio",
    dot: "#0d9488",
    group: "ATS",
    region: "German and English employer listings",
  },
  { id: "gem", label: "Gem", dot: "#7c3aed", group: "ATS" },
  {
    id: "workable",
    label: "Workable",
    dot: "#2563eb",
    group: "Worldwide",
    region: "Recent English and German listings",
  },
  {
    id: "usajobs",
    label: "USAJOBS",
    dot: "#1d4ed8",
    group: "Worldwide",
    region: "US federal jobs",
    website: "https://www.usajobs.gov",
    attribution: "Jobs by USAJOBS",
  },
  {
    id: "reed",
    label: "Reed",
    dot: "#c2410c",
    group: "Worldwide",
    region: "UK jobs",
    website: "https://www.reed.co.uk",
  },
  { id: "mycareersfuture", label: "MyCareersFuture", dot: "#dc2626", group: "APAC" },
  { id: "jobthai", label: "JobThai", dot: "#e11d48", group: "APAC" },
  {
    id: "arbeitnow",
    label: "Arbeitnow",
    dot: "#0e7490",
    group: "Europe",
    region: "Germany and Europe",
    website: "https://www.arbeitnow.com",
  },
  { id: "themuse", label: "The Muse", dot: "#b45309", group: "Worldwide", region: "Every industry, worldwide" },
  { id: "landingjobs", label: "Landing.jobs", dot: "#4338ca", group: "Europe", region: "Europe" },
  { id: "remoteok", label: "Remote OK", dot: "#be123c", ...REMOTE },
  { id: "jobicy", label: "Jobicy", dot: "#15803d", ...REMOTE, website: "https://jobicy.com" },
  { id: "himalayas", label: "Himalayas", dot: "#0369a1", ...REMOTE, website: "https://himalayas.app" },
  { id: "workingnomads", label: "Working Nomads", dot: "#a16207", ...REMOTE },
  { id: "weworkremotely", label: "We Work Remotely", dot: "#374151", ...REMOTE },
  { id: "jobstreet", label: "JobStreet", dot: "#9ca3af", group: "APAC", disabled: true, note: PARTNER_ONLY },
  { id: "jobsdb", label: "JobsDB", dot: "#9ca3af", group: "APAC", disabled: true, note: PARTNER_ONLY },
];

/** The job boards by their id, in the order in which lists show them. */
export const SOURCES: Readonly<Record<string, JobSource>> = Object.fromEntries(ROWS.map((row) => [row.id, row]));
