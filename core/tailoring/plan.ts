// Before a run: where the résumé stands for a job, and what could be done about it.
import type { ChangePlan, ChangePriority, TailoringStatus } from "../contract/tailoring";
import { listed } from "../evidence/quoting";
import { sharedWords, tellingWordsOf } from "../jobs/match/tellers";
import { wordsIn } from "../text/words";
import { hasTitleWord } from "../trades/slips";
import { withConfirmed } from "./confirmed";
import { copyAsRead } from "./copy-profile";
import { entriesIn, languageOfDoc } from "./document";
import { questionsForEnclosed } from "./enclosed";
import { titleIn } from "./job-names";
import { isKindredTo } from "./kindred";
import { postingOf } from "./letter/letter";
import { questionOnPoints } from "./letter/own-points";
import { pointsToChoose } from "./letter/points-to-choose";
import { asksWhy, questionsForLetter } from "./letter/wishes";
import type { Material } from "./material";
import { withNothingLost } from "./nothing-lost";
import { chosenAnswer, chosenIn, ownChoiceField, ownChoiceOf } from "./own-choice";
import { asksName } from "./own-name";
import { proofsIn, termsShownIn } from "./proofs";
import { type Asked, fieldFor, inState, termsOf } from "./skills";
import { standingOf, withProfile } from "./standing";
import { type Start, startOf } from "./start";
import { withSteps } from "./steps";
import { WORDS } from "./words/all";
import { worthAsking } from "./worth-asking";

/** A posting names its own speciality first. */
const MAIN_SKILLS = 4;

const isHad = ({ state }: Asked) => !["open", "declined", "answered"].includes(state);

/** Whether the person has done such work, or has anything at all that the job asks for. */
export function hasFooting({ skills, asked, resume, demands, posting }: Start): boolean {
  const { doc } = resume.content;
  // "Saturation Diving Supervisor": what no other title has names the work of a trade that no table knows.
  const ownWords = tellingWordsOf(posting.job.title).filter((word) => !hasTitleWord(word));
  const work = entriesIn(doc, ["experience"]).flatMap(({ title, lines }) => [title, ...lines]);
  // An advert that is no more than a title asks for nothing that anybody could lack.
  const asksNothing = !skills.length && !asked.length && !demands.length;
  return (
    asksNothing ||
    sharedWords(ownWords, tellingWordsOf(work.join("\n"))).length > 0 ||
    [...skills, ...asked].some(isHad) ||
    // A career told in sentences has no titles but the one below the name.
    [...entriesIn(doc, ["experience", "education"]).map(({ title }) => title), doc.identity.headline].some(
      (title) => title !== "" && isKindredTo(posting, title),
    ) ||
    proofsIn(doc, demands, []).some(({ fit }) => fit)
  );
}

/** A task may be among what is asked for. */
export const confirmedIn = ({ asked, tasks }: Start) => [
  ...new Map(inState([...asked, ...tasks], "confirmed").map((skill) => [skill.term, skill])).values(),
];

export function statusOf(material: Material): Omit<TailoringStatus, "base" | "atsScore" | "run"> & { words: number } {
  const { original, edited, today } = material;
  const start = startOf(material);
  const { posting, resume, standing: now } = start;
  const source = withProfile(original, today);
  // What a run is said to reach is measured on what it will write.
  const { doc, settled } = withConfirmed(resume.content.doc, {
    told: confirmedIn(start),
    chosen: chosenAnswer(material),
    isEdited: edited !== undefined,
  });
  const held = standingOf(copyAsRead(withNothingLost(doc, start), source), posting, { ...material, settled });
  return {
    words: wordsIn(original.text).length,
    coverage: now.coverage,
    chance: now.chance,
    coverageHeld: held.coverage,
    chanceHeld: held.chance,
    settled,
  };
}

export function planOf(material: Material): ChangePlan {
  const { reader, job, facts } = material;
  const words = WORDS[reader];
  const start = startOf(material);
  const { asked, demands, resume } = start;
  const canStart = hasFooting(start);
  const { made, doc } = withSteps(resume.content.doc, start, () => canStart);

  const ours = made.map(({ name, level, ...particulars }): ChangePriority => {
    const { title, area, change, why } = words.steps[name];
    return { level, owner: "we", title, change: change(particulars), why: why(particulars), area };
  });
  const { toChoose, toHave } = worthAsking(start);
  const open = [...toChoose, ...toHave];
  const yours = open.map((skill): ChangePriority => {
    const demand = demands.find(({ text }) => text !== skill.term && termsShownIn(text, [skill.term]).length)?.text;
    return {
      level: demand || open.indexOf(skill) < MAIN_SKILLS ? "high" : "medium",
      owner: "you",
      ...words.confirm(skill.term, demand, skill.closeTo),
      change: words.toConfirm[toHave.includes(skill) ? "choice" : "line"],
      area: words.steps.skills.area,
    };
  });
  const had = termsOf(asked.filter(isHad));
  const lacked = termsOf(asked).filter((term) => !had.includes(term));
  const summary = [
    words.asks(titleIn(job.title), listed(termsOf(asked), reader)),
    had.length ? words.shown(listed(had, reader), !lacked.length) : "",
    canStart ? "" : words.noFooting,
    yours.length ? words.onlyIfConfirmed : "",
  ];
  // What was answered for this job can be changed.
  const answered = [...start.tasks, ...asked].filter((one) => one.state !== "open");
  const toHaveOrNot = [...answered, ...toHave].flatMap((one) =>
    "question" in one && one.question ? { term: one.term, question: one.question } : [],
  );
  const ownChoice = chosenIn(material.improvements)?.suggestion_text ?? ownChoiceOf(termsOf(toChoose), reader);
  const letter = postingOf(job, languageOfDoc(doc));
  const { improvements } = material;
  const points = pointsToChoose({ doc, job, improvements, answers: resume.content.answers });
  const onPoints = points.length ? [questionOnPoints(improvements, words.points)] : [];
  return {
    summary: summary.filter(Boolean).join(" "),
    priorities: [...ours, ...yours],
    fields: Object.fromEntries([
      [ownChoice, ownChoiceField(termsOf(toChoose), reader)],
      ...toHaveOrNot.map(({ question, term }) => [question, fieldFor(term, reader, facts.language)]),
      ...onPoints.map((question) => [question, { example: "", thing: "", points }]),
    ]),
    // What the employer wants to be told comes first.
    questions: [
      ...asksName(material),
      ...questionsForLetter(letter, material),
      ...questionsForEnclosed(material),
      ownChoice,
      ...new Set(toHaveOrNot.map(({ question }) => question)),
      ...asksWhy(letter, material),
      ...onPoints,
    ],
  };
}
