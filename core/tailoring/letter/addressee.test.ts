import { expect, test } from "vitest";
import { addresseeIn } from "./addressee";

// biome-ignore format: a table to read
test.each([
  ["Send your CV to Dr Niamh Fallon at jobs@oran.example. Questions about the rota? Ring Sinéad Roe on 091 555 012.", "Dr Niamh Fallon"],
  ["Applications must be addressed to The Principal. Enquiries: Mrs Fourie 032 555 0199.", "Principal"],
  ["Ihre Unterlagen senden Sie bis zum 22.01. an:\n\nStadtwerke Nord, Personalwesen, Frau Ines Holt, Gasse 3\n\nFachliche Fragen beantwortet Herr Rico Stahl.", "Frau Ines Holt"],
  ["Bitte senden Sie Ihre Bewerbung mit Gehaltsvorstellung und Eintrittstermin an Herrn Ulf Wender, Personalabteilung.", "Herrn Ulf Wender"],
  ["Fachliche Fragen beantwortet Herr Rico Stahl, Tel. 030 555 01 22.", "Herr Rico Stahl"],
  ["To apply send your CV with a short letter to Paula Egan, Depot Manager, jobs@fell.example or ring the office for a chat.", "Paula Egan"],
  ["Send a CV and a few lines about what you like to bake to Tamsin at bakery@quay.example.", "Tamsin"],
  ["Send your CV to Kestrel at jobs@kestrel.example.", ""],
  ["Letter and CV by email only, as ONE document, to the Chairperson, Board of Management: office@school.example.", "Chairperson"],
  ["สนใจส่งประวัติมาที่ คุณมาลี (ผู้จัดการ) care@baan.example หรือมาสมัครด้วยตัวเอง", "คุณมาลี"],
  ["ส่งเรซูเม่มาที่ hr@baan.example\nติดต่อ คุณมาลี (ฝ่ายบุคคล) โทร 02-000-7719", "คุณมาลี"],
  ["Applications in writing to: The Secretary, St Brigid's Parish, 4 Mill Road.", "Secretary"],
  ["Email Josh (josh@quay.example) with your CV.", "Josh"],
  ["Email your resume to careers@quay.example, attn: Maria Lopez.", "Maria Lopez"],
  ["Bewerbungen richten Sie bitte an: Frau Dr. med. Eva Lindt, Praxis am Markt, Markt 3, 04600 Altenburg", "Frau Dr. med. Eva Lindt"],
  ["Bewerbung an personal@nord.example, zu Händen Frau Meier.", "Frau Meier"],
  ["Nordkai GmbH, z. H. Frau Mag. Sabine Holt, jobs@nord.example", "Frau Mag. Sabine Holt"],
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
  ["Please send your CV to Marama, Head Nurse, via the Apply button.", "Marama"],
])("a letter greets who gets the application, else who answers questions on it: %s", (advert, contact) => {
  expect(addresseeIn(advert)).toBe(contact);
});
