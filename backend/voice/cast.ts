// Who talks in a call: the rules, a language model, a guide through a page, or somebody to practise an interview with.
import { dialogue } from "../../core/agent/dialogue";
import { type GuidedPage, guide } from "../../core/agent/guide";
import { practice } from "../../core/agent/practice";
import type { Occasion, Talker } from "../../core/agent/talk";
import { WORDS } from "../../core/agent/words";
import { FIXED_RULES } from "../../core/contract/voice-bounds";
import type { VoiceSettings } from "../../core/contract/voice-settings";
import { type Asker, hasModel } from "../model/ask";
import { talkerWithModel } from "./turn/with-model";

export interface Scene {
  asker: Asker;
  /** Its language comes from `spokenLanguage`, and its questions in it. */
  occasion: Occasion;
  settings: VoiceSettings;
  /** Of a guide. */
  page?: GuidedPage;
  /** How she is to open a meeting; left out, she does it her own way. */
  greeting?: string;
}

/** Who talks, and what somebody is told whom she cannot hear. */
export function cast({ asker, occasion, settings, page = "oneclick", greeting = "" }: Scene): {
  talker: Talker;
  toTheUnheard: readonly string[];
} {
  const words = WORDS[occasion.language];
  if (occasion.kind === "guide") {
    const talker = guide(occasion, page);
    return { talker, toTheUnheard: [words.cannotHearGuide, ...talker.tellAll()] };
  }
  if (occasion.kind === "interview_prep") return { talker: practice(occasion), toTheUnheard: [words.cannotHear] };
  const byModel = hasModel(asker.services) && settings.backend_model !== FIXED_RULES;
  // One model talks and records the answers, so it is told both.
  const told = [settings.instructions.replaceAll("{{agentName}}", occasion.agentName), settings.backend_instructions];
  const prompts = { instructions: told.join("\n\n"), greeting };
  return {
    talker: byModel ? talkerWithModel(asker, occasion, prompts) : dialogue(occasion),
    toTheUnheard: [words.cannotHear],
  };
}
