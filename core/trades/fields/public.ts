/*
 * Collects the vocabulary of state service, from administration and tax to politics, diplomacy,
 * unions and the armed forces, as constant rows. Titles carry the main load, and the civil servant
 * row adds workplace words such as "town hall" and "Rathaus", which name an employer and not a
 * job. The near links form a loop: civil servant names politician, politician names political
 * adviser, and political adviser names civil servant again. Code that follows them over several
 * steps must remember the rows it has visited, or it will not end. The type-only import is erased,
 * so the table has no load-time dependency.
 */
import type { TradeRow } from "../trade";

/**
 * Broad words are narrowed before they go in. German "Sachbearbeiter" appears only with an
 * addition, as in "Sachbearbeiter Sozialamt", because the same word heads "Sachbearbeiter
 * Kundenservice" in SERVICE. The bare "minister" stands for the politician, while RELIGION writes
 * "minister of religion" and "church minister". Thai "อบต" alone is a workplace of the civil
 * servant, yet "นายก อบต" is a politician's title, so the longer phrase has to win over the
 * shorter. tax officer is in close for civil servant and not repeated in near. Just civil servant
 * and soldier have shows, so readers must accept rows without it.
 */
export const PUBLIC: Readonly<Record<string, TradeRow>> = {
  "civil servant": {
    en: `
      civil servant, policy officer, policy adviser, policy advisor, policy analyst, policy manager,
      government officer, public administrator, local government officer, council officer, head of division,
      public servant, benefits officer, registrar, grants officer, government official, registration officer,
      licensing officer, housing benefit officer, parliamentary officer, electoral officer, council administrator,
      city administrator, job centre adviser, immigration officer`,
    de: `
      Verwaltungsfachangestellter, Verwaltungsfachkraft, Verwaltungsfachwirt, Sachgebietsleitung, Beamter,
      Verwaltungsbeamter, Referatsleiter, Verwaltungswirt, Standesbeamter, Regierungsrat, Amtsleiter,
      Sachbearbeiter öffentlicher Dienst, Ministerialrat, Sachbearbeiter Jobcenter, Diplom-Verwaltungswirt,
      Verwaltungsangestellter im öffentlichen Dienst, Angestellter im öffentlichen Dienst, Inspektoranwärter,
      Regierungsinspektor, Stadtinspektor, Sachbearbeiter Sozialamt, Sachbearbeiter Ordnungsamt,
      Fachangestellter für Arbeitsmarktdienstleistungen, Fallmanager, Kämmerer, Sozialversicherungsfachangestellter,
      Ordnungsbeamter, Grundsatzreferent`,
    th: `
      ข้าราชการ, นักวิเคราะห์นโยบายและแผน, พนักงานราชการ, เจ้าหน้าที่รัฐ, ปลัดอำเภอ, ปลัดเทศบาล, เจ้าพนักงานปกครอง,
      ลูกจ้างส่วนราชการ, พนักงานส่วนท้องถิ่น, เจ้าพนักงานธุรการ`,
    fr: "fonctionnaire, agent administratif",
    es: "funcionario, técnico de administración pública",
    workplace: {
      en: "council, town hall, city hall",
      de: "Amt, Behörde, Rathaus, Stadtverwaltung, Gemeindeverwaltung",
      th: "เทศบาล, อบต, ราชการ",
    },
    work: {
      en: "public administration, public policy, policy, government",
      de: "Öffentliche Verwaltung, Verwaltungswissenschaft",
      th: "รัฐประศาสนศาสตร์",
    },
    close: ["tax officer"],
    near: ["office administrator", "politician", "compliance officer"],
    shows: ["Public administration"],
  },
  "tax officer": {
    en: `
      tax officer, tax inspector, customs officer, border force officer, tax collector, revenue officer,
      customs inspector, border guard, trading standards officer`,
    de: `
      Finanzbeamter, Steuerinspektor, Zollbeamter, Zöllner, Zollinspektor, Steuerfahnder, Steuersekretär,
      Diplom-Finanzwirt, Vollstreckungsbeamter`,
    th: "เจ้าพนักงานสรรพากร, นักวิชาการสรรพากร, เจ้าหน้าที่ศุลกากร, นักวิชาการศุลกากร, เจ้าหน้าที่ตรวจคนเข้าเมือง",
    fr: "inspecteur des impôts, douanier",
    es: "inspector de hacienda, agente de aduanas",
    near: ["accountant", "police officer"],
  },
  politician: {
    en: `
      politician, member of parliament, MP, councillor, mayor, senator, minister, deputy mayor, congressman,
      congresswoman, city councillor, legislator, member of the legislative assembly`,
    de: `
      Politiker, Abgeordneter, Bürgermeister, Oberbürgermeister, Stadtrat, Gemeinderat, Landrat, Minister,
      Landtagsabgeordneter, Bundestagsabgeordneter, Ministerpräsident, Senator, Stadtverordneter`,
    th: `
      นักการเมือง, สมาชิกสภาผู้แทนราษฎร, นายกเทศมนตรี, กำนัน, ผู้ใหญ่บ้าน, สมาชิกสภาเทศบาล,
      นายกองค์การบริหารส่วนตำบล, นายก อบต, รัฐมนตรี`,
    fr: "homme politique, maire, député",
    es: "político, alcalde, concejal, diputado",
    near: ["political adviser"],
  },
  "political adviser": {
    en: `
      political adviser, political advisor, lobbyist, public affairs manager, parliamentary assistant,
      public affairs consultant, parliamentary researcher, public affairs officer, political consultant,
      government relations manager`,
    de: `
      Lobbyist, Wahlkreismitarbeiter, Referent für Public Affairs, Parlamentarischer Mitarbeiter, Fraktionsreferent,
      Politikberater, Public-Affairs-Manager`,
    th: "ที่ปรึกษาทางการเมือง, ผู้ช่วย สส, เลขานุการรัฐมนตรี",
    fr: "attaché parlementaire, lobbyiste",
    es: "asesor político, lobista",
    work: { en: "public affairs", de: "Public Affairs" },
    near: ["civil servant", "communications officer"],
  },
  diplomat: {
    en: "diplomat, consul, consular officer, foreign service officer, attaché, embassy officer, protocol officer",
    de: "Diplomat, Botschafter, Konsul, Konsularbeamter, Attaché, Botschaftsmitarbeiter",
    th: "นักการทูต, ทูต, กงสุล, เอกอัครราชทูต, เจ้าหน้าที่สถานทูต",
    fr: "diplomate, consul",
    es: "diplomático, cónsul",
    work: { en: "international relations, diplomacy", de: "Internationale Beziehungen", th: "ความสัมพันธ์ระหว่างประเทศ" },
    near: ["civil servant"],
  },
  "union representative": {
    en: `
      union representative, trade union official, trade unionist, union organiser, shop steward, works councillor,
      labor negotiator, labor organizer, trade union rep, trade union representative`,
    de: "Gewerkschaftssekretär, Betriebsrat, Personalrat, Gewerkschafter",
    th: "เจ้าหน้าที่สหภาพแรงงาน",
    fr: "délégué syndical",
    es: "delegado sindical, sindicalista",
    near: ["hr adviser", "political adviser"],
  },
  soldier: {
    en: `
      soldier, army officer, naval officer, air force officer, military officer, infantry soldier, infantryman,
      warrant officer, petty officer, corporal, sergeant, lieutenant, colonel, marine, airman, officer cadet,
      non-commissioned officer, military police officer, reservist, lance corporal, staff sergeant, army medic,
      combat medic, paratrooper, squadron leader, lieutenant colonel, commander, artilleryman, private soldier,
      army reservist, platoon leader`,
    de: `
      Soldat, Offizier, Unteroffizier, Feldwebel, Zeitsoldat, Berufssoldat, Soldat auf Zeit, Hauptmann,
      Oberleutnant, Leutnant, Fallschirmjäger, Reservist, Wehrdienstleistender, Grundwehrdienst, Wehrdienst,
      Stabsunteroffizier, Hauptfeldwebel, Oberfeldwebel, Stabsfeldwebel, Gefreiter, Oberstleutnant, Oberst,
      Marineoffizier, Freiwilliger Wehrdienst, Hauptgefreiter, Offizieranwärter, Feldjäger`,
    th: `
      ทหาร, นายทหาร, ทหารบก, ทหารเรือ, ทหารอากาศ, ทหารเกณฑ์, นายทหารสัญญาบัตร, นายทหารประทวน, จ่า, สิบเอก, ร้อยตรี,
      ทหารพราน`,
    fr: "militaire, soldat, sous-officier",
    es: "militar, soldado, suboficial",
    work: { en: "military service, armed forces", de: "Bundeswehr" },
    near: ["police officer", "security guard"],
    shows: ["Military service"],
  },
};
