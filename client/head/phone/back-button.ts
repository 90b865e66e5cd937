import type { PhoneShell } from "./phone-shell";

/** The phone's back button closes what is on top; else it goes back, and from the first page out of the app. */
export function followBackButton(shell: PhoneShell): void {
  shell.App.addListener("backButton", ({ canGoBack }) => {
    if (window.zmCloseTopLayer?.()) return;
    if (canGoBack) history.back();
    else void shell.App.minimizeApp();
  });
}
