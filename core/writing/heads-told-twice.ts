// A résumé's form prints the head of a job, or a label, before its first line. In a new one that would be read twice.
import type { FactEntry } from "../evidence/facts";
import { capitalised } from "../wording/rule";

const LABEL =
  /^(?:job (?:profile|description|responsibilities)|(?:(?:key|main|my) )?(?:responsibilities|duties|tasks)|nature of work|(?:haupt)?(?:aufgaben|tätigkeiten)(?:bereich|gebiet)?|หน้าที่(?:ความ)?(?:รับผิดชอบ)?|ลักษณะงาน|รายละเอียดงาน)\s*:\s*(?=\S)/iu;

/** "Cleaner. Mornings 5.30 till 8" below a Cleaner, "Job Profile : Design of …", "Two families, kids from 2 to 9" at two families. */
export function withoutHead(claim: string, { title, organisation }: Pick<FactEntry, "title" | "organisation">): string {
  const line = claim.replace(LABEL, "");
  const opensWith = (name: string, sign: RegExp) =>
    name !== "" &&
    line.toLowerCase().startsWith(name.toLowerCase()) &&
    new RegExp(`^(?:${sign.source}) \\S+ \\S`, "u").test(line.slice(name.length));
  // "Sales, service and repairs" below "Sales" are three things.
  const head = opensWith(title, /[.:]| [–-]/) ? title : opensWith(organisation, /[.:,]| [–-]/) ? organisation : "";
  const rest = line.slice(head.length).replace(/^[\s.:,–-]+/u, "");
  return rest === claim ? claim : capitalised(rest);
}
