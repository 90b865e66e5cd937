/** An expression that is too long for one line. Line ends, and what they are indented by, are no part of it. */
export const pattern =
  (flags: string) =>
  ({ raw }: TemplateStringsArray): RegExp =>
    new RegExp((raw[0] ?? "").replace(/\n\s*/g, ""), flags);
