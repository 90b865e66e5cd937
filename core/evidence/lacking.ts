import type { Detail } from "../reading/reading";

/** What a reading and the facts have in common. */
interface Frame {
  person: { name: unknown; details: readonly Pick<Detail, "kind">[] };
  roles: readonly unknown[];
  education: readonly unknown[];
  skills: readonly unknown[];
}

const PARTS = ["name", "email", "phone", "work", "education", "skills"] as const;

/** The parts that every résumé is expected to have and this one has not. */
export function lackingIn({ person, roles, education, skills }: Frame) {
  const has = (kind: Detail["kind"]) => person.details.some((detail) => detail.kind === kind);
  const found = {
    name: person.name,
    email: has("email"),
    phone: has("phone"),
    work: roles.length,
    education: education.length,
    skills: skills.length,
  };
  return PARTS.filter((part) => !found[part]);
}
