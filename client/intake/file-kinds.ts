type FileKind = "text" | "csv" | "docx" | "pdf" | "picture";

const KINDS: readonly { kind: FileKind; name: RegExp; type: RegExp }[] = [
  { kind: "text", name: /\.txt$/i, type: /^text\/plain$/ },
  { kind: "csv", name: /\.csv$/i, type: /^text\/csv$/ },
  {
    kind: "docx",
    name: /\.docx$/i,
    type: /^application\/vnd\.openxmlformats-officedocument\.wordprocessingml\.document$/,
  },
  { kind: "pdf", name: /\.pdf$/i, type: /^application\/pdf$/ },
  { kind: "picture", name: /\.(?:png|jpe?g|webp)$/i, type: /^image\// },
];

/** What a file is, by its name or else by its type. */
export function kindOf(file: { name: string; type: string }): FileKind | undefined {
  return KINDS.find(({ name, type }) => name.test(file.name) || type.test(file.type))?.kind;
}

export const isPdf = (file: { name: string; type: string }): boolean =>
  /\.pdf$/i.test(file.name) || file.type === "application/pdf";
