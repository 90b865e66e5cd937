/** What the reader of adverts recognises in a language. All are parts of patterns; letter case never matters. */
export interface AdvertWords {
  /** What opens a letter, and what stands above its writer's name. */
  greetings: readonly string[];
  closings: readonly string[];
  /** Heads of an e-mail that name people and times, and the one that names its subject. */
  mailHeads: readonly string[];
  subjects: readonly string[];
  /** What stands before a colon, or on the line above: "Position:", "Standort". */
  labels: Record<"title" | "employer" | "place", readonly string[]>;
  /** Behind them a sentence names the job: "we are looking for a". */
  beforeTitle: readonly string[];
  /** Small words within a name: "House of Bread". */
  insideNames: readonly string[];
  /** No title ends with one of these. */
  links: readonly string[];
  /** They end a title, and tell more of the job: "for our", "ab sofort". */
  behindTitle: readonly string[];
  /** Behind the title: "Nurse for nights wanted". */
  wantedBehind: readonly string[];
  /** What a head says around the title: "Nurse wanted". */
  aroundTitle: readonly string[];
  /** They begin a sentence, and no name. */
  noNames: readonly string[];
  /** Adjectives of adverts, which are no part of a title. */
  praise: readonly string[];
  /** Behind an employer's name: "is looking for", "sucht". */
  afterEmployer: readonly string[];
  /** Before an employer's name: "join", "welcome to". */
  beforeEmployer: readonly string[];
  /** Before it right behind the title: "Nurse at". Elsewhere anybody and anything stands behind them. */
  atEmployer: readonly string[];
  /** What an employer may be. Alone they name none: "Cafe in Totnes needs a barista". */
  kinds: readonly string[];
  /** By these a name is that of somebody who finds people for others. */
  agencies: readonly string[];
  beforePlace: readonly string[];
  /** Before the name of whoever answers questions and reads applications: "speak to", "Ansprechpartnerin ist". */
  beforeContact: readonly string[];
  /** Before a surname. */
  salutations: readonly string[];
  /** Whoever writes so does not employ. */
  clients: readonly string[];
  /** What heads the other jobs of a page. */
  otherJobs: readonly string[];
  /** A line made of these alone belongs to the page and not to the advert. */
  pageWords: readonly string[];
  /** The parts of a website, which stand side by side above its pages: "News | Services | Contact". */
  partsOfSite: readonly string[];
  /** A line of its own above an official advert: "Vacancy notice". */
  notices: readonly string[];
  /** Who signs for a public employer: "Der Magistrat". It is neither a post nor a name. */
  offices: readonly string[];
  /** The first step on the way to a page: "Home > Jobs > Nurse". */
  homes: readonly string[];
  remote: readonly string[];
  /** Beside these the work is not done from home alone. */
  partlyRemote: readonly string[];
}
