import { isIPv6 } from "node:net";
import type { Context } from "hono";

/** Whom work is counted against. Anybody can invent an anonymous key, so the network always counts too. */
export interface Sender {
  network: string;
  ownerKey: string | null;
  isSignedIn: boolean;
}

/** Whose turn it is for: an account stands for itself, the anonymous people of a network stand together. */
export const turnTakerOf = ({ isSignedIn, ownerKey, network }: Sender) => (isSignedIn && ownerKey) || network;

/** An IPv6 address counts by its first half, since every household chooses the second freely. */
export function networkOfAddress(address: string): string {
  if (!isIPv6(address) || address.includes(".")) return address;
  const [head = [], tail = []] = address.split("::").map((side) => side.split(":").filter(Boolean));
  return [...head, ...Array(8 - head.length - tail.length).fill("0"), ...tail].slice(0, 4).join(":");
}

export const networkOf = (c: Context) => c.get("intake").network;

export function senderOfAccount(c: Context, ownerKey: string) {
  return { network: networkOf(c), ownerKey, isSignedIn: true } satisfies Sender;
}
