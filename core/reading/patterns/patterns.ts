import { de } from "./de";
import { en } from "./en";
import type { Patterns } from "./language";
import { th } from "./th";

export const PATTERNS: readonly Patterns[] = [en, de, th];
