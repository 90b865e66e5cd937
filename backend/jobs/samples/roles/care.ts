/*
 * Supplies job-advert content for healthcare work as one constant array, with no functions and
 * nothing computed. An entry joins facts that hold in any language, such as employer kinds, a pay
 * figure and skill names, to wording kept per language. That wording sits at two levels: the
 * role's own texts give titles, general tasks and requirements, while its areas add a workplace
 * with an opening and more specific tasks. A complete advert therefore needs both levels read in
 * the same language. The import is type-only, so it is erased at compile time and loads nothing at
 * runtime.
 */
import type { Role } from "../role";

/**
 * Language coverage differs by area, so choose an area that has the wanted language: Thai nursing
 * has intensive care, emergency and children's areas, but no dialysis. Each area language also
 * needs a block in its role's texts; French appears in both places for nursing. Where an area has
 * `at`, its values come from that role's employers, so Thai pharmacy exists only for "pharmacy".
 * Titles may omit levels, though Mid is always present, and `leading` can be empty. Role and area
 * skills overlap: nursing's seven plus emergency's two make nine entries but eight distinct,
 * because "Basic life support" repeats. `readonly` binds only at compile time.
 */
export const CARE: readonly Role[] = [
  {
    employers: ["hospital"],
    pay: 46,
    skills: [
      "Patient care",
      "Medication administration",
      "Vital signs monitoring",
      "Care documentation",
      "Shift handover",
      "Infection control",
      "Basic life support",
    ],
    areas: [
      {
        skills: ["Intensive care", "Mechanical ventilation", "Advanced life support"],
        en: {
          name: "Intensive Care",
          opening:
            "Our 14-bed mixed intensive care unit takes surgical and medical patients, and one nurse looks after two of them.",
          tasks: [
            "Look after ventilated patients and adjust settings with the intensivist on duty",
            "Run continuous renal replacement therapy after an in-house course",
          ],
        },
        de: {
          name: "Intensivstation",
          opening:
            "Unsere interdisziplinäre Intensivstation hat 14 Betten; tagsüber versorgt eine Pflegekraft zwei Patienten.",
          tasks: [
            "Überwachung und Pflege beatmeter Patienten in enger Abstimmung mit dem Intensivmediziner",
            "Weaning nach gemeinsam erarbeitetem Plan",
          ],
        },
        th: {
          name: "หอผู้ป่วยวิกฤต",
          opening: "หอผู้ป่วยวิกฤตของเรามี 12 เตียง พยาบาลหนึ่งคนดูแลผู้ป่วยไม่เกินสองราย",
          tasks: ["ดูแลผู้ป่วยที่ใช้เครื่องช่วยหายใจร่วมกับแพทย์เวร", "เฝ้าระวังและบันทึกสัญญาณชีพอย่างต่อเนื่อง"],
        },
        es: {
          name: "Cuidados Intensivos",
          opening: "La unidad de cuidados intensivos tiene 12 camas y cada enfermera atiende a dos pacientes.",
          tasks: [
            "Atender a pacientes con ventilación mecánica junto al médico de guardia",
            "Registrar constantes y balances en la historia clínica electrónica",
          ],
        },
      },
      {
        skills: ["Emergency care", "Basic life support"],
        en: {
          name: "Emergency Department",
          opening:
            "Around 140 people come through our emergency department on a normal day; triage follows the Manchester system.",
          tasks: [
            "Triage arrivals within ten minutes and start the first measures",
            "Assist with resuscitation, plaster casts and minor procedures",
          ],
        },
        de: {
          name: "Zentrale Notaufnahme",
          opening:
            "In unserer Notaufnahme versorgen wir rund 38.000 Menschen im Jahr, von der Schnittwunde bis zum Schlaganfall.",
          tasks: [
            "Ersteinschätzung nach dem Manchester-Triage-System",
            "Assistenz im Schockraum und bei kleinen Eingriffen",
          ],
        },
        th: {
          name: "แผนกอุบัติเหตุและฉุกเฉิน",
          opening: "แผนกฉุกเฉินของเรารับผู้ป่วยเฉลี่ยวันละ 90 ราย ตลอด 24 ชั่วโมง",
          tasks: ["คัดกรองผู้ป่วยตามระดับความเร่งด่วน", "ช่วยแพทย์ทำหัตถการและช่วยฟื้นคืนชีพ"],
        },
      },
      {
        skills: ["Dialysis", "Patient care"],
        en: {
          name: "Dialysis",
          opening: "The dialysis centre runs 22 stations in two shifts, Monday to Saturday, with no night work.",
          tasks: [
            "Connect, monitor and disconnect patients during haemodialysis",
            "Care for fistulas and catheters and train people for home dialysis",
          ],
        },
        de: {
          name: "Dialyse",
          opening:
            "Unser Dialysezentrum arbeitet mit 24 Plätzen in zwei Schichten. Nachtdienste und Sonntage gibt es hier nicht.",
          tasks: [
            "An- und Abschließen der Patienten, Überwachung der Behandlung",
            "Shuntpflege und Schulung für die Heimdialyse",
          ],
        },
      },
      {
        skills: ["Operating theatre nursing", "Infection control"],
        en: {
          name: "Operating Theatres",
          opening:
            "Six theatres, mostly orthopaedics and general surgery, and a team that sets up the next case while the last one closes.",
          tasks: [
            "Scrub for planned and emergency operations",
            "Prepare instruments and complete the surgical safety checklist",
          ],
        },
        de: {
          name: "OP",
          opening:
            "In unseren fünf Sälen operieren Orthopädie, Allgemein- und Gefäßchirurgie, geplant und im Bereitschaftsdienst.",
          tasks: [
            "Instrumentieren und Springertätigkeit bei allen Eingriffen",
            "Vor- und Nachbereitung der Säle nach Hygieneplan",
          ],
        },
      },
      {
        skills: ["Paediatric nursing"],
        en: {
          name: "Children's Ward",
          opening:
            "Our children's ward has 18 beds, a playroom that is really used, and parents who may stay the night.",
          tasks: [
            "Care for children from newborns to sixteen-year-olds together with their parents",
            "Explain treatments in words a child understands",
          ],
        },
        th: {
          name: "แผนกกุมารเวชกรรม",
          opening: "หอผู้ป่วยเด็ก 20 เตียง ดูแลตั้งแต่ทารกแรกเกิดถึงอายุ 15 ปี โดยให้ผู้ปกครองพักเฝ้าได้",
          tasks: ["ให้การพยาบาลเด็กและให้คำแนะนำผู้ปกครอง", "คำนวณและบริหารยาตามน้ำหนักเด็ก"],
        },
        fr: {
          name: "pédiatrie",
          opening:
            "Le service de pédiatrie accueille 20 enfants, de la naissance à 16 ans, et leurs parents peuvent rester la nuit.",
          tasks: ["Prendre en charge les enfants avec leurs parents", "Expliquer les soins avec des mots simples"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Newly Qualified Nurse",
          Mid: "Registered Nurse",
          Senior: "Senior Staff Nurse",
          Lead: "Ward Manager",
        },
        field: "nursing",
        tasks: [
          "Plan, give and document care for your group of patients",
          "Administer medication and infusions as prescribed",
          "Notice when somebody's condition changes and act before it becomes an emergency",
          "Prepare patients for examinations and bring them back safely",
          "Talk relatives through what happens next",
          "Hand over at the bedside at the end of each shift",
        ],
        leading: [
          "Coordinate the shift and allocate patients according to need and experience",
          "Guide students and new colleagues through their first months",
          "Write the rota six weeks ahead",
        ],
        needs: [
          "Current registration with the nursing council of the country you will work in",
          "Completed nursing diploma or bachelor's degree in nursing",
          "Readiness to work shifts, including every second weekend",
          "A calm manner with frightened people",
        ],
      },
      de: {
        titles: {
          Junior: "Pflegefachkraft, Berufseinstieg",
          Mid: "Pflegefachkraft",
          Senior: "Pflegefachkraft mit Fachweiterbildung",
          Lead: "Stationsleitung",
        },
        field: "in der Pflege",
        tasks: [
          "Ganzheitliche Pflege und Betreuung Ihrer Patientengruppe",
          "Vorbereitung und Verabreichung von Medikamenten und Infusionen",
          "Wundversorgung nach ärztlicher Anordnung",
          "Vorbereitung und Begleitung von Untersuchungen",
          "Pflegedokumentation am mobilen Arbeitsplatz",
          "Übergabe am Patientenbett",
        ],
        leading: [
          "Koordination der Schicht und Einteilung des Teams",
          "Praxisanleitung von Auszubildenden und neuen Kolleginnen und Kollegen",
          "Dienstplanung mit sechs Wochen Vorlauf",
        ],
        needs: [
          "Abgeschlossene Ausbildung als Pflegefachfrau, Pflegefachmann oder Gesundheits- und Krankenpfleger",
          "Bereitschaft zum Schichtdienst",
          "Ein ruhiger, zugewandter Umgang mit Patienten und Angehörigen",
        ],
      },
      th: {
        titles: { Junior: "พยาบาลวิชาชีพ (จบใหม่)", Mid: "พยาบาลวิชาชีพ", Senior: "พยาบาลวิชาชีพอาวุโส", Lead: "หัวหน้าหอผู้ป่วย" },
        field: "การพยาบาล",
        tasks: [
          "วางแผนและให้การพยาบาลผู้ป่วยในความรับผิดชอบ",
          "บริหารยาและสารน้ำตามแผนการรักษา",
          "ทำแผลและดูแลสายระบายต่าง ๆ",
          "บันทึกทางการพยาบาลให้ครบถ้วนและส่งเวรข้างเตียง",
          "ให้คำแนะนำผู้ป่วยและญาติก่อนกลับบ้าน",
        ],
        leading: ["มอบหมายงานและดูแลคุณภาพการพยาบาลในเวร", "จัดตารางเวรและสอนงานพยาบาลใหม่"],
        needs: ["วุฒิปริญญาตรี พยาบาลศาสตร์", "มีใบอนุญาตประกอบวิชาชีพการพยาบาลที่ยังไม่หมดอายุ", "สามารถเข้าเวรเช้า บ่าย ดึกได้"],
      },
      fr: {
        titles: { Mid: "Infirmier diplômé d'État (H/F)", Lead: "Cadre de santé (H/F)" },
        field: "en soins infirmiers",
        tasks: [
          "Assurer les soins et la surveillance des patients du secteur",
          "Préparer et administrer les traitements prescrits",
          "Tenir à jour le dossier de soins",
          "Informer les familles et préparer la sortie",
        ],
        leading: ["Organiser les plannings et encadrer l'équipe"],
        needs: ["Diplôme d'État d'infirmier", "Inscription à l'ordre national", "Disponibilité un week-end sur deux"],
      },
      es: {
        titles: { Mid: "Enfermero/a", Lead: "Supervisor/a de enfermería" },
        field: "en enfermería",
        tasks: [
          "Planificar y prestar los cuidados a los pacientes asignados",
          "Preparar y administrar la medicación prescrita",
          "Informar a las familias y preparar el alta",
          "Transmitir el turno junto a la cama del paciente",
        ],
        leading: ["Organizar los turnos y acompañar al equipo"],
        needs: ["Grado en Enfermería y colegiación vigente", "Disponibilidad para turnos rotativos"],
      },
    },
  },
  {
    employers: ["careHome"],
    pay: 36,
    skills: ["Elderly care", "Personal care", "Moving and handling", "Care documentation", "Care planning"],
    areas: [
      {
        skills: ["Dementia care"],
        en: {
          name: "Dementia Unit",
          opening:
            "Twelve residents living with dementia share a house with its own kitchen and a garden nobody can get lost in.",
          tasks: [
            "Keep the day's rhythm familiar: cooking together, laundry, a walk after lunch",
            "Work from each resident's life story when something upsets them",
          ],
        },
        de: {
          name: "Wohnbereich Demenz",
          opening:
            "In unserer Hausgemeinschaft leben zwölf Menschen mit Demenz; gekocht wird gemeinsam, und der Garten ist immer offen.",
          tasks: [
            "Gestaltung eines vertrauten Tagesablaufs",
            "Biografiearbeit und einfühlsame Begleitung in unruhigen Momenten",
          ],
        },
      },
      {
        skills: ["Palliative care"],
        en: {
          name: "",
          opening:
            "Some of our residents have lived here for ten years, and many stay until the end. We take both seriously.",
          tasks: ["Support residents and families in the last weeks of life", "Work with the visiting palliative team"],
        },
        de: {
          name: "",
          opening:
            "Viele unserer Bewohnerinnen und Bewohner sind seit Jahren hier zu Hause. Wir begleiten sie bis zuletzt.",
          tasks: ["Begleitung in der letzten Lebensphase", "Zusammenarbeit mit dem ambulanten Palliativdienst"],
        },
        th: {
          name: "",
          opening: "ศูนย์ดูแลผู้สูงอายุของเรารับผู้พัก 40 ท่าน บรรยากาศเหมือนบ้าน มีสวนและครัวของตัวเอง",
          tasks: ["ดูแลผู้สูงอายุระยะท้ายร่วมกับทีมพยาบาล", "พาทำกิจกรรมและออกกำลังกายเบา ๆ"],
        },
      },
      {
        skills: ["Treatment care", "Wound care"],
        en: {
          name: "Home Visits",
          opening:
            "You visit eight to ten people a day in their own homes; the route is planned around them, not around the car.",
          tasks: ["Help clients wash, dress and take their medicine", "Change dressings and check blood sugar"],
        },
        de: {
          name: "ambulanter Dienst",
          opening:
            "Sie besuchen acht bis zehn Menschen am Tag in ihrem Zuhause. Die Tour liegt in einem Stadtteil, das Auto stellen wir.",
          tasks: [
            "Grund- und Behandlungspflege nach Tourenplan",
            "Beratung der Angehörigen zu Hilfsmitteln und Pflegegraden",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Care Assistant", Senior: "Senior Care Assistant", Lead: "Care Home Deputy Manager" },
        field: "care for older people",
        tasks: [
          "Help residents wash, dress, eat and move as independently as they can",
          "Write down what changed today, in two clear sentences",
          "Take part in monthly care plan reviews",
          "Offer company: a game of cards counts as work here",
          "Use the hoist and transfer aids safely",
        ],
        leading: ["Lead the shift and check the medication round", "Speak with families about changes in care"],
        needs: [
          "A care certificate, or the will to earn one in your first year with us",
          "Patience, and a back that knows how to lift",
          "Early and late shifts; nights only if you like them",
        ],
      },
      de: {
        titles: { Junior: "Pflegehelfer", Mid: "Altenpfleger", Lead: "Wohnbereichsleitung" },
        field: "in der Altenpflege",
        tasks: [
          "Unterstützung bei Körperpflege, Mahlzeiten und Bewegung",
          "Dokumentation am Tablet, kurz und verständlich",
          "Mitwirkung an der Pflegeplanung",
          "Gespräche, Spaziergänge, Kartenspielen: Zeit gehört zur Pflege",
        ],
        leading: ["Leitung des Wohnbereichs mit 12 Mitarbeitenden", "Pflegevisiten und Gespräche mit Angehörigen"],
        needs: [
          "Ausbildung in der Pflege oder Pflegebasiskurs",
          "Freude am Umgang mit alten Menschen",
          "Führerschein Klasse B von Vorteil",
        ],
      },
      th: {
        titles: { Junior: "ผู้ช่วยพยาบาลดูแลผู้สูงอายุ", Mid: "ผู้ดูแลผู้สูงอายุอาวุโส" },
        field: "การดูแลผู้สูงอายุ",
        tasks: [
          "ช่วยเหลือกิจวัตรประจำวัน เช่น อาบน้ำ แต่งตัว และรับประทานอาหาร",
          "วัดสัญญาณชีพและจดบันทึกทุกวัน",
          "ช่วยเคลื่อนย้ายและพลิกตัวอย่างถูกวิธี",
          "แจ้งพยาบาลทันทีเมื่ออาการเปลี่ยนแปลง",
        ],
        leading: ["ดูแลและสอนงานผู้ช่วยใหม่"],
        needs: ["ผ่านหลักสูตรผู้ช่วยพยาบาลหรือดูแลผู้สูงอายุ", "ใจเย็น รักงานบริการ", "เข้าเวรได้ มีที่พักให้"],
      },
    },
  },
  {
    employers: ["practice", "hospital"],
    pay: 44,
    skills: ["Physiotherapy", "Manual therapy", "Exercise therapy", "Rehabilitation"],
    areas: [
      {
        at: ["hospital", "practice"],
        skills: ["Rehabilitation"],
        en: {
          name: "Neurology",
          opening:
            "Most of our patients are learning to walk or grip again after a stroke, and we have an hour for each of them.",
          tasks: [
            "Assess gait, balance and hand function and set goals with the patient",
            "Use treadmill and robot-assisted training",
          ],
        },
        de: {
          name: "Neurologie",
          opening:
            "Die meisten unserer Patienten lernen nach einem Schlaganfall wieder gehen und greifen. Für jede Behandlung planen wir 60 Minuten.",
          tasks: ["Gangschule und Gleichgewichtstraining", "Behandlung nach Bobath oder PNF"],
        },
      },
      {
        at: ["practice"],
        skills: ["Exercise therapy", "Manual therapy"],
        en: {
          name: "Sports and Orthopaedics",
          opening:
            "Runners, footballers and people with new knees: our training floor is full from seven in the morning.",
          tasks: [
            "Treat patients after joint replacement and ligament repair",
            "Build training plans that people keep doing at home",
          ],
        },
        de: {
          name: "Orthopädie und Sport",
          opening:
            "Von der frisch operierten Schulter bis zur Marathonvorbereitung: Bei uns wird viel trainiert und wenig abgewartet.",
          tasks: ["Nachbehandlung nach Gelenkersatz und Kreuzbandoperationen", "Aufbau von Trainingsplänen an Geräten"],
        },
        th: {
          name: "ออร์โธปิดิกส์และกีฬา",
          opening: "คลินิกของเราดูแลทั้งนักกีฬาและผู้ป่วยหลังผ่าตัดข้อเข่า นัดละ 45 นาที",
          tasks: ["ฟื้นฟูผู้ป่วยหลังผ่าตัดเปลี่ยนข้อ", "ออกแบบโปรแกรมออกกำลังกายเฉพาะบุคคล"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Junior Physiotherapist", Mid: "Physiotherapist", Senior: "Senior Physiotherapist" },
        field: "physiotherapy",
        tasks: [
          "Examine new patients and agree on a treatment plan",
          "Treat one patient at a time, 30 to 45 minutes each",
          "Teach exercises and check that they are done right",
          "Write short reports to the referring doctor",
        ],
        leading: ["Supervise students and run the monthly case evening"],
        needs: [
          "Degree or state examination in physiotherapy and a licence to practise",
          "Hands-on experience with manual techniques",
          "Interest in further courses, which we pay for",
        ],
      },
      de: {
        titles: { Mid: "Physiotherapeut", Senior: "Leitender Physiotherapeut" },
        field: "in der Physiotherapie",
        tasks: [
          "Befundung und Behandlungsplanung",
          "Einzelbehandlungen im 30-Minuten-Takt",
          "Anleitung zum Eigentraining",
          "Therapieberichte an die verordnenden Ärzte",
        ],
        leading: ["Fachliche Begleitung des Teams und interne Fortbildungen"],
        needs: [
          "Staatliche Anerkennung als Physiotherapeut",
          "Zertifikat Manuelle Therapie oder Interesse daran",
          "Freude an aktiver Therapie",
        ],
      },
      th: {
        titles: { Junior: "นักกายภาพบำบัด (จบใหม่)", Mid: "นักกายภาพบำบัด" },
        field: "กายภาพบำบัด",
        tasks: ["ตรวจประเมินและวางแผนการรักษา", "ให้การรักษาแบบตัวต่อตัว", "สอนท่าบริหารและติดตามผล"],
        leading: ["เป็นพี่เลี้ยงนักกายภาพรุ่นใหม่"],
        needs: ["วุฒิปริญญาตรีกายภาพบำบัด", "มีใบประกอบโรคศิลปะสาขากายภาพบำบัด"],
      },
    },
  },
  {
    employers: ["pharmacy", "hospital"],
    pay: 58,
    skills: ["Dispensing", "Medication counselling", "Compounding", "Inventory control"],
    areas: [
      {
        at: ["pharmacy"],
        skills: ["Medication counselling"],
        en: {
          name: "",
          opening:
            "People here know their pharmacist by name, and they come with questions before they go to the doctor.",
          tasks: [
            "Check prescriptions for interactions and call the surgery when something does not add up",
            "Give vaccinations and measure blood pressure",
          ],
        },
        de: {
          name: "",
          opening:
            "Unsere Stammkunden kommen mit Fragen, nicht nur mit Rezepten. Dafür nehmen wir uns Zeit am Tisch statt am Tresen.",
          tasks: ["Medikationsanalysen und Blutdruckmessung", "Betreuung eines Pflegeheims mit 80 Bewohnern"],
        },
        th: {
          name: "",
          opening: "ร้านยาของเราอยู่ในชุมชน ลูกค้าประจำมาปรึกษาก่อนไปหาหมอเสมอ",
          tasks: ["ซักประวัติ จ่ายยา และแนะนำการใช้ยา", "ตรวจสอบยาตีกันและการแพ้ยา"],
        },
      },
      {
        at: ["hospital"],
        skills: ["Compounding", "Good manufacturing practice"],
        en: {
          name: "Hospital Pharmacy",
          opening: "The hospital pharmacy supplies 640 beds and prepares chemotherapy in its own clean rooms.",
          tasks: ["Join ward rounds and adjust doses to kidney function", "Release cytostatic preparations"],
        },
        de: {
          name: "Krankenhausapotheke",
          opening: "Unsere Krankenhausapotheke versorgt 640 Betten und stellt Zytostatika in eigenen Reinräumen her.",
          tasks: ["Teilnahme an Visiten und Arzneimittelanamnese", "Freigabe steriler Zubereitungen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Pharmacist", Lead: "Pharmacy Manager" },
        field: "pharmacy",
        tasks: [
          "Dispense medicines and explain how to take them",
          "Supervise the dispensing team",
          "Look after stock, cold chain and controlled drugs",
          "Report side effects",
        ],
        leading: ["Answer for results, staffing and inspections"],
        needs: ["Degree in pharmacy and a licence to practise", "A friendly way of saying no to the wrong medicine"],
      },
      de: {
        titles: { Mid: "Apotheker", Lead: "Filialleitung Apotheke" },
        field: "in der Apotheke",
        tasks: [
          "Beratung und Arzneimittelabgabe",
          "Rezeptur und Prüfung der Ausgangsstoffe",
          "Kontrolle von Wechselwirkungen",
          "Anleitung der PTA",
        ],
        leading: ["Verantwortung für Personal, Ergebnis und Revision"],
        needs: ["Approbation als Apotheker", "Freude an pharmazeutischer Beratung"],
      },
      th: {
        titles: { Mid: "เภสัชกรประจำร้านยา" },
        field: "เภสัชกรรม",
        tasks: ["จ่ายยาและให้คำปรึกษาด้านยา", "ดูแลสต็อกยาและวันหมดอายุ", "จัดทำบัญชียาตามกฎหมาย"],
        leading: ["ดูแลทีมผู้ช่วยเภสัชกร"],
        needs: ["ปริญญาตรีเภสัชศาสตร์", "มีใบประกอบวิชาชีพเภสัชกรรม"],
      },
    },
  },
  {
    employers: ["practice"],
    pay: 33,
    skills: ["Practice management", "Blood sampling", "Medical billing", "Reception"],
    areas: [
      {
        skills: ["Dental assistance", "Instrument sterilisation"],
        en: {
          name: "Dental Practice",
          opening:
            "Three dentists, two hygienists and a waiting room that rarely fills up, because we plan real times.",
          tasks: ["Assist at the chair and prepare materials", "Clean, sterilise and document instruments"],
        },
        de: {
          name: "Zahnarztpraxis",
          opening: "Drei Behandler, zwei Prophylaxekräfte und ein Terminplan, der auch eingehalten wird.",
          tasks: [
            "Stuhlassistenz bei Füllungen, Kronen und Implantaten",
            "Aufbereitung der Instrumente nach RKI-Richtlinie",
          ],
        },
        th: {
          name: "คลินิกทันตกรรม",
          opening: "คลินิกมีทันตแพทย์ 4 ท่าน เปิดทุกวัน หยุดสลับกัน",
          tasks: ["ช่วยทันตแพทย์ข้างเก้าอี้", "ล้าง นึ่งฆ่าเชื้อ และจัดชุดเครื่องมือ"],
        },
      },
      {
        skills: ["Blood sampling"],
        en: {
          name: "GP Surgery",
          opening: "We are a family practice with 3,200 patients, some of them in the third generation.",
          tasks: [
            "Take blood, write ECGs and change dressings",
            "Sort out which call is urgent and which can wait until tomorrow",
          ],
        },
        de: {
          name: "Hausarztpraxis",
          opening: "Als Hausarztpraxis betreuen wir ganze Familien, manche in der dritten Generation.",
          tasks: ["Blutentnahmen, EKG und Verbandswechsel", "Einschätzung der Dringlichkeit am Telefon"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Medical Assistant", Mid: "Medical Assistant", Senior: "Practice Manager" },
        field: "a medical practice",
        tasks: [
          "Welcome patients and keep the appointment book honest",
          "Prepare treatment rooms",
          "Enter treatments for billing the same day",
          "Order supplies before they run out",
        ],
        leading: ["Plan the team's shifts and close the quarter with the billing centre"],
        needs: ["Training as a medical or dental assistant", "Friendliness that survives a full Monday morning"],
      },
      de: {
        titles: { Mid: "Medizinische Fachangestellte", Senior: "Praxismanager" },
        field: "in einer Praxis",
        tasks: [
          "Empfang und Terminvergabe",
          "Vorbereitung der Behandlungszimmer",
          "Abrechnung nach EBM und GOÄ",
          "Bestellung von Praxisbedarf",
        ],
        leading: ["Dienstplanung und Quartalsabrechnung"],
        needs: ["Abgeschlossene Ausbildung als MFA oder ZFA", "Freundlichkeit auch am Montagmorgen"],
      },
      th: {
        titles: { Mid: "ผู้ช่วยทันตแพทย์" },
        field: "คลินิกทันตกรรม",
        tasks: ["ต้อนรับและนัดหมายคนไข้", "เตรียมห้องทำฟัน", "ดูแลสต็อกวัสดุ"],
        leading: ["ดูแลตารางงานของทีม"],
        needs: ["วุฒิ ม.6 ขึ้นไป ไม่มีประสบการณ์สอนงานให้", "สุภาพ ตรงต่อเวลา"],
      },
    },
  },
  {
    employers: ["hospital", "practice"],
    pay: 96,
    skills: ["Patient care", "Care documentation"],
    areas: [
      {
        at: ["hospital"],
        skills: ["Internal medicine", "Ultrasound", "Endoscopy", "Emergency care"],
        en: {
          name: "Internal Medicine",
          opening: "Two wards, one endoscopy suite and a handover that starts on time.",
          tasks: [
            "Look after your own patients from admission to discharge letter",
            "Perform ultrasound and endoscopy, with supervision where you still want it",
          ],
        },
        de: {
          name: "Innere Medizin",
          opening: "Zwei Stationen, eine moderne Endoskopie und eine Übergabe, die pünktlich beginnt.",
          tasks: ["Stationsärztliche Betreuung von der Aufnahme bis zum Arztbrief", "Sonographie und Endoskopie"],
        },
        th: {
          name: "อายุรกรรม",
          opening: "แผนกอายุรกรรมรับผู้ป่วยในและผู้ป่วยนอก เวรไม่เกินเดือนละหกครั้ง",
          tasks: ["ตรวจรักษาผู้ป่วยในและผู้ป่วยนอก", "ให้คำปรึกษาต่างแผนก"],
        },
      },
      {
        at: ["practice"],
        skills: ["General practice", "Ultrasound"],
        en: {
          name: "General Practice",
          opening: "Our oldest partner retires next year, and 1,400 people would like to keep having a doctor.",
          tasks: ["Hold surgery with fifteen minutes for each patient", "Make home visits on two afternoons"],
        },
        de: {
          name: "Allgemeinmedizin",
          opening:
            "Unser Senior geht nächstes Jahr in den Ruhestand, und 1.400 Menschen hätten gern weiter einen Hausarzt.",
          tasks: ["Sprechstunde mit 15 Minuten je Patient", "Hausbesuche an zwei Nachmittagen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Resident Physician", Mid: "Physician", Senior: "Senior Physician" },
        field: "clinical medicine",
        tasks: [
          "Explain findings so that patients can decide",
          "Work on equal terms with nurses and therapists",
          "Take part in the on-call rota",
        ],
        leading: ["Teach residents and lead the morning round"],
        needs: ["Medical degree and a licence to practise", "Specialist training completed or under way"],
      },
      de: {
        titles: { Junior: "Assistenzarzt", Mid: "Facharzt", Senior: "Oberarzt" },
        field: "in der Patientenversorgung",
        tasks: [
          "Verständliche Aufklärung der Patienten",
          "Zusammenarbeit mit Pflege und Therapie auf Augenhöhe",
          "Teilnahme am Bereitschaftsdienst",
        ],
        leading: ["Weiterbildung der Assistenzärzte und Visiten"],
        needs: ["Approbation als Arzt", "Facharztanerkennung oder laufende Weiterbildung"],
      },
      th: {
        titles: { Mid: "แพทย์" },
        field: "การรักษาผู้ป่วย",
        tasks: ["อธิบายผลตรวจให้ผู้ป่วยเข้าใจ", "ร่วมประชุมวิชาการประจำเดือน"],
        leading: ["สอนแพทย์รุ่นใหม่"],
        needs: ["แพทยศาสตรบัณฑิต และมีใบประกอบวิชาชีพเวชกรรม"],
      },
    },
  },
  {
    employers: ["practice"],
    pay: 92,
    skills: ["Dentistry", "Patient care", "Dental implants", "Empathy"],
    areas: [
      {
        skills: ["Dentistry"],
        en: {
          name: "Family Practice",
          opening:
            "Grandparents, parents and wobbly milk teeth: you see whole families and have half an hour for each mouth.",
          tasks: [
            "Treat children and adults, from fillings to crowns",
            "Explain the plan and its price before the drill starts",
          ],
        },
        de: {
          name: "Familienpraxis",
          opening:
            "Großeltern, Eltern und wackelnde Milchzähne: Sie behandeln ganze Familien und haben für jeden Mund Zeit.",
          tasks: ["Zahnerhaltung, Prothetik und Kinderbehandlung", "Aufklärung über Behandlung und Kosten"],
        },
        th: {
          name: "ทันตกรรมทั่วไป",
          opening: "คลินิก 4 ยูนิต นัดล่วงหน้าทุกเคส ผู้ช่วยทันตแพทย์ประจำตัว",
          tasks: ["ตรวจ อุด ถอน และขูดหินปูน", "วางแผนการรักษาและแจ้งค่าใช้จ่ายก่อนเริ่ม"],
        },
      },
      {
        skills: ["Dental implants"],
        en: {
          name: "Implants and Surgery",
          opening: "Two surgery days a week, our own lab on the first floor, and colleagues who refer to you.",
          tasks: ["Place implants and take out wisdom teeth", "Plan cases with the dental technician"],
        },
        de: {
          name: "Implantologie",
          opening: "Zwei OP-Tage in der Woche, ein eigenes Labor im ersten Stock und Kollegen, die an Sie überweisen.",
          tasks: ["Implantate und Weisheitszahnentfernungen", "Fallplanung mit der Zahntechnik"],
        },
        th: {
          name: "จัดฟันและรากฟันเทียม",
          opening: "คลินิกเฉพาะทาง มีเครื่องเอกซเรย์ 3 มิติและทีมผู้ช่วย 6 คน",
          tasks: ["จัดฟันและใส่รากฟันเทียม", "ติดตามผลการรักษากับคนไข้"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Dentist", Senior: "Senior Dentist" },
        field: "dentistry",
        tasks: [
          "Give frightened patients time",
          "Work with the same dental nurse every day",
          "Document findings with pictures",
          "Take your turn on the emergency rota",
        ],
        leading: ["Mentor young colleagues and decide on equipment"],
        needs: ["Degree in dentistry and the licence to practise", "Gentle hands and clear words"],
      },
      de: {
        titles: { Mid: "Zahnarzt", Senior: "Oberarzt Zahnmedizin" },
        field: "in der Zahnmedizin",
        tasks: ["Einfühlsame Behandlung von Angstpatienten", "Digitale Dokumentation", "Teilnahme am Notdienst"],
        leading: ["Anleitung der Assistenzzahnärzte"],
        needs: ["Approbation als Zahnarzt", "Freude an der Arbeit im Team"],
      },
      th: {
        titles: { Mid: "ทันตแพทย์" },
        field: "งานทันตกรรม",
        tasks: ["บันทึกประวัติและฟิล์มเอกซเรย์", "ให้คำแนะนำการดูแลช่องปาก"],
        leading: ["ดูแลมาตรฐานการรักษา"],
        needs: ["มีใบประกอบวิชาชีพทันตกรรม", "เลือกวันลงตรวจได้"],
      },
    },
  },
  {
    employers: ["opticians"],
    pay: 41,
    skills: ["Eye tests", "Spectacle fitting", "Customer advice", "Retail sales"],
    areas: [
      {
        skills: ["Spectacle fitting"],
        en: {
          name: "",
          opening: "People come in squinting and go out reading the street signs aloud.",
          tasks: ["Test eyes and find frames that suit the face and the budget", "Fit, adjust and repair glasses"],
        },
        de: {
          name: "",
          opening: "Die Leute kommen blinzelnd herein und lesen draußen laut die Straßenschilder vor.",
          tasks: ["Sehtests und Beratung bei Fassung und Gläsern", "Anpassen und Reparieren von Brillen"],
        },
        th: {
          name: "",
          opening: "ร้านแว่นในห้าง 3 สาขา มีเครื่องวัดสายตาดิจิทัล เงินเดือนบวกค่าคอมมิชชัน",
          tasks: ["วัดสายตาและแนะนำกรอบแว่น", "ประกอบและดัดแว่นให้พอดีหน้า"],
        },
      },
      {
        skills: ["Customer advice"],
        en: {
          name: "Contact Lenses",
          opening: "A good third of our customers wear lenses, and most of them learned it at our little mirror.",
          tasks: ["Measure, choose and check contact lenses", "Teach beginners to put them in without tears"],
        },
        de: {
          name: "Kontaktlinsen",
          opening:
            "Ein Drittel unserer Kundschaft trägt Linsen, und die meisten haben es an unserem kleinen Spiegel gelernt.",
          tasks: ["Anpassung und Kontrolle von Kontaktlinsen", "Geduldige Einweisung beim ersten Einsetzen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Optician", Mid: "Dispensing Optician", Lead: "Optician, Branch Manager" },
        field: "optics",
        tasks: [
          "Send people to the eye doctor when something looks wrong",
          "Order lenses and check them before the customer does",
          "Explain varifocals without the word index",
          "Mend a child's glasses while it waits",
        ],
        leading: ["Run the shop, the diary and the team of six"],
        needs: [
          "Qualification as an optician, or a place on the course",
          "A steady hand with small screws",
          "Saturdays in turn",
        ],
      },
      de: {
        titles: { Mid: "Augenoptiker", Lead: "Augenoptikermeister" },
        field: "in der Augenoptik",
        tasks: ["Werkstattarbeiten und Endkontrolle", "Bestellung der Gläser", "Abrechnung mit den Krankenkassen"],
        leading: ["Leitung der Filiale"],
        needs: [
          "Abgeschlossene Ausbildung als Augenoptiker",
          "Freude an der Beratung",
          "Bereitschaft zur Samstagsarbeit im Wechsel",
        ],
      },
      th: {
        titles: { Mid: "ช่างแว่นตา", Senior: "นักทัศนมาตร" },
        field: "งานร้านแว่น",
        tasks: ["สั่งเลนส์และตรวจคุณภาพ", "แนะนำให้พบจักษุแพทย์เมื่อพบความผิดปกติ"],
        leading: ["ดูแลการตรวจสายตาของสาขา"],
        needs: ["ผ่านการอบรมวัดสายตา หรือยินดีเรียนรู้", "ทำงานเสาร์อาทิตย์ได้"],
      },
    },
  },
  {
    employers: ["hospital"],
    pay: 42,
    skills: ["Ambulance service", "Patient transport", "Resuscitation", "Emergency care"],
    areas: [
      {
        skills: ["Ambulance service"],
        en: {
          name: "",
          opening: "Eight minutes is the target, seven the average, and you decide what happens in the first one.",
          tasks: [
            "Treat people where they are and bring them safely to hospital",
            "Drive with blue lights and a cool head",
          ],
        },
        de: {
          name: "Rettungswache",
          opening: "Acht Minuten sind das Ziel, sieben der Schnitt, und in der ersten entscheiden Sie.",
          tasks: ["Versorgung am Einsatzort und Transport in die Klinik", "Fahren des Rettungswagens"],
        },
        th: {
          name: "",
          opening: "หน่วยรถพยาบาลฉุกเฉิน 4 คัน ออกเหตุเฉลี่ยวันละ 15 ครั้ง",
          tasks: ["ปฐมพยาบาลและช่วยฟื้นคืนชีพ", "เคลื่อนย้ายผู้ป่วยถึงโรงพยาบาลอย่างปลอดภัย"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Paramedic" },
        field: "an ambulance service",
        tasks: [
          "Check the vehicle at the start of each shift",
          "Talk to relatives too",
          "Hand over to the emergency department in a minute",
        ],
        leading: ["Guide students on the ambulance"],
        needs: ["Registration as a paramedic", "Licence for ambulances", "Early, late and night shifts"],
      },
      de: {
        titles: { Mid: "Notfallsanitäter", Junior: "Rettungssanitäter" },
        field: "im Rettungsdienst",
        tasks: ["Fahrzeugcheck zu Beginn der Schicht", "Übergabe in der Notaufnahme", "Betreuung der Angehörigen"],
        leading: ["Praxisanleitung"],
        needs: [
          "Abgeschlossene Ausbildung im Rettungsdienst",
          "Führerschein Klasse C1",
          "Bereitschaft zum Schichtdienst",
        ],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่กู้ชีพ" },
        field: "งานการแพทย์ฉุกเฉิน",
        tasks: ["ตรวจอุปกรณ์ในรถทุกเวร", "ส่งต่อข้อมูลให้แผนกฉุกเฉิน"],
        leading: ["สอนงานเจ้าหน้าที่ใหม่"],
        needs: ["ผ่านหลักสูตรเวชกิจฉุกเฉิน", "เข้าเวรได้"],
      },
    },
  },
  {
    employers: ["hospital", "lab"],
    pay: 36,
    skills: ["Blood sampling", "Patient care", "Infection control"],
    areas: [
      {
        skills: ["Blood sampling"],
        en: {
          name: "",
          opening: "Sixty arms a day, and most people say afterwards that they felt nothing.",
          tasks: [
            "Take blood from patients on wards and in clinics, some weekends too",
            "Label every tube before you leave the bed",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Phlebotomist", Mid: "Phlebotomist" },
        field: "taking blood",
        tasks: [
          "Find the vein with your finger, not with the needle",
          "Calm people who do not like this",
          "Bring samples to the laboratory on time",
        ],
        leading: [],
        needs: ["Phlebotomy certificate, or start as a trainee", "Steady hands"],
      },
    },
  },
];
