/*
 * Holds the wording of a positioning brief in English, German and Thai. `briefOf` picks one set by
 * language code and decides which facts are told. It passes in values that are already cut, quoted
 * or listed, and the entries here only set them into a sentence. Whole sentences are kept per
 * language, not fragments, since word order and plurals differ between the three. There is no
 * shared state, so an entry depends on its arguments alone.
 */
import { ENGLISH_NAMES, type LanguageCode } from "../text/language";
import { oneOrMany, s } from "../text/plural";

/**
 * Looked up with free strings from the target, so a key may well be absent. `Partial` makes the
 * compiler treat each lookup as possibly undefined, and `briefOf` then shows nothing for it.
 */
type Choices = Partial<Record<string, string>>;

export interface BriefWords {
  /**
   * Zero years means that no number is to be told: either none was worked out or the person's own
   * text already counts them. Each language then needs a form without the number.
   */
  background(role: string, years: number): string;
  brings(terms: string, role: string): string;
  strongest(line: string): string;
  /**
   * One entry in a list of strengths, next to plain claims, so it ends without a full stop in all
   * three languages.
   */
  wanted(terms: string): string;
  measured(metric: string): string;
  hasResult: string;
  sized(scale: string): string;
  showsTerms(terms: string): string;
  /**
   * The reason given for a line when it has neither metric, result nor scale and shows no wanted
   * term. It is never joined to the other reasons.
   */
  onlyDuty: string;
  leads(line: string): string;
  owns(line: string): string;
  languages: Choices;
  /**
   * Labels only: `locationOf` puts a colon and the person's value after each of them.
   */
  place: Record<"residence" | "preferred" | "overlap" | "openTo", string>;
  workModels: Choices;
  authorization(words: string): string;
  /**
   * Known keys are `needs` and `not_needed`. Another value, or none, finds no sentence and is
   * dropped when the explanation is joined.
   */
  sponsorship: Choices;
  otherWork(role: string, latest: string): string;
  lacking(terms: string): string;
  noFigure: string;
  /**
   * Takes precedence over `emptyRole`: a job with neither dates nor lines is only reported as
   * undated.
   */
  undated(role: string): string;
  emptyRole(role: string): string;
  variants(role: string, others: string): string;
}

/**
 * Keyed by `LanguageCode`, so a language added there does not compile until it has a complete set
 * here.
 */
export const BRIEF_WORDS: Record<LanguageCode, BriefWords> = {
  en: {
    // The sentence brings its own full stop, which is why `briefOf` strips one from the end of the
    // name first. With 13 and "Buyer" it reads "13 years of work, most recently as Buyer."; with 0
    // it reads "Most recently Buyer."
    background: (role, years) =>
      years ? `${years} year${s(years)} of work, most recently as ${role}.` : `Most recently ${role}.`,
    brings: (terms, role) => `Brings ${terms}, which postings for ${role} ask for.`,
    strongest: (line) => `Lead with ${line}.`,
    wanted: (terms) => `Skills that the postings ask for: ${terms}`,
    // This and the next entries can stand side by side as one reason, so each must be a complete
    // sentence. A metric of "11 → 4" gives "It has a figure (11 → 4)."
    measured: (metric) => `It has a figure (${metric}).`,
    hasResult: "It says what changed.",
    sized: (scale) => `It shows the size of the work (${scale}).`,
    showsTerms: (terms) => `It shows ${terms}, which the postings ask for.`,
    onlyDuty: "It is confirmed, and would be stronger with a result.",
    leads: (line) => `You have led or guided others: ${line}.`,
    owns: (line) => `You owned work of your own: ${line}.`,
    languages: ENGLISH_NAMES,
    place: { residence: "Lives in", preferred: "Wants to work in", overlap: "Time-zone overlap", openTo: "Open to" },
    workModels: { remote: "Remote", hybrid: "Hybrid", onsite: "On-site" },
    authorization: (words) => `In your words: ${words}.`,
    sponsorship: { needs: "You need visa sponsorship.", not_needed: "You need no visa sponsorship." },
    otherWork: (role, latest) =>
      `None of your titles is close to ${role}. Expect to be asked why you are moving on from ${latest}.`,
    lacking: (terms) => `Postings often ask for ${terms}, which your confirmed facts do not show.`,
    noFigure: "No confirmed line measures a result.",
    undated: (role) => `${role} has no dates.`,
    emptyRole: (role) => `${role} has no confirmed line, so only its title and dates will be shown.`,
    variants: (role, others) =>
      `This brief is for ${role}. For ${others} other lines belong on top, so make a resume of its own.`,
  },
  de: {
    // German has no plural by a mere ending here, so both forms are handed over and the count
    // chooses between "Jahr" and "Jahre".
    background: (role, years) =>
      years
        ? `${years} ${oneOrMany(years, "Jahr", "Jahre")} Berufserfahrung, zuletzt als ${role}.`
        : `Zuletzt ${role}.`,
    // The verb is split around the terms ("Bringt … mit"), so the list cannot simply be appended
    // at the end.
    brings: (terms, role) => `Bringt ${terms} mit; danach fragen Anzeigen für ${role}.`,
    strongest: (line) => `Beginnen Sie mit ${line}.`,
    wanted: (terms) => `Kenntnisse, nach denen die Anzeigen fragen: ${terms}`,
    measured: (metric) => `Mit Zahl belegt (${metric}).`,
    hasResult: "Sagt, was sich verändert hat.",
    sized: (scale) => `Zeigt den Umfang der Arbeit (${scale}).`,
    showsTerms: (terms) => `Zeigt ${terms}; danach fragen die Anzeigen.`,
    onlyDuty: "Bestätigt, und mit einem Ergebnis noch stärker.",
    leads: (line) => `Sie haben geleitet oder angeleitet: ${line}.`,
    owns: (line) => `Sie hatten eigene Verantwortung: ${line}.`,
    languages: { en: "Englisch", de: "Deutsch", th: "Thai" },
    place: {
      residence: "Wohnort",
      preferred: "Gewünschter Arbeitsort",
      overlap: "Gemeinsame Arbeitszeit",
      openTo: "Offen für",
    },
    workModels: { remote: "Remote", hybrid: "Hybrid", onsite: "Vor Ort" },
    authorization: (words) => `In Ihren Worten: ${words}.`,
    sponsorship: {
      needs: "Sie brauchen Unterstützung beim Visum.",
      not_needed: "Sie brauchen keine Unterstützung beim Visum.",
    },
    otherWork: (role, latest) =>
      `Keine Ihrer Stationen liegt nahe an ${role}. Rechnen Sie mit der Frage, warum Sie von ${latest} wechseln.`,
    lacking: (terms) => `Anzeigen verlangen oft ${terms}; Ihre bestätigten Angaben zeigen das nicht.`,
    noFigure: "Keine bestätigte Zeile beziffert ein Ergebnis.",
    undated: (role) => `${role} hat keine Zeitangaben.`,
    emptyRole: (role) => `${role} hat keine bestätigte Zeile; es erscheinen nur Bezeichnung und Zeitangaben.`,
    variants: (role, others) =>
      `Diese Positionierung gilt für ${role}. Für ${others} gehören andere Zeilen nach oben; erstellen Sie dafür einen eigenen Lebenslauf.`,
  },
  th: {
    // Thai needs no plural form, and its sentences carry no full stop. The space that joins the
    // parts is all that separates them.
    background: (role, years) => (years ? `ประสบการณ์ทำงาน ${years} ปี ล่าสุดเป็น ${role}` : `ล่าสุดเป็น ${role}`),
    brings: (terms, role) => `มี ${terms} ซึ่งประกาศงาน ${role} ต้องการ`,
    strongest: (line) => `ควรเริ่มด้วย ${line}`,
    wanted: (terms) => `ทักษะที่ประกาศงานต้องการ: ${terms}`,
    measured: (metric) => `มีตัวเลขยืนยัน (${metric})`,
    hasResult: "บอกว่าอะไรเปลี่ยนไป",
    sized: (scale) => `แสดงขนาดของงาน (${scale})`,
    showsTerms: (terms) => `แสดง ${terms} ซึ่งประกาศงานต้องการ`,
    onlyDuty: "ยืนยันแล้ว และจะหนักแน่นขึ้นหากมีผลลัพธ์",
    leads: (line) => `คุณเคยนำทีมหรือสอนงานผู้อื่น: ${line}`,
    owns: (line) => `คุณมีงานที่รับผิดชอบเอง: ${line}`,
    languages: { en: "อังกฤษ", de: "เยอรมัน", th: "ไทย" },
    place: { residence: "อาศัยอยู่ที่", preferred: "ต้องการทำงานที่", overlap: "ช่วงเวลาทำงานที่ตรงกัน", openTo: "เปิดรับ" },
    workModels: { remote: "ทำงานทางไกล", hybrid: "ไฮบริด", onsite: "เข้าที่ทำงาน" },
    authorization: (words) => `ตามที่คุณระบุ: ${words}`,
    sponsorship: { needs: "คุณต้องให้นายจ้างสนับสนุนวีซ่า", not_needed: "คุณไม่ต้องให้นายจ้างสนับสนุนวีซ่า" },
    otherWork: (role, latest) => `ไม่มีตำแหน่งใดของคุณใกล้เคียงกับ ${role} โปรดเตรียมตอบว่าเหตุใดจึงเปลี่ยนจาก ${latest}`,
    lacking: (terms) => `ประกาศงานมักต้องการ ${terms} ซึ่งข้อมูลที่คุณยืนยันยังไม่แสดง`,
    noFigure: "ยังไม่มีบรรทัดที่ยืนยันแล้วซึ่งวัดผลลัพธ์เป็นตัวเลข",
    undated: (role) => `${role} ไม่มีวันที่`,
    emptyRole: (role) => `${role} ไม่มีบรรทัดที่ยืนยันแล้ว จึงจะแสดงเพียงชื่อตำแหน่งและวันที่`,
    variants: (role, others) => `สรุปนี้ทำสำหรับ ${role} ส่วน ${others} ควรเน้นบรรทัดอื่น จึงควรทำเรซูเม่แยกต่างหาก`,
  },
};
