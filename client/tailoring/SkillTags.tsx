/*
 * Lays groups of skills out as one flat list of tags; the look named by a group picks the class,
 * tooltip and mark.
 */
import { Icon } from "../kit/icons";

const LOOKS = {
  found: { title: "In your resume", mark: <Icon.check /> },
  related: { title: "Only in related wording", mark: "≈ " },
  missing: { title: "Not in your resume", mark: null },
  new: { title: undefined, mark: <Icon.plus /> },
  settled: { title: undefined, mark: <Icon.check /> },
};

type Look = keyof typeof LOOKS;

/** Skills in one row, group after group. */
export function SkillTags({ groups }: { groups: readonly (readonly [look: Look, skills: readonly string[]])[] }) {
  // Tags of all groups become siblings keyed by the skill alone, so a skill may stand only once in
  // the whole row.
  return (
    <ul className="tl-tags">
      {groups.flatMap(([look, skills]) =>
        skills.map((skill) => (
          <li key={skill} className={`tag ${look}`} title={LOOKS[look].title}>
            {LOOKS[look].mark}
            <span translate="no">{skill}</span>
          </li>
        )),
      )}
    </ul>
  );
}
