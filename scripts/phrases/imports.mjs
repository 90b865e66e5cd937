// Which source files arrive together, and which are fetched later.
import { posix } from "node:path";
import { parseSync } from "vite";

const withoutEnding = (path) => path.replace(/\.tsx?$/, "");
const EAGER_GLOB = /import\.meta\.glob\("([^"]+)", \{ eager: true \}\)/g;

/** The imports among sources, given as {path, source}. Types bring no code along. */
export function importGraph(scripts) {
  const byName = new Map(scripts.map((file) => [withoutEnding(file.path), file]));
  const resolve = ({ path }, target) => withoutEnding(posix.join(posix.dirname(path), target));
  const filesAt = (file, targets) => targets.flatMap((target) => byName.get(resolve(file, target)) ?? []);
  const recordOf = ({ path, source }) => parseSync(path, source).module;

  function importedAtOnce(file) {
    const { staticImports, staticExports } = recordOf(file);
    const requests = [
      ...staticImports.filter(({ entries }) => !entries.length || entries.some(({ isType }) => !isType)),
      ...staticExports.flatMap(({ entries }) =>
        entries.filter(({ moduleRequest, isType }) => moduleRequest && !isType),
      ),
    ];
    const globbed = [...file.source.matchAll(EAGER_GLOB)].flatMap(([, glob]) => {
      const pattern = new RegExp(`^${resolve(file, glob).replaceAll("*", "[^/]*")}$`);
      return scripts.filter(({ path }) => pattern.test(withoutEnding(path)));
    });
    const targets = requests.map(({ moduleRequest }) => moduleRequest.value);
    return [...filesAt(file, targets), ...globbed];
  }

  return {
    /** The given files and everything that they import statically. */
    arrivingWith(entries) {
      const reached = new Set(entries);
      for (const file of reached) for (const imported of importedAtOnce(file)) reached.add(imported);
      return [...reached];
    },
    /** What a file fetches by `import()`, each with the place in the source where it does. */
    fetchedBy: (file) =>
      recordOf(file).dynamicImports.flatMap(({ start, moduleRequest }) => {
        const target = file.source.slice(moduleRequest.start + 1, moduleRequest.end - 1);
        return filesAt(file, [target]).map((fetched) => ({ fetched, at: start }));
      }),
  };
}
