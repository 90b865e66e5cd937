/*
 * Covers hair, wig, beauty, make-up and foot care trades as a constant lookup table from an
 * English key to titles in several languages. Optional entries refine a row: related trades, a
 * field of work, a licence flag, display labels, and word groups that mark a narrower kind within
 * the trade. Readers have to allow for any of these being absent, since the wig maker row has
 * neither French nor Spanish titles.
 */
import type { TradeRow } from "../trade";

/**
 * One kinds string is one group and mixes languages, so barber, Barbier and บาร์เบอร์ stand
 * together. Its words are not all titles: "Herrensalon" is in kinds but not in the de list, so
 * adding a word to one does not add it to the other. The near links form a ring, hairdresser to
 * beautician to make-up artist and back to hairdresser, so code that follows them step by step
 * must remember the rows it has visited.
 */
export const BEAUTY: Readonly<Record<string, TradeRow>> = {
  hairdresser: {
    en: `
      hairdresser, hair stylist, hairstylist, barber, salon manager, hair colourist, hair technician,
      apprentice hairdresser, stylist, salon stylist, salon assistant, salon owner, junior stylist, colourist, master barber,
      beauty salon manager, hair salon manager`,
    de: `
      Friseur, Friseurmeister, Barbier, Frisör, Salonleiter, Haarstylist, Coiffeur, Topstylist,
      Barber`,
    th: "ช่างตัดผม, ช่างทำผม, ช่างเสริมสวย, ผู้ช่วยช่างทำผม, เจ้าของร้านเสริมสวย, บาร์เบอร์, ผู้จัดการร้านทำผม",
    fr: "coiffeur, barbier",
    es: "peluquero, barbero",
    work: { en: "hairdressing" },
    kinds: ["barber, Barbier, Herrenfriseur, Herrensalon, บาร์เบอร์, ตัดผมชาย"],
    near: ["beautician"],
    shows: ["Hairdressing"],
  },
  "wig maker": {
    en: "wig maker, wigmaker, wig technician, wig supervisor, wig stylist, head of wigs",
    de: "Perückenmacher, Perückenknüpfer",
    th: "ช่างทำวิก, ช่างทำวิกผม",
    near: ["hairdresser", "make-up artist"],
  },
  beautician: {
    en: `
      beautician, beauty therapist, nail technician, aesthetician, esthetician, manicurist, spa manager,
      cosmetologist, eyelash technician, lash technician, pedicurist, spa attendant, waxing specialist,
      skin therapist, tanning salon assistant, brow artist, skincare specialist, nail artist, lash artist,
      spa receptionist`,
    de: `
      Kosmetiker, Nageldesigner, Spa-Manager, Wimpernstylist, Kosmetologe, Fachkosmetiker, Nagelmodellist,
      Naildesigner`,
    th: "ช่างเสริมความงาม, ช่างทำเล็บ, ผู้จัดการสปา, พนักงานคลินิกเสริมความงาม, ช่างต่อขนตา, ช่างสักคิ้ว",
    fr: "esthéticien, prothésiste ongulaire",
    es: "esteticista, manicurista",
    work: { en: "beauty therapy, cosmetology, beauty", de: "Kosmetik", th: "เสริมความงาม, ความงาม" },
    near: ["shop assistant", "make-up artist"],
    shows: ["Beauty treatments"],
  },
  "make-up artist": {
    en: "make-up artist, makeup artist, bridal make-up artist",
    de: "Visagist, Maskenbildner, Make-up-Artist",
    th: "ช่างแต่งหน้า, เมคอัพอาร์ทิสต์",
    fr: "maquilleur",
    es: "maquillador",
    near: ["hairdresser"],
    shows: ["Make-up"],
  },
  podiatrist: {
    en: "podiatrist, chiropodist, foot care specialist, foot health practitioner",
    de: "Podologe, Fußpfleger, Medizinischer Fußpfleger",
    th: "นักบำบัดเท้า",
    fr: "pédicure-podologue, podologue",
    es: "podólogo",
    near: ["beautician"],
    licensed: true,
    shows: ["Podiatry"],
  },
};
