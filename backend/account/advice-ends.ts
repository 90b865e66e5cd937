/*
 * Lets the reader of a letter end the advice mails without signing in. The link carries a signed
 * pass that names the account; opening it shows a question, and posting to the same address
 * switches the mails off. Both ways read the account from the pass afresh, and whatever cannot be
 * read ends on the page for links that are too old.
 */
import { type Context, Hono } from "hono";
import { html } from "hono/html";
import { DAY_MS } from "../../core/day";
import { serverPage } from "../http/server-page";
import { ADVICE_PAGES } from "../mail/advice";
import { letterLanguage } from "../mail/letters";
import type { Services } from "../services";
import { sendForm } from "../sign-in/app-pages";
import { signedPass, subjectOfPass } from "../sign-in/signed-pass";
import { type AccountRow, accountWithId, mergePreferences } from "../store/accounts";

const PATH = "/account/advice/end";
/** Somebody may come back to an old letter. */
const LINK_HOLDS_S = (2 * 365 * DAY_MS) / 1_000;
const SUBJECT = /^advice\/(.+)$/;

/** Ends the advice for whoever opens it, signed in or not. */
export function linkThatEndsAdvice({ settings, tokenSecret, now }: Services, { id }: Pick<AccountRow, "id">): string {
  const pass = signedPass(tokenSecret, `advice/${id}`, LINK_HOLDS_S, now());
  return `${settings.pageOrigin}/zm-auth${PATH}?pass=${pass}`;
}

/** A mail program may open the link by itself, so that only asks; the press, or the program's own button, ends them. */
export function adviceCalls(services: Services) {
  const { database, settings, tokenSecret, now } = services;

  async function readerOf(c: Context): Promise<AccountRow | undefined> {
    // A missing or invalid pass becomes an empty text, which does not match, so there is no id. A
    // pass for "advice/42" gives "42"; one signed for another subject gives nothing.
    const [, id] = SUBJECT.exec(subjectOfPass(tokenSecret, c.req.query("pass") ?? "", now()) ?? "") ?? [];
    return id ? accountWithId(database, id) : undefined;
  }

  function page(c: Context, account: AccountRow | undefined, title: "question" | "done" | "tooOld") {
    const language = letterLanguage(account?.preferences.language, c.req.header("accept-language"));
    const texts = ADVICE_PAGES[language];
    // Without an action the form posts to the address it stands at, so the pass in the query comes
    // along.
    const form = html`<form method="post"><button class="main">${texts.end}</button></form>`;
    const text = html`<p>${texts.again}</p>`;
    const way = html`<p><a href="/zelmora/?route=account">${texts.account}</a></p>`;
    return sendForm(c, settings, serverPage(texts[title], html`${text}${title === "question" ? form : way}`, language));
  }

  return new Hono()
    .get(PATH, async (c) => {
      const account = await readerOf(c);
      return page(c, account, account ? "question" : "tooOld");
    })
    .post(PATH, async (c) => {
      const account = await readerOf(c);
      // Changes this one preference. Pressing again sets the same value and shows the same page.
      if (account) await mergePreferences(database, account.id, { emailTips: false });
      return page(c, account, account ? "done" : "tooOld");
    });
}
