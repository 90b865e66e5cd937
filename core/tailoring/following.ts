// What was set right in one place of an application, followed by the other texts that name the same thing.
import type { ResumeDoc } from "../contract/resume";
import { correctionsIn } from "../resume/corrections";
import { literally } from "../resume/marked-words";
import { changedWords } from "../text/changed-words";
import { isThai } from "../text/thai";
import { likeness, sentencesIn, stemsOf } from "../text/words";

type Renamed = readonly [was: string, now: string];

/** A letter tells a line in a sentence of its own. */
const SAME_WORK = 0.5;

/** Thai sets no blanks between words. */
const wholeWords = (name: string) =>
  isThai(name) ? literally(name) : `(?<![\\p{L}\\p{N}])${literally(name)}(?![\\p{L}\\p{N}])`;

function headsRenamed(before: ResumeDoc, after: ResumeDoc): Renamed[] {
  return correctionsIn(before.sections, after.sections).flatMap((one): Renamed[] =>
    "head" in one
      ? [
          [one.head.title, one.becomes.title],
          [one.head.org, one.becomes.org],
        ]
      : [],
  );
}

/** All at once: a title and an employer may have changed places. */
function renamedIn(text: string, renamed: readonly Renamed[]): string {
  const names = new Map(renamed.filter(([was, now]) => was.trim() && now.trim() && was !== now));
  if (!names.size) return text;
  const longestFirst = [...names.keys()].toSorted((one, other) => other.length - one.length);
  return text.replace(new RegExp(longestFirst.map(wholeWords).join("|"), "gu"), (was) => names.get(was) ?? was);
}

/** The copy after an edit, its headline and its summary with it where they were left alone. */
export function withNamesFollowing(before: ResumeDoc, after: ResumeDoc): ResumeDoc {
  const renamed = headsRenamed(before, after);
  if (!renamed.length) return after;
  const { headline } = after.identity;
  const isTitle = headline === before.identity.headline && renamed.find(([was, now]) => was === headline && now);
  const sections = after.sections.map((section) => {
    const old = before.sections.find(({ id }) => id === section.id);
    const isLeft =
      section.role === "summary" && section.type === "text" && JSON.stringify(old) === JSON.stringify(section);
    return isLeft ? { ...section, items: section.items.map((text) => renamedIn(text, renamed)) } : section;
  });
  return { ...after, identity: { ...after.identity, headline: isTitle ? isTitle[1] : headline }, sections };
}

/** A letter that its owner has worked on, after an edit of the résumé. */
export function letterFollowing(letter: string, before: ResumeDoc, after: ResumeDoc): string {
  const corrections = correctionsIn(before.sections, after.sections);
  const contact = corrections.flatMap((one): Renamed[] =>
    "from" in one && one.role === "contact" ? [[one.from, one.to]] : [],
  );
  const name: Renamed = [before.identity.name, after.identity.name];
  const named = renamedIn(letter, [name, ...contact, ...headsRenamed(before, after)]);
  const lines = corrections.flatMap((one) => ("from" in one && one.from && one.under ? one : []));
  return lines.reduce((text, { from, to }) => {
    const told = sentencesIn(text).find((sentence) => likeness(stemsOf(sentence), stemsOf(from)) >= SAME_WORK);
    const changed = changedWords(from, to).filter(([was, now]) => was && now);
    return told ? text.replace(told, () => renamedIn(told, changed)) : text;
  }, named);
}
