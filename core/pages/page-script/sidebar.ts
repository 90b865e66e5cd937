// What a narrow column beside the text has no room for, across or below, goes where there is some.
import { lackingAddresses } from "./fit";
import type { Page } from "./page";
import { pour, type Stop } from "./pour";

/**
 * Takes the addresses that would be broken or too small to read out of the sidebar and puts them under the headline.
 * Gives the sections that still hold something.
 */
export function moveAddresses(sections: readonly HTMLElement[], { side }: Page, head: Element | null): HTMLElement[] {
  const emptied: HTMLElement[] = [];
  for (const section of head ? sections.filter((one) => one.matches(".rt-role-contact")) : []) {
    side.append(section);
    const items = lackingAddresses(section);
    section.remove();
    const [list] = items.map((item) => item.parentElement);
    if (!list) continue;
    const details = document.createElement("div");
    details.className = "rt-head-contact";
    details.dataset.rtS = section.dataset.rtS;
    const moved = document.importNode(list, false);
    moved.append(...items);
    details.append(moved);
    head?.append(details);
    if (!list.childElementCount) emptied.push(section);
  }
  return sections.filter((section) => !emptied.includes(section));
}

/**
 * Fills the sidebar on the pages that the main column has filled: a page with nothing but a sidebar looks forgotten.
 * The first section without room there, and all after it, follow the main column's text.
 */
export function fillSidebar(
  sections: readonly HTMLElement[],
  pages: readonly Page[],
  pageAt: (index: number) => Page | undefined,
): Stop | undefined {
  const filled = [...pages];
  const stop = pour(sections, (index) => filled[index]?.side);
  if (stop?.cut !== "limit") return stop;
  const number = stop.at.dataset.rtS;
  for (const { side } of filled)
    for (const part of side.querySelectorAll(`:scope > [data-rt-s="${number}"]`)) part.remove();
  const left = sections.slice(sections.findIndex(({ dataset }) => dataset.rtS === number));
  return pour(left, (index) => pageAt(filled.length - 1 + index)?.main);
}
