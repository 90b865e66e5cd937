import { isLoneBye } from "../../../core/agent/lone-bye";

/** A blank stands for any white space, an apostrophe may be curly or missing. */
const PHRASES = [
  "bye",
  "bye\\s*bye",
  "good\\s*bye",
  "see you(?: later)?",
  "thanks?\\s*,?\\s*bye",

  "that(?:'s| is) (?:it|all)(?: for now)?",
  "i(?:'m| am) (?:done|finished)",
  "we(?:'re| are) (?:done|finished)",

  "(?:end|stop) the call",
  "hang up",

  "tsch(?:ü|ue)ss",
  "auf wiedersehen",
  "das war's",
  "ich bin fertig",
  "auflegen",
  "beenden",
];

const phrases = PHRASES.join("|").replaceAll(" ", "\\s+").replaceAll("'", "['’]?");

export const ZMV_BYE = new RegExp(`(?:^|\\s)(?:${phrases})[\\s.!…]*$`, "i");

/** Enough for the longest of them. */
const ENDING = 90;

/** Whether somebody's turn ends with a goodbye. */
export const saysGoodbye = (text: string) => ZMV_BYE.test(text.slice(-ENDING)) && !isLoneBye(text);
