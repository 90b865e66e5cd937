/*
 * Holds the wording and the few differences between the builder's two routes, so that one set of
 * views serves both. The screen looks its entry up by route and passes it to the form or the
 * working card.
 */
import type { BuilderRoute } from "../../../core/contract/builder";

export interface BuilderMode {
  /**
   * Repeats the entry's key in the record below; the two have to agree.
   */
  route: BuilderRoute;
  /** The designs whose pictures lie beside the form, the top one first. */
  stack: string[];
  h1: string;
  lead: string;
  cta: string;
  working: string;
  workingNote: string;
  /**
   * Shows the button for an empty page. Where it is false, the form explains instead that the
   * build button waits for a resume.
   */
  allowBlank: boolean;
  /**
   * The phrase is used as the list key, so it must be unique within its mode.
   */
  gets: [phrase: string, explanation: string][];
}

/**
 * Typed by `BuilderRoute`, so a new route does not compile until it has an entry here.
 */
export const ZM_BUILDER_MODES: Record<BuilderRoute, BuilderMode> = {
  oneclick: {
    route: "oneclick",
    stack: ["monarch", "meridian", "nova", "cobalt"],
    h1: "Your old resume in, a better one out",
    lead: "Drop the resume you already have. One press later you are reading the whole thing rewritten and laid out — nothing to fill in first.",
    cta: "Build my resume",
    working: "Reading your file and writing your resume",
    workingNote: "A few seconds. A scan or a photo takes a little longer than a PDF.",
    allowBlank: false,
    gets: [
      ["Every word from your file", "nothing invented, and figures your file does not state are removed"],
      ["The full template gallery", "try the built-in and saved designs before building"],
      ["English, German or Thai", "each written for its own job market"],
    ],
  },
  generator: {
    route: "generator",
    stack: ["gallery", "quartz", "sovereign", "atelier"],
    h1: "Write it, then make it look like yours",
    lead: "Start from a file you have or from an empty page. Your words on the left, the printed page on the right, changing as you type.",
    cta: "Write the resume",
    working: "Writing your resume",
    workingNote: "A few seconds.",
    allowBlank: true,
    gets: [
      ["Start from nothing", "the sections of a resume, empty, with the words left to you"],
      ["Move anything", "on your empty page: add, rename, reorder, hide or delete any section"],
      ["The full template gallery", "colours, fonts, spacing and the shape of your photo"],
      ["Click the page", "tap any part of the preview to reach the words behind it"],
    ],
  },
};
