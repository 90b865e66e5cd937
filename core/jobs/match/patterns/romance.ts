import type { PostingPatterns } from "./patterns";

/** Boards list postings in French and Spanish too. */
// biome-ignore format: lists to read
export const ROMANCE: PostingPatterns = {
  headings: {
    tasks: ["missions", "au quotidien", "tâches", "funciones", "tareas", "tu día a día", "qué harás", "responsabilidades", "responsabilités"],
    needs: ["profil", "vous apportez", "compétences", "requisitos", "perfil", "qué aportas", "qué buscamos"],
    welcome: ["les plus", "se valora", "se valorará"],
    other: ["offrons", "avantages", "à propos", "ofrecemos", "beneficios", "sobre nosotros"],
  },
  opensQuestion: ["ce que", "qué", "lo que"],
  fillsHeading: ["et", "y", "&"],
  opensHeading: ["vos", "votre", "au quotidien", "tu", "tus", "funciones", "requisitos", "ofrecemos"],
  opensShortHeading: ["vous"],
  we: ["nous"],
  needs: [
    "expérience", "diplôme", "permis", "maîtrise", "connaissance-", "vous avez", "vous êtes", "formation en", "experiencia", "título", "titulación", "carné", "carnet", "dominio",
    "conocimiento-", "capacidad", "grado en",
  ],
  welcome: ["est un plus", "se valora", "apprécié-"],
  obliges: [],
  unprovable: [],
  leadsIn: [],
  offers: ["nous offrons", "tickets restaurant", "mutuelle", "congés", "salaire", "ofrecemos", "salario", "vacaciones", "seguro médico"],
  applying: ["envoyez", "votre cv", "candidature", "envía", "candidatura", "currículum"],
  employer: ["nous sommes", "recrute", "emploie", "est installé", "somos", "busca", "buscamos", "rejoignez", "fundada"],
  asks: ["vous", "tu"],
  does: ["vous", "tu"],
  colleagues: ["en lien avec", "avec les équipes", "en collaboration avec", "junto con", "en colaboración con"],
  hours: ["travail de nuit", "week-end-", "horaires décalés", "turnos", "fines de semana", "festivos"],
};
