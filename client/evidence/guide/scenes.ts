/*
 * Holds the walkthrough as data: twelve scenes, two for each of the six stages, in the order of
 * the stages. A scene joins a sentence, a picture, a camera move, an overlay and a transition. The
 * `kind` of an overlay decides the shape of `items`: the list kinds take any number of strings,
 * the others a fixed tuple whose positions carry the meaning, so swapping two strings still
 * compiles but changes what is said. The stage type is imported for checking only and leaves
 * nothing at run time.
 */
import type { StageId } from "./stages";

/** What is written over a picture. The pictures hold no words themselves, so these can be translated. */
export type Overlay =
  | { kind: "chips" | "scan" | "findings" | "checks" | "documents"; items: string[] }
  | { kind: "card"; items: [title: string, line: string] }
  | { kind: "compare"; items: [left: string, right: string, verdict: string] }
  | { kind: "question"; items: [question: string, answer: string] }
  | { kind: "score"; items: [label: string, from: string, to: string] }
  | { kind: "match"; items: [labelBefore: string, before: string, labelAfter: string, after: string] };

/**
 * The transition belongs to the scene that leaves: ZmegReel reads it from the old scene and sets
 * it on the new one. After `target-role` the next scene arrives with `fade`, after `target-market`
 * with `slide`. The last scene's counts too, when a loop goes back to the start, and a jump by tab
 * uses that of the scene being left.
 */
interface SceneText {
  /** Also names its picture, which media/pictures/guide-scenes.js renders. */
  id: string;
  /**
   * Has to be one of the StageId names, so a stage renamed there fails to compile here until its
   * scenes follow. Scenes of one stage stand next to each other in the list.
   */
  stage: StageId;
  /**
   * Shown as the caption and also put into the label of the scene's tab, as in `Scene 1 of 12:
   * Start with the job you want.`, so it has to make sense without the picture.
   */
  message: string;
  /** The camera's move, and the point it moves around in percent of the frame. */
  animation: { kind: "push" | "pull" | "pan-left" | "pan-right"; focus: [x: number, y: number] };
  /**
   * Figures are strings ready to show: the score scene says `62` and `91`, the match scene `58%`
   * and `86%`. Nothing here works them out or compares them.
   */
  overlay: Overlay;
  /** How the next scene arrives. */
  transition: "fade" | "wipe" | "zoom" | "slide";
}

/** The story, in its order. */
export const SCENES: readonly SceneText[] = [
  {
    id: "target-role",
    stage: "target",
    message: "Start with the job you want.",
    animation: { kind: "push", focus: [38, 46] },
    overlay: { kind: "chips", items: ["Senior Backend Engineer", "Payments", "Senior"] },
    transition: "fade",
  },
  {
    id: "target-market",
    stage: "target",
    message: "Say where you want to work, and in which languages.",
    animation: { kind: "pan-right", focus: [40, 50] },
    overlay: { kind: "chips", items: ["Germany", "Remote in the EU", "English", "Deutsch"] },
    transition: "slide",
  },
  {
    id: "material-resume",
    stage: "material",
    message: "Bring the resume you already have.",
    animation: { kind: "push", focus: [45, 55] },
    overlay: { kind: "card", items: ["Your resume", "Read like an application system reads it"] },
    transition: "wipe",
  },
  {
    id: "material-profile",
    stage: "material",
    message: "Add your LinkedIn profile, and we compare the two.",
    animation: { kind: "pan-left", focus: [55, 50] },
    overlay: { kind: "compare", items: ["Resume", "LinkedIn", "Same role, different dates"] },
    transition: "fade",
  },
  {
    id: "analysis-read",
    stage: "analysis",
    message: "Your material is read line by line, the way a system reads it.",
    animation: { kind: "push", focus: [50, 48] },
    overlay: { kind: "scan", items: ["Experience", "Skills", "Dates"] },
    transition: "zoom",
  },
  {
    id: "analysis-findings",
    stage: "analysis",
    message: "What already works, what to fix first, and what only you can answer.",
    animation: { kind: "pan-right", focus: [42, 44] },
    overlay: {
      kind: "findings",
      items: ["3 already working for you", "5 to fix, 4 important", "5 questions only you can answer"],
    },
    transition: "slide",
  },
  {
    id: "verify-confirm",
    stage: "verify",
    message: "You decide what counts. Only what you confirm is used.",
    animation: { kind: "push", focus: [48, 52] },
    overlay: {
      kind: "checks",
      items: ["Led the migration of 18 services to Kubernetes", "Mentored 4 engineers", "Reduced API latency"],
    },
    transition: "fade",
  },
  {
    id: "verify-answer",
    stage: "verify",
    message: "Questions only you can answer, in your own words.",
    animation: { kind: "pull", focus: [45, 45] },
    overlay: {
      kind: "question",
      items: ["How many services did the migration cover?", "18 services, over six months"],
    },
    transition: "wipe",
  },
  {
    id: "package-documents",
    stage: "package",
    message: "From confirmed facts only, your documents are written.",
    animation: { kind: "push", focus: [50, 50] },
    overlay: { kind: "documents", items: ["ATS resume", "Recruiter resume", "LinkedIn text", "Interview cards"] },
    transition: "zoom",
  },
  {
    id: "package-score",
    stage: "package",
    message: "Each document is checked the way an application system reads it.",
    animation: { kind: "pan-left", focus: [52, 46] },
    overlay: { kind: "score", items: ["ATS score", "62", "91"] },
    transition: "fade",
  },
  {
    id: "tailor-match",
    stage: "tailor",
    message: "For each job, the same true evidence, tailored to the posting.",
    animation: { kind: "pan-right", focus: [46, 52] },
    overlay: { kind: "match", items: ["Match before", "58%", "Match after", "86%"] },
    transition: "slide",
  },
  {
    id: "tailor-interview",
    stage: "tailor",
    message: "Walk in with an application you can defend.",
    animation: { kind: "pull", focus: [50, 42] },
    overlay: { kind: "card", items: ["Interview", "Every fact is one you confirmed"] },
    transition: "fade",
  },
];
