/** What the banner tells in turn. `ready` is told to those who have evidence already. */
export const ED_SLIDES = [
  {
    id: "resume_view",
    picture: "evidence-resume",
    title: "See your resume the way hiring software sees it",
    body: "Understand what Zelmora can detect and prove from your resume.",
    action: "See My Evidence",
    ready: {
      title: "Your Evidence is ready — find jobs that match it",
      body: "Search jobs using skills and experience confirmed in your Evidence.",
    },
  },
  {
    id: "job_matching",
    picture: "evidence-jobs",
    title: "Find jobs that match your real experience",
    body: "Discover roles aligned with the skills and experience your resume supports.",
    action: "Explore Evidence Matching",
    ready: {
      title: "Your confirmed skills can guide job discovery",
      body: "Explore roles using the strongest signals in your Evidence.",
    },
  },
  {
    id: "gap_analysis",
    picture: "evidence-gaps",
    title: "Know what's helping — and what's missing",
    body: "See strong signals, weak claims and what a recruiter may not understand.",
    action: "See What Evidence Finds",
    ready: {
      title: "See the gaps your Evidence uncovered",
      body: "Review weak or missing details before your next application.",
    },
  },
  {
    id: "evidence_tools",
    picture: "evidence-tools",
    title: "Turn Evidence into action",
    body: "Use it across job search, ATS analysis, resumes and applications.",
    action: "Discover Evidence Tools",
    ready: {
      title: "Put your Evidence to work",
      body: "Carry confirmed facts into your resume and application tools.",
    },
  },
] as const;

/**
 * Derived from the table, so a new story adds its id here by itself, and a misspelt id fails to
 * compile wherever a StoryId is expected. This rests on the `as const` above: without it each id
 * would widen to string, and the type would accept any text. The preview modal passes the id on to
 * edTrack, so renaming one also changes the name under which its presses are reported.
 */
export type StoryId = (typeof ED_SLIDES)[number]["id"];
