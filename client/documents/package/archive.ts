import type { ZipEntry } from "./zip";

/** The package while it is put together. */
export class Archive {
  readonly entries: ZipEntry[] = [];
  /** What the table of contents lists. */
  readonly inside: string[] = [];
  /** What could not be added, and why. */
  readonly skipped: string[] = [];
  private readonly taken = new Set<string>();

  /** Adds a file; with a label the table of contents lists it. */
  add(name: string, content: ZipEntry["bytes"] | string, label?: string): void {
    this.entries.push({ name, bytes: typeof content === "string" ? new TextEncoder().encode(content) : content });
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
