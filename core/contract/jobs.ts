/** One job as the feed gives it; also the shape of a person's own job descriptions. */
export interface JobRecord {
  id: string;
  title: string;
}
