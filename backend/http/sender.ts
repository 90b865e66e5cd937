import { isIPv6 } from "node:net";
import type { Context } from "hono";
import type { Settings } from "../settings";
import { addressOf } from "./local-visit";

/** Whom work is counted against. Anybody can invent an anonymous key, so the network always counts too. */
export interface Sender {
  network: string;
  ownerKey: string | null;
  isSignedIn: boolean;
}

/** The visitor's address; of an IPv6 address the first half, since every household chooses the second freely. */
export function networkOf(c: Context, settings: Settings): string {
  const address = addressOf(c, settings);
  if (!isIPv6(address) || address.includes(".")) return address;
  const [head = [], tail = []] = address.split("::").map((side) => side.split(":").filter(Boolean));
  return [...head, ...Array(8 - head.length - tail.length).fill("0"), ...tail].slice(0, 4).join(":");
}

export function senderOfAccount(c: Context, ownerKey: string) {
  return { network: c.get("intake").network, ownerKey, isSignedIn: true } satisfies Sender;
}
