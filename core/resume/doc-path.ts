/** The address of one text of a `ResumeDoc`: property names and positions joined by dots. */
export type DocPath =
  | `identity.${"name" | "headline"}`
  | `${"header" | "footer"}.${"left" | "center" | "right"}`
  | `sections.${number}.title`
  | `sections.${number}.columns.${number}`
  | `sections.${number}.rows.${number}.${number}`
  | `sections.${number}.items.${number}`
  | `sections.${number}.items.${number}.${ItemField}`
  | `sections.${number}.items.${number}.lines.${number}`;

export type ItemField = "title" | "org" | "location" | "dates" | "label" | "value" | "note";
