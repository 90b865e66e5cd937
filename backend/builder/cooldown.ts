import type { Cooldown } from "../../core/contract/builder";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { lastBuiltAt } from "../store/builds";

const COOLDOWN_MS = 30 * 60_000;

/** It is the account's, not the device's: the next person at a library's computer does not wait. */
export async function cooldownOf({ services, ownerKey }: Owner): Promise<{ cooldown?: Cooldown }> {
  const last = await lastBuiltAt(services.database, ownerKey);
  const nextAt = last && new Date(last.getTime() + COOLDOWN_MS);
  return nextAt && nextAt > services.now() ? { cooldown: { nextAt: nextAt.toISOString() } } : {};
}

export async function refuseWhileCooling(owner: Owner): Promise<void> {
  const { cooldown } = await cooldownOf(owner);
  if (!cooldown) return;
  throw new Refusal(429, "You can build one resume every 30 minutes. Those you already made stay open.", {
    code: "generation_cooldown",
    cooldown,
  });
}
