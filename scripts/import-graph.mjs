// What only all imports together show: circles, and a package that is reached through other files.
import { posix } from "node:path";

/** @typedef {{ target: string, isTypeOnly: boolean }} Import The target is a file's path or a package's name. */
/** @typedef {Map<string, Import[]>} ImportGraph */

const STATEMENT = /^(?:import |(?:import|export) (type )?[^;"'=]*\bfrom )"([^"]+)"|\bimport\(\s*"([^"]+)"/gm;

/**
 * @param {Map<string, string>} sources by their path from the root
 * @returns {ImportGraph}
 */
export function importGraph(sources) {
  /** @type {(path: string, name: string) => string} */
  const targetOf = (path, name) => {
    if (!name.startsWith(".")) return name;
    const stem = posix.join(posix.dirname(path), name);
    return [`${stem}.ts`, `${stem}.tsx`].find((file) => sources.has(file)) ?? stem;
  };
  return new Map(
    [...sources].map(([path, source]) => [
      path,
      [...source.matchAll(STATEMENT)].map(([, type, named, called = ""]) => ({
        target: targetOf(path, named ?? called),
        isTypeOnly: Boolean(type),
      })),
    ]),
  );
}

/**
 * Files that import each other in a ring, even if only for types: none of them can be understood first.
 * @param {ImportGraph} graph
 */
export function circlesOf(graph) {
  /** @type {string[][]} */
  const circles = [];
  const done = new Set();
  /** @type {(path: string, way: string[]) => void} */
  const visit = (path, way) => {
    if (way.includes(path)) circles.push([...way.slice(way.indexOf(path)), path]);
    else if (!done.has(path)) {
      for (const target of new Set(graph.get(path)?.map(({ target }) => target))) visit(target, [...way, path]);
      done.add(path);
    }
  };
  for (const path of graph.keys()) visit(path, []);
  return circles;
}

/**
 * The ways by which the code of a package comes into the files of a folder. Types bring no code.
 * @param {ImportGraph} graph
 * @param {string} folder
 * @param {string} name
 */
export function waysToPackage(graph, folder, name) {
  /** @type {string[][]} */
  const found = [];
  const ways = new Map([...graph.keys()].filter((path) => path.startsWith(`${folder}/`)).map((path) => [path, [path]]));
  for (const [path, way] of ways) {
    for (const { target, isTypeOnly } of graph.get(path) ?? []) {
      if (isTypeOnly || ways.has(target)) continue;
      if (target.split("/")[0] === name) found.push([...way, target]);
      else ways.set(target, [...way, target]);
    }
  }
  return found;
}
