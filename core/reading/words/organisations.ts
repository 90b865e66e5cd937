// Words by which an employer, a school or a degree gives itself away.
import { pattern } from "../../text/pattern";
import { remembering } from "../../text/remembering";
import { isJobTitle } from "../../trades/titles";

const EMPLOYER = pattern("iu")`
  (?<!\p{L}|\b\p{L}\.)(?:gmbh|ag|kg|ohg|se|e\.\s?v\.|inc(?!\.? \p{L}{3})|ltd|llc|llp|plc|corp|corporation|co(?!-)|
  co-operative|company|group|gruppe|holding|partners|s\.?a\.?|b\.?v\.?|n\.?v\.?|oy|ab|aps|bank|hospital|infirmary|hospice|clinic|
  \p{L}*klinik(?:um)?|krankenhaus|kanzlei|verlag|agency|agentur|studio|studios|foundation|stiftung|institute?|council|ministry|
  ministerium|stadtwerke|supplies|services|systems|solutions|restaurant|hotel|theatre|
  \p{L}*(?:theater|museum|archiv|bibliothek)|\p{L}{4,}zentrum|\p{L}*gast(?:hof|haus)|firm|trust|labs?|technologies|
  consulting|industries|associates|sarl|mbh|ug|gbr|pty|regierung|landkreis|(?!ehren)\p{L}{3,}amt|\p{L}{4,}verband|
  \p{L}*(?:alten|pflege|senioren|kinder|wohn)heim|\p{L}*(?:arzt|therapie|tier)praxis|\p{L}{4,}büro)(?![\p{L}])|บริษัท|โรงงาน|โรงพิมพ์|ห้างหุ้นส่วน|โรงพยาบาล|
  ธนาคาร|โรงแรม|รีสอร์ท|เกสต์เฮาส์|โฮสเทล|ร้าน|กระทรวง|คลินิก|มูลนิธิ|สำนักงาน|[บห]จก\.|บมจ\.`;

/** "Hale Joiners" is a firm: nobody calls themselves by the plural of a trade. */
const PLURAL_AT_END =
  /(?<=\S )\p{Lu}\p{Ll}+(?:er|or|ist|ian|ant|ent|ect|smith|wright)(?=s(?: (?:and|&) (?:others|Sons?|Co\.?))?$)/u;

export function isFirmOfATrade(text: string): boolean {
  const [trade] = PLURAL_AT_END.exec(text) ?? [];
  return trade !== undefined && isJobTitle(trade);
}

/** "Metallbau Huber", "Fa. Gebr. Ott", "Hale & Sons" */
const FIRM_OF_SOMEBODY =
  /^(?:(?:Fa\.|Firma) \p{Lu}|.{2,40} (?:&|und|and) (?:Söhne|Sohn|Töchter|Sons?|Daughters?|Bros\.?)(?!\p{L})|\p{Lu}\p{L}+bau (?!(?:Verkauf|Produktion|Aushilfe|Helfer|Leit|Praktik|Fach))\p{Lu}\p{Ll}+(?:-\p{Lu}\p{Ll}+)?$)/u;

const SCHOOL =
  /universi|comprehensive|sixth form|coll[eè]ge|school|academy|polytechnic|institut|hochschule|schule|lehranstalt|gymnasium|akademie|(?<!\p{L})(?:ihk|hwk|eth|tu|fh|htw|htl|berufskolleg|école|uni|vhs)(?!\p{L})|มหาวิทยาลัย|วิทยาลัย|โรงเรียน|สถาบัน/iu;

const DEGREE = pattern("iu")`
  (?<![\p{L}])(?:b\.?\s?sc?|m\.?\s?sc?|b\.?\s?a|m\.?\s?a|a\.(?:a|s|a\.s)\.(?=,| in )|b\.?\s?eng|m\.?\s?eng|b\.?\s?ed|
  m\.?\s?ed|ll\.?\s?b|ll\.?\s?m|[bm]\.?\s?(?:tech|com|arch)|[bm]sn|[bm]fa|mph|bba|mba|mphil|ph\.?\s?d|d\.?\s?phil|
  j\.?\s?d|hnd|hnc|[ns]vq|btec|gcses?|[ao][- ]levels?|ged|bachelor(?:'s|s)?|master(?:'s|s)?|doctorate|doctor|
  associate(?:'s)? degree|associate (?:of|in) (?:applied )?(?:science|arts)|degree|diploma|diplom|dipl|diplôme|
  licence|certificate|apprenticeship|high school|level \d award|matric|grade 1[0-3]|abitur|fachabitur|
  fachhochschulreife|mittlere reife|realschulabschluss|hauptschulabschluss|matura|magister|staatsexamen|promotion|
  studium|lehre|umschulung|geprüfter?|staatlich)(?![\p{L}])|ausbildung|(?:weiter|fort)bildung zu[mr] |diplom(?!\p{L})|meister(?:in)?(?!\p{L})|
  (?:meister|gesellen|fach|abschluss|kenntnis)(?:prüfung|brief)|fachwirt|betriebswirt|ปริญญา|
  (?<![\u0e00-\u0e7f])[มป]\. ?[1-6](?!\d)|ปวช|ปวส|มัธยม|บัณฑิต`;

export const isEmployer = remembering(
  (text) =>
    !TAKES_ON.test(text) &&
    // Colorado is no company, and County Mayo none either.
    (EMPLOYER.test(text.replace(/, CO\b|(?:^|, )Co\. (?=\p{Lu}\p{Ll})/u, "")) ||
      isSchool(text) ||
      isFirmOfATrade(text) ||
      FIRM_OF_SOMEBODY.test(text)),
);
/** "Takes in sewing at home" is what somebody does for themselves. */
const TAKES_ON = /^รับ(?:จ้าง|ตัด|ต่อ|ทำ|ซ่อม|เหมา|สอน|แปล|วาด|ถ่าย|เย็บ|ขาย|ดูแล)/;

/** In small letters it is a German "with". */
const MIT = /(?<!\p{L})MIT(?!\p{L})/u;

/** "IHK-Prüfung" is how an apprenticeship ended. */
const EXAM = /(?<!\p{L})(?:ihk|hwk)-?(?:\p{L}*prüfung|abschluss|zertifikat)/iu;

export function isSchool(text: string): boolean {
  return (SCHOOL.test(text) && !EXAM.test(text)) || MIT.test(text);
}

export function isDegree(text: string): boolean {
  return DEGREE.test(text.replaceAll("ß", "ss"));
}

/** "Meisterschule Maschinenbau" names what somebody became there; who taught it stands beside. */
export const isSchoolForRank = (text: string): boolean => /^\p{L}*(?:meister|techniker)schule \p{L}/iu.test(text);
