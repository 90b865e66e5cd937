/*
 * Assembles the phone features at page start and hands them to the page as `window.ZMMobile`.
 * Network, capture and sign-in are set up at once, while whatever touches the page's body or
 * listens to the shell waits for `DOMContentLoaded`. Without a shell the same object exists, but
 * links out and shell events are left alone. Sign-in links from the shell, the launch address and
 * the e-mail button all run through `openAuthLink`.
 */
import { session } from "../../common/storage";
import { followBackButton } from "./back-button";
import { beforeProcessing } from "./consent";
import { offerEmailLinks } from "./email-link-button";
import { wrapCapture, wrapFetch } from "./network";
import { noticeFailure } from "./notice";
import { watchConnection } from "./offline-banner";
import { addFooter } from "./page-footer";
import { findPhoneShell, type PhoneShell } from "./phone-shell";
import { followAuthLink, startProviderSignIn } from "./provider-sign-in";
import { installRandomUuid } from "./random-uuid";
import { wrapRoadsOut } from "./roads-out";
import { openSecureStore } from "./secure-store";
import { SHARED_FILES, shareFile } from "./share-file";

const LAUNCH_KEY = "mobile_launch_link";

/** Defines `ZMMobile` and puts the consent and the phone's roads around what the browser offers. */
export function startPhoneBridge(): void {
  const shell = findPhoneShell();
  const store = openSecureStore(shell);
  // In a plain browser the query may name the platform; a missing or empty name gives "ios".
  const platform = shell?.platform ?? (new URLSearchParams(location.search).get("platform") || "ios");
  let isOpeningLink = false;

  async function openAuthLink(text: string): Promise<void> {
    // Stays set for the whole exchange, so that the app's return to the front does not boot the
    // sign-in state beside it. A failed link clears it too, or later returns would be ignored.
    isOpeningLink = true;
    try {
      location.replace(await followAuthLink(shell, store, text));
    } finally {
      isOpeningLink = false;
    }
  }

  installRandomUuid();
  window.ZMMobile = {
    platform,
    native: Boolean(shell),
    session: { get: () => store.read("session"), set: (value) => store.write("session", value) },
    signIn: (provider, { link = false } = {}) => noticeFailure(startProviderSignIn(shell, store, provider, link)),
    openAuthLink,
    beforeProcessing,
    downloadFile: (file, name) => shareFile(shell, file, name),
  };
  wrapFetch(Boolean(shell));
  wrapCapture();
  if (shell) {
    document.documentElement.dataset.phone = platform;
    wrapRoadsOut(shell);
  }

  // The bridge must start before this event; afterwards none of these steps would run.
  document.addEventListener("DOMContentLoaded", () => {
    addFooter(platform, store);
    watchConnection();
    offerEmailLinks(openAuthLink);
    if (shell) followShell(shell, openAuthLink, () => isOpeningLink);
  });
}

/** The shell names its launch link as long as it runs, also to the page that the link has already opened. */
function isNewLaunch(url: string): boolean {
  // Kept for the session and written before the link is opened. The page that the link leads to
  // gets the same launch address, finds it here and does not open it again, which would otherwise
  // go round without end.
  const isNew = session.readText(LAUNCH_KEY) !== url;
  session.writeText(LAUNCH_KEY, url);
  return isNew;
}

/**
 * `isOpeningLink` comes as a function because its answer changes after the listeners are set.
 */
function followShell(shell: PhoneShell, openLink: (text: string) => Promise<void>, isOpeningLink: () => boolean): void {
  const { App, Filesystem } = shell;
  App.addListener("appUrlOpen", ({ url }) => noticeFailure(openLink(url)));
  noticeFailure(
    App.getLaunchUrl().then((launch) => (launch && isNewLaunch(launch.url) ? openLink(launch.url) : undefined)),
  );
  App.addListener("appStateChange", ({ isActive }) => {
    if (isActive && !isOpeningLink()) void window.ZMAuth?.boot(true);
  });
  followBackButton(shell);
  Filesystem.rmdir(SHARED_FILES).catch(() => {}); // nothing was shared yet
}
