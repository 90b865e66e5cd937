import type { Patterns } from "./language";

// biome-ignore format: a list to read
const VERBS = [
  "achieve", "act", "adapt", "administer", "advise", "analyse", "analyze", "answer", "arrange", "assemble", "assess",
  "assist", "attend", "audit", "automate", "balance", "book", "build", "calculate", "care", "carry", "check", "clean",
  "coach", "collaborate", "collect", "communicate", "compile", "complete", "conduct", "configure", "contribute",
  "coordinate", "count", "cover", "create", "debug", "define", "deliver", "demonstrate", "deploy", "design", "develop",
  "diagnose", "direct", "document", "draft", "drive", "edit", "educate", "enforce", "engage", "ensure", "establish",
  "evaluate", "examine", "expand", "explain", "facilitate", "file", "fit", "fix", "follow", "formulate", "generate",
  "greet", "guide", "handle", "help", "host", "identify", "implement", "improve", "increase", "inform", "inspect",
  "install", "instruct", "interview", "introduce", "investigate", "keep", "launch", "lead", "liaise", "load", "look",
  "maintain", "make", "manage", "measure", "meet", "mentor", "migrate", "monitor", "motivate", "negotiate", "observe",
  "operate", "order", "organise", "organize", "oversee", "own", "pack", "participate", "perform", "plan", "prepare",
  "present", "prevent", "price", "process", "produce", "promote", "provide", "purchase", "read", "receive", "recommend",
  "reconcile", "record", "recruit", "reduce", "repair", "replace", "report", "represent", "research", "resolve",
  "respond", "review", "run", "schedule", "sell", "serve", "set", "solve", "speak", "start", "supervise", "supply",
  "support", "take", "teach", "test", "train", "translate", "troubleshoot", "update", "use", "utilise", "utilize",
  "verify", "visit", "work", "write",
];

export const en: Patterns = {
  deeds: VERBS.flatMap((verb) => [verb, `${verb}s`, `${verb.replace(/e$/, "")}ing`]),
  opensOrganisation: [],
  untilToday: ["to date", "till date", "till now", "until now"],
};
