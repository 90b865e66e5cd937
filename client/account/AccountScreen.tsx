/*
 * Draws the account page for the signed-in person, or an invitation to sign in when there is no
 * account. The account is read once from useAuth and handed down to the sections that need it. One
 * news object is shared by several cards, so that a failure in one of them appears in the notice
 * near the top and a saved change in the status line at the end. The keys of GROUPS tie the page
 * together: the index links, the section ids and the address fragment are all built from them
 * through idOf.
 */
import { type ReactNode, useEffect, useSyncExternalStore } from "react";
import type { Role } from "../../core/access/roles";
import type { Account } from "../../core/contract/session";
import { DAY_MS } from "../../core/day";
import { useAuth } from "../access/auth";
import { classNames } from "../common/class-names";
import { useLang } from "../common/lang";
import type { Go, ScreenProps } from "../common/screens";
import { useFetched } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import { Icon } from "../kit/icons";
import { Notice } from "../kit/notice/Notice";
import { Stack } from "../kit/page/layout";
import { Page, PageHeader } from "../kit/page/Page";
import { WithIndex } from "../kit/page/WithIndex";
import "./account.css";
import { CloseAccount } from "./closing/CloseAccount";
import { StartFresh } from "./closing/StartFresh";
import { AcEmailAccount } from "./EmailAccount";
import { Files } from "./Files";
import { Password } from "./Password";
import { Permissions } from "./Permissions";
import { Preferences } from "./Preferences";
import { Profile } from "./Profile";
import { AcSignInMethods } from "./SignInMethods";
import { useNews } from "./use-news";

const OWN_WORK = "Everything you make here is yours, and only yours.";
/**
 * Being a Record over Role, this and the tones below stop compiling when a role is added without
 * an entry here.
 */
const AC_ROLE_NOTE: Record<Role, string> = {
  admin: "You run Zelmora. Every account, every role, every reset.",
  holder: OWN_WORK,
  lead: OWN_WORK,
  user: OWN_WORK,
};

const ROLE_TONES: Record<Role, string> = { admin: "coral", holder: "blue", lead: "green", user: "" };

/** Who somebody is to Zelmora, and everything they decide about their account. */
export function AccountScreen({ go }: ScreenProps["AccountScreen"]) {
  const { account } = useAuth();
  // The key gives another account a freshly mounted page, so that nothing the cards hold in state
  // for one person, such as the list of files, is shown to the next.
  if (account) return <AccountPage key={account.id} account={account} go={go} />;
  return (
    <Page>
      <PageHeader
        title="You are not signed in"
        lead="Sign in to see your account, your files and what your role lets you do."
      />
      <Button variant="coral" onClick={() => go("signin")}>
        Sign in
      </Button>
    </Page>
  );
}

/**
 * The order here is the order of the index only. The sections themselves are written out by hand
 * in AccountPage, so a new group needs an entry here and a Group there; without the second, its
 * link leads nowhere.
 */
const GROUPS = {
  profile: "Profile",
  access: "Access",
  preferences: "Preferences",
  security: "Security",
  work: "Your work",
  data: "Data controls",
};

/**
 * Turns "security" into "account-security". A link's address and its section's id must both come
 * from here, or the link no longer finds its section.
 */
const idOf = (group: string) => `account-${group}`;

function AccountPage({ account, go }: { account: Account; go: Go }) {
  const news = useNews();
  const fragment = useFragment();
  // This card and the next belong to other areas and may not be there yet at the first drawing,
  // which is why both are tested before they are drawn below.
  const CeAccountDownloads = useFetched("CeAccountDownloads");
  const WzJobPicksOverview = useFetched("WzJobPicksOverview");

  // The browser looked for the part that a link names before the page was drawn.
  useEffect(() => document.getElementById(location.hash.slice(1))?.scrollIntoView(), []);

  // The failure notice is keyed by the count and not by its text: when the count moves on, a new
  // notice is mounted and revealed, even if the same message comes twice in a row.
  return (
    <Page className="ac-wrap" data-zm-account>
      <Header account={account} />
      <Welcome account={account} go={go} />
      <Notice key={news.failure.count} reveal>
        {news.failure.text}
      </Notice>
      <WithIndex
        label="Account sections"
        index={Object.entries(GROUPS).map(([group, label]) => {
          // An exact comparison: with "#account-security" in the address, the Security link alone
          // is marked. Without a fragment none is, and scrolling by hand does not move the mark.
          const isShown = fragment === `#${idOf(group)}`;
          return (
            <a
              key={group}
              href={`#${idOf(group)}`}
              className={`btn ${isShown ? "btn-primary" : "btn-ghost"}`}
              aria-current={isShown ? "location" : undefined}
            >
              {label}
            </a>
          );
        })}
      >
        <Stack className="ac-groups">
          <Group name="profile" lead="The details connected to this account.">
            <Profile account={account} news={news} />
          </Group>
          <Group name="access" lead="What is open to you here, and what is not.">
            <Permissions />
          </Group>
          <Group name="preferences" lead="Choose how Zelmora speaks and moves for you.">
            <Preferences stored={account.preferences} news={news} />
          </Group>
          <Group name="security" lead="Manage sign-in methods, your password and active sessions." isPair>
            <AcSignInMethods />
            <Password go={go} news={news} />
          </Group>
          <Group name="work" lead="Documents, uploads, matches and interview tools.">
            {CeAccountDownloads && <CeAccountDownloads go={go} />}
            <Files news={news} />
            {WzJobPicksOverview && <WzJobPicksOverview />}
            <AcEmailAccount />
          </Group>
          <Group
            name="data"
            lead="These actions remove data. Read each choice before continuing."
            isPair
            className="grave"
          >
            <StartFresh go={go} />
            <CloseAccount email={account.email} />
          </Group>
        </Stack>
      </WithIndex>
      <Saved isShown={news.isSaved} />
    </Page>
  );
}

/** The part of the page that the address names, with its "#". */
function useFragment(): string {
  // The address lives outside React, so it is read as an external store: a hashchange makes React
  // compare the string again and redraw the index if it differs. A change made through
  // history.pushState fires no such event, and would show only at the next drawing.
  return useSyncExternalStore(
    (changed) => {
      window.addEventListener("hashchange", changed);
      return () => window.removeEventListener("hashchange", changed);
    },
    () => location.hash,
  );
}

/**
 * The mark is the first letter of the display name, or of the email address when the name is
 * blank, or "?" when both are. Spreading the string splits it by code points, so a character
 * outside the basic plane is not cut in half. "ada" gives "A".
 */
function Header({ account }: { account: Account }) {
  const { email, role, roleLabel } = account;
  return (
    <PageHeader
      title={
        <>
          <span className="avatar ac-mark" aria-hidden="true" translate="no">
            {[...(account.displayName.trim() || account.email.trim() || "?")][0]?.toUpperCase()}
          </span>
          <span className="ac-h1">Your account</span>
        </>
      }
      lead={<span translate="no">{email}</span>}
      actions={
        <div className="ac-role">
          <span className={classNames("pill", ROLE_TONES[role])}>{roleLabel}</span>
          <p>{AC_ROLE_NOTE[role]}</p>
        </div>
      }
    />
  );
}

/** Whoever confirms their address arrives here, with nothing on the page yet: it names the next step. */
function Welcome({ account, go }: { account: Account; go: Go }) {
  // Compared at each drawing, with no timer, so the notice leaves at the first drawing after the
  // day is over. A date that cannot be parsed gives NaN, for which the comparison is false, and no
  // welcome is shown.
  const isNew = Date.now() - Date.parse(account.createdAt) < DAY_MS;
  if (!isNew) return null;
  return (
    <Notice
      kind="good"
      action={
        <Button small onClick={() => go("career")}>
          Go on with my resume
        </Button>
      }
    >
      Your account is ready. What you make from now on is kept here, for you on every device.
    </Notice>
  );
}

interface GroupProps {
  /**
   * Limited to the keys of GROUPS, so that a section cannot be without a heading.
   */
  name: keyof typeof GROUPS;
  lead: string;
  /** Two cards side by side where there is room. */
  isPair?: boolean;
  className?: string;
  children: ReactNode;
}

function Group({ name, lead, isPair, className, children }: GroupProps) {
  // The heading's id is derived from the section's: "work" gives "account-work" and
  // "account-work-title", and the latter is what names the section for screen readers.
  const id = idOf(name);
  return (
    <Stack as="section" id={id} className={classNames("ac-group", className)} aria-labelledby={`${id}-title`}>
      <header>
        <h2 id={`${id}-title`}>{GROUPS[name]}</h2>
        <p className="dim">{lead}</p>
      </header>
      <Stack className={isPair ? "ac-cards pair" : "ac-cards"}>{children}</Stack>
    </Stack>
  );
}

/** In view wherever the person has scrolled to. */
function Saved({ isShown }: { isShown: boolean }) {
  // The dictionary knows "Saved" as a job that is kept.
  const text = useLang() === "en" ? "Saved" : "Your change is saved";
  // The paragraph stays in the page while it is empty. Screen readers announce a change inside a
  // status region that is already there, and may pass over one that arrives together with its
  // text.
  return (
    <p className="ac-saved" role="status">
      {isShown && (
        <span>
          <Icon.check />
          {text}
        </span>
      )}
    </p>
  );
}
