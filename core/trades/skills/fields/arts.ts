import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const ARTS = [
  { en: ["Acting"], de: ["Schauspiel", "Schauspielerei"], th: ["การแสดง"] },
  { en: ["Singing", "vocals"], de: ["Gesang"], th: ["การร้องเพลง"] },
  { en: ["Voice acting", "voice-over", "voice-overs"], de: ["Sprechertätigkeit", "Synchronsprechen"], th: ["การพากย์เสียง"] },
  { en: ["Piano playing", "piano"], de: ["Klavierspiel", "Klavier"], th: ["การเล่นเปียโน"] },
  { en: ["Guitar playing", "guitar"], de: ["Gitarrenspiel", "Gitarre"], th: ["การเล่นกีตาร์"] },
  { en: ["Composing", "music composition"], de: ["Komposition von Musik", "Komponieren"], th: ["การประพันธ์เพลง"] },
  { en: ["Music production"], de: ["Musikproduktion"], th: ["การผลิตเพลง"] },
  { all: ["Ableton Live", "Ableton"], within: ["Music production"] },
  { all: ["Pro Tools"], within: ["Audio editing"] },
  { en: ["Dancing", "dance"], de: ["Tanz", "Tanzen"], th: ["การเต้น"] },
  { en: ["Choreography"], de: ["Choreografie", "Choreographie"], th: ["การออกแบบท่าเต้น"], near: ["Dancing"] },
  { en: ["Painting pictures", "fine art painting"], de: ["Malerei"], th: ["จิตรกรรม"] },
  { en: ["Drawing", "freehand drawing"], de: ["Zeichnen"], th: ["การวาดเส้น"] },
  { en: ["Sculpture", "sculpting"], de: ["Bildhauerei"], th: ["ประติมากรรม"] },
  { en: ["Pottery", "ceramics"], de: ["Töpferei", "Keramik"], th: ["งานเครื่องปั้นดินเผา"] },
  { en: ["Screenwriting", "script writing"], de: ["Drehbuchschreiben", "Drehbücher"], th: ["การเขียนบท"] },
  { en: ["Creative writing"], de: ["Kreatives Schreiben"], th: ["การเขียนเชิงสร้างสรรค์"] },
  { en: ["Film directing"], de: ["Regie", "Filmregie"], th: ["การกำกับภาพยนตร์"] },
  { en: ["Event hosting", "presenting shows"], de: ["Moderation", "Moderation von Veranstaltungen"], th: ["การเป็นพิธีกร"] },
  { en: ["Curating exhibitions", "curating"], de: ["Kuratieren", "Ausstellungskonzeption"], th: ["การจัดนิทรรศการ"] },
  { en: ["Art restoration", "conservation of art"], de: ["Restaurierung", "Kunstrestaurierung"], th: ["การอนุรักษ์งานศิลปะ"] },
  { en: ["Tattooing"], de: ["Tätowieren"], th: ["การสัก"] },
] as const satisfies readonly SkillRow[];
