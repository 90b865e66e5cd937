import { designOf } from "./normalize";

/** The fixed design in which an ATS résumé is previewed: one plain column that every system reads. */
export const DE_ATS_PAGE = designOf({
  id: "ats-preview",
  name: "ATS resume",
  // Of all designs of one column, only an original keeps the sections in their order, as the written PDF does.
  source: "original",
  layout: "single",
  header: "plain",
  tokens: {
    page: "#ffffff",
    ink: "#111111",
    muted: "#444444",
    accent: "#111111",
    accent2: "#111111",
    rule: "#bbbbbb",
    fontName: "source-sans-3",
    fontHeading: "source-sans-3",
    fontBody: "source-sans-3",
    sizeBody: 10,
    sizeName: 24,
    sizeHeading: 12,
    leading: 1.4,
    marginX: 18,
    marginY: 16,
    gap: 4,
    radius: 0,
  },
  nameType: { weight: 700 },
  heading: { weight: 700, case: "upper", marker: "underline", tracking: 0.04 },
  bullets: "disc",
  skills: "inline",
  contact: "inline",
  photo: { shape: "none" },
  entry: { dates: "right", org: "plain" },
});
