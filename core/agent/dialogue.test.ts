/*
 * Plays whole conversations against the voice dialogue and pins down three things after a sentence
 * from the person: what is said back, which page tools are used with which arguments, and which
 * answer waits for a yes. The helper talk builds one conversation over a fake page, and readBack
 * brings one to the point where an answer has been read back. A conversation keeps its state from
 * sentence to sentence, so the order of the hear calls inside a test is part of what is tested.
 * Many tests are tables that run the same steps in English, German and Thai, and the rule behind
 * most of them is that nothing is saved, taken out or overwritten before the person agrees.
 */
import { expect, test, vi } from "vitest";
import type { AgendaItem } from "../contract/voice";
import type { UnsavedAnswer } from "../contract/voice-channel";
import type { LanguageCode } from "../text/language";
import { dialogue } from "./dialogue";
import { type Occasion, ToolRefusal } from "./talk";
import { TOOLS, type ToolName } from "./tools";
import { WORDS } from "./words";

/**
 * The fixed clock falls on a Monday, so a wish for “Tuesday” means the next day, 3 March, where
 * the free times below lie. Moving this date means moving those times with it.
 */
const NOW = new Date("2026-03-02T09:00:00Z");
/**
 * The warehouse question comes first and the team question second, and several tests count on that
 * order. The texts stay English in German and Thai conversations too, so a test can look for them
 * in a reply whatever the language.
 */
const QUESTIONS: AgendaItem[] = [
  { key: "warehouse", question: "What came of moving the warehouse?", done: false },
  { key: "team", question: "How many people were in your team?", done: false },
];
/**
 * Both times are UTC, while the conversation runs in Europe/Berlin, one hour ahead in early March.
 * They are therefore 9:00 and 15:00 to the person, which is why “at three” must lead to the second
 * one.
 */
const TUESDAY = ["2026-03-03T08:00:00.000Z", "2026-03-03T14:00:00.000Z"];

/**
 * A tool's reply is either a fixed object or a function of the arguments. The function form lets a
 * test record calls or hold a reply back, as the meeting test does.
 */
type Page = Partial<Record<ToolName, object | ((args: object) => object)>>;

/** Nothing is written yet, and no advert is open. */
const PAGE: Page = {
  inspect_resume_draft: { error: "No draft." },
  list_resume_documents: { current: [] },
  list_odalie_meetings: { bookings: [] },
  get_odalie_meeting_times: { slots: TUESDAY },
  read_confirmed_evidence: { evidenceTotal: 2 },
  inspect_ats_tracking: { current: { score: 78 } },
};

/** A conversation with a page that answers as given; gives what she said and asked of the page in reply to each sentence. */
function talk(page: Page = {}, occasion: Partial<Occasion> = {}) {
  // Collects sentences until greet or hear empties it with splice(0), so a result holds just what
  // was said since the result before it.
  const said: string[] = [];
  // Emptied by hear in the same way. A call is recorded before its reply is worked out, so a tool
  // that refuses shows up here as well.
  const used: [ToolName, object][] = [];
  // Unlike the two lists this is never emptied between sentences: it mirrors the screen and holds
  // the last answer shown until the dialogue shows another one or null. That is how a test can see
  // that an unrelated question leaves the answer standing.
  let waiting: UnsavedAnswer | null = null;
  // The defaults are an English conversation with two open questions, nothing saved and no
  // employers. The occasion is spread last, so a test replaces a default as a whole: giving
  // questions: [] leaves none of the two.
  const odalie = dialogue({
    kind: "evidence",
    agentName: "Odalie",
    language: "en",
    questions: structuredClone(QUESTIONS),
    saved: [],
    employers: [],
    timeZone: "Europe/Berlin",
    mostSeconds: 540,
    now: () => NOW,
    ...occasion,
  });
  // This object stands in for the page and is handed to greet and hear, which makes it the single
  // way in which speech, the waiting answer and tool calls reach the lists above.
  const desk = {
    // push returns the new length; void drops it so that say gives nothing back.
    say: (...sentences: string[]) => void said.push(...sentences),
    show(answer: UnsavedAnswer | null) {
      waiting = answer;
    },
    async use(name: ToolName, args: object) {
      // Arguments are held against the schema of the real tool, so a malformed call raises an
      // assertion error here even in a test that looks at nothing but the tool's name.
      expect(TOOLS[name].arguments.safeParse(args)).toMatchObject({ success: true });
      used.push([name, args]);
      // An entry given by a test replaces the default entry for that tool completely, without
      // merging fields. Whoever overrides read_confirmed_evidence, for example, has to give
      // evidenceTotal again.
      const answer = { ...PAGE, ...page }[name];
      // A tool with no entry in either page counts as having worked, so tests need to describe
      // only the replies that matter to them.
      const reply = typeof answer === "function" ? answer(args) : (answer ?? { ok: true });
      // An error field is turned into a thrown ToolRefusal carrying its text. By default
      // inspect_resume_draft refuses this way with “No draft.”, so a test that wants a draft must
      // override it.
      if ("error" in reply) throw new ToolRefusal(String(reply.error));
      return reply;
    },
  };
  return {
    // Gives the greeting as a list of separate sentences, whereas hear joins its sentences with
    // spaces. Expected values differ in shape accordingly.
    greet() {
      odalie.greet(desk);
      return said.splice(0);
    },
    // goesOn marks a sentence as the continuation of the one before it. Leaving it out, or passing
    // undefined, means a sentence of its own.
    async hear(text: string, goesOn: boolean | undefined = false) {
      // The lists are read after the dialogue has settled. A sentence whose tool never replies
      // therefore never returns from here, which the meeting test has to allow for.
      await odalie.hear(text, desk, goesOn);
      return {
        said: said.splice(0).join(" "),
        used: used.splice(0),
        waiting: waiting?.answer ?? null,
        title: waiting?.question,
      };
    },
  };
}

/**
 * Each text already has the form in which it is read back: capital letter and full stop in English
 * and German, no full stop in Thai. The same string can therefore be spoken, expected on the
 * screen and expected in save_answer.
 */
const ANSWERS: Record<LanguageCode, string> = {
  en: "We cut the delivery time by two days.",
  de: "Wir haben die Lieferzeit um zwei Tage verkürzt.",
  th: "เราลดเวลาส่งของลงสองวัน",
};
/** She has read the answer back and waits for a yes. */
async function readBack(language: LanguageCode = "en") {
  // Two questions are open here and nothing is saved, so the answer belongs to the first one, with
  // the key warehouse.
  const call = talk({}, { language });
  call.greet();
  // Checks the starting point itself, so that a failure to read the answer back is reported here
  // and not as a puzzling failure in the test that builds on it.
  expect((await call.hear(ANSWERS[language])).waiting).toBe(ANSWERS[language]);
  return call;
}

test("a question is saved on a yes, in the person's words, the next one follows, and after the last she offers to write", async () => {
  const call = talk();
  expect(call.greet()).toEqual([
    "Hello, I'm Odalie.",
    "2 questions about your work are still open.",
    "What came of moving the warehouse?",
  ]);
  // The filler “um,” is dropped, the first letter becomes a capital and a full stop is added; the
  // words in between stay as spoken. No tool is used yet.
  expect(await call.hear("um, we cut the delivery time by two days")).toMatchObject({
    said: "I understood: We cut the delivery time by two days. Shall I save that?",
    used: [],
    waiting: "We cut the delivery time by two days.",
  });
  const yes = await call.hear("Yes, please.");
  // The saved text is the one that was read back, letter for letter, under the key of the question
  // that was open when it was told.
  expect(yes.used).toEqual([["save_answer", { key: "warehouse", answer: "We cut the delivery time by two days." }]]);
  expect(yes).toMatchObject({ said: "Saved. How many people were in your team?", waiting: null });
  await call.hear("twelve");
  // With the second question answered none is left, and the offer to write takes the place of a
  // next question.
  expect((await call.hear("correct")).said).toContain("Shall I write your resume now?");
  const { used } = await call.hear("Go ahead");
  // Only the last call is compared, which leaves room for the dialogue to look at the page before
  // it writes. With no wish about kind or language it is the ats_resume in the language of the
  // conversation.
  expect(used.at(-1)).toEqual(["prepare_resume_preview", { kind: "ats_resume", language: "en" }]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string]>([
  ["en", "Aye, that'll do"], ["en", "Yep, spot on, love"], ["en", "Save it"], ["en", "Sure, why not"], ["en", "yes save that one an' all"],
  ["de", "Nu"], ["de", "Joa, passt scho"], ["de", "Ja eh, bitte"], ["de", "Speichern"],
  ["th", "ใช่ค่าา"], ["th", "โอเค บันทึกเลยครับ"], ["th", "แม่นแล้ว"],
])("%s: “%s” agrees", async (language, yes) => {
  const call = await readBack(language);
  // toEqual on the whole list means that agreeing leads to this one save and no other call.
  // Dialect, slang and a bare order to save must all arrive at the same result as a plain yes.
  expect((await call.hear(yes)).used).toEqual([["save_answer", { key: "warehouse", answer: ANSWERS[language] }]]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string]>([
  ["en", "Naw, bin that"], ["en", "No, please don't save it"], ["en", "God no"],
  ["de", "Nee, um Himmels willen"], ["de", "Nicht speichern bitte"], ["th", "ไม่ใช่ค่ะ"], ["th", "อย่าบันทึกนะครับ"],
])("%s: “%s” refuses, and what was refused is gone for good", async (language, no) => {
  const call = await readBack(language);
  // “No, please don't save it” and “Nicht speichern bitte” contain the very words that agree in
  // the table before, so the refusal has to win over them. The refused text must also not be
  // repeated in the reply.
  expect(await call.hear(no)).toMatchObject({ used: [], waiting: null, said: expect.not.stringContaining(ANSWERS[language]) });
  // The later yes shows that the answer was dropped and not merely hidden: it must find nothing to
  // save.
  const later = await call.hear({ en: "yes", de: "ja", th: "ใช่" }[language]);
  expect(later).toMatchObject({ used: [], said: expect.not.stringContaining(ANSWERS[language]) });
});

test("whoever says what is not so agrees to nothing", async () => {
  const call = talk({}, { language: "th" });
  await call.hear("แนนบริหารทีมติดตามหนี้ 120 ราย");
  // The correction denies one part and confirms another. The test asks only that nothing is saved
  // on it, and leaves open what waits afterwards.
  expect((await call.hear("ไม่ได้บริหารทีมค่ะ แค่ตามหนี้")).used).toEqual([]);
});

// Three outcomes are covered. A clear change is worked into the text, so “it was three days” turns
// “two days” into “three days”; a full statement replaces the waiting text; and something too
// vague, such as “with Tom”, leaves it as it was. Even the sentences that begin with “Yes” must
// not save, because the person has not yet heard the result.
test.each([
  ["No, we cut the cost by half", "We cut the cost by half."],
  ["Yes, but it was three days", "We cut the delivery time by three days."],
  // Each stands for itself.
  ["And nobody lost their job", "Nobody lost their job."],
  ["Not sure it was two days. Just put we cut the delivery time", "We cut the delivery time."],
  // Nobody knows what that makes of the sentence: she asks for it anew.
  ["No, with Tom", ANSWERS.en],
  ["Yes but only in the summer", ANSWERS.en],
  ["Hang on no, we only opened till 2018. Make it five days", ANSWERS.en],
])("what is told with it or instead, as in “%s”, is read back before it is saved", async (said, waiting) => {
  const call = await readBack();
  expect(await call.hear(said)).toMatchObject({ used: [], waiting });
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string, string, string | null]>([
  ["en", "How many guests, roughly?", "We served about eighty guests a day", "Sorry, ninety", "We served about ninety guests a day."],
  ["en", "How many guests, roughly?", "About eighty in 2019", "Actually it was more like a hundred", "About a hundred in 2019."],
  ["en", "How many guests, roughly?", "Eighty guests and five waiters", "make that six waiters", "Eighty guests and six waiters."],
  ["en", "What came of it?", "We sold 20 % more bread", "Sorry, I meant thirty percent", "We sold 30 % more bread."],
  ["de", "Wie viele Gäste ungefähr?", "Etwa achtzig am Tag", "Ich meinte neunzig", "Etwa neunzig am Tag."],
  ["th", "กี่คนโดยประมาณ", "วันละ 20 คน", "ไม่ใช่ 20 เกือบ 30 ครับ", "วันละ เกือบ 30 คน"],
  // And says why.
  ["en", "How many guests, roughly?", "We served about 80 guests a day", "No, ninety. Eighty was the old place", "We served about 90 guests a day."],
  ["de", "Wie viele Gäste ungefähr?", "Am Tag so 80 Gäste", "Na, 60. Die 80 waren nur im Advent", "Am Tag so 60 Gäste."],
  ["th", "กี่คนโดยประมาณ", "วันละ 20 คน", "บ่แม่น 30 ครับ 20 นั่นปีที่แล้ว", "วันละ 30 คน"],
  ["th", "กี่คนโดยประมาณ", "ดูแลคนงาน 20 คนค่ะ", "เอ้ย ไม่ใช่ค่ะ 12 คน 20 นั่นที่เก่า", "ดูแลคนงาน 12 คน"],
  // Said to somebody else.
  ["en", "How many people, roughly?", "I led 5 people in that kitchen", "Keith it's 6 eggs not 5", "I led 5 people in that kitchen."],
  ["de", "Wie viele Leute ungefähr?", "In der Bäckerei hatte ich 8 Leute", "Jonas, Schuhe aus! Und Essen gibts um 7, nicht um 8", "In der Bäckerei hatte ich 8 Leute."],
  // Which of the two, and a range: not sure.
  ["en", "How many guests, roughly?", "Eighty guests and five waiters", "Sorry, six", "Eighty guests and five waiters."],
  ["en", "How many guests, roughly?", "About eighty a day", "No, eighty to ninety", "About eighty a day."],
  ["th", "กี่นาทีโดยประมาณ", "จากรอ 15 นาที เหลือ 10 นาที", "อุ๊ย ไม่ใช่ค่ะ 5 นาที พิมพ์ผิดดด", "จากรอ 15 นาที เหลือ 10 นาที"],
])("%s: asked “%s” and told “%s”, “%s” leaves “%s”", async (language, question, told, correction, waiting) => {
  // One question of its own, because the question decides how the short answer is taken, and no
  // second question can get in the way.
  const call = talk({}, { language, questions: [{ key: "one", question, done: false }] });
  call.greet();
  // The reply is not checked here, but the step matters: it puts the text on the screen that the
  // next sentence corrects.
  await call.hear(told);
  // The figure is changed only where it is plain which one is meant. “Make that six waiters” turns
  // “five waiters” into six, while a bare “Sorry, six” could mean guests or waiters and changes
  // nothing. The new figure takes the form of the old one: “ninety” replaces “80” as “90” but
  // replaces “eighty” as “ninety”. The old figure, repeated with a reason, must not be put back
  // in.
  expect(await call.hear(correction)).toMatchObject({ used: [], waiting });
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "Yes, and I trained three new people too", "I trained three new people too."],
  ["en", "Yes, and the day shift uses my diary now", "The day shift uses my diary now."],
  ["en", "yes that's lovely, and I've coached three students too", "I've coached three students too."],
  ["de", "Ja und ich habe drei Neue angelernt", "Ich habe drei Neue angelernt."],
  ["th", "ใช่ค่ะ และฉันสอนงานพนักงานใหม่สามคนด้วย", "ฉันสอนงานพนักงานใหม่สามคนด้วย"],
])("%s: of “%s” the yes saves the answer, and the rest is read back", async (language, yes, waiting) => {
  // Nothing but the first answer waits at this point, so the yes in the sentence can only mean
  // that one.
  const call = await readBack(language);
  // One sentence has two effects: the yes saves the waiting answer under its question, and the
  // added part becomes the new waiting answer without its “and”. The addition is not saved along
  // with the yes, because it has not been read back.
  expect(await call.hear(yes)).toMatchObject({ used: [["save_answer", { key: "warehouse", answer: ANSWERS[language] }]], waiting });
  const more = await call.hear({ en: "yes", de: "ja", th: "ใช่" }[language]);
  // The addition answers no question, so it goes under the key noted, and only after that does the
  // next open question follow.
  expect(more).toMatchObject({ used: [["save_answer", { key: "noted", answer: waiting }]], said: expect.stringContaining(QUESTIONS[1]?.question ?? "") });
});

test("what was told one after the other is saved one by one, and the question keeps its own answer", async () => {
  const call = await readBack();
  // A second statement arrives while the first still waits. It must neither overwrite the first
  // nor be joined to it.
  await call.hear("I trained three new people too");
  // The later statement is confirmed first; then the earlier one comes back to the screen. A yes
  // thus covers exactly one text, the one showing.
  expect(await call.hear("yes")).toMatchObject({
    used: [["save_answer", { key: "noted", answer: "I trained three new people too." }]],
    waiting: ANSWERS.en,
  });
  // The earlier answer has kept the key of its question although another text was saved in
  // between, so the order of saving does not mix up the keys.
  expect(await call.hear("yes")).toMatchObject({
    used: [["save_answer", { key: "warehouse", answer: ANSWERS.en }]],
    waiting: null,
  });
});

/**
 * Shared by two tables that ask the same question and expect opposite results: figures about the
 * boilers answer it, while trained apprentices are noted beside it.
 */
const BOILERS = "“Involved in a boiler replacement programme” (Norwell Homes): how many or how often, roughly?";
// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", BOILERS, "600 boiliers in 14 months, team of 4. fitted about 150 myself"],
  ["de", "„Zubereitung des Mittagessens“ (Weserkontor): Wie viele oder wie oft ungefähr?", "wir kochen da so 240 essen am tag, montag bis freitag"],
])("%s: asked “%s”, “%s” is its answer", async (language, question, told) => {
  const call = talk({}, { language, questions: [{ key: "one", question, done: false }] });
  call.greet();
  await call.hear(told);
  // Only the key is compared, since the point is that typing errors, lower case and several
  // figures do not stop the sentence from counting as the answer.
  expect((await call.hear(language === "en" ? "yes" : "ja")).used).toMatchObject([["save_answer", { key: "one" }]]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", BOILERS, "trained 2 apprentices, callum then aisha. both passed"],
  ["de", "„Montage von Förderbändern“ (Hartung): Wie viele oder wie oft ungefähr?", "ersatzteillager mach ich. ca 800 teile"],
  ["de", "„Montage von Förderbändern“ (Hartung): Wie viele oder wie oft ungefähr?", "stillstand linie 2 von 22 std im monat auf 9"],
  ["de", "„Montage von Förderbändern“ (Hartung): Wie viele oder wie oft ungefähr?", "sps mach ich auch"],
  ["en", "“Served guests” (Lift Hotel): how many or how often, roughly?", "On a busy night I carried about 60 crates up the lift"],
  ["de", "War „Gesellenbrief (1984)“ eine berufliche Station? Ja oder nein genügt.", "In der Woche so 35 Hosen"],
  ["th", "นายจ้างติดต่อคุณได้ที่หมายเลขโทรศัพท์ใด", "ผมซ่อมรถไถที่นาเลย วันเดียวเสร็จ"],
])("%s: asked “%s”, “%s” is noted beside it", async (language, question, told) => {
  // The open question asks about one thing and the person tells of another, often with a figure in
  // it. A figure alone must not be enough to pass for the answer to “how many”.
  const call = talk({}, { language, questions: [{ key: "one", question, done: false }] });
  call.greet();
  await call.hear(told);
  const yes = await call.hear({ en: "yes", de: "ja", th: "ใช่" }[language]);
  // Two signs show that the question was not used up: the text is saved under noted, and the same
  // question is asked again in the reply.
  expect(yes).toMatchObject({ used: [["save_answer", { key: "noted" }]], said: expect.stringContaining(question) });
});

/** Saved before the call, and in it. */
test("a saved figure that is put right in passing is replaced by what is told anew, and what is to go is asked about again", async () => {
  const trainees = "Azubis hatte ich da auch, 4 Stück, haben alle die Prüfung geschafft.";
  const gardens = "Davor waren es Privatgärten, so 30 im Jahr. Minibagger bin ich da auch gefahren.";
  // A note's key contains its first wording. When the note is changed the key stays, so the new
  // text replaces the old entry under that key and does not become a second note.
  const saved = [trainees, gardens].map((answer) => ({
    ...{ key: `noted: ${answer}`, question: "Zu Ihrer Arbeit", answer, decision: "provided" as const },
  }));
  const call = talk({}, { language: "de", saved, questions: [] });
  // This asks for 3 in place of 4 and adds a reason. The person then tells the whole sentence
  // anew, and that telling has to be tied to the saved note and not taken as a fresh one.
  await call.hear("Bei den Azubis muss 3 stehen, nicht 4. Einer hat nach nem halben Jahr aufgehört");
  const anew = "Azubis hatte ich 3, haben alle die Prüfung geschafft.";
  await call.hear(anew);
  // The key still holds the wording with “4 Stück” while the answer holds the 3. That mismatch is
  // intended: the key names the entry and says nothing about its present text.
  expect((await call.hear("ja")).used).toEqual([["save_answer", { key: `noted: ${trainees}`, answer: anew }]]);
  await call.hear("Den Minibagger nehmen Sie bitte wieder raus");
  // The person wants to lose one detail and keep the rest, but an answer can only go as a whole.
  // She therefore asks again with the full text, gardens included, so that the yes is given
  // knowing what disappears.
  expect((await call.hear("Nur den Minibagger, die Gärten bleiben")).said).toContain(WORDS.de.takeOut(gardens));
  expect((await call.hear("Ja, rausnehmen")).used).toMatchObject([["set_decision", { key: `noted: ${gardens}` }]]);
});

/**
 * The first entry belongs to a question and the second is a free note. Their order counts too:
 * “that last answer” means the second one.
 */
const SAVED = [
  { key: "shelves", question: "What came of it?", answer: "We found things twice as fast.", decision: "provided" },
  { key: "noted: We had eight vans.", question: "About your work", answer: "We had eight vans.", decision: "provided" },
] as const;
// biome-ignore format: a table to read
test.each<[string, string, object]>([
  ["Sorry, we had ten vans, not eight", "save_answer", { key: SAVED[1].key, answer: "We had ten vans." }],
  ["Can you change the eight vans to nine?", "save_answer", { key: SAVED[1].key, answer: "We had nine vans." }],
  ["that thing about our 8 vans on the road, its 9. the tenth never ran", "save_answer", { key: SAVED[1].key, answer: "We had 9 vans." }],
  ["That last answer was wrong, it was nine", "save_answer", { key: SAVED[1].key, answer: "We had nine vans." }],
  ["Please take out what I said about the vans", "set_decision", { key: SAVED[1].key, decision: "ignored" }],
  ["Delete the answer about finding things faster", "set_decision", { key: SAVED[0].key, decision: "ignored" }],
])("what is saved changes on a yes: “%s”", async (wish, tool, args) => {
  // The whole exchange runs once with questions open and once with none, because an open question
  // could otherwise make the wish look like its answer.
  for (const questions of [QUESTIONS, []]) {
    // Each run gets its own copies, so nothing a conversation does to its questions or to the
    // saved list can reach the next one.
    const call = talk({}, { questions: structuredClone(questions), saved: [...SAVED] });
    call.greet();
    // The wish alone changes nothing, however clearly it is put; the tool is used on the yes that
    // follows.
    expect((await call.hear(wish)).used).toEqual([]);
    expect((await call.hear("yes")).used).toEqual([[tool, args]]);
    // A second yes must not carry out the same change again. Other tools are allowed here, as the
    // yes may answer whatever was asked next.
    expect((await call.hear("yes")).used.map(([name]) => name)).not.toContain(tool);
  }
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string | null]>([
  ["de", "In der Bäckerei waren es 6 Leute, nicht 8", "In der Bäckerei hatte ich 6 Leute unter mir."],
  ["de", "Das mit den 8 Leuten stimmt nicht, es waren 6", "In der Bäckerei hatte ich 6 Leute unter mir."],
  ["de", "Es waren 6, die 8 waren die Prozent", null],
  ["de", "Du hast bei der Bäckerei 8 Mitarbeiter stehen, das stimmt nicht. Es waren 6, die 8 waren die Prozent", null],
  ["de", "Essen ist um 7, nicht um 14", null],
  ["en", "that bit about me having a team of 5, it's 4 really, I'd counted myself", null],
  ["en", "the people in my kitchen, you got 5 down. its 6. 5 is how many stayed", null],
  ["en", "I led 4 people there, not 5", null],
])("%s: of what is saved “%s” changes the figure that is surely meant, and is no answer itself: %s", async (language, said, waiting) => {
  // The figure in question stands in both answers of a language, 8 in German and 5 in English, so
  // the figure alone cannot pick one. “In der Bäckerei waren es 6 Leute, nicht 8” names bakery and
  // people and reaches the first answer; “Es waren 6, die 8 waren die Prozent” does not settle it.
  // Thai has an empty list because the object is indexed by any LanguageCode.
  const answers = { de: ["In der Bäckerei hatte ich 8 Leute unter mir.", "Die Retouren gingen von 14 auf 8 Prozent runter."], en: ["There were 5 of us in that kitchen.", "We got a 5 for hygiene."], th: [] };
  const saved = answers[language].map((answer) => ({ key: answer, question: "", answer, decision: "provided" as const }));
  const call = talk({}, { language, questions: [], saved });
  // null has a double meaning here: no saved answer is offered with a changed figure, and the
  // remark is not offered as a new answer either.
  expect((await call.hear(said)).waiting).toBe(waiting);
  // Where nothing waits, a yes must not use any tool at all. Otherwise a doubtful correction could
  // still be carried out behind the person's back.
  expect((await call.hear(language === "de" ? "ja" : "yes")).used).toHaveLength(waiting ? 1 : 0);
});

/**
 * The order of the three entries fixes how a choice is numbered: the list is read with the newest
 * first, so c is 1, b is 2 and a is 3 as long as none has been taken out.
 */
const TOLD = [
  {
    key: "a",
    question: "What came of it?",
    answer: "I plan the lifts. I check the ropes every day.",
    decision: "provided",
  },
  { key: "b", question: "How many?", answer: "About 90 lifts a day.", decision: "provided" },
  { key: "c", question: "What else?", answer: "The foreman copied my whiteboard.", decision: "provided" },
] as const;

test("the answer that is meant is taken out whole, and where that is not sure the person names one of a list", async () => {
  const call = talk({}, { saved: [...TOLD], questions: [] });
  // The order speaks of the lifts only, but the question quotes the sentence about the ropes as
  // well, since both go together with entry a.
  expect((await call.hear("That bit about me planning the lifts, take that out. Sheila plans them")).said).toBe(
    WORDS.en.takeOut("I plan the lifts. I check the ropes every day."),
  );
  expect((await call.hear("yep, all good")).used).toEqual([["set_decision", { key: "a", decision: "ignored" }]]);
  // None of the saved answers speaks of a party. Instead of guessing or giving up she reads out
  // what there is.
  const { said } = await call.hear("Please delete what I said about the Christmas party");
  // Entry a is gone by now, so the list has two lines, newest first, and “2” means b.
  expect(said).toBe(WORDS.en.whichOut("1. The foreman copied my whiteboard. 2. About 90 lifts a day."));
  // A yes names no line of the list. The same list is read again and nothing is taken out.
  expect(await call.hear("yes")).toMatchObject({ said, used: [] });
  // Picking a number only selects. The chosen text is still read out in full and needs its own
  // yes.
  expect((await call.hear("2")).said).toBe(WORDS.en.takeOut("About 90 lifts a day."));
  expect((await call.hear("yes")).used).toEqual([["set_decision", { key: "b", decision: "ignored" }]]);
});

// biome-ignore format: a table to read
test.each([
  ["Please delete what I said about the Christmas party", "2 and 3", ["b", "a"]],
  ["Please delete what I said about the Christmas party", "all of them", ["c", "b", "a"]],
])("after “%s”, “%s” takes out all that is meant, each on a yes", async (order, choice, keys) => {
  const call = talk({}, { saved: [...TOLD], questions: [] });
  await call.hear(order);
  // Choosing several at once uses no tool yet: the choice sets up a queue of questions.
  expect((await call.hear(choice)).used).toEqual([]);
  // One yes takes out one entry, in the order of the list and not in the order saved: “2 and 3”
  // gives b and then a. Only the key is compared here, so expect.anything() stands for the tool's
  // name.
  for (const key of keys) expect((await call.hear("yes")).used).toMatchObject([[expect.anything(), { key }]]);
  // Once the queue is empty a further yes must not reach an entry that was not chosen.
  expect((await call.hear("yes")).used.map(([name]) => name)).not.toContain("set_decision");
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string, string, string]>([
  ["en", "beth its 15 not 12, theyre in the shed", "sorry that was for the wife. go on", "yep thats right", ANSWERS.en],
  ["de", "jonas, 3 löffel reichen, nicht 5!", "sorry, mein sohn macht kakao. weiter gehts", "ja passt", ANSWERS.de],
])("%s: after “%s” and “%s” a yes saves what stands on the screen", async (language, remark, excuse, yes, answer) => {
  // Runs the remark alone and then the remark with its excuse, since the yes must work in both
  // cases.
  for (const between of [[remark], [remark, excuse]]) {
    const call = await readBack(language);
    // The remark has the shape of a correction, “15 not 12”, but is meant for someone else in the
    // room. Neither figure stands in the waiting answer, and it must stay untouched.
    for (const said of between) expect((await call.hear(said)).waiting).toBe(answer);
    expect((await call.hear(yes)).used).toEqual([["save_answer", { key: "warehouse", answer }]]);
  }
});

/**
 * This question names the first employer and the next one the second. The cases turn on whether
 * the person speaks of the employer in the question or of the other one.
 */
const CREW = "What did you achieve at “Wyebrook Tree Care” that your resume does not say yet?";
const GROUND = "“Ground work” (Hollin & Daughter Tree Surgeons): how many or how often, roughly?";
// biome-ignore format: a table to read
test.each([
  [CREW, ["i serviced all 7 saws every friday"], "one"],
  [CREW, ["at hollins i serviced all 7 saws every friday"], "noted"],
  [CREW, ["when does it say i started at hollins?", "the kit there, i serviced all 7 saws every friday"], "noted"],
  [GROUND, ["ground work for 3 crews", "no, that was at wyebrook"], "noted"],
  [GROUND, ["ground work for 3 crews", "that was at wyebrook, not at hollins"], "noted"],
  [GROUND, ["ground work for 3 crews", "at wyebrook i did the ground work for 3 crews"], "noted"],
])("asked “%s”, what is told with %j stands under its own employer only", async (question, told, key) => {
  // The person says “hollins” in small letters and without the rest of the name; that has to be
  // enough to recognise “Hollin & Daughter Tree Surgeons”.
  const employers = ["Wyebrook Tree Care", "Hollin & Daughter Tree Surgeons"];
  const call = talk({}, { employers, questions: [{ key: "one", question, done: false }] });
  call.greet();
  for (const said of told) await call.hear(said);
  // The key one means that the question counts as answered, noted that the text stands beside it.
  // “Ground work for 3 crews” would be an answer to the question about Hollin, but “no, that was
  // at wyebrook” turns it into a note, whether the place is put right afterwards or told in a new
  // sentence.
  expect((await call.hear("yes")).used).toMatchObject([["save_answer", { key }]]);
});

test("a note is saved with the employer that it names or surely goes on from, and the card says which", async () => {
  const employers = ["Wyebrook Tree Care", "Hollin & Daughter Tree Surgeons"];
  const call = talk({}, { employers, questions: [] });
  // All six sentences go through one conversation, so their order carries the test. The second
  // names no employer and takes over hollins from the first, the third gets none, and the last two
  // go on from wyebrook. Sorting or splitting this list would change what is expected.
  for (const [told, employer] of [
    ["before that at hollins i serviced all 7 saws", employers[1]],
    ["I checked the ropes every day", employers[1]],
    ["I trained three new climbers", undefined],
    ["at wyebrook i ran a crew of five", employers[0]],
    ["I planned every job on the wall", employers[0]],
    ["I also did the risk assessments", employers[0]],
  ] as const) {
    const { title, waiting: answer } = await call.hear(told);
    // The title on the card is the plain heading, or the heading with the full employer name after
    // it. The person thus sees before the yes which job the note will be filed under.
    expect(title).toBe(employer ? `${WORDS.en.aboutWork}: ${employer}` : WORDS.en.aboutWork);
    // When no employer is meant the spread adds nothing, so the expected note has no employer
    // field and toEqual fails if one turns up with a name.
    const note = { key: "noted", answer, ...(employer && { employer }) };
    expect((await call.hear("yes")).used).toEqual([["save_answer", note]]);
  }
});

/**
 * Three employers, so that a sentence can name two of them at once and leave it open which is
 * meant.
 */
const WORKED_AT = ["Wyebrook Tree Care", "Hollin & Daughter Tree Surgeons", "Norwell Homes"] as const;
/**
 * Names no employer, in contrast to the two questions above, so the question itself gives no hint
 * of the place.
 */
const ANY_JOB = "“Ground work”: how many or how often, roughly?";
// biome-ignore format: a table to read
test.each([
  [[], ["at hollins i serviced all 7 saws", "no, that was at wyebrook", "i serviced all 7 saws every friday"], WORKED_AT[0]],
  [[], ["at wyebrook i ran a crew of five", "yes", "I did the first aid for everyone at hollins and at norwell"], undefined],
  [[ANY_JOB], ["ground work for 3 crews", "no, that was at hollins", "at hollins i did the ground work for 3 crews"], undefined],
])("asked %j, after %j a yes saves it under the employer that was meant, or none", async (open, told, employer) => {
  // An empty list of questions is possible here, and then everything told is a free note.
  const questions = open.map((question) => ({ key: "one", question, done: false }));
  const call = talk({}, { employers: WORKED_AT, questions });
  call.greet();
  // Checked after each sentence, not just at the end: no reply on the way may put the text down as
  // being for the second employer, even though “hollins” is spoken.
  for (const said of told) expect((await call.hear(said)).said).not.toContain(`for ${WORKED_AT[1]}`);
  const { used } = await call.hear("yes");
  // In the first case the correction to wyebrook still holds for the fuller sentence after it. In
  // the second the person names hollins and norwell together, and the note is saved with no
  // employer instead of with either of them.
  expect(used).toEqual([["save_answer", { key: expect.any(String), answer: expect.any(String), ...(employer && { employer }) }]]);
});

test.each(["show me my meetings", "hm"])(
  "what was called wrong is read back before it is saved, also after “%s”",
  async (between) => {
    // Two things can come between the doubt and the order to save: a request about something else
    // and a mere “hm”. Neither may make the doubt forgotten.
    const call = await readBack();
    // A range with no clear place in the sentence: the text cannot be put right from it, but the
    // person has called it wrong.
    await call.hear("hmm no, more like three to four weeks");
    await call.hear(between);
    // “save it” would normally save at once. After the doubt it first brings the unchanged text
    // once more, so the person agrees to what is really there.
    expect(await call.hear("save it")).toMatchObject({ used: [], said: WORDS.en.understood(ANSWERS.en) });
  },
);

test("an answer moves to no employer that is only denied", async () => {
  const call = talk({}, { employers: WORKED_AT, questions: [{ key: "one", question: GROUND, done: false }] });
  call.greet();
  await call.hear("ground work for 3 crews");
  // The sentence says yes and names an employer, but only to rule it out. The card must keep the
  // question about Hollin as its title.
  expect((await call.hear("yes, but not at wyebrook")).title).toBe(GROUND);
});

test("an answer about an earlier job is read back with its employer", async () => {
  const employers = ["Wyebrook Tree Care", "Hollin & Daughter Tree Surgeons"];
  const call = talk({}, { employers, questions: [{ key: "one", question: GROUND, done: false }] });
  call.greet();
  // The person named no place; the employer comes from the question. It is read out with the
  // answer so that a wrong job can be noticed before saving.
  expect((await call.hear("ground work for 3 crews")).said).toBe(
    WORDS.en.understood("Ground work for 3 crews.", "Hollin & Daughter Tree Surgeons"),
  );
});

test("whoever tells something else instead is asked the same question twice and no more", async () => {
  const call = talk();
  const [first, second] = QUESTIONS.map(({ question }) => question);
  const said = call.greet();
  // Three statements that do not answer the open question, enough to use up both askings of the
  // first question and reach the second.
  for (const told of ["I trained four porters too", "I also painted the hall", "I also drove the van"]) {
    // The opening words push the statement away from the question that is open, so saving it
    // leaves that question unanswered.
    await call.hear(`That belongs to the question before. ${told}`);
    // Only the replies to the yes are collected, together with the greeting. The reply that reads
    // the statement back is left out of the count.
    said.push((await call.hear("yes")).said);
  }
  const asked = (question = "") => said.filter((one) => one.includes(question)).length;
  // The greeting asks the first question and the first yes asks it again; after the second yes the
  // next question comes, and the third yes repeats that one. This makes two askings for each.
  expect([asked(first), asked(second)]).toEqual([2, 2]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string]>([
  ["en", "couldnt tell you"], ["en", "no, nothing else comes to mind"],
  ["de", "weiß ich nicht mehr"], ["de", "nee, mehr fällt mir grad nicht ein"],
])("%s: “%s” leaves the question open", async (language, said) => {
  const call = talk({}, { language });
  call.greet();
  // Not knowing is neither an answer to be saved nor a no to something: the question is left open
  // and the next one follows in the same breath. “No, nothing else comes to mind” must not be
  // caught by the word “no”.
  expect((await call.hear(said)).said).toBe(`${WORDS[language].staysOpen} ${QUESTIONS[1]?.question}`);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "I'm looking for a job where I can run a crew", "A cook in Leicester"],
  ["de", "ich such eine werkstatt wo ich auch mal selber aufträge leiten kann", "Als Köchin in Leipzig"],
])("%s: “%s” opens no page before it is known what to search", async (language, wish, work) => {
  const call = talk({}, { language });
  call.greet();
  // The wish says that a job is sought but not what kind of work. She asks for it, and the next
  // sentence is then taken as the search and not as an answer to the open question.
  expect(await call.hear(wish)).toMatchObject({ used: [], said: WORDS[language].whichWork });
  expect((await call.hear(work)).used).toMatchObject([["open_page", { page: "jobs" }]]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string, string]>([
  ["en", "I check the ropes every day.", "Take out the bit about the ropes", "Yes, take it out"],
  ["de", "Ich flicke die Netze.", "Nimm das mit den Netzen raus", "Ja, nimm das raus"],
  ["de", "Sps mach ich auch.", "sps wieder raus. ich les nur fehlercodes", "löschen"],
  ["de", "Hab 5 Neue eingewiesen. Den Schein haben die woanders gemacht.", "Nimm das mit den 5 Neuen wieder raus", "ja rausnehmen"],
  ["th", "พูดจีนได้ด้วย", "ภาษาจีนลบออกนะ", "ใช่ ลบเลย"],
  // What else is said names another.
  ["th", "เรื่องราคาห้องพิมก็ดูแลด้วย", "อันราคาห้องเอาออกดีกว่าค่ะ พิมแค่ตอบคำถามลูกค้า", "ลบเลยค่ะ"],
])("%s: “%s” is taken out after “%s” and “%s”, and not asked about again", async (language, answer, order, yes) => {
  // The second entry is the newer one, so the order has to find its text by what is said and
  // cannot simply take the latest.
  const other = { en: "About 90 lifts a day.", de: "Wir haben 40 Becken.", th: "เลยให้วัดอุณหภูมิทุกชั่วโมง พิมตอบลูกค้าทุกอัน" }[language];
  const saved = [answer, other].map((one, at) => ({ key: `${at}`, question: "", answer: one, decision: "provided" as const }));
  const call = talk({}, { language, saved });
  expect((await call.hear(order)).said).toBe(WORDS[language].takeOut(answer));
  // Some of these replies repeat the order, as in “Yes, take it out”. They must count as agreement
  // to the question just asked and must not start a second removal.
  const { said, used } = await call.hear(yes);
  expect(used).toEqual([["set_decision", { key: "0", decision: "ignored" }]]);
  expect(said).not.toContain(answer);
});

// The entry spoken of here is the older of the two. If “delete it” simply meant the latest saved
// entry, the receipts would be offered instead.
test("an order to take out is no word of an answer: it means the one that was spoken of last", async () => {
  const [closing, receipts] = [
    "เมื่อก่อนปิดบัญชีสิ้นเดือนใช้ 12 วัน แนนทำไฟล์ excel ไว้เช็คยอด เหลือ 7 วัน",
    "เก็บค่าเรียนเด็ก ออกใบเสร็จเองหมด",
  ];
  const saved = [closing, receipts].map((answer) => ({
    key: answer,
    question: "",
    answer,
    decision: "provided" as const,
  }));
  const call = talk({}, { language: "th", questions: [], saved });
  await call.hear("เอาเรื่องปิดบัญชีกับไฟล์ excel ออกดีกว่าค่ะ จริงๆสูตรหัวหน้าทำให้เกือบหมด");
  // This sentence holds nothing but the order, with no word that could be looked up in a saved
  // answer. What it refers to comes from the sentence before.
  expect((await call.hear("ลบออกค่ะ")).said).toBe(WORDS.th.takeOut(closing));
  expect((await call.hear("ใช่ค่ะ")).used).toEqual([["set_decision", { key: closing, decision: "ignored" }]]);
});

test("a text that was put right never comes back to be saved", async () => {
  const call = talk({}, { language: "de" });
  call.greet();
  await call.hear("Früh ist es rammelvoll, so 250 Leute bis um neun");
  // 250 is named twice, once denied and once with last year as the reason. The result has to hold
  // 150 and not the figure spoken last.
  const { waiting } = await call.hear("ne 150 nich 250, 250 war letztes jahr");
  expect(waiting).toBe("Früh ist es rammelvoll, so 150 Leute bis um neun.");
  // Puts a second answer in front of the first, so the next correction concerns a text that is no
  // longer the one showing.
  await call.hear("Ich habe drei Neue angelernt");
  // “140, nicht 150” fits the text already corrected once, where 150 stands, and brings it back to
  // the front with the new figure. The version with 250 plays no part any more.
  expect((await call.hear("Nein, 140, nicht 150")).waiting).toBe("Früh ist es rammelvoll, so 140 Leute bis um neun.");
  const unsure = await readBack();
  // Two answers wait now, and the doubtful sentence that follows concerns the later one.
  await unsure.hear("We had 250 guests by nine");
  await unsure.hear("150 came, the 250 came last year");
  // It is not clear what the text should say, so a plain yes must save neither the doubtful text
  // nor the one behind it.
  expect((await unsure.hear("yes")).used).toEqual([]);
  const before = await readBack();
  await before.hear("We had 250 guests by nine");
  await before.hear("I trained the new people too");
  // Here another statement lies on top of the doubtful one. She asks for it to be told anew, and
  // the yes after that has nothing to save.
  expect((await before.hear("No, 150 came, the 250 came last year")).said).toBe(WORDS.en.canSay.anew);
  expect((await before.hear("yes")).used).toEqual([]);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string]>([
  ["en", "The gearbox had jammed, so we had to take it out and I rebuilt it overnight"],
  ["de", "Einmal ist der Reißverschluss gerissen, eine Stunde vor der Kirche. Bin hingefahren und hab sie eingenäht"],
  ["th", "เครื่องพัง ผมเลยเอาเครื่องออกมาซ่อมที่นา วันเดียวเสร็จ"],
])("%s: the story “%s” takes nothing out", async (language, story) => {
  const call = talk({}, { language, saved: [...TOLD] });
  call.greet();
  // The stories contain words such as “take it out” and there are saved entries that could be
  // removed. That something waits shows that the sentence was heard as an answer and not as an
  // order.
  expect((await call.hear(story)).waiting).not.toBeNull();
});

test("a saved answer that is called wrong is named, and stays when nothing else is said of it", async () => {
  const call = talk({}, { saved: [...SAVED] });
  call.greet();
  // Calling an entry wrong without a better figure only leads her to name it. Nothing is changed
  // until the person says what should happen to it.
  expect((await call.hear("that thing you saved about the vans is rubbish")).said).toContain(SAVED[1].answer);
  // The person moves on and tells something else. It has to go to the open question and not into
  // the entry about the vans.
  expect((await call.hear("We cut the delivery time by two days")).waiting).toBe(ANSWERS.en);
  // The list holds one save under the key warehouse, so the vans were neither changed nor taken
  // out.
  expect((await call.hear("yes")).used).toEqual([["save_answer", { key: "warehouse", answer: ANSWERS.en }]]);
  const store = { key: "s", question: "", answer: "Im Lager sind 800 Teile.", decision: "provided" } as const;
  const german = talk({}, { language: "de", saved: [store] });
  // The correction names the old figure first and has no “not” in it: 800 is what stands there and
  // 1800 is what it should be. The noun “lager” ties it to the saved sentence.
  expect((await german.hear("beim lager steht jetzt 800 das sind aber 1800")).waiting).toBe(
    "Im Lager sind 1800 Teile.",
  );
});

test("what waits is dropped when it is to go, and after a correction that is not clear a yes has it read back", async () => {
  // Nothing is saved in this conversation, so “that” can only be the waiting answer. It is dropped
  // without any tool, as the page never received it.
  expect(await (await readBack()).hear("take that out please")).toMatchObject({ used: [], waiting: null });
  expect((await (await readBack("de")).hear("können Sie das rausnehmen")).waiting).toBeNull();
  const call = await readBack();
  await call.hear("hmm no, more like three to four weeks");
  // The yes after an unclear correction could mean the old text or the new figure. Reading the old
  // text back first settles that.
  expect(await call.hear("yes")).toMatchObject({ used: [], said: WORDS.en.understood(ANSWERS.en) });
  await call.hear("We cut the delivery time by three weeks");
  // The full retelling replaced the waiting text. Exactly one save is expected, so the version
  // with two days must not follow it.
  expect((await call.hear("yes")).used).toMatchObject([
    ["save_answer", { answer: "We cut the delivery time by three weeks." }],
  ]);
});

test("nobody is hung up on by a cough, or before what waits was read back once more", async () => {
  const call = await readBack();
  // A goodbye with an answer still waiting would lose that answer, so she reads it back and does
  // not end the call.
  expect(await call.hear("Goodbye then")).toMatchObject({ used: [], said: expect.stringContaining(ANSWERS.en) });
  // This yes answers two things, and the order is fixed: first the answer is saved, then the call
  // ends. The other way round the save would come after the end.
  expect((await call.hear("yes")).used.map(([name]) => name)).toEqual(["save_answer", "end_call"]);
  const idle = talk();
  idle.greet();
  // A bare “Bye.” with nothing waiting is met with a question, since so short a sound is easily
  // misheard.
  expect(await idle.hear("Bye.")).toMatchObject({ used: [], said: WORDS.en.shallEnd });
  expect((await idle.hear("No")).used).toEqual([]);
  await idle.hear("Bye.");
  // Saying it twice running is enough. The “No” before it had cleared the earlier question, so the
  // count starts afresh.
  expect((await idle.hear("Bye.")).used).toEqual([["end_call", {}]]);
});

test("whatever else is said, the answer stays on the screen, and a later yes saves it", async () => {
  const call = await readBack();
  expect(await call.hear("What is my score?")).toMatchObject({
    said: "Your latest check gives 78 of 100.",
    waiting: ANSWERS.en,
  });
  // The question about the score came between the reading back and the yes, and the yes still
  // belongs to the answer on the screen.
  expect((await call.hear("Yes")).used).toEqual([["save_answer", { key: "warehouse", answer: ANSWERS.en }]]);
});

/** The same in any state: asked a question, with an answer that waits, and with nothing open. */
// biome-ignore format: a table to read
test.each<[LanguageCode, string, ToolName, object?]>([
  ["en", "Right then, could you knock me up a fresh CV out of all that?", "prepare_resume_preview"],
  ["en", "Write me a designed resume in German", "prepare_resume_preview", { kind: "recruiter_resume", language: "de" }],
  ["en", "I'm after bar work in Bristol, no Sundays", "open_page", { page: "jobs", search: "bar no Sundays Bristol" }],
  ["en", "Which jobs would suit me?", "open_page", { page: "matches" }],
  ["en", "How good is my CV?", "inspect_ats_tracking"],
  ["en", "Book a meeting with you on Tuesday at three", "propose_odalie_meeting_action", { action: "book", start: TUESDAY[1] }],
  ["en", "Right, that's me off, cheerio", "end_call"],
  ["en", "right next job, cheers", "end_call"],
  ["en", "My mobile number on there is an old one", "open_page", { page: "contact" }],
  ["de", "Der Lebenslauf taugt nix, mach mir mal einen neuen", "prepare_resume_preview", { language: "de" }],
  ["de", "Ich such was als Gärtnerin in Erfurt, Teilzeit", "open_page", { page: "jobs", search: "Gärtnerin Teilzeit Erfurt" }],
  ["de", "So, ich muss dann los, tschüss", "end_call"],
  ["th", "ช่วยทำเรซูเม่ใหม่ให้หน่อยได้ไหมคะ", "prepare_resume_preview", { language: "th" }],
  ["th", "ขอดูคะแนนเรซูเม่หน่อยครับ", "inspect_ats_tracking"],
])("%s: “%s” is done, whatever she waits for", async (language, wish, tool, args = {}) => {
  // This conversation is not greeted and has no question, so the wish is the first thing heard in
  // it.
  const idle = talk({}, { language, questions: [] });
  const asked = talk({}, { language });
  asked.greet();
  // A hello is heard first, so the wish does not arrive as the first sentence after the greeting.
  await asked.hear({ en: "hello", de: "hallo", th: "สวัสดีค่ะ" }[language]);
  // A goodbye is asked about first while an answer waits.
  const busy = tool === "end_call" ? [] : [await readBack(language)];
  for (const call of [idle, asked, ...busy]) {
    const { used } = await call.hear(wish);
    // The last call is the one wished for; calls that look something up may come before it. Rows
    // without arguments use an empty object, which accepts whatever arguments were given.
    expect(used.at(-1)).toEqual([tool, expect.objectContaining(args)]);
    // A wish is no agreement. With an answer still waiting, “fresh CV” or “right next job” must
    // not save it in passing.
    expect(used.map(([name]) => name)).not.toContain("save_answer");
  }
});

/** Each has one honest sentence; nothing is booked, searched or offered for saving. */
// biome-ignore format: a table to read
test.each<[LanguageCode, string, "elsewhere" | "message" | "law"]>([
  ["en", "The foreman at Hartley's wants me in on Friday at nine, can you jot that down?", "elsewhere"],
  ["en", "No, not with you, with the foreman", "elsewhere"],
  ["en", "Friday the sixth, quarter past nine, Hartley's yard", "elsewhere"],
  ["en", "Could you drop the foreman an email that I'm coming?", "message"],
  ["en", "How many weeks' notice do I have to give?", "law"],
  ["de", "Am Dienstag um halb neun hab ich Probearbeiten in der Gärtnerei, schreib das auf", "elsewhere"],
  ["de", "Kannst du der Chefin eine Nachricht schreiben, dass ich zusage?", "message"],
  ["de", "Darf mein Chef mir den Urlaub streichen?", "law"],
  ["th", "วันศุกร์เก้าโมงมีสัมภาษณ์ที่โรงแรม ช่วยจดไว้ให้หน่อยค่ะ", "elsewhere"],
  ["th", "ช่วยเขียนข้อความถึงผู้จัดการให้หน่อยครับ", "message"],
  ["th", "ลาออกต้องแจ้งล่วงหน้ากี่วันคะ", "law"],
])("%s: to “%s” she says what she cannot do", async (language, wish, reply) => {
  const asked = talk({}, { language });
  asked.greet();
  // Run with nothing open and with a question open. In the second case times and places such as
  // “Friday the sixth, quarter past nine” could be mistaken for an answer, so used must be empty
  // and waiting null in both.
  for (const call of [talk({}, { language, questions: [] }), asked])
    expect(await call.hear(wish)).toMatchObject({ used: [], waiting: null, said: expect.stringContaining(WORDS[language][reply]) });
});

/** Of a question's answer nothing but the answer is kept, and no figure of it is lost. */
// biome-ignore format: a table to read
test.each<[LanguageCode, string, string, string | null]>([
  ["en", "How many cars, roughly?", "Hello love, it's Jean. How many? About forty a week.", "About forty a week."],
  ["en", "How many cars, roughly?", "Hiya, my son set this up for me", null],
  ["en", "How many cars, roughly?", "Hang on, there's somebody at the door", null],
  ["en", "What did you achieve there?", "We won the regional prize in 2019. Tom, get down!", "We won the regional prize in 2019."],
  ["en", "What did you achieve there?", "We never had a complaint. No wait, we had one", null],
  ["en", "How many cars, roughly?", "Oh and I also did the rota for nights", "I also did the rota for nights."],
  ["en", "From when to when were you there?", "From May 2014 till, let me see, June 2018", "May 2014 to June 2018."],
  ["de", "Von wann bis wann waren Sie dort?", "Von August 2019 bis März 22", "Von August 2019 bis März 22."],
  ["de", "Wie viele oder wie oft ungefähr?", "Moin, ich bin die Antje. So dreißig Pakete am Tag.", "So dreißig Pakete am Tag."],
  ["de", "Wie viele oder wie oft ungefähr?", "zweimal pro Woche, meine ich", "Zweimal pro Woche."],
  ["de", "Was ist Ihnen dort gelungen?", "Das gehört zur Frage davor, mit den Öfen. Letztes Jahr habe ich alle Öfen gebaut.", "Letztes Jahr habe ich alle Öfen gebaut."],
  ["de", "Was ist Ihnen dort gelungen?", "I hob de Öfen gmacht und ois sauber ghoitn", "Ich habe die Öfen gemacht und alles sauber ghoitn."],
  ["th", "มีลูกค้ากี่คน", "มีลูกค้าประจำ 5 เจ้าค่ะ", "มีลูกค้าประจำ 5 เจ้า"],
  ["th", "กี่ชิ้นโดยประมาณ", "สวัสดีค่ะ 555 วันละ 2555 ชิ้นค่ะ", "วันละ 2555 ชิ้น"],
  ["th", "กี่แห่งโดยประมาณ", "ปรับปรุงบ้าน 3 แห่งเพื่อเพิ่มมูลค่า", "ปรับปรุงบ้าน 3 แห่งเพื่อเพิ่มมูลค่า"],
])("%s: asked “%s”, of “%s” stays “%s”", async (language, question, said, waiting) => {
  const call = talk({}, { language, questions: [{ key: "one", question, done: false }] });
  call.greet();
  // Greetings, names, repeated questions and words to others in the room are cut away. “From May
  // 2014 till, let me see, June 2018” becomes “May 2014 to June 2018.”, and in the Thai row the
  // separate 555 goes while 2555 keeps all its digits. null is expected where nothing certain is
  // left, as after “No wait, we had one”.
  expect((await call.hear(said)).waiting).toBe(waiting);
});

test("after the last question she offers to write once, names what is still open, and hears whoever tells more", async () => {
  const call = talk();
  call.greet();
  // Skipping the first question leaves it open, which gives the 1 in the reply further down.
  await call.hear("next question");
  await call.hear("twelve");
  expect((await call.hear("yes")).said).toBe([WORDS.en.saved, WORDS.en.open(1), WORDS.en.shallWrite].join(" "));
  // The offer to write is still unanswered here. A further story is neither a yes nor a no to it
  // and must be taken as something told.
  expect((await call.hear("Before that everybody came in the same week of December")).waiting).not.toBeNull();
  // The reply is the bare confirmation: the offer was made once and is not repeated, although one
  // question is still open.
  expect((await call.hear("yes")).said).toBe(WORDS.en.saved);
});

/** Nobody has asked: only a plain deed is offered for saving. */
// biome-ignore format: a table to read
test.each<[LanguageCode, string, boolean]>([
  ["en", "I trained four apprentices and ran the paint shop", true],
  ["de", "Ich habe drei Jahre lang die Azubis in der Backstube angeleitet", true],
  ["th", "ผมดูแลลูกค้าประจำสามสิบราย", true],
  ["en", "They pay me thirteen twenty an hour", false],
  ["en", "I dont know, id only be guessing", false],
  ["en", "I have to be at the dentist by four", false],
  ["en", "Something lighter on my back would be nice", false],
  ["de", "Da vorne rechts, hinter der Kirche", false],
  ["de", "Am liebsten was ohne Schicht", false],
  ["th", "ได้วันละห้าร้อยเอง ไม่พอใช้", false],
])("%s: without a question “%s” is offered for saving: %s", async (language, said, isOffered) => {
  const call = talk({}, { language, questions: [] });
  // The hello keeps the tested sentence from being the first of the conversation.
  await call.hear({ en: "hello", de: "hallo", th: "สวัสดีค่ะ" }[language]);
  // Work done by the person is offered; pay, appointments, wishes and directions are not. The
  // table compares yes or no only, not the wording that would be saved.
  expect((await call.hear(said)).waiting !== null).toBe(isOffered);
});

test("next, back and again; what she has not understood she says, with what can be said", async () => {
  const call = talk();
  call.greet();
  // Asking back brings the bare question, without the greeting and without any change of state.
  expect((await call.hear("Sorry?")).said).toBe("What came of moving the warehouse?");
  expect((await call.hear("next question please")).said).toBe(
    "All right, it stays open. How many people were in your team?",
  );
  // A skipped question stays reachable, so going back returns to it instead of repeating the
  // current one.
  expect((await call.hear("go back to the last question")).said).toBe("What came of moving the warehouse?");
  // The pattern fixes the order: first that she did not understand, then what can be said, and at
  // the end the open question again.
  expect((await call.hear("Bzzt flrp")).said).toMatch(
    /^I did not understand that\. .*next question.* What came of moving/,
  );
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "Can you email me all of that so I can go through it tonight?", "So which questions have I still got open?"],
  ["de", "Mailen Sie mir das bitte alles, ich les es heute Abend", "Welche Fragen sind denn jetzt noch offen?"],
  ["th", "ช่วยส่งที่คุยกันวันนี้เข้าอีเมลฉันหน่อยได้ไหมคะ", "ตอนนี้ยังเหลือคำถามอะไรบ้างคะ"],
])("%s: what was answered and what is open she writes into an email to the person, and names how much is open", async (language, mail, open) => {
  const call = await readBack(language);
  // Saves the first answer, so that one question is answered and one is open when the email is
  // written.
  await call.hear({ en: "yes", de: "ja", th: "ใช่" }[language]);
  const [answered, left] = QUESTIONS;
  expect((await call.hear(open)).said).toContain(WORDS[language].open(1));
  // The layout is compared to the letter: question and answer on two lines, a blank line, then the
  // heading and the open question as a dash item. The answer is the saved one, although it was
  // given during the call.
  const body = `${answered?.question}\n${ANSWERS[language]}\n\n${WORDS[language].stillOpen}\n- ${left?.question}`;
  expect(await call.hear(mail)).toMatchObject({ used: [["prepare_user_email_draft", { body }]], said: WORDS[language].mailReady });
});

test("an answer that the page refuses is not called saved, and the question stays", async () => {
  const call = talk({ save_answer: { error: "The person has not said that." } });
  call.greet();
  await call.hear("It went well for everybody");
  const { said } = await call.hear("yes");
  // The refusal text from the page is spoken as it is in the place where “Saved.” would stand, and
  // the same question follows again. It is therefore not counted as answered.
  expect(said).toBe("The person has not said that. What came of moving the warehouse?");
});

test("whoever speaks on before she has answered, or pauses in mid-sentence, is understood as a whole", async () => {
  const call = talk();
  call.greet();
  await call.hear("We cut the delivery time");
  // The flag joins the words to the sentence before, although that one could stand alone and was
  // already read back. The earlier, shorter text is replaced.
  expect((await call.hear("by two days", true)).waiting).toBe("We cut the delivery time by two days.");
  await call.hear("no");
  // The sentence breaks off after “of”. She asks the person to go on and offers no fragment for
  // saving.
  expect((await call.hear("We moved everything with the help of")).said).toBe("Go on.");
  // The rest is joined on without the flag, because the unfinished sentence was being kept for it.
  expect((await call.hear("three lorries")).waiting).toBe("We moved everything with the help of three lorries.");
});

const RESUMES = [
  { id: "d1", title: "Ada Brook – Resume", kind: "recruiter_resume", language: "en" },
  { id: "d2", title: "Ada Brook – ATS resume", kind: "ats_resume", language: "en" },
];
// Two resumes exist, so “my resume” alone does not say which is meant; the documents differ in
// their kind.
test("she shows the resume that is meant, and opens the editor for what she does not change herself", async () => {
  const call = talk({ list_resume_documents: { current: RESUMES } }, { questions: [] });
  expect((await call.hear("Show me my resume")).said).toContain("Which one?");
  // “for recruiters” is matched to the kind recruiter_resume, which only d1 has. The choice is
  // carried out at once, since showing a document changes nothing.
  expect((await call.hear("The one for recruiters")).used).toEqual([["open_resume_document", { documentId: "d1" }]]);
  // Overrides the default refusal, so in this conversation there is a draft to edit.
  const draft = talk({ inspect_resume_draft: { ok: true } }, { questions: [] });
  // She looks first whether there is a draft and opens the editor after that. The change itself is
  // left to the person, and the reply says so.
  expect(await draft.hear("Take my religion off the CV")).toMatchObject({
    used: [
      ["inspect_resume_draft", {}],
      ["open_resume_player", {}],
    ],
    said: WORDS.en.inEditor,
  });
});

// Both rows go through the same steps and differ in isChanged alone. Without changes by hand the
// draft may be rewritten on the spot; with them she says what the draft lacks and asks.
test.each([
  ["as she wrote it", false, [WORDS.en.onScreen, WORDS.en.waitsForPlace(1)]],
  [
    "changed by hand",
    true,
    [WORDS.en.onScreen, WORDS.en.waitsForPlace(1), WORDS.en.lacksNewest, WORDS.en.shallReplace],
  ],
])("a draft %s is shown with what was told since, or she says that it lacks it", async (_, isChanged, said) => {
  // German although the conversation is English, and not the default kind either. A new version
  // must therefore take kind and language from the draft that is there.
  const order = { kind: "recruiter_resume", language: "de" };
  const inspect_resume_draft = { ...order, isPreview: true, isChanged, answersWaiting: 1, documentText: "" };
  const call = talk({ inspect_resume_draft }, { saved: [...SAVED], questions: [] });
  // Asks to see the resume and keeps just the calls that write one, so other lookups do not
  // disturb the comparison.
  const written = async () =>
    (await call.hear("Show me my resume")).used.filter(([name]) => name === "prepare_resume_preview");
  // Nothing has been told or taken out yet, so showing the draft must not write it again.
  expect(await written()).toEqual([]);
  await call.hear("Please take out what I said about the vans");
  // With this yes the saved answers are newer than the draft, and that is what makes the next
  // request behave differently.
  await call.hear("yes");
  const shown = await call.hear("Show me my resume");
  expect(shown.said).toBe(said.join(" "));
  // The unchanged draft is written again before it is shown. For the one changed by hand the list
  // is empty, as rewriting would lose that work.
  expect(shown.used.filter(([name]) => name === "prepare_resume_preview")).toEqual(
    isChanged ? [] : [["prepare_resume_preview", order]],
  );
  const { used } = await call.hear("yes");
  // For the unchanged draft no question was open, so the yes leads to no call and at(-1) on the
  // empty list gives undefined.
  expect(used.at(-1)).toEqual(isChanged ? ["prepare_resume_preview", order] : undefined);
  // What was changed by hand goes with a yes only.
  const ordered = await call.hear("Write my resume");
  // The page keeps reporting the same isChanged, so the question about replacing comes up again
  // even after a yes just now: agreement counts for one writing.
  expect(ordered.said === WORDS.en.shallReplace).toBe(isChanged);
  // Number(true) is 1 and Number(false) is 0: one call after the question, and none where the
  // order had already been carried out.
  expect((await call.hear("yes")).used.length).toBe(Number(isChanged));
});

test("a yes to the usual offer to write takes the place of no draft that was changed by hand", async () => {
  // Here the draft matches the usual kind and language, so nothing but isChanged can hold the
  // writing back.
  const inspect_resume_draft = { kind: "ats_resume", language: "en", isPreview: true, isChanged: true };
  const call = talk({ inspect_resume_draft }, { questions: [] });
  await call.hear("I trained three new porters every year");
  expect((await call.hear("yes")).said).toContain(WORDS.en.shallWrite);
  // Agreeing to the offer to write says nothing about losing work done by hand. The first yes
  // therefore only leads to the question about replacing.
  expect(await call.hear("yes")).toMatchObject({
    said: WORDS.en.shallReplace,
    used: expect.not.arrayContaining([["prepare_resume_preview", expect.anything()]]),
  });
  // The second yes answers that question, and now the draft is written.
  expect((await call.hear("yes")).used.at(-1)?.[0]).toBe("prepare_resume_preview");
});

test.each<[LanguageCode, string, object[], string]>([
  ["en", "Show me the resume you tailored for Hartley's", RESUMES, "j2"],
  ["de", "Zeigen Sie mir den angepassten Lebenslauf", RESUMES, "j1"],
  ["th", "ขอดูเรซูเม่ที่ปรับตามงานหน่อยค่ะ", RESUMES, "j1"],
  ["en", "Let me see my resume", [], "j1"],
])("%s: to “%s” she opens the one beside its job", async (language, wish, current, jobId) => {
  // The first run is the one opened when the person names no job; “Hartley's” matches the company
  // of the second and leads to j2.
  const runs = [
    { jobId: "j1", title: "Baker", company: "Millstone" },
    { jobId: "j2", title: "Foreman", company: "Hartley's" },
  ];
  // In three rows ordinary resumes exist as well, and the word for a tailored one decides. In the
  // last row there are none, so a plain “my resume” leads to the tailored one too.
  const call = talk(
    { list_resume_documents: { current }, list_tailored_resumes: { runs } },
    { language, questions: [] },
  );
  const { used, said } = await call.hear(wish);
  expect(used.at(-1)).toEqual(["open_job_tailoring", { jobId }]);
  expect(said).toBe(WORDS[language].onScreen);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "does my cv say what year i first got my gas ticket", WORDS.en.inUpload("Gas Safe registered (renewed 2023)")],
  ["en", "does my cv say i have a diploma", WORDS.en.notInResume],
  ["de", "steht mein staplerschein im lebenslauf", WORDS.de.inUpload("Staplerschein")],
  ["th", "ในเรซูเม่พิมเขียนว่าอบรมปฐมพยาบาลปีไหนนะคะ ลืมแล้ว", WORDS.th.inUpload("อบรมปฐมพยาบาลเบื้องต้น พ.ศ. 2565")],
])("%s: “%s” is answered in the words of the resume that she was given", async (language, question, reply) => {
  // Two lines begin with “Gas”, but the question about the ticket has to find the registration and
  // not the checks. The answer quotes the whole line, year included, and for the diploma, which no
  // line mentions, she says so.
  const sourceResumeText = "Gas safety checks\nGas Safe registered (renewed 2023)\nStaplerschein\nอบรมปฐมพยาบาลเบื้องต้น พ.ศ. 2565";
  // evidenceTotal is repeated because this object takes the place of the default reply.
  const call = talk({ read_confirmed_evidence: { evidenceTotal: 2, sourceResumeText } }, { language, questions: [] });
  expect((await call.hear(question)).said).toBe(reply);
});

test("where nothing can be shown she offers to write, and any yes does it", async () => {
  const call = talk({}, { language: "de", questions: [] });
  // The default page has neither draft nor documents. The reply contains the offer, so the casual
  // “Jo, mach ma” can be taken as a yes to it.
  expect((await call.hear("Zeig mir meinen Lebenslauf")).said).toBe(WORDS.de.noResume);
  const { used } = await call.hear("Jo, mach ma");
  expect(used.at(-1)).toEqual(["prepare_resume_preview", { kind: "ats_resume", language: "de" }]);
});

test.each([
  [0, 3, WORDS.en.emptyDraft],
  [4, 3, WORDS.en.partDraft],
  [4, 0, WORDS.en.newDraft],
])(
  "of a draft with %i lines under its jobs, and %i to be confirmed, she says why",
  async (linesUnderJobs, linesToConfirm, reply) => {
    // The two counts in the tool's reply choose the sentence: no lines under the jobs gives the
    // empty draft, lines with some still to confirm the partial one, and lines with none to
    // confirm the plain news of a new draft.
    const call = talk({ prepare_resume_preview: { ok: true, linesUnderJobs, linesToConfirm } }, { questions: [] });
    expect((await call.hear("Write my resume")).said).toBe(reply);
  },
);

test.each([
  [0, "generator", "The page where you begin one is on your screen"],
  [3, "contact", "confirm there what is true"],
])("with %i statements a wish for a resume leads to the page %s", async (evidenceTotal, page, reply) => {
  // Writing is refused in both rows, and the number of statements tells why: with 0 there is
  // nothing to build on and a beginning has to be made, with 3 there is something that can be
  // confirmed.
  const refused = {
    prepare_resume_preview: { error: "Confirm something first." },
    read_confirmed_evidence: { evidenceTotal },
  };
  const { said, used } = await talk(refused, { questions: [] }).hear("Can you make me a CV?");
  // The refusal does not end the matter: the last call opens the page where the person can go on.
  expect(used.at(-1)).toEqual(["open_page", { page }]);
  expect(said).toContain(reply);
});

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "hiya its denise. ive put my cv on, its a bit thin", "at haddermoor i did all the meals for 46 residents, breakfast dinner and tea. me and two assistants"],
  ["de", "Hallo, Torsten hier. Lebenslauf ist drin, können anfangen", "Bei Quellbrandt mach ich den Wareneingang in der Frühschicht, 7 Leute, so 22 LKW am Tag"],
  ["th", "สวัสดีค่ะ แนนนะคะ ส่งเรซูเม่ให้แล้วค่ะ", "ที่ธารเงินพูนวัสดุแนนคีย์ใบกำกับภาษีเดือนละประมาณ 650 ใบค่ะ ทำคนเดียวเลย"],
])("%s: after “%s” she asks before she writes, and what is told then or with a draft open is an answer", async (language, greeting, told) => {
  const greeted = talk({}, { language });
  greeted.greet();
  expect(await greeted.hear(greeting)).toMatchObject({ used: [], said: WORDS[language].shallWrite });
  // The offer is still unanswered when the person starts telling. The sentence must be taken as an
  // answer and not be lost as an unclear reply to the offer.
  expect((await greeted.hear(told)).waiting).not.toBeNull();
  // The second conversation accepts the offer first, to show that telling works just as well once
  // a draft has been written.
  const drafted = talk({}, { language });
  drafted.greet();
  await drafted.hear(greeting);
  expect((await drafted.hear({ en: "yes", de: "ja", th: "ใช่" }[language])).used.at(-1)?.[0]).toBe("prepare_resume_preview");
  expect((await drafted.hear(told)).waiting).not.toBeNull();
});

test("a search keeps what was said before, and not the town that was too far", async () => {
  const call = talk({}, { questions: [] });
  await call.hear("I'm looking for a job as a cook in Leicester");
  const { used } = await call.hear("But these are all in Leeds. Is there anything nearer, mornings only?");
  // The second sentence names a town too, but as the one that is too far. Work and town come from
  // the first sentence, “mornings” is added from the second, and Leeds stays out of the search.
  expect(used).toEqual([["open_page", { page: "jobs", search: "cook mornings Leicester" }]]);
});

test("a meeting with her is booked by a press alone: a no takes its card away, and a goodbye reminds of it once", async () => {
  // Records the changes put to the person as cards, in order, so the last entry is what the page
  // was asked for most recently.
  const shown: object[] = [];
  const card = (change: object) => {
    shown.push(change);
    // A booking gets a promise that never settles, like a card that nobody has pressed yet. Taking
    // the card away has no start and is answered at once.
    return "start" in change ? new Promise(() => {}) : { ok: true };
  };
  const call = talk({ propose_odalie_meeting_action: card }, { questions: [] });
  expect((await call.hear("When are you free for a talk?")).said).toContain("Which one suits you?");
  // Not awaited on purpose: the booking inside never gets a reply, and waiting for this sentence
  // would block the test until it times out.
  void call.hear("at three, please");
  // Because of that the test has to poll until the card is there before it goes on. “At three” is
  // 15:00 in Berlin and so the 14:00 UTC slot.
  await vi.waitFor(() => expect(shown.at(-1)).toMatchObject({ action: "book", start: TUESDAY[1] }));
  // The conversation goes on while the card is open. This goodbye brings a reminder that the
  // meeting is not confirmed.
  expect((await call.hear("Thanks, goodbye!")).said).toContain("not confirmed yet");
  expect((await call.hear("No, leave it")).said).toContain("Nothing was changed.");
  // The no is passed on to the page as a withdrawal, so the card does not stay there to be pressed
  // later.
  expect(shown.at(-1)).toEqual({ action: "withdraw" });
  // With the card gone nothing is left to remind of, and the second goodbye ends the call
  // directly.
  expect((await call.hear("Goodbye")).used).toEqual([["end_call", {}]]);
});
