/**
 * Describes the journey as six fixed stages with their texts. The list order and the `step`
 * numbers run in parallel, from `target` at 0 to `tailor` at 5. The first four have `wizard` set,
 * which is what stageStandings filters by, so `package` and `tailor` are left out of its report. A
 * new id has to be added to this union before a stage or a scene can use it.
 */
export type StageId = "target" | "material" | "analysis" | "verify" | "package" | "tailor";

/**
 * Every field is required, so a stage with a text left out does not compile. `step` starts at 0,
 * which is falsy: compare it as a number, as stageStandings does with `step > ownStep`, and do not
 * test whether it is set.
 */
interface StageText {
  /**
   * Key into the rules of stageStandings. A wizard stage with no rule there is reported as not
   * done, with an empty text for what is missing.
   */
  id: StageId;
  /** Whether the strip on the steps sums it up. */
  wizard: boolean;
  /** The page of the guided road where it is done. */
  step: number;
  /**
   * The text that stageStandings passes on. `title` stays behind, so the two may differ: `Is this
   * true?` against `You confirm the facts`.
   */
  short: string;
  title: string;
  /** The stage in plain words. */
  human: string;
  /**
   * Written from the side of the service: what it looks at in this stage.
   */
  analyzes: string;
  /**
   * What the user brings or decides, not what the stage gives back; that is `produces`.
   */
  provides: string;
  produces: string;
  why: string;
  /** Names the button that leads to its page. */
  action: string;
}

/** The journey, in its order. */
export const STAGES: readonly StageText[] = [
  {
    id: "target",
    wizard: true,
    step: 0,
    short: "Your goal",
    title: "What are you applying for?",
    human: "Everything starts from the job you want: one role, in one market.",
    analyzes: "The skills, the seniority and the language that this role and this market call for.",
    provides: "The job title, where you want to work, and the languages of your documents.",
    produces: "A goal that every later step measures your material against.",
    why: "The same experience reads differently for another role or in another country.",
    action: "Set your goal",
  },
  {
    id: "material",
    wizard: true,
    step: 1,
    short: "Your material",
    title: "Your material",
    human: "Your resume is enough to start. A LinkedIn export and your own notes make the picture fuller.",
    analyzes: "Your file as an application system reads it: sections, dates, roles and words.",
    provides: "The resume you already have and, if you like, your LinkedIn profile and notes.",
    produces: "A clean reading of what your material says.",
    why: "What a system cannot read, it cannot score. A layout problem found here costs you nothing.",
    action: "Add your material",
  },
  {
    id: "analysis",
    wizard: true,
    step: 2,
    short: "What we found",
    title: "Evidence analysis",
    human:
      "We read your material against your goal and sort it: what works, what to fix first, and what only you can answer.",
    analyzes:
      "Gaps between your claims and your goal, dates that do not add up, skills without proof and missing facts.",
    provides: "Short answers, and a decision on each finding.",
    produces: "A list of findings, each with how much it matters and a choice of what to do.",
    why: "A recruiter's first look takes seconds, and weak spots catch the eye.",
    action: "Go through what we found",
  },
  {
    id: "verify",
    wizard: true,
    step: 3,
    short: "Is this true?",
    title: "You confirm the facts",
    human:
      "What we found about your work comes back to you, statement by statement. Only what you confirm is used as fact.",
    analyzes: "Each achievement, number and responsibility, with the exact words it came from.",
    provides: "Your answer to each one: true, not true or still open, and whether it may be used publicly.",
    produces: "Evidence that you have confirmed, in your own words.",
    why: "Nothing invented reaches an employer.",
    action: "Confirm your evidence",
  },
  {
    id: "package",
    wizard: false,
    step: 4,
    short: "Your package",
    title: "Your Evidence package",
    human:
      "Your confirmed facts become an ATS resume, a recruiter resume in your design, LinkedIn text and interview cards.",
    analyzes: "Which facts belong in which document, and how the finished resumes do in the ATS check.",
    provides: "Your choice of documents and languages.",
    produces: "A package from this Evidence alone, with an ATS score for each resume, ready to download.",
    why: "Every document tells the same true story.",
    action: "Choose your documents",
  },
  {
    id: "tailor",
    wizard: false,
    step: 5,
    short: "Your application",
    title: "Tailored resume and application",
    human:
      "For each job, the same confirmed evidence is arranged to fit the posting. You see the match before and after.",
    analyzes: "What the posting asks for, set against what you have confirmed.",
    provides: "The job you want to apply for.",
    produces: "A tailored resume and a cover letter, from your facts only.",
    why: "A tailored resume that stays true is one you can defend in the interview.",
    action: "Open your package",
  },
];
