import type { LanguageCode } from "../../text/language";

/** What the assistant says beside its answer, above all when it has none. */
export const NOTES = {
  rewrite: {
    en: "None of the rewordings known here fits. That does not mean that it is good.",
    de: "Keine der Umformulierungen, die hier bekannt sind, passt. Gut muss der Text deshalb nicht sein.",
    th: "ไม่มีรูปแบบการเขียนใหม่ที่รู้จักซึ่งใช้ได้กับข้อความนี้ แต่ไม่ได้หมายความว่าข้อความนี้ดีแล้ว",
  },
  shorter: {
    en: "This only takes out stock phrases that it knows. What else can go, you can judge best.",
    de: "Hier werden nur bekannte Floskeln gestrichen. Was sonst noch wegkann, beurteilen Sie am besten selbst.",
    th: "ปุ่มนี้ตัดได้เฉพาะวลีฟุ่มเฟือยที่รู้จัก ส่วนอื่นที่ตัดได้ คุณเป็นผู้ตัดสินได้ดีที่สุด",
  },
  stronger: {
    en: "No stronger wording was found that stays true to what it says.",
    de: "Es fand sich keine stärkere Formulierung, die bei der Aussage bleibt.",
    th: "ไม่พบถ้อยคำที่หนักแน่นกว่าและยังตรงตามความจริง",
  },
  plainer: {
    en: "This only replaces jargon that it knows. It cannot simplify a whole sentence.",
    de: "Hier werden nur bekannte Fachwörter ersetzt. Einen ganzen Satz vereinfachen geht nicht.",
    th: "ปุ่มนี้แทนได้เฉพาะศัพท์ยากที่รู้จัก ไม่สามารถทำให้ทั้งประโยคง่ายขึ้นได้",
  },
  fix: {
    en: "No typo or common slip of grammar was found. Rarer ones can be missed.",
    de: "Kein Tippfehler und kein häufiger Grammatikfehler gefunden. Seltenere können unbemerkt bleiben.",
    th: "ไม่พบคำผิดที่พบบ่อย แต่อาจมีคำผิดแบบอื่นที่ตรวจไม่พบ",
  },
  custom: {
    en: "That request changed nothing here.",
    de: "Dieser Wunsch hat hier nichts verändert.",
    th: "คำขอนี้ไม่ได้ทำให้ข้อความเปลี่ยน",
  },
  thai: {
    en: "In Thai, only a few openings and common misspellings can be checked here. None was found.",
    de: "Auf Thai lassen sich hier nur einige Satzanfänge und häufige Schreibfehler prüfen. Keiner wurde gefunden.",
    th: "สำหรับภาษาไทย ตรวจได้เฉพาะคำขึ้นต้นบางแบบและคำที่มักสะกดผิด ซึ่งไม่พบในข้อความนี้",
  },
  fact: {
    en: "Names, places, dates and contact details stay as you wrote them.",
    de: "Namen, Orte, Zeitangaben und Kontaktdaten bleiben, wie Sie sie geschrieben haben.",
    th: "ชื่อ สถานที่ วันที่ และข้อมูลติดต่อจะคงไว้ตามที่คุณเขียน",
  },
  unknownWords: {
    en: "Not in the dictionary, and left as written:",
    de: "Nicht im Wörterbuch und unverändert gelassen:",
    th: "คำที่ไม่มีในพจนานุกรมและคงไว้ตามเดิม:",
  },
  sayWhat: {
    en: "It does not say what you did yourself, and only you know that. Open it with that verb.",
    de: "Was Sie selbst getan haben, steht nicht da, und das wissen nur Sie. Beginnen Sie damit.",
    th: "ข้อความยังไม่บอกว่าคุณทำอะไรเอง ซึ่งมีเพียงคุณที่รู้ โปรดขึ้นต้นด้วยสิ่งนั้น",
  },
  sayResult: {
    en: "A result or a figure would strengthen it, if you have one.",
    de: "Ein Ergebnis oder eine Zahl würde helfen, falls Sie eine haben.",
    th: "หากมีผลลัพธ์หรือตัวเลข ข้อความจะหนักแน่นขึ้น",
  },
  onlyYou: {
    en: "Only you know what else there is to tell: how many, how often, with what, to what result. Write it into the line.",
    de: "Was es noch zu erzählen gibt, wissen nur Sie: wie viele, wie oft, womit, mit welchem Ergebnis. Ergänzen Sie es in der Zeile.",
    th: "มีเพียงคุณที่รู้ว่ายังเล่าอะไรได้อีก เช่น จำนวน ความถี่ เครื่องมือที่ใช้ หรือผลที่ได้ โปรดเขียนเพิ่มในบรรทัดนี้",
  },
  withheld: {
    en: "The new wording did not keep to what your resume says, so it is not shown.",
    de: "Die neue Formulierung wich von Ihrem Lebenslauf ab und wird deshalb nicht gezeigt.",
    th: "ถ้อยคำใหม่ไม่ตรงกับข้อมูลในเรซูเม่ของคุณ จึงไม่แสดง",
  },
  byModel: {
    en: "Worded by a language model. Check that it is true.",
    de: "Von einem Sprachmodell formuliert. Prüfen Sie, ob es stimmt.",
    th: "เรียบเรียงโดยโมเดลภาษา โปรดตรวจว่าเป็นความจริง",
  },
  fromCards: {
    en: "Only evidence that you confirmed was used.",
    de: "Verwendet wurden nur Nachweise, die Sie bestätigt haben.",
    th: "ใช้เฉพาะหลักฐานที่คุณยืนยันแล้ว",
  },
  noCards: {
    en: "This resume has no confirmed evidence, so only the wording changes.",
    de: "Zu diesem Lebenslauf gibt es keine bestätigten Nachweise, daher ändert sich nur die Formulierung.",
    th: "เรซูเม่นี้ยังไม่มีหลักฐานที่ยืนยันแล้ว จึงปรับเฉพาะถ้อยคำ",
  },
  nothingInCards: {
    en: "None of your confirmed evidence adds anything to this.",
    de: "Keiner Ihrer bestätigten Nachweise fügt hier etwas hinzu.",
    th: "หลักฐานที่คุณยืนยันแล้วไม่มีข้อมูลเพิ่มเติมสำหรับข้อความนี้",
  },
  noCardsAtAll: {
    en: "This resume has no confirmed evidence that could be worked in, and no better wording was found.",
    de: "Zu diesem Lebenslauf gibt es keine bestätigten Nachweise, die sich einarbeiten ließen, und es fand sich keine bessere Formulierung.",
    th: "เรซูเม่นี้ยังไม่มีหลักฐานที่ยืนยันแล้วให้นำมาใช้ และไม่พบถ้อยคำที่ดีกว่า",
  },
  addsDetail: {
    en: "Adds what you confirmed about this work.",
    de: "Ergänzt, was Sie zu dieser Arbeit bestätigt haben.",
    th: "เพิ่มข้อมูลที่คุณยืนยันเกี่ยวกับงานนี้",
  },
  shownApart: {
    en: "What you confirmed about this work stands in a line of its own.",
    de: "Was Sie zu dieser Arbeit bestätigt haben, steht in einer eigenen Zeile.",
    th: "ข้อมูลที่คุณยืนยันเกี่ยวกับงานนี้อยู่ในบรรทัดของตัวเองแล้ว",
  },
} satisfies Record<string, Record<LanguageCode, string>>;
