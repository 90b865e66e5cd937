import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useStore } from "../common/store";
import { publish } from "../common/surface";
import { ZmDialog } from "../kit/dialog/ZmDialog";
import { ZMAuth } from "./auth";
import "./access.css";
import { type SignInTexts, SignInView } from "./form/SignInView";
import { createSignInForm, type SignInView as View } from "./form/sign-in-form";

const HEADINGS: Partial<Record<View, string>> = {
  signup: "Make your free account",
  forgot: "Reset your password",
  check: "Confirm your address",
  sent: "Check your inbox",
  linkSent: "Check your inbox",
};

const TEXTS: SignInTexts = {
  signInLine: "Everything you entered stays on this page. You come straight back to it.",
  signInButton: "Sign in and continue",
  signUpLine: "Free to make. Your resume, the design you chose and everything you typed stay here while you do.",
  nameHint: "",
  afterAddress: ". Open it to confirm your address — this page waits for you with everything you entered.",
  waits: true,
};

interface ZmAuthDialogProps {
  title?: string;
  /** Says why the person is asked to sign in. */
  message?: string;
  /** Called on every change of the session that has an account: the host closes the dialog. */
  onDone: () => void;
  onClose: () => void;
}

/** Signing in over a page that the person must not leave. */
export function ZmAuthDialog({ title, message, onDone, onClose }: ZmAuthDialogProps) {
  // The session itself says when it is done: the link may have been opened in another window.
  // Whoever came this far without an account most likely has none.
  const [form] = useState(() => createSignInForm({ view: "signup", onDone: () => {} }));
  const { view, busy } = useStore(form);
  const done = useEffectEvent(onDone);
  useEffect(() => ZMAuth.subscribe(({ account }) => account && done()), []);

  const body = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view starts at its first field
  useEffect(() => body.current?.querySelector("input")?.focus(), [view]);

  return (
    <ZmDialog
      className="zm-authd"
      art="account"
      title={HEADINGS[view] ?? (title || "Sign in to create your resume")}
      onClose={busy ? undefined : onClose}
      closeLabel="Close and keep my resume here"
    >
      <div ref={body}>
        <SignInView form={form} texts={message ? { ...TEXTS, signInLine: message, signUpLine: message } : TEXTS} />
      </div>
    </ZmDialog>
  );
}

declare module "../common/surface" {
  interface Surface {
    ZmAuthDialog: typeof ZmAuthDialog;
  }
}
publish({ ZmAuthDialog });
