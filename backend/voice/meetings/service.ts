/*
 * These routes take a person from an invite or test ticket into a live call with the agent. The
 * page validates, joins to receive a token, posts its connection offer with that token to the room
 * route, and then asks for the agent through the start route. The two halves meet in a room row in
 * the database: connecting opens it, start marks it, and the process that holds the call looks at
 * it until the mark appears. The row is closed when the call ends or fails to connect.
 */
import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { openIn } from "../../../core/agent/agenda";
import { type RoomAnswer, roomOffer } from "../../../core/contract/voice-channel";
import { bodyOf } from "../../http/json-body";
import { rateLimit } from "../../http/rate-limits";
import { Refusal } from "../../http/refusal";
import { networkOf, senderOfAccount } from "../../http/sender";
import { letterLanguage } from "../../mail/letters";
import type { Services } from "../../services";
import { callAgentInto, closeRoom, isAgentCalled, openRoom } from "../../store/voice-rooms";
import { readVoiceSettings } from "../../store/voice-settings";
import { agendaInWork } from "../agenda";
import { allowanceOf, minutesUsed } from "../brief";
import { type CallPlan, enterMeeting, startCall } from "../calls";
import { startCountedCall } from "../counted-calls";
import { spokenLanguage } from "../speech/speech";
import { type Meeting, meetingFor, meetingOfToken, meetingRequest, roomToken } from "./access";

/** Where the page of a meeting connects. */
const ROOM_ADDRESS = "/zm-meet/room";
const LOOK_EVERY_MS = 300;

export function meetingService(services: Services) {
  const { database, now } = services;

  /** Odalie comes when the page asks for her, and that may reach another process than the one with the connection. */
  function awaitAgentCall(callId: string): void {
    // The answer has three cases: true brings the agent in, false arranges another look, and
    // anything else ends the looking. The strict comparison with false is what lets the chain stop
    // by itself.
    const look = async () => {
      const isCalled = await isAgentCalled(database, callId);
      if (isCalled) enterMeeting(callId);
      else if (isCalled === false) awaitAgentCall(callId);
    };
    // Each look sets the timer for the next only after its query has answered, so looks never
    // overlap. Without unref a waiting look would keep the process from exiting.
    setTimeout(() => look().catch(console.error), LOOK_EVERY_MS).unref();
  }

  // Everything that may refuse for want of minutes comes before the room is opened, so such a
  // refusal leaves no row behind.
  async function connect(meeting: Meeting, sdp: string, c: Context): Promise<RoomAnswer> {
    const { id, account, timeZone, closesAt, isTest } = meeting;
    const { owner_key: ownerKey } = account;
    const settings = await readVoiceSettings(database, account.id);
    const secondsOpen = Math.round((closesAt.getTime() - now().getTime()) / 1_000);
    const { secondsRemainingToday } = await allowanceOf({ services, ownerKey }, settings);
    // A test neither needs remaining minutes nor is cut short by them. For a booked meeting the
    // smaller limit holds: with 2,700 seconds until closing and 600 left today, the call gets 600.
    if (!isTest && secondsRemainingToday === 0) throw minutesUsed();
    const wanted = letterLanguage(account.preferences.language, c.req.header("accept-language"));
    const language = spokenLanguage(services.settings, settings, wanted);
    const { agenda, savedAnswers, employers } = await agendaInWork({ services, ownerKey, language });
    const callId = randomUUID();
    // The row must exist before the call starts, because both the ending of the call and the
    // request for the agent refer to it.
    await openRoom(database, { id, owner_key: ownerKey, call_id: callId });
    // The call gets its own copy of the agenda, so its changes do not reach the one read here. The
    // greeting's names are put in through functions, since a plain replacement string would give
    // signs such as "$&" a special meaning. Only the first word of the display name is used: "Ann
    // Lee" is greeted as "Ann".
    const plan: CallPlan = {
      asker: { services, ownerKey, sender: senderOfAccount(c, ownerKey), runId: "", action: "meeting" },
      sdp,
      occasion: {
        kind: "meeting",
        agentName: settings.agent_name,
        language,
        questions: structuredClone(agenda),
        saved: savedAnswers,
        employers,
        timeZone,
        mostSeconds: isTest ? secondsOpen : Math.min(secondsOpen, secondsRemainingToday),
        now,
      },
      settings,
      greeting: settings.welcome_greeting
        .replaceAll("{{userName}}", () => account.display_name.trim().split(/\s+/, 1).join())
        .replaceAll("{{agentName}}", () => settings.agent_name)
        .replaceAll("{{openCount}}", String(openIn(agenda).length)),
      // This runs when no request is waiting for it, so a failure can only be logged. It closes by
      // the id of the call, which is new for each connection, not by that of the meeting.
      ended: () => void closeRoom(database, callId).catch(console.error),
    };
    const call = { id: callId, owner_key: ownerKey, voice: settings.voice, started_at: now() };
    // A test starts the call directly and is not entered among the counted calls.
    const connected = isTest
      ? startCall(callId, plan)
      : startCountedCall(services, { ...call, mode: "meeting", agenda_total: agenda.length }, plan);
    // The room is closed before the failure is passed on, so a failed connection does not look
    // like one the agent can be called into.
    const answer = await connected.catch(async (failure: unknown) => {
      await closeRoom(database, callId);
      throw failure;
    });
    awaitAgentCall(callId);
    return answer;
  }

  return new Hono()
    .post("/validate", async (c) => {
      const { id, isTest } = await meetingFor(services, c, await bodyOf(c, meetingRequest));
      return c.json({ meeting: { id, isTest } });
    })

    .post("/join", async (c) => {
      const meeting = await meetingFor(services, c, await bodyOf(c, meetingRequest));
      return c.json({ serverUrl: ROOM_ADDRESS, token: await roomToken(services, meeting) });
    })

    .post("/room", async (c) => {
      // The offer is admitted by the token alone. The limit for the network comes after that
      // check, so a refused token does not use it up.
      const { token, sdp } = await bodyOf(c, roomOffer);
      const meeting = await meetingOfToken(services, token);
      await rateLimit(services, "callsFrom", networkOf(c));
      return c.json(await connect(meeting, sdp, c));
    })

    .post("/start", async (c) => {
      const { id } = await meetingFor(services, c, await bodyOf(c, meetingRequest));
      // This only leaves the mark in the database. The answer goes out before the agent has
      // entered, which happens at the next look of the process that holds the call.
      if (!(await callAgentInto(database, id)))
        throw new Refusal(409, "You are not connected to the room any more. Join your meeting again.");
      return c.json({});
    });
}
