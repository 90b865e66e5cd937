/** What boards write for a job without a place. */
const ANYWHERE = /^anywhere$/i;

/** The place of a posting in its own words; only the word for no place follows the interface. */
export function JobPlace({ location }: { location: string }) {
  return ANYWHERE.test(location) ? <span>Anywhere</span> : <span translate="no">{location}</span>;
}
