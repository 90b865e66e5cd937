// The skills section of a résumé, in whichever form it has.
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import { knownHeading } from "../reading/sections/heading-words";
import { termFinder } from "../text/terms";
import { mentionsIn } from "../trades/skills/vocabulary";

import { ALSO_USED } from "../writing/resume/sections";
import { textsOfSection } from "../writing/resume/texts";
import type { Demand } from "./demands";
import { languageOfDoc, newSection, sectionFor, withSection, withSectionBehind } from "./document";
import { termsShownIn } from "./proofs";

/** Outside brackets. */
const COMMA = /, (?![^()]{0,100}\))/;

export function skillsListedIn(doc: ResumeDoc): string[] {
  const section = sectionFor(doc, "skills");
  if (!section) return [];
  // Of a row only the value counts: "EDV: Excel" gives "Excel". Other forms give their texts
  // whole.
  const lines = section.type === "pairs" ? section.items.map(({ value }) => value) : textsOfSection(section);
  // "Excel (Pivot, VBA), SAP" becomes "Excel (Pivot, VBA)" and "SAP", for a comma with a closing
  // bracket ahead of it does not split.
  return lines.flatMap((line) => line.split(COMMA)).filter(Boolean);
}

/** "Sprachen: Deutsch", "EDV: Excel", "Hobbys: Chor": what has hobbies among its rows is the rest of a form, and a word by itself is lost there. */
export function listsOnlySkills(doc: ResumeDoc): boolean {
  const section = sectionFor(doc, "skills");
  // A line without a colon is its own label.
  const labels = section ? textsOfSection(section).map((line) => line.split(":", 1)[0] ?? "") : [];
  // No section, or an empty one, is a no as well.
  return labels.length > 0 && !labels.some((label) => knownHeading(label) === "interests");
}

/** The person's skills that no table knows and the posting names all the same: "Lymphdrainage". */
export function listedAndAsked(doc: ResumeDoc, demands: readonly Demand[]): string[] {
  const presenceIn = termFinder(demands.map(({ text }) => text).join("\n"));
  // The four general words are refused only as the whole name, so a longer name that contains one
  // may pass.
  const isSpecific = (name: string) =>
    !mentionsIn(name).length && !/^(?:operations|systems|tools|software)$/i.test(name);
  return skillsListedIn(doc).filter((name) => isSpecific(name) && presenceIn(name) === "matched");
}

/**
 * Gives a new section and leaves the old one untouched. Undefined means that this form has no room
 * for names, and the callers then add a section of their own. Names are not compared with those
 * already there.
 */
function extended(section: ResumeSection, names: string[], label: string): ResumeSection | undefined {
  switch (section.type) {
    case "tags":
      return { ...section, items: [...section.items, ...names] };
    case "list":
      return { ...section, items: [...section.items, ...names] };
    // Nothing is known of how well a new skill is mastered, so its level stays null.
    case "levels":
      return {
        ...section,
        items: [...section.items, ...names.map((name) => ({ label: name, level: null, note: "" }))],
      };
    case "pairs": {
      // A row that already has this label is continued and moves to the end: "Excel" with the new
      // name "SAP" becomes "Excel, SAP". Without one, a new row holds just the names.
      const rest = section.items.find((item) => item.label === label);
      const value = [...(rest ? [rest.value] : []), ...names].join(", ");
      return { ...section, items: [...section.items.filter((item) => item !== rest), { label, value }] };
    }
    case "text":
      return { ...section, items: [...section.items, `${label}: ${names.join(", ")}`] };
    default:
      return undefined;
  }
}

export function withSkills(doc: ResumeDoc, names: string[]): ResumeDoc {
  if (!names.length) return doc;
  const section = sectionFor(doc, "skills");
  const longer = section && extended(section, names, ALSO_USED[languageOfDoc(doc)]);
  if (section && longer) return withSection(doc, section, longer);
  // The id and type come after the spread, so they win over what newSection sets.
  const added: ResumeSection = { ...newSection(doc, "skills"), id: "job-skills", type: "tags", items: names };
  return withSectionBehind(doc, ["contact", "summary", "experience", "education"], added);
}

export function withLanguages(doc: ResumeDoc, names: string[]): ResumeDoc {
  const section = sectionFor(doc, "languages");
  // Without names this is falsy, and the document goes back as it came two steps on.
  const longer = names.length && section && extended(section, names, "");
  if (section && longer) return withSection(doc, section, longer);
  if (!names.length) return doc;
  const added: ResumeSection = { ...newSection(doc, "languages"), type: "tags", items: names };
  return withSectionBehind(doc, ["contact", "summary", "experience", "education", "skills"], added);
}

/** Those that the job asks for first, in its order. A list that the person wrote keeps its lines and their order. */
export function withAskedFirst(doc: ResumeDoc, asked: readonly string[]): ResumeDoc {
  function sorted<Item>(items: readonly Item[], textOf: (item: Item) => string): Item[] {
    // The place is the index of the first asked term that the item shows. Items that show none
    // share the place behind the last index. With SAP and Excel asked for, the list Word, Excel,
    // SAP gets the places 2, 1, 0 and becomes SAP, Excel, Word.
    const placeOf = (item: Item) => {
      const [term] = termsShownIn(textOf(item), asked);
      return term ? asked.indexOf(term) : asked.length;
    };
    const placed = items.map((item) => ({ item, place: placeOf(item) }));
    // The sort is stable, so items with equal places keep the order they had. It runs on a fresh
    // array, and the section's own items are not reordered.
    return placed.sort((one, other) => one.place - other.place).map(({ item }) => item);
  }
  const section = sectionFor(doc, "skills");
  if (section?.type === "levels")
    return withSection(doc, section, { ...section, items: sorted(section.items, ({ label }) => label) });
  // Lists, texts and pairs end here unchanged, and so does a résumé without a skills section.
  if (section?.type !== "tags") return doc;
  const textOf = (item: (typeof section.items)[number]) => (typeof item === "string" ? item : item.label);
  return withSection(doc, section, { ...section, items: sorted(section.items, textOf) });
}
