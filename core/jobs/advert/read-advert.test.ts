/*
 * Runs sample adverts in English, German and Thai through the reader and compares what comes out
 * with hand-written answers. Most rows go to readAdvert as raw text, and its title, company and
 * location are checked. The rows on contacts take a second path, in which bodyOfAdvert prepares
 * the text and contactIn looks for a name in the result. The rows share no state and can run in
 * any order. An empty string as the answer means that the reader has to stay silent, so a
 * plausible guess fails just as a wrong name does. The last test looks at processor time alone and
 * ignores what was read.
 */
import { expect, test } from "vitest";
import { bodyOfAdvert } from "./body";
import { contactIn } from "./contact";
import { readAdvert } from "./read-advert";

/**
 * One whole advert and the answer it must give. A row stands by itself: the text goes in, the
 * three values are compared, and the form only labels the run. Vitest strips types without
 * checking them, so a missing key or a tuple of the wrong length is reported by the type checker
 * beforehand, or else by a failing comparison at run time.
 */
interface Case {
  /**
   * Names the trait of the layout that the row is there for, and ends up as the name of the test
   * through $form. It is never handed to the reader, so rewording it cannot change a result. Keep
   * it distinct from the others, since it is what tells one failing row from another in the
   * report.
   */
  form: string;
  /**
   * Line breaks, blank lines and leading spaces are part of the input, which is why the template
   * literals start right after the backtick and go on at the left margin. Indenting them to fit
   * the code would change the advert. Some rows depend on where a line ends: in one, the firm's
   * name begins behind a dash on one line and ends with Jena e.V. on the next, and the two halves
   * must come back as one name.
   */
  text: string;
  /**
   * The order has to match the array that the test builds from title, company and location. The
   * labels in the tuple are for the reader of the code: all three are strings, so two swapped
   * values still pass the type checker and show up only as a failing row. An empty string demands
   * that nothing is found; it does not mean that the value is of no interest.
   */
  says: [title: string, company: string, location: string];
}

/**
 * The answers are not always copies of the text. CARPENTER REQUIRED must give Carpenter, Nursery
 * Assistants gives the singular, and Kearney, NE 68847 loses its postcode. Many rows also carry a
 * decoy that has to be passed over: the jobs listed under Similar jobs, the trade named as
 * training, the agency that signs for a client, the head office that is merely visited. When
 * adding a row, keep the decoy in the text, because without it the row would pass for a reader
 * that takes the first thing it meets.
 */
const ADVERTS: Case[] = [
  {
    form: "a trade that no list knows, and a place that is visited now and then",
    says: ["Aquarist", "Merrow Cove Student Aquarium", "Ennis"],
    text: `Aquarist – Tanks and Pumps
Full time, 38 hours

Merrow Cove Student Aquarium is hiring. You will join our Ennis Care Team and also attend our pools in Kilrush.`,
  },
  {
    form: "labels without a colon, below the employer",
    says: ["ช่างไฟฟ้า", "บริษัท อัลเดอร์ ฟู้ดส์ จำกัด", "นครราชสีมา"],
    text: `บริษัท อัลเดอร์ ฟู้ดส์ จำกัด
เปิดรับสมัครพนักงาน

ตำแหน่ง ช่างไฟฟ้า จำนวน 3 อัตรา
สถานที่ปฏิบัติงาน ต.หนองระเวียง อ.เมือง จ.นครราชสีมา`,
  },
  {
    form: "English, with headings",
    says: ["Dental Nurse", "Harbour Dental Care", "Whitby"],
    text: `Dental Nurse
Harbour Dental Care
Whitby

About the role
We are a small practice with three dentists. You will prepare the surgery and assist at the chair.

Requirements
- GDC registration`,
  },
  {
    form: "a firm that says what it makes and how many work there, above the post",
    says: ["ช่างเชื่อม", "บริษัท แคร์นโฮลท์ เมทัล (ประเทศไทย) จำกัด", "ระยอง"],
    text: `บริษัท แคร์นโฮลท์ เมทัล (ประเทศไทย) จำกัด
ผู้ผลิตชิ้นส่วนโลหะ พนักงาน 260 คน

เปิดรับสมัคร: ช่างเชื่อม 2 อัตรา

สถานที่ทำงาน: ระยอง`,
  },
  {
    form: "a town below the title, and the employer in the text alone",
    says: ["Tyre Fitter", "Merrow Biofuel", "Kearney, NE"],
    text: `Tyre Fitter
Kearney, NE 68847 | Full-time | Posted 3 days ago

About us
Merrow Biofuel runs a plant outside Kearney with its own garage.`,
  },
  {
    form: "several who are wanted, and a room of the house beside the post",
    says: ["Nursery Assistant", "Pebble Lane Children's Centre", ""],
    text: `Nursery Assistants – Toddler Room (Level 2 or 3)
Full-time, permanent

Pebble Lane Children's Centre is a non-profit centre for 62 children.`,
  },
  {
    form: "an employer that is named only where the application goes",
    says: ["Pflegefachkraft", "Ordination Dr. Ida Holt & Dr. Jan Merz", "Wels"],
    text: `Pflegefachkräfte gesucht
30 Stunden, Wels Innenstadt

Wir freuen uns auf Ihre Bewerbung an:

Ordination Dr. Ida Holt & Dr. Jan Merz
z. H. Frau Eva Lohn
Lindengasse 3, 4600 Wels`,
  },
  {
    form: "a hotel that has a doctor in its name, and its size below it",
    says: ["แม่บ้าน", "โรงแรมสายหมอก", "เชียงใหม่"],
    text: `โรงแรมสายหมอก เชียงใหม่
โรงแรมขนาด 24 ห้อง พนักงาน 15 คน

ต้องการ: แม่บ้าน 2 คน`,
  },
  {
    form: "a line on applications below the title",
    says: ["Sachbearbeitung Meldewesen", "Stadt Erlenbeck", "Erlenbeck"],
    text: `Die Stadt Erlenbeck (14.200 Einwohner) besetzt zum 1. März 2027:

Sachbearbeitung Meldewesen (m/w/d)

Bewerbungen bis 15.01. an Stadt Erlenbeck, Personal, Frau Holt`,
  },
  {
    form: "a title that no table knows, with its workload, and a trade below it that merely leads there",
    says: ["Medien-Kurator/in Schulen", "Zweckverband Oberes Kranichtal", "Lahr"],
    text: `Medien-Kurator/in Schulen 80–100 %
Arbeitgeber: Zweckverband Oberes Kranichtal
Arbeitsort: Lahr

Was Sie mitbringen
• Ausbildung als Buchhändler/in oder Bibliothekar/in`,
  },
  {
    form: "an employer who tells of itself in the first sentence, where most read a date",
    says: ["Night Auditor", "Merrow Co-operative Hotels", "Dundee"],
    text: `Night Auditor - Dundee

Posted 14 December

Merrow Co-operative Hotels has been putting people up since 1926. We now have a vacancy for the night.`,
  },
  {
    form: "an agency's client that is named later on",
    says: ["Schreiner", "Mostland Innenausbau AG", "Lahr"],
    text: `Schreiner 80–100 %
Arbeitsort: Lahr

Für unsere Kundin, einen Familienbetrieb mit 18 Mitarbeitenden, suchen wir eine selbständige Persönlichkeit. Die Mostland Innenausbau AG fertigt Küchen und Türen.

Kranich Personal AG
Bahnhofstrasse 22, 77933 Lahr`,
  },
  {
    form: "a name that its sentence has bent",
    says: ["Maskenbildner*in", "Vereinigte Bühnen Kranichtal gGmbH", "Lahr"],
    text: `Maskenbildner*in (m/w/d)

Die Vereinigten Bühnen Kranichtal gGmbH bespielen mit rund 180 Mitarbeitenden drei Häuser in Lahr.

Vereinigte Bühnen Kranichtal gGmbH
Teichstraße 12, 77933 Lahr`,
  },
  {
    form: "Thai, with a name in quotes and pictures for points",
    says: ["กุ๊กครัวไทย", "ร้านเรือนนกฮูก", "หัวหิน"],
    text: `📣 ด่วน!! รับสมัคร กุ๊กครัวไทย 2 ตำแหน่ง

ร้าน "เรือนนกฮูก" ร้านอาหารไทยริมทะเล กำลังจะเปิดสาขาใหม่ที่หัวหิน

หน้าที่
🔸 ปรุงอาหารไทยตามสูตรของร้าน
🔸 คุมไลน์ครัวร้อน`,
  },
  {
    form: "an employer whom only the address for applications points out, beside a standard that is asked for",
    says: ["Senior QA Engineer", "Kestrel Health", "Leeds"],
    text: `Senior QA Engineer
Leeds

Hi, we're a company of 40 people. You'd be the second tester at Kestrel Health and work with four developers.

→ Make sure that everyone can use what we ship: WCAG 2.2 AA is a must

Send a CV to Ida Holt-Bell: ida@kestrel.example`,
  },
  {
    form: "a poster of a town's own house, with a grade in Roman figures",
    says: ["Plant Operator II", "City of Merrow Falls", "Merrow Falls"],
    text: `CITY OF MERROW FALLS
Job Posting #26-014

PLANT OPERATOR II
Location: Leeds`,
  },
  {
    form: "a plural of everybody who works there",
    says: ["Servicetechniker*in", "Mostland Torsysteme GmbH", "Lahr"],
    text: `Servicetechniker*in für Tore und Verladetechnik
Region Ortenau

Mostland Torsysteme GmbH
Arbeitsort: Lahr

Als Familienbetrieb mit 38 Mitarbeiter*innen planen und warten wir Industrietore.`,
  },
  {
    form: "a town with the ways of working behind it in a bracket",
    says: ["Night Auditor", "Merrow Falls Conservancy", "Columbus, OH"],
    text: `Night Auditor
Merrow Falls Conservancy
Columbus, OH (Hybrid, 3 days in office)
Full Time | $60,000 - $68,000

You will close the day's books.`,
  },
  {
    form: "English, with a sentence on what somebody shall lead",
    says: ["Head Veterinary Nurse", "Harbour Lights Veterinary Hospital", "Dundee"],
    text: `Head Veterinary Nurse
Harbour Lights Veterinary Hospital, Dundee

Our head nurse is retiring and we are looking for somebody to lead the nursing team.

What we need
- RCVS registration`,
  },
  {
    form: "a head whose title runs on and whose facts share lines",
    says: ["Augenoptikerin", "Sehzentrum Werrabogen gGmbH", "Eschwege"],
    text: `Augenoptikerin / Augenoptiker (m/w/d) für unsere neue Filiale am Markt
Sehzentrum Werrabogen gGmbH · Standort Eschwege
Teilzeit 20 Stunden · unbefristet · Stellen-ID 20771

Ihre Aufgaben
✔ Anleitung von Auszubildenden in der Werkstatt
✔ Refraktion`,
  },
  {
    form: "an employer below the title whose kind nobody knows",
    says: ["Night Auditor", "Merrow & Finch", "Dalkirk, Lothian"],
    text: `Night Auditor
Merrow & Finch
Dalkirk, Lothian

You will close the day's books, and call the duty manager when the system fails. A diploma in Logistics is welcome.
- Opera`,
  },
  {
    form: "a public employer's notice, signed by its office",
    says: ["Fachbereichsleitung Bauhof", "Stadt Erlenbeck", "Erlenbeck"],
    text: `Stadt Erlenbeck – Der Magistrat
Stellenausschreibung Nr. 12/2026

Bei der Stadt Erlenbeck ist zum nächstmöglichen Zeitpunkt die unbefristete Stelle als

Fachbereichsleitung Bauhof (m/w/d)
Entgeltgruppe 10 TVöD

zu besetzen.

Ihre Aufgaben:
• Einteilung der Kolonnen`,
  },
  {
    form: "a council that takes somebody on in a sentence",
    says: ["Verwaltungsfachangestellte", "Gemeinde Hohenfels", "Hohenfels"],
    text: `STELLENAUSSCHREIBUNG

Die Gemeinde Hohenfels stellt zum 1. April 2027 ein:

Verwaltungsfachangestellte (m/w/d)
in Vollzeit

Aufgaben:
- Melderecht`,
  },
  {
    form: "a town above its department",
    says: ["Equipment Operator", "Town of Millbrook", "Millbrook, NY"],
    text: `NOTICE OF VACANCY
Town of Millbrook
Highway Department

Position: Equipment Operator

Duties:
- Plow snow

Applications to the Town Clerk, 14 Front Street, Millbrook, NY 12545`,
  },
  {
    form: "a Thai firm told of without a space behind its name",
    says: ["เจ้าหน้าที่บัญชี", "ทะเลทองฟู้ดส์", "สมุทรสาคร"],
    text: `ตำแหน่ง: เจ้าหน้าที่บัญชี
จังหวัด: สมุทรสาคร

เกี่ยวกับเรา
ทะเลทองฟู้ดส์ผลิตอาหารทะเลแช่แข็งมากว่า 20 ปี

ติดต่อ คุณสุภาพร 034-555-118`,
  },
  {
    form: "a Thai council's notice",
    says: ["ผู้ช่วยช่างโยธา", "เทศบาลตำบลหนองบัว", ""],
    text: `ประกาศเทศบาลตำบลหนองบัว
เรื่อง รับสมัครบุคคลเพื่อสรรหาและเลือกสรรเป็นพนักงานจ้าง

ตำแหน่ง ผู้ช่วยช่างโยธา จำนวน 1 อัตรา

หน้าที่
- สำรวจถนน`,
  },
  {
    form: "a department whose name is a list",
    says: ["Verkäuferin Abteilung Haushalt, Glas & Porzellan", "Kaufhaus Ellering GmbH", "Rheine"],
    text: `Verkäuferin (m/w/d) Abteilung Haushalt, Glas & Porzellan
Kaufhaus Ellering GmbH
Standort: Rheine

Deine Aufgaben
- Du berätst unsere Kunden`,
  },
  {
    form: "an employer of a kind that nobody knows, near a town",
    says: ["Night Porter", "St Brannoc's Refuge", "Hatherleigh, Devon"],
    text: `Vacancy notice
Night Porter
St Brannoc's Refuge, near Hatherleigh, Devon

Salary: £24,000
About us
St Brannoc's is an independent charity. You will:
- lock up`,
  },
  {
    form: "German, with headings",
    says: ["Elektroniker für Betriebstechnik", "Brennwald Papier GmbH", "Göppingen"],
    text: `Die Brennwald Papier GmbH ist ein Familienunternehmen. Für unser Werk in Göppingen suchen wir zum nächstmöglichen Zeitpunkt einen

Elektroniker für Betriebstechnik (m/w/d)

Ihre Aufgaben
• Wartung unserer Papiermaschinen

Bewerbung an: Frau Sabine Kolb, Leiterin Personal, personal@brennwald.example, 07161 555-0`,
  },
  {
    form: "German, with a title behind its marks and the training among the points",
    says: ["Ausbilder für Lokführer", "Deichbahn GmbH", "Husum"],
    text: `Ausbilder (m/w/d) für Lokführer
Deichbahn GmbH, Husum

Das bringen Sie mit
- Abgeschlossene Ausbildung als Lokführer/in
- Erfahrung als Lokführer/in`,
  },
  {
    form: "German, with the rank behind its marks",
    says: ["Tischler / Schreiner als Werkstattleitung", "Werkstätten Deichtal gGmbH", "Husum"],
    text: `Tischler / Schreiner (m/w/d) als Werkstattleitung
Werkstätten Deichtal gGmbH
25813 Husum
Vollzeit (39 Std.), unbefristet

Ihre Aufgaben
- Sie leiten die Holzwerkstatt`,
  },
  {
    form: "Thai, with headings",
    says: ["พนักงานบัญชี", "บริษัท ทองดีการช่าง จำกัด", "เชียงใหม่"],
    text: `บริษัท ทองดีการช่าง จำกัด
รับสมัครพนักงานบัญชี จำนวน 1 อัตรา

คุณสมบัติ
- ปริญญาตรี สาขาการบัญชี
สถานที่ทำงาน: เชียงใหม่`,
  },
  {
    form: "an English mail from an agency, which does not employ",
    says: ["Data Analyst", "", "Manchester"],
    text: `From: Simon Drake <simon.drake@peakrecruit.example>
Subject: Data Analyst opportunity - Manchester - 45k

Hi Priya,

I think you would be a great fit for a Data Analyst role with my client, an insurance company in Manchester. They need SQL.

Kind regards,
Simon Drake
Senior Recruitment Consultant
Peak Recruit Ltd
T: 0161 496 0123`,
  },
  {
    form: "a German mail from a friend",
    says: ["Erzieherin", "Kita Regenbogen", "Jena"],
    text: `Hallo Lena,

die Kita Regenbogen in Jena sucht ab August eine Erzieherin für 30 Stunden. Meine Schwester arbeitet da.

Liebe Grüße
Jana Hofmeister
0176 5550199`,
  },
  {
    form: "a Thai message from a friend",
    says: ["บาริสต้า", "ร้านกาแฟใบไม้", "ภูเก็ต"],
    text: `สวัสดีค่ะพี่แนน

ร้านกาแฟใบไม้ที่ภูเก็ตกำลังหาบาริสต้าค่ะ ต้องชงกาแฟและดูแลลูกค้าได้

ขอบคุณค่ะ
น้องมิ้น
081-555-0142`,
  },
  {
    form: "English, copied from a phone",
    says: ["Warehouse Supervisor", "Norvik Logistics", "Doncaster, England"],
    text: `Sign in
Menu
We use cookies to show you relevant jobs.
Accept all
Warehouse Supervisor
Norvik Logistics
Doncaster, England
Posted 3 days ago
Save
Share
Norvik Logistics moves chilled food for
supermarkets. We are
looking for a Warehouse Supervisor to run
our night shift.
Similar jobs
Forklift Driver
Bright Foods - Hull`,
  },
  {
    form: "German, copied from a phone",
    says: ["Steuerfachangestellte", "Kanzlei Ostermann & Partner", "Oldenburg"],
    text: `Speichern
Teilen
Steuerfachangestellte (m/w/d)
Kanzlei Ostermann & Partner
Oldenburg
Vollzeit, Teilzeit
Jetzt bewerben
Wir verwenden Cookies, um Ihnen passende Stellen zu
zeigen. Mehr erfahren
Das erwartet Sie
Lohnabrechnung mit DATEV
Ähnliche Jobs
Bilanzbuchhalter (m/w/d) bei Tewes Metallbau`,
  },
  {
    form: "Thai, copied from a phone",
    says: ["วิศวกรโยธา", "บริษัท สยามโครงสร้าง จำกัด (มหาชน)", "ระยอง"],
    text: `เมนู
เข้าสู่ระบบ
บันทึก
แชร์
วิศวกรโยธา
บริษัท สยามโครงสร้าง จำกัด (มหาชน)
ระยอง
งานเต็มเวลา
เงินเดือน 35,000 - 50,000 บาท
งานที่คล้ายกัน
ช่างเชื่อม`,
  },
  {
    form: "a poster in capitals, with its address",
    says: ["Carpenter", "Osprey Joinery Ltd", "Truro"],
    text: `CARPENTER REQUIRED
OSPREY JOINERY LTD
UNIT 4, NEWHAM ROAD, TRURO TR1 2SU
WE ARE A SMALL JOINERY FIRM MAKING STAIRS AND WINDOWS. CSCS CARD AND OWN TOOLS NEEDED.`,
  },
  {
    form: "a form with labels, of which pictures are some",
    says: ["Junior UX Designer", "Pebble & Pine", "Berlin"],
    text: `🚀 We're hiring! 🚀
💼 Junior UX Designer
🏢 Pebble & Pine
Location: Berlin (hybrid)`,
  },
  {
    form: "a friend's message that names a doctor, and an employer by its kind alone",
    says: ["Barista", "", "Totnes TQ9"],
    text: `hey! saw this at Dr Okoro's surgery and thought of you x

Cafe in Totnes TQ9 needs a barista, 4 mornings. ring Jess 01632 960222`,
  },
  {
    form: "a mail passed on, whose first writer signs for the employer",
    says: ["Optician", "Fernhill Eye Practice", "Ripon"],
    text: `Hi Jo, this is where my aunt goes!
Beth

---------- Forwarded message ---------
Hi all,

We are looking for an optician to join us here in Ripon. You'd mostly work beside Dr Lund.

Thanks so much
Amara

Amara Osei
Practice Manager
Fernhill Eye Practice`,
  },
  {
    form: "a page's menu, and a firm's name on two lines",
    says: ["Tischler", "Werkbund Jena e.V.", "Jena"],
    text: `Jobs   Firmen   Anmelden
Tischler (m/w/d)
Holzwerkstatt – Werkbund
Jena e.V.
07747 Jena
Merken`,
  },
  {
    form: "a way to the page, and an employer named by its kind",
    says: ["Senior Gardener", "Gaelscoil an Chuain", "Galway"],
    text: `Careers > Parks and Cemeteries > Senior Gardener

Senior Gardener
School: Gaelscoil an Chuain
Location: Galway`,
  },
  {
    form: "places between the bars of one line",
    says: ["Tierpfleger", "Wildgehege Solling", "Leipzig-Connewitz oder Halle"],
    text: `Startseite / Stellen / Tierpfleger

Tierpfleger (m/w/d)

Vollzeit | Standort Leipzig-Connewitz oder Halle | ab sofort

Wildgehege Solling`,
  },
  {
    form: "a Thai office that takes somebody on, and names the post below",
    says: ["นักวิชาการเกษตร", "วิทยาลัยเกษตรดอนมูล", "ลำพูน"],
    text: `หน้าแรก > ข่าว > รับสมัครงาน

ประกาศรับสมัครบุคคลเพื่อเลือกสรรเป็นพนักงานจ้าง
ตำแหน่ง นักวิชาการเกษตร จำนวน 2 อัตรา

วิทยาลัยเกษตรดอนมูล จังหวัดลำพูน`,
  },
  {
    form: "a post with two names and its rank",
    says: ["แม่บ้าน / พนักงานทำความสะอาด (หัวหน้ากะ)", "โรงแรมริมกว๊าน", "พะเยา"],
    text: `รับสมัคร แม่บ้าน / พนักงานทำความสะอาด (หัวหน้ากะ) 3 อัตรา
โรงแรมริมกว๊าน
พะเยา`,
  },
  {
    form: "a post below the sentence that seeks it, the apprenticeship for it, and a firm with a plus",
    says: ["Polier Tiefbau", "Gebr. Ackermann + Söhne AG", "Burgdorf"],
    text: `Für unsere Baustellen in Burgdorf suchen wir ab sofort eine/n

Polier Tiefbau 80–100 % (m/w)

Das bringst du mit
– Lehre als Maurer/in EFZ

Gebr. Ackermann + Söhne AG
Gasse 14
3400 Burgdorf`,
  },
  {
    form: "an agency whose client has no name, the trade below the title, and a head office to visit",
    says: ["Quantity Surveyor", "", ""],
    text: `Quantity Surveyor – West
Roads and Civil Works

Kestrel Finch Recruitment are working with a family-run contractor. You spend one day a month at head office in Leeds.

- Measure and value works`,
  },
  {
    form: "nothing that says what is looked for",
    says: ["", "", ""],
    text: "Thanks for your message! The shop is closed until Monday. Call 0800 555 010 then.",
  },
];

// $form is filled from the property of that name in each row. The three values go into one array
// so that a failure shows them side by side; with three separate expectations the first mismatch
// would hide the others. Other fields of the result are left out here, so a row says nothing about
// skills, remote or url. The second argument, the résumé, is not given, which makes these the
// answers for an advert read on its own.
test.each(ADVERTS)("$form", ({ text, says }) => {
  const { title, company, location } = readAdvert(text);
  expect([title, company, location]).toEqual(says);
});

// Each pair holds a text and the name to greet. Frau, Mrs or Mag. stays with the name, while a job
// in front of it, such as Amtsleiter, goes. Herrn keeps the case its sentence gave it. A first
// name alone will do, and so will Hiring Committee, but Human Resources or a firm under Kontakt
// gives nothing. Where two people appear, the one the CV goes to wins over the manager who
// retires. A name below Kind regards with a position under it counts; the same name below Love,
// without one, does not.
test.each([
  ["Für Fragen steht Ihnen Frau Lütke-Schulte zur Verfügung.", "Frau Lütke-Schulte"],
  ["Bewerbungen bitte an Herrn Yilmaz, Halle 3.", "Herrn Yilmaz"],
  ["Send your CV to Sarah O'Neill at jobs@alder.example", "Sarah O'Neill"],
  ["Quote the reference. Attention: Ms L. Pillay.", "Ms L. Pillay"],
  ["Fragen? Corinne Stucki, Teamleiterin, gibt dir gerne Auskunft: 031 555 01 88.", "Corinne Stucki"],
  ["Interessiert? Ursi Arnold, Leiterin Produktion, gibt dir unter 041 555 07 70 Auskunft.", "Ursi Arnold"],
  ["Lebenslauf an Miriam: miriam@nord.example oder per WhatsApp.", "Miriam"],
  ["Auskünfte: Amtsleiter Mag. Roland Feichtinger, 07248 555 01-12.", "Mag. Roland Feichtinger"],
  ["CV to the manager, Bríd Concannon, at brid@tir.example before 5pm.", "Bríd Concannon"],
  ["Bewerbung bis 24.01.2027 an Dirk Siebert, buero@dach.example.", "Dirk Siebert"],
  ["Email both to Mrs Janet Holdsworth, Estates Manager, at estates@college.example.", "Mrs Janet Holdsworth"],
  ["CV to Siobhán Ferriter, Service Manager, s.ferriter@baler.example", "Siobhán Ferriter"],
  ["Please address your cover letter to the Hiring Committee. Mail it to hr@library.example.", "Hiring Committee"],
  ["Fragen beantwortet gern unsere leitende Pflegekraft Frau Oetjen unter 0421 555 0417.", "Frau Oetjen"],
  ["Unterlagen nimmt Herr Beat Lüthi, Rektor, entgegen: per Post oder an rektorat@moos.example.", "Herr Beat Lüthi"],
  ["The manager, Mr Dewar, retires in May. Send your CV to Bethan in HR, jobs@tide.example.", "Bethan"],
  ["To Apply: Submit resume, three references and a letter of interest to hr@lake.example.", ""],
  ["ส่งเรซูเม่มาที่ jobs@koba.example หรือโทร 038-555-622 คุณอรวรรณ (ฝ่ายบุคคล)", "คุณอรวรรณ"],
  ["ส่งเรซูเม่มาที่คุณโอ๊ต hello@doi.example", "คุณโอ๊ต"],
  ["สนใจติดต่อ คุณสมชาย 081-111-2222", "คุณสมชาย"],
  ["We need a cook.\n\nKind regards\nTom Ridley\nSenior Consultant", "Tom Ridley"],
  ["Alder needs a cook, tell your sister!\n\nLove\nTom Ridley", ""],
  ["Fragen beantwortet dir gern unser Pflegedienstleiter Jan Holt, Telefon 0451 555 0110.", "Jan Holt"],
  ["Kontakt\nMaria Holt\n02541 555 017", "Maria Holt"],
  ["Spedition Nordkai sucht Fahrer.\n\nKontakt\nSpedition Nordkai\n04921 555 017", ""],
  ["ติดต่อ\nคุณวิภา ฝ่ายบุคคล\n038-555-0144", "คุณวิภา"],
  ["Contact Human Resources, or call us on 01632 960111", ""],
])("whom a letter greets: %s", (text, contact) => {
  // The name is looked for in what bodyOfAdvert returns, not in the raw text, so both functions
  // are under test and a failing row can stem from either. Calling contactIn with the bare string
  // would test a path that these rows do not describe. toBe wants the exact string: a trailing
  // comma, a job left in front of the name, or undefined in place of the empty string fails the
  // row.
  expect(contactIn(bodyOfAdvert(text))).toBe(contact);
});

// The pairs are a résumé and the title expected for one fixed advert that offers both
// Augenoptikerin and Augenoptiker. Only the second row, whose résumé has the word Augenoptiker
// itself, takes the later form. The other four keep the form the advert puts first, among them a
// résumé with other trades in the feminine and an empty one. An empty résumé therefore has to be
// accepted as input and must not blank the title.
test.each([
  ["Kauffrau im Einzelhandel, seit 2019", "Augenoptikerin"],
  ["Augenoptiker bei Brillen Ott", "Augenoptiker"],
  ["Gruppenführende Kindergartenpädagogin", "Augenoptikerin"],
  ["Physiotherapeutin", "Augenoptikerin"],
  ["", "Augenoptikerin"],
])("of two forms of a title the résumé's own is taken: %s", (resume, title) => {
  // The advert is the same for every row, so a difference in the title can come only from the
  // second argument. Its first line holds two forms of one trade, which have to shrink to one, and
  // the mark (m/w/d) has to go. That differs from a slash between two separate posts: in the table
  // of titles below, Koch / Küchenleiter Schulverpflegung keeps both sides. Whoever changes how a
  // slash is handled should run both tables.
  expect(readAdvert("Augenoptikerin / Augenoptiker (m/w/d)\nBrillen Ott GmbH\nEschwege", resume).title).toBe(title);
});

// biome-ignore format: a table to read
test.each([
  ["Chemical Operator / Packing Line (m/f/d)\nAlder Soap Ltd\nLeeds", "Chemical Operator / Packing Line"],
  ["Koch / Küchenleiter Schulverpflegung (m/w/d)\nAlder Catering GmbH\nEschwege", "Koch / Küchenleiter Schulverpflegung"],
  ["Koch / Minijob\nAlder Catering GmbH\nEschwege", "Koch"],
  ["Koch / Vollzeit\nAlder Catering GmbH\nEschwege", "Koch"],
  ["Fachmann Betreuung EFZ 60 – 80 %\nKita Alder\nThun", "Fachmann Betreuung EFZ"],
  ["รับสมัคร Night Cook / แม่ครัวกะกลางคืน 2 ตำแหน่ง\nโรงแรมริมกว๊าน\nพะเยา", "Night Cook / แม่ครัวกะกลางคืน"],
  ["Learning Mentor (SEMH) - KS2\nAlder Primary School\nLeeds", "Learning Mentor (SEMH) - KS2"],
  ["Bauleiter Dach / Holzbau (m/w/d)\nAlder Bau GmbH\nEschwege", "Bauleiter Dach / Holzbau"],
  ["Nurse - Oak House\nAlder Care Ltd\nLeeds", "Nurse"],
  ["Fachsozialbetreuer:in (FSB) für die mobile Betreuung\nHilfswerk Nord gGmbH\n4020 Linz\n\nIhr Profil\n• Abgeschlossene Ausbildung als Pflegeassistenz", "Fachsozialbetreuer:in"],
  ["Field Technician – Pest Control\nAlder Ltd\nYou will join our pest control team. This is a full time post.", "Field Technician – Pest Control"],
  ["Field Technician – Amsel House\nAlder Ltd\nYou will join the team of Amsel House.", "Field Technician"],
  ["Field Technician – Full Time\nAlder Ltd\nThis is a full time post.", "Field Technician"],
  ["Claims Adviser - Motor & Marine / Crop Damage\nAlder Ltd\nYou settle motor and marine claims, and crop damage.", "Claims Adviser - Motor & Marine / Crop Damage"],
  ["High Tide Quay Warden (Hybrid)\nAlder Farm & Boat\nErie, PA 16501 • Hybrid work\nFull-time", "High Tide Quay Warden"],
  ["Kanzlei Alder\nAktuelles | Steuerberater | Leistungen | Kontakt\nBuchhalterin (m/w/d)\nin Teilzeit", "Buchhalterin"],
  ["Glazier – Retrofit Team Leader\nAlder Ltd\nLeeds", "Glazier – Retrofit Team Leader"],
  ["Bus Planner – Home to School and SEND\nAlder Ltd\nLeeds", "Bus Planner – Home to School and SEND"],
  ["Dental Nurse - Implants and Surgery\nAlder Ltd\nYou assist at surgery, and prepare implants.", "Dental Nurse - Implants and Surgery"],
  ["Dental Nurse - Mill House\nAlder Ltd\nThe house was a mill. You will work at Mill House.", "Dental Nurse"],
  ["Dental Nurse - Fixed Term\nAlder Ltd\nThe term is fixed.", "Dental Nurse"],
  ["Manager, Customer Operations\nAlder Ltd\nLeeds", "Manager, Customer Operations"],
  ["Manager, Leeds\nAlder Ltd\nFull time", "Manager"],
  ["Dein Job als Elektroniker Gebäudetechnik (m/w/d) bei Alder\nAlder Elektro GmbH\nKassel", "Elektroniker Gebäudetechnik"],
  ["Paraplanner\nAlder Wealth Ltd\nLeeds", "Paraplanner"],
  ["Die Alder gGmbH sucht zum 1. April\n\neine Fachkraft für Veranstaltungstechnik (m/w/d)\nVollzeit", "Fachkraft für Veranstaltungstechnik"],
  ["Quorndon\nHolt and Partners\nLeeds", ""],
  ["ร้านกาแฟ ดอยหมอก เปิดรับบาริสต้า 2 คน\nสาขาแม่ริม เชียงใหม่", "บาริสต้า"],
  ["📌 รับสมัครผู้ช่วยทันตแพทย์ 2 อัตรา\nThe Alder Dental Clinic เชียงใหม่\n- ช่วยทันตแพทย์ข้างเก้าอี้", "ผู้ช่วยทันตแพทย์"],
  ["อัลเดอร์ รีสอร์ท เชียงใหม่\nรับสมัครพนักงาน\nSPA THERAPIST (พนักงานนวดสปา) 2 อัตรา", "Spa Therapist"],
  ["MOOR WARDEN / PEAT CUTTER\nAcross the north\nAlder Peat Pty Ltd runs six teams. We're after a cutter who can lead one.", "Moor Warden / Peat Cutter"],
  ["Glasaugenmacher\nTeilzeit möglich\n\nWir fertigen Augen aus Glas, jedes ein Einzelstück.", "Glasaugenmacher"],
  ["Quick question\n\nDo you know anybody who would like to work with us? We are a small shop in Hull.", ""],
  ["Senior Technician (Lighting)\nAlder Theatre\nLeeds", "Senior Technician (Lighting)"],
  ["Accountant (Maternity Cover)\nAlder Ltd\nLeeds", "Accountant"],
  ["Käser EFZ 80–100 %\nStv. Betriebsleitung Käserei\n\nDie Alder Käse AG verarbeitet Milch.", "Käser EFZ, Stv. Betriebsleitung Käserei"],
  ["โรงเรียนดอยหมอก\nเรื่อง รับสมัครครูอนุบาล ประจำปีการศึกษา 2570", "ครูอนุบาล"],
  ["ครูอนุบาล รับสมัครด่วน\nโรงเรียนดอยหมอก\nเชียงใหม่", "ครูอนุบาล"],
  ["Fencing offsider wanted – Leeds\n\nAlder Rural is after somebody reliable.", "Fencing offsider"],
  ["Die Alder GmbH sucht eine/n\n\nFachangestellte/n für Bäderbetriebe (m/w/d)\nVollzeit", "Fachangestellte/r für Bäderbetriebe"],
  ["Der Markt Alderau sucht für den Sommer eine/n Beschäftigte/n für die Badeaufsicht (m/w/d).", "Beschäftigte/r für die Badeaufsicht"],
  ["Alder Supermarkets – Store 114\nTrolley Collector\n\nCollect trolleys from the car park.", "Trolley Collector"],
  ["Gemeinde Alderau sucht Hauswart/in\nPensum 50 %", "Hauswart/in"],
  ["ช่างไฟฟ้า ประจำภูเก็ต\nโรงแรมอ่าวทราย", "ช่างไฟฟ้า"],
  ["ประกาศรับสมัครครู\n\nโรงเรียนอัลเดอร์ มีความประสงค์รับสมัครบุคคลเพื่อบรรจุเป็นครูผู้สอน ดังนี้\n\nตำแหน่ง ครูผู้สอนวิชาฟิสิกส์ จำนวน 1 อัตรา", "ครูผู้สอนวิชาฟิสิกส์"],
  ["พนักงานแคชเชียร์ สาขาขอนแก่น\nบริษัท อัลเดอร์ จำกัด", "พนักงานแคชเชียร์"],
  ["รับสมัครงานด่วน!! ช่างไฟฟ้า หลายอัตรา\nโรงแรมอ่าวทราย", "ช่างไฟฟ้า"],
  ["Rigid Driver (12 month fixed term)\nAlder Ltd\nLeeds", "Rigid Driver"],
  ["Koch mit Verantwortung für die Lernenden, 80 %\nAlder AG\nThun", "Koch mit Verantwortung für die Lernenden"],
  ["Koch EFZ mit Schwerpunkt Diätküche und Freude am Ausbilden\nAlder AG\nThun", "Koch EFZ mit Schwerpunkt Diätküche"],
  ["Am Gericht Alderau ist die Stelle\n\neiner Kanzleileiterin / eines Kanzleileiters\n\nzu besetzen.", "Kanzleileiterin"],
  ["What we offer\nCompany van\n\nWhat you'll do\n- Mentor an apprentice\n\nThe job: Gas Engineer, based in Cupar. Full time for us.", "Gas Engineer"],
  ["CNC SETTER\nAlder Ltd\nLeeds", "CNC Setter"],
  ["รับสมัคร Head Roaster ประจำโรงคั่ว\nบริษัท อัลเดอร์ จำกัด\n\n✅ คัดกาแฟ\n✅ ลงพื้นที่พบเกษตรกร", "Head Roaster"],
])("a title keeps what the post is for, and no demand is one: %s", (advert, title) => {
  // What follows a dash, comma or bracket stays if it tells what the work is about and goes if it
  // tells where, when or on what terms. Pest Control stays behind Field Technician, while Full
  // Time and a house's name go, even though the text below repeats all three. Manager, Customer
  // Operations stays whole, but Manager, Leeds gives Manager. (Lighting) stays and (Maternity
  // Cover) goes. Spelling may change too: CNC SETTER becomes CNC Setter, and Fachangestellte/n
  // becomes Fachangestellte/r. A first line that names no post, such as Quorndon, gives an empty
  // title.
  expect(readAdvert(advert).title).toBe(title);
});

// biome-ignore format: a table to read
test.each([
  ["Risk Analyst\nAlder Credit DAC\nDublin 2, hybrid (2 days in office)", ["Alder Credit DAC", "Dublin"]],
  ["Interpreter\nAlder Plains Health\nMelbourne > Northern Suburbs\nFull time", ["Alder Plains Health", "Melbourne"]],
  ["พนักงานเสิร์ฟ 2 อัตรา\n\nThe Alder House เชียงราย (ใกล้หอนาฬิกา)\n\nร้านอาหารในสวน", ["The Alder House", "เชียงราย"]],
  ["แม่บ้าน\nAlder Bay Bungalows เกาะเต่า\nเงินเดือน 15,000", ["Alder Bay Bungalows", ""]],
  ["เจ้าหน้าที่ธุรการ\nบจก. ชลบุรี อัลเดอร์ พาร์ท\nนิคมอมตะซิตี้ ชลบุรี", ["บจก. ชลบุรี อัลเดอร์ พาร์ท", "ชลบุรี"]],
  ["SERVICE COORDINATOR - FERN HOLLOW, SK\nLocation: Fern Hollow\nAlder Crossing Equipment is a farm equipment dealer with 4 stores.", ["Alder Crossing Equipment", "Fern Hollow"]],
  ["Bauzeichner (m/w/d) für Bauen im Bestand\nin Teilzeit oder Vollzeit\n\nLohholt Ahrens Architekten PartGmbB\nKassel", ["Lohholt Ahrens Architekten PartGmbB", "Kassel"]],
  ["Sachbearbeitung Friedhof (m/w/d)\nBei der Stadt Osterhalm ist eine Stelle zu besetzen.\nIhr Profil:\n- Bereitschaft, den Lehrgang in Kassel zu besuchen", ["Stadt Osterhalm", "Osterhalm"]],
  ["Schadenexperte (m/w/d)\nAlder Expertisen AG\nLuzern\nWir begutachten im Auftrag von Versicherungen und für einen Teil der Kunden.", ["Alder Expertisen AG", "Luzern"]],
  ["Paralegal\nAlder, Finch & Holt LPA\nToledo, OH 43604\nFull-time", ["Alder, Finch & Holt LPA", "Toledo, OH"]],
  ["Sterile Services Technician\nAlder Hospitals NHS Trust\nSite: Quayside Unit\nTown: Hull", ["Alder Hospitals NHS Trust", "Hull"]],
  ["Property Manager\nAlder Communities\nTulsa, OK • On-site\nWe let flats.\nWork Location: In person", ["Alder Communities", "Tulsa, OK"]],
  ["Graduate Engineer (2027 Start)\nAlder Ltd\nGlasgow, Scotland", ["Alder Ltd", "Glasgow, Scotland"]],
  ["Head of Payroll\nAlder Ltd\nRemote (UK)", ["Alder Ltd", ""]],
  ["Lehrstelle als Kaufmann EFZ 2027\nAlder Treuhand AG\n6210 Sursee", ["Alder Treuhand AG", "Sursee"]],
  ["Skip to main content\nAlderbrook Village Transport\nWork for us\nBus Planner\nBased at: The Old Depot, Littleborough\nWe serve people in Rochdale.", ["Alderbrook Village Transport", "Littleborough"]],
  ["Glazier\nAlder Valley Glass\nNelson, Nelson & Tasman\nCV to jobs@aldervalleyglass.example", ["Alder Valley Glass", "Nelson, Nelson & Tasman"]],
  ["พนักงานนวดสปา\nคุณสมบัติ\n- มีประสบการณ์สปาโรงแรมอย่างน้อย 1 ปี", ["", ""]],
  ["Dental Nurse\nWorking hours: 37\nSA1 3XL\nFull time", ["", ""]],
  ["Herd Manager\nWe are looking on behalf of our clients, the Alder family, who run a dairy.\n- DIY XY is a big advantage", ["", ""]],
  ["Fachfrau Gesundheit EFZ\nArbeitsort: Weinfelden\n\nRund 90 Menschen der Spitex Alderau pflegen zu Hause.\n\nSpitex Alderau\nBahnhofstrasse 41\n8570 Weinfelden", ["Spitex Alderau", "Weinfelden"]],
  ["QA Engineer\nNewcastle (Quayside) / hybrid, 1–2 days a week in the office\nHi, we're 40 people.", ["", "Newcastle"]],
  ["Fruit Picker\nMerrowie, Riverland SA\nFull time\n\nWe grow citrus.", ["", "Merrowie, Riverland SA"]],
  ["Chimney Sweep\nLudlow & the Marches\n\nAlder & Son has kept chimneys clean since 1971.", ["Alder & Son", ""]],
  ["Chef de Partie\nรีสอร์ทมี 168 ห้อง และ 3 ห้องอาหาร", ["", ""]],
  ["System Administrator\nลูกค้าของเราเป็นกลุ่มโรงแรมบูทีคในภาคเหนือ", ["", ""]],
  ["2IC - Dairy, 300 cows, Alderford\n\nIda and Tom Holt here. We farm ten minutes out of Alderford.", ["Ida and Tom Holt", "Alderford"]],
  ["Die Stadt Alderau (Solling) sucht einen Koch (m/w/d).\nBetreiberin der Küche ist die Holt Küchen GmbH.", ["Stadt Alderau", "Alderau"]],
  ["Trainer (m/w/d)\nDer TSV Alderau 1921 e.V. sucht Verstärkung.", ["TSV Alderau 1921 e.V.", ""]],
  ["ช่างเชื่อม\nบริษัทจัดหางาน อัลเดอร์ จำกัด รับสมัครในนามของลูกค้า", ["", ""]],
  ["Farm Hand\nPosted on behalf of our client by Holt Staffing\n\nOur client, Alder Dairies, milks 280 cows.", ["Alder Dairies", ""]],
  ["Hygienikerin\n\nWir sind eine Praxis mit drei Ärztinnen und viel Zeit.\nMail an praxis@aerztinnen-lindplatz.example\n\nÄrztinnen am Lindplatz, 8400 Winterthur", ["Ärztinnen am Lindplatz", "Winterthur"]],
  ["นักแปล\n\nเกี่ยวกับเรา\n\"ทีละคำ สตูดิโอ\" เป็นทีมแปลขนาดเล็ก ลูกค้าของเราเป็นแบรนด์จากยุโรป", ["ทีละคำ สตูดิโอ", ""]],
  ["แม่ครัว\n\nโรงเรียนอนุบาลและประถมศึกษา \"บ้านอัลเดอร์\" ต้องการแม่ครัวประจำโรงอาหาร", ["โรงเรียนบ้านอัลเดอร์", ""]],
  ["Erzieherin (m/w/d)\nArbeitgeber: Stadt Alderau\n\nFür unsere Kita „Regenbogen“ suchen wir Verstärkung.", ["Stadt Alderau", "Alderau"]],
  ["Waiter\nAlder Hotels Ltd, Leeds\n\nYou work in our restaurant \"The Blue Chair\" by the river.", ["Alder Hotels Ltd", "Leeds"]],
  ["Fitter\nAlder Valley Foods has made pies since 1988.\n- Basic PLC repair is an asset\nCV to jobs@aldervalley.example", ["Alder Valley Foods", ""]],
  ["Vet Nurse – small practice by the sea\nFern Grove, Bellamy Coast VIC\n\nAlder Animals has cared for pets for 22 years.\nCV to ida@alderanimals.example", ["Alder Animals", "Fern Grove, Bellamy Coast VIC"]],
  ["พ่อครัว\nรีสอร์ทบูติก 64 ห้อง\nสมัครได้ที่ โรงแรมอัลเดอร์ ลีฟส์ รีสอร์ท ทุกวัน", ["โรงแรมอัลเดอร์ ลีฟส์ รีสอร์ท", ""]],
  ["Florist:in (w/m/d)\nab 1. März, 8020 Graz\n\nSchick uns Fotos.\n\nBlumen Alder OG, Markt 3, 8020 Graz, Tel. 0316 555 40 12", ["Blumen Alder OG", "Graz"]],
  ["Net Mender\nPort Alder SA\nFarming & Animals > Fishing\nFull time\n\nAlder Sound Oysters grows oysters in clean water.", ["Alder Sound Oysters", "Port Alder SA"]],
  ["พนักงานรักษาความปลอดภัย\nบริษัท อัลเดอร์การ์ด จำกัด\nหน่วยงาน: คอนโดมิเนียม ย่านบางนา", ["บริษัท อัลเดอร์การ์ด จำกัด", ""]],
  ["Friseur/in\n\nDer Salon Haarwerk Alder in der Grazer Altstadt ist ein Team von sieben Leuten.", ["Salon Haarwerk Alder", ""]],
  ["Steuerfachangestellte/r\n\nWir sind eine Kanzlei in Kassel.\n\nAlder & Holt Steuerberater PartG mbB\nGasse 1\n34131 Kassel", ["Alder & Holt Steuerberater PartG mbB", "Kassel"]],
  ["Pool Attendant\nWater Safety\n- Watch the lanes", ["", ""]],
  ["Koch (m/w/d)\n\nBewerbung an:\nPersonalabteilung, Herr Jan Holt\nGasse 1\n34131 Kassel", ["", "Kassel"]],
  ["ช่างตัดผม\n\nดอยนกฮูก กำลังมองหาเพื่อนร่วมทีม", ["ดอยนกฮูก", ""]],
  ["Koch (m/w/d)\n\nFür unsere Kundin suchen wir einen Koch.\n\nHolt Personal AG\nHerr Jan Merz\nGasse 1, 34131 Kassel", ["", ""]],
  ["แม่บ้าน\nสมัครด้วยตนเองที่บริษัท วันจันทร์ - ศุกร์", ["", ""]],
  ["Glazier\nLocation: Alderbridge, WF13\nFull time", ["", "Alderbridge"]],
  ["Glazier\nAlderbridge & surrounds\nFull time", ["", "Alderbridge"]],
  ["Bei der Stadtgemeinde Alderau gelangt der Dienstposten\n\nKoch/Köchin\n(Vollbeschäftigung, 40 Stunden; Teilbeschäftigung möglich)\n\nzur Besetzung.", ["Stadtgemeinde Alderau", "Alderau"]],
  ["ช่างลิฟต์\nสวัสดิการ\nรถบริษัทพร้อมบัตรน้ำมัน ค่าโทรศัพท์", ["", ""]],
  ["Stagehand – The Alderstore Arts Centre\n\nThe Alderstore is home to a theatre in the heart of Leeds.", ["The Alderstore Arts Centre", "Leeds"]],
  ["บาริสต้า\nร้านกาแฟใบอัลเดอร์ คาเฟ่เล็ก ๆ ในสวน\n(ใกล้ตลาด เชียงใหม่)", ["ร้านกาแฟใบอัลเดอร์", "เชียงใหม่"]],
  ["Vacancy at Alder Forge\n\nSmith\n(evenings; weekends)\n\nCome and see us.", ["Alder Forge", ""]],
  ["ช่างไฟ\n\nโรงแรมมีที่พักให้ ส่วนลดร้านค้าในเครือ\n\nบจก.อัลเดอร์ทอง (มหาชัย) ส่งออกอาหาร", ["บจก.อัลเดอร์ทอง", ""]],
  ["Dreher (m/w/d)\n\nSeit 1961 drehen wir bei der Alder Feinwerk AG in Alderau Teile für Uhren.", ["Alder Feinwerk AG", ""]],
  ["Wir suchen Dich!\n\nBezahlung über Tarif.\n\nElektriker (m/w/d)\n\nElektro Alder, Inh. Ida Holt, Gasse 3, 34131 Kassel", ["Elektro Alder", "Kassel"]],
  ["ผู้จัดการสาขา ร้านแว่นตา\n\n\"แว่นบ้านอัลเดอร์\" ร้านแว่นตาสำหรับครอบครัว เปิดมา 18 ปี", ["แว่นบ้านอัลเดอร์", ""]],
  ["ช่างภาพ\n\nโรงแรมบูติค 42 ห้อง ริมน้ำ\n\nส่งเรซูเม่ถึงคุณวริศรา โรงแรมอัลเดอร์ เรสซิเดนซ์ ภายในวันที่ 31", ["โรงแรมอัลเดอร์ เรสซิเดนซ์", ""]],
  ["Käser/in\n\nWir, die Hofkäserei Alder, suchen Verstärkung. Arbeitsort ist Alderau.", ["Hofkäserei Alder", "Alderau"]],
  ["Pflegefachfrau HF\n\nDas Alterszentrum Alder in Wil bietet 94 Menschen ein Zuhause.", ["Alterszentrum Alder", "Wil"]],
  ["Glazier\n\nWe are a shop in the hills above Alderbridge, British Columbia.", ["", "Alderbridge, British Columbia"]],
  ["Koch (m/w/d)\n\nFaire Bezahlung gibt es ab dem ersten Tag.\nKassel", ["", "Kassel"]],
  ["Carer\nKent\n\nHead Office, Kent. We look after people at home.", ["", "Kent"]],
  ["พนักงานขาย\nลูกค้ากำลังหาคนช่วยขายของ\nเชียงใหม่", ["", "เชียงใหม่"]],
  ["Waitress, Devon\n\nWe need somebody for our café.", ["", "Devon"]],
  ["Truck Driver\nKettlemoss\nSince 2015 Kettlemoss, a family firm, has moved furniture.", ["Kettlemoss", ""]],
])("employer and place below the title: %s", (advert, says) => {
  // Each row is an advert and a pair, employer first and place second. Postcodes and ways of
  // working drop off: Toledo, OH 43604 gives Toledo, OH, and Dublin 2, hybrid gives Dublin. Stadt
  // Osterhalm yields its town as the place, not the Kassel of a course in the demands, yet a
  // sports club named after a town yields none. An agency is no employer, and its address is no
  // workplace: with an unnamed client both values stay empty, though Kassel stands below. The same
  // address under Bewerbung an, with no agency involved, does give Kassel.
  const { company, location } = readAdvert(advert);
  expect([company, location]).toEqual(says);
});

// Covers the three fields that the tables above never look at: skills, remote and url. One text
// serves for all of them, so that the lines which must not count stand next to those which must.
// It runs the reader twice, the second time with a single word changed, to show that remote
// follows the wording of the title line and is not simply set whenever an advert is read.
test("what is asked for, where the work is done from, and the one address come along", () => {
  // One line under Requirements names the skill, and the lines after it are there to tempt the
  // reader. Payroll Manager is the position of the person who signs, and React Developer belongs
  // to another job under Similar jobs, so neither may add to the skills. The bracket (remote) in
  // the first line is also what the second reading replaces; if it is reworded here, the
  // replacement below has to be reworded with it. The lines start at the margin because
  // indentation would become part of the advert.
  const text = `Support Agent (remote)
Veloquent
Requirements
- Zendesk
https://veloquent.example/jobs/7
Kind regards
Ida Holm
Payroll Manager
We look forward to hearing from you and reply within a week.
Similar jobs
React Developer`;
  // toMatchObject looks only at the keys listed, so title, company and the rest of the result may
  // change without failing this test. The array inside is still compared as a whole: a second
  // entry in skills, say one picked up from the job under Similar jobs, fails although the
  // expected one is present. The url has to come back exactly as it stands on its line, with its
  // path.
  expect(readAdvert(text)).toMatchObject({
    skills: ["Zendesk"],
    remote: true,
    url: "https://veloquent.example/jobs/7",
  });
  // Hybrid work is not remote, and the answer has to be false itself, since toBe would reject
  // undefined. replace with a string changes the first match only, which is enough because
  // (remote) occurs once. If the bracket were missing from the text, replace would hand it back
  // unchanged without any error, and the reader would be judged on a text that never says hybrid.
  expect(readAdvert(text.replace("(remote)", "(hybrid)")).remote).toBe(false);
});

// Guards against running time that grows far faster than the text, as happens when a pattern
// retries from every position of a long run that almost matches. Ordinary adverts are too short to
// show this. The results are thrown away, because there is nothing sensible to read in such texts;
// what counts is that every call returns, does not throw, and that all of them together stay
// within the limit.
test("a text that was made to be slow takes no longer than others", () => {
  // Processor time is taken in place of the clock so that waiting for other programs on a busy
  // machine does not count against the reader. The figure belongs to the whole process, so work
  // done on its other threads in the meantime is included. This snapshot has to be taken before
  // the loop, as the later call subtracts it to get the time spent in between.
  const before = process.cpuUsage();
  // Each piece is repeated up to about 60,000 characters, so the texts differ in content and
  // hardly in length. The count need not be whole, since repeat cuts off the fraction: the 99
  // letters give 606.06, hence 606 copies and 59,994 characters, and the 14 characters of looking
  // for a give 4,285 copies and 59,990. No piece holds an ordinary line feed, so nothing is broken
  // up by one. The last piece, U+2028, is a line end for JavaScript patterns but not for a split
  // at the line feed.
  for (const piece of ["Aa ", "A".repeat(99), "our a ", "(a/", "นาย", "die X GmbH & ", "looking for a ", "\u2028"])
    readAdvert(piece.repeat(60_000 / piece.length));
  // Given the snapshot, cpuUsage returns the difference in microseconds, and dividing by 1,000
  // makes it milliseconds. A difference of 2,500,000 becomes 2,500 and passes; 4,000,000 becomes
  // 4,000 and fails, as the limit itself is excluded. The four seconds are shared by all eight
  // texts, about half a second each, so one slow piece can use up the whole allowance and the
  // failure will not say which it was. A piece added to the list draws on the same allowance. Time
  // spent in the system is not counted.
  expect(process.cpuUsage(before).user / 1_000).toBeLessThan(4_000);
});
