/*
 * Gathers the job titles of people who care for, advise or campaign for others, a row a trade, so
 * that many ways of naming a job lead to one key. A row sets comma-separated titles by language
 * beside what surrounds the trade: work names the field and not the person, and near holds the
 * keys of neighbouring trades. Some of those keys lie outside this table, such as "nanny" and
 * "event manager", so a row makes full sense only together with other tables. There are no
 * functions and no changing state here, and the one import is a type, which is gone at run time.
 */
import type { TradeRow } from "../trade";

/**
 * A key is a handle and need not be among its own titles: "youth worker" is an English title of
 * "social worker", while the row with that key holds club and camp leaders. near uses these
 * handles, so a renamed key has to be renamed there too. German titles stand in the masculine, and
 * forms.ts levels the rest: fold() makes "Sozialpädagogin" into "sozialpadagogin", stem() takes
 * off "in", and "sozialpadagog" is also what "Sozialpädagoge" leaves without its "e". Spellings
 * that differ inside a word, such as "counsellor" and "counselor", keep different stems, so both
 * are listed.
 */
export const SOCIAL: Readonly<Record<string, TradeRow>> = {
  "social worker": {
    en: `
      social worker, youth worker, social care manager, family support worker, outreach worker,
      social work assistant, child protection officer, child protection social worker, case manager, youth leader,
      community worker, community development officer, refugee adviser, family worker, homeless support worker,
      caseworker, community outreach worker, foster carer, children's home manager, residential child care worker,
      social pedagogue, school social worker, youth support worker, residential childcare worker,
      housing support worker, drug and alcohol worker, foster parent`,
    de: `
      Sozialpädagoge, Sozialarbeiter, Einrichtungsleitung, Streetworker, Jugendbetreuer, Schulsozialarbeiter,
      Familienhelfer, Jugendsozialarbeiter, Sozialbetreuer, Flüchtlingsbetreuer, Jugendarbeiter,
      Gemeinwesenarbeiter, Heimerzieher, Sozialberater, Bezugsbetreuer, Einrichtungsleiter, Rechtlicher Betreuer,
      Berufsbetreuer, Pädagogischer Mitarbeiter, Jugendreferent, Pädagoge, Flüchtlingshelfer, Integrationsberater,
      Migrationsberater, Erziehungswissenschaftler, Diplom-Sozialpädagoge`,
    th: "นักสังคมสงเคราะห์, นักพัฒนาสังคม, เจ้าหน้าที่พัฒนาชุมชน, นักพัฒนาชุมชน, เจ้าหน้าที่เยาวชน",
    fr: "assistant social, éducateur spécialisé, travailleur social, animateur social",
    es: "trabajador social, educador social",
    work: {
      en: "social work, youth work, social care",
      de: "Soziale Arbeit, Sozialpädagogik, Sozialarbeit",
      th: "สังคมสงเคราะห์, สังคมสงเคราะห์ศาสตร์",
    },
    kinds: ["children, child, family, families, young people, youth, Kinder, Jugend, Familie, เด็ก, เยาวชน, ครอบครัว"],
    near: ["support worker", "counsellor", "early years educator"],
    shows: ["Social work"],
  },
  "youth worker": {
    en: `
      youth club leader, holiday camp leader, camp counselor, camp counsellor, camp leader, scout leader,
      summer camp counselor, playscheme worker`,
    de: `
      Jugendleiter, Ferienbetreuer, Freizeitbetreuer, Kinderbetreuer, Jugendgruppenleiter, Feriencampbetreuer,
      OGS-Betreuer, Hortbetreuer, Pfadfinderleiter`,
    th: "พี่เลี้ยงค่าย, ครูพี่เลี้ยงค่าย",
    fr: "animateur jeunesse, animateur BAFA",
    es: "monitor de tiempo libre",
    near: ["social worker", "nanny"],
    shows: ["Youth work"],
  },
  "support worker": {
    en: `
      support worker, mental health support worker, disability support worker, learning disability support worker,
      social care worker, residential support worker, mental health worker, community support worker,
      recovery worker, disability worker, direct support professional, supported living worker`,
    de: `
      Heilerziehungspflegehelfer, Assistenzkraft, Behindertenbetreuer, Betreuer Behindertenhilfe,
      Gruppenleiter Werkstatt, Alltagsassistent, Wohngruppenbetreuer, Arbeitserzieher,
      Fachkraft für Arbeits- und Berufsförderung, Heilerziehungspfleger`,
    th: "ผู้ดูแลคนพิการ, ผู้ช่วยคนพิการ",
    fr: "accompagnant éducatif et social",
    es: "monitor de discapacidad, integrador social",
  },
  counsellor: {
    en: `
      counsellor, counselor, family therapist, marriage counsellor, mental health counselor,
      mental health counsellor, rehabilitation counselor, bereavement counsellor, relationship counsellor,
      substance abuse counselor, family counsellor, helpline volunteer, addiction counsellor`,
    de: `
      Familientherapeut, Lebensberater, Eheberater, Familienberater, Paartherapeut, Psychologischer Berater,
      Seelsorger, Telefonseelsorger, Traumatherapeut, Beratungsfachkraft, Suchtberater`,
    th: "ผู้ให้คำปรึกษา, นักให้คำปรึกษา",
    fr: "conseiller conjugal",
    es: "orientador",
    work: { en: "counselling, counseling" },
    near: ["support worker"],
    shows: ["Counselling"],
  },
  "art therapist": {
    en: "art therapist, music therapist, play therapist, drama therapist, dance therapist",
    de: "Kunsttherapeut, Musiktherapeut, Spieltherapeut, Tanztherapeut, Theatertherapeut",
    th: "นักศิลปะบำบัด, นักดนตรีบำบัด",
    fr: "art-thérapeute, musicothérapeute",
    es: "musicoterapeuta, arteterapeuta",
    near: ["counsellor", "occupational therapist"],
  },
  "welfare adviser": {
    en: `
      debt adviser, debt advisor, welfare rights adviser, advice worker, benefits adviser, housing adviser,
      citizens advice adviser, money adviser`,
    de: "Schuldnerberater, Sozialrechtsberater, Mieterberater",
    th: "ที่ปรึกษาหนี้สิน",
    fr: "conseiller social",
    es: "asesor social",
    near: ["social worker", "counsellor"],
  },
  "charity worker": {
    en: `
      charity worker, fundraiser, fundraising manager, volunteer coordinator, volunteer manager, NGO worker,
      aid worker, humanitarian worker, charity manager, charity shop manager, humanitarian officer,
      fundraising officer, charity shop volunteer, development worker, field officer, human rights officer,
      donor relations manager, community organiser, community organizer, campaigner, activist,
      corporate social responsibility manager, monitoring and evaluation officer, fund raiser`,
    de: `
      Fundraiser, Ehrenamtskoordinator, Entwicklungshelfer, Freiwilligenkoordinator,
      Referent Entwicklungszusammenarbeit, Spendenwerber, Katastrophenhelfer, Kampagnenreferent, CSR-Manager,
      Stiftungsreferent, Aktivist, Fundraising-Manager`,
    th: "เจ้าหน้าที่มูลนิธิ, เจ้าหน้าที่ระดมทุน, เจ้าหน้าที่เอ็นจีโอ, เจ้าหน้าที่โครงการพัฒนา",
    fr: "collecteur de fonds, travailleur humanitaire",
    es: "captador de fondos, cooperante, trabajador humanitario",
    work: { en: "fundraising, development cooperation, charity", de: "Fundraising, Entwicklungszusammenarbeit" },
    near: ["social worker", "event manager"],
    shows: ["Fundraising"],
  },
};
