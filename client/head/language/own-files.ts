/** The files that belong to the head script lie beside it and carry its version, so that a release replaces them all. */
export interface OwnFiles {
  /** Static pages have dictionaries of their own, smaller than the app's. */
  bundle: "app" | "pages";
  address(file: string): string;
}

/** Reads the element of the running script, so it must be called while that script runs. */
export function findOwnFiles(): OwnFiles {
  const running = document.currentScript instanceof HTMLScriptElement ? document.currentScript : undefined;
  const script = running ?? [...document.scripts].at(-1);
  const [path = "", query = ""] = (script?.src ?? "").split("?");
  const folder = path.slice(0, path.lastIndexOf("/") + 1);
  const version = /(?:^|&)v=([^&#]*)/.exec(query)?.[1] ?? "dev";
  return {
    bundle: script?.dataset.bundle === "pages" ? "pages" : "app",
    address: (file) => `${folder}${file}?v=${encodeURIComponent(version)}`,
  };
}
