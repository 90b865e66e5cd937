/*
 * Builds the HTML of a résumé's head: name, headline, divider ornaments and contact details, with
 * the photo and further ornaments around them. headerHtml assembles the text block once, then
 * wraps it according to the design's header. A plain header comes back as intro, the others as
 * head, and the unused one is an empty string. The contact sections must come in document order
 * with their positions, since the marks in the HTML refer to these.
 */
import type { Ornament, TemplateSpec } from "../../contract/design";
import type { ResumeIdentity } from "../../contract/resume";
import { rtEsc } from "../../text/html";
import { isThai } from "../../text/thai";
import { rtOrnHtml } from "../ornaments";
import { contactHtml, rtContactPairs } from "./contact";
import { inCapitals } from "./in-capitals";
import type { PlacedSection } from "./sections";

export function photoHtml(photo: string, { shape, frame }: TemplateSpec["photo"]): string {
  return `<div class="rt-photo rt-ph-${shape} rt-pf-${frame}"><img src="${rtEsc(photo)}" alt=""></div>`;
}

/**
 * The order is that of the design's ornaments, not that of the slots asked for.
 */
export function ornamentsHtml({ ornaments }: TemplateSpec, slots: readonly Ornament["slot"][]): string {
  return ornaments
    .filter(({ slot }) => slots.includes(slot))
    .map(rtOrnHtml)
    .join("");
}

/** Thai words in elements of their own: `thai.css` keeps each on one line. */
function wholeWords(name: string): string {
  // Escaping comes first, so the spans added afterwards stay markup. The group in the split keeps
  // the white space, and joining restores it.
  return rtEsc(name)
    .split(/(\s)/)
    .map((word) => (isThai(word) ? `<span>${word}</span>` : word))
    .join("");
}

function nameHtml(given: string, { lines, case: letters }: TemplateSpec["nameType"]): string {
  const name = letters === "upper" ? inCapitals(given) : given;
  const words = name.trim().split(/\s+/);
  // Two lines need at least two words: "Anna Maria Berg" breaks before "Berg". pop also takes that
  // word out of the list, so the first line does not repeat it.
  const last = words.length > 1 && lines === 2 ? words.pop() : undefined;
  const text = last === undefined ? wholeWords(name) : `${wholeWords(words.join(" "))}<br>${wholeWords(last)}`;
  return `<h1 class="rt-name" data-rt-f="name">${text}</h1>`;
}

/** One block for all contact sections. It names the first; items of later ones name their own. */
function headContactHtml(sections: readonly PlacedSection[], design: TemplateSpec): string {
  const [first] = sections;
  if (!first) return "";
  const items = sections.flatMap(({ section, index }) =>
    rtContactPairs(section).map((item) => (index === first.index ? item : { ...item, section: index })),
  );
  return `<div class="rt-head-contact" data-rt-s="${first.index}">${contactHtml(items, design.contact, false)}</div>`;
}

/**
 * Takes the first letter of a word, wherever it stands, and skips words without one: "(Ada) 2
 * Brook Lee" gives "AB".
 */
const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .flatMap((word) => word.match(/\p{L}/u) ?? [])
    .slice(0, 2)
    .join("");

/** The head of the first page: an element above the columns, or the first piece of the main column. */
export function headerHtml(
  identity: ResumeIdentity,
  contacts: readonly PlacedSection[],
  photo: string,
  design: TemplateSpec,
): { head: string; intro: string } {
  const line = design.headline === "caps" ? inCapitals(identity.headline) : identity.headline;
  // An empty headline stays an empty string and leaves no paragraph behind.
  const headline = line && `<p class="rt-headline" data-rt-f="headline"><span>${rtEsc(line)}</span></p>`;
  const text =
    nameHtml(identity.name, design.nameType) +
    headline +
    ornamentsHtml(design, ["divider"]) +
    headContactHtml(contacts, design);
  const ornaments = ornamentsHtml(design, ["band", "header"]);
  switch (design.header) {
    case "plain":
      return {
        head: "",
        intro: `<div class="rt-sec rt-intro">${ornaments}${photo}<div class="rt-intro-text">${text}</div></div>`,
      };
    case "split": {
      // The photo is also empty when the sidebar shows it, so the initials then fill the panel.
      const panel = photo || `<div class="rt-monogram" data-initials="${rtEsc(initialsOf(identity.name))}"></div>`;
      return {
        head: `<header class="rt-head">${ornaments}<div class="rt-head-panel">${panel}</div><div class="rt-head-text">${text}</div></header>`,
        intro: "",
      };
    }
    default:
      return {
        head: `<header class="rt-head">${ornaments}<div class="rt-head-inner">${photo}<div class="rt-head-text">${text}</div></div></header>`,
        intro: "",
      };
  }
}
