import { publish } from "../common/surface";

/** The introduction film: the base name of its files, a mark that refreshes caches, and what is said in it. */
export const CE_INTRO = {
  id: "zelmora-intro-45s",
  version: "c99ec3c515",
  transcript:
    "Before a person reads your resume, software often does. Zelmora shows you what it sees. Drop in your resume. In seconds you get a score, the reasons behind it, and what to fix first. Then it finds open jobs that already fit you, and says which skills are missing. You confirm your facts, one by one. Nothing is invented. From them come your documents: one for the software, one for the person, one for the job you want. Zelmora. Find work that fits.",
};

declare module "../common/surface" {
  interface Surface {
    CE_INTRO: typeof CE_INTRO;
  }
}
publish({ CE_INTRO });
