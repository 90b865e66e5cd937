import type { AuthState } from "../../core/contract/session";
import { settings } from "../common/settings";
import { useStore } from "../common/store";
import { publish } from "../common/surface";
import { accountCalls } from "./session/account-calls";
import { hint } from "./session/account-hint";
import { authState } from "./session/auth-state";
import { claimFreshDevice, followOtherTabs } from "./session/device-owner";
import { anonKey } from "./session/owner-key";
import { followLanguage, savePreferences } from "./session/preferences";
import { finishResumeChoice, pendingResumeChoice, resumeChoice, resumeChoiceOpen } from "./session/resume-choice";
import {
  boot,
  can,
  followRefusals,
  followReturns,
  headers,
  ownerKey,
  signedIn,
  signOut,
  token,
} from "./session/session";
import * as signInCalls from "./session/sign-in";

/** The page's one sign-in client: who is here, whose work this device holds, and everything the account offers. */
export const ZMAuth = {
  /** The address of the sign-in service. */
  base: settings.signInService,
  get state(): AuthState {
    return authState.get();
  },
  /** Calls the listener with the new state after every change; gives back its removal. */
  subscribe: (listener: (state: AuthState) => void) => authState.subscribe(() => listener(authState.get())),
  boot,
  hint,
  signedIn,
  can,
  ownerKey,
  anonKey,
  token,
  headers,
  ...signInCalls,
  signOut,
  savePreferences,
  pendingResumeChoice,
  resumeChoice,
  finishResumeChoice,
  resumeChoiceOpen,
  ...accountCalls,
};

/** Who is signed in; the component renders again on every change. */
export const useAuth = () => useStore(authState);

declare module "../common/surface" {
  interface Surface {
    ZMAuth: typeof ZMAuth;
    useAuth: typeof useAuth;
  }
}

// Before any other code writes a key: a device with data but without an owner counts as somebody else's.
claimFreshDevice();
followOtherTabs(resumeChoiceOpen);
followReturns();
followRefusals();
followLanguage();
publish({ ZMAuth, useAuth });
