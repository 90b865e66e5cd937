import { type Context, Hono } from "hono";
import { html } from "hono/html";
import { DAY_MS } from "../../core/day";
import { serverPage } from "../http/server-page";
import { type LetterLanguage, letterLanguage } from "../mail/letters";
import type { Services } from "../services";
import { sendForm } from "../sign-in/app-pages";
import { signedPass, subjectOfPass } from "../sign-in/signed-pass";
import { type AccountRow, accountWithId, mergePreferences } from "../store/accounts";

const PATH = "/account/advice/end";
/** Somebody may come back to an old letter. */
const LINK_HOLDS_S = (2 * 365 * DAY_MS) / 1_000;
const SUBJECT = /^advice\/(.+)$/;

interface Texts {
  question: string;
  end: string;
  done: string;
  again: string;
  tooOld: string;
  account: string;
}

const TEXTS: Record<LetterLanguage, Texts> = {
  en: {
    question: "No more advice by email?",
    end: "End the letters",
    done: "You get no more advice by email.",
    again: "Mail about your own documents is not part of this. You can change both on your account page.",
    tooOld: "This link does not work any more.",
    account: "Open your account page",
  },
  de: {
    question: "Keine Tipps mehr per E-Mail?",
    end: "Tipps abbestellen",
    done: "Sie bekommen keine Tipps mehr per E-Mail.",
    again: "E-Mails zu Ihren eigenen Dokumenten gehören nicht dazu. Beides können Sie auf Ihrer Kontoseite ändern.",
    tooOld: "Dieser Link funktioniert nicht mehr.",
    account: "Kontoseite öffnen",
  },
  th: {
    question: "เลิกรับคำแนะนำทางอีเมลหรือไม่",
    end: "เลิกรับคำแนะนำ",
    done: "คุณจะไม่ได้รับคำแนะนำทางอีเมลอีก",
    again: "อีเมลเกี่ยวกับเอกสารของคุณเองไม่รวมอยู่ด้วย เปลี่ยนทั้งสองอย่างได้ที่หน้าบัญชีของคุณ",
    tooOld: "ลิงก์นี้ใช้ไม่ได้แล้ว",
    account: "เปิดหน้าบัญชี",
  },
};

/** Ends the advice for whoever opens it, signed in or not. */
export function linkThatEndsAdvice({ settings, tokenSecret, now }: Services, { id }: Pick<AccountRow, "id">): string {
  const pass = signedPass(tokenSecret, `advice/${id}`, LINK_HOLDS_S, now());
  return `${settings.pageOrigin}/zm-auth${PATH}?pass=${pass}`;
}

/** A mail program may open the link by itself, so that only asks; the press, or the program's own button, ends them. */
export function adviceCalls(services: Services) {
  const { database, settings, tokenSecret, now } = services;

  async function readerOf(c: Context): Promise<AccountRow | undefined> {
    const [, id] = SUBJECT.exec(subjectOfPass(tokenSecret, c.req.query("pass") ?? "", now()) ?? "") ?? [];
    return id ? accountWithId(database, id) : undefined;
  }

  function page(c: Context, account: AccountRow | undefined, title: "question" | "done" | "tooOld") {
    const language = letterLanguage(account?.preferences.language, c.req.header("accept-language"));
    const texts = TEXTS[language];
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
      if (account) await mergePreferences(database, account.id, { emailTips: false });
      return page(c, account, account ? "done" : "tooOld");
    });
}
