import type { AdvertWords } from "./language";

// biome-ignore format: lists to read
export const en: AdvertWords = {
  greetings: ["hi", "hey", "hello", "dear", "good morning", "good afternoon", "morning"],
  closings: [
    "(?:kind|best|warm|many|warmest|kindest)? ?regards", "all the best", "best wishes", "best", "cheers", "thanks(?: so much| a lot| again| in advance)?",
    "thank you", "many thanks", "yours (?:sincerely|faithfully|truly)", "sincerely", "love", "take care", "speak soon",
    "talk soon", "see you(?: soon)?", "good luck", "sent from my \\w+",
  ],
  mailHeads: ["from", "to", "cc", "sent", "date", "reply-to"],
  subjects: ["subject"],
  labels: {
    title: ["job title", "title", "position", "job", "role", "vacancy", "job role", "opening", "position title", "post"],
    employer: ["company", "employer", "company name", "organisation", "organization", "hiring company", "business", "school", "college", "hospital", "care home", "hotel", "restaurant", "clinic", "venue"],
    place: [
      "location", "locations", "job location", "work location", "place of work", "place", "based in", "base", "city", "where",
      "office", "workplace", "site", "address",
    ],
  },
  beforeTitle: [
    "looking for", "look for", "searching for", "hiring", "seeking", "seeks", "recruiting(?: for)?", "in need of", "need",
    "needs", "require", "requires", "recruit", "vacancy for", "opening for", "opportunity for", "arisen for", "available for", "position of", "role of", "post of",
    "position as", "role as", "job as", "work as", "join (?:us|\\S+|our team) as", "as our(?: new| next)?", "want", "wants",
    "wanted", "on the hunt for", "welcome", "appoint",
  ],
  insideNames: ["of", "the", "and", "in", "on", "at"],
  links: ["of", "for", "to", "in", "at", "the", "with", "on", "and", "as", "a", "an", "or"],
  behindTitle: ["(?:for|in|at|on|to) (?:our|its|their|my|one|the|an?|join|work|start)", "from", "who", "starting", "to \\p{Ll}+"],
  wantedBehind: ["wanted", "needed", "required", "sought"],
  aroundTitle: ["wanted", "needed", "required", "role", "position", "job", "vacancy", "opportunity", "opening", "hiring", "now hiring", "we are hiring", "we're hiring"],
  noNames: ["we", "you", "they", "he", "she", "it", "i", "this", "that", "these", "those", "our", "your", "my", "their", "there", "here", "who", "what", "when", "how", "if", "as", "and", "in", "at", "for", "with", "least", "home", "a", "an", "the"],
  praise: [
    "for", "as", "a", "an", "the", "our", "another", "new", "next", "some", "one", "two", "three", "several", "experienced", "(?:well )?qualified", "motivated", "friendly", "reliable", "skilled",
    "talented", "passionate", "enthusiastic", "dedicated", "committed", "hard-?working", "caring", "good", "great", "strong", "talented",
    "additional", "more", "few", "exceptional", "outstanding", "dynamic", "energetic", "ambitious", "confident", "and", "or", "also", "urgently", "immediately", "currently", "now",
    "full-?time", "part-?time", "permanent", "temporary",
  ],
  afterEmployer: [
    "(?:is|are) (?:now |currently |actively )?(?:looking|hiring|seeking|recruiting|searching|growing|expanding)", "(?:seeks?|needs?|wants?|requires?|invites?)",
    "(?:is|are) (?:an?|the|one)\\b", "has (?:an?|been|over)\\b", "have an?\\b", "was founded", "operates", "provides", "runs", "offers",
  ],
  beforeEmployer: ["join", "about", "welcome to", "come to", "working for", "work for", "(?:here|we|us) at", "life at", "why"],
  atEmployer: ["at", "@", "with", "for"],
  kinds: [
    "(?:local|busy|small|family|private|nursing|care|day|primary|secondary|high|dental|vet(?:erinary)?|coffee|hair|beauty|nail|medical|gp|law|accounting|building) (?:\\S+ )?(?:home|practice|shop|salon|school|nursery|surgery|company|business|firm|centre|center|clinic|office)",
    "caf[eé]s?", "shop", "salon", "pub", "bar", "practice", "surgery", "garage", "farm", "bakery", "nursery", "company", "business", "firm", "school", "hotel", "restaurant", "clinic", "hospital", "warehouse", "gym", "factory", "charity", "kitchen", "office", "centre", "store", "client",
  ],
  agencies: ["recruit(?:ment|ing|ers?)?", "staffing", "talent", "headhunt\\p{L}+", "executive search", "search", "personnel", "resourcing"],
  beforePlace: ["in", "near", "based in", "around", "at our", "in our", "from our", "for our", "out of"],
  beforeContact: [
    "(?:contact|call|ring|phone|ask for|speak (?:to|with)|talk to|write to|text|e-?mail) ?:?", "give", "contact(?: person)?(?: is)? ?:", "(?:applications?|cv|resume|letter|questions)(?: and \\S+)? (?:to|for the attention of) ?:?",
    "(?:send|apply)(?: \\S+){0,10} to", "hiring manager ?:?", "recruiter ?:?", "attn\\.? ?:?", "(?:for the )?attention(?: of)? ?:?",
  ],
  salutations: ["mr\\.?", "mrs\\.?", "ms\\.?", "miss", "dr\\.?", "prof\\.?"],
  clients: ["(?:our|my) (?:[a-z-]+ ){0,3}client(?=,|\\.| in | is | who | has )", "a client of (?:ours|mine)", "on behalf of (?:our|my|a) client"],
  otherJobs: ["(?:similar|related|more|other|recommended|nearby|latest) (?:jobs|roles|vacancies|positions|openings|searches)", "(?:people|others|candidates) (?:also|who)", "you (?:might|may) (?:also )?(?:like|be interested)", "jobs (?:you|near|for you)"],
  pageWords: [
    "save", "saved", "share", "apply", "applied", "now", "job", "jobs", "similar", "more", "show", "see", "all", "sign", "in", "log", "login",
    "up", "out", "register", "menu", "search", "home", "back", "next", "previous", "accept", "cookies", "cookie", "settings", "reject",
    "manage", "preferences", "easy", "quick", "quickly", "follow", "following", "followers", "report", "this", "posted", "promoted", "reposted", "ago", "day", "days", "hour",
    "hours", "week", "weeks", "month", "months", "today", "yesterday", "new", "full", "part", "time", "full-time", "part-time", "permanent", "temporary", "contract", "view", "views", "viewed", "applicants", "applicant", "people", "clicked", "print",
    "copy", "link", "alert", "alerts", "create", "email", "e-mail", "mail", "me", "company", "companies", "reviews", "review", "rating", "salary", "salaries", "pay", "help",
    "privacy", "policy", "terms", "my", "account", "profile", "messages", "notifications", "upload", "cv", "resume", "actively",
    "recruiting", "hiring", "responded", "urgently", "featured", "sponsored", "ad", "skip", "to", "main", "content", "the", "of", "and", "on", "for", "your", "you", "this", "hide", "less", "read", "continue",
    "open", "app", "get", "download", "install", "close", "cancel", "ok", "okay", "yes", "no", "details", "description", "overview", "about", "us", "benefits", "requirements", "responsibilities",
    "summary", "highlights", "qualifications", "insights", "employees", "employee", "candidates", "recommended", "top", "early", "be", "an", "a", "am", "pm", "facebook", "twitter", "linkedin", "whatsapp", "indeed", "instagram", "x", "messenger", "telegram",
    "remote", "fully", "hybrid", "on-site", "onsite", "site", "location", "website", "visit", "contact", "learn", "job type", "type", "shift", "schedule", "monday", "friday", "summary", "role", "position", "hi", "hello", "welcome", "start", "immediate", "asap", "results", "result", "filter", "filters", "sort", "by", "date", "relevance", "near", "nearby", "nearest",
    "discover", "explore", "browse", "careers", "career", "team", "message", "tips", "advice", "salary", "estimate", "estimated", "level", "entry", "mid", "senior", "other", "opportunities", "employer", "employers", "is", "are", "was",
  ],
  homes: ["home(?:page)?", "start", "jobs?", "careers?", "vacancies", "all jobs", "job search"],
  remote: ["remote", "fully remote", "100 ?% remote", "work from home", "home-?based", "home working"],
  partlyRemote: ["hybrid", "days? (?:a week )?(?:in|at) (?:the|our) office", "days? (?:a week )?(?:remote|from home)", "partly remote", "on-?site", "no remote", "not remote"],
};
