/** The choices of every list in the customise panel, by the path of the field that it sets. */
export const RT_OPTIONS = {
  layout: [
    { value: "single", label: "One column" },
    { value: "sidebar-left", label: "Sidebar left" },
    { value: "sidebar-right", label: "Sidebar right" },
  ],
  header: [
    { value: "plain", label: "Plain" },
    { value: "band", label: "Colour band" },
    { value: "split", label: "Split panel" },
    { value: "centered", label: "Centred" },
  ],
  sectionStyle: [
    { value: "stacked", label: "Heading above" },
    { value: "label-column", label: "Heading in a left column" },
  ],
  "heading.marker": [
    { value: "none", label: "None" },
    { value: "block", label: "Block" },
    { value: "bar", label: "Bar on the left" },
    { value: "underline", label: "Underline" },
    { value: "overline", label: "Overline" },
    { value: "line-after", label: "Line after" },
    { value: "dot", label: "Dot" },
    { value: "pill", label: "Pill" },
    { value: "highlight", label: "Highlighter" },
    { value: "bracket", label: "Brackets" },
  ],
  "heading.case": [
    { value: "none", label: "As written" },
    { value: "upper", label: "Uppercase" },
    { value: "smallcaps", label: "Small caps" },
  ],
  "heading.align": [
    { value: "left", label: "Left" },
    { value: "center", label: "Centre" },
  ],
  "nameType.align": [
    { value: "left", label: "Left" },
    { value: "center", label: "Centre" },
    { value: "right", label: "Right" },
  ],
  "nameType.case": [
    { value: "none", label: "As written" },
    { value: "upper", label: "Uppercase" },
  ],
  "nameType.lines": [
    { value: 1, label: "One line" },
    { value: 2, label: "Two lines" },
  ],
  headline: [
    { value: "plain", label: "Plain" },
    { value: "label", label: "Label" },
    { value: "pill", label: "Pill" },
    { value: "italic", label: "Italic" },
    { value: "caps", label: "Small uppercase" },
  ],
  "body.align": [
    { value: "left", label: "Left" },
    { value: "justify", label: "Justified" },
  ],
  "entry.dates": [
    { value: "right", label: "Right of the title" },
    { value: "below", label: "Below the title" },
    { value: "left", label: "Left column" },
    { value: "rail", label: "Timeline rail" },
  ],
  "entry.org": [
    { value: "plain", label: "Plain" },
    { value: "italic", label: "Italic" },
    { value: "accent", label: "Accent colour" },
  ],
  bullets: [
    { value: "disc", label: "Dots" },
    { value: "dash", label: "Dashes" },
    { value: "square", label: "Squares" },
    { value: "arrow", label: "Arrows" },
    { value: "none", label: "None" },
  ],
  skills: [
    { value: "bars", label: "Bars" },
    { value: "dots", label: "Dots" },
    { value: "tags", label: "Tags" },
    { value: "list", label: "List" },
    { value: "inline", label: "One line" },
  ],
  contact: [
    { value: "pairs", label: "Label and value" },
    { value: "icons", label: "Icons" },
    { value: "lines", label: "Lines" },
    { value: "inline", label: "One line" },
  ],
  "photo.shape": [
    { value: "circle", label: "Circle" },
    { value: "rounded", label: "Rounded" },
    { value: "square", label: "Square" },
    { value: "arch", label: "Arch" },
    { value: "hex", label: "Hexagon" },
    { value: "none", label: "No photo" },
  ],
  "photo.frame": [
    { value: "none", label: "None" },
    { value: "ring", label: "Ring" },
    { value: "offset", label: "Offset block" },
    { value: "bar", label: "Bar below" },
  ],
  "photo.position": [
    { value: "auto", label: "Automatic" },
    { value: "side", label: "Sidebar" },
    { value: "header", label: "Next to the name" },
  ],
  pageNumbers: [
    { value: "none", label: "None" },
    { value: "footer", label: "Bottom of the page" },
    { value: "side-corner", label: "Sidebar corner" },
  ],
} satisfies Record<string, { value: string | number; label: string }[]>;
