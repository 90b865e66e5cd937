// A server with the common speech endpoints, "/audio/transcriptions" and "/audio/speech".
import { z } from "zod";
import type { LanguageCode } from "../../../core/text/language";
import { deadlineIn, replyBytes } from "../../http/others-reply";
import type { Settings } from "../../settings";
import type { Sound } from "../media/messages";
import type { Ears, Mouth } from "./ears-and-mouth";
import { readWave, writeWave } from "./wave";

const USUAL_VOICE = "alloy";

/** A conversation does not wait longer. */
const HEARING_DEADLINE_MS = 15_000;
/**
 * Holds for one request; a sentence whose language is refused may take two.
 */
const SPEAKING_DEADLINE_MS = 15_000;
const LONGEST_HEARD = 6_000;
/** Some minutes of speech. */
const MOST_REPLY_BYTES = 32 * 1_024 * 1_024;
/** What a server answers to fields that it does not know. */
const REFUSED_FIELDS = [400, 422];

const transcription = z.object({ text: z.string() });

/**
 * One object both hears and speaks. It remembers whether the server accepts a language, so the
 * refused extra request is paid for once per object and not with every sentence.
 */
export function speechServer(
  { url, key, hearingModel, speakingModel }: NonNullable<Settings["speech"]>,
  voice: string,
): Ears & Mouth {
  /** Some servers know no language and refuse to hear of one. */
  let takesLanguage = true;
  const authorization = key ? { authorization: `Bearer ${key}` } : undefined;
  const ask = async (path: string, deadlineMs: number, init: RequestInit, refusals: readonly number[] = []) => {
    // The path is added to the configured one, less a closing slash: "/v1/" becomes
    // "/v1/audio/speech". A query in the configured address is kept.
    const endpoint = new URL(url);
    endpoint.pathname = `${endpoint.pathname.replace(/\/$/, "")}${path}`;
    const deadline = deadlineIn(deadlineMs);
    // A redirect fails, so the key and the sound go to no other address. `headers` has to follow
    // `...init`, or the headers of a request would replace the authorization instead of joining
    // it.
    const response = await fetch(endpoint, {
      method: "POST",
      redirect: "error",
      signal: deadline,
      ...init,
      headers: { ...authorization, ...init.headers },
    });
    // The server's own words are not passed on: some quote the key.
    if (!response.ok && !refusals.includes(response.status))
      throw new Error(`The speech server answered ${response.status}.`);
    // The same deadline covers the answer's headers and its body, so a server that starts quickly
    // and then stalls is given up too.
    const body = await replyBytes(response, MOST_REPLY_BYTES, deadline);
    if (!body) throw new Error("The speech server sends more than can be heard.");
    return { ok: response.ok, body };
  };

  return {
    async hear(sound: Sound, language: LanguageCode) {
      const body = new FormData();
      body.set("file", new Blob([new Uint8Array(writeWave(sound))], { type: "audio/wav" }), "speech.wav");
      body.set("model", hearingModel);
      body.set("language", language);
      body.set("response_format", "json");
      // No content type is set here: fetch derives it from the form, together with the boundary
      // that separates the fields.
      const heard = await ask("/audio/transcriptions", HEARING_DEADLINE_MS, { body });
      // An answer that is not JSON or has no text throws. Silence comes out as "", because blanks
      // are trimmed before the text is cut.
      return transcription.parse(JSON.parse(heard.body.toString())).text.trim().slice(0, LONGEST_HEARD);
    },
    async say(input, language) {
      const speak = (more: object, refusals: readonly number[]) =>
        ask(
          "/audio/speech",
          SPEAKING_DEADLINE_MS,
          {
            headers: { "content-type": "application/json" },
            body: JSON.stringify({
              model: speakingModel,
              voice: voice || USUAL_VOICE,
              input,
              response_format: "wav",
              ...more,
            }),
          },
          refusals,
        );
      // While a language is sent, 400 and 422 come back as a result instead of an error, which
      // allows a second try without it. That try tolerates no refusal, so a 400 with another cause
      // still ends in an error.
      let response = takesLanguage ? await speak({ language }, REFUSED_FIELDS) : await speak({}, []);
      if (!response.ok) {
        // Set before the second try, so later sentences leave the language out even if that try
        // fails.
        takesLanguage = false;
        response = await speak({}, []);
      }
      return readWave(response.body);
    },
    rest() {},
  };
}
