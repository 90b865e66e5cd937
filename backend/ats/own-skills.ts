import { suggestSkills } from "../../core/reading/skills/suggestions";
import { action } from "../actions/action";
import { saveOwnSkills } from "../store/own-skills";
import { changeResumes, markUsed, resumeInWork } from "../store/resumes";
import { startResume } from "./resume-in-work";

/** The skills that somebody counts as their own. They belong to a résumé: a nurse's list says nothing of her next trade. */
export const ownSkillActions = [
  action("suggest_skills", ({ text, selected }) => ({ suggestions: suggestSkills(text, selected) })),

  action("save_skills", ({ skills }, owner) =>
    changeResumes(owner.services.database, owner.ownerKey, async () => {
      const { services, ownerKey } = owner;
      // A device that only checked on its own has no résumé here yet.
      if (!(await resumeInWork(services.database, ownerKey))) await startResume(owner);
      await markUsed(services.database, ownerKey);
      const list = skills.map(({ skill, source }) => ({ skill_label: skill, source }));
      await saveOwnSkills(services.database, ownerKey, list);
    }),
  ),
];
