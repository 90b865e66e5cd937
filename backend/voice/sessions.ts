// A call from the first offer to its report, and the short talk on a landing page.
import { randomUUID } from "node:crypto";
import { interviewQuestions } from "../../core/agent/interview-questions";
import { GREETING_CUE } from "../../core/agent/talk";
import { LANGUAGE_CODES, type LanguageCode } from "../../core/text/language";
import { action } from "../actions/action";
import { countUse, rateLimit } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import { briefToPractise } from "../opportunity/interview/contexts";
import { callOf, closeCall } from "../store/voice-calls";
import { readVoiceSettings } from "../store/voice-settings";
import { agendaInWork } from "./agenda";
import { allowanceOf, minutesUsed } from "./brief";
import { endCall, secondsOfCall, startCall } from "./calls";
import { startCountedCall } from "./counted-calls";
import { prepareConnections } from "./media/connections";
import { languageOfCall, spokenLanguage } from "./speech/speech";

/**
 * One visitor's budget for the landing pages: whoever has used 50 seconds is given 70 more.
 */
const GUIDE_SECONDS_A_DAY = 120;

export const sessionActions = [
  action("ce_voice_session", async ({ sdp, interviewContextId, timeZone }, context) => {
    const { services, ownerKey, account, sender } = context;
    const { now } = services;
    const settings = await readVoiceSettings(services.database, account?.id);
    if (!settings.enabled) throw new Refusal(403, "Odalie takes no calls just now.");
    prepareConnections();
    // An id that leads to no brief ends in a 409 instead of quietly becoming an evidence call.
    // Without an id, the brief stays undefined and the call is about evidence.
    const brief = interviewContextId ? await briefToPractise(context, interviewContextId) : undefined;
    if (interviewContextId && !brief)
      throw new Refusal(
        409,
        "This interview context is no longer current. Build a new one in the opportunity case, then start again.",
      );
    // This comes before the rate limit, so a caller without minutes does not use up a call of the
    // network. What remains also becomes the longest time that this call may last.
    const { secondsRemainingToday } = await allowanceOf(context, settings);
    if (secondsRemainingToday === 0) throw minutesUsed();
    await rateLimit(services, "callsFrom", sender.network);

    // May run twice, once for each language. An interview brings its questions from the brief and
    // has no saved answers or employers; other calls take all three from the agenda in work.
    const materialIn = async (language: LanguageCode) =>
      brief
        ? { agenda: interviewQuestions(brief, language), savedAnswers: [], employers: [] }
        : await agendaInWork({ ...context, language });
    const { agenda, savedAnswers, employers } = await materialIn(context.language);
    const language = languageOfCall(settings, context.language);
    // The page shows the agenda in its own language, while the questions are put in the language
    // of the call. With a German page and an English greeting, the material is read a second time,
    // and only its agenda is used.
    const spoken = language === context.language ? agenda : (await materialIn(language)).agenda;
    const callId = randomUUID();
    const mode = brief ? "interview_prep" : "evidence";
    const { voice } = settings;
    const call = {
      id: callId,
      owner_key: ownerKey,
      mode,
      voice,
      started_at: now(),
      agenda_total: agenda.length,
    } as const;
    // When both languages agree, `spoken` and `agenda` are the same array. The call therefore gets
    // a clone, so that nothing it does to its questions can alter the agenda returned below.
    const transport = await startCountedCall(services, call, {
      asker: context,
      sdp,
      occasion: {
        kind: mode,
        agentName: settings.agent_name,
        language,
        questions: structuredClone(spoken),
        saved: savedAnswers,
        employers,
        timeZone: timeZone ?? "UTC",
        mostSeconds: secondsRemainingToday,
        now,
      },
      settings,
    });
    return {
      mode,
      callId,
      greeting: GREETING_CUE,
      agenda,
      agentName: settings.agent_name,
      adminTestInputEnabled: account?.role === "admin",
      transport,
    };
  }),

  action("ce_voice_end", async ({ callId, reason, savedCount, transcript }, context) => {
    const { services, ownerKey } = context;
    // The lookup takes the owner's key as well as the id, so somebody else's call is answered like
    // one that does not exist.
    const call = await callOf(services.database, ownerKey, callId);
    if (!call) throw new Refusal(404, "This call is not known.");
    // The page's own count includes the time that it took to connect.
    const seconds = secondsOfCall(callId) ?? call.seconds;
    // The length is taken before this, while the call may still be live. Where no live length is
    // known, the seconds already stored stay as they are.
    endCall(callId, reason);
    // Only an evidence call hands over its transcript; for an interview the field is left out
    // altogether, since spreading `false` adds nothing.
    await closeCall(services.database, call, {
      seconds,
      reason,
      answersSaved: savedCount,
      ...(call.mode === "evidence" && { transcript }),
    });
    // Read after the call is closed, and the same way for both modes: an interview's own questions
    // are not returned here.
    const { agenda } = await agendaInWork(context);
    return { agenda };
  }),

  action("ce_guide_config", async (_, { services }) => {
    // Read without an account, so the settings are the global ones. Switching calls off there also
    // hides both guides, whatever their own switches say.
    const settings = await readVoiceSettings(services.database);
    return {
      oneclick: settings.enabled && settings.landing_guide_oneclick,
      generator: settings.enabled && settings.landing_guide_generator,
    };
  }),

  action("ce_guide_session", async ({ ownerKey, sdp, uiLang, page }, context) => {
    const { services, sender } = context;
    const settings = await readVoiceSettings(services.database);
    if (!settings.enabled || !settings[`landing_guide_${page}`])
      throw new Refusal(403, "Odalie takes no calls just now.");
    // Guides and full calls draw on the same limit of a network.
    await rateLimit(services, "callsFrom", sender.network);
    // A browser that stores nothing has no key; those of one network then share their two minutes.
    const visitor = `guide ${ownerKey || sender.network}`;
    // Counting 0 only reads what has been used; the seconds of this talk are added by `ended`.
    // Talks that overlap can pass the budget, and 130 used seconds then leave 0 rather than -10.
    const used = await countUse(services, "guideSeconds", visitor, 0);
    const secondsLeft = Math.max(0, GUIDE_SECONDS_A_DAY - used);
    // The visitor's name takes the place of the owner's key, so the talk runs under the same name
    // as its count of seconds.
    const transport = await startCall(randomUUID(), {
      asker: { ...context, ownerKey: visitor },
      sdp,
      occasion: {
        kind: "guide",
        agentName: settings.agent_name,
        language: spokenLanguage(services.settings, settings, LANGUAGE_CODES.find((code) => code === uiLang) ?? "en"),
        questions: [],
        saved: [],
        employers: [],
        timeZone: "UTC",
        mostSeconds: secondsLeft,
        now: services.now,
      },
      settings,
      page,
      // Runs when the talk is over and nobody waits for it, so a failed count is logged instead of
      // becoming an unhandled rejection.
      ended: (seconds) => void countUse(services, "guideSeconds", visitor, seconds).catch(console.error),
    });
    return { transport, secondsLeft, secondsPerDay: GUIDE_SECONDS_A_DAY };
  }),
];
