import { noticeFailure } from "./notice";
import { answerTo } from "./questions";

/** Gives the sign-in form a way in for people whose mail app does not open links in this app. */
export function offerEmailLinks(openLink: (text: string) => Promise<void>): void {
  const offer = () => {
    const form = document.querySelector(".au-form-wrap");
    if (!form || form.querySelector("[data-mobile-email-link]")) return;
    const button = document.createElement("button");
    button.type = "button";
    button.className = "btn btn-ghost";
    button.dataset.mobileEmailLink = "";
    button.textContent = "Open an email link";
    button.addEventListener("click", () => {
      const text = answerTo("Paste your Zelmora confirmation, password reset, or sign-in link");
      if (text) noticeFailure(openLink(text));
    });
    form.append(button);
  };
  offer();
  new MutationObserver(offer).observe(document.documentElement, { childList: true, subtree: true });
}
