import type { Role } from "../role";

/** Work with animals, plants and woods. */
export const NATURE: readonly Role[] = [
  {
    employers: ["animalCare"],
    pay: 34,
    untrained: true,
    partTime: 0.3,
    skills: ["Animal care", "Cleaning", "Reliability", "Resilience"],
    areas: [
      {
        skills: ["Animal care"],
        en: {
          name: "Dogs",
          opening: "Thirty dogs, three long walks a day, and a noticeboard full of photos from new homes.",
          tasks: ["Feed, walk and brush the dogs", "Find out who gets on with children, and who with cats"],
        },
        de: {
          name: "Hunde",
          opening: "30 Hunde, drei lange Spaziergänge am Tag und eine Pinnwand voller Fotos aus dem neuen Zuhause.",
          tasks: ["Füttern, Ausführen und Pflegen der Hunde", "Kennenlerngespräche mit neuen Besitzern"],
        },
        th: {
          name: "สุนัขและแมว",
          opening: "โรงแรมสัตว์เลี้ยง 40 ห้อง มีสนามหญ้าให้วิ่งเล่น",
          tasks: ["ให้อาหาร อาบน้ำ และพาสุนัขเดินเล่น", "ส่งรูปและอาการรายวันให้เจ้าของ"],
        },
      },
      {
        skills: ["Veterinary assistance"],
        en: {
          name: "Cats and Small Animals",
          opening: "Forty cats, eleven rabbits and one tortoise nobody wants to give away any more.",
          tasks: ["Clean runs and cages before breakfast", "Give medicine as the vet has written it down"],
        },
        de: {
          name: "Katzen und Kleintiere",
          opening: "40 Katzen, elf Kaninchen und eine Schildkröte, die niemand mehr hergeben will.",
          tasks: ["Reinigung der Gehege am Morgen", "Gabe von Medikamenten nach Anweisung der Tierärztin"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Animal Care Assistant", Lead: "Kennel Manager" },
        field: "animal care",
        tasks: [
          "Notice when an animal eats less or limps",
          "Wash bowls, blankets and floors",
          "Write a line about each animal every evening",
          "Welcome visitors and tell them the truth about every animal",
        ],
        leading: ["Plan food, vet visits and the weekend rota"],
        needs: [
          "You like animals and do not mind the dirt",
          "Some weekends and holidays: animals eat then too",
          "Patience with shy creatures and worried owners",
        ],
      },
      de: {
        titles: { Junior: "Tierpfleger", Lead: "Leitung Tierpflege" },
        field: "in der Tierpflege",
        tasks: [
          "Beobachtung von Verhalten und Gesundheit",
          "Reinigung von Näpfen, Decken und Böden",
          "Beratung von Besucherinnen und Besuchern",
        ],
        leading: ["Planung von Futter, Tierarztterminen und Diensten"],
        needs: [
          "Ausbildung in der Tierpflege oder Erfahrung mit eigenen Tieren",
          "Wochenenddienste im Wechsel",
          "Körperliche Belastbarkeit",
        ],
      },
      th: {
        titles: { Junior: "พนักงานดูแลสัตว์เลี้ยง" },
        field: "งานดูแลสัตว์",
        tasks: ["ทำความสะอาดกรงและห้องพักสัตว์", "สังเกตอาการผิดปกติและแจ้งสัตวแพทย์"],
        leading: ["จัดตารางดูแลสัตว์"],
        needs: ["รักสัตว์ ไม่แพ้ขนสัตว์", "ทำงานวันหยุดได้"],
      },
    },
  },
  {
    employers: ["animalCare"],
    pay: 32,
    skills: ["Animal care", "Customer service", "Attention to detail"],
    areas: [
      {
        skills: ["Animal care"],
        en: {
          name: "",
          opening: "Seven dogs a day, no more, because a nervous poodle needs a break now and then.",
          tasks: ["Bathe, dry, clip and hand-strip dogs of all breeds", "Trim claws and clean ears without a struggle"],
        },
        de: {
          name: "",
          opening: "Sieben Hunde am Tag, nicht mehr, denn ein nervöser Pudel braucht auch mal Pause.",
          tasks: ["Baden, Föhnen, Scheren und Trimmen von Hunden aller Rassen", "Krallen- und Ohrenpflege"],
        },
        th: {
          name: "",
          opening: "ร้านอาบน้ำตัดขน คิวเต็มทุกวัน มีเงินเดือนและค่าคอมมิชชันต่อตัว",
          tasks: ["อาบน้ำ เป่าขน และตัดแต่งทรง", "ตัดเล็บและทำความสะอาดหู"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Dog Groomer", Mid: "Dog Groomer", Senior: "Senior Dog Groomer" },
        field: "dog grooming",
        tasks: [
          "Ask the owner what the dog is afraid of",
          "Tell owners about lumps, fleas and sore skin",
          "Keep blades sharp and towels clean",
        ],
        leading: ["Train new groomers and hold the scissors for the difficult ones"],
        needs: ["A grooming course or a season at the bathing table", "Quiet hands", "No fear of a large wet dog"],
      },
      de: {
        titles: { Mid: "Hundefriseur" },
        field: "in der Hundepflege",
        tasks: ["Beratung zur Fellpflege", "Hinweis an die Besitzer bei Hautproblemen", "Pflege der Schermaschinen"],
        leading: ["Anleitung neuer Kolleginnen und Kollegen"],
        needs: ["Lehrgang in der Hundepflege oder Praxis im Salon", "Ruhige Hände"],
      },
      th: {
        titles: { Junior: "ผู้ช่วยช่างตัดขนสุนัข", Mid: "ช่างตัดขนสุนัข" },
        field: "งานตัดขนสุนัข",
        tasks: ["แนะนำการดูแลขนให้เจ้าของ", "ดูแลอุปกรณ์ให้คมและสะอาด"],
        leading: ["สอนงานผู้ช่วย"],
        needs: ["ผ่านหลักสูตรตัดขนสุนัขหรือมีผลงาน", "ใจเย็นกับสัตว์"],
      },
    },
  },
  {
    employers: ["stables"],
    pay: 33,
    untrained: true,
    skills: ["Horse care", "Animal care", "Reliability"],
    areas: [
      {
        skills: ["Horse care"],
        en: {
          name: "Riding School",
          opening:
            "Eighteen school horses, each with a temper of its own, and children who plait anything with a mane.",
          tasks: ["Feed, muck out and turn the horses out", "Help beginners to saddle and mount"],
        },
        de: {
          name: "Reitschule",
          opening: "18 Schulpferde mit eigenem Kopf und Kinder, die jede Mähne flechten.",
          tasks: ["Füttern, Misten und Weidegang", "Hilfe beim Satteln und Aufsitzen"],
        },
        th: {
          name: "สนามขี่ม้า",
          opening: "สนามขี่ม้า 15 ตัว มีที่พักและอาหารให้",
          tasks: ["ให้อาหาร อาบน้ำ และทำความสะอาดคอกม้า", "จูงม้าและช่วยผู้เรียนขึ้นขี่"],
        },
      },
      {
        skills: ["Riding instruction"],
        en: {
          name: "Competition Yard",
          opening: "Nine sport horses, a lorry that leaves at four on show days, and a warm flat above the tack room.",
          tasks: ["Exercise and groom three horses of your own", "Travel to shows and have everything ready"],
        },
        de: {
          name: "Turnierstall",
          opening:
            "Neun Sportpferde, ein Transporter, der an Turniertagen um vier startet, und eine warme Wohnung über der Sattelkammer.",
          tasks: ["Bewegen und Pflegen von drei festen Pferden", "Begleitung auf Turniere"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Horse Groom", Lead: "Stable Manager" },
        field: "work with horses",
        tasks: [
          "Check legs, hooves and water every morning",
          "Clean tack until it looks cared for",
          "Hold horses for the vet and the farrier",
          "Keep the yard swept and the hay dry",
        ],
        leading: ["Order feed and plan the yard's week"],
        needs: ["Safe and patient around horses", "Up early, seven days in turn", "You ride, or would like to learn"],
      },
      de: {
        titles: { Junior: "Pferdepfleger", Lead: "Stallmeister" },
        field: "im Pferdestall",
        tasks: [
          "Täglicher Blick auf Beine, Hufe und Tränken",
          "Pflege von Sätteln und Zaumzeug",
          "Unterstützung bei Tierarzt und Hufschmied",
        ],
        leading: ["Einkauf des Futters und Einteilung des Teams"],
        needs: [
          "Sicherer, ruhiger Umgang mit Pferden",
          "Wochenenddienste im Wechsel",
          "Ausbildung als Pferdewirt willkommen, nicht Bedingung",
        ],
      },
      th: {
        titles: { Junior: "คนดูแลม้า" },
        field: "งานดูแลม้า",
        tasks: ["ตรวจขา กีบ และน้ำดื่มทุกเช้า", "ดูแลอานและอุปกรณ์ขี่ม้า"],
        leading: ["วางแผนอาหารและการฝึกม้า"],
        needs: ["ไม่กลัวม้า ใจเย็น", "พักที่คอกม้าได้"],
      },
    },
  },
  {
    employers: ["forestry"],
    pay: 45,
    skills: ["Forestry", "Chainsaw work", "Planting"],
    areas: [
      {
        skills: ["Forestry"],
        en: {
          name: "",
          opening: "Two thousand acres of oak, beech and pine, planted by people who knew they would not see it grown.",
          tasks: [
            "Decide which trees are felled and which may become old",
            "Plan planting, thinning and paths for the year",
          ],
        },
        de: {
          name: "Forstrevier",
          opening:
            "800 Hektar Eiche, Buche und Kiefer, gepflanzt von Menschen, die wussten, dass sie den Wald nie groß sehen.",
          tasks: ["Auszeichnen der Bestände und Planung des Holzeinschlags", "Waldumbau mit klimafesten Baumarten"],
        },
        th: {
          name: "สวนป่า",
          opening: "สวนป่าสัก 3,000 ไร่ ปลูกทดแทนทุกปี มีบ้านพักในพื้นที่",
          tasks: ["วางแผนปลูกและตัดสางต้นไม้", "สำรวจและทำแผนที่แปลงป่า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Assistant Forester", Mid: "Forester", Lead: "Forest Manager" },
        field: "forestry",
        tasks: [
          "Measure and sell timber",
          "Look for storm damage, beetles and dry crowns",
          "Explain to walkers why a path is closed",
          "Work with hunters, neighbours and the conservation office",
        ],
        leading: ["Answer for the yearly plan, the budget and the contractors"],
        needs: [
          "Degree or diploma in forestry",
          "Driving licence and good boots",
          "You like being outside, in November too",
        ],
      },
      de: {
        titles: { Mid: "Förster", Lead: "Leiter Forstbetrieb" },
        field: "in der Forstwirtschaft",
        tasks: [
          "Holzaufnahme und Holzverkauf",
          "Kontrolle auf Sturmschäden und Borkenkäfer",
          "Führungen für Schulklassen",
          "Zusammenarbeit mit Jägern und Nachbarn",
        ],
        leading: ["Verantwortung für Jahresplan und Budget"],
        needs: ["Studium der Forstwirtschaft", "Führerschein Klasse B", "Jagdschein von Vorteil"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ป่าไม้" },
        field: "งานป่าไม้",
        tasks: ["ตรวจแนวกันไฟในฤดูแล้ง", "ดูแลคนงานปลูกป่า"],
        leading: ["ควบคุมงบประมาณประจำปี"],
        needs: ["วุฒิปริญญาตรีวนศาสตร์หรือเกษตร", "ขับรถยนต์ได้"],
      },
    },
  },
  {
    employers: ["forestry", "council"],
    pay: 41,
    skills: ["Tree care", "Chainsaw work", "Hedge and tree pruning", "Working at height"],
    areas: [
      {
        skills: ["Tree care"],
        en: {
          name: "",
          opening: "You climb the trees other people only look up at, and come down knowing whether they are safe.",
          tasks: ["Prune, brace and fell trees with rope and saw", "Chip the branches and leave the garden tidy"],
        },
        de: {
          name: "",
          opening: "Sie klettern in Bäume, die andere nur von unten sehen, und wissen danach, ob sie sicher stehen.",
          tasks: ["Baumpflege und Fällungen in Seilklettertechnik", "Häckseln und Räumen der Fläche"],
        },
        th: {
          name: "",
          opening: "รับงานตัดแต่งต้นไม้ใหญ่ในโรงเรียน วัด และหมู่บ้าน มีประกันอุบัติเหตุ",
          tasks: ["ปีนและตัดแต่งกิ่งไม้ใหญ่อย่างปลอดภัย", "ขนย้ายและย่อยกิ่งไม้"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Tree Surgeon", Mid: "Tree Surgeon" },
        field: "tree work",
        tasks: [
          "Check ropes, harness and saw before each climb",
          "Look for nests before you look for a cut",
          "Keep people out from under the tree",
        ],
        leading: ["Plan jobs and quote for them"],
        needs: [
          "Chainsaw and climbing certificates, or the wish to earn them with us",
          "Head for heights",
          "Driving licence, trailers welcome",
        ],
      },
      de: {
        titles: { Mid: "Baumpfleger" },
        field: "in der Baumpflege",
        tasks: [
          "Prüfung von Seil, Gurt und Säge vor jedem Aufstieg",
          "Baumkontrolle auf Pilze und Risse",
          "Absicherung der Arbeitsstelle",
        ],
        leading: ["Planung der Einsätze und Angebote"],
        needs: ["Seilkletterschein und Motorsägenschein", "Schwindelfreiheit", "Führerschein Klasse B, gern BE"],
      },
      th: {
        titles: { Mid: "ช่างตัดแต่งต้นไม้" },
        field: "งานตัดต้นไม้",
        tasks: ["ตรวจเชือกและเข็มขัดนิรภัยก่อนขึ้นต้นไม้", "กั้นพื้นที่ด้านล่างให้ปลอดภัย"],
        leading: ["ประเมินราคางาน"],
        needs: ["ไม่กลัวความสูง", "ใช้เลื่อยยนต์ได้"],
      },
    },
  },
  {
    employers: ["council", "hotel", "school", "forestry"],
    pay: 35,
    untrained: true,
    skills: ["Gardening", "Lawn care", "Hedge and tree pruning", "Planting"],
    areas: [
      {
        at: ["council", "school"],
        skills: ["Lawn care"],
        en: {
          name: "Parks and Sports Fields",
          opening: "Two football pitches, a cricket square and a lawn where half the town eats its lunch.",
          tasks: ["Mow, water and mark out the pitches", "Prune hedges and roses when their time has come"],
        },
        de: {
          name: "Parks und Sportplätze",
          opening: "Zwei Fußballplätze, ein Rosengarten und eine Wiese, auf der die halbe Stadt zu Mittag isst.",
          tasks: ["Mähen, Wässern und Linieren der Plätze", "Schnitt von Hecken und Rosen"],
        },
        th: {
          name: "โรงเรียน",
          opening: "ดูแลสวนและสนามฟุตบอลของโรงเรียน มีที่พักให้อยู่ประจำ",
          tasks: ["ตัดหญ้าและรดน้ำต้นไม้", "ตัดแต่งพุ่มไม้และเก็บใบไม้"],
        },
      },
      {
        at: ["hotel", "forestry"],
        skills: ["Landscaping"],
        en: {
          name: "Gardens",
          opening: "Four acres of garden between old trees, and guests who ask you what the blue one is called.",
          tasks: ["Plant the beds four times a year", "Keep paths, ponds and lawns in order"],
        },
        de: {
          name: "Parkanlage",
          opening:
            "Eineinhalb Hektar Garten zwischen alten Bäumen und Gäste, die nach dem Namen der blauen Blume fragen.",
          tasks: ["Bepflanzung der Beete zu jeder Jahreszeit", "Pflege von Wegen, Teichen und Rasen"],
        },
        th: {
          name: "รีสอร์ท อยู่ประจำ",
          opening: "สวนริมทะเล 10 ไร่ มีหอพักและอาหาร 2 มื้อ",
          tasks: ["ปลูกและดูแลไม้ดอกไม้ประดับ", "ดูแลระบบรดน้ำอัตโนมัติ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Groundskeeper", Lead: "Head Gardener" },
        field: "gardening",
        tasks: [
          "Clean and oil the tools before they need it",
          "Compost what can be composted",
          "Clear snow, leaves and storm damage",
          "Answer questions about plants: people will ask",
        ],
        leading: ["Plan the planting and the work of five gardeners"],
        needs: [
          "You like being outside in all weather",
          "Driving licence for the small tractor",
          "You can tell a weed from a seedling, or soon will",
        ],
      },
      de: {
        titles: { Junior: "Gärtner", Lead: "Gartenleiter" },
        field: "im Gartenbau",
        tasks: ["Pflege der Geräte und Maschinen", "Kompostierung", "Laub- und Winterdienst"],
        leading: ["Pflanzplanung und Einteilung von fünf Mitarbeitenden"],
        needs: [
          "Freude an der Arbeit im Freien",
          "Führerschein Klasse B",
          "Ausbildung im Gartenbau willkommen, nicht Bedingung",
        ],
      },
      th: {
        titles: { Junior: "คนสวน", Lead: "หัวหน้าคนสวน" },
        field: "งานสวน",
        tasks: ["ใส่ปุ๋ยและกำจัดวัชพืช", "ดูแลเครื่องตัดหญ้าและอุปกรณ์"],
        leading: ["จัดแผนงานสวนประจำเดือน"],
        needs: ["ขยัน ทำงานกลางแจ้งได้", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["farm"],
    pay: 34,
    untrained: true,
    skills: ["Crop farming", "Harvesting", "Tractor driving", "Livestock farming"],
    areas: [
      {
        skills: ["Harvesting"],
        en: {
          name: "Fruit and Vegetables",
          opening:
            "Strawberries in June, apples in September, and rooms above the barn for those who come from far away.",
          tasks: ["Plant, weed and pick by season", "Sort and pack what was picked in the morning"],
        },
        de: {
          name: "Obst und Gemüse",
          opening:
            "Erdbeeren im Juni, Äpfel im September und Zimmer über der Scheune für alle, die von weit her kommen.",
          tasks: ["Pflanzen, Jäten und Ernten nach Saison", "Sortieren und Verpacken der Ernte"],
        },
        th: {
          name: "สวนผลไม้",
          opening: "สวนทุเรียนและลำไย 200 ไร่ มีบ้านพัก น้ำไฟฟรี",
          tasks: ["เก็บผลไม้และคัดเกรด", "ให้น้ำและใส่ปุ๋ยตามรอบ"],
        },
      },
      {
        skills: ["Milking", "Dairy farming"],
        en: {
          name: "Dairy",
          opening: "A hundred and ten cows, each with a name, and all of them hungry at half past five.",
          tasks: ["Milk, feed and muck out", "Notice the cow that stands apart"],
        },
        de: {
          name: "Milchvieh",
          opening: "110 Kühe mit Namen, und alle haben um halb sechs Hunger.",
          tasks: ["Melken, Füttern und Ausmisten", "Beobachtung der Tiergesundheit"],
        },
        th: {
          name: "ฟาร์มโคนม",
          opening: "ฟาร์มโคนม 80 ตัว มีที่พักและอาหารให้",
          tasks: ["รีดนมและให้อาหารวัว", "ทำความสะอาดคอก"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Farm Worker", Lead: "Farm Manager" },
        field: "farm work",
        tasks: [
          "Drive the tractor once you have been shown how",
          "Mend fences and gates",
          "Drink enough water in summer: we bring it",
        ],
        leading: ["Plan the season and the crew"],
        needs: ["You like being outside and can lift", "Early mornings, weekends in turn"],
      },
      de: {
        titles: { Junior: "Landwirtschaftshelfer", Lead: "Landwirtschaftsmeister" },
        field: "in der Landwirtschaft",
        tasks: ["Fahren des Traktors nach Einweisung", "Reparatur von Zäunen", "Pflege der Maschinen"],
        leading: ["Planung der Saison und des Teams"],
        needs: ["Freude an der Arbeit im Freien", "Körperliche Belastbarkeit"],
      },
      th: {
        titles: { Junior: "คนงานฟาร์ม" },
        field: "งานเกษตร",
        tasks: ["ดูแลเครื่องมือและรถไถ", "ซ่อมรั้วและโรงเรือน"],
        leading: ["วางแผนเก็บเกี่ยว"],
        needs: ["ขยัน อดทน", "ไม่จำกัดวุฒิ"],
      },
    },
  },
];
