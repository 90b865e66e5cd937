/*
 * Turns the code of a failed outside sign-in into one sentence for the person. The provider
 * arrives as plain text, so it is checked against the name table before its display name is used;
 * sentences that name no provider ignore it. A code that is not listed gets a general sentence, so
 * the result is never empty.
 */
import type { Provider } from "../../../core/contract/session";

export const AU_PROVIDER_NAME: Record<Provider, string> = { google: "Google", facebook: "Facebook" };

export function isProvider(name: string): name is Provider {
  // Looks at own keys only: with `in`, an inherited name such as "toString" would pass as a
  // provider.
  return Object.hasOwn(AU_PROVIDER_NAME, name);
}

/** What a failed sign-in with an outside account means, in a sentence that says what to do. */
export function auOAuthMessage(code: string, provider: string): string {
  const name = isProvider(provider) ? AU_PROVIDER_NAME[provider] : "that account";
  switch (code) {
    case "cancelled":
      return "Sign-in was cancelled. Choose how you want to continue.";
    case "provider_off":
      return "That way of signing in isn't available right now. Use your email and password.";
    case "expired":
      return "That sign-in took too long, or finished in a different browser. Try again.";
    case "no_email":
      return `Your ${name} account doesn't share an email address, so no account can be made from it. Use your email instead.`;
    case "unverified_email":
      return `${name} hasn't confirmed the email address on that account. Confirm it there first, or use your email here.`;
    case "use_password":
      return "This account signs in with its email and password.";
    case "inactive":
      return "This account is not active. Get in touch if that is unexpected.";
    case "linked_elsewhere":
      return `That ${name} login is already connected to a different Zelmora account.`;
    case "signin_first":
      return "Sign in first, then connect it from your account page.";
    default:
      return "Something went wrong with that sign-in. Try again, or use your email.";
  }
}
