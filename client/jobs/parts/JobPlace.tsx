/** What boards write for a job without a place. */
export const isAnywhere = (location: string) => location === "Anywhere";

/** The place of a posting in its own words; only the word for no place follows the interface. */
export function JobPlace({ location }: { location: string }) {
  return isAnywhere(location) ? <span>Anywhere</span> : <span translate="no">{location}</span>;
}
