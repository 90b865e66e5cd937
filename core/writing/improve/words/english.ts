/*
 * Holds the English wording that tells a person why a line was changed, dropped or left alone, how
 * a check can be passed, what is asked of them and why an answer could not be used. Fixed notes
 * are plain strings; those that name a line, role, count or answer are functions that return the
 * finished sentence. The shape inferred from this object is the pattern for the other languages,
 * which words.ts gathers under their language codes. The keys of `unused` also make up the type
 * Lack, so adding or renaming one changes that union.
 */
import { oneOrMany, s } from "../../../text/plural";

/**
 * Parameter types have to be written out here, because German takes its own from this object.
 */
export const ENGLISH = {
  fromYou: "From your answers and confirmed evidence.",
  emptyPraise: "Anybody could say this, so it is gone.",
  takenOut: "Your confirmed evidence no longer puts this here.",
  // `text` comes last and no stop is added, so it may end in whatever way it was written.
  held: (where: string, text: string) =>
    `You edited this under ${where} yourself, so it stays as you left it. If you want it, add it in the editor: ${text}`,
  unsettled: "Still to settle",
  mendable: "What you have confirmed is enough for us to improve this.",
  // An empty `text` means that nothing replaces the old wording, so the sentence says it is taken
  // out. The stop is added here.
  example: (old: string, text: string) => (text ? `${old} becomes ${text}.` : `${old} is taken out.`),
  ownEdit: "This comes from a change you made in the editor, and we leave those alone.",
  left: "You chose to leave this as it is.",
  worth: (points: number) => `Worth ${points} point${s(points)}.`,
  advice: {
    design:
      "This comes from the design, which only you change: choose a plain one-column design, or send your ATS resume to application systems.",
    results: (lines: number) =>
      `It passes with a number in ${oneOrMany(lines, "one more line", `${lines} more lines`)}.`,
    // The verb has to agree as well as the noun: 1 gives “one more line starts”, 3 gives “3 more
    // lines start”.
    actions: (lines: number) =>
      `It passes when ${oneOrMany(lines, "one more line starts", `${lines} more lines start`)} with what you did.`,
    skills: "It passes from eight skills on.",
    longer: (words: number) => `It passes with about ${words} more word${s(words)} on what you did.`,
    shorter: (role: string) => `Only you can choose what goes: shorten older roles in the editor, ${role} first.`,
    voice: (lines: string) =>
      `In the editor, take “I” and “my” out of ${lines}, and put an example in place of general words.`,
  },
  ask: {
    email: "It goes into your contact details.",
    phone: "With the country code, like +44 7700 900123. It goes into your contact details.",
    // With an empty `known` the brackets vanish too: “Cashier” and “2021” give “Cashier (2021):
    // from which month to which?”, “Cashier” and "" give “Cashier: from which month to which?”.
    months: (entry: string, known: string) => `${entry}${known && ` (${known})`}: from which month to which?`,
    monthsLike: "Like “03/2019 – 06/2021”, or “03/2019 – present”.",
    work: (role: string) => `What else did you do as ${role}?`,
    // The comma belongs to the optional part, so without verbs the sentence closes directly after
    // “how much”.
    workLike: (verbs: string) =>
      `Write a row for each line. Say for whom and how much${verbs && `, and start with a word such as ${verbs}`}.`,
    // In this question and the next two the line opens the sentence, and any quotation marks must
    // come with the argument.
    measure: (line: string) => `${line}: by how much?`,
    outcome: (line: string) => `${line}: what got better because of it, and by how much?`,
    size: (line: string) => `${line}: how many or how often, and what came of it?`,
    figureLike: "A count, an amount or a percentage, in digits. An honest estimate will do. It goes into this line.",
    skills: (role: string) => `Which other tools, methods and skills do you use${role && ` as ${role}`}?`,
    skillsLike: "Separate them with commas.",
    skillsWanted: (terms: string) => `${terms} would suit your role, but name only what you can really do.`,
    roles: "Which jobs have you had?",
    rolesLike: "One a line, like “Cashier, Corner Shop, 03/2021 – 06/2023”.",
    education: "Which school, training or degree have you completed?",
    educationLike: "One a line, like “BSc Biology, University of Leeds, 09/2015 – 06/2018”.",
    summary: "Who are you at work, and which role do you want?",
    summaryLike: "Two sentences. They become your summary.",
  },
  unused: {
    blank: (answer: string) => `Your answer ${answer} still has a gap in square brackets. Fill it in or take it out.`,
    place: (answer: string) =>
      `We cannot tell which line ${answer} belongs to. Give it as the answer to one of the questions, or add it in the editor.`,
    email: (answer: string) => `We found no email address in ${answer}.`,
    // The eight is plain text here and in German, so both must change if the least number of
    // digits does.
    phone: (answer: string) => `We found no phone number in ${answer}. It needs at least eight digits.`,
    months: (answer: string) => `${answer} does not give a start and an end with month and year, so the dates stay.`,
    figure: (answer: string) =>
      `${answer} has no number that the check counts: a percentage, an amount, or a count in digits such as “12 clients”.`,
    skills: (answer: string) => `We found no skills in ${answer}. List them with commas between them.`,
    entry: (answer: string) => `We could not read a title and a place from ${answer}.`,
  },
};
