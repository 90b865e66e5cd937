import { buttonElement, element } from "../../common/element";
import { noticeFailure } from "./notice";
import { answerTo } from "./questions";

/** Gives the sign-in form a way in for people whose mail app does not open links in this app. */
export function offerEmailLinks(openLink: (text: string) => Promise<void>): void {
  const ask = () => {
    const text = answerTo("Paste your Zelmora confirmation, password reset, or sign-in link");
    if (text) noticeFailure(openLink(text));
  };
  const offer = () => {
    const form = document.querySelector(".au-form-wrap:not(:has([data-mobile-email-link]))");
    const button = buttonElement("Open an email link", ask, { class: "btn btn-ghost", "data-mobile-email-link": "" });
    // Alone it would look like the way to the inbox.
    form?.append(element("p", { class: "mobile-email-hint" }, "Have you copied the link from the email?"), button);
  };
  offer();
  new MutationObserver(offer).observe(document.documentElement, { childList: true, subtree: true });
}
