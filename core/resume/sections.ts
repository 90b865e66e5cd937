import type { ResumeSection, SectionType } from "../contract/resume";

/** How the editor names the type of a section. */
export const DE_TYPE_LABEL: Readonly<Record<SectionType, string>> = {
  text: "Text",
  list: "Lines",
  tags: "Tags",
  contact: "Contact lines",
  entries: "Entries",
  pairs: "Labels and values",
  levels: "Skill levels",
  table: "Table",
};

/** The types offered for a new section. */
export const DE_NEW_SECTION: readonly (readonly [type: SectionType, label: string])[] = [
  ["text", "Text"],
  ["list", "List"],
  ["tags", "Tags"],
  ["entries", "Entries (jobs, education)"],
  ["pairs", "Label and value (contact, availability)"],
  ["levels", "Skill levels (bars or dots)"],
  ["table", "Table"],
];

export const NEW_SKILL_LEVEL = 60;

/** A section as it is added in the editor, with one empty item to write into. */
export function newSection(type: SectionType, now: number): ResumeSection {
  const section = {
    id: `u${now.toString(36)}`,
    title: "New section",
    role: "other",
    column: "main",
    visible: true,
  } as const;
  switch (type) {
    case "entries":
      return { ...section, type, items: [{ title: "", org: "", location: "", dates: "", lines: [] }] };
    case "pairs":
      return { ...section, type, items: [{ label: "", value: "" }] };
    case "levels":
      return { ...section, type, items: [{ label: "", level: NEW_SKILL_LEVEL, note: "" }] };
    case "table":
      return { ...section, type, items: [], columns: ["", ""], rows: [["", ""]] };
    default:
      return { ...section, type, items: [""] };
  }
}

export const isShown = ({ visible }: ResumeSection) => visible !== false;

const SIDE_ROLES: readonly string[] = ["contact", "skills", "languages", "certifications", "interests"];

/** Where a design with a sidebar draws each section: by its role, until the person has placed one. */
export function columnIn(sections: readonly ResumeSection[]): (section: ResumeSection) => ResumeSection["column"] {
  const isPlaced = sections.some((section) => isShown(section) && section.column === "side");
  return ({ column, role }) => (isPlaced ? column : SIDE_ROLES.includes(role) ? "side" : "main");
}
