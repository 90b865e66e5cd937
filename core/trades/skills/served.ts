// Whoever interprets for engineers has not learnt engineering: what others study or do is no skill of those who serve them.
import { fold, stem, wordsIn } from "../forms";
import { knownWords } from "../known-words";

const SERVES =
  /interpret(?:ed|ing|s)? (?:for|at|lectures?|lessons?|in)|translat(?:ed|ing|es?) for|dolmetsch|gedolmetscht|recruit(?:ed|ing)|เป็นล่าม/iu;

/** A subject that people study, in a line about those whom its owner serves. */
export const isOfThoseServed = (written: string, line: string): boolean =>
  SERVES.test(line) && knownWords().phrases.get(wordsIn(fold(written)).map(stem).join(" "))?.subject !== undefined;
