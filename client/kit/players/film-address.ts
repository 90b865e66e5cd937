/** Film and still picture of a name; a new cut has a new version, so that it is fetched afresh. */
export function filmAddress(id: string, version: string | undefined, ending: "mp4" | "webp"): string {
  return `video/${id}.${ending}${version ? `?v=${version}` : ""}`;
}
