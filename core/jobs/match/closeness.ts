// How much a line of somebody's work has to do with a demand of a posting.
import { guidesOthers } from "../../text/guides-others";
import { closeTo } from "../../trades/skills/kin";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { answersOnGuiding } from "./guiding";
import { sharedWords, tellerOf, tellingWordsOf } from "./tellers";

const POINTS = {
  skill: 2,
  closeSkill: 1,
  /** Both speak of leading or teaching people. */
  guiding: 2,
  word: 1,
};

export function topicOf(text: string) {
  const words = tellingWordsOf(text);
  const mentions = mentionsIn(text);
  const skills = new Set(mentions.map(({ skill }) => skill));
  return { words, skills, closeSkills: closeTo(mentions), isGuiding: guidesOthers(text) };
}

export type Topic = ReturnType<typeof topicOf>;

/** One shared word is chance, unless the demand has hardly another. */
const leastCloseness = ({ words }: Topic) => (words.length <= 2 ? 1 : 2);

/** 0 where it may be chance. */
export function closenessOf(demand: Topic, line: Topic): number {
  const words = sharedWords(demand.words, line.words);
  let closeness = POINTS.word * words.length + POINTS.guiding * Number(demand.isGuiding && line.isGuiding);
  for (const skill of demand.skills) {
    if (line.skills.has(skill)) closeness += POINTS.skill;
    else if (line.closeSkills.has(skill)) closeness += POINTS.closeSkill;
  }
  return closeness >= leastCloseness(demand) ? closeness : 0;
}

/** Whether a line answers somebody who asks for just this, and does not only speak of the same place or things. */
export const answersDemand = (line: string, asked: string): boolean =>
  tellerOf([line])(asked) || answersOnGuiding(line, asked);
