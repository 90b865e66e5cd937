// What the audit says to the person. Names and quotations arrive in their quotation marks.
import { oneOrMany, s } from "../../../text/plural";

/**
 * What is wrong comes first, what to do about it second. The functions below name this as their
 * return type because TypeScript would otherwise infer string[], and the translations could then
 * return a list of any length.
 */
type Problem = [issue: string, fix: string];

/**
 * Carries no type of its own: its inferred shape becomes Advice, which the translations must
 * match, so a key added here has to be added there before the program compiles. Marking it "as
 * const" would break that, since a translated string would then have to equal the English one.
 * Entries that are functions must be called even where they take nothing.
 */
export const ENGLISH = {
  title: "LinkedIn update pack",
  strengths: {
    headline: (role: string) => `Your headline says ${role}, so a search for that role can find you.`,
    about: (opening: string) => `You have an About text in your own words: ${opening}`,
    // The roles arrive as one joined text and close the sentence, so an empty one would print "for
    // ." and the line has to be left out when there are none.
    agreeing: (roles: string) => `Title, employer and dates agree with your resume for ${roles}.`,
    result: (line: string) => `A result that you confirmed is already there, with its figure: ${line}`,
    wantedSkills: (role: string, skills: string) => `You list skills that count for ${role}: ${skills}.`,
    skills: (skills: string) => `Your resume backs up skills that you list: ${skills}.`,
  },
  problems: {
    noHeadline: (): Problem => [
      "The profile has no headline.",
      "It stands beside your name in every search result. Paste one of the options below.",
    ],
    // The option is printed as it comes, so it must be the number that the reader sees beside that
    // headline: 2 gives "Option 2 below names it", and an index counted from 0 would point to the
    // wrong one.
    headlineLacksRole: (headline: string, role: string, option: number): Problem => [
      `Your headline ${headline} does not say ${role}.`,
      `Recruiters search by job title. Option ${option} below names it.`,
    ],
    bareHeadline: (headline: string, skills: string): Problem => [
      `Your headline ${headline} names none of your skills.`,
      `Add ${skills}, as the options below do.`,
    ],
    noAbout: (): Problem => [
      "The profile has no About section.",
      "Paste the text below. It says who you are before anybody scrolls to your roles.",
    ],
    // The old text follows the colon and ends the sentence without a full stop, because a
    // quotation brings its own ending.
    shortAbout: (about: string): Problem => [
      `Your About text is short and gives no proof: ${about}`,
      "Extend it with the text below.",
    ],
    /** In place of a text that would be nothing but lists. */
    aboutWaits: () =>
      "A new text needs more than duties: say on one of your cards what came of your work, allow it for public use, and audit again.",
    disputed: (roles: string): Problem => [
      `Resume and profile disagree about ${roles}.`,
      "Recruiters read the two side by side. Correct whichever is wrong; the differences are listed in this pack.",
    ],
    outdated: (roles: string): Problem => [
      `The profile still has what you decided against, at ${roles}.`,
      "Correct it there. The steps say what to change.",
    ],
    absentRoles: (roles: string): Problem => [
      `In your resume, but not on the profile: ${roles}.`,
      "Add what is missing under Experience, with the dates of your resume.",
    ],
    // One flag speaks for the whole list of roles. True sends the reader to a text in the pack;
    // false asks them to write one, and says that confirmed and public evidence is what makes a
    // text appear.
    bareRoles: (roles: string, isWritten: boolean): Problem => [
      `No description on the profile: ${roles}.`,
      isWritten
        ? "Paste the text that stands under Experience updates."
        : "Say in two or three lines what you did there. Once your evidence for a role is confirmed and public, its text stands under Experience updates.",
    ],
    // The fix promises that the new About text holds this very line, so it is true only of a
    // result that went into that text.
    untoldResult: (line: string): Problem => [
      `One of your strongest results is not on the profile: ${line}`,
      "The new About text carries it.",
    ],
    wantedSkills: (role: string, skills: string): Problem => [
      `You have skills for ${role} that your profile does not list: ${skills}.`,
      "Add them under Skills, which recruiters filter by.",
    ],
    noSkills: (skills: string): Problem => ["The profile lists no skills.", `Begin with ${skills}.`],
    profileOnly: (): Problem => [
      "Your file did not hold the profile's Experience section, so roles and skills were not audited.",
      "Import the whole ZIP or the profile PDF and audit again.",
    ],
  },
  // The order matters, as both are plain strings and a swap would still compile: instead("2019",
  // "2018") gives "2019 instead of 2018". It has no full stop, so it can stand inside a longer
  // sentence.
  instead: (right: string, there: string) => `${right} instead of ${there}`,
  featured: {
    // These three are pieces of a sentence, without a full stop, so that they can be strung
    // together in a list of suggestions.
    link: (address: string) => `Your link ${address}`,
    story: (result: string) => `A short post or case study on ${result}`,
    proof: (what: string) => `A link or a picture that shows ${what}`,
  },
  confirm: {
    nothingConfirmed: () =>
      "You have not confirmed any evidence yet, so the texts name no results. Confirm your cards and audit again.",
    // Two choices hang on the same count and have to agree: 1 gives "1 confirmed card is ... from
    // it", 3 gives "3 confirmed cards are ... from them".
    withheld: (count: number) =>
      `${count} confirmed ${oneOrMany(count, "card is", "cards are")} not marked for public use, so nothing new is published from ${oneOrMany(count, "it", "them")}. Allow what may be public and audit again.`,
    answered: (lines: string) =>
      `From your answers, and new to the public: ${lines}. Paste them only if your employer would not mind.`,
    which: (what: string, sides: string) => `Which is right? ${what} — ${sides}`,
    lines: (lines: string) =>
      `On your profile, but not among your confirmed evidence, and therefore not in the new texts: ${lines}. Keep only what is true.`,
    // Says flatly that the resume lacks these roles, so one that might be there under another name
    // belongs in the next entry instead.
    roles: (roles: string) => `On your profile, but not in your resume: ${roles}. Decide whether both should have it.`,
    // Put as a condition, because the role may be a job of the resume under another name, and
    // adding it outright would list that job twice.
    unsureRoles: (roles: string) =>
      `Your profile has ${roles}. If your resume does not tell of that job under another name, add it there.`,
    noted: () =>
      "The About text tells from your notes, in your words. Read it once as a stranger would: might anybody in it mind?",
    talked: (lines: string) =>
      `Written as one talks, and therefore not in the texts: ${lines}. Put it into a whole sentence on its card.`,
    announces: (option: number) =>
      `Headline option ${option} tells everybody that you are looking, your employer included.`,
  },
  steps: {
    begin:
      "In LinkedIn's settings, under Visibility, turn off sharing profile updates with your network while you edit.",
    // The full stop is set here, so the corrections must come without one at their end.
    correct: (corrections: string) => `Under Experience, correct: ${corrections}.`,
    settle: (roles: string) => `Settle the differences about ${roles}, on the profile or in your resume.`,
    headline: "Open your profile, press the pencil beside your name and paste the headline that you chose.",
    addAbout: "Choose Add profile section, then Add about, and paste the About text.",
    replaceAbout:
      "Press the pencil in About and paste the new text. Keep any personal sentence of the old one that you like.",
    addRoles: (roles: string) => `Under Experience, press + and add ${roles}.`,
    descriptions: "Under Experience, edit each role that has a new text above and paste it as the description.",
    skills: "Under Skills, add and remove as listed, then move the first ones of the new order to the top.",
    projects: (titles: string) => `Choose Add profile section, then Add projects, for ${titles}.`,
    // The suggestions follow a colon and are closed by the full stop here, which suits pieces such
    // as "A link or a picture that shows ...".
    featured: (suggestions: string) => `Choose Add profile section, then Add featured. It could show: ${suggestions}.`,
    end: "Read the profile once from top to bottom. Then import it here again, so that your evidence stays current.",
  },
  platformNote:
    "We saw only what your file held: LinkedIn's profile PDF, for one, lists just your top three skills. Its menus change from time to time. We never sign in to LinkedIn or post for you.",
  quality: {
    // Zero is falsy and takes the second sentence, so "0 details" is not printed. With 1 it reads
    // "1 detail", with 2 "2 details".
    contradictions: (count: number) =>
      count
        ? `Resume and profile differ in ${count} detail${s(count)}.`
        : "No title, employer or date on the profile contradicts your resume.",
    // As above, zero gets a sentence of its own; any other count is followed by "point" or
    // "points".
    open: (count: number) =>
      count ? `${count} point${s(count)} to decide before you publish.` : "Nothing is left to decide.",
  },
};

/**
 * Taken from the object rather than written out, so the two cannot drift apart. A translation may
 * still declare fewer parameters than the English function, since TypeScript allows that: a value
 * forgotten there is not reported.
 */
export type Advice = typeof ENGLISH;
