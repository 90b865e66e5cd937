/*
 * Holds the job titles and attributes of driving trades as static rows, from lorries and parcels
 * to trams and trains. Data flows one way: a caller picks a row by its key, reads the titles for a
 * language, and may follow the `near` names to further rows. Flags are written only where they are
 * true, so a missing flag reads as undefined rather than false. The rows share no mutable state
 * and need no set-up call beyond importing the module.
 */
import type { TradeRow } from "../trade";

/**
 * Broad titles sit in one row on purpose of lookup: plain "driver", "Fahrer" and "พนักงานขับรถ"
 * belong to "delivery driver". The Thai one is also the beginning of "พนักงานขับรถบรรทุก" under
 * "truck driver" and "พนักงานขับรถโดยสาร" under "bus driver", so a prefix test would confuse rows
 * that whole-title comparison keeps apart. "delivery driver" is the one row with `untrained` and
 * the one without `licensed`. Following `near` can run truck, delivery, taxi, bus, train and then
 * stop, because "train driver" has no `near`; code reading that field must accept its absence.
 */
export const DRIVING: Readonly<Record<string, TradeRow>> = {
  "truck driver": {
    en: `
      truck driver, HGV driver, lorry driver, LGV driver, heavy goods driver, tanker driver, trucker, CDL driver,
      refuse truck driver, haulage driver, class driver, HGV`,
    de: "Berufskraftfahrer, Kraftfahrer, Lkw-Fahrer, Fernfahrer, Fernkraftfahrer, Tankwagenfahrer, Müllwagenfahrer",
    th: "พนักงานขับรถบรรทุก, คนขับรถบรรทุก, พนักงานขับรถเทรลเลอร์, พนักงานขับรถหัวลาก, พนักงานขับรถสิบล้อ",
    fr: "chauffeur routier, chauffeur poids lourd",
    es: "camionero, conductor de camión",
    near: ["delivery driver", "bus driver", "machine driver"],
    licensed: true,
    shows: ["HGV driving"],
  },
  "delivery driver": {
    untrained: true,
    en: `
      delivery driver, van driver, courier, parcel driver, multi-drop driver, driver, dispatch rider,
      delivery rider, food delivery rider, motorcycle courier, bike courier, delivery person, driver's mate`,
    de: `
      Auslieferungsfahrer, Fahrer, Lieferfahrer, Kurierfahrer, Paketzusteller, Paketbote, Zusteller, Kurier,
      Fahrradkurier, Transporterfahrer, Beifahrer`,
    th: `
      พนักงานขับรถส่งของ, พนักงานขับรถ, พนักงานส่งของ, พนักงานส่งเอกสาร, แมสเซ็นเจอร์, ไรเดอร์,
      พนักงานขับรถส่งสินค้า, คนขับรถ`,
    fr: "chauffeur-livreur, livreur, coursier",
    es: "repartidor, mensajero",
    near: ["taxi driver", "warehouse worker", "postal worker"],
    shows: ["Van driving"],
  },
  "taxi driver": {
    en: `
      taxi driver, cab driver, private hire driver, chauffeur, minicab driver, Uber driver, personal driver,
      tuk-tuk driver`,
    de: "Taxifahrer, Chauffeur, Mietwagenfahrer, Personenfahrer, Krankenfahrer",
    th: "คนขับแท็กซี่, พนักงานขับรถผู้บริหาร, คนขับแกร็บ, พนักงานขับรถส่วนกลาง, โชเฟอร์",
    fr: "chauffeur de taxi, chauffeur VTC",
    es: "taxista, chófer",
    near: ["bus driver"],
    licensed: true,
    shows: ["Taxi driving"],
  },
  "bus driver": {
    en: "bus driver, coach driver, school bus driver, minibus driver, bus operator, trolleybus driver",
    de: `
      Busfahrer, Omnibusfahrer, Reisebusfahrer, Schulbusfahrer, Linienbusfahrer,
      Fachkraft im Fahrbetrieb`,
    th: "พนักงานขับรถโดยสาร, คนขับรถเมล์, พนักงานขับรถบัส, พนักงานขับรถตู้",
    fr: "chauffeur de bus, conducteur de bus",
    es: "conductor de autobús",
    near: ["train driver"],
    licensed: true,
    shows: ["Bus driving"],
  },
  "tram driver": {
    en: "tram driver, streetcar operator, light rail operator",
    de: "Straßenbahnfahrer, Tramfahrer, Stadtbahnfahrer",
    th: "พนักงานขับรถราง, คนขับรถราง",
    fr: "conducteur de tramway",
    es: "conductor de tranvía",
    near: ["bus driver", "train driver"],
    licensed: true,
  },
  "train driver": {
    en: `
      train driver, locomotive driver, locomotive engineer, metro driver, shunter, signaller, signalman,
      train dispatcher`,
    de: `
      Lokführer, Triebfahrzeugführer, U-Bahn-Fahrer, Zugführer, Rangierer, Fahrdienstleiter, Rangierbegleiter,
      Wagenmeister, Eisenbahner im Betriebsdienst, Eisenbahner`,
    th: "พนักงานขับรถไฟ, พนักงานขับรถไฟฟ้า, นายสถานี",
    fr: "conducteur de train",
    es: "maquinista de tren",
    licensed: true,
    shows: ["Train driving"],
  },
};
