/*
 * Takes plain profiles and postings through readPerson, readPosting and matchJob, and checks the
 * points, the skill lists and the sentences that come out. Nearly every test starts from PROFILE
 * and JOB and passes the match helper only what differs, so a change to either of the two shifts
 * many expectations at once. Exact sentences and points are pinned in some places, in others only
 * what must or must not be said. A skill can be matched, close or missing, and several tests want
 * it in none of these lists, because the résumé neither shows it nor lacks every word of it.
 */
import { expect, test } from "vitest";
import { atsProfileFromText } from "../../ats/profile/profile";
import type { AtsProfile } from "../../contract/ats";
import { matchJob } from "./match-job";
import { readPerson } from "./person";
import { readPosting, type ScoredJob } from "./posting";
import { LEAST_MATCH } from "./weights";

/**
 * Work that lasts to “Present” is measured up to this day, so the years in the expected sentences
 * do not grow with the calendar. Noon in UTC keeps the month the same in every time zone.
 */
const TODAY = new Date("2025-01-15T12:00:00Z");

/**
 * With no company and no details, title and dates are all that speaks for the person. Tests that
 * need lines spread a role first and set details after it, or the empty list would win.
 */
const role = (title: string, startDate: string, endDate: string) => ({
  title,
  startDate,
  endDate,
  company: "",
  details: [],
});

/**
 * The profile of an empty text fills the remaining fields, and it is spread first so that the
 * values below replace its own. The 8 years agree with the one role up to TODAY; a test that
 * passes another workHistory keeps this number and the Senior level unless it replaces them too.
 */
const PROFILE: AtsProfile = {
  ...atsProfileFromText(""),
  location: "Leeds, UK",
  seniority: "Senior",
  years: 8,
  skills: ["Zendesk", "Order processing"],
  workHistory: [role("Customer Service Adviser", "01/2017", "Present")],
};

/**
 * The first skill stands in PROFILE by name, the second only in the title of its role, the third
 * nowhere, so one posting gives two matched skills and a missing one. The description asks for no
 * years, degree or language.
 */
const JOB: ScoredJob = {
  id: "1",
  title: "Customer Support Specialist",
  company: "Ashcombe",
  location: "Leeds, UK",
  country: "United Kingdom",
  remote: false,
  seniority: "Senior",
  skills: ["Zendesk", "Customer service", "SAP"],
  desc: "You answer questions and help with the orders.",
};

/**
 * Both spreads are shallow: a list given by a test replaces the whole list of the base. The
 * résumé's text is empty here, so tests about wording in the text itself, or about confirmed
 * demands, call readPerson on their own.
 */
const match = (job: Partial<ScoredJob>, profile: Partial<AtsProfile> = {}) =>
  matchJob(readPerson({ ...PROFILE, ...profile }, "", TODAY), readPosting({ ...JOB, ...job }));

test("a match says what stands in both texts, and its points add up", () => {
  const { score, components, ...said } = match({ desc: "At least 3 years of experience in customer service" });
  // toMatchObject passes over fields that are not named, but a list has to agree in length, so a
  // second entry in whyNotMatch would fail this.
  expect(said).toMatchObject({
    matchedSkills: ["Zendesk", "Customer service"],
    missingSkills: ["SAP"],
    experienceAlignment:
      "Closest to it in your resume: 8 years of work, most recently as Customer Service Adviser. The posting asks for 3 years.",
    locationFit: "The job is where you live: Leeds, UK.",
    whyNotMatch: ["Not found in your resume: SAP."],
  });
  // The five parts named here make 60 points; those left out are not pinned, yet count in the sum
  // below.
  expect(components).toMatchObject({ hardSkills: 20, roleTitle: 20, locationWorkMode: 10, language: 5, recency: 5 });
  // The plain sum is the score only while nothing holds it down, as it does in the next test.
  expect(score).toBe(Object.values(components).reduce((sum, points) => sum + points, 0));
});

// Each row changes as little of JOB as its reason needs. A Junior level alone gives the reason
// “below”, yet the rows of the nurse and the researcher carry it as well and still expect the
// licence and the doctorate to be named.
test.each<[what: string, job: Partial<ScoredJob>, reason: RegExp]>([
  ["a language", { desc: "Wir suchen für unser Team eine Kraft mit Herz." }, /is in German/],
  ["a licence", { title: "Registered Nurse", seniority: "Junior" }, /licence/],
  ["a doctorate", { title: "Postdoctoral Researcher", seniority: "Junior" }, /doctorate/],
  ["a move abroad", { location: "Brisbane, Australia", country: "Australia" }, /abroad/],
  ["a job that leads others", { title: "Customer Service Manager" }, /leads others/],
  ["a beginner's job", { seniority: "Junior" }, /below/],
  ["another subject", { title: "Research Assistant, Life Sciences" }, /subject/],
  ["a change of trade", { title: "Office Administrator", seniority: "Mid" }, /change of trade/],
  ["lack of its skills", { skills: ["SAP", "Salesforce", "Jira"] }, /0 of the 3 skills/],
])("%s keeps a match from being called good, and the reasons say so", (_, job, reason) => {
  const found = match(job);
  expect(found.score).toBeLessThan(70);
  // A low score could come from few points alone. Being less than the sum of the parts proves that
  // it was held down.
  expect(found.score).toBeLessThan(Object.values(found.components).reduce((sum, points) => sum + points, 0));
  expect(found.reasoning).toMatch(reason);
  // The reasoning has to return word for word, followed by a line break and this fixed sentence,
  // so rewording either in one place only breaks all rows.
  expect(found.whyNotMatch).toContain(`${found.reasoning}\nThat holds the score down.`);
});

test.each<[what: string, job: Partial<ScoredJob>, untrue: RegExp]>([
  ["years that the posting does not name", {}, /asks for \d/],
  ["a degree that is only welcome", { desc: "A degree is welcome, patience is better" }, /degree/],
  ["a degree beside another way in", { desc: "Training or degree in business" }, /degree/],
  ["a language where the words tell none", { desc: "" }, /Thai/],
])("no reason speaks of %s", (_, job, untrue) => {
  // The whole result is turned into one string, so the untrue words are caught in whichever field
  // they turn up.
  expect(JSON.stringify(match(job))).not.toMatch(untrue);
});

// Only the town changes, while the country stays that of JOB, so the rows tell apart three
// distances within one country.
test.each([
  ["Leeds", "same town"],
  ["Sheffield", "nearby"],
  ["London", "same country"],
])("somebody in Leeds lives so far from a job in %s: %s", (town, place) => {
  expect(match({ location: `${town}, UK` }).place).toBe(place);
});

test("whoever has the licence that a posting names is not told to lack one", () => {
  const job = { title: "Bus Driver", skills: ["PCV licence"], desc: "You need:\n- PCV licence" };
  const reasons = (skills: string[]) => match(job, { skills }).whyNotMatch.join(" ");
  // This first check shows that the sentence does appear without the licence; otherwise the next
  // one would pass even if no licence were ever spoken of.
  expect(reasons(["Zendesk"])).toMatch(/licence/);
  expect(reasons(["Zendesk", "PCV licence"])).not.toMatch(/licence/);
});

// The denial stands once before the paper and once after it, and both must count. It can only be
// read from the text, which is why the text is passed here.
test("a licence that somebody says to lack is none of theirs", () => {
  const text = "Leeds\nCustomer Service Adviser\nSkills: Zendesk, no forklift licence, HGV licence: no";
  const asked = ["Forklift licence", "HGV licence", "Zendesk"];
  expect(readPerson(PROFILE, text, TODAY).findSkills(asked)).toMatchObject({ matched: ["Zendesk"] });
});

// The telephone's country code, +49 for Germany, is the only hint at a country, and it makes a job
// in Leeds one abroad.
test("a town that no list knows lies where the person is called", () => {
  const { locationFit } = match({}, { location: "Hinterholzen", phone: "+49 160 5550188" });
  expect(locationFit).toMatch(/abroad: Leeds/);
});

// Patient care is written nowhere in the profile. It comes from the title, which is named as its
// source in “to”, while dialysis does not come with that title and stays missing.
test("a skill that comes with a title is close to it, and not claimed", () => {
  const workHistory = [role("Staff Nurse", "01/2017", "Present")];
  expect(match({ skills: ["Patient care", "Dialysis"] }, { workHistory })).toMatchObject({
    relatedSkills: [],
    closeSkills: [{ skill: "Patient care", to: "Staff Nurse" }],
    missingSkills: ["Dialysis"],
  });
});

// Less than a year in customer service follows seven years as a joiner. Counted together they
// would make about eight years, and PROFILE still says Senior, yet the level expected is Junior.
test("after a change of trade only the years in the new one make the level", () => {
  const workHistory = [role("Customer Service Adviser", "02/2024", "Present"), role("Joiner", "01/2017", "01/2024")];
  expect(match({ seniority: "Junior" }, { workHistory }).seniorityFit).toBe(
    "The job is at Junior level, like your resume.",
  );
});

// The addition “(nights)” must not make it another title. The description speaks of machines that
// no line of the person mentions, and most of their years lie in customer service, so only the
// equal title can keep both reasons away.
test("who has had a job of the very same title changes neither trade nor level", () => {
  const details = ["Run a shift of 12 packers and two drivers", "Loaded 30 lorries a night"];
  const workHistory = [
    { ...role("Shift Leader", "03/2022", "Present"), details },
    role("Customer Service Adviser", "01/2008", "02/2022"),
  ];
  const job = { title: "Shift Leader (nights)", seniority: "Lead", desc: "Run the moulding machines of our plant" };
  expect(match(job, { workHistory }).whyNotMatch.join()).not.toMatch(/change of trade|level/);
});

test("no experience is denied to whoever has words of the job's title in theirs", () => {
  const workHistory = [role("Parts Advisor", "03/2019", "Present")];
  const reasons = (title: string) => match({ title }, { workHistory }).whyNotMatch.join();
  expect(reasons("Parts Supervisor, Tractors")).not.toMatch(/no work of this kind/);
  // “Supervisor” names a rank and no trade, and shares no word with “Parts Advisor”; even so no
  // experience may be denied.
  expect(reasons("Supervisor")).not.toMatch(/no work of this kind/);
  expect(reasons("Dental Nurse")).toMatch(/no work of this kind/);
});

// Eight years as a receptionist and two in the job's own trade give the 10 years of the sentence.
// Both are counted, but the one named is that which ended two years before TODAY, not the one of
// decades ago.
test("related work of recent years speaks before the same work of long ago", () => {
  const workHistory = [
    role("Receptionist", "01/2015", "12/2022"),
    role("Customer Service Adviser", "01/2000", "12/2001"),
  ];
  expect(match({}, { workHistory }).experienceAlignment).toBe(
    "Closest to it in your resume: 10 years of work, most recently as Receptionist.",
  );
});

// The rows that fail come near on purpose: a nursing course marked “nicht beendet”, not finished,
// a finished training as a cook, and a certificate in plumbing for a joiner. In the row on
// “Kälte-, Heizungs- oder Elektrotechnik” the first word lacks its ending, and “Kältetechnik” must
// still meet it.
test.each<[asked: string, degree: string, title: string, isShown: boolean]>([
  ["Ausbildung in der Pflege oder als MFA", "Ausbildung zum Gesundheits- und Krankenpfleger", "Pflegefachkraft", true],
  ["Ausbildung in der Pflege oder als MFA", "Ausbildung zum Krankenpfleger (nicht beendet)", "Pflegefachkraft", false],
  ["Abgeschlossene Ausbildung in der Pflege", "Abgeschlossene Ausbildung als Koch", "Pflegefachkraft", false],
  ["Lehre als Seilbahntechniker:in", "Lehrabschlussprüfung Seilbahntechnik", "Seilbahntechniker", true],
  ["Ausbildung in Kälte-, Heizungs- oder Elektrotechnik", "Mechatroniker für Kältetechnik", "Projektleiter", true],
  ["Diploma or degree in information technology", "Diploma, IT Systems Management", "Systems Administrator", true],
  ["Apprenticeship as a joiner", "City & Guilds Plumbing", "Joiner", false],
])("whether the training in “%s” is shown by “%s”", (asked, degree, title, isShown) => {
  const education = [{ degree, school: "", startDate: "", endDate: "2012" }];
  const { matchedSkills } = match({ id: "own-1", title, skills: [asked], desc: asked }, { education });
  // The demand is looked up in the list by its full wording, so it has to come back exactly as the
  // posting had it.
  expect(matchedSkills.includes(asked)).toBe(isShown);
});

// All rows have eight years of work, more than the three asked for. What decides is whether these
// were years of the work in question: a cleaner's years show cleaning and no leading.
test.each([
  ["Three years' cleaning in a school", "Cleaner", true],
  ["Three years leading a shift", "Cleaner", false],
  ["Three years leading a shift", "Cleaning Supervisor", true],
])("“%s” is shown by years as %s: %s", (asked, title, isShown) => {
  const job = { id: "own-1", title: "Cleaning Supervisor", skills: [asked], desc: asked };
  const { matchedSkills } = match(job, { workHistory: [role(title, "01/2017", "Present")] });
  expect(matchedSkills.includes(asked)).toBe(isShown);
});

// For grade C or above, C and B will do, while one D fails the demand although English is good
// enough. Where the line is empty, title and dates alone must show it. The last row has the words
// food and hygiene but no paper, and a certificate is not shown by words.
test.each([
  ["GCSE Maths and English at grade C or above", "8 GCSEs including Maths (C) and English (B)", true],
  ["GCSE Maths and English at grade C or above", "Maths (D), English (B)", false],
  ["Knowledge of a library system such as Koha", "Lent 14,000 books with Koha", true],
  ["Several years of experience", "", true],
  ["Qualified Customer Service Adviser", "", true],
  ["Valid forklift licence", "Forklift licence", true],
  ["Food hygiene certificate", "Cleaned with food in mind, kept hygiene rules", false],
])("“%s” is shown by “%s”: %s", (asked, line, isShown) => {
  const workHistory = [{ ...role("Customer Service Adviser", "01/2017", "Present"), details: [line] }];
  const { matchedSkills } = match({ id: "own-1", skills: [asked], desc: asked }, { workHistory });
  expect(matchedSkills.includes(asked)).toBe(isShown);
});

test("what a line tells in other words is not called missing, and a mark or a level is", () => {
  const asked = ["Practice with stage curtains and ropes", "Level 3 Food Safety", "Grade C or above in English"];
  const details = ["Hung the stage curtains, spliced the ropes", "Level 2 Food Safety, English lessons"];
  const workHistory = [{ ...role("Customer Service Adviser", "01/2017", "Present"), details }];
  const found = match({ id: "own-1", skills: asked, desc: asked.join("\n") }, { workHistory });
  // The first demand is matched and the third missing. The second, of which the résumé has level 2
  // instead of 3, must be in neither of these two lists.
  expect(found).toMatchObject({ matchedSkills: asked.slice(0, 1), missingSkills: asked.slice(2) });
});

// The trainer has driven for nine years under another title than the post's. The florist's
// apprenticeship stands among the jobs and not under education, and must still count as the
// training asked for.
test.each<[who: string, title: string, asked: string[], history: [title: string, from: string, to: string][]]>([
  [
    "drivers' trainer",
    "Driver Trainer",
    ["Five years of school bus driving", "Class B CDL"],
    [["School Bus Driver", "08/2015", "Present"]],
  ],
  [
    "florist",
    "Kundenberater",
    ["Abgeschlossene floristische Ausbildung"],
    [
      ["Lehre als Blumenbinderin", "1985", "1987"],
      ["Blumenbinderin", "1987", "2009"],
      ["Selbständig mit eigenem Laden", "2009", "Present"],
    ],
  ],
])(
  "the work that a posting wants to see behind a %s counts, whatever the post is called",
  (_, title, asked, history) => {
    const workHistory = history.map(([name, from, to]) => role(name, from, to));
    const job = { id: "own-1", title, skills: asked, desc: asked.join("\n") };
    // Only the florist has a second entry, so the trainer's headline is empty. The licence is
    // given to both, though only the trainer's posting asks for it.
    const { matchedSkills, components, whyNotMatch } = match(job, {
      headline: history[1]?.[0] ?? "",
      workHistory,
      certifications: ["Ohio CDL, class B"],
    });
    expect(matchedSkills).toEqual(asked);
    // A title of one's own trade gives 20 in the first test; here the post is called something
    // else, and 16 remain.
    expect(components).toMatchObject({ roleTitle: 16, recency: 5, educationCerts: 5 });
    expect(whyNotMatch.join()).not.toMatch(/licence|training|no work|change of trade/);
  },
);

// Level 2 is below level 3, and the eight years of PROFILE are one short of nine. That the person
// has the very tool named as an example must not make up for the missing year.
test("a certificate of a lower level and one year with an example are not enough", () => {
  const asked = ["Level 3 food safety certificate", "9 years of experience with a till such as Zendesk"];
  const { matchedSkills } = match(
    { id: "own-1", skills: asked, desc: asked.join("\n") },
    { certifications: ["Food safety certificate, level 2"] },
  );
  expect(matchedSkills).toEqual([]);
});

// Eight years as a paralegal do not stand for the licence. “Trained” is among the words that
// guiding.ts takes out of a line before asking whether it tells of leading, so the second demand
// may be neither matched nor related.
test("years beside a licensed trade are none in it, and whoever trains newcomers leads no team", () => {
  const asked = ["3 years of experience in legal practice", "Lead a team of four clerks"];
  const workHistory = [{ ...role("Paralegal", "01/2017", "Present"), details: ["Trained new employees"] }];
  const found = match({ id: "own-1", title: "Lawyer", skills: asked, desc: asked.join("\n") }, { workHistory });
  expect(found.whyNotMatch.join()).toMatch(/licence/);
  expect([...found.matchedSkills, ...found.relatedSkills]).not.toContain(asked[1]);
});

test("a paper, and a list of tasks, is shown only by a résumé that tells of it", () => {
  const education = [{ degree: "NVQ Level 2 Health and Social Care", school: "", startDate: "", endDate: "" }];
  const workHistory = [{ ...role("Care Team Leader", "01/2017", "Present"), details: ["Lead a team of 9 carers"] }];
  const asked = ["Care Certificate", "Leading a team, wound dressings and return-to-work interviews"];
  const { matchedSkills, missingSkills } = match(
    { title: "Care Team Leader", skills: asked, desc: asked.join("\n") },
    { education, workHistory, skills: [] },
  );
  // The résumé has a care qualification, but not this certificate, and tells of leading a team,
  // but not of the other tasks. Both demands are thus neither claimed nor called missing.
  expect([matchedSkills, missingSkills]).toEqual([[], []]);
});

test("whoever leads a shift is no head of a department, and whoever has learnt to nurse is a registered nurse", () => {
  // Without “as const” the level would widen to string and no longer fit the profile's type.
  // Person and posting are both at Lead, so the level they are given cannot explain the low score.
  const led = { workHistory: [role("Warehouse Shift Leader", "01/2015", "Present")], seniority: "Lead" as const };
  expect(match({ title: "Head of Supply Chain", seniority: "Lead" }, led).score).toBeLessThan(LEAST_MATCH);
  const learnt = {
    location: "Leipzig",
    workHistory: [role("Gesundheits- und Krankenpflegerin", "01/2012", "Present")],
    education: [{ degree: "Ausbildung zur Gesundheits- und Krankenpflegerin", school: "", startDate: "", endDate: "" }],
  };
  const nurse = { title: "Registered Nurse", skills: ["Registered Nurse"], desc: "Registered Nurse" };
  expect(match({ ...nurse, country: "Germany" }, learnt).missingSkills).toEqual([]);
  // The same training meets the demand in Germany and not here, where the country is left as in
  // JOB, the United Kingdom.
  expect(match(nurse, learnt).missingSkills).toEqual(["Registered Nurse"]);
});

test("what somebody has answered with a yes is met, and nothing that followed from its lack is left", () => {
  const asked = ["Lead a team of four", "Good German", "CPCS card"];
  const job = { ...JOB, id: "own-1", title: "Customer Service Manager", skills: asked, desc: asked.join("\n") };
  // The fifth argument holds the demands answered with a yes. The match helper does not pass it
  // on, so this test builds both sides itself, and job has to spread JOB in full.
  const matchFor = (confirmed: string[]) => matchJob(readPerson(PROFILE, "", TODAY, [], confirmed), readPosting(job));
  // Either order of the two reasons will do. The s flag lets the dot run over line breaks, which a
  // reason may contain.
  expect(matchFor([]).whyNotMatch.join()).toMatch(/leads others.*German|German.*leads others/s);
  const { matchedSkills, missingSkills, whyNotMatch, score } = matchFor(asked);
  expect([matchedSkills, missingSkills]).toEqual([asked, []]);
  expect(whyNotMatch.join()).not.toMatch(/leads others|German|requires/);
  expect(score).toBeGreaterThan(matchFor([]).score);
});

// “Solar” is a word that may tell of photovoltaics, so that skill is not called missing, while
// wound care has no word in the résumé. Ten years under a title that no list knows follow four as
// an electrician; they may have been the same work, so nothing may be said of how long ago it was
// or that it was only 4 years.
test("nothing is denied of which a resume has a word, nor dated before work that no list knows", () => {
  const lines = ["Solar conversions of remote stations"];
  const { whyNotMatch, missingSkills, experienceAlignment } = match(
    { title: "Electrician", skills: ["Photovoltaics", "Wound care"], desc: "At least 5 years of experience" },
    {
      skills: [],
      workHistory: [
        { ...role("Fog Signal Technician", "01/2015", "Present"), details: lines },
        role("Electrician", "01/2011", "12/2014"),
      ],
    },
  );
  expect(missingSkills).toEqual(["Wound care"]);
  expect([experienceAlignment, ...whyNotMatch].join(" ")).not.toMatch(
    /years? ago|most recently|shows 4 years|Photovoltaics/,
  );
});

// The certificate of a finished apprenticeship belongs to one trade. A joiner's own apprenticeship
// meets it, a carpenter's or a violin maker's is only close, even where the paper is named. The
// master's certificate is a higher one, to which an apprenticeship is not even close.
test.each<[asked: string, learnt: string, matched: string[], close: string[]]>([
  ["Gesellenbrief", "Lehre als Tischler", ["Gesellenbrief"], []],
  ["Gesellenbrief", "Lehre als Zimmerer", [], ["Gesellenbrief"]],
  ["Gesellenbrief", "Lehre als Geigenbauerin, Gesellenbrief", [], ["Gesellenbrief"]],
  ["Meisterbrief", "Lehre als Tischler", [], []],
])("a joiner's post that wants a %s, and “%s”", (skill, degree, matched, close) => {
  const education = [{ degree, school: "", startDate: "", endDate: "2012" }];
  const found = match({ title: "Tischler (m/w/d)", skills: [skill] }, { education });
  expect([found.matchedSkills, found.closeSkills.map((one) => one.skill)]).toEqual([matched, close]);
});

// The lines share a word with the demand or come near it without naming the skill: “Reception” is
// a school year there, and “Learned” and “machines” do not make machine learning. A chance
// likeness must not count as proof, nor may the skill be denied.
test.each<[asked: string, line: string]>([
  ["Machine learning", "Learned from the head mechanic, taught others on the machines"],
  ["Cash handling", "Counter, register, stock"],
  ["Kleinreparaturen", "Grünanlagen, kleine Reparaturen"],
  ["Planting", "Holzernte, Pflanzung, Zaunbau"],
  ["Arbeiten in der Höhe", "Baumbesteigung mit Seil bis 40 m"],
  ["Reception", "Helped a pupil from Reception to Year 4"],
  ["Bus licence", "CDL Class B with passenger and school bus endorsement"],
])("of %s nobody is told that “%s” shows it, nor that it does not", (asked, line) => {
  const workHistory = [{ ...role("Lantern Keeper", "01/2017", "Present"), details: [line] }];
  const found = match({ skills: [asked] }, { skills: [], workHistory });
  expect(found).toMatchObject({ matchedSkills: [], relatedSkills: [], missingSkills: [] });
  // The lists alone would not show it if a sentence still named the skill, so the reasons for and
  // against are searched as well.
  expect([...found.whyMatches, ...found.whyNotMatch, found.reasoning].join(" ")).not.toContain(asked);
});

// The posting is written in German and asks for good English. The profile's list gives no level,
// so the text decides: B2 is enough for 5 points and the sentence, while “etwas”, a little, leaves
// 3 points and no sentence.
test.each<[languages: string[], text: string, points: number, said: RegExp | undefined]>([
  [[], "Verkäuferin in einem Laden", 5, undefined],
  [["German", "English"], "Sprachen: Deutsch, Englisch B2", 5, /: German, English\./],
  [["German", "English"], "Sprachen: Deutsch, Englisch (etwas)", 3, undefined],
])("of the languages %j, read from “%s”, no more is said than stands there", (languages, text, points, said) => {
  const desc = "Wir suchen eine freundliche Kraft für unser Team.\nIhr Profil\n- Gutes Englisch";
  const person = readPerson({ ...PROFILE, languages }, `Das bin ich und das kann ich.\n${text}`, TODAY);
  const { whyMatches, components } = matchJob(person, readPosting({ ...JOB, desc }));
  const sentence = whyMatches.find((one) => one.includes("languages"));
  if (said) expect(sentence).toMatch(said);
  else expect(sentence).toBeUndefined();
  // Points are compared only for rows whose profile names languages.
  if (languages.length) expect(components.language).toBe(points);
});

test("a degree in another subject has not all points of the one that is asked for", () => {
  const desc = "What you bring\n- Degree in mechanical engineering";
  const withDegree = (degree: string) =>
    match({ desc }, { education: [{ degree, school: "", startDate: "", endDate: "2012" }] }).components.educationCerts;
  expect(withDegree("BSc Mechanical Engineering")).toBe(5);
  // Only an upper bound is set, so how much a degree in another subject is worth can change
  // without breaking this.
  expect(withDegree("BSc Biology")).toBeLessThan(5);
});

// Eight years of van driving lie before the work that no list knows. The score must still reach
// LEAST_MATCH, and the sentence names the old job without saying how long it lasted or how long
// ago it was.
test("whoever drove a van before work that no list knows is offered vans, at the first level too", () => {
  const workHistory = [role("Card Cutter", "01/2012", "Present"), role("Van Driver", "01/2004", "12/2011")];
  const skills = ["Van driving", "Parcel delivery", "Route planning"];
  const job = { title: "Delivery Driver", seniority: "Junior", skills };
  const found = match(job, { headline: "Card Cutter", skills: [], workHistory });
  expect(found.score).toBeGreaterThanOrEqual(LEAST_MATCH);
  expect(found.experienceAlignment).toBe("Closest to it in your resume: Van Driver.");
});
