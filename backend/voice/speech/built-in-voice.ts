import type { ChildProcess } from "node:child_process";
import { startChild } from "../../heavy/child-process";
import type { Sound } from "../media/messages";
import type { Mouth } from "./ears-and-mouth";
import { respelled } from "./respelling";
import type { Sentence, SpokenSentence } from "./speaking.child";

const SPEAKING = new URL("speaking.child", import.meta.url);

/** Most of what she says, she says to everybody. */
const MOST_REMEMBERED = 60;

/** One process serves all calls, from the first to the end of the last. */
let speaking: ChildProcess | undefined;
let listeners = 0;
let sentences = 0;
const remembered = new Map<string, Promise<Sound>>();
const waiting = new Map<number, (sound: Sound) => void>();

function speakingProcess(): ChildProcess {
  if (speaking) return speaking;
  const child = startChild(SPEAKING);
  speaking = child;
  child.on("message", ({ id, sound }: SpokenSentence) => finish(id, sound));
  const gone = () => {
    if (speaking !== child) return;
    speaking = undefined;
    remembered.clear();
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

function speak(sentence: string): Promise<Sound> {
  sentences += 1;
  const id = sentences;
  return new Promise((done) => {
    waiting.set(id, done);
    speakingProcess().send({ id, text: respelled(sentence) } satisfies Sentence, () => {});
  });
}

function sayOnce(sentence: string): Promise<Sound> {
  const sound = remembered.get(sentence) ?? speak(sentence);
  remembered.delete(sentence);
  remembered.set(sentence, sound);
  const [oldest] = remembered.keys();
  if (remembered.size > MOST_REMEMBERED && oldest) remembered.delete(oldest);
  return sound;
}

/** An English voice that needs no server. Her first sentence is made while the browser connects. */
export function builtInVoice(firstSentence: string): Mouth {
  listeners += 1;
  speakingProcess();
  void sayOnce(firstSentence);
  let isResting = false;
  return {
    say: (sentence) => (isResting ? Promise.resolve(new Int16Array()) : sayOnce(sentence)),
    rest() {
      if (isResting) return;
      isResting = true;
      listeners -= 1;
      if (listeners > 0) return;
      const last = speaking;
      speaking = undefined;
      // Her greeting is the same for everybody: the next caller need not wait for the voice to load.
      const greeting = waiting.size === 0 && remembered.get(firstSentence);
      remembered.clear();
      if (greeting) remembered.set(firstSentence, greeting);
      if (last?.connected) last.disconnect();
      for (const id of [...waiting.keys()]) finish(id, new Int16Array());
    },
  };
}
