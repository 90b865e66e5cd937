/**
 * Every address the client knows. All of them default to the page's own origin; a deployment that keeps its
 * functions elsewhere sets the origins when it builds.
 */
const pageOrigin = typeof location === "undefined" ? "" : location.origin;
const webOrigin = import.meta.env.VITE_WEB_ORIGIN || pageOrigin;
const functionsOrigin = import.meta.env.VITE_FUNCTIONS_ORIGIN || webOrigin;

export const settings = {
  /** Where the product's pages, its sign-in service and its meetings live. */
  webOrigin,
  /** Where the three functions live. */
  functionsOrigin,
  workspaceFunction: `${functionsOrigin}/functions/v1/merkavo-cv`,
  atsFunction: `${functionsOrigin}/functions/v1/merkavo-ats`,
  jobsFunction: `${functionsOrigin}/functions/v1/merkavo-jobs`,
  signInService: `${webOrigin}/zm-auth`,
  meetingService: `${webOrigin}/zm-meet`,
  /** Who books meetings with Odalie, as texts call it, and where its public pages are. */
  bookingName: import.meta.env.VITE_BOOKING_NAME || "Zelmora",
  /** It then knows nothing of what is changed here: its widget tells of new meetings only. */
  isBookedOutside: Boolean(import.meta.env.VITE_BOOKING_WIDGET),
  bookingOrigin: import.meta.env.VITE_BOOKING_ORIGIN || `${webOrigin}/zm-cal`,
  /** The script of its widget. The backend stands in for such a service. */
  ZMV_CAL_EMBED: import.meta.env.VITE_BOOKING_WIDGET || `${webOrigin}/zelmora/booking-widget.js`,
  /** Where people sign in to their mailbox. */
  mailSignInOrigins: {
    GMAIL: import.meta.env.VITE_GMAIL_SIGN_IN_ORIGIN || "https://accounts.google.com",
    OUTLOOK: import.meta.env.VITE_OUTLOOK_SIGN_IN_ORIGIN || "https://login.microsoftonline.com",
  },
  appPath: "/zelmora/",
  /** The custom scheme under which the installed app receives its deep links. */
  appScheme: import.meta.env.VITE_APP_SCHEME || "app.zelmora.client",
} as const;
