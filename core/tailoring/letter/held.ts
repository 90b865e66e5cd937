// What a letter names besides the work: the languages, papers and programs that the advert asks for.
import type { ResumeContent } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";
import { saysNo, YES } from "../../evidence/denial";
import { withoutYes } from "../../evidence/held";
import { isPaper } from "../../jobs/match/posting-asks";
import { languagesAskedIn } from "../../jobs/match/posting-conditions";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { coverageOf } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { isOwnChoice } from "../own-choice";
import { speaksOfSelf } from "./gap";
import type { Held } from "./voice";

/** The items of a kind that the résumé shows. */
const shownIn = (doc: ResumeDoc, role: string) =>
  doc.sections.filter((section) => isShown(section) && section.role === role).flatMap(textsOfSection);

/** How well somebody speaks what they were asked for, in their words: "English: enough to talk with guests". */
function languagesTold(doc: ResumeDoc, answers: ResumeContent["answers"]): string[] {
  return shownIn(doc, "languages").flatMap((text) => {
    const [language = ""] = languagesIn(text);
    const isAsked = (question: string) => question.split(/[“”„]/).flatMap(languagesAskedIn).includes(language);
    const reply = answers.find(({ question, answer }) => !saysNo(answer) && isAsked(question));
    if (!reply) return [];
    const told = withoutYes(reply.answer).replace(/^ใน(?=ระดับ)/, "");
    // "Danish (B2)" says already how well.
    return told && !told.includes("\n") && !/[ (]/.test(text) ? `${text}: ${told}` : text;
  });
}

/** "since 2021" says less than the paper's own line. */
const MOST_WORDS_OF_TIME = 2;
const GOES_ON = /^(?:and|with|und|mit)(?!\p{L})|^และ/iu;

/** "Yes, full licence and my own car": the résumé lists the licence alone. */
function asTold(
  text: string,
  { question, answer }: Pick<ResumeContent["answers"][number], "question" | "answer">,
): string {
  const told = withoutYes(answer);
  // A bare "Yes" means what the advert says: "Valid driver's license".
  const [, asked = ""] = /[“„]([^“”„]{3,40})[”“]/.exec(question) ?? [];
  if (!told) return asked.toLowerCase().includes(text.toLowerCase()) ? capitalised(asked) : text;
  if (told.includes("\n") || speaksOfSelf(told)) return text;
  if (isPaper(told)) return capitalised(told);
  // "Yes, clean record and my own car"
  const isMore = told.split(" ").length > MOST_WORDS_OF_TIME && !text.includes(told);
  return isMore ? `${text}${GOES_ON.test(told) ? "" : ":"} ${told}` : text;
}

/** What somebody told when they were asked for it, and that is no work of theirs: it stands in a list. */
function listedWhenAsked(doc: ResumeDoc, role: string, answers: ResumeContent["answers"]): string[] {
  const replies = answers.map(({ question, answer }) => ({
    question,
    answer,
    says: coverageOf(YES.test(answer) ? `${question}\n${answer}` : answer),
  }));
  return shownIn(doc, role).flatMap((text) => {
    const reply = replies.find(({ says }) => says(text));
    return reply ? asTold(text, reply) : [];
  });
}

/** What somebody named when they were asked. All else that they hold is left to the résumé, which follows right behind. */
export function heldAsAsked(
  doc: ResumeDoc,
  { answers, lines }: { answers: ResumeContent["answers"]; lines: readonly string[] },
): Held {
  const isToldBy = coverageOf(lines.join("\n"));
  const replies = answers.filter(({ question }) => !isOwnChoice(question));
  const toldIn = (role: string) => listedWhenAsked(doc, role, replies).filter((text) => !isToldBy(text));
  const isProgram = (name: string) => skillOf(name)?.isProduct === true;
  return {
    papers: toldIn("certifications"),
    programs: toldIn("skills").filter(isProgram),
    languages: languagesTold(doc, replies),
  };
}
