/** What the product does, a picture each. */
export const ZM_LAND_DOES = [
  {
    art: "ats",
    title: "Reads your resume the way hiring software does",
    text: "Fifteen weighted checks look at the text layer, the structure and the content. You see the score, the reason behind it and what to fix first.",
  },
  {
    art: "match",
    title: "Finds jobs that already fit",
    text: "Open jobs are scored on skills, seniority, location and language. Each one shows which of its skills your resume has and which it misses.",
  },
  {
    art: "evidence",
    title: "Writes only what you can stand behind",
    text: "Your work history becomes evidence that you confirm item by item. Only confirmed facts reach a document.",
  },
  {
    art: "tailor",
    title: "Rewrites one resume for one job",
    text: "From one set of facts come an ATS, a recruiter and a tailored resume. You see the match before and after.",
  },
  {
    art: "templates",
    title: "Looks like you meant it",
    text: "Keep your own design or choose one of more than 50. Every PDF keeps its text selectable, so systems can read it.",
  },
  {
    art: "shelf",
    title: "Keeps more than one resume",
    text: "Each resume is kept whole, with its check and its diagnosis. Open another one and nothing gets mixed up.",
  },
] as const;

/**
 * The order of the entries is the order of the steps; no entry carries a number, so moving one
 * changes what is told. Unlike the list above, these have no art key. The const assertion makes
 * the list readonly and keeps each string as a literal type.
 */
export const ZM_LAND_STEPS = [
  {
    title: "Check your resume",
    text: "See the score, what a system reads and the three things that cost you the most.",
  },
  { title: "Confirm your evidence", text: "Answer short questions and confirm the facts your documents may use." },
  {
    title: "Get your documents",
    text: "Download an ATS resume and a recruiter resume. If you have a LinkedIn profile, add it and get new texts for it.",
  },
] as const;

/**
 * These answers describe what other code does and have to change with it. The first one rests on
 * the order in checkFile, which finishes the quick check before the text is sent to be kept. The
 * answer about languages has a counterpart in the word count of that same module, where Thai signs
 * are counted in groups of up to six because no spaces part the words. The curly quotation marks
 * inside the text do not end the string.
 */
export const ZM_LAND_FAQ = [
  {
    question: "What happens to my resume?",
    answer:
      "The score is worked out in your browser. The text goes to Zelmora's server and is kept there for your profile and job matches, and so that you can come back to it. You can delete all of it at any time on your account page or, without an account, under “Your data” in “All tools”.",
  },
  {
    question: "What does the full result add?",
    answer:
      "It asks for proof where your resume only claims something, and turns your confirmed answers into an ATS resume, a recruiter resume and LinkedIn texts.",
  },
  {
    question: "Which languages work?",
    answer: "Resumes are checked in English, German and Thai, and documents are written in all three.",
  },
  {
    question: "Do you guarantee interviews?",
    answer: "No. Nobody can. A resume that systems read and people believe gives you a fair chance.",
  },
] as const;
