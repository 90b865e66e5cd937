/**
 * Keeps the closed list of screens with their page texts, and decides which screen opens first.
 * The route type is derived from the id list, so a new id does not compile until the record below
 * has texts for it. The guards test strings from addresses and storage against the same lists at
 * run time. "signin" stands among the screens and among the sign-in views, so the order in which a
 * caller asks the two guards decides how it is treated; navigation asks for the view first.
 */
const ROUTE_IDS = [
  "home",
  "jobs",
  "upload",
  "dashboard",
  "career",
  "oneclick",
  "generator",
  "signin",
  "account",
  "admin",
  "meeting",
] as const;

export type RouteId = (typeof ROUTE_IDS)[number];

interface RouteText {
  title: string;
  description: string;
}

/** What search engines and browser tabs say of each route. */
export const ZM_ROUTES: Record<RouteId, RouteText> = {
  home: {
    title: "Free resume check with ATS score | Zelmora",
    description:
      "Check your resume in seconds, see what to improve first and turn it into an ATS resume, a recruiter resume and LinkedIn text built from facts you confirm.",
  },
  jobs: {
    title: "Jobs matched to your resume | Zelmora",
    description: "Browse open roles and see how well each one fits your skills, seniority and location.",
  },
  upload: {
    title: "ATS check: how application systems read your resume | Zelmora",
    description:
      "Check your resume the way an applicant tracking system reads it, see what to fix first, and score it against open jobs.",
  },
  dashboard: {
    title: "Your job matches and ATS readiness | Zelmora",
    description: "Your scored job matches with matched skills, missing keywords and the reasons each role fits.",
  },
  career: {
    title: "Build your application package | Zelmora",
    description:
      "Guided steps from your resume to confirmed evidence, an ATS resume, a recruiter resume and LinkedIn updates.",
  },
  oneclick: {
    title: "One-click resume from your old CV | Zelmora",
    description: "Drop the resume you already have and get a rewritten, laid-out one in a single press.",
  },
  generator: {
    title: "Resume generator: write and design it | Zelmora",
    description: "Write a resume from a file or an empty page, edit every section and choose any design.",
  },
  signin: {
    title: "Sign in | Zelmora",
    description: "Sign in to Zelmora to pick up your evidence, documents and matches on any device.",
  },
  account: {
    title: "Your account | Zelmora",
    description: "Your details, what your role lets you do, your files and how to delete everything.",
  },
  admin: { title: "Admin | Zelmora", description: "Accounts, roles and resets for the administrators of Zelmora." },
  meeting: {
    title: "Your Odalie meeting | Zelmora",
    description: "Join your scheduled private Odalie video meeting.",
  },
};

/** Kept out of search engines. */
export const ZM_PRIVATE_ROUTES: readonly RouteId[] = ["account", "admin", "signin", "meeting"];

/** Sign-in views that can be asked for like routes; they open over the current one. */
export const ZM_AUTH_ROUTES = ["signin", "confirm", "reset", "forgot", "signinLink"] as const;

export type AuthView = (typeof ZM_AUTH_ROUTES)[number];

export function isRoute(value: string | null): value is RouteId {
  // The cast widens the tuple to plain strings, because its own includes would accept only a
  // RouteId. The match is exact: null, an empty string and "Jobs" are all refused.
  return value !== null && (ROUTE_IDS as readonly string[]).includes(value);
}

export function isAuthView(value: string | null): value is AuthView {
  return value !== null && (ZM_AUTH_ROUTES as readonly string[]).includes(value);
}

/**
 * Falls through from the strongest hint to the weakest: the address, a meeting link, the
 * remembered screen, then a default. An unknown name counts as no hint, so asked "shop" with
 * remembered "career" and no meeting link gives "career".
 */
export function firstRoute(known: {
  asked: string | null;
  meetingLink: boolean;
  remembered: string | null;
  hasProfile: boolean;
}): RouteId {
  // The sign-in lies over a screen, and has none of its own.
  if (isRoute(known.asked) && known.asked !== "signin") return known.asked;
  if (known.meetingLink) return "meeting";
  // A meeting opens from its address or link and not from memory; useNavigation does not store it
  // either.
  if (isRoute(known.remembered) && known.remembered !== "meeting") return known.remembered;
  return known.hasProfile ? "jobs" : "home";
}
