// What the sources import, and what only all imports together show: which files arrive at once, circles, and a
// package that is reached through other files.
import { readdirSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { parseSync, Visitor } from "vite";
import { root } from "./product.mjs";

/** @typedef {{ path: string, source: string }} Source A file by its path from the root. */
/**
 * @typedef {object} Import
 * @property {string} name as it is written
 * @property {string} target a path from the root, or a package's name
 * @property {"at once" | "later" | "never"} arrives Types bring no code.
 * @property {number} at its place in the source
 */
/** @typedef {(path: string) => Import[]} ImportGraph */

const EAGER_GLOB = /import\.meta\.glob\("([^"]+)", \{ eager: true \}\)/g;

/**
 * The product's files with such a path.
 * @param {RegExp} pattern
 * @returns {Source[]}
 */
export function sourcesLike(pattern) {
  return ["core", "client", "backend"]
    .flatMap((top) =>
      readdirSync(join(root, top), { recursive: true, encoding: "utf8" }).map(
        (path) => `${top}/${path.replaceAll("\\", "/")}`,
      ),
    )
    .filter((path) => pattern.test(path) && !path.startsWith("client/public/"))
    .map((path) => ({ path, source: readFileSync(join(root, path), "utf8") }));
}

/**
 * The imports of one file; a target may lack its ending, or be a pattern.
 * @param {Source} file
 */
export function importsOf({ path, source }) {
  /** @type {Import[]} */
  const imports = [];
  /** @type {(name: string, arrives: Import["arrives"], at: number) => void} */
  const add = (name, arrives, at) => {
    imports.push({ name, arrives, at, target: name.startsWith(".") ? posix.join(posix.dirname(path), name) : name });
  };
  /** @param {{ source: { value: string } | null, start: number, importKind?: string, exportKind?: string }} statement */
  const addStatement = ({ source, start, importKind, exportKind }) => {
    if (source) add(source.value, (importKind ?? exportKind) === "type" ? "never" : "at once", start);
  };
  new Visitor({
    ImportDeclaration: addStatement,
    ExportNamedDeclaration: addStatement,
    ExportAllDeclaration: addStatement,
    ImportExpression: ({ source, start }) => source.type === "Literal" && add(String(source.value), "later", start),
    TSImportType: ({ source, start }) => add(source.value, "never", start),
  }).visit(parseSync(path, source).program);
  for (const { 1: glob = "", index } of source.matchAll(EAGER_GLOB)) add(glob, "at once", index);
  return imports;
}

/** @param {string} path */
const withoutEnding = (path) => path.replace(/\.tsx?$/, "");

/**
 * The imports among these files, with whole paths as targets. A file is parsed when it is first asked about.
 * @param {Source[]} files
 * @returns {ImportGraph}
 */
export function importGraph(files) {
  const byName = new Map(files.map((file) => [withoutEnding(file.path), file]));
  /** @param {string} target */
  function pathsAt(target) {
    const name = withoutEnding(target);
    if (!name.includes("*")) return [byName.get(name)?.path ?? target];
    const pattern = new RegExp(`^${name.replaceAll("*", "[^/]*")}$`);
    return files.map(({ path }) => path).filter((path) => pattern.test(withoutEnding(path)));
  }
  /** @type {Map<string, Import[]>} */
  const known = new Map();
  return (path) => {
    const file = byName.get(withoutEnding(path));
    if (!file) return [];
    const imports =
      known.get(path) ?? importsOf(file).flatMap((one) => pathsAt(one.target).map((target) => ({ ...one, target })));
    known.set(path, imports);
    return imports;
  };
}

/**
 * These files and all that arrive with them.
 * @param {ImportGraph} graph
 * @param {string[]} entries
 */
export function arrivingWith(graph, entries) {
  const reached = new Set(entries);
  for (const path of reached) {
    for (const { target, arrives } of graph(path)) if (arrives === "at once") reached.add(target);
  }
  return reached;
}

/**
 * Files that import each other in a ring, even if only for types: none of them can be understood first.
 * @param {ImportGraph} graph
 * @param {string[]} entries
 */
export function circlesOf(graph, entries) {
  /** @type {string[][]} */
  const circles = [];
  const done = new Set();
  /** @type {(path: string, way: string[]) => void} */
  const visit = (path, way) => {
    if (way.includes(path)) circles.push([...way.slice(way.indexOf(path)), path]);
    else if (!done.has(path)) {
      for (const target of new Set(graph(path).map(({ target }) => target))) visit(target, [...way, path]);
      done.add(path);
    }
  };
  for (const path of entries) visit(path, []);
  return circles;
}

/**
 * The ways by which the code of a package comes into these files.
 * @param {ImportGraph} graph
 * @param {string[]} entries
 * @param {string} name
 */
export function waysToPackage(graph, entries, name) {
  /** @type {string[][]} */
  const found = [];
  const ways = new Map(entries.map((path) => [path, [path]]));
  for (const [path, way] of ways) {
    for (const { target, arrives } of graph(path)) {
      if (arrives === "never" || ways.has(target)) continue;
      if (target.split("/")[0] === name) found.push([...way, target]);
      else ways.set(target, [...way, target]);
    }
  }
  return found;
}
