import type { Cooldown } from "../../core/contract/builder";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { earlierBuiltAt } from "../store/builds";

const COOLDOWN_MS = 30 * 60_000;
/** In one cooldown: whoever chose the wrong language or began with an empty page can set that right at once. */
const MOST_BUILDS = 3;

/** It is the account's, not the device's: the next person at a library's computer does not wait. */
export async function cooldownOf({ services, ownerKey }: Owner): Promise<{ cooldown?: Cooldown }> {
  const first = await earlierBuiltAt(services.database, ownerKey, MOST_BUILDS - 1);
  const nextAt = first && new Date(first.getTime() + COOLDOWN_MS);
  return nextAt && nextAt > services.now() ? { cooldown: { nextAt: nextAt.toISOString() } } : {};
}

export async function refuseWhileCooling(owner: Owner): Promise<void> {
  const { cooldown } = await cooldownOf(owner);
  if (!cooldown) return;
  throw new Refusal(429, "You can build 3 resumes in 30 minutes. Those you already made stay open.", {
    code: "generation_cooldown",
    cooldown,
  });
}
