/*
 * Pins down what résumé text becomes once it is read: roles, education, skills, languages,
 * certificates, sections, and the lines that found no place. Texts go in through `read`, where ⏎
 * stands for a line break, or through `readResume`, which gets real line breaks or a page laid out
 * by `printed`. The result is then flattened into short strings and compared whole, or matched in
 * part where a few fields are the point. Many rules come in pairs, one text that must be split or
 * moved and a similar one that must stay as it is, so a change made for one case should be run
 * against its neighbours. The tests share no state, since each reads a text of its own.
 */
import { expect, test } from "vitest";
import { readResume } from "./read";
import type { Reading } from "./reading";
import { hostileTexts } from "./testing/hostile";
import { printed } from "./testing/printed";
import { readWhole as read } from "./testing/read-whole";

/**
 * Flattens a role to "title @ organisation: line + line", so that a case can state a whole career
 * in a few strings. A name that was not found leaves its side empty: "Cook @ : " is a title
 * without an employer, and " @ : " is an entry with dates alone. The space behind the colon stays
 * when there are no lines, so expected strings need it too. Place, period, notes and doubts are
 * not part of the string; other tests look at those.
 */
const rolesOf = ({ roles }: Reading) =>
  roles.map((role) => `${role.title} @ ${role.organisation}: ${role.lines.map(({ text }) => text).join(" + ")}`);

// Each case holds a label for the test's name, the text of an Experience section, and the roles
// expected in the order of the page. Lines joined by " + " are separate points, whereas points
// below a point are folded into it: "• Solved two faults:", "– Late vans", "– Lost keys" and "•
// Won" give two lines, "Solved two faults: Late vans; Lost keys" and "Won". An employer may also
// come from the entry above: "Bonn, ebenda: Page" is expected at Hotel Nightjar, the employer
// named one line earlier.
test.each([
  [
    "the employer above title and dates",
    "Kestrel Foods   Munich, Germany⏎Intern, Purchasing   2018 – 2021⏎• Won⏎Okapi   Ulm, Germany⏎Buyer   2016–18⏎• Lost",
    ["Intern, Purchasing @ Kestrel Foods: Won", "Buyer @ Okapi: Lost"],
  ],
  [
    "duties below heads that are whole",
    "2014 – heute   Orgelbauer, Orgelbau Hale & Söhne, Jena⏎Neubau und Reparatur⏎2010 – 2014   Geselle, Werkstatt Lindhorst, Bad Ammern⏎Wartung und Stimmung, Reinigung",
    [
      "Orgelbauer @ Orgelbau Hale & Söhne: Neubau und Reparatur",
      "Geselle @ Werkstatt Lindhorst: Wartung und Stimmung, Reinigung",
    ],
  ],
  [
    "duties in Thai without a bullet",
    "2562 - 2566   พนักงานขาย บริษัท นกฮูก จำกัด⏎ดูแลลูกค้า จัดร้าน⏎2560 - 2562   พนักงานขาย ร้านนกฮูก⏎ดูแลสินค้า",
    ["พนักงานขาย @ บริษัท นกฮูก จำกัด: ดูแลลูกค้า จัดร้าน", "พนักงานขาย @ ร้านนกฮูก: ดูแลสินค้า"],
  ],
  [
    "a single date",
    "Buyer, Okapi   2018 – 2021⏎• Won⏎Lifeguard, Lido   Summer 2017⏎• Swam in 2017",
    ["Buyer @ Okapi: Won", "Lifeguard @ Lido: Swam in 2017"],
  ],
  [
    "an unknown title, by its position in the other entries",
    "Okapi | Buyer | 2018 – 2021⏎Nightjar | Fixer | 2016 – 2018",
    ["Buyer @ Okapi: ", "Fixer @ Nightjar: "],
  ],
  [
    "promotions under an employer with dates of its own",
    "Okapi Ltd, Leeds   2015 – 2022⏎Senior Buyer (2019 – 2022)⏎• Won⏎Buyer (2015 – 2019)⏎• Tried⏎Nightjar Ltd, York   2012 – 2015⏎Clerk⏎• Filed",
    ["Senior Buyer @ Okapi Ltd: Won", "Buyer @ Okapi Ltd: Tried", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "what was done below two posts, of which one led to the other at the turn of a year",
    "Okapi Ltd, Leeds   Mar 2021 – present⏎Shop Manager (since Jan 2023)⏎Sales Clerk (Mar 2021 – Dec 2022)⏎• Won⏎Clerk, Nightjar Ltd   2018 – 2021⏎• Filed",
    ["Shop Manager @ Okapi Ltd: Won", "Sales Clerk @ Okapi Ltd: ", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "links, terms and departments below the heads",
    "Okapi Ltd | Buyer | 2018 – 2021⏎www.okapi.example⏎Fish Department⏎• Won⏎Fish · Fruit⏎Nightjar Ltd | Clerk | 2016 – 2018⏎www.nightjar.example⏎Post Room⏎• Filed⏎Post · Phone",
    ["Buyer @ Okapi Ltd: Won", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "a place between employer and title",
    "Okapi, New Orleans, LA, Co-Founder⏎Oct. 2018 – Current⏎• Won⏎Nightjar, Waco, TX, Clerk⏎Jan. 2016 – Oct. 2018⏎• Filed",
    ["Co-Founder @ Okapi: Won", "Clerk @ Nightjar: Filed"],
  ],
  [
    "a bracket that the page's width cut",
    "2018 – 2021   Carer, Home by the Sea (Okapi⏎              Care Ltd), Leeds⏎• Won",
    ["Carer @ Home by the Sea (Okapi Care Ltd): Won"],
  ],
  [
    "the names of two columns, of which one holds several things",
    "Dates   Position / Employer / Main duties⏎2018 – 2021   Buyer⏎Okapi Ltd⏎• Won",
    ["Buyer @ Okapi Ltd: Won"],
  ],
  [
    "how much they work, behind the employer",
    "seit 03/2019 Erzieherin, Krippe / Hort⏎St.-Anna-Stiftung Gera, Teilzeit 80 %⏎• Elternabende geleitet",
    ["Erzieherin, Krippe / Hort @ St.-Anna-Stiftung Gera: Elternabende geleitet"],
  ],
  [
    "two jobs in one title, before the employer",
    "Packer / Machine Minder, Okapi Snacks, Leeds   2009 – 2014⏎• Won",
    ["Packer / Machine Minder @ Okapi Snacks: Won"],
  ],
  [
    "a year within what was done there",
    "10/2004 – 05/2010   Krankenpflegerin⏎                    Kreiskrankenhaus Ulm⏎                    Innere Medizin, ab 2007 chirurgische Station",
    ["Krankenpflegerin @ Kreiskrankenhaus Ulm: Innere Medizin, ab 2007 chirurgische Station"],
  ],
  [
    "a title that opens what was done, and a year within that",
    "2016 – 2021   Okapi School, Leeds⏎   Cleaner. Classrooms, hall and toilets.⏎   Since 2019 care for one of the newer staff.",
    ["Cleaner @ Okapi School: Classrooms, hall and toilets. + Since 2019 care for one of the newer staff."],
  ],
  [
    "texts below employers, of which one begins like a title",
    "Heron Decorators, Hull   2008 – 2019⏎Schools, offices and new build. Left when the firm closed down.⏎Okapi Coat Ltd, Leeds   2001 – 2008⏎Painter on new build sites. Glossing, snagging.",
    [
      " @ Heron Decorators: Schools, offices and new build. Left when the firm closed down.",
      " @ Okapi Coat Ltd: Painter on new build sites. Glossing, snagging.",
    ],
  ],
  [
    "a year within a paragraph that names schools",
    "Feb 2019 – Present   Okapi Electrical Ltd, Tuam⏎   Electrician⏎   Mostly schools and two nursing homes. Running a crew of 3 since 2022. Testing and fault finding.",
    [
      "Electrician @ Okapi Electrical Ltd: Mostly schools and two nursing homes. Running a crew of 3 since 2022. Testing and fault finding.",
    ],
  ],
  [
    "how it was, in one bracket with its dates",
    "Saturday assistant, Okapi Cycles (March 2024 – now)⏎• Won⏎Work experience, Nightjar Tyres (Saturdays only, 2020 – 2022)⏎• Helped",
    ["Saturday assistant @ Okapi Cycles: Won", "Work experience @ Nightjar Tyres (Saturdays only): Helped"],
  ],
  [
    "a province of Canada behind the town",
    "Clerk, Fundy Okapi, Moncton, NB, 2010-2013⏎Cashier (student), Marché Nightjar, Shediac, NB, 2005-2008",
    ["Clerk @ Fundy Okapi: ", "Cashier (student) @ Marché Nightjar: "],
  ],
  [
    "a Thai title with a town behind it, which is no employer",
    "2536 – 2538  ช่างเขียนป้าย อ่างทอง",
    ["ช่างเขียนป้าย อ่างทอง @ : "],
  ],
  [
    "a form's table, with start and end in columns of their own",
    "ประวัติการทำงาน⏎ตั้งแต่   ถึง   บริษัท   ตำแหน่ง   ลักษณะงาน   เงินเดือน   เหตุที่ออก⏎มี.ค. ๖๒   ปัจจุบัน   บจก. นกฮูก   ช่างไฟ   ดูแลระบบไฟฟ้าในโรงงาน   14,800   -⏎ม.ค. ๕๗   ก.พ. ๖๒   หจก. นกแก้ว   ช่างเชื่อม   เชื่อมราวกันตกและประตู   11,500   ย้ายบ้าน",
    ["ช่างไฟ @ บจก. นกฮูก: ดูแลระบบไฟฟ้าในโรงงาน", "ช่างเชื่อม @ หจก. นกแก้ว: เชื่อมราวกันตกและประตู"],
  ],
  [
    "a job in each item of a list, and behind its dates what was done there",
    "Experience⏎- Cashier, Okapi Foods Ltd (2016 – 2019) till, stock⏎- Driver, Nightjar Ltd (2012 – 2016)",
    ["Cashier @ Okapi Foods Ltd: till, stock", "Driver @ Nightjar Ltd: "],
  ],
  [
    "the same in Thai, with numbers and without an employer",
    "ประสบการณ์ทำงาน⏎1. ขับรถส่งของ หจก.นกฮูกขนส่ง ตั้งแต่ปี 2559 ถึงปัจจุบัน วิ่งสายเหนือและสายอีสาน วันละหลายจุด ตรงเวลาทุกเที่ยว⏎2. ขับแท็กซี่ ปี 2547 ถึง 2553",
    ["ขับรถส่งของ @ หจก.นกฮูกขนส่ง: วิ่งสายเหนือและสายอีสาน วันละหลายจุด ตรงเวลาทุกเที่ยว", "ขับแท็กซี่ @ : "],
  ],
  [
    "full stops for bullets",
    "Buyer, Okapi   2018 – 2021⏎. Check the goods that come in⏎. Rush orders, e.g. of fish⏎Clerk, Nightjar   2016 – 2018⏎. Post",
    ["Buyer @ Okapi: Check the goods that come in + Rush orders, e.g. of fish", "Clerk @ Nightjar: Post"],
  ],
  [
    "what somebody became next, a remark in brackets and months in words",
    "Trainee, then Ocularist, Mersey Eyes, Leeds   2018 – 2021⏎• Won⏎⏎Falconer's assistant — Raptor Works Inc. (contracts at landfills and one air base)⏎2016 – 2018⏎⏎Buyer, Okapi Ltd, six months   2015",
    [
      "Trainee, then Ocularist @ Mersey Eyes: Won",
      "Falconer's assistant @ Raptor Works Inc. (contracts at landfills and one air base): ",
      "Buyer @ Okapi Ltd: ",
    ],
  ],
  [
    "an empty line behind a preposition",
    "Clerk, Okapi   2019 – 2021⏎• Valued what people brought in⏎⏎Buyer, Nightjar   2015 – 2019⏎• Won",
    ["Clerk @ Okapi: Valued what people brought in", "Buyer @ Nightjar: Won"],
  ],
  [
    "a title with a slash, above the employer",
    "2018 – 2021   Sales Ledger / Office Administrator⏎   Okapi Ltd, Leeds⏎   • Won⏎2016 – 2018   Clerk⏎   Nightjar Ltd, York⏎   • Filed",
    ["Sales Ledger / Office Administrator @ Okapi Ltd: Won", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "employers written like headings, above jobs that name none",
    "Ann Lee⏎⏎WHERE I HAVE BEEN⏎⏎OKAPI HOTEL, LEEDS⏎Night Porter⏎2018 – 2021⏎• Won⏎Waiter⏎2016 – 2018⏎⏎NIGHTJAR LODGE, YORK⏎Cook⏎2012 – 2016⏎⏎SKILLS⏎Excel",
    ["Night Porter @ OKAPI HOTEL: Won", "Waiter @ OKAPI HOTEL: ", "Cook @ NIGHTJAR LODGE: "],
  ],
  [
    "the same employer, whatever it is called, and its branch",
    "Senior Buyer, Okapi Council, Leeds branch   2018 – 2021⏎Previously Buyer, same council   2016 – 2018",
    ["Senior Buyer @ Okapi Council, Leeds branch: ", "Buyer @ Okapi Council, Leeds branch: "],
  ],
  [
    "the town first, and a colon between employer and job",
    "Ulm, Gasthof Okapi: Koch, 2018 bis 2021⏎Bonn, Hotel Nightjar: Aushilfe, 2016 bis 2018⏎Bonn, ebenda: Page, 2014 bis 2016",
    ["Koch @ Gasthof Okapi: ", "Aushilfe @ Hotel Nightjar: ", "Page @ Hotel Nightjar: "],
  ],
  [
    "dates last in every entry",
    "Cook⏎Okapi Hotel⏎Fed all of the guests who came in late.⏎2018 – 2021⏎Waiter⏎Nightjar Lodge⏎2016 – 2018⏎Both were good places for me.",
    [
      "Cook @ Okapi Hotel: Fed all of the guests who came in late.",
      "Waiter @ Nightjar Lodge: Both were good places for me.",
    ],
  ],
  ["the year before the month", "Buyer @ Okapi⏎2018 Jan. – 2021 Dec.⏎• Won", ["Buyer @ Okapi: Won"]],
  [
    "points within a point",
    "Buyer, Okapi   2018 – 2021⏎• Solved two faults:⏎   – Late vans⏎   – Lost keys⏎• Won",
    ["Buyer @ Okapi: Solved two faults: Late vans; Lost keys + Won"],
  ],
  [
    "a network's export",
    "Okapi⏎6 years 2 months⏎Senior Buyer⏎May 2019 - Present (3 years)⏎Leeds, England, United Kingdom⏎Bought all that the shops needed.⏎Buyer⏎March 2016 - May 2019 (3 years 3 months)⏎Nightjar⏎Clerk⏎2012 - 2015 (3 years)",
    ["Senior Buyer @ Okapi: Bought all that the shops needed.", "Buyer @ Okapi: ", "Clerk @ Nightjar: "],
  ],
  [
    "an employer behind a bullet",
    "• Okapi Ltd⏎Buyer, 2018 – 2021⏎– Won⏎• Nightjar Ltd⏎Clerk, 2016 – 2018⏎– Filed",
    ["Buyer @ Okapi Ltd: Won", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "a table whose last column tells what was done",
    "Dates   Position   Employer   Main duties⏎2018 – 2021   Buyer   Okapi Ltd   Fish and fruit for nine shops⏎2016 – 2018   Clerk   Nightjar Ltd   Post, phone and files",
    ["Buyer @ Okapi Ltd: Fish and fruit for nine shops", "Clerk @ Nightjar Ltd: Post, phone and files"],
  ],
  [
    "duties below a head that has all its names, and an employer below one that lacks it",
    "Tischler, Möbelwerkstatt Elpers, Ulm   2009 – 2016⏎Küchen und Treppen, Montage beim Kunden⏎Aushilfe   2007 – 2009⏎Stoffhaus Kerr, Ulm",
    ["Tischler @ Möbelwerkstatt Elpers: Küchen und Treppen, Montage beim Kunden", "Aushilfe @ Stoffhaus Kerr: "],
  ],
  [
    "a number whose noun stands on the next line",
    "Bestatter, Okapi GmbH   2018 – 2021⏎Beratung, Überführungen und Trauerfeiern, rund 160⏎Sterbefälle im Jahr",
    ["Bestatter @ Okapi GmbH: Beratung, Überführungen und Trauerfeiern, rund 160 Sterbefälle im Jahr"],
  ],
  [
    "a Thai form whose last column tells the position and then the duties",
    "ปี พ.ศ.       บริษัท         ตำแหน่ง / หน้าที่⏎2555 - 2560   บจก. นกฮูก   ช่างซ่อมบำรุงอาวุโส ดูแลปั๊มลม 3 เครื่อง⏎2546 - 2555   บจก. นกแก้ว   ช่างไฟฟ้า",
    ["ช่างซ่อมบำรุงอาวุโส @ บจก. นกฮูก: ดูแลปั๊มลม 3 เครื่อง", "ช่างไฟฟ้า @ บจก. นกแก้ว: "],
  ],
  [
    "Thai employers, jobs and places with only a space between them, in any order",
    "1. หจก. นกฮูก ช่างแอร์ ปี 2544-2549⏎2. โรงงานนกแก้ว ส.เจริญ จ.แพร่ ช่างซ่อมบำรุง ปี 2549-2556⏎3. พนักงานบัญชี สำนักงานบัญชี ป.เจริญ ปี 2556-2561",
    ["ช่างแอร์ @ หจก. นกฮูก: ", "ช่างซ่อมบำรุง @ โรงงานนกแก้ว ส.เจริญ: ", "พนักงานบัญชี @ สำนักงานบัญชี ป.เจริญ: "],
  ],
  [
    "the same employer in brackets behind the title",
    "Clerk, Okapi Ltd   2018 – 2021⏎• Filed⏎Porter (same company)   2016 – 2018⏎• Lifted",
    ["Clerk @ Okapi Ltd: Filed", "Porter @ Okapi Ltd: Lifted"],
  ],
  [
    "heads told in sentences, and forms that end with their dates",
    "1) Presently working as Store In-charge in Okapi Foods Ltd., Leeds from August 2021 to till date.⏎• Worked as Buyer in Leeds⏎2)⏎Company Name   Nightjar LLC⏎Designation   Store Keeper⏎Period   March 2015 to June 2020⏎Job Responsibilities⏎• Issued⏎3) Worked as Helper in Heron Hardware from 2009 to 2011.",
    [
      "Store In-charge @ Okapi Foods Ltd.: Worked as Buyer in Leeds",
      "Store Keeper @ Nightjar LLC: Issued",
      "Helper @ Heron Hardware: ",
    ],
  ],
  [
    "remarks in brackets, parental leave and dates that only say since when",
    "seit 04/14   Kassiererin | (am Wochenende), Okapi GmbH⏎06/2012 – 03/2014   Elternzeit (zwei Kinder)⏎2008 – 2012   Verkäuferin | Nightjar GmbH",
    ["Kassiererin @ Okapi GmbH: ", "Elternzeit (zwei Kinder) @ : ", "Verkäuferin @ Nightjar GmbH: "],
  ],
  [
    "an illness, and a job that only says since when, in a list of dated lines",
    "12/2014 – 06/2023 Fahrer, Okapi Reisen GmbH, Ulm⏎07/2023 – 02/2024 Krankheit / Reha⏎ab 03/2024 Busfahrer, Nightjar GmbH, Ulm",
    ["Fahrer @ Okapi Reisen GmbH: ", "Krankheit / Reha @ : ", "Busfahrer @ Nightjar GmbH: "],
  ],
  [
    "dates wrapped over both lines",
    "03/2018 –   Okapi GmbH, Ulm⏎heute   Einkäuferin⏎• Verhandelt⏎01/2016 –   Nightjar AG, Bonn⏎02/2018   Disponentin",
    ["Einkäuferin @ Okapi GmbH: Verhandelt", "Disponentin @ Nightjar AG: "],
  ],
  [
    "a role without dates",
    "Buyer, Okapi   2018 – 2021⏎• Won⏎Clerk, Nightjar Ltd⏎• Filed",
    ["Buyer @ Okapi: Won", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "labels and titles that look like headings",
    "Buyer, Okapi   2018 – 2021⏎Technologies used:⏎• SAP⏎Graduate Sales Training⏎Nightjar Ltd   2016 – 2018⏎• Sold⏎Awards & Recognition⏎Best Buyer, Guild   2019 – 2020",
    ["Buyer @ Okapi: Technologies used: + SAP", "Graduate Sales Training @ Nightjar Ltd: Sold"],
  ],
  [
    "dates that were copied in one pile",
    "2018 – 2021⏎2016 – 2018⏎• Buyer, Okapi⏎Bought fish for all shops⏎• Clerk, Nightjar⏎Filed the post every day",
    ["Buyer @ Okapi: Bought fish for all shops", "Clerk @ Nightjar: Filed the post every day"],
  ],
  [
    "a semicolon between the names, and a full stop in brackets",
    "2018 – 2021   Okapi Foods, Cork; Buyer⏎2016 – 2018   Vision Lab (Prof. Roe); Clerk",
    ["Buyer @ Okapi Foods: ", "Clerk @ Vision Lab (Prof. Roe): "],
  ],
  [
    "a firm of several partners",
    "Paralegal, Hale, Roe & Finch LLP   2018 – 2021⏎Manager, Purchasing, Okapi Ltd   2016 – 2018",
    ["Paralegal @ Hale, Roe & Finch LLP: ", "Manager, Purchasing @ Okapi Ltd: "],
  ],
  [
    "an abbreviated title, and keywords that hold a title's word",
    "Stellv. Hausdame, Okapi GmbH   2018 – 2021⏎• Won⏎Keywords: Lead Generation, Sales Services, CRM, Calls",
    ["Stellv. Hausdame @ Okapi GmbH: Won + Keywords: Lead Generation, Sales Services, CRM, Calls"],
  ],
  [
    "points that were copied in one pile behind all heads",
    "Buyer, Okapi   2018 – 2021⏎Clerk, Nightjar   2016 – 2018⏎Porter, Lido   2015 – 2016⏎• Won⏎• Filed⏎• Carried",
    ["Buyer @ Okapi: ", "Clerk @ Nightjar: ", "Porter @ Lido: "],
  ],
  [
    "a loose bullet before the next employer",
    "Okapi Ltd⏎Buyer   2018 – 2021⏎○ Won⏎○⏎Nightjar Ltd⏎Clerk⏎○ Filed",
    ["Buyer @ Okapi Ltd: Won", "Clerk @ Nightjar Ltd: Filed"],
  ],
  [
    "a role without dates whose employer ends with a full stop",
    "Buyer, Okapi   2018 – 2021⏎Bought the fish for all of the shops.⏎Clerk, Nightjar Software, Inc.⏎Filed the post of the day.",
    [
      "Buyer @ Okapi: Bought the fish for all of the shops.",
      "Clerk @ Nightjar Software, Inc.: Filed the post of the day.",
    ],
  ],
  [
    "unknown names without dates, arranged like the role above",
    "Buyer⏎Okapi Ltd⏎Bought the fish for all of the shops.⏎Kennel Hand⏎Long Mynd Boarding⏎Walked up to forty dogs in a day.",
    [
      "Buyer @ Okapi Ltd: Bought the fish for all of the shops.",
      "Kennel Hand @ Long Mynd Boarding: Walked up to forty dogs in a day.",
    ],
  ],
  [
    "lone capitals, and points behind dates that lost their names",
    "2018 – 2021⏎L⏎S F⏎Buyer, Okapi Ltd⏎• Won⏎2016 – 2018⏎• Bought the fish for all⏎• Sold it in the shops",
    ["Buyer @ Okapi Ltd: Won", " @ : "],
  ],
  [
    "dates that begin with a small letter, below a point",
    "2016 – 2018⏎Clerk, Nightjar⏎• Filed the post⏎⏎since 2019⏎Buyer, Okapi⏎• Won",
    ["Clerk @ Nightjar: Filed the post", "Buyer @ Okapi: Won"],
  ],
  [
    "an employer whose name is one letter",
    "Okapi⏎Buyer   2018 – 2021⏎• Won⏎X⏎Clerk   2016 – 2018⏎• Filed",
    ["Buyer @ Okapi: Won", "Clerk @ X: Filed"],
  ],
  [
    "a form",
    "Dates   2018 – 2021⏎Position   Buyer⏎Responsibilities   Bought fish⏎Employer   Okapi⏎Dates   2016 – 2018⏎Position   Clerk⏎Employer   Nightjar",
    ["Buyer @ Okapi: Bought fish", "Clerk @ Nightjar: "],
  ],
  [
    "cut lines, a web address and a footer",
    "Buyer, Okapi   2018 – 2021⏎• Cut the cost of all that the shops need by moving the purch-⏎asing to www.example.net/shop and training the staff there.⏎It has held since then.⏎Page 1 of 2⏎• Won",
    [
      "Buyer @ Okapi: Cut the cost of all that the shops need by moving the purchasing to www.example.net/shop and training the staff there. It has held since then. + Won",
    ],
  ],
  [
    "points whose bullets were drawn and not written",
    "Baker, Okapi   2018 – 2021⏎Wrote the menus for a hundred and twenty covers a night and held⏎their costs⏎Baked bread and cakes for the restaurant and both of its cafés⏎Responsible for ordering dry goods",
    [
      "Baker @ Okapi: Wrote the menus for a hundred and twenty covers a night and held their costs + Baked bread and cakes for the restaurant and both of its cafés + Responsible for ordering dry goods",
    ],
  ],
  [
    "dates below, as a word processor copies them",
    "Buyer⏎Okapi, Leeds⏎2018 – 2021⏎Bought fish for 40 shops⏎Supplier audits⏎Clerk⏎Nightjar, York⏎2016 – 2018⏎Filed the post",
    ["Buyer @ Okapi: Bought fish for 40 shops + Supplier audits", "Clerk @ Nightjar: Filed the post"],
  ],
  [
    "dates above",
    "01/2018 – 12/2021⏎Okapi GmbH, Ulm⏎Einkäuferin⏎Aufbau des Einkaufs⏎01/2016 – 12/2017⏎Nightjar, Bonn⏎Disponentin⏎Planung der Touren",
    ["Einkäuferin @ Okapi GmbH: Aufbau des Einkaufs", "Disponentin @ Nightjar: Planung der Touren"],
  ],
  [
    "Thai labels",
    "บริษัท ดอยซอฟต์ จำกัด   2562 – ปัจจุบัน⏎ตำแหน่ง: นักบัญชี⏎- ปิดงบ⏎บริษัท ริมน้ำ จำกัด   2560 – 2562⏎ตำแหน่ง: ธุรการ",
    ["นักบัญชี @ บริษัท ดอยซอฟต์ จำกัด: ปิดงบ", "ธุรการ @ บริษัท ริมน้ำ จำกัด: "],
  ],
  [
    "numbered employers over a form's fields",
    "1. บริษัท ดอยซอฟต์ จำกัด⏎ตำแหน่ง :   นักบัญชี⏎ระยะเวลา :   2562 – ปัจจุบัน⏎ลักษณะงาน :⏎• ปิดงบ⏎2. บริษัท ริมน้ำ จำกัด⏎ตำแหน่ง :   ธุรการ⏎ระยะเวลา :   2560 – 2562⏎ลักษณะงาน :⏎• รับโทรศัพท์",
    ["นักบัญชี @ บริษัท ดอยซอฟต์ จำกัด: ปิดงบ", "ธุรการ @ บริษัท ริมน้ำ จำกัด: รับโทรศัพท์"],
  ],
  [
    "ordinals, which count no list",
    "2018 – 2021 Lehre als Landwirtin, Hof Okapi, Thun⏎1. Lehrjahr: Milchvieh⏎2. und 3. Lehrjahr: Ackerbau",
    ["Lehre als Landwirtin @ Hof Okapi: 1. Lehrjahr: Milchvieh + 2. und 3. Lehrjahr: Ackerbau"],
  ],
  [
    "a form of one job",
    "Employer   Okapi Kitchen Ltd, Leeds⏎Position   Assistant (weekends)⏎Period   February 2024 – up to date⏎Duties   • Serving⏎• Cleaning",
    ["Assistant (weekends) @ Okapi Kitchen Ltd: Serving + Cleaning"],
  ],
  [
    "the employer of the entry above, and where in a town it is",
    "Buyer, Okapi Ltd, Hull Docks   2018 – 2021⏎• Won⏎Packer / Grader — same company   2016 – 2018⏎• Packed",
    ["Buyer @ Okapi Ltd: Won", "Packer / Grader @ Okapi Ltd: Packed"],
  ],
  [
    "what a project was about",
    "Tester, Okapi Ltd   2020 – 2022⏎Project: Insurance portal⏎• Won⏎Clerk, Nightjar   2018 – 2020⏎Project: Retail stock⏎• Filed",
    ["Tester @ Okapi Ltd: Won", "Clerk @ Nightjar: Filed"],
  ],
  [
    "terms and unknown towns of a public office",
    "U.S. Army   02/2011 - 05/2017⏎Fort Okapi, KY US   Hours per week: 60⏎Squad Leader⏎• Won⏎U.S. Army   08/2006 - 02/2011⏎Fort Okapi, KY US   Hours per week: 50⏎Mechanic⏎• Filed",
    ["Squad Leader @ U.S. Army: Won", "Mechanic @ U.S. Army: Filed"],
  ],
  [
    "dates in square brackets, and a name that goes on with its place",
    "Dramaturgin⏎Theater an der Neiße, Görlitz [2017 – 2021]⏎Jurorin⏎Kammerbühne Nord, Kiel [Spielzeit 2015/16]",
    ["Dramaturgin @ Theater an der Neiße: ", "Jurorin @ Kammerbühne Nord: "],
  ],
  [
    "a single date where all the others begin with theirs too",
    "2020 – 2022 Shearer, Okapi Wool, Hay⏎2018 – 2020 Roustabout, Kestrel Wool, Hay⏎Nov 2017 Harvest chaser bin driver, G & T Nightjar, Hay⏎2015 – 2016 Cook, Okapi Hotel, Hay",
    [
      "Shearer @ Okapi Wool: ",
      "Roustabout @ Kestrel Wool: ",
      "Harvest chaser bin driver @ G & T Nightjar: ",
      "Cook @ Okapi Hotel: ",
    ],
  ],
  [
    "numbers, which a job without dates has too",
    "1. 2011 – 2020 Driver, Okapi Ltd⏎2. 2005 – 2011 Packer, Kestrel Ltd⏎3. Before that, work on farms",
    ["Driver @ Okapi Ltd: ", "Packer @ Kestrel Ltd: ", "Before that, work on farms @ : "],
  ],
  [
    "a judgement and the reason why a job ended, which are no employers: what has a label stands below the deeds",
    "Cook   2020 – 2022⏎Too hot⏎Acting chargehand / welder   2018 – 2020⏎Kestrel Boilers Ltd⏎• Won⏎Reason for leaving: moved⏎Florist   2009 – 2018⏎Geschäftsaufgabe wegen Kündigung der Räume",
    ["Cook @ : ", "Acting chargehand / welder @ Kestrel Boilers Ltd: Won + Reason for leaving: moved", "Florist @ : "],
  ],
])("roles: %s", (_, text, roles) => {
  // The text is set between a heading for work and one for education, so the last role has to end
  // where the next heading begins. The degree at the end is a dated entry as well. Since `toEqual`
  // compares the whole array, a degree taken for a job, or one entry split into two, fails the
  // case even if the other roles are right. A few texts bring a heading of their own, which then
  // stands directly below the shared one.
  expect(rolesOf(read(`Ann Lee⏎Experience⏎${text}⏎Education⏎BA History, Leeds University, 2011`))).toEqual(roles);
});

// The dashes are written as escapes because a figure dash (U+2012) and a soft hyphen (U+00AD) can
// hardly be told from others, or are not drawn at all, in an editor. Pasting the character itself
// in their place would make it easy to lose without notice. The second case has spaces between the
// digits of both years and around its dash, so the spaces alone cannot say where a year ends.
test.each([
  ["another dash", "2016\u20122019"],
  ["letter-spaced years", "2 0 1 6 – 2 0 1 9"],
  ["a font whose hyphen is the soft one", "2016\u00ad2019"],
])("dates mark their role in spite of %s", (_, dates) => {
  // The odd dates stand in the second entry, below one whose dates are written plainly. If they
  // were not seen as dates, the line that opens the second role would lose its mark and "Filed"
  // could end up in the first.
  const { roles } = read(`Experience⏎Buyer, Okapi   2020 – 2021⏎• Won⏎Clerk, Nightjar   ${dates}⏎• Filed`);
  // Partial matching lets the period hold more than the two years. An array inside it must still
  // have the same length, so `lines` has to be exactly the one point "Filed": neither the dates
  // nor the first role's "Won" may stand beside it.
  expect(roles[1]).toMatchObject({
    period: { start: { y: 2016 }, end: { y: 2019 } },
    lines: [{ text: "Filed" }],
  });
});

// The school has two empty lines above and below it, just as the heading "Education" has, so
// spacing cannot tell the two apart. Taken for a heading, it would leave Education empty and open
// a section of its own, and the course and dates below would lose their school.
test("a school that is set like a heading, and has a heading's word in its name, is a school", () => {
  const { education } = read(
    "Ann Lee⏎⏎⏎Experience⏎Buyer, Okapi   2018 – 2021⏎• Won⏎⏎⏎Education⏎⏎⏎Elm Community College⏎Logistics, Associate of Applied Science⏎2013 - 2016⏎⏎⏎Skills⏎Excel",
  );
  // An array given to `toMatchObject` must match in length, so this also says that the course and
  // the dates below the school make no second entry. The title is left open here.
  expect(education).toMatchObject([{ organisation: "Elm Community College" }]);
});

// Two changes of section are tested at once: a heading for practical experience must end the
// studies, and a job that gives only its employer must be kept, with a mark for what is missing.
test("jobs after studies are jobs; what is in doubt says so", () => {
  const { roles, education, unplaced } = read(
    "Studium⏎2010 – 2014   B.A. Geschichte, Universität Ulm⏎Praktische Erfahrungen⏎Eine Auswahl aus dem, was ich bisher gemacht habe.⏎2015 – heute   Okapi GmbH",
  );
  expect(education).toHaveLength(1);
  // `from` counts the lines of the text from zero: "Studium" is 0, the degree 1, the second
  // heading 2, the sentence 3 and the job 4. The job has no title, and "title" in `doubts` says
  // so; the employer is not put in its place. As `doubts` must match in length, no other doubt may
  // be raised.
  expect(roles).toMatchObject([{ organisation: "Okapi GmbH", doubts: ["title"], from: [4] }]);
  expect(unplaced).toMatchObject([{ from: [3] }]);
});

// The first column counts the rows, and its 1, 2 and 3 must not turn up in a title or a note.
// Below the table stand three points for three jobs, which fits one point for each job just as
// well as three for the last.
test("a table's row numbers say nothing, and duties below its last row may be those of all its jobs", () => {
  const { roles } = read(
    "Experience⏎S.No   Name of the Company   Designation   Period⏎1   Okapi Ltd   Buyer   2018 – 2021⏎2   Nightjar Ltd   Clerk   2016 – 2018⏎3   Heron Ltd   Packer   2014 – 2016⏎Job Responsibilities:⏎• Bought⏎• Filed⏎• Packed",
  );
  // The points go with the last row, the nearest one above them, and "lines" in its `doubts`
  // records that this is a guess. The label above the points is kept as a note of that same role.
  // The empty arrays of the other two matter as much: a doubt on a row that has no points would be
  // wrong.
  expect(roles.map(({ title, notes, doubts }) => [title, notes, doubts])).toEqual([
    ["Buyer", [], []],
    ["Clerk", [], []],
    ["Packer", ["Job Responsibilities:"], ["lines"]],
  ]);
});

// The word "Languages" occurs twice, once as a label in front of Go and SQL and once as a heading
// above German and Thai. The first names a group of skills, the second opens a section, and the
// two must not be mixed.
test("details, skills, languages and certificates keep their labels, groups and levels", () => {
  const reading = read(
    "Ann Lee⏎ann@example.net | +44 117 496 0182 | example.net/ann⏎Nationality: Irish⏎SKILLS⏎Tools⏎Git, Excel (advanced)⏎Languages: Go, SQL⏎LANGUAGES⏎German (B2), Thai⏎CERTIFICATES⏎First Aid⏎Issued by Red Cross⏎2020⏎Forklift Licence⏎2018",
  );
  // For the first three details the kind is enough, while the fourth shows a label cut from its
  // text at the colon. "Tools", on a line of its own, becomes the group of the skills below it
  // until "Languages:" brings the next group. A bracket turns into a level: "Excel (advanced)"
  // gives the text "Excel" and the level "advanced". Certificates are gathered down to their year,
  // so five lines make two items, one of three lines and one of two, joined by commas.
  expect(reading).toMatchObject({
    person: {
      details: [{ kind: "email" }, { kind: "phone" }, { kind: "link" }, { label: "Nationality", text: "Irish" }],
    },
    skills: [
      { text: "Git", group: "Tools" },
      { text: "Excel", group: "Tools", level: "advanced" },
      { text: "Go", group: "Languages" },
      { text: "SQL", group: "Languages" },
    ],
    languages: [{ name: "German", level: "B2" }, { name: "Thai" }],
    certificates: [{ text: "First Aid, Issued by Red Cross, 2020" }, { text: "Forklift Licence, 2018" }],
  });
});

// One space stands between all the letters, within a word as well as between two words, so "A B O
// U T M E" does not show where "ABOUT" ends. The words have to come from what headings are known
// to say, not from the gaps.
test("wide letters whose gaps are lost are still the words of a heading", () => {
  const { headings, roles, summary } = readResume(
    "Ada Example\n\n\nA B O U T M E\nBuyer for shoes.\n\n\nC A R E E R H I S T O R Y\nBuyer, Okapi   2018 – 2021\n\n\nO U T S I D E O F W O R K\nChess",
  );
  expect(headings.map(({ text }) => text)).toEqual(["ABOUT ME", "CAREER HISTORY", "OUTSIDE OF WORK"]);
  // Recognising the words is not enough, the headings must also open their sections. One role and
  // one summary line show that the texts below the first two headings were read as what those
  // headings announce.
  expect([roles.length, summary.length]).toEqual([1, 1]);
});

// Reading stops somewhere in a text that is far too long, but nothing may vanish on the way: the
// part that was not read must be handed back, so that whoever shows the result can show that part
// as well.
test("what lies beyond the length of any résumé is returned as unplaced", () => {
  // The text comes from a shared list of extreme inputs, built around the heading it is given, and
  // the first of them is used. The default only satisfies the type, since an element taken from an
  // array by position may be undefined.
  const [endless = ""] = hostileTexts(["Experience"]);
  const { lines, unplaced } = readResume(endless);
  // `lines` covers the text to its end, so its last index is where the last unplaced item has to
  // come from. Comparing with `lines.length - 1` instead of a fixed number keeps the test valid if
  // the limit or the length of the sample changes.
  expect(unplaced.at(-1)?.from).toEqual([lines.length - 1]);
});

// With no heading to go by, the first two lines look just like an entry: a name that could be a
// firm, and a trade below it. What tells otherwise is the line with the address, which makes both
// of them part of the person's head.
test("without any heading, a name and a profession above the address are no employer and job", () => {
  // The text is a template with real line breaks, so its lines must stay at the left margin.
  // Indenting them to suit the code would put those spaces into the résumé.
  const { person, roles } = readResume(`TOM HARGREAVES
Bench and site joiner
14 Mill Lane, Hebden Bridge · tom@example.com · 07700 900456

2019–now   Joiner, Calder Valley Windows Ltd, Halifax
Make sash windows and panelled doors in hardwood.`);
  // Capitals on the page are a matter of style, so the name is expected back in ordinary spelling,
  // with capitals only where its words begin.
  expect(person.name?.text).toBe("Tom Hargreaves");
  // The length counts here too: exactly one role, which means that "Bench and site joiner" made
  // none of its own.
  expect(roles).toMatchObject([{ title: "Joiner", organisation: "Calder Valley Windows Ltd" }]);
});

// Without headings the kind of each entry must follow from its words, and the end of the last
// entry from the empty line below it. Both are needed here, as the degree directly follows two
// jobs that are written in the same way.
test("without any heading, studies are no jobs, and what stands below the last entry is no part of it", () => {
  // Where ⏎ stands at the end of a line of this template, the real line break behind it adds an
  // empty line. Those empty lines set off the contact details, the jobs, the degree and the last
  // sentence from one another, so moving the text onto fewer lines would change what is tested.
  const { roles, education, unplaced } = read(`Ann Lee⏎ann@example.com⏎
Buyer, Okapi Ltd, 2018 – 2021⏎Bought the fish for all of the shops.⏎Clerk, Nightjar Ltd, 2016 – 2018⏎
BA History, Leeds University, 2016, upper second⏎
I foster greyhounds and sing alto.`);
  expect(roles.map(({ title }) => title)).toEqual(["Buyer", "Clerk"]);
  // The empty `lines` are the point: neither the grade behind the year nor the sentence about
  // greyhounds may be read as something done during the studies.
  expect(education).toMatchObject([{ title: "BA History", organisation: "Leeds University", lines: [] }]);
  expect(unplaced).toHaveLength(1);
});

// The text has no heading for work, only one for volunteering, so the post moves up among the
// roles instead of staying in a section. The doubt "section" says that this was decided without a
// heading that calls it work. Beside a section called Experience, volunteering stays in a section
// of its own, as the test about posts of a line each shows.
test("a pupil's unpaid work is all their work, and says that no heading calls it so", () => {
  const { roles } = read(
    "Ann Lee⏎Education⏎Leeds Grammar School   2018 – 2022⏎Volunteering⏎Swim Coach, Lido Club   2019 – 2020⏎• Taught nine children",
  );
  expect(roles).toMatchObject([{ title: "Swim Coach", organisation: "Lido Club", doubts: ["section"] }]);
});

// Splitting a head wrongly is worse than leaving it whole, so these cases mark where the border
// lies. "Okapi | Fixer" alone stays one title with an empty employer, because neither word tells
// which is which. "Fixer | Okapi" is split once "Buyer | Kestrel Ltd" stands above it, since that
// entry shows that the title comes first. Known words outweigh such an order: in the first case
// "Cook | Kestrel Ltd" is read the other way round from the entry above it.
test.each([
  [
    "known words tell, whatever the order of the others",
    "Okapi Ltd | Buyer   2018 – 2021⏎Cook | Kestrel Ltd   2014 – 2016",
    ["Buyer @ Okapi Ltd", "Cook @ Kestrel Ltd"],
  ],
  ["no word tells", "Okapi | Fixer   2018 – 2021", ["Okapi | Fixer @ "]],
  [
    "the other entries tell",
    "Buyer | Kestrel Ltd   2019 – 2021⏎Fixer | Okapi   2018 – 2019",
    ["Buyer @ Kestrel Ltd", "Fixer @ Okapi"],
  ],
  [
    "whose trade it is",
    "Offsider to Ann Lee, horse dentist, Leeds   2018",
    ["Offsider to Ann Lee, horse dentist, Leeds @ "],
  ],
  [
    "the plural of a trade is a firm",
    "Wool Classer⏎Okapi Shearing Contractors, Leeds   2014 – 2018",
    ["Wool Classer @ Okapi Shearing Contractors"],
  ],
  [
    "the employer of another entry",
    "Buyer, Okapi Distribution, Leeds   2018 – 2021⏎Team Leader – Goods In, Okapi Distribution, Leeds   2016 – 2018",
    ["Buyer @ Okapi Distribution", "Team Leader – Goods In @ Okapi Distribution"],
  ],
  [
    "nobody employs a time off",
    "2016 – 2017   Krankheit und Reha, danach Arbeitssuche⏎2014 – 2016   Elternzeit, ab 2015 Aushilfe bei Okapi",
    ["Krankheit und Reha, danach Arbeitssuche @ ", "Elternzeit, ab 2015 Aushilfe bei Okapi @ "],
  ],
  [
    "a unit of a house, and help at home",
    "IT Support | บริษัท นกฮูก จำกัด   2565 - 2567⏎นักศึกษาฝึกงาน | ศูนย์คอมพิวเตอร์ โรงพยาบาลนกฮูก   2564 - 2565⏎ช่วยงานที่บ้าน (ร้านขายของ)   2563 - 2564",
    ["IT Support @ บริษัท นกฮูก จำกัด", "นักศึกษาฝึกงาน @ ศูนย์คอมพิวเตอร์ โรงพยาบาลนกฮูก", "ช่วยงานที่บ้าน (ร้านขายของ) @ "],
  ],
  ["no known trade", "Hirtin / Alpsommer   2018 – 2021", ["Hirtin / Alpsommer @ "]],
  ["brackets", "Okapi Ltd⏎Nurse, Ward 3 (Heart / Lung)   2018 – 2021", ["Nurse, Ward 3 (Heart / Lung) @ Okapi Ltd"]],
  ["dates in brackets", "Cook, Okapi Ltd (2018 – 2021, half of it on leave)", ["Cook @ Okapi Ltd"]],
  ["a telling head", "2018 – 2019   Farm work at home and a year in Peru", ["Farm work at home and a year in Peru @ "]],
])("a head is taken apart only where it is sure: %s", (_, text, names) => {
  // Only a name and one heading surround the case, so what tells a title from an employer has to
  // be in the head itself or in the other entries of the same text.
  const { roles } = read(`Ann Lee⏎Experience⏎${text}`);
  // An empty string behind the "@" is an answer in its own right: no employer could be told for
  // sure. Places are left out of the string, so "Leeds" is simply missing where it was cut from an
  // employer, and is still there where the head stayed whole.
  expect(roles.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual(names);
});

// Five spans of years and one remark stand under the heading for work, yet they do not all end in
// the same list. The leave does come back among the roles, as a title with no employer, whereas
// the studies leave for education and the remark about the workshop's closing makes no entry,
// although it holds a full date.
test("a time off, studies and what closed a shop are no jobs; a sentence behind its dates hides none", () => {
  const { roles, education, person } = read(`Ann Lee⏎Vergolderin EFZ⏎⏎Berufserfahrung
2021 – heute   Atelier Okapi, Ulm⏎Vergoldung von Rahmen
Mutterschaft 02/2020 – 11/2020. Seither vier Tage in der Woche.
2012 – 2019   Rahmenbau Nightjar GmbH, Ulm⏎- Rahmen vergoldet⏎(Schließung der Werkstatt zum 30.09.2019)
2010 – 2012   Studium Geschichte in Ulm (abgebrochen)
Kestrel Ltd — frame maker and assistant gilder, 2008 to 2010. Two frames a day, and all of the repairs.`);
  // Four roles are expected, in the order of the page. "Vergoldung von Rahmen" must not fill the
  // empty title of the first, since it tells what was done there. In the last, the dates are
  // followed by a sentence on the same line, and the job must be found all the same.
  expect(roles.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual([
    " @ Atelier Okapi",
    "Mutterschaft @ ",
    " @ Rahmenbau Nightjar GmbH",
    "frame maker and assistant gilder @ Kestrel Ltd",
  ]);
  // The sentence behind the dates of the leave is kept as what is told about it, and the full stop
  // between the two is not carried along.
  expect(roles[1]?.lines.map(({ text }) => text)).toEqual(["Seither vier Tage in der Woche."]);
  expect(education).toMatchObject([{ title: "Studium Geschichte in Ulm (abgebrochen)" }]);
  // The trade directly below the name stands above the first heading, so it describes the person
  // and is not the title of a job.
  expect(person.headline?.text).toBe("Vergolderin EFZ");
});

// The boolean says whether the role should admit that its points may be cut in the wrong places.
// Marks on all lines leave no doubt. An unmarked line above marked ones might be a point or
// something else. In the last case no line has a mark and the lines are long enough to have been
// wrapped; a capital letter is no help, because German nouns begin with one in the middle of a
// sentence as well.
test.each([
  ["all with marks", "• Won twelve new buyers⏎• Filed the post⏎• Sold fish", false],
  [
    "one without a mark among marked ones",
    "Fresh fish and crabs⏎• Won twelve new buyers⏎• Filed the post⏎• Sold fish",
    true,
  ],
  [
    "one that may be two, since the page's width could have cut it",
    "Planung der Touren für alle unsere Filialen im Norden und Osten des Landes und die⏎dazu gehörenden Lager mit Kühlung, Betreuung der Fahrer und Wartung der Wagenflotte⏎Gespräche mit Kunden",
    true,
  ],
])("points are in doubt: %s", (_, points, areUnsure) => {
  const { roles } = read(`Ann Lee⏎Experience⏎Buyer, Okapi Ltd   2018 – 2021⏎${points}`);
  // Comparing with an array of one value also makes sure that the text gave a single role, so an
  // unmarked line that was taken for another job would fail here too.
  expect(roles.map(({ doubts }) => doubts.includes("lines"))).toEqual([areUnsure]);
});

// The first post ends with its dates and the second has none. A line without dates below a dated
// one is easily taken for what was done there, which would join the two posts into one.
test("posts of a line each stay apart, though only one has its dates", () => {
  // The same array builds the text and states the result, so the posts must come back word for
  // word and in their order.
  const posts = ["Treasurer, Hull Rowing Club, 2020 to present", "Volunteer, Leeds food bank"];
  const { sections } = readResume(
    `Ann Lee\n\nVolunteering\n${posts.join("\n")}\n\nExperience\nBuyer, Okapi Ltd, 2018 – 2020`,
  );
  // The single inner array says that Volunteering is the only section left. The job under
  // Experience went to the roles, so it makes no section here.
  expect(sections.map(({ lines }) => lines.map(({ text }) => text))).toEqual([posts]);
});

// Three things below the hobbies must leave that section, for different reasons: the licence says
// something about the person, while the place with its month and the name below it are a
// signature. The place has no year, so it cannot be known by a full date.
test("a licence below the hobbies is the person's, and a place with its month signs without a year", () => {
  const { person, sections, furniture } = read(
    "Ann Lee⏎⏎Interests⏎Sailing, chess.⏎Full clean driving licence. References on request.⏎⏎⏎Ulm, im November⏎⏎A. Lee",
  );
  // The licence and the remark about references share one line and stay together as one detail,
  // although the second sentence is about something else. The line is moved as a whole and not cut
  // at its full stop.
  expect(person.details.map(({ text }) => text)).toEqual(["Full clean driving licence. References on request."]);
  expect(sections.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual(["Sailing, chess."]);
  // What belongs to the page and not to the career is collected in `furniture`. The signature is
  // kept there as two items, so it can still be found although it is in no section.
  expect(furniture.map(({ text }) => text)).toEqual(["Ulm, im November", "A. Lee"]);
});

// The first spelling is wrong on purpose, since people write it so and it must be recognised all
// the same. The third shows that the rule covers German too.
test.each(["Referances available on request", "References Available Upon Request", "Zeugnisse gerne auf Anfrage"])(
  "no hobby: %s",
  (references) => {
    const { sections } = read(`Ann Lee⏎⏎Hobbies⏎Fishing, walking the dog⏎⏎${references}`);
    // No heading announces the references, yet a section of that kind is expected. The empty line
    // above the sentence does not end the hobbies by itself; it is what the sentence says that
    // opens the second section.
    expect(sections.map(({ heading }) => heading.kind)).toEqual(["interests", "references"]);
  },
);

// A start without an end is open to two readings. With "ab 2015" below "seit 2018" at the same
// employer, the later post ended the earlier one, so its end is 2018. The clerk's post is with
// another employer, and nothing shows that it ended, so it lasts until now.
test("since 2015 lasts until the next position with the same employer", () => {
  const { roles } = read(
    "Ann Lee⏎Experience⏎Head Buyer, Okapi Ltd   seit 2018⏎• Won⏎Buyer, Okapi Ltd   ab 2015⏎• Bought⏎Clerk, Nightjar Ltd   since 2012⏎• Filed",
  );
  // The ends stand in the order of the page, newest first. Should a role have no period,
  // `period?.end` gives undefined, which matches none of the objects, so a date that was not read
  // cannot pass unnoticed.
  expect(roles.map(({ period }) => period?.end)).toMatchObject([{ present: true }, { y: 2018 }, { present: true }]);
});

// The labels stand in a column of their own, with the first point on the same line as "Duties" and
// the others below it. Both jobs repeat the label, and a text that returns like this could be
// taken for something the page prints again and again. The point beside it must not be lost with
// it.
test("the first point beside a label is a point, however often the label comes back", () => {
  // The spaces in this template are part of the test: they put the dash beside "Duties" exactly
  // above the dashes of the following lines. Tidying them up would break the column that shows
  // which points belong together.
  const { roles } = readResume(`Nok Intawong

Experience

11/2022 - Present   Baan Talay Resort
Position            Front Office Supervisor
Duties              - Led a team of six in two shifts
                    - Answered guests online
                    - Wrote the daily report

07/2019 - 10/2022   Coral Sand Hotel
Position            Receptionist
Duties              - Checked guests in and out
                    - Booked tours and transfers
                    - Kept the cash book`);
  // Only the first point of each role is compared, because that is the one sharing its line with
  // the label. It must come without the label and without its dash.
  expect(roles.map(({ lines }) => lines[0]?.text)).toEqual([
    "Led a team of six in two shifts",
    "Checked guests in and out",
  ]);
});

// Four headings, and hardly one whose lines all stay where they stand: a label within a section is
// stronger than the heading above it.
test("what a section tells in sentences or lists is no entry; labelled rows go where they belong", () => {
  const { sections, skills, certificates, languages } = read(
    "Ann Lee⏎Experience⏎Buyer, Okapi   2018 – 2021⏎⏎Certifications and Skills⏎Certifications: First Aid, Forklift⏎Skills: Excel, SAP, HACCP. Driving⏎⏎Kenntnisse⏎Scheine: Ausbildereignung⏎Sprachen: Plattdeutsch, Englisch (gut)⏎⏎Sonstiges⏎Von 2014 bis 2018 war ich bei meinen drei Kindern zu Hause.",
  );
  // The sentence names a span of years, which is how many entries begin, and it must still not
  // become one. The pattern is anchored at both ends, so the sentence has to be kept whole from
  // "Von 2014" to its full stop.
  expect(sections).toMatchObject([
    { lines: [{ text: expect.stringMatching(/^Von 2014 .* zu Hause\.$/) }], entries: [] },
  ]);
  // The skills were separated by commas and by one full stop, and both divide: "HACCP. Driving"
  // makes two. The certificates below are treated differently, as "First Aid, Forklift" remains a
  // single item.
  expect(skills.map(({ text }) => text)).toEqual(["Excel", "SAP", "HACCP", "Driving"]);
  expect(certificates.map(({ text }) => text)).toEqual(["First Aid, Forklift", "Ausbildereignung"]);
  // `text` keeps the word as it was written, so German names are expected here. The tests that
  // look at `name` expect the English one, such as "German" for "Deutsch".
  expect(languages.map(({ text }) => text)).toEqual(["Plattdeutsch", "Englisch"]);
});

// Names that no list knows are accepted under this heading because of where they stand, next to
// known ones or to a level. That has a limit: the sentence about the passport stands on the same
// line and must not become a language. A level may stand before the name, as in "some French",
// behind it in brackets, or around several: "Bilingual (English/French)" gives both languages the
// level "Bilingual".
test.each([
  ["English, Twi, Ga", ["English", "Twi", "Ga"]],
  ["English⏎Ilocano⏎some French", ["English", "Ilocano", "French some"]],
  [
    "Romanisch (Muttersprache), Deutsch, Twi, Pidgin. Passport valid to 2031.",
    ["Romanisch Muttersprache", "German", "Twi", "Pidgin"],
  ],
  ["Gribbish, Wobbish (native), German (A2)", ["Gribbish", "Wobbish native", "German A2"]],
  ["Bilingual (English/French)", ["English Bilingual", "French Bilingual"]],
])("languages that no list has, or that share a level: %s", (text, languages) => {
  const found = read(`Ann Lee⏎⏎Languages⏎${text}`).languages;
  // Without a level the string would end in a space, which `trim` removes, so a bare "Twi" says
  // that its level is empty.
  expect(found.map(({ name, level }) => `${name} ${level}`.trim())).toEqual(languages);
});

// "English" occurs on two lines that look alike, once with a school mark and once as a spoken
// language. The line with the marks must stay with the school as a whole, while the one below it
// leaves the education section, though no heading stands between them.
test("languages told below a school are none of its subjects", () => {
  const { languages, education } = read(
    "Ann Lee⏎⏎Education & Tickets⏎Grade 12, Leeds High School, 2006⏎English (B), Maths (C)⏎Bilingual, English and French (Acadian)",
  );
  // "Bilingual" stands before both names and applies to both. The bracket stands behind French and
  // is added to that one only, which gives "Bilingual, Acadian".
  expect(languages.map(({ name, level }) => [name, level])).toEqual([
    ["English", "Bilingual"],
    ["French", "Bilingual, Acadian"],
  ]);
  expect(education.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual(["English (B), Maths (C)"]);
});

// Under a heading for languages not everything is one, and whatever is not must turn up somewhere
// else. The two texts cover a single kind of heading and a mixed one, where the same word before a
// name leads to different lists.
test("what stands behind a language and its level is neither its level nor lost", () => {
  const { languages, sections } = read(
    "Ann Lee⏎⏎Languages⏎German, some French, Kiswahili, Czech (A2), InDesign, Hmong (White)",
  );
  // The bracket behind Hmong is taken as its level, though it names a variety of the language. An
  // empty string means that nothing was said, so German and Kiswahili must be listed with "" and
  // not be left out.
  expect(languages.map(({ name, level }) => [name, level])).toEqual([
    ["German", ""],
    ["French", "some"],
    ["Kiswahili", ""],
    ["Czech", "A2"],
    ["Hmong", "White"],
  ]);
  // InDesign is a program among languages. It is neither added to them nor thrown away, but
  // remains as a line of the section it was found in.
  expect(sections.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual(["InDesign"]);

  // "etwas" stands before Englisch and before Kotlin. With the first it becomes the level of a
  // language, while the second goes to the skills and its text is expected without the word. The
  // heading in Thai then opens a section whose two words are separated by a space alone.
  const mixed = read("Ann Lee⏎⏎Kenntnisse⏎Russisch (Schule), etwas Englisch, Excel, etwas Kotlin⏎ภาษา⏎ใต้ ญี่ปุ่นพอใช้");
  expect(mixed.languages.map(({ name, level }) => [name, level])).toEqual([
    ["Russian", "Schule"],
    ["English", "etwas"],
    ["Japanese", "พอใช้"],
  ]);
  expect(mixed.skills.map(({ text }) => text)).toEqual(["Excel", "Kotlin"]);
  // The word before Japanese is not recognised as a language here, so it is kept as the only line
  // of the only section that is left. If it were joined to the name behind it, Japanese would be
  // lost as well.
  expect(mixed.sections).toMatchObject([{ lines: [{ text: "ใต้" }] }]);
});

// Two lines under Skills and one under Volunteering, each holding more than its heading says. The
// first tells about two languages in one phrase, and the last goes on from a club to hobbies.
test("languages among the skills share what is said of all; hobbies behind a club are none of its work", () => {
  const { languages, skills, sections } = read(
    "Ann Lee⏎Skills⏎Fluent in French and English, spoken and written⏎Sage, Excel⏎Volunteering⏎Leeds food bank since 2017. Sailing, chess, reading books.",
  );
  // The level is what remains of the phrase once the names are taken out: "Fluent in" before them
  // and "spoken and written" behind them. It is said of both languages, so both must carry the
  // whole of it.
  const level = "Fluent, spoken and written";
  expect(languages).toMatchObject([
    { name: "French", level },
    { name: "English", level },
  ]);
  expect(skills.map(({ text }) => text)).toEqual(["Sage", "Excel"]);
  // `{}` matches whatever line there is, so this asks for exactly one, without fixing its words.
  // The empty `entries` say that "since 2017" did not turn the food bank, or the hobbies behind
  // it, into a dated post.
  expect(sections).toMatchObject([{ heading: { kind: "volunteering" }, lines: [{}], entries: [] }]);
});

// The second column lists what may remain of the ending. Most of these are a place with a date, or
// a declaration with a signature, and must leave nothing. The last case guards the other side:
// "Erste Hilfe, Mai 2024" is built just like "Kiel, Mai 2024", a few words, a comma and a month,
// but it names a course and has to be kept.
test.each([
  ["Breitenfelde, den 3. Mai 2024", []],
  ["Kiel, Mai 2024", []],
  ["Kiel, 03.05.24", []],
  ["Declaration⏎I hereby declare that this is true to the best of my⏎knowledge.⏎Place: Pune   (Ann Lee)", []],
  ["I hereby declare that this is true.⏎Signed Ann Lee⏎Date 3 May 2026", []],
  ["Erste Hilfe, Mai 2024", ["Erste Hilfe, Mai 2024"]],
])("what is signed at the end is no part of the résumé: %s", (end, left) => {
  const { sections, unplaced } = read(`Ann Lee⏎Hobbies⏎Chess⏎⏎${end}`);
  // Unplaced lines and the lines of sections are put together, since an ending that was not
  // recognised may end up in either. An ending that was recognised is in neither of them.
  const texts = [...unplaced, ...sections.flatMap(({ lines }) => lines)].map(({ text }) => text);
  // The hobby stands in front of the ending in every case and belongs to a section, so it is taken
  // out here and `left` needs to name only what the ending itself left behind.
  expect(texts.filter((text) => text !== "Chess")).toEqual(left);
});

// Thai is written without full stops, so the end of the first line does not show whether the
// sentence goes on. Here the first line ends by saying what is not possible and the second begins
// with a wish. Joined, the two would read as if one were part of the other.
test("what somebody cannot do is not run together with what they wish for below it", () => {
  const { sections } = read(
    "อื่นๆ⏎ขับรถได้ ถ่ายรูปขายของได้ ภาษาอังกฤษไม่ได้⏎อยากหางานประจำในพิพิธภัณฑ์หรือโรงเรียน เพราะตาเริ่มไม่ค่อยดี งานละเอียดทำได้ช้าลง",
  );
  // Two is the number of lines in the text. One would mean that they were joined, and a higher
  // number that they were cut at the spaces, which Thai uses between phrases.
  expect(sections.flatMap(({ lines }) => lines)).toHaveLength(2);
});

// There are no empty lines in this text, so nothing but the words separates the sentence from the
// heading below it. The sentence is put in no section, and the heading above it must not reach
// past it and take in "Technical Skills" as its second line.
test("a heading whose sentence belongs to no section does not run on into the next one", () => {
  const { headings } = read("Declaration⏎I hereby declare that all this is true.⏎Technical Skills⏎Java, SQL");
  expect(headings.map(({ text }) => text)).toEqual(["Declaration", "Technical Skills"]);
});

// The heading says nothing that could be looked up, so its meaning has to come from the lines
// below it. A telephone number and an e-mail address settle that, and they carry the third line
// along, which has neither a house number nor a town.
test("a heading that nobody knows heads what stands below it: here, how to reach the person", () => {
  const { person, sections } = read(
    "Ann Lee⏎⏎⏎Experience⏎Buyer, Okapi   2018 – 2021⏎⏎⏎Skills⏎Excel⏎⏎⏎Give me a shout⏎639-555-0144⏎ann@example.com⏎Harbour Road South",
  );
  expect(person.details.map(({ kind }) => kind)).toEqual(["phone", "email", "address"]);
  // Once its lines have gone to the person, the heading must not stay behind as an empty section.
  expect(sections).toEqual([]);
});

// Three headings here are not treated as sections. One stands above sentences near the name, and
// two stand above a single fact about the person. The position on the page decides the first, the
// content decides the others.
test("below the name sentences are the summary, and a birthday the person's, whatever heads them", () => {
  const { summary, person, sections } = read(
    printed([
      ...["40|*Ann Lee", "40|ann@example.com", "", "40|*Who I am"],
      ...["40|I grew up on a farm, and I am keen to run a herd of my own one day soon.", ""],
      ...[
        "40|*Experience",
        "40|Milker, Okapi Farm   300|2018 – 2021",
        "",
        "40|*Education",
        "40|BSc Farming   300|2018",
        "",
      ],
      ...["40|*Geboren", "40|3. Mai 1990, Ulm", "", "40|*Führerschein", "40|Führerschein: B"],
    ]),
  );
  expect(summary.map(({ text }) => text)).toEqual([expect.stringMatching(/^I grew up/)]);
  // Label and text are joined without a space, so the strings show where the cut was made:
  // "Geboren" comes from the heading and "3. Mai 1990, Ulm" from the line below. "Führerschein"
  // stands in the heading and again before the colon, but is expected once. The e-mail address has
  // an empty label.
  expect(person.details.map(({ label, text }) => label + text)).toEqual([
    "ann@example.com",
    "Geboren3. Mai 1990, Ulm",
    "FührerscheinB",
  ]);
  expect(sections).toEqual([]);
});

// The first line is usually where a name is looked for, and here it holds two words that also head
// sections. It must be neither the person's name nor the start of the career, which begins further
// down under "Work".
test("above the name a heading is the document's title", () => {
  const { person, roles } = read(
    "Work history and education⏎Ann Lee⏎Leeds⏎ann@example.com⏎⏎Work⏎Buyer, Okapi   2018 – 2021⏎⏎Education⏎BA, Leeds University, 2011",
  );
  expect(person.name?.text).toBe("Ann Lee");
  expect(roles).toHaveLength(1);
});

// Each of these lines holds two things that only a dash, a semicolon or a space divides, and the
// same sign does not mean the same everywhere: one dash leads to duties, the other to a level.
test("duties behind an employer, a remark behind a skill and a wanted salary each stand in their place", () => {
  const { roles, skills, languages, person, sections } = read(
    "Ann Lee⏎เงินเดือนที่คาดหวัง 35,000 บาท⏎Experience⏎พนักงานขาย   2564 – 2566⏎ร้านคอมพิวเตอร์ – ประกอบคอม⏎Skills⏎Hero; Māori – conversational, used in songs and prayers; first aid⏎Other⏎Volunteer firefighter, Leeds, since 2013. I like to sail.⏎References on request",
  );
  // The line below the title names a shop and, behind the dash, what was done there. Cut at the
  // dash, it gives the employer and one point; the empty `notes` make sure that the second half is
  // not filed as a remark.
  expect(roles[0]).toMatchObject({ organisation: "ร้านคอมพิวเตอร์", notes: [], lines: [{ text: "ประกอบคอม" }] });
  // Semicolons divide this list, so the commas behind the language belong to its level and must
  // not cut it. The language moves out from between two skills, and both of them stay.
  expect(skills.map(({ text }) => text)).toEqual(["Hero", "first aid"]);
  expect(languages).toMatchObject([{ text: "Māori", level: "conversational, used in songs and prayers" }]);
  // There is no colon here, so the label ends where the amount begins: "35,000 บาท" is the text
  // and the words before it are the label.
  expect(person.details).toMatchObject([{ label: "เงินเดือนที่คาดหวัง", text: "35,000 บาท" }]);
  // The post "since 2013" and the sentence about sailing share a line and stay one line, with no
  // entry made of them. The remark about references follows as the second.
  expect(sections[0]).toMatchObject({ lines: [{}, { text: "References on request" }], entries: [] });
});

// Some PDF files store Thai vowels and tone marks as other letters or with stray spaces, though
// the page looks right. The repair must rest on evidence in the text itself, because changing
// correct Thai would do more harm than leaving a wrong sign.
test("Thai whose signs a PDF stored wrongly is read as its page shows it, where the text tells how", () => {
  const skillsIn = (text: string) => read(`Ann Lee⏎Skills⏎${text}`).skills.map((skill) => skill.text);
  // These words serve twice: as what the damaged text below has to become, and as input that must
  // come back unchanged.
  const right = ["ทำงานเป็นกะ", "น้ำหนัก", "ขึ้นรถ", "ที่พักสินค้า"];
  // Here "<า" takes the place of one vowel sign, ำ. The ordinary า in the same words is right and
  // must not be touched.
  expect(skillsIn("แนะน<าสินค้า, ท<าบัญชี")).toEqual(["แนะนำสินค้า", "ทำบัญชี"]);
  // In this text the real ำ is stored with a Latin letter before it, "ทaำ", and the bare ำ stands
  // where า belongs, as in "งำน" for "งาน". The first tells how to read the second, which is why
  // the last word, which has no Latin letter, is corrected too. "i" stands for a tone mark, and
  // the space behind it in "ขึi นรถ" has to go with it.
  expect(skillsIn("ทaำงำนเป็นกะ, นaiำหนัก, ขึi นรถ, ที่พักสินค้ำ")).toEqual(right);
  // Correct spelling holds both vowels as well. None of it may be changed, so seeing ำ alone must
  // not start the repair.
  expect(skillsIn(right.join(", "))).toEqual(right);
  // Nothing tells the two vowels apart here.
  expect(skillsIn("สินค้ำ, ศำสนำ, อำยุ")).toEqual(["สินค้ำ", "ศำสนำ", "อำยุ"]);
  // A space can also have slipped in behind a sign within a word, or between a leading vowel and
  // its consonant. Neither can end a Thai word there, so the two halves are joined, while the
  // comma between the phrases still divides them.
  expect(skillsIn("งานปั จจุบัน, เ ริ่มงานได้ทันที")).toEqual(["งานปัจจุบัน", "เริ่มงานได้ทันที"]);
});

// Some résumés group deeds by field and list the jobs without them further down. The fields must
// then become entries with a title and lines, as the list of jobs has no place for them. The last
// column counts the lines expected below each of the two fields.
test.each([
  [
    "Relevant Skills",
    "Administration⏎• Booked appointments for four of the doctors⏎• Moved all of the charts to a new system⏎⏎Customer service⏎• Explained claim forms to many an upset client",
    [2, 1],
  ],
  [
    "Experience by Area",
    "Administration⏎Booked appointments for four of the doctors. Moved all of the charts to a new system.⏎⏎Customer service⏎Explained claim forms to many an upset client, on the phone and at the desk.",
    [1, 1],
  ],
])("a career told under %s keeps what was done under each of them", (heading, text, points) => {
  const { sections, skills, roles } = read(
    `Ann Lee⏎⏎${heading}⏎⏎${text}⏎⏎Work History⏎⏎Clerk, Okapi Ltd   2013 – 2019`,
  );
  // Bullets make a line each, so the first case has 2 and 1. The second tells the same in prose,
  // and there a paragraph counts as one line, even though the first of them has two sentences: 1
  // and 1.
  expect(sections.flatMap(({ entries }) => entries.map(({ title, lines }) => [title, lines.length]))).toEqual([
    ["Administration", points[0]],
    ["Customer service", points[1]],
  ]);
  // "Relevant Skills" has the word for skills in it, but deeds are no skills, so that list must be
  // empty. The one role comes from "Work History" and shows that the fields were not taken for
  // jobs.
  expect([skills, roles.length]).toEqual([[], 1]);
});

// These texts name employers, posts and spans of years, which is enough to make roles of them.
// Cutting them up would leave half sentences, so under a heading for work the prose has to remain
// a section instead.
test.each([
  [
    "Experience",
    "From 2007 to 2014 I was a gardener at Okapi Hall, and for the last three of those years its deputy head.⏎⏎Before that I worked at Nightjar Nurseries (2003–2006), first in propagation and then in plant sales.⏎⏎I began in an office in 1998. It was not for me.",
  ],
  [
    "Berufserfahrung",
    "Von 2007 bis 2014 war ich Gärtnerin im Schlosspark Okapi und habe dort die Gewächshäuser betreut.⏎⏎Davor habe ich von 2003 bis 2006 in der Gärtnerei Kauz gearbeitet, wo ich auch gelernt habe.",
  ],
])("under %s, a career that is told in whole sentences stays as it is told", (heading, text) => {
  const { roles, sections } = read(`Ann Lee⏎⏎${heading}⏎⏎${text}`);
  expect(roles).toEqual([]);
  // Joining the lines with the same two marks that divide the paragraphs must give the text again.
  // So each paragraph is one line, none is lost or reordered, and all of them stand in one
  // section.
  expect(sections.map(({ lines }) => lines.map((line) => line.text).join("⏎⏎"))).toEqual([text]);
});

// The same look on the page can mean two things. In the first two cases a person's data run
// downwards, with two people side by side, so reading along the rows would mix them. In the last
// case a row is one person, with the name, the firm and the number in columns. What the cells hold
// decides: names beside each other in the first row, or a name, a firm and a number.
test.each([
  [
    [
      "40|Cara Hale, Workshop Manager   300|Jon Roe",
      "40|Okapi Motors, 044 555 0102   300|Nightjar Garage, 044 555 0175",
    ],
    ["Cara Hale, Workshop Manager, Okapi Motors, 044 555 0102", "Jon Roe, Nightjar Garage, 044 555 0175"],
  ],
  [
    ["40|Cara Hale   300|Jon Roe", "40|Head of Stores   300|Owner", "40|c.hale@okapi.example   300|0171 5550175"],
    ["Cara Hale, Head of Stores, c.hale@okapi.example", "Jon Roe, Owner, 0171 5550175"],
  ],
  [
    ["40|Cara Hale   200|Okapi Motors   400|044 555 0102", "40|Jon Roe   200|Nightjar Garage   400|044 555 0175"],
    ["Cara Hale, Okapi Motors, 044 555 0102", "Jon Roe, Nightjar Garage, 044 555 0175"],
  ],
])("referees side by side keep their own posts and numbers: %s", (rows, referees) => {
  // A name and a section of hobbies stand above the referees, so that the two columns begin below
  // ordinary lines that run across, as they would at the end of a résumé.
  const top = [
    "40|*Ann Lee",
    "",
    "40|*Interests",
    "40|Restoring an old tractor with my brother, hurling and baking",
    "",
  ];
  const { sections } = readResume(printed([...top, "40|*Referees", ...rows]));
  // The referees come last on the page and so does their section. Each person is one line, with
  // the pieces joined by commas in the order in which they stand from top to bottom or from left
  // to right.
  expect(sections.at(-1)?.lines.map(({ text }) => text)).toEqual(referees);
});

// The lines below this heading look the same whether a person takes one or four of them, so a new
// item has to be told from what the lines hold, such as a name after a number.
test("each referee is one item, however many lines a name, a post and a number take", () => {
  // The heading can be changed, because the same grouping is expected outside a section for
  // references. The job above it keeps the text from being made of referees alone; it goes to the
  // roles, so the lines collected here are those of the section in question.
  const refereesOf = (text: string, heading = "References") =>
    read(`Ann Lee⏎⏎Work⏎⏎Clerk, Okapi Ltd   2013 – 2019⏎⏎${heading}⏎⏎${text}`).sections.flatMap(({ lines }) =>
      lines.map((line) => line.text),
    );
  // Seven lines become two items, of four and three lines. The second person has no post, so
  // counting lines would put the cut in the wrong place.
  expect(
    refereesOf("Ms. Cara Hale⏎Front Office Manager⏎Okapi Resort⏎0918 555 0102⏎Mr. Jon Roe⏎Nightjar Ltd⏎0922 555 0175"),
  ).toEqual([
    "Ms. Cara Hale, Front Office Manager, Okapi Resort, 0918 555 0102",
    "Mr. Jon Roe, Nightjar Ltd, 0922 555 0175",
  ]);
  // Here a line is complete in itself, and the second has no number. It must not be added to the
  // first for want of one.
  expect(refereesOf("Cara Hale, Okapi Resort, 0918 555 0102⏎Jon Roe, Nightjar Ltd")).toEqual([
    "Cara Hale, Okapi Resort, 0918 555 0102",
    "Jon Roe, Nightjar Ltd",
  ]);
  // Under "Other" nothing announces a referee, so the name, the firm and the number must be enough
  // to keep the three lines together.
  expect(refereesOf("Cara Hale⏎Okapi Resort⏎0918 555 0102", "Other")).toEqual([
    "Cara Hale, Okapi Resort, 0918 555 0102",
  ]);
});

// What counts as the career depends on what else the page has. Beside a heading for work,
// internships and side jobs keep their own section; when they are the only work there is, they are
// the career. The three languages make sure that the rule does not hang on English headings.
test.each([
  ["en", "Experience⏎Buyer, Okapi Ltd, Leeds   2018 – 2021", "Internships⏎Nightjar Ltd, York   2016 – 2017"],
  ["de", "Berufserfahrung⏎Einkäufer, Okapi GmbH, Ulm   2018 – 2021", "Praktika⏎Nachtfalter GmbH, Jena   2016"],
  ["th", "ประสบการณ์ทำงาน⏎พนักงานขาย บริษัท นกฮูก จำกัด   2562 - 2566", "งานเสริม⏎ขายเสื้อผ้าออนไลน์   2560 - 2562"],
])("work beside the career stands under its own heading, unless there is no other: %s", (_, career, side) => {
  // The heading is the first line of the text, taken from there so that the case need not state it
  // twice. The default is there for the type, as `split` gives at least one piece.
  const [heading = ""] = side.split("⏎");
  const { roles, sections } = read(`Ann Lee⏎⏎${career}⏎⏎${side}`);
  expect(roles).toHaveLength(1);
  // One section with exactly one entry is asked for. `{}` leaves its content open, since what
  // matters is that the work was read as an entry and not as a loose line.
  expect(sections).toMatchObject([{ heading: { text: heading }, entries: [{}] }]);
  // The same text without the career above it: now its only entry has to be among the roles.
  expect(read(`Ann Lee⏎⏎${side}`).roles).toHaveLength(1);
});

// Years and times in a head may belong to something other than the dates of the job. "(apprentice
// to 2012)" must not end a job that ran from 2010 to 2018, and the year a child was born stays in
// the title of the leave. What qualifies the dates goes the other way and stays with them: "2018 –
// 2021 (seasonal, March to October)".
test.each([
  [
    "the end of an apprenticeship",
    "2010 – 2018   Okapi Ltd⏎   Card cutter (apprentice to 2012)⏎2006 – 2010   Nightjar Ltd⏎   Van driver",
    ["Card cutter (apprentice to 2012) @ Okapi Ltd,  2010 – 2018", "Van driver @ Nightjar Ltd,  2006 – 2010"],
  ],
  [
    "the year of a birth",
    "Mai 2019 bis heute⏎Lohnbuchhalterin, Okapi GmbH, Ulm⏎⏎Feb. 2017 bis April 2019⏎Karenz (Sohn, geb. 2017)",
    ["Lohnbuchhalterin @ Okapi GmbH, Ulm Mai 2019 bis heute", "Karenz (Sohn, geb. 2017) @ ,  Feb. 2017 bis April 2019"],
  ],
  [
    "how much of the time it was",
    "Ditch Rider, Okapi Ltd, York⏎2018 – 2021 (seasonal, March to October)⏎⏎Clerk, Nightjar Ltd, Hull⏎2016 – 2018, 3 days a week, from home⏎⏎Shop Assistant, Heron Ltd, Leeds⏎2013 – 2015 (part time while at school)",
    [
      "Ditch Rider @ Okapi Ltd, York 2018 – 2021 (seasonal, March to October)",
      "Clerk @ Nightjar Ltd, Hull 2016 – 2018, 3 days a week, from home",
      "Shop Assistant @ Heron Ltd, Leeds 2013 – 2015 (part time while at school)",
    ],
  ],
  [
    "part time, at the end of a sentence",
    "Compass Adjuster, Okapi Ltd, Hull. April 2019 to date.⏎I correct compasses on boats.⏎Deckhand, Nightjar Towage, York. 2014 to 2019, part time.⏎Weekend cover on two tugs.",
    [
      "Compass Adjuster @ Okapi Ltd, Hull April 2019 to date",
      "Deckhand @ Nightjar Towage, York 2014 to 2019, part time",
    ],
  ],
])("what a head says stays beside what it is about: %s", (_, career, heads) => {
  const { roles } = read(`Ann Lee⏎⏎Experience⏎${career}`);
  // Shows the dates as they were written, remark included, instead of the years read from them. A
  // role without a place leaves two spaces behind the comma, which the expected strings repeat.
  // Without a period the string would end in "undefined" and could match none of them.
  const headOf = ({ title, organisation, place, period }: Reading["roles"][number]) =>
    `${title} @ ${organisation}, ${place} ${period?.written}`;
  expect(roles.map(headOf)).toEqual(heads);
});

// Both lines end with a year and have no school. The second could be taken for something learnt
// during the first, which is what must not happen, in English or in Thai.
test.each([
  "NVQ Level 2 Tailoring, 2004⏎Pattern cutting by computer (60 hours), 2018",
  "ปวช. ช่างตัดเสื้อ ปี 2544⏎เรียนทำแพทเทิร์นด้วยคอมพิวเตอร์ ปี 2561",
])("courses with a year each stay apart: %s", (courses) => {
  const { education, certificates } = read(`Ann Lee⏎⏎Education⏎${courses}`);
  // Also fails if no course was read as education, because the value is then undefined and not an
  // empty array.
  expect(education[0]?.lines).toEqual([]);
  // Whether a course counts as education or as a certificate is left open; the sum only asks that
  // two courses give two items.
  expect(education.length + certificates.length).toBe(2);
});
