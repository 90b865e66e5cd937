// What the person must decide before they paste, and the way through LinkedIn's own pages.
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { isJob } from "../../evidence/career";
import { isStudyIn } from "../../evidence/contradictions";
import { nameOf } from "../../evidence/entries";
import { statementsOf } from "../../evidence/facts";
import { leftNotes } from "../left-notes";
import { thereIn } from "./decided";
import { type Compared, correctionsIn, jobsOf, linesOnProfile, naming } from "./findings";
import { highlightsOf } from "./introduction";
import { isAnswer, isPublicIn } from "./publishable";
import { isCurrentOn, says } from "./subject";
import { ADVICE } from "./words/advice";
import { INTRODUCTION } from "./words/introduction";

export type Texts = Pick<
  LinkedInUpdatePack,
  "headlineOptions" | "about" | "experienceUpdates" | "projectsToAdd" | "skills" | "featured"
>;

/**
 * The cap falls on the joined list, so its order decides what is lost: with four links, a story
 * and two awards, the links and the story stay and both awards go.
 */
const MOST_FEATURED = 5;
/** Of them in the steps, which alone reach the printed pack. */
const MOST_SHOWN = 2;

export function featuredOf(compared: Compared): string[] {
  const { facts, language } = compared;
  const { featured: words } = ADVICE[language];
  const { quote } = naming(compared);
  // A link with "linkedin" anywhere in it, in whatever case, is left out: on the profile it would
  // lead back to LinkedIn.
  const links = facts.person.details.filter(({ kind, text }) => kind === "link" && !/linkedin/i.test(text));
  const honours = facts.sections
    .filter(({ kind }) => kind === "publications" || kind === "awards")
    .flatMap(({ lines }) => lines);
  // Takes the first highlight with both a result and a figure, so the order of highlightsOf
  // decides. Without one there is no story.
  const result = highlightsOf(compared).find((line) => line.hasResult && line.hasFigure);
  return [
    ...links.map(({ text }) => words.link(text)),
    ...(result ? [words.story(quote(result.text))] : []),
    ...honours.map((text) => words.proof(quote(text))),
  ].slice(0, MOST_FEATURED);
}

export function itemsToConfirm(compared: Compared, { headlineOptions, about, experienceUpdates }: Texts): string[] {
  const { facts, jobs, profileRoles, open, targetRole, language } = compared;
  const { confirm: words } = ADVICE[language];
  const { named } = naming(compared);
  // Answers about a job have no card and are left out here. Somebody with answers alone is
  // therefore still told that nothing is confirmed.
  const statements = statementsOf(facts).filter(({ cardId }) => cardId);
  // Counts statements that fail any part of isPublicIn: not public, not in the language of the
  // facts, or personal.
  const withheld = statements.filter((statement) => !isPublicIn(facts)(statement)).length;
  const answered = jobs.flatMap((job) => job.statements.filter((one) => isAnswer(one) && isPublicIn(facts)(one)));
  const published = linesOnProfile(compared).join("\n");
  const unconfirmed = (compared.unconfirmed ?? []).filter((text) => says(published, text));
  const talked = jobs.flatMap(({ talkedLines }) => talkedLines.map(({ text }) => text));
  // A profile role is matched to a job by being the very same object as its twin, so the roles
  // must not be copied on the way here. Studies listed as work are no question.
  const others = profileRoles.filter(
    (role) => isJob(role) && !jobs.some(({ twin }) => twin === role) && !isStudyIn(facts.education, role),
  );
  // This and the next filter split the same roles by the unsure set, so each role is asked about
  // in just one of the two wordings.
  const onlyThere = others.filter((role) => !compared.unsure.has(role));
  const perhapsOnlyThere = others.filter((role) => compared.unsure.has(role));
  // Gives the place of the first headline that says its owner is open to the role, or -1. Zero is
  // a valid place, hence the test for >= 0 below; the reader is told a number counted from one.
  const announcing = headlineOptions.findIndex((text) => says(text, INTRODUCTION[facts.language].openTo(targetRole)));
  const told = [about, ...experienceUpdates.map(({ suggested }) => suggested)].flatMap((text) => text.split("\n"));
  // Conditions that do not hold leave false or an empty text, which the flatMap at the end drops,
  // while the open conflicts add one question each.
  return [
    !statements.length && words.nothingConfirmed(),
    withheld > 0 && words.withheld(withheld),
    answered.length > 0 && words.answered(named(answered.map(({ claim }) => claim))),
    ...open.map((found) => {
      const { between, detail } = found.contradiction;
      // Puts the wording of thereIn in place of LinkedIn's own in the detail. Only its first
      // occurrence changes, and a detail without it stays as it was.
      return words.which(between, detail.replace(found.onLinkedIn, thereIn(facts, found)));
    }),
    unconfirmed.length > 0 && words.lines(named(unconfirmed)),
    onlyThere.length > 0 && words.roles(named(onlyThere.map(nameOf))),
    perhapsOnlyThere.length > 0 && words.unsureRoles(named(perhapsOnlyThere.map(nameOf))),
    compared.stories.size > 0 && words.noted(),
    talked.length > 0 && words.talked(named(talked)),
    leftNotes(facts, language, told, (note) => compared.stories.has(note)),
    announcing >= 0 && jobs.some(isCurrentOn(compared.now)) && words.announces(announcing + 1),
  ].flatMap((text) => text || []);
}

/** Only the steps that this pack calls for. */
export function manualSteps(compared: Compared, texts: Texts): string[] {
  const { profile, open, outdated, isProfileOnly, language } = compared;
  const { steps: words } = ADVICE[language];
  const { named } = naming(compared);
  // An audit of the profile alone asks for no missing roles, so the step that adds them falls
  // away.
  const absent = isProfileOnly ? [] : compared.absent;
  const { add, remove, reorder } = texts.skills;
  // The order is the one to work in: settle open conflicts and correct outdated entries before
  // pasting new texts. Only false is filtered out, so each condition must be a real boolean; an
  // empty about text used as the condition itself would stay as a blank step.
  return [
    words.begin,
    open.length > 0 && words.settle(named(jobsOf(open).map(nameOf))),
    outdated.length > 0 && words.correct(correctionsIn(compared)),
    texts.headlineOptions.length > 0 && words.headline,
    texts.about !== "" && (profile.about ? words.replaceAbout : words.addAbout),
    absent.length > 0 && words.addRoles(named(absent.map(nameOf))),
    texts.experienceUpdates.length > 0 && words.descriptions,
    add.length + remove.length + reorder.length > 0 && words.skills,
    texts.projectsToAdd.length > 0 && words.projects(named(texts.projectsToAdd.map(({ title }) => title))),
    texts.featured.length > 0 && words.featured(texts.featured.slice(0, MOST_SHOWN).join("; ")),
    words.end,
  ].filter((text) => text !== false);
}
