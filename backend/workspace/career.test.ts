/*
 * Runs the career actions against a test backend, from an uploaded resume through corrections to
 * the written documents. The tests share one backend and keep apart by owner key. Each starts with
 * person(), which uploads and diagnoses the resume and returns helpers that ask the backend anew
 * on every call. Steps within a test build on each other, so their order matters.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { AtsProfile } from "../../core/contract/ats";
import type { Career } from "../../core/contract/career";
import type { EntryItem, ResumeSection } from "../../core/contract/resume";
import type { EvidenceCard } from "../../core/contract/workspace";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/** The first two names of a head in their usual order, which is wrong here, and a line that looks like a job. */
const RESUME = `Ann Lee
ann@example.org

Experience
Nordstern, Wagner    03/2019 - Present
• Cared for twelve patients a shift
• Trained four new colleagues in the use of pumps
Night Porter, Grand Hotel    2012 - 2014
• Kept the desk of ninety rooms at night

Education
Diploma in Nursing, Leeds College    2015`;

/**
 * Uploading takes two requests, as parsing only returns the profile and ce_ats_save stores it with
 * the text. The diagnosis comes after that and gives the cards that the tests confirm or delete.
 */
async function person(ownerKey: string) {
  const ask = askingAs(backend, ownerKey);
  const upload = async (rawText: string): Promise<AtsProfile> => {
    const reply = await backend.app.request("/functions/v1/merkavo-ats", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ mode: "parse_text", ownerKey, rawText, fileName: "ann.pdf" }),
    });
    // This is the profile as the parser replies with it, before anything is saved, so a test can
    // see whether earlier corrections already hold at that point.
    const { profile } = await reply.json();
    await ask("ce_ats_save", { check: atsScreen({ text: rawText }), profile, rawText, source: "upload" });
    return profile;
  };
  await upload(RESUME);
  await ask("ce_diagnose", { cvText: RESUME });
  return {
    ask,
    upload,
    career: async (): Promise<Career> => (await ask("ce_career")).career,
    cards: async (): Promise<EvidenceCard[]> => (await ask("ce_get_workspace")).cards,
    // Reads the experience section of a newly written resume; it throws if the document has none.
    written: async (): Promise<EntryItem[]> => {
      const { deliverable } = await ask("ce_generate", { kind: "ats_resume", language: "en", force: true });
      return deliverable.content.doc.sections.find(({ role }: ResumeSection) => role === "experience").items;
    },
  };
}

const headsIn = (profile: AtsProfile) => profile.workHistory.map(({ title, company }) => `${title}, ${company}`);

test("what somebody sets right holds in profile, cards, questions and documents, and in the next version", async () => {
  const { ask, upload, career, cards, written } = await person("u_career1");
  // Confirmed before the correction, so that the test can show that the confirmation survives the
  // new head.
  for (const { id } of await cards()) await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  const shown = await career();
  const [nurse, porter] = shown.roles;
  if (!nurse || !porter) throw new Error("two jobs");
  const saved = await ask("ce_career_save", {
    career: {
      ...shown,
      roles: [
        {
          ...nurse,
          ...{ title: "Ward Nurse", organisation: "Wagner Clinic", dates: "since April 2019" },
          lines: ["Worked on the Nordstern ward", ...nurse.lines],
          isTyped: true,
        },
      ],
      leftOut: { ...shown.leftOut, roles: [porter] },
      isSettled: true,
    },
  });
  // The typed “since April 2019” comes back in the career as “04/2019 – Present”, while diagnosis
  // and document below keep the words as typed.
  expect(saved).toMatchObject({ status: 200, career: { isSettled: true, roles: [{ dates: "04/2019 – Present" }] } });
  expect(headsIn(saved.profile)).toEqual(["Ward Nurse, Wagner Clinic"]);
  expect(headsIn((await ask("ce_ats_get")).check.profile)).toEqual(["Ward Nurse, Wagner Clinic"]);
  // Two lines of the nurse's job and the one typed in make three cards. The porter's card is gone
  // from the list with the job that was left out.
  expect((await cards()).map(({ entry, confidence }) => [entry, confidence])).toEqual(
    Array(3).fill(["Ward Nurse, Wagner Clinic", "confirmed"]),
  );
  const { diagnosis } = (await ask("ce_get_workspace")).workspace;
  expect(diagnosis.profile.roles).toEqual([
    { title: "Ward Nurse", employer: "Wagner Clinic", dates: "since April 2019" },
  ]);
  expect(diagnosis.missingEvidence.join()).not.toContain("Nordstern");
  // Only one job is written, and it has the typed line as well as the two from the resume.
  expect(await written()).toMatchObject([
    { title: "Ward Nurse", org: "Wagner Clinic", dates: "since April 2019", lines: { length: 3 } },
  ]);

  // The new text still has the wrong head and the porter's job; only the matron's job is added.
  const next = RESUME.replace("Experience\n", "Experience\nMatron, City Hospital    01/2026 - Present\n");
  // The corrected head and the job left out carry over to the new text, and the new job is read as
  // it stands.
  expect(headsIn(await upload(next))).toEqual(["Matron, City Hospital", "Ward Nurse, Wagner Clinic"]);
  const later = await career();
  // It was settled before, but the new version brings a job that nobody has looked at yet.
  expect(later.isSettled).toBe(false);
  expect(
    await ask("ce_career_save", {
      career: {
        ...later,
        leftOut: { roles: [], education: [] },
        roles: [...later.roles, ...later.leftOut.roles],
      },
    }),
  ).toMatchObject({ status: 200 });
  // Three cards of the nurse and the porter's one, which is back; the matron's job has no lines
  // and adds none.
  expect(await cards()).toHaveLength(4);
  expect((await written()).map(({ title }) => title)).toEqual(["Matron", "Ward Nurse", "Night Porter"]);
});

test("an answer is as good as a correction; a career of another text and unreadable dates are refused", async () => {
  const { ask, career } = await person("u_career2");
  const { missingEvidence } = (await ask("ce_get_workspace")).workspace.diagnosis;
  // The resume gives no phone number, so the diagnosis asks for one.
  const key = missingEvidence.find((question: string) => question.includes("phone number"));
  await ask("ce_answers_save", { answers: [{ key, question: key, answer: "+44 20 7946 0000" }], source: "guided" });
  const shown = await career();
  expect(shown.person.phone).toBe("+44 20 7946 0000");
  expect((await ask("ce_ats_get")).check.profile.phone).toBe("+44 20 7946 0000");

  // Both jobs get dates that cannot be read; the refusal names the first.
  const roles = shown.roles.map((role) => ({ ...role, dates: "long ago" }));
  expect(await ask("ce_career_save", { career: { ...shown, roles } })).toMatchObject({
    status: 400,
    error: expect.stringContaining("the dates of “Nordstern, Wagner”"),
  });
  // The career names the text it was read from, and any other name is refused.
  expect(await ask("ce_career_save", { career: { ...shown, of: "another" } })).toMatchObject({ status: 409 });
});

test("a list that somebody types anew stands so in all that is written, also where its lines were confirmed before", async () => {
  const { ask, upload, career, cards } = await person("u_career3");
  // The first bullet of the list runs two deeds together, the second is one that the person will
  // delete.
  const camp = "Ran the summer camp of the parish with forty children";
  const [joined, wrong] = [
    `${camp} Drove the van of the choir to its concerts`,
    "Led the choir of the parish for a year",
  ];
  await upload(`${RESUME}\n\nOther\n• ${joined}\n• ${wrong}`);
  await ask("ce_diagnose", { cvText: (await ask("ce_ats_get")).check.rawText });
  // Deleting the card of the wrong line also takes that line out of the list shown below.
  for (const { id, claim } of await cards())
    await (claim === wrong
      ? ask("ce_delete_card", { id })
      : ask("ce_save_card", { card: { id, confidence: "confirmed" } }));
  const shown = await career();
  expect(shown.lists).toMatchObject([{ heading: "Other", items: [joined] }]);
  // The joined line is split, turned round and given a misspelling and a number, to show that the
  // words are written just as typed.
  const items = ["Drove the van of teh Choir to 3 concerts", camp];
  const lists = shown.lists?.map((list) => ({ ...list, heading: "In the Parish", items }));
  // 400 lines of 53 characters, over 21,000 in all, are refused as too long for a resume.
  const endless = lists?.map((list) => ({ ...list, items: Array(400).fill(camp) }));
  expect(await ask("ce_career_save", { career: { ...shown, lists: endless } })).toMatchObject({ status: 422 });
  await ask("ce_career_save", { career: { ...shown, lists } });

  for (const kind of ["ats_resume", "recruiter_resume"]) {
    const { deliverable } = await ask("ce_generate", { kind, language: "en", force: true });
    const { sections } = deliverable.content.doc;
    expect(sections.find(({ title }: ResumeSection) => title === "In the Parish")?.items).toEqual(items);
    // Splitting gives two parts when the phrase occurs exactly once, so the confirmed old line
    // does not stand beside the new one.
    expect(JSON.stringify(sections).split("summer camp")).toHaveLength(2);
  }
  // The cards left after retyping the list are all confirmed; none waits for another confirmation.
  expect((await cards()).filter(({ confidence }) => confidence !== "confirmed")).toEqual([]);
});
