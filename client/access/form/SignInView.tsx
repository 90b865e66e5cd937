import type { FormEvent, ReactNode } from "react";
import { useStore } from "../../common/store";
import { Icon } from "../../kit/icons";
import { AuSocialButtons } from "./AuSocialButtons";
import { Field } from "./Field";
import { Notice } from "./Notice";
import { Strength } from "./Strength";
import type { SignInForm, SignInState } from "./sign-in-form";

/** What differs between the sign-in page and the dialog over a page the person must not leave. */
export interface SignInTexts {
  signInLine: string;
  signInButton: string;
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

function Form({ onSubmit, children }: { onSubmit: () => Promise<void>; children: ReactNode }) {
  const submit = (event: FormEvent) => {
    event.preventDefault();
    void onSubmit();
  };
  return (
    // The service checks what was typed: its sentences say more than the browser's.
    <form className="au-form" onSubmit={submit} noValidate>
      {children}
    </form>
  );
}

function Submit({ busy, children }: { busy: boolean; children: ReactNode }) {
  return (
    <button type="submit" className="btn btn-coral au-wide" disabled={busy}>
      {children}
    </button>
  );
}

function LinkButton({ onClick, disabled, children }: { onClick: () => void; disabled?: boolean; children: ReactNode }) {
  return (
    <button type="button" className="au-link" onClick={onClick} disabled={disabled}>
      {children}
    </button>
  );
}

function EmailField({ form, state }: ViewProps) {
  return (
    <Field
      label="Email"
      type="email"
      name="email"
      autoComplete="username"
      value={state.email}
      onChange={(value) => form.type("email", value)}
    />
  );
}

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
        onChange={(value) => form.type("password", value)}
      />
      <Strength value={state.password} />
    </>
  );
}

const BackToSignIn = ({ form }: { form: SignInForm }) => (
  <LinkButton onClick={() => form.show("signin")}>Back to sign in</LinkButton>
);

function SignIn(props: ViewProps) {
  const { form, state, texts } = props;
  return (
    <Form onSubmit={form.signIn}>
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
        onChange={(value) => form.type("password", value)}
        right={<LinkButton onClick={() => form.show("forgot")}>Forgot it?</LinkButton>}
      />
      <Submit busy={state.busy}>{state.busy ? "Signing in…" : texts.signInButton}</Submit>
      <button
        type="button"
        className="btn btn-ghost au-wide"
        disabled={state.busy || !state.email.trim()}
        onClick={() => void form.sendSignInLink()}
      >
        <Icon.mail />
        <span>Send secure sign-in link</span>
      </button>
      <p className="au-switch">
        <span>New here? </span>
        <LinkButton onClick={() => form.show("signup")}>Make an account</LinkButton>
      </p>
    </Form>
  );
}

function SignUp(props: ViewProps) {
  const { form, state, texts } = props;
  return (
    <Form onSubmit={form.signUp}>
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
        <LinkButton onClick={() => form.show("signin")}>Sign in</LinkButton>
      </p>
    </Form>
  );
}

function Forgot(props: ViewProps) {
  const { form, state } = props;
  return (
    <Form onSubmit={form.sendResetLink}>
      <p className="dim">Give us the address on your account and we will send a link to choose a new password.</p>
      <Notice>{state.error}</Notice>
      <EmailField {...props} />
      <Submit busy={state.busy}>{state.busy ? "Sending…" : "Send the link"}</Submit>
      <BackToSignIn form={form} />
    </Form>
  );
}

function Reset(props: ViewProps) {
  const { form, state } = props;
  return (
    <Form onSubmit={form.savePassword}>
      <p className="dim">Choose a new password. Every other signed-in browser will be signed out.</p>
      <Notice>{state.error}</Notice>
      <NewPasswordField {...props} label="New password" hint="At least 12 characters." />
      <Submit busy={state.busy}>{state.busy ? "Saving…" : "Save and sign in"}</Submit>
    </Form>
  );
}

function MailSent(props: ViewProps) {
  const { form, state, texts } = props;
  const waits = texts.waits && state.view !== "sent";
  return (
    <div className="au-form">
      <Icon.mail className="au-mail" />
      <MailSentText {...props} />
      <Notice kind="info">{state.note}</Notice>
      <Notice>{state.error}</Notice>
      {waits && (
        <button type="button" className="btn btn-coral au-wide" disabled={state.busy} onClick={form.checkAgain}>
          {state.busy ? "Checking…" : "I have confirmed it — continue"}
        </button>
      )}
      {state.view === "check" && (
        <button type="button" className="btn au-wide" disabled={state.busy} onClick={form.sendConfirmationAgain}>
          Send it again
        </button>
      )}
      <BackToSignIn form={form} />
    </div>
  );
}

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
  return (
    <p>
      {"We sent a link to "}
      <strong translate="no">{state.email}</strong>
      {texts.afterAddress}
    </p>
  );
}
