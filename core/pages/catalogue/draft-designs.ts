/*
 * Describes the draft designs as data: grouped tokens, a few named styles and a piece of CSS that
 * finishes the look. The catalogue turns the entries into full designs once, when it loads, and
 * puts them after the shipped ones in the order written here. An id does several jobs: it is what
 * an administrator's choice stores, and with a capital letter it becomes the design's name. After
 * a rename, a stored choice with the old id no longer switches the draft on, because unknown ids
 * are dropped.
 */
import { type DesignEntry, RT_ENTRY_GAP_CSS } from "./entry";

/** Cuts a bar into sixteen blocks: up, across and down again, and on to the next along the lower edge. */
const BLOCKS = Array.from({ length: 16 }, (_, block) => {
  // Sixteen steps of 6.25 fill 100 percent, and a block takes 5 of them, which leaves a gap of
  // 1.25. Block 0 runs from 0 to 5, block 1 from 6.25 to 11.25 and block 15 from 93.75 to 98.75,
  // so the last gap falls at the bar's right end. Changing the number of blocks means changing the
  // step with it, or the blocks run past the bar or stop short of it.
  const [from, to] = [block * 6.25, block * 6.25 + 5];
  // Four corners a block, from lower left over the top to lower right. Joined with commas, all
  // sixteen make the 64 points of one polygon. The way from one block to the next, such as from 5%
  // 100% to 6.25% 100%, runs along the lower edge and encloses no area, so the gaps stay cut out.
  // The order of the corners matters: ending a block at its top would draw slanted wedges between
  // the blocks. Percentages follow the clipped element, so on a shorter bar the blocks get
  // narrower, not fewer.
  return `${from}% 100%,${from}% 0,${to}% 0,${to}% 100%`;
}).join();

/**
 * Sidebar layouts bring side colours, and "band" or "split" heads bring band colours. Some
 * measures in the CSS are worked out from the tokens and do not follow them. In walnut, a sidebar
 * of 34 percent of an A4 page's 210mm is 71.4mm, the left margin of the head's text; a 42mm photo
 * centred in it starts at (71.4 - 42) / 2 = 14.7mm. Its bottom lies at 18 + 42 = 60mm, 14mm below
 * a head of 46mm, hence the visible overflow and the sidebar's extra padding. Change a size or
 * width there, and these numbers must change too.
 */
export const DRAFT_DESIGNS: readonly DesignEntry[] = [
  {
    id: "walnut",
    description: "An espresso frame around the page, a Fraunces name and the photo set on the corner.",
    layout: "sidebar-left",
    header: "band",
    fonts: ["fraunces", "dm-sans", "dm-sans"],
    sizes: { sizeBody: 9.6, sizeName: 44, sizeHeading: 12.5, leading: 1.5 },
    space: { marginX: 18, marginY: 16, gap: 5, radius: 0 },
    inks: { ink: "#2a221d", muted: "#70645b", nameInk: "#f6e7cf", headingInk: "#2e231d", dateInk: "#8b5e1c" },
    accents: { accent: "#8b5e1c", accent2: "#c99a4b", rule: "#e3d8ca", markerInk: "#c99a4b", bulletInk: "#c99a4b" },
    side: { sideBg: "#2e231d", sideInk: "#f5eee6", sideMuted: "#c9b8a6", sideHeading: "#e0b76d", sideWidth: 34 },
    band: { bandBg: "#2e231d", bandInk: "#f5eee6" },
    nameType: { weight: 400, tracking: -0.03 },
    headline: "plain",
    heading: { weight: 600, marker: "dot" },
    entry: { dates: "right", org: "italic" },
    bullets: "dash",
    skills: "list",
    contact: "icons",
    photo: { shape: "circle", frame: "none", size: 42, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-page::after{content:"";position:absolute;inset:0;border:solid var(--sideBg);border-width:6mm 6mm 6mm 0;pointer-events:none}
.rt-head{overflow:visible;min-height:46mm;display:grid;align-items:center}
.rt-head-inner{position:static}
.rt-head-text{margin-left:71.4mm}
.rt-head .rt-photo{position:absolute;z-index:2;left:14.7mm;top:18mm}
.rt-head .rt-photo img{box-shadow:0 0 0 1mm var(--accent2)}
.rt-page:has(.rt-head .rt-photo) .rt-side{padding-top:24mm}
.rt-side .rt-role-contact{font-size:8.5pt}
.rt-run-top{padding-top:8.5mm}
.rt-run-bottom{padding-bottom:8.5mm}
.rt-pn{bottom:8.5mm}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "tessera",
    description: "A magazine masthead: two-line grotesque name, ruled contact column and a serif body.",
    layout: "single",
    header: "plain",
    fonts: ["bricolage-grotesque", "bricolage-grotesque", "source-serif-4"],
    sizes: { sizeBody: 9.9, sizeName: 50, sizeHeading: 12.5, leading: 1.5 },
    space: { marginX: 18, marginY: 15, gap: 5, radius: 0 },
    inks: { ink: "#1c1d21", muted: "#63646c", nameInk: "#1c1d21", headingInk: "#9b1d42", dateInk: "#63646c" },
    accents: { accent: "#9b1d42", accent2: "#1c1d21", rule: "#1c1d21", markerInk: "#9b1d42", bulletInk: "#9b1d42" },
    nameType: { weight: 800, lines: 2, tracking: -0.055 },
    headline: "caps",
    heading: { weight: 700, marker: "line-after" },
    entry: { dates: "left", org: "italic" },
    bullets: "dash",
    skills: "inline",
    contact: "lines",
    photo: { shape: "square", frame: "none", size: 36, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-intro{align-items:stretch;padding:5mm 0;border-top:1.4mm solid var(--ink);border-bottom:.3mm solid var(--ink)}
.rt-intro .rt-photo{align-self:end}
.rt-intro-text{display:grid;grid-template-columns:minmax(0,1fr) 50mm;grid-template-rows:1fr auto;column-gap:6mm}
.rt-headline{margin-top:4mm}
.rt-head-contact{grid-column:2;grid-row:1 / span 2;align-self:end;margin:0;font-size:8.7pt}
.rt-head-contact .rt-lines div{margin:0;padding:1.3mm 0;border-top:.25mm solid var(--ink);color:var(--ink)}
.rt-main .rt-h::after{height:.25mm}
.rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "iris",
    description: "A floating lilac card on the right, arch photo and apricot underlines for people roles.",
    layout: "sidebar-right",
    header: "plain",
    fonts: ["outfit", "outfit", "nunito-sans"],
    sizes: { sizeBody: 9.8, sizeName: 42, sizeHeading: 13, leading: 1.5 },
    space: { marginX: 17, marginY: 18, gap: 5, radius: 6 },
    inks: { ink: "#27243a", muted: "#6b6782", nameInk: "#4b3f9e", headingInk: "#27243a", dateInk: "#6b6782" },
    accents: {
      accent: "#4b3f9e",
      accent2: "#e08d63",
      rule: "#dfdbf2",
      markerInk: "#e08d63",
      bulletInk: "#e08d63",
      labelBg: "#4b3f9e",
    },
    side: { sideBg: "#efedf9", sideInk: "#27243a", sideMuted: "#65617c", sideHeading: "#4b3f9e", sideWidth: 35 },
    nameType: { weight: 600, tracking: -0.035 },
    headline: "plain",
    heading: { weight: 600, marker: "underline" },
    entry: { dates: "right", org: "plain" },
    bullets: "disc",
    skills: "tags",
    contact: "icons",
    photo: { shape: "arch", frame: "none", size: 42, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-side{margin:9mm 9mm 9mm 0;padding:9mm 8mm;border-radius:7mm}
.rt-main .rt-h{width:fit-content;padding-bottom:.6mm;border-bottom-width:.8mm}
.rt-side .rt-h{width:fit-content;padding-bottom:.6mm;border-bottom:.8mm solid var(--accent2)}
.rt-side .rt-tag{border:0;background:#fff}
.rt-side .rt-role-contact{font-size:8.6pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "kernel",
    description: "Graphite photo panel, spec-sheet heading bars and segmented skill meters for engineers.",
    layout: "single",
    header: "split",
    fonts: ["manrope", "manrope", "ibm-plex-sans"],
    sizes: { sizeBody: 9.4, sizeName: 38, sizeHeading: 10.5, leading: 1.5 },
    space: { marginX: 17, marginY: 15, gap: 5, radius: 0 },
    inks: { ink: "#1d2127", muted: "#5e6671", nameInk: "#23282f", headingInk: "#23282f", dateInk: "#1f5fd1" },
    accents: {
      accent: "#1f5fd1",
      accent2: "#1f5fd1",
      rule: "#d5d9df",
      markerInk: "#1f5fd1",
      bulletInk: "#1f5fd1",
      labelBg: "#1f5fd1",
    },
    band: { bandBg: "#23282f", bandInk: "#ffffff" },
    nameType: { weight: 800, tracking: -0.045 },
    headline: "label",
    heading: { weight: 700, marker: "bar" },
    entry: { dates: "left", org: "plain" },
    bullets: "square",
    skills: "bars",
    contact: "pairs",
    photo: { shape: "square", frame: "none", size: 40, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-main .rt-h{padding:1.1mm 3mm;background:color-mix(in srgb,var(--rule) 45%,transparent)}
.rt-headline{font-size:10pt}
.rt-head-contact{font-size:8.8pt}
.rt-bar i{height:2.4mm;border-radius:0;clip-path:polygon(${BLOCKS})}
.rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "crest",
    description: "Emerald band with a big Montserrat name, mint pill headings and matching skill tags.",
    layout: "single",
    header: "band",
    fonts: ["montserrat", "montserrat", "lato"],
    sizes: { sizeBody: 10, sizeName: 46, sizeHeading: 11.5, leading: 1.5 },
    space: { marginX: 19, marginY: 16, gap: 5, radius: 6 },
    inks: { ink: "#1e2b27", muted: "#5e6f69", nameInk: "#ffffff", headingInk: "#0d4d3e", dateInk: "#0d5c4a" },
    accents: {
      accent: "#0d5c4a",
      accent2: "#0d4d3e",
      rule: "#cdeadf",
      markerInk: "#cdeadf",
      bulletInk: "#0d5c4a",
      labelBg: "#cdeadf",
    },
    band: { bandBg: "#0d4d3e", bandInk: "#e4f6ef" },
    nameType: { weight: 700, tracking: -0.05 },
    headline: "pill",
    heading: { weight: 700, marker: "pill" },
    entry: { dates: "right", org: "accent" },
    bullets: "disc",
    skills: "tags",
    contact: "icons",
    photo: { shape: "rounded", frame: "none", size: 36, position: "header", side: "right" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{border-radius:0 0 14mm 0}
.rt-headline{margin-top:4mm;font-size:10.5pt}
.rt-head-contact{margin-top:4mm;font-size:8.9pt}
.rt-tag{padding:.7mm 3mm .8mm;border:0;background:var(--rule);color:var(--accent2)}
.rt-tag .rt-note{color:inherit}
.rt-entry-title{font-size:10.6pt}
.rt-entry-org{color:var(--accent);font-weight:700}`,
  },
];
