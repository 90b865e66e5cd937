import { useEffect } from "react";
import { ZMAuth } from "../access/auth";
import { takeWaitingWork, type WaitingWork } from "../common/auth-return";
import { send } from "../common/events";
import { isRecord, local } from "../common/storage";
import { useFetched } from "../common/surface";
import { type Errands, rewriteAddress, type SignInLink } from "./address";
import type { RouteId } from "./routes";

const TALK_AFTER_MS = 300;
const DESKTOP_KEY = "zm_desktop_req";
const DESKTOP_VALID_MS = 900_000;

export interface AppStart {
  route: RouteId;
  /** What the address asked for when the page was opened. */
  signInLink: SignInLink | null;
  errands: Errands;
}

interface DesktopRequest {
  req: string;
  until: number;
}

const isDesktopRequest = (value: unknown): value is DesktopRequest =>
  isRecord(value) && typeof value.req === "string" && typeof value.until === "number";

/** The desktop app waits for this sign-in: its request is taken once and followed while it is fresh. */
function continueDesktopRequest(): void {
  const kept = local.readJson(DESKTOP_KEY, isDesktopRequest);
  local.remove(DESKTOP_KEY);
  if (kept && kept.until > Date.now()) {
    location.assign(`${ZMAuth.base}/oauth/continue?req=${encodeURIComponent(kept.req)}`);
  }
}

/**
 * What an opened address starts once the app is on screen. The order matters: the forced session read comes before the
 * ordinary one, which then shares it, and a desktop request is kept before anybody counts as signed in.
 */
export function useStartWork({
  start,
  accountId,
  afterProvider,
}: {
  start: AppStart;
  accountId: string | undefined;
  afterProvider: (waiting: WaitingWork, isNew: boolean) => void;
}): void {
  // The request is an event: it waits for the sheet that listens to it.
  const OdalieSheet = useFetched("OdalieSheet", start.errands.talk);
  useEffect(() => {
    if (!start.errands.talk || !OdalieSheet) return;
    const timer = setTimeout(() => send("zm-open-odalie"), TALK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [start, OdalieSheet]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: errands are run once, when the app starts
  useEffect(() => {
    const { desktop, signedIn } = start.errands;
    if (signedIn) {
      // Before anybody counts as signed in: then the screens take up what is theirs.
      const waiting = takeWaitingWork();
      void ZMAuth.boot(true).then(({ account }) => account && afterProvider(waiting, signedIn === "new"));
    }
    if (desktop) local.writeJson(DESKTOP_KEY, { req: desktop, until: Date.now() + DESKTOP_VALID_MS });
  }, []);

  useEffect(() => {
    if (accountId) continueDesktopRequest();
  }, [accountId]);

  useEffect(() => {
    void ZMAuth.boot().then(() => {
      // A mailed token must not stay in the address, where it is copied and kept in the history.
      if (start.signInLink?.token) rewriteAddress(new URL(location.pathname, location.origin));
    });
  }, [start]);
}
