import { type LiField, type LinkedInProfile, LONGEST_EXCERPT, type PlainProfile } from "../../contract/linkedin";
import { EMPTY_FIELD, mapProfile } from "./profile";

const folded = (text: string) => text.replace(/\s+/g, " ");

/** Finds a value in a text however the lines broke there, and gives the stretch as it stands in the text. */
function finderIn(text: string): (value: string) => string {
  const flat = folded(text);
  // Where each sign of the flat text stands in the whole one.
  const places: number[] = [];
  for (let at = 0; at < text.length; at++)
    if (text.charAt(at).trim() || !at || text.charAt(at - 1).trim()) places.push(at);
  return (value) => {
    const wanted = folded(value);
    const at = flat.indexOf(wanted);
    return at < 0 ? "" : text.slice(places[at], places[at + wanted.length]).slice(0, LONGEST_EXCERPT);
  };
}

/** Ties every value to its place in the text that was read. One that was put together from pieces is "normalized". */
export function withExcerpts(profile: PlainProfile, text: string): LinkedInProfile {
  const find = finderIn(text);
  return mapProfile(profile, (value = ""): LiField => {
    if (!value) return EMPTY_FIELD;
    const whole = find(value);
    if (whole) return { value, status: "extracted", was: whole };
    const [beginning = ""] = value.split(/\n|, | \(/, 1);
    return { value, status: "normalized", was: find(beginning) };
  });
}
