/*
 * Drives one started runtime through its public functions and reads the results from the page, the
 * storage and the script elements. The runtime is shared by all tests, and `beforeEach` resets
 * only the language and the body, so registered phrases stay. The order of the tests therefore
 * matters: the first one registers the German phrases and the second the Thai ones that later
 * tests expect.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import type { TranslationRuntime } from "../../common/window";
import { startLanguage } from "./start";

let runtime: TranslationRuntime;

/**
 * "Delete {n}" has one fixed word, so as a pattern it is tried only on labels such as `title`. The
 * Thai phrases have no entry for it.
 */
const german = { Save: "Speichern", "Your name": "Ihr Name", "{n} jobs": "{n} Stellen", "Delete {n}": "{n} löschen" };
const thai = { Save: "บันทึก", "Your name": "ชื่อของคุณ" };

const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
/**
 * In document order, so the last one is the latest request; the tests count these elements to
 * count requests.
 */
const dictionaries = () => [...document.querySelectorAll<HTMLScriptElement>('script[src*="i18n/"]')];
const body = (html: string) => {
  document.body.innerHTML = html;
};

beforeAll(() => {
  // Takes the place of the running head script: `findOwnFiles` falls back to the last script of
  // the page and reads folder and version from it. The first test expects both in the address of
  // the German dictionary.
  document.head.innerHTML = '<title>Save</title><script src="/zelmora/head.js?v=7"></script>';
  startLanguage();
  if (!window.ZMI18N) throw new Error("The runtime did not publish itself.");
  runtime = window.ZMI18N;
});

beforeEach(() => {
  runtime.set("en");
  body("");
});

test("English asks for no dictionary; another language asks once and speaks as soon as it knows something", () => {
  expect([runtime.lang, runtime.ready, dictionaries()]).toEqual(["en", true, []]);
  body("<p>Save</p><p>Your name</p>");
  const heard: string[] = [];
  const stop = runtime.onChange((code) => heard.push(code));

  // A language that is not shown takes phrases silently, without a repaint or a call to the
  // listeners.
  runtime.register("de", { Save: "Sichern" });
  expect(heard).toEqual([]);

  // `de-AT` comes down to `de`. Coming from English there is no former language to keep, so the
  // one phrase known so far is used at once and "Your name" stays English.
  runtime.set("de-AT");
  expect(document.body.textContent).toBe("SichernYour name");
  expect(document.documentElement.lang).toBe("de");
  expect(localStorage.getItem("zm_lang")).toBe("de");
  expect(dictionaries().map((script) => script.src)).toEqual(["http://localhost/zelmora/i18n/de.js?v=7"]);
  expect([runtime.ready, heard]).toEqual([false, ["de"]]);

  // The dictionary writes over the earlier "Sichern", and its arrival is heard as a second change
  // with the same code.
  window.ZM_I18N_REGISTER?.("de", german);
  expect(document.body.textContent).toBe("SpeichernIhr Name");
  expect([runtime.ready, heard]).toEqual([true, ["de", "de"]]);

  runtime.set("de");
  expect(heard).toHaveLength(2);
  stop();
  // An unknown code falls back to English. The listener was removed just before, so its count
  // stays at 2.
  runtime.set("unknown");
  expect([runtime.lang, document.body.textContent, heard.length]).toEqual(["en", "SaveYour name", 2]);
});

test("until a dictionary has come the page keeps its former language; one that fails ends the wait and is asked for again", async () => {
  runtime.set("de");
  runtime.register("th", { Save: "บันทึก" });
  // Thai knows "Save" already, yet the new texts are painted in German, because the Thai
  // dictionary as a whole has not come.
  runtime.set("th");
  body("<p>Save</p><p>Your name</p>");
  await frame();
  expect(document.body.textContent).toBe("SpeichernIhr Name");

  const waiting = runtime.whenReady();
  dictionaries().at(-1)?.dispatchEvent(new Event("error"));
  await waiting;
  // Setting Thai while it is current would return early; the detour through English leads to the
  // second request.
  runtime.set("en");
  runtime.set("th");
  expect(dictionaries().filter((script) => script.src.includes("th.js"))).toHaveLength(2);

  // The fake clock must be in place before `whenReady` is called, so that a timer started there
  // can be moved on. The wait has to end after 15 seconds though no answer comes.
  vi.useFakeTimers();
  dictionaries().at(-1)?.dispatchEvent(new Event("error"));
  const stalled = runtime.whenReady();
  vi.advanceTimersByTime(15_000);
  vi.useRealTimers();
  await stalled;

  const asked = dictionaries().length;
  dictionaries().at(-1)?.dispatchEvent(new Event("error"));
  window.dispatchEvent(new Event("online"));
  expect(dictionaries()).toHaveLength(asked + 1);

  window.ZM_I18N_REGISTER?.("th", thai);
  expect(document.body.textContent).toBe("บันทึกชื่อของคุณ");
});

test("a listener that fails stops neither the others nor the event", () => {
  const report = vi.fn();
  vi.stubGlobal("reportError", report);
  // One mock hears both the listener call and the window event, so two calls mean that both got
  // through after the first listener had thrown.
  const later = vi.fn();
  const stops = [
    runtime.onChange(() => {
      throw new Error("broken");
    }),
    runtime.onChange(later),
  ];
  window.addEventListener("zm:langchange", later, { once: true });
  runtime.set("de");
  expect(later).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenCalledOnce();
  // The runtime outlives this test, and the failing listener would go on throwing in the later
  // ones.
  for (const stop of stops) stop();
  vi.unstubAllGlobals();
});

describe("painting", () => {
  test("texts, labels, button values and the title follow every switch, always from English", () => {
    body(
      `<p title="Delete a.pdf">Save</p><input type="submit" value="Save"><input value="Save" placeholder="Your name">`,
    );
    const painted = () => [
      document.title,
      document.body.textContent,
      ...[...document.querySelectorAll("p,input")].map((element) => element.getAttribute("title") ?? ""),
      ...[...document.querySelectorAll("input")].flatMap((input) => [input.value, input.placeholder]),
    ];
    const english = painted();
    runtime.set("de");
    // The second input is no button, so its value counts as typed and stays "Save", while its
    // placeholder is translated.
    expect(painted()).toEqual(["Speichern", "Speichern", "a.pdf löschen", "", "", "Speichern", "", "Save", "Ihr Name"]);
    // With no Thai entry for "Delete {n}" the title returns to its English source instead of
    // staying German.
    runtime.set("th");
    expect(painted()).toEqual(["บันทึก", "บันทึก", "Delete a.pdf", "", "", "บันทึก", "", "Save", "ชื่อของคุณ"]);
    runtime.set("en");
    expect(painted()).toEqual(english);
  });

  test("what a person or a model wrote stays, now and when it comes later", async () => {
    runtime.set("de");
    // The pieces stay for different reasons: a mark, an editable region, an element or class that
    // is never painted, and at the end a text of 2,005 characters, above the painter's limit of
    // 2,000.
    const own = [
      '<p translate="no">Save</p>',
      '<p data-i18n="off"><b title="Save">Save</b></p>',
      "<div contenteditable>Save</div>",
      '<div contenteditable="plaintext-only">Save</div>',
      "<textarea>Save</textarea><pre>Save</pre><code>Save</code><svg><text>Save</text></svg>",
      '<div class="rt-doc"><h2>Save</h2></div><div class="zm-user-text">Save</div>',
      `<p>${"Save ".repeat(401)}</p>`,
    ].join("");
    body(own);
    await frame();
    await frame();
    // The expected side goes through a parser too, so that `contenteditable` without a value is
    // serialised alike on both sides.
    expect(document.body.innerHTML).toBe(new DOMParser().parseFromString(own, "text/html").body.innerHTML);
  });

  test("what is added during a frame is painted in that frame", async () => {
    runtime.set("de");
    await frame();
    body("<p>Save</p>");
    // A mutation observer reports in a microtask, so one resolved promise is enough and no frame
    // has passed.
    await Promise.resolve();
    expect(document.body.textContent).toBe("Speichern");
  });

  test("follows what the app writes, and settles", async () => {
    runtime.set("de");
    body("<p>Save</p><b></b>");
    await frame();
    const text = document.querySelector("p")?.firstChild as Text;
    expect(text.data).toBe("Speichern");
    // Changed texts and attributes add no nodes, so they are painted with the next frame and not
    // at once.
    text.data = "12 jobs";
    document.querySelector("b")?.setAttribute("aria-label", "Delete 3 files");
    await frame();
    // "12 jobs" is read by its number as "{n} jobs". "Delete 3 files" would need the key "Delete
    // {n} files", so the label pattern takes "3 files" as its value.
    expect(text.data).toBe("12 Stellen");
    expect(document.querySelector("b")?.getAttribute("aria-label")).toBe("3 files löschen");

    // The painter's own writes are mutations as well. After a frame in which it may look at them,
    // two frames without a change show that it does not answer itself.
    await frame();
    const changes = vi.fn();
    const observer = new MutationObserver(changes);
    observer.observe(document.body, { subtree: true, characterData: true, attributes: true, childList: true });
    await frame();
    await frame();
    observer.disconnect();
    expect(changes).not.toHaveBeenCalled();
    // The source is what the app wrote last, "12 jobs", not the "Save" that stood there first.
    runtime.set("en");
    expect(text.data).toBe("12 jobs");
  });
});

test("t fills named placeholders in every language", () => {
  runtime.register("de", { "Hello {name}, {other}": "Hallo {name}, {other}" });
  // The text is looked up with its gaps and filled afterwards; `other` has no value, so its gap
  // stays visible.
  const say = () => runtime.t("Hello {name}, {other}", { name: "Ana" });
  expect(say()).toBe("Hello Ana, {other}");
  runtime.set("de");
  expect(say()).toBe("Hallo Ana, {other}");
  expect(runtime.t(undefined)).toBe("");
});

test("formats follow the language; what cannot be formatted stays plain", () => {
  runtime.set("de");
  const { fmt } = runtime;
  expect(fmt.locale).toBe("de-DE");
  expect(fmt.number(1234.5)).toBe("1.234,5");
  // A currency style without a currency is an error in `Intl`, so the plain number is expected.
  expect(fmt.number(3, { style: "currency" })).toBe("3");
  expect(fmt.money(12)).toBe("12,00\u00a0€");
  expect(fmt.date("2024-03-09T12:00:00")).toBe("9. März 2024");
  expect(fmt.date("soon")).toBe("soon");
  expect(fmt.list(["a", "b", "c"])).toBe("a, b und c");
});

describe("the picker of a static page", () => {
  test("stands once beside the account box and switches the language", () => {
    body('<div class="nav-in"><b class="acct"></b></div>');
    window.dispatchEvent(new Event("load"));
    window.dispatchEvent(new Event("load"));
    const [picker, ...others] = document.querySelectorAll(".zm-lang");
    expect([picker?.nextElementSibling?.className, others]).toEqual(["acct", []]);

    const button = picker?.querySelector("button");
    button?.click();
    expect([picker?.className, button?.getAttribute("aria-expanded")]).toEqual(["zm-lang open", "true"]);
    document.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));
    expect(picker?.className).toBe("zm-lang");

    button?.click();
    picker?.querySelector<HTMLElement>('[lang="de"]')?.click();
    expect([runtime.lang, picker?.className, button?.textContent]).toEqual(["de", "zm-lang", "DE"]);
    // Native and English name stand side by side without a space; the tick is a drawing and adds
    // no text.
    expect(picker?.querySelector('[aria-selected="true"]')?.textContent).toBe("DeutschGerman");
  });

  test("leaves the app page to the app", () => {
    // The row would have room for a picker, but `root` decides first.
    body('<div id="root"></div><div class="nav-in"></div>');
    window.dispatchEvent(new Event("load"));
    expect(document.querySelector(".zm-lang")).toBeNull();
  });
});
