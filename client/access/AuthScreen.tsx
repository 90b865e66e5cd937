import { useEffect, useState } from "react";
import { useStore } from "../common/store";
import { publish } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import { Icon } from "../kit/icons";
import "./access.css";
import { auOAuthMessage } from "./form/oauth-message";
import { type SignInTexts, SignInView } from "./form/SignInView";
import { createSignInForm, type SignInView as View } from "./form/sign-in-form";

const HEADINGS: Record<View, string> = {
  signin: "Welcome back",
  signup: "Make an account",
  forgot: "Reset your password",
  reset: "Choose a new password",
  check: "Check your inbox",
  sent: "Check your inbox",
  linkSent: "Check your inbox",
  confirm: "Confirming your address",
  signinLink: "Signing you in",
};

const TEXTS: SignInTexts = {
  signInLine: "Sign in to pick up where you left off.",
  signInButton: "Sign in",
  signUpLine: "",
  nameHint: "Shown in your account menu. You can change it later.",
  afterAddress: ". Click it to confirm your address and the account is ready.",
  waits: false,
};

const POINTS = [
  [Icon.layers, "Facts you confirmed, reused in every document"],
  [Icon.file, "Resumes and cover letters you can return to"],
  [Icon.target, "Matches scored against the roles you want"],
] as const;

/** The sentence of a provider's refusal that came back in the address. */
function providerRefusal(): string {
  const query = new URLSearchParams(location.search);
  const code = query.get("oauth_error");
  return code ? auOAuthMessage(code, query.get("provider") ?? "") : "";
}

/** It is told once. Not while rendering: a first render may be thrown away, and the next one would find nothing. */
function forgetProviderRefusal(): void {
  if (!providerRefusal()) return;
  const address = new URL(location.href);
  for (const name of ["oauth_error", "provider", "auth"]) address.searchParams.delete(name);
  history.replaceState(history.state, "", address.pathname + address.search);
}

interface AuthScreenProps {
  /** The first view; read once. */
  mode?: View;
  /** Of the mailed link that opened the page. */
  token?: string;
  /** Says why the person is asked to sign in. */
  message?: string;
  onCancel?: () => void;
  /** The person is signed in. */
  onDone: () => void;
}

/** Signing in on a page of its own. */
export function AuthScreen({ mode = "signin", token, message, onCancel, onDone }: AuthScreenProps) {
  const [form] = useState(() => createSignInForm({ view: mode, token, error: providerRefusal(), onDone }));
  const { view } = useStore(form);
  const texts = { ...TEXTS, ...(message && { [mode === "signup" ? "signUpLine" : "signInLine"]: message }) };
  useEffect(forgetProviderRefusal, []);
  useEffect(() => void form.followLink(), [form]);

  return (
    <main className="auth-screen">
      <aside className="au-side">
        <div className="brand" translate="no">
          <span className="brand-mark" aria-hidden="true">
            ZM
          </span>
          <span>Zelmora</span>
        </div>
        <div className="au-promise">
          <p className="au-line">Find work that fits.</p>
          <h2>Your evidence, kept in one place.</h2>
          <ul>
            {POINTS.map(([Drawing, text]) => (
              <li key={text}>
                <Drawing />
                <span>{text}</span>
              </li>
            ))}
          </ul>
        </div>
        <p className="au-foot">
          An account keeps all of it across devices. You can delete everything in one click, at any time.
        </p>
      </aside>
      <section className="au-main">
        <div className="au-form-wrap">
          {onCancel && (
            <Button variant="link" icon="arrowR" className="au-back" onClick={onCancel}>
              Back to Zelmora
            </Button>
          )}
          <h1>{HEADINGS[view]}</h1>
          {/* In a box of its own, because the phone bridge adds its button below the form. */}
          <div>
            <SignInView form={form} texts={texts} />
          </div>
        </div>
      </section>
    </main>
  );
}

declare module "../common/surface" {
  interface Surface {
    AuthScreen: typeof AuthScreen;
  }
}
publish({ AuthScreen });
