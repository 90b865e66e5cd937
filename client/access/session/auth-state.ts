import type { AuthState } from "../../../core/contract/session";
import { createStore } from "../../common/store";

export const SIGNED_OUT = { account: null, caps: [], accessToken: null, expiresAt: 0 };

/** Who is signed in here. Not ready until the sign-in service has answered once, or could not. */
export const authState = createStore<AuthState>({ ready: false, ...SIGNED_OUT });
