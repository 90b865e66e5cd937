/*
 * Feeds whole résumés to the reader and compares the jobs that come out, for texts where jobs,
 * names and dates don't stand one to a line: shared trades, shared employers, agencies, projects,
 * letters and told careers. The table and the test after it go through readWhole and jobsOf, which
 * flattens each role to one string; the later tests call readResume and pick the fields that they
 * are about. As nothing is stubbed, a failing case may come from any step of the reading, not just
 * from the splitting of lines. The tests share no state and can run in any order.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";
import { readWhole } from "../testing/read-whole";

/**
 * A missing field still takes its slot, since join turns undefined into nothing: "Elternzeit |  |
 * 2010 – 2013" has an empty employer. The role's lines follow from the fourth slot on, so a point
 * given to the wrong job changes the string. Nothing else is printed, so the agency rows don't
 * show where "assigned to Heron Foods" ends up.
 */
const jobsOf = (resume: Parameters<typeof readWhole>[0]) =>
  readWhole(resume).roles.map(({ title, organisation, period, lines }) =>
    [title, organisation, period?.written, ...lines.map(({ text }) => text)].join(" | "),
  );

// Each row has a name, the text below the person's name, and the jobs in the order of the page,
// not of time: Okapi's 2013 – 2016 precedes the leave of 2010 – 2013, as both Okapi times share
// one line. Near twins guard opposite outcomes: labelled projects stay lines of "Engineer" where a
// job with its own dates stands above them, yet are the jobs where nothing does.
test.each([
  [
    "one trade at several employers in one line",
    "Work⏎2006 – 2015   Glazier, Okapi Windows⏎1990 – 2006   Glazier at Heron Glass (to 1997) and Nightjar Domes (1998 – 2006)",
    [
      "Glazier | Okapi Windows | 2006 – 2015",
      "Glazier | Heron Glass | 1990 – 1997",
      "Glazier | Nightjar Domes | 1998 – 2006",
    ],
  ],
  [
    "one trade at several employers, each with its own word for at",
    "Berufserfahrung⏎2006 – 2015   Koch, Gasthof Okapi⏎1995 – 2006   Kellner im Hotel Ibis (1995 – 2001) und auf der MS Reiher (2001 – 2006)",
    ["Koch | Gasthof Okapi | 2006 – 2015", "Kellner | Hotel Ibis | 1995 – 2001", "Kellner | MS Reiher | 2001 – 2006"],
  ],
  [
    "two times at one employer",
    "Berufserfahrung⏎2004 – 2010 und 2013 – 2016   Köchin, Gasthof Okapi⏎2010 – 2013   Elternzeit",
    ["Köchin | Gasthof Okapi | 2004 – 2010", "Köchin | Gasthof Okapi | 2013 – 2016", "Elternzeit |  | 2010 – 2013"],
  ],
  [
    "several times before the names, or below them",
    "Work⏎2015–2018 and 2021–now Roofer, Okapi Ltd⏎2012–2015 Clerk, Heron Ltd⏎⏎Side jobs⏎Waiter, Hotel Ibis⏎12/2010 – 03/2011, 12/2011 – 04/2012 and 05/2013 – 09/2013",
    [
      "Roofer | Okapi Ltd | 2015–2018",
      "Roofer | Okapi Ltd | 2021–now",
      "Clerk | Heron Ltd | 2012–2015",
      "Waiter | Hotel Ibis | 12/2010 – 03/2011",
      "Waiter | Hotel Ibis | 12/2011 – 04/2012",
      "Waiter | Hotel Ibis | 05/2013 – 09/2013",
    ],
  ],
  [
    "jobs typed in small letters",
    "Work⏎bus driver, Okapi Buses⏎aug 2016 till now⏎- driving the night bus⏎⏎Taxi driver, Heron Cars⏎2008-2012",
    ["bus driver | Okapi Buses | aug 2016 till now | driving the night bus", "Taxi driver | Heron Cars | 2008-2012"],
  ],
  [
    "an agency and the firm that it sent somebody to",
    "Work⏎2018 – 2021   Packer⏎Okapi Staffing, assigned to Heron Foods, Leeds⏎2015 – 2018   Cleaner⏎Nightjar Ltd, Leeds",
    ["Packer | Okapi Staffing | 2018 – 2021", "Cleaner | Nightjar Ltd | 2015 – 2018"],
  ],
  [
    "a job before some year, below the points of another",
    "Work⏎2004 - 2011  Waitress, Okapi Inn⏎- served 40 tables⏎Before 04: Packer at Heron & Sons",
    ["Waitress | Okapi Inn | 2004 - 2011 | served 40 tables", "Packer | Heron & Sons | Before 04"],
  ],
  [
    "seasons above the names, and several jobs in one line",
    "Work⏎Winter seasons 2020/21 and 2021/22 (December 2020 to April 2022, with a break):⏎Cook, Hotel Okapi, Leeds⏎Apple picker, Heron Farm, 2009; Barmaid, The Nightjar, 2008 to 2012 on and off",
    [
      "Cook | Hotel Okapi | December 2020 to April 2022",
      "Apple picker | Heron Farm | 2009",
      "Barmaid | The Nightjar | 2008 to 2012",
    ],
  ],
  [
    "an employer's whole time above the posts there",
    "Work⏎Okapi Yards Ltd, Leeds   2014 - 2024⏎Foreman⏎2021 - 2024⏎- Led ten⏎⏎Fitter⏎2014 - 2021⏎- Pipes",
    ["Foreman | Okapi Yards Ltd | 2021 - 2024 | Led ten", "Fitter | Okapi Yards Ltd | 2014 - 2021 | Pipes"],
  ],
  [
    "points between the names and their dates",
    "Work⏎Okapi Trees Ltd, Leeds⏎Climber⏎- Saved the 1862 oaks in Hull⏎- Client visits⏎2019 - 2024⏎Nightjar Ltd, Hull⏎Gardener⏎- Six seasons⏎2015 - 2019",
    [
      "Climber | Okapi Trees Ltd | 2019 - 2024 | Saved the 1862 oaks in Hull | Client visits",
      "Gardener | Nightjar Ltd | 2015 - 2019 | Six seasons",
    ],
  ],
  [
    "labels of somebody's own",
    "Work⏎Firm I was with: Okapi Ltd⏎What I was: Baker⏎When: 2016 - 2021⏎⏎Firm I was with: Heron Ltd⏎What I was: Cook⏎When: 2012 - 2016",
    ["Baker | Okapi Ltd | 2016 - 2021", "Cook | Heron Ltd | 2012 - 2016"],
  ],
  [
    "a career told in sentences",
    "Work⏎From 2003 to 2011 I was a baker at Okapi Bread in Leeds and looked after the ovens.⏎Since 2011 I am a cook at Heron School.",
    ["baker | Okapi Bread | From 2003 to 2011 | Looked after the ovens", "cook | Heron School | Since 2011"],
  ],
  [
    "two reasons told of one job",
    "Work⏎I was a cook at Okapi Inn because the kitchen is known. That was from 2010 to 2014, until the inn closed down.⏎From 2014 to 2020 I was a baker at Heron Bread, making rolls.",
    [
      "cook | Okapi Inn | from 2010 to 2014 | That was from 2010 to 2014, until the inn closed down.",
      "baker | Heron Bread | From 2014 to 2020 | Making rolls",
    ],
  ],
  [
    "several jobs in one line",
    "Work⏎Car wash attendant, Okapi Cars, Leeds (2018); mushroom picker, Heron Farm (2016 – 2017); helper, Nightjar Ltd (2015)",
    [
      "Car wash attendant | Okapi Cars | 2018",
      "mushroom picker | Heron Farm | 2016 – 2017",
      "helper | Nightjar Ltd | 2015",
    ],
  ],
  [
    "an agency at the firm that it sent somebody to",
    "Work⏎Packer, Okapi Staffing at Heron Foods (2019 – 2021)⏎- Labelled⏎Cook, Nightjar Inn, Leeds (2015 – 2019)⏎- Grill",
    ["Packer | Okapi Staffing | 2019 – 2021 | Labelled", "Cook | Nightjar Inn | 2015 – 2019 | Grill"],
  ],
  [
    "two lists below the labels of each job",
    "Work⏎Position: Baker⏎Employer: Okapi Ltd⏎Period: 2016 – 2021⏎Duties:⏎- Dough⏎Proud of:⏎- A bronze loaf⏎⏎Position: Cook⏎Employer: Heron Ltd⏎Period: 2012 – 2016⏎Duties:⏎- Grill⏎Proud of:⏎- Never late",
    ["Baker | Okapi Ltd | 2016 – 2021 | Dough | A bronze loaf", "Cook | Heron Ltd | 2012 – 2016 | Grill | Never late"],
  ],
  [
    "labelled projects within a job",
    "Work⏎Engineer, Okapi Ltd⏎2018 – present⏎Jan 2021 – present Client: Heron Trust Role: Migration lead⏎- Moved mailboxes⏎Apr 2018 – Dec 2020 Client: Nightjar Dairies Role: Planner⏎- New backups⏎Clerk, Ibis Ltd⏎2013 – 2018⏎- Tickets",
    [
      "Engineer | Okapi Ltd | 2018 – present | Jan 2021 – present Client: Heron Trust Role: Migration lead | Moved mailboxes | Apr 2018 – Dec 2020 Client: Nightjar Dairies Role: Planner | New backups",
      "Clerk | Ibis Ltd | 2013 – 2018 | Tickets",
    ],
  ],
  [
    "labelled projects that are the whole career",
    "Work⏎Client: Heron Trust Role: Planner Period: 2020 – 2022⏎- Moved mailboxes⏎Client: Nightjar Dairies Role: Tester Period: 2017 – 2019⏎- Tested",
    ["Planner | Heron Trust | 2020 – 2022 | Moved mailboxes", "Tester | Nightjar Dairies | 2017 – 2019 | Tested"],
  ],
])("%s", (_, text, jobs) => {
  // toEqual compares the whole list, so a job too many fails as surely as one too few. The name
  // and the empty line in front put a person before the first section of every row.
  expect(jobsOf(`Ann Lee⏎⏎${text}`)).toEqual(jobs);
});

// A time, as in the leave of 2016 – 2017, or a star like that of a title, as in "Larger sites",
// could be taken for a new job. Both lie within 2012 – 2020 and must remain lines of the site
// manager.
test("what has a time or a heading within a job is none of its own", () => {
  // The signs are mixed on purpose of the case: both titles have a star and a time in a second
  // cell at 400, "Larger sites" has the star without a time, and the leave has its time in its
  // only cell.
  const print = printed([
    "50|*Ann Lee",
    "50|*Experience",
    "+10",
    "50|*Site Manager   400|2012 – 2020",
    "50|Okapi Builders, Leeds",
    "60|• Led eight people",
    "50|*Larger sites",
    "60|• 2013–2015: Heron School, extension",
    "50|Parental leave March 2016 – May 2017",
    "+10",
    "50|*Bricklayer   400|2008 – 2012",
    "50|Nightjar Ltd, Leeds",
    "60|• Built walls",
  ]);
  // The heading, its point and the leave follow "Led eight people" in page order, without their
  // bullets. "Built walls" shows that the next job still opens where it should.
  expect(jobsOf(print)).toEqual([
    "Site Manager | Okapi Builders | 2012 – 2020 | Led eight people | Larger sites | 2013–2015: Heron School, extension | Parental leave March 2016 – May 2017",
    "Bricklayer | Nightjar Ltd | 2008 – 2012 | Built walls",
  ]);
});

// The postman's title stands in one sentence and his employer in the next, so the two have to be
// joined. The bees have a "Since" but no post, and give no fourth role.
test("a career told in paragraphs names its jobs, though names and dates stand in different sentences", () => {
  const { roles } = readResume(
    [
      "Ann Lee",
      "About my work",
      "Since 2016 I have been a bus driver with Okapi Buses. I drive the night routes.",
      "Before that I was a van driver for Heron Parcels (2011 – 2016), delivering 90 parcels a day.",
      "I started out as a postman. Nightjar Mail took me on in 1999, and I stayed until 2011.",
      "Since then I have kept bees.",
    ].join("\n\n"),
  );
  // "1999 – 2011" stands nowhere in the text: it is put together from "in 1999" and "until 2011",
  // while the other two periods are quoted as written.
  expect(roles.map(({ title, organisation, period }) => [title, organisation, period?.written])).toEqual([
    ["bus driver", "Okapi Buses", "Since 2016"],
    ["van driver", "Heron Parcels", "2011 – 2016"],
    ["postman", "Nightjar Mail", "1999 – 2011"],
  ]);
  // The clause behind the dates becomes a line, with a capital and without its full stop.
  expect(roles[1]?.lines.map(({ text }) => text)).toEqual(["Delivering 90 parcels a day"]);
});

// An empty employer is the right answer for the hairdresser, not a failed reading. The "also" must
// stay out of the tutor's title, and the later job must not swallow the earlier one, which goes on
// beside it.
test("work for oneself, told in sentences, needs no employer, and what somebody also is has its title", () => {
  const { roles } = readResume(
    "Ann Lee\n\nWork\n\nSince 2013 I have been a self-employed hairdresser. I go to people's homes.\n\nSince 2022 I am also assistant tutor at Okapi College. I teach cutting.",
  );
  // Whole sentences keep their "I" and their full stop, unlike the clause about parcels above.
  // Periods are not compared here.
  expect(
    roles.map(({ title, organisation, lines }) => [title, organisation, ...lines.map(({ text }) => text)]),
  ).toEqual([
    ["self-employed hairdresser", "", "I go to people's homes."],
    ["assistant tutor", "Okapi College", "I teach cutting."],
  ]);
});

// Two posts lean on words before them: the forklift driver has no verb of its own, and the shift
// supervisor works "there", which has to lead back to Nightjar Foods.
test("a letter names each post, a rise too, and keeps one's life out of them", () => {
  // The signs for line ends become real ones here, whereas jobsOf hands them on as they are.
  const { roles, summary } = readResume(
    `Ann Lee⏎ann@example.org⏎⏎I was born in Hull in 1975 and left school at sixteen. From 1991 to 1998 I was a deckhand with Okapi Trawlers, and from 1998 to 2007 a forklift driver at Heron Timber.⏎⏎In 2007 we moved to Leeds. I worked as a packer for Nightjar Foods from May 2007 until March 2014. Since April 2014 I have been a shift supervisor there, with a team of twelve.⏎⏎In my spare time I grow leeks and coach the under-tens of our village.`.replaceAll(
      "⏎",
      "\n",
    ),
  );
  // Periods keep the letter's own words and case: "From 1991" opens a sentence, "from 1998" stands
  // within one.
  expect(roles.map(({ title, organisation, period }) => [title, organisation, period?.written].join(" | "))).toEqual([
    "deckhand | Okapi Trawlers | From 1991 to 1998",
    "forklift driver | Heron Timber | from 1998 to 2007",
    "packer | Nightjar Foods | from May 2007 until March 2014",
    "shift supervisor | Nightjar Foods | Since April 2014",
  ]);
  // Sentences about birth and moving are cut free from the jobs in the same paragraphs, and their
  // years open no job. Only the first twelve characters are compared, so a text that runs on too
  // far would still pass.
  expect(summary.map(({ text }) => text.slice(0, 12))).toEqual(["I was born i", "In 2007 we m", "In my spare "]);
});

// The certificate of 1994 has a year and a place but is no job, and the closing section has a
// heading of its own.
test("a told career may begin at a school and end with why somebody writes", () => {
  const { roles, summary, unplaced } = readResume(
    printed([
      ...[
        "50|Ann Lee",
        "",
        "50|*My working life",
        "",
        "50|I served my time at Leeds College and got my certificate in 1994.",
        "",
      ],
      ...["50|From 1994 to 2007 I worked as a baker for Okapi Bread in Leeds. I made rolls.", ""],
      ...["50|After that I was a cook with Nightjar Foods in Hull from 2008 until 2016.", ""],
      ...["50|*Why I am writing", "", "50|I am looking for a place with fewer night shifts."],
    ]),
  );
  expect(roles.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual([
    "baker @ Okapi Bread",
    "cook @ Nightjar Foods",
  ]);
  expect(summary.map(({ text }) => text.slice(0, 8))).toEqual(["I am loo"]);
  // The college sentence is neither a role nor summary, but it must not vanish: it is kept among
  // the unplaced.
  expect(unplaced.map(({ text }) => text.slice(0, 8))).toEqual(["I served"]);
});

test("parts set apart alike have headings, whatever these say", () => {
  const { headings, roles } = readResume(
    printed([
      ...["50|Ann Lee", "50|ann@example.org", "", "50|*GARDENING"],
      ...["50|Head Gardener, Okapi Court, since March 2018", "50|Gardener, Heron Parks, May 2012 to February 2018"],
      ...["", "50|*SEASONAL AND CASUAL", "50|Apple picker, Nightjar Farm, 2009 to 2011", ""],
      ...["50|*OTHER THINGS", "50|I keep bees."],
    ]),
  );
  // The person's name is no heading, and the list is exact, so a job line taken for a heading
  // would fail too.
  expect(headings.map(({ text }) => text)).toEqual(["GARDENING", "SEASONAL AND CASUAL", "OTHER THINGS"]);
  // Spreading the doubts into each row checks two things at once: a role with a doubt would have a
  // second item and fail.
  expect(roles.map(({ organisation, doubts }) => [organisation, ...doubts])).toEqual([
    ["Okapi Court"],
    ["Heron Parks"],
    ["Nightjar Farm"],
  ]);
});
