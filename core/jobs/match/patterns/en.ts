import type { PostingPatterns } from "./patterns";

// biome-ignore format: lists to read
export const ENGLISH: PostingPatterns = {
  headings: {
    tasks: [
      "responsib-", "accountabilit-", "duties", "functions", "tasks", "you will do", "you'll do", "you will be doing", "you'll be doing", "you'll own",
      "you do", "the role", "this role", "your role", "the job", "your job", "job description", "job purpose", "job summary", "job overview",
      "role purpose", "role summary", "role overview", "position purpose", "position summary", "position overview", "the position", "your mission", "your impact", "day to day", "day-to-day", "typical day",
    ],
    needs: [
      "require-", "qualifi-", "who you are", "about you", "you bring", "you'll bring", "you will bring", "you'll need", "you need",
      "you'll have", "you will have", "we need", "we're looking for", "we are looking for", "we look for", "looking for", "you to have", "must have",
      "must-have", "must haves", "essential", "essentials", "person spec-", "a good fit", "a fit", "ideal candidate",
      "from you if", "=if you", "apply if", "your background", "your skills", "your experience", "your profile", "skills", "education", "experience", "=you",
    ],
    welcome: ["would be great", "great if you", "would be nice", "nice to have", "nice-to-have", "bonus points", "desirable", "preferred", "a plus", "pluses", "good to have"],
    other: [
      "offer", "offers", "benefit-", "perks", "package", "life at", "working at", "working here", "compensation", "salary", "pay", "rewards", "in it for you", "you get", "you'll get",
      "you will get", "about us", "about the company", "about the team", "who we are", "our company", "our story", "our values",
      "our mission", "our team", "why", "in return", "how to apply", "to apply", "application process", "next steps", "equal opportunit-",
      "diversity", "contact", "conditions", "=us", "=we",
    ],
  },
  opensQuestion: ["what", "who", "why", "how", "where you"],
  opensHeading: [
    "about", "the", "your", "our", "in this", "key", "main", "essential", "desirable",
    "nice to have", "must have", "job", "person spec-", "minimum", "basic", "preferred",
  ],
  fillsHeading: ["and", "or", "&", "of", "the", "for", "your", "our", "key", "main", "core", "knowledge", "expertise", "abilities", "role", "professional", "personal"],
  opensShortHeading: ["you", "you'll"],
  we: ["we", "we'd", "we're"],
  needs: [
    "experience-", "years in", "years of", "years'", "knowledge", "degree", "diploma", "qualifi-", "certif-", "licence-", "license-",
    "registration", "registered", "fluen-", "proficien-", "native", "ability to", "able to", "skill-", "must", "require-",
    "essential", "necessary", "willing-", "comfortable", "confident", "interest in", "enthusiasm for", "passion for", "passionate about", "love of", "familiar-", "understanding of", "a head for", "an eye for",
    "a feel for", "background in", "eligible", "right to work", "available on", "available at", "at least", "a minimum", "ideally",
    "good command", "good spoken", "good written", "literate", "reliable", "friendly", "patient", "punctual", "physically fit",
    "you have", "you've", "you are", "you're", "you bring", "you know", "you hold", "you speak", "you enjoy", "you like", "you love",
    "you can", "you should", "you need", "you'll need", "you will need", "you'll be able",
    "looking for someone", "looking for somebody", "looking for people", "for people who have", "work is fine", "part of the job", "clean driving", "hear from people", "someone who", "somebody who", "anyone who", "candidates", "applicants",
  ],
  welcome: [
    "a plus", "a real bonus", "ideally", "preferably", "would be great", "would be good", "would be nice", "would be useful", "would be handy", "is handy", "would save", "strongly preferred", "welcome", "helps", "helpful", "advantage", "advantageous", "do not need", "don't need", "desirable", "preferred", "a bonus",
    "an asset", "a strong asset", "a definite asset", "a great asset", "highly regarded", "well regarded", "highly valued", "an added bonus", "a big plus", "a huge plus", "a real plus", "a great plus", "a definite plus",
    "nice to have", "not essential", "not needed", "not required", "not necessary", "no experience",
  ],
  obliges: [
    "must", "need", "needs to", "needed", "required", "requires", "essential", "have to", "has to", "looking for someone", "looking for somebody", "want someone", "want somebody", "you should",
    "you have", "hear from people",
  ],
  unprovable: [
    "kind", "decent", "turn up", "calm", "patien-", "friendly", "reliab-", "punctual-", "sense of humo-", "team player-", "flexib-", "motivat-", "enthusias-", "passion-", "willing-", "attitude", "hard-working", "hardworking",
    "honest-", "organised", "organized", "self-starter", "able to lift", "able to stand", "lift", "years old", "or older", "over 18", "background check", "drug screen", "right to work", "entitled to work", "eligible to work",
    "own transport", "own car", "attendance", "interest in", "love of", "want to learn", "eye for", "feel for", "head for heights", "physically", "part of the job", "start at", "full-time", "part-time", "vaccinat-", "comfortable with heights",
    "tidy", "polite", "by yourself", "all weathers", "permission to work", "someone who", "somebody who",
  ],
  leadsIn: [
    "and", "also", "ideally", "you", "we do need somebody who is", "we need someone who is", "must", "should", "need to", "will need", "to have", "have", "to be able to", "to be", "need", "are", "a", "an", "the",
    "considered", "be", "it would help if you", "please note that", "successful candidate", "hold",
  ],
  offers: [
    "holiday entitlement", "days of holiday", "days holiday", "days' holiday", "days of leave", "annual leave", "days off", "pension", "salary", "bonus-",
    "per hour", "an hour", "per annum", "a year", "p.a.", "insurance", "discount-", "free", "perks", "benefits", "training budget", "paid", "tips",
    "parking", "flexible hours", "flexible working", "working hours", "contract:", "hours a week", "hours:", "competitive pay", "no weekends", "no nights", "no shifts", "weekends off",
    "we offer", "we provide", "we pay", "we give", "we also offer", "you get", "you'll get", "you will get", "you receive",
    "you will receive", "you'll receive", "you'll enjoy", "you will enjoy", "contact", "call", "interviews", "budget for", "start:", "start date", "reference:", "equal opportunit-",
  ],
  applying: [
    "apply online", "to apply", "apply with", "apply by", "apply now", "apply all the same", "applications", "your application", "send your", "send us", "your cv", "your resume",
    "cover letter", "email us", "hear from us", "hear back", "an answer within", "a reply within", "get back to you",
    "method of application", "methods of application", "application or screening", "reasonable accommodation-", "reasonable adjustment-", "recruitment process", "hiring process", "selection process", "very welcome to", "welcome to come",
    "canvassing",
  ],
  employer: [
    "subject:",     "our", "we", "we're", "we've", "our company", "our team", "founded", "since 19-", "since 20-", "is hiring", "is looking", "is seeking", "is a",
    "is an", "is the", "is one of", "are looking", "are hiring", "join us", "join our", "has grown", "has been", "employs", "in business",
    "hi all", "hello", "dear",
  ],
  asks: [
    "you", "your", "people who", "people with", "someone who", "someone with", "somebody who", "somebody with", "anyone who", "we expect", "we require",
    "we ask", "a must", "they'd like",
  ],
  does: ["you will", "you'll", "you would", "you", "candidate will", "postholder will", "role involves", "job involves", "your main task", "your main job", "your tasks", "the job is to", "the role is to"],
  colleagues: [
    "with … support", "supported by", "together with", "work with", "working with", "works with", "work closely with", "closely with", "alongside", "collaborat-", "cooperat-",
    "co-operat-", "liais-", "partner with", "coordinate with", "in contact with", "report to", "reporting to", "reports to", "support the",
    "between", "hand over to", "advise the", "align with", "the head of", "our head of", "the director of", "our director of",
  ],
  hours: [
    "shift-", "night work", "nights", "weekend-", "evening work", "evenings", "public holidays", "bank holidays", "on-call", "on call",
    "rota", "early mornings",
  ],
};
