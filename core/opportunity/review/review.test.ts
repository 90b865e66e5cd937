/*
 * Checks the fit review end to end: a posting and a resume go through reviewFit, and the tests
 * look at the decision, the support and quotes of the requirements, and the eligibility checks.
 * One shared application holds the defaults, and a test spreads its own fields over it. reviewFit
 * takes evidence from doc but years, languages and studies from original, so a test that brings
 * another resume has to replace both, which reviewOf does. The date is fixed, so that a role
 * running to "present" keeps the same length on every run.
 */
import { expect, test } from "vitest";
import { atsProfileFromText } from "../../ats/profile/profile";
import type { FitDecision } from "../../contract/opportunity";
import { testResume } from "../../evidence/testing/facts";
import type { ScoredJob } from "../../jobs/match/posting";
import { materialFor, tailored } from "../../tailoring/testing/material";
import { jobOf, NURSING, PASTED } from "../../tailoring/testing/postings";
import { type Application, reviewFit } from "./review";

const text = testResume("software-us");
const application: Application = {
  job: PASTED,
  doc: tailored(materialFor(text, PASTED)).doc,
  original: { text, profile: null },
  ownSkills: [],
  target: {},
  ungrounded: [],
  vacancy: "OPEN_OBSERVED",
  reader: "en",
  today: new Date("2026-03-02"),
};

/**
 * The lines are added to the text of PASTED and do not replace it, so what that posting already
 * asks for still weighs in the share that is missing.
 */
const asking = (lines: string): ScoredJob => ({ ...PASTED, desc: `${PASTED.desc}\n\nRequirements\n${lines}` });
const ABROAD = { ...PASTED, location: "Singapore", country: "Singapore" };
const NO_VISA = { ...ABROAD, desc: `${PASTED.desc}\nWe cannot sponsor visas.` };
/**
 * reviewFit puts the preferred place in front of the locations from the profile, so a job in
 * Singapore no longer counts as one far from where this person wants to be.
 */
const MOVING = { preferredLocation: "Singapore", sponsorship: "not_needed" };

// The rows reach different exits of decisionOf. A posting without requirements gives 0 / 0, which
// is NaN, and so MANUAL_REVIEW. A closed vacancy alone turns what would be PREPARE into CLARIFY.
// An unmet check that weighs "stops" gives SKIP before any share is counted.
test.each<[because: string, decision: FitDecision, given: Partial<Application>]>([
  ["most of what is asked for is shown", "PREPARE", {}],
  ["much of it is not", "CLARIFY", { job: asking("• Azure\n• Ansible\n• Scala\n• Spark\n• Helm") }],
  ["nobody knows whether they may work there", "CLARIFY", { job: ABROAD }],
  ["they want to move there and may", "PREPARE", { job: ABROAD, target: MOVING }],
  ["they need a visa that the employer does not give", "SKIP", { job: NO_VISA, target: { sponsorship: "needs" } }],
  ["they look for remote work only", "SKIP", { target: { workModel: "remote" } }],
  ["they do not list a language that is asked for", "CLARIFY", { job: asking("• Fluent German") }],
  ["the posting has been taken down", "CLARIFY", { vacancy: "CLOSED_OBSERVED" }],
  [
    "the posting says nothing",
    "MANUAL_REVIEW",
    { job: jobOf("Platform Engineer", "Loon Island", "Come and join us.") },
  ],
  ["it is a licensed profession of others", "SKIP", { job: NURSING }],
])("%s: %s", (_, decision, given) => {
  // A given field replaces the whole default, target included. The doc stays the one tailored to
  // PASTED, even where the row brings another job.
  expect(reviewFit({ ...application, ...given }).decision).toBe(decision);
});

test("it quotes the posting and the resume, and asks for what neither shows", () => {
  const { requirements, unknowns } = reviewFit(application);
  const kafka = requirements.find(({ requirementQuote }) => requirementQuote.includes("Kafka"));
  expect(kafka).toMatchObject({ support: "PARTIAL", evidence: [{ quote: expect.stringContaining("Kubernetes") }] });
  // The sentence that asks for missing terms comes first, but only if there are any. A PARTIAL
  // requirement can still name missing terms, as Kafka does here.
  expect(unknowns[0]).toContain("Kafka");
});

const reviewOf = (resume: string, job: ScoredJob) =>
  reviewFit({
    ...application,
    job,
    doc: tailored(materialFor(resume, job)).doc,
    original: { text: resume, profile: null },
  });

const HYDROLOGIST = `Dr. Ida Brook
Work Experience
Assistant Professor of Hydrology, Utrecht University
2019 - present
- Measured the recharge of 40 aquifers with field sampling and statistics
Education
PhD in Environmental Sciences, Ghent University, 2016`;

// Title, place and description are alike in both rows. The subject in brackets and the skills
// differ, so they alone must move the decision. The resume has a doctorate in Environmental
// Sciences and shows field sampling and statistics.
test.each([
  ["Life Sciences", ["Cell culture", "PCR", "Statistics"], "CLARIFY"],
  ["Environmental Sciences", ["Field sampling", "Statistics", "Python"], "PREPARE"],
])("a title alone opens no other subject: %s", (subject, skills, decision) => {
  const job = jobOf(
    `Assistant Professor (${subject})`,
    "Leiden",
    "Your profile\n• A doctorate in the subject\n• Good written English",
    skills,
  );
  expect(reviewOf(HYDROLOGIST, job).decision).toBe(decision);
});

test("the end of a German compound tells its kind", () => {
  const resume = `Sabine Krämer
Berufserfahrung
Bilanzbuchhalterin, Ruhrtal Stahlhandel GmbH
03/2018 – heute
• Abschlüsse nach HGB für drei Gesellschaften erstellt`;
  const job = jobOf("Bilanzbuchhalter (m/w/d)", "Tannwald", "Wir suchen Sie für unser Team.", [
    "Jahresabschluss",
    "Steuererklärungen",
  ]);
  // An array in toMatchObject must agree in length and order. UNKNOWN is ranked before PARTIAL, so
  // Steuererklärungen comes first although the posting lists it second.
  expect(reviewOf(resume, job).requirements).toMatchObject([
    { requirementQuote: "Steuererklärungen", support: "UNKNOWN" },
    {
      requirementQuote: "Jahresabschluss",
      support: "PARTIAL",
      evidence: [{ quote: expect.stringContaining("Abschlüsse nach HGB") }],
    },
  ]);
});

test("what no resume can show is not held against it, nor what somebody else's office does", () => {
  const { requirements } = reviewFit({
    ...application,
    job: {
      ...asking("• Reliability\n• Kubernetes\n• Keeping the diary of the Head of Fundraising"),
      id: "own-1",
      skills: [],
    },
  });
  // Quote and reason are joined, so a term that turns up in either of them is seen by the checks
  // below.
  const quotes = requirements.map(({ requirementQuote, reason }) => `${requirementQuote} ${reason}`).join("\n");
  expect(quotes).toContain("Kubernetes");
  // The second half looks for the wording of a missing skill, "does not show Fundraising". The
  // diary line itself may still be quoted.
  expect(quotes).not.toMatch(/reliab|show Fundraising/i);
});

test("a duty that no line surely answers is neither missing nor proved by its neighbour: the person is asked", () => {
  const resume = `Noor Haddad
Experience
Hotel Receptionist, Feldtakt Inn
2019 - present
- Named by guests of the hotel in 31 reviews
- Checked in 60 guests a day`;
  const job = jobOf(
    "Hotel Receptionist",
    "Leeds",
    "You need:\n- To inform guests about the hotel, the sights and the trains\n- Experience of mentoring\n- Opera PMS",
  );
  const { requirements } = reviewOf(resume, job);
  expect(requirements.flatMap(({ evidence }) => evidence).map(({ quote }) => quote)).not.toContain(
    "Named by guests of the hotel in 31 reviews",
  );
  // Only the named product may be MISSING. The lines about guests and mentoring may carry any
  // other support, and the length check makes sure that neither slips in here.
  expect(requirements.filter(({ support }) => support === "MISSING")).toMatchObject([
    { requirementQuote: "Opera PMS" },
  ]);
});

test("driving to customers is no driving licence", () => {
  // Without the g flag only the first bullet is replaced, so the rest of the resume stays as it
  // was.
  const driving = text.replace(/^• .*$/m, "• Planned the visits to customers and saved 9 hours of driving a week");
  const job = asking("• Driving licence for the visits to customers");
  // The doc is tailored anew from the changed text. With the shared one, the sentence about
  // driving would not be there to be mistaken for a licence.
  const { doc } = tailored(materialFor(driving, job));
  const { requirements } = reviewFit({ ...application, job, doc, original: { text: driving, profile: null } });
  expect(requirements.filter(({ requirementQuote }) => requirementQuote.includes("licence"))).toMatchObject([
    { support: "MISSING", evidence: [] },
  ]);
});

test("the person's languages are named in the language of the reader", () => {
  // The application is passed for its date, and the languages are then set by hand, so the test
  // does not hang on what is read from the resume.
  const profile = { ...atsProfileFromText(text, application), languages: ["English", "Spanish"] };
  const { checks } = reviewFit({ ...application, original: { text, profile }, reader: "de" }).eligibility;
  expect(checks.map(({ candidateQuote }) => candidateQuote)).toContain("Englisch, Spanisch");
});

test("a title lets expect a skill, and is no line that shows it", () => {
  const resume = `Noor Haddad
Experience
Executive Assistant, Feldtakt AG
2019 - present
- Looked after 40 guests a week`;
  const job = jobOf("Executive Assistant", "Leeds", "Come and work with us.", ["Diary management"]);
  // PARTIAL keeps the skill out of the share that counts as lacking, while the empty evidence
  // makes sure that no line is quoted as proof of it.
  expect(reviewOf(resume, job).requirements).toMatchObject([{ support: "PARTIAL", evidence: [] }]);
});

/**
 * The civil service and the office course stand under the same heading as the joiner's training,
 * so being listed under Ausbildung cannot be enough to match.
 */
const JOINER = `Jon Baker
jon@example.org

Berufserfahrung
Tischler, Hartwig Möbel GmbH   2015 – heute
• Küchen und Treppen gebaut

Ausbildung
Zivildienst, Seniorenheim Uferblick   2010 – 2011
Lehrgang Bürokaufmann, Abendschule Celle   2020 – 2021
Ausbildung zum Tischler, Tischlerei Ohm   2011 – 2014
`;

test("a training that is asked for is shown by the one that is closest to it", () => {
  const job = jobOf(
    "Tischler",
    "Kestrel Möbel",
    "Ihr Profil\n• Mithilfe bei der Ausbildung unserer Lernenden\n• Abgeschlossene Ausbildung als Tischler",
  );
  const quotes = reviewOf(JOINER, job).requirements.flatMap(({ requirementQuote, evidence }) =>
    evidence.map(({ quote }) => [requirementQuote, quote]),
  );
  expect(quotes).toContainEqual([
    "Abgeschlossene Ausbildung als Tischler",
    expect.stringContaining("Ausbildung zum Tischler"),
  ]);
  // join flattens the pairs into one string, so this covers the evidence of every requirement,
  // also of the bullet about helping to train others.
  expect(quotes.join()).not.toMatch(/Zivildienst|Bürokaufmann/);
});
