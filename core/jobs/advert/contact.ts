// Whom an advert names for applications and questions, so that a letter can greet them.
import { isEmployer } from "../../reading/words/organisations";
import { toldToPeople } from "../../text/orders";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { isJobTitle, titleEvidence } from "../../trades/titles";
import { askedFor, isHouse, writtenTo } from "./asked-for";
import { LEGAL_END, LEGAL_NAME } from "./legal-name";
import { oneOf } from "./patterns/all";

const NAME = "\\p{Lu}\\p{Ll}+(?:[-’']\\p{Lu}\\p{Ll}+)*";
const BEFORE = new RegExp(
  `(?<!\\p{Script=Latin})(?:${oneOf("beforeContact")}|zu händen(?: von)?|z\\. ?H(?:d)?\\.(?: v(?:on|\\.))?)(?:\\s+|(?<=[:.])|(?=[\\u0e00-\\u0e7f]))`,
  "giu",
);
/** "Frau Dr. med. Ida Holt", "Frau Dr.-Ing. Ida Holt", "Frau Mag. (FH) Ida Holt" */
const FACULTY =
  "(?:\\s(?:med|dent|vet|rer|nat|phil|jur|iur|pharm|art|tech)\\.|(?<=Dr\\.)-Ing\\.|\\s\\((?:FH|TU|BA|DH|Univ\\.?)\\))";
/** "Dipl.-Ing.", "Dipl. Ing.", "M.Sc." */
const DEGREE = "(?:Dipl\\.(?:(?:-\\p{L}+\\.?)+| ?\\p{L}+\\.)|[BM]\\.? ?(?:Sc|Eng|Ed)\\.)";
const TITLES = `(?:${FACULTY}|\\s(?:Dr\\.|Prof\\.|${DEGREE}))*`;
/** "Frau Kolb, Personalabteilung" has a line of its own below the address. */
const ALONE = new RegExp(`^(?=${oneOf("salutations")}${TITLES}\\s[^\\s]+(?: [^\\s]+)?(?:,|$))`, "iu");
const SALUTATION = new RegExp(`^${oneOf("salutations")}${TITLES}\\s?`, "iu");
const INITIALS = "(?:\\p{Lu}(?:\\.\\s?|\\s)){0,2}";
const NAMES = new RegExp(
  `^${INITIALS}${NAME}(?:\\s(?:(?:von|van|de|O’|O')\\s?)?${NAME}){0,2}(?![\\p{L}\\p{M}@.-]*@)`,
  "u",
);
const THAI_NAME = /^[\u0e00-\u0e7f]{2,30}(?:\s(?!ฝ่าย|แผนก|โทร|ที่|ผู้|หัวหน้า)[\u0e00-\u0e7f]{2,30})?(?=\s|$|[,(\d]|โทร)/u;

/** "Werkstatt Holzwurm" */
const HOUSE = new RegExp(`^${oneOf("kinds")} `, "iu");

/** "The Manager", "Human Resources" and "Rose Hotel" have capitals too. */
const isPerson = (name: string) =>
  name.includes(" ") &&
  !isEmployer(name) &&
  !isHouse(name) &&
  !HOUSE.test(name) &&
  titleEvidence(name) < 0.9 &&
  !mentionsIn(name).length &&
  !/^(?:Ihre?|Deine?|Eure?|Unsere?|Your|Our|The|To|How|Please|Cent(?:re|er)|Leit(?:er|ung)(?:in)?|Head) |abteilung|büro|\bteam\b|office|department|(?:manager|director|partner|coordinator|supervisor|leit(?:er|ung)(?:in)?)$| (?:dr|prof|mag|ing)\.?$/i.test(
    name,
  );

/** "Questions? Call Joanne Holt on 01632 960 274", "Ruf Ida Holt an: 0211 555 014" */
const CALL =
  /^(?:please |bitte )?(?:call|ring|phone|text|e-?mail|contact|message|whatsapp|write to|speak to|talk to|ask for|reach|drop|give|tell|ruf|frag|schreib|kontaktiere?|telefon|mobile?|cell|handy|natel) /i;

/** "Technical Manager Ida Holt", "… beantwortet unser Amtsleiter Roland Feichtinger": they are greeted by name. */
function withoutOffice(written: string): string {
  const name = written
    .replace(/^.* (?:our|unsere?n?) (?=\p{Lu})/u, "")
    .replace(CALL, "")
    // "the club secretary Ida Holt"
    .replace(/^(?:the|our) (?:\p{Ll}+ ){1,3}(?=\p{Lu})/u, "");
  const words = (/^(?:\p{Lu}\p{Ll}+ ){1,3}(?=\p{Lu})/u.exec(name)?.[0] ?? "").split(" ").filter(Boolean);
  // "Head Chef Ida Holt": the office ends where no further word of it follows.
  const last = words.findIndex(
    (_, at) => isJobTitle(words.slice(0, at + 1).join(" ")) && !isJobTitle(words[at + 1] ?? ""),
  );
  const rest = name.slice(words.slice(0, last + 1).join(" ").length).trimStart();
  return last >= 0 && rest.includes(" ") ? rest : name;
}

/** "Date Available: 02/01/2027" is no number to ring. */
const ADDRESS = /[\w.+-]{1,60}@|(?<![\d-]|\d\/)(?!\d\d?[/-]\d\d?[/-]\d{4})(?:\+|\(?0)\d[\d ()/-]{6,}/g;
const PARTING = /[,:(]|(?<!\p{L})(?:to|at|an|bei|unter|or|oder)(?!\p{L})/u;
/** "คุณมาลี", "ครูอ้อย", "พี่ฝน", but neither "คุณสมบัติ" nor "ครูใหญ่" */
const THAI_CALLED =
  "(?:คุณ(?!สมบัติ|ภาพ|วุฒิ)|(?:น\\.?สพ|สพ\\.?ญ|นพ|พญ|ทพญ?|ภก|ภญ|ดร)\\.|นางสาว|นาย|นาง|พี่(?!ที่|เลี้ยง)|น้อง|ครู(?!ใหญ่)|อาจารย์|โค้ช|หมอ|เชฟ)\\s?[\\u0e00-\\u0e7f]{2,20}";
const THAI_ADDRESSEE = new RegExp(
  `(?<=^|[\\s(]|ถึง|กับ|ที่|ติดต่อ|หา|ทัก)${THAI_CALLED}(?=(?:\\s\\(?(?:ฝ่าย|แผนก|ผู้|หัวหน้า)\\S{0,40})?(?:\\sไลน์ \\S{2,30} หรือ)?(?:\\s(?:โทร|มือถือ|เบอร์)\\S{0,12})?\\s*$)`,
  "u",
);
/** "ครูอนุบาล โทร 054-555-018" is wanted, and reads no letters. */
const thaiPersonIn = (text: string, pattern: RegExp): string => {
  const name = pattern.exec(text)?.[0] ?? "";
  return titleEvidence(name) < 1 ? name : "";
};
/** "ฝ่าย HR (คุณแนน)", "(คุณแนน HR)" */
const THAI_IN_BRACKETS = /(?<=\()คุณ(?!สมบัติ|ภาพ|วุฒิ)\s?[\u0e00-\u0e7f]{2,20}(?=(?: [A-Za-z]{2,12})?\))/u;
/** "โทร 038-555-622 คุณอรวรรณ" */
const THAI_BEHIND_NUMBER = /^[\d\s()+-]{8,20}(?:ต่อ ?\d+ )?(คุณ\s?[\u0e00-\u0e7f]{2,20})/u;
/** "คุณอรวรรณ ฝ่ายบุคคล" has a line of its own, but "คุณสมบัติ" heads what is asked for. */
const THAI_ALONE = /^คุณ(?!สมบัติ|ภาพ|วุฒิ)\s?[\u0e00-\u0e7f]{2,20}(?=\s\(?(?:ฝ่าย|แผนก|ผู้จัดการ|HR)[^\n]{0,40}$)/mu;
const MOST_BETWEEN = 3;
const BEFORE_ADDRESS = 90;
const OF_SENTENCE = 240;
/** "คุณแอนค่ะ", "คุณแอนได้ที่เบอร์" */
const POLITE = /(?<=[\u0e00-\u0e7f]{2})(?:(?:นะ)?(?:ครับ|ค่ะ|คะ|จ้า)|(?:ได้(?=ที่|เลย|ทาง|ทุก|ตั้งแต่|$)|โดยตรง|ที่เบอร์).*)$/u;
const SALUTATIONS = new RegExp(`(?<!\\p{L})${oneOf("salutations")}${TITLES}\\s`, "giu");
/** "Frau Ines Holt, Gasse 3, 04600 Altenburg": who opens the letters. */
const BY_POST = new RegExp(
  `(?<!\\p{L})${oneOf("salutations")}\\s[^,\\n]{3,50}(?=,[^,\\n]{3,40}\\d\\p{L}?,? \\d{4,5} \\p{Lu})`,
  "iu",
);

/** "Address your letter to the Hiring Committee": nobody has a name there, and it is greeted all the same. */
const BODY_OR_OFFICE =
  "[Tt]he ((?:\\p{Lu}\\p{Ll}+ ){0,3}(?:Committee|Panel|Board|Team|Manager|Director|Principal|Officer|Secretary|Co-?ordinator|Administrator|Registrar|Clerk|Chair(?:person|man|woman)?|Head ?[Tt]eacher))(?!\\p{L})";
const BODY = new RegExp(
  `\\b(?:[Aa]ddress(?:ed)?|[Aa]ttention|[Aa]ttn|[Aa]pplications?(?= (?:in writing|by post|to)))\\b[^.\\n]{0,40}? (?:to|of):? ${BODY_OR_OFFICE}`,
  "u",
);
/** "… addressed to the Headteacher, Mr D. Roth": whoever holds the office is greeted by name. */
const HOLDER = new RegExp(
  `\\b(?:[Aa]ddress(?:ed)?|[Aa]pplications?)\\b[^.\\n]{0,40}? to ${BODY_OR_OFFICE.replace("(", "(?:")}(?: (?:to|of) the [^,.\\n]{3,40})?, ((?:Mr|Mrs|Ms|Miss|Dr)\\.? )`,
  "u",
);

function holderIn(advert: string): string | undefined {
  const found = HOLDER.exec(advert);
  const rest = found ? advert.slice(found.index + found[0].length) : "";
  const [name = ""] = NAMES.exec(rest) ?? [];
  // Of "McDonald" that is half.
  return found && name && !/^\p{L}/u.test(rest.slice(name.length)) ? `${found[1]}${name}` : undefined;
}

/** "… by e-mail only, to the Chairperson, Board of Management: applications@…" */
const OFFICE = new RegExp(`(?<=\\bto )${BODY_OR_OFFICE}(?=,|:| at )`, "u");

const IS_OFFICE = new RegExp(`^${BODY_OR_OFFICE}$`, "u");
/** "The Secretary, Board of Management" as an address has it; "" where the contact has a name. */
export function officeIn(contact: string, advert: string): string {
  if (!IS_OFFICE.test(`the ${contact}`)) return "";
  const within =
    /^, ((?:\p{Lu}\p{Ll}+ )?(?:Board|Committee|Department|Council)(?: of \p{Lu}\p{Ll}+)?)(?=[,.:;\n]| at )/u;
  const [, ...behind] = advert.split(new RegExp(`\\b(?:to|of):? [Tt]he ${contact}(?!\\p{L})`, "u"));
  const [body] = behind.flatMap((text) => within.exec(text)?.[1] ?? []);
  return [`The ${contact}`, body].filter(Boolean).join(", ");
}

/** The full stop of "Frau Mag. Sabine Holt" ends none. */
const SENTENCES_BEFORE =
  /^.*\p{L}{3}[.!?](?<!(?:Tel|Mag|Ing|Prof|med|dent|vet|rer|nat|phil|jur|iur|pharm|art|tech)\.|Dipl\.\S*)\s+/su;

/** "jobs@azv.example, Frau Petra Holt." */
function behindAddress(text: string): string {
  const [before = ""] = /^[\w.+-]+@[\w-]+(?:\.[\w-]+)+, /.exec(text) ?? [];
  const rest = before && text.slice(before.length);
  const [salutation = ""] = SALUTATION.exec(rest) ?? [];
  const [name = ""] = (salutation && NAMES.exec(rest.slice(salutation.length))) || [];
  return name && `${salutation}${name}`;
}

/** "Ruf einfach an: 08321 555 20, Martin Holt" */
const BEHIND_NUMBER = new RegExp(`^[+\\d][\\d ()/-]{6,20}(?:, |\\()(${NAME} ${NAME})\\)?\\.?$`, "u");

const MAILBOX = /(?<![\w.+-])(\p{Ll}[\p{Ll}.-]{2,40})@([\w-]+)/gu;
const ANY_PERSON = new RegExp(
  `(?<![\\p{L}\\p{M}-]|[&+] )${NAME}(?: (?:(?:von|van|de) )?${NAME}){0,2}(?![\\p{L}\\p{M}]| [&+])`,
  "gu",
);
const SALUTED = new RegExp(`(?<!\\p{L})${oneOf("salutations")}${TITLES}\\s$`, "iu");
/** "If Ida is away" */
const NO_NAME = new RegExp(`^${oneOf("noNames")} `, "iu");
const UMLAUTS: Readonly<Record<string, string>> = { ä: "ae", ö: "oe", ü: "ue", ß: "ss" };
const inAddress = (name: string) =>
  name
    .toLowerCase()
    .replace(/[äöüß]/g, (letter) => UMLAUTS[letter] ?? "")
    .normalize("NFD")
    .replace(/[^a-z ]/g, "");

/** "ida@", "holt@", "ida.holt@", "i.holt@", "iholt@", "holt.ida@" are all Ida Holt's. */
function isMailboxOf(mailbox: string, name: string): boolean {
  const names = inAddress(name).split(" ");
  const [first = "", last = ""] = [names[0], names.at(-1)];
  const initial = first.charAt(0);
  return [first, last, `${first}.${last}`, `${last}.${first}`, `${initial}.${last}`, initial + last].includes(mailbox);
}

/** An address that has somebody's name is theirs, wherever else in the advert they are named. */
function ownerOfMailbox(text: string, whole: string): string {
  const mailboxes = [...text.matchAll(MAILBOX)];
  if (!mailboxes.length) return "";
  const people = whole.split("\n").flatMap((line) =>
    [...line.slice(0, LONGEST_LINE).matchAll(ANY_PERSON)].flatMap(({ 0: written, index }) => {
      const called = withoutOffice(written.replace(NO_NAME, ""));
      const [salutation = ""] = SALUTATION.exec(called) ?? SALUTED.exec(line.slice(0, index)) ?? [];
      const name = called.startsWith(salutation) ? called.slice(salutation.length) : called;
      return salutation || isPerson(name) ? { called: salutation + name, name } : [];
    }),
  );
  for (const [, mailbox = "", host = ""] of mailboxes) {
    // "hof@hinterberg.example" is an address of "Hof Hinterberg".
    const owners = people.filter(
      ({ name }) => isMailboxOf(mailbox, name) && !inAddress(name).split(" ").includes(host),
    );
    const [owner, ...others] = owners.sort((one, other) => other.called.length - one.called.length);
    if (owner && others.every(({ name }) => owner.name.includes(name))) return owner.called;
  }
  return "";
}

/** "to the manager, Bríd Concannon, at brid@…": whoever stands right before the address reads what is sent there. */
function atAddress(line: string): string {
  for (const { index } of line.matchAll(ADDRESS)) {
    const behind = behindAddress(line.slice(index));
    if (behind) return behind;
    const [, person = ""] = BEHIND_NUMBER.exec(line.slice(index)) ?? [];
    if (person && isPerson(person)) return person;
    const sentence = line.slice(Math.max(0, index - OF_SENTENCE), index).replace(SENTENCES_BEFORE, "");
    const saluted = Array.from(sentence.matchAll(SALUTATIONS), ({ 0: salutation, index: at }) => {
      const [name] = NAMES.exec(sentence.slice(at + salutation.length)) ?? [];
      return name && `${salutation}${name}`;
    }).findLast(Boolean);
    if (saluted) return saluted;
    // "Apply to Kestrel at jobs@kestrel.example"
    const [host = ""] = /(?<=@)\S+/.exec(line.slice(index)) ?? [];
    const before = line.slice(Math.max(0, index - BEFORE_ADDRESS), index).replace(/^.*[?!]\s+/su, "");
    const thai = thaiPersonIn(before, THAI_ADDRESSEE) || THAI_BEHIND_NUMBER.exec(line.slice(index))?.[1];
    if (thai) return thai;
    for (const piece of before
      .split(PARTING)
      .filter((one) => one.trim())
      .slice(-MOST_BETWEEN)
      .reverse()) {
      const addressed = withoutOffice(piece.trim().replace(/^unsere?n? /, ""));
      const [salutation = ""] = SALUTATION.exec(addressed) ?? [];
      const name = addressed.slice(salutation.length);
      // "Alder House, office@alder.example": an address is called by the firm, not by a first name.
      const [called = ""] = name.toLowerCase().split(" ");
      const isHost = !salutation && host.startsWith(called) && !line.slice(index).toLowerCase().startsWith(called);
      if (NAMES.exec(name)?.[0] === name && !isHost && (salutation || isPerson(name))) return `${salutation}${name}`;
    }
    const [, office] = OFFICE.exec(sentence) ?? [];
    if (office) return office;
  }
  return "";
}

/** "Frau DGKP Birgit Holt": nobody is greeted with the letters of a profession. */
const PROFESSION = /(?<=(?<!\p{L})(?:Frau|Herrn?|M(?:r|s|rs)\.?) )(?:\p{Lu}{2,6} )+(?=\p{Lu}\p{Ll})/gu;

/** "Mag.a Petra Holt", "Dr.in Ida Holt" */
const HER_DEGREE = /(?:Frau )?(?<!\p{L})(Mag|Dr|Ing|Prof)\.(?:a|ª|in)\.? (?=\p{Lu})/gu;

/** "Ida Holt, Leiterin Personal, freut sich auf deine Unterlagen" */
const LOOKS_FORWARD = new RegExp(
  `(?<!\\p{L}|[Aa]uf |[Üü]ber )(?!(?:Ihr|Dein|Eur|Unser)e?)(${NAME} ${NAME})(?:(?:, [^,.\\n]{3,40}){1,2},)? (?:freut sich|looks forward)(?!\\p{L})`,
  "u",
);

const ASKS_TO_SEND = /(?<!\p{L})(?:send|apply|applications?|cv|resume|bewerbung\p{L}*|unterlagen)(?!\p{L})|ส่ง|สมัคร/iu;
const TO_SOMEBODY =
  /(?<=(?<!\p{L})(?:to|an|[Aa]pply:|[Bb]ewerbung:) )(?=\p{Lu})|(?<=(?:ที่|ถึง|กับ|ให้) ?)(?=[\u0e00-\u0e7f])/gu;
const THAI_PERSON = new RegExp(`^${THAI_CALLED}(?=\\s|$)`, "u");

/** "Send your CV to Karen Holt, HR Adviser, by 15 January": whoever gets it, though no address stands there. */
function sentTo(line: string): string {
  if (!ASKS_TO_SEND.test(line)) return "";
  for (const { index } of line.matchAll(TO_SOMEBODY)) {
    const behind = line.slice(index);
    const thai = thaiPersonIn(behind, THAI_PERSON);
    const [name = ""] = NAMES.exec(behind) ?? [];
    // "Apply to Leeds Town Hall": only the office behind a name tells it from others.
    const [, office = ""] = /^, ([^,.]+)/.exec(behind.slice(name.length)) ?? [];
    const isCalledSo = isPerson(name) || (!name.includes(" ") && !isEmployer(name) && !isJobTitle(name));
    if (thai || (name && isCalledSo && isJobTitle(office))) return thai || name;
  }
  return "";
}

/** "Apply in writing to Mrs Carol Holt", "Bewerbungen an Herrn Holt" */
const SENT_TO_SALUTED = new RegExp(
  `(?<!\\p{L})(?:apply|applications?|cvs?|resumes?|bewerbung(?:en|sunterlagen)?|unterlagen)(?!\\p{L})(?:(?!call|ring|talk|speak|contact|question|frage)[^.;:!?@\\n]){0,50} (?:to|an):? (?=${oneOf("salutations")}\\s)`,
  "iu",
);
function sentToSaluted(line: string): string {
  const found = SENT_TO_SALUTED.exec(line);
  const behind = found ? line.slice(found.index + found[0].length) : "";
  const [salutation = ""] = SALUTATION.exec(behind) ?? [];
  const [name = ""] = NAMES.exec(behind.slice(salutation.length)) ?? [];
  return name && `${salutation}${name}`;
}

/** "ส่งเรซูเม่มาที่", and whoever gets it on a line of their own, perhaps behind their department */
const BELOW = /(?<=มาที่|ส่งที่|ถึง|ติดต่อ)[ :]*\n+(?:(?:ฝ่าย|แผนก)[\u0e00-\u0e7f]+ )?(?=คุณ(?!สมบัติ|ภาพ|วุฒิ))/g;

/** "Ihre Bewerbung an:", the firm, "Ole Brandt", and the street below */
const ENVELOPE = /(?<=(?<!\p{L})(?:an|to):?[ ]?\n)(?:[^\n]{2,80}(?:\n|$)){2,5}/gu;
const STREET_OR_MAIL = /^\d{1,3}\p{L}? \p{L}|^\p{L}[^\d@]* \d{1,3} ?\p{L}?$|@/u;

function onEnvelope(advert: string): string {
  for (const [block] of advert.replace(/\n\s*\n/g, "\n").matchAll(ENVELOPE)) {
    const lines = block.split("\n");
    const street = lines.findIndex((line) => STREET_OR_MAIL.test(line));
    const [office = "", above = ""] = [lines[street - 1], lines[street - 2]];
    const name = isJobTitle(office) ? above : above && office;
    if (NAMES.exec(name)?.[0] === name && isPerson(name) && advert.split(name).length === 2) return name;
  }
  return "";
}

/**
 * "Blumen Holt OG" is a firm, also where it is called "Blumen Holt" alone: nobody's name is written so small. "Herr Martin Holt"
 * is somebody, also at "Martin Holt GmbH".
 */
function withoutFirms(advert: string): string {
  const firms = advert.split("\n").flatMap((line) => line.match(LEGAL_NAME) ?? []);
  const names = firms.map((firm) => firm.replace(LEGAL_END, "")).filter((name) => name.includes(" "));
  return names
    .reduce(
      (text, name) =>
        text.replaceAll(name, (_, at: number) => (SALUTED.test(text.slice(0, at)) ? name : name.toLowerCase())),
      advert,
    )
    .replace(STREET_OF_TOWN, (street) => street.toLowerCase());
}
/** "Unit 4, Mill Road, Macclesfield SK11 7AB" */
const STREET_OF_TOWN =
  /(?<=, |\d )(?:\p{Lu}\p{Ll}+ ){1,3}(?:Road|Street|Lane|Avenue|Way|Drive|Close|Place|Square|Hill|Court|Quay|Estate)(?=,)/gu;

const readable = (written: string) =>
  withoutFirms(toldToPeople(written)).replace(PROFESSION, "").replace(HER_DEGREE, "Frau $1. ").replace(BELOW, " ");

/**
 * As it stands there, with its "Frau" or "Mr"; "" where it names nobody. Without one it takes first and last name. `whole`: the
 * advert of which only a part is read, for whoever has an address there may be named elsewhere.
 */
export function contactIn(written: string, whole = written): string {
  const advert = readable(written);
  const lines = advert.split("\n").map((line) => line.slice(0, LONGEST_LINE));
  const addressee =
    holderIn(advert) ??
    BODY.exec(advert)?.[1] ??
    BY_POST.exec(advert)?.[0] ??
    LOOKS_FORWARD.exec(advert)?.[1] ??
    (onEnvelope(advert) ||
      lines.map(sentToSaluted).find(Boolean) ||
      ownerOfMailbox(advert, readable(whole)) ||
      writtenTo(advert) ||
      lines.map(atAddress).find(Boolean) ||
      askedFor(advert) ||
      THAI_IN_BRACKETS.exec(advert)?.[0] ||
      lines.map(sentTo).find(Boolean) ||
      THAI_ALONE.exec(advert)?.[0]);
  if (addressee) return addressee.replace(POLITE, "");
  const told = lines.filter((line) => line.trim());
  const signer = told
    .map(signerIn)
    .find((name, at) => name && told.slice(at + 1, at + LINES_BELOW_NAME).some(isReached));
  for (const [at, line] of told.entries()) {
    const isBelowLabel = isContactLabel(told[at - 1] ?? "");
    for (const { 0: marker, index } of isBelowLabel ? [{ 0: "", index: 0 }] : marksIn(line)) {
      const rest = withoutOffice(line.slice(index + marker.length, index + marker.length + LONGEST_NAME));
      const [salutation = ""] = SALUTATION.exec(rest) ?? [];
      const behind = rest.slice(salutation.length);
      const [name = ""] = NAMES.exec(behind) ?? (salutation ? THAI_NAME.exec(behind) : null) ?? [];
      // Below "Contact" may stand the firm, which the advert names elsewhere too, and "Larkhill Glass" heads the advert.
      const isOnce = isBelowLabel
        ? advert.split(name).length === 2
        : !told.slice(0, Math.min(at, LINES_OF_HEAD)).some((one) => one.startsWith(name));
      if (name && (salutation || (isOnce && isPerson(name)))) return `${salutation}${name}`.trim().replace(POLITE, "");
    }
  }
  return signer ?? "";
}

const LINES_OF_HEAD = 4;
const LINES_BELOW_NAME = 5;
const isReached = (line: string) => line.search(ADDRESS) >= 0;

/** "Ida Holt, Personalberaterin" on a line of its own */
function signerIn(line: string): string {
  const [name = ""] = NAMES.exec(line) ?? [];
  const [, office = ""] = /^, ([^,.]+)$/.exec(line.slice(name.length).trim()) ?? [];
  return name && isPerson(name) && isJobTitle(office) ? name : "";
}

/**
 * "Frau Kathrin Espey" is written to as "Frau Espey"; who has no "Frau" or "Mr" keeps the whole name. Only Austria greets with
 * degrees below a doctor's.
 */
export const asGreeted = (contact: string, country: string): string =>
  contact
    .replace(new RegExp(FACULTY, "gu"), "")
    .replace(new RegExp(`${DEGREE} `, "gu"), (degree) => (country === "Austria" ? degree : ""))
    .replace(
      /^((?:(?:Mrs?|Ms|Miss|Frau|Herrn?)\.? (?:(?:Dr|Prof|Mag|Ing|DI|Dipl\.-Ing)\. ?)*|(?:Dr|Prof)\.? ))(?:\p{Lu}(?:\.|\p{Ll}+(?:-\p{Lu}\p{Ll}+)?) ?)+ (?=(?:\p{Ll}+ )*\p{Lu}\S*$)/u,
      "$1",
    );

const LABEL = new RegExp(`^(?:(?:your|ihre?|deine?|สนใจ|ช่องทาง(?:การ)?) ?)?${oneOf("beforeContact")}\\s*$`, "iu");

/** "Contact", "ติดต่อ": whoever is meant stands on the next line. */
const isContactLabel = (line: string): boolean => line.length < LONGEST_NAME && LABEL.test(line.trim());

const marksIn = (line: string) => [...line.matchAll(BEFORE), ...(ALONE.test(line) ? [{ 0: "", index: 0 }] : [])];

const LONGEST_LINE = 600;
const LONGEST_NAME = 80;
