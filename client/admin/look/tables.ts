/*
 * Holds the fixed lists that the look screens draw from: the button sets with their descriptions,
 * the two image styles, and the names of the pictures and icons in the galleries. Sets and styles
 * carry ids from shared types. Picture names are plain strings that become parts of file
 * addresses, so the compiler cannot notice one that has no file.
 */
import type { ButtonSetId } from "../../../core/contract/looks";
import type { IconSetVersion } from "../../common/window";

interface ButtonSet {
  /**
   * Is passed to the switcher for preview and save, marks the sample buttons through
   * `data-zm-btn`, and serves as the React key, so it must occur only once in the list.
   */
  id: ButtonSetId;
  name: string;
  /** What is special about it. */
  line: string;
}

/**
 * The cards appear in this order. The type checks the ids that are here, but does not ask for one
 * that is left out; such a set could just not be chosen on the screen.
 */
export const AD_BUTTON_SETS: readonly ButtonSet[] = [
  {
    id: "base",
    name: "Base",
    line: "What the app shipped with: a coloured base, 2 px at rest, lifting on hover and pressed onto.",
  },
  { id: "flat", name: "Flat", line: "No base, no lift. Colour is the only thing that changes." },
  { id: "underline", name: "Underline", line: "No box — the label on a hairline that turns coral." },
  { id: "inset", name: "Inset press", line: "Nothing rises. Pressing sinks it with a real inner shadow." },
  { id: "brackets", name: "Brackets", line: "Two coral brackets close around the label." },
  { id: "slab", name: "Slab", line: "A hard offset shadow in ink. Pressing moves the button onto it." },
  { id: "pill", name: "Pill", line: "Fully round and solid. Presses by shrinking." },
  { id: "fillup", name: "Fill up", line: "An outline that floods with colour from the bottom edge." },
  { id: "split", name: "Split", line: "The icon gets its own darker cell." },
  { id: "notch", name: "Notch", line: "One corner cut off, like a ticket stub." },
  { id: "keyline", name: "Double keyline", line: "A second hairline inside the first." },
  { id: "rule", name: "Rule", line: "Just the words on a rule that thickens." },
  { id: "tab", name: "Tab", line: "Flat on top, hanging from what is above it." },
  { id: "stamp", name: "Stamp", line: "Set off true, in a keyline, inking solid when pressed." },
  { id: "soft", name: "Soft", line: "No border, tinted fill, generous radius." },
  { id: "sharp", name: "Sharp", line: "Square corners, hairline, inverts on hover." },
  { id: "dot", name: "Travelling dot", line: "A coral dot that stretches into a dash." },
  { id: "edge", name: "Coral edge", line: "The mark's bar along the bottom edge." },
  { id: "lift", name: "Lift", line: "The conventional soft shadow raise." },
  { id: "sidebar", name: "Side bar", line: "A coral bar down the leading edge." },
  { id: "mark", name: "The mark", line: "The ZM square with its coral bar as the icon cell." },
];

/**
 * The id decides the folder of the images, and the detail gets " · In use" appended while its
 * style is the saved one.
 */
export const IMAGE_STYLES: readonly { id: IconSetVersion; label: string; detail: string }[] = [
  { id: "v1", label: "V1 · Original sketches", detail: "The current illustrated set" },
  { id: "v2", label: "V2 · Rendered scenes", detail: "People and work scenes" },
];

/**
 * Splits at each run of white space, so the lists below can wrap over indented lines. A text has
 * to begin and end with a name: " a b" would give an empty name before "a" and "b".
 */
const words = (text: string) => text.split(/\s+/);

/** Every picture of the app; each exists in both styles. */
export const AD_ART_NAMES = words(
  `account ats buttons evidence-gaps evidence-jobs evidence-preview evidence-resume evidence-tools evidence generator
   zmEditing zmKeeping zmReading zmReady zmWelcome lock match oneclick reset-zero reset review rewrite shelf tailor
   templates voice murmuro`,
);

/** The small images beside entries and steps. */
export const AD_ICON_NAMES = words(
  `archive ats cards casestudy clean copilot copy coverletter designs download edit evidence guide keep languages
   letterresume linkedin matches models openout package practice recheck recruiter resume rounds swap tailored trash
   workmodel`,
);
