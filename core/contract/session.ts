import type { Preferences } from "../access/preferences";
import type { Capability, Role } from "../access/roles";

export type { Preferences } from "../access/preferences";

export interface Account {
  id: string;
  email: string;
  displayName: string;
  role: Role;
  roleLabel: string;
  /** The key under which the backend keeps this account's work. */
  ownerKey: string;
  preferences: Preferences;
  emailConfirmed: boolean;
  createdAt: string;
}

/** What the sign-in service says about who asks. Nobody signed in is an answer too: no account, no capabilities. */
export interface Session {
  account: Account | null;
  caps: Capability[];
  /** Short-lived; the backend's functions accept it in "x-zm-auth". */
  accessToken?: string;
  /** Seconds for which the access token is valid. */
  expiresIn?: number;
  /** Carries the session where no cookie does, as in the installed app. */
  sessionToken?: string;
}

/** The client's record of the session. */
export interface AuthState {
  /** False until the first answer, or until it is clear that there will be none. */
  ready: boolean;
  account: Account | null;
  caps: readonly Capability[];
  accessToken: string | null;
  /** Milliseconds since the epoch; 0 when the session named no lifetime. */
  expiresAt: number;
}

export type Provider = "google" | "facebook";

/** Which outside accounts can be used to sign in. */
export type Providers = Partial<Record<Provider, boolean>>;

/** A résumé as the choice between two of them names it. */
export interface ResumeSummary {
  fileName: string | null;
  score: number | null;
  checkedAt: string | null;
}

/** The ways to settle two résumés that met at a sign-in. */
export type ResumeAnswer = "keep-saved" | "keep-both" | "use-new";

export interface ResumeChoiceStatus {
  /** The account keeps a résumé and the device brought another one. */
  conflict: boolean;
  saved?: Partial<ResumeSummary>;
}
