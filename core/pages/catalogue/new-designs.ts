/*
 * Describes the newest shipped designs as data, from which the catalogue builds full designs once,
 * when it loads. They stand after the base designs and before the drafts, in the order written
 * here, and pickers show that order. They are on offer unless an administrator's choice names
 * their id as off. The tokens carry colours, fonts and measures, and the CSS of an entry refines
 * the look, mostly through variables of the same tokens, so a changed colour reaches both. Lengths
 * typed into the CSS do not follow a changed token.
 */
import { type DesignEntry, RT_ENTRY_GAP_CSS } from "./entry";

/** Half of an opening quotation mark. Set as a letter it would stand among the words of the résumé. */
const QUOTE =
  "q1.8 0 1.8 1.1 0 .4-.3 .7-.4 .3-1.1 .5-2.1 .4-4.4 1.7-2.3 1.3-3.8 3.5-1.5 2.3-1.5 5.9 0 1.2 1.1 2.7 1.2 1.5 2.8 1.7 2.3 .2 3.5 1.4 1.3 1.2 1.3 2.9 0 2-1.7 3.3-1.7 1.4-3.9 1.4-3.6 0-6-2.8-2.4-2.8-2.4-7.1 0-3.8 1.5-6.9 1.5-3.1 3.9-5.3 2.3-2.3 4.8-3.5 2.5-1.2 4.4-1.2z";

/**
 * Check typed lengths when a token changes. In pilot, 34 percent of 210mm is 71.4mm, and a 44mm
 * photo centred in it lies (71.4 - 44) / 2 = 13.7mm from the right. Monsoon's photo, 64.4mm wide,
 * just covers a sidebar of 30.5 percent, 64.05mm. In quill, the quotation mark's path is relative,
 * so one text draws both marks from two starting points; its coordinates are pixels, hence the box
 * of 35 by 27px. Scholar leaves out the shared gap rules: its gap is padding inside the section
 * body, so that the hairline runs on unbroken.
 */
export const NEW_DESIGNS: readonly DesignEntry[] = [
  {
    id: "regent",
    description: "Centred Playfair letterhead, navy and brass, dotted leaders to every date.",
    layout: "single",
    header: "centered",
    fonts: ["playfair-display", "source-serif-4", "source-serif-4"],
    sizes: { sizeBody: 9.8, sizeName: 38, sizeHeading: 12.5, leading: 1.48 },
    space: { marginX: 20, marginY: 16, gap: 4.8, radius: 0 },
    inks: { ink: "#1f2530", muted: "#646b7a", nameInk: "#22385c", headingInk: "#22385c", dateInk: "#1f2530" },
    accents: { accent: "#22385c", accent2: "#9a7432", rule: "#c9b48a", markerInk: "#9a7432", bulletInk: "#9a7432" },
    nameType: { weight: 600, align: "center", tracking: 0.005 },
    headline: "plain",
    heading: { weight: 600, marker: "underline" },
    entry: { dates: "right", org: "italic" },
    bullets: "disc",
    skills: "inline",
    contact: "inline",
    photo: { shape: "circle", frame: "none", size: 28, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head::after{content:"";display:block;height:1.1mm;margin-top:4.5mm;border-top:.25mm solid var(--rule);border-bottom:.25mm solid var(--rule)}
.rt-page:first-child .rt-main{padding-top:5mm}
.rt-headline{color:var(--accent)}
.rt-head-contact{font-size:8.9pt}
.rt-main .rt-h{padding-bottom:1mm;border-bottom:.25mm solid var(--rule);font-size:12.5pt}
.rt-main .rt-entry-title{flex:1;display:flex;align-items:baseline;font-size:10.6pt}
.rt-main .rt-entry-title::after{content:"";flex:1;min-width:6mm;margin-left:2mm;border-bottom:.35mm dotted var(--muted);transform:translateY(-.9mm)}`,
  },
  {
    id: "monsoon",
    description: "One slate column from the photo to the page foot, mango highlights on the headings.",
    layout: "sidebar-left",
    header: "split",
    fonts: ["poppins", "poppins", "source-sans-3"],
    sizes: { sizeBody: 10, sizeName: 40, sizeHeading: 13, leading: 1.46 },
    space: { marginX: 16, marginY: 16, gap: 5, radius: 2 },
    inks: { ink: "#222d34", muted: "#5f6d77", nameInk: "#2f4858", headingInk: "#2f4858", dateInk: "#5f6d77" },
    accents: { accent: "#2f4858", accent2: "#2f4858", rule: "#d4dbe0", markerInk: "#ffb03a", bulletInk: "#ffb03a" },
    side: { sideBg: "#2f4858", sideInk: "#f1f5f7", sideMuted: "#b4c4ce", sideHeading: "#ffffff", sideWidth: 30.5 },
    band: { bandBg: "#2f4858", bandInk: "#ffffff" },
    nameType: { weight: 600, tracking: -0.03 },
    headline: "plain",
    heading: { weight: 600, marker: "highlight" },
    entry: { dates: "right", org: "plain" },
    bullets: "square",
    skills: "list",
    contact: "icons",
    photo: { shape: "square", frame: "none", size: 52, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head-panel{padding:0}
.rt-head-panel .rt-photo{width:64.4mm;max-width:none;aspect-ratio:1}
.rt-side .rt-h-t{--stroke:var(--markerInk);--stroke-height:.2em}
.rt-side .rt-icon{color:var(--markerInk)}
.rt-side .rt-role-contact{font-size:8.8pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "prism",
    description: "Ultramarine band cut on a slant into sky blue, heavy Archivo name and bar headings.",
    layout: "single",
    header: "band",
    fonts: ["archivo", "archivo", "nunito-sans"],
    sizes: { sizeBody: 9.9, sizeName: 46, sizeHeading: 13.5, leading: 1.48 },
    space: { marginX: 18, marginY: 15, gap: 5, radius: 2 },
    inks: { ink: "#1b2036", muted: "#5d6482", nameInk: "#ffffff", headingInk: "#1e2a78", dateInk: "#2536a8" },
    accents: {
      accent: "#4cc9f0",
      accent2: "#2536a8",
      rule: "#d3daf0",
      markerInk: "#4cc9f0",
      bulletInk: "#2536a8",
      labelBg: "#2536a8",
    },
    band: { bandBg: "#1e2a78", bandInk: "#e6f6fd" },
    nameType: { weight: 800, tracking: -0.035 },
    headline: "plain",
    heading: { weight: 700, marker: "bar" },
    entry: { dates: "right", org: "accent" },
    bullets: "square",
    skills: "tags",
    contact: "icons",
    photo: { shape: "rounded", frame: "none", size: 34, position: "header", side: "right" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{padding-bottom:29mm;background:linear-gradient(176deg,var(--bandBg) calc(100% - 25mm),var(--accent) calc(100% - 24.8mm) calc(100% - 15mm),var(--page) calc(100% - 14.8mm))}
.rt-page:first-child .rt-main{padding-top:5mm}
.rt-head-contact{font-size:8.9pt}
.rt-main .rt-h{border-left-width:2.2mm;padding-left:3mm}
.rt-entry-title{font-size:10.6pt}
.rt-entry-org{font-weight:700}`,
  },
  {
    id: "quill",
    description: "Garamond throughout, a large opening quote on the summary and butter-yellow highlights.",
    layout: "single",
    header: "plain",
    fonts: ["eb-garamond", "work-sans", "eb-garamond"],
    sizes: { sizeBody: 10.8, sizeName: 48, sizeHeading: 10.5, leading: 1.42 },
    space: { marginX: 22, marginY: 17, gap: 5, radius: 0 },
    inks: { ink: "#2a2127", muted: "#6e6069", nameInk: "#5b2a4a", headingInk: "#2a2127", dateInk: "#6e6069" },
    accents: { accent: "#5b2a4a", accent2: "#5b2a4a", rule: "#e4d9df", markerInk: "#ffd75e", bulletInk: "#5b2a4a" },
    nameType: { weight: 500, tracking: -0.025 },
    headline: "italic",
    heading: { weight: 600, marker: "highlight", tracking: 0.02 },
    entry: { dates: "right", org: "italic" },
    bullets: "dash",
    skills: "inline",
    contact: "inline",
    photo: { shape: "square", frame: "none", size: 32, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-main .rt-role-summary .rt-text{font-size:13.5pt;line-height:1.38;font-style:italic}
.rt-main .rt-role-summary .rt-sec-body{padding-left:13mm}
.rt-main .rt-role-summary:not(.rt-cont) .rt-sec-body::before{content:"";float:left;width:35px;height:27px;margin:.3mm 0 0 -12.9mm;background:var(--accent);clip-path:path("M14.6 0${QUOTE}M32.4 0${QUOTE}")}
.rt-entry-title{font-family:var(--fontBody);font-size:12pt;font-weight:600}`,
  },
  {
    id: "vector",
    description: "Swiss and quiet: a white sidebar behind a hairline, a huge two-line name and one violet.",
    layout: "sidebar-right",
    header: "plain",
    fonts: ["work-sans", "work-sans", "work-sans"],
    sizes: { sizeBody: 9.1, sizeName: 50, sizeHeading: 10.5, leading: 1.55 },
    space: { marginX: 18, marginY: 18, gap: 5.5, radius: 0 },
    inks: { ink: "#17161c", muted: "#6b6976", nameInk: "#17161c", headingInk: "#5b3df5", dateInk: "#6b6976" },
    accents: { accent: "#5b3df5", accent2: "#5b3df5", rule: "#d4d3da", markerInk: "#5b3df5", bulletInk: "#5b3df5" },
    side: { sideBg: "#ffffff", sideInk: "#17161c", sideMuted: "#6b6976", sideHeading: "#5b3df5", sideWidth: 32 },
    nameType: { weight: 600, lines: 2, tracking: -0.05 },
    headline: "caps",
    heading: { weight: 600, marker: "none" },
    entry: { dates: "below", org: "plain" },
    bullets: "dash",
    skills: "list",
    contact: "lines",
    photo: { shape: "square", frame: "none", size: 44, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-side{border-left:.25mm solid var(--rule)}
.rt-headline{margin-top:4mm}
.rt-intro{margin-bottom:calc(var(--rt-gap) * 2.6)}
.rt-side .rt-h{font-size:10.5pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "lagoon",
    description: "Pale aqua sidebar under a deep lagoon cap, the photo resting on its edge.",
    layout: "sidebar-left",
    header: "plain",
    fonts: ["rubik", "rubik", "lato"],
    sizes: { sizeBody: 9.9, sizeName: 38, sizeHeading: 12.5, leading: 1.5 },
    space: { marginX: 17, marginY: 16, gap: 5, radius: 3 },
    inks: { ink: "#1c2b2c", muted: "#5a6e70", nameInk: "#0e6e6e", headingInk: "#123f40", dateInk: "#0e6e6e" },
    accents: {
      accent: "#0e6e6e",
      accent2: "#0e6e6e",
      rule: "#c8e0df",
      markerInk: "#0e6e6e",
      bulletInk: "#0e6e6e",
      labelBg: "#0e6e6e",
    },
    side: { sideBg: "#e5f3f2", sideInk: "#1c2b2c", sideMuted: "#557073", sideHeading: "#0e6e6e", sideWidth: 34 },
    nameType: { weight: 600, tracking: -0.03 },
    headline: "pill",
    heading: { weight: 600, marker: "bar" },
    entry: { dates: "right", org: "plain" },
    bullets: "disc",
    skills: "bars",
    contact: "icons",
    photo: { shape: "circle", frame: "ring", size: 42, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-side{background:linear-gradient(var(--accent) 7mm,var(--sideBg) 7mm)}
.rt-page:first-child .rt-side:has(.rt-photo){background:linear-gradient(var(--accent) 37mm,var(--sideBg) 37mm)}
.rt-side .rt-photo img{box-shadow:0 0 0 1.6mm #fff}
.rt-photo-chunk{margin-bottom:calc(var(--rt-gap) * 1.9)}
.rt-headline{font-size:10.5pt}
.rt-side .rt-role-contact{font-size:8.9pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "atrium",
    description: "Indigo band, centred name and a round photo hanging from the band's edge.",
    layout: "single",
    header: "band",
    fonts: ["poppins", "poppins", "source-serif-4"],
    sizes: { sizeBody: 9.9, sizeName: 38, sizeHeading: 11, leading: 1.5 },
    space: { marginX: 21, marginY: 15, gap: 5, radius: 2 },
    inks: { ink: "#22243a", muted: "#666a85", nameInk: "#ffffff", headingInk: "#262a5c", dateInk: "#b8492d" },
    accents: {
      accent: "#e76f51",
      accent2: "#262a5c",
      rule: "#dcdeea",
      markerInk: "#e76f51",
      bulletInk: "#e76f51",
      labelBg: "#e76f51",
    },
    band: { bandBg: "#262a5c", bandInk: "#eceefb" },
    nameType: { weight: 500, align: "center", tracking: -0.02 },
    headline: "plain",
    heading: { weight: 600, marker: "overline" },
    entry: { dates: "right", org: "italic" },
    bullets: "dash",
    skills: "inline",
    contact: "icons",
    photo: { shape: "circle", frame: "none", size: 36, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{overflow:visible}
.rt-head-inner{flex-direction:column-reverse;gap:5mm}
.rt-head-text{width:100%}
.rt-head .rt-photo{margin-bottom:-32mm;z-index:2}
.rt-head .rt-photo img{box-shadow:0 0 0 1.4mm #fff}
.rt-page:has(.rt-head .rt-photo) .rt-main{padding-top:25mm}
.rt-head-contact{font-size:8.6pt}
.rt-main .rt-h{width:fit-content;padding-top:1.4mm}
.rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "tally",
    description: "Steel photo panel, dot headings and each job on its own thin rail, for numbers people.",
    layout: "single",
    header: "split",
    fonts: ["noto-serif", "source-sans-3", "source-sans-3"],
    sizes: { sizeBody: 10.1, sizeName: 35, sizeHeading: 13, leading: 1.45 },
    space: { marginX: 18, marginY: 15, gap: 5, radius: 1 },
    inks: { ink: "#1d2731", muted: "#5b6977", nameInk: "#23425f", headingInk: "#23425f", dateInk: "#1d2731" },
    accents: { accent: "#3b6ea8", accent2: "#3b6ea8", rule: "#cbd8e6", markerInk: "#3b6ea8", bulletInk: "#3b6ea8" },
    band: { bandBg: "#e6edf5", bandInk: "#23425f" },
    nameType: { weight: 600, tracking: -0.02 },
    headline: "plain",
    heading: { weight: 700, marker: "dot" },
    entry: { dates: "right", org: "accent" },
    bullets: "dash",
    skills: "dots",
    contact: "pairs",
    photo: { shape: "rounded", frame: "none", size: 38, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-main .rt-entry-main{padding-left:5mm;border-left:.35mm solid var(--accent)}
.rt-main .rt-sec-body{margin-left:.7mm}
.rt-main .rt-date{font-size:10pt;font-weight:600}
.rt-main .rt-dotrow{flex-direction:row-reverse;justify-content:flex-end;gap:3mm}
.rt-head-contact{font-size:8.9pt}
.rt-entry-title{font-size:10.6pt}
.rt-entry-org{font-weight:600}`,
  },
  {
    id: "ember",
    description: "Oxblood sidebar with rose-gold details and a big two-line Literata name for leaders.",
    layout: "sidebar-left",
    header: "plain",
    fonts: ["literata", "work-sans", "work-sans"],
    sizes: { sizeBody: 9.1, sizeName: 49, sizeHeading: 11.5, leading: 1.54 },
    space: { marginX: 18, marginY: 18, gap: 5.2, radius: 0 },
    inks: { ink: "#2a2022", muted: "#73615f", nameInk: "#4a1c24", headingInk: "#4a1c24", dateInk: "#7a2e3a" },
    accents: { accent: "#7a2e3a", accent2: "#c98b79", rule: "#e6d6d1", markerInk: "#c98b79", bulletInk: "#c98b79" },
    side: { sideBg: "#4a1c24", sideInk: "#f7eeec", sideMuted: "#d0aca6", sideHeading: "#e6b3a2", sideWidth: 33 },
    nameType: { weight: 500, lines: 2, tracking: -0.035 },
    headline: "italic",
    heading: { weight: 600, marker: "block" },
    entry: { dates: "right", org: "plain" },
    bullets: "dash",
    skills: "list",
    contact: "lines",
    photo: { shape: "arch", frame: "none", size: 44, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-side{border-right:1.6mm solid var(--accent2)}
.rt-side .rt-h::before{display:none}
.rt-side .rt-h{padding-bottom:1.6mm;border-bottom:.25mm solid var(--accent2)}
.rt-headline{font-family:var(--fontName);font-size:13pt;color:var(--accent)}
.rt-intro{margin-bottom:calc(var(--rt-gap) * 2.2)}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "cirrus",
    description: "Airy centred layout with a light Manrope name and contact details in soft sky pills.",
    layout: "single",
    header: "centered",
    fonts: ["manrope", "manrope", "lato"],
    sizes: { sizeBody: 10, sizeName: 42, sizeHeading: 12, leading: 1.46 },
    space: { marginX: 20, marginY: 14, gap: 4.6, radius: 5 },
    inks: { ink: "#263240", muted: "#5f6f81", nameInk: "#263240", headingInk: "#2d64a8", dateInk: "#5f6f81" },
    accents: { accent: "#3d7cc9", accent2: "#3d7cc9", rule: "#d5e4f5", markerInk: "#9cc4f0", bulletInk: "#9cc4f0" },
    nameType: { weight: 300, align: "center", tracking: -0.045 },
    headline: "caps",
    heading: { weight: 600, align: "center", marker: "dot" },
    entry: { dates: "below", org: "plain" },
    bullets: "disc",
    skills: "tags",
    contact: "icons",
    photo: { shape: "circle", frame: "none", size: 28, position: "header" },
    pageNumbers: "none",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head-contact{font-size:8.6pt}
.rt-head-contact .rt-ic{margin:.8mm 1mm;padding:.9mm 3.2mm;border-radius:5mm;background:var(--rule);color:var(--ink)}
.rt-tag{padding:.6mm 2.8mm .7mm;border:0;background:var(--rule)}
.rt-tag .rt-note{color:inherit}
.rt-main .rt-h::after{content:"";width:.42em;height:.42em;margin-left:.5em;border-radius:50%;background:var(--markerInk)}
.rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "scholar",
    description: "Right-aligned headings in a label column behind a hairline, Merriweather name, for research.",
    layout: "single",
    header: "plain",
    sectionStyle: "label-column",
    fonts: ["merriweather", "source-sans-3", "source-sans-3"],
    sizes: { sizeBody: 10.2, sizeName: 32, sizeHeading: 10.5, leading: 1.46 },
    space: { marginX: 18, marginY: 18, gap: 5, radius: 0 },
    inks: { ink: "#1e292e", muted: "#5d6c73", nameInk: "#1f4e5f", headingInk: "#1f4e5f", dateInk: "#5d6c73" },
    accents: { accent: "#1f4e5f", accent2: "#1f4e5f", rule: "#b9cad1", markerInk: "#1f4e5f", bulletInk: "#1f4e5f" },
    nameType: { weight: 700, tracking: -0.02 },
    headline: "plain",
    heading: { weight: 600, marker: "dot" },
    entry: { dates: "below", org: "italic" },
    bullets: "dash",
    skills: "inline",
    contact: "inline",
    photo: { shape: "rounded", frame: "none", size: 28, position: "header" },
    pageNumbers: "footer",
    css: `
.rt-main .rt-sec{margin-bottom:0;column-gap:0}
.rt-main .rt-intro{margin-bottom:7mm;column-gap:7mm}
.rt-main .rt-sec.rt-cont{margin-top:0}
.rt-main .rt-sec-body{padding-bottom:var(--rt-gap);padding-left:7mm;border-left:.25mm solid var(--rule)}
.rt-main .rt-sec:has(+ .rt-cont:not(.rt-type-entries)) .rt-sec-body,.rt-main .rt-sec:has(+ .rt-cont .rt-entry-cont) .rt-sec-body{padding-bottom:.85mm}
.rt-main .rt-h{position:relative;max-width:none;margin-right:-1.1mm;padding-right:6.1mm;text-align:right}
.rt-main .rt-h-t{margin-left:auto}
.rt-main .rt-h::before{position:absolute;right:0;top:.4em;width:2mm;height:2mm;margin:0}
.rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "studio",
    description: "Magenta sidebar, big Poppins name and a square photo on an offset block, for creatives.",
    layout: "sidebar-left",
    header: "plain",
    fonts: ["poppins", "poppins", "dm-sans"],
    sizes: { sizeBody: 9.6, sizeName: 48, sizeHeading: 13, leading: 1.5 },
    space: { marginX: 17, marginY: 17, gap: 5, radius: 0 },
    inks: { ink: "#2a1a23", muted: "#735f6b", nameInk: "#b5176b", headingInk: "#2a1a23", dateInk: "#b5176b" },
    accents: {
      accent: "#b5176b",
      accent2: "#ffd1e6",
      rule: "#f0d3e1",
      markerInk: "#b5176b",
      bulletInk: "#b5176b",
      labelBg: "#2a1a23",
    },
    side: { sideBg: "#b5176b", sideInk: "#ffffff", sideMuted: "#ffd1e6", sideHeading: "#ffffff", sideWidth: 34 },
    nameType: { weight: 700, lines: 2, tracking: -0.05 },
    headline: "label",
    heading: { weight: 600, marker: "underline" },
    entry: { dates: "below", org: "plain" },
    bullets: "arrow",
    skills: "tags",
    contact: "lines",
    photo: { shape: "square", frame: "offset", size: 44, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-side .rt-photo{aspect-ratio:1}
.rt-side .rt-photo::before{transform:translate(-2.8mm,2.8mm)}
.rt-photo-chunk{margin-bottom:calc(var(--rt-gap) * 2)}
.rt-headline{margin-top:4mm;font-size:10.5pt}
.rt-main .rt-h{border-bottom-width:.9mm}
.rt-side .rt-tag{border:0;background:var(--accent2);color:var(--ink)}
.rt-side .rt-tag .rt-note{color:inherit}
.rt-main .rt-entry-title{font-size:11pt}`,
  },
  {
    id: "summit",
    description: "Pine band with contour lines, Oswald name, ochre accents and a pale sidebar for field work.",
    layout: "sidebar-right",
    header: "band",
    fonts: ["oswald", "oswald", "source-sans-3"],
    sizes: { sizeBody: 10.1, sizeName: 44, sizeHeading: 13.5, leading: 1.45 },
    space: { marginX: 17, marginY: 16, gap: 5, radius: 1 },
    inks: { ink: "#1e2924", muted: "#5c6b63", nameInk: "#ffffff", headingInk: "#234d3c", dateInk: "#8f5716" },
    accents: {
      accent: "#b87222",
      accent2: "#234d3c",
      rule: "#cbd9cf",
      markerInk: "#b87222",
      bulletInk: "#b87222",
      labelBg: "#b87222",
    },
    side: { sideBg: "#eef3ee", sideInk: "#1e2924", sideMuted: "#57665e", sideHeading: "#234d3c", sideWidth: 33 },
    band: { bandBg: "#234d3c", bandInk: "#f0e2cd" },
    nameType: { weight: 500, case: "upper", tracking: 0.02 },
    headline: "caps",
    heading: { weight: 500, marker: "line-after" },
    entry: { dates: "right", org: "accent" },
    bullets: "arrow",
    skills: "list",
    contact: "icons",
    photo: { shape: "circle", frame: "none", size: 36, position: "header", side: "right" },
    ornaments: [
      { id: "contour", slot: "header", color: "accent", opacity: 0.45, size: 90 },
      { id: "triangles", slot: "side-bottom", color: "accent2", opacity: 0.14, size: 52 },
    ],
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head .rt-orn{inset:-28mm -20mm -28mm 55mm}
.rt-h-band .rt-head .rt-photo{margin-right:4mm}
.rt-head .rt-photo img{box-shadow:0 0 0 1.2mm var(--accent)}
.rt-side .rt-role-contact{font-size:8.9pt}
.rt-entry-title{font-size:11.5pt}
.rt-entry-org{color:var(--accent2);font-weight:600}`,
  },
  {
    id: "beacon",
    description: "Pale sky band, contact icons in royal-blue circles and clean underlined headings.",
    layout: "single",
    header: "band",
    fonts: ["dm-sans", "dm-sans", "source-sans-3"],
    sizes: { sizeBody: 10.2, sizeName: 40, sizeHeading: 13, leading: 1.46 },
    space: { marginX: 18, marginY: 16, gap: 5, radius: 3 },
    inks: { ink: "#1b2536", muted: "#5c6880", nameInk: "#15305f", headingInk: "#1f4fb5", dateInk: "#5c6880" },
    accents: {
      accent: "#1f4fb5",
      accent2: "#1f4fb5",
      rule: "#ccdbf2",
      markerInk: "#ccdbf2",
      bulletInk: "#1f4fb5",
      labelBg: "#1f4fb5",
    },
    band: { bandBg: "#e8f1fb", bandInk: "#1b2f52" },
    nameType: { weight: 700, tracking: -0.035 },
    headline: "plain",
    heading: { weight: 600, marker: "underline" },
    entry: { dates: "right", org: "accent" },
    bullets: "disc",
    skills: "tags",
    contact: "icons",
    photo: { shape: "circle", frame: "none", size: 40, position: "header", side: "right" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head-contact{margin-top:4mm;font-size:8.9pt}
.rt-head-contact .rt-icons{display:grid;grid-template-columns:repeat(2,minmax(0,max-content));gap:1.8mm 8mm;margin:0}
.rt-head-contact .rt-ic{align-items:center;margin:0}
.rt-h-band .rt-head .rt-icon{width:5.4mm;height:5.4mm;margin:0;padding:1.2mm;border-radius:50%;background:var(--accent);color:#fff}
.rt-head .rt-photo img{box-shadow:0 0 0 1.6mm #fff}
.rt-entry-title{font-size:10.6pt}
.rt-entry-org{font-weight:600}`,
  },
  {
    id: "juniper",
    description: "A juniper frame around every page like good stationery, centred Spectral name, berry highlights.",
    layout: "single",
    header: "centered",
    fonts: ["spectral", "spectral", "lato"],
    sizes: { sizeBody: 9.9, sizeName: 40, sizeHeading: 13.5, leading: 1.5 },
    space: { marginX: 22, marginY: 19, gap: 4.8, radius: 0 },
    inks: { ink: "#232a25", muted: "#65705f", nameInk: "#2a5039", headingInk: "#2a5039", dateInk: "#8c2f5c" },
    accents: { accent: "#3a6b4c", accent2: "#8c2f5c", rule: "#cbd8cd", markerInk: "#e29bbd", bulletInk: "#8c2f5c" },
    nameType: { weight: 500, align: "center", tracking: -0.02 },
    headline: "italic",
    heading: { weight: 600, marker: "highlight" },
    entry: { dates: "right", org: "plain" },
    bullets: "disc",
    skills: "inline",
    contact: "inline",
    photo: { shape: "arch", frame: "none", size: 25, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-page::after{content:"";position:absolute;inset:min(7mm,var(--rt-my) * .37);border:.5mm solid var(--accent);outline:.2mm solid var(--accent);outline-offset:-2mm;pointer-events:none}
.rt-run-top{padding-top:12mm}
.rt-run-bottom{padding-bottom:12mm}
.rt-pn{right:50%;bottom:10.5mm;transform:translateX(50%)}
.rt-page:first-child .rt-main{padding-top:9mm}
.rt-head-contact{font-size:8.8pt}
.rt-entry-title{font-size:11pt}`,
  },
  {
    id: "pilot",
    description: "Stone band over a deep petrol sidebar on the right, rubik type and sky-blue dots.",
    layout: "sidebar-right",
    header: "band",
    fonts: ["rubik", "rubik", "source-sans-3"],
    sizes: { sizeBody: 10.1, sizeName: 40, sizeHeading: 13, leading: 1.46 },
    space: { marginX: 17, marginY: 16, gap: 5, radius: 4 },
    inks: { ink: "#1d2a2d", muted: "#5d6d70", nameInk: "#12343b", headingInk: "#12343b", dateInk: "#1874a1" },
    accents: {
      accent: "#1c7fb0",
      accent2: "#1c7fb0",
      rule: "#d9d7d0",
      markerInk: "#1c7fb0",
      bulletInk: "#1c7fb0",
      labelBg: "#1c7fb0",
    },
    side: { sideBg: "#12343b", sideInk: "#eef4f4", sideMuted: "#a8bfc2", sideHeading: "#7fcdf0", sideWidth: 34 },
    band: { bandBg: "#ecebe7", bandInk: "#12343b" },
    nameType: { weight: 500, tracking: -0.035 },
    headline: "plain",
    heading: { weight: 500, marker: "dot" },
    entry: { dates: "right", org: "plain" },
    bullets: "disc",
    skills: "dots",
    contact: "icons",
    photo: { shape: "rounded", frame: "none", size: 44, position: "header" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{overflow:visible;min-height:44mm;display:grid;align-items:center}
.rt-head-inner{position:static}
.rt-head-text{padding-right:64mm}
.rt-head .rt-photo{position:absolute;z-index:2;right:13.7mm;bottom:-8mm;width:44mm;aspect-ratio:1}
.rt-page:has(.rt-head .rt-photo) .rt-side{padding-top:24mm}
.rt-side .rt-role-contact{font-size:8.9pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "marble",
    description: "Centred Garamond name over a blush sidebar on the right, charcoal and dusty rose.",
    layout: "sidebar-right",
    header: "centered",
    fonts: ["eb-garamond", "inter", "inter"],
    sizes: { sizeBody: 9.1, sizeName: 46, sizeHeading: 10.5, leading: 1.52 },
    space: { marginX: 18, marginY: 17, gap: 4.8, radius: 0 },
    inks: { ink: "#26221f", muted: "#766b67", nameInk: "#26221f", headingInk: "#26221f", dateInk: "#9c5a64" },
    accents: { accent: "#9c5a64", accent2: "#26221f", rule: "#e3d2cf", markerInk: "#9c5a64", bulletInk: "#9c5a64" },
    side: { sideBg: "#f6eeec", sideInk: "#26221f", sideMuted: "#766b67", sideHeading: "#9c5a64", sideWidth: 32 },
    nameType: { weight: 400, align: "center", tracking: -0.02 },
    headline: "italic",
    heading: { weight: 600, marker: "line-after", tracking: 0.02 },
    entry: { dates: "below", org: "plain" },
    bullets: "dash",
    skills: "list",
    contact: "lines",
    photo: { shape: "square", frame: "none", size: 36, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{border-bottom:.25mm solid var(--rule)}
.rt-headline{font-family:var(--fontName);font-size:14.5pt;color:var(--accent)}
.rt-side .rt-role-contact{font-size:8.6pt}
.rt-main .rt-entry-head .rt-date{margin:.4mm 0;font-size:8.4pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "canvas",
    description: "Saffron sidebar with black type beside a huge Space Grotesk name, for art and illustration.",
    layout: "sidebar-left",
    header: "plain",
    fonts: ["space-grotesk", "space-grotesk", "work-sans"],
    sizes: { sizeBody: 9.2, sizeName: 50, sizeHeading: 14, leading: 1.52 },
    space: { marginX: 17, marginY: 16, gap: 5.2, radius: 0 },
    inks: { ink: "#161616", muted: "#5f5c55", nameInk: "#161616", headingInk: "#161616", dateInk: "#8a6207" },
    accents: { accent: "#161616", accent2: "#c9900c", rule: "#161616", markerInk: "#161616", bulletInk: "#161616" },
    side: { sideBg: "#f6c445", sideInk: "#161616", sideMuted: "#4d4018", sideHeading: "#161616", sideWidth: 34 },
    nameType: { weight: 700, lines: 2, tracking: -0.06 },
    headline: "caps",
    heading: { weight: 700, marker: "none" },
    entry: { dates: "right", org: "plain" },
    bullets: "disc",
    skills: "list",
    contact: "lines",
    photo: { shape: "circle", frame: "none", size: 46, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-name{font-size:58pt}
.rt-headline{margin-top:6mm}
.rt-intro{margin-bottom:calc(var(--rt-gap) * 2.4)}
.rt-side .rt-photo img{filter:grayscale(1) contrast(1.1);mix-blend-mode:multiply}
.rt-main .rt-h{letter-spacing:-.02em}
.rt-side .rt-role-contact{font-size:8.8pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
  {
    id: "tempo",
    description: "Charcoal band on a persimmon rule, block markers and a persimmon strip at every page foot.",
    layout: "single",
    header: "band",
    fonts: ["montserrat", "montserrat", "source-sans-3"],
    sizes: { sizeBody: 10.1, sizeName: 38, sizeHeading: 12.5, leading: 1.46 },
    space: { marginX: 18, marginY: 16, gap: 5, radius: 1 },
    inks: { ink: "#26262b", muted: "#65656e", nameInk: "#ffffff", headingInk: "#26262b", dateInk: "#b53f1c" },
    accents: {
      accent: "#e4572e",
      accent2: "#b53f1c",
      rule: "#dedee2",
      markerInk: "#e4572e",
      bulletInk: "#e4572e",
      labelBg: "#b53f1c",
    },
    band: { bandBg: "#26262b", bandInk: "#f3f3f5" },
    nameType: { weight: 700, tracking: -0.035 },
    headline: "label",
    heading: { weight: 700, marker: "block" },
    entry: { dates: "left", org: "accent" },
    bullets: "square",
    skills: "tags",
    contact: "inline",
    photo: { shape: "square", frame: "none", size: 34, position: "header", side: "right" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-head{border-bottom:2.4mm solid var(--accent)}
.rt-page::after{content:"";position:absolute;left:0;right:0;bottom:0;height:2.4mm;background:var(--accent)}
.rt-headline{font-size:10.5pt}
.rt-head-contact{margin-top:4mm;font-size:8.9pt}
.rt-main .rt-h::before{width:3.4mm;height:3.4mm}
.rt-entry-title{font-size:10.6pt}
.rt-entry-org{font-weight:600}`,
  },
  {
    id: "loom",
    description: "Warm peach sidebar on the right, rounded photo and peach highlighter headings for people roles.",
    layout: "sidebar-right",
    header: "plain",
    fonts: ["bricolage-grotesque", "bricolage-grotesque", "lato"],
    sizes: { sizeBody: 9.9, sizeName: 46, sizeHeading: 14, leading: 1.5 },
    space: { marginX: 17, marginY: 17, gap: 5, radius: 6 },
    inks: { ink: "#23302f", muted: "#647472", nameInk: "#1e6b6b", headingInk: "#23302f", dateInk: "#1e6b6b" },
    accents: {
      accent: "#1e6b6b",
      accent2: "#1e6b6b",
      rule: "#f1d5c5",
      markerInk: "#f8ab82",
      bulletInk: "#f8ab82",
      labelBg: "#1e6b6b",
    },
    side: { sideBg: "#fbece3", sideInk: "#23302f", sideMuted: "#6d6a63", sideHeading: "#175656", sideWidth: 34 },
    nameType: { weight: 700, lines: 2, tracking: -0.035 },
    headline: "pill",
    heading: { weight: 700, marker: "highlight" },
    entry: { dates: "below", org: "plain" },
    bullets: "disc",
    skills: "tags",
    contact: "icons",
    photo: { shape: "rounded", frame: "none", size: 46, position: "side" },
    pageNumbers: "footer",
    css: `${RT_ENTRY_GAP_CSS}
.rt-headline{margin-top:4mm;font-size:10.5pt}
.rt-side{border-radius:18mm 0 0 0}
.rt-side .rt-h-t{--stroke:var(--markerInk)}
.rt-side .rt-tag{border-color:var(--markerInk);background:#fff}
.rt-side .rt-role-contact{font-size:8.9pt}
.rt-main .rt-entry-title{font-size:10.6pt}`,
  },
];
