// What a candidate shares with whoever has the link. The token stays in the address behind the "#", which no browser
// sends along; this page asks for its pack once and sends nothing else.
import type { ProofItem, SharedProofPack } from "../../../core/contract/proof-pack";
import { element } from "../../common/element";
import { settings } from "../../common/settings";

const TOKEN = /^[\w-]{43}$/;

type State = "missing" | "gone" | "error" | "pack";

const find = (selector: string) => document.querySelector<HTMLElement>(selector);

/** The page's own word for something, in English: what is put into the page is translated like all its texts. */
function wordFor(selector: string): string | undefined {
  const text = find(selector)?.firstChild;
  return text ? (window.ZMI18N?.sourceOf(text) ?? text.textContent ?? undefined) : undefined;
}

function cardOf(item: ProofItem): HTMLElement {
  const parts = (["role", "context", "result", "metric"] as const).flatMap((part) =>
    item[part]
      ? [element("dt", {}, wordFor(`[data-part="${part}"]`) ?? ""), element("dd", { translate: "no" }, item[part])]
      : [],
  );
  const labels = item.labels.flatMap((label) => wordFor(`[data-label="${label}"]`) ?? []);
  return element(
    "li",
    { class: "card" },
    element("strong", { translate: "no" }, item.claim),
    ...(parts.length ? [element("dl", {}, ...parts)] : []),
    element("p", { class: "proof-badges" }, ...labels.map((label) => element("span", { class: "pill" }, label))),
  );
}

const dateOf = (time: string) =>
  Number.isNaN(Date.parse(time))
    ? ""
    : (window.ZMI18N?.fmt.date(time, { year: "numeric", month: "long", day: "numeric" }) ?? "");

function fill({ pack, expiresAt }: SharedProofPack): void {
  const { roleTitle } = pack.preparedFor;
  const role = find("#role");
  if (role && roleTitle) {
    role.hidden = false;
    role.querySelector("strong")?.append(roleTitle);
  }
  find("#items")?.replaceChildren(...pack.items.map(cardOf));
  const writeExpiry = () => find("#expiry")?.replaceChildren(dateOf(expiresAt));
  window.ZMI18N?.onChange(writeExpiry);
  writeExpiry();
}

async function load(token: string): Promise<State> {
  if (!TOKEN.test(token)) return "missing";
  const answer = await fetch(settings.workspaceFunction, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ action: "proof_pack_view", token }),
    cache: "no-store",
    referrerPolicy: "no-referrer",
  });
  const reply: Partial<SharedProofPack> | null = await answer.json();
  if (answer.status === 404) return "missing";
  if (answer.status !== 200 || reply?.state !== "OK") return answer.status === 410 ? "gone" : "error";
  fill(reply as SharedProofPack);
  return "pack";
}

load(location.hash.slice(1))
  .catch((): State => "error")
  .then((state) => {
    for (const part of document.querySelectorAll<HTMLElement>("[data-state]"))
      part.hidden = part.dataset.state !== state;
  });

// Somebody who mends the address gets no new page by itself.
addEventListener("hashchange", () => location.reload());
