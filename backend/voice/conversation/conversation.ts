// One conversation with Odalie: what she hears, thinks and says, and the messages of its channel.
import { randomUUID } from "node:crypto";
import { z } from "zod";
import { inOneBreath } from "../../../core/agent/pauses";
import type { Talk, Talker } from "../../../core/agent/talk";
import { WORDS } from "../../../core/agent/words";
import {
  type AgentState,
  clientEvent,
  type RoomIdentity,
  type ServerEvent,
} from "../../../core/contract/voice-channel";
import type { LanguageCode } from "../../../core/text/language";
import { parsedJson } from "../../http/json-body";
import { type Connection, openConnection } from "../media/connections";
import type { Speech } from "../speech/ears-and-mouth";
import { tooFast } from "../too-fast";
import { listener } from "./listener";
import { pageTools } from "./page-tools";
import { speaker } from "./speaker";

/** A page that does not tell by then whether it can recognise speech cannot. */
const HANDSHAKE_MS = 1_000;
/** For the last message to reach the page before the connection ends. */
const FAREWELL_MS = 2_000;
/** More than anybody says or types; what comes faster is not answered. */
const MOST_SAID_A_SECOND = 5;
/** How long before the end of the time she says so. */
const NOTICE_SECONDS = 8;

interface ConversationPlan {
  /** A call begins when the page asks for the greeting, a guide by itself, a meeting when she is sent in. */
  kind: "call" | "guide" | "meeting";
  sdp: string;
  language: LanguageCode;
  speech: Speech;
  talker: Talker;
  /** Her first words to somebody whom she cannot hear from the start. */
  hello: string;
  /** What she then says to them. Then a guide leaves; all others go on in writing. */
  toTheUnheard: readonly string[];
  mostSeconds: number;
  /** Once, with the time that the connection stood. */
  ended(seconds: number, reason: string): void;
}

export interface Conversation {
  /** For the browser. */
  sdp: string;
  /** She comes into the meeting. A second time changes nothing. */
  enter(): void;
  seconds(): number;
  end(reason: string): void;
}

const meetingReply = z.object({ requestId: z.string(), result: z.string() });

/** Null when the browser's offer cannot be used. */
export async function beginConversation(plan: ConversationPlan): Promise<Conversation | null> {
  const { kind, language, talker } = plan;
  const { mouth, ears } = plan.speech;

  let connection: Connection | null = null;
  let openedAt: number | undefined;
  let endedAt: number | undefined;
  let reason = "";
  let isMuted = false;
  let isGreeted = false;
  const timers: NodeJS.Timeout[] = [];

  const milliseconds = () => (openedAt === undefined ? 0 : Math.round((endedAt ?? performance.now()) - openedAt));
  const seconds = () => Math.round(milliseconds() / 1_000);
  const send = (event: ServerEvent) => connection?.send(JSON.stringify(event));
  const later = (delay: number, work: () => void) => timers.push(setTimeout(work, delay));

  const voice = speaker({
    language,
    mouth,
    play: (id, sound) => connection?.play(id, sound),
    hush: () => connection?.hush(),
    said(text) {
      hasReplied = true;
      const speak = mouth.isSilent && { speak: language };
      send({ type: "session.output_transcript.delta", delta: `${text} `, end_ms: milliseconds(), ...speak });
      transcribe("odalie", text);
    },
    turned: attend,
    failed: () =>
      send({ type: "error", error: { message: "Odalie's voice is not available just now. Read what she says." } }),
  });
  const { use, settle } = pageTools(kind === "meeting", language, send);
  const talk: Talk = { say: voice.say, use, show: (waiting) => send({ type: "session.answer", waiting }) };

  /** Tells the page whether she speaks or listens. */
  function attend(): void {
    const isTalking = voice.isTalking();
    if (!ears) send({ type: "session.recognition", listening: !isTalking && !isMuted, language });
    if (kind === "meeting") presence(isTalking ? "speaking" : "listening");
  }

  const presence = (state: AgentState) =>
    send({ type: "room.participant", identity: "odalie", attributes: { "lk.agent.state": state } });

  function transcribe(from: RoomIdentity, text: string): void {
    if (kind !== "meeting") return;
    const attributes = { "lk.segment_id": randomUUID(), "lk.transcription_final": "true" } as const;
    send({ type: "room.message", topic: "lk.transcription", from, text, attributes });
  }

  function transcribed(text: string): void {
    send({ type: "session.input_transcript.delta", delta: `${text} `, end_ms: milliseconds() });
    transcribe("person", text);
  }

  const person = listener({
    language,
    ears,
    said: transcribed,
    finished: (texts) => answer(inOneBreath(texts, language), true),
    saidNothing: voice.resume,
    isSlow: () => voice.say(WORDS[language].stillListening),
    failed() {
      send({ type: "error", error: { message: "Odalie could not hear that. Say it again in a moment." } });
      voice.stop();
      voice.say(WORDS[language].notHeard);
    },
  });

  const isFlood = tooFast(MOST_SAID_A_SECOND);
  /** Since the person spoke last. */
  let hasReplied = true;

  function answer(text: string, isSpoken = false): void {
    person.rest();
    if (reason || !isGreeted || isFlood()) return;
    const goesOn = isSpoken ? !hasReplied : undefined;
    hasReplied = false;
    voice.stop();
    talker.hear(text, talk, goesOn).catch(apologise);
  }

  function apologise(failure: unknown): void {
    console.error(failure);
    send({ type: "error", error: { message: "Something went wrong on our side. Try again in a moment." } });
  }

  /** Not known before the greeting. */
  let canHear: boolean | undefined;
  let canRecognise: (can: boolean) => void = () => {};
  const isHeard = new Promise<boolean>((resolve) => {
    canRecognise = resolve;
  });

  async function greet(): Promise<void> {
    if (isGreeted) return;
    isGreeted = true;
    if (kind === "meeting") {
      presence("initializing");
      connection?.appear();
    }
    canHear = await isHeard;
    if (!canHear) excuse(kind === "guide" ? [plan.hello] : []);
    if (canHear || kind !== "guide") talker.greet(talk);
  }

  /** She cannot hear the person. Who lost the recognition in the middle of a talk was greeted already. */
  function excuse(first: readonly string[] = []): void {
    canHear = false;
    // Any noise at a microphone that nobody listens to would silence her.
    connection?.listen(false);
    person.hushed();
    voice.stop();
    voice.say(...first, ...plan.toTheUnheard);
    if (kind === "guide") voice.afterwards(() => end("this browser cannot recognise speech"));
  }

  function opened(): void {
    openedAt = performance.now();
    if (ears) canRecognise(true);
    else {
      send({ type: "session.recognition", listening: false, language });
      later(HANDSHAKE_MS, () => canRecognise(false));
    }
    send({ type: "session.started" });
    if (kind === "guide") void greet();
    else later((plan.mostSeconds - NOTICE_SECONDS) * 1_000, sayTimeIsUp);
    later(plan.mostSeconds * 1_000, () => end("the time was up"));
  }

  function sayTimeIsUp(): void {
    voice.stop();
    voice.say(WORDS[language].timeIsUp);
  }

  /** What an administrator typed to try her; answered at the next "response.create". */
  let typed = "";

  function take(text: string): void {
    const read = clientEvent.safeParse(parsedJson(text));
    if (!read.success || reason) return;
    const event = read.data;
    switch (event.type) {
      case "session.instructions.append":
        send({ type: "session.instructions.appended", client_event_id: event.event_id });
        break;
      case "session.thinking.append":
        if (event.event_id?.startsWith("admin_test_")) typed = event.content.slice(event.content.indexOf("\n") + 1);
        send({ type: "session.thinking.appended", client_event_id: event.event_id });
        break;
      case "response.create":
        if (!isGreeted) void greet();
        else if (typed) answer(typed);
        typed = "";
        break;
      case "response.item.create":
        settle(event.item.call_id, event.item.output);
        break;
      case "session.input_audio.mute":
      case "session.input_audio.unmute":
        isMuted = event.type === "session.input_audio.mute";
        connection?.listen(!isMuted && canHear !== false);
        person.hushed();
        send({ type: isMuted ? "session.input_audio.muted" : "session.input_audio.unmuted" });
        attend();
        break;
      case "session.recognition.available":
        canRecognise(event.available);
        if (!event.available && canHear) excuse();
        break;
      case "session.answer":
        if (isGreeted) talker.write?.(event.answer, event.isAgreed, talk).catch(apologise);
        break;
      case "session.input_text":
        if (event.text && event.isTyped) {
          transcribed(event.text);
          answer(event.text);
        }
        // What was recognised while she spoke is her own voice.
        else if (event.text && !ears && !isMuted && !voice.isTalking()) person.recognised(event.text);
        break;
      case "room.message":
        if (event.topic === "lk.chat") answer(event.text);
        else {
          const reply = meetingReply.safeParse(parsedJson(event.text)).data;
          if (reply) settle(reply.requestId, reply.result);
        }
        break;
      case "session.close":
        end("hung up");
    }
  }

  function end(why: string): void {
    if (reason) return;
    reason = why;
    endedAt = performance.now();
    voice.stop();
    if (kind === "meeting") send({ type: "room.participant", identity: "odalie", attributes: null });
    send({ type: "session.closed", reason, usage: { seconds: seconds() } });
    // The page hangs up itself once it has read that.
    later(FAREWELL_MS, () => connection?.close());
  }

  connection = await openConnection(plan.sdp, {
    wantsSound: ears !== null,
    opened,
    message: take,
    voice() {
      if (canHear === false) return;
      person.began();
      voice.interrupt();
    },
    heard: person.paused,
    playing: voice.playing,
    quiet: voice.quiet,
    closed() {
      for (const timer of timers) clearTimeout(timer);
      person.rest();
      mouth.rest();
      plan.ended(seconds(), reason || "the connection dropped");
    },
  });
  return connection && { sdp: connection.answer, enter: () => void greet(), seconds, end };
}
