import { inviteIn } from "../common/meeting-links";
import { isRecord, local } from "../common/storage";
import { rewriteAddress, withoutFragment } from "./address";

const KEY = "zm_meeting_invite";
const KEPT_MS = 43_200_000;

interface KeptInvite {
  invite: string;
  until: number;
}

const isKeptInvite = (value: unknown): value is KeptInvite =>
  isRecord(value) && typeof value.invite === "string" && typeof value.until === "number";

/** Takes a meeting invitation out of the address and keeps it for half a day; otherwise gives the kept one. */
export function zmCaptureMeetingInvite(): string {
  const address = new URL(location.href);
  const invite = inviteIn(address);
  if (invite) {
    local.writeJson(KEY, { invite, until: Date.now() + KEPT_MS });
    rewriteAddress(withoutFragment(address));
    return invite;
  }
  const kept = local.readJson(KEY, isKeptInvite);
  if (kept && kept.until > Date.now()) return kept.invite;
  local.remove(KEY);
  return "";
}

export const ZMMeetingInvite = { read: zmCaptureMeetingInvite, clear: () => local.remove(KEY) };
