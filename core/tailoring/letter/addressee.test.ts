/*
 * Checks whom a letter greets and in what form. The first table hands bare adverts in English,
 * German and Thai to addresseeIn and compares the name it finds, or "" where the letter has nobody
 * to greet. The second goes the whole way: it puts a contact into a German advert, tailors a
 * clerk's résumé to that job, writes the letter and looks at its opening. So the first table
 * covers the choice of the person, and the second the titles, the "Frau" or "Herrn" and the
 * greeting that are made of the name afterwards.
 */
import { expect, test } from "vitest";
import { TODAY } from "../../writing/testing/people";
import { materialFor, tailored } from "../testing/material";
import { jobOf } from "../testing/postings";
import { addresseeIn } from "./addressee";
import { writeLetter } from "./letter";

// biome-ignore format: a table to read
test.each([
  ["Send your CV to Dr Niamh Fallon at jobs@oran.example. Questions about the rota? Ring Sinéad Roe on 091 555 012.", "Dr Niamh Fallon"],
  ["Applications must be addressed to The Principal. Enquiries: Mrs Fourie 032 555 0199.", "Principal"],
  ["Ihre Unterlagen senden Sie bis zum 22.01. an:\n\nStadtwerke Nord, Personalwesen, Frau Ines Holt, Gasse 3\n\nFachliche Fragen beantwortet Herr Rico Stahl.", "Frau Ines Holt"],
  ["Bitte senden Sie Ihre Bewerbung mit Gehaltsvorstellung und Eintrittstermin an Herrn Ulf Wender, Personalabteilung.", "Herrn Ulf Wender"],
  ["Fachliche Fragen beantwortet Herr Rico Stahl, Tel. 030 555 01 22.", "Herr Rico Stahl"],
  ["Fragen beantwortet Herr Rico Stahl, Tel. 0399 555-31. Bewerbungen an die Personalabteilung, Frau Ines Holt, personal@werk.example.", "Frau Ines Holt"],
  ["Ihre Bewerbung richten Sie bitte an das Stadtamt Nord, Personalabteilung, Gasse 3.\nFachliche Auskünfte: Herr Rico Stahl, Tel. 030 555 01 22.", ""],
  ["To apply send your CV with a short letter to Paula Egan, Depot Manager, jobs@fell.example or ring the office for a chat.", "Paula Egan"],
  ["Send a CV and a few lines about what you like to bake to Tamsin at bakery@quay.example.", "Tamsin"],
  ["Send your CV to Kestrel at jobs@kestrel.example.", ""],
  ["Letter and CV by email only, as ONE document, to the Chairperson, Board of Management: office@school.example.", "Chairperson"],
  ["สนใจส่งประวัติมาที่ คุณมาลี (ผู้จัดการ) care@baan.example หรือมาสมัครด้วยตัวเอง", "คุณมาลี"],
  ["ส่งเรซูเม่มาที่ hr@baan.example\nติดต่อ คุณมาลี (ฝ่ายบุคคล) โทร 02-000-7719 หรือ คุณเอก 081-000-7719", "คุณมาลี"],
  ["Applications in writing to: The Secretary, St Brigid's Parish, 4 Mill Road.", "Secretary"],
  ["Elster Mühle GmbH\nz. H. Frau Mag. Ida Holt\nMühlgasse 3, 4642 Sattledt", "Frau Mag. Ida Holt"],
  ["Dann freut sich Ida Holt auf deine Unterlagen an jobs@elster.ch. Für Auskünfte steht dir Eva Roth unter 032 555 01 44 zur Verfügung.", "Ida Holt"],
  ["Please add a supporting statement of two sides, addressed to the Headteacher, Mr D. Roth. CVs may be attached.", "Mr D. Roth"],
  ["Schick uns deinen Lebenslauf. Fragen? Ruf Ida Holt an: 0341 555 014, auch per WhatsApp.", "Ida Holt"],
  ["To apply use our careers site. Questions? Call Joanne Holt, Network Manager, on 01632 960 274.", "Joanne Holt"],
  ["Send your resume to people@okapi.example. Questions? Call Technical Manager Ida Holt on 01632 960 274.", "Ida Holt"],
  ["Auskunft gibt Ihnen der Präsident der Kommission, Jan Holt, 081 555 02 10.", "Herr Jan Holt"],
  ["Date Available: 02/01/2027 (full time)\nQuestions: Curt Aasen, Director of Buildings, (218) 555-0148", "Curt Aasen"],
  ["Email Josh (josh@quay.example) with your CV.", "Josh"],
  ["Fragen beantwortet Herr Roth (Betriebsleiter), Tel. 0581 555 012.\nIhre Bewerbung richten Sie bitte bis zum 31.01. als eine PDF-Datei an jobs@azv.example, Frau Petra Holt.", "Frau Petra Holt"],
  ["Questions? Contact Rachel Lim in our People team, rachel.lim@quay.example. Applications close 18 January.", "Rachel Lim"],
  ["Email your resume to careers@quay.example, attn: Maria Lopez.", "Maria Lopez"],
  ["Bewerbungen richten Sie bitte an: Frau Dr. med. Eva Lindt, Praxis am Markt, Markt 3, 04600 Altenburg", "Frau Dr. med. Eva Lindt"],
  ["Adjustments are available on request; please contact Ida Holt in Human Resources.\n\nApply to jobs@quay.example.", ""],
  ["If you need accommodation at any stage, contact Ida Holt, HR Advisor, at 902-555-0155.\n\nApply to jobs@quay.example.", ""],
  ["Bewerbung an personal@nord.example, zu Händen Frau Meier.", "Frau Meier"],
  ["Nordkai GmbH, z. H. Frau Mag. Sabine Holt, jobs@nord.example", "Frau Mag. Sabine Holt"],
  ["Ihre Bewerbung schicken Sie bitte an Mag.a Ida Holt, jobs@nord.example", "Frau Mag. Ida Holt"],
  ["Auf Ihre Bewerbung freut sich Frau Ida Holt, Pflegedirektion, unter 0571 555 20.", "Frau Ida Holt"],
  ["Wir freuen uns auf Ihre Unterlagen.\n\nKranich Personal AG\nIda Holt, Personalberaterin\nGasse 21, 6300 Zug\n041 555 01 80", "Frau Ida Holt"],
  ["Ida Holt, Leiterin Personal, freut sich auf deine Unterlagen an personal@alder.example. Auskünfte gibt dir gerne Jan Roth, 034 555 01 20.", "Frau Ida Holt"],
  ["Fragen beantwortet dir gerne Jan Holt, Leiter Fuhrpark, Telefon 071 555 04 20.", "Jan Holt"],
  ["Schick deine Bewerbung an unsere Personalleiterin Sonja Kraft: jobs@nord.example", "Frau Sonja Kraft"],
  ["Dann freut sich Ida Holt auf deine vollständigen Unterlagen an jobs@nord.example.", "Ida Holt"],
  ["Schick uns deinen Lebenslauf. Ansprechpartnerin ist Ida Holt.", "Frau Ida Holt"],
  ["Bewerbung an Ida Holt, Leiterin Personal, jobs@nord.example", "Frau Ida Holt"],
  ["Kurze Bewerbung reicht. An: Ida Holt, jobs@nord.example, Tel. 04471 555 019", "Ida Holt"],
  ["Wir freuen uns auf Ihre Bewerbung mit Zeugnissen an Frau DGKP Ida Holt, jobs@nord.example.", "Frau Ida Holt"],
  ["Das bieten wir\n• Gleitzeit\n\nKontakt\nDr. Ida Holt, Personalabteilung\njobs@nord.example", "Dr. Ida Holt"],
  ["Bewerbungen richten Sie bitte an:\nSpedition Nordkai GmbH\nHerrn Ulf Wender\nKaistraße 3\n26721 Emden\n\nFragen: Frau Holt, 04921 555 01", "Herrn Ulf Wender"],
  ["สนใจส่งประวัติมาที่\nhr@baan.example\nหรือโทร 02-000-7719 (คุณมาลี แผนกบุคคล)", "คุณมาลี"],
  ["สวัสดิการ\n• ประกันสังคม\n\nติดต่อ\nคุณมาลี ฝ่ายบุคคล 02-000-7719", "คุณมาลี"],
  ["To apply, send your CV and a short letter telling us why to Karen Holt, HR Adviser, by 15 January.", "Karen Holt"],
  ["ส่ง Resume พร้อมจดหมายสมัครงานมาที่ คุณมาลี ฝ่ายบุคคล หรือสมัครด้วยตนเองที่โรงแรม", "คุณมาลี"],
  ["สนใจส่งประวัติพร้อมระบุเงินเดือนมาที่\nคุณมาลี ฝ่ายบุคคล\nhr@baan.example", "คุณมาลี"],
  ["Questions? Give Trish Ngata a ring on 07 555 0129.", "Trish Ngata"],
  ["Send a CV to Ida Holt, House Manager, Alder House, LA12, or by email to office@alder.example.", "Ida Holt"],
  ["Haben Sie Fragen?\nPflegedienstleitung Frau Ida Holt gibt Ihnen gern Auskunft, Tel. 0551 0000-214.", "Frau Ida Holt"],
  ["คุณสมบัติ\n• ใช้ Excel ได้\n\nส่ง Resume มาที่\nคุณมาลี ฝ่ายทรัพยากรบุคคล\njobs@baan.example", "คุณมาลี"],
  ["Unterlagen an jobs@nord.example. Auskunft erteilt Ihnen gerne Rico Stahl, Leiter ICT, Telefon 062 000 15 40.", "Rico Stahl"],
  ["ส่งประวัติมาที่ hr@baan.example\nโทร 043-555-016 ต่อ 205 คุณมาลี", "คุณมาลี"],
  ["Please address applications to Mrs J Tarrant, Headteacher.", "Mrs J Tarrant"],
  ["Informal enquiries to Professor Nia Pell (n.pell@alder.example).", "Nia Pell"],
  ["Please send your CV to Marama, Head Nurse, via the Apply button.", "Marama"],
  ["Jan Roth, Betriebsleiter, gibt Ihnen gerne Auskunft: 041 555 01 27 (am besten morgens). Ihre Bewerbung senden Sie bitte an Frau Ida Holt, jobs@nord.example.", "Frau Ida Holt"],
  ["Senden Sie Ihre Bewerbung an:\nNordkai GmbH\nJan Holt\nKai 7\n18119 Rostock\n\nAnsprechpartner für Rückfragen: Rico Stahl, Tel. 0381 555 77", "Jan Holt"],
  ["ส่งประวัติมาที่ hr@baan.example\nติดต่อ ครูมาลี (ผู้ช่วยผู้อำนวยการ) โทร. 054-555-018", "ครูมาลี"],
  ["รับสมัคร ครูอนุบาล โทร 054-555-018", ""],
  ["Reporting to our Technical Manager, Priya Holt, you look after the lights.\nQuestions about the role? Call Priya on (03) 5550 4127.", "Priya Holt"],
  ["For a chat call Ida Holt on 01 555 0164 or send your CV to ida@kestrel.example. If Ida is away, ask for Tom Roth.", "Ida Holt"],
  ["Apply in writing to Mrs Carol Holt, Estate Office. To see the garden first ring Neil on 01632 960 020.", "Mrs Carol Holt"],
  ["Schick uns deinen Lebenslauf oder frag nach Ida Holt.\n\nBlumen Holt OG, Markt 3, 8020 Graz, Tel. 0316 555 40 12", "Ida Holt"],
  ["Maler (m/w/d)\nTom Holt GmbH, Fulda\n\nBewerbung an Herrn Tom Holt, info@holt.example", "Herrn Tom Holt"],
  ["Interested? Give Sue a ring on 01632 960 112 after 3pm.", "Sue"],
  ["Come in before eleven and ask for Marlene. The office is on 01632 960 112.", "Marlene"],
  ["Come in before eleven. Ask for Marlene. The office is on 01632 960 112.", "Marlene"],
  ["Any questions? Marlene on 01632 960 112 has the answers.", "Marlene"],
  ["Interested? Call Today on 01632 960 112.", ""],
  ["You take our guests to Leeds from the office, and bring what they want when they ask for Riesling.", ""],
  ["Noch Fragen? Dann klingel einfach durch oder melde dich bei Interesse unter 0431 555 019.", ""],
  ["Please contact Fern Lodge on 01632 960 141 or ask for the duty manager.", ""],
  ["สนใจทักไลน์พี่ฝน 081-555-0142", "พี่ฝน"],
  ["Apply: ida.holt@kestrel.example. General questions: Tom Roth, 01632 960 020.", ""],
])("a letter greets who gets the application, else who answers questions on it: %s", (advert, contact) => {
  // The name of who gets the application has to win over who answers questions, so addresseeIn
  // searches the advert without its questions first, then its pieces, and the whole advert last.
  // That last step is left out where the application goes to an office or to somebody's own
  // mailbox: "ida.holt@" in the last row matches TO_SOMEBODY_ELSE, so Tom Roth is not greeted and
  // "" is right. A lone first name is looked up again: "Priya" becomes "Priya Holt" from the
  // sentence before. "Ida Holt, Leiterin Personal" gains "Frau", while "Jan Holt, Leiter Fuhrpark"
  // stays bare, as HIS_PART wants "der" or "unser" in front.
  expect(addresseeIn(advert)).toBe(contact);
});

// biome-ignore format: a table to read
test.each([
  ["Frau Dipl.-Ing. Nordhues", "Hamburg", "Frau Dipl.-Ing. Nordhues", "Sehr geehrte Frau Nordhues,"],
  ["Herrn Dipl.-Ing. (FH) Jan Holt", "Hamburg", "Herrn Dipl.-Ing. (FH) Jan Holt", "Sehr geehrter Herr Holt,"],
  ["Frau Dipl.-Kffr. Ida Holt", "Hamburg", "Frau Dipl.-Kffr. Ida Holt", "Sehr geehrte Frau Holt,"],
  ["Frau M.Sc. Ida Holt", "Hamburg", "Frau M.Sc. Ida Holt", "Sehr geehrte Frau Holt,"],
  ["Frau Prof. Dr.-Ing. Ida Holt", "Hamburg", "Frau Prof. Dr.-Ing. Ida Holt", "Sehr geehrte Frau Prof. Dr. Holt,"],
  ["Frau Mag. Aigelsreiter", "Wien", "Frau Mag. Aigelsreiter", "Sehr geehrte Frau Mag. Aigelsreiter,"],
  ["Frau Dipl.-Ing. Ida Holt", "Wien", "Frau Dipl.-Ing. Ida Holt", "Sehr geehrte Frau Dipl.-Ing. Holt,"],
  ["Thomas Ruckgaber", "Hamburg", "Herrn Thomas Ruckgaber", "Sehr geehrter Herr Ruckgaber,"],
  ["Dr. Sabine von Holt", "Hamburg", "Frau Dr. Sabine von Holt", "Sehr geehrte Frau Dr. von Holt,"],
  ["Dr. med. dent. Andrea Holt", "Zürich", "Dr. med. dent. Andrea Holt", "Guten Tag Andrea Holt,"],
  ["Andrea Holt", "Zürich", "Andrea Holt", "Guten Tag Andrea Holt,"],
  ["Werner Martina", "Wien", "Werner Martina", "Guten Tag Werner Martina,"],
])("a German letter to %s in %s is addressed in full, and greets by custom", (contact, location, addressed, greeting) => {
  // One résumé serves each row, so a row that fails points to its contact or its place and not to
  // the person who applies. It is in German like the advert below, because the greetings expected
  // are German ones. "Löhne" stands both in its only duty and among the tasks of the job, so the
  // two have something in common.
  const clerk = "Eva Roth\nBerufserfahrung\nBuchhalterin, Kestrel GmbH   2019 – heute\n• Löhne für 30 Klienten";
  // The contact goes in as a part of the advert's text, so it has to be found there by the same
  // search as in the table above; a name that is not recognised fails here as well. The location
  // stands behind the spread, so the row's place wins over one that jobOf may set. It matters to
  // the greeting: "Dipl.-Ing." is dropped for Hamburg and kept for Wien.
  const job = { ...jobOf("Buchhalterin", "Alder GmbH", `Ihre Aufgaben\n- Löhne\n\nBewerbung an ${contact}, jobs@alder.example`), location };
  // The same job goes to materialFor and to writeLetter, since the résumé is tailored to it and
  // the letter is addressed from it. The whole letter is written because addresseeIn alone cannot
  // show the form of address: it puts "Frau" or "Herr" before a name only where the advert's words
  // tell, and "Bewerbung an Thomas Ruckgaber, jobs@…" has no such word. The "Herrn" that is
  // expected for him is added on the way to the letter.
  const { opening } = writeLetter({ doc: tailored(materialFor(clerk, job)).doc, job, today: TODAY });
  // The first item of the opening is a block of several lines, and the person has to be its second
  // line, so a change in the order of that block breaks each row. The line is compared whole:
  // degrees stay in full, as in "Herrn Dipl.-Ing. (FH) Jan Holt", though the greeting drops them.
  // Without a block the optional chaining gives undefined, and the comparison fails instead of
  // throwing.
  expect(opening[0]?.split("\n")[1]).toBe(addressed);
  // On a list, toContain wants one item equal to the greeting, comma included, so it has to be a
  // paragraph of its own; its place in the opening is left free. With "Frau" or "Herr" the first
  // name goes and the rest of the surname stays: "Dr. Sabine von Holt" is greeted as "Frau Dr. von
  // Holt". Where the address has neither word, as for Andrea Holt and Werner Martina, the greeting
  // is "Guten Tag" with first name and surname, and there even "Dr. med. dent." is left out.
  expect(opening).toContain(greeting);
});
