import type { LanguageCode } from "../../text/language";

/** The first is how the skill is written, the others are further words for the very same thing. */
type Names = readonly [string, ...string[]];

/**
 * One skill. Whoever has it under one of its names has it under all of them, so each may stand for another in a
 * document. What is only close gets a row of its own and is named here as kin.
 */
export type SkillRow = (
  | Record<LanguageCode, Names>
  | { /** Products, standards: the same name everywhere. */ all: Names }
) & {
  /** Somebody holds it or does not: a licence, a certificate, an examination. */
  isPaper?: true;
  /** Each craft has its own, a carpenter's is none of a joiner's: by what people come to it. */
  ofCraft?: "apprenticeship" | "examination";
  /** Wider skills, by their English names: whoever welds with TIG welds. It does not hold the other way round. */
  within?: Names;
  /** Words that may tell of it and name something else: nobody who has one is told to lack the skill. */
  toldBy?: Names;
  /** Neighbours, by their English names. Written on one side, it holds for both. */
  near?: Names;
};
