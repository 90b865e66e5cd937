import { z } from "zod";
import { OWNER_KEY_FORM } from "../access/owner-key";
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

/** Which outside accounts can be used to sign in; "real" where the provider itself answers, not its stand-in. */
export type Providers = Partial<Record<Provider, boolean | "real">>;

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
  /** The device's résumé in work, for a page that holds no check of its own. */
  brought?: Partial<ResumeSummary> | undefined;
  /** The answer that was carried out. The first one counts, also when its reply never reached the page. */
  settled?: ResumeAnswer;
}

/** Long enough for any sentence, short enough that nobody keeps the service busy with it. */
const typedPassword = z.string().max(1_000);
const typedEmail = z.string().trim().max(254);
const linkToken = z.string().max(512);
/** The key under which the device works while nobody is signed in; may be empty. */
const deviceKey = z.string().max(100).regex(OWNER_KEY_FORM).or(z.literal("")).default("");

export const signUpRequestSchema = z.object({
  email: typedEmail,
  password: typedPassword,
  displayName: z.string().trim().max(100).default(""),
  anonOwnerKey: deviceKey,
});
/** For everything that only mails a link. */
export const emailRequestSchema = z.object({ email: typedEmail });
export const logInRequestSchema = z.object({ email: typedEmail, password: typedPassword });
/** A mailed link is used: its token signs in. */
export const linkRequestSchema = z.object({ token: linkToken });
export const confirmRequestSchema = z.object({ token: linkToken, anonOwnerKey: deviceKey });
export const resetPasswordRequestSchema = z.object({ token: linkToken, password: typedPassword });
export const changePasswordRequestSchema = z.object({ currentPassword: typedPassword, newPassword: typedPassword });
export const logOutRequestSchema = z.object({ all: z.boolean().default(false) });

export const profileRequestSchema = z.object({ displayName: z.string().trim().max(100) });

const language = z.enum(["en", "de", "th"]);
/** Only the changed ones come. */
export const preferencesRequestSchema = z.object({
  preferences: z
    .object({
      language,
      documentLanguage: language,
      emailProduct: z.boolean(),
      emailTips: z.boolean(),
      theme: z.string().max(40),
      reducedMotion: z.boolean(),
    })
    .partial(),
});

export const resumeChoiceRequestSchema = z.object({
  action: z.enum(["status", "keep-saved", "keep-both", "use-new"]),
  anonOwnerKey: deviceKey,
  /** The device itself holds a résumé that was checked on it. */
  localNew: z.boolean().default(false),
  /** The beginning of that résumé. By it the backend knows which one of the device's is meant. */
  localText: z.string().max(100_000).default(""),
  confirm: z.string().max(100).optional(),
});
