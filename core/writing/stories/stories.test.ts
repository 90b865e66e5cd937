import { expect, test } from "vitest";
import { confirmedFacts, testResume } from "../../evidence/testing/facts";
import { MARA, TODAY } from "../testing/people";
import { writeWorkModel } from "../work-model";
import { writeCaseStudy } from "./case-study";
import { writeStories } from "./interview";
import { worksOf } from "./telling";

const ENGLISH = { language: "en", today: TODAY } as const;

test("a line is told as action and result under the question that it answers, and its gaps are named", () => {
  const { stories } = writeStories(confirmedFacts(MARA), ENGLISH).content;
  expect(new Set(stories.map(({ likelyQuestion }) => likelyQuestion)).size).toBe(6);
  expect(stories.slice(0, 2)).toMatchObject([
    {
      likelyQuestion: "Tell me about a time you cut cost, time or errors.",
      situation: "I have been a Data Analyst at Harbour Foods since 2021.",
      task: "",
      action: "I changed the order proposals for bread and dairy.",
      result: "I reduced food waste by 18% within one year.",
      missingDetail: expect.stringContaining("What was the situation before"),
    },
    { action: "I created a delivery forecast in Python.", result: "This cut late deliveries from 9% to 4%." },
  ]);

  const german = writeStories(confirmedFacts(testResume("german-modern")), { language: "de", today: TODAY });
  expect(german.content.stories[0]).toMatchObject({
    situation: "Ich bin seit 2021 Marketing Managerin bei der Nordlicht Möbel GmbH.",
    result: "Mir gelang die Steigerung des Onlineumsatzes um 38 %.",
  });
});

const DRIVER = `Delia Marsh
Experience
School Bus Driver, Lakeside Schools, 2015 - Present
- Pre-trip inspections, child check
- Mentor for new drivers
- Led the fire drills for 40 buses
Route Driver, Crusty Bread, 2004 - 2015
- Delivered to 40 stores
`;
const CHILDREN = "Experience with children with disabilities";

test("somebody who applies is asked what the posting is about, and a bare duty that it does not name gets no card", () => {
  const question = `The posting asks for “${CHILDREN}”. Have you done this?`;
  const facts = confirmedFacts(DRIVER, {
    answers: [
      {
        key: question,
        question,
        source: "guided",
        answer: "School Bus Driver, Lakeside Schools: “Drove the wheelchair bus with nine pupils”",
        updated_at: "",
        topic: { kind: "demand", asked: CHILDREN, names: [], isHeld: false },
      },
    ],
  });
  const { stories } = writeStories(facts, ENGLISH, ["Train new drivers behind the wheel", CHILDREN]).content;
  expect(stories.map(({ likelyQuestion, action }) => [likelyQuestion, action])).toEqual([
    [expect.stringContaining(CHILDREN), "I drove the wheelchair bus with nine pupils."],
    [expect.stringContaining("Train new drivers"), "Mentor for new drivers."],
  ]);
});

test("a card stands under a demand only where its line answers it", () => {
  const facts = confirmedFacts(`Noor Haddad
Experience
Hotel Receptionist, Feldtakt Inn, 2019 - Present
- Named by guests of the hotel in 31 reviews
- Ran the night shift with 5 colleagues`);
  const demands = [
    "Inform guests about the hotel, the sights and the trains",
    "Manage the budget of the shift",
    "Lead a team of 6",
  ];
  const { stories } = writeStories(facts, ENGLISH, demands).content;
  const asked = stories.map(({ likelyQuestion }) => likelyQuestion).join();
  expect(asked).toContain(demands[2]);
  expect(asked).not.toMatch(/Inform guests|budget/);
});

test("a Thai card counts the years as Thai people do", () => {
  const facts = confirmedFacts(`สมชาย ใจดี
ประสบการณ์ทำงาน
หัวหน้าคลังสินค้า บริษัท สยามโลจิสติกส์ จำกัด 2564 - ปัจจุบัน
- ลดสินค้าเสียหายลง 30% ภายใน 1 ปี
`);
  const [story] = writeStories(facts, { language: "th", today: TODAY }).content.stories;
  expect(story?.situation).toContain("ตั้งแต่ปี 2564");
});

test("a case study puts the card's fields in their places, and keeps private work out of its public versions", () => {
  const facts = confirmedFacts(MARA);
  const work = worksOf(facts).find(({ statement }) => statement.claim.startsWith("Reduced food waste"));
  if (!work) throw new Error("The line is gone.");
  Object.assign(work.statement, {
    context: "Stores threw bread away every evening",
    role: "the forecast model and its rollout",
    actions: [...work.statement.actions, "Decision: I began with ten stores"],
    isPublic: false,
  });
  const { content, quality } = writeCaseStudy(facts, work, "linkedin", ENGLISH);
  expect(content).toMatchObject({
    title: expect.stringMatching(/^Reduced food waste by 18% within one year/),
    context: "Stores threw bread away every evening.",
    roleAndOwnership: expect.stringMatching(/My part: the forecast model and its rollout\.$/),
    constraints: "",
    tradeoffsAndLessons: "I began with ten stores.",
    openQuestions: expect.arrayContaining(["What was difficult or risky?"]),
  });
  const { linkedinProject, portfolioCaseStudy, interviewAnswer } = content.versions;
  expect(linkedinProject + portfolioCaseStudy).not.toMatch(/18|bread/);
  expect(interviewAnswer).toContain("18%");
  expect(quality.legal?.status).toBe("warn");
});

test("the work-model statement says what was entered and lists the rest", () => {
  const target = { residence: "Netherlands", sponsorship: "needs", workAuthorization: "student visa until 2027" };
  const { text, omitted } = writeWorkModel(confirmedFacts(MARA, { target }), ENGLISH).content;
  expect(text).toBe(
    "I am based in the Netherlands.\nWork authorization: student visa until 2027.\nI need visa sponsorship.",
  );
  expect(omitted).toContain("Work model");
});
