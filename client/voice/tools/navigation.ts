import { signedIn } from "../../access/session/session";
import { send } from "../../common/events";
import { zmvVisible } from "../page/geometry";
import { writtenFace } from "../page/names";
import { refusal, type Tools, textIn, toldBoth } from "./tool";
import { whenShown } from "./when-shown";

interface Screen {
  route: string;
  signedOut: string;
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
  signedOut: "Sign in before opening this page.",
  unavailable: "This page cannot be opened from here.",
  opened: "The page is open.",
  missed: "The page did not appear. Open it from the Zelmora menu.",
};

const PAGES: Readonly<Record<string, Screen>> = {
  matches: {
    ...ANY_PAGE,
    route: "dashboard",
    find: () => [...document.querySelectorAll(".page h1")].find((title) => /job matches/i.test(writtenFace(title))),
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
  if (!signedIn()) return refusal(signedOut);
  if (!window.ZMAppNavigate) return refusal(unavailable);
  window.ZMAppNavigate(route);
  const isShown = await whenShown(find);
  return isShown ? { ok: true, opened: true, verifiedVisible: true, ...toldBoth(opened) } : refusal(missed);
}

export const navigationTools = {
  open_documents: () => open(DOCUMENTS),
  open_account_settings: () => open(ACCOUNT),
  open_page(args) {
    const page = PAGES[textIn(args, "page")];
    return page ? open(page) : refusal(ANY_PAGE.unavailable);
  },
} satisfies Tools;
