// What a page shows by its setting holds whatever its words are: here no list has them.
import { expect, test } from "vitest";
import { sourceOf } from "../lines/source";
import { readResume } from "../read";
import type { Entry } from "../reading";
import { groupsIn } from "../sections/groups";
import { printed } from "../testing/printed";

/** The head as a document prints it, its dates, and what stands below. */
const shown = ({ title, organisation, place, period, asSet, written, lines }: Entry) => {
  // What to compare is picked by rank: the parts of asSet where an entry has them, otherwise the
  // title and the words below it from written, otherwise undefined, which leaves the choice to the
  // next line. Only null or undefined passes the turn on. An asSet with an empty list of parts
  // would still win and give an empty head, so such an entry would fail its case and not quietly
  // show its plain fields.
  const names = asSet?.parts.map(({ text }) => text) ?? (written ? [written.title, written.below] : undefined);
  // The fallback to title, organisation and place comes in three pieces, while the names above may
  // join employer and town in one. That is why expectations differ in their bars: "Porter | Tapir
  // Steel Ltd, Hull" has two pieces, "Cleaner | Gribbage Wobbage | Hull" has three. Empty or
  // undefined pieces are dropped before joining, so a missing employer leaves no bar behind:
  // "Freelance gribbage" stands alone.
  const head = (names ?? [title, organisation, place]).filter(Boolean).join(" | ");
  // The second slot is kept even when an entry has no dates, so what stands below always begins at
  // the third. "Forklift licence | gribbed" therefore expects an explicit undefined there. Dates
  // are compared in the wording of the page, such as "Sept 2022 – now", and not as parsed months.
  // With ?? an empty string in written.dates would count as dates and keep the period from
  // stepping in.
  return [head, written?.dates ?? period?.written, ...lines.map(({ text }) => text)];
};

/**
 * Puts a name, a mail address and a blank line above the lines of every case, so that a case can
 * begin with the heading of its section and still be read as a whole résumé. Lines come as
 * separate arguments, which lets a case spread an array of any length into the call.
 */
const entriesOf = (...lines: string[]) => {
  // Only two lists of the result are looked at. What the reader files elsewhere is not seen here,
  // and one case counts on that: below two courses it prints a row "Certificates" with two more
  // items, and expects just the two courses. A course wrongly read from those items would show up
  // as a third entry and fail.
  const { roles, education } = readResume(printed(["40|*Ann Lee", "40|ann@okapi.example", "", ...lines]));
  // Roles come before education whatever their order on the page, so expectations have to be
  // written in that order. The page that has both headings lists Buyer, Porter and Cook first and
  // Valley High School last. Within each list the order is the one the reader gave, and nothing is
  // sorted here.
  return [...roles, ...education].map(shown);
};

// Known names such as "Buyer" and "Okapi Foods Ltd" often stand beside made-up ones such as
// "Gribbage", so that the made-up entry can be understood only from where it stands. Putting a
// real title or school in its place could let a case pass by its words and test nothing of the
// setting. The blank strings count as well: "2020 – 2022" has one above it and opens an entry,
// while "2016 – 2019", right below the porter's line, belongs to him. The inner spreads merely
// keep the lines of one entry together; the page gets a flat list.
test.each<[what: string, lines: string[], entries: unknown[]]>([
  [
    "short lines without marks have the shape of the first entry",
    [
      ...["40|*ประสบการณ์ทำงาน", "40|พนักงานขาย ร้านครัวคุณยาย", "40|กรกฎาคม 2562 - ปัจจุบัน", "40|รับจองโต๊ะ", "40|ตอบอีเมล"],
      ...["40|แคชเชียร์ ร้านกาแฟดอยหมอก", "40|เมษายน 2561 - มิถุนายน 2562", "40|คิดเงิน", "40|ชงกาแฟ"],
      ...["40|พนักงานพาร์ทไทม์ เซเว่น สาขาหลังมอ", "40|มิถุนายน 2559 - มีนาคม 2561", "40|จัดของ"],
    ],
    [
      ["พนักงานขาย | ร้านครัวคุณยาย", "กรกฎาคม 2562 - ปัจจุบัน", "รับจองโต๊ะ", "ตอบอีเมล"],
      ["แคชเชียร์ | ร้านกาแฟดอยหมอก", "เมษายน 2561 - มิถุนายน 2562", "คิดเงิน", "ชงกาแฟ"],
      ["พนักงานพาร์ทไทม์ | เซเว่น สาขาหลังมอ", "มิถุนายน 2559 - มีนาคม 2561", "จัดของ"],
    ],
  ],
  [
    "what somebody calls today stays in the cell of its date",
    [
      ...["40|*Employment", "", "40|12/2020 – gribbo   200|*Okapi Foods Ltd, Leeds", "200|Buyer", ""],
      ...["40|04/2016 – 05/2020   200|*Tapir Steel Ltd, Hull", "200|Porter"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "12/2020 – gribbo"],
      ["Porter | Tapir Steel Ltd, Hull", "04/2016 – 05/2020"],
    ],
  ],
  [
    "posts with dates of their own beside those of their employer are two; a year there is said of its line, a lone reason of the employer",
    [
      ...["40|*Employment", "", "40|since 03/2015   200|Okapi Foods Ltd, Leeds", "200|since 07/2019 Buyer"],
      ...["200|- Sold bread", "200|03/2015 – 06/2019 Porter", "200|- Drove a van"],
      ...["40|02/2012 – 12/2014   200|Tapir Steel Ltd, Hull", "200|Cook", "200|- Baked bread", "200|Insolvenz", ""],
      ...["40|*Education", "", "40|1999 – 2007   200|Valley High School, Hull", "200|Gribbage 2005"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "since 07/2019", "Sold bread"],
      ["Porter | Okapi Foods Ltd | Leeds", "03/2015 – 06/2019", "Drove a van"],
      ["Cook | Tapir Steel Ltd, Hull (Insolvenz)", "02/2012 – 12/2014", "Baked bread"],
      ["Valley High School, Hull | Gribbage 2005", "1999 – 2007"],
    ],
  ],
  [
    "dates below a space open an entry, though those above them stand alone too; somebody who came back has two times",
    [
      ...["40|*Employment", "", "40|Buyer, Okapi Foods Ltd, Leeds", "40|2022 – now, also 2019 – March 2020", ""],
      ...["40|Porter, Tapir Steel Ltd, Hull", "40|2016 – 2019", "", "40|2020 – 2022", "40|Gribbage"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2022 – now, also 2019 – March 2020"],
      ["Porter | Tapir Steel Ltd, Hull", "2016 – 2019"],
      ["Gribbage", "2020 – 2022"],
    ],
  ],
  [
    "what stands behind the dates above a name takes nobody's place",
    [
      ...["40|*Employment", "", "40|Since May 2022 · Gribbage", "40|*Buyer, Okapi Foods Ltd, Leeds", ""],
      ...["40|May 2018 – April 2022", "40|*Porter, Tapir Steel Ltd, Hull", ""],
      ...["40|May 2015 – April 2018", "40|*Cook, Heron Hotel, Hull"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds, Gribbage", "Since May 2022"],
      ["Porter | Tapir Steel Ltd, Hull", "May 2018 – April 2022"],
      ["Cook | Heron Hotel, Hull", "May 2015 – April 2018"],
    ],
  ],
  [
    "the line below a course belongs to its row of the table, and not to the next",
    [
      ...["40|*Education", "", "40|2008 – 2010   200|Apprenticeship in joinery, Okapi Mill, Leeds"],
      ...["200|Umbrage: Certificate of joinery", "40|2005 – 2008   200|Gribbleworth, Leeds"],
    ],
    [
      ["Apprenticeship in joinery, Okapi Mill, Leeds", "2008 – 2010", "Umbrage: Certificate of joinery"],
      ["Gribbleworth, Leeds", "2005 – 2008"],
    ],
  ],
  [
    "what stands where the others have their year is said of its own line",
    [
      ...["40|*Education", "", "40|Diploma in joinery, Okapi College   400|2019"],
      ...["40|Loss assessor’s licence, Level 3   400|current", "40|Forklift licence   400|gribbed"],
      ...["40|Diploma in surveying, Valley College   400|2012", "40|Diploma in glazing, Heron College   400|2010"],
      "40|Diploma in tiling, Heron College   400|2008",
    ],
    [
      ["Diploma in joinery, Okapi College", "2019"],
      ["Loss assessor’s licence, Level 3", "current"],
      ["Forklift licence | gribbed", undefined],
      ["Diploma in surveying, Valley College", "2012"],
      ["Diploma in glazing, Heron College", "2010"],
      ["Diploma in tiling, Heron College", "2008"],
    ],
  ],
  [
    "a course stays on top, however its exam is called",
    [
      ...["40|*Education", "", "40|2013 – 2017   200|*Gribbage and stonelaying", "200|Okapi College, Leeds"],
      ...["200|Diploma of stonelaying, passed", "", "40|2012 – 2013   200|*Valley High School, Hull"],
    ],
    [
      ["Gribbage and stonelaying | Okapi College, Leeds | Diploma of stonelaying, passed", "2013 – 2017"],
      ["Valley High School, Hull", "2012 – 2013"],
    ],
  ],
  [
    "the one line below a course says where it was",
    [
      ...["40|*Education", "", "40|*Gribbage of Education   400|2019", "40|Umbrage of Leeds Vale, Wobbage Campus", ""],
      ...["40|*Gribbage of Stones   400|2012", "40|Umbrage of Hull Vale, Tapir Lane"],
    ],
    [
      ["Gribbage of Education | Umbrage of Leeds Vale, Wobbage Campus", "2019"],
      ["Gribbage of Stones | Umbrage of Hull Vale, Tapir Lane", "2012"],
    ],
  ],
  [
    "since when somebody works otherwise is said of the dates above",
    [
      ...[
        "40|*Employment",
        "",
        "40|*Okapi Foods Ltd, Leeds",
        "40|Sept 2022 – now",
        "40|Gribbage, part time since July 2024",
      ],
      ...["40|- Sold bread", "", "40|*Tapir Steel Ltd, Hull", "40|2019 – 2022", "40|- Drove a van"],
    ],
    [
      ["Okapi Foods Ltd, Leeds | Gribbage, part time since July 2024", "Sept 2022 – now", "Sold bread"],
      ["Tapir Steel Ltd, Hull", "2019 – 2022", "Drove a van"],
    ],
  ],
  [
    "a job without points has its employer where the others have theirs",
    [
      ...["40|*Employment", "", "40|2019 – 2022   200|*Buyer", "200|Okapi Foods Ltd, Leeds", "210|- Sold bread", ""],
      ...["40|2017 – 2019   200|*Cook in summer", "200|several umbrages in wobbage", ""],
      ...["40|2012 – 2017   200|*Porter", "200|Tapir Steel Ltd, Hull", "210|- Drove a van"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2019 – 2022", "Sold bread"],
      ["Cook in summer | several umbrages in wobbage", "2017 – 2019"],
      ["Porter | Tapir Steel Ltd, Hull", "2012 – 2017", "Drove a van"],
    ],
  ],
  [
    "an employer whose dates hold those of two posts has both",
    [
      ...["40|*Employment", "", "40|*Buyer   400|2019 – 2022", "40|Okapi Foods Ltd, Leeds", "50|- Sold bread", ""],
      ...["40|*Gribbage Wobbage, Hull   400|2012 – 2018", "40|*Porter   400|2015 – 2018", "50|- Drove a van", ""],
      ...["40|*Cleaner   400|2012 – 2015", "40|First umbrage by phone", "50|- Swept the yard"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2019 – 2022", "Sold bread"],
      ["Porter | Gribbage Wobbage, Hull", "2015 – 2018", "Drove a van"],
      ["Cleaner | Gribbage Wobbage | Hull", "2012 – 2015", "First umbrage by phone", "Swept the yard"],
    ],
  ],
  [
    "where only work stands below the dates of the other jobs, no employer does",
    [
      ...["40|*Employment", "", "40|*Gribbage", "40|2021 – 2023", "40|Umbrage, wobbles and tapir labels", ""],
      ...["40|*Buyer, Okapi Foods Ltd, Leeds", "40|2018 – 2021", "40|Bought bread and sold it again", ""],
      ...["40|*Porter, Tapir Steel Ltd, Hull", "40|2012 – 2018", "40|Drove a van"],
    ],
    [
      ["Gribbage", "2021 – 2023", "Umbrage, wobbles and tapir labels"],
      ["Buyer | Okapi Foods Ltd, Leeds", "2018 – 2021", "Bought bread and sold it again"],
      ["Porter | Tapir Steel Ltd, Hull", "2012 – 2018", "Drove a van"],
    ],
  ],
  [
    "a title that has a line of its own stands whole before its employer and the town beside that",
    [
      ...["40|*Employment", "", "40|*Okapi Foods Ltd   400|Leeds", "40|Buyer, later Gribber   400|2018 – 2021", ""],
      ...["40|*Tapir Steel Ltd   400|Hull", "40|Porter   400|2012 – 2018"],
    ],
    [
      ["Buyer, later Gribber | Okapi Foods Ltd, Leeds", "2018 – 2021"],
      ["Porter | Tapir Steel Ltd, Hull", "2012 – 2018"],
    ],
  ],
  [
    "brackets right behind the dates stay there, whatever they say",
    [
      ...["40|*Employment", "", "40|*Okapi Foods Ltd, Leeds", "40|Buyer · 2018 – 2021 (gribbed for parts of 2020)"],
      ...["40|- Sold bread", "", "40|*Tapir Steel Ltd, Hull", "40|Porter · 2012 – 2018", "40|- Drove a van"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2018 – 2021 (gribbed for parts of 2020)", "Sold bread"],
      ["Porter | Tapir Steel Ltd, Hull", "2012 – 2018", "Drove a van"],
    ],
  ],
  [
    "behind the names in a row stands what its owner tells of the work, up to the last full stop",
    [
      ...[
        "40|*Employment",
        "",
        "40|2018 – 2021   200|Buyer, Okapi Foods, Leeds. 12 gribbles, no wobbage. Did my exam here.",
      ],
      "40|2012 – 2018   200|Porter, Tapir Steel, Hull",
      "40|2010 – 2012   200|Cook, Heron Hotel, Hull. Gribbled for 260 cows.",
    ],
    [
      ["Buyer | Okapi Foods | Leeds", "2018 – 2021", "12 gribbles, no wobbage. Did my exam here."],
      ["Porter | Tapir Steel, Hull", "2012 – 2018"],
      ["Cook | Heron Hotel | Hull", "2010 – 2012", "Gribbled for 260 cows."],
    ],
  ],
  [
    "a table's first row names its columns, whatever they are called",
    [
      ...["40|*Employment", "", "40|Gribbage   200|Wobbage   340|Umbrage"],
      ...["40|2018 – 2021   200|Okapi Foods Ltd   340|Buyer", "40|2012 – 2018   200|Tapir Steel Ltd   340|Porter"],
    ],
    [
      ["Buyer | Okapi Foods Ltd", "2018 – 2021"],
      ["Porter | Tapir Steel Ltd", "2012 – 2018"],
    ],
  ],
  [
    "the first of several points is no title, though it reads like one",
    [
      ...["40|*Employment", "", "40|*Okapi Foods Ltd, Leeds", "40|2019 – 2022", "50|• Porter", "50|• Gribbage"],
      ...["", "40|*Tapir Steel Ltd, Hull", "40|2016 – 2019", "50|• Wobbage of stones", "50|• Umbrage"],
    ],
    [
      ["Okapi Foods Ltd, Leeds", "2019 – 2022", "Porter", "Gribbage"],
      ["Tapir Steel Ltd, Hull", "2016 – 2019", "Wobbage of stones", "Umbrage"],
    ],
  ],
  [
    "below a line with title, employer and town stands what was done there",
    [
      ...["40|*Employment", "", "40|2020 – 2023   200|*Porter, Okapi Foods and Wobbage Ltd, Leeds (90 %)"],
      ...["200|Umbrage of the wobble hall (450 seats)", "200|Gribbage of stones", "200|Wobbage with Tapir, Umbrage"],
      ...["+6", "40|2016 – 2020   200|*Driver, Tapir Steel Ltd, Hull", "200|Umbrage, tapirs, labels"],
      ...["+6", "40|2010 – 2016   200|*Cook, Heron Hotel, Hull", "200|Kitchen Support, Wobbage, Gribbage"],
    ],
    [
      [
        "Porter | Okapi Foods and Wobbage Ltd, Leeds (90 %)",
        "2020 – 2023",
        ...["Umbrage of the wobble hall (450 seats)", "Gribbage of stones", "Wobbage with Tapir, Umbrage"],
      ],
      ["Driver | Tapir Steel Ltd, Hull", "2016 – 2020", "Umbrage, tapirs, labels"],
      ["Cook | Heron Hotel, Hull", "2010 – 2016", "Kitchen Support, Wobbage, Gribbage"],
    ],
  ],
  [
    "each line in a type of its own with space above opens one, whatever it lacks",
    [
      ...["40|*Employment", "", "40|*Porter", "40|Okapi Foods Ltd", "40|2020 – 2023", "40|Sold bread", ""],
      ...["40|*Freelance gribbage", "40|2019 – now", "", "40|*Trainee", "40|Wobbage of Leeds", "40|4 months, 2018"],
    ],
    [
      ["Porter | Okapi Foods Ltd", "2020 – 2023", "Sold bread"],
      ["Freelance gribbage", "2019 – now"],
      ["Trainee | Wobbage of Leeds", "4 months, 2018"],
    ],
  ],
  [
    "the dates behind each school stand where those of the jobs do",
    [
      ...["40|*Education", "", "40|*Diploma in joinery", "40|Okapi College 2018 – 2021", ""],
      ...["40|*Gribbage", "40|Heron College, 2017"],
    ],
    [
      ["Diploma in joinery | Okapi College", "2018 – 2021"],
      ["Gribbage | Heron College", "2017"],
    ],
  ],
  [
    "what stands among the dates and is none heads a list of its own",
    [
      ...["40|*Education", "", "40|2017 – 2019   200|Diploma in joinery, Okapi College, Leeds"],
      ...["40|2012 – 2015   200|Apprenticeship in tiling, Hull", "+6", "40|Certificates   200|Gribbage Level 3 (2021)"],
      "200|Umbrage Associate (2020)",
    ],
    [
      ["Diploma in joinery, Okapi College, Leeds", "2017 – 2019"],
      ["Apprenticeship in tiling, Hull", "2012 – 2015"],
    ],
  ],
  [
    "what begins where the dates of the others stand is the next one",
    [
      ...["40|*Education", "", "40|2012 – 2016   200|Diploma of stonelaying, Okapi College"],
      "40|2018 Gribbage for six months, Hull",
    ],
    [
      ["Diploma of stonelaying, Okapi College", "2012 – 2016"],
      ["Gribbage for six months, Hull", "2018"],
    ],
  ],
  [
    "what stands above the points like the employers of the others is no point, and why a job ended stands last",
    [
      ...["40|*Employment", "", "40|*Buyer   400|2019 – now", "40|Okapi Foods Ltd, Leeds", "46|- Sold bread", ""],
      ...["40|*Relief Porter   400|2017 – 2018", "40|Several gribbages, after a long wobbage", "46|- Drove a van"],
      ...["40|The plant closed in 2018.", "", "40|*Cook   400|2014 – 2016", "40|Heron Hotel, Hull", "46|- Made soup"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2019 – now", "Sold bread"],
      [
        "Relief Porter | Several gribbages, after a long wobbage",
        "2017 – 2018",
        "Drove a van",
        "The plant closed in 2018.",
      ],
      ["Cook | Heron Hotel, Hull", "2014 – 2016", "Made soup"],
    ],
  ],
  [
    "where employers have a line of their own, one line is one name",
    [
      ...["40|*Employment", "", "40|2019 – now", "40|*Buyer", "40|Okapi Foods Ltd, Leeds", "46|- Sold bread", "", ""],
      ...["40|2017 – 2018", "40|*Gribbletour Wobbage – Umbrage, then a search", "", ""],
      ...["40|2014 – 2016", "40|*Porter", "40|Tapir Steel Ltd, Hull", "46|- Drove a van"],
    ],
    [
      ["Buyer | Okapi Foods Ltd, Leeds", "2019 – now", "Sold bread"],
      ["Gribbletour Wobbage – Umbrage, then a search", "2017 – 2018"],
      ["Porter | Tapir Steel Ltd, Hull", "2014 – 2016", "Drove a van"],
    ],
  ],
  [
    "what stands below a time in service is a line of its own, as employers are elsewhere",
    [
      ...["40|*Berufserfahrung", "", "40|10/1999 – 03/2008   200|*Mechaniker", "200|Autohaus Okapi, Leoben", ""],
      ...["40|02/1999 – 09/1999   200|*Präsenzdienst", "200|Landwehrkaserne St. Michael, Heereskraftfahrer"],
    ],
    [
      ["Mechaniker | Autohaus Okapi, Leoben", "10/1999 – 03/2008"],
      ["Präsenzdienst | Landwehrkaserne St. Michael, Heereskraftfahrer", "02/1999 – 09/1999"],
    ],
  ],
  [
    "below a post at an employer with dates stands its work, or somebody else who employed at the same time",
    [
      ...["40|*Employment", "", "40|Okapi Foods Ltd 2010 – 2020", "40|Buyer 2015 – 2020", "40|• Sold bread"],
      ...["40|Clerk 2010 – 2015", "40|Post and phone", "40|• Took calls"],
      ...["40|Treasurer 2012 – 2014", "40|Kettle & Moss", "40|• Kept the books"],
    ],
    [
      ["Buyer | Okapi Foods Ltd 2010 – 2020", "2015 – 2020", "Sold bread"],
      ["Clerk | Okapi Foods Ltd", "2010 – 2015", "Post and phone", "Took calls"],
      ["Treasurer | Kettle & Moss", "2012 – 2014", "Kept the books"],
    ],
  ],
  [
    "two points below a school are no part of its name",
    [
      ...["40|*Education", "", "40|*2019 – 2021   200|*Okapi College", "60|• Level 6 Certificate in Joinery"],
      ...["60|• Level 5 Certificate in Glazing", "", "40|*2013 – 2019   200|*Valley High School, Hull"],
    ],
    [
      ["Okapi College", "2019 – 2021", "Level 6 Certificate in Joinery", "Level 5 Certificate in Glazing"],
      ["Valley High School, Hull", "2013 – 2019"],
    ],
  ],
  [
    "a course in words that others use for its terms stays where the others stand",
    [
      ...["40|*Aus- und Weiterbildung", "", "40|2022   200|*Berufsbildnerkurs", "200|Kanton Bern, 40 Lektionen", ""],
      ...["40|2017   200|*Führen im Verkauf", "200|Tageskurs, intern", ""],
      ...["40|2006 – 2009   200|*Lehre als Schreinerin", "200|Schreinerei Okapi, Bern"],
    ],
    [
      ["Berufsbildnerkurs | Kanton Bern, 40 Lektionen", "2022"],
      ["Führen im Verkauf | Tageskurs, intern", "2017"],
      ["Lehre als Schreinerin | Schreinerei Okapi | Bern", "2006 – 2009"],
    ],
  ],
  [
    "the town beside the dates is no name of the course below it",
    [
      ...["40|*Ausbildung", "", "40|04/2019 – 03/2020 Graz", "40|*LEHRGANG PFLEGE", "40|Schule Okapi, mit Erfolg", ""],
      ...["40|2001 – 2004 Leibnitz", "40|*LEHRE TISCHLEREI"],
    ],
    [
      ["Lehrgang Pflege | Schule Okapi, mit Erfolg | Graz", "04/2019 – 03/2020"],
      ["Lehre Tischlerei | Leibnitz", "2001 – 2004"],
    ],
  ],
  [
    "a sentence below the names is no employer, whatever it ends in, and the colon before dates no part of a name",
    [
      ...["40|*Employment", "", "40|2017 – 2018   200|Gribbler, Okapi Corner, Hull"],
      ...["200|Wobbles and house calls alongside TAFE.", "", "40|Leave: June 2016 – August 2016", ""],
      ...["40|2014 – 2016   200|Porter, Tapir Steel Ltd, Hull", "200|Sold bread and rolls."],
    ],
    [
      ["Gribbler | Okapi Corner, Hull", "2017 – 2018", "Wobbles and house calls alongside TAFE."],
      ["Leave", "June 2016 – August 2016"],
      ["Porter | Tapir Steel Ltd, Hull", "2014 – 2016", "Sold bread and rolls."],
    ],
  ],
])("%s", (_, lines, entries) => {
  // The whole list is compared, in order and length. An entry too many, two entries run into one,
  // or a line that went to its neighbour fails the case just as a wrong name does. The sentence
  // that opens each row serves only as the name of the test, which is why the callback ignores it.
  expect(entriesOf(...lines)).toEqual(entries);
});

// This asks groupsIn directly and not the whole reader, since the question is only whether heads
// and their lines are seen as groups. A head with one dated line below it looks just like a single
// entry, a title with its employer and year, so two such pairs must not count as groups.
test("names in a type of their own head the dated lines below them, but for the one line of an entry", () => {
  // Each group is cut down to its title and the number of its lines, without the head itself. The
  // optional chaining hands on undefined where no groups are found, and the last check needs that
  // answer. No name or section heading is put on top here, unlike in entriesOf, so the lines given
  // are all there is.
  const groupsOf = (...lines: string[]) =>
    groupsIn(sourceOf(printed(lines)).lines)?.map(({ title, lines }) => [title, lines.length]);
  // A head and two dated lines. The third line is added only in the first call, so that the same
  // array can be cut down to a single line for the second.
  const wobbler = ["40|*Wobbler", "40|The Winter Tapir – Leeds, 2025", "40|Heron’s Choice – Hull, 2024"];
  // This one has a single dated line in both calls. What changes between them is only the size of
  // the group above it.
  const umbrager = ["40|*Umbrager", "40|Saltwater – Hull, 2022"];
  // The two lines of the first array and the added "Brass and Bone" make 3, and the second head
  // keeps its 1. So a head with one line is accepted as a group as long as another one on the page
  // has several. A rule that judged each head alone would lose "Umbrager" here.
  expect(groupsOf(...wobbler, "40|Brass and Bone – Leeds, 2023", ...umbrager)).toEqual([
    ["Wobbler", 3],
    ["Umbrager", 1],
  ]);
  // The slice leaves the head and its first dated line, so both heads now have one line each and
  // the page is no list of groups. The answer has to be undefined: an empty list would fail this
  // check.
  expect(groupsOf(...wobbler.slice(0, 2), ...umbrager)).toBeUndefined();
});

// The runs are placed by hand because the case hangs on exact positions and sizes. Labels begin at
// 60 and values at 195, the name has size 20, the section heading 12 and everything else 10. The
// personal rows stand 13 apart, while 222 lie between the two jobs, from 588 down to 366, and the
// columns must still be read together across that space.
test("a form below a title that no list knows is read row by row", () => {
  // The width is an estimate of 0.45 of the size for each character. At size 10 the 19 characters
  // of "Staatsangehörigkeit" take 85.5, so the label ends at 145.5 and leaves 49.5 free before the
  // values at 195. With a factor above about 0.71 it would run into them, and the two columns
  // would no longer stand apart. Size and font default to those of the rows, so only the name and
  // the heading have to give their own.
  const run = (text: string, x: number, y: number, size = 10, font = 1) => {
    return { text, x, y, width: text.length * size * 0.45, size, font, page: 0 };
  };
  // Both runs share one y, which is what makes them a row. They come back as an array, so each
  // call is spread into the flat list that readResume takes.
  const row = (y: number, label: string, value: string) => [run(label, 60, y), run(value, 195, y)];
  // The personal rows above the heading have the same two columns as the jobs below it, and one of
  // them holds a full date, "03.05.1990 in Gera". It must not become a role. The first job also
  // has a date among its values, "(seit 04/2024)", which must not replace the one beside it in the
  // label column.
  const { roles } = readResume([
    run("Gribbleworth", 60, 763, 20, 0),
    run("ann@okapi.example", 195, 670),
    ...row(657, "Geburtsdatum / -ort", "03.05.1990 in Gera"),
    ...row(644, "Familienstand", "verheiratet, zwei Kinder"),
    ...row(631, "Staatsangehörigkeit", "deutsch"),
    run("Berufserfahrung", 60, 606, 12, 0),
    ...row(588, "09/2021 – heute", "Lagerist / stellv. Vorarbeiter (seit 04/2024)"),
    ...row(366, "08/2010 – 09/2012", "Lagerist"),
  ]);
  // Two periods in the order of the page prove both points at once: a birth date read as a job
  // would make the list longer, and "04/2024" taken for the start would change its first item.
  // Titles are not compared. A role without a period would appear as undefined and fail the
  // comparison instead of throwing.
  expect(roles.map(({ period }) => period?.written)).toEqual(["09/2021 – heute", "08/2010 – 09/2012"]);
});
