// Firefox, and WebKit as iPhones have it. Playwright drives only builds of its own, so these are told by WebDriver.
import { type ChildProcess, spawn } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { connect } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { freePort } from "../../backend/testing/free-port";
import { findOnPath } from "../../scripts/product.mjs";

/** Each command as WebKit's driver knows it, and by the name that Firefox has for it. */
const COMMANDS = {
  open: ["/url", "WebDriver:Navigate"],
  run: ["/execute/sync", "WebDriver:ExecuteScript"],
  find: ["/element", "WebDriver:FindElement"],
  type: ["/element/{id}/value", "WebDriver:ElementSendKeys"],
  click: ["/element/{id}/click", "WebDriver:ElementClick"],
  enter: ["/frame", "WebDriver:SwitchToFrame"],
  resize: ["/window/rect", "WebDriver:SetWindowRect"],
} as const;
type Command = keyof typeof COMMANDS;
/**
 * Resolves to the bare value of the driver's answer and rejects when the driver reports a failure,
 * whichever engine is behind it.
 */
type Ask = (command: Command, fields: object) => Promise<unknown>;

const PATIENCE_MS = 120_000;
const ASK_AGAIN_MS = 200;

/**
 * Tries again until the result is truthy, so false, null, an empty string and a rejection all mean
 * "not yet". The deadline is checked only after a try: there is at least one, and a try that hangs
 * is not cut short. The errors of the tries are dropped, so `what` has to tell the reader which
 * wait failed.
 */
async function eventually<T>(what: string, tried: () => Promise<T>): Promise<NonNullable<T>> {
  const deadline = Date.now() + PATIENCE_MS;
  for (;;) {
    const found = await tried().catch(() => undefined);
    if (found) return found;
    if (Date.now() > deadline) throw new Error(`Waited in vain for ${what}.`);
    await pause(ASK_AGAIN_MS);
  }
}

interface Started {
  ask: Ask;
  stop(): Promise<void>;
}

/** Ends what was started, the newest first, and removes its folder. */
function held(folder: string) {
  const programs: ChildProcess[] = [];
  return {
    start(command: string, args: string[], env: Record<string, string> = {}) {
      // Put in front, so that stop meets the newest program first. HOME points into the temporary
      // folder, which keeps settings and caches away from the user's own.
      programs.unshift(spawn(command, args, { stdio: "ignore", env: { ...process.env, HOME: folder, ...env } }));
    },
    async stop() {
      for (const program of programs) {
        // The listener is there before the kill, or the exit could go unnoticed. A program that a
        // signal has already ended also has a null exitCode, but then kill() gives false and
        // nothing waits for an exit that is past.
        const ended = new Promise((resolve) => program.once("exit", resolve));
        if (program.exitCode === null && program.kill()) await ended;
      }
      // Comes after the loop, because a program that still runs could write into the folder while
      // it is being removed.
      rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}

async function startWebkit(): Promise<Started> {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-webkit-"));
  const { start, stop } = held(folder);
  // The display only borrows a port's number, as in ":40213", to make a clash with another display
  // unlikely; Xvfb is told not to listen on TCP.
  const [port, display] = [await freePort(), `:${await freePort()}`];
  start("Xvfb", [display, "-screen", "0", "1400x1000x24", "-nolisten", "tcp"]);
  start("WebKitWebDriver", ["-p", String(port)], {
    DISPLAY: display,
    GDK_BACKEND: "x11",
    LIBGL_ALWAYS_SOFTWARE: "1",
    // Its sandbox needs rights that a container does not have. It sees our own pages only.
    WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: "1",
  });
  // The driver wraps results and failures alike in `value`; on a failure that holds the message to
  // throw.
  const post = async (path: string, fields: object) => {
    const reply = await fetch(`http://127.0.0.1:${port}${path}`, { method: "POST", body: JSON.stringify(fields) });
    const { value } = await reply.json();
    if (!reply.ok) throw new Error(value.message || value.error);
    return value;
  };
  // The driver has only just been spawned, so refused connections are expected at first and tried
  // again.
  const { sessionId } = await eventually("WebKit", () => post("/session", { capabilities: {} }));
  return {
    ask: (command, fields) => {
      // With the id "e1", a click goes to /element/e1/click. For `enter` the id is an object and
      // its string is useless, but that path has no {id} to replace.
      const id = "id" in fields ? String(fields.id) : "";
      return post(`/session/${sessionId}${COMMANDS[command][0].replace("{id}", id)}`, fields);
    },
    async stop() {
      // Ends the session while the driver still runs, so that it can close the browser it opened.
      // A failure here is ignored, or the programs and the folder would be left behind.
      await fetch(`http://127.0.0.1:${port}/session/${sessionId}`, { method: "DELETE" }).catch(() => {});
      await stop();
    },
  };
}

async function startFirefox(): Promise<Started> {
  const folder = mkdtempSync(join(tmpdir(), "zelmora-firefox-"));
  const { start, stop } = held(folder);
  const port = await freePort();
  const profile = join(folder, "profile");
  mkdirSync(profile);
  // Firefox reads this file when it starts, so the port has to be written before the program is
  // spawned.
  writeFileSync(join(profile, "user.js"), `user_pref("marionette.port", ${port});`);
  start("firefox-esr", ["--headless", "--no-remote", "--marionette", "--profile", profile]);

  // Each try makes a new socket, since one whose connection was refused is of no more use.
  const socket = await eventually("Firefox", async () => {
    const socket = connect(port, "127.0.0.1");
    await new Promise((resolve, reject) => socket.once("connect", resolve).once("error", reject));
    return socket;
  });
  type Answer = [kind: number, id: number, failure: { message: string } | null, result: { value?: unknown }];
  // The commands that were sent, by id, each with the function that settles its promise.
  const waiting = new Map<number, (answer: Answer) => void>();
  let received = Buffer.alloc(0);
  // Each message is its length in bytes, a colon, and JSON.
  socket.on("data", (data) => {
    // A chunk may end inside a message or hold several, so bytes are gathered and the loop takes
    // out whatever is complete.
    received = Buffer.concat([received, data]);
    for (;;) {
      const colon = received.indexOf(":");
      // For "13:[1,1,null,{}]" the colon is at 2 and the end at 2 + 1 + 13 = 16. Without a colon
      // this number means nothing, and the next line returns before it is used.
      const end = colon + 1 + Number(received.subarray(0, colon));
      if (colon < 0 || received.length < end) return;
      const message = JSON.parse(received.subarray(colon + 1, end).toString());
      received = received.subarray(end);
      // The greeting that Firefox sends on connecting is an object, not an array, and answers no
      // command.
      if (Array.isArray(message)) waiting.get(message[1])?.(message as Answer);
    }
  });
  let asked = 0;
  const send = async (name: string, fields: object) => {
    const id = ++asked;
    const message = JSON.stringify([0, id, name, fields]);
    // Registered before the write, so that the answer finds somebody waiting.
    const answered = new Promise<Answer>((resolve) => waiting.set(id, resolve));
    // The length counts bytes: "é" is one character but two bytes, and a count of characters would
    // cut the message short.
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const [, , failure, result] = await answered;
    if (failure) throw new Error(failure.message);
    return result;
  };
  // Firefox takes the other commands only within a session.
  await send("WebDriver:NewSession", {});
  return {
    ask: async (command, fields) => (await send(COMMANDS[command][1], fields)).value,
    async stop() {
      socket.destroy();
      await stop();
    },
  };
}

const ENGINES = {
  webkit: { programs: ["WebKitWebDriver", "Xvfb"], start: startWebkit },
  firefox: { programs: ["firefox-esr"], start: startFirefox },
};
export type EngineName = keyof typeof ENGINES;

/**
 * One missing program is enough for false, so WebKit without Xvfb counts as not installed.
 */
export const isInstalled = (name: EngineName): boolean =>
  ENGINES[name].programs.every((program) => findOnPath([program]));

/**
 * One set of steps for both engines. Expressions are source text that runs in the page, not
 * functions. The steps that look for something keep trying for up to PATIENCE_MS, while open,
 * resize and valueOf ask once and pass a failure on.
 */
export interface Engine {
  open(address: string): Promise<void>;
  resize(size: { width: number; height: number }): Promise<void>;
  /** The value of an expression in the page, or in the frame that was entered last. */
  valueOf<T>(expression: string): Promise<T>;
  /** Waits until an expression in the page is true. */
  until(expression: string): Promise<void>;
  chooseFile(selector: string, path: string): Promise<void>;
  /** Waits for the button with these words, or for one that begins with them, and presses it. */
  press(words: string): Promise<void>;
  enterFrame(selector: string): Promise<void>;
  stop(): Promise<void>;
}

export async function startEngine(name: EngineName): Promise<Engine> {
  const { ask, stop } = await ENGINES[name].start();
  const run = (script: string, ...args: unknown[]) => ask("run", { script, args });
  /** The only value of an element's record is its id. */
  const idOf = (element: unknown) => Object.values(element as Record<string, string>)[0];
  // Until the element exists the driver answers with an error, which `eventually` takes as a
  // reason to ask again.
  const find = (selector: string) =>
    eventually(selector, async () => idOf(await ask("find", { using: "css selector", value: selector })));
  return {
    async open(address) {
      await ask("open", { url: address });
    },
    async resize(size) {
      await ask("resize", size);
    },
    valueOf: <T>(expression: string) => run(`return ${expression}`) as Promise<T>,
    async until(expression) {
      // Boolean() keeps the answer to something that can be sent, even if the expression gives an
      // object. An expression that throws, say because its element is not there yet, is tried
      // again.
      await eventually(expression, () => run(`return Boolean(${expression})`));
    },
    async chooseFile(selector, path) {
      // Typing a path into a file input is how WebDriver chooses a file.
      await ask("type", { id: await find(selector), text: path });
    },
    async press(words) {
      await eventually(`the button "${words}"`, async () => {
        // Only visible buttons count, with runs of white space made into one space. "Save" also
        // fits "Save as", and of several the last in the document is taken.
        const button = await run(
          `const named = [...document.querySelectorAll("button")].filter((button) =>
            button.checkVisibility() && button.innerText.replace(/\\s+/g, " ").trim().startsWith(arguments[0]));
          return named.at(-1)`,
          words,
        );
        if (!button) return false;
        // If the button has gone or is covered by now, the click rejects and the next try looks it
        // up afresh.
        await ask("click", { id: idOf(button) });
        return true;
      });
    },
    async enterFrame(selector) {
      // The search happens in the frame that is current now, so a second call enters a frame
      // inside the first.
      const id = await find(selector);
      // Firefox has a field of its own for the element.
      await ask("enter", { id: { [ELEMENT]: id }, element: id });
    },
    stop,
  };
}

/** By this name a frame's element is known as one. */
const ELEMENT = "element-6066-11e4-a52e-4f735466cecf";
