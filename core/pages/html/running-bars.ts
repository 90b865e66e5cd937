import type { TemplateSpec } from "../../contract/design";
import type { ResumeDoc } from "../../contract/resume";
import { rtEsc } from "../../text/html";

/** The page fills the two numbers on every page. */
function cellHtml(text: string, name: string): string {
  return rtEsc(text.replaceAll("{name}", () => name))
    .replaceAll("{pages}", '<b class="rt-pgt"></b>')
    .replaceAll("{page}", '<b class="rt-pgn"></b>');
}

/** The résumé's header or footer as a bar on every page; empty when there is none. */
export function runningBar(doc: ResumeDoc, design: TemplateSpec, edge: "top" | "bottom"): string {
  const running = edge === "top" ? doc.header : doc.footer;
  if (edge === "bottom" && running?.show && running.workModelNote) {
    return `<div class="rt-run rt-run-bottom rt-run-rule"><span style="grid-column:1/-1">${rtEsc(running.left)}</span></div>`;
  }
  // Whoever switches a bar on sees it in every design.
  const style = running?.show && design.running[edge] === "none" ? "plain" : design.running[edge];
  if (style === "none" || !running || running.show === false) return "";
  const cells = [running.left, running.center, running.right].map((text) => text.trim());
  if (cells.every((text) => !text)) return "";
  if (
    edge === "bottom" &&
    design.pageNumbers !== "none" &&
    !cells[2] &&
    !cells.some((text) => text.includes("{page}"))
  ) {
    cells[2] = "{page} / {pages}";
  }
  const spans = cells.map((text) => `<span>${cellHtml(text, doc.identity.name)}</span>`);
  return `<div class="rt-run rt-run-${edge} rt-run-${style}">${spans.join("")}</div>`;
}
