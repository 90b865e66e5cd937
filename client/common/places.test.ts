import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { addLayer } from "./layers";
import { enterPlace, enterStep, followPlaces, openPlaces } from "./places";
import { mayLeaveScreen } from "./use-leave-warning";

vi.mock("./use-leave-warning", () => ({ mayLeaveScreen: vi.fn(() => true) }));

const place = (route: string, authView: string | null = null) => ({ route, authView });
const at = (query: string) => new URL(query, location.href);

/** What is on view, as the screens would draw it. */
let shown = "";
const ends: (() => void)[] = [];

beforeEach(() => {
  window.scrollTo = () => {};
  history.pushState(null, "", "?");
  ends.push(
    openPlaces(place("home")),
    followPlaces(({ route, authView, step }) => {
      shown = [route, authView, step].filter((part) => part != null).join(" ");
    }),
  );
});
afterEach(() => {
  for (const end of ends.splice(0)) end();
});

/** Presses Back or Forward and waits until the browser stands still. */
async function press(way: "back" | "forward") {
  history[way]();
  for (let still = 0; still < 5; still++) await new Promise((turn) => setTimeout(turn, 5));
  return shown;
}

function openDialog(mayClose = () => true) {
  const element = document.body.appendChild(document.createElement("div"));
  const end = addLayer(element, () => mayClose() && end());
}

test("Back closes what is on top, then leads back; Forward finds the address as it was left", async () => {
  enterPlace(place("jobs"), at("?q=a"));
  const answers = [false, true];
  openDialog();
  openDialog(() => answers.shift() ?? true);
  history.replaceState(history.state, "", "?q=ab");
  shown = "jobs";
  for (const _stays of [1, 2, 3]) {
    expect(await press("back")).toBe("jobs");
    expect(location.search).toBe("?q=ab");
  }
  expect(await press("back")).toBe("home");
  expect(await press("forward")).toBe("jobs");
  expect(location.search).toBe("?q=ab");
});

test("steps are places of their own, and a sign-in leaves none behind", async () => {
  enterPlace(place("career"));
  enterStep(1);
  enterPlace(place("career", "signin"));
  expect(await press("back")).toBe("career 1");
  expect(await press("forward")).toBe("career signin 1");
  enterPlace(place("account"));
  expect(await press("back")).toBe("career 1");
  expect(await press("back")).toBe("career");
  enterPlace(place("career", "signin"));
  // Given up: the screen is on view already, and needs no second press.
  enterPlace(place("career"));
  expect(await press("back")).toBe("home");
});

test("who would lose typing is asked, and stays where they are", async () => {
  enterPlace(place("admin"), at("?typing"));
  shown = "admin";
  vi.mocked(mayLeaveScreen).mockReturnValueOnce(false);
  expect(await press("back")).toBe("admin");
  expect(location.search).toBe("?typing");
  expect(await press("back")).toBe("home");
});
