/*
 * Holds the wording and figures for security guard job adverts as constant data, with no logic of
 * its own. The content sits on two levels: each area carries the opening, duties and extra skill
 * of one kind of post, while the shared texts carry the titles, general duties and requirements
 * that fit all of them. Both levels use the same language keys, en, de and th, so an area can be
 * paired with the shared texts in any of the three. The import is type-only: it lets the compiler
 * check the literal and leaves nothing to load at run time.
 */
import type { Role } from "../role";

/**
 * Shift times belong in the areas, because the shared duties have to hold for nights and days
 * alike; a line such as "Days only" in the shared texts would contradict the night post. The
 * languages are not literal translations: the English night post is on an industrial estate, the
 * Thai one in a factory from 19.00 to 7.00, so a detail changed in one need not change in the
 * others. Area skills may repeat role skills: Nights adds nothing to the four above it, while
 * Event security brings the third area to five distinct ones. Titles exist just for Junior and
 * Lead, in every language.
 */
export const SECURITY: readonly Role[] = [
  {
    employers: ["securityFirm"],
    pay: 36,
    untrained: true,
    skills: ["Security guarding", "Access control", "CCTV monitoring", "First aid"],
    areas: [
      {
        skills: ["Security guarding"],
        en: {
          name: "Nights",
          opening: "A quiet industrial estate, a warm gatehouse, and a round every two hours with a torch.",
          tasks: [
            "Patrol the site on night shifts and check doors and windows",
            "Raise the alarm before you play the hero",
          ],
        },
        de: {
          name: "Nachtdienst",
          opening: "Ein ruhiges Werksgelände, eine warme Pforte und alle zwei Stunden eine Runde mit der Taschenlampe.",
          tasks: ["Kontrollgänge in der Nachtschicht", "Alarmverfolgung und Verständigung der Polizei"],
        },
        th: {
          name: "กะกลางคืน",
          opening: "ประจำโรงงาน กะกลางคืน 19.00 ถึง 7.00 น. มีหอพักให้ฟรี",
          tasks: ["เดินตรวจพื้นที่ทุก 2 ชั่วโมงในกะกลางคืน", "บันทึกเหตุการณ์และแจ้งหัวหน้าชุดทันที"],
        },
      },
      {
        skills: ["Access control"],
        en: {
          name: "Day Shifts",
          opening:
            "Six hundred people pass your desk each morning, and after a month you know most of them. Days only.",
          tasks: ["Welcome visitors, hand out passes and answer the phone", "Watch the cameras and the car park"],
        },
        de: {
          name: "Tagdienst",
          opening: "600 Menschen gehen morgens an Ihnen vorbei; nach einem Monat kennen Sie die meisten. Nur tagsüber.",
          tasks: ["Anmeldung von Besuchern und Ausgabe der Ausweise", "Überwachung von Kameras und Parkplatz"],
        },
        th: {
          name: "กะกลางวัน",
          opening: "ประจำหมู่บ้าน กะกลางวัน 7.00 ถึง 19.00 น. หยุดสัปดาห์ละ 1 วัน",
          tasks: ["แลกบัตรและตรวจรถเข้าออก", "อำนวยความสะดวกให้ลูกบ้าน"],
        },
      },
      {
        skills: ["Event security"],
        en: {
          name: "Shops and Events",
          opening: "A department store during the week, a concert hall on Saturdays, and calm words in both.",
          tasks: ["Be visible, friendly and hard to provoke", "Check bags at the door on event evenings"],
        },
        de: {
          name: "Handel und Veranstaltungen",
          opening: "Unter der Woche ein Kaufhaus, samstags eine Konzerthalle und in beiden hilft ein ruhiges Wort.",
          tasks: ["Präsenz im Verkaufsraum", "Einlasskontrolle an Veranstaltungsabenden"],
        },
        th: {
          name: "ห้างสรรพสินค้า",
          opening: "ประจำห้างสรรพสินค้าในร่ม ติดแอร์ เปลี่ยนกะทุก 15 วัน",
          tasks: ["ดูแลความเรียบร้อยภายในห้าง", "ช่วยเหลือลูกค้าและเด็กพลัดหลง"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Security Guard", Lead: "Security Supervisor" },
        field: "security",
        tasks: [
          "Write down what happened, when and who was there",
          "Know the escape routes and the assembly point",
          "Hand over to the next shift face to face",
          "Help people who are lost, locked out or unwell",
        ],
        leading: ["Plan the rota for 24 guards and visit every site each week"],
        needs: ["A clean record", "A guard's licence, or we pay for the course", "Calm when others are loud"],
      },
      de: {
        titles: { Junior: "Sicherheitsmitarbeiter", Lead: "Schichtleiter Sicherheitsdienst" },
        field: "im Sicherheitsdienst",
        tasks: [
          "Führen des Wachbuchs",
          "Kenntnis der Fluchtwege und Brandmelder",
          "Übergabe an die nächste Schicht",
          "Hilfe bei Notfällen",
        ],
        leading: ["Dienstplanung für 24 Mitarbeitende"],
        needs: [
          "Unterrichtung nach § 34a, die Kosten übernehmen wir",
          "Einwandfreies Führungszeugnis",
          "Ruhiges Auftreten",
        ],
      },
      th: {
        titles: { Junior: "พนักงานรักษาความปลอดภัย", Lead: "หัวหน้าชุดรักษาความปลอดภัย" },
        field: "งานรักษาความปลอดภัย",
        tasks: ["รักษาทรัพย์สินและความปลอดภัยในพื้นที่", "ส่งมอบงานให้กะถัดไป", "ดูกล้องวงจรปิด"],
        leading: ["จัดเวรและตรวจจุดประจำวัน"],
        needs: ["อายุ 18 ปีขึ้นไป ไม่มีประวัติอาชญากรรม", "จบ ม.3 ขึ้นไป มีอบรม รปภ. ให้", "ร่างกายแข็งแรง"],
      },
    },
  },
];
