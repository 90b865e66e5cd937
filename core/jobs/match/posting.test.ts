import { expect, test } from "vitest";
import { jobOf } from "../../tailoring/testing/postings";
import { readPosting } from "./posting";

test.each([
  {
    what: "the employer's own business and its benefits ask for nothing",
    desc: "Who we are\nWe build accounting software.\nIn this role you will\n- Write SQL\nWhat we offer\nPayroll deduction and Spanish lessons",
    skills: ["SQL"],
  },
  {
    what: "a task that lost its bullet is no heading",
    desc: "YOUR IMPACT\nOffer advice to clients\nKeep Salesforce up to date\nPERKS\nFree Python course",
    skills: ["Salesforce"],
  },
  {
    what: "programs that no table knows count, places and degrees do not",
    desc: "Qualifications:\nBS in Chemistry\nProficiency with Relativity, iManage and Excel\nA UK address in Leeds or York",
    skills: ["Excel", "Relativity", "iManage"],
  },
  {
    what: "a skill keeps the posting's word",
    desc: "We are a friendly practice. Experience with stock control is an advantage.",
    skills: ["Stock control"],
  },
  {
    what: "one line may hold all parts",
    desc: "Ihre Aufgaben: Buchungen in DATEV; Ablage der Belege. Wir bieten: Kurse in Excel.",
    skills: ["DATEV"],
  },
])("a pasted posting: $what", ({ desc, skills }) => {
  expect(readPosting(jobOf("Clerk", "Alder", desc))).toMatchObject({ skills, alsoAsks: [] });
});
