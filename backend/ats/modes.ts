/*
 * Answers the ATS function's requests by mode: a text becomes a profile, an uploaded file goes to
 * its reader, and job scoring adds modes of its own.
 */
import { ATS_MODES } from "../../core/contract/actions/ats-modes";
import { atsMode } from "../actions/action";
import { register } from "../actions/register";
import { scoringModes } from "../jobs/scoring";
import { read } from "./read";
import { keepReading, profileOfText, readingOfText } from "./readings";
import { readUpload } from "./upload";

export const modes = register(ATS_MODES, [
  ...scoringModes,

  atsMode("parse_text", async ({ rawText, print, fileName }, asker) => {
    const made = print ? await read(asker.sender, print) : await readingOfText(asker, rawText);
    // Filed under the text sent, although it was made from the print.
    if (print) await keepReading(asker, rawText, made);
    return { profile: await profileOfText(asker, rawText, made, fileName) };
  }),

  atsMode("upload", ({ resume }, asker) => readUpload(resume, asker)),
]);
