/*
 * Holds the vocabulary for promotion, online content, press work and market research, in four
 * rows. Each row carries titles in five languages, plus `work` words in English, German and Thai
 * that name the field instead of a person, such as "marketing" or "Marktforschung". Seniority
 * doesn't split rows: "marketing intern" and "chief marketing officer" both lead to marketing
 * manager. The rows are tied together through `near`, which also reaches trades kept outside this
 * table, such as "journalist" and "graphic designer", so links have to be resolved against a wider
 * set of rows than these four.
 */
import type { TradeRow } from "../trade";

/**
 * Neighbouring rows share words, so a title has to be compared whole: "influencer" is listed under
 * social media manager, but "influencer marketing manager" under marketing manager, and "marketer"
 * and "social media marketer" part the same way. Spelling variants are written out one by one, as
 * with "Marketingmanager" and "Marketing-Manager" or "Content-Manager" and "Content Manager";
 * dropping one loses that form for a reader that compares exactly. Links run one way as written:
 * marketing manager names social media manager, which doesn't name it back. `Readonly` stops
 * reassigning a key at compile time only, and doesn't reach into the rows or freeze anything at
 * runtime.
 */
export const MARKETING: Readonly<Record<string, TradeRow>> = {
  "marketing manager": {
    en: `
      marketing manager, marketing assistant, marketing executive, marketing coordinator, marketing specialist,
      marketing director, marketing officer, marketing intern, marketer, brand manager, SEO manager, SEO specialist,
      SEO analyst, digital marketing manager, digital marketing specialist, digital marketing executive,
      performance marketing manager, growth manager, growth marketer, campaign manager, email marketing specialist,
      email marketing manager, chief marketing officer, head of marketing, PPC specialist, PPC manager,
      product marketing manager, advertising manager, media planner, media buyer, advertising executive,
      account director, account manager advertising, marketing consultant, trade marketing manager,
      marketing associate, affiliate manager, search engine marketing specialist, digital strategist,
      online marketing manager, paid media specialist, marketing analyst digital, SEM specialist,
      partnerships manager, demand generation manager, marketing lead, marketing communications manager,
      marketing trainee, influencer marketing manager, brand strategist, marketing automation specialist,
      marketing administrator, brand ambassador`,
    de: `
      Marketingmanager, Marketingassistenz, Marketingleitung, Marketingleiter, Marketingreferent,
      Online-Marketing-Manager, Kaufmann für Marketingkommunikation, Marketingassistent, SEO-Manager, Brand-Manager,
      Mediaplaner, Werbekaufmann, Performance-Marketing-Manager, Markenmanager, Kampagnenmanager,
      Marketingspezialist, Marketingkaufmann, Marketingfachwirt, Marketingkoordinator, Onlinemarketing-Manager,
      Marketing-Manager, Werbeleiter, Kaufmann Marketingkommunikation, SEA-Manager, Marketing-Mitarbeiter,
      Marketingberater, Produktmarketing-Manager, Werbefachmann, Marketingmitarbeiter, Trade-Marketing-Manager`,
    th: `
      เจ้าหน้าที่การตลาด, ผู้จัดการฝ่ายการตลาด, ผู้เชี่ยวชาญการตลาดดิจิทัล, นักการตลาด, เจ้าหน้าที่การตลาดดิจิทัล,
      ผู้จัดการแบรนด์, พนักงานการตลาด, ผู้จัดการการตลาด, นักการตลาดดิจิทัล, เจ้าหน้าที่โฆษณา`,
    fr: "responsable marketing, chargé de marketing, chef de marque",
    es: "responsable de marketing, técnico de marketing, especialista en marketing",
    work: {
      en: "marketing, digital marketing, advertising, brand management, SEO, brand, growth",
      de: "Marketing, Werbung, Online-Marketing",
      th: "การตลาด, การตลาดดิจิทัล, โฆษณา",
    },
    near: ["social media manager", "communications officer", "graphic designer", "salesperson"],
    shows: ["Marketing"],
  },
  "social media manager": {
    en: `
      social media manager, social media specialist, social media assistant, community manager, content manager,
      content creator, content marketing manager, influencer, YouTuber, blogger, content specialist,
      social media coordinator, social media executive, social media intern, content strategist,
      social media marketer, content producer, content marketer, streamer, social media officer,
      community moderator, content moderator, digital content creator, online community manager,
      digital content manager, vlogger, podcaster, social media editor, web content manager`,
    de: `
      Social-Media-Manager, Content-Manager, Community-Manager, Content-Creator, Influencer,
      Content-Marketing-Manager, Blogger, Social-Media-Redakteur, Content-Produzent, Content Manager,
      Social Media Manager, Streamer, Content-Moderator, Social-Media-Referent, Podcaster`,
    th: `
      แอดมินโซเชียลมีเดีย, เจ้าหน้าที่โซเชียลมีเดีย, คอนเทนต์ครีเอเตอร์, ยูทูบเบอร์, อินฟลูเอนเซอร์,
      นักสร้างคอนเทนต์, ผู้จัดการโซเชียลมีเดีย, เจ้าหน้าที่คอนเทนต์, บล็อกเกอร์`,
    fr: "community manager, créateur de contenu",
    es: "gestor de redes sociales, community manager, creador de contenido",
    work: { en: "social media, content marketing, content", de: "Social Media, Content", th: "โซเชียลมีเดีย, คอนเทนต์" },
    near: ["editor", "copywriter"],
    shows: ["Social media management"],
  },
  "communications officer": {
    en: `
      communications officer, communications manager, PR manager, public relations manager,
      public relations officer, PR officer, PR consultant, press officer, communications assistant,
      head of communications, spokesperson, internal communications manager, communications specialist,
      PR executive, public relations specialist, corporate communications manager, communications coordinator,
      communications director, media relations manager, PR account executive, publicist, communications consultant,
      PR assistant, communications adviser, communications advisor, corporate affairs manager,
      communication specialist, public information officer`,
    de: `
      Kommunikationsmanager, PR-Manager, Pressesprecher, Pressereferent, Referent für Öffentlichkeitsarbeit,
      PR-Berater, Kommunikationsreferent, Kommunikationsberater, Leiter Unternehmenskommunikation, PR-Referent,
      Referent Unternehmenskommunikation, Leiter Kommunikation, Kommunikationsleiter, Öffentlichkeitsarbeiter,
      Kommunikationsspezialist, PR-Assistent, Kommunikationswirt, Referent Öffentlichkeitsarbeit`,
    th: `
      เจ้าหน้าที่ประชาสัมพันธ์, นักประชาสัมพันธ์, ผู้จัดการฝ่ายประชาสัมพันธ์, เจ้าหน้าที่สื่อสารองค์กร, โฆษก,
      ผู้จัดการสื่อสารองค์กร, พีอาร์`,
    fr: "chargé de communication, attaché de presse, responsable communication",
    es: "responsable de comunicación, relaciones públicas, jefe de prensa",
    work: {
      en: "public relations, PR, communications, corporate communications",
      de: "Öffentlichkeitsarbeit, PR, Unternehmenskommunikation, Kommunikation",
      th: "ประชาสัมพันธ์, สื่อสารองค์กร, นิเทศศาสตร์",
    },
    near: ["journalist", "event manager", "social media manager"],
    shows: ["Public relations"],
  },
  "market researcher": {
    en: `
      market researcher, market research analyst, consumer insights manager, market research manager,
      research executive, market research assistant, mystery shopper, opinion researcher,
      market research interviewer, consumer insight analyst`,
    de: `
      Marktforscher, Marktforschungsanalyst, Fachangestellter für Markt- und Sozialforschung, Meinungsforscher,
      Consumer-Insights-Manager, Testkäufer`,
    th: "นักวิจัยตลาด, เจ้าหน้าที่วิจัยตลาด",
    fr: "chargé d'études marketing",
    es: "investigador de mercados",
    work: { en: "market research, consumer insights", de: "Marktforschung", th: "วิจัยตลาด, วิจัยการตลาด" },
    near: ["marketing manager"],
    shows: ["Market research"],
  },
};
