import type { Facts } from "../../evidence/facts";
import { datesIn } from "../../reading/dates";

/** LinkedIn's own rule. */
const YOUNGEST = 16;
const BIRTH = /^(?:date of birth|d\.?o\.?b\.?|born|geb(?:\.|oren|urtsdatum)|(?:วัน(?:เดือนปี)?)?เกิด|วัน\/เดือน\/ปีเกิด)/i;

/** Whether the résumé tells for certain that its owner may not have a profile yet. */
export function isTooYoung({ person }: Facts, today: Date): boolean {
  const birth = person.details.find(({ label, text }) => BIRTH.test(label || text));
  const born = birth && datesIn(birth.text)[0]?.period.start;
  if (!born?.y) return false;
  const months = (today.getFullYear() - born.y) * 12 + today.getMonth() + 1 - (born.m ?? 1);
  return months < YOUNGEST * 12;
}
