import { expect, test, vi } from "vitest";
import type { AgendaItem } from "../contract/voice";
import type { LanguageCode } from "../text/language";
import { inStandard } from "./dialect";
import { dialogue } from "./dialogue";
import { wasHeard } from "./heard";
import { type Occasion, ToolRefusal } from "./talk";
import { TOOLS, type ToolName } from "./tools";
import { WORDS } from "./words";

const NOW = new Date("2026-03-02T09:00:00Z");

const QUESTIONS: AgendaItem[] = [
  { key: "warehouse", question: "What came of moving the warehouse?", done: false },
  { key: "team", question: "How many people were in your team?", done: false },
];

type Page = Partial<Record<ToolName, object | ((args: object) => object)>>;

/** A conversation with a page that answers as given; gives what she said and asked of the page in reply to each sentence. */
function talk(page: Page = {}, occasion: Partial<Occasion> = {}) {
  const said: string[] = [];
  const used: [ToolName, object][] = [];
  const odalie = dialogue({
    kind: "evidence",
    agentName: "Odalie",
    language: "en",
    questions: structuredClone(QUESTIONS),
    timeZone: "Europe/Berlin",
    mostSeconds: 540,
    now: () => NOW,
    ...occasion,
  });
  const desk = {
    say: (...sentences: string[]) => void said.push(...sentences),
    show() {},
    async use(name: ToolName, args: object) {
      expect(TOOLS[name].arguments.safeParse(args)).toMatchObject({ success: true });
      used.push([name, args]);
      const answer = page[name];
      const reply = typeof answer === "function" ? answer(args) : (answer ?? { ok: true });
      if ("error" in reply) throw new ToolRefusal(String(reply.error));
      return reply;
    },
  };
  return {
    greet() {
      odalie.greet(desk);
      return said.splice(0);
    },
    async hear(text: string, goesOn = false) {
      await odalie.hear(text, desk, goesOn);
      return { said: said.splice(0).join(" "), used: used.splice(0) };
    },
  };
}

test("a question is saved on a yes, in the person's words, and the next one follows", async () => {
  const call = talk();
  expect(call.greet()).toEqual([
    "Hello, I'm Odalie.",
    "2 questions about your work are still open.",
    "What came of moving the warehouse?",
  ]);

  const answer = await call.hear("um, we cut the delivery time by two days");
  expect(answer).toEqual({
    said: "I understood: We cut the delivery time by two days. Shall I save that?",
    used: [],
  });
  const yes = await call.hear("Yes, please.");
  expect(yes.used).toEqual([["save_answer", { key: "warehouse", answer: "We cut the delivery time by two days." }]]);
  expect(yes.said).toBe("Saved. How many people were in your team?");
});

test.each<[LanguageCode, string, string]>([
  ["en", "Do you have experience with Git, and from where?", "Yes, I have used Git since 2017 at Larkspur Labs."],
  ["en", "Do you have experience with Git, and from where?", "Yes, since 2017"],
  ["en", "Which tools do you work with?", "Git since 2017 at Larkspur Labs"],
  ["de", "Haben Sie Erfahrung mit Git, und woher?", "Ja, ich nutze Git seit 2017 bei Larkspur Labs."],
])("%s: asked “%s”, “%s” is the answer, though it says since when", async (language, question, told) => {
  const call = talk({}, { language, questions: [{ key: "git", question, done: false }] });
  call.greet();
  await call.hear(told);
  const { used } = await call.hear(language === "de" ? "Ja" : "Yes");
  expect(used).toEqual([["save_answer", expect.objectContaining({ key: "git" })]]);
});

test("what was read back can be added to, put right, and refused", async () => {
  const call = talk();
  call.greet();
  await call.hear("We cut the delivery time.");
  expect((await call.hear("And nobody lost their job.")).said).toContain(
    "We cut the delivery time. Nobody lost their job.",
  );
  expect((await call.hear("No, we cut the cost")).said).toContain("I understood: We cut the cost.");
  expect((await call.hear("no")).said).toBe("Then tell me once more, please. What came of moving the warehouse?");
  expect((await call.hear("yes")).used, "nothing is left to save").toEqual([]);
});

test.each<[LanguageCode, string]>([
  ["en", "whats a zero hours thing"],
  ["en", "Grandad, come here a second, it's got one at the harbour office."],
  ["en", "I have to be at the dentist by four."],
  ["en", "Something lighter on my back, a till or the like."],
  ["en", "It still says I'm an apprentice, which, no."],
  ["de", "Erst wenn die sich überhaupt melden"],
  ["de", "Da vorne rechts, hinter der Kirche."],
  ["de", "Da steht noch Lehrling. Ich bin aber Meister."],
  ["th", "ตรงที่เขียนว่าเป็นผู้จัดการ ไม่ใช่นะคะ ผู้จัดการคือพี่นิด"],
])("%s: “%s” is neither offered for saving nor opens a page", async (language, remark) => {
  for (const questions of [[], QUESTIONS]) {
    const call = talk(PAGE, { language, questions: structuredClone(questions) });
    call.greet();
    const { said, used } = await call.hear(remark);
    expect(used).toEqual([]);
    expect(said).not.toMatch(/save|speicher|บันทึก/);
  }
});

test.each<[LanguageCode, string]>([
  ["en", "I need to be careful with the acids, I mix them"],
  ["de", "Etwas Buchhaltung mach ich auch"],
  ["th", "ต้องไปรับของที่ตลาดทุกเช้าแล้วมาขาย"],
])("%s: “%s” begins like a wish or a farewell and tells of work", async (language, told) => {
  const call = talk({}, { language, questions: [] });
  expect((await call.hear(told)).said).toContain(told);
});

test("what is said of the jobs on the screen is no fact about their work, and what their advert says is read from it", async () => {
  const call = talk(
    { read_job_advert: { title: "Baker", text: "We bake at night.\nThe pay is 14 pounds an hour." } },
    { questions: [] },
  );
  await call.hear("Are there any bakery jobs in Hull?");
  expect((await call.hear("Ideally something with animals")).said).not.toContain("Shall I save");
  expect((await call.hear("That's too far for me")).used).toEqual([]);
  expect((await call.hear("What does it pay?")).said).toContain("14 pounds");
});

test("a correction is not taken down as text", async () => {
  const call = talk({}, { questions: [] });
  await call.hear("I cut hedges.");
  expect((await call.hear("That's not quite it, I said hedges and trees.")).said).not.toContain("not quite");
});

test.each([
  "Yes that's right but does all that have to be in there, nobody reads it",
  "Is it ok to say that? It wasn't only me, Ann helped as well.",
])("“%s” saves nothing", async (doubt) => {
  const call = talk({}, { questions: [] });
  await call.hear("I started the reminder calls.");
  expect((await call.hear(doubt)).used).toEqual([]);
});

test("a yes with another count behind it saves nothing", async () => {
  const call = talk({}, { questions: [] });
  await call.hear("I trained two apprentices.");
  expect((await call.hear("Yeah, two apprentices. Well, one apprentice and Hamid.")).used).toEqual([]);
});

test("repeat, later and skip; a question put off is not asked again in this call", async () => {
  const call = talk();
  call.greet();
  expect((await call.hear("Sorry?")).said).toBe("What came of moving the warehouse?");
  expect((await call.hear("later please")).said).toBe("All right, it stays open. How many people were in your team?");
  expect((await call.hear("That doesn't apply to me")).said).toBe("Shall I leave this question out for good?");
  const skipped = await call.hear("Yes");
  expect(skipped.used).toEqual([["set_decision", { key: "team", decision: "ignored" }]]);
  expect(skipped.said).toContain("That was the last question.");
});

test("an answer that the page refuses is not called saved, and the question stays", async () => {
  const call = talk({ save_answer: { error: "The person has not said that." } });
  call.greet();
  await call.hear("It went well for everybody");
  const { said } = await call.hear("yes");
  expect(said).toContain("The person has not said that.");
  expect(said).not.toContain("Saved");
  expect((await call.hear("what was the question")).said).toBe("What came of moving the warehouse?");
});

const DRAFT = {
  sections: [
    { sectionIndex: 0, title: "Profile" },
    { sectionIndex: 1, title: "Hobbies" },
  ],
  fields: [
    { path: "sections.0.title", label: "Section 1 title", value: "Profile" },
    { path: "sections.0.items.0", label: "Profile item 1", value: "Led a team of four people." },
    { path: "sections.1.items.0", label: "Hobbies item 1", value: "Chess" },
  ],
};
const RESUMES = {
  resumes: [{ id: "d1", title: "Planner" }],
  current: [{ id: "d1", title: "Planner" }],
  recommendedDocumentId: "d1",
};
const TUESDAY = ["2026-03-03T08:00:00.000Z", "2026-03-03T14:00:00.000Z"];
const PAGE: Page = {
  inspect_resume_draft: DRAFT,
  list_resume_documents: RESUMES,
  list_resume_templates: { templates: [{ id: "t1", name: "Fjord" }] },
  list_tailored_resumes: { runs: [{ jobId: "j1", title: "Planner", company: "Northwind" }] },
  list_odalie_meetings: { bookings: [{ id: "b1", starts_at: TUESDAY[0] }] },
  get_odalie_meeting_times: { slots: ["2026-03-02T10:00:00.000Z", ...TUESDAY] },
  read_confirmed_evidence: { evidenceTotal: 2, evidence: [{ claim: "Led a team of four." }] },
  inspect_ats_tracking: { current: { score: 78 } },
  search_evidence_workspace: { matches: [{ excerpt: "Planner. Moved the warehouse in 2021.\nMore" }] },
  inspect_evidence_browser: {
    snapshotId: "s1",
    controls: [{ id: "c1", name: "Next step" }],
    visual: "The Evidence page.",
  },
  request_screen_assistance: { message: "It is done." },
  read_job_advert: {
    title: "Night Porter",
    text: "Night Porter\nWe are a small hotel by the sea.\nYou earn £13 an hour.\nYou work four nights a week.",
  },
  assist_resume_text: { changed: true },
};

/** With these she only looks at what is on the screen. */
const LOOKS: ReadonlySet<ToolName> = new Set(["read_job_advert", "inspect_resume_draft"]);

/** What a person says, and the last thing that the page is asked to do. */
const REQUESTS: [string, ToolName, object?][] = [
  ["Thanks, goodbye!", "end_call"],
  ["Write my resumes again", "propose_rewrite"],
  ["Open my account settings, please", "open_account_settings"],
  ["Can you show me my documents?", "open_documents"],
  ["Which jobs would suit me?", "open_page", { page: "matches" }],
  ["Save the second job for me", "read_job_advert"],
  ["Read me the advert", "read_job_advert"],
  ["Which meetings do I have?", "list_odalie_meetings"],
  ["When are you free on Tuesday?", "get_odalie_meeting_times"],
  ["Book a meeting on Tuesday at three", "propose_odalie_meeting_action", { action: "book", start: TUESDAY[1] }],
  ["Cancel my meeting", "propose_odalie_meeting_action", { action: "cancel", bookingId: "b1" }],
  ["What do you know about me?", "read_confirmed_evidence"],
  ["What is my score?", "inspect_ats_tracking"],
  ["Which resumes do I have?", "list_resume_documents"],
  ["Show my resume", "open_resume_document", { documentId: "d1" }],
  ["Show the tailored resume for Northwind", "open_job_tailoring", { jobId: "j1" }],
  ["Open my tailored resumes", "open_job_tailoring"],
  ["Search for warehouse", "search_evidence_workspace", { query: "warehouse" }],
  ["What is on my screen?", "inspect_evidence_browser"],
  ["Press the next step button", "browser_use_action", { snapshotId: "s1", targetId: "c1", action: "click" }],
  ["Write me a designed resume", "prepare_resume_preview", { kind: "recruiter_resume" }],
  ["Show the designs", "list_resume_templates"],
  ["Read me the draft", "inspect_resume_draft"],
  ["Use the Fjord design", "close_resume_template_dialog"],
  ["Change four people to five people", "edit_resume_draft", { text: "Led a team of five people." }],
  ["Change chess to Chess in Leeds, please", "edit_resume_draft", { text: "Chess in Leeds" }],
  ["Remove the line about chess", "remove_resume_text", { path: "sections.1.items.0" }],
  ["Write a new profile", "generate_resume_text", { path: "sections.0.items.0" }],
  ["Rewrite the profile section", "rewrite_resume_section", { sectionIndex: 0 }],
  ["Make the profile shorter", "assist_resume_text", { op: "shorter", path: "sections.0.items.0" }],
  ["More space between the lines", "set_resume_spacing", { setting: "lineHeight" }],
  ["Make the margins wider", "set_resume_spacing", { setting: "pageMargin", value: 22 }],
  ["Delete the hobbies section", "delete_resume_section", { sectionIndex: 1 }],
  ["Undo", "undo_resume_change"],
  ["Redo that", "redo_resume_change"],
  ["Go back to the original", "restore_original_resume"],
  ["Show the draft", "open_resume_player"],
  ["Hide the draft", "close_resume_player"],
  ["Close the designs", "close_resume_template_dialog"],
  ["Download the PDF", "download_resume_pdf"],
  ["Save it", "request_resume_save"],
  ["Help me with the next step", "request_screen_assistance"],
];

test.for(REQUESTS)("%s", async ([sentence, tool, args = {}]) => {
  const call = talk(PAGE, { questions: [] });
  const { said, used } = await call.hear(sentence);
  expect(used.at(-1)).toEqual([tool, expect.objectContaining(args)]);
  expect(said).toMatch(/\w/);
});

test("plain words reach every tool", async () => {
  const call = talk(PAGE);
  call.greet();
  const reached = new Set<string>();
  for (const sentence of [
    "It went well",
    "yes",
    "That doesn't apply to me",
    "yes",
    "Email me a summary",
    ...REQUESTS.map(([request]) => request),
  ])
    for (const [tool] of (await call.hear(sentence)).used) reached.add(tool);
  expect([...reached].sort()).toEqual(Object.keys(TOOLS).sort());
});

test("an email holds what was said in the call, or what is dictated for it", async () => {
  const call = talk();
  call.greet();
  const summary = "Write me an email with a summary of this call";
  for (const wish of [summary, "Please email me what we talked about today"]) {
    const { said, used } = await call.hear(wish);
    expect([used, said]).toEqual([[], expect.stringMatching(/^Nothing is noted .* What should the email say\?$/)]);
  }
  expect((await call.hear("Renew the forklift licence in June")).used).toMatchObject([
    ["prepare_user_email_draft", { body: "Renew the forklift licence in June" }],
  ]);
  await call.hear("We cut the delivery time by two days");
  await call.hear("yes");
  const body =
    "What came of moving the warehouse?\nWe cut the delivery time by two days.\n\n- How many people were in your team?";
  expect((await call.hear(summary)).used).toMatchObject([["prepare_user_email_draft", { body }]]);
  const questions = { body: "- How many people were in your team?" };
  expect((await call.hear("Email me the open questions")).used).toMatchObject([
    ["prepare_user_email_draft", questions],
  ]);
});

const TWO_RESUMES = [
  { id: "d1", title: "Ada Brook – Resume", kind: "recruiter_resume", language: "en" },
  { id: "d2", title: "Ada Brook – ATS resume", kind: "ats_resume", language: "en" },
];

test("a resume that is called by what two have in common is asked for", async () => {
  const german = { id: "d3", title: "Ada Brook – Lebenslauf", kind: "recruiter_resume", language: "de" };
  const current = [german, ...TWO_RESUMES];
  const call = talk({ list_resume_documents: { resumes: current, current } });
  call.greet();
  const { said, used } = await call.hear("Open my recruiter resume");
  expect(used).toEqual([["list_resume_documents", {}]]);
  expect(said).toBe("You have several: Ada Brook – Lebenslauf, Ada Brook – Resume. Which one?");
  expect((await call.hear("The German one")).used).toEqual([["open_resume_document", { documentId: "d3" }]]);
});

test.each([
  ["The one for recruiters, please", "d1"],
  ["ATS", "d2"],
  ["Take the second one", "d2"],
])("asked which of two resumes, she understands “%s”", async (answer, documentId) => {
  const call = talk({ list_resume_documents: { resumes: TWO_RESUMES, current: TWO_RESUMES } });
  call.greet();
  expect((await call.hear("Open my resume")).said).toContain("Which one?");
  expect((await call.hear(answer)).used).toEqual([["open_resume_document", { documentId }]]);
  expect((await call.hear("The other one went well")).said, "an answer to the open question").toContain("I understood");
});

const LINES = {
  sections: [],
  fields: [
    { path: "identity.headline", label: "Headline", value: "Planner" },
    { path: "sections.0.title", label: "Section 1 title", value: "Profile" },
    { path: "sections.0.items.0", label: "Profile item 1", value: "Plans routes for forty vans." },
    { path: "sections.1.title", label: "Section 2 title", value: "Work" },
    { path: "sections.1.items.0.org", label: "Work 1 org", value: "Northwind" },
    { path: "sections.1.items.0.lines.0", label: "Work 1 detail 1", value: "Moved the warehouse." },
    { path: "sections.1.items.0.lines.1", label: "Work 1 detail 2", value: "Helped with the audit." },
    { path: "sections.1.items.1.org", label: "Work 2 org", value: "Southgate" },
    { path: "sections.1.items.1.lines.0", label: "Work 2 detail 1", value: "Drove a van." },
  ],
};

test.each([
  ["the first line", "sections.1.items.0.lines.0"],
  ["the last line at Northwind", "sections.1.items.0.lines.1"],
  ["the first line of the profile", "sections.0.items.0"],
  ["the profile", "sections.0.items.0"],
  ["the headline", "identity.headline"],
  ["the line about our audit", "sections.1.items.0.lines.1"],
])("“%s” is a line that she finds, and “that” from then on", async (words, path) => {
  const call = talk({ inspect_resume_draft: LINES, assist_resume_text: { changed: true } }, { questions: [] });
  expect((await call.hear("Make a line shorter")).said).toContain("Which line do you mean?");
  expect((await call.hear(words)).used.at(-1)).toEqual(["assist_resume_text", { op: "shorter", path }]);
  expect((await call.hear("Make that stronger")).used.at(-1)).toEqual(["assist_resume_text", { op: "stronger", path }]);
});

test("an answer that begins like an order is still an answer", async () => {
  const call = talk(PAGE);
  call.greet();
  const answer =
    "Change was hard for everybody at first but we moved all the goods to the new place within three weeks";
  expect((await call.hear(answer)).used).toEqual([]);
});

/** What people say beside the matter is never an answer, and she comes back to her question. */
test.each([
  ["Hi Odalie, how are you?", "Thank you for asking. What came of moving the warehouse?"],
  ["What do you mean by that?", "an honest estimate will do"],
  ["Hold on, somebody is at the door", "Take your time."],
  ["How long have I got?", "about 9 minutes. What came of"],
  ["Are you a real person?", "a computer program"],
  ["Who can hear this?", "I store no sound."],
  ["Does my picture have to be on it?", "You need no photo."],
  ["Has my application gone off to them yet?", "I have sent nothing."],
  ["How much should I ask for in salary", "name a sum that you can stand behind"],
  ["Oh for fuck's sake", "I am sorry."],
  ["I have no clue", "it stays open. How many people"],
  ["Yes", "Tell me a little about it"],
  ["No, thanks", "it stays open"],
])("“%s”", async (sentence, reply) => {
  const call = talk(PAGE);
  call.greet();
  const { said, used } = await call.hear(sentence);
  expect(said).toContain(reply);
  expect(said).not.toContain("I understood");
  expect(used).toEqual([]);
});

/** Told, and not asked for: the page does nothing. */
test.each([
  "What got better was that all designs used the same colours",
  "We raised the score from 60 to 80",
  "Take the first project, we finished it early",
  "Press releases and two awards",
  "Have a meeting every morning with the nurses",
  "What we did was shorter meetings",
  "Only me and my brother",
  "It was good for everyone",
  "Can't say exactly but a lot",
  "I wrote every cover letter for the agency",
  "The number of complaints has changed a lot",
])("“%s” is an answer", async (sentence) => {
  const call = talk(PAGE);
  call.greet();
  expect(await call.hear(sentence)).toMatchObject({ said: expect.stringContaining("I understood"), used: [] });
});

test("an answer grows over pauses, and a correction changes only its figure", async () => {
  const call = talk();
  call.greet();
  expect((await call.hear("It was because of")).said).toBe("Go on.");
  expect((await call.hear("twelve new vans")).said).toContain("It was because of twelve new vans.");
  expect((await call.hear("No, thirteen, not twelve")).said).toContain("It was because of thirteen new vans.");
  expect((await call.hear("Yes, that's right, but nobody was hurt")).said).toContain("vans. Nobody was hurt.");
  expect((await call.hear("No complaints since then")).said).toContain("hurt. No complaints since then.");
  expect((await call.hear("Sorry I was talking to my daughter")).said).toBe("Take your time.");
  expect((await call.hear("No")).said, "without what was added last").toContain("hurt. Shall I save that?");
  expect((await call.hear("Did you save that?")).said).toContain("Not yet.");
});

const MOVED: Readonly<Record<LanguageCode, string>> = {
  en: "We moved in three weeks",
  de: "Wir sind in drei Wochen umgezogen",
  th: "เราย้ายเสร็จในสามสัปดาห์",
};

/** However somebody agrees. */
test.each<[LanguageCode, string]>([
  ["en", "Oh that's lovely yes you can go ahead and save that dear"],
  ["en", "Yes for heaven's sake"],
  ["en", "Hmm I suppose so"],
  ["en", "That'll do"],
  ["en", "Yes thank you"],
  ["en", "sorry yes that's fine keep it"],
  ["en", "Oh go on then, keep it in"],
  ["de", "Ja gern, das können Sie so aufschreiben"],
  ["de", "Passt schon"],
  ["de", "So kann man das lassen"],
  ["de", "Ja, das sind alle"],
  ["th", "ดีเลยค่ะ บันทึกได้เลย"],
  ["th", "ตามนั้น"],
])("%s: “%s” is a yes", async (language, agreement) => {
  const call = talk({}, { language });
  call.greet();
  await call.hear(MOVED[language]);
  expect((await call.hear(agreement)).used.map(([tool]) => tool)).toEqual(["save_answer"]);
});

/** Talk about the talk, and questions without a question mark, which no speech recognition writes. */
test.each<[LanguageCode, string]>([
  ["en", "Yeah yeah, just get on with it"],
  ["en", "Can't you just write something nice"],
  ["en", "Whatever you think"],
  ["en", "By the way which jobs would suit me"],
  ["en", "Do I need a photo on it"],
  ["de", "Ja ja, fangen Sie schon an"],
  ["de", "Stimmt es, dass das zuerst ein Computer liest"],
  ["de", "Ist das denn wichtig"],
  ["th", "เอาเลย"],
  ["th", "งานไหนเหมาะกับฉัน"],
])("%s: “%s” is no part of an answer", async (language, remark) => {
  const call = talk(PAGE, { language });
  call.greet();
  await call.hear(remark);
  const { said } = await call.hear(MOVED[language]);
  expect(said).toContain(MOVED[language]);
  expect(said).not.toContain(remark.slice(0, 9));
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  const used = [...(await call.hear(remark)).used, ...(await call.hear(yes)).used];
  const answer = expect.stringMatching(new RegExp(`^${MOVED[language]}\\.?$`));
  expect(used).toContainEqual(["save_answer", { key: "warehouse", answer }]);
});

/** To a question that a bare figure can answer. */
const COUNTED: AgendaItem[] = [
  { key: "warehouse", question: "What came of moving the warehouse, and how many were you?", done: false },
];

test.each<[LanguageCode, string, string]>([
  ["en", "We saved eight, no, nine thousand pounds", "We saved nine thousand pounds."],
  ["en", "I told you, fifteen people, or wait, fourteen", "Fourteen people."],
  ["en", "I don't know, maybe ten", "Maybe ten."],
  ["de", "Ich war von 2016 bis 2018, Entschuldigung, 2019 im Lager", "Ich war von 2016 bis 2019 im Lager."],
  ["th", "สิบห้าคน เอ๊ย สิบสี่คน", "สิบสี่คน"],
])("%s: “%s” is put right in the same breath, and counts as said", async (language, sentence, answer) => {
  const call = talk({}, { language, questions: structuredClone(COUNTED) });
  call.greet();
  expect((await call.hear(sentence)).said).toContain(` ${answer} `);
  expect(wasHeard(answer, sentence, language)).toBe(true);
});

/** What stands in the answer after something was said to it. */
test.each<[LanguageCode, string, string, string, AgendaItem[]?]>([
  [
    "en",
    "Fifty loaves a day and theft went down",
    "that's right but it was sixty loaves",
    "Sixty loaves a day and theft went down.",
  ],
  ["en", "Thirteen lads, two shifts", "No, just the thirteen lads", "Thirteen lads."],
  ["en", "The old baker had a bad back so I did the lifting", "don't write that about his back", "I did the lifting."],
  ["en", "My Spanish is fluent my French is rubbish", "leave the French out", "My Spanish is fluent."],
  ["en", "We sold bread", "and a bit of cake but don't put that in", "We sold bread."],
  ["en", "We sold bread", "can you make that sound better", "We sold bread."],
  ["en", "We sold bread", "And do that", "We sold bread."],
  ["en", "A till and a scanner", "not the scanner sorry the app", "A till and an app."],
  ["en", "We sold bread", "who reads these answers", "We sold bread."],
  [
    "en",
    "Forty covers a night, two of us cooking",
    "forty five, to be fair",
    "Forty five covers a night, two of us cooking.",
  ],
  ["en", "I passed it in 2023", "it was twenty two now that I think of it", "I passed it in 2022."],
  ["de", "Brot verkauft", "schreiben Sie Brot und Kuchen verkauft", "Brot und Kuchen verkauft."],
  ["de", "Deutsch und ein bisschen Türkisch", "das Türkische lassen Sie lieber weg", "Deutsch."],
  ["de", "Französisch und Englisch", "und Latein", "Französisch und Englisch. Latein."],
  ["de", "Sechs waren wir, mit mir sieben", "schreiben Sie sieben", "Sieben.", COUNTED],
  ["th", "มีสองคน", "ไม่ใช่สิ สามคน", "มีสามคน", COUNTED],
])("%s: “%s”, then “%s”", async (language, first, then, answer, questions = QUESTIONS) => {
  const call = talk(PAGE, { language, questions: structuredClone(questions) });
  call.greet();
  await call.hear(first);
  expect((await call.hear(then)).used).toEqual([]);
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  expect((await call.hear(yes)).used).toEqual([["save_answer", { key: "warehouse", answer }]]);
});

test("asked when, of all that is told only the dates are the answer", async () => {
  const questions = [{ key: "school", question: "When were you there, from which month to which?", done: false }];
  const call = talk({}, { questions });
  call.greet();
  const told = "I was pregnant then so I started in may two thousand eighteen and left in july twenty twenty";
  expect((await call.hear(told)).said).toContain("I understood: May 2018 to July 2020.");
  expect((await call.hear("no hang on june twenty nineteen")).said).toContain("May 2018 to June 2019.");
  const repaired = await call.hear(
    "not then, from june twenty fourteen no july twenty fourteen until may twenty sixteen",
  );
  expect(repaired.said).toContain("July 2014 to May 2016.");
  await call.hear("no, may twenty eighteen to june twenty nineteen");
  expect((await call.hear("no, from April")).said).toContain("April 2018 to June 2019.");
  expect(wasHeard("April 2018 to June 2019.", `${told} no hang on june twenty nineteen no, from April`, "en")).toBe(
    true,
  );
});

test("a later correction keeps what is around the figure", async () => {
  const call = talk();
  call.greet();
  await call.hear("We saved nine thousand pounds a year");
  expect((await call.hear("Scratch that, it was eight")).said).toContain("We saved eight thousand pounds a year.");
  expect((await call.hear("Hold on, that was the year before, it was seven")).said).toContain("seven thousand pounds");
  expect((await call.hear("um eight thousand pounds")).said).toContain("We saved eight thousand pounds a year.");
  expect((await call.hear("No, I said seven")).said).toContain("We saved seven thousand pounds a year.");
});

test("she comes back to an answer that waits, and a saved one can be given anew", async () => {
  const call = talk(PAGE);
  call.greet();
  await call.hear("We cut the delivery time by two days");
  expect((await call.hear("Can I see my resume?")).said).toContain("Shall I save that?");
  expect((await call.hear("Yes")).used).toHaveLength(1);
  expect((await call.hear("Oh wait, I want to change my last answer")).said).toBe("What came of moving the warehouse?");
});

test("whoever declines a meeting on the screen hears that nothing was changed", async () => {
  const call = talk({ ...PAGE, propose_odalie_meeting_action: { error: "" } }, { questions: [] });
  expect((await call.hear("Are you free on Tuesday?")).said).toContain("I am free Tuesday 3 March at 9:00");
  const { said, used } = await call.hear("Book the first one");
  expect(used).toEqual([["propose_odalie_meeting_action", expect.objectContaining({ start: TUESDAY[0] })]]);
  expect(said).toContain("Nothing was changed.");
});

test("what may be a cough is asked about", async () => {
  const call = talk();
  call.greet();
  expect(await call.hear("Bye.")).toEqual({ said: "Shall I end our talk?", used: [] });
  expect((await call.hear("Yes")).used).toEqual([["end_call", {}]]);
});

test("whoever speaks on before she has begun to answer is understood as a whole", async () => {
  const call = talk();
  call.greet();
  await call.hear("We halved the number of.");
  expect((await call.hear("Failed payments.", true)).said).toContain("We halved the number of failed payments.");
  expect((await call.hear("Yes.")).used).toHaveLength(1);
  const { said } = await call.hear("And we trained twelve people.", true);
  expect(said, "not to the question that they have not heard").toContain(
    "We halved the number of failed payments. We trained twelve people.",
  );
});

test("what cannot be saved twice stays open", async () => {
  const call = talk({ save_answer: { error: "Nothing is saved in a test meeting." } });
  call.greet();
  for (const sentence of ["It went well", "yes", "It went well"]) await call.hear(sentence);
  expect((await call.hear("yes")).said).toBe(
    "I still cannot save it, so the question stays open. How many people were in your team?",
  );
});

test("German and Thai are understood where a speech server speaks them", async () => {
  const german = talk(PAGE, { language: "de" });
  german.greet();
  expect((await german.hear("Ähm, die Zeit sank um zehn Prozent")).said).toContain("Die Zeit sank um zehn Prozent.");
  expect((await german.hear("Nein, das ist falsch")).said).toContain("noch einmal");
  await german.hear("Wir haben zwei Tage gespart");
  expect((await german.hear("Ja, bitte.")).used).toEqual([
    ["save_answer", { key: "warehouse", answer: "Wir haben zwei Tage gespart." }],
  ]);
  expect((await german.hear("Zeigen Sie mir meinen Lebenslauf")).used.at(-1)?.[0]).toBe("open_resume_document");

  const thai = talk(PAGE, { language: "th" });
  thai.greet();
  await thai.hear("เราลดเวลาส่งของได้สองวัน");
  expect((await thai.hear("ใช่ค่ะ")).used.map(([name]) => name)).toEqual(["save_answer"]);
  expect((await thai.hear("นัดลูกค้าทุกวันทำให้คะแนนดีขึ้น")).used, "met customers every day").toEqual([]);
  expect((await thai.hear("แสดงเรซูเม่")).used.at(-1)?.[0]).toBe("open_resume_document");
});

test("a no takes the card of a meeting away, and another time takes its place", async () => {
  const shown: object[] = [];
  const showCard = (change: object) => {
    shown.push(change);
    return "start" in change ? new Promise(() => {}) : { ok: true };
  };
  const call = talk({ ...PAGE, propose_odalie_meeting_action: showCard }, { questions: [] });
  void call.hear("Book a meeting on Tuesday at three");
  await vi.waitFor(() => expect(shown).toHaveLength(1));
  void call.hear("at nine, please");
  await vi.waitFor(() => expect(shown.at(-1)).toMatchObject({ action: "book", start: TUESDAY[0] }));
  expect((await call.hear("no")).said).toContain("Nothing was changed.");
  expect(shown.at(-1)).toEqual({ action: "withdraw" });
});

/** What people tell of their family, their mood or their wishes is nobody's résumé. */
test.each<[LanguageCode, string, string]>([
  ["en", "it was a café in Hull after my dad died so I ran the kitchen", "It was a café in Hull so I ran the kitchen."],
  ["en", "I ran the post room but then my wife got ill", "I ran the post room."],
  ["en", "I drive the tram and I'm a bit nervous", "I drive the tram."],
  ["en", "I looked after my mum for two years", "I looked after my mum for two years."],
  ["de", "als mein Mann krank war hab ich Brot gebacken", "Hab ich Brot gebacken."],
  ["th", "เป็นช่างไฟ หลังพ่อเสีย ทำมาสิบปี", "เป็นช่างไฟ ทำมาสิบปี"],
])("%s: of “%s” only the answer is saved", async (language, told, answer) => {
  const call = talk(PAGE, { language });
  call.greet();
  await call.hear(told);
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  expect((await call.hear(yes)).used).toEqual([["save_answer", { key: "warehouse", answer }]]);
  expect(wasHeard(answer, told, language)).toBe(true);
});

test.each<[LanguageCode, string, string]>([
  ["en", "welding but I've never done it", "Is this your answer"],
  ["en", "are there any jobs in Leeds, I do the night shift", "What came of"],
  ["en", "we were like twelve no wait that's the other shop we had more", "tell me once more"],
  ["th", "อยากทำเรซูเม่ค่ะ แต่ไม่เคยทำเลย", "What came of"],
])("%s: “%s” is not taken as it stands", async (language, told, reply) => {
  const call = talk(PAGE, { language });
  call.greet();
  const { said } = await call.hear(told);
  expect(said).toContain(reply);
  expect(said).not.toMatch(/I understood|ฉันเข้าใจว่า/);
});

test.each(["change my phone number to 0151 496 0101", "That's wrong, I was born in 1971, not 1970"])(
  "contact details are the person's own, on their page: “%s”",
  async (wish) => {
    const call = talk({ ...PAGE, inspect_resume_draft: { error: "No draft." } }, { questions: [] });
    const { said, used } = await call.hear(wish);
    expect(used.at(-1)).toEqual(["open_page", { page: "contact" }]);
    expect(said).toContain("yourself on the page Evidence");
  },
);

/** Whoever speaks of their work is always heard, also when nothing is asked any more. */
test.each<[LanguageCode, string, string]>([
  ["en", "oh and the reach truck I do that one too", "reach truck"],
  ["en", "can you add the first aid course from last spring", "first aid course"],
  ["de", "die Kassenabrechnung dauert jetzt zehn Minuten statt einer Stunde", "zehn Minuten"],
  ["de", "Kein einziger Unfall in zehn Jahren", "Kein einziger Unfall"],
  ["th", "ใช้เครื่องวัดไฟกับสว่านทุกวันครับ", "เครื่องวัดไฟ"],
])("%s: “%s” is noted without a question", async (language, told, kept) => {
  const call = talk({ ...PAGE, inspect_resume_draft: { error: "No draft." } }, { language, questions: [] });
  call.greet();
  expect(await call.hear(told)).toMatchObject({ said: expect.stringContaining(kept), used: [] });
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  const answer = expect.stringContaining(kept);
  expect((await call.hear(yes)).used).toEqual([["save_answer", { key: "noted", answer }]]);
});

test("what does not answer her question is noted, and leaves that open", async () => {
  const questions = [{ key: "when", question: "From which month to which month were you there?", done: false }];
  const call = talk({}, { questions });
  call.greet();
  await call.hear("We painted the whole school in the holidays");
  expect((await call.hear("yes")).used).toEqual([
    ["save_answer", { key: "noted", answer: "We painted the whole school in the holidays." }],
  ]);
});

/** These sound a little like a wish, and doing it would be wrong. */
test.each<[LanguageCode, string]>([
  ["en", "pass me that spanner will you"],
  ["en", "I'd not really want to get into that"],
  ["en", "hello I need a cv and it has to be done by tomorrow"],
  ["de", "hallo ich brauche einen Lebenslauf, und zwar bis übermorgen"],
  ["de", "ich hab die Schule nicht fertig gemacht, nehmen die mich überhaupt"],
  ["th", "พี่ ส่งค้อนให้หน่อย"],
  ["th", "ผมเรียนจบแค่ประถม เขาจะรับเหรอครับ"],
])("%s: at “%s” nothing is sent, saved or ended", async (language, said) => {
  const call = talk(PAGE, { language });
  call.greet();
  const { used } = await call.hear(said);
  expect(used.filter(([tool]) => !LOOKS.has(tool))).toEqual([]);
});

test("where there is no résumé yet she offers to write one, in the person's language", async () => {
  const page = {
    ...PAGE,
    inspect_resume_draft: { error: "There is no resume preview." },
    list_resume_documents: { current: [] },
  };
  const call = talk(page, { language: "de", questions: [] });
  expect((await call.hear("Mach meinen Lebenslauf auf")).said).toBe(
    "Noch ist kein Lebenslauf gespeichert. Wollen wir einen schreiben?",
  );
  expect((await call.hear("Ja, bitte")).used).toEqual([
    ["prepare_resume_preview", { kind: "ats_resume", language: "de" }],
  ]);
});

test.each([
  ["Sand und .NET hab ich gefahren", "Sand und .NET hab ich gefahren"],
  ["Na ja, da hob i des ned gmacht", "Na ja, da habe ich das nicht gemacht"],
  ["Um fümfe, da Chef is nimma do", "Um fünf, der Chef ist nicht mehr da"],
])("in standard words “%s” is “%s”", (said, standard) => {
  expect(inStandard(said, "de")).toBe(standard);
});

/** A bare sound is no reply to a wish. */
test.each<[LanguageCode, string, string]>([
  ["en", "The mill closed, and now everybody tells me I need a CV", "Shall I write a resume?"],
  ["en", "Part-time, mornings, four days", "I have opened the job search for you: Part-time mornings."],
  ["de", "Ich suche Arbeit als Gärtnerin, nicht mehr Küche", "Gärtnerin."],
])("%s: to “%s” she names what she can do", async (language, wish, reply) => {
  const call = talk({ ...PAGE, inspect_resume_draft: { error: "No draft." } }, { language, questions: [] });
  expect((await call.hear(wish)).said).toContain(reply);
});

test("what is said of a thing in the résumé takes out the one line that speaks of it", async () => {
  const fields = ["Trained six people", "Has had trouble with her back", "Gave feedback to new staff"].map(
    (value, at) => ({
      path: `sections.0.items.${at}`,
      label: `More ${at + 1}`,
      value,
    }),
  );
  const call = talk({ ...PAGE, inspect_resume_draft: { ...DRAFT, fields } }, { questions: [] });
  const { used } = await call.hear("Can you take out the thing about my back?");
  expect(used.at(-1)).toEqual(["remove_resume_text", { path: "sections.0.items.1" }]);
});

/** Told with a question that it may answer, and offered for saving so, or not at all. */
test.each<[LanguageCode, string, string, string | undefined]>([
  ["de", "Was haben Sie dort erreicht?", "Die wollten den Kranschein, den hab ich aber nicht.", undefined],
  ["en", "What did you achieve there?", "Ninety, give or take", undefined],
  ["en", "What did you achieve there?", "Five in summer, two when it rains", undefined],
  ["en", "What did you achieve there?", "2014, and then the yard was sold", undefined],
  ["de", "Was ist Ihnen dort gelungen?", "Warten Sie, ich such mal eben den Zettel. März 2019.", undefined],
  [
    "de",
    "„Autos gewaschen“: Wie viele oder wie oft ungefähr?",
    "In Lyon sechs Jahre, dann noch eins in Genf",
    undefined,
  ],
  ["de", "Unter welcher Telefonnummer erreichen Arbeitgeber Sie?", "Ja, an der Fräse, in Polen", undefined],
  [
    "de",
    "Unter welcher Telefonnummer erreichen Arbeitgeber Sie?",
    "Null eins fünf eins, doppel drei null, sieben sieben vier eins",
    "0151 330 7741",
  ],
  ["en", "“Washed cars”: how many, roughly?", "Ninety, give or take", "Ninety, give or take."],
  ["en", "What did you do there?", "Only a sketch of it. Can I send that?", undefined],
  ["en", "When did you start?", "Nine years in May, so that's what, 2017?", "May 2017."],
  ["de", "Was haben Sie dort gemacht?", "I hob de Öfen gmacht und ois sauber ghoitn", "Ich habe die Öfen gemacht"],
  ["th", "มีกี่คน", "30 คนค่ะ อ้อ ไม่ใช่ ตอนนี้ 41", "41 คน"],
])("%s: “%s” – “%s”", async (language, question, said, offered) => {
  const call = talk(PAGE, { language, questions: [{ key: "one", question, done: false }] });
  call.greet();
  const reply = await call.hear(said);
  if (offered) expect(reply.said).toContain(offered);
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  expect((await call.hear(yes)).used.map(([tool]) => tool)).toEqual(offered ? ["save_answer"] : []);
});

test("whoever says no to a duty that was read back keeps only what they do", async () => {
  const call = talk();
  call.greet();
  await call.hear("I did the stock and the wages");
  const { said } = await call.hear("No, I don't do the wages, that's head office. I just do the stock.");
  expect(said).toBe("I understood: I just do the stock. Shall I save that?");
});

test("a wish for a call ends none", async () => {
  const call = talk(PAGE, { questions: [] });
  const { used } = await call.hear(
    "That's me done for today, I've a bus to catch. Can you ring me tomorrow about three?",
  );
  expect(used.at(-1)).toEqual(["propose_odalie_meeting_action", expect.objectContaining({ start: TUESDAY[1] })]);
  expect(used.map(([tool]) => tool)).not.toContain("end_call");
});

test("a goodbye leaves no meeting behind that was not confirmed, and a second one ends the call", async () => {
  const card = (change: object) => ("start" in change ? new Promise(() => {}) : { ok: true });
  const call = talk({ ...PAGE, propose_odalie_meeting_action: card }, { questions: [] });
  void call.hear("Book a meeting on Tuesday at three");
  await vi.waitFor(async () => expect((await call.hear("Thanks, goodbye!")).said).toContain("not confirmed yet"));
  expect((await call.hear("Thanks, goodbye!")).used).toContainEqual(["end_call", {}]);
});

test.each([
  ["I drive a tram.", true],
  ["Tuesday I'm on a late. Leave it, I'll come back to you.", false],
])("said before goodbye, “%s” leaves the meeting on its card: %s", async (meanwhile, isLeft) => {
  const card = (change: object) => ("start" in change ? new Promise(() => {}) : { ok: true });
  const call = talk({ ...PAGE, propose_odalie_meeting_action: card }, { questions: [] });
  void call.hear("Book a meeting on Tuesday at three");
  await new Promise((resolve) => setTimeout(resolve, 20));
  await call.hear(meanwhile);
  if (isLeft) await call.hear("yes");
  expect((await call.hear("Thanks, goodbye!")).said.includes("not confirmed yet")).toBe(isLeft);
});

test("what is added beside another wish is kept, and a time is read from the whole sentence", async () => {
  const call = talk(PAGE, { questions: [] });
  const { said } = await call.hear("Show my documents and write in my cv I have a forklift licence");
  expect(said).toContain("I have a forklift licence");
  await call.hear("yes");
  const booked = await call.hear("Book a meeting, Tuesday I finish at nine so three o'clock");
  expect(booked.used.at(-1)).toEqual(["propose_odalie_meeting_action", expect.objectContaining({ start: TUESDAY[1] })]);
});

/** What only makes sense beside the sentence before completes or corrects it. */
test.each<[LanguageCode, string, string, string]>([
  ["en", "Forty and there's the two of us", "no dear forty beds two nurses", "Forty beds two nurses."],
  ["en", "Nine on a busy day", "nah nine", "Nine on a busy day."],
  ["en", "It broke once a month", "no not once a month once a year", "It broke once a year."],
  ["de", "GMD und Word", "g m b mit b", "GMB und Word."],
  [
    "de",
    "Vorarbeiter seit 2008, im Betrieb seit 2011",
    "Achtzehn, nicht acht",
    "Vorarbeiter seit 2018, im Betrieb seit 2011.",
  ],
  ["de", "Notdienst einmal im Monat", "zweimal im Monat, Entschuldigung", "Notdienst zweimal im Monat."],
  ["de", "Ich koche am Hotel Seeblick", "bitte ohne den Namen vom Hotel, das ist mir lieber", "Ich koche."],
  [
    "en",
    "I run the front desk when Ann is away",
    "Runs is a bit much. Say I cover it.",
    "I cover the front desk when Ann is away.",
  ],
  ["en", "I fix 56 boilers a week", "oh no, five to six, not fifty-six", "I fix five to six boilers a week."],
  ["th", "ซ่อมรถวันละ 56 คัน", "โอ้ ไม่ใช่ค่ะ ห้าถึงหก ไม่ใช่ห้าสิบหก", "ซ่อมรถวันละ ห้าถึงหก คัน"],
])("%s: “%s”, then “%s” is one answer", async (language, first, then, answer) => {
  const call = talk(PAGE, { language });
  call.greet();
  await call.hear(first);
  await call.hear(then);
  const used = (await call.hear({ en: "Yes", de: "Ja", th: "ใช่" }[language])).used;
  expect(used).toEqual([["save_answer", expect.objectContaining({ answer })]]);
});

/** It is not certain what they change: then nothing of it is added, and what was read back falls. */
test.each<[LanguageCode, string, string]>([
  ["en", "Me and two cooks", "no I'm not the chef we are just three"],
  ["en", "I guard two office blocks on Mill Road", "please don't mention which building, that's confidential"],
  ["en", "Eight patrols each night", "actually it is every ninety minutes, so fewer"],
  ["de", "Vier mit Meister", "ne mit ihm zusammen vier"],
  ["de", "Ich backe bei Lüders in Jever", "Lass den Namen vom Chef weg, das ist mir lieber"],
  ["th", "นวดอยู่ร้านแถวป่าตอง", "ไม่ต้องใส่ชื่อเจ้าของนะคะ"],
])("%s: “%s”, then “%s” is told anew", async (language, first, then) => {
  const call = talk(PAGE, { language });
  call.greet();
  await call.hear(first);
  expect((await call.hear(then)).said).toContain(WORDS[language].asItShould);
  expect((await call.hear({ en: "Yes", de: "Ja", th: "ใช่" }[language])).used).toEqual([]);
});

test("a correction concerns what was told last, and not an older figure that is as near", async () => {
  const call = talk(PAGE, { questions: [] });
  for (const told of [
    "Level 2 food hygiene and first aid",
    "I trained two kitchen assistants last summer",
    "Actually, make it three",
  ])
    await call.hear(told);
  expect((await call.hear("yes")).used).toEqual([
    [
      "save_answer",
      { key: "noted", answer: "Level 2 food hygiene and first aid. I trained three kitchen assistants last summer." },
    ],
  ]);
});

/** What somebody looks for is typed into the search, and never offered for saving. */
test.each<[LanguageCode, string, string]>([
  ["en", "Stock controller jobs, Wrexham or Chester, no nights", "Stock controller no nights Wrexham"],
  ["en", "I'm a guard and I'm trying to get into IT support", "IT support"],
  ["de", "Ich such was in Rostock, nur Teilzeit", "Teilzeit Rostock"],
  ["de", "so und jetzt jobs in rostock, da wohnt meine schwester", "Rostock"],
  ["th", "หางานในภูเก็ตหรือกระบี่ค่ะ", "ภูเก็ต"],
])("%s: “%s” opens the search for “%s”", async (language, said, search) => {
  const call = talk(PAGE, { language });
  call.greet();
  const reply = await call.hear(said);
  expect(reply.used).toEqual([["open_page", { page: "jobs", search }]]);
  expect(reply.said).toContain(search);
});

/** Asked or said of the papers on the screen, and answered from them. */
const PAPERS: Page = {
  read_job_advert: {
    title: "Porter",
    place: "Hull",
    text: "Porter, band 2\nYou need three years of experience with patients.\nWie bieten Rufbereitschaft.\nโรงแรมริมทะเล รับคนยกของ",
  },
  inspect_resume_draft: {
    sections: [],
    fields: [
      {
        path: "sections.0.items.0",
        label: "Profile item 1",
        value: "Strong and dynamic porter with a forklift licence.",
      },
    ],
  },
};
test.each<[LanguageCode, string, string]>([
  ["en", "Is that far from here?", "It is in Hull."],
  ["en", "whats band 2 then", "pay scale of the health service"],
  ["en", "It says three years with patients, I've only done one", "You need three years"],
  ["en", "Does it say that I drive a forklift?", "It says: Strong and dynamic porter with a forklift licence."],
  ["en", "Does it say that I was a soldier?", "That is not in the draft."],
  ["en", "Why is that in there?", "what you have uploaded or confirmed"],
  ["en", "I would never say dynamic", "It is changed in the draft."],
  ["en", "Do you not think I'm a bit old for this?", "asking costs nothing"],
  ["en", "Take out my date of birth", "That is not in the draft."],
  ["en", "Let my wife look at it, I want her to read it first", "I have sent nothing."],
  ["de", "Was bedeutet Rufbereitschaft?", "kommen, wenn man Sie ruft"],
  ["th", "ส่งเรซูเม่เข้าไลน์ให้พี่ได้ไหมคะ", "ดาวน์โหลดเป็น PDF"],
])("%s: “%s” is answered from what stands there", async (language, said, reply) => {
  const call = talk({ ...PAGE, ...PAPERS }, { language, questions: [] });
  expect((await call.hear(said)).said).toContain(reply);
});

test("who dislikes no word changes none", async () => {
  const call = talk({ ...PAGE, ...PAPERS }, { questions: [] });
  const { used } = await call.hear("I never talk to anyone with a licence");
  expect(used.map(([tool]) => tool)).not.toContain("edit_resume_draft");
});

test("a word that somebody dislikes goes with what joined it", async () => {
  const call = talk({ ...PAGE, ...PAPERS }, { questions: [] });
  const { used } = await call.hear("I would never say dynamic");
  expect(used.at(-1)).toEqual([
    "edit_resume_draft",
    { path: "sections.0.items.0", text: "Strong porter with a forklift licence." },
  ]);
});

test("what is said of the jobs on the screen narrows the search, or is answered from the open advert", async () => {
  const call = talk(PAGE, { questions: [] });
  await call.hear("Can you look for jobs for me?");
  const { used } = await call.hear("Yes, within about ten miles of Leicester. Not Saturdays if possible.");
  expect(used).toEqual([["open_page", { page: "jobs", search: "no Saturdays Leicester" }]]);
  expect((await call.hear("What do they pay?")).said).toContain("You earn £13 an hour.");
  expect((await call.hear("Which certificate do they want?")).said).toContain("I do not find that in the advert.");
  expect((await call.hear("I drove a van in Derby for two years")).said).toContain("I understood");
});

test.each([
  [0, "generator", "The page where you begin one is on your screen"],
  [3, "contact", "confirm there what is true"],
])("with %i statements a wish for a resume leads to the page %s", async (evidenceTotal, page, reply) => {
  const call = talk(
    {
      inspect_resume_draft: { error: "No draft." },
      prepare_resume_preview: { error: "Confirm at least one piece of evidence first." },
      read_confirmed_evidence: { evidenceTotal, evidence: [] },
    },
    { questions: [] },
  );
  const { said, used } = await call.hear("Can you make me a CV?");
  expect(used.at(-1)).toEqual(["open_page", { page }]);
  expect(said).toContain(reply);
});

/** A fact that is told in plain words is read back whole. */
test.each<[LanguageCode, string, string]>([
  [
    "en",
    "Yes, I cover reception twice a week. Appointments, recalls, forms.",
    "I cover reception twice a week. Appointments, recalls, forms.",
  ],
  ["en", "Registered with the council since 2009, the number is at home", "Registered with the council since 2009"],
  [
    "en",
    "I'm on the desk when Ann is away. Phones, payments, all that.",
    "when Ann is away. Phones, payments, all that.",
  ],
  ["de", "Die Lieferungen, die nehm ich an und prüf sie", "Die Lieferungen, die nehm ich an und prüf sie."],
  ["de", "Narkose, ja, die mach ich allein", "Narkose, ja, die mach ich allein."],
  ["de", "Ich helfe einem Kind in der 3. Klasse beim Lesen", "in der 3. Klasse beim Lesen"],
  ["de", "Litauisch, Russisch, etwas Polnisch", "Litauisch, Russisch, etwas Polnisch."],
  ["de", "Ich bin seit 2018 Schichtleiter", "Ich bin seit 2018 Schichtleiter."],
])("%s: of “%s” nothing is cut off", async (language, told, whole) => {
  const call = talk(PAGE, { language, questions: [] });
  expect((await call.hear(told)).said).toContain(whole);
});

/** What is no fact about somebody's work is heard, and neither offered for saving nor printed. */
test.each<[LanguageCode, string]>([
  ["en", "They pay me thirteen twenty an hour"],
  ["en", "Boss was a nightmare so I packed it in"],
  ["en", "Please add my passport number"],
  ["en", "No no, forty is only at Christmas"],
  ["en", "oh two oh seven nine four six oh one double eight"],
  ["de", "Dreitausend mal zwölf, und Trinkgeld"],
  ["de", "Am liebsten was ohne Schicht"],
  ["de", "Beim Hotel Krone um Viertel nach zwei"],
  ["de", "Kannst du mir das ausdrucken"],
  ["th", "ได้วันละห้าร้อยเอง ไม่พอใช้"],
  ["th", "กลับมาแล้ว ถึงไหนแล้วนะ"],
])("%s: “%s” is not offered for saving", async (language, said) => {
  const call = talk(PAGE, { language, questions: [] });
  await call.hear({ en: "hello", de: "hallo", th: "สวัสดีค่ะ" }[language]);
  await call.hear(said);
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  expect((await call.hear(yes)).used.map(([tool]) => tool)).not.toContain("save_answer");
});

/** These sound like pay or health, and are work. */
test.each<[LanguageCode, string]>([
  ["en", "I did the wages for sixty staff"],
  ["en", "I make two thousand loaves a night"],
  ["en", "We saved nine thousand pounds per annum"],
  ["de", "Bei Netto an der Kasse gearbeitet"],
  ["th", "ส่งของได้วันละร้อยกล่อง"],
])("%s: “%s” is work", async (language, said) => {
  const call = talk(PAGE, { language });
  call.greet();
  await call.hear(said);
  const yes = { en: "Yes", de: "Ja", th: "ใช่" }[language];
  expect((await call.hear(yes)).used.map(([tool]) => tool)).toEqual(["save_answer"]);
});
