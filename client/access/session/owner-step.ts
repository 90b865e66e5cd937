/** Who the device's local data belongs to: nobody signed in, or one account. */
export type Owner = "anon" | `acct:${string}`;

export type OwnerStep =
  /** The owner stays. */
  | "keep"
  /** The data goes over to the new owner without a question. */
  | "mark"
  /** Anonymous work meets an account: the data stays, and the person chooses between their résumés. */
  | "ask"
  /** The data belongs to somebody else and leaves the device. */
  | "wipe";

export function ownerOf(account: { id: string } | null): Owner {
  return account ? `acct:${account.id}` : "anon";
}

/** What happens to the device's data when the sign-in service says who is here now. */
export function ownerStep(stored: string | null, now: Owner, hasLocalData: boolean): OwnerStep {
  if (stored === now) return "keep";
  if (!stored) return now === "anon" && hasLocalData ? "wipe" : "mark";
  return stored === "anon" ? "ask" : "wipe";
}
