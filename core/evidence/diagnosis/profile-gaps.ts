// What the résumé has and the LinkedIn profile lacks.

import type { PlainProfile } from "../../contract/linkedin";
import type { Entry } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import { lettersOf } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { isStudyIn, missingOn, twinsOf } from "../contradictions";
import { nameOf } from "../entries";
import { entriesOfProfile } from "../linkedin/entries";
import { listed, quoted } from "../quoting";

/**
 * Caps each of the four lists separately. The cut comes without a hint, so of seven missing skills
 * the first five are named and the other two go unmentioned.
 */
const MOST_NAMED = 5;

interface InResume {
  jobs: readonly Entry[];
  skills: readonly string[];
  education: readonly Pick<Entry, "title" | "organisation" | "period">[];
}

/** Two names of one skill have the same identity. */
export const identityOf = (skill: string) => skillOf(skill)?.name ?? lettersOf(skill);

/**
 * Returns one sentence per kind of gap in a fixed order: jobs, descriptions, skills, education,
 * then headline and About. A profile that lacks nothing gives an empty array.
 */
export function profileGaps(profile: PlainProfile, { jobs, ...inResume }: InResume, language: LanguageCode): string[] {
  const quote = (text: string) => quoted(text, language);
  const there = entriesOfProfile(profile);
  // Pairs of the same job in both sources. Below, each is read as profile entry first, résumé job
  // second, and counts only if the résumé has lines where the profile has none.
  const twins = twinsOf(jobs, there.roles);
  /** An apprenticeship may stand there among the jobs. */
  const untold = inResume.education.filter((study) => !there.roles.some((role) => isStudyIn([study], role)));
  // Holds identities, not the written words, so a skill that the two sources spell differently is
  // no gap as long as the vocabulary knows both spellings.
  const skills = new Set(profile.skills.map(identityOf));
  const named = (texts: string[]) => listed(texts.slice(0, MOST_NAMED).map(quote), language);
  // An empty string means no gap, and the return drops that part. Education is named only if the
  // profile lists none at all: one school there silences the rest.
  const lacks = {
    roles: named(missingOn(jobs, there).map(nameOf)),
    lines: named(
      [...twins].filter(([other, role]) => role.lines.length && !other.lines.length).map(([, role]) => nameOf(role)),
    ),
    skills: named(inResume.skills.filter((text) => !skills.has(identityOf(text)))),
    education: profile.education.length ? "" : named(untold.map(nameOf)),
  };
  const words = {
    en: {
      roles: "Jobs that are not on the profile",
      lines: "Described in the resume only",
      skills: "Skills that are not on the profile",
      education: "Education that is not on the profile",
      headline: "The profile has no headline.",
      about: "The profile has no About section.",
    },
    de: {
      roles: "Stationen, die im Profil fehlen",
      lines: "Nur im Lebenslauf beschrieben",
      skills: "Kenntnisse, die im Profil fehlen",
      education: "Ausbildung, die im Profil fehlt",
      headline: "Das Profil hat keinen Slogan.",
      about: "Das Profil hat keinen Info-Abschnitt.",
    },
    th: {
      roles: "ตำแหน่งที่ไม่มีในโปรไฟล์",
      lines: "มีรายละเอียดเฉพาะในเรซูเม่",
      skills: "ทักษะที่ไม่มีในโปรไฟล์",
      education: "การศึกษาที่ไม่มีในโปรไฟล์",
      headline: "โปรไฟล์ไม่มีพาดหัว",
      about: "โปรไฟล์ไม่มีส่วน “เกี่ยวกับ”",
    },
  }[language];
  // An empty array from `flatMap` leaves no trace, so parts without a gap need no later filtering.
  return [
    ...(["roles", "lines", "skills", "education"] as const).flatMap((part) =>
      lacks[part] ? `${words[part]}: ${lacks[part]}` : [],
    ),
    ...(["headline", "about"] as const).flatMap((part) => (profile[part] ? [] : words[part])),
  ];
}
