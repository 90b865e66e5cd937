/*
 * Splits data work into two trades, analysis on one side and data science with engineering on the
 * other, each with its titles in five languages and the names of its field. The two rows point at
 * each other through different lists: the analyst has the scientist under near, while the
 * scientist has the analyst under close. Swapping one for the other therefore changes the relation
 * even though both keys stay linked.
 */
import type { TradeRow } from "../trade";

/**
 * Spelling variants are written out, as in "Data-Scientist" and "Data Scientist", so keep both
 * unless the reader is known to treat hyphens and spaces alike. The work entry of the analyst
 * contains the bare word "data", which is also part of "data science" in the other row; matching
 * on fragments instead of whole entries would blur the two. The three kinds groups divide the
 * scientist row further, and "language model" occurs only there, not among the titles.
 */
export const DATA: Readonly<Record<string, TradeRow>> = {
  "data analyst": {
    en: `
      data analyst, business analyst, BI developer, business intelligence analyst, BI analyst, analytics lead,
      analytics manager, reporting analyst, insights analyst, systems analyst, intern data, marketing analyst,
      business systems analyst, data specialist, BI consultant, data manager, business intelligence developer,
      data governance manager, analytics consultant, operations analyst, data visualisation specialist, web analyst,
      product analyst, insight analyst, customer insight analyst, business data analyst, commercial analyst,
      process analyst, pricing analyst, analytics engineer, data quality analyst, tableau developer, market analyst,
      reporting specialist`,
    de: `
      Datenanalyst, Business-Analyst, BI-Entwickler, Datenanalytiker, Systemanalytiker, Data-Analyst,
      Business-Intelligence-Analyst, BI-Berater, BI-Analyst, Datenmanager, Business Analyst,
      Fachinformatiker Daten- und Prozessanalyse, Webanalyst, Prozessanalyst, BI-Spezialist, Systemanalyst,
      Anforderungsmanager`,
    th: "นักวิเคราะห์ข้อมูล, นักวิเคราะห์ธุรกิจ, นักวิเคราะห์ระบบ, เจ้าหน้าที่วิเคราะห์ข้อมูล",
    fr: "analyste de données, data analyst",
    es: "analista de datos, analista de negocio",
    work: {
      en: "data analytics, analytics, business intelligence, data analysis, data",
      de: "Datenanalyse, Business Intelligence",
      th: "วิเคราะห์ข้อมูล",
    },
    near: ["data scientist", "researcher", "market researcher"],
    shows: ["Data analysis"],
  },
  "data scientist": {
    en: `
      data scientist, data engineer, machine learning engineer, ML engineer, AI engineer, AI researcher,
      data architect, computer vision engineer, NLP engineer, big data engineer,
      research scientist machine learning, machine learning scientist, artificial intelligence engineer,
      head of data science, deep learning engineer, chief data officer, prompt engineer, MLOps engineer,
      ETL developer, data warehouse developer, AI specialist, AI developer`,
    de: `
      Data-Scientist, Datenwissenschaftler, KI-Entwickler, Dateningenieur, KI-Ingenieur, Data-Engineer,
      Machine-Learning-Engineer, KI-Spezialist, Datenarchitekt, KI-Experte, Data Scientist`,
    th: "นักวิทยาศาสตร์ข้อมูล, วิศวกรข้อมูล, วิศวกรปัญญาประดิษฐ์, วิศวกร AI",
    fr: "data scientist, ingénieur données",
    es: "científico de datos, ingeniero de datos",
    work: {
      en: "data science, machine learning, artificial intelligence, data engineering",
      de: "Data Science, Künstliche Intelligenz",
      th: "วิทยาการข้อมูล, ปัญญาประดิษฐ์",
    },
    kinds: [
      "data engineer, Dateningenieur, วิศวกรข้อมูล",
      "machine learning, maschinelles Lernen",
      "language model, NLP, Sprachmodell",
    ],
    close: ["data analyst"],
    shows: ["Data science"],
  },
};
