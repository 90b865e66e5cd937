/** What the reader recognises in a language. */
export interface Patterns {
  /** Before a date: what lasts from then on, and the start and the end of a range. */
  since: readonly string[];
  from: readonly string[];
  until: readonly string[];
  /** Before the date of a degree, which may lie ahead. */
  expected: readonly string[];
  /** Behind a date: what lasts from then on. */
  onwards: readonly string[];
  /** What tells before a year how it is counted. */
  era: readonly string[];
  /** "When", "What I did": questions that head the columns of a table. */
  columnQuestions: readonly string[];
  /** What heads the dates of an entry, or a column of them. */
  datesLabels: readonly string[];
  /** What announces the points of an entry and says nothing itself. */
  pointsLabels: readonly string[];
  /** Units in which a résumé says how long something lasted: "2 yrs 3 mos". */
  timeUnits: readonly string[];
  /** Behind what somebody does so many times: "a week". */
  each: readonly string[];
  /** Those that people spell out before such a unit. */
  numbers: readonly string[];
  /** Behind these words dates belong to a sentence. */
  beforeDatesInSentence: readonly string[];
  /** What a form calls the title, the employer and the town of an entry. "…" stands for a few more words. */
  labels: Record<"title" | "organisation" | "place", readonly string[]>;
  /** Who has a client works for somebody else, or for themselves. */
  clientLabels: readonly string[];
  /** What announces the projects of a job: "Selected projects". */
  projectsLabels: readonly string[];
  /** What stands before a title and before an employer within a sentence: "als", "at". */
  opensTitle: readonly string[];
  /** Before a title that somebody had next, or before: "Trainee, then Buyer". */
  opensNextTitle: readonly string[];
  opensEmployer: readonly string[];
  /** What stands for the employer that the entry above names. */
  sameEmployer: readonly string[];
  /** Before any word for an employer: "same hotel". */
  opensSame: readonly string[];
  /** Which of an employer's houses it was: "Okapi Foods, Leeds branch". */
  branches: readonly string[];
  /** What stands before them where a role is told: "worked as a cook in …". */
  worksAs: readonly string[];
  worksFor: readonly string[];
  /** What stands before a title in the middle of a story: "took me on as a …", "als". */
  tellsTitle: readonly string[];
  /** Before the employer there, which needs no other word: "I joined". */
  tellsEmployer: readonly string[];
  /** Behind the employer, who did something for the one who tells: "took me on". */
  employed: readonly string[];
  /** "Since then", when the job told before it had ended. */
  sinceThen: readonly string[];
  /** How the end of a job that goes on begins, "still there", and the word that dates have for it. */
  opensToday: Readonly<Record<string, string>>;
  /** Who says so has not left. */
  stillThere: readonly string[];
  /** What goes on telling of the same person there: "where I". */
  goesOnAs: readonly string[];
  /** What a story says of a life beside its work: "born", "moved to". */
  ofLife: readonly string[];
  /** What ends "I have … as a cook" where the verb stands last. */
  ofWorking: readonly string[];
  /** At the employer told before: "I became a supervisor there". */
  there: readonly string[];
  /** Before seasons: "two summers, 2015 and 2016". */
  howMany: readonly string[];
  /** What else may stand behind a title or an employer there: "when", "who". */
  tellsMore: readonly string[];
  /** Before the year in which somebody went: "left in". */
  tellsEnd: readonly string[];
  /** "I was the cook": no title begins with one. */
  articles: readonly string[];
  /** "Before 98: Packer at …" */
  beforeYear: readonly string[];
  /** The same, where only a client stands behind it: "via". */
  worksAt: readonly string[];
  /** What stands between an agency that employs somebody and the firm that it sends them to. */
  sentTo: readonly string[];
  /** Terms of employment, which a head says beside its names. */
  terms: readonly string[];
  /** What opens a judgement, "Too hot", if no capital follows. */
  opensRemark: readonly string[];
  /** What opens a grade, says that a course was finished, or names the work that was handed in. */
  grades: readonly string[];
  /** Beginnings of words that people cut with a dot, within a name. */
  abbreviations: readonly string[];
  /** Words by which a name goes on: "Master of". */
  linksName: readonly string[];
  /** No name ends with one of these. */
  endsNoName: readonly string[];
  /** Behind a hyphen: "light- and soundproof". */
  joinsHalves: readonly string[];
  /** Behind one of these a line is not over. */
  endsNoLine: readonly string[];
  /** "About 160": behind the number stands what is counted. */
  roughly: readonly string[];
  /** What opens a duty at the head of a point only. */
  duties: readonly string[];
  /** What stands before a page's number, and between it and the number of pages. */
  pages: readonly string[];
  ofPages: readonly string[];
  /** What a résumé calls itself. */
  documentTitles: readonly string[];
  /** How somebody greets the reader, and what they say before their name. */
  greetings: readonly string[];
  introducesOneself: readonly string[];
  /** What says when the document was written, and what stands before the date of a signature. */
  updated: readonly string[];
  signedOn: readonly string[];
  /** What stands before the place, the date and the name of a signature. */
  signatureLabels: readonly string[];
  /** What begins the next thing that somebody says, in a script without full stops, and does not end it. */
  opensClause: readonly string[];
  /** What also begins it, and may be all of it. */
  standsAlone: readonly string[];
  /** What only stands at its end: how well somebody can do it. */
  endsClause: readonly string[];
  /** What people list side by side when they tell where they worked. */
  buildings: readonly string[];
  /** What people list side by side when they tell what they kept running. */
  machines: readonly string[];
  /** A school or an office whose name is not whole without its town, which follows without a space. */
  calledAfterTown: readonly string[];
  /** Behind these the same thing goes on. */
  needsNext: readonly string[];
  /** What is whole behind a number: "2 เครื่อง" are two machines. */
  counted: readonly string[];
  /** "5 ปี" goes on with these: "5 ปีขึ้นไป". */
  saysMoreOfCount: readonly string[];
  /** Ends a noun that a verb may complete: "แผนการสอน". */
  makesNoun: readonly string[];
  /** Verbs that nobody sets alone in a list: "ขับรถยนต์". */
  needsObject: readonly string[];
  /** What opens the assurance at the end that everything is true. */
  declares: readonly string[];
  /** What heads a list of courses. */
  courses: readonly string[];
  /** What joins two periods: "2003 and 2006". */
  and: readonly string[];
  /** What heads a way of reaching somebody. */
  contactLabels: readonly string[];
  /** Whose telephone number stands beside one's own, in case of need. */
  relatives: readonly string[];
  /** Answers in a form that leave nothing to tell. */
  denials: readonly string[];
  /** What people say of themselves beside their address: "married", "Bürger von". */
  ofPerson: readonly string[];
  /** Verbs that begin a point, in the form in which they stand there. */
  deeds: readonly string[];
  /** What may stand before the name of an organisation as a word of its own. */
  opensOrganisation: readonly string[];
  /** What sort of firm it is, behind its name. */
  legalForms: readonly string[];
  /** Towns that people write without their country. Where there is room for it, a longer list knows many more. */
  towns: readonly string[];
  /** What stands right before the name of a district or a province. */
  partsOfAddress: readonly string[];
}
