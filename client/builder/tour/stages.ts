/*
 * Holds the words and the picture for each stage of the tour, as plain data that `ZmFlowTour`
 * looks up by stage name and lays out.
 */
import type { ZmArtKey } from "../../kit/art/zm-art";

/**
 * These names are also part of the storage keys, as in `zm_tour_welcome`: renaming one shows its
 * stage again on devices that have seen it.
 */
export type TourStage = "welcome" | "reading" | "editing";

/**
 * Each paragraph of `body` serves as its own React key, so no two in one stage may be equal.
 * Without `facts`, as in "reading", no list is drawn.
 */
interface Stop {
  art: ZmArtKey;
  title: string;
  body: string[];
  facts?: [lead: string, explanation: string][];
  ok: string;
}

/**
 * The Record type makes a stage without an entry fail to compile. The tour's test finds the
 * "reading" dialog by its title.
 */
export const ZM_TOUR: Record<TourStage, Stop> = {
  welcome: {
    art: "zmWelcome",
    title: "This turns the resume you have into one worth sending",
    body: [
      "Drop in what you already have. It gets read, rewritten and laid out, and a moment later you are looking at the whole thing — not a sample, not the first half.",
    ],
    facts: [["Nothing invented", "every line comes from the file you upload"]],
    ok: "Show me",
  },
  reading: {
    art: "zmReading",
    title: "Reading your file",
    body: [
      "A PDF is read from its text. A photo or a scan is read off the image, which takes a few seconds longer.",
      "Nothing is sent anywhere else and nothing is published. When the resume is written, the text of your upload is not kept.",
    ],
    ok: "Fine",
  },
  editing: {
    art: "zmEditing",
    title: "You can work on the page itself",
    body: [
      "Rest on any line for a second and it offers to rewrite it, shorten it, or say it more plainly — or you type what you want in your own words.",
      "Rest in the space between two sections and you get the spacing instead. Mark a phrase and the same edits apply to only those words.",
    ],
    facts: [
      ["It will not invent", "ask it for a figure your resume does not state and it says no"],
      ["Undo is always there", "it takes back your last three changes"],
    ],
    ok: "Got it",
  },
};
