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
    title: ["job title", "title", "position", "job", "role", "vacancy", "job role", "opening", "position title", "post", "(?:(?:we are|we['’]re|now) )?(?:hiring|recruiting|seeking|looking for)", "we seek", "(?:we have an? )?(?:current |open )?(?:vacancy|opening|position)(?: for)?", "wanted"],
    employer: ["company", "employer", "company name", "organisation", "organization", "hiring company", "business", "school", "college", "hospital", "care home", "hotel", "restaurant", "clinic", "venue"],
    place: [
      "location", "locations", "job location", "work location", "place of work", "place", "based in", "based at", "base", "city", "town", "where",
      "office", "workplace", "site", "address",
    ],
  },
  beforeTitle: [
    "the (?:job|role|position|post):(?= )", "looking for", "look for", "searching for", "hiring", "seeking", "seeks", "recruiting(?: for)?", "in need of", "need",
    "needs", "require", "requires", "recruit", "vacancy for", "opening for", "opportunity for", "arisen for", "available for", "position of", "role of", "post of",
    "position as", "role as", "job as", "work as", "join (?:us|\\S+|our team) as", "as our(?: new| next)?", "want", "wants",
    "wanted", "on the hunt for", "(?:we['’]re|we are) after", "welcome", "appoint",
  ],
  insideNames: ["of", "the", "and", "in", "on", "at"],
  links: ["of", "for", "to", "in", "at", "the", "with", "on", "and", "as", "a", "an", "or"],
  behindTitle: ["(?:for|in|at|on|to) (?:our|its|their|my|one|the|an?|join|work|start)", "from", "who", "starting", "to \\p{Ll}+"],
  wantedBehind: ["wanted", "needed", "required", "sought"],
  aroundTitle: ["wanted", "needed", "required", "role", "position", "job", "vacancy", "opportunity", "opening", "(?:your )?(?:new |next )?(?:job|role|career) as(?: an?)?", "become an?", "(?:seeking|looking for)(?: an?)?", "hiring", "now hiring", "we are hiring", "we're hiring"],
  noNames: ["we", "you", "they", "he", "she", "it", "i", "this", "that", "these", "those", "our", "your", "my", "their", "there", "here", "who", "what", "when", "how", "if", "as", "and", "in", "at", "for", "with", "least", "must", "home", "a", "an", "the", "applications?", "apply", "send", "please"],
  praise: [
    "for", "as", "a", "an", "the", "our", "another", "new", "next", "some", "one", "two", "three", "several", "experienced", "(?:well )?qualified", "motivated", "friendly", "reliable", "skilled",
    "talented", "passionate", "enthusiastic", "dedicated", "committed", "hard-?working", "caring", "good", "great", "strong", "talented",
    "additional", "more", "few", "exceptional", "outstanding", "dynamic", "energetic", "ambitious", "confident", "and", "or", "also", "urgently", "immediately", "currently", "now",
    "full-?time", "part-?time", "permanent", "temporary",
  ],
  afterEmployer: [
    "(?:is|are) (?:now |currently |actively )?(?:looking|hiring|seeking|recruiting|searching|growing|expanding)", "(?:seeks?|needs?|wants?|requires?|invites?)", "(?:is|are) after an?", "(?:wish|wishes) to appoint", "is (?:with|feeling)",
    "(?:is|are) (?:an?|the|one)\\b", "has (?:an?|been|over|kept|made|built|\\p{Ll}+ed)\\b", "have an?\\b", "was founded", "operates", "provides", "runs", "offers",
    // "Ida and Tom Holt here."
    "(?<=\\p{Lu}\\p{Ll}+ \\p{Lu}\\p{Ll}+ )here(?=[.!,])",
  ],
  beforeEmployer: ["join", "i run", "i own", "about", "(?<=^|[.!] )we(?:['’]re| are)", "welcome to", "come to", "working for", "work for", "(?:here|we|us) at", "life at", "why"],
  atEmployer: ["at", "@", "with", "for"],
  kinds: [
    "(?:local|rural|regional|public|boutique|community|busy|small|family|private|nursing|care|day|primary|secondary|high|dental|vet(?:erinary)?|coffee|hair|beauty|nail|medical|gp|law|accounting|building) (?:\\S+ )?(?:hospital|hotel|home|practice|shop|salon|school|nursery|surgery|company|business|firm|centre|center|clinic|office)",
    "caf[eé]s?", "shop", "salon", "pub", "bar", "practice", "surgery", "garage", "farm", "bakery", "nursery", "company", "business", "firm", "school", "hotel", "restaurant", "clinic", "hospital", "warehouse", "gym", "factory", "charity", "kitchen", "office", "centre", "store", "client", "council", "club", "trust", "board(?: of \\p{L}+)?", "association", "society", "committee", "district", "county", "city", "college", "university", "parish", "church",
  ],
  agencies: ["recruit(?:ment|ing|ers?)?", "staffing", "talent", "headhunt\\p{L}+", "executive search", "search", "personnel", "resourcing", "outsourcing"],
  beforePlace: ["in", "near", "based(?: in)?", "around", "at our", "in our", "from our", "for our", "join our", "out of", "(?:north|south|east|west|heart|cent(?:re|er)|edge|outskirts) of"],
  beforeContact: [
    "(?:contact|call|ring|phone|ask for|speak (?:to|with)|talk to|write to|text|e-?mail) ?:?", "(?:questions|enquiries|inquiries)\\?? ?:", "give", "contact(?: person)?(?: is)? ?:", "(?:applications?|cv|resume|letter|questions)(?: and \\S+)? (?:to(?! be)|for the attention of) ?:?",
    "(?:send|apply)(?: \\S+){0,10} to", "applications?(?: \\S+){1,5} to", "hiring manager ?:?", "recruiter ?:?", "attn\\.? ?:?", "(?:for the )?attention(?: of)? ?:?",
  ],
  salutations: ["mr\\.?", "mrs\\.?", "ms\\.?", "miss", "dr\\.?", "prof\\.?"],
  clients: ["(?:our|my) (?:[a-z-]+ ){0,3}client(?=,|\\.| in | is | are | who | has | have )", "(?:our|my) clients(?=, (?:the|an?) )", "(?:our|my) client(?= (?:now|currently|needs|requires|seeks|wants|offers|operates) )", "a client of (?:ours|mine)", "(?:delighted|pleased|proud|excited|thrilled) to be (?:working|partnering) with", "(?:i am|i['’]m) (?:currently )?(?:working with|recruiting for|hiring for) an?", "(?:has|have) been (?:asked|engaged|appointed|instructed|retained) by an?(?= .* to (?:find|recruit|hire|fill))", "on behalf of (?:our|my|a) clients?"],
  otherJobs: ["(?:similar|related|more|other|recommended|nearby|latest) (?:jobs|roles|vacancies|positions|openings|searches)", "(?:people|others|candidates) (?:also|who)", "you (?:might|may) (?:also )?(?:like|be interested)", "jobs (?:you|near|for you)"],
  pageWords: [
    "save", "saved", "set", "share", "apply", "applied", "now", "job", "jobs", "similar", "more", "show", "see", "all", "sign", "in", "log", "login",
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
  partsOfSite: ["home", "about(?: us)?", "contact(?: us)?", "(?:our )?services", "news", "careers?", "our team", "blog", "sign in", "log ?in"],
  notices: ["(?:job |staff |internal |external |public )?vacancy(?: notice| announcement| bulletin)?", "notice of (?:job )?vacancy", "(?:job|career|employment|position) (?:announcement|opportunity|opening|posting|notice)", "(?:we are|we're|now) (?:hiring|recruiting)", "recruitment notice", "(?:come )?(?:and )?(?:work (?:for|with)|join) us", "current vacancies"],
  offices: ["(?:the |office of the )(?:town|city|county|parish) clerk", "(?:office of )?(?:the )?human resources(?: department| office)?", "hr department", "the board of (?:management|trustees|governors|directors)"],
  homes: ["home(?:page)?", "start", "jobs?", "careers?", "vacancies", "all jobs", "job search"],
  remote: ["remote", "fully remote", "100 ?% remote", "work from home", "home-?based", "home working"],
  partlyRemote: ["hybrid", "days? (?:a week )?(?:in|at) (?:the|our) office", "days? (?:a week )?(?:remote|from home)", "partly remote", "on[- ]?site", "in[- ]person", "no remote", "not remote"],
};
