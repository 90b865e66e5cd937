import type { ChildProcess } from "node:child_process";
import { startChild } from "../../heavy/child-process";
import type { Sound } from "../media/messages";
import type { Mouth } from "./ears-and-mouth";
import { respelled } from "./respelling";
import type { Sentence, SpokenSentence } from "./speaking.child";

const SPEAKING = new URL("speaking.child", import.meta.url);

/** One process serves all calls, from the first to the end of the last. */
let speaking: ChildProcess | undefined;
let listeners = 0;
let sentences = 0;
const waiting = new Map<number, (sound: Sound) => void>();

function speakingProcess(): ChildProcess {
  if (speaking) return speaking;
  const child = startChild(SPEAKING);
  speaking = child;
  child.on("message", ({ id, sound }: SpokenSentence) => finish(id, sound));
  const gone = () => {
    if (speaking !== child) return;
    speaking = undefined;
    // The text of a sentence without sound still reaches the screen.
    for (const id of [...waiting.keys()]) finish(id, new Int16Array());
  };
  child.on("error", gone);
  child.on("close", gone);
  return child;
}

function finish(id: number, sound: Sound): void {
  waiting.get(id)?.(sound);
  waiting.delete(id);
}

/** An English voice that needs no server. */
export function builtInVoice(): Mouth {
  listeners += 1;
  // Ready by the time that the browser has connected.
  speakingProcess();
  let isResting = false;
  return {
    say(sentence) {
      if (isResting) return Promise.resolve(new Int16Array());
      sentences += 1;
      const id = sentences;
      return new Promise((done) => {
        waiting.set(id, done);
        speakingProcess().send({ id, text: respelled(sentence) } satisfies Sentence, () => {});
      });
    },
    rest() {
      if (isResting) return;
      isResting = true;
      listeners -= 1;
      if (listeners > 0) return;
      const last = speaking;
      speaking = undefined;
      if (last?.connected) last.disconnect();
      for (const id of [...waiting.keys()]) finish(id, new Int16Array());
    },
  };
}
