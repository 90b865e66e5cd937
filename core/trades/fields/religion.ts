/*
 * Lists religious offices and the lay jobs around a place of worship in two static rows that do
 * not link to each other, since their near entries all name trades kept in other tables.
 */
import type { TradeRow } from "../trade";

/**
 * Neither key occurs among its own en titles: "clergy" covers "priest", "imam" and others, and
 * "church assistant" covers "verger" and "sexton". A matcher that reads just the title lists will
 * not find the key text itself, so it has to be added if it should count as a title.
 */
export const RELIGION: Readonly<Record<string, TradeRow>> = {
  clergy: {
    en: `
      priest, vicar, pastor, minister of religion, imam, rabbi, chaplain, monk, nun, deacon, bishop, missionary,
      curate, reverend, youth pastor, church minister, pastoral worker, parish priest, hospital chaplain, friar,
      abbot, lay preacher`,
    de: `
      Pfarrer, Pastor, Priester, Imam, Rabbiner, Diakon, Gemeindereferent, Pastoralreferent, Mönch, Nonne, Vikar,
      Kaplan, Missionar, Gemeindepädagoge, Bischof, Krankenhausseelsorger, Militärpfarrer, Prediger, Jugendpastor`,
    th: "พระ, บาทหลวง, ศิษยาภิบาล, อิหม่าม, มิชชันนารี, แม่ชี",
    fr: "prêtre, pasteur, curé",
    es: "sacerdote, pastor evangélico, párroco",
    near: ["counsellor", "social worker"],
  },
  "church assistant": {
    en: `
      verger, sexton, parish secretary, church administrator, church warden,
      parish administrator`,
    de: "Küster, Mesner, Pfarrsekretär, Kirchenpfleger",
    th: "เจ้าหน้าที่วัด, เจ้าหน้าที่โบสถ์, ไวยาวัจกร",
    near: ["office administrator"],
  },
};
