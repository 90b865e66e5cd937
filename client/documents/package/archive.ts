import type { ZipEntry } from "./zip";

const bytesOf = (content: ZipEntry["bytes"] | string) =>
  typeof content === "string" ? new TextEncoder().encode(content) : content;

/** The package while it is put together. */
export class Archive {
  private readonly files: ZipEntry[] = [];
  private readonly texts: ZipEntry[] = [];
  /** What the table of contents lists. */
  readonly inside: string[] = [];
  /** What could not be added, and why. */
  readonly skipped: string[] = [];
  private readonly taken = new Set<string>();

  /** What people open comes first. */
  get entries(): ZipEntry[] {
    return [...this.files, ...this.texts];
  }

  /** Adds a file; with a label the table of contents lists it. */
  add(name: string, content: ZipEntry["bytes"] | string, label?: string): void {
    this.files.push({ name, bytes: bytesOf(content) });
    if (label) this.inside.push(label);
  }

  /** Adds what programs read, and people who like plain text. It has a folder of its own. */
  addText(name: string, content: string, label?: string): void {
    this.texts.push({ name: `text/${name}`, bytes: bytesOf(content) });
    if (label) this.inside.push(label);
  }

  /** A name that nothing else has: a repeated one is numbered. Many file systems take "A" and "a" for the same. */
  claim(wanted: string): string {
    let name = wanted;
    for (let count = 2; this.taken.has(name.toLowerCase()); count++) name = `${wanted}-${count}`;
    this.taken.add(name.toLowerCase());
    return name;
  }
}

/** A file's name without the folders before it, which would lead out of its own; empty when no name is left. */
export function bareName(path: string | null | undefined): string {
  const name = path?.split(/[/\\]/).at(-1)?.trim() ?? "";
  return name === "." || name === ".." ? "" : name;
}
