import { buttonElement, element } from "../../common/element";
import { settings } from "../../common/settings";
import { postJson } from "../post-json";
import { notice, noticeFailure } from "./notice";
import { answerTo } from "./questions";
import type { SecureStore } from "./secure-store";

/** A report goes to the people behind the product, signed in or not. */
async function reportAnswer(platform: string, store: SecureStore): Promise<void> {
  const reason = answerTo("Describe the harmful or inappropriate response. Reports go to the Zelmora team for review.");
  if (!reason) return;
  const excerpt = answerTo(
    "Optional: paste the part of the response you are reporting. Avoid unnecessary personal information.",
  );
  const token = await store.read("session");
  const { refusal } = await postJson(
    `${settings.signInService}/mobile/content-report`,
    { reason, excerpt, platform },
    token ? { Authorization: `Bearer ${token}` } : {},
  );
  notice(refusal ? refusal.error || "Report could not be sent." : "Your report was sent to the Zelmora team.");
}

export function addFooter(platform: string, store: SecureStore): void {
  document.body.append(
    element(
      "footer",
      { class: "mobile-footer" },
      element("a", { href: `${settings.webOrigin}/zelmora/privacy-and-data/` }, "Privacy and data"),
      buttonElement("Report a response", () => noticeFailure(reportAnswer(platform, store))),
    ),
  );
}
