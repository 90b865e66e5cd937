// Lines that stand in many résumés and say nothing of the person: nobody is asked whether they are true.
import { saysWhyItEnded } from "../reading/words/leaving";
import { sentencesIn } from "../text/words";

const FORMULA = new RegExp(
  `^(?:${[
    "(?:(?:full|written|excellent|professional|further|more) )?(?:references?|referees?|testimonials?|certificates?|portfolio|details)(?: (?:and|or) \\p{L}+)?(?: (?:is|are|can be|will be|gladly|happily))*(?: (?:available|supplied|provided|furnished|given|sent|had))?,? (?:up)?on request",
    "(?:(?:weitere|gerne?|schriftliche) )?(?:referenzen|zeugnisse|nachweise|unterlagen|arbeitsproben|details)(?: und \\p{L}+)?(?: (?:\\p{L}+ )?(?:gerne?|jederzeit|sind|kann ich|reiche ich|liefere ich))*(?: (?:auf|bei) (?:anfrage|wunsch|bedarf|nachfrage))(?: \\p{L}+){0,2}",
    "(?:thank you|thanks|vielen dank|danke|mit freundlichen grüßen|yours (?:sincerely|faithfully)|kind regards)(?!\\p{L}).{0,60}",
    "(?:มี)?(?:บุคคล|ผู้|เอกสาร)อ้างอิง(?:และ\\S+)?.{0,12}(?:เมื่อร้องขอ|หากต้องการ|ตามคำขอ).{0,10}",
    "ขอบ(?:คุณ|พระคุณ).{0,40}",
  ].join("|")})[.!]?$`,
  "iu",
);

export const claimsNothing = (text: string): boolean =>
  saysWhyItEnded(text) ||
  (text.length < 200 && sentencesIn(text.trim()).every((sentence) => FORMULA.test(sentence.trim())));
