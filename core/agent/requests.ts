// Plain requests and what she does about them. The first row whose words fit is carried out.
import { z } from "zod";
import type { LanguageCode } from "../text/language";
import {
  asHeard,
  assist,
  awaitPress,
  bookings,
  chooseDesign,
  type Desk,
  freeTimes,
  list,
  nextMeeting,
  openResume,
  propose,
  readDraft,
  resumeList,
  sectionOf,
  simply,
  space,
  type Topic,
  tailoredRuns,
  within,
  withLine,
} from "./errands";
import { type Occasion, readReply, type Talk } from "./talk";
import { spokenTime } from "./when";
import { WORDS } from "./words";

/**
 * One row of the table: a pattern for each language and the errand that follows from it. The
 * languages may count and order their groups differently, so an errand that reads its objects has
 * to cope with the shape of each pattern, not just the English one.
 */
interface Request {
  /** What the groups catch is the request's object. */
  heard: Readonly<Record<LanguageCode, RegExp>>;
  /**
   * Objects come in the order of the pattern's groups, trimmed. A group on a branch that was not
   * taken arrives as undefined despite the type, which is why the errands use `find(Boolean)` or a
   * default of "".
   */
  carryOut(desk: Desk, ...objects: string[]): Promise<void>;
}

/**
 * The first alternative must be the whole text, the others may stand anywhere in it. So "that"
 * alone means the call and "a summary of this" does too, while "that idea" does not.
 */
const ABOUT_CALL = /^(?:that|this|it)$|talked about|summary|answers|besprochen|zusammenfassung|antworten|สรุป|คำตอบ/;

/**
 * Tells more from less for the margin and spacing rows. There is no boundary at the end, so
 * "breitere" and "größere" count as well. Thai stands outside the group because `\b` knows only
 * Latin word characters and would not find an edge beside Thai script.
 */
const MORE = /\b(?:more|wider|bigger|larger|increase|mehr|breiter|größer)|เพิ่ม/;

/**
 * Order matters: a narrow row has to stand above a wider one that fits the same words. "Show my
 * tailored resume" also fits the row that opens a resume, and "rewrite my resume" also fits the
 * one that rephrases a passage. The patterns are in lower case without the `i` flag, so what is
 * matched must be lower-cased already. None has the `g` flag either, so `exec` keeps no position
 * from one remark to the next.
 */
const REQUESTS: readonly Request[] = [
  {
    heard: {
      en: /^(?:that's worse )?(?:undo|(?:take|bring|put|change) (?:that|it) back|go back|revert)(?: (?:that|it|please|the last change|how it was|to how it was))?$|^(?:that's|that was|it was) (?:worse|better before)$/,
      de: /^(?:rückgängig|(?:mach|nimm|nehmen|machen)\S*(?: sie)? (?:das|es) (?:wieder )?(?:zurück|rückgängig)|(?:das |es )(?:wieder )?(?:zurücknehmen|rückgängig machen)|vorher war es besser)/,
      th: /^(?:เลิกทำ|ย้อนกลับ)/,
    },
    carryOut: simply("undo_resume_change", {}, "undone"),
  },
  {
    heard: { en: /^(?:redo|do it again|bring it forward)\b/, de: /^(?:wiederherstellen|doch wieder)/, th: /^ทำซ้ำ/ },
    carryOut: simply("redo_resume_change", {}),
  },
  {
    heard: {
      en: /^(?:restore|go back to|bring back) (?:the |my )?(?:original|first version)/,
      de: /^(?:(?:zurück )?zum original|(?:stell\S*|hol\S*)(?: sie)? das original)/,
      th: /(?:คืนค่า|กลับไปเป็น)ต้นฉบับ/,
    },
    carryOut: simply("restore_original_resume", {}, "restored"),
  },
  {
    heard: {
      en: /^(?:download|give me|export|get|save|make|send(?: me)?|i need|i want|can i (?:have|get))\b.*\bpdf\b|^(?:download|print) (?:it|the draft|my (?:resume|cv))$/,
      de: /^(?:(?:das|es|die|den|eine|meinen|mir) .*)?\bpdf\b.*(?:herunterladen|laden|geben|haben|schicken|senden|bekommen)$|^(?:gib|geben|lad|schick)\S* .*\bpdf\b/,
      th: /^(?:ดาวน์โหลด|ไฟล์|เอา).*pdf|^pdf/,
    },
    carryOut: simply("download_resume_pdf", {}, "downloaded"),
  },
  {
    heard: {
      en: /^(?:save|keep|store|approve)(?: and save)? (?:it|that|this|(?:the |my |this )?(?:draft|resume|cv|version|changes))(?: like that| as it is)?$/,
      de: /^(?:(?:das|es|(?:den |meinen )?(?:entwurf|lebenslauf)) speichern|speicher\S*(?: sie)? (?:das|es|(?:den|meinen) (?:entwurf|lebenslauf)))$/,
      th: /^บันทึก(?:ร่าง|เรซูเม่)/,
    },
    carryOut: simply("request_resume_save", {}, "approve"),
  },
  {
    heard: {
      en: /^(?:show|open)(?: me)? (?:(?:the |my )?(?:draft|preview)\b|(?:it|that) again$)/,
      de: /^(?:zeig|öffne)\S*(?: sie)?(?: mir)? (?:den |meinen |die )?(?:entwurf|vorschau)/,
      th: /^(?:แสดง|เปิด)ร่าง/,
    },
    carryOut: simply("open_resume_player", {}, "onScreen"),
  },
  {
    heard: {
      en: /^(?:close|hide) (?:the )?(?:designs?|templates?)(?: .{0,12})?$/,
      de: /^(?:schließ\S*|versteck\S*)(?: sie)? die (?:designs|vorlagen)|^designs schließen/,
      th: /^ปิด(?:แบบ|เทมเพลต)/,
    },
    carryOut: simply("close_resume_template_dialog", {}),
  },
  {
    heard: {
      en: /^(?:close|hide|put away) (?:it|that|the draft|the preview|my resume|the resume|the player)$|^put (?:it|that) away$/,
      de: /^(?:schließ\S*|versteck\S*)(?: sie)? (?:es|das|den entwurf|die vorschau)|^entwurf schließen/,
      th: /^(?:ปิด|ซ่อน)(?:ร่าง|เรซูเม่)/,
    },
    carryOut: simply("close_resume_player", {}, "hidden"),
  },
  {
    heard: {
      en: /^(?:show|open|go to)(?: me)? (?:my |the )?(?:account|settings|account settings)\b|^(?:how do i |where (?:do|can) i )?change my (?:password|e-?mail(?: address)?|language)$/,
      de: /^(?:zeig|öffne)\S*(?: sie)?(?: mir)? (?:mein |die |meine )?(?:konto|einstellungen)|^(?:wie (?:kann ich|ändere ich) |wo (?:kann ich|ändere ich) )?mein passwort(?: ändern)?$/,
      th: /^(?:แสดง|เปิด)(?:บัญชี|การตั้งค่า)/,
    },
    carryOut: simply("open_account_settings", {}, "onScreen"),
  },
  {
    heard: {
      en: /^(?:show|open|go to|see|where are|where (?:do|can) i (?:find|see))(?: me)? (?:all )?(?:my |the )?(?:documents|deliverables|files)\b/,
      de: /^(?:zeig|öffne|wo (?:sind|finde ich))\S*(?: sie)?(?: mir)? (?:alle )?(?:meine |die )?(?:dokumente|unterlagen)|^(?:mir )?(?:alle )?meine (?:dokumente|unterlagen) (?:zeigen|sehen|öffnen)$/,
      th: /^(?:แสดง|เปิด)เอกสาร/,
    },
    carryOut: simply("open_documents", {}, "onScreen"),
  },
  {
    heard: {
      en: /^(?:(?:re)?write (?:all )?my (?:resumes?|cvs?) (?:again|anew|with (?:my answers|that|it|this))|rewrite (?:all )?my (?:resumes?|cvs?))/,
      de: /^(?:schreib\S*)(?: sie)? (?:alle )?mein(?:e|en) leben(?:släufe|slauf) neu|^(?:alle )?(?:den|meine?n?) lebensl(?:auf|äufe) neu schreiben$/,
      th: /^เขียนเรซูเม่(?:ทั้งหมด)?ใหม่/,
    },
    carryOut: simply("propose_rewrite", {}, "offered"),
  },
  {
    heard: {
      en: /^(?:cancel|forget|call off)\b.*\b(?:meeting|appointment|call)\b/,
      de: /^(?:(?:mein|unser|den|das)\S* )*(?:nächste\S* )?(?:termin|treffen) (?:.* )?(?:absagen|stornieren)$|^(?:sag|stornier)\S* .*(?:termin|treffen)/,
      th: /^ยกเลิก.*(?:นัด|ประชุม)/,
    },
    // The errand itself calls no cancelling tool. It finds the meeting, asks, and hands the action
    // with its booking id to `awaitPress`.
    async carryOut(desk) {
      // Looked up before she asks, so that the question concerns a definite booking. If the lookup
      // throws, nothing is asked and nothing is handed on.
      const bookingId = await nextMeeting(desk);
      desk.say(desk.words.confirmCancel);
      // The id found above goes along with the action, so the press concerns that booking and no
      // second lookup is made here.
      await awaitPress(desk, { action: "cancel", bookingId });
    },
  },
  {
    heard: {
      en: /^(?:move|reschedule|change|postpone)\b.*\b(?:meeting|appointment)\b|^i can't (?:make|come to) (?:my|our|the) (?:meeting|appointment)\b/,
      de: /^(?:(?:mein|unser|den|das)\S* )*(?:nächste\S* )?(?:termin|treffen) (?:.* )?(?:verschieben|verlegen)$|^(?:verschieb|verleg)\S* .*(?:termin|treffen)/,
      th: /^เลื่อน.*(?:นัด|ประชุม)/,
    },
    // Moving and booking share one errand and differ in this word alone. The pattern has no
    // groups, so a day named in the sentence is not passed as an object; it is still there in
    // `desk.said`.
    carryOut: (desk) => propose(desk, "reschedule"),
  },
  {
    heard: {
      en: /^(?:book|schedule|arrange|make|set up)(?: me)? (?:a|an|another|the next) (?:\S+ )?(?:meeting|appointment|call)\b|^(?:put|pencil) me (?:down|in) for\b|^book (?:it|that|one|me|us|the|today|tomorrow|on|at|for|\S+day)\b|^(?:(?:can|could|shall) (?:we|i) )?(?:talk|speak|meet|call)\b.*\b(?:tomorrow|next week|(?:mon|tues|wednes|thurs|fri|satur|sun)day)\b/,
      de: /^buch\S*(?: sie)? (?:das|ihn|es)$|^(?:gerne? )?(?:(?:ein|noch ein|den nächsten)\S* )(?:termin|treffen) (?:.* )?(?:buchen|vereinbaren|machen|ausmachen)$|^(?:buch|vereinbar)\S* .*(?:termin|treffen)|^(?:wir )?(?:am |nächste woche|(?:über)?morgen)\S*(?: \S+){0,4} (?:reden|sprechen|telefonieren|treffen)$/,
      th: /^(?:วัน|พรุ่งนี้).*คุยกัน|^จอง.*(?:นัด|ประชุม|วัน|พรุ่งนี้)|^นัด(?:คุณ|กับคุณ|คุย|ประชุมวัน|วัน|พรุ่งนี้)/,
    },
    // As with moving, the pattern catches nothing: "book tomorrow" and "can we talk on monday"
    // both arrive here with the desk alone.
    carryOut: (desk) => propose(desk, "book"),
  },
  {
    heard: {
      en: /^(?:when are you free|when can we (?:meet|talk)|(?:what|which|any) (?:times|slots) (?:are )?(?:free|available|open)|are you free)\b/,
      de: /^(?:wann (?:sind sie|bist du|können wir|haben sie zeit|hast du zeit)|(?:sind sie|bist du) .*frei|welche (?:zeiten|termine) sind frei)/,
      th: /ว่าง(?:เมื่อไร|ไหม|วัน)/,
    },
    // Looks up the free times, keeps them on the topic and then speaks them.
    async carryOut(desk) {
      const { language, timeZone } = desk.occasion;
      // The topic belongs to the caller and outlives this desk, so a later remark can refer to the
      // times just offered. It holds the slots as they came, not the spoken wording, and an empty
      // result replaces an older list too.
      desk.topic.times = await freeTimes(desk);
      const times = desk.topic.times.map((slot) => spokenTime(slot, language, timeZone));
      // An empty list has a sentence of its own, so `list` is not called with nothing to join.
      desk.say(times.length ? desk.words.times(list(times)) : desk.words.noTimes);
    },
  },
  {
    heard: {
      en: /^(?:what|which|when|list|show)(?: (?:me|are|is|all|my|our|the|next))* (?:meetings?|appointments?)\b|^do (?:i|we) have (?:a|an|any) (?:meetings?|appointments?)\b/,
      de: /^(?:welche|wann (?:ist|sind)|zeig\S*|hab(?:e ich|en wir))(?: (?:sie|mir|alle|meine?n?|unsere?|einen|der|die|nächste[rn]?))* (?:termine?|treffen)/,
      th: /(?:มีนัด|นัดของฉัน|ดูนัด)/,
    },
    // Reads the booked meetings and speaks their times; nothing is kept on the topic, unlike with
    // the free times above.
    async carryOut({ use, say, words, occasion }) {
      const { language, timeZone } = occasion;
      const meetings = readReply(await use("list_odalie_meetings", {}), bookings).bookings;
      // A meeting is spoken in its own time zone where it has one. The zone of the conversation
      // steps in when that is null or left out.
      const times = meetings.map(({ starts_at, time_zone }) => spokenTime(starts_at, language, time_zone ?? timeZone));
      say(times.length ? words.meetings(list(times)) : words.noMeetings);
    },
  },
  {
    heard: {
      en: /^(?:what do you know about me|what (?:have|did) i confirm(?:ed)?|(?:read|show)(?: me)? my evidence|how much (?:have i|evidence))/,
      de: /^(?:was (?:wissen sie|weißt du) über mich|was habe ich bestätigt|(?:lies|zeig)\S* .*nachweise)/,
      th: /(?:รู้อะไรเกี่ยวกับฉัน|ยืนยันอะไร|หลักฐานของฉัน)/,
    },
    // Says how much has been confirmed and quotes one claim as a sample.
    async carryOut({ use, say, words }) {
      // A claim may be null or absent, so a card without one does not fail the schema.
      const evidence = z.object({
        evidenceTotal: z.number(),
        evidence: z.array(z.object({ claim: z.string().nullish() })),
      });
      // The limit of 1 keeps the reply short, as one sample is enough. The count must therefore
      // come from `evidenceTotal`: with 12 confirmed, `cards` would still hold at most one.
      const { evidenceTotal, evidence: cards } = readReply(
        await use("read_confirmed_evidence", { limit: 1 }),
        evidence,
      );
      // The second text is "" when there is no card or its claim is empty of a value, so the total
      // is still spoken, even when it is 0.
      say(words.confirmed(evidenceTotal), cards[0]?.claim ?? "");
    },
  },
  {
    heard: {
      en: /^(?:(?:what|how)(?:'s| is| was| does)?|show me|tell me|read me)?(?: ?(?:my|the))?(?: (?:latest|last|ats|resume|cv))* ?(?:score|check)(?: (?:say|like|again))?$|^how (?:good |well |strong )?is my (?:resume|cv)|\b(?:software|computer|system|machine)s? .*\bread my (?:resume|cv)$/,
      de: /^(?:(?:was|wie|welche\S*) (?:ist|war|hoch ist) )?(?:mein|der) (?:letzter? )?(?:wert|check|ats.*)$|^wie gut ist mein lebenslauf/,
      th: /^(?:คะแนน(?:ของฉัน|เรซูเม่|ats|เท่าไ\S*|$)|ผลตรวจ(?:ของฉัน|เรซูเม่|$)|เรซูเม่.*กี่คะแนน)/,
    },
    // Speaks the score of the current check, or says that there is none.
    async carryOut({ use, say, words }) {
      const tracking = z.object({ current: z.object({ score: z.number() }).nullable() });
      const { current } = readReply(await use("inspect_ats_tracking", {}), tracking);
      // Tests the check, not its score: a score of 0 is spoken as a score, and just a null
      // `current` counts as no check.
      say(current ? words.score(current.score) : words.noCheck);
    },
  },
  {
    heard: {
      en: /^(?:show|open|list|which|what)\b.*\btailored\b(?:.*?\b(?:for|at) (.+))?/,
      de: /^(?:zeig|öffne|welche)\S*\b.*angepasst\S*(?:.*?\b(?:für|bei) (.+))?/,
      th: /(?:แสดง|เปิด|ดู).*ปรับตามงาน(.*)/,
    },
    // Opens the job that a tailored resume belongs to. `job` is undefined when none was named, and
    // may be "" in Thai, where the group takes whatever follows; both mean the first run in the
    // list.
    async carryOut({ use, say, words }, job) {
      const { runs } = readReply(await use("list_tailored_resumes", {}), tailoredRuns);
      // Title and company are joined for the comparison, so "at" a company and "for" a position
      // are both found in one go. The first run that fits wins.
      const run = job ? runs.find(({ title, company }) => within(`${title} ${company}`, job)) : runs[0];
      // A named job that fits none of the existing runs is reported by its name. With no runs at
      // all she says so instead, even if a job was named.
      if (!run) return say(job && runs.length ? words.notFound(job) : words.noTailored);
      await use("open_job_tailoring", { jobId: run.jobId });
      say(words.onScreen);
    },
  },
  {
    heard: {
      // "Choose the second one" answers what she asked, and so does a name alone.
      en: /^(?:use|take|choose|select|apply) (?:the )?(?:(?:design|template) (.+)|(?!.*\bone$)(.+?) (?:design|template))$/,
      de: /^(?:nimm|nehmen|wähl\S*|verwend\S*)(?: sie)? (?:(?:das )?design|(?:die )?vorlage) (.+)$/,
      th: /^(?:ใช้|เลือก)แบบ\s*(.+)/,
    },
    // The name stands before or after the noun, each in a group of its own. "Use the modern
    // design" gives undefined and "modern", and `find` picks "modern".
    carryOut: (desk, ...name) => chooseDesign(desk, name.find(Boolean)),
  },
  {
    heard: {
      en: /^(?:show|open|list|see|change|which|what)(?: (?:me|other|the|my|all|your))* (?:designs?|templates?)\b|^make it look (?:nicer|better|different)$/,
      de: /^(?:zeig|öffne|welche)\S*\b.*(?:designs?|vorlagen)/,
      th: /(?:แสดง|เปิด|ดู|มี)(?:แบบ|เทมเพลต)/,
    },
    // The same errand without a name, for wishes to see the designs or to have another look: the
    // second argument is then undefined.
    carryOut: (desk) => chooseDesign(desk),
  },
  {
    heard: {
      en: /^(?:which|what|list|how many)\b.*\b(?:resumes|cvs)\b|^(?:if |is |are )my (?:resumes?|cvs?) .*\b(?:finished|ready|done)\b/,
      de: /^(?:welche|wie viele)\b.*lebensläufe|^(?:ob |ist |sind )?meine? leben(?:slauf|släufe) .*fertig/,
      th: /มีเรซูเม่(?:อะไร|กี่)|^เรซูเม่.*เสร็จ/,
    },
    // Answers with the titles in `current`. "Is my resume ready" comes here as well and gets the
    // same list, as no state of a single resume is read.
    async carryOut({ use, say, words }) {
      const { current } = readReply(await use("list_resume_documents", {}), resumeList);
      say(current.length ? words.resumes(list(current.map(({ title }) => title))) : words.noResume);
    },
  },
  {
    heard: {
      en: /^(?:let me )?(?:show|open|edit|change|see|view|look at|pull up|bring up)(?: me)? (?:what )?(?:my |the )?(?:latest |current |last )?(.*?)\s?(?:resume|cv)(?: looks like| up)?$/,
      de: /^(?:zeig|öffne|bearbeit)\S*(?: sie)?(?: mir)?(?: mal)? (?:meinen |den )?(?:letzten |aktuellen )?(.*?)\s?lebenslauf$|^(?:mir )?(?:mal )?(?:gerne? )?(?:meinen |den )(.*?)\s?lebenslauf (?:mal )?(?:zeigen|öffnen|sehen|ansehen|anschauen|bearbeiten)$/,
      th: /^(?:แสดง|เปิด|แก้|ดู)เรซูเม่(.*)/,
    },
    // The group can match nothing: "show my resume" catches "", which `find(Boolean)` turns into
    // undefined, while "show my german resume" passes "german". German has two word orders and so
    // two groups.
    carryOut: (desk, ...wanted) => openResume(desk, wanted.find(Boolean)),
  },
  {
    heard: {
      en: /^(?:write|make|prepare|create|generate)(?: me)? (?:a |an |my |the )?(?:new )?(.*?)\s?(?:resume|cv)\b/,
      de: /^(?:schreib|erstell|mach)\S*(?: sie)?(?: mir)? (?:einen |meinen |den )?(?:neuen )?(.*?)\s?lebenslauf/,
      th: /^(?:เขียน|สร้าง|ทำ)เรซูเม่(.*)/,
    },
    // Prepares a new draft of one of two kinds. The caught words are not used; the kind is read
    // from the whole remark.
    async carryOut({ use, say, words, said }) {
      // The hint may follow the noun, where the group does not reach: "make a resume with a photo"
      // catches "", yet `said` holds "photo". Without such a word the kind is `ats_resume`.
      const isDesigned = /design|recruiter|people|photo|gestaltet|menschen|สวย/.test(said);
      await use("prepare_resume_preview", { kind: isDesigned ? "recruiter_resume" : "ats_resume" });
      say(words.onScreen, words.newDraft);
    },
  },
  {
    heard: {
      en: /^(?:read|what(?:'s| is) in)(?: me)? (?:(?:my |the )?(?:draft|resume|cv)|it to me$)/,
      de: /^(?:lies|lesen|was steht in)\S*(?: sie)?(?: mir)? (?:meinen |den |meinem |dem )?(?:entwurf|lebenslauf)/,
      th: /^อ่าน(?:ร่าง|เรซูเม่)/,
    },
    // Names the sections in the order of the draft. Just the titles are spoken, not the text
    // beneath them.
    async carryOut(desk) {
      const { sections } = await readDraft(desk);
      desk.say(desk.words.sections(sections.map(({ title }) => title).join(", ")));
    },
  },
  {
    heard: {
      en: /^(?:delete|remove|drop) (?:the |my )?(.+?) section$/,
      de: /^(?:lösch|entfern)\S*(?: sie)? den abschnitt (.+)$/,
      th: /^ลบส่วน\s*(.+)/,
    },
    // The default "" stands in for a group that caught nothing, so `sectionOf` is given a string
    // in either case.
    async carryOut(desk, name = "") {
      // The tool takes an index, not a name. `sectionOf` is awaited within the arguments, so if it
      // throws, the deletion is never called.
      await desk.use("delete_resume_section", { sectionIndex: await sectionOf(desk, name) });
      desk.say(desk.words.draftOnly);
    },
  },
  {
    heard: {
      en: /^(?:rewrite|redo|write) (?:the |my )?(.+?) section(?: again)?$/,
      de: /^(?:schreib|formulier)\S*(?: sie)? den abschnitt (.+?)(?: neu)?$/,
      th: /^เขียนส่วน\s*(.+?)\s*ใหม่/,
    },
    // Works like the deletion above, by index. The lazy group leaves the closing word out of the
    // name: "schreib den abschnitt profil neu" passes "profil".
    async carryOut(desk, name = "") {
      await desk.use("rewrite_resume_section", { sectionIndex: await sectionOf(desk, name) });
      desk.say(desk.words.draftOnly);
    },
  },
  {
    heard: {
      en: /^(?:delete|remove|take out) (?:the )?(?:(?:line|bullet|sentence|point|item|bit|part)s? (?:about|with|on|that says) (.+)|((?:first|second|third|fourth|fifth|last) (?:line|bullet|sentence|point)\b.*))$/,
      de: /^(?:lösch|entfern|streich)\S*(?: sie)? (?:die|den) (?:(?:zeile|satz|punkt) (?:über|mit|zu) (.+)|((?:erste|zweite|dritte|vierte|fünfte|letzte)n? (?:zeile|satz|punkt)(?: .*)?))$|^(?:die|den) (.*(?:zeile|satz|punkt).*) (?:löschen|entfernen|streichen)$/,
      th: /^ลบ(?:บรรทัด(?:ที่)?(?:เกี่ยวกับ|มี)\s*(.+)|(บรรทัด(?:แรก|ที่|สุดท้าย).*))/,
    },
    // Lines are meant by content or by place, each in its own group: "delete the line about sales"
    // passes "sales", "remove the second bullet" passes "second bullet". `withLine` receives those
    // words and calls back with a path.
    carryOut: (desk, ...what) =>
      withLine(desk, what.find(Boolean), async (path) => {
        // The tool is told the path alone; the words that were spoken serve to find it and go no
        // further.
        await desk.use("remove_resume_text", { path });
        desk.say(desk.words.draftOnly);
      }),
  },
  {
    heard: {
      en: /^(?:change|replace|correct) (.+?) (?:to|with|by|into) (.+)$/,
      de: /^(?:änder|ersetz)\S*(?: sie)? (.+?) (?:in|durch|zu) (.+)$/,
      th: /^เปลี่ยน\s*(.+?)\s*เป็น\s*(.+)/,
    },
    // Replaces words inside one field of the draft and leaves the rest of that field as it was.
    // The first field that fits is taken, and in it the first occurrence.
    async carryOut(desk, before = "", after = "") {
      const { fields } = await readDraft(desk);
      const field = fields.find(({ value }) => within(value, before));
      // She repeats the words by way of `asHeard`, since `before` was cut from the text that the
      // patterns run on. Nothing has been edited at this point.
      if (!field) return desk.say(desk.words.notFound(asHeard(before, desk.heard)));
      // The place is sought in a lower-cased copy but used to cut the original, so the capitals
      // around it survive.
      const at = field.value.toLowerCase().indexOf(before);
      // With "Led Sales team" and "sales", `at` is 4: "Led " stays, the new words follow, and "
      // team" is taken from 4 + 5 = 9 on.
      const text = field.value.slice(0, at) + asHeard(after, desk.heard) + field.value.slice(at + before.length);
      // The whole text of the field is sent, not just the changed words, hence the joining above.
      await desk.use("edit_resume_draft", { path: field.path, text });
      desk.say(desk.words.draftOnly);
    },
  },
  {
    heard: {
      en: /^make (?:that|it|this|(?:the |my )?(.+?))(?: a (?:bit|little))? (?:shorter|briefer)$|^shorten (?:that|it|this|(?:the |my )?(.+))$/,
      de: /^(?:mach\S*(?: sie)? (?:das|es|(?:die |den )?(.+?)) kürzer|kürz\S*(?: sie)? (?:das|es|(?:die |den )?(.+))|(?:das|es|(?:die |den )(.+?)) (?:kürzer machen|kürzen))$/,
      th: /^ทำ(.*)ให้สั้นลง/,
    },
    // "Make it shorter" and "shorten it" catch nothing, so the target is undefined and left to
    // `assist`. "Shorten my summary" passes "summary" from the second group.
    carryOut: (desk, ...what) => assist(desk, "shorter", what.find(Boolean)),
  },
  {
    heard: {
      en: /^make (?:that|it|this|(?:the |my )?(.+?))(?: sound)?(?: a (?:bit|little))? (?:stronger|better)$/,
      de: /^mach\S*(?: sie)? (?:das|es|(?:die |den )?(.+?)) (?:stärker|besser)$/,
      th: /^ทำ(.*)ให้(?:หนักแน่น|ดีขึ้น)/,
    },
    // One group in each language, so no search among them is needed. "Make the summary sound
    // stronger" passes "summary", without "sound"; "make it better" passes undefined.
    carryOut: (desk, what) => assist(desk, "stronger", what),
  },
  {
    heard: {
      en: /^make (?:that|it|this|(?:the |my )?(.+?)) (?:plainer|simpler|easier)$/,
      de: /^mach\S*(?: sie)? (?:das|es|(?:die |den )?(.+?)) (?:einfacher|schlichter)$/,
      th: /^ทำ(.*)ให้(?:ง่าย|เรียบ)/,
    },
    // Same path as for a stronger wording, with another kind of help. The Thai group may be ""
    // rather than undefined when no passage is named.
    carryOut: (desk, what) => assist(desk, "plainer", what),
  },
  {
    heard: {
      en: /^(?:fix|correct|check) (?:the )?(?:spelling|grammar|mistakes|typos)(?: (?:in|of) (?:that|it|(?:the |my )?(.+)))?$/,
      de: /^(?:korrigier|verbesser|prüf)\S*(?: sie)? die (?:rechtschreibung|grammatik|fehler)(?: in (?:der |dem )?(.+))?$/,
      th: /^แก้คำผิด(.*)/,
    },
    // The place is optional: "fix the typos in my summary" passes "summary", while "fix the
    // spelling" passes undefined.
    carryOut: (desk, what) => assist(desk, "fix", what),
  },
  {
    heard: {
      en: /^(?:rephrase|reword|rewrite) (?:that|it|this|(?:the |my )?(.+))$/,
      de: /^formulier\S*(?: sie)? (?:das|es|(?:die |den )?(.+?)) (?:um|neu)$/,
      th: /^เรียบเรียง(.*)ใหม่/,
    },
    // "Rewrite my resume" and "rewrite the … section" have been caught by rows further up, so this
    // must stay below them; otherwise "resume" would be treated as a passage.
    carryOut: (desk, what) => assist(desk, "rewrite", what),
  },
  {
    heard: {
      en: /^write (?:me )?(?:a |an |the |my )?(?:new )?(summary|profile|headline|introduction)\b(.*)$/,
      de: /^schreib\S*(?: sie)?(?: mir)? (?:ein |eine |das |die )?(?:neue[sn]? )?(profil|zusammenfassung|überschrift)\b(.*)$/,
      th: /^เขียน(สรุป|โปรไฟล์)(.*)/,
    },
    // The part to be written is found like a line, through `withLine`; what follows it becomes the
    // instruction. "Write a summary about sales" gives "summary" and "about sales".
    carryOut: (desk, what, instruction) =>
      withLine(desk, what, async (path) => {
        // When nothing follows the part, the instruction is "" and is passed all the same.
        await desk.use("generate_resume_text", { path, instruction: instruction?.trim() });
        desk.say(desk.words.draftOnly);
      }),
  },
  {
    heard: {
      en: /^(?:(?:more|less|wider|narrower|bigger|smaller|larger) (?:page )?margins?|make the (?:page )?margins? (?:wider|narrower|bigger|smaller|larger))$/,
      de: /^(?:(?:mehr|weniger|breitere[rn]?|schmalere[rn]?|größere[rn]?|kleinere[rn]?) (?:seiten)?r[aä]nd(?:er)?|mach\S*(?: sie)? d(?:ie|en) r[aä]nd(?:er)? (?:breiter|schmaler|größer|kleiner))$/,
      th: /^(?:เพิ่ม|ลด)ขอบ/,
    },
    // The pattern lets through just words of more or of less, so whatever `MORE` does not find
    // means less: "wider margins" gives true, "narrower margins" false. A new word for more has to
    // be added in both places.
    carryOut: (desk) => space(desk, "pageMargin", MORE.test(desk.said)),
  },
  {
    heard: {
      en: /^(?:more|less|increase|decrease|reduce)(?: the)? space between (?:the )?sections$/,
      de: /^(?:mehr|weniger) (?:platz|abstand) zwischen den abschnitten$/,
      th: /^(?:เพิ่ม|ลด)ช่องว่างระหว่างส่วน/,
    },
    // Same test of direction, for the gap between sections: "reduce the space between sections"
    // gives false.
    carryOut: (desk) => space(desk, "sectionGap", MORE.test(desk.said)),
  },
  {
    heard: {
      en: /^(?:more|less|increase|decrease|reduce)(?: the)? (?:space between (?:the )?lines|line (?:spacing|height))$/,
      de: /^(?:mehr|weniger) (?:zeilenabstand|(?:platz|abstand) zwischen den zeilen)$/,
      th: /^(?:เพิ่ม|ลด)ระยะบรรทัด/,
    },
    // "More line spacing" and "more space between lines" are one wish, and both give true here.
    carryOut: (desk) => space(desk, "lineHeight", MORE.test(desk.said)),
  },
  {
    heard: {
      en: /^(?:(?:e-?mail|mail|send) me(?: an? e-?mail (?:with|about))?|(?:write|draft)(?: me)? an? e-?mail (?:with|about)) (.+)$|^put (that|this|it|.+) in an e-?mail$/,
      de: /^(?:schick|send|mail)\S*(?: sie)? mir (.+)$|^schreib\S*(?: sie)? mir eine e-?mail (?:mit|über) (.+)$/,
      th: /^ส่ง(?:อีเมล)?(.+)ให้ฉัน/,
    },
    // Prepares an e-mail draft whose body is the open questions, an account of the call, or the
    // person's own words, tried in that order.
    async carryOut({ use, say, words, occasion }, one = "", other = "") {
      // The defaults make an unused group "", so `||` is needed: `??` would keep the empty first
      // one and lose the second.
      const what = one || other;
      const open = occasion.questions.filter(({ done }) => !done).map(({ question }) => `- ${question}`);
      // Each entry ends with a line break of its own, so that joining leaves a blank line between
      // one answer and the next question. Whether a question is done plays no part here; having an
      // answer does.
      const told = occasion.questions.flatMap(({ question, answer }) => (answer ? `${question}\n${answer}\n` : []));
      // A mention of questions wins over the call, but not when none is open: the wish then falls
      // through to the next choice instead of giving an empty body.
      const isAboutQuestions = /questions?|fragen|คำถาม/.test(what) && open.length > 0;
      // The call needs at least one answer or open question to tell of. Before anything was asked,
      // "email me that" has the body "That".
      const isAboutCall = ABOUT_CALL.test(what) && told.length + open.length > 0;
      // For a note dictated on the spot: "email me call the bank" becomes "Call the bank".
      const own = what.charAt(0).toUpperCase() + what.slice(1);
      const body = isAboutQuestions ? open.join("\n") : isAboutCall ? [...told, ...open].join("\n") : own;
      await use("prepare_user_email_draft", { subject: words.mailSubject, body });
      say(words.mailReady);
    },
  },
  {
    heard: {
      en: /^(?:search (?:for|my \S+ for)|look (?:for|up)|find) (?!me )(.+)$|^(?:where do i mention|(?:what )?(?:did|have) i (?:say|said|mention|write|written)(?: (?:anything|something))?(?: about)?) (.+)$/,
      de: /^such\S*(?: sie)?(?: nach)? (?!mir )(.+)$|^(?:wo steht|habe ich etwas über|was habe ich über) (.+?)(?: geschrieben| gesagt)?$/,
      th: /^(?:ค้นหา|หา(?!งาน))\s*(.+)/,
    },
    // Searches for what was named and quotes the first match.
    async carryOut({ use, say, words }, one, other) {
      // Here an unused group is still undefined, so `??` is enough to reach the second one.
      const query = one ?? other ?? "";
      const search = z.object({ matches: z.array(z.object({ excerpt: z.string() })) });
      const { matches } = readReply(await use("search_evidence_workspace", { query }), search);
      const [first] = matches;
      // The number covers all matches, but just the first is quoted, cut down to the passage
      // around the query.
      say(first ? words.found(matches.length, aroundOf(first.excerpt, query)) : words.notFound(query));
    },
  },
  {
    heard: {
      en: /^(?:(?:press|push)(?: on)? the|(?:click|tap)(?: on)?(?: the)?) (.+?)(?: button| link)?$/,
      de: /^(?:drück|klick)\S*(?: sie)?(?: auf)? (?:den |die |das )?(?:knopf |schaltfläche )?(.+)$/,
      th: /^(?:กด|คลิก)(?:ปุ่ม)?\s*(.+)/,
    },
    // Presses a control on the page by its spoken name.
    async carryOut({ use, say, words }, name = "") {
      const screen = z.object({
        snapshotId: z.string(),
        controls: z.array(z.object({ id: z.string(), name: z.string() })),
      });
      // The controls and the snapshot come from one reply and belong together: the click below
      // names both, so the id must not be carried over from another look at the page.
      const { snapshotId, controls } = readReply(await use("inspect_evidence_browser", {}), screen);
      // The first control whose name fits is taken, in the order of the reply. Without one she
      // says so and nothing is clicked.
      const control = controls.find((one) => within(one.name, name));
      if (!control) return say(words.notFound(name));
      await use("browser_use_action", { snapshotId, targetId: control.id, action: "click" });
      say(words.done);
    },
  },
  {
    heard: {
      en: /^(?:what(?:'s| is| do you see) on (?:my|the) screen|look at (?:my|the) screen|what am i looking at)/,
      de: /^(?:was (?:ist|steht|siehst du|sehen sie) auf (?:meinem|dem) bildschirm|(?:schau|sieh)\S* .*bildschirm)/,
      th: /(?:บนหน้าจอมีอะไร|ดูหน้าจอ)/,
    },
    // Speaks the description in the reply as it stands; the words of the remark are not passed on.
    async carryOut({ use, say }) {
      say(readReply(await use("inspect_evidence_browser", {}), z.object({ visual: z.string() })).visual);
    },
  },
  {
    heard: {
      en: /^(?:help me (?:to |with )?|do (?:it|this) for me |show me how to )(.+)$/,
      de: /^(?:hilf|helfen)\S*(?: sie)? mir(?: bei| mit)? (.+)$/,
      th: /^(?:ช่วย)?ทำให้ฉัน(.+)/,
    },
    // The task is whatever follows the opening words, "my tax form" in "help me with my tax form",
    // and the reply is spoken unaltered. So wide a pattern belongs at the end, after the rows for
    // particular wishes.
    async carryOut({ use, say }, task) {
      say(readReply(await use("request_screen_assistance", { task }), z.object({ message: z.string() })).message);
    },
  },
];

/**
 * The most characters that are quoted from an excerpt.
 */
const EXCERPT = 160;

/** The words around what was found: an excerpt is a page long. */
function aroundOf(excerpt: string, query: string): string {
  // `indexOf` gives -1 when the query does not stand there literally; 0 then makes the quotation
  // begin at the start of the excerpt.
  const at = Math.max(0, excerpt.toLowerCase().indexOf(query.toLowerCase()));
  // Goes back to the nearer of the last line break and the last sentence end. In "Led sales. Ran
  // audits in 2020." with "audits", the match is at 15 and ". " at 9, so the start is 10. With
  // neither before it, -1 + 1 gives 0.
  const start = Math.max(excerpt.lastIndexOf("\n", at), excerpt.lastIndexOf(". ", at)) + 1;
  // Cuts to length first, then at the end of the line, so the quotation never runs into the next
  // line. The trim removes the space left over after a full stop.
  return (
    excerpt
      .slice(start, start + EXCERPT)
      .split("\n")[0]
      ?.trim() ?? ""
  );
}

/** Carries out what was asked for; false when it was no request that she knows. */
export async function carryOutRequest(
  { said, heard: text }: Pick<Desk, "said" | "heard">,
  occasion: Occasion,
  talk: Talk,
  topic: Topic,
): Promise<boolean> {
  const { language } = occasion;
  // Taken out before it is cleared below, since it is still needed at the end if no row fits.
  const { asks } = topic;
  // A question that waits for an answer holds for one remark. It is cleared before the errand
  // runs, because the errand may put a new one in its place, and clearing it afterwards would wipe
  // that out.
  topic.asks = undefined;
  for (const { heard, carryOut } of REQUESTS) {
    // Just the pattern of the conversation's language is tried; a request in another language is
    // not recognised here.
    const match = heard[language].exec(said);
    if (!match) continue;
    // The first entry is the whole match and is dropped. Unused groups stay in the list as
    // undefined, so that each object keeps its position.
    const objects = match.slice(1).map((object) => object?.trim());
    // The desk is made afresh for each request, with `topic` passed on as the same object so that
    // what an errand notes there lasts. Awaiting it means that true is returned after the work is
    // done, and that an error reaches the caller.
    await carryOut({ ...talk, topic, occasion, words: WORDS[language], said, heard: text }, ...objects);
    return true;
  }
  // A request goes before a waiting question: the remark is offered as an answer when no row has
  // fitted. Without such a question the result is false.
  return (await asks?.(said)) ?? false;
}
