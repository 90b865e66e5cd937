/** What stands in each table of people's work, as they would call it. */
const KINDS: Record<string, string> = {
  resumes: "Resumes",
  cards: "Evidence cards",
  documents: "Documents",
  tailoring_runs: "Tailored resumes",
  designs: "Saved designs",
  job_matches: "Job matches",
  job_bookmarks: "Saved jobs",
  job_favorites: "Saved jobs",
  own_job_descriptions: "Added job postings",
  job_applications: "Jobs applied for",
  opportunities: "Applications",
  linkedin_profiles: "LinkedIn profiles",
  voice_calls: "Calls with Odalie",
  voice_bookings: "Meetings with Odalie",
  files: "Uploaded files",
  // What we noted or made on the way to the others.
  answered_requests: "Other data",
  application_rescues: "Other data",
  ats_runs: "Other data",
  builds: "Other data",
  evidences: "Other data",
  job_pick_rounds: "Other data",
  linkedin_audits: "Other data",
  linkedin_drafts: "Other data",
  model_calls: "Other data",
  model_wordings: "Other data",
  originals: "Other data",
  readings: "Other data",
  recognised_texts: "Other data",
  screening_versions: "Other data",
  sent_agent_emails: "Other data",
  stand_in_mails: "Other data",
  tailoring_answers: "Other data",
  voice_rooms: "Other data",
};

const nameOf = (table: string) => table.replace(/^merkavo_/, "").replaceAll("_", " ");

/** How much there was of each kind, from the rows of each table. */
export function kindsOfWork(rows: Record<string, number>): [kind: string, count: number][] {
  const counts = new Map(Object.values(KINDS).map((kind) => [kind, 0]));
  for (const [table, count] of Object.entries(rows)) {
    const kind = KINDS[table] ?? nameOf(table);
    counts.set(kind, (counts.get(kind) ?? 0) + count);
  }
  return [...counts].filter(([, count]) => count > 0);
}
