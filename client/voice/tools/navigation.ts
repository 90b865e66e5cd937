/*
 * Opens screens of the app for the model and reports success once the screen's own element has
 * been found, not merely after navigating. Each `Screen` record holds a route, a way to find that
 * element and the sentences for each outcome, and `open` runs them all through the same steps. A
 * job search additionally writes its words to the address before the page opens. The last tool
 * does not navigate: it reads the job advert that is already on screen.
 */
import { signedIn } from "../../access/session/session";
import { send } from "../../common/events";
import { EMPTY_FILTERS, writeFiltersToUrl } from "../../jobs/filters/address";
import { closeResumePlayer } from "../draft/player";
import { zmvVisible } from "../page/geometry";
import { writtenFace } from "../page/names";
import { refusal, type Tools, textIn, toldBoth, toldOdalie } from "./tool";
import { whenShown } from "./when-shown";

const LONGEST_ADVERT = 12_000;

interface Screen {
  route: string;
  /** Where only signed-in people have one. */
  signedOut?: string;
  unavailable: string;
  /** The element that shows it is there. */
  find(): Element | undefined;
  opened: string;
  missed: string;
}

const DOCUMENTS: Screen = {
  route: "career",
  signedOut: "Sign in before opening your documents.",
  unavailable: "The documents screen is not available in this Zelmora shell.",
  // Not a mere lookup: each run asks for the outputs tab before it searches. The route is shared
  // with `contact`, so the current step's written words decide whether this is the right place.
  find() {
    // The career screen hears it only once it is there.
    send("zm:career-tab", { tab: "outputs" });
    const steps = [...document.querySelectorAll(".ce-wrap .ce-stop.cur")];
    return steps.find((step) => /deliverables/i.test(writtenFace(step)) && zmvVisible(step));
  },
  opened: "Your Deliverables documents screen is visibly open.",
  missed: "Your documents screen did not appear on screen. Open All tools, then Deliverables from the Zelmora menu.",
};

const ACCOUNT: Screen = {
  route: "account",
  signedOut: "Sign in before opening account settings.",
  unavailable: "The account screen is not available in this Zelmora shell.",
  find: () => [...document.querySelectorAll(".app-shell :is(.ac-h1, .ac-wrap, [data-zm-account])")].find(zmvVisible),
  opened: "The signed-in account settings screen is visibly open.",
  missed: "Account settings did not appear on screen. Open Account from the Zelmora menu.",
};

const ANY_PAGE = {
  unavailable: "This page cannot be opened from here.",
  opened: "The page is open.",
  missed: "The page did not appear. Open it from the Zelmora menu.",
};

const PAGES: Readonly<Record<string, Screen>> = {
  matches: {
    ...ANY_PAGE,
    route: "dashboard",
    // The heading's words are checked because `.page h1` alone would also match the jobs page.
    find: () => [...document.querySelectorAll(".page h1")].find((title) => /job matches/i.test(writtenFace(title))),
  },
  jobs: {
    ...ANY_PAGE,
    route: "jobs",
    find: () => [...document.querySelectorAll(".page h1")].find((title) => /open roles/i.test(writtenFace(title))),
  },
  generator: {
    ...ANY_PAGE,
    route: "generator",
    find: () => [...document.querySelectorAll(".zmb-build")].find(zmvVisible),
  },
  contact: {
    ...ANY_PAGE,
    route: "career",
    find() {
      // With all tools open it is a step of its own; the guided way comes to it.
      send("zm:career-tab", { tab: "vault" });
      return [...document.querySelectorAll(".ce-wrap, .wz-wrap")].find(zmvVisible);
    },
  },
};

async function open({ route, signedOut, unavailable, find, opened, missed }: Screen): Promise<object> {
  // Both refusals come before anything is closed or moved, so a refused request leaves the screen
  // as it was.
  if (signedOut && !signedIn()) return refusal(signedOut);
  if (!window.ZMAppNavigate) return refusal(unavailable);
  // Neither the editor, whose draft is kept, nor the talk may lie over the page.
  closeResumePlayer();
  send("zm-odalie-aside");
  window.ZMAppNavigate(route);
  const isShown = await whenShown(find);
  // The `opened` key exists on success alone; `openSearch` relies on that to tell the two outcomes
  // apart.
  return isShown ? { ok: true, opened: true, verifiedVisible: true, ...toldBoth(opened) } : refusal(missed);
}

/** The search reads the address when its page opens, and hears of another one when it is open already. */
async function openSearch(page: Screen, search: string): Promise<object> {
  // Starts from the empty filters, so filters from an earlier search do not narrow this one.
  writeFiltersToUrl({ ...EMPTY_FILTERS, q: search }, "recent");
  const outcome = await open(page);
  send("zm:job-search", { search });
  if (!("opened" in outcome)) return outcome;
  const note = toldOdalie(
    "The job search is open with these words. What it finds is not known yet: do not say that there are jobs.",
  );
  // `note` is spread last and replaces the one from `open`. The new note is registered as meant
  // for Odalie, so `isForPeople` is false for it.
  return { ...outcome, ...note };
}

export const navigationTools = {
  open_documents: () => open(DOCUMENTS),
  open_account_settings: () => open(ACCOUNT),
  open_page(args) {
    const page = PAGES[textIn(args, "page")];
    const search = textIn(args, "search");
    // Search words count for the jobs page alone. With other pages they are ignored, and without
    // words the jobs page opens with its address untouched.
    if (page && page === PAGES.jobs && search) return openSearch(page, search);
    return page ? open(page) : refusal(ANY_PAGE.unavailable);
  },
  read_job_advert() {
    const title = document.querySelector(".drawer h2")?.textContent;
    const lines = [...document.querySelectorAll(".drawer-salary, .drawer-text > *")].map(
      ({ textContent }) => textContent,
    );
    if (!title || !lines.length) return refusal("No job is open on the screen.");
    const place = document.querySelector(".drawer-place")?.textContent?.trim();
    // Salary and text blocks are joined in page order, and whatever lies beyond the limit is
    // dropped without a mark. An empty or absent place adds no key at all.
    return { ok: true, title, text: lines.join("\n").slice(0, LONGEST_ADVERT), ...(place && { place }) };
  },
} satisfies Tools;
