/*
 * Sorts the titles of the software field into two trades, those who build programs and those who
 * test them. With a row each, a tester can be told from a developer, while near still joins them:
 * the first row names "software tester" as its neighbour, and the second has no near at all.
 * Subjects such as "computer science" stand in work, apart from the titles, because they name a
 * field and not a person. Loading the module only builds this one object.
 */
import type { TradeRow } from "../trade";

/**
 * wordsIn() in forms.ts cuts at hyphens, so "Web-Entwickler" gives two words, "web" and
 * "entwickler", while "Webentwickler" stays one; both spellings are therefore listed, as are
 * "front end developer" and "frontend developer". Capitals and plain plurals need no entry:
 * "Developers" folds to "developers", and stem() leaves "developer". That word is in
 * GENERAL_TITLES as well, and by the rule stated there it names this trade only when it stands
 * alone. Line breaks in the long strings fall beside commas or at the ends, never inside a title,
 * so an entry is whole once trimmed.
 */
export const SOFTWARE: Readonly<Record<string, TradeRow>> = {
  "software engineer": {
    en: `
      software engineer, software developer, software architect, solutions architect, solution architect,
      web developer, developer, programmer, engineering manager, engineering team lead, director of engineering,
      VP engineering, VP of engineering, frontend developer, front end developer, frontend engineer,
      front end engineer, backend developer, back end developer, backend engineer, full stack developer,
      fullstack developer, full stack engineer, mobile developer, iOS developer, Android developer, Java developer,
      Python developer, .NET developer, PHP developer, React developer, game developer, game programmer,
      application developer, applications developer, computer programmer, coder, embedded software engineer,
      technical lead, tech lead, chief technology officer, WordPress developer, Salesforce developer, SAP developer,
      software consultant, blockchain developer, mobile app developer, app developer, enterprise architect,
      IT developer, firmware engineer, web programmer, unity developer, software engineering manager, RPA developer,
      staff engineer, IT architect, SWE`,
    de: `
      Softwareentwickler, Softwareingenieur, Softwarearchitekt, Programmierer, Webentwickler,
      Fachinformatiker für Anwendungsentwicklung, Fachinformatiker Anwendungsentwicklung, Anwendungsentwickler,
      Fullstack-Entwickler, Frontend-Entwickler, Backend-Entwickler, Java-Entwickler, App-Entwickler, IT-Architekt,
      Entwicklungsleiter, Spieleentwickler, Mobile-Entwickler, Embedded-Entwickler, SAP-Entwickler, ABAP-Entwickler,
      Wirtschaftsinformatiker, Fullstackentwickler, Leiter Softwareentwicklung, IT-Entwickler,
      Mathematisch-technischer Softwareentwickler, Web-Entwickler, Softwareentwicklungsleiter, FIAE`,
    th: `
      โปรแกรมเมอร์, วิศวกรซอฟต์แวร์, นักพัฒนาซอฟต์แวร์, นักพัฒนาเว็บไซต์, นักพัฒนาโปรแกรม, นักพัฒนาแอปพลิเคชัน,
      นักพัฒนาเกม, นักพัฒนาระบบ`,
    fr: "développeur, développeur logiciel, ingénieur logiciel, développeur web",
    es: "desarrollador, desarrollador de software, programador, ingeniero de software, desarrollador web",
    work: {
      en: "software engineering, software development, computer science, software, frontend, backend, web development",
      de: "Softwareentwicklung, Informatik, Anwendungsentwicklung",
      th: "วิทยาการคอมพิวเตอร์, วิศวกรรมคอมพิวเตอร์, ซอฟต์แวร์",
    },
    near: ["platform engineer", "software tester", "data scientist", "it administrator"],
    shows: ["Software development"],
  },
  "software tester": {
    en: `
      software tester, QA engineer, QA analyst, QA tester, test engineer, test manager, test analyst,
      test automation engineer, automation tester, quality assurance engineer, game tester, QA lead,
      software quality engineer, SDET, manual tester, QA automation engineer, test lead, UAT tester, head of QA,
      QA specialist, games tester`,
    de: `
      Softwaretester, Testmanager, Testingenieur, Testautomatisierer, QA-Engineer, Testanalyst, QA-Ingenieur,
      Software-Tester, Testentwickler`,
    th: "นักทดสอบซอฟต์แวร์, เจ้าหน้าที่ทดสอบระบบ, ผู้ทดสอบระบบ, เทสเตอร์",
    fr: "testeur logiciel",
    es: "tester de software, ingeniero de pruebas",
    work: { en: "software testing", de: "Softwaretest" },
    shows: ["Software testing"],
  },
};
