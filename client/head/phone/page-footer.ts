import { buttonElement, element } from "../../common/element";
import { settings } from "../../common/settings";
import { isRecord } from "../../common/storage";
import { notice, noticeFailure } from "./notice";
import { answerTo } from "./questions";
import type { SecureStore } from "./secure-store";

/** A report goes to the people behind the product, signed in or not. */
async function reportAnswer(platform: string, store: SecureStore): Promise<void> {
  const reason = answerTo(
    "Describe the harmful or inappropriate AI response. Reports go to the Zelmora team for review.",
  );
  if (!reason) return;
  const excerpt = answerTo(
    "Optional: paste the part of the response you are reporting. Avoid unnecessary personal information.",
  );
  const token = await store.read("session");
  const response = await fetch(`${settings.signInService}/mobile/content-report`, {
    method: "POST",
    headers: { "Content-Type": "application/json", ...(token && { Authorization: `Bearer ${token}` }) },
    body: JSON.stringify({ reason, excerpt, platform }),
  }).catch(() => undefined);
  if (response?.ok) return notice("Your report was sent to the Zelmora team.");
  const reply: unknown = await response?.json().catch(() => undefined);
  notice(isRecord(reply) && typeof reply.error === "string" ? reply.error : "Report could not be sent.");
}

export function addFooter(platform: string, store: SecureStore): void {
  document.body.append(
    element(
      "footer",
      { class: "mobile-footer" },
      element("a", { href: `${settings.webOrigin}/zelmora/privacy-and-data/` }, "Privacy and data"),
      buttonElement("Report an AI response", () => noticeFailure(reportAnswer(platform, store))),
    ),
  );
}
