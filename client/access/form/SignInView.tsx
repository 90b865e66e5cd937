/*
 * Draws the sign-in form for whichever view the form store is in. `SignInView` alone subscribes to
 * the store and hands its state down; what is typed goes back through `form.type`, a change of
 * view through `form.show`, and each submit calls one of the store's actions. Nothing typed is
 * kept in these components, so an address entered in one view can appear in the next. The page and
 * the dialog share all of it and differ only in their `SignInTexts`.
 */
import { type FormEvent, type ReactNode, useEffect, useRef } from "react";
import { useStore } from "../../common/store";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { AuSocialButtons } from "./AuSocialButtons";
import { Strength } from "./Strength";
import type { SignInForm, SignInState } from "./sign-in-form";

/** What differs between the sign-in page and the dialog over a page the person must not leave. */
export interface SignInTexts {
  signInLine: string;
  signInButton: string;
  /**
   * May be empty; the sign-up view then leaves out the whole paragraph.
   */
  signUpLine: string;
  nameHint: string;
  /** Follows the address to which the confirmation link was sent. */
  afterAddress: string;
  /** The dialog waits: the link may be opened anywhere. */
  waits: boolean;
}

interface ViewProps {
  form: SignInForm;
  state: SignInState;
  texts: SignInTexts;
}

/** The form of the current view. */
export function SignInView({ form, texts }: { form: SignInForm; texts: SignInTexts }) {
  // The form is both the store that is read and the object whose actions the views call. Reading
  // it once here means that all parts of a view are drawn from the same state.
  const state = useStore(form);
  const props = { form, state, texts };
  switch (state.view) {
    case "signin":
      return <SignIn {...props} />;
    case "signup":
      return <SignUp {...props} />;
    case "forgot":
      return <Forgot {...props} />;
    case "reset":
      return <Reset {...props} />;
    case "check":
    case "sent":
    case "linkSent":
      return <MailSent {...props} />;
    // These two views have nothing to fill in: they only show how the work is going, with "One
    // moment…" as long as the store has no note.
    case "confirm":
    case "signinLink":
      return (
        <div className="au-form">
          <Notice kind="info">{state.note || "One moment…"}</Notice>
          <Notice>{state.error}</Notice>
        </div>
      );
  }
}

interface FormProps {
  state: SignInState;
  /**
   * The views pass the store's actions here without binding them, as in `onSubmit={form.signIn}`,
   * so an action must not depend on `this`.
   */
  onSubmit: () => Promise<void>;
  children: ReactNode;
}

function Form({ state: { busy }, onSubmit, children }: FormProps) {
  const element = useRef<HTMLFormElement>(null);
  const submit = (event: FormEvent) => {
    // Without this the browser would send the form itself and load the page anew, losing what was
    // typed.
    event.preventDefault();
    void onSubmit();
  };
  // After a refusal the person goes on where something is wrong.
  useEffect(() => {
    // Runs on mounting and whenever `busy` changes, but looks for a field only when no request is
    // under way. `querySelector` takes the first match: if email and password are both marked, the
    // email gets the focus. If none is marked, the focus stays where it is.
    if (!busy) element.current?.querySelector<HTMLElement>('[aria-invalid="true"]')?.focus();
  }, [busy]);
  return (
    // The service checks what was typed: its sentences say more than the browser's.
    <form ref={element} className="au-form" onSubmit={submit} noValidate>
      {children}
    </form>
  );
}

/**
 * Being of type "submit", it calls no action itself: a click and the Enter key both go through the
 * form's `onSubmit`.
 */
function Submit({ busy, children }: { busy: boolean; children: ReactNode }) {
  return (
    <Button type="submit" variant="coral" wide busy={busy}>
      {children}
    </Button>
  );
}

/**
 * "username" tells password managers that the address is the account's name, so they store and
 * fill it together with the password.
 */
function EmailField({ form, state }: ViewProps) {
  return (
    <Field
      label="Email"
      type="email"
      name="email"
      autoComplete="username"
      value={state.email}
      error={state.wrong.email}
      onChange={(value) => form.type("email", value)}
    />
  );
}

/**
 * Shared by sign-up and reset. "new-password" lets password managers suggest a password instead of
 * filling in the stored one, and the strength display follows the same value as the input.
 */
function NewPasswordField({ form, state, label, hint }: ViewProps & { label: string; hint: string }) {
  return (
    <>
      <Field
        label={label}
        type="password"
        name="new-password"
        autoComplete="new-password"
        hint={hint}
        value={state.password}
        error={state.wrong.password}
        onChange={(value) => form.type("password", value)}
      />
      <Strength value={state.password} />
    </>
  );
}

const BackToSignIn = ({ form }: { form: SignInForm }) => (
  <Button variant="link" onClick={() => form.show("signin")}>
    Back to sign in
  </Button>
);

function SignIn(props: ViewProps) {
  // Two ways lead on from one address. The submit button sends email and password; the link button
  // needs the email alone, so it is disabled while that is blank. An address of spaces only counts
  // as blank, because it is trimmed first.
  const { form, state, texts } = props;
  return (
    <Form state={state} onSubmit={form.signIn}>
      <p className="dim">{texts.signInLine}</p>
      <Notice>{state.error}</Notice>
      <AuSocialButtons busy={state.busy} />
      <EmailField {...props} />
      <Field
        label="Password"
        type="password"
        name="password"
        autoComplete="current-password"
        value={state.password}
        error={state.wrong.password}
        onChange={(value) => form.type("password", value)}
        right={
          <Button variant="link" onClick={() => form.show("forgot")}>
            Forgot it?
          </Button>
        }
      />
      <Submit busy={state.busy}>{state.busy ? "Signing in…" : texts.signInButton}</Submit>
      <Button
        variant="ghost"
        wide
        icon="mail"
        disabled={state.busy || !state.email.trim()}
        onClick={() => void form.sendSignInLink()}
      >
        Send secure sign-in link
      </Button>
      <p className="au-switch">
        <span>New here? </span>
        <Button variant="link" onClick={() => form.show("signup")}>
          Make an account
        </Button>
      </p>
    </Form>
  );
}

function SignUp(props: ViewProps) {
  // Unlike the other fields, the name is given no error to show, so a refusal that concerns it can
  // appear only in the notice above.
  const { form, state, texts } = props;
  return (
    <Form state={state} onSubmit={form.signUp}>
      {texts.signUpLine && <p className="dim">{texts.signUpLine}</p>}
      <Notice>{state.error}</Notice>
      <AuSocialButtons busy={state.busy} />
      <Field
        label="Your name"
        name="name"
        autoComplete="name"
        hint={texts.nameHint}
        value={state.displayName}
        onChange={(value) => form.type("displayName", value)}
      />
      <EmailField {...props} />
      <NewPasswordField
        {...props}
        label="Password"
        hint="At least 12 characters. A short sentence is easier to remember and harder to guess."
      />
      <Submit busy={state.busy}>{state.busy ? "Creating…" : "Create account"}</Submit>
      <p className="au-switch">
        <span>Already have one? </span>
        <Button variant="link" onClick={() => form.show("signin")}>
          Sign in
        </Button>
      </p>
    </Form>
  );
}

function Forgot(props: ViewProps) {
  const { form, state } = props;
  return (
    <Form state={state} onSubmit={form.sendResetLink}>
      <p className="dim">Give us the address on your account and we will send a link to choose a new password.</p>
      <Notice>{state.error}</Notice>
      <EmailField {...props} />
      <Submit busy={state.busy}>{state.busy ? "Sending…" : "Send the link"}</Submit>
      <BackToSignIn form={form} />
    </Form>
  );
}

function Reset(props: ViewProps) {
  // Asks for the password only. The view collects no address, so `savePassword` has to know the
  // account by other means.
  const { form, state } = props;
  return (
    <Form state={state} onSubmit={form.savePassword}>
      <p className="dim">Choose a new password. Every other signed-in browser will be signed out.</p>
      <Notice>{state.error}</Notice>
      <NewPasswordField {...props} label="New password" hint="At least 12 characters." />
      <Submit busy={state.busy}>{state.busy ? "Saving…" : "Save and sign in"}</Submit>
    </Form>
  );
}

/**
 * Shows the same frame after three kinds of mail; the view decides on the text and on the buttons.
 */
function MailSent(props: ViewProps) {
  const { form, state, texts } = props;
  // With `waits` set, "check" shows both the continue and the resend button, and "linkSent" only
  // the first. "sent" shows neither, since a password link leaves nothing to confirm here. Without
  // `waits`, "check" keeps just the resend button.
  const waits = texts.waits && state.view !== "sent";
  return (
    <div className="au-form">
      <Icon.mail className="au-mail" />
      <MailSentText {...props} />
      <Notice kind="info">{state.note}</Notice>
      <Notice>{state.error}</Notice>
      {waits && (
        <Button variant="coral" wide busy={state.busy} onClick={form.checkAgain}>
          {state.busy ? "Checking…" : "I have confirmed it — continue"}
        </Button>
      )}
      {state.view === "check" && (
        <Button wide disabled={state.busy} onClick={form.sendConfirmationAgain}>
          Send it again
        </Button>
      )}
      <BackToSignIn form={form} />
    </div>
  );
}

/**
 * The first two texts say "if", so they do not tell whether the address has an account. The last
 * one, for "check", states plainly that the mail was sent.
 */
function MailSentText({ state, texts }: ViewProps) {
  if (state.view === "sent") {
    return (
      <p>{`If ${state.email} has an account, a link to choose a new password is on its way. It works for one hour.`}</p>
    );
  }
  if (state.view === "linkSent") {
    return (
      <p>
        {`If ${state.email} has an account, a secure sign-in link is on its way. It works for 15 minutes and only once.`}
      </p>
    );
  }
  // The address stands in an element of its own with `translate="no"`, so that page translation
  // changes the sentence around it but not the address.
  return (
    <p>
      {"We sent a link to "}
      <strong translate="no">{state.email}</strong>
      {texts.afterAddress}
    </p>
  );
}
