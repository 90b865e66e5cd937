import { publish } from "../common/surface";

/** The introduction film: the base name of its files, a mark that refreshes caches, and what is said in it. */
export const CE_INTRO = {
  id: "zelmora-intro-45s",
  version: "1",
  transcript: "",
};

declare module "../common/surface" {
  interface Surface {
    CE_INTRO: typeof CE_INTRO;
  }
}
export const publishIntro = () => publish({ CE_INTRO });
