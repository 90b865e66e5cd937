import { createStore, type ReadableStore } from "../../common/store";
import { published } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { ZMAuth } from "../auth";
import { ServiceError } from "../session/service";

export type SignInView =
  | "signin"
  | "signup"
  | "forgot"
  | "reset"
  /** A confirmation link is on its way. */
  | "check"
  /** A link to choose a password is on its way. */
  | "sent"
  | "linkSent"
  /** A mailed link has brought the person here. */
  | "confirm"
  | "signinLink";

type CheckedField = "email" | "password";

export interface SignInState {
  view: SignInView;
  email: string;
  password: string;
  displayName: string;
  busy: boolean;
  /** A refusal that is about no single field. */
  error: string;
  wrong: Partial<Record<CheckedField, string>>;
  note: string;
}

export interface SignInForm extends ReadableStore<SignInState> {
  type(field: "email" | "password" | "displayName", value: string): void;
  show(view: SignInView): void;
  signIn(): Promise<void>;
  signUp(): Promise<void>;
  sendResetLink(): Promise<void>;
  sendSignInLink(): Promise<void>;
  sendConfirmationAgain(): Promise<void>;
  savePassword(): Promise<void>;
  /** Follows the mailed link that opened this form. */
  followLink(): Promise<void>;
  /** For a link that was opened elsewhere: asks the service whether the person is signed in by now. */
  checkAgain(): Promise<void>;
}

interface Start {
  view: SignInView;
  /** Of the mailed link that opened the form. */
  token?: string;
  error?: string;
  onDone: () => void;
}

const SETUP_NOTE = "For security, the first password must be chosen from the one-time link we sent to this address.";

const STILL_SIGNED_OUT = {
  check:
    "You are not signed in here yet. Open the link in the email, then press this again. If you opened it on another device, press “Send it again” and open the new link here.",
  linkSent: "Not confirmed yet. Open the link in the email, then press this again.",
};

const REFUSAL_CODES = { email: "invalid_email", password: "weak_password" };
const LEFT_EMPTY = { email: "Enter your email address.", password: "Enter your password." };

/** The service's sentence stands at the field that it is about. It names only one, so empty ones are marked too. */
function refused(
  failure: unknown,
  form: SignInState,
  fields: readonly CheckedField[],
): Pick<SignInState, "error" | "wrong"> {
  const sentence = messageOf(failure, "That did not work. Try again.");
  if (!(failure instanceof ServiceError)) return { error: sentence, wrong: {} };
  const named = fields.find((field) => REFUSAL_CODES[field] === failure.code);
  const wrong: SignInState["wrong"] = {};
  for (const field of fields) if (!form[field]) wrong[field] = LEFT_EMPTY[field];
  if (named) return { error: "", wrong: { ...wrong, [named]: sentence } };
  // That nothing matches no account goes without saying.
  return { error: failure.status === 401 && Object.keys(wrong).length ? "" : sentence, wrong };
}

/** Everything that happens on a sign-in form, on a page of its own or in a dialog. What was typed is never lost. */
export function createSignInForm({ view, token = "", error = "", onDone }: Start): SignInForm {
  // Nobody types again what their résumé has told.
  const { name = "", email = "" } = published("ZM_ATS")?.loadState()?.profile ?? {};
  const state = createStore<SignInState>({
    // Nothing could follow on a link's view without its token.
    view: !token && (view === "confirm" || view === "signinLink") ? "signin" : view,
    email,
    password: "",
    displayName: name,
    busy: false,
    error,
    wrong: {},
    note: "",
  });
  const change = (part: Partial<SignInState>) => state.set({ ...state.get(), ...part });

  /** Runs one call, which `needs` some fields; its result is what changes on the form. */
  async function run(
    call: (form: SignInState) => Promise<Partial<SignInState>>,
    needs: readonly CheckedField[] = [],
    otherwise: Partial<SignInState> = {},
  ) {
    change({ busy: true, error: "", wrong: {}, note: "" });
    try {
      change({ busy: false, ...(await call(state.get())) });
    } catch (failure) {
      change({ busy: false, ...refused(failure, state.get(), needs), ...otherwise });
    }
  }

  function done(note = ""): Partial<SignInState> {
    onDone();
    return { note };
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    type: (field, value) => change({ [field]: value, wrong: { ...state.get().wrong, [field]: undefined } }),
    show: (next) => change({ view: next, error: "", wrong: {}, note: "" }),
    signIn: () =>
      run(
        async ({ email, password }) => {
          const answer = await ZMAuth.signIn(email, password);
          return "setupLinkSent" in answer ? { view: "sent", note: SETUP_NOTE } : done();
        },
        ["email", "password"],
      ),
    signUp: () =>
      run(
        async ({ email, password, displayName }) => {
          await ZMAuth.signUp(email, password, displayName);
          return { view: "check" };
        },
        ["email", "password"],
      ),
    sendResetLink: () =>
      run(
        async ({ email }) => {
          await ZMAuth.forgotPassword(email);
          return { view: "sent" };
        },
        ["email"],
      ),
    sendSignInLink: () =>
      run(
        async ({ email }) => {
          await ZMAuth.sendSignInLink(email);
          return { view: "linkSent" };
        },
        ["email"],
      ),
    sendConfirmationAgain: () =>
      run(async ({ email }) => {
        await ZMAuth.resendConfirmation(email);
        return { note: "Sent again. It can take a minute to arrive." };
      }),
    savePassword: () =>
      run(
        async ({ password }) => {
          await ZMAuth.resetPassword(token, password);
          return done();
        },
        ["password"],
      ),
    async followLink() {
      const { view: link } = state.get();
      if (link !== "confirm" && link !== "signinLink") return;
      await run(
        async () => {
          if (link === "confirm") {
            await ZMAuth.confirm(token);
            return done("Your address is confirmed and you are signed in.");
          }
          await ZMAuth.consumeSignInLink(token);
          return done("You are signed in.");
        },
        [],
        { view: "signin" },
      );
    },
    checkAgain: () =>
      run(async ({ view: waiting }) => {
        const { account } = await ZMAuth.boot(true);
        return { note: account ? "" : STILL_SIGNED_OUT[waiting === "check" ? "check" : "linkSent"] };
      }),
  };
}
